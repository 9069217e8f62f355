/** People as levels set them on the stage. */
import { put, shadow } from '../base';
import { type Person, person } from '../people';
import { lineFor, sketch } from '../people/person';
import { drawRig } from '../rig';
import { addSlots, type Extra } from '../rig/tailor';

/** A person at x, y with the shadow that keeps it on the ground. */
export const stand = (who: Person, x: number, y: number) => shadow(110 * (who.scale ?? 1), x, y, 0.2) + person({ ...who, x, y });

/** Something that a person wears besides the clothes of the kit; it is drawn before the slot `under`, or last. */
export type Worn = { name: string } & Extra;

/**
 * A person with more on than the kit has, and in parts: `only` keeps the slots whose names it accepts,
 * so that an arm, a shirt or a head can be a piece of its own.
 */
export function figure(who: Person, { worn = [] as Worn[], only = (_slot: string): boolean => true } = {}): string {
  const rig = addSlots(sketch(who).rig, Object.fromEntries(worn.map(({ name, ...extra }) => [name, extra])), lineFor(who));
  const { x, y, scale, flip } = who;
  return put(drawRig({ ...rig, slots: rig.slots.filter((slot) => only(slot.name)) }), { x, y, scale, flip });
}
