/** What lies about in the gorge, and the link that each thing makes. */
import { animal, bold, both, box, clear, dot, effect, fill, limb, puff, puppet, put, shadow, shape, solid, star, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';

const gold = '#FFC93C';
const hide = '#8E4A2E';
const bark = '#D9B27C';
const rubber = '#FF5C8A';

/**
 * Centred on 0, 0 so that both the belt and its chain link can place it.
 */
const buckle = shape(box(-17, -17, 34, 34, 7), gold, 5) + shape(box(-7, -8, 14, 16, 3), hide, 3);
export const belt =
  limb('M30 4Q62 14 54 62', hide, 22) + limb('M-44 -6Q0 10 44 -6', hide, 26) + buckle + dot(52, 28, 3) + dot(55, 44, 3) + dot(-32, -2, 3);
/**
 * Stands on 0, 0 and grows upwards into negative y. The arms come before the trunk, which covers
 * their joints. The scene hangs the belt 88 above this foot, so it has to stay within the trunk's
 * height.
 */
export const cactus =
  shadow(70) +
  limb('M0 -140H-60V-196M0 -164H60V-220', '#4FB06A', 30) +
  solid('M-34 0V-226a34 34 0 0 1 68 0V0Z', '#4FB06A', stroke('M-12 -240V0M12 -240V0', 4, '#2F8A55')) +
  shape(puff(8, -260, 15, 11, 6), '#FF8FB1', 4);

/**
 * Thin offshoots first and the thick stem after them, so that the stem hides where they join.
 */
export const root =
  limb('M-20 -4Q0 -40 30 -38M14 14Q10 44 -10 56M44 14Q66 0 76 8', bark, 12) +
  limb('M20 12Q56 16 56 62', bark, 16) +
  limb('M-66 -14Q-30 -16 -10 0T24 12', bark, 26) +
  stroke('M-56 -16q18 0 30 6', 3, hide) +
  shape('M28 -38Q40 -66 62 -54Q56 -32 28 -38Z', '#6FC46B', 4);

const tongue = shape('M-13 12h26v26q0 6 -6 6h-14q-6 0 -6 -6Z', '#E4E6F2', 4) + shape(box(-5, 25, 10, 10, 2), '#3A3350', 2);
const clasp = tongue + shape(box(-19, -10, 38, 28, 7), '#3A3350', 4) + fill(box(-12, -3, 24, 12, 3), '#F2545B');
/**
 * Takes any path, so the loose belt and its chain link share the same strap with a seam down the
 * middle.
 */
const webbing = (d: string) => limb(d, '#A9AEC2', 24) + stroke(d, 3, '#6E7290');
/**
 * The strap ends at 24 and the clasp, moved down 28, starts at 18, which covers the cut end.
 */
export const seatBelt = webbing('M4 -62Q-6 -20 0 24') + put(clasp, { y: 28 });

export const cloud = solid(puff(0, 0, 76, 36, 8), '#FFFFFF', stroke('M-34 4q10 -18 28 -10M16 14q18 2 24 -12', 4, '#B9C8E8'));

const web = (colour: string, radius = 70) => {
  // Turns a spoke number into a point. A step of 0.785 is about an eighth of a turn, and the 0.3
  // tilts the web so that no spoke lies level. Spoke 0 at radius 70 gives 66.9 20.7; halves are
  // allowed and fall between spokes.
  const at = (i: number, r: number) => `${(r * Math.cos(i * 0.785 + 0.3)).toFixed(1)} ${(r * Math.sin(i * 0.785 + 0.3)).toFixed(1)}`;
  // Each arc bends towards a point halfway to the next spoke at 0.74 of the radius. A straight
  // thread would pass at about 0.92, so these sag inwards as a web does.
  const round = (r: number) => `M${at(0, r)}${times(8, (i) => `Q${at(i + 0.5, r * 0.74)} ${at(i + 1, r)}`)}`;
  const threads = times(8, (i) => `M0 0L${at(i, radius)}`) + round(radius * 0.88) + round(radius * 0.5);
  // The same threads twice: the 9 wide stroke beneath shows 2.25 on either side of the coloured
  // one as an outline.
  return stroke(threads, 9) + stroke(threads, 4.5, colour);
};
const spider = (face: 'sad' | 'smug') => animal('spider', { face, colour: '#B08CF0', scale: 0.4, x: 22, y: 56 });
export const plainWeb = web('#FFFFFF') + spider('sad');
export const goldenWeb = web(gold) + spider('smug') + effect('sparkles', { x: -34, y: -36, scale: 0.45 });

/**
 * Outlined as the web is, with a wide stroke under a narrower one, before the stone goes on top.
 */
export const bracelet = stroke(oval(0, 0, 17, 12), 17) + stroke(oval(0, 0, 17, 12), 9, gold) + shape(oval(0, 11, 7), '#E8384F', 3);

/**
 * The dashes, 7 on and 8 off, lie across a narrower line on the same path, which makes stripes
 * with gold left at both edges.
 */
const stocking = (d: string) => limb(d, gold, 24) + <path d={d} fill="none" stroke="#3D2F66" stroke-width={18} stroke-dasharray="7 8" />;
/**
 * The band from -54 to -34 covers the tops of the legs, which begin at -40.
 */
export const tights = both(stocking('M-9 -40L-20 34L-36 40')) + shape(box(-23, -54, 46, 20, 6), gold, 5);

export const coat =
  both(limb('M-30 -46Q-58 -20 -56 24', '#FFF6E4', 24)) +
  solid('M-32 -58H32L44 62H-44Z', '#FFF6E4', stroke('M-18 -58L0 -16L18 -58M0 -16V62', 4) + dot(10, 4, 4) + dot(10, 26, 4)) +
  shape(puff(22, -32, 8, 8, 5), '#E8384F', 3);

/**
 * The nose and propeller are at negative x, so it faces left, the way it flies into the gorge. The
 * pilot is painted before the hull, which hides him below the neck.
 */
export const plane = (
  <>
    {solid('M62 -6L88 -52H106L100 4Z', '#F2545B')}
    {shape(oval(-14, -34, 19), '#F0B88E', 5) + shape('M-33 -36a19 19 0 0 1 38 0Z', hide, 5) + shape(oval(-24, -33, 7), '#CDEFFB', 3)}
    {solid('M-84 -18Q-20 -30 104 -8V4Q0 34 -84 24Q-98 4 -84 -18Z', '#FFF6E4', fill('M-100 -30H-62V40H-100ZM-62 -2H110V6H-62Z', '#F2545B'))}
    {solid('M-40 8H16L44 46H6Z', '#F2545B')}
    {shape(oval(-102, 3, 7, 40), clear('#FFFFFF', 0.7), 3) + shape(oval(-98, 3, 9), gold, 4)}
  </>
);

// ---------------------------------------------------------------- eagle and balloon

const feathers = '#7A4A30';
/**
 * Has no wings, so that the perched eagle can add a folded one and the flying eagle two that beat,
 * with the same bird beneath.
 */
const eagleBody =
  limb('M-10 -22V-4h-14M16 -22V-4h-12', gold, 12) +
  solid('M26 -44L62 -8L30 -14Z', '#FFFFFF') +
  solid(oval(4, -60, 38, 46), feathers) +
  solid('M-36 -84Q-44 -146 -4 -146Q36 -144 34 -84L20 -94L10 -78L-2 -92L-16 -78L-24 -92Z', '#FFFFFF') +
  shape('M-28 -126Q-70 -128 -70 -92Q-56 -106 -28 -102Z', gold, 5) +
  shape(oval(-12, -120, 10), '#FFFFFF', 3) +
  dot(-16, -119, 5) +
  stroke('M-26 -128L2 -136', 6);
export const eagle = eagleBody + solid('M6 -80Q52 -84 44 -24Q2 -34 6 -80Z', '#5E3826');
/**
 * Its root is at 0, 0, the point placed on the shoulder. Stretching its height from 1 to -0.6
 * swings the tip from 70 above the shoulder to 42 below it, which makes the beat.
 */
const wing = solid('M0 0Q30 -70 110 -70L92 -48L104 -36L80 -24L86 -8L56 -2L52 14Z', '#5E3826');
export const flyingEagle = puppet({
  parts: { left: { art: wing, at: [14, -70], flip: true }, right: { art: wing, at: [22, -70] }, body: { art: eagleBody } },
  animations: { animation: { duration: 0.36, parts: { left: { tall: [1, -0.6, 1] }, right: { tall: [1, -0.6, 1] } } } },
});

/**
 * The end at 0, 0 is where the balloon is tied: the scene puts both at 520, 790.
 */
export const twig = limb('M110 40Q50 44 0 0M52 32Q44 6 54 -10', '#6A3A2E', 11);
/**
 * Drawn upwards from the tie, string, knot and rubber, so that turning about 0, 0 sways it like a
 * real balloon. It has nothing to do with the function of the same name inside web.
 */
const round =
  stroke('M0 -86q-12 24 0 44t0 42', 4) +
  shape('M0 -98l-10 16h20Z', rubber, 4) +
  solid('M0 -94C-84 -130 -66 -226 0 -226S84 -130 0 -94Z', rubber, stroke('M-36 -176q4 -22 22 -30', 8, '#FFD0DC'));
/** Tied to its 0, 0. */
export const balloon = puppet({
  parts: { balloon: { art: round }, bang: { art: { bang: effect('impact', { y: -160 }) }, shows: '', joint: [0, -160] } },
  animations: {
    idle: { duration: 3, parts: { balloon: { turn: [-5, 5, -5] } } },
    qiqiu: {
      duration: 0.7,
      times: 1,
      parts: { balloon: { wide: [1, 1.5, 1], turn: [0, -9, 9, 0, 0] }, bang: { wide: [0, 0.6, 1.4], tall: [0, 0.6, 1.4] } },
      show: { balloon: { 0.35: '' }, bang: { 0.35: 'bang' } },
    },
  },
});
/**
 * Centred near 0, 0 instead of at the tie, to suit dragging and the chain. Its string begins at
 * -52, which at its spot of 520, 838 comes to 786, still on the twig.
 */
export const burstBalloon =
  stroke('M0 -52q-8 10 0 20', 4) +
  shape('M0 -22l-11 -14h22Z', rubber, 4) +
  solid(
    'M0 -26C-10 0 -46 10 -40 48L-24 34L-14 58L0 38L16 56L24 32L40 42C42 6 10 0 0 -26Z',
    rubber,
    stroke('M-10 4l-12 18', 5, '#FFD0DC'),
    5,
  );

// ---------------------------------------------------------------- he just happens to have brought a picnic

export const picnic =
  shape('M-96 -22H84L112 26H-118Z', '#FFF6E4', 5) +
  stroke('M-104 -4H92M-110 12H102M-60 -20L-72 24M-10 -20V24M40 -20L52 24', 7, clear('#F2545B', 0.6)) +
  thing('basket', { size: 104, x: 24, y: -46 });
export const mobile = thing('phone', { size: 84, turn: -12 });
/**
 * Shares the phone's origin, being shown as its child.
 */
export const ringing = both(stroke('M46 -20q10 18 0 36M60 -30q16 28 0 56', 6, '#FFFFFF'));

// ---------------------------------------------------------------- the chain

const knot = shape(oval(0, 8, 10, 8), '#FFF3DC', 4);
/**
 * Art drawn round 0 is moved down by half its height, so that the link hangs from its top: the
 * belt, 68 tall, is centred at 34. The knot goes on last to cover the joint with the link above.
 * The height also sets the spacing and touch area, so it should match what is drawn.
 */
const link = (name: string, tall: number, art: string) => ({ name, tall, art: put(art, { y: tall / 2 }) + knot });
/**
 * Runs from -38 to about 40 round 0, as link expects of its art.
 */
const tail = solid('M0 -38C40 -22 34 22 0 40C-34 22 -40 -22 0 -38Z', '#8A90A6', fill('M-34 12L-14 2L-4 16L10 2L34 14L0 46Z', '#EEF0F6'), 5);

/** Each hangs from its 0, 0. The plain web comes last. */
export const links = [
  link('#sz-yaodai', 68, stroke(oval(0, 0, 26, 28), 20) + stroke(oval(0, 0, 26, 28), 11, hide) + bold(buckle, { x: 25, scale: 0.8 })),
  link('#sz-shugen', 72, bold(root, { scale: 0.6, turn: 50 })),
  link('#sz-anquandai', 72, webbing('M0 -28V0') + bold(clasp, { y: 0, scale: 0.85 })),
  link('#sz-waitao', 76, bold(coat, 0.62)),
  link('#sz-siwa', 72, put(tights, { scale: 0.74, y: 2 })),
  link('#sz-yun', 62, bold(cloud, 0.64)),
  link('#sz-feiji', 66, bold(plane, { scale: 0.62, turn: -24 })),
  link('#sz-weiba', 74, tail),
  link('#sz-qiqiu', 68, bold(burstBalloon, { scale: 0.8, y: -8 })),
  link('hjzzw', 72, web(gold, 42) + shape(star(4, 12, 0.4), '#FFFFFF', 2)),
  link('zzw', 72, web('#FFFFFF', 42)),
];
