import type { LevelEntry } from './catalogue';

/** Levels that stand in no list and count for nothing. Each is entered by the name of its scene. */
export const unlisted: LevelEntry[] = [
  { id: 3170, hints: 11 },
  { id: 3177, hints: 4 },
  { id: 3185, tip: true, answer: 'picture' },
  { id: 3187, hints: 4 },
  { id: 3188, hints: 12 },
  { id: 3191, tip: true, answer: 'picture' },
  { id: 4077, hints: 6 },
  { id: 4078, hints: 7 },
  { id: 4080, tip: true, answer: 'picture' },
  { id: 4081, hints: 10 },
  { id: 4095, hints: 6 },
  { id: 5006, tip: true, answer: 'text' },
  { id: 5010, hints: 7 },
  { id: 7003, tip: true, answer: 'text' },
  { id: 7005, hints: 7 },
  { id: 1201, hints: 8 },
  { id: 1202, hints: 10 },
  { id: 1203, hints: 11 },
  { id: 1204, hints: 8 },
  { id: 1205, hints: 6 },
  { id: 1206, hints: 12 },
  { id: 1207, hints: 12 },
  { id: 1208, hints: 12 },
];
