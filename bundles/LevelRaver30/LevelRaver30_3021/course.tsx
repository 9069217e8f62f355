/** The assault course at noon: the mud pit, what sticks out of it, and the sergeant with the camera. */
import { animal, body, both, box, dot, effect, figure, fill, limb, type Person, put, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, ground, hill } from 'art/places/nature';
import { cap } from './cadets';
import { camouflaged, olive } from './camouflage';

const [mud, wood] = ['#96603A', '#D69A58'];
const pit = 'M-60 1130C-40 1010 200 985 400 985S860 1000 880 1130C900 1290 640 1330 420 1318S-90 1280 -60 1130Z';

/**
 * Painted from back to front. The posts come after the net and hide its ends: the ropes run from x
 * 0 to 750, while the posts cover up to 20 and from 730.
 */
export const course = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1100, wash(['#FF9F45', '#FFD45E', '#FFF6C4']))}
    {halo(150, 400, 330, '#FFFFFF', 0.85)}
    {dot(150, 400, 70, '#FFFDF0')}
    {cloud(560, 420, 300, { opacity: 0.5 })}
    {hill(790, 90, '#E8A45E', { seed: 4 })}
    {ground(860, '#EBC078')}
    {/* A scramble net between the posts. */}
    <g opacity={0.4}>
      {times(9, (i) => stroke(`M${15 + i * 90} 290V900`, 5, '#A8642E')) +
        times(7, (i) => stroke(`M0 ${360 + i * 88}Q375 ${390 + i * 88} 750 ${360 + i * 88}`, 5, '#A8642E'))}
    </g>
    {slab(-34, 220, 54, 790, '#B8763C')}
    {slab(730, 220, 54, 790, '#B8763C')}
    {slab(-80, 236, 910, 36, '#C98848')}
    {stroke(pit, 30, '#C08A50')}
    {fill(pit, mud)}
    {brushwork(20, 1030, 720, 250, ['#D8A470', '#5E3A26'], { strength: 0.4, length: 130, thick: 9, count: 12 })}
    {vignette(0.2)}
  </>
));

// ---------------------------------------------------------------- the sheet; it hangs from y 0

export const beam = 274;
export const rolledSheet = camouflaged(solid(box(-380, -8, 760, 52, 24), olive)) + both(limb('M250 -30V46', '#F4E3C8', 10));
/**
 * A picture height of 1112 becomes 1112 - 274 = 838 here. At x 375 the width of 760 runs from -5
 * to 755, so no gap shows at either side.
 */
const sheetPath = `M-380 0H380V${1112 - beam}H-380Z`;
export const sheet = camouflaged(shape(sheetPath, olive));
/** The same pattern before the three, down to their boots: it leaves just a trace of their uniforms. */
export const blend = (
  <g opacity={0.72}>{camouflaged(fill(`M-376 240H376V${864 - beam}H130V${1004 - beam}H-150V${1106 - beam}H-376Z`, olive))}</g>
);

// ---------------------------------------------------------------- what they stand on; its top is at 0, 0

const ripple = (half: number, y: number) => stroke(`M${-half - 16} ${y - 4}Q0 ${y + 36} ${half + 16} ${y - 4}`, 6, '#C8925E');
/**
 * The lid is drawn last, over the top of the trunk. Its grain scales with the width: for half 92
 * the lines stand about 35 apart.
 */
export const stump = (half: number, tall: number) =>
  ripple(half, tall + 8) +
  solid(
    `M${-half} -4V${tall}Q0 ${tall + 30} ${half} ${tall}V-4Z`,
    '#A8683A',
    stroke(
      times(5, (i) => `M${(i - 2) * half * 0.38} 20v${tall}`),
      4,
      '#7A4628',
    ),
  ) +
  shape(`M${-half} -4a${half} 22 0 1 0 ${half * 2} 0a${half} 22 0 1 0 ${-half * 2} 0Z`, '#F2CE8E');
/**
 * Stacked from the bottom up at y 156, 103, 50 and -3. Each tyre is 58 high but only 53 above the
 * last, so they overlap by 5. The sideways shift alternates between -4 and 4.
 */
export const tyres =
  ripple(100, 208) +
  times(4, (i) =>
    put(
      solid(
        box(-100, -4, 200, 58, 26),
        i % 2 ? '#E8503E' : '#55506A',
        stroke(
          times(8, (n) => `M${n * 24 - 88} 8l8 16l-8 16`),
          4,
          '#3B1B2066',
        ),
      ),
      { x: (i % 2) * 8 - 4, y: 156 - i * 53 },
    ),
  );

/**
 * Reaches 122 units up. The scrunchie starts 72 above its foot in the scene, so it seems to hang
 * on the peg.
 */
export const peg = ripple(22, 4) + solid('M-13 4V-104L0 -122L13 -104V4Z', wood, '', 4);
export const splash = solid('M-58 8Q-60 -14 -40 -8Q-30 -22 -14 -8Q6 -18 20 -6Q44 -20 52 -4Q74 -6 68 10Q0 30 -58 8Z', '#7E4C2C', '', 3);
export const tortoise = animal('turtle', { face: 'smug', scale: 0.8 });

// ---------------------------------------------------------------- the sergeant; he stands below the picture's edge

const sergeant: Person = {
  age: 'man',
  build: 'big',
  skull: 'pear',
  skin: 'red',
  hair: 'buzz',
  hairColour: '#6A6070',
  beard: 'handlebar',
  top: { kind: 'shirt', colour: '#4E6E3A' },
  bottom: { kind: 'trousers', colour: '#4E6E3A' },
  scale: 0.7,
};
/**
 * Both sergeants use this, so the cap sits alike when one replaces the other. Tied to a bone, it
 * follows the head as it turns.
 */
const hisCap = (bone: string, y: number) => ({ name: 'cap', bone, svg: put(cap, { y, scale: 1.08 }) });
export const aiming = figure(
  {
    ...sergeant,
    face: 'angry',
    eyes: 'up',
    holds: { left: thing('camera', { size: 130, y: -36 }), over: 'arm' },
    pose: { arms: [{ to: 'cheek', x: 34 }, { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.5 },
  },
  { worn: [hisCap('face', -74)] },
);
/**
 * The corner radii are half the sides, which makes circles. Rim and glass share the centre 42, -8,
 * close to the x 44 where his fists are held.
 */
const lens = shape(box(4, -46, 76, 76, 38), '#3E3438') + body(box(16, -34, 52, 52, 26), '#9BE0FF', stroke('M30 -6L46 -22', 6, '#FFFFFF'));
/**
 * Shares the sergeant's build and clothes with aiming, and only the face, the pose and the
 * binoculars differ. Changes to his looks belong in sergeant, or the two drift apart.
 */
export const searching = figure(
  {
    ...sergeant,
    face: 'shocked',
    pose: {
      arms: [
        { to: 'eye', x: 44 },
        { to: 'eye', x: 44 },
      ],
      hands: ['fist', 'fist'],
      turn: 0,
    },
  },
  { worn: [hisCap('face', -74), { name: 'binoculars', bone: 'face', svg: both(lens) }] },
);
export const question = put(effect('question'), { scale: 0.9 });
