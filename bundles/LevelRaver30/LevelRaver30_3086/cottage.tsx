/** The cottage from above, across its corner: in the snow, and as a beach. And what is fixed to its two walls. */
import { around, both, box, dot, fill, inside, limb, type Person, person, put, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, curve, dice, discs, halo, times } from 'art/places/brush';
import { painted } from 'art/places/light';
import { child, daughter, grandma, grandpa } from './family';

export const snow = '#F2FAFF';
export const bamboo = '#EDC468';
/**
 * Height gained or lost for each unit sideways. Over a wall's 435 that makes about 122, so with
 * the corner's top at y 300 the outer ends lie near 422. Floor, eaves and planks have this slope
 * written into their own numbers and must be changed along with it.
 */
const slope = 0.28;
/** What hangs on the left wall rises towards the corner, what hangs on the right one falls away from it. */
const onLeft = (art: string) => <g transform={`matrix(1 ${-slope} 0 1 0 0)`}>{art}</g>;
/**
 * Only y is shifted, so uprights stay upright. The result is joined to other art with +, like the
 * strings around it.
 */
const onRight = (art: string) => <g transform={`matrix(1 ${slope} 0 1 0 0)`}>{art}</g>;

// ---------------------------------------------------------------- from the stage's upper left corner

/** Each wall is drawn flat, 435 wide and 360 high, from the top of the corner. */
const walls = (left: string, right: string) =>
  put(onLeft(inside(box(-435, 0, 435, 360, 0), left)) + onRight(inside(box(0, 0, 435, 360, 0), right)), { x: 375, y: 300 });
/**
 * The back corner at 658 and the sides at 780 lie about 2 above the foot of the walls, at 660 and
 * 782. The walls are drawn later and cover that overlap, so no gap shows.
 */
const floor = 'M375 658L810 780V1200L375 1330L-60 1200V780Z';

/**
 * Three tiers, each 42 higher than the one before and smaller, at 1, 0.8 and 0.6. The lowest comes
 * first, so that the upper ones overlap it.
 */
const fir = (x: number, y: number, scale: number) =>
  put(
    times(3, (i) =>
      put(fill('M0 -70L50 10H-50Z', '#1C5870') + fill('M0 -72L32 -20L12 -28L0 -14L-14 -28L-32 -20Z', '#D8F4F8'), {
        y: -i * 42,
        scale: 1 - i * 0.2,
      }),
    ),
    { x, y, scale },
  );
/**
 * The halos are 10 apart, from x -175 to 915. Adding y within the sine gives the two bands
 * different waves as well as different heights.
 */
const aurora = (y: number, colour: string) =>
  times(110, (i) => halo(i * 10 - 175, y + Math.sin(i / 9 + y) * 50, 26, colour, 0.16, 90 + Math.sin(i * 1.7) * 24));

/**
 * Painted from back to front: sky, northern lights, stars, the snowy ground and last the firs. The
 * ground has to follow the stars, since they are strewn down to y 260 and its edge rises to about
 * there. It reaches well past the floor on both sides.
 */
export const snowfield = painted('day', 'outdoors', () => {
  const roll = dice(6);
  return (
    <>
      {band(-200, 620, wash(['#0A1440', '#14386C', '#248C94']))}
      {aurora(170, '#58FFB0') + aurora(-20, '#B880FF')}
      {times(50, () => dot(roll(-175, 925), roll(-200, 260), roll(1.5, 3), '#FFFFFF'))}
      {fill('M-175 300Q0 240 200 280T560 266T925 290V1534H-175Z', wash(['#A8E0EC', ['#D4ECFC', 0.2], '#B4C8F0']))}
      {fir(40, 330, 0.9) +
        fir(130, 296, 0.6) +
        fir(-110, 380, 1.2) +
        fir(690, 322, 0.8) +
        fir(850, 400, 1.3) +
        fir(-130, 900, 1) +
        fir(885, 980, 0.9)}
    </>
  );
});

/**
 * Eight logs of 45 make up the wall's 360 exactly. Multiplying by 137 and taking the remainder
 * scatters the grain without chance: it starts at 20, 157, 294, 131 and so on. The furthest
 * possible start is 319, so a line of 90 stays within the 435.
 */
const logs = (x: number, colour: string) =>
  times(
    8,
    (i) =>
      fill(box(x, i * 45, 435, 45, 0), wash([colour, [colour, 0.5], '#2C2048'])) +
      stroke(`M${x + ((i * 137) % 300) + 20} ${i * 45 + 16}h90`, 3, '#2C204850'),
  );
/**
 * The place is given on the flat wall, before it is slanted. On the left wall, -70, 270 lands on
 * the stage at x 375 - 70 = 305 and y 300 + 270 + 20 = 590.
 */
const chink = (x: number, y: number) => put(fill('M-44 0Q-10 -14 20 -6L50 0Q20 8 14 26L6 8L-8 34L-16 8Z', '#DDF2FF'), { x, y });
/**
 * The floor's lines climb 244 over 870, which is the slope of the walls again. The log ends come
 * last, because they cover the seam where the two walls meet; they are 45 apart like the logs.
 */
export const logRoom = painted('day', 'indoors', () => (
  <>
    {inside(
      floor,
      band(650, 700, wash(['#3C3860', '#7870A0'])),
      stroke(
        times(16, (i) => `M-60 ${i * 56 + 780}l870 -244`),
        4,
        '#28204870',
      ),
      brushwork(-60, 700, 870, 600, ['#C8D8FF'], { turn: -0.27, thick: 8 }),
      fill(
        `M-60 760Q40 740 120 730Q250 730 230 770Q150 790 90 830Q20 850 -60 920ZM810 780V1100Q730 1060 740 980Q700 900 640 850Q560 760 480 700Z`,
        '#B4C8F0',
        0.6,
      ),
    )}
    {walls(
      logs(-435, '#80648C') + chink(-70, 270) + chink(-380, 90) + chink(-220, 45),
      logs(0, '#644C78') + chink(330, 135) + chink(60, 45) + chink(390, 270),
    )}
    {times(8, (i) => dot(375, 324 + i * 45, 19, '#A08498') + dot(375, 324 + i * 45, 9, '#80648C'))}
  </>
));

/**
 * The x given is the wall's left edge, -435 or 0. The sea starts at 200 while the sky goes on to
 * 220, so no seam shows. Nine waves of 48 take up 432 of the 435.
 */
const seaView = (x: number) =>
  fill(box(x, 0, 435, 220, 0), wash(['#FF8C78', '#FFE08C'])) +
  fill(box(x, 200, 435, 160, 0), wash(['#14A8D0', '#68ECD8'])) +
  times(9, (i) => stroke(`M${x + i * 48} ${232 + (i % 3) * 34}q12 -12 24 0t24 0`, 4, '#FFFFFFB0'));
/**
 * The root is at 0, 0 and the crown at 20, -350, where the trunk ends. The seven numbers in the
 * list set the rings along the trunk's bend, so the list must be as long as the count given to
 * times.
 */
const palm =
  limb('M0 0Q-24 -190 20 -350', '#C88C50', 26) +
  stroke(
    times(7, (i) => `M${[-13, -16, -17, -16, -13, -8, -1][i]} ${-40 - i * 40}h16`),
    4,
    '#8C5830',
  ) +
  put(
    [-160, -115, -65, -20, 25, 160]
      .map((turn) => put(solid('M0 0Q50 -56 130 4L100 -2L96 12L70 2L62 16L40 4Z', '#3CC060', '', 5), { turn }))
      .join('') +
      shape(
        discs([
          [-14, 12, 14],
          [14, 14, 14],
        ]),
        '#8C5830',
        4,
      ),
    { x: 20, y: -350 },
  );
/**
 * The white curve is laid down first and the water over it, with its edge 14 to 22 higher. What
 * remains uncovered is the strip of foam. Both run up to y 600, and the walls, drawn afterwards,
 * hide the part above the floor.
 */
export const beachRoom = painted('day', 'indoors', () => {
  const roll = dice(3);
  return (
    <>
      {inside(
        floor,
        band(650, 700, wash(['#FFD888', '#FFECB8'])),
        times(90, () => dot(roll(-60, 810), roll(760, 1320), roll(2, 4), '#E0A85880')),
        fill(
          `${curve([
            [-60, 850],
            [90, 800],
            [220, 790],
            [375, 750],
            [520, 790],
            [680, 810],
            [810, 860],
          ])}V600H-60Z`,
          '#FFFFFF',
        ),
        fill(
          `${curve([
            [-60, 830],
            [90, 786],
            [220, 768],
            [375, 736],
            [520, 770],
            [680, 796],
            [810, 838],
          ])}V600H-60Z`,
          '#68ECD8',
        ),
      )}
      {walls(seaView(-435), seaView(0) + fill(box(0, 0, 435, 360, 0), '#5A2A55', 0.08))}
      {put(thing('crab', { size: 56 }), { x: 566, y: 1110 }) + thing('shell', { size: 44, x: 70, y: 1130 })}
    </>
  );
});
/**
 * Both trees stand 401 from the corner's x of 375, and the second is flipped, so they mirror each
 * other.
 */
export const palms = put(palm, { x: -26, y: 790, scale: 1.12 }) + put(palm, { x: 776, y: 790, scale: 1.12, flip: true });

/** The snow lies level with the tops of the walls. */
const lumps = (from: readonly [number, number], to: readonly [number, number], size: number) =>
  Array.from({ length: 13 }, (_, i): [number, number, number] => [
    from[0] + ((to[0] - from[0]) * i) / 12,
    from[1] + ((to[1] - from[1]) * i) / 12,
    size + ((i * 7) % 4) * 3,
  ]);
/**
 * The same discs are drawn twice: first in blue and 7 lower, then in white, which leaves a shaded
 * rim below the snow.
 */
const bank = (spots: [number, number, number][]) => put(fill(discs(spots), '#8CA8DC'), { y: 7 }) + fill(discs(spots), snow);
/**
 * Each run is thirteen discs spaced evenly between two points. Their radii repeat every four, here
 * 22, 31, 28 and 25, so the edge looks uneven but stays the same. Neighbouring runs share the
 * point at 375, 288, which leaves no gap at the corner.
 */
export const eaves = bank([
  ...lumps([-70, 412], [375, 288], 22),
  ...lumps([375, 288], [820, 412], 22),
  ...[-84, 834].flatMap((x) => lumps([x, 430], [x, 1200], 38)),
]);
/**
 * The discs follow the floor's front edge, down to its corner at 375, 1330, and hide the straight
 * edge of the fill beneath them.
 */
export const nearBank =
  fill('M-175 1170L-70 1200L375 1326L820 1200L925 1170V1534H-175Z', wash([snow, '#C4D8F8'])) +
  fill(discs([...lumps([-70, 1206], [375, 1330], 26), ...lumps([375, 1330], [820, 1206], 26)]), snow);

/**
 * Worked out once, when the module loads, and spread around 0, 0, so each use shows the same 34
 * flakes.
 */
export const flakes = (() => {
  const roll = dice(9);
  return times(34, () => dot(roll(-420, 420), roll(-200, 330), roll(4, 8), '#FFFFFFE0'));
})();
export const gust = stroke('M0 0q40 -16 80 4t50 -8q0 -20 -18 -16M-6 24q40 -4 70 20t44 10M4 50q20 2 36 18', 6, '#E0F6FF');

// ---------------------------------------------------------------- the door stands on 0, 0

const opening = box(-76, -290, 152, 290, 2);
/**
 * Runs 4 past the opening on either side and 10 below it, so that no dark line is left at the rim.
 */
const drifted = fill('M-80 -150Q-20 -190 80 -140V10H-80Z', '#C4DCF8');
/**
 * The frame is an open line up, across and down again, so nothing is drawn along the threshold.
 */
export const doorway = onLeft(solid(opening, '#1C3C70', drifted, 0) + limb('M-76 0V-290H76V0', '#786070', 14));
/** Its hinges are at 0, 0. */
export const brokenDoor = onLeft(
  solid('M4 -10V-276H46V-4Z', '#B09078') +
    solid('M52 -14V-270H92V-196L80 -180L92 -160V-20Z', '#9C7C6C') +
    solid('M100 -16V-190L112 -216L122 -200L138 -240V-30Z', '#B8987C') +
    limb('M8 -230L86 -224M8 -70L132 -84', '#7C6058', 18) +
    shape(discs([[120, -134, 9]]), '#C3CADB', 4),
);
/**
 * Much longer on the left, so the bamboo door has room to slide that way. Moved by its full width
 * of 156, its left wheel goes from -46 to -202, still on a rail that starts at -226.
 */
export const rail = onLeft(limb('M-226 -302H86', '#8894A8', 12));
/**
 * Six canes of 26 make 156, which is 2 more than the opening on either side, so the closed door
 * covers it.
 */
export const bambooDoor = onLeft(
  times(6, (i) =>
    solid(
      box(i * 26 - 78, -288, 26, 288, 9),
      i % 2 ? bamboo : '#F8DC88',
      stroke(`M${i * 26 - 78} ${-230 + (i % 3) * 16}h26m0 130h-26`, 3, '#B08438'),
      4,
    ),
  ) +
    both(stroke('M46 -284V-302', 8) + shape(discs([[46, -304, 12]]), '#FFFFFF', 5)) +
    shape('M-52 -150L-14 -184V-164H48V-136H-14V-116Z', '#FF6C5C', 5),
);

// ---------------------------------------------------------------- window and photos, around their middles

const glass = box(-74, -62, 148, 124, 4);
/**
 * The snow on the sill is drawn after the frame, because it lies over the lower bar.
 */
export const brokenWindow = onRight(
  solid(glass, '#1C3C70', fill('M-80 10Q0 -24 80 16V70H-80Z', snow), 0) +
    limb(glass, '#786070', 13) +
    shape('M-70 54Q0 34 76 54Q84 74 62 76l-8 28l-10 -26H-6l-8 20l-8 -20H-60Q-82 72 -70 54Z', snow, 4),
);
/** It hangs by its hinge at 0, 0 and reaches to the right. */
const shutter = solid('M0 -58L48 -48V30L36 22L30 52L0 58Z', '#B09078', stroke('M0 -26L48 -20M0 6H48', 3), 5);
export const leftShutter = onRight(put(shutter, { turn: 5 }));
/**
 * Flipped, it reaches to the left of its hinge instead, and it hangs more askew than the other, at
 * 14 against 5.
 */
export const rightShutter = onRight(put(shutter, { flip: true, turn: 14 }));
/**
 * Uses the same glass as the broken window, so it fits the same place. The awning follows the
 * frame and covers its upper bar at y -62.
 */
export const newWindow = onRight(
  solid(
    glass,
    '#58C8F8',
    fill('M-80 26H80V70H-80Z', '#1488D0') + thing('sailboat', { size: 74, y: 12 }) + fill('M-74 20L0 -62H26L-74 48Z', '#FFFFFF', 0.25),
    0,
  ) +
    limb(glass, bamboo, 15) +
    solid('M-78 -84H78L94 -44H-94Z', '#FFFFFF', stroke('M-60 -90L-72 -40M0 -90V-40M60 -90L72 -40', 28, '#FF6C5C'), 4) +
    thing('hibiscus', { size: 46, x: -66, y: 60 }),
);

/**
 * The mood is set after the person is spread, so it overrides a face the person may bring along.
 */
const face = (who: Person, x: number, y: number, mood: Person['face']) => person({ ...who, face: mood, crop: 'bust', scale: 0.17, x, y });
const picture = box(-52, -52, 104, 104, 3);
/**
 * Leaves the place at the lower right free. The old photo has a dashed outline there and the new
 * one the daughter, at 24, 58. The child comes last of the three and so stands in front.
 */
const portrait = (mood: Person['face']) => face(grandpa, -28, 10, mood) + face(grandma, 28, 10, mood) + face(child, -24, 56, mood);
/** Somebody is missing from it. */
export const oldPhoto = onLeft(
  put(
    stroke('M-30 -52L0 -74L30 -52', 3) +
      solid(
        picture,
        '#E0D0B0',
        portrait('neutral') +
        <path d="M6 56Q6 40 16 38A15 16 0 1 1 34 38Q44 40 44 56" fill="#FFFFFF" stroke="#786070" stroke-width="3" stroke-dasharray="6 4" />,
        0,
      ) +
      limb(picture, '#9C7C6C', 10),
    { turn: 8 },
  ),
);
/**
 * Hangs straight, while the old one is turned by 8. The flower is added after the frame, since it
 * sits on its corner.
 */
export const newPhoto = onLeft(
  solid(picture, '#A8ECF8', portrait('laughing') + face(daughter, 24, 58, 'laughing'), 0) +
    limb(picture, '#FFFFFF', 10) +
    put(around(5, shape(discs([[0, -10, 8]]), '#FF6C9C', 3)) + dot(0, 0, 6, '#FFD34E'), { x: -50, y: -52 }),
);
