/*
 * Plays the dormitory through once by dragging named things onto named zones, in an order in which
 * each is ready when its turn comes.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, until, isShown }: Player) => {
  await drag('weiqunDrag', 'womanConnector');
  for (const rubbish of ['laji1Drag', 'laji2Drag', 'laji3Drag', 'laji4Drag', 'paomian1', 'paomian2Drag']) {
    await drag(rubbish, 'lajitongConnector');
  }
  await tap('doorClickNode');
  await drag('shachongji', 'shachongjiConnector');
  // Waits for the bin's zone to go instead of counting seconds; the mop has its turn after that.
  await until(() => !isShown('lajitongConnector'));
  await drag('tuobaDrag', 'womanConnector');
  await drag('jiandao', 'moguConnector');
  await drag('beiziDrag', 'xiyijiConnector');
  await drag('beizi2Drag', 'xiyijiConnector');
  await drag('waziDrag', 'xiyijiConnector');
  await drag('shachongji', 'mouseConnector');
  await drag('saizi', 'matongConnector');
  await drag('dabianDrag', 'matong2Connector');
  await drag('jimao', 'womanConnector');
};
