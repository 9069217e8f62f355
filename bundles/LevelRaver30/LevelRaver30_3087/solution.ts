/*
 * Plays the level to its end, one awaited move at a time. The purchases use up all sixteen notes
 * of the scene's stack, and the dog's falls between two taps on the door.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  const spendOn = async (...things: string[]) => {
    for (const thing of things) await drag('moneyOneTouchNode', `${thing}Connector`);
  };
  await spendOn('grandpa', 'bed', 'quilt', 'shoe', 'table', 'roof', 'door');
  await tap('doorClickNode');
  await spendOn('dog');
  await tap('doorClickNode');
  await spendOn('window', 'photo', 'pot', 'light', 'calendor', 'washCloth', 'broom');
  await drag('moneyOneTouchNode', 'bareWall');
};
