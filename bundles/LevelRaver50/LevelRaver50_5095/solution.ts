import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  const send = async (...chores: string[]) => {
    for (const chore of chores) await drag('moneyOneTouchNode', chore);
  };
  await send('window', 'pot', 'floor', 'ceiling', 'apron', 'basin', 'King', 'King1');
  await tap('cabinetNode');
  await send('cabinet');
  await tap('#m-pingfeng');
  await send('urinal');
  await drag('cap', 'lv');
  await send('bulb');
  await slide('#m-cao', 'left', 100);
  await drag('man', 'PagumaScope');
};
