/*
 * Plays one level through by sending its gestures in a fixed order. Each call is awaited, so a
 * drag, tap or slide ends before the next begins, and both shoes go to the same connector one
 * after the other.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, doubleTap, slide }: Player) => {
  await drag('#bgShoes1', 'manRightShoesConnector');
  await drag('#bgShoes2', 'manRightShoesConnector');
  await slide('manLeftHandTouch1', 'down');
  await tap('womanHandTouch2');
  await tap('manRightHandTouch1');
  await slide('womanHeadTouch', 'left', 90);
  await slide('womanHatTouch', 'up');
  await slide('#bgGrass', 'left', 110);
  await drag('#bgHat', 'manLeftHeadConnector');
  await tap('womanHandTouch1');
  await drag('bgScroll', 'womanHandConnector');
  await tap('manLeftHandTouch2');
  await slide('manRightHandTouch2', 'right');
  await slide('manLeftHeadTouch', 'left');
  await slide('manRightHeadTouch', 'right', 90);
  await drag('moveShoes2', 'womanShoesConnector');
  await doubleTap('manRightCollarTouch');
};
