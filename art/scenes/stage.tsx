/** What the stages of levels share: a stage is a list of named pieces, from back to front. */
import { put, shadow } from '../base';
import { type Person, person, rigOf } from '../people';
import { drawRig } from '../rig';

/** `art` is drawn around its own 0, 0, so that a scene can take over the place and the picture one by one. */
export type StagePiece = { name: string; x: number; y: number; art: string };

export const stage = (pieces: (StagePiece | false)[]) =>
  pieces.map((piece) => piece && <g transform={`translate(${piece.x} ${piece.y})`}>{piece.art}</g>).join('');

/** A person at x, y with the shadow that keeps it on the ground. */
export const stand = (who: Person, x: number, y: number) => shadow(110 * (who.scale ?? 1), x, y, 0.2) + person({ ...who, x, y });

/** Something that a person wears besides the clothes of the kit; it is drawn before the slot `under`, or last. */
export type Worn = { name: string; bone: string; svg: string; x?: number; y?: number; under?: string };

/**
 * A person with more on than the kit has, and in parts: `only` keeps the slots whose names it accepts,
 * so that an arm, a shirt or a head can be a piece of its own.
 */
export function figure(who: Person, { worn = [] as Worn[], only = (_slot: string): boolean => true } = {}): string {
  const rig = rigOf(who);
  for (const { name, bone, svg, x = 0, y = 0, under } of worn) {
    const at = under ? rig.slots.findIndex((slot) => slot.name === under) : rig.slots.length;
    rig.attachments[name] = { picture: svg, x, y };
    rig.slots.splice(at < 0 ? rig.slots.length : at, 0, { name, bone, attachment: name });
  }
  rig.slots = rig.slots.filter((slot) => only(slot.name));
  const { x, y, scale, flip } = who;
  return put(drawRig(rig), { x, y, scale, flip });
}
