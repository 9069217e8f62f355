/*
 * Plays the Christmas level from start to finish, one awaited move at a time, by the names of its
 * items and zones.
 */
import type { Player } from 'tools/workbench';

/**
 * The box is tapped before the dress is dragged, because the dress starts hidden. The egg, locked
 * and hidden at first, comes last.
 */
export default async ({ drag, tap, slide }: Player) => {
  await drag('yaodaiDrag', 'duziConnector');
  await drag('huazpDrag', 'hzpConnector');
  await tap('liwu1ClickNode');
  await drag('qipaoDrag', 'woman2Connector');
  await drag('ggxDrag', 'ggxConnector');
  await tap('tofaClickNode');
  await slide('huotuiClickNode', 'down');
  await drag('baoziDrag', 'tosConnector');
  await drag('tanggDrag', 'tangConnector');
  await tap('woman2HandClickNode');
  await drag('maozi2Drag', 'maozi1Connector');
  await drag('lajiDrag', 'lajiConnector');
  await drag('danDrag', 'pziConnector');
};
