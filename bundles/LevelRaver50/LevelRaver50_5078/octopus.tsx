/** The stowaway: as she would like to be seen, and as she is. And the skipper, who has counted her feet. */
import {
  around,
  between,
  bold,
  both,
  dot,
  effect,
  fill,
  inked,
  limb,
  type Movement,
  type Person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
} from 'art';
import { times } from 'art/places/brush';

const purple = '#A85CE0';
const skin = '#E9CDF7';
const hair = '#1F8A8F';

const she: Person = {
  ...stranger('stowaway', { age: 'woman' }),
  stature: 'middle',
  build: 'plump',
  skin,
  skull: 'broad',
  hair: 'beehive',
  hairColour: hair,
  glasses: undefined,
  eyeShape: 'apart',
  nose: 'button',
  lips: '#8C3AC0',
  marks: ['pearls'],
  top: { kind: 'plain', colour: '#FFD34E' },
  face: 'happy',
  crop: 'bust',
  turn: 0,
};
const laugh: Movement = between(0.3, { head: -7 }, { head: 7, stretch: 1.03 }, 'laughing');
const starfish = shape(star(5, 30, 0.5), '#FF8A5C', 5) + dot(-5, -2, 3) + dot(5, -2, 3);
/** Somebody else lives in her hair. */
const lodger = { starfish: { bone: 'face', svg: put(starfish, { x: 62, y: -104, turn: 14 }) } };
export const girl = rigOf(she, {
  slots: lodger,
  names: { idle: 'idle', talk: 'talk', laugh, worried: { move: 'idle', face: 'begging' } },
  scale: 0.92,
});
export const tearsOfJoy = both(
  put(shape('M0 0Q34 -34 64 -6Q40 -12 0 0Z', '#9BE0FF', 4) + shape('M76 0q12 16 0 20q-12 -4 0 -20Z', '#9BE0FF', 4), { x: 84 }),
);

/** From the waist at 0, 0. */
export const skirt = (
  <>
    {solid('M-84 -70H84V0H-84Z', '#FFD34E')}
    {solid(
      `M-84 -6H84Q126 30 132 76${times(6, () => 'q-22 30 -44 0')}Q-126 30 -84 -6Z`,
      '#FFD34E',
      times(7, (i) => dot(-96 + i * 32, 34 + (i % 2) * 26, 8, '#FFFFFF')),
    )}
  </>
);
export const rope = times(
  3,
  (i) =>
    limb(`M-94 ${-62 + i * 23}Q0 ${-42 + i * 23} 94 ${-62 + i * 23}`, '#B8814A', 20) +
    stroke(
      times(9, (k) => `M${-76 + k * 18} ${-46 + i * 23 - Math.abs(k - 4) * 2}l7 -12`),
      3,
      '#6B4026',
    ),
);

// ---------------------------------------------------------------- legs

export type Point = readonly [x: number, y: number];

/** A right sole, around its middle. */
export const sole = (colour = skin) => (
  <>
    {[
      [38, -34, 10],
      [26, -48, 11],
      [9, -57, 12],
    ].map(([x, y, r]) => (
      <circle cx={x} cy={y} r={r} {...inked(colour, 5)} />
    ))}
    <ellipse cx="-21" cy="-58" rx="18" ry="21" {...inked(colour, 5)} />
    {solid(
      'M-38 -22Q-36 -48 0 -46Q44 -42 42 -8Q38 20 32 44Q26 68 0 68T-26 40Q-14 12 -38 -22Z',
      colour,
      dot(4, -20, 20, '#C98CE866') + dot(3, 46, 15, '#C98CE866') + stroke('M-12 6Q2 14 -4 26', 3, '#A87AC0'),
      5,
    )}
  </>
);
export const smellySole = sole('#D5DE9A');

/** In a striped legging, from the skirt to the heel. */
export const leg = (from: Point, [x, y]: Point) => {
  const path = `M${from.join(' ')}Q${(from[0] + x) / 2} ${Math.max(from[1], y) + 50} ${x} ${y + 30}`;
  return limb(path, '#FFFFFF', 40) + <path d={path} fill="none" stroke={hair} stroke-width="34" stroke-dasharray="16 16" />;
};

/** From the skirt to 0, 0, where it rolls up; `side` is -1 on the left. */
export function tentacle([fromX, fromY]: Point, side: number) {
  const spine: Point[] = [];
  const [bendX, bendY] = [fromX * 0.6, Math.max(fromY, 0) + 76];
  for (let t = 0; t < 1; t += 1 / 14)
    spine.push([(1 - t) ** 2 * fromX + 2 * t * (1 - t) * bendX, (1 - t) ** 2 * fromY + 2 * t * (1 - t) * bendY + t * t * 54]);
  for (let i = 0; i <= 20; i++) spine.push([side * Math.sin(i * 0.33) * (54 - i * 1.9), Math.cos(i * 0.33) * (54 - i * 1.9)]);
  const width = (i: number) => 58 - (i / spine.length) * 46;
  const flesh = (more: number, colour: string) =>
    times(spine.length - 1, (i) => stroke(`M${spine[i].join(' ')}L${spine[i + 1].join(' ')}`, width(i) + more, colour));
  const suckers = spine.map(([x, y], i) =>
    i % 2 || i > 28 ? '' : dot(x, y + 3, width(i) * 0.24, '#FFC2E0') + dot(x, y + 3, width(i) * 0.11, '#D96AA8'),
  );
  return flesh(6, '#3B1B20') + flesh(-6, purple) + suckers.join('');
}

// ---------------------------------------------------------------- her true self, from the waist at 0, 0

const head = (colour: string) =>
  solid(
    'M-120 80Q-140 40 -104 -10C-200 -110 -170 -330 0 -330S200 -110 104 -10Q140 40 120 80Q0 120 -120 80Z',
    colour,
    dot(-84, -246, 22, '#FFFFFF55') + dot(96, -220, 14, '#FFFFFF33') + dot(66, -262, 10, '#FFFFFF33'),
    14,
  );
const eyes = (pupil: number) => both(<ellipse cx="54" cy="-140" rx="42" ry="48" {...inked('#FFFFFF')} /> + dot(48, -136, pupil));
const pearls = times(11, (i) => <circle cx={(i - 5) * 20} cy={20 - (i - 5) ** 2 * 1.1} r="10" {...inked('#FFFFFF', 3)} />);
const wig = solid('M-66 0Q-80 -40 -46 -58Q-50 -110 0 -110T46 -58Q80 -40 66 0Q0 -30 -66 0Z', hair, stroke('M-44 -58Q0 -74 44 -58', 4));

const sailorCap = (
  <>
    {limb('M-70 0Q-110 10 -116 50M-70 0Q-92 24 -86 58', '#33508C', 13)}
    {solid('M-76 -14Q-116 -34 -90 -54Q0 -86 90 -54Q116 -34 76 -14Z', '#FFFFFF')}
    {solid('M-78 -22Q0 -38 78 -22V6Q0 -12 -78 6Z', '#33508C', '', 4)}
    <circle cy="-76" r="14" {...inked('#F2464E', 5)} />
  </>
);
const apron = solid('M-108 -10Q0 44 108 -10L84 50Q60 104 0 104T-84 50Z', '#FFFFFF', stroke('M-110 8Q0 62 110 8', 9, '#33508C'), 5);
const tears = both(shape('M40 -100Q34 -60 46 -30Q66 -20 76 -36Q70 -70 80 -104Z', '#9BE0FF', 4));

/** Signed on, and not happy about it. */
export const sorry = puppet({
  parts: {
    body: { art: head(purple) + apron + put(starfish, { y: 66, scale: 0.8 }) },
    cap: { art: put(sailorCap, { x: -20, y: -290, turn: -8 }), joint: [0, -290] },
    tears: { art: tears, joint: [0, -100] },
    face: { art: eyes(28) + dot(-58, -148, 10, '#FFFFFF') + dot(38, -148, 10, '#FFFFFF') + both(stroke('M24 -214Q60 -210 92 -186', 8)) },
    mouth: { art: shape('M-26 -40Q-24 -76 0 -76T26 -40Q0 -52 -26 -40Z', '#6B1F4A'), joint: [0, -70] },
  },
  animations: {
    animation: {
      duration: 0.5,
      parts: { cap: { turn: [-2, 2, -2] }, tears: { tall: [0.8, 1.15, 0.8] }, mouth: { tall: [1.4, 0.7, 1.4] } },
    },
  },
});
/** The rooster gets the wig. */
export const oldWig = bold(wig, { scale: 0.62, turn: 8 });
export const furious = (
  <>
    {head('#E0407E') + pearls + eyes(11)}
    {both(shape('M6 -146L104 -204L92 -222L2 -168Z', '#3B1B20'))}
    <circle cy="-52" r="38" {...inked('#B82E62')} />
    {dot(0, -52, 22, '#1B1030')}
    {put(effect('anger'), { x: 110, y: -270, scale: 0.6 })}
  </>
);
export const inkBlot =
  fill(puff(0, 0, 210, 230, 11), '#1B1030') +
  around(9, fill('M-30 -190Q-6 -250 -22 -290A26 26 0 1 1 22 -290Q6 -250 30 -190Z', '#1B1030')) +
  both(<ellipse cx="44" rx="34" ry="44" fill="#FFFFFF" /> + dot(34, 8, 11));

/** One for each arm. */
export const chores = (['teapot', 'fryingPan', 'mop', 'sponge', 'bucket', 'broom', 'iron', 'plate'] as const).map((name) =>
  thing(name, { size: 116 }),
);

// ---------------------------------------------------------------- the skipper, up to his chest in the hatch

export const skipper = rigOf(
  {
    ...stranger('junk skipper', { age: 'grandpa' }),
    stature: 'middle',
    build: 'strong',
    skin: 'olive',
    hat: 'straw',
    beard: 'walrus',
    glasses: undefined,
    top: { kind: 'striped', second: '#33508C' },
    face: 'suspicious',
    crop: 'bust',
  },
  {
    names: { idle: 'idle', talk: 'talk', glad: { move: 'idle', face: 'laughing' }, scared: { move: 'idle', face: 'scared' } },
    scale: 0.58,
  },
);
export const hisFist =
  limb('M-50 40Q-10 44 0 6', '#D9A271', 22) + <circle r="17" {...inked('#D9A271', 5)} /> + stroke('M2 -6H15M2 4H15', 3);
