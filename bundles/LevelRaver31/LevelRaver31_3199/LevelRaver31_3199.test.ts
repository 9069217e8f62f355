import { t } from 'Script/Core/I18n/translate';
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test('a spanner on the puddle is sent to what leaks behind the door', async () => {
  log.print = undefined;
  const { drag, slide, wait, text } = await openGame();
  await enter(3199);
  await slide('bedTouchNode', 'up');
  await wait(1);
  await drag('moneyOneTouchNode', 'bedConnector');
  await wait(5);
  await drag('moneyOneTouchNode', 'puddle', { atOnce: true });
  await wait(0.2);
  expect(text('womanSay')).toBe(t('level3199.addedToiletDoor'));
});
