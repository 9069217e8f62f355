import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { LevelDramaBase, level } from 'Script/Game/Level/base/LevelDramaBase';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { AudioClip, engine, SpriteFrame, Texture } from 'engine';
import { rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test, vi } from 'vitest';
import { LevelAssetsReleaseManager } from '../../Manager/LevelAssetsReleaseManager';
import { PrefabManager } from '../../Manager/PrefabManager';

@level('LevelRaver12_1234')
class Waiting extends LevelDramaBase {
  begun = 0;
  override startGame() {
    this.begun++;
  }
}

afterEach(() => engine.reset());

test('play begins when every picture is there, and only then others hear of it', async () => {
  const heard: number[] = [];
  const hear = () => heard.push(engine.time);
  EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_LEVEL_READY, hear, hear);
  const { level, player } = await rehearse<Waiting>('LevelRaver12_1234', [thing('#hat')]);
  await player.wait(1);
  expect([level.begun, heard.length, level.isLevelReadyAtResRequire()]).toEqual([1, 1, true]);
  EventManager.getInstance().removeEvent(SysEvent.EVENT_SYS_LEVEL_READY, hear, hear);
});

test('play waits for the top bar, which hears only once what the level wants of it', async () => {
  let settle: ((isWhole: boolean) => void) | undefined;
  const show = vi.spyOn(PrefabManager.getInstance(), 'show').mockImplementation(({ settled }) => {
    settle = settled;
  });
  const { level, player } = await rehearse<Waiting>('LevelRaver12_1234', []);
  await player.wait(3);
  expect(level.begun).toBe(0);
  settle?.(true);
  await player.wait(0.1);
  expect(level.begun).toBe(1);
  show.mockRestore();
});

test('a picture that never comes ends the level once, after half a minute', async () => {
  let failures = 0;
  const manager = LevelManager.getInstance();
  const { levelFailed } = manager;
  manager.levelFailed = () => failures++;
  const { level, player } = await rehearse<Waiting>('LevelRaver12_1234', []);
  // Ready by now; another one that waits for more is not.
  const late = level.node.addComponent('LevelRaver12_1234') as unknown as Waiting;
  late.usefulFrames.push('nowhere.png');
  await player.wait(14);
  // Nobody waits while he is away.
  engine.setShown(false);
  await player.wait(60);
  engine.setShown(true);
  await player.wait(15);
  expect(failures).toBe(0);
  await player.wait(3);
  expect([failures, late.begun]).toEqual([1, 0]);
  manager.levelFailed = levelFailed;
});

test('what a level used is given up when another one is ready', () => {
  const shelf = new LevelAssetsReleaseManager();
  const data = { region: [0, 0, 1, 1] as [number, number, number, number], width: 1, height: 1, anchorX: 0, anchorY: 0 };
  const frame = new SpriteFrame('hat', new Texture('hat', data));
  const clip = new AudioClip('hi', { seconds: 1 }).addReference();
  shelf.pushAssetsProxy('one', frame);
  shelf.pushAssetsProxy('two', frame);
  shelf.pushAssetsProxy('one', clip);
  shelf.pushAssetsProxy('one', null);
  shelf.onLevelReady('one');
  expect([frame.references, frame.texture.references, clip.references]).toEqual([1, 1, 2]);
  shelf.onLevelReady('two');
  shelf.onLevelReady('three');
  expect([frame.references, frame.texture.references, clip.references]).toEqual([0, 0, 0]);
});
