/** The surgery, as the doctor sees it across his desk. */
import {
  animal,
  around,
  bold,
  box,
  clear,
  colours,
  dot,
  effect,
  fill,
  hand,
  inked,
  inside,
  limb,
  piece,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
import { band, contact, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hangingLamp, outlook, room } from 'art/places/rooms';
import { brick, hardHat, tea } from './things';

/**
 * The joints run from -190 to 944 across and the rows lie at 490, 529 and 568, so the pattern goes
 * past both sides of a stage 750 wide. The pale strip is painted last to cover the upper edge of
 * the tiles.
 */
const tiles = (
  <>
    {band(452, 154, wash(['#58C4C0', '#3FA6AE']))}
    {stroke(times(28, (i) => `M${i * 42 - 190} 452V606`) + times(3, (i) => `M-175 ${490 + i * 39}H925`), 3, clear('#E6FFFA', 0.5))}
    {band(442, 14, '#FFFDF4')}
  </>
);
/**
 * Painted from back to front: frame, view outside, path, then the light that falls through onto
 * the floor from 622 to 760. The open leaf is the slanted shape on the left, with its pane and
 * knob over it.
 */
const wayOut = (
  <>
    {slab(204, 262, 172, 360, '#FFFDF4')}
    {outlook(218, 278, 144, 344)}
    {fill('M282 560H300L362 622H218Z', '#F4DFA8')}
    {fill('M218 622H362L420 760H190Z', '#FFF6C8', 0.4)}
    {fill('M218 278L184 262V648L218 622Z', '#E8705F')}
    {fill('M210 310L192 304V410L210 412Z', '#CFF0FF')}
    {dot(192, 466, 6, colours.yellow)}
  </>
);

/**
 * Drawn in stage coordinates. The horizon at 622 is also the foot of the way out (262 + 360) and
 * the height of the toilet's threshold, so a change to one must be made to all three. The bench is
 * painted legs first, so that the seat hides their tops, and the vignette comes last to lie over
 * the whole room.
 */
export const surgery = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFDDB0', floor: 'tiles', floorColour: '#BFE6DC', horizon: 622 })}
    {tiles}
    {wayOut}
    {contact(600, 650, 170)}
    {slab(462, 596, 14, 56, '#7A8AA8')}
    {slab(720, 596, 14, 56, '#7A8AA8')}
    {slab(446, 524, 304, 36, '#E8705F')}
    {slab(440, 580, 316, 24, '#E8705F')}
    {halo(375, 820, 300, '#FFF6D8', 0.5)}
    {vignette()}
  </>
));

/** It swings from where the stage begins. */
export const lamp = painted('day', 'indoors', () => hangingLamp(0, 220, { colour: '#58C4C0' }));

/**
 * Also in stage coordinates, which is why the scene places it at 0, 0. The nine lines of the grain
 * lie 56 apart, from 1046 to 1494, and bend up and down by turns. The light edge is painted after
 * the glow, so the glow does not tint it.
 */
export const desk = painted('day', 'indoors', () => (
  <>
    {band(1008, 530, wash(['#A63A4A', '#6E2440']))}
    {times(9, (i) => stroke(`M-175 ${1046 + i * 56}q270 ${i % 2 ? 16 : -14} 550 0t550 0`, 3, clear('#4A1430', 0.28)))}
    {halo(300, 1100, 420, '#FFB08A', 0.32, 130)}
    {band(1008, 14, '#CE6068')}
    {stroke('M-175 1008H925', 6)}
  </>
));

const backrest = solid(box(-128, -290, 256, 230, 60), '#5B7FD0', stroke('M-60 -270V-80M0 -276V-80M60 -270V-80', 4, '#4462AC'), 12);

/**
 * The seat is added after the backrest and so lies over its lower part.
 */
export const chair = backrest + solid(box(-140, -142, 280, 60, 24), '#7898E0');

/** He took a ticket, some time ago. */
export const stillWaiting = (
  <>
    {animal('skeleton', { face: 'sleepy', scale: 0.82 })}
    {put(shape(box(-16, -22, 32, 44, 3), '#FFF07A', 4) + stroke('M-7 -8H7M-7 4H7', 3), { x: -56, y: -44, turn: -14 })}
    {stroke('M44 -150L96 -186M50 -130L110 -140M52 -110L100 -96M62 -162Q74 -136 68 -106M82 -176Q98 -138 86 -100', 2, '#FFFFFF')}
  </>
);

// ---------------------------------------------------------------- the toilet; its threshold is at y 0

export const cubicle = (
  <>
    {shape(box(-76, -352, 152, 352, 4), '#FFFDF4', 5)}
    {shape('M-64 -340H64V0H-64Z', '#6C74B8', 4)}
    {stroke('M-60 -280H60M-60 -220H60M-60 -160H60M-22 -336V-60M22 -336V-60', 3, '#8890D0')}
    {fill('M-62 -56H62V-2H-62Z', '#4F5494')}
    {piece('toilet', { scale: 0.5, x: 6, y: -22 })}
  </>
);
/**
 * The stranger supplies what is not named here; helmet, uniform, face and pose come after the
 * spread and win over it. One hand goes to the belly, near where the scene hangs his cup of tea.
 * He has a single animation, as he only waits and is then faded out.
 */
export const courier = rigOf(
  {
    ...stranger('lost courier', {
      age: 'man',
      build: 'slim',
      stature: 'middle',
      glasses: undefined,
      beard: undefined,
      hair: 'short',
      skin: 'tan',
    }),
    hat: 'helmet',
    hatColour: '#B455E0',
    top: { kind: 'courier', colour: '#B455E0' },
    face: 'shocked',
    pose: {
      arms: [
        { to: 'mouth', x: 14, y: -10 },
        { to: 'belly', x: 20 },
      ],
      hands: ['open', 'fist'],
    },
  },
  { names: { idle: 'idle' }, scale: 0.54 },
);
/** A cup's shadow shows in the frosted glass. */
export const toiletDoor = (
  <>
    {solid('M-64 -340H64V0H-64Z', '#F7C948', stroke('M-36 -52H36M-36 -38H36M-36 -24H36', 5, '#C9952A'))}
    {shape(box(-36, -322, 72, 60, 10), '#4C9BE8', 4)}
    {stroke('M-16 -308V-290H20Q18 -280 4 -279V-273H-10V-284', 8, '#FFFFFF')}
    {shape(box(-42, -244, 84, 110, 10), '#E2F6FF', 4)}
    <g opacity="0.4">{put(tea(84), { y: -188 })}</g>
    <circle cx="46" cy="-112" r="10" {...inked('#FFFFFF', 5)} />
  </>
);

// ---------------------------------------------------------------- on the wall

export const jobSign = (
  <>
    {stroke('M-30 8L0 -14L30 8', 4)}
    {solid(box(-50, 6, 100, 140, 10), '#FFFFFF', fill('M-50 6H50V22H-50Z', colours.orange), 5)}
    {bold(hardHat, { scale: 0.36, y: 58 })}
    {brick(-22, 102) + brick(-20, 82)}
    {thing('coin', { size: 38, x: 22, y: 92 })}
    {stroke('M30 128H-28l12 -9M-28 128l12 9', 6, colours.red)}
  </>
);

/**
 * The opening is 216 wide, twice the 108 of a door. The scene hangs the doors at 558 and 666, that
 * is 54 to either side of the middle at 612, so they meet at the line down the centre.
 */
export const cupboard = (
  <>
    {solid(box(-118, -88, 236, 176, 12), '#FFFDF4')}
    {shape('M-108 -76H108V76H-108Z', '#3F7F92', 4)}
    {fill('M-106 60H106V74H-106Z', '#2F6478')}
    {stroke('M0 -76V76', 5)}
  </>
);
/** The right one; the two make a green cross. */
export const cupboardDoor = (
  <>
    {solid(
      'M-54 -76H54V76H-54Z',
      '#F2FBFF',
      fill('M-54 -58H-38V-32H-12V0H-38V26H-54Z', '#45B868') + stroke('M20 -30L38 -52M22 -8L40 -30', 5, '#CFE6F5'),
      6,
    )}
    <circle cx="-32" cy="50" r="9" {...inked(colours.yellow, 4)} />
  </>
);
/**
 * A door seen almost from its edge: the hinge side is 152 high, as when closed, and the free side
 * 188, because it comes towards the viewer. It is drawn for the right half and flipped for the
 * left.
 */
export const openCupboardDoor = shape('M54 -76L72 -94V94L54 76Z', '#DDEEF8', 5);

// ---------------------------------------------------------------- the scales

export const scales = (
  <>
    {shadow(100, 0, 2)}
    {limb('M0 -40V-260', '#F2545B', 24)}
    {solid(box(-86, -24, 172, 24, 8), '#D23F4C', '', 4)}
    {shape('M-66 -58H66L86 -22H-86Z', '#5A5678')}
    {stroke('M-52 -46H52M-60 -34H60', 3, '#8884A8')}
    <g transform="translate(0 -304)">
      <circle r="60" {...inked('#F2545B')} />
      <circle r="46" {...inked('#FFFFFF', 4)} />
      {around(12, stroke('M0 -40V-33', 3))}
      {stroke('M0 6L-4 -30', 5, colours.red) + dot(0, 0, 6)}
    </g>
  </>
);
/**
 * Figures and unit are plain strokes, so no font is needed: an upright and two boxes make 100.
 */
export const reading = (
  <>
    {shape(box(-84, -36, 168, 72, 18), '#2E2A55')}
    {stroke('M-62 -18V18M-44 -18h20v36h-20ZM-8 -18h20v36h-20Z', 7, '#8CFF8A')}
    {stroke('M32 -6V18M44 4L33 11L44 18M66 4H55V16H66V4V26H55', 4, '#8CFF8A')}
  </>
);

export const confetti = effect('confetti', { scale: 1.1 });
/**
 * It runs 550 to either side of its middle at height 0. The scene puts the banners at the same
 * height, so their strings start from the rope.
 */
export const rope = limb('M-550 0H550', '#D42F4B', 13);
/** A velvet banner of thanks, with a thumb for a motto. */
export const banner = (
  <>
    {stroke('M-44 22L0 0L44 22', 4)}
    {shape('M-52 24H52V150L0 186L-52 150Z', colours.yellow)}
    {inside('M-42 24H42V144L0 174L-42 144Z', fill('M-50 20H50V190H-50Z', '#D42F4B'))}
    {put(hand('thumb', { skin: colours.yellow, size: 1.3 }), { x: -26, y: 100, turn: -90 })}
    {limb('M-60 24H60', '#C98A58', 11)}
  </>
);
