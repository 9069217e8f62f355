/** Faces: which eyes, brows and mouth make a mood, what flies about the head, how the skin changes colour. */
import { colours, keep } from '../base';
import type { brows, eyes } from './eyes';
import type { mouths } from './features';
import { both, curve, mirrored, shape } from './ink';

/** `person({ face: 'scared', extra: 'none', tint: 'green' })` takes what it names from elsewhere, or leaves it off. */
export type Face = {
  eyes: keyof typeof eyes;
  brows: keyof typeof brows;
  mouth: keyof typeof mouths;
  extra?: keyof typeof extras;
  tint?: keyof typeof tints;
};

export const faces = {
  neutral: { eyes: 'open', brows: 'flat', mouth: 'flat' },
  happy: { eyes: 'open', brows: 'raised', mouth: 'smile' },
  laughing: { eyes: 'happy', brows: 'raised', mouth: 'laugh' },
  smug: { eyes: 'half', brows: 'one', mouth: 'smirk' },
  angry: { eyes: 'angry', brows: 'angry', mouth: 'grit' },
  furious: { eyes: 'furious', brows: 'furious', mouth: 'shout', extra: 'steam', tint: 'red' },
  crying: { eyes: 'sad', brows: 'sad', mouth: 'wobble', extra: 'tears' },
  sobbing: { eyes: 'tight', brows: 'sad', mouth: 'wail', extra: 'streams' },
  scared: { eyes: 'wide', brows: 'sad', mouth: 'chatter', extra: 'sweat', tint: 'blue' },
  shocked: { eyes: 'wide', brows: 'raised', mouth: 'gasp' },
  sick: { eyes: 'tired', brows: 'sad', mouth: 'queasy', extra: 'fumes', tint: 'green' },
  sleepy: { eyes: 'tired', brows: 'raised', mouth: 'small' },
  asleep: { eyes: 'closed', brows: 'flat', mouth: 'snore', extra: 'zzz' },
  dizzy: { eyes: 'spirals', brows: 'sad', mouth: 'wobble', extra: 'stars' },
  love: { eyes: 'hearts', brows: 'raised', mouth: 'laugh', extra: 'hearts' },
  disgusted: { eyes: 'half', brows: 'furious', mouth: 'yuck' },
  thinking: { eyes: 'up', brows: 'one', mouth: 'kiss', extra: 'question' },
  begging: { eyes: 'begging', brows: 'sad', mouth: 'small' },
  evil: { eyes: 'angry', brows: 'furious', mouth: 'evil' },
  cheeky: { eyes: 'wink', brows: 'raised', mouth: 'bleh' },
  relieved: { eyes: 'closed', brows: 'raised', mouth: 'smile' },
  suspicious: { eyes: 'half', brows: 'angry', mouth: 'flat' },
  eating: { eyes: 'happy', brows: 'raised', mouth: 'chew' },
} satisfies Record<string, Face>;

// ---------------------------------------------------------------- extras

const at = (x: number, y: number, size: number) => `translate(${x} ${y}) scale(${size})`;
const water = '#9BE0FF';
const tear = (x: number, y: number, size = 1) => (
  <path d="M0-16C16 4 13 18 0 18S-16 4 0-16Z" fill={water} stroke-width="4" transform={at(x, y, size)} />
);

const cloud = 'M104 4q8-22 26-12q22-12 28 8q18 10 2 22q-16 12-28 2q-14 8-22-4q-14 0-6-16Z';
const vein = (
  <g transform="translate(66 -74)">{curve('M-12-5q10 0 10-11M5-16q0 11 11 11M16 6q-11 0-11 11M-2 17q0-11-10-11', 7, '#C4213A')}</g>
);
const asking = 'M100-112q4-18 21-14t10 22q-11 8-10 16M121-72v1';

export const extras = {
  tears: () => (
    <>
      {tear(-58, 36, 0.9)}
      {tear(60, 48, 0.75)}
    </>
  ),
  streams: () =>
    both((s) => (
      <>
        {shape(
          `M${s * 52} 12C${s * 60} 40 ${s * 74} 50 ${s * 70} 88` + `Q${s * 56} 104 ${s * 42} 88C${s * 46} 52 ${s * 34} 40 ${s * 26} 16Z`,
          water,
          4,
        )}
        {curve(`M${s * 44} 24Q${s * 60} 50 ${s * 57} 80`, 5, '#fff')}
      </>
    )) +
    tear(-112, 8, 0.8) +
    tear(114, 26, 0.7),
  sweat: () => (
    <>
      {tear(78, -52, 1)}
      {tear(-84, -34, 0.7)}
    </>
  ),
  steam: () => mirrored(shape(cloud, '#fff', 5)) + vein,
  /** The mark of anger alone. */
  vein: () => vein,
  hearts: () =>
    [
      [104, -74, 1],
      [-112, -50, 0.7],
      [128, -20, 0.6],
    ]
      .map(([x, y, size]) => <path d="M0 18C-34-4-16-26 0-10C16-26 34-4 0 18Z" fill={colours.pink} transform={at(x, y, size)} />)
      .join(''),
  zzz: () => (
    <>
      {curve('M92-88h22l-22 26h22', 8, '#fff')}
      {curve('M92-88h22l-22 26h22M124-128h30l-30 34h30', 5, colours.blue)}
    </>
  ),
  stars: () =>
    [
      [-70, -112],
      [0, -130],
      [72, -110],
    ]
      .map(([x, y]) => (
        <path
          d="M0-17L5-6 17-5 8 4 11 16 0 10-11 16-8 4-17-5-5-6Z"
          fill={colours.yellow}
          stroke-width="4"
          transform={`translate(${x} ${y})`}
        />
      ))
      .join(''),
  question: () => (
    <>
      {curve(asking, 12)}
      {curve(asking, 6, colours.yellow)}
    </>
  ),
  fumes: () => curve('M-104-70q10-12 0-24t0-24M104-70q10-12 0-24t0-24', 6, '#7FB344'),
};

// ---------------------------------------------------------------- tints

/** Colour, strength at the forehead, strength at the chin. */
export const tints = {
  red: ['#EE2B3B', 0.85, 0.15],
  blue: ['#6F93E8', 0.85, 0],
  green: ['#86B92E', 0.35, 0.8],
} as const;

/** The colour over a skull, 0, 0 in its middle. */
export function tinted(skull: string, name: keyof typeof tints) {
  const [colour, forehead, chin] = tints[name];
  const fading = (
    <linearGradient x1="0" y1="0" x2="0" y2="1">
      <stop offset="0.1" stop-color={colour} stop-opacity={forehead} />
      <stop offset="0.75" stop-color={colour} stop-opacity={chin} />
    </linearGradient>
  );
  return <path d={skull} fill={keep(fading)} stroke="none" transform="scale(.97)" />;
}
