import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await drag('daiDrag', 'womanConnector');
  await slide('manShoeTouchNode', 'left');
  await drag('erjiDrag', 'manConnector');
  await tap('womanLegClickNode');
  await tap('fengshanClickNode');
  await drag('manHairDrag', 'womanConnector');
  await drag('manClothDrag', 'manHeadConnector');
  await drag('phone', 'womanConnector');
  await slide('baoTouchNode', 'up');
  await drag('gutou', 'dogConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('xsDrag', 'manConnector');
};
