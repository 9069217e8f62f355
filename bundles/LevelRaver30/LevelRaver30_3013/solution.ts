/*
 * Plays a level through in twelve taps, drags and slides, awaiting each before the next starts.
 * The order is fixed, and tixudao is dragged twice, to man1BeardConnector and then to
 * womanLegConnector.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await tap('man2handClickNode');
  await drag('bestManCorsage', 'groomIsCorsage');
  await tap('bestMansHand');
  await tap('maidsHand');
  await drag('tixudao', 'man1BeardConnector');
  await drag('handFlowerTouchNode', 'handFlowerConnector');
  await drag('tixudao', 'womanLegConnector');
  await drag('womanLegFurTouchNode', 'man1HeadConnector');
  await drag('bridesmaidTouSha', 'headDressConnector');
  await slide('man1EyeClickNode', 'left');
  await tap('woman1Mouth');
  await drag('man1All', 'woman1All');
};
