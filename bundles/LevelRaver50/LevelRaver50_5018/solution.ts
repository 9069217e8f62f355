import type { Player } from 'tools/workbench';

/** Doors only rattle until the two have had their say. */
const opening = 5;

export default async ({ drag, tap, slide, wait }: Player) => {
  const wrap = async (...things: string[]) => {
    for (const thing of things) await drag(thing, 'zongziScope');
  };
  await wait(opening);
  await wrap('mushroom', 'yumi', 'pig', 'ham', 'hair');
  for (const place of ['duck', 'refrigerator', 'gui', 'gui2', 'chuang']) await tap(place);
  await slide('guo', 'up');
  await slide('door', 'left');
  await slide('cabinet', 'left', 100);
  await drag('hammer', 'fissure');
  await wrap('peanut', 'egg', 'xia', 'ludou', 'hongdou', 'banli', 'xie', 'nuomi', 'lachang', 'ball');
};

export const lose = async ({ drag, slide, wait }: Player) => {
  await wait(opening);
  await drag('pig', 'zongziScope');
  await slide('cabinet', 'left', 100);
  await drag('ball', 'zongziScope');
};
