import type { Player } from 'tools/workbench';

export default async ({ tap, slide, wait }: Player) => {
  const find = async (...animals: number[]) => {
    for (const animal of animals) {
      await tap(String(animal));
      await wait(0.5);
    }
  };
  const middle = { x: 375, y: 800 };
  // What the phone shows at first, …
  await find(17, 7, 3, 4, 11, 5, 19, 18);
  // … the garden on the left, …
  await slide(middle, 'right', 350);
  await find(1, 15, 13, 6, 2);
  // … and the café on the right.
  await slide(middle, 'left', 350);
  await slide(middle, 'left', 350);
  await find(14, 8, 12, 10, 9, 16);
};
