import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await drag('wallet', 'manBadStartConnector');
  await drag('moneyOneTouchNode', 'manBadConnector');
  await drag('moneyOneTouchNode', 'tableLeftConnector');
  await drag('moneyOneTouchNode', 'computerConnector');
  await drag('moneyOneTouchNode', 'computerConnector2');
  await drag('hotline', 'manGoodAll');
  await drag('nameCard', 'manGoodAll');
  await tap('doorNode');
  await drag('dadAll', 'manGoodAll');
  await slide('bagNode', 'up');
  await drag('phone', 'manGoodAll');
  await drag('manBadAll', 'manGoodAll');
  await tap('revoltEnd');
};

export const meant: Meant = {
  secondPlace: 'bedrooms',
};

export const lose = async ({ tap }: Player) => {
  await tap('revoltStart');
};
