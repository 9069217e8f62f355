/** What bursts: the cat, the bath, the teddy and the parcel. Each stands on its 0, 0. */
import { both, box, colours, dot, effect, fill, inside, limb, puff, puppet, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';
import { gear, heap, hide } from './turtles';

// ---------------------------------------------------------------- the cat

export const ginger = '#F5A04A';
const paw = (x: number) => shape(oval(x, -10, 19, 12), '#FFF3DC', 4);
const ear = shape('M14-166L44-192L48-146Z', ginger, 4.5);
const eye = shape(oval(18, -140, 11, 10), '#FFF6B8', 3) + dot(18, -138, 4.5) + shape('M6-141a12 12 0 0 1 24 0Z', ginger, 3);
/**
 * The order is that of painting: tail and outer paws, then body, inner paws, ears, head and face.
 * The names are the slots that the level hides after the leap, so a part added or renamed here has
 * to be changed in its list as well, or it would stay hanging over the turtles.
 */
const catParts = {
  wb: limb('M84-30Q128-40 112-104', ginger, 19),
  t3: paw(-76),
  t4: paw(76),
  // Lumpy, and with one foot too many.
  st:
    shape(box(-112, -58, 26, 15, 6), hide, 3.5) +
    solid(
      puff(0, -70, 92, 60, 10),
      ginger,
      fill(oval(0, -46, 50, 40), '#FFF3DC') + both(stroke('M100-90l-30 6M104-62l-30 2', 7, '#D9772E')),
      8,
    ),
  t1: paw(-26),
  t2: paw(26),
  e1: ear,
  e2: put(ear, { flip: true }),
  to: solid(oval(0, -134, 50, 38), ginger, stroke('M0-172v16M-14-172v12M14-172v12', 5, '#D9772E'), 5),
  yj: eye,
  yj2: put(eye, { flip: true }),
  zui: shape('M-6-128H6L0-121Z', colours.pink, 2.5) + both(stroke('M0-121q2 10 13 7M32-124l30-4M32-117l28 5', 2.6)),
};
/**
 * Built from the same parts as the rig, so the cat doesn't change its looks when the tap swaps one
 * for the other.
 */
export const fatCat = shadow(104) + Object.values(catParts).join('');
/**
 * The heap is not on `whole`, so the cat flies up, wriggles and thins to half her width while the
 * turtles grow on the floor. A key like 7 comes first in an object wherever it is written, which
 * here puts the heap behind the cat as wanted.
 */
export const catRig = puppet({
  parts: {
    7: { art: heap([2, 3, 4], '', 0.74, 5) },
    whole: { joint: [0, -70] },
    ...Object.fromEntries(Object.entries(catParts).map(([name, art]) => [name, { art, on: 'whole' }])),
  },
  animations: {
    animation: {
      duration: 1,
      times: 1,
      parts: {
        whole: { y: [0, -100, -110, -100, -80], turn: [0, 14, -14, 14, -14, 14, 0], wide: [1, 1, 0.8, 0.5] },
        7: { tall: [0.1, 0.4, 1], wide: [0.4, 1] },
      },
    },
  },
});

// ---------------------------------------------------------------- the bath

/** The feet are not its own. */
const feet = both(shape('M74-40h30v32q10 8-4 8H74Z', hide, 4) + stroke('M86-6v5M95-6v5', 2));
const tub =
  solid('M-136-118H136Q134-22 80-22H-80Q-134-22-136-118Z', '#FFFFFF', stroke('M-136-92H136', 8, '#8FD0F0'), 9) +
  limb('M-138-120H138', '#FFFFFF', 18);
const crack = 'M6-132L-10-98L14-76L-8-52L6-20';
/**
 * One half of the bath, -1 for the left and 1 for the right. The clip follows the crack and then
 * runs out to 160, beyond the rim, so the two halves share one edge and together make up the whole
 * tub.
 */
const half = (side: number) => inside(`${crack}V10H${side * 160}V-132Z`, tub) + stroke(crack, 5);
/**
 * The hairline bends at the same points as `crack`, so the bath splits where it was already
 * damaged.
 */
export const bathtub =
  shadow(140) +
  shape(puff(0, -134, 116, 26, 15), '#F4FAFF', 4) +
  limb('M-56-140v-44q0-12 14-12', colours.orange, 10) +
  feet +
  tub +
  stroke('M-4-110L-10-98L14-76L-8-52M14-76l22-4M-10-98l-20 6', 4);
/** The sofa stands close by on the right. */
const aside = (side: number) => (side < 0 ? -22 : 4);
/**
 * How the halves lie after the fall. This has to equal the last step of `falling`, for the left
 * half -22 across, 20 down and a turn of -13, or the bath would jump when the loop takes over.
 */
const apart = (side: number) => ({ x: [aside(side)], y: [20], turn: [side * 13] });
const falling = (side: number) => ({ x: [0, 0, aside(side), aside(side)], y: [0, 0, 20, 20], turn: [0, 0, side * 13, side * 13] });
/**
 * In `animation` the hammer swings from 50 to -30 and vanishes as the splash appears; the halves
 * drop and the turtles shoot up slightly past their height, to 1.1, before they settle.
 * `animation3` is what the level loops afterwards: it holds the halves apart, keeps hammer and
 * splash at no width and lets only the turtles stir.
 */
const bursting = puppet({
  parts: {
    puddle: { art: fill(oval(0, 2, 140, 20), '#9FDCF7', 0.8) },
    left: { art: half(-1), joint: [-90, 0] },
    right: { art: half(1), joint: [90, 0] },
    turtles: { art: heap([1, 2, 3, 3, 4, 4], gear.ring, 0.74, 7) },
    splash: { art: effect('splash', { y: -110, scale: 0.9 }) },
    hammer: { art: thing('hammer', { x: 60, y: -130, size: 130 }), joint: [110, -80] },
  },
  animations: {
    animation: {
      duration: 0.9,
      times: 1,
      parts: {
        hammer: { turn: [50, -30, -30, -30], wide: [1, 1, 0, 0] },
        splash: { wide: [0, 0, 1, 0] },
        left: falling(-1),
        right: falling(1),
        turtles: { tall: [0, 0, 1.1, 1] },
        puddle: { wide: [0, 0, 0.7, 1] },
      },
    },
    animation3: {
      duration: 1.2,
      parts: { left: apart(-1), right: apart(1), hammer: { wide: [0] }, splash: { wide: [0] }, turtles: { tall: [1, 1.04, 1] } },
    },
  },
});

/** A part called by a number would come first among the parts, behind the bath. */
export const bathtubRig = { ...bursting, slots: bursting.slots.map((slot) => (slot.name === 'turtles' ? { ...slot, name: '11' } : slot)) };

// ---------------------------------------------------------------- what is cut

const blade =
  stroke(oval(41, 8, 14), 15) +
  stroke(oval(41, 8, 14), 6, colours.red) +
  limb('M2 0L26 5', colours.red, 10) +
  shape('M6-9H-50Q-68-7-76 4L4 8Z', '#E6ECF5', 4);
/**
 * The level hides these two slots by name once the parcel is open. The second blade is the first
 * one mirrored top to bottom, and both start 70 to the right at the height of the cut.
 */
const scissorsAt = (y: number) =>
  ({ jd: { art: blade, at: [70, y] }, jd2: { art: <g transform="scale(1 -1)">{blade}</g>, at: [70, y] } }) as const;
/**
 * The blades turn against each other, open at 20 and shut at 0, three times over, while moving 70
 * to the left and so to the middle.
 */
const snipping = { jd: { turn: [20, 0, 20, 0, 20, 0], x: [0, -70] }, jd2: { turn: [-20, 0, -20, 0, -20, 0], x: [0, -70] } };
const cutHere = (d: string) => <path d={d} fill="none" stroke="#3B1B20" stroke-width={4} stroke-dasharray="10 8" />;

const plush = '#C98A58';
/**
 * Centred on its own zero so that it can be tilted on the body. The eyes are passed in: dots while
 * the bear is whole, shut arcs when it is limp.
 */
const bearHead = (eyes: string) =>
  both(shape(oval(44, -42, 21), plush, 5) + dot(44, -42, 10, '#F5D2A0')) +
  solid(oval(0, 0, 58, 50), plush, fill(oval(0, 18, 26, 20), '#F5D2A0'), 6) +
  eyes +
  fill(oval(0, 9, 10, 7), '#3B1B20') +
  both(stroke('M0 14q0 14 12 12', 3));
const bearLegs = both(shape(oval(62, -24, 28, 25), plush, 5) + dot(62, -24, 14, '#F5D2A0'));
export const bear =
  shadow(94) +
  both(limb('M50-130L88-90', plush, 34)) +
  solid(puff(0, -78, 68, 66, 11), plush, fill(oval(0, -72, 46, 50), '#F5D2A0'), 7) +
  shape(box(14, -86, 15, 24, 6), hide, 3) +
  cutHere('M-46-84H48') +
  bearLegs +
  put(bearHead(both(dot(22, -10, 6))), { y: -176 });
/**
 * Keeps the legs and shadow of the whole bear, so it stays seated on the same spot while the head
 * sinks by 30 and tips over.
 */
export const limpBear =
  shadow(94) +
  both(limb('M40-90Q80-80 84-40', plush, 26)) +
  solid('M-56-4Q-66-70-44-110H44Q66-70 56-4Z', plush, shape('M-40-60l16-26l14 14l14-20l14 20l22-10l2 34l-20 20H-22Z', '#54283A', 4), 5) +
  bearLegs +
  put(bearHead(both(stroke('M13-12q9 10 18 0', 4))), { x: 16, y: -146, turn: 20 });
/**
 * The bear is a single part and merely sways. It never opens here; the level puts the limp one in
 * its place afterwards, and the blades go with the figure.
 */
export const bearRig = puppet({
  parts: { bear: { art: bear }, ...scissorsAt(-84) },
  animations: { animation: { duration: 0.9, times: 1, parts: { ...snipping, bear: { turn: [0, 3, -3, 3, -3, 0] } } } },
});

const card = '#E2B070';
const carton =
  shadow(96) +
  solid(box(-86, -116, 172, 116, 4), card, '', 7) +
  shape(box(14, -50, 58, 36, 2), '#FFFFFF', 3) +
  stroke('M24-42v20M30-42v20M39-42v20M48-42v20M53-42v20M62-42v20', 2.5) +
  stroke('M-62-16v-26m-8 8l8-8l8 8M-38-16v-26m-8 8l8-8l8 8', 4, '#B8324E') +
  shape(box(-32, -86, 64, 22, 11), '#54283A', 3);
/**
 * Lid, tape, dashes and the eyes in the slot belong to the closed parcel only. The rig takes over
 * the carton and has two flaps for a lid.
 */
export const parcel =
  carton +
  both(dot(10, -75, 7, '#FFFFFF') + dot(9, -75, 3.5)) +
  solid('M-86-116L-70-146H70L86-116Z', '#F0C88C', stroke('M-90-131H90', 14, '#FFF3DC'), 2) +
  cutHere('M-74-131H76');
/**
 * Being a number, 12 is painted first, behind the carton. The heap stands at -104 and the carton's
 * rim is at -116, so the feet stay hidden when it springs up. That happens in the last step,
 * together with the flaps, which hinge on the upper corners.
 */
export const boxRig = puppet({
  parts: {
    12: { art: put(heap([2, 3, 4, 4], gear.label, 0.68, 9), { y: -104 }), joint: [0, -104] },
    carton: { art: carton },
    flap: { art: shape('M-86-116H0V-126H-86Z', '#F0C88C', 5), joint: [-86, -116] },
    flap2: { art: shape('M86-116H0V-126H86Z', '#F0C88C', 5), joint: [86, -116] },
    ...scissorsAt(-128),
  },
  animations: {
    animation: {
      duration: 0.9,
      times: 1,
      parts: { ...snipping, flap: { turn: [0, 0, 0, -104] }, flap2: { turn: [0, 0, 0, 112] }, 12: { tall: [0, 0, 0, 1] } },
    },
  },
});
