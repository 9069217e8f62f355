/** Makes a figure fit its level: parts of its own, other clothes, the right size, and nothing that no one will see. */
import type { RigData, RigTube } from 'jsx';
import { line, put } from '../base';
import { inkLine } from './frame';

/** Something that a figure wears besides what the kit gives it. */
export interface Extra {
  /** The bone that it hangs on, such as `head`, `torso` or `handRight`. */
  bone: string;
  /** Drawn around that bone; whatever gives no line of its own gets the ink line. */
  svg: string;
  x?: number;
  y?: number;
  /** The slot that it is drawn before; without it, it lies over everything. */
  under?: string;
  /** Not worn at first; a script puts it on. */
  hidden?: boolean;
}

/** Slots that a level asks for: an own part, or the name of one that the figure has and that is to be called so. */
export type Slots = Record<string, Extra | string>;

export function addSlots(rig: RigData, slots: Slots = {}, pen = 1): RigData {
  const called = new Map<string, string>();
  const worn = { ...rig, slots: [...rig.slots], attachments: { ...rig.attachments } };
  for (const [name, extra] of Object.entries(slots)) {
    if (typeof extra === 'string') {
      if (!rig.slots.some((slot) => slot.name === extra)) throw new Error(`The figure has no slot "${extra}" to be called "${name}"`);
      called.set(extra, name);
      continue;
    }
    const { bone, svg, x = 0, y = 0, under, hidden } = extra;
    if (!rig.bones.some((one) => one.name === bone)) throw new Error(`"${name}" hangs on "${bone}", which is no bone of the figure`);
    const at = under ? worn.slots.findIndex((slot) => slot.name === under) : -1;
    worn.attachments[name] = { picture: `<g ${inkLine(+(line * pen).toFixed(1))}>${svg}</g>`, x, y };
    worn.slots.splice(at < 0 ? worn.slots.length : at, 0, { name, bone, attachment: hidden ? undefined : name });
  }
  if (!called.size) return worn;

  const own = (name: string) => called.get(name) ?? name;
  const rename = <T>(record: Record<string, T>) => Object.fromEntries(Object.entries(record).map(([name, value]) => [own(name), value]));
  return {
    ...worn,
    slots: worn.slots.map((slot) => ({ ...slot, name: own(slot.name) })),
    skins: worn.skins && Object.fromEntries(Object.entries(worn.skins).map(([name, skin]) => [name, rename(skin)])),
    animations: Object.fromEntries(
      Object.entries(worn.animations).map(([name, animation]) => [name, { ...animation, slots: rename(animation.slots) }]),
    ),
  };
}

/** The same figure in other clothes: each skin is a figure on the same bones, of which only the differences are kept. */
export function addSkins(rig: RigData, others: Record<string, RigData>): RigData {
  if (!Object.keys(others).length) return rig;
  const slots = [...rig.slots];
  const attachments = { ...rig.attachments };
  const skins: NonNullable<RigData['skins']> = { ...rig.skins };
  for (const [skin, other] of Object.entries(others)) {
    const worn: Record<string, string | null> = {};
    skins[skin] = worn;
    let before = -1;
    for (const slot of other.slots) {
      const known = slots.findIndex(({ name }) => name === slot.name);
      if (known < 0) slots.splice(before + 1, 0, { name: slot.name, bone: slot.bone });
      before = known < 0 ? before + 1 : known;
      const attachment = slot.attachment && other.attachments[slot.attachment] ? slot.attachment : undefined;
      if (!attachment) worn[slot.name] = null;
      else {
        const same = JSON.stringify(attachments[attachment]) === JSON.stringify(other.attachments[attachment]);
        worn[slot.name] = same ? attachment : `${skin}/${attachment}`;
        attachments[worn[slot.name] as string] = other.attachments[attachment];
      }
    }
    for (const { name, attachment } of slots) {
      if (!(name in worn)) worn[name] = null;
      if (worn[name] === (attachment ?? null)) delete worn[name];
    }
  }
  return { ...rig, slots, attachments, skins };
}

/** Leaves out what neither the figure itself, nor a skin, nor an animation ever shows. */
export function trim(rig: RigData, keep: string[] = []): RigData {
  const seen = new Set<string | null | undefined>(keep);
  for (const slot of rig.slots) seen.add(slot.attachment);
  for (const skin of Object.values(rig.skins ?? {})) for (const attachment of Object.values(skin)) seen.add(attachment);
  for (const { slots } of Object.values(rig.animations))
    for (const keys of Object.values(slots)) for (const key of keys) seen.add(key.attachment);
  const attachments = Object.fromEntries(Object.entries(rig.attachments).filter(([name]) => seen.has(name)));
  return { ...rig, attachments };
}

/** A figure in another size, as sharp as the others. The pen is up to whoever draws it. */
export function resize(rig: RigData, by = 1): RigData {
  if (by === 1) return rig;
  const tube = (old: RigTube): RigTube => ({
    ...old,
    width: old.width * by,
    shift: old.shift * by,
    start: old.start * by,
    end: old.end * by,
    dash: old.dash
      ?.split(' ')
      .map((part) => +part * by)
      .join(' '),
  });
  const map = <T>(record: Record<string, T>, change: (value: T) => T) =>
    Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));
  return {
    ...rig,
    bones: rig.bones.map((bone) => ({ ...bone, x: bone.x * by, y: bone.y * by })),
    attachments: map(rig.attachments, (old) => ({
      ...old,
      picture: old.picture && put(old.picture, { scale: by }),
      x: old.x * by,
      y: old.y * by,
      tube: typeof old.tube === 'object' ? tube(old.tube) : old.tube,
    })),
    animations: map(rig.animations, (old) => ({
      ...old,
      travel: old.travel && old.travel * by,
      bones: map(old.bones, (keys) => keys.map((key) => ({ ...key, x: key.x * by, y: key.y * by }))),
    })),
  };
}
