/*
 * Plays the level from the first tile to the last, one awaited step after another. The order
 * matters, because some pieces and zones start hidden and come into play later.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, until, wait }: Player) => {
  await drag('useText_1', 'connector_1');
  await drag('useText_8', 'connector_8');
  await slide('text_8', 'up', 90);
  await drag('useText_2_1', 'connector_2_1');
  await drag('useText_2_2', 'connector_2_2');
  await drag('useText_2_3', 'connector_2_3');
  await drag('useText_2_4', 'connector_2_4');
  await drag('useText_3_1', 'connector_3_1');
  await drag('useText_3_2', 'connector_3_2');
  await slide('fuNode_1', 'up', 180);
  await slide('fuNode_2', 'up', 180);
  await drag('useText_6_1', 'connector_6_1');
  await drag('useText_9_1', 'connector_9_1');
  await drag('useText_9_2', 'connector_9_2');
  await drag('useText_6_2', 'connector_6_2');
  await drag('useText_7', 'connector_7');
  await drag('useText_4', 'connector_4');
  await until('clNode_1');
  // They are still on their way down.
  await wait(0.5);
  // The upper half starts 50 below the scroll's middle, so 100 upwards brings it to 50 above, the
  // place of its other half.
  await slide('#new_text_14_1', 'up', 100);
  await slide('#new_text_14_4', 'up', 100);
  await slide('#new_text_14_7', 'left', 100);
  await drag('useText_5', 'connector_5');
  await tap('touchDoor');
  await tap('touchDoor');
  await tap('touchDoor');
  await drag('useText_6_3', 'baoConnector');
  await drag('useText_11', 'connector_11');
};
