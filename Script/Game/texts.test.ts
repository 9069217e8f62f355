import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { system } from 'engine';
import { openStage } from 'tools/popups/stage';
import { expect, it } from 'vitest';
import { LevelManager } from './Level/LevelManager';

it('Chinese is at hand whatever the player reads, before any level is entered', async () => {
  system.language = 'en';
  await openStage();
  const texts = PolyglotManager.getInstance();
  expect([texts.t('added.rules'), texts.t_CN('added.rules')]).toEqual(['Rules', '规则']);
  expect(LevelManager.getInstance().getLevelById(7004)!.name).toMatch(/^[\u4e00-\u9fff]+$/);
});
