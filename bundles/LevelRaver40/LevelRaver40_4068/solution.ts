/*
 * Plays the level by touch, to a win or to a loss. Both runs undress the men in the same order;
 * they differ in the phone, which is either brought to phoneConnector at the end or thrown down at
 * the start.
 */
import type { Player } from 'tools/workbench';
import { suitNames } from './wardrobe';

async function strip({ slide, tap, doubleTap }: Player) {
  const toss = (thing: string) => slide(thing, 'down', 160);
  await tap('shoesTouch');
  await toss('coat');
  // From the outermost pair inwards, since the later ones start hidden.
  for (const pair of [1, 2, 3, 4, 5]) await toss(`kuzi${pair}`);
  await tap('bagTouch');
  await toss('bag');
  await doubleTap('pocketBestieTouch');
  await toss('necklace');
  await toss('gold');
  await slide('sunglassesTouch', 'down');
  await toss('overcoat');
  await toss('doctor');
  await slide('pocketManTouch', 'up');
  for (const suit of suitNames) await toss(suit);
}

export default async (player: Player) => {
  await strip(player);
  await player.drag('phone', 'phoneConnector');
};

export const lose = async (player: Player) => {
  await player.slide('phone', 'down', 160);
  await strip(player);
};
