import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await drag('table', 'manConnector');
  await tap('doorClickNode');
  await drag('bingxiang', 'manConnector');
  await drag('kongtiao', 'manConnector');
  await drag('yyx', 'womanConnector');
  await drag('lajitong', 'manConnector');
  await slide('caocongTouchNode', 'left', 100);
  await drag('xigua', 'manConnector');
  await drag('chuangtougui', 'manConnector');
  await drag('shuinitong', 'manConnector');
  await slide('curtainTouchNode', 'right');
  await drag('ball', 'manConnector');
  await slide('yunTouchNode', 'right');
  await drag('bingChair', 'manConnector');
};

export const lose = async ({ drag, tap }: Player) => {
  await drag('yyx', 'manConnector');
  await drag('table', 'manConnector');
  await drag('lajitong', 'manConnector');
  await tap('doorClickNode');
  await drag('zhixiang', 'manConnector');
};

/** Until the kiss the box can spoil it. */
export const meant: Meant = { win: true };
