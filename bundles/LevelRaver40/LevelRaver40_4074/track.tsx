/** The circuit at sunset, the rivals on its far lane, and the helicopter above it. */
import {
  animal,
  both,
  box,
  colours,
  effect,
  fill,
  inked,
  limb,
  type Person,
  person,
  puppet,
  put,
  shadow,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
import { band, brushwork, dice, discs, slab, times, touch, vignette } from 'art/places/brush';
import { painted, tone } from 'art/places/light';
import { hill, sky } from 'art/places/nature';
import { digits } from 'art/things/digits';

/**
 * Unlike circuit, this layer is given no scroll width, so its hill and sky need not join up at the
 * sides.
 */
export const sunset = painted('evening', 'outdoors', () => (
  <>
    {sky({ horizon: 560, clouds: 3, seed: 6 })}
    {hill(520, 60, '#B07AA8', { far: 0.4, seed: 3 })}
    {band(600, 940, '#665A8C')}
    {vignette(0.18)}
  </>
));

/**
 * Ten red blocks, 75 wide and 150 apart, on a pale band. The pattern repeats after 10 * 150 =
 * 1500, the scroll width of circuit, so no seam shows when it comes round. Drawings are text,
 * which is why they can be joined with a plus sign.
 */
const kerb = (y: number, tall: number) => band(y, tall, '#FFE9DC') + times(10, (i) => fill(`M${i * 150} ${y}h75v${tall}h-75Z`, '#EE5F62'));

/**
 * The seed fixes the crowd, so a stand looks the same each time it is drawn and two seeds give two
 * different crowds.
 */
function grandstand(x: number, seed: number) {
  const roll = dice(seed);
  // Rounding down puts each fan in one of the rows at 492, 511 and 530; at 19 apart, dots of
  // radius 9 do not touch the next row. The four colours draw from the same dice in turn, so
  // changing the number of fans or the order of colours moves the others too.
  const fans = (colour: string) => (
    <path d={discs(Array.from({ length: 26 }, () => [x + roll(20, 580), 492 + Math.floor(roll(0, 3)) * 19, 9]))} fill={colour} />
  );
  return (
    <>
      {slab(x, 470, 600, 80, '#6E5A9E')}
      {['#FFD9A0', '#F58C8C', '#8FD8D0', '#FFF0D8'].map(fans)}
      {times(10, (i) => fill(`M${x + i * 60} 446h60v20q-30 22 -60 0Z`, tone(i % 2 ? '#FFFFFF' : '#4FB8C8')))}
    </>
  );
}

/**
 * Whatever repeats here has to fit into the scroll width of 1500: the stands are 750 apart, six
 * hoardings take 250 each and five lane marks 300 each. The second stand ends at 820 + 600 = 1420,
 * short of the edge. A new element that crosses 1500 would be cut at the seam.
 */
export const circuit = painted(
  'evening',
  'outdoors',
  () => (
    <>
      {grandstand(70, 2)}
      {grandstand(820, 5)}
      {band(542, 36, '#F6D2B4')}
      {times(6, (i) => slab(20 + i * 250, 547, 200, 25, ['#FFD34E', '#6FD9C0', '#FF8FB1'][i % 3]))}
      {band(578, 960, wash(['#9A7FA6', ['#73659A', 0.3], '#4A4274']))}
      {kerb(578, 14)}
      {brushwork(0, 600, 1500, 900, ['#C9A2B8', '#3E3668'], { count: 30, length: 380, thick: 9, strength: 0.26 })}
      {times(5, (i) => fill(`M${i * 300} 740h170l-8 12h-170Z`, '#FFE9DC', 0.8))}
      {kerb(1112, 26)}
    </>
  ),
  { scroll: 1500 },
);

/**
 * Rolled once while the module loads, apart from the dice of the same name inside grandstand.
 */
const roll = dice(3);
/**
 * Fourteen streaks in one path, 38 apart, from 600 down to 600 + 13 * 38 = 1094, which keeps them
 * on the road above the near kerb at 1112. Each takes two rolls, first its start and then its
 * length.
 */
export const slipstream = (
  <path d={times(14, (i) => touch(roll(0, 750), 600 + i * 38, roll(220, 420), 6))} fill="#FFFFFF" fill-opacity={0.7} />
);

/**
 * Draws the squares row by row from the top left corner. The finish line uses 3 by 13 squares of
 * 40, and 13 * 40 = 520 is just the road between the kerbs, from 578 + 14 = 592 to 1112. The
 * flag's 6 by 4 squares of 24 fill its outline of 144 by 96.
 */
const chequers = (columns: number, rows: number, size: number) =>
  times(columns * rows, (i) => {
    // With three columns, i = 4 gives column 1, row 1; their sum is even, so that square is dark,
    // like the one in the corner.
    const [column, row] = [i % columns, Math.floor(i / columns)];
    return fill(`M${column * size} ${row * size}h${size}v${size}h${-size}Z`, (column + row) % 2 ? '#FFFFFF' : '#2E2A45');
  });
/** Across the road from its far edge, with the flag beside it. */
export const finishLine = (
  <>
    <g transform="skewX(-12)">{chequers(3, 13, 40)}</g>
    {limb('M60 0V-230', '#FFFFFF', 10)}
    <g transform="translate(-84 -216) skewY(-5)">{chequers(6, 4, 24) + shape('M0 0H144V96H0Z', 'none', 5)}</g>
  </>
);

/**
 * The leaf is drawn 92 above the centre, just outside the disc of radius 90, and then turned;
 * eight of them run from -170 to -23 degrees in steps of 21, leaving a gap at the top.
 */
const leaf = (i: number) => put(solid('M0 -92Q-6 -132 34 -138Q40 -100 0 -92Z', '#5CC46B', '', 3), { turn: -170 + i * 21 });
export const laurels = (
  <>
    {both(times(8, leaf))}
    <circle r={90} {...inked(colours.yellow)} />
    <circle r={72} fill="none" stroke="#FFF3C0" stroke-width="6" />
    {digits(1, { scale: 2.4, colour: '#E8323F', x: 4 })}
  </>
);

// ---------------------------------------------------------------- rivals; the road is at 0, 0

const head = (who: Person) => person({ ...who, face: 'shocked', turn: 0, crop: 'head', scale: 0.42, x: -14, y: -122 });
/**
 * Uses the same x as head and nearly the same y, so a person or an animal fits the same cockpit.
 */
const beast = (name: 'pig' | 'panda' | 'rabbit' | 'bulldog') =>
  animal(name, { crop: 'head', face: 'scared', scale: 0.66, x: -14, y: -116 });
/** From the leader to the last. */
const drivers: [head: string, colour: string][] = [
  [head({ age: 'baby', hat: 'crown' }), '#FFD34E'],
  [beast('rabbit'), '#FF8FB1'],
  [head({ ...stranger('racer', { age: 'woman' }), hat: 'helmet' }), '#8C6BE0'],
  [beast('panda'), '#5CC46B'],
  [head({ ...stranger('late bride', { age: 'woman' }), hat: 'veil' }), '#FFFFFF'],
  [beast('bulldog'), '#FF9F3F'],
  [head({ ...stranger('pizza', { age: 'man' }), hat: 'cook' }), '#6FD9C0'],
  [beast('pig'), '#4C9BE8'],
  [person({ age: 'grandpa', beard: 'walrus', hat: 'cap', face: 'cheeky', turn: 0, crop: 'head', scale: 0.42, x: -14, y: -122 }), '#F2545B'],
];

/**
 * The driver comes first so that the coachwork, drawn later, covers the lower edge of the cropped
 * head. The number sits at the centre of the white disc, -6, -50; move both together.
 */
const racer = ([driver, colour]: (typeof drivers)[number], number: number) => (
  <>
    {driver}
    {solid('M-150 -112H-96L-104 -92H-124V-60H-140Z', colour, '', 3)}
    {solid('M-140 -24V-70Q-100 -92 -60 -84Q-14 -66 36 -86Q110 -70 160 -40Q166 -24 150 -22Z', colour)}
    <circle cx={-6} cy={-50} r={25} {...inked('#FFFFFF', 4)} />
    {digits(number, { x: -6, y: -50, scale: 0.75 })}
  </>
);
/**
 * The bar across the hub makes the turning visible, and it looks the same after half a turn.
 */
const slick = <circle r={32} {...inked('#3A3550')} /> + <circle r={15} {...inked('#E4E0F0', 4)} /> + stroke('M-13 0H13', 4);

/**
 * The nine racers, named 1 to 9, all ride on the one car part, so whoever shows a rival must leave
 * out those not wanted. The wheels do not hang on car: they stay on the ground while the body hops
 * by 3. They turn only 180 degrees per loop, which the bar on the hub lets pass without a jump.
 */
export const rival = puppet({
  parts: {
    ground: { art: shadow(160) },
    car: {},
    ...Object.fromEntries(drivers.map((driver, i) => [i + 1, { art: racer(driver, i + 1), on: 'car' }])),
    back: { art: slick, at: [-90, -30] },
    front: { art: slick, at: [92, -30] },
    jingya: { art: effect('exclamation', { x: 64, y: -150, scale: 0.55 }) },
  },
  animations: {
    animation: {
      duration: 0.3,
      even: true,
      parts: { car: { y: [0, -3, 0] }, back: { turn: [0, 90, 180] }, front: { turn: [0, 90, 180] } },
    },
  },
});

// ---------------------------------------------------------------- on the air

const microphone = thing('microphone', { size: 110, y: -20 });
/**
 * Both the cabin and floating spread this person and then override single fields, so a change to
 * her clothes reaches both, while her face is replaced in floating.
 */
export const commentator: Person = {
  age: 'woman',
  skin: 'olive',
  hair: 'flick',
  hairColour: '#7A2E4A',
  marks: ['hoops', 'blush'],
  face: 'laughing',
  eyes: 'open',
  top: { kind: 'jacket', colour: '#FF6FA5' },
  bottom: { kind: 'trousers', colour: '#FFFFFF' },
};

/** Around its cabin. */
const hull = (aboard: string) => (
  <>
    {limb('M-70 74H76q16 0 22 -12M-36 50V74M40 50V74', '#D9D6E4', 9)}
    {limb('M0 -84V-56', '#6A6384', 14)}
    {limb('M-246 -76L-204 -40M-204 -76L-246 -40', '#F2545B', 10)}
    {solid('M-60 -30L-196 -26L-214 -66H-234L-226 -2L-60 26Z', '#3FB8D8')}
    {solid(
      'M-84 0C-84 -50 -40 -66 10 -66C80 -66 116 -20 112 14C108 50 60 58 0 58S-84 40 -84 0Z',
      '#3FB8D8',
      stroke('M-90 36H120', 12, '#FFFFFF'),
    )}
    {solid('M-40 -52H20C70 -52 100 -20 102 22H-40Z', '#DDF6FF', aboard, 3)}
  </>
);
export const emptyHull = hull('');
export const blades = both(solid('M0 -6L120 -16Q152 -16 152 0T120 14L0 6Z', '#F2545B', stroke('M116 -20V20', 16, '#FFFFFF'), 3));
/**
 * Centred on 0, 0, so it spins around its hub and can be hung up by that point.
 */
export const rotor = blades + <circle r={14} {...inked(colours.yellow)} />;

/** Under her umbrella, around her middle. */
export const floating = (
  <>
    {stroke('M-54 -10V-110', 7)}
    {solid(
      'M-140 -84C-130 -160 22 -160 32 -84Q10 -100 -11 -84Q-32 -100 -54 -84Q-76 -100 -97 -84Q-118 -100 -140 -84Z',
      colours.yellow,
      stroke('M-54 -150Q-90 -120 -97 -84M-54 -150Q-18 -120 -11 -84', 4),
    )}
    {person({
      ...commentator,
      face: 'angry',
      scale: 0.38,
      y: 104,
      holds: microphone,
      pose: {
        arms: [{ to: 'high' }, { to: 'chest', x: 50 }],
        hands: ['fist', 'fist'],
        legs: [
          [20, -30],
          [6, 10],
        ],
      },
    })}
  </>
);

/**
 * The cabin and the rotor hang on whole and so rise and sway together. The rotor's width goes from
 * 1 to 0.4 and back five times in 1.6 seconds, which passes for spinning seen from the side; it
 * starts and ends at 1, so the loop closes smoothly. In animation2 the cabin's picture changes to
 * floating right at the start.
 */
export const helicopter = puppet({
  parts: {
    whole: {},
    cabin: {
      art: {
        flying: hull(person({ ...commentator, crop: 'head', scale: 0.4, x: 18, y: -12 }) + put(microphone, { x: 70, y: 14, scale: 0.45 })),
        floating,
      },
      on: 'whole',
    },
    rotor: { art: rotor, at: [0, -88], on: 'whole' },
  },
  animations: {
    animation: { duration: 1.6, parts: { whole: { y: [0, -8, 0] }, rotor: { wide: [1, 0.4, 1, 0.4, 1, 0.4, 1, 0.4, 1, 0.4, 1] } } },
    animation2: { duration: 2, parts: { whole: { turn: [-5, 5, -5] } }, show: { cabin: { 0: 'floating' }, rotor: { 0: '' } } },
  },
});

/** She would like a lift. */
export const thumbingALift = <circle r={40} {...inked('#FFFFFF', 5)} /> + thing('toyCar', { size: 58, flip: true });

// ---------------------------------------------------------------- the mechanics' trailer, from the stage's corner

export const trailer = (
  <>
    {solid(
      box(-200, 1236, 1150, 330, 10),
      '#C98450',
      stroke('M-200 1290H950M-200 1350H950M-200 1420H950M90 1236V1290M420 1290V1350M610 1236V1290', 4, '#9A6240'),
    )}
    {solid(box(-200, 1226, 1150, 20, 4), '#E8B070', '', 3)}
  </>
);

/**
 * The foot is at 0, 0, so the place given in the scene is where it stands.
 */
export const cone = (
  <>
    {solid('M-34 0L-6 -112Q0 -124 6 -112L34 0Z', colours.orange, stroke('M-46 -34H44', 20, '#FFFFFF'), 5)}
    {solid(box(-50, -4, 100, 16, 6), colours.orange, '', 2)}
  </>
);
/**
 * Drawn around its middle, 190 by 84, a little less than the 200 by 90 the scene gives it for
 * touch. The other toolbox, 176 by 78, has 180 by 90; a larger drawing needs a larger touch area.
 */
export const redToolbox = solid(
  box(-94, -42, 190, 84, 10),
  '#E8483F',
  stroke('M-94 -12H96', 5) + shape(box(-18, -20, 38, 20, 5), '#E4E0F0', 4),
);
export const greenToolbox = solid(
  box(-88, -38, 176, 78, 12),
  '#58B368',
  stroke('M-88 -12H88', 5) + shape(box(-22, -20, 44, 18, 6), '#FFFFFF', 4),
);
