/** What a working day is made of, at the office and at home. */
import {
  bold,
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inked,
  inside,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';

// ---------------------------------------------------------------- the office

const doorShape = box(-70, -400, 140, 400, 4);
/**
 * The frame stands out 12 on both sides and above the door, but shares its floor line at y 0, so
 * door and frame can be placed at one spot.
 */
export const doorway = shape(box(-82, -412, 164, 412, 4), '#FFF3DC', 5) + shape(doorShape, '#453A6E', 4);
/**
 * The sign of x picks the side: -48 for the office door and 48 for the home door, so the two open
 * as mirror images.
 */
const knob = (x: number) => <circle cx={x} cy="-190" r="11" {...inked(colours.yellow, 5)} />;
/** Somebody is waiting behind the frosted glass. */
export const officeDoor =
  solid(
    doorShape,
    '#5E7FC9',
    shape(box(-50, -374, 100, 150, 6), '#DDF2FF', 4) +
      inside(
        box(-48, -372, 96, 146, 6),
        dot(0, -300, 32, '#8394BD') + dot(0, -222, 54, '#8394BD') + stroke('M-20 -310l14 7M20 -310l-14 7', 5, '#FFF'),
      ),
  ) + knob(-48);
export const homeDoor =
  solid(doorShape, '#D9785A', stroke(box(-46, -370, 92, 140, 6) + box(-46, -160, 92, 130, 6), 5, '#A8553F')) + knob(48);
export const knocking = put(effect('impact'), { scale: 0.55 });

/**
 * The dark opening leaves a rim of 12 all round and is 108 high, just enough for the sliding
 * door's 104. Rails run along its top and bottom.
 */
export const cupboard =
  solid(box(-104, -66, 208, 132, 8), '#AEB8D6') +
  shape(box(-92, -54, 184, 108, 3), '#4A4F7A', 4) +
  stroke('M-92 -48H92M-92 48H92', 4, '#E4E9F7');
export const slidingDoor =
  solid(
    box(-52, -52, 104, 104, 4),
    '#F2F5FF',
    stroke('M-36 -22V22', 9, '#8A93B5') + stroke('M-8 -16L8 0L-8 16M14 -16L30 0L14 16', 6, '#B9C2DE'),
    4,
  ) + both(dot(32, -52, 6));
export const fixedDoor = solid(box(-48, -50, 96, 100, 4), '#D3DAEE', '', 4);
/**
 * Drawn round its own middle, so the turn spins it in place before x and y move it.
 */
const sheet = (x: number, y: number, turn: number) =>
  put(shape(box(-32, -42, 64, 84, 4), '#FFFFFF', 4) + stroke('M-18 -22H18M-18 -6H18M-18 10H8', 4, '#9AA8CC'), { x, y, turn });
/**
 * The sheets come first and the yellow front last, which hides their lower ends.
 */
export const folder =
  put(sheet(-12, -8, -12) + sheet(14, -6, 10), { scale: 0.85 }) + solid('M-44 -22H-10L-2 -12H44V44H-44Z', colours.yellow);
export const whirl = sheet(-110, -40, -30) + sheet(100, -70, 24) + sheet(-60, 80, 14) + sheet(84, 56, -20) + sheet(0, 0, 50);
/**
 * Sheets are 26 high but step up by 25, so neighbours overlap by 1 and no gap shows. The sway
 * comes from sines of the index, not from chance, so a tower looks the same at each drawing. With
 * a count of 8 the top sheet stands at y -175, with 13 at -300; a count of 0 leaves just the
 * shadow.
 */
export const paperTower = (count: number) =>
  shadow(54) +
  Array.from({ length: count }, (_, i) =>
    put(shape(box(-46, -26, 92, 26, 4), [colours.yellow, '#FFFFFF', colours.blue, '#FFFFFF', colours.red][i % 5], 5), {
      x: Math.sin(i * 1.1) * 9,
      y: -i * 25,
      turn: Math.sin(i * 2.3) * 4,
    }),
  ).join('');

export const suit = (
  <>
    {stroke('M0 -88V-102Q16 -108 10 -120T-10 -118', 5)}
    {solid('M-36 20H36L42 84H-42Z', '#3F4A78')}
    {both(limb('M40 -70L50 16', '#4D5C8C', 24))}
    {solid('M-18 -90H18L44 -78L38 34H-38L-44 -78Z', '#4D5C8C')}
    {shape('M-18 -90H18L0 -22Z', '#FFFFFF', 4) + shape('M-5 -84H5L7 -46L0 -34L-7 -46Z', colours.red, 3)}
    {dot(0, -6, 4, colours.yellow) + dot(0, 12, 4, colours.yellow)}
  </>
);

/**
 * Reaches far to the left on purpose: placed at x 172 in the scene, its edge at -250 lies beyond
 * the side of the stage.
 */
export const desk =
  solid('M-250 30H160V280H-250Z', '#8A93B5', stroke(box(10, 56, 130, 60, 6), 4) + stroke('M56 86H94', 7)) +
  solid('M-250 -50H130L172 14V36H-250Z', '#E4E9F7');

// ---------------------------------------------------------------- home

export const broom =
  limb('M0 -170V60', '#C98A58', 15) +
  solid('M-20 50H20L50 160Q0 174 -50 160Z', '#FFD34E', stroke('M-10 76L-24 164M0 76V168M10 76L24 164', 4, '#C9962E')) +
  limb('M-20 62H20', colours.red, 14);
export const dustCloud = put(effect('dust'), { scale: 0.6 });

/**
 * The washing is painted before the tub, so it seems to stick out of it. The red piece comes last
 * and hangs over the rim.
 */
export const basin = (
  <>
    {thing('shirt', { size: 84, x: -28, y: -30, turn: -24 }) + thing('jeans', { size: 80, x: 30, y: -34, turn: 160 })}
    {solid('M-76 -12H76L60 46H-60Z', colours.blue) + limb('M-76 -12H76', '#8FC4F5', 14)}
    {solid('M8 -22H32V18Q30 34 4 36Q-10 28 8 14Z', colours.red, stroke('M8 -12H32', 5, '#FFF'), 3)}
  </>
);
/**
 * One shirt drawn at the origin, used at full size and again at 0.6 for the pair.
 */
const pinkShirt = shape('M-16 0Q0 10 16 0L42 14L32 32L22 26V64H-22V26L-32 32L-42 14Z', '#FFB3CB', 5);
export const pinkWashing =
  put(pinkShirt, { x: -46, y: 6, turn: 4 }) +
  put(pinkShirt, { x: 40, y: 8, scale: 0.6, turn: -6 }) +
  shape('M72 2H88V36Q84 48 66 46Q60 38 72 32Z', colours.red, 4);

/**
 * The rim is at y -20 and the foot at 24, so a bowl is 44 high. The brown fill starts on the rim
 * and runs down the front.
 */
const bowl = (x: number, y: number, turn: number, colour: string) =>
  put(
    solid(
      'M-50 -20H50Q46 24 0 24T-50 -20Z',
      '#FFFFFF',
      stroke('M-50 -2H50', 7, colour) + fill('M-30 -20h34q0 26 -8 22t-10 -10t-16 -12Z', '#C9702E'),
      5,
    ),
    { x, y, turn },
  );
/**
 * Written from the top of the pile down, so each bowl covers the foot of the one above. The steps
 * of 28 to 30 are smaller than a bowl's height of 44, which makes them look nested.
 */
export const bowls =
  bowl(0, -44, 14, colours.green) +
  bowl(-8, -14, -8, colours.red) +
  bowl(4, 14, 6, colours.blue) +
  bowl(-2, 42, -4, colours.orange) +
  bowl(0, 70, 0, colours.green);
/**
 * Cupboard and worktop run on to x 300, past the right side of the stage. The water is part of
 * this picture, but the suds are not: the bowls have to fit in between.
 */
export const sink = (
  <>
    {solid('M-104 30H300V280H-104Z', '#F2B26B', stroke(box(-84, 56, 130, 150, 6), 4))}
    {solid('M-80 -50H300V36H-116V14Z', '#FFF3DC')}
    {limb('M76 -36V-84Q76 -112 54 -106V-92', '#C5CBE0', 14)}
    <ellipse cy="-8" rx="80" ry="28" {...inked('#8FD0F0')} />
  </>
);
export const suds = shape(puff(0, 0, 62, 10, 11), '#FFFFFF', 4);
/**
 * Each entry is x, y and turn for one and the same shard. Without join('') the array would bring
 * commas into the markup.
 */
export const shards = [
  [-96, 0, 20],
  [-44, 22, -40],
  [70, 14, 100],
  [116, -6, 190],
]
  .map(([x, y, turn]) =>
    put(solid('M-22 -12H20L10 0L16 14Q-14 16 -22 -12Z', '#FFFFFF', stroke('M-22 -2H20', 5, colours.blue), 2), { x, y, turn }),
  )
  .join('');

/**
 * One line of writing and one red amount per row, 20 apart. sums(4, -24) puts them at -24, -4, 16
 * and 36, inside the small bill's -54 to 54; sums(11, -236) ends at -36, before the long bill
 * starts to curl.
 */
const sums = (rows: number, top: number) =>
  Array.from(
    { length: rows },
    (_, i) => stroke(`M-28 ${top + i * 20}h30`, 4, '#9AA8CC') + stroke(`M14 ${top + i * 20}h14`, 5, colours.red),
  ).join('');
export const bill =
  solid('M-40 -54L-27 -46L-13 -54L0 -46L13 -54L27 -46L40 -54V54H-40Z', '#FFFDF0', sums(4, -24), 3) +
  thing('coin', { size: 44, x: 30, y: 42 });
/**
 * The paper bends off to the left at the bottom, and the thick limb across its end forms the roll.
 */
export const longBill =
  solid('M-44 -256H44V-30Q44 20 -30 30Q-70 34 -60 70H-146Q-156 10 -84 -6Q-44 -12 -44 -40Z', '#FFFDF0', sums(11, -236), 3) +
  limb('M-140 70H-62', '#FFFDF0', 26);
export const pocket = solid('M-42 -22H42V14Q42 36 20 36H-20Q-42 36 -42 14Z', '#FFE9A0', stroke('M-36 -12H36', 3, '#C9962E'), 3);

/**
 * One arrow drawn twice, the second turned by 180 about the origin, so that the two chase each
 * other round.
 */
export const arrows = [0, 180]
  .map((turn) => put(solid('M-60 -22Q-20 -70 30 -52L36 -74L76 -24L14 -12L20 -30Q-16 -42 -42 -8Z', colours.yellow), { turn }))
  .join('');

// ---------------------------------------------------------------- the living room

export const sofa = piece('sofa', { colour: '#F2A33B', scale: 0.85 });
/**
 * The sideways steps of the zigzag add up to 0, so the cut ends below where it began. side * 400
 * then closes the clip to the left for -1 and to the right for 1. As both halves use the same cut,
 * their torn edges fit together.
 */
export const half = (side: number) =>
  inside(`M0 -400l12 60l-20 50l20 50l-20 50l20 50l-20 50l8 120H${side * 400}V-400Z`, piece('sofa', { colour: '#F2A33B', scale: 0.6 }));
/** Held by its handle. */
export const fryingPan =
  limb('M0 24V-70', '#A8683F', 20) +
  <circle cy="-130" r="68" {...inked('#4A4468')} /> +
  dot(0, -130, 54, '#6A6490') +
  shape(puff(0, -130, 34, 30, 6), '#FFFFFF', 3) +
  dot(3, -133, 14, colours.yellow);

/**
 * The origin lies near the lower end, as the box runs from -96 to 20, so a hand placed there
 * leaves most of it showing.
 */
export const remote = solid(
  box(-20, -96, 40, 116, 10),
  '#D5DAEA',
  dot(0, -78, 8, colours.red) + both(dot(8, -56, 4, '#59627F') + dot(8, -42, 4, '#59627F')),
  3,
);

export const frontDoor = bold(piece('door', { colour: '#D9785A' }), 1.05);
/**
 * Takes the place of the closed door at the same spot. The meadow stops 3 short of the frame at
 * the sides and the bottom to spare the outline, and the open door leaf is added last, hinged on
 * the right edge at 150.
 */
export const sunset =
  shape(box(-150, -570, 300, 570, 4), wash(['#9A7BE0', '#FF9F8A', '#FFE9A8']), 5) +
  dot(-70, -190, 54, '#FFF6D0') +
  fill('M-147 -150Q-60 -200 20 -140T147 -160V-3H-147Z', '#6FB56A') +
  solid('M150 -570L220 -600V40L150 0Z', '#D9785A');
