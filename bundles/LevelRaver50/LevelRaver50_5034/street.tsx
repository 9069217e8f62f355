/** The other side of the wall: the soup stall from close by. */
import { both, clear, dot, effect, fill, limb, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { lantern } from 'art/places/town';
import { bowl, emblem, tiles, wallTop } from './temple';

/**
 * Where the wall ends at the top in this picture. The tiles are drawn for wallTop, 570, so street
 * shifts them by 440 - 570 = -130 to sit here.
 */
export const streetWallTop = 440;

export const streetSky = band(-200, 700, wash(['#3FA8B8', '#A8E0D0', '#FFF0C0']));
/**
 * The paving lies in seven rows of ten, 62 apart, with odd rows moved by 58, half a step of 116:
 * stone 13 is column 3 of row 1, at x -150 + 348 + 58 = 256, y 1172. The awning's stripes are 58
 * wide above and 66 below, so it spreads to the left as it comes down.
 */
export const street = painted('day', 'outdoors', () => (
  <>
    {band(streetWallTop + 40, 620, wash(['#F2A03C', ['#FFD070', 0.4], '#F2A850']))}
    {halo(300, 800, 380, '#FFF6C8', 0.9)}
    {put(tiles(), { y: streetWallTop - wallTop })}
    {band(1080, 460, wash(['#B0808A', '#7A5478']))}
    {times(70, (i) =>
      fill(oval(-150 + (i % 10) * 116 + (Math.floor(i / 10) % 2) * 58, 1110 + Math.floor(i / 10) * 62, 52, 24), clear('#FFE0C8', 0.2)),
    )}
    {slab(716, 380, 18, 740, '#8A5238')}
    {times(8, (i) => fill(`M${470 + i * 58} 300h58L${468 + i * 66} 440a33 30 0 0 1 -66 0Z`, i % 2 ? '#FFF3DC' : '#F2545B'))}
    {lantern(676, 540, 36)}
    {halo(250, 1230, 300, '#FFB040', 0.6, 70)}
    {vignette(0.2)}
  </>
));

// The cauldron is drawn around the middle of its soup, in two halves: somebody sits between them.
export const cauldronBack = shape(oval(0, 0, 214, 50), '#A8704A') + shape(oval(0, 4, 190, 36), '#FFC84E', 4);
const drop = shape('M0 -20C19 6 14 20 0 20S-19 6 0 -20Z', '#FFC84E', 4);
/**
 * The order makes things float: the soup covers the body, the dumpling and the carrot lie on the
 * soup, and the rim comes after them to cover their lower edges.
 */
export const cauldronFront = (
  <>
    {shadow(220, 0, 282)}
    {both(limb('M130 200L160 274', '#5A3428', 38))}
    {solid('M-212 0Q-256 110 -180 196Q-130 240 0 240T180 196Q256 110 212 0Z', '#7A4A34', put(emblem, { y: 140, scale: 2.2 }), 16)}
    {fill('M-196 -6Q-150 -20 -100 -4T0 -4T100 -4T196 -6V30H-196Z', '#FFC84E')}
    {stroke('M-130 -10Q-100 6 -60 -4T20 -2T130 -10', 4, '#D8902C')}
    {thing('dumpling', { size: 70, x: -140, y: 0, turn: -20 }) + thing('carrot', { size: 66, x: 130, y: 0, turn: 30 })}
    {dot(-50, 16, 9, '#5CB060') + dot(10, 20, 10, '#FFFFFF') + dot(60, 14, 8, '#5CB060')}
    {limb('M-208 0Q-190 44 0 44T208 0', '#A8704A', 28)}
    {limb('M-130 26V96M-100 32V66M120 28V84', '#FFC84E', 20)}
    {both(put(drop, { x: 200, y: -70, turn: 220 }))}
    {limb('M-80 284L80 262M-80 262L80 284', '#B9743C', 24)}
  </>
);
/**
 * The middle flame is drawn last, so it stands before the other two. Its x of 0 counts as false
 * and picks the larger scale, 0.56.
 */
export const fire = [-60, 60, 0].map((x) => effect('flame', { x, scale: x ? 0.42 : 0.56 })).join('');
/** Seven, so far. */
export const emptyBowls =
  shadow(90) +
  both(limb('M50 -70L62 -6', '#8A5238', 18)) +
  limb('M-76 -76H76', '#B9743C', 24) +
  times(7, (i) => put(bowl, { x: ((i * 5) % 3) * 7 - 7, y: -122 - i * 25, turn: (i % 2) * 8 - 4, scale: 1.1 }));
