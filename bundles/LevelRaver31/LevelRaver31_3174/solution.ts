import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  await drag('moneyDrag', 'rightConnector');
  await drag('photoDrag', 'leftConnector');
  await drag('foodDrag', 'rightConnector');
  await drag('phoneDrag', 'leftConnector');
  await drag('zhuanDrag', 'rightConnector');
  await drag('bookDrag', 'leftConnector');
  await drag('liandaoDrag', 'rightConnector');
  await drag('cameraDrag', 'leftConnector');
  await drag('leftChild', 'rightChildConnector');
};
