import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('cat', 'girlConnector');
  await drag('durian', 'girlConnector');
  await drag('flower', 'girlConnector');
  await tap('wcDoor');
  await drag('tShirt', 'girlConnector');
  await tap('iceboxTouch');
  await drag('eggplant', 'girlConnector');
  await drag('toilet', 'girlConnector');
  await drag('tablecloth', 'girlConnector');
  await drag('scissors', 'scissorsConnector');
  await drag('armpitHair', 'girlConnector');
  await drag('wicker', 'girlConnector');
  await drag('cosmetic', 'girlConnector');
  await drag('dog', 'dogConnector');
};
