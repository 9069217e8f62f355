import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('copterPropellerDrag', 'dragonBoatConnector');
  await drag('albumenPowderDrag', 'dragonBoatConnector');
  await drag('drumstickDrag', 'dragonBoatConnector');
  await drag('cattailDrag', 'dragonBoatConnector');
  await tap('phoneTouchNode');
  await tap('speedTouchNode');
  await tap('doubleSpeedTouchNode');
  await drag('radishDrag', 'dragonBoatConnector');
  await drag('oarDrag', 'dragonBoatConnector');
  await drag('sharkDrag', 'dragonBoatConnector');
  await drag('energyDrinkDrag', 'dragonBoatConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('peopleDrag', 'waterConnector');
};
