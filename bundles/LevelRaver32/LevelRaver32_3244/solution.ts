import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, until }: Player) => {
  await drag('yaoshiDrag', 'manConnector');
  await drag('bookDrag', 'manConnector');
  await drag('man', 'inHouseConnector');
  await until('womanDa');
  await until('bazhang');
  await drag('baoDrag', 'womanConnector');
  await tap('phoneClickNode');
  await tap('yuyinClickNode');
  await drag('photo', 'manConnector');
  await slide('womanHeadTouchNode', 'up', 120);
  await drag('zuiDrag', 'manConnector');
  await tap('door8ClickNode');
  await tap('xx1');
  await until('card');
  await tap('xx4');
};
