import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  const spendOn = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  await spendOn('window');
  await spendOn('bed1');
  await spendOn('background');
  await spendOn('pet');
  await spendOn('caregiver');
  await spendOn('staff');
  await spendOn('nightstand');
  await spendOn('heat');
  await spendOn('food');
  await spendOn('grandpa');
  await spendOn('grandma');
  await tap('pillowTouchNode');
  await spendOn('kid');
};
