/** The court of the underworld, seen from the bench: fire to the left, lotus to the right. */
import { box, dot, effect, fill, limb, put, shape, solid, stroke, thing } from 'art';
import { halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { column } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { digits } from 'art/things/digits';
import { shovel } from 'art/things/hardware';

/** A box with its curtain; the rail in front is a piece of its own. */
const opera = (x: number) =>
  slab(x, 216, 386, 190, '#2A2050', { round: 0 }) +
  times(6, (i) => slab(x + i * 64.4, 212, 64, 44 + (i % 2) * 8, '#C23A54', { round: 22 })) +
  slab(x, 206, 386, 18, '#F2C14E', { round: 0 });

export const court = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#4A3F86', pattern: 'bricks', floor: 'stone', floorColour: '#5E5490', horizon: 820, skirting: '' })}
    {halo(80, 800, 330, '#FF7A2F', 0.8) + halo(670, 800, 330, '#8FE0C0', 0.8)}
    {halo(375, 330, 260, '#FFD98A', 0.6) + thing('scales', { size: 170, x: 375, y: 296 })}
    {fill('M262 820H488L560 1100H190Z', '#A8324A') + fill('M274 820H290L224 1100H204ZM460 820H476L546 1100H526Z', '#F2C14E')}
    {[216, 490].map((x) => column(x, 840, 44, 1060, '#A8324A'))}
    {opera(-175) + opera(539)}
    {motes(16, { colour: '#A8FFD8' }) + vignette()}
  </>
));

/** In front of the two boxes from which the underworld watches. */
export const rail =
  solid(box(-194, -26, 388, 52, 8), '#C23A54') +
  stroke('M-190 -14H190', 8, '#F2C14E') +
  times(6, (i) => stroke(`M${i * 62 - 186} -6q31 40 62 0`, 7, '#F2C14E'));
export const ten = solid(box(-46, -36, 92, 72, 10), '#FFFFFF') + digits(10, { y: -4, scale: 1.2, colour: '#D9283F' });

const soup = '#E8433F';
export const pot =
  [-78, 0, 78].map((x) => effect('flame', { x, y: 132, scale: 0.8 })).join('') +
  solid('M-124 -70Q-140 90 -70 96H70Q140 90 124 -70Z', '#5B5570') +
  limb('M-112 -10a24 24 0 1 0 -16 40M112 -10a24 24 0 1 1 16 40', '#F2C14E', 14) +
  shape('M-132 -70a132 34 0 1 0 264 0a132 34 0 1 0 -264 0Z', '#8A82A8') +
  shape('M-112 -70a112 24 0 1 0 224 0a112 24 0 1 0 -224 0Z', soup, 4) +
  [-70, -20, 44, 84].map((x, i) => dot(x, -70 + (i % 2) * 8, 8, '#FF9A7A')).join('');
/** Laps at the chin of whoever sits in it. */
export const wave = fill(oval(0, 0, 92, 26), soup) + stroke('M-70 -16Q0 12 70 -16', 7, '#FF9A7A');

const petal = (turn: number, colour: string, tall = 1) =>
  put(shape(`M0 0Q-62 ${-70 * tall} 0 ${-150 * tall}Q62 ${-70 * tall} 0 0Z`, colour), { turn });
const pad = solid('M-106 0a106 24 0 1 0 212 0a106 24 0 1 0 -212 0Z', '#35A177');
export const bud =
  pad + petal(-26, '#F56FA8') + petal(26, '#F56FA8') + petal(0, '#FF9CC4', 1.1) + petal(-10, '#FFB6D3', 0.8) + petal(12, '#FFB6D3', 0.76);
export const bloom = pad + [-64, 64, -40, 40, -18, 18].map((turn, i) => petal(turn, i < 2 ? '#E8558F' : '#F56FA8')).join('');
export const bloomFront = [-72, 72, -44, 44, 0].map((turn, i) => petal(turn, i < 2 ? '#FF9CC4' : '#FFB6D3', 0.56)).join('');

const hung = (x: number, length: number, art: string) => stroke(`M${x} 0V${length}`, 4, '#F2C14E') + put(art, { x, y: length + 30 });
/** What a newborn looks up at. */
export const mobile =
  hung(-64, 60, thing('star', { size: 64 })) + hung(0, 120, thing('babyBottle', { size: 84 })) + hung(64, 50, thing('moon', { size: 64 }));

/** There is no way out of it. */
export const contract =
  solid('M-170 0H170V640H-170Z', '#FFF3DC') +
  limb('M-176 0H176', '#C23A54', 26) +
  digits(10000, { y: 92, scale: 1.8, colour: '#D9283F' }) +
  times(5, (i) => stroke(`M-120 ${160 + i * 34}H${[120, 96, 120, 70, 110][i]}`, 9, '#D9C7A8')) +
  thing('skull', { size: 100, x: -76, y: 380 }) +
  stroke('M0 410H130', 6) +
  [-70, 70].map((x) => shape(box(x - 20, -22, 40, 36, 16), '#D6EEFA', 5)).join('');

const cloth = (sag: number) => `M80 1166H670L375 ${1430 + sag}Z`;
export const bench =
  fill('M-175 1020H925V1534H-175Z', '#8F3348') +
  fill('M-175 1020H925V1040H-175Z', '#F2C14E') +
  stroke('M-175 1020H925') +
  fill('M-175 1166H925V1534H-175Z', '#5E1F38') +
  times(9, (i) => stroke(`M${i * 122 - 150} 1210h96v300h-96Z`, 8, '#7A2A3E')) +
  shape(cloth(40), '#F2C14E') +
  shape(cloth(0), '#C23A54', 5) +
  thing('skull', { size: 104, x: 375, y: 1238 }) +
  stroke('M-175 1166H925');

const cover = '#2F4F8F';
export const closedBook =
  solid('M-96 36L-76 -52H76L96 36V54H-96Z', cover) +
  shape('M-96 36H96V54H-96Z', '#FFF3DC', 5) +
  thing('skull', { size: 60, y: -8 }) +
  stroke('M-70 -34h14M-75 -10h14M-80 14h14', 4, '#FFF3DC');
export const openBook =
  solid(box(-340, -200, 680, 410, 16), cover) +
  [-1, 1].map((side) => shape(`M0 -180Q${side * 150} -220 ${side * 320} -190V180Q${side * 150} 156 0 190Z`, '#FFF3DC', 5)).join('');

export const age = (years: number) => thing('cake', { size: 70, x: -70 }) + digits(years, { x: 30, scale: 1.4 });
export const smudge = fill(oval(6, 0, 34, 36), '#8A82A8', 0.35);
export const trueAge = shape(box(-26, -42, 116, 84, 12), '#FFFFFF', 4) + digits(43, { x: 32, scale: 1.4, colour: '#D9283F' });

export const knife =
  thing('kitchenKnife', { size: 150 }) +
  shape('M8 4q22 -8 26 12q22 4 12 22q-22 6 -24 -10q-20 -4 -14 -24Z', '#F2545B', 3) +
  stroke('M14 12l10 2l2 10l10 4', 5, '#FFD34E');
export const doll =
  limb('M-40 8L0 -4L40 8M-20 58L0 24L20 58', '#E0B878', 22) +
  solid(box(-22, -14, 44, 52, 14), '#4C9BE8') +
  solid(oval(0, -40, 32), '#E0B878') +
  dot(-12, -44, 6) +
  dot(12, -44, 6) +
  stroke('M-10 -24q10 -8 20 0M6 8L50 -26M-10 20L-52 -18M14 -62L34 -88', 4) +
  [
    [50, -26],
    [-52, -18],
    [34, -88],
  ]
    .map(([x, y]) => shape(oval(x, y, 8), '#F2545B', 3))
    .join('');
export const exhibitShovel = put(shovel, { turn: -24, scale: 0.9 });
export const flyingShovel = put(shovel, { turn: -50, scale: 3.2 });
