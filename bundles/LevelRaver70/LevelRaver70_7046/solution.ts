import type { Meant, Player } from 'tools/workbench';

export default async ({ slide, tap }: Player) => {
  await slide('treeTouchNode', 'left');
  await slide('doorTouchNode', 'right');
  for (let gadget = 12; gadget >= 1; gadget--) await tap(String(gadget));
};

export const meant: Meant = {
  // Light lies in the air, not on the ground.
  silent: ['moonlight'],
};
