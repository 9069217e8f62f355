import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await tap('cabinetNode');
  await drag('iron', 'ironConnector');
  await drag('lemonade', 'lemonadeConnector');
  await drag('needle', 'manAll');
  await drag('hairMove', 'hairConnector');
  await drag('curlyHairStick', 'curlyHairStickConnector');
  await tap('cabinetNode2');
  await drag('cord', 'cordConnector');
  await drag('quilt', 'quiltConnector');
};

export const lose = async ({ drag, tap }: Player) => {
  await drag('cosmetics', 'cosmeticConnector');
  await drag('pilatory', 'pilatoryConnector');
  await drag('lemonade', 'lemonadeConnector');
  await tap('cabinetNode');
  await drag('iron', 'ironConnector');
  await tap('cabinetNode2');
  await drag('cord', 'cordConnector');
  await drag('quilt', 'quiltConnector');
};

export const meant: Meant = {
  // The two warnings are read among the hints, and never spoken.
  names: ['level4086.sound9', 'level4086.sound10'],
};
