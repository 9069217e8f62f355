/** The couple on their bench and the waitress, before and after. Feet stand on 0, 0. */
import { both, box, colours, dot, effect, fill, limb, type Person, puff, put, rigOf, shape, solid, star, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { fishbone } from './things';

/** Drawn around the middle of the skull. */
const onHead = (who: ReturnType<typeof inParts>, art: string) => who.on('head', put(art, { y: -104 }));
const water = '#9BE0FF';
const drop = (x: number, y: number, scale = 1) => put(shape('M0 -16C16 4 13 18 0 18S-16 4 0 -16Z', water, 4), { x, y, scale });

// ---------------------------------------------------------------- she

const she = inParts({
  who: 'jade',
  hair: 'bald',
  stature: 'short',
  marks: ['freckles', 'drops'],
  top: { kind: 'dress', colour: '#2FB8B0' },
  bottom: undefined,
  shoes: colours.red,
  scale: 1.16,
  pose: { sits: 'chair' },
});
export const herBody =
  she.body() + she.arm('Left', [-66, -128], { slack: 1.1 }) + she.arm('Right', [100, -164], { hand: 'fist', elbow: 'low' });
export const furious = she.head({ face: 'angry', turn: -0.5 });
export const doubtful = she.head({ face: 'neutral', eyes: 'half', brows: 'one', turn: -0.5 });
export const pleased = she.head({ face: 'happy', turn: -0.5 });
export const delighted = she.head({ face: 'laughing', eyes: 'hearts', turn: -0.5 });

const ginger = '#E8702E';
const strand = (d: string) => stroke(d, 4, '#A8431C');
export const wetHair = onHead(
  she,
  solid(
    'M0 -118C-80 -118 -112 -60 -112 10L-120 150L-102 128L-92 168L-80 110Q-90 20 -74 -30L-62 -14L-52 -52Q-20 -56 0 -76Q20 -56 52 -52L62 -14L74 -30' +
      'Q90 20 80 110L92 168L102 128L120 150L112 10C112 -60 80 -118 0 -118Z',
    '#C85A26',
    strand('M-20 -104Q-90 -70 -98 90M20 -104Q90 -70 98 90M0 -116V-80'),
  ),
);
export const drips = onHead(she, drop(-122, 180) + drop(-88, 200, 0.8) + drop(124, 182, 0.8) + drop(-60, -86, 0.8) + drop(70, -74, 0.7));
const faceFree = 'L84 70Q98 -10 66 -44Q40 -34 26 -58Q0 -40 -24 -58Q-40 -34 -66 -44Q-98 -10 -84 70Z';
export const frizz = onHead(
  she,
  solid(
    `M-112 100L-116 66L-158 60L-130 26L-170 -6L-130 -30L-156 -78L-110 -82L-112 -134L-66 -118L-44 -162L-6 -130L34 -164L58 -120L108 -138L108 -86L156 -80L130 -34L168 -6L130 24L156 60L116 66L112 100${faceFree}`,
    ginger,
    strand('M-104 -40l-22 -14M-70 -84l-16 -20M70 -84l16 -20M106 -30l22 -10M-110 24l-20 6M110 24l20 6'),
  ),
);
export const stump = onHead(
  she,
  solid(
    'M-26 -108L-40 -176L-20 -164L-10 -186L6 -166L24 -184L28 -162L44 -170L26 -108Z',
    ginger,
    strand('M-10 -116L-14 -156M10 -116L14 -156'),
  ) + shape(box(-32, -124, 64, 18, 8), colours.yellow, 5),
);
export const hairdo = onHead(
  she,
  <>
    {[-1, 1].map((side) =>
      [130, 90, 50].map((y) => solid(puff(side * 104, y, 24, 24, 5), ginger, strand(`M${side * 104 - 12} ${y}q12 12 24 0`))),
    )}
    {solid(puff(0, -222, 44, 34, 7), ginger, strand('M-18 -224q18 -18 36 0'))}
    {solid(puff(0, -158, 82, 52, 9), ginger, strand('M-54 -160q24 -28 50 -6M8 -172q26 -16 46 12'))}
    {solid(
      'M-104 40C-140 -60 -80 -128 0 -128S140 -60 104 40Q84 0 76 -40Q10 -44 -24 -78Q-44 -46 -76 -36Q-84 0 -104 40Z',
      ginger,
      strand('M-10 -100Q40 -64 96 -56M-40 -98Q-70 -64 -98 -48'),
    )}
    {solid('M-58 -112L-68 -152L-32 -134L0 -172L32 -134L68 -152L58 -112Q0 -126 -58 -112Z', colours.yellow, dot(0, -138, 9, colours.red))}
    {thing('hibiscus', { size: 70, x: -92, y: -78 })}
  </>,
);
/** Hangs from the awning, and ends on her crown. */
export const caughtHair = (
  <>
    {solid('M-14 -104Q-18 0 -66 96Q0 70 66 96Q18 0 22 -104Z', '#C85A26', strand('M0 -90Q-4 10 -34 80M10 -90Q10 10 30 80'))}
    {shape(box(-34, 20, 70, 18, 8), colours.yellow, 5)}
    {both(stroke('M52 -50l16 -8M54 -24h20M58 0l16 8', 5, '#FFFFFF'))}
  </>
);
export const knot =
  solid(puff(0, 0, 44, 26, 7), '#C85A26', strand('M-34 4q14 -30 30 -6t34 -8M-20 18q20 -34 40 -4')) +
  stroke('M-44 -6l-18 -12M46 0l20 -14M40 16l16 12', 5, '#C85A26');

/** The ring-pull is on her finger. Nobody took the can off. */
export const canRing = (
  <>
    {put(
      solid('M-30 -92H30L26 -62L34 -48L30 -16H-30L-24 -46L-34 -60Z', colours.red, stroke('M-40 -44Q0 -74 40 -56', 11, '#FFFFFF')) +
        shape(box(-33, -100, 66, 12, 5), '#C3CADB', 5) +
        shape(box(-33, -22, 66, 12, 5), '#C3CADB', 5),
      { turn: 12 },
    )}
    {limb('M0 -10C-22 -10 -20 18 0 18S22 -10 0 -10', '#C3CADB', 11)}
  </>
);
export const diamondRing = (
  <>
    {limb('M0 -10C-22 -10 -20 18 0 18S22 -10 0 -10', colours.yellow, 12)}
    {solid('M0 -10L-52 -66L-30 -96H30L52 -66Z', '#A8ECFF', stroke('M-52 -66H52M0 -10L-20 -66L0 -96L20 -66Z', 4, '#FFFFFF'))}
    {put(shape(star(4, 26, 0.3), '#FFFFFF', 4), { x: 36, y: -102 })}
  </>
);

// ---------------------------------------------------------------- he

const he = inParts({
  who: 'ben',
  stature: 'short',
  skin: 'tan',
  eyeShape: 'round',
  nose: 'round',
  glasses: 'round',
  hair: 'curly',
  hairColour: '#5A3A2A',
  scale: 1.06,
  pose: { sits: 'chair' },
});
const dressed = (look: Person, flowers: string, extra: string) =>
  he.body(look) +
  he.on('torso', extra) +
  he.arm('Left', [-84, -122], { slack: 1.1 }, look) +
  he.arm('Right', [70, -128], { hand: 'fist', holds: flowers }, look);
const hole = (x: number, y: number, r: number) => shape(puff(x, y, r, r * 0.8, 5), '#F0B88E', 4);
/** It hangs its head, and has three petals left. */
const daisy = (
  <>
    {limb('M0 26Q-6 -70 30 -92Q62 -104 66 -66', '#5CA84B', 10)}
    {[
      [44, -34, 40],
      [68, -22, -4],
      [90, -38, -52],
    ].map(([x, y, turn]) => put(shape('M0 -18C16 -8 14 18 0 18S-16 -8 0 -18Z', '#FFFFFF', 4), { x, y, turn }))}
    {shape(box(48, -72, 36, 34, 17), colours.yellow, 5)}
  </>
);
export const shabby = dressed(
  { top: { kind: 'undershirt', colour: '#D9D2B4' }, bottom: { kind: 'shorts', colour: '#7F8A6A' }, shoes: 'bare' },
  put(daisy, { y: -30, flip: true }),
  hole(-22, -84, 13) + hole(18, -52, 16) + hole(-28, -36, 9),
);
export const smart = dressed(
  { top: { kind: 'suit', colour: '#FFFDF5', second: '#FFC9D8' }, bottom: { kind: 'trousers', colour: '#FFFDF5' }, shoes: '#7A3B2A' },
  thing('bouquet', { size: 130, x: 6, y: -62, turn: 35 }),
  thing('blossom', { size: 34, x: -38, y: -112 }),
);
export const hisSkull = he.only(/^skull$/);
export const hopeful = he.head({ face: 'happy', turn: 0.5 }, { blinksEvery: 2.9 });
export const drenched = he.head({ face: 'scared', turn: 0 });
export const splash = effect('splash', { scale: 0.9 });

// ---------------------------------------------------------------- the waitress

const tray = (dish: string) => put(dish + solid('M-80 -12H80L62 14H-62Z', '#FFFFFF', '', 3), { x: 30, y: -30 });
const waitress: Person = {
  who: 'kim',
  scale: 0.9,
  pose: {
    arms: [
      { to: 'belly', x: 44, y: -22 },
      { to: 'hip', x: -14 },
    ],
    hands: ['fist', 'fist'],
  },
};
const alive = { names: { idle: 'idle', talk: 'talk' }, scale: waitress.scale } as const;
export const bored = rigOf(
  {
    ...waitress,
    face: 'suspicious',
    top: { kind: 'apron', colour: '#A09A78', second: '#7C86A0' },
    holds: { over: 'arm', left: tray(put(fishbone, { y: -34 })) },
  },
  {
    ...alive,
    slots: { stains: { bone: 'torso', under: 'pelvis', svg: fill(puff(-16, -50, 15, 11, 5) + puff(20, -84, 9, 8, 4), '#6B4A2A') } },
  },
);
export const eager = rigOf(
  {
    ...waitress,
    face: 'laughing',
    top: { kind: 'suit', colour: '#4A3C98' },
    bottom: { kind: 'skirt', colour: colours.night },
    holds: { over: 'arm', left: tray(thing('lobster', { size: 128, y: -44, turn: -80 })) },
  },
  alive,
);
