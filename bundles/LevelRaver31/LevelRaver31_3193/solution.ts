import type { Player } from 'tools/workbench';

export default async ({ tap, slide }: Player) => {
  for (const thing of [
    'kuaidi',
    'yanjing',
    'diannao',
    'redCloth',
    'yellowCloth',
    'kuzi',
    'heisi',
    'xiongji',
    'cai',
    'cup',
    'bao',
    'hair',
    'xiangji',
  ])
    await tap(`${thing}ClickNode`);
  await slide('fujiTouchNode', 'up');
  await slide('rightHandTouchNode', 'left');
  await slide('leftHandTouchNode', 'right', 80);
  await slide('teethTouchNode', 'up');
  for (const thing of ['qiaokeli', 'rightHand', 'leftHand', 'yachi']) await tap(`${thing}ClickNode`);
};
