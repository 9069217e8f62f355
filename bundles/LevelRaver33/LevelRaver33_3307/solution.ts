/*
 * Replays one fixed run of swipes, drags and taps on nodes found by name; each gesture is awaited
 * before the next begins, so the order of the lines is the order of play.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await slide('toukuiTouchNode', 'up');
  await slide('clothTouchNode', 'down');
  await drag('hanbaoDrag', 'manConnector');
  await drag('dengDrag', 'dengConnector');
  await drag('cloudDrag', 'cloudConnector');
  await drag('sunDrag', 'sunConnector');
  await drag('youDrag', 'youConnector');
  await slide('knifeTouchNode', 'up');
  await drag('knifeDrag', 'knifeConnector');
  await slide('xiangTouchNode', 'up');
  await drag('paoDrag', 'paoConnector');
  await slide('xiangThrowTouchNode', 'down');
  await tap('phoneClickNode');
  await tap('phoneBtn');
};
