import type { Player } from 'tools/workbench';

/** Longer than any line. */
const line = 6;

export default async ({ drag, wait }: Player) => {
  const give = async (gift: string, home: string) => {
    await drag(gift, home);
    await wait(line);
  };
  await give('moneyDrag', 'rightConnector');
  await give('photoDrag', 'leftConnector');
  await give('foodDrag', 'rightConnector');
  await give('phoneDrag', 'leftConnector');
  await give('zhuanDrag', 'rightConnector');
  await give('bookDrag', 'leftConnector');
  await give('liandaoDrag', 'rightConnector');
  await give('cameraDrag', 'leftConnector');
  await wait(line);
  await drag('leftChild', 'rightChildConnector');
};
