/*
 * Plays the level through by drags, slides and taps; the slides and the bill come before `man` and
 * `cabinet` are paid, since their zones start hidden.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const spendOn = async (...things: string[]) => {
    for (const thing of things) await drag('moneyOneTouchNode', `${thing}Connector`);
  };
  await spendOn('grandma', 'grandpa', 'child', 'bed', 'hotPot');
  // Between portrait (x 292) and window (x 548).
  await drag('moneyOneTouchNode', 'bareWall');
  await spendOn('window', 'door');
  await slide('doorTouchNode', 'left', 100);
  await spendOn('man');
  await slide('cabinetTouchNode', 'left');
  await tap('paperClickNode');
  await tap('paperDetailNode');
  await spendOn('cabinet', 'phone', 'table', 'photo', 'fan');
};
