/*
 * Checks the curtain that covers the stage while a level loads: it blocks taps, exists once
 * however often it is asked for, and goes when the level's textures are ready.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PrefabManager } from 'Script/Core/Manager/PrefabManager';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { PrefabConfig } from 'Script/Game/Config/PrefabConfig';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { isShown, openStage } from 'tools/popups/stage';
import { expect, it } from 'vitest';

const cover = () => PrefabManager.getInstance().show({ prefabInfo: PrefabConfig.TransitionPage, parent: ShieldingLayer.node()! });

it('the curtain rises when the level can be seen, and can fall again', async () => {
  const player = await openStage();
  for (let level = 0; level < 2; level++) {
    cover();
    await player.wait(0.1);
    // Asked for again while the first is still up, which must not add a second one; the count
    // below stays 1.
    cover();
    await player.wait(1);
    const covers = ShieldingLayer.node()!.children.filter(({ name }) => name === 'TransitionPage');
    expect([isShown(player, 'TransitionPage'), covers.length]).toEqual([true, 1]);
    // The tap is refused, and the error names the curtain's background as the node in the way.
    await expect(player.tap('Canvas')).rejects.toThrow('TransitionPage/bg');
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY);
    await player.wait(0.25);
    expect(isShown(player, 'TransitionPage')).toBe(false);
  }
});

it('a curtain that comes later than its level does not stay', async () => {
  const player = await openStage();
  // The level is already seen, so the curtain must go without a ready event.
  LevelManager.getInstance().isLevelSeen = true;
  cover();
  await player.wait(0.5);
  expect(isShown(player, 'TransitionPage')).toBe(false);
});
