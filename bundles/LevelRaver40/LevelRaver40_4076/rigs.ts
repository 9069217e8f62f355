import { type Puppet, puppet } from 'art';
import type { RigData } from 'jsx';

/**
 * Puts things beside a person, in the same figure: each has a bone of its own, so that a script can hide it apart. They
 * lie before the slot `under`, or over everything.
 */
export function beside(person: RigData, things: Puppet, under = ''): RigData {
  const { bones, slots, attachments, animations } = puppet(things);
  const before = person.slots.findIndex(({ name }) => name === under);
  const moving = Object.entries(person.animations).map(([name, own]) => {
    const more = animations[name];
    return [name, more ? { ...own, bones: { ...own.bones, ...more.bones }, slots: { ...own.slots, ...more.slots } } : own];
  });
  return {
    ...person,
    bones: [...person.bones, ...bones],
    slots: person.slots.toSpliced(before < 0 ? person.slots.length : before, 0, ...slots),
    attachments: { ...person.attachments, ...attachments },
    animations: Object.fromEntries(moving),
  };
}
