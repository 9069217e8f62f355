/*
 * Plays the level through from start to finish and tells the workbench which dead end is intended.
 * The order matters: a hiding place is opened before its tool is used, and the clipper and the axe
 * do their first job before they go to the rope.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const cutWith = (tool: string) => drag(tool, 'nannvScope');
  await cutWith('winnower');
  await cutWith('cat');
  await slide('lighterScope', 'right');
  await tap('lighter');
  await slide('kbScope', 'up');
  await drag('clipper', 'clipperScope');
  await cutWith('clipperDrag');
  await cutWith('clipper');
  await slide('hydrantScope', 'right');
  await drag('axe', 'window1');
  await cutWith('boli');
  await cutWith('axe');
  await slide('#m-guizi2', 'right', 90);
  await cutWith('scissor');
  await tap('window');
  await cutWith('bird');
  await slide('#m-guizi3', 'right', 90);
  await cutWith('glass');
  await tap('btn');
  await cutWith('shrimp');
  await tap('btn1');
  await cutWith('fish');
};

/**
 * An open bag or hydrant proves that the tool was already found, so a tool out of sight then
 * counts as spent while its first target still waits.
 */
export const meant: Meant = {
  // The clipper or the axe went to the rope before its first job; an added hint says so.
  deadEnd: ({ isShown }) =>
    (isShown('clipperScope') && isShown('#m-bao') && !isShown('clipper')) ||
    (isShown('window1') && isShown('#m-guizi1') && !isShown('axe')),
};
