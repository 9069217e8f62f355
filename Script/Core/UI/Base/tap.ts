import type { Finger, Node, TouchEvent } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { TimeUtils } from '../../Utils/TimeUtils';

/** Units that a thumb slides while it taps: 15 points on a small phone. */
export const slip = 30;

export const clickSound = () => AudioManager.getInstance().playSound('click');

type Touch = Pick<Finger, 'location' | 'startLocation'> & { isInterrupted?: boolean };
type Lifted = (event: TouchEvent) => void;

/**
 * A tap counts when it lasted longer than `minPress` seconds; without that even one that began and ended within a slow
 * frame does. Binding again replaces what was bound for the node itself. `hears` tells which fingers have tapped.
 */
export function onTap(node: Node, callback: Lifted, minPress: number, playClick: boolean, hears: (node: Node, lifted: Lifted) => void) {
  let pressed: number | undefined;
  node.offOwner(node);
  node.on('touchstart', () => (pressed = TimeUtils.getTime()), node);
  hears(node, (event) => {
    if (pressed === undefined || (minPress > 0 && !TimeUtils.isPassTime(pressed, minPress))) return;
    if (playClick) clickSound();
    callback(event);
  });
}

/** A finger that slides off a button has thought better of it. */
export function onButtonLift(node: Node, lifted: Lifted) {
  node.on('touchend', lifted, node);
}

/** The finger lifts on the node, or beside it where `counts` says so: things are small, and thumbs slide. */
export function onLift(node: Node, lifted: Lifted, counts: (event: TouchEvent) => boolean = isSlip) {
  node.on('touchend', lifted, node);
  const left = (event: TouchEvent) => {
    if (node.activeInHierarchy && !event.isInterrupted && counts(event)) lifted(event);
  };
  node.on('touchcancel', left, node);
}

/** Whether the finger has only tapped. A touch that the system has taken away is no tap, wherever the finger was. */
export const isSlip = ({ location, startLocation, isInterrupted }: Touch) =>
  !isInterrupted && Math.hypot(location.x - startLocation.x, location.y - startLocation.y) <= slip;
