/*
 * Plays the level through by dragging notes, sliding and tapping named nodes, and offers a second,
 * one-drag run that gives the money to the child.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  const spend = async (...things: string[]) => {
    for (const thing of things) await drag('moneyOneTouchNode', thing);
  };
  // These ten, the bankbook and the drawer make 12 drags, as many as the stack has notes.
  await spend('cockroach', 'dog', 'trash', 'fly', 'urinal', 'wall', 'box', 'floor', 'girl', 'man');
  await slide('bankbookNodeSide1', 'up');
  await tap('bankbookNodeClick1');
  await spend('bankbook');
  await tap('bankbookClick');
  await slide('drawerSide', 'down');
  await spend('drawer');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'kid');
};
