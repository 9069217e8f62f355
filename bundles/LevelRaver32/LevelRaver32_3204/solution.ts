import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await tap('rightFingerClickNode');
  await slide('middleHandTouchNode', 'down');
  await drag('middleClothDrag', 'manConnector');
  await tap('cloudTouchNode');
  await drag('fajiaDrag', 'womanFajiaConnector');
  await tap('rightDuziClickNode');
  await slide('manFaceTouchNode', 'left', 90);
  await drag('xianglianDrag', 'xianglianConnector');
  await slide('middleHzpTouchNode', 'up');
  await drag('hzpDrag', 'middleFaceConnector');
  await slide('manLegTouchNode', 'left');
};
