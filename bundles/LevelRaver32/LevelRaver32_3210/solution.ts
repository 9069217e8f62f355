import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await slide('leftHandTouchNode', 'up');
  await tap('upHandClickNode');
  await slide('rightMaskTouchNode', 'up');
  await tap('leftShoeClickNode');
  await slide('sitEyeTouchNode', 'down');
  await slide('rightDuziTouchNode', 'down');
  await slide('rightLegTouchNode', 'left');
  await slide('baoTouchNode', 'up');
  await drag('fssDrag', 'upFaceConnector');
  await tap('wuyunClickNode');
  await slide('shuziTouchNode', 'up');
  await drag('shuzi', 'womanHairConnector');
};
