import type { Meant, Player } from 'tools/workbench';

export const meant: Meant = {
  // The names in the strip and the caption of close-ups are only read.
  names: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15].map((number) => `level1202.sound${number}`),
};

export default async ({ slide, tap, until }: Player) => {
  await until('perspectiveMirror');
  await tap('qunziArea');
  await tap('#baoxian');
  await tap('bigMask');
  await tap('#baozhen');
  await tap('beiziArea');
  await tap('boziArea');
  await tap('ryArea');
  await slide('bookArea', 'up');
  await tap('shoujiArea');
  await tap('#shouj');
  await tap('bigMask1');
  await slide('lajArea', 'left');
  await tap('qingshuArea');
  await tap('photoArea');
  await tap('bigMask');
  await tap('#shexiangtou');
  await tap('#jiankong1');
  await tap('bigMask1');
};
