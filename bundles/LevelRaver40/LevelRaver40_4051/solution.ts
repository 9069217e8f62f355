import type { Player } from 'tools/workbench';

export default async ({ drag, slide, wait }: Player) => {
  for (const thing of ['curtain', 'sheet', 'coat', 'socks', 'wire', 'waterPipes', 'bag', 'rope', 'flower', 'faucet']) {
    await drag(thing, 'girlConnector');
    await wait(0.6);
  }
  await drag('stone', 'car');
  await wait(1);
  await drag('chain', 'girlConnector');
  await wait(0.6);
  // The street is wider than the screen.
  await slide({ x: 600, y: 700 }, 'left', 300);
  await drag('umbrella', 'girlConnector');
  await drag('lightningRod', 'girlConnector');
};
