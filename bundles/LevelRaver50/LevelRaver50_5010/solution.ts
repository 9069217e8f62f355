/*
 * Plays the level to the rescue or to the loss, both by way of the same walk past the first six
 * neighbours.
 */
import type { Meant, Player } from 'tools/workbench';

/**
 * The guard is left out, as none of his replies is right.
 */
const rightReplies = [2, 9, 16, 23, 30, 37];

export async function talkDown({ choose }: Player, neighbours = rightReplies.length) {
  for (const line of rightReplies.slice(0, neighbours)) await choose(`sound${line}`);
}

export default async (player: Player) => {
  await talkDown(player);
  await player.until('answers');
  await player.drag('bang', 'jingcha');
};

/** Words alone don't arm him. */
export const lose = async (player: Player) => {
  await talkDown(player);
  await player.choose('sound44');
};

export const meant: Meant = { secondPlace: 'street' };
