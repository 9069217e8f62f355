/** The children under the roof and on the gallery, among what they pose as. */
import { type Hider, headOf } from 'Script/Game/Level/scene/hiders';
import { around, both, box, colours, dot, fill, inside, limb, put, shadow, shape, solid, star, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { gold, lowerJaw, skull } from './museum';
import { madeOf, pupil } from './pupil';

/**
 * Drawn around the middle between the shoes, with the soles at y, so a pair can stand on a branch
 * or dangle below a costume.
 */
export const trainers = (x: number, y: number) =>
  put(both(shape('M3 0q0-15 12-14t16 14Z', colours.red, 3.5) + stroke('M5-2H29', 3, '#FFFFFF')), { x, y });
/**
 * Hangs straight down from a height to y. The default of -160 is the bar of the planet mobile;
 * what hangs from elsewhere has to pass its own start.
 */
const wire = (x: number, y: number, from = -160) => stroke(`M${x} ${from}V${y}`, 2.5);
/**
 * The wire runs to the centre and is painted first, so the planet hides its end.
 */
const planet = (x: number, y: number, r: number, colour: string, pattern: string) =>
  wire(x, y) + put(solid(oval(0, 0, r), colour, pattern, 5), { x, y });
/**
 * Used twice: around the head while the child poses, and smaller and lower around the child who
 * has come out.
 */
const hoop = put(limb('M-40-6Q-76 2-58 12Q0 26 58 12Q76 2 40-6', colours.pink, 10), { turn: -12 });

const saturn: Hider = {
  at: [170, 484],
  who: pupil(0, { hair: 'bald', skull: 'round', skin: 'tan' }),
  spot: [0, 20, 120, 130],
  // Legs, shoes and ring belong to the child and go once it is found; the other planets stay. The
  // wire then ends at -60 instead of 0, since there is no longer a head for it to reach.
  art: (head, found) => (
    <>
      {stroke('M-108-244V-160M108-270V-160', 2.5) + limb('M-130-160H130', gold, 9)}
      {planet(-118, -60, 30, '#5B9BE8', fill('M-20-20q20-6 18 10t-14 14ZM8 0q20-6 14 14t-16 8Z', colours.green))}
      {planet(-98, 56, 36, '#F2B27A', stroke('M-40-14H40M-40 12H40', 7, '#D9774E'))}
      {planet(84, -84, 24, '#F07A5A', dot(-6, -6, 5, '#C2564F') + dot(8, 8, 4, '#C2564F'))}
      {planet(100, 62, 28, '#8FE0D8', stroke('M-30 0H30', 5, '#FFFFFF'))}
      {wire(0, found ? -60 : 0)}
      {!found && limb('M-9 30v26M9 30v26', '#8E3A46', 12) + trainers(0, 70)}
      {head(0, 0, { ...madeOf('#F7D27A'), eyes: 'closed', mouth: 'smile' })}
      {!found && put(hoop, { y: 14 })}
    </>
  ),
  out: {
    y: 110,
    pose: {
      arms: [{ to: 'aside' }, { to: 'rope' }],
      hands: ['open', 'fist'],
      legs: [
        [14, -18],
        [4, 20],
      ],
    },
  },
  before: put(hoop, { y: 66, scale: 0.8 }),
};

const tongue: Hider = {
  at: [500, 540],
  who: pupil(1, { hair: 'bob' }),
  spot: [-74, 20, 150, 110],
  // Whatever is passed to skull is painted before its jaw and teeth, so the tongue with the
  // child's face lies behind them. Once the child is found an empty mouth remains.
  art: (head, found) =>
    skull(
      found
        ? ''
        : shape('M-90 20Q-30-10 0 10V60H-90Z', '#F2849B', 4) +
            put(head(0, 0, { ...madeOf('#FFA5B5', '#F2849B'), scale: 0.31, mouth: 'bleh' }), { x: -98, y: 26, turn: -70 }),
    ),
  // On the skull he would stand behind the buttons.
  out: { x: -84, y: 102, pose: 'cheer' },
  before: lowerJaw,
};

const fur = '#6B5490';
/**
 * long is where the folded wings end, and the curves bend 10 above that. The bats use 82 and the
 * child 84, so the child's pair is just a little longer.
 */
const wings = (long: number) =>
  solid(
    `M0 6C44 20 40 ${long - 10} 22 ${long}H-22C-40 ${long - 10} -44 20 0 6Z`,
    fur,
    stroke(`M0 10L-16 ${long}M0 10L20 ${long}M-30 30L10 ${long}`, 3),
    5,
  );
/**
 * Drawn hanging, so it reads from the feet at the top to the ears at the bottom: the fangs at 92
 * are above the eyes at 106. The wings come last and cover the top of the body.
 */
const bat = (x: number) =>
  put(
    stroke('M-6-4v16M6-4v16', 4) +
      both(shape('M8 116L24 142L26 104Z', fur, 4)) +
      shape(oval(0, 100, 27, 24), '#8E78B4', 5) +
      both(stroke('M5 106q6-6 12 0', 3) + shape('M3 92l3-8l3 8Z', '#FFFFFF', 2)) +
      stroke('M-11 92h22', 3) +
      wings(82),
    { x },
  );
/**
 * The child hangs at x 36, halfway between the bats at -42 and 114. Spot, touch, wings, shoes and
 * the way out all use this 36 and have to move together.
 */
const batChild: Hider = {
  at: [716, 456],
  who: pupil(3, { hair: 'pigtails', skin: 'light' }),
  spot: [36, 76, 96, 170],
  // The head is turned by 180 degrees to hang like the others, and the wings come after it to
  // cover its neck. The shoes on the branch give the child away. Once it is found, a gap stays
  // between the bats.
  art: (head, found) => (
    <>
      {stroke('M-120-260V0M130-246V0', 2.5)}
      {limb('M-146 4Q0-10 150 2M-70-2l-26-26M96 0l24-24', '#8A5238', 14)}
      {[-116, -42, 114].map(bat)}
      {!found && put(head(0, 0, { ...madeOf('#B9A5D8', fur), scale: 0.3, eyes: 'wink', mouth: 'smile' }), { x: 36, y: 108, turn: 180 })}
      {!found && put(wings(84), { x: 36 }) + trainers(36, 4)}
    </>
  ),
  out: {
    x: 36,
    y: 186,
    pose: {
      arms: [{ to: 'above' }, { to: 'above' }],
      hands: ['fist', 'fist'],
      legs: [
        [14, -18],
        [4, 20],
      ],
    },
  },
};

const suit = '#F4F4FF';
/** Sleeves and legs are too long, and hang empty. */
const spacesuit =
  both(limb('M30 36L62 30L70 74', suit, 22) + limb('M14 80L24 112L16 140', suit, 24) + shape(box(4, 134, 32, 20, 8), '#A9B2D2', 4)) +
  solid(box(-36, 20, 72, 72, 18), suit, '', 5) +
  shape(box(-18, 44, 36, 24, 4), '#A9B2D2', 3) +
  dot(-7, 56, 4, colours.red) +
  dot(7, 56, 4, colours.blue);
/**
 * The face lies between a dark ground and a pane of blue at 0.4, so it seems to be behind glass,
 * and the visor's outline clips it. An empty string gives an empty helmet.
 */
const helmet = (face: string) =>
  solid(oval(0, -12, 48), suit, '', 5) +
  inside(
    oval(0, -10, 36, 30),
    fill(oval(0, -10, 40), '#35508A'),
    face,
    fill(oval(0, -10, 40), '#4C9BE8', 0.4),
    stroke('M-26-18q4-12 16-15', 5, '#FFFFFF'),
  ) +
  stroke(oval(0, -10, 36, 30), 4);
const astronaut: Hider = {
  // Low enough to look out from below the buttons.
  at: [990, 530],
  who: pupil(2, { hair: 'tuft' }),
  spot: [0, 24, 130, 180],
  // The wires of the stars start higher the further left they are, as the roof does: the star at x
  // -62 hangs from -320 - 15.5 = -335.5, the one at 116 from -291. Once the child is found, only
  // the helmet is left, tilted on a wire of its own.
  art: (head, found) => (
    <>
      {wire(0, -50, -310)}
      {wire(96, -210, -290) + thing('satellite', { x: 96, y: -200, size: 70 })}
      {[
        [-62, -176],
        [116, -30],
        [-96, 40],
      ].map(([x, y]) => wire(x, y, -320 + x / 4) + put(shape(star(5, 15), colours.yellow, 3), { x, y }))}
      {found
        ? put(helmet(''), { x: 88, y: 30, turn: 30, scale: 0.7 }) + wire(88, -2, -300)
        : spacesuit + helmet(head(0, 10, { scale: 0.32, eyes: 'up' }))}
    </>
  ),
  out: { y: 130, pose: 'hang' },
};

const clay = '#C99A78';
/**
 * The soles are at 0 and the shoulders at -tall, while the hem stays at -38, so only the trunk
 * grows. The lowest seam is at 73 - tall: -63 for a warrior of 136, and -39 for the child of 112,
 * barely above the hem. Anything shorter would push it past the hem.
 */
const armoured = (tall: number) =>
  both(limb(`M13-50V-8h8`, clay, 20)) +
  solid(
    `M-30 ${-tall}H30L38-38H-38Z`,
    clay,
    stroke(
      times(4, (i) => `M-40 ${i * 17 + 22 - tall}H40M${i * 14 - 21} ${22 - tall}v52`),
      2.5,
      '#8E6650',
    ),
    5,
  ) +
  both(limb(`M31 ${12 - tall}l7 34l-28 4`, clay, 17));
/**
 * Not a hider, so it has no head passed to it and makes its own. The clay colours are spread after
 * the hair style and set only skin, hair colour and marks.
 */
const warrior = (x: number) =>
  put(
    armoured(136) +
      headOf({
        age: 'man',
        skull: 'square',
        hair: 'topknot',
        beard: 'pencil',
        ...madeOf(clay, '#A87A5E'),
        eyes: 'closed',
        brows: 'flat',
        scale: 0.3,
        y: -162,
      }),
    { x },
  );
const clayChild: Hider = {
  at: [146, 868],
  who: pupil(4, { hair: 'topknot', skull: 'chubby' }),
  spot: [0, -96, 92, 190],
  // The child fills the gap between the warriors at -92 and 92, smaller than they are and with a
  // lollipop. Once found it leaves that gap empty, and it comes out on the same spot.
  art: (head, found) =>
    shadow(136) +
    warrior(-92) +
    warrior(92) +
    (found
      ? ''
      : armoured(112) + head(0, -140, { ...madeOf(clay, '#A87A5E'), scale: 0.32 }) + thing('lollipop', { x: 14, y: -84, size: 40 })),
  out: { y: 4, pose: 'wave' },
};

const steel = '#C5CDE2';
/**
 * The spot is a middle and a size: a height of 230 around -116 reaches from -231 to -1, which is
 * the figure from the top of its plume to its feet.
 */
const knight: Hider = {
  at: [366, 868],
  who: pupil(5, { hair: 'braids', hairColour: '#E8843A', skin: 'light' }),
  spot: [0, -116, 110, 230],
  // The armour stays, while helmet, plait and face go with the child. The visor clips the face to
  // a slit of 54 by 24. The plait has the child's own hair colour, and its beads first rise and
  // then fall: -226, -228, -224, -214. The trunk is repeated below as before, from -116 down, so
  // that the child stands inside the armour.
  art: (head, found) => (
    <>
      {shadow(56)}
      {limb('M-56-4V-220', '#8A5238', 8) + shape('M-56-260l11 36h-22Z', steel, 4)}
      {both(limb('M15-70V-10h12', steel, 22) + shape(oval(15, -44, 13, 10), steel, 3) + limb('M34-138l14 30l4 22', steel, 19))}
      {solid('M-34-150H34Q38-100 24-86L34-62H-34L-24-86Q-38-100-34-150Z', steel, stroke('M0-150v62M-26-86h52', 3), 6)}
      {both(shape(oval(36, -140, 17, 13), steel, 4))}
      {!found && (
        <>
          {/* The plume is a plait. */}
          {times(4, (i) => shape(oval(10 + i * 11, -226 + i * i * 3 - i * 5, 10), '#E8843A', 3))}
          {shape('M52-208l16-8v18ZM52-208l-8 16h18Z', colours.pink, 3)}
          {solid('M-34-148V-190a34 32 0 0 1 68 0V-148Z', steel, stroke('M-14-166v12M0-166v12M14-166v12', 3), 5)}
          {inside(box(-27, -198, 54, 24, 8), head(0, -184, { scale: 0.34 })) + stroke(box(-27, -198, 54, 24, 8), 4)}
        </>
      )}
    </>
  ),
  out: { y: -62, pose: 'cheer' },
  before: solid('M-34-116H34Q34-96 24-86L34-62H-34L-24-86Q-34-96-34-116Z', steel, stroke('M0-116v28M-26-86h52', 3), 6),
};

const wing = (colour: string, second: string) =>
  both(
    shape('M4 2C50 4 56 50 30 50Q8 46 4 2Z', second, 3.5) +
      shape('M4 0C10-60 72-66 62-22Q54 4 4 0Z', colour, 3.5) +
      dot(40, -28, 10, '#FFFFFF') +
      dot(40, -28, 5) +
      dot(28, 30, 6, '#FFFFFF'),
  );
const feelers = both(stroke('M4 0Q6-16 16-20', 2.5) + dot(16, -20, 4));
/**
 * The feelers are lifted by 26 to sit on the head end of the body. The child's butterfly is put
 * together from the same wings and feelers, but with its own body.
 */
const butterfly = (x: number, y: number, scale: number, colour: string, second: string) =>
  put(wing(colour, second) + put(feelers, { y: -26 }) + limb('M0-22V30', '#6B5490', 12), { x, y, scale });
const butterflyChild: Hider = {
  at: [664, 724],
  who: pupil(7, { hair: 'pixie' }),
  spot: [36, 14, 130, 140],
  // The large wings stay in the case after the find; body, feelers and shoes go. The hair takes
  // the colour of the body, so the head passes for a part of the insect.
  art: (head, found) => (
    <>
      {solid(box(-112, -104, 224, 204, 6), gold, '', 4)}
      {shape(box(-100, -92, 200, 180, 2), '#FFF8E8', 3)}
      {butterfly(-60, -52, 0.52, colours.blue, colours.mint) +
        butterfly(-64, 6, 0.42, colours.yellow, colours.orange) +
        butterfly(-62, 58, 0.46, colours.pink, colours.violet)}
      {butterfly(4, -68, 0.32, colours.green, colours.yellow) + butterfly(62, -66, 0.36, colours.red, colours.pink)}
      {put(wing(colours.orange, colours.yellow), { x: 36, y: 26 })}
      {!found && put(feelers, { x: 36, y: -24 }) + limb('M36 24V64', '#6B5490', 22) + put(trainers(0, 0), { x: 36, y: 82, scale: 0.7 })}
      {head(36, 0, { scale: 0.25, eyes: 'closed', mouth: 'smile', hairColour: '#6B5490' })}
    </>
  ),
  out: { x: 36, y: 174, pose: 'dance' },
};

const cobalt = '#3F68C0';
const china = '#F4F8FF';
/**
 * Stands on 0 and opens at -92, where the neck of the other vase begins. It is a piece of its own
 * because it is also painted in front of the child.
 */
const jar = solid(
  'M-16-92C-58-74-44-24-22 0H22C44-24 58-74 16-92Z',
  china,
  stroke('M-44-72H44M-34-14H34', 5, cobalt) + put(around(6, fill(oval(0, -11, 5, 8), cobalt)), { y: -44 }),
  5,
);
/**
 * Apart from the jar, because the handles of the child's vase are gone once it is found, as if
 * they had been its arms.
 */
const handles = both(limb('M30-78L54-62L40-40', china, 11));
const vase: Hider = {
  at: [846, 868],
  who: pupil(6, { hair: 'bowl', skull: 'round' }),
  spot: [26, -76, 104, 160],
  // The jar stays and is painted again as before, so the child, raised by 36, looks out of it.
  // Handles and rim belong to the disguise only.
  art: (head, found) => (
    <>
      {shadow(84)}
      {put(handles + jar + solid('M-14-92Q-40-120-14-142L-22-160H22L14-142Q40-120 14-92Z', china, stroke('M-30-118H30', 9, cobalt), 4), {
        x: -46,
        y: -8,
        scale: 0.8,
      })}
      {put((found ? '' : handles) + jar, { x: 26 })}
      {head(26, -116, { ...madeOf(china, cobalt), scale: 0.3, eyes: 'closed' })}
      {!found && shape('M14-144L6-162H46L38-144Z', china, 4)}
    </>
  ),
  out: { x: 26, y: -36, pose: 'cheer' },
  before: put(jar, { x: 26 }),
};

/**
 * Bandages for any outline that stands on 0 and is up to 88 wide. Neighbouring strips lean
 * opposite ways: strip 0 runs from 0 to -12, strip 1 from -26 to -14. The eleventh runs from -160
 * to -172, about the top of the mummy's head, so a taller outline needs more of them.
 */
const wrapped = (d: string) =>
  solid(
    d,
    '#FFF8E8',
    stroke(
      times(11, (i) => `M-44 ${-i * 16 - (i % 2) * 10}L44 ${-i * 16 - 12 + (i % 2) * 14}`),
      2.5,
      '#B9A58F',
    ),
    5,
  );
const mummy: Hider = {
  at: [984, 868],
  who: pupil(8, { hair: 'spiky' }),
  spot: [0, -84, 96, 170],
  // The shadow is centred at 44, between the mummy at 0 and the coffin at 90. The face shows only
  // through the slit, whose outline is used once to clip it and once more to draw its edge. The
  // paper roll stays after the find and tells what the bandages were.
  art: (head, found) => (
    <>
      {shadow(90, 44)}
      {put(
        solid(
          'M-24 0L-44-140Q-44-216 0-216T44-140L24 0Z',
          gold,
          stroke(
            times(6, (i) => `M-46 ${i * 13 - 204}H46M-40 ${i * 13 - 78}H40`),
            6,
            '#2F8F9A',
          ),
          5,
        ) +
          shape(oval(0, -164, 21, 25), '#FFD978', 3) +
          both(stroke('M4-168q6 5 14-2', 3)) +
          stroke('M-6-152h12M-26-96L20-122M26-96L-20-122', 4),
        { x: 90 },
      )}
      {!found && wrapped('M-20 0Q-34-60-26-100Q-44-162 0-162T26-100Q34-60 20 0Z')}
      {!found && inside('M-25-136L25-140V-118L-25-116Z', head(0, -126, { scale: 0.3 })) + stroke('M-25-136L25-140V-118L-25-116Z', 3)}
      {/* What he is wrapped in. */}
      {limb('M-18-30Q-30 0-34 2', '#FFF8E8', 12) + thing('toiletPaper', { x: -34, y: -8, size: 36 })}
    </>
  ),
  out: { y: 4, pose: 'jump' },
};

/**
 * This order is not that of the pupil numbers: pupil 3 comes before 2, and 7 before 6. It decides
 * the places in the list of hiders and the order in which they are handed on to be painted.
 */
export const upstairs = [saturn, tongue, batChild, astronaut, clayChild, knight, butterflyChild, vase, mummy];
