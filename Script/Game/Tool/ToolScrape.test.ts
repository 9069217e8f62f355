import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { DrawnMask } from 'engine/drawing';
import { begin, onStage } from 'tools/samples/sample';
import { scratchCard } from 'tools/samples/scratch-card';
import { expect, test, vi } from 'vitest';
import { LevelDramaBase } from '../Level/base/LevelDramaBase';
import { ToolScrape } from './ToolScrape';

class Lottery extends LevelDramaBase {}

test('holes are rubbed at once; with a fifth of the middle left, all goes and the owner hears it once', async () => {
  const { level, player } = await begin(Lottery, scratchCard);
  const music = [vi.spyOn(AudioManager.getInstance(), 'playBGM'), vi.spyOn(AudioManager.getInstance(), 'stopMusic')];
  const tool = level.nodeOf('card').getComponent(ToolScrape) as ToolScrape;
  const foil = tool.maskNode.getComponent(DrawnMask) as DrawnMask;
  const rows = Array.from({ length: 11 }, (_, row) => [-1, 1].map((side) => onStage(10 + 100 * side * (-1) ** row, row * 20 - 90)));
  await player.rub(onStage(-90, -90), rows.flat(), { seconds: 8 });
  expect([foil.lets(onStage(0, 10)), foil.lets(onStage(0, 180)), foil.node.active]).toEqual([false, true, true]);
  expect([music[0].mock.lastCall, music[1].mock.calls.length]).toEqual([['wipe'], 1]);

  const done = vi.fn();
  tool.initMaskPoints(done, level);
  for (let i = 0; i < 2; i++) await player.tap(onStage(10, 10));
  expect([tool.hidePointsNum, tool.hidePoints.length]).toEqual([121, 120]);
  await player.rub(onStage(-90, -90), rows.flat(), { seconds: 8 });
  expect([done.mock.contexts.map((owner) => owner === level), tool.hidePoints.length, foil.node.active]).toEqual([[true], 24, false]);
});
