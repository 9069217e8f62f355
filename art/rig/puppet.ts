/**
 * A figure made of a few pieces that swing: a clock with its pendulum, a door, a dancing cactus.
 *
 *     puppet({
 *       parts: { case: { art: clock }, pendulum: { art: bob, joint: [0, -180] } },
 *       animations: { animation: { duration: 1, parts: { pendulum: { turn: [-14, 14, -14] } } } },
 *     })
 */
import type { RigBone, RigData } from 'jsx';
import { bold } from '../base';
import { animationOf, type Motion } from './motion';

export interface Part {
  /** A drawing, or several of which one shows: `{ open: <…/>, shut: <…/> }`; without any it only carries others. */
  art?: string | Record<string, string>;
  /** Which of several shows at first; the first one unless told otherwise, '' for none. */
  shows?: string;
  /** The point of the drawing about which it turns. */
  joint?: readonly [x: number, y: number];
  /** Where the drawing's own 0, 0 lies, and how far it is turned at rest. */
  at?: readonly [x: number, y: number, turn?: number];
  /** Width and height as factors. */
  size?: readonly [wide: number, tall: number];
  /** The same on the other side of the figure's middle: the left wing is a right one, flipped. */
  flip?: boolean;
  /** The part that takes it along; its drawing's space is then the one that counts. */
  on?: string;
}

export interface Puppet {
  /** From back to front. */
  parts: Record<string, Part>;
  animations?: Record<string, Motion>;
  /** Baked into the pictures, so that they are as large as they are seen. */
  scale?: number;
}

export function puppet({ parts, animations = {}, scale = 1 }: Puppet): RigData {
  const rig: RigData = {
    bones: carriersFirst(parts).map((name) => boneOf(name, parts, scale)),
    slots: [],
    attachments: {},
    animations: {},
  };
  const attachmentOf = new Map<string, string>();
  for (const [name, { art = '', shows, joint: [x, y] = [0, 0] }] of Object.entries(parts)) {
    const drawings = typeof art === 'string' ? { '': art } : art;
    const known = new Map<string, string>();
    for (const [drawing, picture] of Object.entries(drawings)) {
      if (!picture) continue;
      // Equal drawings of a part are kept once.
      const attachment = known.get(picture) ?? (drawing ? `${name}.${drawing}` : name);
      known.set(picture, attachment);
      attachmentOf.set(`${name}.${drawing}`, attachment);
      rig.attachments[attachment] ??= { picture: scale === 1 ? picture : bold(picture, scale), x: -x * scale, y: -y * scale };
    }
    if (!known.size) continue;
    const first = shows ?? Object.keys(drawings)[0];
    rig.slots.push({ name, bone: name, attachment: attachmentOf.get(`${name}.${first}`) });
  }
  const bones = new Set(Object.keys(parts));
  for (const [name, motion] of Object.entries(animations))
    rig.animations[name] = animationOf(scaled(motion, scale), bones, (part, drawing) => attachmentOf.get(`${part}.${drawing}`));
  return rig;
}

/** Bones stand after those that carry them, whatever lies in front. */
function carriersFirst(parts: Record<string, Part>): string[] {
  const names: string[] = [];
  const add = (name: string, above: string[] = []) => {
    if (names.includes(name)) return;
    if (!parts[name]) throw new Error(`"${above[0]}" hangs on "${name}", which is no part of the figure`);
    if (above.includes(name)) throw new Error(`"${name}" hangs on itself`);
    const { on } = parts[name];
    if (on !== undefined) add(on, [name, ...above]);
    names.push(name);
  };
  for (const name of Object.keys(parts)) add(name);
  return names;
}

function boneOf(name: string, parts: Record<string, Part>, scale: number): RigBone {
  const { on, joint: [jx, jy] = [0, 0], at: [x, y, turn = 0] = [0, 0], size: [wide, tall] = [1, 1], flip } = parts[name];
  const [px, py] = (on !== undefined && parts[on].joint) || [0, 0];
  return {
    name,
    parent: on,
    x: ((flip ? -1 : 1) * (x + jx) - px) * scale,
    y: (y + jy - py) * scale,
    rotation: turn,
    scaleX: flip ? -wide : wide,
    scaleY: tall,
  };
}

/** Distances grow with the figure. */
const scaled = (motion: Motion, by: number): Motion =>
  by === 1
    ? motion
    : {
        ...motion,
        travel: motion.travel && motion.travel * by,
        parts: Object.fromEntries(
          Object.entries(motion.parts).map(([name, play]) => [
            name,
            play && { ...play, x: play.x?.map((x) => x * by), y: play.y?.map((y) => y * by) },
          ]),
        ),
      };
