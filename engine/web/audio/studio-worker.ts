/** Makes sounds beside the game, so that no frame waits for one. */

import '../../system/fill-ins';
import type { ClipData } from 'jsx';
import { perform, type Rendering } from './perform';

export type Answer = Rendering | { fault: string };

const answer = (message: Answer, transfer: Transferable[] = []) => self.postMessage(message, { transfer });

self.onmessage = ({ data }: MessageEvent<ClipData>) => {
  try {
    const rendering = perform(data);
    answer(rendering, [rendering.samples.buffer]);
  } catch (error) {
    answer({ fault: String(error) });
  }
};

// Whoever hired it knows now that it has begun.
self.postMessage(null);
