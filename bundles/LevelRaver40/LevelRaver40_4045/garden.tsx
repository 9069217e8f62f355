/** The moon gate of a garden, where a painter has left his pot and the dog has found the cake. */
import { animalRig, box, clear, dot, effect, fill, inside, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, sky } from 'art/places/nature';
import { leaves, tree } from 'art/places/plants';
import { petals, tiledTop } from 'art/places/sights';
import { lantern } from 'art/places/town';
import { paint } from './family';

/**
 * Draws a full circle around 375, 690 as one SVG arc. The arc ends .1 to the right of its start,
 * because an arc whose two ends coincide is not drawn at all. With r = 322 it starts at y 368,
 * just where the spokes of the ring below begin.
 */
const circle = (r: number) => `M375 ${690 - r}a${r} ${r} 0 1 0 .1 0Z`;

/**
 * Painted from back to front. The wall covers the trunks, the grey disc of radius 322 lies on the
 * wall, and the garden is clipped to radius 292, which leaves a stone ring 30 wide. The 24 joints
 * stand 15 degrees apart and so close the full turn.
 */
export const moonGate = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 420, clouds: 3, seed: 4 })}
    {tree(40, 520, 480, { colour: '#F7A3BC', seed: 4 })}
    {tree(730, 520, 500, { colour: '#F7A3BC', seed: 7 })}
    {slab(-175, 300, 1100, 720, '#F5B93E', { round: 0 })}
    {band(310, 70, wash([clear('#8A3A30', 0.45), clear('#8A3A30', 0)]))}
    {slab(-175, 930, 1100, 90, '#A8A0B4', { round: 0 })}
    {tiledTop(276, '#3F7F8C')}
    {fill(circle(322), '#8E94AE')}
    {times(24, (i) => (
      <path d="M375 368v32" stroke="#D5D8E6" stroke-width={4} transform={`rotate(${i * 15} 375 690)`} />
    ))}
    {inside(
      circle(292),
      band(380, 640, wash(['#8FD6F0', '#E6FAF0', '#8FD8C0'])),
      hill(640, 150, '#6FB8B0', { far: 0.5, seed: 6 }),
      hill(760, 90, '#4FAE78', { far: 0.2, seed: 3 }),
      leaves(170, 450, 260, 170, '#F7A3BC', { seed: 2 }),
      leaves(600, 470, 220, 170, '#F7A3BC', { seed: 5 }),
    )}
    {ground(1000, '#D9C8C0', { wave: 0 })}
    {fill('M180 1000H570L800 1534H-50Z', wash(['#E8626A', '#C42F48']))}
    {stroke('M196 1000L-20 1534M554 1000L770 1534', 7, '#FFD98A')}
    {lantern(62, 392, 40) + lantern(688, 392, 40)}
    {vignette(0.2)}
  </>
));

/**
 * Has no ground of its own, since the scene lays it over the gate. The heart is drawn small around
 * 0, 0 and scaled 15 times, so its tip at 18 lands 270 below y 600.
 */
export const rosyLight = painted('day', 'outdoors', () => (
  <>
    {halo(375, 660, 480, '#FFF0F0', 0.9)}
    {put(fill('M0 18C-34-4-16-26 0-10C16-26 34-4 0 18Z', '#FF7FA6', 0.85), { x: 375, y: 600, scale: 15 })}
    {motes(30, { colour: '#FFFFFF', size: 9, from: 300, to: 1000 })}
    {petals(90)}
  </>
));

// ---------------------------------------------------------------- in front, on 0, 0

export const paintPot = (
  <>
    {fill('M-70 4Q-90 -12 -40 -12H60Q110 -6 84 8Q40 22 -70 4Z', paint)}
    {solid(
      'M-50 -84H50L44 0Q0 12 -44 0Z',
      '#DDE5F2',
      fill('M-52 -86H52V-62Q40 -56 36 -40Q28 -30 24 -44Q20 -62 6 -60Q-4 -20 -16 -34Q-18 -62 -52 -62Z', paint),
    )}
    {shape('M-50 -84a50 13 0 1 0 100 0a50 13 0 1 0 -100 0Z', paint, 5)}
  </>
);
/**
 * Drawn upright with the bristles down, then tilted as a whole, so the coordinates inside are
 * those before the turn.
 */
export const brush = put(
  <>
    {solid('M-9 -10C-16 -40 -14 -74 0 -74S16 -40 9 -10L30 -2V12H-30V-2Z', '#E0A46C', dot(0, -60, 4), 4)}
    {shape(box(-32, 8, 64, 16, 3), '#DDE5F2', 5)}
    {solid(
      'M-31 24H31L35 62Q0 70 -35 62Z',
      '#FFF3DC',
      fill('M-40 42Q-20 32 -8 42T40 38V80H-40Z', paint) + stroke('M-14 26V44M2 26V46M17 26V42', 3, '#B9925E'),
      3,
    )}
  </>,
  { turn: 28 },
);

/**
 * y is the lower edge and half is half the width. The icing hangs in four loops of half / 2 each,
 * so it ends exactly at the right edge: for 62 that is 4 × 31 = 124.
 */
const tier = (y: number, half: number) =>
  solid(
    box(-half, y - 38, half * 2, 38, 8),
    '#FFF8EC',
    stroke(`M${-half} ${y - 30}${`q${half / 4} 18 ${half / 2} 0`.repeat(4)}`, 6, '#FF8FB1'),
    5,
  );
/**
 * The tiers are stacked by hand: the plate's top is at -12, the first tier reaches -50, and the
 * second starts there. A change to the height of 38 in tier must be carried into these numbers.
 */
export const cake =
  shadow(80) + shape(box(-76, -12, 152, 14, 7), '#DDE5F2', 5) + tier(-12, 62) + tier(-50, 42) + thing('heart', { size: 42, y: -106 });
export const dog = animalRig('dachshund', { names: { idle: 'eat', cheer: 'cheer' }, face: 'happy', scale: 0.8 });
export const hearts = effect('hearts');

/**
 * With a radius of 27 and steps of about 50, neighbours overlap and leave no gap.
 */
const scallop = (x: number, y: number) => dot(x, y, 27, '#FFF8EC');
/** The lace edge of the album's page. */
export const lace = (
  <>
    <path d="M-175 -200H925V1534H-175ZM0 226H750V1306H0Z" fill="#F7A3BC" fill-rule="evenodd" />
    {times(16, (i) => scallop(i * 50, 226) + scallop(i * 50, 1306))}
    {times(22, (i) => scallop(-4, 226 + i * 49.1) + scallop(754, 226 + i * 49.1))}
    {times(16, (i) => dot(i * 50, 226, 7, '#F7A3BC') + dot(i * 50, 1306, 7, '#F7A3BC'))}
  </>
);
