import type { Player } from 'tools/workbench';

export default async ({ drag, tap, wait }: Player) => {
  await drag('dasuanDrag', 'mianConnector');
  await wait(5);
  await drag('jiemo', 'mianConnector');
  await wait(5);
  // He is never too full for more.
  await drag('guan', 'mianConnector');
  await drag('xiaomila', 'mianConnector');
  await tap('#men1');
  await drag('lapian', 'mianConnector');
  await wait(5);
  await drag('man2Drag', 'mianConnector');
  await tap('#dj4');
  await drag('taikula', 'mianConnector');
  await wait(5);
  await drag('tengjiaoDrag', 'mianConnector');
  await drag('fanqie', 'scConnector');
  await drag('scLajiao', 'mianConnector');
  await wait(5);
  await drag('dahuoji', 'jiConnector');
  await drag('jiDrag', 'mianConnector');
};
