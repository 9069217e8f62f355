/*
 * Plays the level to its end, with eight gifts for each bill, and offers a second, losing run. A
 * cover has to be opened before the gift behind it can be dragged; one slide of the kitchen door
 * or the wardrobe frees two.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const his = (gift: string) => drag(gift, 'manConnector');
  const hers = (gift: string) => drag(gift, 'womanConnector');
  await his('#hua');
  await slide('doorClickNode', 'right');
  await his('weiqunDrag');
  await tap('kouhongClickNode');
  await his('kouhong');
  await his('#jinqi');
  await his('shouzhuo');
  await tap('qklClickNode');
  await his('qklDrag');
  await slide('zhiTouchNode', 'down');
  await his('baowenbei2');
  await slide('cabinetTouchNode', 'right', 100);
  await his('huaCloth');
  await hers('#qunzi');
  await hers('saodi');
  await hers('xizhuang');
  await slide('cabinet2TouchNode', 'down');
  await hers('fczDrag');
  await slide('cabinet3TouchNode', 'right');
  await hers('hongjiu');
  await hers('#qiuxie');
  await hers('yaoshiDrag');
  await slide('phoneTouchNode', 'up');
  await hers('phoneDrag');
};

/**
 * Her car key on his bill.
 */
export const lose = async ({ drag }: Player) => {
  await drag('yaoshiDrag', 'manConnector');
};
