/** The honeymoon suite and its furniture, each piece painted in its place. */
import { both, box, clear, dot, fill, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { heart } from 'art/effects/parts';
import { dice, discs, halo, slab, times } from 'art/places/brush';

export const gold = '#F5BE4B';
const cream = '#FFF0DA';
const aqua = '#3FC2C0';
const dark = '#35183F';
/**
 * Bands run from -180 to 930, which is 180 past either side of a picture 750 wide.
 */
const across = (y: number, tall: number, paint: string) => <rect x={-180} y={y} width={1110} height={tall} fill={paint} />;

/**
 * Odd rows move 38 to the right, half of the 76 between hearts, so the pattern is staggered. The
 * last row lies at y 626, just above the gilt strip at 634.
 */
const wallpaper = times(15, (row) =>
  times(15, (i) => put(fill(heart, '#FF8FB1', 0.17), { x: i * 76 + (row % 2) * 38 - 172, y: row * 54 - 130, scale: 0.36 })),
);
/**
 * One path for the whole floor: a long line for the top of each row and four short ones for the
 * joints between boards.
 */
const boards = times(12, (row) => {
  // Rows deepen towards the viewer. They start at 760, 796.6 and 838.4, and the distance to the
  // next is 36.6 plus 5.2 for each row, so a joint of 36 plus 5.2 a row stops just short of the
  // line below. Change one formula and the other has to follow.
  const [y, tall] = [760 + row * 34 + row * row * 2.6, 36 + row * 5.2];
  // The remainder shifts the joints by 0, 97, 194, 61 and so on, so that they do not line up from
  // one row to the next.
  return `M-180 ${y}H930${times(4, (i) => `M${i * 230 + ((row * 97) % 230)} ${y}v${tall}`)}`;
});
/**
 * x is the middle of the fitting. The glow goes first, under the cup and its bracket.
 */
const sconce = (x: number) =>
  halo(x, 470, 80, '#FFD9A0', 0.7) + fill(`M${x - 20} 462a20 26 0 0 0 40 0Z`, '#FFE7B0') + fill(box(x - 7, 484, 14, 16, 5), gold);

/** A trail of them leads to the bed. */
const petals = times(22, (i) =>
  put(fill('M0-7Q12-4 8 6Q-2 11-9 3Q-8-6 0-7Z', i % 3 ? '#E8344F' : '#FF8FB1'), {
    x: 230 + i * 12.5,
    y: 960 + Math.sin(i * 0.3) * 24 + ((i * 37) % 5) * 11,
    turn: i * 77,
  }),
);

/**
 * Painted from the back forward, and the overlaps hide the joins. The wall reaches 765, past the
 * floor line at 760, and the skirting from 748 to 762 covers the edge between them. The floor
 * starts at 760 and is 720 tall, so it ends at 1480, one past the bottom of the picture. The
 * petals come last because they lie on the rug.
 */
export const room = (
  <g>
    {across(-145, 910, wash(['#4A1657', '#9C2269', '#D8467A']))}
    {wallpaper}
    {across(640, 122, wash(['#5B1C58', '#42164A']))}
    {times(14, (i) => stroke(box(i * 78 - 160, 662, 60, 74, 6), 3, clear(gold, 0.35)))}
    {across(634, 9, gold)}
    {across(760, 720, wash(['#B9664C', '#E3A06A', '#C97C58']))}
    {stroke(boards, 2.5, clear('#7A3440', 0.4))}
    {across(748, 14, '#F3D9C4')}
    {halo(370, 860, 330, '#FFE2A8', 0.5, 130)}
    {fill(puff(368, 876, 186, 52, 26), '#D9B4C8')}
    {fill(puff(366, 870, 184, 50, 26), '#FFF1F0')}
    {sconce(372)}
    {halo(110, 300, 190, '#FFD9A0', 0.5)}
    {slab(250, 232, 128, 108, gold)}
    {fill(box(259, 241, 110, 90, 4), '#FFE9D8')}
    {stroke('M322 268l-26 26M310 282l32 32', 14, '#EBC3B4')}
    {petals}
  </g>
);

/**
 * Three strokes of one path, the widest and faintest first. The white core has to be last, or the
 * coloured glow would dull it.
 */
const neon = (d: string, colour: string) =>
  stroke(d, 20, clear(colour, 0.16)) + stroke(d, 11, clear(colour, 0.5)) + stroke(d, 3.5, '#FFFFFF');
export const neonHeart = put(neon(heart, '#5FF5F0') + neon('M-58 26L58-30l-16-2m16 2l-9 14M-50 22l-12-4m12 4l-3 12', '#FFE45C'), {
  scale: 1.1,
});
/**
 * Two halves whose outer curves mirror each other but whose broken edge is the same zigzag, so
 * they would fit together. The shifts of -12 and 14 and the opposite tilts open the gap. The scene
 * puts it on the same spot as neonHeart, so only one of the two should show.
 */
export const brokenHeart =
  put(neon('M0 34C-14 22-40 4-38-16C-36-38-8-40 0-18l-8 14l12 12l-8 12Z', '#5FF5F0'), { x: -12, turn: -16, scale: 1.1 }) +
  put(neon('M0 34C14 22 40 4 38-16C36-38 8-40 0-18l-8 14l12 12l-8 12Z', '#5FF5F0'), { x: 14, y: 8, turn: 20, scale: 1.1 });

/**
 * Drawn around x 290 and moved left by 184, which brings the stem to 106, where the scene has the
 * plait and the zone for it. The stem begins at -149 after the shift, above the top edge of the
 * picture, so no loose end shows. The shade is layered over the plait and hides where it starts.
 */
export const lamp = (
  <g transform="translate(-184 -4)">
    {limb('M290-145V244', gold, 10)}
    {times(9, (i) => limb(`M${226 + i * 16} 290v${i % 2 ? 16 : 24}`, gold, 9))}
    {solid(
      'M256 232H324Q334 270 364 292H216Q246 270 256 232Z',
      '#FFD9A8',
      stroke('M274 232Q268 270 252 292M306 232Q312 270 328 292M290 232V292', 3, '#E29A6A'),
    )}
  </g>
);

// ---------------------------------------------------------------- the door

export const doorway = (
  <g>
    {shape(box(12, 412, 176, 350, 6), cream)}
    {shape('M28 428H172V762H28Z', wash(['#FFF3C0', '#F5B96A']), 5)}
    {stroke('M30 486H170', 6, '#B9824A')}
    {[54, 98, 144].map((x) => shape(box(x - 19, 452, 38, 15, 7) + box(x - 19, 467, 38, 15, 7), '#FFFFFF', 3))}
  </g>
);
/** A duster has not made it in. */
export const door = (
  <g>
    {solid('M28 428H172V762H28Z', aqua, stroke(box(48, 560, 104, 70, 8) + box(48, 650, 104, 90, 8), 4, '#23858F'))}
    {put(shape(heart, gold), { x: 100, y: 486, scale: 0.7 })}
    {shape(discs([[154, 612, 11]]), gold, 4)}
    {shape('M142 628q0-8 12-8t12 8v52h-24Z', '#FFFFFF', 4)}
    {stroke('M148 646h12l-12 14h12', 3, '#C42F45')}
    {[-38, -6, 26].map((turn) =>
      put(shape('M0 0Q20-14 46 0Q20 14 0 0Z', '#FF9FC4', 4) + stroke('M4 0H34', 2), { x: 173, y: 492, turn: turn - 22, scale: 1.1 }),
    )}
  </g>
);

// ---------------------------------------------------------------- the window

const glass = box(566, 272, 164, 250, 8);
/**
 * The glass outline serves three times: as sky, as the clip for the skyline, which is drawn wider
 * than the pane, and as the frame. The frame must follow the skyline to cover the cut edge. The
 * lit windows step through heights 478, 490 and 502.
 */
export const nightWindow = (
  <g>
    {shape(glass, wash(['#1B2260', '#4B55B0']))}
    {inside(
      glass,
      dot(700, 302, 16, '#FFF3C4'),
      fill('M560 530V470h34v-34h40v52h28v-40h38v26h40v60Z', '#191A48'),
      times(9, (i) => fill(box(574 + i * 17, 478 + ((i * 7) % 3) * 12, 7, 8, 1), '#FFD98A')),
    )}
    {stroke(glass, 10, cream)}
    {stroke(box(560, 266, 176, 262, 10), 4)}
    {shape(box(552, 522, 192, 16, 6), cream, 5)}
    {stroke('M566 326Q648 346 730 326', 3, '#FFFFFF')}
  </g>
);
/**
 * Added last to both curtains, so that it covers the top edge of the cloth.
 */
const rail = limb('M548 256H746', gold, 12) + shape(discs([[546, 256, 10]]), gold, 4);
/**
 * Takes the outline of the cloth first and the lines of its folds second, and keeps both curtains
 * in one colour.
 */
const drape = (d: string, folds: string) => solid(d, gold, stroke(folds, 4, '#C98630'));
/** Too short for what hangs behind it. */
export const curtainShut =
  drape('M554 258H648V474Q624 484 600 474T550 476Z', 'M578 262Q570 380 574 476M602 262Q590 390 600 474M626 262V478') +
  drape('M648 258H742L746 476Q720 484 696 474T648 474Z', 'M670 262V478M694 262Q706 390 696 474M718 262Q726 380 722 476') +
  rail;
/**
 * One side is drawn around 0 so that both() can mirror it, and the pair is then moved to 648, the
 * middle of the glass. That puts the cloth at about 704 to 746 on the right and 550 to 592 on the
 * left.
 */
export const curtainOpen =
  put(both(drape('M56 258H94L98 476H74Q84 420 84 400Q60 340 56 258Z', 'M74 262Q78 340 90 398')), { x: 648 }) + rail;

// ---------------------------------------------------------------- the shoe cabinet

const louvres = (x: number) =>
  stroke(
    times(6, (i) => `M${x} ${646 + i * 18}h44`),
    4,
    '#D9B493',
  );
/**
 * The front runs from 582 to 738 and parts at 660. Slats, knobs and feet are placed evenly about
 * that line, so moving the cabinet means moving them all.
 */
export const cabinet = (
  <g>
    {shadow(92, 660, 784)}
    {limb('M598 760v20M722 760v20', gold, 14)}
    {solid(box(582, 622, 156, 144, 8), cream, louvres(598) + louvres(678) + stroke('M660 622V766', 5))}
    {shape(box(574, 610, 172, 16, 6), aqua, 5)}
    {dot(650, 694, 6, gold) + dot(670, 694, 6, gold)}
    {shape('M657 716l-26 22l4 6l25-12Z', '#F2384F', 3.5)}
    {thing('champagne', { x: 704, y: 574, size: 70, turn: 44 })}
    {thing('wine', { x: 660, y: 588, size: 42 }) + thing('serviceBell', { x: 610, y: 592, size: 44 })}
  </g>
);
/**
 * Laid over the shut cabinet, which stays in view: the dark box covers the slats and the knobs.
 * One door is drawn and mirrored about 660, so the leaves stand at 730 to 752 and 568 to 590, just
 * outside the opening from 590 to 730.
 */
export const cabinetOpen =
  shape(box(590, 630, 140, 128, 4), dark, 5) +
  fill('M604 640H716V738H604Z', '#6A2F66') +
  fill('M604 738H716L727 755H593Z', '#9A4F86') +
  put(both(shape('M70 630L92 620V772L70 758Z', cream, 5)), { x: 660 });

// ---------------------------------------------------------------- the desk

export const kneehole = box(26, 852, 168, 138, 6);
/**
 * The sliding front is missing on purpose: deskPanel and deskOpen are layers of their own, so that
 * the lady can be put between them and the dark opening.
 */
export const desk = (
  <g>
    {shadow(112, 110, 1000)}
    {solid(box(14, 838, 192, 162, 8), cream)}
    {shape(kneehole, dark, 5)}
    {solid('M22 800H198L216 836V848H4V836Z', aqua, stroke('M4 836H216', 3), 4)}
    {thing('telephone', { x: 46, y: 798, size: 58 })}
  </g>
);
/** It runs on a rail; four fingers hold it shut. */
export const deskPanel = (
  <g>
    {solid(box(26, 856, 162, 130, 4), '#F7D9B4', stroke('M120 900l-22 20l22 20M92 900l-22 20l22 20', 7, '#D9A273'))}
    {shape(box(152, 896, 14, 50, 7), gold, 4)}
    {[50, 164].map((x) => shape(discs([[x, 984, 7]]), gold, 3.5))}
    {times(4, (i) => shape(box(172, 872 + i * 11, 24, 11, 5), '#BE8157', 3) + dot(178, 877.5 + i * 11, 3.4, '#F2384F'))}
  </g>
);
/**
 * Separate from the panel so that it can lie over it in either state. It covers the lowest part of
 * the rollers, which reach down to 991.
 */
export const deskRail = limb('M20 993H200', gold, 9);
/**
 * What is left in sight of the panel once it is pushed aside: a strip from 4 to 38, leaving the
 * opening free from there to 194.
 */
export const deskOpen = solid(box(4, 856, 34, 130, 4), '#F7D9B4') + shape(box(14, 896, 12, 50, 6), gold, 4);

// ---------------------------------------------------------------- the bed

export const bed = (
  <g>
    {shadow(140, 630, 1172)}
    {put(solid(heart, '#F2384F', '', 2).replace(/stroke-width="6"/g, 'stroke-width="2"'), { x: 642, y: 904, scale: 2.7 })}
    {[
      [592, 852],
      [692, 852],
      [618, 880],
      [666, 880],
    ].map(([x, y]) => dot(x, y, 5, gold))}
    {solid(
      'M506 1120H764V1160Q640 1180 506 1160Z',
      '#C42F45',
      stroke(
        times(11, (i) => `M${520 + i * 23} 1130v44`),
        3,
        '#8E1F3F',
      ),
    )}
    {solid('M556 912H730Q744 912 748 930L770 1116Q770 1136 750 1136H520Q500 1136 502 1116L536 930Q540 912 556 912Z', '#FFFFFF')}
    {[598, 690].map((x) => solid(box(x - 43, 898, 86, 50, 20), '#FFC2D6', '', 5))}
  </g>
);
const roll = dice(5);
/**
 * Thirty in five rows of six. Odd rows move by 22, half of the 44 between neighbours, and each one
 * is then nudged a little and turned at random.
 */
const rosettes = times(30, (i) => {
  // Number 7 is column 1 of row 1: 516 + 44 + 22 gives x 582, and 966 + 38 gives y 1004, before
  // the nudge of up to 6 either way.
  const [x, y] = [516 + (i % 6) * 44 + (Math.floor(i / 6) % 2) * 22 + roll(-6, 6), 966 + Math.floor(i / 6) * 38 + roll(-6, 6)];
  return put(dot(0, 0, 8, '#C9772E') + stroke('M-9-3q2-8 10-6M9-3q3 8-4 11M-3 9q-5-1-6-5', 4.5, '#4A2524'), { x, y, turn: roll(0, 360) });
});
/** Something lies under it, and has lost a petal. */
export const blanket =
  solid(
    'M532 962Q556 958 570 950Q590 916 640 916T712 950Q730 960 752 962L774 1140Q640 1162 496 1140Z',
    '#F7BE5A',
    rosettes + stroke('M572 956Q560 1020 616 1100M710 956Q724 1020 668 1100', 5, clear('#7A3440', 0.55)),
    12,
  ) +
  shape('M618 1150q-8 14 6 20q14-6 6-20Z', '#F2384F', 3) +
  shape('M560 950q-22-16-30 0q14 12 30 0Z', '#5CC46B', 3.5);

// ---------------------------------------------------------------- the floor

/** Around 0, 0. */
export const crack =
  fill('M-80 34L-56 2L-38 4L-26-22L-2-20L14-42L36-34L76-52L54-16L36-10L30 14L4 16L-10 36L-36 28Z', '#F7CC98') +
  shape('M-78 32L-52 8L-34 12L-22-14L0-12L16-34L36-26L74-50L46-14L28-14L22 8L0 8L-14 28L-36 22Z', dark, 3) +
  limb('M2-2Q0-30-22-34', '#8C6BE0', 19) +
  stroke('M-5-11l12-2M-10-24l8-9', 5, '#FFE45C');
/**
 * Takes the place of crack once the board is up, and like it is drawn around 0, 0. The two bits of
 * wood come second, to lie over the rim.
 */
export const hole =
  shape('M-76 6L-54-18L-30-12L-10-28L16-18L44-26L54-8L78 2L56 22L30 18L6 32L-22 20L-50 26Z', dark) +
  shape('M-84-16l26-22l10 8l-22 20ZM62 26l30 2l-4 12l-30-4Z', '#E3A06A', 4);

/** It is soft to land on. */
export const suitcase =
  shadow(92, 244, 1162) +
  solid(
    'M182 1036H306L314 1112H174Z',
    '#9A6240',
    fill('M192 1046H296L302 1104H186Z', '#FFC2D6') + stroke('M190 1074q54 14 108 0', 4, '#E27FA0'),
    4,
  ) +
  [aqua, gold, '#8C6BE0'].map((colour, i) => shape(`M${208 + i * 30} 1044h12l-3 9l7 36l-10 10l-10-10l7-36Z`, colour, 3)).join('') +
  shape(box(178, 1100, 64, 22, 8), '#BFE3FF', 4) +
  shape(box(246, 1100, 64, 22, 8), '#FFFFFF', 4) +
  solid(box(164, 1116, 160, 44, 10), '#9A6240', stroke('M196 1116v44M292 1116v44', 9, gold), 5) +
  stroke('M228 1132v12h32v-12', 6);

/** Around the middle of its rim. */
export const bin =
  shadow(44, 0, 76) +
  solid('M-42 0H42L34 74H-34Z', aqua, stroke('M-20 0l3 74M0 0v74M20 0l-3 74', 3, '#23858F'), 6) +
  shape(box(-47, -7, 94, 14, 7), gold, 5);
/**
 * Shares the 0, 0 of the bin, so both can be placed at one point. The sleeve repeats the colours
 * of the tracksuit in clues.tsx and is painted first, so the lid rests on its upper end. The lid
 * is moved and tilted as a whole, which leaves a gap for the arm.
 */
export const binLid =
  limb('M20-10Q50-14 52 26', '#3D7FE0', 22) +
  stroke('M24-11Q50-12 52 24', 4, '#FFFFFF') +
  put(shape(discs([[0, -30, 7]]), gold, 4) + solid('M-45 0Q-40-26 0-26T45 0Z', aqua, '', 5), { x: -2, y: -13, turn: -11 });
