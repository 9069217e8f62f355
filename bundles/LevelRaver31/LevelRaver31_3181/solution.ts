/*
 * Plays the level through to the lift-off. Some steps depend on earlier ones: the dress before
 * phone2Drag, the mouse hole before nailao, and the light switch before shiyouDrag.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('hlsDrag', 'manSitConnector');
  await tap('huasaClickNode');
  await drag('cheDrag', 'manSitConnector');
  await drag('ximeizhi', 'manSitConnector');
  await drag('rhyDrag', 'manSitConnector');
  await drag('nvzhuangDrag', 'shiyouConnector');
  await drag('phone2Drag', 'shiyouHandConnector');
  await tap('dongClickNode');
  await drag('nailao', 'manSitConnector');
  await drag('youxiji', 'shiyouConnector');
  await tap('kgClickNode');
  await drag('shiyouDrag', 'windowConnector');
  await drag('kslDrag', 'manSitConnector');
};
