/*
 * Plays two runs through the helpers it is handed: a full solution, and one that gives six of the
 * same zones the opposite note.
 */
import type { Player } from 'tools/workbench';

const past = 'moneyOneTouchNode';
const future = 'moneyTwoTouchNode';

export default async ({ drag, doubleTap, until }: Player) => {
  await drag(past, 'connector1');
  await drag(future, 'connector2');
  await drag(past, 'connector4');
  await drag(past, 'connector3');
  await drag(future, 'connector5');
  await drag(past, 'connector6');
  for (const zone of [7, 8, 9, 10]) await drag(future, `connector${zone}`);
  await drag(past, 'connector11');
  await drag(past, 'footOfBed');
  // The pension starts locked and hidden, so the run waits for it before going on to the last
  // drag.
  await until('moneyDrag');
  await doubleTap('balconyClickNode');
  await drag('moneyDrag', 'connector13');
};

export const lose = async ({ drag }: Player) => {
  for (const zone of [5, 8, 9, 10, 7]) await drag(past, `connector${zone}`);
  await drag(future, 'connector1');
};
