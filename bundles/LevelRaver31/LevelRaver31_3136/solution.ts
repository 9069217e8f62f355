/*
 * Plays the level through, waiting for each move before the next: six notes, the dragged plunger,
 * five more notes, then a tap that precedes the last note.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  const spendOn = async (...zones: string[]) => {
    for (const zone of zones) await drag('moneyOneTouchNode', zone);
  };
  await spendOn('grandmaConnector', 'yupengConnector', 'shuiguanConnector', 'bareWall', 'kuaidiConnector', 'matsaiConnector');
  await drag('matongsai2', 'mtsConnector');
  await spendOn('baobaoConnector', 'boyClothConnector', '#keng', 'dongliConnector', 'chuangConnector');
  await tap('windowClickNode');
  await spendOn('windowConnector');
};
