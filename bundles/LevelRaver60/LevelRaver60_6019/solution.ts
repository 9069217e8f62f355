import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, tap, slide, hearOut }: Player) => {
  await hearOut();
  await slide('#shitou', 'right');
  for (const lure of ['cunzhe', 'shouban', 'dianping', 'jiege', 'lanqiu', 'hulu', 'bianshenqi', 'zhuqingting', 'shouji'])
    await drag(lure, 'connectors');
  await tap('btnClick');
  await drag('bianfuxia', 'connectors');
};

export const meant: Meant = {
  // Ball and gourd are one figure: each answers, but not the air between them.
  silent: ['heSP'],
};
