/** Everybody in the story is known by their hair. 0, 0 is the middle of the head. */
import { shade } from 'art';
import type { HeadWear } from 'art/people/hair';
import { gleam, shine } from 'art/people/hair-parts';
import { curve, dot, lit, mirrored, shape } from 'art/people/ink';

type Hairdo = (colour: string) => HeadWear;

const gold = '#FFC93C';
const stick = (d: string, colour: string) => curve(d, 19) + curve(d, 8, colour);
const sideburns = (c: string) => mirrored(shape('M-98 34C-108-10-106-50-88-70L-72-62C-84-36-80 0-78 30Z', c, 5));

const crescent =
  'M-142-104Q-152-142-118-158Q-114-198-72-198Q-54-234-18-218Q0-238 18-218Q54-234 72-198Q114-198 118-158Q152-142 142-104Q0-56-142-104Z';
const pleats =
  'M-114-154Q-92-146-80-126M-70-194Q-50-176-44-144M-18-214Q-10-186-12-152M18-214Q28-186 20-152M70-194Q68-166 52-142M114-154Q104-136 84-124';
const dumpling = lit(crescent, '#FFF1D6', 0, -150) + curve(pleats, 6, '#C9975A');
const parting = (c: string) =>
  shape('M-99 14C-118-62-78-118 0-118S118-62 99 14C92-34 50-52 0-84C-50-52-92-34-99 14Z', c) + shine('M-30-100Q-62-92-80-62', c);

/** In a silk cover, pleated like the dumplings that made her rich, and pinned with chopsticks. */
export const dumplingBun: Hairdo = (c) => ({
  hangs: true,
  ears: true,
  back: stick('M-170-206L120-110', gold) + stick('M-182-170L110-110', gold) + dumpling,
  front: parting(c),
});

/** The same after weeks under a quilt: it has slid off, and somebody has moved in. */
export const burstBun: Hairdo = (c) => ({
  hangs: true,
  back:
    shape('M-96-40L-146 4L-118 14L-148 66L-114 62L-124 118L-80 88H80L128 116L116 60L150 62L116 10L96-40Z', shade(c, 0.2)) +
    <g transform="rotate(38) translate(0 8) scale(.86)">{stick('M-40-150L-70-236L-116-246', gold) + dumpling}</g>,
  front:
    parting(c) +
    lit('M-92-112C-104-170-34-176-34-124Q-56-100-92-112Z', '#FFD95A', -64, -136) +
    shape('M-94-146l-20 8l20 7Z', '#FF8A3C', 4) +
    dot(-76, -144, 4.5, '#3B1B20') +
    shape('M-112-120Q-62-108-18-130Q-22-92-64-90Q-104-90-112-120Z', '#C79B5E', 5),
});

/** It enters every room before he does. */
export const prow: Hairdo = (c) => ({
  front:
    sideburns(c) +
    lit('M-94-52C-122-130-60-186 40-196C120-204 200-214 212-158C220-112 150-92 96-84L92-54Q40-84-6-70Q-56-86-94-52Z', c, 40, -140) +
    curve('M-66-92C-50-146 40-160 150-170Q186-170 180-146Q174-130 150-136M-14-92Q40-128 120-124', 5, shade(c, 0.4)) +
    shine('M-60-140Q-20-174 50-178', c),
});

/** Without money for pomade. */
export const wiltedProw: Hairdo = (c) => ({
  front:
    sideburns(c) +
    lit(
      'M-94-52C-112-120-40-146 40-138C130-130 172-70 166 10Q164 62 134 54Q110 46 118 0Q118-46 88-58Q40-84-6-70Q-56-86-94-52Z',
      c,
      40,
      -80,
    ) +
    curve('M-56-96C20-126 130-110 142 16M20-92Q80-92 108-62', 5, shade(c, 0.4)) +
    curve('M-40-134l-12-26M-16-138l2-28M8-140l14-22', 5),
});

/** It rises like smoke, and gives her away behind every sofa. */
export const wisp: Hairdo = (c) => ({
  hangs: true,
  ears: true,
  back:
    lit(
      'M-98-50C-140-110-84-150-56-170C-20-196-60-214-40-250C-24-280 30-286 40-254C14-268-6-246 14-224C50-190 96-190 84-140C128-120 122-80 98-50Z',
      c,
      0,
      -150,
    ) + curve('M-78-122C-30-150 30-128 76-142M-40-176Q0-178 34-190', 5, shade(c, 0.35)),
  front:
    shape('M-98 10C-118-62-78-118 0-118S118-62 98 10C94-34 70-70 30-78Q44-44 14-44Q-4-48 4-66C-30-84-88-54-98 10Z', c) +
    shine('M-74-70Q-50-102-8-104', c),
});

/** Always in a wind that nobody else feels. */
export const gale: Hairdo = (c) => ({
  front:
    shape(
      'M98 8C120-70 70-132-10-130Q-90-130-164-176Q-158-134-128-116Q-166-112-206-126Q-186-82-138-70Q-160-56-190-56Q-150-20-98-26L-96 8L-86 2L-80-40Q-10-36 50-80Q84-50 88 2Z',
      c,
    ) +
    curve('M44-96Q-30-84-120-100M-10-64Q-70-52-126-54', 5, shade(c, 0.35)) +
    shine('M50-110Q-10-122-80-120', c),
});

/** The largest hat that the shop had. */
export const tinyBowler: Hairdo = () => ({
  bald: true,
  front:
    gleam +
    (
      <g transform="rotate(14) translate(0 -84) scale(1.3)">
        {lit('M-34 0C-40-62 40-62 34 0Z', '#8A5A3C', 0, -24) + shape('M-35-14H35V0H-35Z', '#FF8FB1', 4) + stick('M-50 2H50', '#8A5A3C')}
        {[0, 1, 2, 3, 4].map((i) => dot(-30 + 11 * Math.cos(i * 1.257), -22 + 11 * Math.sin(i * 1.257), 8, '#FFFFFF')).join('')}
        {dot(-30, -22, 6, gold)}
      </g>
    ),
});

/** He wears the lid of his first steamer. */
export const steamerLid: Hairdo = (c) => ({
  bald: true,
  front:
    mirrored(shape('M-90-52C-130-60-150-20-126-8C-146 16-116 40-92 20Z', c)) +
    curve('M-18-150C-22-186 22-186 18-150', 8) +
    lit('M-112-104Q0-196 112-104Z', '#F0CE86', 0, -126) +
    curve('M-70-108L-10-148M-30-108L22-146M14-108L48-138M70-108L10-148M30-108L-22-146M-14-108L-48-138', 4, '#B9873F') +
    shape('M-118-108H118V-70Q0-58-118-70Z', '#E2B262') +
    curve('M-116-88Q0-78 116-88M60-104v14M74-104v14', 4, '#9A6A2E'),
});
