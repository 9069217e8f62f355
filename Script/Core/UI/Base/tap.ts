import type { Node, TouchEvent } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { TimeUtils } from '../../Utils/TimeUtils';

export const clickSound = () => AudioManager.getInstance().playSound('click');

/** A tap counts when it lasted longer than `minPress` seconds. Binding again replaces what was bound for the node itself. */
export function onTap(node: Node, callback: (event: TouchEvent) => void, minPress: number, playClick: boolean) {
  let pressed = Number.POSITIVE_INFINITY;
  node.offOwner(node);
  node.on('touchstart', () => (pressed = TimeUtils.getTime()), node);
  const lifted = (event: TouchEvent) => {
    if (!TimeUtils.isPassTime(pressed, minPress)) return;
    if (playClick) clickSound();
    callback(event);
  };
  node.on('touchend', lifted, node);
}
