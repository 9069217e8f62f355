/** Walking and running: the legs follow their feet, and a foot on the ground moves back as evenly as the ground. */

import { swing } from '../rig/frame';
import type { Measures } from './body';
import type { Movement, Step } from './movements';
import type { Angles, Pose, View } from './poses';
import { bendTo } from './skeleton';

/** Lengths are counted in legs. */
type Gait = {
  time: number;
  /** How far a foot goes ahead, and how high it is lifted. */
  stride: number;
  high: number;
  /** How much of the time it stands on the ground, and how far its heel rolls up at the end. */
  ground: number;
  heel: number;
  /** The height of the hips, and how much it changes. */
  hips: number;
  bob: number;
  body: number;
  arms: (forwards: number) => Angles;
};

const gaits: Record<'walk' | 'run', Gait> = {
  walk: {
    time: 0.9,
    stride: 0.44,
    high: 0.2,
    ground: 0.56,
    heel: 38,
    hips: 0.86,
    bob: 0.07,
    body: 4,
    arms: (forwards) => [forwards * 34, 18 + forwards * 10],
  },
  run: {
    time: 0.56,
    stride: 0.6,
    high: 0.42,
    ground: 0.34,
    heel: 52,
    hips: 0.8,
    bob: 0.1,
    body: 13,
    arms: (forwards) => [forwards * 50, 88],
  },
};
const frames = 12,
  full = 2 * Math.PI;

/** Where a foot is at this moment of its own round (0: the heel touches the ground), and how far its toes point up. */
function footAt(moment: number, { stride, ground, high, heel }: Gait) {
  const now = moment % 1,
    last = Math.max(0, now / ground - 0.6) / 0.4;
  if (now < ground) return { x: stride * (1 - (2 * now) / ground), up: 0, toes: now === 0 ? 16 : -heel * last * last };
  const share = (now - ground) / (1 - ground);
  const up = high * Math.sin(Math.PI * share ** 0.8);
  return { x: stride * (2 * swing(share) - 1), up, toes: share < 0.4 ? -heel : 16 * share };
}

/** From the side. */
function stepsAside(m: Measures, gait: Gait): Step[] {
  return Array.from({ length: frames + 1 }, (_, i) => {
    const moment = i / frames,
      feet = [footAt(moment, gait), footAt(moment + 0.5, gait)];
    const hips = m.leg * (gait.hips + (gait.bob * (1 - Math.cos(2 * full * moment))) / 2);
    const legs = feet.map(({ x, up }) => bendTo(m.leg, x * m.leg, hips - up * m.leg, false)) as [Angles, Angles];
    const forwards = Math.cos(full * moment);
    return {
      at: moment * gait.time,
      legs,
      toes: feet.map((foot) => foot.toes) as [number, number],
      lift: Math.min(feet[0].up, feet[1].up) * m.leg,
      arms: [gait.arms(-forwards), gait.arms(forwards)],
      body: gait.body,
      head: forwards * forwards * 2,
      hands: i || gait.arms(0)[1] < 50 ? undefined : ['fist', 'fist'],
    };
  });
}

/** What the arms do when the left knee is up, and in between; the other side mirrors it. */
const armsAhead = {
  walk: [
    [
      [20, -8],
      [10, -22],
    ],
    [
      [15, -15],
      [15, -15],
    ],
  ],
  run: [
    [[34, -40], { to: 'chest', x: 22, y: 4 }],
    [
      { to: 'belly', x: 26 },
      { to: 'belly', x: 26 },
    ],
  ],
} satisfies Record<string, Pose['arms'][]>;

/** Towards the viewer or away: the knees come up in turn, the body leans over the leg that carries. */
function stepsAhead(how: 'walk' | 'run', { time, high }: Gait): Step[] {
  const run = how === 'run',
    lean = run ? 3 : 2.4,
    [[left, right], between] = armsAhead[how];
  const standing: Pose = { arms: between, lift: run ? 16 : 0, stretch: run ? 1.02 : 0.985 };
  if (run) standing.hands = ['fist', 'fist'];
  const leftUp: Pose = { arms: [left, right], knees: [high * 1.1, 0], toes: [14, 0], whole: lean, body: -lean };
  const rightUp: Pose = { arms: [right, left], knees: [0, high * 1.1], toes: [0, 14], whole: -lean, body: lean };
  return [standing, leftUp, standing, rightUp, standing].map((step, i) => ({ at: (i * time) / 4, ...step }));
}

export function going(how: 'walk' | 'run', m: Measures, view: View): Movement {
  const gait = gaits[how];
  if (view !== 'side') return { duration: gait.time, steps: stepsAhead(how, gait) };
  return { duration: gait.time, even: true, travel: (2 * gait.stride * m.leg) / gait.ground, steps: stepsAside(m, gait) };
}
