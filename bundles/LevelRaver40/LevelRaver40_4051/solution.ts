/*
 * Drags thirteen things to the girl, with the stone dropped on the car before the chain, hidden at
 * first, is used.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  for (const thing of ['curtain', 'sheet', 'coat', 'socks', 'wire', 'waterPipes', 'bag', 'rope', 'flower', 'faucet']) {
    await drag(thing, 'girlConnector');
  }
  await drag('stone', 'car');
  await drag('chain', 'girlConnector');
  await drag('umbrella', 'girlConnector');
  await drag('lightningRod', 'girlConnector');
};
