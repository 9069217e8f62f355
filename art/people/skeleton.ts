/**
 * From a body and a pose to bones.
 * The lowest part always stands on the ground, and hands find their place on every build.
 */

import type { RigBone } from 'jsx';
import type { Measures } from './body';
import { type Angles, type Place, type Pose, places, placesAhead, poses, turnOf } from './poses';

const rad = Math.PI / 180;

/** A limb is a tube of four pieces; the three joints between them share the bend, so it looks round. */
const pieces = [0.34, 0.16, 0.16, 0.34];

/** End of a limb of this length that hangs from 0, 0. */
function tip(length: number, out: number, bend: number, shares = pieces): [x: number, y: number] {
  let x = 0,
    y = 0;
  shares.forEach((share, i) => {
    const turn = (out + (bend * i) / 3) * rad;
    x += Math.sin(turn) * share * length;
    y += Math.cos(turn) * share * length;
  });
  return [x, y];
}

/** Angles that bring the end of a limb to x, y; it bulges outwards, or the other way. */
export function bendTo(length: number, x: number, y: number, outwards: boolean, shares = pieces): Angles {
  const far = Math.hypot(x, y);
  let low = 0,
    high = 200;
  for (let i = 0; i < 20; i++) {
    const bend = (low + high) / 2;
    if (Math.hypot(...tip(length, 0, -bend, shares)) > far) low = bend;
    else high = bend;
  }
  const bend = outwards ? low : -low;
  const [tx, ty] = tip(length, 0, bend, shares);
  return [(Math.atan2(x, y) - Math.atan2(tx, ty)) / rad, bend];
}

// ---------------------------------------------------------------- arms

type Arms = NonNullable<Pose['arms']>;
/** An arm's angles, or where its wrist goes, seen from the shoulder; `low` says that the elbow stays below. */
type Aim = Angles | (Place & { x: number; y: number; low: boolean });

function aimOf(m: Measures, pose: Pose, side: number): Aim {
  const arm = (pose.arms ?? (poses.stand.arms as Arms))[side];
  if (Array.isArray(arm)) return arm;
  const [out, up] = places[arm.to](m);
  const y = m.torso - m.armWidth - up - (arm.y ?? 0);
  if (pose.view !== 'side') {
    // A hand beside the face comes from below; one at the body or the mouth comes round from the side.
    const low = arm.elbow ? arm.elbow === 'low' : y < 0 && arm.to !== 'mouth';
    return { ...arm, x: out + (arm.x ?? 0) - m.shoulder, y, low };
  }
  // From the side the near arm goes up behind the ear, not across the face.
  const back = side === 1 && ['high', 'above', 'rope'].includes(arm.to);
  const x = (placesAhead[arm.to]?.(m) ?? out) + (arm.x ?? 0);
  return { ...arm, x: (back ? -x : x) + (side ? 0.3 : -0.3) * m.shoulder, y, low: !back && arm.elbow !== 'out' };
}

/** Heads are big: arms grow to get past them. On the way to a knee they come towards us and look shorter. */
function lengthFor(m: Measures, arm: Aim) {
  if (Array.isArray(arm)) return m.arm;
  const far = Math.hypot(arm.x, arm.y);
  if (arm.slack) return Math.max(m.arm * 0.6, far * arm.slack);
  if (arm.to === 'knee') return Math.min(m.arm, Math.max(m.arm * 0.5, far * 1.06));
  if (arm.to === 'aside' || arm.to === 'high') return Math.max(m.arm, far * (arm.to === 'high' ? 1.05 : 1.16));
  return -arm.y > m.torso * 0.1 + 150 * m.head ? Math.max(m.arm, far * (arm.to === 'rope' ? 1.36 : 1.2)) : m.arm;
}

/** The arms as they are drawn; a movement may stretch them further. */
export const armLengths = (m: Measures, pose: Pose) => [0, 1].map((side) => lengthFor(m, aimOf(m, pose, side)));

/** The lengths of an arm's pieces, and its angles. The last piece ends in the cuff and can't stretch. */
function reach(m: Measures, arm: Aim, drawn = lengthFor(m, arm)): { lengths: number[]; angles: Angles } {
  const length = Math.max(drawn, lengthFor(m, arm));
  const last = (pieces[3] * drawn) / length;
  const shares = pieces.map((share, i) => (i < 3 ? (share * (1 - last)) / (1 - pieces[3]) : last));
  const lengths = shares.map((share) => share * length);
  return { lengths, angles: Array.isArray(arm) ? arm : bendTo(length, arm.x, arm.y, arm.low, shares) };
}

/** Where the hand points, in degrees away from the body: 0 is down, 180 up. */
export function forearmOf(m: Measures, pose: Pose, side: number) {
  const [out, bend] = reach(m, aimOf(m, pose, side)).angles;
  return out + bend;
}

// ---------------------------------------------------------------- legs

/** How far a foot reaches below its ankle when its toes point up by so many degrees. */
function footDepth(m: Measures, toes: number) {
  const size = m.legWidth / 22;
  const turn = Math.abs(toes) * rad;
  return Math.cos(turn) * m.foot + Math.sin(turn) * (toes < 0 ? 46 : 20) * size * 0.86;
}

/** How far a leg reaches below the hips. */
function depth(m: Measures, leg: Angles, toes: number, view: Pose['view']) {
  const [out, bend] = leg;
  const ankle = tip(m.leg, out, bend)[1];
  const shin = Math.abs(out + bend) * rad;
  const knee = ankle - Math.cos(shin) * m.leg * pieces[3] + m.legWidth;
  if (view === 'side') return Math.max(ankle + footDepth(m, toes), knee, m.legWidth + 4);
  const foot = shin < 50 * rad ? m.foot : Math.cos(shin) * m.foot + Math.sin(shin) * m.legWidth * 2.1;
  return Math.max(ankle + foot, knee, m.legWidth + 4);
}

/** The right knee of somebody on a chair, seen from the front and from the side. */
export const kneeAhead = (m: Measures) => ({ x: Math.max(m.hip * 1.15 + 18, m.belly * 0.82), y: -m.legWidth * 0.3 });
export const kneeAside = (m: Measures) => ({ x: m.belly * 0.8 + m.leg * 0.42, y: -m.legWidth * 0.4 });

/** The thigh reaches from the back of the seat to a knee well before the belly; the shin from there to the ground. */
function seatedLeg(m: Measures, hips: number, [out, bend]: Angles, far: boolean) {
  const knee = kneeAside(m);
  const [x, y] = [m.legWidth - m.belly * 0.96, knee.y - (far ? 5 : 0)];
  const joint = m.leg * 0.1;
  const turns = [0, 1, 2, 3].map((i) => (out + (bend * i) / 3) * rad);
  const thigh = knee.x + (far ? 18 : -6) - x - joint * (Math.sin(turns[1]) + Math.sin(turns[2]));
  const drop = thigh * Math.cos(turns[0]) + joint * (Math.cos(turns[1]) + Math.cos(turns[2]));
  return { x, y, lengths: [thigh, joint, joint, Math.max(joint, hips - m.foot - y - drop)] };
}

/** Legs towards the viewer: where the visible part begins, how long it is, how high the hips are. */
const sitting = {
  chair: (m: Measures) => ({
    ...kneeAhead(m),
    leg: m.leg * 0.6 - m.legWidth * 0.3,
    hips: m.leg * 0.6 - m.legWidth * 0.6 + m.foot,
  }),
  ground: (m: Measures) => ({ x: m.hip * 0.7, y: -m.legWidth * 0.6, leg: m.belly * 0.4 + m.leg * 0.36, hips: m.legWidth * 0.5 + 8 }),
  knees: (m: Measures) => ({ x: m.hip, y: 0, leg: m.leg * 0.42, hips: m.leg * 0.42 + m.legWidth * 0.72 }),
};

// ---------------------------------------------------------------- all bones

export function skeleton(m: Measures, pose: Pose, arms = armLengths(m, pose)): RigBone[] {
  const bones: RigBone[] = [];
  const add = (name: string, parent: string | undefined, x: number, y: number, rotation = 0, scaleX = 1, scaleY = 1) =>
    void bones.push({ name, parent, x, y, rotation, scaleX, scaleY });

  const aside = pose.view === 'side';
  const seat = pose.sits && sitting[pose.sits](m);
  const legs = pose.legs ?? [
      [3, 0],
      [3, 0],
    ],
    toes = pose.toes ?? [0, 0],
    knees = pose.knees ?? [0, 0];
  const lowest = seat ? seat.hips : Math.max(...legs.map((leg, i) => depth(m, leg, toes[i], pose.view) - knees[i] * m.leg));
  // Who lies rests on ear or hand, or from the side on the back of the head.
  const tilt = Math.sin((pose.whole ?? 0) * rad) ** 2;
  const side = aside ? 100 * m.head : Math.max(114 * m.head, m.shoulder + m.arm * 0.2 + m.armWidth * 1.8);
  add('root', undefined, pose.x ?? 0, -(pose.lift ?? 0) - tilt * side, pose.whole ?? 0);
  add('hips', 'root', 0, -lowest);
  add('torso', 'hips', 0, 0, pose.body ?? 0, 2 - (pose.stretch ?? 1), pose.stretch ?? 1);
  add(
    'head',
    'torso',
    aside ? m.belly * 0.12 : 0,
    -m.torso - (m.neck ?? 0) - (pose.chin ?? 0) * 0.8,
    (pose.head ?? 0) - (pose.body ?? 0) / 2,
    m.head * (m.headWidth ?? 1),
    m.head,
  );
  add('face', 'head', 20 * turnOf(pose), -92, 0, aside ? 0.9 : 1.08, 1.08);

  const limb = (
    name: string,
    end: string,
    parent: string,
    x: number,
    y: number,
    lengths: number[],
    [out, bend]: Angles,
    side: number,
    endTurn: number,
    mirror: boolean,
  ) => {
    add(name + 1, parent, x, y, -side * out);
    for (const i of [1, 2, 3]) add(name + (i + 1), name + i, 0, lengths[i - 1], (-side * bend) / 3);
    add(end, name + 4, 0, lengths[3], endTurn, mirror ? -1 : 1);
  };
  for (const [i, side] of [-1, 1].entries()) {
    const where = i ? 'Right' : 'Left';
    const forwards = aside ? 1 : side;
    const { lengths, angles: arm } = reach(m, aimOf(m, pose, i), arms[i]);
    const ahead: Angles = pose.sits === 'ground' ? [74, 0] : [0, 0];
    // Both legs of a sitter point to the right, and his thighs lie level.
    const leg: Angles = seat ? ahead : pose.seated ? [forwards * 89, legs[i][0] + legs[i][1] - forwards * 89] : legs[i];
    // Feet stay level while they carry, and follow the shin when it points back or up.
    const shin = leg[0] + leg[1];
    const level = aside || Math.abs(shin) < 50 ? shin : pose.sits === 'ground' ? shin + 16 : 0;
    const hip = pose.seated
      ? seatedLeg(m, lowest, [leg[0] * forwards, leg[1] * forwards], !i)
      : {
          x: side * (seat ? seat.x : m.hip * (aside ? 0.3 : 1)),
          y: seat ? seat.y : -knees[i] * m.leg,
          lengths: pieces.map((share) => share * (seat ? seat.leg : m.leg)),
        };
    const mirror = !!i || !!pose.seated || aside;
    limb(
      `leg${where}`,
      `foot${where}`,
      'hips',
      hip.x,
      hip.y,
      hip.lengths,
      leg,
      forwards,
      forwards * level - (mirror ? 1 : -1) * toes[i],
      mirror,
    );
    limb(
      `arm${where}`,
      `hand${where}`,
      'torso',
      side * m.shoulder * (aside ? -0.3 : 1),
      m.armWidth - m.torso,
      lengths,
      [arm[0] + (pose.sway ?? 0), arm[1]],
      forwards,
      0,
      !!i || aside,
    );
    // What a hand holds stays upright.
    const flips = i || aside ? -1 : 1;
    add(`held${where}`, `hand${where}`, 0, 24, -flips * ((pose.body ?? 0) - forwards * (arm[0] + arm[1])), flips);
  }
  add('heldBoth', 'torso', 0, -m.torso - 260 * m.head, -(pose.body ?? 0));
  return bones;
}
