/** The room: how the children came in, and how it shines when all are clean. */
import { clear, effect, put, wash } from 'art';
import { halo, motes, slab, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hangingLamp, room } from 'art/places/rooms';

/**
 * Painted from back to front, with the vignette last so that it darkens shelves and light alike.
 * The smaller halo, at 375, 235, sits just under the place where the lamp was drawn. The shelves
 * end at 242 and begin again at 532, which keeps the middle of the wall free.
 */
export const walls = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#A8D8EE', pattern: 'tiles', horizon: 750, floorColour: '#EBCFA8' })}
    {halo(375, 560, 360, '#FFC060', 0.4)}
    {halo(375, 235, 240, '#FFD58A', 0.5)}
    {slab(-20, 446, 262, 14, '#D9A066')}
    {slab(532, 468, 240, 14, '#D9A066')}
    {vignette()}
  </>
));

/** Somebody always takes it for a shower. */
export const lamp = painted('day', 'indoors', () =>
  put(hangingLamp(375, 216, { colour: '#F2736B', size: 48 }) + <ellipse cx="375" cy="226" rx="46" ry="7" fill="#FFF3C0" />, {
    x: -375,
    y: -216,
  }),
);

// biome-ignore format: one foot after the other
const steps = [
  [122, 800, 0.5], [150, 822, 0.55], [146, 850, 0.6], [182, 868, 0.65], [186, 906, 0.7], [230, 920, 0.75],
  [560, 1010, 0.8], [600, 990, 0.75], [560, 1060, 0.9], [220, 1060, 0.9], [196, 1100, 0.95], [238, 1130, 1],
];
/**
 * A sole and four toes. Each toe is one arc that stops 0.1 beside its start, because SVG leaves
 * out an arc that ends exactly where it began.
 */
const foot =
  'M-9 -2C-9 -12 9 -12 9 -2C9 8 5 14 0 14S-9 8 -9 -2ZM-10 -17a3 3 0 1 1 .1 0M-3 -20a3 3 0 1 1 .1 0M5 -19a3 3 0 1 1 .1 0M11 -15a2.6 2.6 0 1 1 .1 0';
/**
 * Transforms work from right to left: a print is turned first, then flattened to 0.6 of its
 * height, then moved, so it seems to lie on the floor. Odd and even prints turn by 30 and 10
 * degrees.
 */
export const mud = (
  <g fill={clear('#7A4C30', 0.55)}>
    {steps.map(([x, y, size], i) => (
      <path d={foot} transform={`translate(${x} ${y}) scale(${size} ${size * 0.6}) rotate(${i % 2 ? 30 : 10})`} />
    ))}
    <ellipse cx="376" cy="972" rx="216" ry="34" />
    <ellipse cx="240" cy="996" rx="40" ry="10" />
    <ellipse cx="560" cy="984" rx="36" ry="9" />
  </g>
);

/**
 * Fourteen rays share the point 375, 740, about 25.7 degrees apart, the first at 12. The white
 * halo comes after them to cover the spot where their narrow ends meet.
 */
export const light = painted('day', 'indoors', () => (
  <>
    {halo(375, 720, 460, '#FFD978', 0.95)}
    {Array.from({ length: 14 }, (_, i) => (
      <path
        d="M-52 -620H52L6 0H-6Z"
        fill={wash([clear('#FFF6C8', 0), clear('#FFF6C8', 0.75)])}
        transform={`translate(375 740) rotate(${(i * 360) / 14 + 12})`}
      />
    ))}
    {halo(375, 740, 270, '#FFFDF0', 0.95)}
    {motes(20, { colour: '#FFFFFF', size: 9, from: 380, to: 1200 })}
  </>
));
export const sparkles = effect('sparkles');
export const hearts = effect('hearts', { scale: 0.5 });
