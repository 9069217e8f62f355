import { openBareStage } from 'Script/Core/bare-stage';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { engine, MemoryStorage, Node, SceneAsset, stage, system } from 'engine';
import { expect, it, vi } from 'vitest';
import { GameUser } from '../Data/GameUser';
import { OnlineTimeLayer } from './OnlineTimeLayer';

it('five minutes of play open the new levels for a day, and count anew afterwards', async () => {
  const player = await openBareStage();
  system.storage = new MemoryStorage();
  GameUser._instance = undefined;
  const user = GameUser.getInstance();
  const toast = vi.spyOn(ToastManager.getInstance(), 'show').mockImplementation(() => {});
  const node = new Node('OnlineTimeLayer');
  stage.scene!.addChild(node);
  const layer = node.addComponent(OnlineTimeLayer);
  const play = (seconds: number) => {
    for (let i = 0; i < seconds; i++) layer.updateDataSecond();
  };

  play(299);
  expect([user.unlockLatestTime, toast.mock.calls.length]).toEqual([0, 0]);
  play(1);
  expect([user.unlockLatestTime, user.unlockLatestLineTime, toast.mock.calls.length]).toEqual([engine.now() + 86_400_000, 300, 1]);
  play(1000);
  expect([user.unlockLatestLineTime, toast.mock.calls.length]).toEqual([300, 1]);

  stage.runScene(new SceneAsset({ name: 'Next', nodes: [], pictures: {}, rigs: {}, clips: {} }));
  await player.wait(0.1);
  expect(layer.isValid).toBe(true);
  toast.mockRestore();
});
