/**
 * From a body and a pose to bones.
 * The lowest part always stands on the ground, and hands find their place on every build.
 */

import type { RigBone } from 'jsx';
import type { Measures } from './body';
import { type Angles, type Place, type Pose, places, poses, turnOf } from './poses';

const rad = Math.PI / 180;

/** A limb is a tube of four pieces; the three joints between them share the bend, so it looks round. */
export const pieces = [0.34, 0.16, 0.16, 0.34];

/** End of a limb of this length that hangs from 0, 0. */
function tip(length: number, out: number, bend: number): [x: number, y: number] {
  let x = 0,
    y = 0;
  pieces.forEach((share, i) => {
    const turn = (out + (bend * i) / 3) * rad;
    x += Math.sin(turn) * share * length;
    y += Math.cos(turn) * share * length;
  });
  return [x, y];
}

/** Angles that bring the end of a limb to x, y; it bulges outwards, or the other way. */
export function bendTo(length: number, x: number, y: number, outwards: boolean): Angles {
  const far = Math.hypot(x, y);
  let low = 0,
    high = 200;
  for (let i = 0; i < 20; i++) {
    const bend = (low + high) / 2;
    if (Math.hypot(...tip(length, 0, -bend)) > far) low = bend;
    else high = bend;
  }
  const bend = outwards ? low : -low;
  const [tx, ty] = tip(length, 0, bend);
  return [(Math.atan2(x, y) - Math.atan2(tx, ty)) / rad, bend];
}

// ---------------------------------------------------------------- arms

type Arms = NonNullable<Pose['arms']>;
const armsOf = (pose: Pose): Arms => pose.arms ?? (poses.stand.arms as Arms);

/** Where a hand goes, seen from the shoulder. */
function target(m: Measures, place: Place): [x: number, y: number] {
  const [x, y] = places[place.to](m);
  return [x + (place.x ?? 0) - m.shoulder, m.torso - m.armWidth - y - (place.y ?? 0)];
}

/** Arms grow when they have to reach above the head, and keep that length in all movements. */
export const armLengths = (m: Measures, pose: Pose) =>
  armsOf(pose).map((arm) => {
    if (Array.isArray(arm)) return m.arm;
    const [x, y] = target(m, arm);
    const above = -y > m.torso * 0.1 + 150 * m.head;
    return above ? Math.max(m.arm, Math.hypot(x, y) * 1.16) : m.arm;
  });

function reach(m: Measures, arm: Angles | Place, length: number): Angles {
  if (Array.isArray(arm)) return arm;
  const [x, y] = target(m, arm);
  // A hand at the face comes from below, a hand at the body comes from the side.
  return bendTo(length, x, y, (arm.elbow ?? (y < 0 ? 'low' : 'out')) === 'low');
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

/** Legs towards the viewer: where the visible part begins, how long it is, how high the hips are. */
const sitting = {
  chair: (m: Measures) => ({
    x: m.hip * 1.15 + 16,
    y: -m.legWidth * 0.6,
    leg: m.leg * 0.6,
    hips: m.leg * 0.6 - m.legWidth * 0.6 + m.foot,
  }),
  ground: (m: Measures) => ({ x: m.hip + 10, y: -m.legWidth * 0.9, leg: m.legWidth * 0.8, hips: m.legWidth * 0.5 + 8 }),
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
    -m.torso - (pose.chin ?? 0) * 0.8,
    (pose.head ?? 0) - (pose.body ?? 0) / 2,
    m.head,
    m.head,
  );
  add('face', 'head', 20 * turnOf(pose), -92, 0, aside ? 0.9 : 1.08, 1.08);

  const limb = (
    name: string,
    end: string,
    parent: string,
    x: number,
    y: number,
    length: number,
    [out, bend]: Angles,
    side: number,
    endTurn: number,
    mirror: boolean,
  ) => {
    add(name + 1, parent, x, y, -side * out);
    for (const i of [1, 2, 3]) add(name + (i + 1), name + i, 0, length * pieces[i - 1], (-side * bend) / 3);
    add(end, name + 4, 0, length * pieces[3], endTurn, mirror ? -1 : 1);
  };
  for (const [i, side] of [-1, 1].entries()) {
    const where = i ? 'Right' : 'Left';
    const forwards = aside ? 1 : side;
    const arm = reach(m, armsOf(pose)[i], arms[i]);
    const leg: Angles = seat ? [pose.sits === 'ground' ? 30 : 0, 0] : legs[i];
    // Feet stay level while they carry, and follow the shin when it points back or up.
    const shin = leg[0] + leg[1];
    const level = aside || Math.abs(shin) < 50 ? shin : 0;
    const hip = side * (seat ? seat.x : m.hip * (aside ? 0.3 : pose.seated ? 0.5 : 1)) + (pose.seated ? m.belly * 0.45 : 0);
    const mirror = !!i || !!pose.seated || aside;
    limb(
      `leg${where}`,
      `foot${where}`,
      'hips',
      hip,
      seat ? seat.y : -knees[i] * m.leg,
      seat ? seat.leg : m.leg,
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
      arms[i],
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
