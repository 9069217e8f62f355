/*
 * Plays the level through from start to end by dragging: the scissors first, then the same money
 * to one target after another, with the towel just before the last payment. Each drag is awaited,
 * so the order holds.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  const pay = (target: string) => drag('moneyTouch', target);
  await drag('scissors', 'hairConnector');
  await pay('sandConnector');
  await pay('sisterConnector');
  await pay('pengConnector');
  await pay('stoolConnector');
  await pay('wallConnector');
  await pay('windowConnector');
  await pay('manConnector');
  await pay('#m10-2');
  await pay('girlHandConnector');
  await pay('#m12-1');
  await pay('cloudsConnector');
  await drag('towel', 'girlHeadConnector');
  await pay('girlHeadConnector2');
};
