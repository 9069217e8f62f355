/** Eleven large figures are more than a cheap phone holds, unless each brings fewer pixels. */
import { type Person, type RigOptions, rigOf } from 'art';
import { lineFor } from 'art/people/person';
import { trim } from 'art/rig/tailor';
import type { RigData } from 'jsx';

/** A lean figure is drawn so much smaller than it is seen: its node has this scale. */
export const enlarged = 1.25;

const jawOf = (skull = '') => Number(skull.split('.')[1]);

/** Every height of the chin is a whole skull. Two will do: shut, and as far open as it ever gets. */
function twoJaws(rig: RigData): RigData {
  const keys = Object.values(rig.animations).flatMap(({ slots }) => slots.skull ?? []);
  const open = `skull.${Math.max(...keys.map(({ attachment }) => jawOf(attachment)))}`;
  for (const key of keys) if (jawOf(key.attachment) > 0) key.attachment = open;
  return trim(rig);
}

export const lean = (who: Person, { scale = 1, ...options }: RigOptions) =>
  twoJaws(rigOf({ ...who, line: lineFor({ scale }) }, { ...options, scale: scale / enlarged }));
