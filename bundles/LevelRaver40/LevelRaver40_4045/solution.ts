/*
 * Plays the level from first tap to last drag, awaiting each step before the next. The tissue
 * serves twice: first for the groom's lips, then for her mother's tears.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await tap('manHairTouch');
  await drag('insole', 'manFoodConnector');
  await tap('#xianqi');
  await drag('tissue', 'manLipConnector');
  await tap('womanHeadTouch');
  await drag('headdress', 'girlHeaddressConnector');
  await drag('tissue', 'bestieHeadConnector');
  await drag('socks', 'cake');
  await drag('brush', 'womanBodyConnector');
  await tap('#m6');
  await slide('manPantsTouch', 'up');
  await drag('flower', 'girlConnector');
  await drag('chestFlower', 'girlConnector');
};
