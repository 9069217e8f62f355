/** The court of the underworld, seen from the bench: fire to the left, lotus to the right. */
import { box, dot, effect, fill, limb, put, shape, solid, stroke, thing, wash } from 'art';
import { halo, motes, oval, vignette } from 'art/places/brush';
import { column } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { lantern } from 'art/places/town';
import { digits } from 'art/things/digits';
import { shovel } from 'art/things/hardware';

const gate = (x: number, colours: string[]) =>
  halo(x, 640, 280, colours[1], 0.7) + fill(`M${x - 110} 822V520a110 110 0 0 1 220 0V822Z`, wash(colours));

export const court = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#4A3F86', pattern: 'bricks', floor: 'stone', floorColour: '#5E5490', horizon: 820, skirting: '' })}
    {gate(70, ['#7A1838', '#FF7A2F']) + gate(680, ['#FFFBE0', '#8FE0C0'])}
    {[10, 130, 70].map((x, i) => effect('flame', { x, y: 800 - (i >> 1) * 10, scale: 0.8 + (i >> 1) * 0.5 }))}
    {thing('lotus', { size: 130, x: 680, y: 750 }) + thing('butterfly', { size: 60, x: 670, y: 580, turn: 20 })}
    {[186, 516].map((x) => column(x, 840, 48, 1060, '#A8324A'))}
    {lantern(80, 300, 40, '#F0473E') + lantern(670, 300, 40, '#6FD9C0')}
    {halo(375, 1000, 480, '#8FE0C0', 0.35, 90) + motes(16, { colour: '#A8FFD8' }) + vignette()}
  </>
));

export const bench = fill('M-175 1020H925V1534H-175Z', '#7A2A3E') + fill('M-175 1020H925V1040H-175Z', '#F2C14E') + stroke('M-175 1020H925');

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
