/** Hair. 0, 0 is the middle of the head; every style takes its colour. */
import { colours, glow, shade } from '../base';
import { grownHairs } from './hair-grown';
import { curls, gleam, pulledBack, shine } from './hair-parts';
import { curve, flat, lit, mirrored, shape } from './ink';

/** What sits on a head, hair or hat. */
export type HeadWear = {
  front?: string;
  back?: string;
  /** Seen from behind; hair that lacks it is put together by `hairFromBehind`, hats look as from the front. */
  behind?: string;
  /** Hair that stays visible under a hat. */
  hangs?: boolean;
  /** It hangs, but behind the ears. */
  ears?: boolean;
  /** No hair behind the ears. */
  bald?: boolean;
  /** A hat that leaves all hair as it is. */
  light?: boolean;
};

const parted = (c: string, side: string) => shape(side, c) + shine('M-74-66Q-56-94-18-101', c);

const cropped = 'M-94-16C-97-66-56-96 0-96S97-66 94-16C92-50 66-72 0-72S-92-50-94-16Z';
const tailOfHair = 'M-22-66C-58-20-46 60-4 104Q0 110 6 102C50 56 56-22 22-66Z';

export const hairs = {
  bald: () => ({ bald: true, front: gleam, behind: gleam }),
  fringe: (c: string) => {
    const tufts = mirrored(shape('M-90-42C-112-62-128-34-116-20C-134-8-122 16-110 16C-112 34-94 36-88 22Z', c));
    return {
      bald: true,
      front: tufts + curve('M-10-97q-14-22 6-32M4-97q0-18 16-24', 5, c) + gleam,
      behind:
        flat('M-92-10C-60-34 60-34 92-10C96 30 74 66 0 66S-96 30-92-10Z', c) +
        curve('M-90 26C-76 54-44 66 0 66S76 54 90 26M-50 0v16M-14-8v18M26-6v16M56 4v12', 5, shade(c, 0.3)) +
        tufts +
        gleam,
    };
  },
  buzz: (c: string) => ({
    front: flat(cropped, c, 0.75),
    behind: flat('M-94-16C-97-66-56-96 0-96S97-66 94-16C92 30 60 62 0 62S-92 30-94-16Z', c, 0.75),
  }),
  short: (c: string) => ({
    front:
      shape(
        'M-98 4C-114-44-100-94-58-108C-22-124 36-124 68-106C104-88 114-40 98 4L87 2C88-26 84-50 76-64' +
          'C44-58-8-60-36-78C-50-64-82-50-87 2Z',
        c,
      ) + shine('M-66-82Q-44-102-12-104', c),
  }),
  side: (c: string) => ({
    front:
      shape('M-98 4C-110-40-96-84-66-92C-60-130 116-142 98 4L87 2C88-26 84-50 76-66C24-52-30-62-56-88' + 'C-64-68-84-50-87 2Z', c) +
      shine('M-42-92Q0-116 46-102', c),
  }),
  messy: (c: string) => ({
    front:
      shape(
        'M-98 6C-118-26-110-62-94-76L-112-98L-74-102L-70-128L-38-114L-18-138L6-116L40-134L46-110L82-116' +
          'L78-94L110-84L98-58C112-38 108-14 98 6L86 0L82-48L64-68L50-52L28-74L8-54L-14-76L-34-56L-50-72L-66-50' +
          'L-82-46L-87 2Z',
        c,
      ) + shine('M-62-84Q-40-102-10-102', c),
  }),
  spiky: (c: string) => ({
    front:
      shape(
        'M-97 0C-106-22-104-44-98-56L-128-72L-94-88L-108-126L-62-112L-52-154L-14-122L16-162L34-120L80-144' +
          'L74-104L120-112L98-76L130-58L100-46C104-30 102-14 97 0L87-2C88-30 84-54 72-68Q0-84-72-68C-84-54-88-30-87-2Z',
        c,
      ) + shine('M-54-92Q-30-108 0-106', c),
  }),
  quiff: (c: string) => ({
    front:
      shape(
        'M-97 2C-108-40-102-70-84-86C-94-116-66-116-54-110C-44-146 44-166 92-124C80-126 74-122 74-116' +
          'C106-96 110-40 97 2L87 0C88-34 84-56 74-70C40-56-20-88-56-70C-78-58-84-28-87 0Z',
        c,
      ) + shine('M-36-104Q0-136 48-130', c),
  }),
  bowl: (c: string) => ({
    front: shape('M-100 16C-122-60-84-118 0-118S122-60 100 16L85 14L82-50Q0-68-82-50L-85 14Z', c) + shine('M-72-72Q-54-98-16-102', c),
  }),
  curly: (c: string) => ({
    front:
      shape(
        curls(
          [
            [-100, -30],
            [-104, -70],
            [-72, -104],
            [-32, -122],
            [12, -124],
            [54, -112],
            [92, -82],
            [106, -42],
            [98, 2],
            [78, -48],
            [40, -66],
            [0, -66],
            [-40, -68],
            [-78, -48],
            [-98, 4],
          ],
          25,
        ),
        c,
      ) + shine('M-70-76q10-16 24-14M-20-98q14-12 28-4', c),
  }),
  afro: (c: string) => {
    const ball = shape(
        curls(
          [
            [-120, 10],
            [-146, -40],
            [-132, -96],
            [-92, -138],
            [-36, -162],
            [24, -162],
            [82, -142],
            [126, -100],
            [146, -44],
            [122, 10],
            [60, 40],
            [-60, 40],
          ],
          34,
        ),
        c,
      ),
      light = shine('M-96-96Q-70-130-30-140', c);
    return {
      back: ball,
      front:
        shape(
          curls(
            [
              [-92, -56],
              [-66, -90],
              [-24, -104],
              [24, -104],
              [66, -90],
              [92, -56],
              [90, -36],
              [50, -66],
              [0, -72],
              [-50, -66],
              [-90, -36],
            ],
            28,
          ),
          c,
        ) + light,
      behind: ball + light,
    };
  },
  mohawk: (c: string) => {
    const comb = (low: string) => shape(`M-34-74L-48-128L-20-122L-14-164L8-132L34-158L34-118L58-122L36-72${low}Z`, c);
    return { front: flat(cropped, c, 0.4) + comb('Q0-84-34-74'), behind: comb('L24 40Q0 58-22 40') };
  },
  tuft: (c: string) => {
    const curl = 'M-4-96C-34-130 22-150 20-118C18-102-4-108 2-120';
    const front = curve(curl, 14) + curve(curl, 5, glow(c, 0.2));
    return { bald: true, front, behind: front };
  },
  long: (c: string) => ({
    hangs: true,
    back: shape('M-98-30C-128 30-124 110-112 168Q-60 184 0 170Q60 184 112 168C124 110 128 30 98-30Z', shade(c, 0.2)),
    front:
      shape(
        'M-102 44C-124-60-82-118 0-116C82-118 124-60 102 44C98 54 86 50 86 38C90-8 62-46 14-82' +
          'C-40-52-90-10-86 38C-86 50-98 54-102 44Z',
        c,
      ) + shine('M-80-60Q-60-96-18-102', c),
  }),
  wavy: (c: string) => ({
    hangs: true,
    back: shape(
      'M-96-40C-146 0-114 40-138 74C-154 110-122 120-126 150Q-60 184 0 160Q60 184 126 150' + 'C122 120 154 110 138 74C114 40 146 0 96-40Z',
      shade(c, 0.2),
    ),
    front:
      shape(
        'M-100 40C-134-10-110-112-30-118C60-130 130-80 100 40C84 30 96-10 82-50C30-44-30-62-52-92' + 'C-60-50-92-10-86 20Q-88 40-100 40Z',
        c,
      ) + shine('M-30-98Q20-116 62-88', c),
  }),
  bob: (c: string) => ({
    hangs: true,
    back: shape('M-98-30C-126 20-122 60-108 92Q0 112 108 92C122 60 126 20 98-30Z', shade(c, 0.2)),
    front:
      shape(
        'M-106 64C-126-50-92-118 0-118S126-50 106 64Q92 70 82 58C88 14 88-26 81-52Q0-70-81-52' + 'C-88-26-88 14-82 58Q-92 70-106 64Z',
        c,
      ) + shine('M-80-66Q-60-98-18-103', c),
  }),
  ponytail: (c: string) => ({
    hangs: true,
    ears: true,
    back:
      shape('M60-92C140-150 184-70 150-14C140 14 156 36 166 44C122 54 96 12 106-34Z', shade(c, 0.1)) +
      shape('M78-84l26 6l4 26l-24-6Z', colours.red),
    front: pulledBack(c),
    behind: nape(c, pulledBack(c)) + shape(tailOfHair, shade(c, 0.1)) + shape('M-24-80Q0-92 24-80V-58Q0-48-24-58Z', colours.red),
  }),
  pigtails: (c: string) => ({
    hangs: true,
    ears: true,
    back: mirrored(
      shape('M-88-40C-140-84-176-30-150 16C-144 34-152 48-160 54C-122 60-94 30-92-10Z', shade(c, 0.08)) +
        shape('M-98-46l-16 14l12 24l14-12Z', colours.red),
    ),
    front: parted(c, 'M-98 2C-114-60-80-117 0-116S114-60 98 2C90-34 60-50 4-84C-50-50-88-34-98 2Z'),
  }),
  braids: (c: string) => ({
    hangs: true,
    ears: true,
    back: mirrored(
      [0, 1, 2].map((i) => <ellipse cx={-104 - i * 4} cy={36 + i * 36} rx="22" ry="24" fill={c} />).join('') +
        shape('M-128 130h28l6 26h-40Z', c) +
        shape('M-128 122h30v14h-30Z', colours.yellow, 5),
    ),
    front: parted(c, 'M-100 24C-120-60-80-117 0-116S120-60 100 24L86 20C88-20 60-50 4-84C-50-50-88-20-86 20Z'),
  }),
  bun: (c: string) => ({
    back: lit('M-40-128C-40-176 40-176 40-128S-40-80-40-128Z', c, 0, -128),
    front: pulledBack(c),
  }),
  ...grownHairs,
} satisfies Record<string, (colour: string) => HeadWear>;

/** Hair down to the neck fills the opening that `front` leaves for the face. */
function nape(colour: string, front: string, low = 78) {
  const edge = `C-90 ${low * 0.6}-58 ${low} 0 ${low}S90 ${low * 0.6} 96 2`;
  return (
    front +
    flat(`M-96 2${edge}C96-74 60-92 0-92S-96-74-96 2Z`, colour) +
    curve(`M-96 2${edge}`, 6) +
    shine('M-70-62Q-50-88-16-94', colour) +
    curve(`M-34 ${low - 26}v12M8 ${low - 20}v12M40 ${low - 30}v12`, 4, shade(colour, 0.4))
  );
}

/** Short hair ends at the neck; hair that hangs falls over the back. */
export function hairFromBehind(hair: HeadWear, colour: string): string {
  if (hair.behind) return hair.behind;
  if (!hair.hangs || hair.ears) return (hair.back ?? '') + nape(colour, hair.front ?? '');
  const falling = (hair.back ?? '').replaceAll(shade(colour, 0.2), colour);
  return (
    (hair.front ?? '') +
    falling +
    flat('M-97 0C-100-74-60-92 0-92S100-74 97 0Q60 34 0 34T-97 0Z', colour) +
    shine('M-70-62Q-50-88-16-94', colour) +
    curve('M-40 44V84M-4 36V96M36 50V88', 4, shade(colour, 0.35))
  );
}

/** Who looks aside shows more of the hair behind the ear. 0, 0 is the middle of the skull. */
export const templeFromSide = (hair: HeadWear, colour: string) =>
  hair.bald ? '' : shape('M-97-22C-101 26-92 56-76 72C-66 60-62 40-64 14C-70-14-78-40-82-62Z', colour);
