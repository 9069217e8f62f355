/*
 * Plays the washing level through to its end and, in `lose`, to a defeat, awaiting each gesture
 * before the next one starts.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const give = (place: string) => drag('childAll', place);

  await give('womanConnector');
  await drag('washboard', 'washboardConnector');
  await give('manConnector');
  await give('yeyeConnector');
  // The door has to be moved first, because the three `xlmConnector` zones start hidden; the
  // toilet, window and television get their taps for the same reason.
  await slide('#men22', 'left', 80);
  await give('xlmConnector1');
  await give('xlmConnector2');
  await give('xlmConnector3');
  await give('catConnector');
  await give('dogConnector');
  await give('fishTankConnector');
  await give('washerConnector');
  await tap('#csmen');
  await give('toiletConnector');
  await tap('windowTouch');
  await give('windowConnector');
  await give('waterDispenserConnector');
  await tap('TVTouch');
  await give('TVConnector2');
};

/** The other channel is all mud. */
export const lose = async ({ drag, tap }: Player) => {
  await tap('TVTouch');
  await tap('TVBtmTouch');
  await drag('childAll', 'TVConnector1');
};
