import type { Player } from 'tools/workbench';

export default async ({ drag, slide }: Player) => {
  await drag('weiqun', 'woman');
  for (const heap of ['rubbish1', 'rubbish2', 'rubbish3']) await drag(heap, 'dustbin');
  await drag('cleanwindowstool', '#chuangh3');
  await drag('cloth', 'woman');
  for (const fruit of ['fruit1', 'fruit2', 'fruit3']) await drag(fruit, '#pzi');
  await drag('jmcleantool', 'woman');
  await drag('woman', '#sst');
  await drag('killbug', 'woman');
  await slide('door', 'left');
  await drag('tuoba', 'woman');
};

export const lose = async ({ drag }: Player) => {
  await drag('weiqun', 'woman');
  await drag('fruit1', 'dustbin');
};
