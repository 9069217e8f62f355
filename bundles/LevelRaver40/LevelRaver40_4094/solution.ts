/*
 * Plays the level from start to finish: seven drags to the candidates, then the dress out of the
 * safe, the plate, the mask and finally the gun.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, hearOut, slide, tap }: Player) => {
  for (const thing of ['testPaper', 'magnifier', 'computer', 'ruler', 'lock', 'bullseye', 'girlAll']) await drag(thing, 'manConnector');
  await tap('boxTouch');
  await drag('skirt', 'girlConnector');
  await hearOut();
  await drag('plate', 'manConnector');
  await slide('girlTouch', 'up');
  await drag('facepiece', 'girlConnector');
  await hearOut();
  await drag('gun', 'girlConnector');
};
