import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, isShown, slide, until }: Player) => {
  const tickle = async (tool: string, foot: string) => {
    await drag(tool, foot);
    await until(() => !isShown('happy'));
  };
  await tickle('scratch', 'foot5');
  await tickle('duster', 'foot1');
  await tickle('feather', 'foot7');
  await tickle('plunger', 'foot6');
  await tickle('frog', 'bigFoot');
  await tickle('zuiDrag', 'foot2');
  await slide('lobsterScope', 'down');
  await tickle('lobster', 'foot3');
  await drag('iron', 'stone');
  await tickle('needle', 'foot8');
  await drag('crab', 'girlScope');
};

/** She is cut loose before she has confessed. */
export const lose = async ({ drag }: Player) => {
  await drag('crab', 'girlScope');
};

export const meant: Meant = {
  // The handle of the rooster's leg, which is drawn beside it.
  unseen: ['zuiDrag'],
};
