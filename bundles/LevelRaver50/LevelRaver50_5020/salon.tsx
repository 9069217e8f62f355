/** The salon, its customer, and those who have to breathe there. */
import {
  animalRig,
  both,
  box,
  colours,
  dot,
  fill,
  limb,
  type Movement,
  type Person,
  puff,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  varying,
} from 'art';
import { halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { trim } from 'art/rig/tailor';

const varnishes = [colours.red, colours.mint, colours.orange, colours.blue, '#FFFFFF', colours.violet];
const bottles = (x: number, y: number, count: number) => (
  <>
    {times(
      count,
      (i) => slab(x + 16 + i * 44, y - 34, 30, 34, varnishes[i % 6]) + slab(x + 25 + i * 44, y - 56, 12, 24, '#4A3A6A', { round: 3 }),
    )}
    {slab(x, y, count * 44 + 20, 14, '#FFF3DC')}
  </>
);

export const salon = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#C873C4', pattern: 'panels', floor: 'tiles', floorColour: '#FFE9B0', horizon: 800 })}
    {fill('M380 800V470A205 205 0 0 1 790 470V800Z', '#FFF3DC')}
    {fill('M398 800V470A187 187 0 0 1 772 470V800Z', '#FFD772')}
    {halo(585, 500, 240, '#FFF6D0', 0.8)}
    {times(14, (i) => fill(`M${i * 84 - 210} -200h84V170a42 42 0 0 1 -84 0Z`, i % 2 ? '#FFF3DC' : '#8A3F96'))}
    {slab(-180, 432, 540, 16, '#FFF3DC')}
    {bottles(-180, 590, 5)}
    {bottles(-180, 700, 5)}
    {halo(380, 1090, 460, '#8A3F96', 0.4, 110)}
    {vignette()}
  </>
));
export const fug = painted('day', 'indoors', () => halo(230, 640, 620, '#8FB02E', 0.6));
export const radiance = painted('day', 'indoors', () => halo(240, 800, 480, '#FFF6C0', 0.95) + motes(24, { size: 9, from: 260, to: 1100 }));

const scallops = [-64, -32, 64, 32, 0].map((turn) =>
  put(solid('M0 0L-56 -210C-60 -300 60 -300 56 -210Z', '#2FB5A6'), { turn: turn * 0.62, y: -90 }),
);
export const chair = (
  <>
    {shadow(150)}
    {both(limb('M100 -50L112 -4', '#E8B23C', 18))}
    {scallops}
    {solid(box(-140, -126, 280, 84, 36), '#4FD0BF')}
  </>
);
export const footstool = (
  <>
    {shadow(190, 0, 150)}
    {both(limb('M120 60Q156 100 136 146', '#E8B23C', 24))}
    {solid(
      'M-180 -10Q0 -50 180 -10Q204 36 180 78Q0 106 -180 78Q-204 36 -180 -10Z',
      '#D6386E',
      stroke('M-190 44Q0 76 190 44', 6, '#FFD34E'),
      12,
    )}
  </>
);
export const boot =
  shadow(80, 0, 60) +
  thing('hikingBoot', { size: 150, flip: true }) +
  thing('mushroom', { x: 14, y: -58, size: 56, turn: -14 }) +
  thing('mushroom', { x: 52, y: -54, size: 42, turn: 20 });

// ---------------------------------------------------------------- the smell, and its victims

export const stench = (
  <>
    {[-120, -20, 90].map((x) => stroke(`M${x} 170q-34 -36 0 -70t0 -70`, 20, '#6FA01E'))}
    {shape(puff(0, -20, 140, 62, 11), '#9BC92E', 5)}
    {both(shape('M16 -30L62 -50Q64 -18 40 -18Z', '#fff', 4))}
    {shape('M-44 0Q0 14 44 0Q30 32 0 32T-44 0Z', '#3F5A14', 4)}
  </>
);
const vase = solid(
  'M-24 -70H24Q14 -54 34 -34Q44 0 18 0H-18Q-44 0 -34 -34Q-14 -54 -24 -70Z',
  '#FFF3DC',
  stroke('M-40 -28H40', 9, colours.blue),
);
export const wilted = (
  <>
    {both(limb('M4 -66C20 -140 66 -120 64 -60', '#8A8A3C', 10) + shape('M48 -62H80L84 -28L72 -38L64 -24L56 -38L44 -28Z', '#A9766A', 4.5))}
    {vase}
  </>
);
export const blooming = (
  <>
    {limb('M0 -66V-130M-4 -66L-46 -110M4 -66L46 -110', colours.green, 10)}
    {thing('blossom', { x: -50, y: -114, size: 70 }) +
      thing('hibiscus', { x: 52, y: -114, size: 70 }) +
      thing('blossom', { y: -146, size: 76 })}
    {vase}
  </>
);
export const cat = animalRig('persian', { pose: 'back', face: 'dead', names: { idle: 'idle' }, scale: 0.85 });
export const revivedCat = animalRig('persian', { pose: 'sit', face: 'laugh', names: { idle: 'idle' }, scale: 0.95 });
export const bird = animalRig('bird', { face: 'sick', colour: colours.yellow, names: { idle: 'dizzy' }, scale: 0.8 });
export const revivedBird = animalRig('bird', { face: 'laugh', colour: colours.yellow, names: { idle: 'idle' }, scale: 0.8 });

// ---------------------------------------------------------------- the explorer

const explorer: Person = {
  age: 'woman',
  skin: '#FBCFA6',
  hair: 'braids',
  hairColour: '#C4562A',
  skull: 'heart',
  nose: 'snub',
  marks: ['freckles', 'plaster'],
  top: { kind: 'shirt', colour: '#E3D496' },
  bottom: { kind: 'trousers', colour: '#B9A45E' },
  shoes: '#FFAC33',
  pose: { sits: 'chair', arms: [{ to: 'hip' }, { to: 'hip' }], turn: -0.5 },
};
const hat = (
  <>
    {solid('M-98 -66C-100 -170 100 -170 98 -66Z', '#EFE2B0', stroke('M-100 -82H100', 20, '#7A4A2A'))}
    {solid('M-140 -52Q0 -104 140 -52Q144 -40 120 -40Q0 -78 -120 -40Q-144 -40 -140 -52Z', '#EFE2B0')}
    {dot(0, -146, 9)}
  </>
);
type Step = Movement['steps'][number];
const cheeks: Step['arms'] = [
  { to: 'cheek', x: 20, y: -22, slack: 1.36 },
  { to: 'cheek', x: 20, y: -22, slack: 1.36 },
];
const raised: Step['arms'] = [{ to: 'aside' }, { to: 'aside' }];
const whole = rigOf(explorer, {
  scale: 0.98,
  slots: { topee: { bone: 'head', y: -104, svg: hat } },
  names: {
    idle: 'idle',
    talk: 'talk',
    tickled: varying(0.36, { face: 'laughing', head: -6 }, { head: 6, stretch: 1.04 }),
    winces: varying(0.2, { face: 'scared', arms: cheeks, head: -2 }, { head: 2 }),
    enjoys: varying(2, { face: 'relieved', head: 6 }, { head: 2, stretch: 1.02 }),
    wonders: varying(1, { face: 'happy', eyes: 'up', mouth: 'kiss', head: 6 }, { head: 9 }),
    rages: varying(0.3, { face: 'furious', arms: raised, hands: ['fist', 'fist'] }, { stretch: 1.05, mouth: 'grit' }),
    thrilled: varying(0.5, { face: 'love', arms: raised, hands: ['open', 'open'], head: -4 }, { head: 4, stretch: 1.04 }),
  },
});
/** Her other leg is on the footstool. */
export const herself = trim({ ...whole, slots: whole.slots.filter(({ name }) => !/^(leg|foot)Left/.test(name)) });
