/** What is on board, and what it looks like with a passenger attached. Gear is drawn around the passenger's feet. */
import { bold, both, box, colours, dot, effect, fill, inked, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';

export const stripe = '#E8407E';
const steel = '#B9C2D8';

// ---------------------------------------------------------------- parachute

export const pack = (
  <>
    {limb('M-24 -38Q0 -84 24 -38', '#4F7A3A', 10)}
    {solid(box(-44, -44, 88, 100, 24), '#7DB84F', fill('M-50 -50H50V-22H-50Z', '#5E9440'))}
    {shape('M-28 10A28 26 0 0 1 28 10Z', '#FFFFFF', 4) + stroke('M-26 12L0 42L26 12M0 12V42', 3)}
    <circle cx="54" cy="34" r="11" {...inked('none', 12)} />
    <circle cx="54" cy="34" r="11" {...inked('none', 5)} stroke={colours.red} />
  </>
);

/**
 * Strings first, then the canopy over their upper ends at height y. The arc runs from -width to
 * width, and four scallops of half a width each lead back to the start: at width 124 that is four
 * times 62, or 248. The five strings start 62 apart at the hem and close up to 14 apart at -130.
 */
const canopy = (colour: string, y: number, width: number) => (
  <>
    {stroke(
      times(5, (i) => `M${(i - 2) * (width / 2)} ${y}L${(i - 2) * 14} -130`),
      3,
    )}
    {solid(
      `M${-width} ${y}C${-width} ${y - 125} ${width} ${y - 125} ${width} ${y}${times(4, () => `q${-width / 4} -22 ${-width / 2} 0`)}Z`,
      colour,
      both(fill(`M0 ${y - 96}Q${width * 0.45} ${y - 70} ${width / 2} ${y + 4}H0Z`, '#FFFFFF', 0.9)) + stroke(`M0 ${y - 96}V${y}`, 3),
    )}
  </>
);
/**
 * The box reaches from -165 down to -75 and is added last, so it covers the lower ends of the
 * strings at -130. Moving one of these heights means moving the other.
 */
export const parachute = canopy('#7DB84F', -310, 124) + solid(box(-56, -165, 112, 90, 20), '#7DB84F');

// ---------------------------------------------------------------- tights

export const tights = solid(
  'M-30 -54H30L34 36L52 46Q54 60 38 58L12 54L0 -18L-12 54L-38 58Q-54 60 -52 46L-34 36Z',
  '#FFFFFF',
  stroke(
    times(5, (i) => `M-60 ${-46 + i * 23}H60`),
    11,
    stripe,
  ),
  4,
);
/** Seat upwards and full of wind, a foot knotted under each arm. */
export const billowingTights =
  solid(
    'M-40 -120C-110 -190 -150 -300 -124 -370C-100 -440 -20 -440 0 -410C20 -440 100 -440 124 -370C150 -300 110 -190 40 -120L30 -140C84 -210 92 -310 0 -322C-92 -310 -84 -210 -30 -140Z',
    '#FFFFFF',
    stroke(
      times(8, (i) => `M-160 ${-400 + i * 38}Q0 ${-430 + i * 38} 160 ${-400 + i * 38}`),
      19,
      stripe,
    ),
  ) + both(shape('M44 -140Q78 -130 84 -100Q104 -92 96 -78Q60 -74 58 -100Z', stripe, 5));

// ---------------------------------------------------------------- extinguisher, sword

export const extinguisher = (
  <>
    {limb('M8 -50Q44 -52 40 -4', '#4B4468', 9) + shape('M32 -6H48L54 22H26Z', '#4B4468', 4)}
    {shape('M-12 -58H10V-36H-12Z', steel, 5) + limb('M4 -58L-30 -68M0 -50L-30 -48', steel, 7)}
    {solid('M-28 60V-14Q-28 -42 -2 -42T24 -14V60Z', '#F03A3F', fill('M-30 -4H30V38H-30Z', '#FFFFFF'))}
    {put(thing('fire', { size: 28 }), { x: -2, y: 17 })}
  </>
);
export const extinguisherRide = bold(extinguisher, { scale: 1.45, turn: -96, y: 0, x: 10 });
/**
 * Each row is x, y and radius, and the height is 0.8 of the radius, so 26 gives 20.8 and 36 gives
 * 28.8. Reversing puts the larger, farther puff first in the string and the smaller one over it;
 * join leaves a plain string without commas.
 */
export const foam = [
  [-30, 0, 26],
  [-72, 6, 36],
]
  .map(([x, y, r]) => shape(puff(x, y, r, r * 0.8, 7), '#FFFFFF', 4))
  .reverse()
  .join('');

export const sword = (
  <>
    {limb('M-62 0H-30', '#9A6240', 14)}
    {solid('M-28 -13H54L76 0L54 13H-28Z', '#EDBB78', stroke('M-24 0H56M0 -7H24M20 7H44', 2.5, '#B9834A'), 3)}
    {limb('M-30 -24V24', '#C98A4E', 12)}
    {stroke('M-68 2Q-80 10 -76 22', 3) + shape('M-76 18L-86 42H-66Z', colours.red, 4)}
  </>
);
export const swordRide = put(effect('speed'), { x: -90, y: -40, scale: 0.5 }) + bold(sword, { scale: 1.55, y: 12, x: -8 });

// ---------------------------------------------------------------- luggage and lunch

const leather = '#3FA7B8';
/**
 * Long enough for base and lid together. Both use the same two strokes at -32 and 32, so the
 * straps line up across the seam at -56.
 */
const straps = stroke('M-32 -130V10M32 -130V10', 11, '#8A5A3A');
export const trunkBase = solid(box(-60, -56, 120, 56, 8), leather, straps + dot(0, -24, 13, '#FFE08A'));
/** Something wooden keeps it from closing. */
export const trunkLid = (
  <>
    {limb('M40 -58L74 -68', '#9A6240', 12)}
    {limb('M-16 -90Q0 -116 16 -90', '#8A5A3A', 8)}
    {solid('M-60 -56V-78Q-60 -92 -46 -92H46Q60 -92 60 -78V-56Z', leather, straps)}
    {shape(box(-11, -66, 22, 22, 4), colours.yellow, 4)}
  </>
);
/**
 * Raised lid, socks and base are stacked from back to front. The base comes last and hides
 * whatever part of the socks lies below -56, so they seem to stick out of it, and its top overlaps
 * the lid's edge at -50.
 */
export const openTrunk = (
  <>
    {solid(box(-58, -126, 116, 76, 12), leather, fill(box(-46, -114, 92, 70, 6), '#F6D3DC'))}
    {thing('socks', { size: 50, x: -34, y: -58 })}
    {trunkBase}
  </>
);

export const trolley = (
  <>
    {both(<circle cx="26" cy="-8" r="9" {...inked('#4B4468', 4)} />)}
    {solid(box(-44, -62, 88, 48, 6), steel, stroke('M-44 -38H44M-10 -50H10M-10 -26H10', 3), 5)}
  </>
);
const bowl =
  shape(box(-16, 20, 32, 10, 3), '#3F6FD0', 4) + solid('M-40 -8H40Q38 24 0 24T-40 -8Z', '#5E9BF0', stroke('M-40 4H40', 5, '#FFFFFF'), 4);
/**
 * Chopsticks, rice and bowl, from back to front. The heap reaches down to about 10, well below the
 * rim at -8, and needs the bowl in front of it to look filled.
 */
export const rice = (
  <>
    {limb('M4 -24L40 -62M12 -20L52 -52', '#D9604A', 7)}
    {shape(puff(0, -14, 32, 24, 9), '#FFFFFF', 4) + stroke('M-18 -18l6 -3M-2 -28l6 2M12 -16l6 -3M-4 -16l4 2', 3, '#C9C2B4')}
    {bowl}
  </>
);
export const emptyBowl = bold(bowl, { scale: 0.85, y: -8 });

// ---------------------------------------------------------------- the parrot, around its feet

const green = '#35C26B';
/**
 * The eye argument is appended after the pupil, so a lid passed in lies over it; an empty string
 * leaves the eye wide open.
 */
const parrotHead = (eye: string) => (
  <>
    {shape('M-6 -104Q-26 -130 -2 -124Q4 -138 14 -120Q26 -124 16 -102Z', colours.yellow, 4)}
    {solid('M-26 -80A28 28 0 1 1 30 -80A28 28 0 1 1 -26 -80Z', '#F2464E', '', 4)}
    {shape('M20 -92Q54 -94 46 -58Q38 -70 20 -68Z', '#FFE2A0', 4)}
    <circle cx="6" cy="-84" r="13" {...inked('#FFFFFF', 4)} />
    {dot(10, -83, 5.5) + eye}
  </>
);
const parrotWing = solid(
  'M14 -56Q44 -52 40 -2L30 -10L26 0L18 -12Q8 -30 14 -56Z',
  colours.blue,
  fill('M0 -60H50V-36H0Z', colours.yellow),
  3,
);

/**
 * Parts are listed from the tail forward to the head. Unfed, the bird gets a red lid over the
 * upper half of the white, from -7 to 19, which is the eye's centre 6 plus and minus its radius
 * 13. Each animation ends on the values it began with and so loops without a jump, and the head
 * starts at 8 in both idle and animation.
 */
export const parrot = (scale: number, isFed: boolean) =>
  puppet({
    parts: {
      feathers: { art: shape('M-14 -20L-34 22L-16 14L-10 26L6 -14Z', colours.blue, 4) + stroke('M-8 -8V2M10 -8V2', 6, '#C9791F') },
      body: { art: solid('M0 -66C36 -62 34 -6 0 -6S-36 -62 0 -66Z', green, dot(4, -28, 15, '#B6EE8C'), 4) },
      right: { art: parrotWing, joint: [18, -52] },
      left: { art: parrotWing, joint: [18, -52], flip: true },
      head: { art: parrotHead(isFed ? '' : shape('M-7 -85A13 13 0 0 1 19 -85Z', '#C9303C', 3)), joint: [0, -60] },
    },
    animations: {
      idle: { duration: 2, parts: { head: { turn: [8, 16, 8] } } },
      animation: { duration: 0.5, parts: { head: { turn: [8, -20, 20, -20, 8] } } },
      fly: { duration: 0.3, parts: { right: { turn: [-50, -125, -50] }, left: { turn: [50, 125, 50] } } },
    },
    scale,
  });

const gold = '#E0A030';
/**
 * The floor and outer arch are apart from the bars, so that a bird can be drawn between the two.
 * Both arches meet at 0, -146.
 */
export const cageFloor = shape(box(-56, -10, 112, 14, 5), gold, 4) + stroke('M-50 -10V-96Q-50 -146 0 -146T50 -96V-10', 5, '#A86A18');
export const bars = stroke('M-26 -10V-100Q-26 -140 0 -146M34 -10V-60M4 -10V-60M-50 -56H50', 4, '#A86A18');
/** It thinks of nothing else. */
export const hunger = dot(-26, 24, 5, '#FFFFFF') + shape(puff(0, 0, 25, 21, 7), '#FFFFFF', 3) + put(rice, { scale: 0.4, y: 4 });

// ---------------------------------------------------------------- the pilot's seat; he has not waited for it

export const coil =
  stroke('M-22 0L22 -8L-22 -16L22 -24L-22 -32L22 -40', 12) + stroke('M-22 0L22 -8L-22 -16L22 -24L-22 -32L22 -40', 5, steel);
/**
 * The cushion is painted after the backrest and covers its lower edge: it starts at -24, while the
 * back ends at -8.
 */
export const seat = (
  <>
    {solid(box(-38, -112, 76, 104, 18), '#E2444E', stroke('M-16 -100L16 -20M16 -100L-16 -20', 7, '#4B4468'))}
    {solid(box(-26, -138, 52, 34, 12), colours.yellow, stroke('M-30 -104L-14 -140M-8 -104L8 -140M14 -104L30 -140', 8))}
    {solid(box(-48, -24, 96, 28, 12), '#E2444E', '', 5)}
    {shape('M0 -92L18 -66H8V-44H-8V-66H-18Z', '#FFFFFF', 4)}
  </>
);
export const rocketSeat = (
  <>
    {both(put(effect('flame'), { x: 56, y: 10, scale: 0.55, turn: 180 }))}
    {bold(seat, { scale: 1.7, y: -2 })}
  </>
);

export const tray = solid('M-96 -16H96Q84 10 56 10H-56Q-84 10 -96 -16Z', '#FFD34E', '', 3);
/** The ones on her badge were always real. */
export const herWing = solid(
  'M0 0Q-30 -70 -104 -64Q-104 -42 -84 -36Q-92 -16 -66 -14Q-66 8 -42 4Q-26 22 0 0Z',
  '#FFFFFF',
  stroke('M-84 -36L-40 -26M-66 -14L-30 -12', 3, steel),
  4,
);
