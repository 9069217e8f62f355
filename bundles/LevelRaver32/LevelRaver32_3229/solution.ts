import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  const loads = [
    'yinshuijiDrag',
    'liulianDrag',
    'jsDrag',
    'yalinDrag',
    'womanDrag',
    'woguaDtag',
    'catDrag',
    'thbDrag',
    'kongtiaoDrag',
    'jzpDrag',
  ];
  for (const load of loads) await drag(load, 'manConnector');
  await tap('cabinetClickNode');
  await drag('jinpai', 'manConnector', { atOnce: true });
};
