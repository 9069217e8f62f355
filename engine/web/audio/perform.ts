import type { ClipData } from 'jsx';
import { effect, say } from 'sound';

/** Samples at the sound kit's own rate. */
export interface Rendering {
  samples: Float32Array<ArrayBuffer>;
  /** Its end runs into its start. */
  loops: boolean;
}

export function perform({ effect: name, line, voice, mood }: ClipData): Rendering {
  const { samples, loops } = line === undefined ? effect(name ?? '') : say(line, { voice, mood });
  return { samples: samples as Float32Array<ArrayBuffer>, loops };
}
