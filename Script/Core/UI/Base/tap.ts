import type { Node, TouchEvent } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { TimeUtils } from '../../Utils/TimeUtils';

export const clickSound = () => AudioManager.getInstance().playSound('click');

/**
 * A tap counts when it lasted longer than `minPress` seconds; without that even one that began and ended within a slow
 * frame does. Binding again replaces what was bound for the node itself. `isButton`: all fingers on it together are one tap, as
 * the last one lifts, or two of them would open two popups.
 */
export function onTap(node: Node, callback: (event: TouchEvent) => void, minPress: number, playClick: boolean, isButton = false) {
  let pressed: number | undefined;
  node.offOwner(node);
  node.on('touchstart', () => (pressed = TimeUtils.getTime()), node);
  const lifted = (event: TouchEvent) => {
    if (isButton && event.touches.length > 1) return;
    if (pressed === undefined || (minPress > 0 && !TimeUtils.isPassTime(pressed, minPress))) return;
    if (playClick) clickSound();
    callback(event);
  };
  node.on('touchend', lifted, node);
}
