/** The police station: its wall, the desk seen from above, and what lies on that. */
import { bold, both, box, colours, dot, fill, inked, inside, limb, put, shape, solid, stroke, thing } from 'art';
import { band, brushwork, halo, slab, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { pane, room } from 'art/places/rooms';
import { culprits, faceOf, somebody } from './features';

const wall = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#7FB4E0', pattern: 'bricks', horizon: 900 })}
    {band(590, 110, '#4F72B8') + band(582, 10, '#FFF3DC')}
    {pane(30, 290, 190, 230, { bars: 2 })}
    {slab(520, 262, 210, 430, '#39406E') + slab(536, 278, 178, 414, '#232848')}
    {[552, 586, 620, 654, 688].map((x) => slab(x, 278, 10, 414, '#A9B4D6'))}
    {slab(536, 330, 178, 10, '#A9B4D6') + slab(536, 520, 178, 10, '#A9B4D6') + slab(526, 496, 44, 56, '#E8C060')}
    {halo(375, 500, 300, '#FFF3D0', 0.4)}
    {vignette()}
  </>
));
export const desk = painted('day', 'indoors', () => (
  <>
    {band(700, 834, '#B9784A')}
    {brushwork(-175, 760, 1100, 740, ['#E0A46C', '#8A5630'], { count: 26, length: 380, thick: 12, turn: 0, strength: 0.3 })}
    {halo(375, 1010, 460, '#FFD9A0', 0.45, 300)}
    {slab(-175, 690, 1100, 26, '#DDA066', { round: 0 })}
  </>
));

export const office = wall + desk;

const folders = ['#F2C46A', '#F08A7A', '#8FD0B0', '#F2C46A', '#B9A8E8'];
const folder = (colour: string, loose: number) =>
  solid(box(-66, -30, 132, 30, 3), colour, '', 4) +
  put(shape('M-72 -7H70L76 1L68 7H-68Z', '#FFFFFF', 3), { x: loose / 2, y: -15, turn: loose / 4 }) +
  stroke(`M${loose * 2} -29V-1`, 5, '#C2413F');
/** A tower of files, standing on 0, 0. */
export const files = (count: number) =>
  Array.from({ length: count }, (_, i) =>
    put(folder(folders[i % 5], i % 2 ? 10 : -6), {
      x: ((i * 7) % 5) * 5 - 10,
      y: -i * 29,
      turn: ((i * 3) % 4) - 1.5,
    }),
  ).join('');
export const telephone = thing('telephone', { size: 100 });
export const coffee = thing('coffee', { size: 84 });
export const magnifier = thing('magnifier', { size: 100 });

// ---------------------------------------------------------------- the cases

const photoOf = (sitter: string, colour: string) =>
  solid(box(-122, -134, 244, 268, 10), '#FFFFFF', '', 4) +
  fill(box(-108, -120, 216, 240, 4), colour) +
  stroke('M-106 -80H106M-106 -30H106M-106 20H106M-106 70H106', 3, '#FFFFFF') +
  bold(sitter, { scale: 0.53, y: -13 });
export const unknown = photoOf(somebody, '#D5DCEC');
export const mugShots = culprits.map((culprit, i) => photoOf(culprit, ['#A8E4F4', '#FFE9A0', '#C9F0C0', '#FFD0DC'][i]));
/** Nobody at all: the cover gives no culprit away. */
export const misfits = [photoOf(faceOf(0, 4, 2, 3), '#A8E4F4'), photoOf(faceOf(4, 3, 0, 2), '#FFE9A0')];
export const bars =
  [-104, -58, 58, 104].map((x) => limb(`M${x} -128V128`, '#9AA4C4', 10)).join('') +
  limb('M-120 -128H120M-120 128H120', '#9AA4C4', 14) +
  thing('lock', { size: 56, x: 82, y: 104 });

const bowl = 'M-70 -206C-140 -150 -124 -20 -56 0H56C124 -20 140 -150 70 -206Z';
/** The one cell with water in it, standing on 0, 0. */
export const fishTank = (
  <>
    {put(solid('M-10 0Q-22 -40 -6 -66Q-44 -70 -48 -108Q-14 -110 4 -82Q18 -112 50 -108Q48 -72 16 -64Q34 -30 30 0Z', '#4FD0BC'), {
      x: 44,
      y: -172,
      turn: 20,
      scale: 0.8,
    })}
    {fill(bowl, '#BFEAFA')}
    {inside(bowl, bold(culprits[0], { scale: 0.52, y: -118 }), fill('M-130 -170q32 -14 65 0t65 0t65 0t65 0V0H-130Z', '#3FD0F0', 0.13))}
    {stroke(bowl, 6) + stroke('M-88 -150Q-104 -110 -92 -70', 7, '#FFFFFF') + limb('M-76 -206H76', '#DFF3FF', 14)}
  </>
);

export const board = (
  <>
    {solid(
      box(-176, -150, 352, 300, 16),
      '#FFFDF4',
      fill('M-176 -150H176V-96H-176Z', '#3F5AA8') + stroke('M-150 -36H150M-150 20H150M-150 76H150', 3, '#D5DCEC'),
      6,
    )}
    {both(<circle cx="144" cy="-123" r="10" {...inked(colours.red, 4)} />)}
  </>
);

// ---------------------------------------------------------------- the identikit's case, around the middle of the face

/** Where hair, eyes, mouth and clothes have their buttons. */
export const rows = [-138, -26, 86, 198];
const tints = ['#FFD34E', '#8FD0F0', '#FF9FB8', '#8FE0A8'];
const signs = [
  shape('M-24 22C-36 -38 36 -38 24 22Z', '#7A4A38', 4) + shape('M-14 -2Q0 -2 6 -10L14 0C16 28 -16 28 -14 -2Z', '#FBD5AA', 3),
  shape('M-24 0Q0 -24 24 0Q0 24 -24 0Z', '#FFFFFF', 4) + dot(0, 0, 8),
  shape('M-22 -8Q0 -2 22 -8Q18 16 0 16T-22 -8Z', colours.red, 4),
  shape('M-9 -18Q0 -10 9 -18L26 -8L20 2L13 -1V18H-13V-1L-20 2L-26 -8Z', '#FFFFFF', 4),
];
export const kit = (
  <>
    {solid(box(-352, -222, 704, 492, 30), '#3F4A78')}
    {rows.map((y, i) => fill(box(-338, y - 50, 676, 100, 26), tints[i]) + both(put(signs[i], { x: 216, y, scale: 0.9 })))}
    {shape(box(-186, -206, 372, 458, 8), '#FFFBF0')}
  </>
);
const arrow = (colour: string, line: string) => (
  <>
    <circle r="41" {...inked(colour)} stroke={line} />
    {stroke('M-8 -18L12 0L-8 18', 11, line)}
  </>
);
export const lit = arrow('#FFFFFF', '#3B1B20');
export const dimmed = <g opacity="0.28">{arrow('none', '#3B1B20')}</g>;
