import { engine } from '../clock/clock';
import { engineReset } from '../clock/frame';
import { loads } from './deliver';

/** Milliseconds between two looks whether somebody still waits. */
const pause = 250;

let waiting: (() => void)[] = [];

engineReset.read(() => {
  waiting = [];
});

/** For what may be needed soon: it begins when nobody waits for anything else, one after the other. */
export function whenQuiet(work: () => void) {
  waiting.push(work);
  if (waiting.length === 1) look();
}

function look() {
  const work = loads.running === 0 ? waiting.shift() : undefined;
  // One that breaks stops no other.
  if (waiting.length > 0) engine.setTimer(look, pause);
  work?.();
}
