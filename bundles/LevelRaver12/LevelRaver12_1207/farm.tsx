/** The turnip farm and the resort that it becomes: weather, ground, fence, gate and house. All counts as on the stage during play. */
import { box, clear, dot, fill, limb, puff, put, shape, solid, stroke, wash } from 'art';
import { brushwork, dice, halo, oval, slab, times } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, hill, sky, water } from 'art/places/nature';
import { bush, tree } from 'art/places/plants';

export const lemon = '#FFE45C';
/**
 * Shared with the scene, which paints the villa's shutter in it, so that shutter, roof badge and
 * pool agree.
 */
export const poolBlue = '#39C4E8';
export const gold = '#FFC93C';
const oldWood = '#9A7B55';

/** The opening looks further to the left than a place reaches. */
export const wide = (art: string, density = 1) => ({ art, density, seen: [-350, -200, 1275, 1734] as const });

/**
 * The backdrop of the whole level. It stays in place throughout, and the sunshine fades in on top
 * of it.
 */
export const gloom = painted('storm', 'outdoors', () => (
  <>
    <rect x={-175} y={-200} width={1100} height={1734} fill={wash(['#4E5A60', ['#8E9A86', 0.3], ['#CFCFA2', 0.45]])} />
    {cloud(90, 250, 420, { opacity: 0.6 }) + cloud(620, 150, 460, { seed: 3, opacity: 0.6 })}
    {hill(560, 60, '#B5B55A', { far: 0.3 })}
  </>
));
/**
 * Laid over the gloom at opacity 0 and faded in coin by coin. The water begins at 510, ten above
 * the horizon, so no gap shows between them, and it ends at 710, where the ground already covers
 * it.
 */
export const sunshine = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 520 }) + halo(150, 280, 300, '#FFF3A0', 0.9)}
    {water(510, 200)}
  </>
));

const raindrops = dice(3);
/** Repeats every 200 units downwards. */
export const drizzle = times(5, (column) => {
  // Five columns 64 apart make a strip 320 wide, the very step at which the scene sets its four
  // copies side by side. Each column draws its own starting height, so the drops do not fall in
  // rows.
  const [x, y] = [column * 64, raindrops(0, 200)];
  // Ten drops, 200 apart, reach from y - 400 to y + 1400. The surplus above keeps the top wet
  // while the strip slides down by 200.
  return stroke(
    times(10, (i) => `M${x} ${y - 400 + i * 200}v34`),
    4,
    clear('#EAF4F0', 0.45),
  );
});

// ---------------------------------------------------------------- the ground

const land = (stops: string[]) => <path d="M-350 610Q200 580 925 606V1534H-350Z" fill={wash(stops)} />;
/**
 * A dark rim, the water and two glints, from bottom to top. For rx 90 the rim is 102 by 34 and the
 * water 90 by about 25, so the mud shows all round.
 */
const puddle = (x: number, y: number, rx: number) =>
  fill(oval(x, y + 4, rx + 12, rx * 0.3 + 7), '#54402E', 0.6) +
  fill(oval(x, y, rx, rx * 0.28), '#A5AE98') +
  stroke(oval(x - rx * 0.3, y, rx * 0.3, rx * 0.08) + oval(x + rx * 0.45, y + 4, rx * 0.16, rx * 0.05), 3, '#E2E8D2');
/**
 * Drawn from x -350, because the opening pans left over this ground before a coin can be spent.
 * The land covers the foot of the tree, and the puddles lie on top of the brushwork.
 */
export const mud = painted('day', 'outdoors', () => (
  <>
    {tree(-130, 620, 280, { kind: 'bare', far: 0.2 })}
    {land(['#9A9558', '#8A6E45', '#6A4E38', '#54402E'])}
    {brushwork(-350, 640, 1275, 860, ['#4A3626', '#C2A56A', '#7C8A3C'], { count: 30, strength: 0.26 })}
    {puddle(470, 1040, 90) + puddle(150, 1130, 130) + puddle(690, 780, 70) + puddle(-150, 980, 110) + puddle(520, 1400, 150)}
  </>
));
const tiles = times(9, (row) => {
  // Row edges drift apart towards the viewer: 700, 755.4, 821.6 and so on. The ninth row ends near
  // 1587, below the picture's edge at 1534.
  const y = (n: number) => 700 + n * 50 + n * n * 5.4;
  // Columns widen with depth around the fixed line x = 375: a tile is 70 wide at the far edge and
  // about 77 one row nearer.
  const x = (column: number, n: number) => 375 + column * (70 + (y(n) - 700) * 0.12);
  return times(22, (i) => {
    // Columns run from -12 to 9, so even the narrow far edge reaches from -465 to 1075 and covers
    // the ground from -350 to 925.
    const c = i - 12;
    // Every other tile is left out and lets the paving show through. Adding the row shifts the
    // pattern by one, which makes the chequerboard.
    return (i + row) % 2 ? '' : `M${x(c, row)} ${y(row)}H${x(c + 1, row)}L${x(c + 1, row + 1)} ${y(row + 1)}H${x(c, row + 1)}Z`;
  });
});
/**
 * The white strip from 692 to 704 covers the seam where paving and tiles begin at 700.
 */
export const terrace = painted('day', 'outdoors', () => (
  <>
    {land(['#A5DE6A', '#4FB85A']) + tree(-10, 640, 380, { kind: 'palm' })}
    <path d="M-350 700H925V1534H-350Z" fill={wash(['#FFFBE6', '#FFF0C2'])} />
    {fill(tiles, '#FFD84A', 0.6) + fill('M-350 692H925V704H-350Z', '#FFFFFF')}
  </>
));

// ---------------------------------------------------------------- fence and gate

/** The foot of the fence, which comes from the left, and goes on behind the gate. */
const footAt = (x: number) => (x < 200 ? 716 + (190 - x) * 0.14 : 664);
/**
 * Fifteen pickets go left from 156 to -348 and four stand from 322 to 424; the space between is
 * the gate's. The number handed to draw lets each picket differ.
 */
const pickets = (draw: (i: number) => string) =>
  [...Array.from({ length: 15 }, (_, i) => 156 - i * 36), 322, 356, 390, 424].map((x, i) => put(draw(i), { x, y: footAt(x) })).join('');
/**
 * The left rail keeps about 40 above the pickets' feet, sloping as they do, and the right one 36.
 * A change to footAt must be followed here.
 */
const rails = (colour: string) => limb('M-350 752L190 676M296 628H440', colour, 14);

/**
 * Remainders make the pickets look uneven, yet the same on every drawing. Picket 0 has sides 66
 * high and leans by -9; picket 1 has sides 90 high and leans by 6.
 */
export const oldFence = (
  <g>
    {rails('#7A6044')}
    {pickets((i) => put(solid(`M-13 0V${-66 - ((i * 7) % 4) * 8}l14-12l12 14V0Z`, oldWood, '', 4), { turn: ((i * 5) % 7) * 3 - 9 }))}
    {limb('M298 668L304 420', '#7A6044', 22) + limb('M190 714L182 410', oldWood, 26) + limb('M160 402L324 424', oldWood, 22)}
  </g>
);
/**
 * Rails and picket places are those of the old fence, so the coin changes the look and leaves the
 * gate's opening where it was.
 */
export const newFence = (
  <g>
    {rails('#FFFFFF')}
    {pickets(() => solid('M-13 0V-72Q0-96 13-72V0Z', '#FFFFFF', '', 4))}
    {limb('M298 668V430', '#FFFFFF', 26) + limb('M188 714V430Q240 330 298 430', '#FFFFFF', 30)}
    {[
      [186, 440],
      [204, 398],
      [242, 378],
      [280, 398],
      [300, 440],
    ].map(([x, y]) => shape(puff(x, y, 17, 17, 6), '#FF8FB1', 4) + dot(x, y, 6, lemon))}
  </g>
);
/**
 * One outline for the old leaf and the golden one, so that the new gate closes exactly the old
 * opening.
 */
const leaf = 'M196 700L192 446L296 452L292 660Z';
export const oldLeaf = solid(leaf, '#B08D5C', stroke('M228 440V700M262 440V700', 4, '#6E5438') + limb('M196 490L292 630', '#8A6E45', 16));
export const padlock = (
  <g>
    {limb('M180 556L306 540', '#8C8FA0', 14) + limb('M226 556v-18a18 18 0 0 1 36 0v18', '#B9BCCB', 11)}
    {solid(box(214, 552, 60, 50, 10), '#D9953C', dot(244, 572, 7) + stroke('M244 574v14', 6), 5)}
  </g>
);
export const goldLeaf = solid(leaf, gold, stroke('M212 676V466H278V648Z', 5, '#FFF3B0') + shape(oval(245, 550, 22), poolBlue, 5));
/**
 * A narrow leaf at the right-hand post, x 298, as the gate looks when swung open. It replaces the
 * closed leaf and is not a turned copy of it.
 */
export const goldLeafOpen = solid('M300 452L346 440V690L298 660Z', gold, stroke('M312 466L334 460V664L312 650Z', 4, '#FFF3B0'));

// ---------------------------------------------------------------- the house; its window lies around 0, 0

export const hovel = (
  <g>
    {limb('M178 190L134 10', '#7A6044', 16)}
    {limb('M92-120l4-62l22-8', '#77788A', 24)}
    {solid(
      'M-196 190L-164-84L156-62L128 190Z',
      '#B5A070',
      stroke(
        times(7, (i) => `M-200 ${i * 38 - 56}L160 ${i * 36 - 36}`),
        4,
        '#87744C',
      ),
    )}
    {solid(
      'M-206-72L-120-176Q0-150 120-150L192-44L160-54L140-40L100-60L60-50L10-68L-40-58L-90-76L-140-62Z',
      '#8F8A48',
      stroke('M-120-160l-34 70M-70-150l-20 60M-10-146l-4 60M110-130l26 56', 4, '#5F5C30'),
    )}
    {put(shape(box(-34, -24, 68, 48, 4), '#C2693C', 5) + stroke('M-16-22v44M0-22v44M16-22v44', 3), { x: 56, y: -106, turn: 10 })}
    {solid('M16 190L24 92L96 96L88 190Z', '#6E5438', dot(36, 146, 6, gold))}
    {put(shape(box(-50, -11, 100, 22, 3), oldWood, 5), { x: -110, y: 130, turn: -14 })}
  </g>
);
/**
 * Stands on the same base line as the hovel, 190 below the window, so the swap does not lift the
 * house. The roof's waves are relative curves: 13 of 32 units run on from each other for 416.
 */
export const villa = (
  <g>
    {solid(box(-190, -110, 360, 300, 8), '#FFFDF2', fill('M-190 160H170V190H-190Z', poolBlue))}
    {solid(
      'M-214-104L-160-176H140L194-104Z',
      '#2FA8D8',
      stroke(`M-200-150${'q16 20 32 0'.repeat(13)}M-216-126${'q16 20 32 0'.repeat(13)}`, 4, '#A5E8FA'),
    )}
    {times(10, (i) => shape(`M${i * 38 - 200}-106h38v18q-19 26-38 0Z`, i % 2 ? '#FFFFFF' : lemon, 5))}
    {solid('M16 190V126a38 38 0 0 1 76 0V190Z', lemon, dot(32, 150, 6))}
    {[-150, -90, 136].map(
      (x) =>
        solid(puff(x, 136, 26, 26, 7), '#4FB85A', dot(x - 8, 128, 7, lemon) + dot(x + 12, 144, 7, lemon), 5) +
        shape(`M${x - 18} 164h36l-6 28h-24Z`, '#F08A5C', 5),
    )}
  </g>
);
/**
 * The rail reaches left to -176, because the shutter is pushed by -122 along it. Its rollers, at
 * -34 and 44, then hang at -156 and -78, still on the rail.
 */
export const windowHole = (frame: string, room: string) =>
  shape(box(-70, -58, 140, 120, 6), frame) + shape(box(-60, -48, 120, 100, 3), room, 4) + limb('M-176-62H74', '#B9BCCB', 10);
/** It hangs on two rollers. */
export const shutter = (colour: string, slats: string) => (
  <g>
    {solid(box(-56, -52, 122, 112, 5), colour, stroke('M-60-24H70M-60 4H70M-60 32H70', 4, slats), 5)}
    {shape(oval(-34, -62, 11) + oval(44, -62, 11), '#77788A', 5)}
    {shape('M-30 4L-4-18V-6H30V14H-4V26Z', '#FFF6E4', 4)}
  </g>
);

// ---------------------------------------------------------------- by the pool, close

export const poolside = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 640, seed: 4 }) + halo(150, 280, 300, '#FFF3A0', 0.8) + water(600, 140)}
    {tree(30, 760, 520, { kind: 'palm' }) + tree(730, 760, 470, { kind: 'palm' })}
    {times(6, (i) => bush(i * 200 - 130, 770, 240, { seed: i }))}
    <rect x={-175} y={760} width={1100} height={780} fill={wash(['#FFFBE6', '#FFE9A8'])} />
    {put(fill(tiles, '#FFD84A', 0.5), { y: 60 })}
    {slab(-175, 1196, 1100, 26, '#FFFFFF') + water(1222, 320, poolBlue, { path: false })}
  </>
));
