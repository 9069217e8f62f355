/** What is handled in the kitchen and on the building site. */
import {
  animal,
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
} from 'art';

/**
 * Also a switch: the wok compares its colour with this very value to pick the inside.
 */
const gold = '#FFC93E';
const poison = '#4FDB4A';

// ---------------------------------------------------------------- the rice

const grains = (isSpoilt: boolean) =>
  stroke('M-30 -10l7 -3M-6 -26l7 2M18 -12l6 4M-10 -4l7 1M34 -2l6 -3', 3, '#CDBFA8') +
  (isSpoilt
    ? [
        [-20, -20],
        [8, -12],
        [26, -22],
        [-36, 0],
        [14, 2],
      ]
        .map(([x, y]) => <circle cx={x} cy={y} r="5.5" {...inked(poison, 2.5)} />)
        .join('')
    : '');
/**
 * Spoilt unless told otherwise, so a caller who wants plain rice has to pass false. The heap is
 * about 108 wide, with its middle near 0, 0, and the specks are laid on top of the grains.
 */
const heap = (colour: string, isSpoilt = true) =>
  solid('M-54 8Q-52 -18 -28 -28Q0 -50 28 -28Q52 -18 54 8Q0 22 -54 8Z', colour, grains(isSpoilt), 5);
/**
 * White but still with the specks, as the default applies.
 */
export const rawRice = heap('#FFFFFF');
/**
 * Frying changes the colour only; the specks stay, so the rice can still be recognised as the
 * same.
 */
export const friedRice = effect('smell', { scale: 0.4, y: -64 }) + heap('#FFE08A');
/**
 * One flag sets both colour and specks: true gives the yellow of the fried rice, false plain white
 * rice. The heap comes first so that the front of the bowl covers its lower half.
 */
export const bowl = (isSpoilt: boolean) =>
  put(heap(isSpoilt ? '#FFE08A' : '#FFFFFF', isSpoilt), { scale: 0.84, y: -8 }) +
  solid('M-52 -6H52Q50 30 22 36V44H-22V36Q-50 30 -52 -6Z', '#F4FAFF', stroke('M-52 12q13 -10 26 0t26 0t26 0t26 0', 6, colours.blue), 5);

/**
 * Drawn around 0, 0 and small, so that the box can scale and place it on its label.
 */
const skull = shape('M-18 4C-30 -28 30 -28 18 4L11 7V16H-11V7Z', '#FFFFFF', 4) + both(dot(8, -4, 5)) + stroke('M-4 10V16M4 10V16', 2.5);
/**
 * Stands on y 0 with its mouth at -190. The dark ellipse comes first as the inside, and the rim is
 * drawn after the body to cover its upper edge. Whatever is to lie in the mouth must be added
 * after the jar.
 */
const jar = (
  <>
    <ellipse cy="-190" rx="92" ry="22" {...inked('#4A2A2A')} />
    {solid(
      'M-88 -180C-132 -130 -118 -40 -72 0H72C118 -40 132 -130 88 -180Q0 -152 -88 -180Z',
      '#8A4A38',
      stroke('M-120 -122Q0 -84 120 -122', 12, '#C9845A') + stroke('M-84 -96Q-84 -60 -62 -32', 8, '#B9785E'),
      14,
    )}
    {limb('M-92 -186Q0 -152 92 -186', '#A8603F', 20)}
    {put(shape('M0 -40L40 0L0 40L-40 0Z', colours.red, 5) + thing('riceSheaf', { size: 48 }), { y: -62 })}
  </>
);
/**
 * Centred on 0, 0 so that it can be tilted where it stands; both jars place it before the jar
 * itself, so its lower end vanishes behind the rim.
 */
const poisonBox =
  solid(
    box(-40, -54, 80, 108, 6),
    colours.yellow,
    fill('M-40 32H40V54H-40Z', '#3B1B20') + dot(0, -10, 32, '#3B1B20') + put(skull, { y: -8, scale: 1.15 }),
  ) + shape('M-40 -54L-52 -76L-6 -70L0 -54Z', '#FFE9A0', 5);
/** The box has fallen in, and a mouse has had a taste. */
export const spoiltJar = (
  <>
    {put(poisonBox, { x: -62, y: -244, turn: -24 })}
    {jar}
    {bold(rawRice, { scale: 1.5, y: -192 })}
    {effect('smell', { scale: 0.5, x: 44, y: -262 })}
  </>
);
export const taster = animal('mouse', { pose: 'back', face: 'dizzy', scale: 0.8 }) + effect('stars', { scale: 0.45, y: -84, x: 16 });
/**
 * Has no rice of its own, because that is dragged away on its own in the scene. At 0.6 the mouth
 * lies 114 above the foot: with the jar at y 822 that is 708, and the scene puts the rice at 706.
 */
export const smallJar = shadow(74) + put(poisonBox, { x: -34, y: -140, turn: -16, scale: 0.6 }) + bold(jar, 0.6);

// ---------------------------------------------------------------- the kitchen

export const stove = (
  <>
    {shadow(100)}
    {solid(
      box(-82, -124, 164, 124, 10),
      '#C9694A',
      stroke('M-90 -84H90M-90 -42H90M-40 -124V-84M36 -124V-84M-58 -84V-42M58 -84V-42', 4, '#9C4A3A'),
    )}
    {shape('M-36 0V-40A36 36 0 0 1 36 -40V0Z', '#3A2030')}
    {thing('fire', { size: 60, y: -32 })}
    {solid(box(-90, -138, 180, 24, 8), '#EAD2B0')}
  </>
);
/**
 * The opening is an ellipse at -38, level with the upper edge of the body and as wide, 80 to
 * either side. The handles come first and so are tucked in behind.
 */
const wok = (colour: string) =>
  both(stroke('M70 -30q26 -8 18 -24q-12 -8 -26 12', 7)) +
  solid('M-80 -38H80Q66 6 0 6T-80 -38Z', colour) +
  <ellipse cy="-38" rx="80" ry="13" {...inked(colour === gold ? '#FFEFA8' : '#35304A')} />;
/**
 * The same wok with a patch, so old and new match in outline and can be swapped on one spot.
 */
export const oldWok = wok('#5E5878') + put(shape(box(-13, -9, 26, 18, 3), '#B9A58E', 3), { x: -26, y: -12, turn: 14 });
export const goldWok = wok(gold) + effect('sparkles', { scale: 0.6, y: -84 });
export const spatula =
  limb('M-14 50L8 -20', '#B9784A', 15) +
  solid('M-14 -22L-8 -78L54 -60L28 -10Z', '#C3CADB', stroke('M4 -62L-1 -34M20 -58L11 -30M35 -53L23 -27', 4, '#6A6384'), 4);

/**
 * The brick under one leg is part of the picture and goes when the table is swapped.
 */
export const oldTable = shadow(100) + piece('table', { scale: 0.5, colour: '#A8764E' }) + solid(box(56, -22, 46, 24, 3), '#C9694A');
/**
 * The hem is four scallops of 54 each, which lead from x 108 back to -108 and so keep the cloth
 * even on both sides. Its top is 100 above the foot: at y 768 in the scene that is 668, just
 * behind the plate at 672. Another height would leave the plates floating.
 */
export const grandTable =
  shadow(104) +
  both(limb('M70 -60Q92 -20 74 -6', gold, 18)) +
  solid('M-100 -100H100L108 -40q-27 22 -54 0q-27 22 -54 0q-27 22 -54 0q-27 22 -54 0Z', '#19A7A0', stroke('M-110 -80H110', 6, gold));
export const emptyPlate = <ellipse rx="44" ry="10" {...inked('#F4FAFF', 5)} />;
/**
 * Drawn around the middle of the platter, like the empty plate, as both are placed at the same
 * height on the table.
 */
export const feast =
  <ellipse rx="66" ry="13" {...inked(gold, 5)} /> +
  thing('lobster', { size: 92, y: -22, turn: -80 }) +
  thing('cupcake', { size: 56, x: 76, y: -20 });
/** Hangs on whatever Gran would like to have better. */
export const wishMark = (turn = 0) =>
  put(shape('M-8 26L0 48L12 26Z', '#FFFFFF', 5), { turn }) +
  shape(puff(0, 0, 36, 26, 8), '#FFFFFF', 5) +
  piece('bankNote', { scale: 0.34, y: 14 });

// ---------------------------------------------------------------- paper

export const plane = (
  <>
    {solid('M-150 -20L-206 -120H-160L-84 -40Z', colours.red)}
    {solid(
      'M-200 -36Q-100 -56 130 -56Q214 -50 226 10Q220 48 140 50H-70Q-160 40 -200 -36Z',
      '#FFFFFF',
      fill('M-220 18H240V32H-220Z', '#19A7A0'),
    )}
    {shape('M160 -42Q196 -34 208 -10H160Z', '#8FD8FF', 5)}
    {[-96, -54, 112].map((x) => (
      <circle cx={x} cy="-14" r="13" {...inked('#8FD8FF', 5)} />
    ))}
    {solid('M-30 22H66L-40 116H-92Z', colours.red)}
  </>
);
/**
 * The brim is drawn second, because it has to hide the open lower edge of the shell.
 */
export const hardHat =
  solid('M-50 18C-54 -56 54 -56 50 18Z', colours.yellow, stroke('M-12 -40V4M12 -40V4', 4, '#D99A2B')) +
  solid(box(-64, 14, 128, 18, 9), colours.yellow);
/** Builders wanted, flight included; the strips below are for tearing off. */
export const flyer = (
  <>
    {solid(
      'M-58 -78H58V80H36V56H14V80H-10V78H-34V82H-58Z',
      '#FFFDF2',
      fill('M-58 -78H58V-4H-58Z', '#6CC3F5') + stroke('M-34 54V80M-10 54V80M-58 54H58', 3),
      4,
    )}
    {bold(plane, { scale: 0.22, y: -40, turn: -14 })}
    {bold(hardHat, { scale: 0.42, x: -24, y: 28 })}
    {thing('moneyBag', { size: 46, x: 28, y: 24 })}
    <circle cy="-78" r="8" {...inked(colours.red, 4)} />
  </>
);
/**
 * The sheets end just above 0, 0 and turn about that point, so they spread like a hand of cards;
 * the 50 then brings the fan back to the middle. A turn of 0 counts as false, which gives the
 * middle sheet its yellow and the outer two their pink. The join is needed because a picture is
 * one string, not a list.
 */
export const leaflets = [-20, 0, 20]
  .map((turn) =>
    put(
      solid(
        box(-34, -96, 68, 92, 4),
        turn ? '#FFC2D6' : '#FFF3A8',
        thing('pizza', { size: 44, y: -62 }) + stroke('M-20 -30H20M-20 -18H8', 4),
        3,
      ),
      { turn, y: 50 },
    ),
  )
  .join('');
/**
 * Two notes turned against each other, so that it reads as a small bundle even when it is dragged.
 */
export const wage = piece('bankNote', { scale: 0.62, y: 30, turn: -10 }) + piece('bankNote', { scale: 0.62, y: 22, x: 4, turn: 7 });
/**
 * From back to front: sheet, cap, envelope, seal. The envelope has to follow the first two so that
 * they seem to stick out of it.
 */
export const admission = (
  <>
    {solid(box(-52, -66, 104, 100, 5), '#FFFDF2', '', 3)}
    {thing('graduationCap', { size: 70, y: -32 })}
    {solid('M-64 -12L0 20L64 -12V56H-64Z', '#E0384A')}
    <circle cy="22" r="13" {...inked(gold, 4)} />
  </>
);
/**
 * The gold frame is passed as the inside of the sheet and so lies under the briefcase, the writing
 * and the rosette.
 */
export const offer =
  solid(box(-52, -64, 104, 128, 8), '#FFFDF2', <path d={box(-43, -55, 86, 110, 4)} fill="none" stroke={gold} stroke-width="6" />, 3) +
  thing('briefcase', { size: 58, y: -20 }) +
  stroke('M-28 22H8M-28 38q8 -12 12 0t14 -2', 4) +
  thing('rosette', { size: 46, x: 36, y: 44 });
/** Its grip at 0, 0. */
export const megaphone =
  limb('M0 20V-30', '#5E5878', 24) +
  solid('M-40 -56L10 -62L110 -112V22L10 -28L-40 -34Z', '#FFFFFF', stroke('M4 -80V0', 16, colours.red)) +
  <ellipse cx="110" cy="-45" rx="20" ry="68" {...inked(colours.red)} />;
export const plans = limb('M-26 50L26 -60', '#5B93DD', 32) + <circle cx="26" cy="-60" r="11" {...inked('#EAF4FF', 4)} />;

// ---------------------------------------------------------------- the site

export const bundle =
  shape('M0 10L-26 -12L-4 -8L22 -14Z', colours.red) +
  solid('M0 6C-70 30 -56 92 0 92S70 30 0 6Z', colours.red, dot(-18, 50, 7, '#FFF') + dot(16, 40, 7, '#FFF') + dot(8, 72, 7, '#FFF'));
export const workClothes = thing('safetyVest', { size: 124 });
export const deliveryBag =
  stroke('M-24 -46Q0 -76 24 -46', 8) +
  solid(box(-52, -48, 104, 100, 12), '#2FB08A', stroke('M-52 -26H52', 5)) +
  dot(0, 14, 29, '#FFFFFF') +
  thing('noodles', { size: 46, y: 13 });
/**
 * Bricks are 56 wide, three below from -84 to 84 and two above from -56 to 56, so the upper joint
 * sits over the middle of a lower brick. The lower row ends at y 0, where the shadow lies.
 */
export const bricks =
  shadow(96) +
  [
    [-84, -26],
    [-28, -26],
    [28, -26],
    [-56, -52],
    [0, -52],
  ]
    .map(([x, y]) => solid(box(x, y, 56, 26, 4), '#D9694A', '', 4))
    .join('');

/**
 * The origin is the foot of the door, not the middle of the hut. From there the wall reaches 104
 * to the left but 296 to the right: with the door at x 640 it ends at 936, beyond the edge of the
 * stage at 925. No groove runs between -80 and 84, which keeps the place of the door free.
 */
export const hut = (
  <>
    {solid(
      box(-104, -262, 400, 262, 6),
      '#3F8FD8',
      stroke([-80, 84, 114, 144, 174, 204, 234, 264].map((x) => `M${x} -262V0`).join(''), 5, '#2F6FB4'),
    )}
    {solid(box(-118, -282, 420, 28, 8), '#F4FAFF')}
    {solid(box(-74, -4, 148, 18, 4), '#B9B2C6')}
  </>
);
/**
 * The frame is the same box as in the open door, so the two can be swapped on one spot. The knob
 * is on the left, which puts the hinge on the right.
 */
export const doorShut =
  solid(box(-56, -226, 112, 222, 6), '#FFF3DC', shape(box(-32, -200, 64, 60, 6), '#A6DBFA', 5)) +
  <circle cx="-38" cy="-104" r="8" {...inked(gold, 4)} />;
/**
 * The lit doorway fills the old frame, and the leaf swings out from its right edge at x 56 to 92.
 */
export const doorAjar =
  shape(box(-56, -226, 112, 222, 6), '#FFE9A0') + fill('M-52 -46H52V-8H-52Z', '#F2C66A') + solid('M56 -226L92 -240V12L56 -4Z', '#FFF3DC');

/** One storey of the tower, which grows as she does. */
export const storey =
  solid(box(-84, -62, 168, 62, 2), '#C9C2D6', [-68, -20, 28].map((x) => shape(box(x, -46, 40, 34, 3), '#6A6384', 4)).join(''), 5) +
  stroke('M-74 -62v-14M-26 -62v-14M26 -62v-14M74 -62v-14', 4);
/**
 * The lines across are 62 apart, the height of one storey, so at 248 the walls match the ground
 * floor with its three floors, which this replaces. The roof curve peaks at 288, not at its
 * control point of 320; the pole starts at 280 and is drawn first, so its foot is hidden in the
 * roof.
 */
export const tower = (
  <>
    {stroke('M0 -280V-336', 5)}
    {shape('M0 -336L48 -322L0 -306Z', colours.red, 5)}
    {solid(
      'M-90 0V-256Q0 -320 90 -256V0Z',
      '#5ED0D8',
      stroke('M-90 -62H90M-90 -124H90M-90 -186H90M-90 -248H90M-45 -300V0M0 -300V0M45 -300V0', 5, '#F4FFFF') +
        fill('M-90 -110L40 -300H76L-90 -60Z', '#FFFFFF', 0.35),
    )}
    {shape('M-30 0V-34A30 26 0 0 1 30 -34V0Z', gold, 5)}
    {thing('ribbon', { size: 84, y: -130 })}
    {effect('sparkles', { scale: 0.6, x: 84, y: -270 })}
  </>
);
/**
 * The rice goes in before the pot, whose upper edge at -102 then hides the bottom of the heap. The
 * false keeps the specks out of it.
 */
export const cooker = (
  <>
    {shadow(76)}
    {bold(heap('#FFFFFF', false), { scale: 1.15, y: -106 })}
    {solid(
      box(-70, -102, 140, 102, 26),
      '#FFC2D6',
      shape(box(-28, -60, 56, 34, 8), '#FFFFFF', 4) + dot(-10, -43, 6, colours.red) + dot(10, -43, 6, colours.green),
    )}
    {effect('hearts', { scale: 0.5, y: -186 })}
  </>
);

/** The mice have read the flyer too. */
export const mouseBoat = (
  <>
    {limb('M62 -40V-214', '#B9784A', 9)}
    {put(flyer, { x: 70, y: -146, turn: 5, scale: 0.8 })}
    {animal('mouse', { pose: 'cheer', face: 'laugh', x: -24, y: -46, scale: 0.9 })}
    {inside('M-120 -90H120V46H-120Z', put(bowl(false), { scale: 1.7 }))}
    {stroke('M-92 50Q-62 36 -31 48T31 48T92 50', 9, '#F4FFFF')}
  </>
);
