/** The room behind the tower clock in three ages, its dial, and what is seen through that. */
import { around, both, box, clear, dot, fill, inside, limb, puff, put, shape, solid, star, stroke, wash } from 'art';
import { band, brushwork, dabs, dice, halo, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * These three colours are also used by the things, so changing one recolours both the room and
 * what stands in it.
 */
export const brass = '#E2A93C';
export const tangerine = '#FF8636';
export const aqua = '#3FD6DC';
/**
 * The floor line. The wall bands do not use it: they start at -200 and spell out 960 to end here,
 * so they have to be changed along with it.
 */
const horizon = 760;

// ---------------------------------------------------------------- walls

const gear = (x: number, y: number, radius: number, colour: string) =>
  put(
    <>
      {around(Math.round(radius / 7), fill(box(-11, -radius - 16, 22, 30, 4), colour))}
      {stroke(oval(0, 0, radius - 11), 24, colour)}
      {around(5, stroke(`M0 0V${12 - radius}`, 15, colour))}
      {dot(0, 0, 24, colour) + dot(0, 0, 9, clear('#24463F', 0.4))}
    </>,
    { x, y, turn: x },
  );
/**
 * Floor joints fanning out from the middle. Each one's distance from 375 is 2.3 times greater at
 * the bottom than at the floor line: joint 0 goes from -309 to about -1198, while joint 9 runs
 * straight down at 375.
 */
const boards = (colour: string) => times(19, (i) => stroke(`M${i * 76 - 309} ${horizon}L${(i * 76 - 684) * 2.3 + 375} 1534`, 4, colour));
/**
 * Seven bricks, three to a row, with the odd row shifted by 22. Number 4 is the middle one of that
 * row, at x + 68, y + 25, and number 6 lies alone on top of the count, 50 down.
 */
const bricks = (x: number, y: number) =>
  times(7, (i) => fill(box(x + (i % 3) * 46 + (Math.floor(i / 3) % 2) * 22, y + Math.floor(i / 3) * 25, 42, 21, 3), '#B4634C', 0.9));

/**
 * Painted from back to front, with the light and the vignette over everything. The wall is 1100
 * wide, from -175 to 925, which is why some gears have centres at -120 or 880.
 */
export const oldWall = painted('day', 'indoors', () => (
  <>
    {band(-200, 960, wash(['#1F4A48', '#3F8577', '#559580']))}
    {dabs(-175, 100, 1100, 640, ['#86B894', '#23504E'], { count: 14, strength: 0.4 })}
    {gear(70, 210, 130, '#A88438') + gear(268, 130, 70, '#7F7040') + gear(690, 150, 120, '#A88438') + gear(500, 250, 62, '#8F7A3C')}
    {gear(-110, 420, 110, '#7F7040') + gear(880, 400, 130, '#8F7A3C') + gear(-120, 670, 90, '#A88438')}
    {bricks(6, 600) + bricks(170, 282) + bricks(780, 640)}
    {stroke('M390 170l-18 46l24 30l-16 50M190 690l26 22l-8 26l20 22M580 640l-16 34l18 30l-20 50M596 290l-22 40l18 24l-12 40', 6, '#1C3E3C')}
    {band(horizon, 780, wash(['#5E3438', '#8E5248', '#74403E']))}
    {boards('#4C2A32')}
    {brushwork(-175, horizon, 1100, 700, ['#C8805E', '#40222E'])}
    {band(horizon - 20, 24, '#3C2A2E')}
    {halo(378, 980, 400, '#FFD488', 0.42, 190)}
    {vignette(0.36)}
  </>
));

/**
 * The three arches are centred on 378, 530, the point where the scene hangs the clock. The
 * innermost is 30 wide around 262, so it begins at 247 and clears the rim's outer edge at 224. The
 * plus signs turn the mixed array's entries back into numbers.
 */
export const newWall = painted('day', 'indoors', () => (
  <>
    {band(-200, 960, wash(['#FFD9AE', '#FFF8EA', '#FFEFD6']))}
    {[
      [262, 30, '#FFD03C'],
      [300, 38, tangerine],
      [340, 26, '#F0506A'],
    ].map(([r, width, colour]) => stroke(`M${378 - +r} 760V530a${r} ${r} 0 0 1 ${+r * 2} 0V760`, +width, `${colour}`))}
    {[-130, 886].map((x) =>
      times(4, (i) => fill(box(x - 44, 60 + i * 170, 88, 136, 44), aqua, 0.55) + halo(x, 128 + i * 170, 46, '#FFFFFF', 0.9)),
    )}
    {gear(60, 170, 80, '#9CE6E2') + gear(700, 160, 70, '#9CE6E2')}
    {band(horizon, 780, wash(['#2CB4C4', '#7CE2DA', '#3CBCCC']))}
    {times(5, (i) => (
      <ellipse cx={378} cy={1040} rx={200 + i * 130} ry={74 + i * 48} fill="none" stroke={clear('#FFFFFF', 0.4)} stroke-width={8} />
    ))}
    {band(horizon - 20, 26, '#FFFFFF')}
    {halo(378, 1000, 420, '#FFFFFF', 0.45, 190)}
    {vignette(0.14)}
  </>
));

/** Not built yet. */
export const scaffolding = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1734, wash(['#7CB4D8', '#F4E2B4', '#D8B880']))}
    {fill(puff(110, 270, 130, 36) + puff(650, 610, 150, 40), '#FFFFFF', 0.8)}
    {times(7, (i) => stroke(`M${i * 180 - 165} -200V770`, 14, '#A88A48'))}
    {stroke('M-175 310H925M-175 560H925M-175 60H925M15 560L195 310M555 310L735 560', 12, '#C0A058')}
    {times(9, (i) => bricks(i * 138 - 175, 712))}
    {band(horizon, 780, wash(['#B48C58', '#D4B078']))}
    {boards('#7C5834')}
  </>
));

// ---------------------------------------------------------------- the dial, around its middle

const radius = 204;
const opening = oval(0, 0, radius);
/**
 * Bars at every 40 from -200 to 200. The floor strip is painted last and hides their feet, as it
 * runs from 176 down past their ends at 204.
 */
const railing =
  times(11, (i) => stroke(`M${i * 40 - 200} 124V204`, 7, '#4A3858')) +
  stroke('M-204 122H204', 12, '#4A3858') +
  fill(box(-204, 176, 408, 40, 0), '#B89CA8');
/**
 * Trims the art to the round opening and puts the railing in front of it, so both outlooks seem to
 * be seen from the same balcony.
 */
const view = (art: string) => inside(opening, art, railing);
/**
 * The remainder makes an uneven skyline that is the same every time: house 2 rises by 74, house 3
 * by 111 - 90 = 21. Odd houses also get a chimney. The boxes run on below the opening and rely on
 * `view` to trim them.
 */
const chimneys = (colour: string) =>
  times(8, (i) =>
    fill(box(i * 54 - 214, 50 - ((i * 37) % 90), 48, 260, 2) + (i % 2 ? box(i * 54 - 200, -100 + i * 6, 16, 180, 2) : ''), colour),
  );

export const town = view(
  <path d={opening} fill={wash(['#E8B868', '#FFE6A8'])} /> +
    chimneys('#AC9488') +
    fill(puff(-120, -122, 44, 18) + puff(-6, -112, 40, 16) + puff(100, -100, 44, 18), '#8C7C7C', 0.7),
);
export const meadow = view(
  <>
    <path d={opening} fill={wash(['#1E2470', '#4C48B4', '#C878C0'])} />
    {halo(-104, -108, 80, '#FFF4C0', 0.6) + dot(-104, -108, 28, '#FFF6D2')}
    {fill('M-210 60Q-120 -20 -20 56Q90 -30 210 40V210H-210Z', '#2C6C88')}
    {fill('M-210 110Q-60 50 60 104Q140 76 210 96V210H-210Z', '#3CA070')}
  </>,
);
/**
 * Trimmed by itself instead of through `view`, so it has no railing and covers the one behind it.
 * The remainder scatters the clouds sideways while they step down by 44: the first three lie at
 * -180, -49 and 82.
 */
export const smog = inside(
  opening,
  fill(opening, '#7C7450', 0.85),
  times(9, (i) => fill(puff(((i * 131) % 360) - 180, i * 44 - 180, 110, 40), i % 2 ? '#5C5650' : '#9C9468', 0.85)),
);
/**
 * Scatters `count` fireflies around the middle, with the distances drawn from dice started with
 * `seed`, so the two swarms in the scene differ.
 */
export function fireflies(count: number, seed: number) {
  const roll = dice(seed);
  return times(count, (i) => {
    // A step of 2.4 radians, about 137 degrees, keeps neighbours in the count far apart. The
    // distance ends at 164, so even with a halo of 24 a firefly reaches only 188 and stays within
    // the opening of 204 without being trimmed.
    const [angle, far] = [i * 2.4, roll(60, 164)];
    const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * far];
    return halo(x, y, 24, '#E8FF6C', 0.9) + dot(x, y, 5, '#FFFFD0');
  });
}

/**
 * The ring is 24 wide around 212, from 200 to 224, and so covers the cut edge of the views at 204.
 */
export const rim = limb(oval(0, 0, radius + 8), brass, 24) + around(24, dot(0, -radius - 8, 3.5, '#8C5C24'));
/** It is a double door as well. */
export const dial = (
  <>
    {fill(opening, '#FFF6D8', 0.16)}
    {stroke(oval(0, 0, 192), 26, clear('#FFF6D8', 0.85))}
    {around(12, stroke('M0 -198V-172', 9))}
    {around(4, stroke('M0 -196V-160', 16))}
    {stroke('M0 -204V204', 5)}
    {both(limb('M20 56V104', brass, 11))}
    {stroke('M-130 -50L-60 -120M-120 -20L-84 -56', 8, clear('#FFFFFF', 0.4))}
  </>
);
/**
 * Both hands point straight up with their pivot on 0, 0, so the scene's `turn` alone sets the
 * time. Clockwise, 56 degrees is 1.87 hours, and -50, or 310, is 51.7 minutes: both say about
 * eight minutes to two.
 */
export const hourHand = shape('M-7 20L-6 -58L-20 -66L0 -106L20 -66L6 -58L7 20Z', '#4A3858', 4);
export const minuteHand = shape('M-7 30L-4 -124L-12 -130L0 -166L12 -130L4 -124L7 30Z', '#4A3858', 4) + shape(oval(0, 0, 15), brass, 5);
export const leaves = both(
  shape('M196 -130Q250 -190 252 0T196 130Q212 0 196 -130Z', '#FFF6D8', 5) + stroke('M232 -84h12M232 0h16M232 84h12', 7),
);
/**
 * At 452 wide, a plank reaches just past the rim, which is 448 from edge to edge.
 */
const plank = (y: number, turn: number) =>
  put(solid(box(-226, -21, 452, 42, 4), '#9C7454', stroke('M-190 -6H-20M40 8H180', 3, '#74503C') + both(dot(206, 0, 4))), { y, turn });
export const nailedUp = plank(134, -5) + plank(64, 9) + plank(-112, -12);

// ---------------------------------------------------------------- the door, on its threshold; old leaves hang on their 0, 0

export const oldDoorway = shape(box(-60, -270, 120, 270, 4), '#241C30');
/**
 * Drawn leftwards from 0, so its right edge is the hinge. The scene hangs it at 56, where it fills
 * the doorway from -52 to 56.
 */
export const oldDoor = solid(
  'M0 -264H-108V-150L-92 -136L-108 -120V-10L-70 -2L-56 -26L-36 -2H0Z',
  '#8C6C50',
  stroke('M-36 -270V0M-72 -270V0', 4, '#604434') + dot(-88, -170, 7),
);
/**
 * Doorway and door share this outline, so the closed door hides the caller completely. The sides
 * rise to -214 and the half circle adds 60, for a height of 274.
 */
const hatch = 'M-60 0V-214A60 60 0 0 1 60 -214V0Z';
/**
 * The caller is trimmed to the opening, and the outline is stroked again on top to cover the cut.
 */
export const newDoorway = (caller: string) => shape(hatch, '#FFF0B8') + inside(hatch, caller) + stroke(hatch, 6);
export const newDoor =
  solid(hatch, '#FFFFFF', fill(box(-60, -90, 120, 26, 0), tangerine)) +
  shape(oval(0, -204, 30), aqua) +
  shape(oval(-38, -130, 9), '#FFD03C', 4);

// ---------------------------------------------------------------- the window

const frame = box(-62, -80, 124, 160, 4);
/**
 * `frame` is path data, so the crossbars can be appended to it and drawn in one go with the
 * border.
 */
export const brokenWindow = (
  <>
    {shape(frame, '#1C2444')}
    {shape('M-58 -76H-4L-24 -44L-38 -54L-58 -16ZM58 76H10L32 46L42 54L58 20ZM-58 76V36L-26 76Z', '#B8DCE8', 3)}
    {limb(`${frame}M0 -80V80M-62 0H62`, '#9C7454', 11)}
  </>
);
/**
 * The straight left edge lies on 0. Hung at 2, 40 in the scene, the sheet covers the upper right
 * pane beside the middle bar.
 */
export const loosePaper =
  shape('M0 -38L54 -34L46 -12L58 4L48 34L0 36Z', '#F0E4C4', 4) + stroke('M10 -20H38M10 -4H40M10 12H34', 3, '#9C9080');
/**
 * The stars use the dark colour behind the broken panes, so they read as holes. The lattice is
 * painted after them and runs across.
 */
export const paperWindow = (
  <>
    {shape(frame, '#E8D4A0')}
    {put(fill(star(7, 30, 0.55, 0.4), '#1C2444'), { x: -20, y: -30 }) + put(fill(star(6, 24), '#1C2444'), { x: 26, y: 44 })}
    {stroke('M-31 -80V80M0 -80V80M31 -80V80M-62 -40H62M-62 0H62M-62 40H62', 4, '#74503C')}
    {limb(frame, '#74503C', 11)}
  </>
);
const porthole = box(-60, -82, 120, 164, 58);
/**
 * The white ring is painted last and hides the trimmed edge of the planet and its surroundings.
 */
export const newWindow = (
  <>
    {inside(
      porthole,
      <path d={porthole} fill={wash(['#3C3CA4', '#7CC8F4'])} />,
      dot(8, 6, 26, '#FFB4C8'),
      stroke('M-34 22Q-50 44 10 16T48 -14', 6, '#FFE27A'),
      dot(-24, -42, 4, '#FFFFFF') + dot(22, -52, 3, '#FFFFFF') + dot(-10, 56, 3, '#FFFFFF'),
    )}
    {limb(porthole, '#FFFFFF', 16)}
  </>
);
