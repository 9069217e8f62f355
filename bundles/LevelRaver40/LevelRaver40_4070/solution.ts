import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('curtain1', 'manAll1');
  await drag('curtain2', 'manAll1');
  await slide('manArmTouch2', 'down');
  await drag('mike', 'manAll3');
  await tap('manHeadTouch3');
  await slide('manHeadTouch2', 'right');
  await drag('soundNode1', 'footstepConnector2');
  await drag('soundNode2', 'footstepConnector3');
  await slide('manHeadTouch1', 'down');
  await slide('manHeadTouch1_2', 'left', 90);
  await slide('manHandTouch1', 'down');
  await drag('shoeMove2', 'manShoeConnector3');
};
