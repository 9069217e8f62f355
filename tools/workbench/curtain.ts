/** What a player sees as the curtain rises. */
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { type Node, Skeleton, Sprite, stage } from 'engine';
import { choose, enter } from './game';
import { onLine } from './line';
import { shownIn } from './sight';

const lacksPicture = (node: Node) => {
  const [sprite, figure] = [node.getComponent(Sprite), node.getComponent(Skeleton)];
  return sprite?.frame?.isLoaded === false || figure?.rig?.textures.some(({ isLoaded }) => !isLoaded);
};

/** Enters the level on a slow line. */
export async function checkCurtain(id: number): Promise<string[]> {
  await choose(id);
  const events = EventManager.getInstance();
  const holes = new Set<string>();
  const look = () => {
    for (const { name } of shownIn(stage.root, lacksPicture)) holes.add(name);
  };
  events.regisEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY, look, holes);
  await onLine({ seconds: 0.05 }, () => enter(id)).finally(() => events.removeEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY, look, holes));
  look();
  return [...holes].map((name) => `On a slow line the curtain rises before the picture of "${name}" is there.`);
}
