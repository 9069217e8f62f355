import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  for (let pair = 1; pair <= 17; pair++) await drag(`answer1_${pair}`, `1_${pair}Connector`);
  await tap('img17ClickNode');
  await drag('tongDrag', 'img12Connector');
  await drag('pifengDrag', 'img10Connector');
};
