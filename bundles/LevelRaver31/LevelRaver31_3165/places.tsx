/** The bridal shop, and the jetty where they marry. */
import { both, box, colours, effect, fill, inked, puppet, put, shape, solid, stroke, thing, wash } from 'art';
import { band, contact, halo, motes, slab, spotlight, times, vignette } from 'art/places/brush';
import { blossoms, flowerStand, swag } from 'art/places/fittings';
import { painted } from 'art/places/light';
import { sky, water } from 'art/places/nature';
import { foliage } from 'art/places/plants';
import { drape, room } from 'art/places/rooms';

/**
 * The hook starts at y 720 to overlap the rail, which spans 712 to 722. Hems are 104 wide and
 * neighbours hang 70 apart, so each garment covers part of the one before it.
 */
const onRail = (x: number, colour: string) => (
  <>
    {stroke(`M${x} 720V744`, 4, '#B98A3E')}
    <path
      d={`M${x - 24} 742Q${x} 756 ${x + 24} 742L${x + 16} 800Q${x + 54} 860 ${x + 52} 950H${x - 52}Q${x - 54} 860 ${x - 16} 800Z`}
      fill={wash(['#FFFFFF', colour], 'slant')}
    />
  </>
);

/**
 * Painted from back to front. Mirror, platform and spotlight are all centred on x 395, and the top
 * of the platform lies at y 1184, because the bride stands at spot(395, 1186); move one and the
 * rest must follow. The platform is a lower ellipse, a rectangle 38 high and a paler ellipse on
 * top.
 */
export const shop = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#B99AE0', pattern: 'panels', floor: 'carpet', floorColour: '#8A68C0', horizon: 1010 })}
    <rect x="226" y="300" width="338" height="760" rx="168" fill={wash(['#FFE08A', '#D9A441'], 'slant')} />
    <rect x="244" y="318" width="302" height="724" rx="150" fill={wash(['#F4FBFF', '#BFDDF5'], 'slant')} />
    {fill('M244 640L520 380L540 430L244 710ZM244 760L546 470V494L244 784Z', '#FFFFFF', 0.5)}
    {[-175, 575].map((x) => slab(x, 712, 370, 10, '#F2C85E'))}
    {[-130, -60, 10, 80, 150].map((x, i) => onRail(x, ['#F5C8DC', '#D8CCF0'][i % 2]))}
    {[624, 694, 764, 834].map((x, i) => onRail(x, ['#F5D8B8', '#F5C8DC'][i % 2]))}
    {[-359, 8, 375, 742].map((x) => swag(x, 150, '#FFC4DC'))}
    {drape(-175, -200, 1100, 340, '#F2A0C4')}
    {contact(395, 1250, 300)}
    <ellipse cx="395" cy="1222" rx="236" ry="52" fill="#D9709C" />
    <path d="M159 1184H631V1222H159Z" fill="#D9709C" />
    <ellipse cx="395" cy="1184" rx="236" ry="52" fill={wash(['#FFD9E8', '#FFB3CE'])} />
    {spotlight(395, 200, 395, 1184, 220, { strength: 0.16 })}
    {motes(18)}
    {vignette()}
  </>
));

/** Where the shop shows what it has: shut, and with the curtain drawn aside. */
const alcove = 'M-108 132V-70Q-108 -140 0 -140T108 -70V132Z';
const framed = (within: string) => within + <path d={alcove} {...inked('none', 18)} /> + stroke(alcove, 9, '#FFCB3D');
export const shutAlcove = framed(
  solid(alcove, '#D9527E', both(stroke('M34 -140V140M70 -140V140', 6, '#B83A68')) + stroke('M0 -140V140', 4)) +
    effect('question', { scale: 0.8, colour: '#FFF3DC' }),
);
/**
 * Holds no goods itself: scene.tsx hangs the offer inside it as a child node, so the two appear
 * together.
 */
export const openAlcove = framed(<path d={alcove} fill={wash(['#8F78D0', '#54408F'], 'out')} />);
export const tick = <circle r="32" {...inked(colours.pink)} /> + thing('heart', { size: 34 });

/**
 * Stacked upwards from y 0, so the node's position is the floor under the boxes. The lid reaches 8
 * below the top of the large box, and the small box rests on the lid at -92.
 */
export const hatBoxes = (
  <>
    {solid(box(-66, -76, 132, 76, 8), '#8FDCCB', stroke('M-40 -80V0M0 -80V0M40 -80V0', 14, '#FFFFFF'))}
    {solid(box(-72, -92, 144, 24, 8), '#5CBFA8')}
    {solid(box(-46, -146, 92, 54, 8), '#FFE08A', stroke('M0 -150V-90', 14, colours.pink))}
    {put(both(shape('M0 0L30 -22V4Z', colours.pink, 5)), { y: -150 })}
  </>
);

/**
 * Thirty-three points along the flower arch, from the foot of one leg over the top to the foot of
 * the other. The foliage and the blossoms both follow them, so they stay together.
 */
const arch: [number, number][] = Array.from({ length: 33 }, (_, i) => {
  // Distance along the arch, from -950 to 950 with 0 at the top.
  const along = (i / 32) * 1900 - 950;
  // Within 460 of the top the angle grows evenly; beyond that it is held at a quarter turn, so x
  // stays put and the legs are upright. 460 is close to the length of a quarter of the curve,
  // which keeps the spacing about equal on curve and legs.
  const turn = Math.max(-1, Math.min(1, along / 460)) * (Math.PI / 2);
  // The middle point, i = 16, gives 375, 290. The first gives 80, 1060: the side of the curve at y
  // 570 plus 950 - 460 = 490 of straight leg.
  return [375 + Math.sin(turn) * 295, 570 - Math.cos(turn) * 280 + Math.max(0, Math.abs(along) - 460)];
});

/**
 * The gaps between the planks widen towards the viewer: for i = 1, 2 and 3 the lines fall 31, 80
 * and 147 below the far edge at y 1000.
 */
export const jetty = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 780, seed: 4 })}
    {water(770, 260)}
    {band(1000, 540, wash(['#F7DDB8', '#D9A878']))}
    {times(7, (i) => band(1000 + i * i * 9 + i * 22, 3, '#C4925F'))}
    <path d="M250 1000H500L700 1534H50Z" fill={wash(['#FF9CB4', '#E8587E'])} />
    {foliage(
      arch.map(([x, y]) => [x, y, 38]),
      '#6FBA72',
      { density: 20, leaf: 0.5 },
    )}
    {blossoms(arch, '#FF8FA8')}
    {[-60, 810].map((x) => flowerStand(x, 1060, '#FF8FA8'))}
    {halo(375, 1180, 330, '#2C1A5C', 0.3, 40)}
    {vignette(0.16)}
  </>
));

const rising = (x: number, y: number) => ({ art: effect('hearts', { scale: 0.8 }), at: [x, y] as const });
const falling = (x: number, y: number) => ({ art: effect('confetti', { scale: 1.3 }), at: [x, y] as const });
/**
 * Each track ends on the value it began with, so the loop closes without a jump. Left and right
 * bob in opposite phase. The track names must match the keys in parts, and the name animation is
 * the one the scene asks for.
 */
export const hearts = puppet({
  parts: { left: falling(-220, -190), right: falling(200, -190), low: falling(0, 700), middle: rising(-6, -20), high: rising(280, 20) },
  animations: {
    animation: {
      duration: 1.4,
      parts: {
        left: { y: [0, 30, 0], turn: [-8, 8, -8] },
        right: { y: [30, 0, 30], turn: [8, -8, 8] },
        low: { y: [0, 20, 0] },
        middle: { wide: [1, 1.25, 1, 1.25, 1], tall: [1, 1.25, 1, 1.25, 1] },
        high: { y: [0, -30, 0] },
      },
    },
  },
});
/**
 * Placed from the bride's feet, since the scene hangs it inside her node. The pieces are joined
 * into one string of art.
 */
export const twinkle = [
  [-170, -560],
  [170, -420],
  [-150, -180],
]
  .map(([x, y]) => effect('sparkles', { x, y }))
  .join('');
