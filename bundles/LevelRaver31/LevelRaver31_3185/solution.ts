import type { Player } from 'tools/workbench';

export default async ({ tap }: Player) => {
  for (let pair = 1; pair <= 12; pair++) {
    await tap(`left${pair}`);
    await tap(`right${pair}`);
  }
};
