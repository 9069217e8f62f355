/*
 * Plays the level through to a win with fourteen drags, twelve of them to the ladder, and offers
 * one tap that loses it.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  await drag('zhangDrag', 'tiziConnector');
  await drag('huaDrag', 'tiziConnector');
  await drag('yusanDrag', 'tiziConnector');
  // The bone's item starts out hidden in the scene, so the stone goes to the tiger before the bone
  // is dragged.
  await drag('shitouDrag', 'laohuConnector');
  await drag('gutouDrag', 'tiziConnector');
  await drag('longtouDrag', 'tiziConnector');
  await drag('caoDrag', 'tiziConnector');
  await drag('ganDrag', 'tiziConnector');
  await drag('pangxieDrag', 'tiziConnector');
  await drag('yaodaiDrag', 'tiziConnector');
  // The jar goes to the snake before the snake itself is taken.
  await drag('jiuDrag', 'sheConnector');
  await drag('sheDrag', 'tiziConnector');
  await drag('changDrag', 'tiziConnector');
  await drag('hair2', 'tiziConnector');
};

export const lose = async ({ tap }: Player) => {
  await tap('laohuClickNode');
};
