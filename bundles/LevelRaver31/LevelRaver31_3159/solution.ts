/*
 * Plays the level by node name, once to a win and once to a loss. Both runs share the same helpers
 * and differ in whether the dog is shorn before it is moved, and in the dryer at the end.
 */
import type { Player } from 'tools/workbench';

/** Eight of the ten, none of which has to do with the dog. */
async function allButTheDog({ drag, tap, slide }: Player) {
  // The scissors go first, because furDrag starts hidden and locked.
  await drag('jiandao', 'renConnector');
  await drag('furDrag', 'womanConnector', { atOnce: true });
  await drag('#m13', 'womanConnector');
  await tap('bingxiang1ClickNode');
  await drag('qiezi', 'womanConnector');
  await slide('kongtiaoTouchNode', 'up');
  await drag('fish', 'womanConnector');
  await drag('shuicao', 'womanConnector');
  await drag('tuopa', 'womanConnector');
  await tap('bingxiang2ClickNode');
  await drag('beef', 'womanConnector');
  await tap('outDoorClickNode');
  await drag('liutiao', 'womanConnector');
}

async function underTheDog({ drag, slide }: Player) {
  // The dog has to leave before the hammer can reach dibanConnector, which starts hidden.
  await slide('dogTouchNode', 'right');
  await drag('chuizi', 'dibanConnector');
  await drag('hongbao', 'womanConnector');
}

export default async (player: Player) => {
  await allButTheDog(player);
  await player.drag('jiandao', 'dogConnector');
  await player.drag('dogfur', 'womanConnector');
  await underTheDog(player);
  await player.drag('#m14', 'womanConnector');
};

export const lose = async (player: Player) => {
  await allButTheDog(player);
  await underTheDog(player);
};
