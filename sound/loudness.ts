/** How loud sounds are made, in LUFS: in one place, so that everything keeps its rank. */

export const effectLoudness = -18;

/** A little below the effects, which are short and have to stand out. */
export const voiceLoudness = -21;

/** Far below: it is there when nothing else is. */
export const musicLoudness = -32;

/** Music that somebody in the scene dances to. */
export const sceneMusicLoudness = -25;

/** Decibels that some effects stay below the others: what is heard all the time, what goes on, and what is small. */
export const softer: Record<string, number> = {
  tap: 9,
  nudge: 10,
  refuse: 8,
  key: 6,
  mouseClick: 6,
  tick: 5,
  right: 3,
  whoosh: 4,
  cloth: 4,
  page: 4,
  rustle: 4,
  pencil: 5,
  typing: 5,
  rub: 4,
  wipe: 4,
  scrub: 3,
  cabinetOpen: 3,
  cabinetClose: 3,
  doorOpen: 3,
  curtain: 3,
  heartbeat: 3,
  bubbles: 3,
  drip: 4,
  rain: 8,
  sea: 8,
  shower: 6,
  fire: 6,
  washingMachine: 5,
  vacuum: 6,
  engine: 5,
  helicopter: 5,
  drill: 4,
  shaver: 5,
  weld: 5,
  building: 4,
  steps: 4,
  heels: 4,
};
