import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  for (const thing of ['fz', 'mfb', 'kuzi', 'shuiguan', 'mutou', 'curtain', 'xian', 'tree']) await drag(`${thing}Drag`, 'womanConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('siwaDrag', 'womanConnector');
  await drag('shenziDrag', 'womanConnector');
};
