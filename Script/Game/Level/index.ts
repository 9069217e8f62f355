/** What level scripts import. The bases of the special kinds lie in their folders, so that only their levels load them. */
export { type Drag, LevelDramaBase, level } from './base/LevelDramaBase';
export { type ActionEntry, LevelActionTable } from './patterns/LevelActionTable';
