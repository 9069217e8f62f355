/*
 * Plays the level to its end, stacking eighteen pieces with the bun last, and offers a second run
 * that takes the bun first.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide, until, text }: Player) => {
  const stack = async (...fillings: string[]) => {
    for (const filling of fillings) await drag(`${filling}Drag`, 'burgerConnector');
  };
  await stack('bacon', 'duck', 'chickenchop', 'pineapple', 'cheese', 'egg', 'lettuce', 'crab', 'cucumber', 'porkchop', 'mushroom');
  await tap('fridgeTouchNode1');
  await tap('fridgeTouchNode2');
  await tap('cabinetTouchNode');
  await slide('doorTouchNode', 'right', 70);
  await drag('waterDrag', 'waterConnector');
  await drag('hammerDrag', 'floorConnector');
  // The salad's handle starts hidden, so the run waits for it before stacking.
  await until('saladDrag');
  await stack('potato', 'beefchop', 'onion', 'ham', 'tomato', 'salad');
  // Eleven fillings and six more make seventeen, which leaves only the bun.
  await until(() => text('textNumLabel') === '17/18');
  await stack('bun');
};

export const lose = async ({ drag }: Player) => {
  await drag('bunDrag', 'burgerConnector');
};
