import type { Node, TouchEvent } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { TimeUtils } from '../../Utils/TimeUtils';

/** Units that a thumb slides while it taps: 15 points on a small phone. */
const slip = 30;

export const clickSound = () => AudioManager.getInstance().playSound('click');

/**
 * A tap counts when it lasted longer than `minPress` seconds; without that even one that began and ended within a slow
 * frame does. Binding again replaces what was bound for the node itself. `isButton`: all fingers on it together are one tap, as
 * the last one lifts, or two of them would open two popups; and a finger that slides off has thought better of it.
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
  if (isButton) node.on('touchend', lifted, node);
  else onLift(node, lifted);
}

/** The finger lifts on the node, or beside it where `counts` says so: things are small, and thumbs slide. */
export function onLift(node: Node, lifted: (event: TouchEvent) => void, counts: (event: TouchEvent) => boolean = isSlip) {
  node.on('touchend', lifted, node);
  const left = (event: TouchEvent) => {
    // Inside, the touch was interrupted.
    if (node.activeInHierarchy && !node.contains(event.location) && counts(event)) lifted(event);
  };
  node.on('touchcancel', left, node);
}

export const isSlip = ({ location, startLocation }: TouchEvent) =>
  Math.hypot(location.x - startLocation.x, location.y - startLocation.y) <= slip;
