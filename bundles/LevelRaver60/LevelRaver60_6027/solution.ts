/*
 * Plays the level through by the names of its nodes, each move awaited before the next. Shutter
 * and small door open first because they cover tools, the spanner comes before the can, and the
 * ladder before the bulb.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide, hearOut, until }: Player) => {
  await hearOut();
  await slide('#guim', 'left');
  await tap('#xmen');
  await tap('xianClick');
  await drag('lj', 'connector1');
  await drag('saizi', 'connector2');
  for (const bottle of ['x1', 'x2', 'x3']) await drag(bottle, 'connector3');
  await drag('xcq', 'connector4');
  await drag('chuanglian', 'connector5');
  await drag('mabu', 'connector6');
  await drag('mabu2', 'connector7');
  await drag('banshou', 'connector8');
  await drag('sh', 'connector9-1');
  await drag('sh', 'connector9-2');
  await drag('tizi', 'connector10-1');
  await drag('dengpao', 'connector10-2');
  await until('girl');
  await tap('koudai');
  await tap('xs');
  await drag('yaoshi', 'connector12');
};

/**
 * Uses the key straight away, with no chore done.
 */
export const lose = async ({ drag }: Player) => {
  await drag('yaoshi', 'connector12');
};
