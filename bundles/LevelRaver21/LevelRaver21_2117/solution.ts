/*
 * Plays the level through to the tenth door, waiting before each gift until the previous door is
 * gone. Doors 3 and 5 take taps instead; at the latter, four moves send the gap once around the
 * lock. A second run drags the drill, to lose.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, until, isShown }: Player) => {
  const before = (door: number) => until(() => door === 1 || !isShown(`door${door - 1}`));
  const give = async (door: number) => {
    await before(door);
    await drag(`answer${door}`, 'manConnector');
  };

  await give(1);
  await give(2);
  await until('#n1-1');
  await tap('walletClickNode');
  await until('bigPhotoClickNode');
  await tap('bigPhotoClickNode');
  await give(4);
  for (const piece of ['#pz1', '#pz4', '#pz3', '#pz1']) await tap(piece);
  await give(6);
  await give(7);
  await before(8);
  await tap('answer8ClickNode');
  await give(8);
  await give(9);
  await give(10);
};

export const lose = async ({ drag }: Player) => {
  await drag('drill', 'manConnector');
};
