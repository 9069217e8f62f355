/** Everything that is not screwed down, and some that was; and how it lies in the pile. All stand on 0, 0. */
import type { Layer } from 'Script/Game/Level/scene';
import { animal, animalRig, bold, both, box, colours, dot, fill, ink, limb, piece, puff, put, shape, solid, stroke, thing } from 'art';
import { discs, oval, touch } from 'art/places/brush';
import { door } from './bathroom';

export const bathtub = piece('bathtub', { scale: 0.54 });
/**
 * Shared by the barricade and the pile, so it stands upright here; the tilt of 24 is added only
 * for the door.
 */
const sofa = piece('sofa', { scale: 0.5, colour: '#F2A03E' });
/** Dragged in from the living room, and jammed under the handle. */
export const barricade = put(sofa, { turn: 24, y: -44, scale: 0.92 });
/** The one thing that stays where it is, so it has no ink line. */
export const toilet = (piece('toilet', { scale: 0.6, flip: true }) + shape(oval(0, -92, 62, 18), colours.pink, 5)).replaceAll(
  ink,
  '#8C9CC8',
);
export const stool = (
  <>
    {solid('M-42 -66H42L52 0H30L24 -24H-24L-30 0H-52Z', colours.red, fill(box(-16, -52, 32, 14, 7), '#8F2A48'))}
    {solid(box(-48, -84, 96, 22, 10), '#FF7A78', '', 4)}
  </>
);

/**
 * The pizza is painted between the body and the lid, so it seems to stick out. The lid is drawn
 * from its left corner at 0, 0, and the turn of -22 therefore lifts it about the rim's corner at
 * -43, -84.
 */
export const bin = (
  <>
    {solid('M-40 -84H40L36 -4H-36Z', '#C4CEE8', fill('M-26 -84h12V0h-12Z', '#FFFFFF', 0.7))}
    {put(thing('pizza', { size: 52 }), { x: 16, y: -92, turn: 150 })}
    {put(solid('M0 0Q2 -20 42 -20T86 0Z', '#C4CEE8', '', 4), { x: -43, y: -84, turn: -22 })}
    {shape(box(-16, -12, 32, 12, 4), '#55508F', 4)}
  </>
);

const pot = solid('M-32 -46H32L25 0H-25Z', '#E8804A') + solid(box(-38, -60, 76, 18, 5), '#F29A62', '', 3);
/**
 * Joined into one string because the pot is added to it with a plus. The pot comes after the
 * leaves and covers their lower ends.
 */
const leaves = (tips: number[][]) => tips.map(([x, y, turn]) => shape(touch(x, y, 76, 28, turn), '#6FD060', 5)).join('');
export const plant =
  leaves([
    [-32, -82, 0.7],
    [32, -82, -0.7],
    [-14, -100, 1.25],
    [14, -104, -1.3],
  ]) + pot;

/**
 * Three strokes through one centre, turned by 0, 60 and 120, make a star with six arms.
 */
export const airConditioner = (
  <>
    {solid(box(-88, -68, 176, 68, 14), '#FFFFFF', fill(box(-74, -24, 148, 12, 5), '#7F8CB8') + stroke('M-88 -32H88', 3))}
    {dot(64, -50, 6, '#35D07A')}
    {[0, 60, 120].map((turn) => put(stroke('M0 -10V10', 3.5, colours.blue), { x: -60, y: -49, turn }))}
  </>
);

export const heater = (
  <>
    {solid(box(-86, -88, 172, 88, 40), '#FFF3DC', fill('M-56 -90h12V2h-12ZM44 -90h12V2h-12Z', '#F2A65A'))}
    {shape(discs([[0, -44, 27]]), '#FFFFFF', 5)}
    {fill('M0 -64Q18 -46 14 -36Q10 -26 0 -26T-14 -38Q-14 -46 -7 -52Q-4 -44 0 -64Z', colours.red)}
    {shape(box(-34, -4, 16, 14, 3), colours.red, 4) + shape(box(18, -4, 16, 14, 3), colours.blue, 4)}
  </>
);

/**
 * The pump begins 4 below the bottle's top edge and is painted first, so the bottle hides its end.
 * The bottle is only 56 wide, and the scene gives it a touch area of 130 by 116.
 */
export const gel = (
  <>
    {limb('M0 -72V-94H-24', '#FFFFFF', 9)}
    {solid(
      box(-28, -76, 56, 76, 16),
      colours.pink,
      shape(
        discs([
          [-6, -32, 13],
          [12, -48, 8],
          [13, -20, 6],
        ]),
        '#FFFFFF',
        3,
      ),
      5,
    )}
  </>
);

const wood = '#D9965A';
/**
 * The dark inside belongs to this picture and the doors are kept apart, so the cabinet looks open
 * as soon as they are hidden. In the scene the still has them as a child node, while the handle
 * has them added on.
 */
export const cabinet = (
  <>
    {limb('M0 -160V-190q0 -16 18 -14t14 14', '#C4CEE8', 10)}
    {solid(box(-76, -132, 152, 132, 6), wood, fill(box(-64, -120, 128, 110, 4), '#5A3450'))}
    {solid('M-86 -160H86Q86 -128 60 -128H-60Q-86 -128 -86 -160Z', '#FFFFFF', '', 6)}
  </>
);
/**
 * One door, mirrored for the other. Each is 68 wide and 114 tall, so the pair overlaps the opening
 * of 128 by 110 by 4 at the sides and by 2 at the top and bottom.
 */
export const cabinetDoors = both(shape(box(0, -122, 68, 114, 5), '#EDB078', 5) + shape(discs([[15, -70, 7]]), colours.yellow, 4));

/** Bought in January. */
export const bike = (
  <>
    {limb('M-62 -6H62', '#55508F', 12)}
    {limb('M-36 -8L-30 -96M30 -10L44 -120M-34 -44L36 -44', colours.red, 12)}
    {solid(discs([[32, -46, 34]]), '#55508F', dot(32, -46, 19, '#C4CEE8') + dot(32, -46, 6), 4)}
    {limb('M-18 -44L-8 -26h12', '#C4CEE8', 6)}
    {limb('M60 -140L46 -122H18', '#55508F', 10)}
    {solid('M-56 -108Q-30 -114 -6 -102Q-26 -90 -50 -92Z', '#55508F', '', 2)}
    {shape('M22 -126H36V-96Q36 -88 26 -88H14V-98H22Z', colours.yellow, 3)}
  </>
);

export const cat = animalRig('calico', { pose: 'lie', face: 'sleepy', names: { idle: 'sleep' }, scale: 0.7 });
/**
 * The beak starts at x 32 and the head, painted after it, reaches to 36, so the join is hidden.
 */
export const duck =
  fill('M-84 0Q-90 -18 -40 -16T60 -14T70 8T-20 12T-84 0Z', '#8FE4F6', 0.8) +
  solid('M-36 -36Q-20 -26 0 -30Q36 -34 34 -14Q32 2 0 2T-36 -36Z', colours.yellow, stroke('M-14 -16Q0 -6 10 -18', 3), 4) +
  shape('M32 -54Q58 -52 50 -42H32Z', colours.orange, 4) +
  solid(discs([[16, -50, 20]]), colours.yellow, dot(22, -54, 4), 3);
export const snacks =
  thing('doughnut', { size: 56, x: -50, y: -18 }) +
  thing('fries', { size: 66, x: 8, y: -26, turn: 14 }) +
  thing('remote', { size: 56, x: 62, y: -8, turn: 70 });
export const steam = solid(puff(0, -30, 44, 24, 7), '#FFFFFF', '', 5);

/** In the order of the end picture. */
export const layers: Layer[] = [
  { name: 'sofaT', art: sofa, rise: 38 },
  { name: 'yugangT', art: put(bathtub, { scale: 0.86, turn: -4 }), rise: 72 },
  { name: 'kongtiaoT', art: put(airConditioner, { turn: 4, x: 14 }), rise: 54 },
  { name: 'xifaluT', art: solid(puff(-74, -12, 26, 14, 6), '#FFD0E2', '', 3) + put(gel, { turn: -90, x: 44, y: -22 }), rise: 40 },
  { name: 'guiziT', art: bold(cabinet + cabinetDoors, { scale: 0.66, turn: 88, x: -46, y: -44 }), rise: 76 },
  { name: 'reshuiqiT', art: bold(heater, { scale: 0.86, turn: -5, x: -12 }), rise: 56 },
  { name: 'jianshenT', art: bold(bike, { scale: 0.9, turn: 62, x: -30, y: -30 }), rise: 44 },
  { name: 'lajitongT', art: bold(bin, { scale: 0.84, turn: -90, x: 22, y: -28 }), rise: 50 },
  { name: 'huapenT', art: put(plant, { turn: 84, x: -34, y: -26, scale: 0.9 }), rise: 42 },
  { name: 'dengziT', art: bold(stool, { scale: 0.8, turn: -3 }), rise: 58 },
  { name: 'catT', art: animal('calico', { pose: 'lie', face: 'angry', scale: 0.7, x: 28 }), rise: 36 },
];
/**
 * The transform works from right to left. The turn lays the door down with its threshold at x 0
 * and its top near -442, the scale shortens that to about -292 and flattens the width, and the
 * shift by 146 centres it, from -146 to 146. Scaling before turning would squash the wrong side.
 */
export const flatDoor: Layer = { name: 'doorT', art: <g transform="translate(146 -22) scale(0.66 0.23) rotate(-90)">{door}</g>, rise: 34 };
