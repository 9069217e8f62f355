/** Everything in a home that holds water, or shows it. */
import { animal, bold, box, colours, fill, inked, limb, type Part, piece, puppet, shape, solid, stroke } from 'art';
import { clean, grime } from './children';

/** A surface with a hole in it, so that what lies behind can be seen there and nowhere else. */
const withHole = (outline: string, colour: string) => <path d={outline} {...inked(colour)} fill-rule="evenodd" />;

/**
 * Each spot is x, y and radius, and the shine is measured in radii so that it fits every size. For
 * [12, -90, 5] it runs from 9.5, -90.5 to 12, -92.75. The white stroke must stand after the
 * spread, where it wins over a stroke that comes with `inked`.
 */
const bubbles = (spots: number[][]) =>
  spots
    .map(([x, y, r]) => (
      <>
        <circle cx={x} cy={y} r={r} {...inked('#DDF4FF', 4)} />
        <path
          d={`M${x - r * 0.5} ${y - r * 0.1}Q${x - r * 0.45} ${y - r * 0.55} ${x} ${y - r * 0.55}`}
          {...inked('none', 4)}
          stroke="#FFFFFF"
        />
      </>
    ))
    .join('');

/** Somebody who has never had so much fun. */
const bouncing = { y: [0, -8, 0, -8, 0], turn: [-6, 0, 6, 0, -6] };

// ---------------------------------------------------------------- television; the middle of its screen is 0, 0

const aerial = (
  <>
    {stroke('M-7 -56L-33 -88M9 -56L29 -90', 5)}
    <circle cx="-33" cy="-88" r="6" {...inked(colours.red, 4)} />
    <circle cx="29" cy="-92" r="6" {...inked(colours.red, 4)} />
  </>
);
/**
 * The aerial is drawn first, so the case covers its feet. The two boxes form one path, and the
 * even-odd rule turns the inner one into a hole from -54 to 54 and from -44 to 44. Pictures on the
 * screen measure 116 by 96, four more on every side, so the case has to lie over them to hide
 * their edges.
 */
export const televisionCase = (
  <>
    {aerial}
    {withHole(box(-67, -58, 200, 116, 20) + box(-54, -44, 108, 88, 14), '#F08A4B')}
    {stroke('M-50 50H118', 5, '#D26F35')}
    <circle cx="82" cy="22" r="6" {...inked(colours.mint, 4)} />
    <circle cx="108" cy="22" r="6" {...inked(colours.red, 4)} />
  </>
);
/**
 * The middle of the knob is 0, 0, so turning it swings the pointer without shifting the circle.
 */
export const dial = (
  <>
    <circle r="25" {...inked('#FFF3DC')} />
    {stroke('M0 2V-17', 8)}
  </>
);
/**
 * As large as the sky of a channel, so it covers the whole hole. The streaks begin at -50, a
 * little above the box, but the case hides all that lies above -44.
 */
export const darkScreen = (
  <>
    {fill(box(-58, -48, 116, 96, 14), '#3A3560')}
    <path d="M-40 40L-8 -50H14L-18 40ZM-2 40L30 -50H38L6 40Z" fill="#FFF" opacity="0.16" />
  </>
);

/**
 * Each channel has a single animation, called 'animation', of 1.6 seconds. `parts` goes from back
 * to front, and the keys of `moves` must be names from `parts`. A part without moves, such as the
 * sky, stands still.
 */
const programme = (parts: Record<string, Part>, moves: Record<string, object>) =>
  puppet({ parts, animations: { animation: { duration: 1.6, parts: moves } } });

/** There is no water in it. */
export const pigChannel = programme(
  {
    sky: { art: fill(box(-58, -48, 116, 96, 10), '#FFD9E6') + fill('M-58 -6Q-30 -22 0 -8T58 -10V48H-58Z', '#9CD36A') },
    pig: { art: animal('pig', { face: 'laugh', scale: 0.28, pose: 'sit' }), at: [-28, 28] },
    hole: { art: <ellipse cx="0" cy="28" rx="52" ry="14" {...inked('#6E432A', 4)} /> },
    wa: { art: clean[3], at: [22, 36], size: [0.5, 0.5] },
    dirt: { art: grime, at: [22, 36], size: [0.5, 0.5] },
    mud: {
      art:
        fill('M-58 30Q-46 22 -32 30T-4 30T26 30T58 28V50H-58Z', '#8A5A34') + stroke('M-44 38Q-34 32 -24 38M8 40Q20 34 30 40', 4, '#B07C50'),
    },
  },
  { pig: { y: [0, -9, 0, -9, 0], turn: [-5, 5, -5] }, wa: bouncing, dirt: bouncing, mud: { y: [0, 2, 0, 2, 0] } },
);

/**
 * The crest is wider than the screen because it slides. It starts at -66, and moved by the full 10
 * it still starts at -56, outside the hole's edge at -54. A shorter wave would show a gap there.
 */
const wave = 'M-66 2Q-46 -10 -26 2T14 2T54 2T94 2V50H-66Z';
/**
 * The child is listed between the two waves, so the near one covers its lower part. The waves go
 * opposite ways: while the far one moves from 0 to 10, the near one goes from 8 to -2. The child
 * takes height and turn from `bouncing` and adds a drift of its own to the sides.
 */
export const oceanChannel = programme(
  {
    sky: { art: fill(box(-58, -48, 116, 96, 10), '#BDF0FA') + <circle cx="-34" cy="-26" r="13" fill="#FFD34E" /> },
    far: { art: fill(wave, '#5CB8F0') },
    wa: { art: clean[3], at: [8, 42], size: [0.54, 0.54] },
    near: {
      art:
        fill('M-66 22Q-46 10 -26 22T14 22T54 22T94 22V52H-66Z', '#3F8FE0') +
        stroke('M-54 32Q-40 24 -26 32M22 34Q36 26 50 34', 4, '#FFFFFF'),
    },
  },
  { far: { x: [0, 10, 0] }, near: { x: [8, -2, 8], y: [0, 3, 0] }, wa: { ...bouncing, x: [-6, 6, -6] } },
);

// ---------------------------------------------------------------- fish tank

const water = fill('M-72 -76Q-36 -86 0 -76T72 -76V-8H-72Z', '#6CC8F0', 0.5);
/**
 * The half-clear water comes after the child, which tints it, and before the fish, which stays
 * bright. In 'animation2' the `show` entries change the pictures at time 0: the fish laughs and
 * the bubbles appear. The fish then keeps between 16 and 24 to the right of its place, away from
 * the child on the left. In 'animation' the child has no moves.
 */
export const fishTank = puppet({
  parts: {
    tank: { art: bold(piece('aquarium'), 0.56) },
    w2: { art: clean[4], at: [-34, -12], size: [0.86, 0.86] },
    water: { art: water },
    fish: {
      art: { calm: animal('fish', { face: 'happy', scale: 0.5 }), glad: animal('fish', { face: 'laugh', scale: 0.5 }) },
      at: [24, -24],
    },
    bubbles: { art: { none: '', many: bubbles([[-4, -70, 6], [12, -90, 5], [44, -64, 7]]) } }, // biome-ignore format: short
  },
  animations: {
    animation: { duration: 3, parts: { fish: { x: [0, 16, 0, -30, 0], y: [0, -8, 0, -4, 0], turn: [0, -6, 0, 5, 0] } } },
    animation2: {
      duration: 1.2,
      parts: { fish: { y: [0, -12, 0, -12, 0], turn: [-14, 14, -14], x: [16, 24, 16] }, w2: bouncing, bubbles: { y: [8, -12] } },
      show: { fish: { 0: 'glad' }, bubbles: { 0: 'many' } },
    },
  },
});

// ---------------------------------------------------------------- toilet; the threshold is at y 0

export const toiletDoor = (
  <>
    {solid('M-53 -262H53V-2H-53Z', '#9C7BE8', stroke('M-18 -270V10M18 -270V10', 4, '#7A5CC4'))}
    {shape('M0 -178C-38 -206 -24 -238 0 -218C24 -238 38 -206 0 -178Z', '#FFE9A0', 5)}
    <circle cx="-38" cy="-124" r="10" {...inked(colours.yellow, 5)} />
  </>
);
/**
 * A band 12 thick, open at the threshold. The opening is 108 wide and the door 106, one to spare
 * on each side. The room behind is 112 wide, so the frame must lie over it to hide its edges.
 */
export const doorFrame = shape('M-66 0V-274H66V0H54V-262H-54V0Z', '#FFF3DC', 5);

/**
 * Four strokes, mirrored in pairs around x 0. They start above the rim of the bowl, which is at
 * -88.
 */
const splashes = stroke(
  'M-40 -104Q-52 -128 -62 -126M40 -104Q52 -128 62 -126M-22 -110Q-28 -140 -40 -148M22 -110Q28 -140 40 -148',
  8,
  '#8FD3F5',
);
/**
 * The front of the bowl is the last part, so the child seems to sit in it and not before it.
 * 'animation' moves nothing and is simply the quiet state. 'animation2' shows the splashes from
 * time 0, while the child hops once and narrows to 0.7 twice in each round of 0.8 seconds.
 */
export const toilet = puppet({
  parts: {
    room: {
      art: (
        <>
          <rect x="-56" y="-264" width="112" height="264" fill="#D4F0E8" />
          <path d="M-54 -214H54M-54 -166H54M-54 -118H54M-18 -262V-60M18 -262V-60" stroke="#A8DCD0" stroke-width="4" />
          {fill('M-56 -54H56V0H-56Z', '#8FB8C8')}
          <g transform="translate(0 -14)">{bold(piece('toilet'), 0.48)}</g>
        </>
      ),
    },
    splashes: { art: { none: '', some: splashes } },
    w2: { art: clean[5], at: [0, -60], size: [0.86, 0.86] },
    bowl: { art: shape('M-48 -88C-48 -56 -26 -42 0 -42S48 -56 48 -88Q0 -68 -48 -88Z', '#FBF6F2', 5) },
  },
  animations: {
    animation: { duration: 1, parts: {} },
    animation2: {
      duration: 0.8,
      parts: { w2: { y: [0, -22, 0], wide: [1, 0.7, 1, 0.7, 1] }, splashes: { tall: [0.8, 1.1, 0.8] } },
      show: { splashes: { 0: 'some' } },
    },
  },
});

// ---------------------------------------------------------------- washing machine; the middle of its drum is 0, 0

const drum = 'M-31 0A31 31 0 1 1 31 0A31 31 0 1 1 -31 0Z';
/**
 * Its radius is 38 and the hole in the front only 31, so the rim of this disc stays hidden as long
 * as the front lies over it.
 */
export const inDrum = <circle r="38" fill="#8FD3F5" />;
/** Turns with whoever is in it. */
export const swirl = stroke('M-22 -10A24 24 0 0 1 6 -24M22 10A24 24 0 0 1 -6 24', 8, '#FFFFFF');
/**
 * The foam reaches past the hole on both sides and is cut off by the front. The bubbles fit
 * inside: the outermost, at 14, -16 with radius 6, ends about 27 from the middle, short of 31.
 */
export const washing = (
  <>
    {fill('M-38 8Q-26 -2 -12 8T14 8T40 6V38H-38Z', '#FFFFFF', 0.85)}
    {bubbles([[-12, -8, 5], [14, -16, 6], [4, 2, 4]])}
  </>
); // biome-ignore format: short
export const machineFront = (
  <>
    {withHole(`${box(-62, -82, 124, 133, 12)}${drum}`, '#F6F3F8')}
    {stroke('M-60 -52H60', 5)}
    {solid(box(-51, -72, 40, 12, 4), '#BFD4F2', '', 0)}
    <circle cx="24" cy="-67" r="7" {...inked(colours.orange, 4)} />
    <circle cx="45" cy="-67" r="7" {...inked(colours.mint, 4)} />
    <path d="M-37 0A37 37 0 1 1 37 0A37 37 0 1 1 -37 0Z" {...inked('none', 5)} />
    <path d="M-34 0A34 34 0 1 1 34 0A34 34 0 1 1 -34 0Z" fill="none" stroke="#B9C0D8" stroke-width="6" />
    <path d={drum} {...inked('none', 5)} />
  </>
);
/** The glass of the closed door. */
export const machineDoor = (
  <path d="M-20 12L-4 -22M-8 18L10 -20" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity="0.75" />
);

// ---------------------------------------------------------------- water dispenser

export const dispenser = (
  <>
    {solid('M-28 -128L-40 -146V-214Q-40 -228 -26 -228H26Q40 -228 40 -214V-146L28 -128Z', '#CFEFFB')}
    {solid(box(-42, -132, 84, 130, 10), '#FBF6F2')}
    {solid(box(-30, -100, 60, 54, 6), '#B9C6DE', '', 0)}
    {limb('M-14 -112V-92', colours.red, 13)}
    {limb('M14 -112V-92', colours.blue, 13)}
    {stroke('M-30 -30H30M-30 -18H30', 4, '#B9AFC4')}
  </>
);
/** Stands on the bottom of the bottle. */
export const bottledWater = fill('M-25 0L-36 -17V-62Q-16 -70 0 -62T36 -62V-17L25 0Z', '#4FB0EA', 0.7);
/**
 * The same outline as the bottle in `dispenser`, but without a filling. Laid over the water, it
 * brings back the edge and the shine that the water would cover. Change both outlines together.
 */
export const bottleGlass = (
  <>
    <path d="M-28 -128L-40 -146V-214Q-40 -228 -26 -228H26Q40 -228 40 -214V-146L28 -128Z" {...inked('none')} />
    <path d="M-29 -212V-152" stroke="#FFF" stroke-width="7" stroke-linecap="round" opacity="0.8" />
  </>
);
