/** Runs in the page of the finished game, on the game's own clock. */
import { type Component, stage } from 'engine';

/** The scene that stands, and whether the player can touch it: a level lies behind its curtain first. */
export function where() {
  const level = stage.canvas?.node.components.find((one): one is Component & { _isLevelReady: boolean } => '_isLevelReady' in one);
  let hasCurtain = false;
  stage.root.walk(({ name }) => {
    hasCurtain ||= name === 'TransitionPage';
  });
  return { scene: stage.sceneName, isOpen: !hasCurtain && level?._isLevelReady !== false };
}
