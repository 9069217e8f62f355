/** A pink lido in the desert at noon, its pool cut open, and all that lies about it. */
import {
  animal,
  around,
  both,
  box,
  clear,
  colours,
  dot,
  effect,
  fill,
  inside,
  limb,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
  wash,
} from 'art';
import { brushwork, contact, halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * Its foot is at 0, 0, so x and y say where it stands and scaling grows it upwards: at 0.6 the
 * trunk of 190 is 114 high. The result is a string, which is why several can be added up.
 */
const cactus = (x: number, y: number, scale: number) =>
  put(stroke('M0 0V-190M-48 -140V-96Q-48 -70 0 -70M46 -160V-122Q46 -100 0 -100', 32, '#3E9A78') + stroke('M-6 0V-190', 5, '#78C89A'), {
    x,
    y,
    scale,
  });

/**
 * Painted from back to front: sky, glow of the sun, mesas, cacti. The sky runs from x -175 to 925,
 * and the mesas reach down to 600, below the 552 at which the terrace wall begins, so the two
 * scenes overlap without a gap.
 */
export const desert = painted('day', 'outdoors', () => (
  <>
    {fill(box(-175, -200, 1100, 800, 0), wash(['#3F56C8', ['#79A0EC', 0.55], '#FFE2B0']))}
    {halo(640, 300, 260, '#FFF3C0', 0.6)}
    {fill('M-175 600V450L-90 440L-60 400H70L100 470L190 490L220 450H300L340 520L520 500L560 430H700L730 480L925 460V600Z', '#B48ACB')}
    {cactus(-90, 570, 1.2) + cactus(840, 570, 1.1) + cactus(215, 570, 0.6)}
  </>
));

/**
 * Spans x 14 to 736 and y 936 to 1292. The same outline is filled and used as the clip for the
 * tiles, which are drawn beyond its edges. The water further down is 722 wide as well, so centred
 * on x 375 with its bottom at 1292 it fills the basin from side to side.
 */
const basin = box(14, 936, 722, 356, 34);
/**
 * Later layers cover earlier ones: wall, floor, earth, then the pool cut into it, then the tree.
 * The floor's joints start 84 apart and end 110 apart, which makes them fan out: joint 7 runs
 * straight down at x 375, joint 0 leans from -213 to -395. The stones are scattered by remainders
 * instead of chance, so each drawing comes out alike; stone 7 lands at x 111 - 175 = -64 and y
 * 1310 + 203 = 1513.
 */
export const terrace = painted('day', 'outdoors', () => (
  <>
    {fill(box(-175, 560, 1100, 160, 0), wash(['#F7609F', '#D93F8C']))}
    {brushwork(-170, 580, 1080, 110, ['#FF9CC2', '#B02E7C'])}
    {fill(box(-175, 552, 1100, 16, 0), '#FFA3C4')}
    {fill(box(-175, 706, 1100, 230, 0), wash(['#F2B97E', '#FFE3AE']))}
    {times(15, (i) => stroke(`M${i * 84 - 213} 708L${i * 110 - 395} 930`, 3, clear('#C9804E', 0.35)))}
    {stroke('M-175 766H925M-175 840H925', 3, clear('#C9804E', 0.35))}
    {fill(box(-175, 706, 1100, 16, 0), '#8A2A6A', 0.2)}
    {fill(box(-175, 930, 1100, 604, 0), wash(['#E8794A', '#9C3F58']))}
    {times(26, (i) => (
      <ellipse cx={((i * 173) % 1100) - 175} cy={1310 + ((i * 59) % 210)} rx={16 + (i % 4) * 6} ry={10} fill="#F5A070" fill-opacity={0.4} />
    ))}
    {fill(box(-2, 920, 754, 388, 44), '#FFF8EA')}
    {inside(
      basin,
      fill(basin, '#C8F2EE'),
      times(16, (i) => stroke(`M${i * 48 + 14} 930V1300M0 ${936 + i * 48}H750`, 3, '#96D6DA')),
      fill(box(0, 1262, 750, 40, 0), '#6DBBD0'),
    )}
    {slab(-175, 914, 1100, 22, '#FFF8EA')}
    {/* The dead tree, with the hollow root where something might grow. */}
    {contact(70, 770, 90)}
    {fill('M0 774Q36 740 34 640Q30 520 6 430L-6 330H18Q36 420 58 500Q76 580 80 660Q90 736 150 772Q110 780 84 762Q50 784 0 774Z', '#8A5A48')}
    {stroke('M50 560Q70 536 150 538M8 340Q20 280 76 250M20 420Q70 390 96 330M4 350Q-40 320 -70 260', 18, '#8A5A48')}
    {stroke('M70 376Q130 372 168 340M40 278Q34 240 12 214M96 330L92 296M76 250L130 244M-36 312L-100 316', 9, '#8A5A48')}
    {stroke('M56 744Q58 620 36 520M20 440L10 380', 6, '#6A4040')}
    {stroke('M60 628L86 622', 10, '#6A4040')}
    <ellipse cx={122} cy={778} rx={46} ry={12} fill="#7A4E48" />
    {vignette(0.14)}
  </>
));

/** Around the middle of the basin's floor. */
const waves = `M-361 -318${'q22.5 -16 45 0t45 0'.repeat(8)}H361V-34Q361 0 327 0H-327Q-361 0 -361 -34Z`;
/**
 * The floor lies at y 0 and the waves at -318, so squeezed towards that origin to 0.08, the depth
 * shrinks to about 25 and the bottom stays where it is.
 */
export const depths = fill(waves, wash([clear('#25C8E8', 0.7), clear('#1468D8', 0.8)]));
/**
 * The fill is almost clear, so what lies behind it still shows. Bubble places come from remainders
 * and stay between y -299 and -230, below the wave line: bubble 3 is at x 213 - 330 = -117 and y
 * -230 - 41 = -271.
 */
export const water =
  fill(waves, clear('#35C0F0', 0.1)) +
  stroke(`M-359 -318${'q22.5 -16 45 0t45 0'.repeat(8)}`, 7, '#FFFFFF') +
  times(14, (i) => (
    <circle
      cx={((i * i * 97) % 660) - 330}
      cy={-230 - ((i * 37) % 70)}
      r={4 + (i % 3) * 2}
      fill="none"
      stroke="#FFFFFF"
      stroke-width={2.5}
    />
  ));
/** In its drain, on a chain from the pool's wall. */
export const plug =
  shape('M-62 20a56 16 0 1 0 112 0a56 16 0 1 0 -112 0Z', '#D9DEEA', 4) +
  solid('M-46 -6L-40 18Q-6 34 28 18L34 -6Z', '#D8404E', '', 3) +
  shape('M-50 -8a44 14 0 1 0 88 0a44 14 0 1 0 -88 0Z', '#FF7A80', 5) +
  times(7, (i) => shape(oval(10 + i * 9, -36 - i * i * 0.9 - i * 2, 6), '#F4F6FB', 3)) +
  stroke(oval(-6, -26, 15), 12) +
  stroke(oval(-6, -26, 15), 5, colours.yellow);

// ---------------------------------------------------------------- the sky

export const sun =
  shape(star(12, 66, 0.74), colours.orange, 5) +
  solid(oval(0, 0, 42), colours.yellow, dot(-14, -4, 5) + dot(14, -4, 5) + stroke('M-24 -18l16 6M24 -18l-16 6M-14 14Q0 26 16 10', 4), 5);
export const cloud = solid(puff(0, 0, 66, 32, 8), '#FFFFFF');
/**
 * Two rows of three puffs, at y -70 and 70, shifted 14 to the left and to the right so that their
 * edges don't line up. Within a row the x steps go -240, 240, 0, so the middle puff is drawn last,
 * over the gap.
 */
export const fog = times(6, (i) => solid(puff(((i * 2) % 3) * 240 - 240 + (i > 2 ? 14 : -14), i > 2 ? 70 : -70, 128, 82, 9, i), '#FFFFFF'));

const feathers = '#7A4A34';
/**
 * Drawn about its own origin and set 44 higher by both users, the perched eagle and the swooping
 * one, so a change here shows in both.
 */
const eagleHead =
  solid('M-26 10C-36 -40 34 -46 30 -6L28 20L14 12L4 24L-8 12L-22 22Z', '#FFFFFF', '', 4) +
  shape('M20 -18Q54 -18 48 12Q38 0 20 2Z', colours.yellow, 4) +
  dot(9, -12, 5) +
  stroke('M-2 -24L20 -16', 5);
const eagleBody = both(limb('M12 30V52h8', colours.yellow, 7)) + solid('M-24 -34C-50 0 -40 30 -46 62L-14 42Q40 44 28 -34Z', feathers);
export const eagle = eagleBody + shape('M-14 -20Q16 0 -34 44Q-40 0 -14 -20Z', '#5C362C', 4) + put(eagleHead, { y: -44 });
/**
 * Stretches to the right from the shoulder near 0, 0. The puppet flips the same drawing for the
 * left side.
 */
const wing = solid('M10 -16Q60 -76 128 -54L108 -38L122 -24L98 -16L104 2L76 2L74 18L14 16Z', feathers);
/**
 * Every track ends on the value it began with, so the beat of 0.36 seconds can repeat without a
 * jerk.
 */
export const swooping = puppet({
  parts: {
    body: {},
    left: { art: wing, flip: true, on: 'body' },
    right: { art: wing, on: 'body' },
    trunk: { art: eagleBody + put(eagleHead, { y: -44 }), on: 'body' },
  },
  animations: {
    animation: {
      duration: 0.36,
      parts: { body: { y: [0, 30, 0], turn: [0, 16, 0] }, left: { turn: [24, -30, 24] }, right: { turn: [-30, 24, -30] } },
    },
  },
});

// ---------------------------------------------------------------- the parasol; it stands on 0, 0

export const pole = limb('M0 0V-470', '#FFF3DC', 11) + solid('M-34 4Q-30 -24 0 -24T34 4Z', '#8A86A8', '', 4);
/**
 * Three white wedges from one tip down to low. With half 170 they cover -204 to -122, -41 to 41
 * and 122 to 204, so the outer ones reach past the canopy's own edge at 160.
 */
const stripes = (top: number, half: number, low: number) =>
  [-0.8, 0, 0.8].map((at) => fill(`M0 ${top}L${(at - 0.2) * half * 1.2} ${low}H${(at + 0.2) * half * 1.2}Z`, '#FFFFFF')).join('');
/**
 * Five scallops of 64 make up the 320 from one edge to the other; a different count or width would
 * leave the hem open or overshooting. The red chevrons point down, the way umbrellaScope has to be
 * slid.
 */
export const canopy =
  shape(oval(0, -58, 9), colours.orange, 4) +
  solid(`M-160 30Q-120 -50 0 -52Q120 -50 160 30${'q-32 26 -64 0'.repeat(5)}Z`, colours.orange, stripes(-70, 170, 56)) +
  stroke('M-14 -14L0 0L14 -14M-14 4L0 18L14 4', 6, '#E8434C');
/**
 * The stripes start at -56, the tip of the cloth, so all three meet there.
 */
export const furled = solid('M0 -56L32 110Q0 128 -32 110Z', colours.orange, stripes(-56, 34, 130), 4) + limb('M-20 60H20', '#E8434C', 7);
/** It swings from the top of the pole, at 0, 0. */
export const snapped = put(
  solid(`M0 -190C110 -150 96 -20 110 130${'q-22 22 -44 0'.repeat(5)}C-96 -20 -110 -150 0 -190Z`, colours.orange, stripes(-260, 120, 160)) +
    shape(oval(0, -196, 11), colours.orange, 4),
  { y: 196 },
);

// ---------------------------------------------------------------- the terrace

export const towel = solid('M-50 -22H66L52 22H-70Z', '#3FC4C0', stroke('M-36 -24L-52 24M50 -24L36 24', 7, '#FFFFFF'), 3);
export const shelf = both(shape('M30 8H50L30 28Z', '#E6C88E', 4)) + solid(box(-68, -2, 136, 12, 5), '#FFF3DC', '', 3);
/**
 * The rim is 56 wide, and the water in cupWater starts at 46, which leaves a white edge around it.
 */
const beaker = 'M-28 -36H28L21 36H-21Z';
export const cup = limb('M24 -18Q52 -14 22 18', '#FFFFFF', 8) + solid(beaker, '#FFFFFF', stroke('M-30 -26H30', 6, colours.red), 4);
/**
 * Kept apart from the cup so that the same cup can be drawn empty or full.
 */
export const cupWater = fill('M-23 -20H23L18 32H-18Z', '#35B4F0') + shape(puff(0, -38, 22, 7, 6), '#9BE0FF', 3);
/**
 * The stream is drawn first and falls on the left, the side to which the cup is tipped.
 */
export const pouring = stroke('M-34 -6Q-56 10 -56 70', 12, '#35B4F0') + put(cup + cupWater, { turn: -70 });
/**
 * The screen is clipped to 42 by 72. Whatever is passed in may be larger, and both pictures below
 * fill 60 by 100 so that no edge shows.
 */
const handset = (screen: string) => solid(box(-28, -46, 56, 92, 10), '#5A4A8A', '', 3) + inside(box(-21, -37, 42, 72, 4), screen);
export const phone = handset(fill(box(-30, -50, 60, 100, 0), '#2A2448') + shape('M-9 -13L13 0L-9 13Z', '#FFFFFF', 0));
export const streaming = handset(
  fill(box(-30, -50, 60, 100, 0), '#FFC9E0') + animal('kitten', { crop: 'head', scale: 0.36, y: 6 }) + dot(-12, -28, 5, colours.red),
);
/**
 * Three times as wide as the small handset, but built separately, with a whole kitten in place of
 * its head.
 */
export const bigPhone =
  solid(box(-84, -130, 168, 260, 24), '#5A4A8A') +
  inside(
    box(-70, -112, 140, 220, 10),
    fill(box(-80, -120, 160, 240, 0), '#FFC9E0'),
    animal('kitten', { pose: 'sit', face: 'happy', y: 92, scale: 1.05 }),
    dot(-48, -90, 10, colours.red),
    thing('heart', { x: 42, y: -82, size: 32 }),
  );

/**
 * The stalk ends at y 0, so it can be scaled from the ground. people.tsx puts this same drawing on
 * the killer's hat.
 */
export const mushroom =
  solid('M-11 0L-8 -26H8L11 0Z', '#FFF3DC', '', 3) +
  solid('M-32 -22C-30 -66 30 -66 32 -22Q0 -14 -32 -22Z', '#9B5BE0', dot(-13, -36, 6, '#D6FF7A') + dot(12, -42, 7, '#D6FF7A'), 4);
/**
 * The dark circle is 11 wider in stroke than the yellow one above it, which leaves an outline of
 * 5.5 inside and outside.
 */
export const ring = (
  <>
    <circle r={38} fill="none" stroke="#3B1B20" stroke-width={37} />
    <circle r={38} fill="none" stroke={colours.yellow} stroke-width={26} />
    {around(6, dot(0, -38, 6, '#F2545B'))}
  </>
);
/**
 * Just the front half, to be laid over a body. The curve sinks to 21 in the middle, so the centre
 * dot sits at 21 and the outer two at 14.
 */
export const floatingRing =
  limb('M-58 -6C-70 30 70 30 58 -6', colours.yellow, 28) + [-40, 0, 40].map((x) => dot(x, x ? 14 : 21, 6, '#F2545B')).join('');
/**
 * Strap, bridge, lenses, in that order: the lenses have to cover the ends of the other two.
 */
export const goggles =
  limb('M-42 0C-60 -40 60 -40 42 0', '#3FC46B', 7) +
  stroke('M-8 2H8', 7) +
  both(shape(box(6, -14, 40, 32, 15), '#3FC46B', 5) + shape(box(13, -8, 26, 20, 10), '#CFF3FF', 3));
export const sunglasses = thing('sunglasses', { size: 96 });
export const lounger =
  limb('M-70 0V-26M70 0V-26', '#FFFFFF', 9) +
  solid(
    'M-92 -46H40L84 -104L102 -92L54 -22H-92Z',
    '#4C7BE0',
    times(6, (i) => stroke(`M${i * 32 - 76} -110v100`, 12, '#FFFFFF')),
    4,
  );
export const chilliPot = solid(puff(0, -66, 34, 26, 7), '#4DA84C') + solid('M-30 -42H30L22 0H-22Z', '#E8794A', '', 4);
export const chilli = thing('chilli', { size: 78 });
export const pistol =
  solid('M14 4H42L52 46H26Z', colours.orange, '', 3) +
  shape(box(-60, -8, 20, 14, 3), colours.orange, 4) +
  solid(box(-46, -16, 96, 30, 12), '#7EDB4A', '', 4) +
  shape(box(-18, -44, 58, 30, 15), '#9BE0FF', 5);
/**
 * Repeats the box of the pistol's tank number for number, so laid on the same origin it covers the
 * pale blue one exactly. If one is moved, the other has to follow.
 */
export const hotTank =
  shape(box(-18, -44, 58, 30, 15), '#F23A3A', 5) + stroke('M40 -32q12 -2 14 -14', 7, '#3E9654') + stroke('M-4 -35H14', 4, '#FFFFFF');
/**
 * Begins at x -60, where the muzzle of the pistol ends, and reaches left to -214.
 */
const jet = (colour: string) =>
  solid('M-60 -2Q-120 -30 -170 -24L-196 -50L-188 -14L-214 0L-184 8L-192 38L-164 10Q-110 -8 -60 2Z', colour, '', 3);
/**
 * The joint at -60, 0 keeps the jet fixed to the muzzle while it pulses. Each skin picks one of
 * the two jets by name; the gun is in neither skin because both share it.
 */
export const squirting = {
  ...puppet({
    parts: { jet: { art: { lan: jet('#9BE0FF'), hong: jet('#FF5A3C') }, joint: [-60, 0] }, gun: { art: pistol } },
    animations: { animation: { duration: 0.24, parts: { jet: { wide: [0.8, 1, 0.8] }, gun: { x: [0, 6, 0] } } } },
  }),
  skins: { lan: { jet: 'jet.lan' }, hong: { jet: 'jet.hong' } },
};

/** One hose hangs into the pool, the other leads off the stage. */
export const hoses =
  limb('M30 -30Q90 -70 260 -20', '#5CC46B', 22) +
  limb('M-30 -20Q-60 0 -20 40T24 110', '#5CC46B', 22) +
  put(solid('M-14 0H14L32 34H-32Z', '#C9D3E0', '', 4), { x: 24, y: 104, turn: 24 });
/**
 * The base is drawn first and the green button last, its lower edge touching the top of the
 * housing at -78.
 */
export const pump =
  solid(box(-52, -14, 104, 16, 5), '#5A5478', '', 3) +
  solid(box(-46, -78, 92, 66, 20), '#E8434C', stroke('M14 -62V-28M28 -62V-28', 5, '#A82A44')) +
  shape(oval(-16, -46, 19), '#FFFFFF', 4) +
  stroke('M-16 -46l9 -10', 4) +
  shape('M-4 -78v-10q18 -16 36 0v10Z', '#5CE07A', 5);
export const splash = effect('splash');
