/*
 * Plays the level through: opens the three covers first, taps fourteen hiders, then zooms in twice
 * before tapping the fifteenth.
 */
import type { Player } from 'tools/workbench';

export default async ({ tap, slide, pinch }: Player) => {
  await slide('cabinetTouchNode', 'right', 90);
  await tap('cakeTouchNode');
  await slide('bagTouchNode', 'up', 90);
  for (let player = 1; player <= 14; player++) await tap(String(player));
  // The spots keep up with the zoom.
  for (let times = 0; times < 2; times++) await pinch({ x: 375, y: 500 }, 100, 500);
  await tap('15');
};
