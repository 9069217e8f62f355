/** The washroom of an aquarium, with the sea painted on its wall, and the door that it is all about. */
import { both, box, clear, colours, dot, fill, inked, inside, limb, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const steel = '#C9D3E6';
const hemp = '#D9A05B';

/**
 * All steps after the first point are relative, so x and y move the whole fish: 42 units of body
 * and 16 of tail.
 */
const sardine = (x: number, y: number) => fill(`M${x} ${y}q20 -18 42 0l16 -11v22l-16 -11q-22 18 -42 0Z`, '#7FE0DC', 0.55);

/**
 * The four tentacles start at x -21, -7, 7 and 21, evenly spread under a bell 60 wide.
 */
const jellyfish = (x: number, y: number) =>
  fill(`M${x - 30} ${y}a30 28 0 0 1 60 0Z`, '#FFC2E0', 0.5) +
  stroke(
    times(4, (i) => `M${x - 21 + i * 14} ${y + 4}q-8 10 0 20t0 20`),
    4,
    clear('#FFC2E0', 0.5),
  );

/**
 * Uses the same coordinates as spot and is painted past both sides of the 750 wide screen, from
 * -175 to 925, so wider views still have a background. The slab at y 470 is the sill right under
 * the window, whose lower edge is at 364 + 105 = 469; the two must move together. The floor lines
 * spread from 90 apart at the wall to 210 at the bottom: the one right of the middle runs from x
 * 465 to 585.
 */
export const washroom = painted('day', 'indoors', () => (
  <>
    {band(-200, 1170, wash(['#0F5673', '#14849A', '#2DB5B0']))}
    {jellyfish(570, 250) + jellyfish(90, 700) + jellyfish(640, 20) + jellyfish(120, -70)}
    {times(7, (i) => sardine(560 + ((i * 67) % 150), 610 + i * 24))}
    {times(6, (i) => sardine(-140 + ((i * 57) % 120), 380 + i * 60) + sardine(770 + ((i * 57) % 100), 330 + i * 70))}
    {fill(`M-175 800${times(11, () => 'q25 -26 50 0t50 0')}V970H-175Z`, '#E9FAF4')}
    {stroke(`M-175 850H925M-175 905H925${times(20, (i) => `M${-150 + i * 55} 812V965`)}`, 3, '#B5DDD8')}
    {band(962, 580, wash(['#E86F5E', '#FF9D80']))}
    {stroke(
      `M-175 1020H925M-175 1100H925M-175 1210H925M-175 1360H925${times(15, (i) => `M${375 + (i - 7) * 90} 962L${375 + (i - 7) * 210} 1540`)}`,
      4,
      clear('#FFE1CF', 0.45),
    )}
    {band(956, 14, '#0F5673')}
    {slab(26, 470, 222, 18, '#FFF3DC')}
    {halo(385, 640, 330, '#FFF3C4', 0.3, 440)}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- the window, around its middle

const pane = box(-100, -105, 200, 210, 10);
/**
 * The pane's outline serves three times: it clips the view, fills the sky and, with a bar appended
 * to the same path, draws the frame. Changing it keeps them in step, except for the bar, which has
 * its own length.
 */
export const windowView = (
  <>
    {inside(
      pane,
      fill(pane, '#9EDCFA'),
      dot(-62, -66, 46, '#FFF3B0'),
      dot(-62, -66, 30, '#FFD34E'),
      dot(70, 110, 70, '#7ACB74'),
      fill('M-26 -20H-4V110H-30Z', '#9A6240'),
      dot(-14, -30, 26, '#5CB860'),
    )}
    {stroke('M30 -30L70 -76M40 -6L84 -56', 7, clear('#FFFFFF', 0.85))}
    {limb(`${pane}M0 -105V105`, '#FFFFFF', 11)}
    {limb('M-108 -116H108', '#8A5A3A', 9)}
  </>
);
/**
 * Drawn around the middle of the window like the view, so both can share one place; the hole lies
 * in the right half.
 */
export const brokenPane = shape('M20 -84L46 -58L80 -90L70 -40L92 -10L64 6L78 60L46 30L16 66L26 6L10 -24L32 -44Z', '#5FB4E8', 4);
/** It hangs from its upper left corner; somebody has pecked a peephole into it. */
export const curtain = (
  <>
    {solid('M0 0H112Q104 110 116 214Q86 228 58 216Q28 228 0 216Z', '#FF8FB1', stroke('M28 0V230M58 0V230M86 0V230', 5, '#E56A94'))}
    {shape('M28 104L40 88L56 92L72 86L76 104L84 122L72 134L56 142L44 134L28 130Z', '#33385E', 4)}
    <circle cx="52" cy="110" r="12" {...inked('#FFFFFF', 3)} />
    {dot(56, 111, 5) + shape('M66 112L108 124L64 130Z', colours.yellow, 4)}
  </>
);
/**
 * Starts at the same upper left corner as the closed curtain, so one can replace the other without
 * a shift, but is gathered to 34 wide instead of 112.
 */
export const openCurtain = solid('M0 0H34Q30 90 12 130Q26 170 22 216H0Z', '#FF8FB1', '', 4);
export const sunbeam = <path d="M0 -30L60 -50L440 380L230 560Z" fill={wash([clear('#FFF3A0', 0.6), clear('#FFF3A0', 0)], 'slant')} />;

// ---------------------------------------------------------------- cabinets, around their middles; doors hang by their right edges

export const cabinet = (colour: string, back: string) =>
  solid(box(-82, -70, 164, 140, 10), colour, '', 5) +
  shape(box(-70, -58, 140, 116, 4), back, 4) +
  shape(box(54, -58, 16, 116, 4), colour, 4);
/** What is left on the shelves is painted pale: it cuts nothing. */
export const medicines = (
  <>
    {fill(box(-66, 2, 118, 6, 2), '#8FA6C2')}
    {times(4, (i) => {
      // Two bottles stand on each level, and y is where they stand. The lower row is shifted by
      // 18: i = 1 gives x 4, y 2 on the shelf, and i = 3 gives 4 + 18 = 22, y 56 near the floor of
      // the cabinet.
      const [x, y] = [-58 + (i % 2) * 62 + (i > 1 ? 18 : 0), i > 1 ? 56 : 2];
      return (
        fill(box(x, y - 34, 26, 34, 6), ['#9CC8B8', '#C9A8C0', '#D0C498', '#9CB8DC'][i]) + fill(box(x + 4, y - 43, 18, 9, 2), '#C9D3E6')
      );
    })}
  </>
);
/**
 * Spun from the upper left corner of the cabinet's inside, which begins at -70, -58.
 */
export const cobweb = stroke(
  'M-68 -56L-6 -50M-68 -56L-20 -14M-68 -56L-60 4M-22 -52Q-36 -42 -32 -24Q-50 -26 -62 -12M-44 -54Q-52 -46 -48 -38Q-58 -40 -65 -32',
  2,
  '#C9A888',
);
/**
 * Everything lies left of x 0, because the right edge is the origin on which the shutter hangs.
 * The handle sits at the far left, and the arrow points right, the way the solution slides it.
 */
export const shutter = (colour: string, sign: string) => (
  <>
    {solid(
      box(-140, -58, 140, 116, 4),
      colour,
      stroke(
        times(6, (i) => `M${-120 + i * 20} -60V60`),
        3,
        clear('#3B1B20', 0.16),
      ),
      4,
    )}
    {shape(box(-132, -22, 12, 44, 6), '#5A5480', 3)}
    {put(sign, { x: -68, y: -12 })}
    {stroke('M-94 38H-44M-56 28L-44 38L-56 48', 5, clear('#3B1B20', 0.55))}
  </>
);
/**
 * Like the other two signs it is drawn around 0, 0, since the shutter places whichever it gets at
 * -68, -12.
 */
export const fireSign = dot(0, 0, 32, '#FFFFFF') + thing('fire', { size: 42 });
export const aidSign = shape('M-9 -27H9V-9H27V9H9V27H-9V9H-27V-9H-9Z', '#4CC47A', 4);
export const lostSign = thing('glasses', { size: 66 });
/**
 * Three rings with radii 46, 33 and 20; at 10 wide they leave gaps of 3.
 */
export const hose = times(3, (i) => <circle cx="0" cy="0" r={46 - i * 13} fill="none" stroke="#D9C9B0" stroke-width="10" />);

// ---------------------------------------------------------------- the door, on its threshold

const doorway = 'M-122 0V-520Q-122 -620 0 -620T122 -520V0Z';
/**
 * A closed outline made of two half arcs, beginning at the left edge. The door joins it to the
 * doorway as a hole, and its middle, 492 above the floor, is what the scene's mask must match.
 */
const porthole = 'M-104 -492a104 96 0 1 0 208 0a104 96 0 1 0 -208 0Z';

export const doorFrame = (
  <>
    {limb('M-128 0V-520Q-128 -626 0 -626T128 -520V0', '#FFFFFF', 18)}
    {fill(doorway, '#FFD9E4')}
    {solid(box(-74, -712, 148, 76, 22), '#FFFFFF', '', 5)}
    {thing('babyBottle', { size: 50, x: -36, y: -675 })}
    {dot(30, -674, 25) +
      dot(30, -674, 21, '#FFD9BC') +
      dot(22, -676, 3) +
      dot(38, -676, 3) +
      stroke('M23 -666q7 6 14 0M30 -694q10 -8 0 -12', 3)}
  </>
);
/**
 * The even-odd rule turns the porthole into a real hole, through which the couple can be seen;
 * with a plain fill it could be painted shut. The ring then covers the cut edge. Its ten rivets
 * are 0.628 radians apart, a tenth of a full circle.
 */
export const door = (
  <>
    <path d={doorway + porthole} fill-rule="evenodd" {...inked('#FFC93C')} />
    {fill('M96 -400H119V-3H-119V-22H96Z', '#E0962C', 0.5)}
    {limb(porthole, '#C9852E', 14)}
    {times(10, (i) => dot(104 * Math.cos(i * 0.628), -492 + 96 * Math.sin(i * 0.628), 3.5, '#FFF0B0'))}
    {both(limb('M116 -380V-8', steel, 14))}
  </>
);
/**
 * Clipped to the doorway, so stripes and floor may overshoot it. The open door leaf is added
 * outside the clip, because it stands out to x 160. The stars hang at x -72, 0 and 72, the middle
 * one 30 lower.
 */
export const babyRoom = (
  <>
    {inside(
      doorway,
      fill(doorway, '#FFE9C4'),
      stroke(
        times(6, (i) => `M${-100 + i * 40} -630V-70`),
        16,
        '#FFDDB0',
      ),
      stroke('M0 -620V-566M-72 -520V-552Q0 -580 72 -552V-520M0 -566V-490', 3),
      times(3, (i) =>
        put(shape(star(5, 24), [colours.yellow, colours.pink, colours.mint][i], 4), { x: (i - 1) * 72, y: -508 + (i % 2) * 30 }),
      ),
      fill('M-130 -70H130V0H-130Z', '#A9DCC8'),
    )}
    {solid('M122 -540L160 -570V34L122 0Z', '#FFC93C', '', 4)}
  </>
);

/**
 * Marks are 20 apart and lean 9 to the right. Thirteen from -124 put the last at 116 to 125, just
 * inside the rope's end at 126.
 */
const twist = (from: number, count: number) =>
  stroke(
    times(count, (i) => `M${from + i * 20} 8l9 -16`),
    3,
    '#96602E',
  );
export const ropeTurn = limb('M-126 0H126', hemp, 23) + twist(-124, 13);
/**
 * The two stumps keep to the edges, from x 98 outwards, and leave the middle of the door bare
 * where the turn was.
 */
export const ropeEnds = both(limb('M128 0H108Q98 2 98 14', hemp, 20) + stroke('M92 20l-5 10M99 22v10M105 20l5 9', 3) + twist(108, 1));
export const ropeBit = limb('M-44 4Q-20 -16 0 0T44 -4', hemp, 17) + stroke('M-30 2l6 -12M-8 2l6 -10M14 12l5 -12M32 9l3 -12', 3, '#96602E');

// ---------------------------------------------------------------- the toilet, on the floor

export const toilet = (
  <>
    {limb('M56 -220V-282H300', '#9FB0CC', 20)}
    {solid(box(-66, -232, 132, 130, 16), '#FFFFFF')}
    {solid(box(-72, -242, 144, 24, 10), '#FFFFFF', '', 4)}
    {solid('M-72 -96Q-70 -44 -34 -36L-44 0H44L34 -36Q70 -44 72 -96Z', '#FFFFFF')}
    <ellipse cx="0" cy="-96" rx="74" ry="22" {...inked('#FFFFFF')} />
    <ellipse cx="0" cy="-96" rx="52" ry="12" {...inked('#4FB8EE', 4)} />
  </>
);
export const button = <circle r="24" {...inked(steel, 5)} /> + <circle r="15" {...inked('#3D9BF0', 4)} />;
/**
 * Both lids are drawn in the toilet's coordinates and are separate nodes, so opening means showing
 * one and hiding the other.
 */
export const shutLid = <ellipse cx="0" cy="-106" rx="74" ry="21" {...inked('#B79CF5')} />;
export const openLid = solid('M-54 -114C-70 -215 70 -215 54 -114Z', '#B79CF5', '', 5);
/**
 * Its foot is at y 0, and the scene places it 96 up, level with the water in the bowl. Stretched
 * from a height scale of 0, it rises out of the water instead of growing both ways.
 */
export const fountain = shape(
  'M-26 0Q-16 -40 -30 -56Q-66 -46 -60 -72Q-44 -92 -20 -80Q0 -98 20 -80Q44 -92 60 -72Q66 -46 30 -56Q16 -40 26 0Z',
  '#9BE0FF',
  4,
);
/**
 * A wide line under a narrower red one gives the outline. The scene draws the shut lid later, so
 * they seem to poke out from beneath it.
 */
export const feelers = stroke('M0 0Q-26 -8 -34 -44M4 4Q-34 8 -52 -18', 9) + stroke('M0 0Q-26 -8 -34 -44M4 4Q-34 8 -52 -18', 4, '#F0503C');
export const fin = shape('M6 0L-40 -30Q-28 -2 -42 22Z', '#5E7FA8', 5);
