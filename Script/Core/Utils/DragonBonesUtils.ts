/*
 * Plays skeleton animations on a node and finds their slots, bones and events. Each method looks
 * up the node's `Skeleton` anew, so nothing is kept between calls. A node without one leads to a
 * log entry or a plain fallback, not to an exception. `playOnceX` clears the listeners and then
 * relies on `playOnce` to start the run and add the new one.
 */
import { log, type Node, Skeleton, type SkeletonEvent, type Track } from 'engine';

/**
 * Both adding and clearing go through this list, so a kind left out of it would be neither heard
 * nor cleared by default.
 */
const kinds: SkeletonEvent[] = [
  'START',
  'LOOP_COMPLETE',
  'COMPLETE',
  'FADE_IN',
  'FADE_IN_COMPLETE',
  'FADE_OUT',
  'FADE_OUT_COMPLETE',
  'FRAME_EVENT',
  'SOUND_EVENT',
];

export class DragonBonesUtils {
  static getArmatureDisplay(node: Node) {
    return node.getComponent(Skeleton);
  }

  static isAnim(node: Node) {
    return !!DragonBonesUtils.getArmatureDisplay(node);
  }

  static getSlot(node: Node, name: string) {
    // A node without a skeleton and a skeleton without the slot both end as null, with the same
    // warning.
    const slot = DragonBonesUtils.getArmatureDisplay(node)?.findSlot(name) ?? null;
    if (!slot) log.warn('DragonBonesUtils getSlot', node.name, '节点不存在，或节点隐藏了，或插槽名字写错');
    return slot;
  }

  static getBone(node: Node, name: string) {
    const bone = DragonBonesUtils.getArmatureDisplay(node)?.findBone(name) ?? null;
    if (!bone) log.warn('DragonBonesUtils getBone', node.name, '节点不存在，或节点隐藏了，或骨骼名字写错');
    return bone;
  }

  /**
   * A missing bone is warned about twice, once by `getBone` and once here, and then reads as 0.
   */
  static getBoneRotation(node: Node, name: string): number {
    const bone = DragonBonesUtils.getBone(node, name);
    if (!bone) log.warn('骨骼不存在，使用默认值：0');
    return bone?.rotation ?? 0;
  }

  static play(node: Node, animation: string, times = 1) {
    displayOf(node)?.playTimes(animation, times);
  }

  static isHasAnimation(node: Node, animation: string) {
    return !!DragonBonesUtils.getArmatureDisplay(node)?.hasAnimation(animation);
  }

  /** Without such an animation the caller goes on at once. */
  static playOnce(node: Node, animation: string, onDone: (track?: Track) => void) {
    // Also false for a node without a skeleton, so `onDone` still runs, with no track, and a
    // sequence of steps doesn't stall.
    if (!DragonBonesUtils.isHasAnimation(node, animation)) {
      log.error('DragonBonesUtils 没有这个动作名字 ', animation);
      return onDone();
    }
    const display = DragonBonesUtils.getArmatureDisplay(node);
    display?.playTimes(animation, 1);
    display?.addListener('COMPLETE', onDone, node);
  }

  /** Those who waited for an earlier run hear nothing of this one. */
  static playOnceX(node: Node, animation: string, onDone: (track?: Track) => void) {
    // Has to come first: afterwards it would also remove the listener that `playOnce` has just
    // added. It clears every kind in `kinds`, including listeners from `addAllEvent`.
    DragonBonesUtils.removeAllEvent(node);
    DragonBonesUtils.playOnce(node, animation, onDone);
  }

  static addAllEvent(node: Node, listener: (track: Track) => void) {
    const display = displayOf(node);
    for (const kind of kinds) display?.addListener(kind, listener, node);
  }

  static removeAllEvent(node: Node, which: readonly SkeletonEvent[] = kinds) {
    const display = displayOf(node);
    for (const kind of which) display?.removeListeners(kind);
  }
}

function displayOf(node: Node) {
  const display = DragonBonesUtils.getArmatureDisplay(node);
  if (!display) log.warn('DragonBonesUtils armatureDisplay == null');
  return display;
}
