/*
 * Plays the level through, awaiting each step: ten things go to mianConnector, and the taps and
 * the two other drags come just before something that starts hidden or locked.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('dasuanDrag', 'mianConnector');
  await drag('jiemo', 'mianConnector');
  await drag('guan', 'mianConnector');
  await drag('xiaomila', 'mianConnector');
  await tap('#men1');
  await drag('lapian', 'mianConnector');
  await drag('man2Drag', 'mianConnector');
  await tap('#dj4');
  await drag('taikula', 'mianConnector');
  await drag('tengjiaoDrag', 'mianConnector');
  await drag('fanqie', 'scConnector');
  await drag('scLajiao', 'mianConnector');
  await drag('dahuoji', 'jiConnector');
  await drag('jiDrag', 'mianConnector');
};
