import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await tap('girl1/hair/click');
  await tap('girl1/g1-belly/click');
  await drag('skirt', 'g1p-err');
  await tap('girl2/hand/click');
  await drag('brush', 'g2b-err');
  await tap('girl2/leg/click');
  await drag('movehair', 'g3hair');
  await tap('girl3/head/click1');
  await tap('girl3/head/click2');
  await tap('girl3/leg/click');
  await tap('girl3/loin/click');
  await slide('movegirl1', 'right');
};
