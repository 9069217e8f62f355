/*
 * Plays animations and hides or shows parts of a figure. Parts vanish in two independent ways: by
 * taking away a slot's attachment, which the shared map remembers for its return, or by setting
 * alpha to 0, which needs no memory. Bone-wide calls go through slotData and treat each slot on
 * that bone. Methods that take a node look up its Skeleton first and change nothing without one.
 */
import { type Node, Skeleton, type Track } from 'engine';

/** What each figure wore on the slots that are hidden now. */
let hidden = new WeakMap<Skeleton, Map<string, string | null>>();

const skeletonOf = (node: Node) => node.getComponent(Skeleton);

export class SpineUtils {
  static getSlot(node: Node, name: string) {
    return skeletonOf(node)?.findSlot(name) ?? null;
  }

  static getBone(node: Node, name: string) {
    return skeletonOf(node)?.findBone(name) ?? null;
  }

  static setSkin(node: Node, skin: string) {
    skeletonOf(node)?.setSkin(skin);
  }

  static play(node: Node, animation: string, loop = true) {
    skeletonOf(node)?.setAnimation(animation, loop);
  }

  /** Calls back at the end of every loop of that animation. */
  static playCallBack(node: Node, animation: string, loop = false, onComplete?: (track: Track) => void) {
    const skeleton = skeletonOf(node);
    skeleton?.setAnimation(animation, loop);
    // The listener sits on the skeleton, not on this one animation, so the name check holds back
    // the ends of others.
    skeleton?.setCompleteListener((track) => {
      if (track.animation === animation) onComplete?.(track);
    });
  }

  /** In hundredths of a second. */
  static getSpineAnimationTime(node: Node, animation: string): number {
    // The result is in seconds, rounded to two decimals: 1.236 becomes 124 / 100 = 1.24. Without a
    // skeleton it is 0.
    return Math.round((skeletonOf(node)?.durationOf(animation) ?? 0) * 100) / 100;
  }

  static setSlotAttachment(skeleton: Skeleton, name: string, show: boolean) {
    const slot = skeleton.findSlot(name);
    if (!slot) return;
    const worn = hidden.get(skeleton) ?? new Map<string, string | null>();
    hidden.set(skeleton, worn);
    if (show) {
      // A slot with no entry was not hidden here and keeps what it wears.
      if (worn.has(name)) slot.attachment = worn.get(name) ?? null;
      return;
    }
    // Hiding twice must not lose the attachment: the second time the slot already holds null, so a
    // remembered "hat" is kept.
    if (!worn.get(name)) worn.set(name, slot.attachment);
    slot.attachment = null;
  }

  static setBoneAttachment(skeleton: Skeleton, bone: string, show: boolean) {
    for (const slot of skeleton.slotData) if (slot.bone === bone) SpineUtils.setSlotAttachment(skeleton, slot.name, show);
  }

  /** Everything on the bone that holds this slot. */
  static setSlotToBoneColor(skeleton: Skeleton, name: string, show: boolean) {
    // Finds the slot's bone and switches the attachments of all its slots, not their alpha.
    const slot = skeleton.slotData.find((data) => data.name === name);
    if (slot) SpineUtils.setBoneAttachment(skeleton, slot.bone, show);
  }

  static setBoneColor(skeleton: Skeleton, bone: string, show: boolean) {
    for (const slot of skeleton.slotData) if (slot.bone === bone) SpineUtils.setSlotColor(skeleton, slot.name, show);
  }

  static setSlotColor(skeleton: Skeleton, name: string, show: boolean) {
    const slot = skeleton.findSlot(name);
    if (slot) slot.alpha = show ? 1 : 0;
  }

  static getBoneColor(skeleton: Skeleton, bone: string): boolean {
    // Only the first slot on the bone is asked, and any alpha other than 1, such as 0.5, gives
    // false.
    const first = skeleton.slotData.find((slot) => slot.bone === bone);
    return !!first && skeleton.findSlot(first.name)?.alpha === 1;
  }

  /** Forgets what was hidden; a level starts with it. */
  static initAttatchment() {
    // The slots themselves are not touched: one hidden before this stays bare, since showing it
    // finds no entry.
    hidden = new WeakMap();
  }
}
