/** A round cellar with a suspiciously thick door: under its wallpaper it is a bank vault. */
import { around, bold, both, box, clear, colours, dot, fill, inside, limb, piece, puppet, put, shape, solid, stroke, wash } from 'art';
import { brushwork, halo, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { bundle, bundles, fan, gold, note } from './money';

/** The far end, where all lines meet. */
export const hub = { x: 385, y: 590 };

// ---------------------------------------------------------------- ten strips of wall

const polar = (r: number, degrees: number) => {
  // Zero degrees points straight up and angles grow clockwise, as y runs downwards: polar(170, 0)
  // gives 0.0 -170.0, and 90 degrees lies to the right.
  const angle = (degrees * Math.PI) / 180;
  return `${(r * Math.sin(angle)).toFixed(1)} ${(-r * Math.cos(angle)).toFixed(1)}`;
};
/**
 * Walks out along one side, along the outer arc, back in along the other side and home along the
 * inner arc against the first direction, hence sweep 1 and then 0. The large-arc flags are 0, so
 * the span has to stay below 180 degrees.
 */
const sector = (near: number, far: number, from: number, to: number) =>
  `M${polar(near, from)}L${polar(far, from)}A${far} ${far} 0 0 1 ${polar(far, to)}L${polar(near, to)}A${near} ${near} 0 0 0 ${polar(near, from)}Z`;
/**
 * The strips stand 24 degrees apart but are 24.4 wide, which makes neighbours overlap a little and
 * leaves no seam.
 */
const strip = sector(170, 980, -12.2, 12.2);
/**
 * Fifteen radii bound fourteen rows. Each is 1.134 times the one before, from 170 to about 989,
 * just past the strip's end at 980, so rows grow towards the viewer.
 */
const courses = Array.from({ length: 15 }, (_, i) => 170 * 1.134 ** i);
/** In the order in which they come off. */
export const stripTurns = [12, -36, 60, -84, 108, -12, 36, -60, 84, -108];

export const goldStrip = inside(
  strip,
  fill(strip, '#B9741C'),
  times(14, (row) =>
    times(3, (i) => {
      // Bars start at -12, 0 and 12 on even rows and at -18, -6 and 6 on odd ones, staggering the
      // joints like brickwork. The 2 units taken off each side let the darker fill show as gaps.
      const [near, far, from] = [courses[row] + 2, courses[row + 1] - 2, -12 + i * 12 - (row % 2) * 6];
      // Stepping by two in a list of three gives neighbouring bars different colours: row 0 takes
      // entries 0, 2, 1.
      const colour = ['#FFD650', '#FBBF34', '#FFE27A'][(row + i * 2) % 3];
      return (
        fill(sector(near, far, from + 0.4, from + 11.6), colour) + fill(sector(far - 8, far - 3, from + 1.4, from + 8), '#FFF8D0', 0.8)
      );
    }),
  ),
);

const paperStrip = (turn: number) => {
  // Turns run from -108 to 108 in steps of 24 once sorted, so this goes by the place around the
  // wall, not in the list: 12 gives 5 and is pale, 36 gives 6 and is not. Neighbours therefore
  // alternate whatever order they come off in.
  const isPale = Math.abs((turn + 108) / 24) % 2 === 1;
  const diamonds = courses.map((r, i) =>
    put(fill('M0 -9L6 0L0 9L-6 0Z', '#F1F3D4', 0.55), { y: -r, x: (i % 2 ? 0.09 : -0.09) * r, scale: r / 330 }),
  );
  return put(fill(strip, isPale ? '#93B596' : '#74A088') + diamonds.join(''), { turn });
};

export const walls = painted('day', 'indoors', () => (
  <>
    {put(fill(oval(0, 0, 1200), '#74A088') + stripTurns.map(paperStrip).join(''), hub)}
    {[250, 380, 580].map((r) => put(stroke(oval(0, 0, r), r / 22, clear('#335F5C', 0.3)), hub))}
    {halo(hub.x, hub.y, 400, '#24484F', 0.6)}
    {vignette()}
  </>
));

/**
 * The slanting edges lie on lines from the hub, 120 degrees either side of straight up, which is
 * where the outermost strips end. Moving the hub without these points would part the wall from the
 * floor.
 */
const ground = 'M134 735H636L925 902V1534H-175V913Z';
/**
 * The board lines all start at the hub, above the far edge at 735, so that they converge behind
 * the door. The rug is five ellipses painted from the largest to the smallest, each leaving a ring
 * of the one below.
 */
export const floor = painted('day', 'indoors', () => (
  <>
    {put(fill(oval(0, 0, 174), '#4C6A70') + around(20, dot(0, -162, 5, '#A9C2C0')), hub)}
    {inside(
      ground,
      fill(ground, wash(['#5E5678', '#978CA6'])),
      times(13, (i) => stroke(`M${hub.x} ${hub.y}L${hub.x + (i - 6) * 330} 1534`, 3, clear('#3E365C', 0.35))),
      brushwork(-170, 760, 1080, 700, ['#B7ADC2', '#4E466C']),
      ['#C4586A', '#EFC9A0', '#4F8C90', '#EFC9A0', '#C4586A']
        .map((colour, i) => <ellipse cx={378} cy={1170} rx={400 - i * 52} ry={170 - i * 24} fill={colour} />)
        .join(''),
    )}
    {stroke('M-175 913L134 735H636L925 902', 10, '#DCD6BC')}
  </>
));

// ---------------------------------------------------------------- the front door, around the hub

const wheel = around(3, limb('M0 -52V52', '#C9D3E0', 10)) + limb(oval(0, 0, 38), '#C9D3E0', 9) + shape(oval(0, 0, 13), gold, 5);
export const shutDoor =
  solid(
    oval(0, 0, 146),
    '#9A6A48',
    times(6, (i) => stroke(`M${i * 48 - 120} -150V150`, 4, '#74492F')) +
      shape('M60 150L74 96L104 84L112 50L150 40V150Z', '#B5C2D2', 4) +
      dot(122, 64, 5),
  ) + wheel;
/**
 * Bolts are drawn before the door leaf, which hides their outer ends. Their tips run 96, 90, 84,
 * 90, 96, so the middle one reaches farthest, following the leaf's bulge.
 */
export const openDoor = (
  <>
    {shape(oval(0, 0, 146), wash(['#FFF6D0', '#F4CF8A']))}
    {inside(
      oval(0, 0, 143),
      times(7, (i) => fill(box(-150, 110 - i * 36, 300, 12, 0), '#D9A866', 0.55)),
    )}
    {times(5, (i) => limb(`M130 ${i * 46 - 92}H${84 + Math.abs(i - 2) * 6}`, '#E4EAF2', 14))}
    {solid(
      'M128 -140H160C196 -110 196 110 160 140H128C92 110 92 -110 128 -140Z',
      '#A5B3C6',
      stroke('M128 -140C164 -110 164 110 128 140', 4),
    )}
  </>
);

// ---------------------------------------------------------------- the bed on the cupboard; 0, 0 is on the floor

export const cupboard = (
  <>
    {solid(box(-112, -270, 204, 270, 6), '#7A4E38')}
    {shape(box(-94, -246, 168, 226, 4), '#54405A', 5)}
    {/* The monster that kept him out: a pillowcase on a string. */}
    {stroke('M-10 -244V-200', 3, '#D9D0E4')}
    {solid(
      'M-52 -84V-156C-52 -216 32 -216 32 -156V-84l-14 -14l-14 14l-14 -14l-14 14l-14 -14Z',
      '#EDE8F5',
      dot(-26, -160, 8) + dot(6, -164, 11) + stroke('M-28 -130l9 -8l9 8l9 -8l9 8', 4),
    )}
  </>
);
export const slidingDoor = (
  <>
    {solid(box(-84, -110, 168, 220, 4), '#F3E3C0', stroke('M-90 -36H90M-90 38H90M-28 -110V110M28 -110V110', 4, '#C9A878'))}
    {note(-50, 104, 14) + shape(box(52, -30, 18, 60, 9), '#7A4E38', 4)}
    {stroke('M8 -18L-10 0L8 18M32 -18L14 0L32 18', 7, '#C4586A')}
    {both(shape(oval(54, -112, 9), '#C9D3E0', 4))}
  </>
);
export const hoard = put(bundles(2, 2, 2, 2, 2), { y: 104, scale: 1.22 });
export const bedstead = (
  <>
    {limb('M-112 0V-150', '#7A4E38', 18) + limb('M160 0V-64', '#7A4E38', 16) + limb('M92 70L150 6', '#7A4E38', 12)}
    {solid(box(-108, -96, 84, 84, 26), '#FFFFFF')}
  </>
);
export const bedRail = solid(box(-122, -14, 292, 28, 8), '#9A6240', '', 5);
/**
 * The grid is four wide and three high, with colours repeating every three, so each row starts one
 * colour later and diagonals appear: index 5 sits at -50, -68 in the third colour.
 */
export const quilt = (
  <>
    {note(96, -30, -24)}
    {solid(
      'M-96 0C-104 -60 -80 -84 -50 -80H-30V-100H36V-84H78Q100 -84 98 0Z',
      '#5F7FD8',
      times(12, (i) => fill(box((i % 4) * 50 - 100, Math.floor(i / 4) * 36 - 104, 50, 36, 0), ['#5F7FD8', '#FFF3DC', '#F2788A'][i % 3])),
    )}
    {limb('M-84 -4C-92 -50 -78 -74 -60 -80', '#FFFFFF', 18)}
  </>
);

// ---------------------------------------------------------------- lamp and window

export const lamp = (
  <>
    {stroke('M0 -520V-40', 6) + stroke('M30 10V84', 4) + shape(oval(30, 96, 15), colours.yellow, 5)}
    {note(-26, 22, 62)}
    {solid('M-16 -46H16L22 -30Q66 -20 72 22H-72Q-66 -20 -22 -30Z', '#E8705A', stroke('M-80 10H80', 8, '#FFF3DC'))}
  </>
);
const crystal = (x: number, y: number) => put(shape('M0 0L8 14L0 32L-8 14Z', '#CFF3FF', 4), { x, y });
export const chandelier = (
  <>
    {halo(0, 10, 130, '#FFF6C8', 0.9) + limb('M0 -520V30', gold, 8)}
    {both(
      [40, 78]
        .map(
          (x) =>
            limb(`M0 20Q${x} 56 ${x} 0`, gold, 8) +
            shape(box(x - 6, -28, 12, 28, 3), '#FFFFFF', 4) +
            shape(`M${x} -52q14 22 0 22t0 -22Z`, colours.orange, 4) +
            crystal(x * 0.85, 36),
        )
        .join(''),
    )}
    {crystal(0, 40)}
  </>
);

const casing = (within: string) =>
  solid(box(-84, -88, 168, 176, 14), '#FFF3DC') + within + solid(box(-94, 80, 188, 18, 6), '#DCD6BC', '', 4);
/**
 * Both pictures of the window use this pane. It ends at 74, which is where the stack in noView
 * stands.
 */
const glass = box(-68, -72, 136, 146, 6);
/** The view is a poster, and one corner has come unstuck. */
export const view = casing(
  solid(
    glass,
    '#9ADCF5',
    dot(-32, -36, 18, colours.yellow) +
      fill('M-80 80V30Q-30 -6 10 30Q50 4 80 24V80Z', '#6CC06A') +
      stroke('M0 -80V80M-80 0H80', 8, '#FFF3DC'),
    0,
  ) +
    fill('M66 22V72H16Z', '#3A2838') +
    note(50, 58, -40) +
    shape('M68 20L14 74Q30 40 22 24Q44 32 68 20Z', '#FFFFFF', 4),
);
export const noView = casing(
  shape(glass, '#3A2838') +
    put(bundles(2, 2, 1), { y: 74 }) +
    solid(box(-76, -82, 152, 30, 15), '#9ADCF5', fill(box(-80, -64, 160, 8, 0), '#6CC06A'), 4),
);

// ---------------------------------------------------------------- book, toilet, plunger

export const shelf = solid(box(-76, 0, 152, 14, 4), '#9A6240', '', 4) + both(shape('M40 14H58L40 36Z', '#7A4E38', 4));
export const book = (
  <>
    {note(8, -44, 70) + shape(box(-34, -42, 78, 84, 5), '#FFFFFF', 5)}
    {solid(box(-42, -44, 76, 90, 5), '#4C7BE0', fill(box(-44, -50, 12, 100, 0), '#31519E'), 5)}
    {stroke('M-20 -18h18M-11 -27v18M8 -18h16M-18 10l14 14M-4 10l-14 14M8 13h16M8 22h16', 4, '#FFFFFF')}
  </>
);
export const openBook = both(
  shape('M0 -20L70 -32V40L0 46Z', '#4C7BE0', 5) +
    shape('M0 -22Q30 -44 62 -38V32Q30 26 0 42Z', '#FFFFFF', 4) +
    shape(box(12, -18, 38, 36, 3), '#6A5878', 3),
);
export const bookMoney = put(fan, { y: 14 }) + bundle(0, 16);

export const toilet = note(-52, -78, 20) + bold(piece('toilet'), 0.6);
export const plunger =
  limb('M0 -70V24', '#E0B070', 12) + solid('M-36 62Q-36 20 0 18Q36 20 36 62Z', '#E8434C') + shape(box(-41, 56, 82, 13, 6), '#C4303E', 5);
const gush = solid(
  'M-22 0L-30 -40Q-66 -40 -56 -66Q-36 -84 0 -70Q36 -84 56 -66Q66 -40 30 -40L22 0Z',
  '#9BE0FF',
  stroke('M-8 -10V-46M10 -16V-52', 4, '#FFFFFF'),
  4,
);
/**
 * The first animation shrinks water and q to nothing while the plunger pumps; the second lets them
 * appear and shrinks the plunger instead. The level switches to the second when the money comes
 * up, and hides q by its name once that is found, so the names have to match.
 */
export const plunging = puppet({
  parts: {
    bowl: { art: bold(piece('toilet'), 0.6) },
    water: { art: gush, at: [0, -76] },
    q: { art: bundles(2, 1), at: [0, -126] },
    plunger: { art: plunger, at: [0, -140] },
  },
  animations: {
    animation: {
      duration: 0.3,
      parts: {
        plunger: { y: [0, -26, 0] },
        bowl: { tall: [0.94, 1.04, 0.94] },
        water: { wide: [0], tall: [0] },
        q: { wide: [0], tall: [0] },
      },
    },
    animation2: { duration: 0.5, parts: { water: { tall: [1, 1.12, 1] }, q: { y: [0, -10, 0] }, plunger: { wide: [0], tall: [0] } } },
  },
});

/**
 * The seat goes over the legs, whose tops at -80 end under it.
 */
export const stool = both(limb('M44 -80L56 0', '#7A4E38', 14)) + solid(box(-70, -96, 140, 22, 9), '#9A6240', '', 4);
