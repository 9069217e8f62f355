import type { Player } from 'tools/workbench';

export default async ({ drag, slide }: Player) => {
  const spendOn = async (...things: number[]) => {
    for (const thing of things) await drag('moneyOneTouchNode', `c${thing}Connector`);
  };
  await spendOn(1, 3, 5, 7, 8, 9, 10, 11, 12, 6);
  await slide('#doorClose', 'left');
  await spendOn(4);
  await drag('moneyOneTouchNode', 'bareGround');
};
