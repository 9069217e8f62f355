/*
 * Plays the level to its end by dragging dishes to ten eaters, opening each hiding place before
 * serving there; lose makes the one drag that fails.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const serve = (eater: string) => drag('moneyOneTouchNode', `${eater}Connector`);
  for (const eater of ['people1', 'people2', 'people3', 'draw']) await serve(eater);
  // The zone's name is spelled this way in the scene, so serve cannot build it.
  await drag('moneyOneTouchNode', 'catConnecotor');
  await tap('pinfengTouchNode');
  await serve('taijian');
  await tap('windowClickNode');
  await serve('bird');
  await slide('cabinetTouchNode', 'left', 80);
  await serve('cabinet');
  await drag('fireDrag', 'xiangluConnector');
  await serve('dengshen');
  await slide('buTouchNode', 'up');
  await serve('people5');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'huanhuanConnector');
};
