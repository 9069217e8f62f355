import type { Meant, Player } from 'tools/workbench';

const sea = { x: 375, y: 160 };

export default async ({ drag, tap, slide, hearOut, until }: Player) => {
  await tap('clickHair');
  await until('fengshan');
  await tap('kutuiClick');
  for (const thing of ['siwa4', 'siwa1', 'siwa2', 'siwa3', 'mianmo', 'baobao', 'waitao', 'jinbiao']) await drag(thing, sea);
  await drag('fengshan', 'connector2');
  await drag('gangling', sea);
  await hearOut();
  await slide('koudai', 'up');
  await tap('qiantiao');
  await drag('hongshu', 'connector1');
};

// The counter is a weight, and runs down.
export const meant: Meant = { counter: true };

export const lose = async ({ drag }: Player) => {
  await drag('waitao', sea);
  await drag('yaodai', sea);
};
