/** Hair that makes its wearer look grown up. 0, 0 is the middle of the head. */
import { colours, glow, shade } from '../base';
import type { HeadWear } from './hair';
import { arc, curls, gleam, pulledBack, shine } from './hair-parts';
import { curve, flat, lit, mirrored, shape } from './ink';

const strands = (d: string, c: string) => curve(d, 4, shade(c, 0.4));
const temples = (c: string) => mirrored(shape('M-97 8C-110-20-106-52-88-66C-80-50-82-20-87 6Z', c, 5));
/** What is left at the back of a bald head. */
const wreath = (c: string) =>
  shape('M-97-44C-70-30-60 10 0 10S70-30 97-44C108 30 70 82 0 82S-108 30-97-44Z', c, 5) +
  strands('M-58 22l4 22M-20 34v22M20 34v22M58 22l-4 22', c) +
  gleam;
const swept = (c: string) =>
  shape('M-98 6C-116-64-76-118 0-118S116-64 98 6C92-30 70-56 38-84C6-54-56-64-78-40Q-90-24-98 6Z', c) + shine('M-72-72Q-48-102-6-102', c);

export const grownHairs = {
  receding: (c: string) => ({
    front:
      shape(
        'M-98 6C-110-50-92-104 0-106S110-50 98 6L87 2C88-24 82-40 72-50C80-90 44-96 28-80Q2-62-24-80C-44-96-80-90-72-50C-82-40-88-24-87 2Z',
        c,
        5,
      ) + shine('M-16-92q16-5 32 0', c),
  }),
  horseshoe: (c: string) => ({ bald: true, front: temples(c) + gleam, behind: wreath(c) }),
  combover: (c: string) => {
    const across = curve('M-88-58C-60-116 40-120 80-70M-86-52C-50-98 30-104 74-62M-84-46C-44-80 16-88 58-66', 6, shade(c, 0.15));
    return { bald: true, front: across + temples(c), behind: wreath(c) };
  },
  slick: (c: string) => ({
    front:
      shape('M-97 8C-112-56-92-126 0-126S112-56 97 8L87 4C88-30 82-56 66-76Q30-84 0-64Q-30-84-66-76C-82-56-88-30-87 4Z', c) +
      shine('M-62-90Q-56-106-40-112M-28-88Q-24-106-12-114M14-84Q18-102 26-112', c),
  }),
  flattop: (c: string) => ({
    front:
      mirrored(flat('M-95 0L-92-72H-74Q-88-40-86 0Z', c, 0.6)) +
      shape('M-92-54L-90-134Q0-144 90-134L92-54L74-74H-74Z', c) +
      shine('M-66-120v22M-42-124v20', c),
  }),
  crew: (c: string) => ({
    front:
      shape(
        'M-96 2C-104-50-92-86-62-100L-56-114L-36-108L-22-122L-4-112L14-124L28-110L50-116L56-102C92-88 104-50 96 2L87 0L82-46L68-72Q0-84-68-72L-82-46L-87 0Z',
        c,
        5,
      ) + shine('M-58-88Q-36-99-12-99', c),
  }),
  curtains: (c: string) => ({
    front:
      shape('M-104 22C-126-60-84-130 0-114C84-130 126-60 104 22L86 8L84-34C44-40 14-62 0-90C-14-62-44-40-84-34L-86 8Z', c) +
      shine('M-82-62Q-66-98-30-102', c),
  }),
  wild: (c: string) => {
    const tufts = mirrored(shape('M-62-82L-84-132L-98-98L-142-112L-128-76L-168-62L-134-38L-160-6L-122-4L-128 30L-92 12Q-90-50-62-82Z', c));
    return { bald: true, front: tufts + gleam, behind: wreath(c) + tufts };
  },
  topknot: (c: string) => ({
    back: lit('M-28-134C-28-172 28-172 28-134S-28-100-28-134Z', c, 0, -134),
    front:
      shape('M-97 2C-108-66-70-112 0-112S108-66 97 2L87 0C86-50 60-76 0-76S-86-50-87 0Z', c) +
      strands('M-50-82Q-36-100-16-106M0-80V-104M50-82Q36-100 16-106', c),
  }),
  /** Thick twists down to the jaw. */
  twists: (c: string) => {
    const twist = (d: string) => curve(d, 30) + curve(d, 19, c);
    return {
      hangs: true,
      ears: true,
      back: mirrored(twist('M-80-60Q-140-20-132 70') + twist('M-80-40Q-116 20-106 104') + twist('M-60 0Q-86 60-80 120')),
      front: mirrored(twist('M-10-108Q-92-112-114-30') + twist('M-6-96Q-70-90-90-34')) + shine('M-74-90Q-56-106-32-110', c),
    };
  },
  pixie: (c: string) => ({
    front:
      shape('M-98 14C-118-50-92-124-6-124C70-132 118-70 98 14L86-6Q86-40 66-70C40-44-10-42-48-46L-38-58Q-66-40-84-34Z', c) +
      shine('M-66-80Q-36-110 10-108', c),
  }),
  beehive: (c: string) => ({
    back: lit('M-84-70C-104-150-56-196 0-196S104-150 84-70Z', c, 0, -130) + strands('M-66-140Q0-176 68-134M-40-172Q0-188 40-168', c),
    front: swept(c),
  }),
  perm: (c: string) => ({
    hangs: true,
    behind:
      shape(curls(arc(-14, 120, 112, 0, 338, 16), 26), c) +
      strands('M-66-52q4-16 18-10M-6-72q10-12 22-2M42-22q14-6 18 10M-40 20q8-14 22-4M20 50q14-8 20 6', c),
    back: shape(curls(arc(-30, 122, 104, -132, 132, 13), 24), shade(c, 0.12)),
    front:
      shape(curls([...arc(-24, 106, 102, -96, 96, 9), ...arc(-20, 82, 52, 76, -76, 6)], 24), c) +
      strands('M-66-82q4-16 18-10M-16-102q10-12 22-2M42-92q14-6 18 10', c),
  }),
  chignon: (c: string) => ({
    hangs: true,
    ears: true,
    back: lit('M62 56C62 4 142 4 142 56S62 108 62 56Z', c, 102, 56),
    front: swept(c),
  }),
  /** Straight, with the ends turned out. */
  flick: (c: string) => ({
    hangs: true,
    back: shape(
      'M-98-40C-122 10-104 70-122 84Q-138 92-152 76C-150 130-90 128 0 120C90 128 150 130 152 76Q138 92 122 84C104 70 122 10 98-40Z',
      shade(c, 0.2),
    ),
    front: swept(c),
  }),
  bangs: (c: string) => ({
    hangs: true,
    back: shape('M-104-30L-116 190H116L104-30Z', shade(c, 0.2)),
    front:
      shape('M-108 120C-118-40-112-118 0-118S118-40 108 120L88 104C88 40 86-10 78-48Q0-60-78-48C-86-10-88 40-88 104Z', c) +
      shine('M-78-72Q-56-102-16-103', c),
  }),
  ringlets: (c: string) => ({
    hangs: true,
    back:
      shape(curls(arc(8, 138, 128, -160, 160, 17), 30), shade(c, 0.2)) +
      strands('M-120 20q-14 14 2 26M-100 72q-8 18 10 22M120 20q14 14-2 26M100 72q8 18-10 22', c),
    front:
      shape(curls([...arc(-14, 112, 108, -104, 104, 9), ...arc(-10, 88, 64, 84, -84, 7)], 27), c) +
      shine('M-72-76q8-16 24-16M-20-102q14-10 28-2', c),
  }),
  /** One plait over the shoulder. */
  plait: (c: string) => ({
    hangs: true,
    ears: true,
    front:
      shape('M-98 176l-10 40q22 4 40-6l-8-36Z', c) +
      [3, 2, 1, 0].map((i) => <ellipse cx={-102 + i * 4} cy={44 + i * 37} rx={25 - i * 2} ry="26" fill={c} />).join('') +
      shape('M-104 172h30v14h-30Z', colours.red, 5) +
      swept(c),
  }),
  /** Long on one side, cut under the ear on the other. */
  slant: (c: string) => ({
    hangs: true,
    back: shape('M-98-30C-122 20-120 80-96 116L0 90L100 50Q114 10 98-30Z', shade(c, 0.2)),
    front:
      shape('M-88 118C-138 30-124-120 6-120C80-120 116-66 100 10L88-4Q84-50 52-82C10-50-52-56-78-24C-88 20-76 70-88 118Z', c) +
      shine('M-88-50Q-66-98-12-104', c),
  }),
  puffs: (c: string) => ({
    back: mirrored(
      <g transform="translate(-88 0)">
        {shape(curls(arc(-104, 44, 44, 0, 320, 9), 18), c) + curve('M-24-112q4-16 20-16', 5, glow(c, 0.35))}
      </g>,
    ),
    front: pulledBack(c),
  }),
} satisfies Record<string, (colour: string) => HeadWear>;
