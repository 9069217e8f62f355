/** The bedroom at midnight, the boyfriend, and the morning after. */
import { both, box, colours, dot, fill, limb, type Person, puff, rigOf, solid, stroke, thing } from 'art';
import { halo, motes, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, ground, hill, sky } from 'art/places/nature';
import { drape, room } from 'art/places/rooms';

const oxblood = '#A02444';
const wood = '#5A3040';

export const midnight = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#2B3450', pattern: 'stripes', floor: 'wood', floorColour: '#3C3450', horizon: 1080, skirting: '#4A5070' })}
    {halo(375, 560, 460, '#3FD0C0', 0.5)}
    {motes(18, { colour: '#A8F0E4', size: 7, from: 260 })}
    {vignette(0.5)}
  </>
));

export const fourPoster = painted('day', 'indoors', () => (
  <>
    {fill('M40 960V760Q375 620 710 760V960Z', wood)}
    {fill('M70 960V784Q375 656 680 784V960Z', '#6E2444')}
    {drape(-110, 150, 170, 860, oxblood)}
    {drape(690, 150, 170, 860, oxblood)}
    {slab(-110, -200, 970, 370, '#7A1C3C')}
    {times(10, (i) => fill(`M${i * 97 - 110} 150h97v40q-48 60 -97 0Z`, oxblood) + stroke(`M${i * 97 - 110} 190q48 60 97 0`, 7, '#E8B23C'))}
    {fill('M0 1050H750V1204H0Z', '#120C22')}
    {fill('M60 930H690L760 1040V1062H-10V1040Z', '#7F78B8')}
    {[60, 400].map((x) => slab(x, 836, 290, 112, '#B9B2E8', { round: 48 }))}
    {[195, 375, 555].map((x) => spotlight(x, 230, x, 1010, 76, { strength: 0.16 }))}
    {[-14, 734].map((x) => slab(x, 200, 30, 1020, wood, { round: 12 }))}
  </>
));

const check = (left: number, wide: number) =>
  stroke(`${times(Math.ceil(wide / 56), (i) => `M${left + 24 + i * 56} 0V170`)}M${left} 44h${wide}M${left} 100h${wide}`, 14, '#8F86D055');
/** They hang from the mattress's edge at y 0. */
export const leftSheet = solid('M-264 0H264V140Q220 154 176 142T88 142T0 142T-88 142T-176 142T-264 142Z', '#D9D4F5', check(-264, 528));
export const rightSheet = solid(
  'M-98 0H98Q106 70 100 142Q66 156 34 140Q0 118 -34 140Q-70 156 -100 140Q-106 70 -98 0Z',
  '#D9D4F5',
  check(-100, 200),
);
export const liftedSheet = solid(
  'M-102 -10Q0 -56 102 -10Q110 30 96 50Q0 -16 -96 50Q-110 30 -102 -10Z',
  '#D9D4F5',
  stroke('M-100 14Q0 -38 100 14', 5, '#8F86D0'),
);

const boyfriend: Person = {
  age: 'man',
  stature: 'tall',
  beard: 'goatee',
  build: 'slim',
  skin: 'tan',
  hair: 'crew',
  hairColour: '#2E2438',
  glasses: 'square',
  top: { kind: 'pyjamas', colour: colours.yellow },
};
export const hero = rigOf(
  {
    ...boyfriend,
    face: 'scared',
    tint: 'none',
    holds: { right: thing('candle', { size: 170, y: -56 }), over: 'arm' },
    pose: { arms: [{ to: 'chest' }, { to: 'hip', x: 50, y: 30 }], hands: ['fist', 'fist'], turn: 0.8 },
  },
  { scale: 0.52, names: { idle: 'idle', talk: 'talk', glad: { move: 'idle', face: 'laughing' } } },
);
/** Above his head: he says his clue once more to whoever taps him. */
export const askMe =
  solid('M-40 -30Q-40 -50 -20 -50H20Q40 -50 40 -30V0Q40 20 20 20H10L-4 42L-8 20H-20Q-40 20 -40 0Z', '#FFFFFF', '', 5) +
  stroke('M-11 -26Q-9 -38 2 -37T12 -24Q11 -15 1 -10V-4', 7) +
  dot(1, 8, 5);
export const gladHero = rigOf({ ...boyfriend, face: 'love', pose: 'cheer' }, { scale: 0.95, names: { idle: 'idle' } });

export const morning = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 900, clouds: 2, seed: 7 })}
    {cloud(520, 660, 300)}
    {hill(860, 110, '#8FCB7A', { far: 0.3 })}
    {times(19, (i) => fill(`M${i * 60 - 176} 1010V880l22 -28l22 28V1010Z`, '#FFF7E6'))}
    {slab(-180, 910, 1110, 16, '#F0E2CC')}
    {ground(990, '#7CC45E')}
    {times(22, (i) => dot(((i * 211) % 1080) - 160, 1030 + ((i * i * 83) % 420), 8, ['#FFFFFF', '#FFD34E', '#FF8FB1'][i % 3]))}
    {vignette(0.15)}
  </>
));
export const washingLine = stroke('M-560 -30Q-300 0 -140 0H520Q760 0 960 -30', 6, '#6A4630');
export const basket =
  solid(puff(-24, -84, 44, 24, 7), '#D9D4F5') +
  solid(puff(30, -88, 36, 26, 6), '#FF8FC0') +
  solid(box(-76, -80, 152, 80, 20), '#E8B070', stroke('M-80 -54H80M-80 -28H80', 5, '#B9803C')) +
  both(limb('M76 -76Q104 -70 80 -44', '#E8B070', 12));
