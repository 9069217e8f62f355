/*
 * Walks through the level's solution: each awaited gesture finishes before the next, and the
 * numbered spots come last.
 */
import type { Player } from 'tools/workbench';

export default async ({ doubleTap, drag, slide, tap }: Player) => {
  await tap('cabinet7ClickNode');
  await doubleTap('windowClickNode');
  await tap('curtainClickNode');
  await slide('lampTouchNode', 'up');
  await drag('#finger1', 'mirrorConnector');
  for (let spot = 1; spot <= 10; spot++) await tap(String(spot));
};
