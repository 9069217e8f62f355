/*
 * Plays the level in scene.tsx with twelve gestures, awaited one after another and aimed at the
 * names of its nodes.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await tap('curtainClickNode');
  await slide('doorTouchNode', 'left');
  await drag('jiandao', 'photoConnector');
  await tap('cabinetClickNode');
  await tap('kongtiaoClickNode');
  await tap('holeTouchNode');
  await drag('chuiziDrag', 'qiqiuduiConnector');
  await slide('handTouchNode', 'left');
  await slide('beiziTouchNode', 'up');
  await slide('dengTouchNode', 'down');
  // The scissors are needed a second time, so cutting the photo must not use them up.
  await drag('jiandao', 'xinlangConnector');
  await drag('hongbaoDrag', 'qhbConnector');
};
