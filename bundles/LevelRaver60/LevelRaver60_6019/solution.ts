import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide, hearOut }: Player) => {
  await hearOut();
  await slide('#shitou', 'right');
  for (const lure of ['cunzhe', 'shouban', 'dianping', 'jiege', 'lanqiu', 'hulu', 'bianshenqi', 'zhuqingting', 'shouji'])
    await drag(lure, 'connectors');
  await tap('btnClick');
  await drag('bianfuxia', 'connectors');
};
