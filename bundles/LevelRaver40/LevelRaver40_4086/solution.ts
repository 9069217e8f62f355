import type { Player } from 'tools/workbench';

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
