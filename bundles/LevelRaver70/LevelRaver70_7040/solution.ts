/*
 * Plays the level to its end in the order of tipIndex, from the stone at 0 to the silk at 8. With
 * the hit on the snake the nine placed things make the 10 of totalNum.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await drag('stoneDrag', 'girlConnector');
  await drag('salixLeafDrag', 'handConnector');
  await drag('hairDrag', 'ropeNode1');
  await tap('geckoTouchNode');
  await drag('tailDrag', 'handConnector');
  await slide('goldenCudgelTouchNode', 'down');
  await drag('goldenCudgelDrag', 'handConnector');
  await slide('candyTouchNode', 'up');
  await drag('candyDrag', 'handConnector');
  await tap('weedTouchNode');
  await drag('brickDrag', 'snakeConnector');
  await drag('snakeDrag', 'handConnector');
  // Only possible now without losing, since the hit above has set isHaveBeenUsed.
  await drag('brickDrag', 'girlConnector');
  await tap('phoneTouchNode');
  await drag('ramieSilkDrag', 'handConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('brickDrag', 'girlConnector');
};
