/*
 * Plays the level through, one awaited drag after another: the suitcase, five envelopes, three
 * tools, six notes, and at last the mother herself.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, until }: Player) => {
  await drag('xiang', 'woman1Connector');
  // The sister's first zone must come before her second, which starts hidden.
  for (const zone of ['leftOlder', 'leftHouse', 'leftWoman21', 'leftWoman22', 'leftMan1'])
    await drag('moneyOneTouchNode', `${zone}Connector`);
  // The mother's last look starts hidden, so its appearance marks the end of her house.
  await until('older3');
  for (const tool of ['saoba', 'chan', 'maoxian']) await drag(tool, 'rightWomanConnector');
  await drag('moneyTwoTouchNode', 'rightTableConnector');
  await drag('moneyTwoTouchNode', 'rightWall');
  for (const zone of ['rightBed', 'rightMan', 'rightWoman', 'child']) await drag('moneyTwoTouchNode', `${zone}Connector`);
  await drag('leftOlder', 'rightHouseConnector', { atOnce: true });
};

export const meant: Meant = { secondPlace: 'album' };
