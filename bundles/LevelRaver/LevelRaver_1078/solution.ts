/*
 * Plays the level through to the last letter. Each lid is opened before the letter under it is
 * taken, and the cabinet comes before the hammer, which starts hidden; letters already in sight
 * need one tap.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const take = (place: string) => tap(`answerLoveLetter${place}`);
  await slide('bedTouchNode', 'up');
  await take('Bed');
  await slide('#paint', 'left');
  await take('Paint');
  await take('TrashCan');
  await tap('bearDollClickNode');
  await take('BearDoll');
  await take('Pocket');
  await tap('cabinetClickNode');
  await take('Cabinet');
  await take('Hand');
  await tap('girlShoeClickNode');
  await take('Shoe');
  await drag('#hammer', 'floorConnector');
  await take('Floor');
  await tap('dressingTableClickNode');
  await take('Drawer');
  await slide('tableTouchNode', 'up');
  await take('Desk');
};
