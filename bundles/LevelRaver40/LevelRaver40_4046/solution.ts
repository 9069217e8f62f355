/*
 * Plays the level through from the first lock to the last, using the node names of scene.tsx, and
 * waits for most gates to vanish before it goes on.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, doubleTap, until, isShown }: Player) => {
  const opened = (gate: number) => until(() => !isShown(`floodgate${gate}`));
  await drag('#yaoshi', 'lockConnector1');
  await slide('signalTowerTouch', 'down');
  await doubleTap('phoneTouch');
  await drag('battery', 'lockConnector3');
  await opened(3);
  // The melon is needed twice: she eats it first, then its rind goes to gate 4, whose zone starts
  // hidden.
  await drag('watermelon', 'watermelonConnector');
  await drag('watermelon', 'lockConnector4');
  await opened(4);
  await drag('#lajiao', 'dogNode');
  await opened(5);
  await drag('niao', 'lockConnector6');
  await opened(6);
  await drag('poleVertical', 'lockConnector7');
  await opened(7);
  await drag('flower', 'lockConnector8');
  await opened(8);
  await drag('#yun', '#yun2');
};
