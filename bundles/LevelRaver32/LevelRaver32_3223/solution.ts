import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  const add = (thing: string) => drag(thing, 'flowerConnector');
  await add('photoDrag');
  await tap('clothTouchNode');
  await add('redFlowerDrag');
  await tap('cabinetTouchNode');
  await add('xiaohuaDrag');
  await add('penzai');
  await tap('wcDoorTouchNode');
  await slide('curtainTouchNode', 'left');
  await add('huaban');
  await add('outFlower');
  await drag('jiandao', 'sofaConnector');
  await add('mianhua');
  await add('xiong');
  await add('faquan');
  await tap('eggClickNode');
  await tap('phoneClickNode');
  await add('egg2');
  await add('phoneFlower');
  await add('tieDrag');
};
