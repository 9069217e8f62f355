import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  for (const who of ['mama', 'meimei', 'zuxian', 'mao']) await drag('moneyOneTouchNode', `${who}Connector`);
  await tap('wcClickNode');
  await drag('moneyOneTouchNode', 'babaConnector');
  await tap('windowClickNode');
  await tap('doorClickNode');
  await tap('sofaClickNode');
  await tap('tvClickNode');
  for (const who of ['jige', 'xiaotou', 'wangshu', 'tv']) await drag('hlqAll', `${who}Connector`);
  await drag('riceDrag', 'niuConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('hlqAll', 'laoshuConnector');
};
