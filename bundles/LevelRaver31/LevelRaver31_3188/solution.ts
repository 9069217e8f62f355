import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('phone0', 'teacher');
  await drag('huatong', 'shuiConnector');
  await drag('honglingjin', 'hljConnector');
  await slide('jszTouchNode', 'up');
  await drag('jszDrag', 'faceConnector');
  await tap('leftWomanClickNode');
  await drag('gua', 'leftClothConnector');
  await slide('rightManTouchNode', 'up');
  await tap('paiClickNode');
  await tap('quantouClickNode');
  await tap('touxiaoClickNode2');
  await tap('teacherFaceClickNode');
  await tap('maoClickNode');
};
