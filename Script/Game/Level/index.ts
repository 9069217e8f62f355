/** What level scripts import. The bases of the special kinds lie in their folders, so that only their levels load them. */
export { type Drag, LevelDramaBase, level } from './base/LevelDramaBase';
export type { Line } from './base/LevelMoves';
export type { ActionEntry, Drop } from './patterns/ActionEntry';
export { DragOrder } from './patterns/DragOrder';
export { LevelActionTable, withActionTable } from './patterns/LevelActionTable';
export { LevelChoiceRounds, type Round } from './patterns/LevelChoiceRounds';
export { LevelDragRules, type TouchNodeDo } from './patterns/LevelDragRules';
export { LevelPhotoFix } from './patterns/LevelPhotoFix';
export { LevelProgressCounter } from './patterns/LevelProgressCounter';
export { LevelQueue, type Subject } from './patterns/LevelQueue';
export { LevelStackClimb, type PieceEntry } from './patterns/LevelStackClimb';
export { LevelTwoSideSort, type SortEntry } from './patterns/LevelTwoSideSort';
export { LevelValueMeter } from './patterns/LevelValueMeter';
export { ScrollingBackdrop } from './patterns/ScrollingBackdrop';
