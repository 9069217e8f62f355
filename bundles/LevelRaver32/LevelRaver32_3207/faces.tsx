/** The ten faces, in the order of the answers, each around its own middle. */
import { both, dot, fill, inside, put, shape, stroke, wash } from 'art';
import { discs, halo, oval, times, touch } from 'art/places/brush';
import { buckTeeth, cheek, eye, eyes, heartEyes, kiss, laugh, lidded, oh, sideways, tongueOut, wink, yawn } from './expressions';
import { bird, carp, cloudPink, fir, haycock, lilyPad, night, pales, ripple, sheep, shrub, withe } from './nature';

export interface Face {
  at: readonly [x: number, y: number];
  size: readonly [wide: number, tall: number];
  /** The piece of scenery, and what is drawn on it when it wakes. */
  asleep: string;
  awake: string;
  /** The colour behind it in the strip. */
  ground: string;
}

const moon: Face = {
  at: [612, 318],
  size: [124, 124],
  ground: '#6A56A8',
  asleep:
    halo(0, 0, 170, '#FFE9C8', 0.5) +
    dot(0, 0, 60, '#FFF0CC') +
    fill(
      discs([
        [-34, 14, 9],
        [36, 12, 8],
        [2, 6, 5],
        [14, -40, 6],
      ]),
      '#F0D4B0',
    ) +
    bird(-23, -14, 0.9, -6) +
    bird(23, -14, 0.9, 6) +
    bird(0, 28, 1.2, 180),
  awake: eye(-23, -13, 17, [-0.6, 0.8]) + dot(23, -13, 18, '#FFF0CC') + wink(23, -13) + both(cheek(38, 14)) + laugh(0, 26),
};

const skyline =
  'M-330 150L-250 50L-222 66L-170 40Q-150-8-96-16Q-66-20-52-8Q-42 2-32-4L4-58Q12-66 18-54L27-20L40-22Q48-36 57-28L62-14L68-26Q78-32 84-16Q90-8 98-16Q120-36 134-4L152 44L190 30L246-40L276-4L310-24L470 110V220H-330Z';
const profile = 'M-150 12Q-130-11-96-16Q-66-20-52-8Q-42 2-32-4L4-58Q12-66 18-54L27-20L40-22M84-16Q90-8 98-16Q120-36 134-4L146 28';
const ridge: Face = {
  at: [452, 492],
  size: [250, 130],
  ground: '#F7B09A',
  asleep:
    fill(skyline, wash(['#8F6CB8', ['#7060AC', 0.4], '#B890C0'])) +
    inside(
      skyline,
      fill(
        'M10-64L30-20L16-2L2-4L14-22ZM246-40L276-4L262 60L238 20ZM-250 50L-222 66L-240 110ZM134-10L152 44L120 80Q138 30 134-10Z',
        '#54489A',
        0.6,
      ),
      fill('M-16-28L8-70L22-40L10-46L2-34L-4-40ZM226-16L246-44L264-18L250-22L242-10L238-20Z', '#FFE6E0'),
    ) +
    fill(
      touch(60, -2, 34, 6, 1.7) +
        touch(-40, 26, 40, 7, 1.5) +
        touch(108, 30, 50, 6, 1.1) +
        touch(200, 60, 50, 6, 2) +
        touch(20, 60, 50, 5, 2.2),
      '#54489A',
    ) +
    times(3, (i) => fir(-34 + i * 3, 20 + i * 11, 17, '#54489A') + fir(168 + i * 12, 56 + i * 5, 20, '#54489A')) +
    times(9, (i) => fir(-166 + i * 9, 48 - i * 5 + (i % 2) * 22, 30, '#54489A')),
  awake:
    stroke(profile, 4) +
    put(lidded(0, 0, 19, [-0.8, 0], '#9A7CC8') + stroke('M-22-27q20-12 42-2', 7), { x: -42, y: 24, turn: -90 }) +
    stroke('M12-22q-10 2-8 12', 3) +
    cheek(8, 34) +
    sideways(62, -22, 1.3, -90),
};

const crag = 'M-290-150L-120-128L-60-138L10-122L52-96L70-50L64-20L84 20L78 80L104 150L112 262H-290Z';
const facet = (i: number) => `M${((i * 67) % 250) - 160} ${i * 13 - 110}l${18 + (i % 4) * 6} -8l8 ${22 + (i % 3) * 12}l-24 8Z`;
const strata =
  fill(
    times(14, (i) => facet(i * 2)),
    '#B89CC4',
    0.2,
  ) +
  fill(
    times(14, (i) => facet(i * 2 + 1)),
    '#352E62',
    0.24,
  );
const cliff: Face = {
  at: [104, 506],
  size: [130, 160],
  ground: '#6A5A94',
  asleep:
    fill(crag, wash(['#A88AAE', '#75629C', '#4A4680'], 'right')) +
    inside(
      crag,
      stroke('M-100-80l30 14l-8 30M-90 60l26 10l-6 40M60 110l18 20l-6 40M-84 150l30 16M-40-76h30l8 6h34M-30-62h56', 3, '#574880'),
      fill('M-104-10l24-8l10 16l-22 8ZM54 180l22-6l8 16l-24 6Z', '#40386E'),
    ) +
    inside(crag, strata) +
    fill('M16-16L26-28L46-25L50-14L32-11ZM-14-20L-30-30L-50-22L-46-13L-26-12Z', '#40386E') +
    [
      [38, -38],
      [-36, -42],
      [-84, 30],
      [72, 96],
      [-76, 128],
      [-80, -66],
      [-66, 206],
    ]
      .map(([x, y]) => shrub(x, y, 11, '#4F8A7C'))
      .join('') +
    fill('M-2-34L-16 16L2 24L6-34Z', '#8A76A8') +
    fill('M6-34L2 24L20 14Z', '#4F4680') +
    fill('M-30 36Q0 22 30 36L26 46H-26Z', '#352E62') +
    fill('M-28 42Q0 36 28 42Q50 70 40 150L50 250H-46L-38 150Q-50 70-28 42Z', wash(['#F2F0FF', '#B4D4F2', '#E6F0FF'])) +
    stroke('M-20 56Q-30 100-22 170M0 54V130M20 56Q30 100 22 190M-6 150v80M-32 190v44M34 200v36', 2.6, '#8FAEE0') +
    [-84, -44, 0, 38].map((x, i) => shrub(x, -124 + i * i * 2.4, 22)).join(''),
  awake: both(lidded(32, -20, 18, [0, 0.8], '#9A86BC')) + both(cheek(44, 14)) + yawn(0, 40),
};

const pasture: Face = {
  at: [596, 648],
  size: [120, 104],
  ground: '#6FAE7C',
  asleep:
    halo(0, 4, 84, '#D6DC8F', 0.6, 64) +
    sheep(-27, -20, -2) +
    sheep(27, -20, -2) +
    both(shrub(30, -42, 7, '#2F7468')) +
    haycock(0, 4) +
    pales(0, 20, 8, 12),
  awake: eyes(27, -20, 17, [-0.7, 0.7]) + both(cheek(44, 8)) + buckTeeth(0, 24),
};

const span = 'M-128 0V-22Q0-70 128-22V0H64A26 27 0 0 0 12 0H-12A26 27 0 0 0-64 0Z';
const bridge: Face = {
  at: [346, 776],
  size: [160, 130],
  ground: '#7F8CC8',
  asleep: (
    <>
      <g transform="translate(0 -26)">
        {both(fill(oval(38, 0, 27, 26), '#F7D4C8'))}
        <g transform="scale(1 -0.9)">{fill(span, '#6A62A4', 0.85)}</g>
        {fill(span, wash(['#C9AEBE', '#8F7CA8']))}
        {both(stroke('M70-6A33 33 0 0 0 6-6M84-12h20M92-22h22', 2, '#74629A'))}
        {stroke(`M-128-34Q0-82 128-34${times(9, (i) => `M${i * 30 - 120} ${-58 + (i - 4) ** 2 * 1.35}v12`)}`, 3, '#6A4F80')}
        {both(fill('M28-1q0-8 9-6q0-9 6-8l5 3l-4 2q3 9-4 12q-12 1-16-3Z', night))}
        {ripple(0, 0, 270) + ripple(-80, 14, 60) + ripple(-40, 12, 50) + ripple(44, 16, 44) + ripple(84, 24, 50) + ripple(0, 42, 40)}
      </g>
      {fill('M-48 26Q0 44 48 26Q34 54 0 54T-48 26Z', '#8A3F52')}
      {stroke('M-42 31Q0 47 42 31', 3, '#E8A88A')}
      {stroke('M30 36L62 56', 2.6, '#5A3048')}
      {ripple(0, 60, 110)}
    </>
  ),
  awake: eye(-38, -26, 24, [1, 0.4]) + eye(38, -26, 24, [-1, 0.4]) + both(cheek(62, 14)) + tongueOut(0, 32, 1.7),
};

const greens = ['#2F7468', '#4F9F78', '#86C486'];
const butterfly = both(fill('M0 0Q6-9 14-2Q8 8 0 3Z', '#F2607A')) + stroke('M0-3V5', 1.6, night);
const willow: Face = {
  at: [102, 880],
  size: [130, 150],
  ground: '#2F7468',
  asleep:
    halo(4, 132, 56, '#1F3A5C', 0.5, 10) +
    fill('M-30 136Q-6 112-14 40H14Q8 112 38 136Q18 130 4 138Q-10 130-30 136Z', '#5A4058') +
    stroke('M-4 76q4 24-4 46M6 92q0 18 8 32', 1.8, '#7A5A70') +
    fill('M-84 70Q-100-96 0-98T84 70Q50 40 0 56Q-50 40-84 70Z', '#28606A') +
    fill('M0-56Q46-40 42 6Q34 46 4 56Q-36 48-42 6Q-46-40 0-56Z', wash(['#8A8AC6', '#5F7CB6'])) +
    ripple(-14, -28, 34) +
    ripple(20, 20, 30) +
    stroke('M0 70Q-30 56-46 10M2 70Q34 54 46 6', 7, '#5A4058') +
    both(fill(touch(18, -4, 24, 8, -0.2), '#28606A')) +
    withe(-6, -60, 40, -22, greens[1]) +
    fill(touch(2, 12, 16, 4, 1.3), '#3F7F78') +
    put(butterfly, { y: 33 }) +
    times(11, (i) =>
      both(withe(4 + i * 6, -92 + i * i * 0.4, i < 4 ? 44 + i * 12 : 150 - (i % 3) * 14, i < 4 ? 22 : 34 - i, greens[(i + 1) % 3])),
    ) +
    [
      [-66, -26],
      [70, 30],
      [40, -64],
    ]
      .map(([x, y]) => put(butterfly, { x, y, turn: x / 2, scale: 0.8 }))
      .join(''),
  awake: heartEyes(19, -5) + both(cheek(27, 17)) + kiss(0, 33),
};

const cumulus =
  'M-160 30Q-140 4-108 12Q-104-16-74-12Q-78-44-44-42Q-30-72 2-58Q34-62 38-30Q40-20 36-14L62 6Q64 18 42 17Q52 24 42 28Q51 35 40 39Q46 60 20 60Q4 78-24 62Q-50 72-70 52Q-120 56-160 30Z';
const leaning = { flip: true, turn: 3 };
const cloud: Face = {
  at: [268, 316],
  size: [124, 124],
  ground: '#6A56A8',
  asleep: put(
    fill(cumulus, cloudPink) +
      stroke('M8-14q9 8 19 0M42 28h-9M-30 2q6-14 20-8M-56-14q4-16 22-14M-84 26q8-12 22-6M-30 44q10-10 22-2', 3, '#D58AB8'),
    leaning,
  ),
  awake: put(
    eye(18, -12, 14, [0.1, 0.9]) +
      cheek(6, 20) +
      oh(36, 29, 8) +
      stroke('M54 26q22-2 30-12q2-10-8-8M56 34q26 0 40 6q6 10-6 11', 3.4, '#FFFFFF'),
    leaning,
  ),
};

const pond: Face = {
  at: [528, 902],
  size: [112, 108],
  ground: '#4F74B0',
  asleep:
    stroke('M-52 6Q-46 40-16 48M14 49Q44 42 52 10', 1.6, '#8A9CD4') +
    lilyPad(-24, -18, true, 0.9) +
    put(lilyPad(-24, -18, true, 0.9), { flip: true }) +
    lilyPad(0, 4, false, 0.36) +
    carp(0, 24) +
    carp(0, 33, 180) +
    both(ripple(25, -40, 32)),
  awake: eyes(24, -19, 15, [-0.9, 0.4]) + both(cheek(36, 10)) + laugh(0, 25, 1.15),
};

const bole =
  'M-74 170Q-40 130-46 40Q-52-40-40-90L-84-150L-70-160L-20-112L-6-190H14L20-110L70-170L86-158L44-84Q56-20 50 50Q48 130 90 170Q30 158 10 176Q-20 156-74 170Z';
const oak: Face = {
  at: [684, 978],
  size: [104, 136],
  ground: '#2F6474',
  asleep:
    fill(bole, wash(['#A87868', '#7A5260', '#4F3858'], 'right')) +
    stroke(
      'M-30-84q-6 16-2 34M0-100v50M28-84q8 16 4 34M-36 6q-4 30 4 60M38 4q6 30 0 64M-20 84q2 36-16 66M8 80v66M30 90q0 30 16 54M-34-20q0-22 12-34M-8-44q4 20-2 34M8-46q-2 16 0 30M34-40q6 20 0 36M-22 8q-6 14-4 30M22 2q6 16 4 30M-12 54v22M14 54q4 12 2 26',
      2.2,
      '#573A54',
    ) +
    [
      [-21, -15],
      [21, -18],
      [12, -74],
      [-26, 92],
      [34, 128],
    ]
      .map(([x, y]) => stroke(oval(x, y, 9, 7), 2, '#573A54') + fill(oval(x, y, 4, 3.4), '#44304C'))
      .join('') +
    fill('M6-10L-24 12Q-28 22-18 24L10 18Z', '#9A6C68') +
    fill(oval(-21, 18, 4.6, 6), '#C0967C') +
    fill('M-20 42Q0 32 22 40Q4 50-20 42Z', '#44304C') +
    shrub(80, -150, 46, '#B95A58') +
    shrub(-58, -160, 32, '#C96A5A') +
    shrub(52, -188, 40, '#D9825A') +
    shrub(-14, -186, 40, '#E89A5A') +
    shrub(14, -146, 26, '#D9825A'),
  awake:
    eyes(21, -17, 15, [-0.9, 0.6]) +
    both(stroke('M8-40q14-10 28 0', 6, '#E89A5A') + cheek(34, 16)) +
    laugh(0, 40, 1.05) +
    shape('M17 52q-5 16 0 20t6-3q0-8-6-17Z', '#BFEAFF', 2),
};

const stone = 'M-76 62L-72-14L-48-54L8-60L36-42L40-20L30-14L56 14L36 20L40 29L26 33L39 38L36 46L42 62Z';
const boulder: Face = {
  at: [84, 1092],
  size: [124, 124],
  ground: '#2F6474',
  asleep:
    fill(stone, wash(['#6F6A9C', '#8F80A8', '#B9A0B0'], 'right')) +
    inside(stone, fill('M-80 70V-20L-40 0L-24 40L10 70Z', '#55528A', 0.6), fill('M40-20L14-19L18-11L30-12Z', '#5F588E')) +
    stroke('M26 33L14 36M-22-8l-10 8l8 14M-56 20l10 14l-4 16M-4-34l-6 14', 2.2, '#5F588E') +
    shrub(-46, -42, 18, '#4F9F78') +
    shrub(-14, 62, 15, '#3F8F72'),
  awake: lidded(17, -13, 15, [0.9, 0.3], '#B0A0C0') + stroke('M0-36l34 8', 6) + cheek(2, 14) + sideways(38, 33, 0.9),
};

export const faces = { moon, ridge, cliff, pasture, bridge, willow, cloud, pond, oak, boulder };
