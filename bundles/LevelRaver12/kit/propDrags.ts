import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import type { Drag } from 'Script/Game/Level';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import type { Node } from 'engine';
import type { Extendable } from './Extendable';

export interface SetDragOptions {
  /** Without it no drop counts. In a level with a `dropChain` it says that the chain counts as the target too. */
  endCondition?: boolean;
  /** Before the thing is hidden. */
  success?: () => void;
  fail?: () => void;
  startFunc?: () => void;
  moveFunc?: () => void;
  /** Around every drop. */
  firstCallBack?: () => void;
  lastCallBack?: () => void;
}

/** A chain is thin: 20 units on every side belong to it. */
const chainMargin = { x: 40, y: 40 };

/** Props that are scenery until their cue, and can be dragged from then on. */
export function withPropDrags<Base extends Extendable>(base: Base) {
  abstract class PropDrags extends base {
    /** Something plays: no tap finds anything, and nothing is added to a chain. */
    isAnim = false;
    /** The node whose children make a chain that things are hung on. */
    dropChain: Named | undefined;
    private readonly orderedLayers = new Set<Node>();

    /** A second call for the same thing replaces its target, and what the new options name. */
    setDrag(name: string, target: Named, options: SetDragOptions) {
      const thing = this.nodeOf(name);
      this.myInitDrag(thing);
      const handler = name.replace(/^[#$]/, '');
      const { startFunc, moveFunc } = options;
      Object.assign(this, startFunc && { [`${handler}Start`]: startFunc }, moveFunc && { [`${handler}Move`]: moveFunc }, {
        [`${handler}End`]: (drag: Drag) => this.dropProp(drag, thing, target, options),
      });
    }

    private myInitDrag(thing: Node) {
      const layer = thing.parent ?? this.bg;
      // Once only: what is in the hand at a later cue would keep its place on top.
      if (!this.orderedLayers.has(layer)) this.orderDrawing(layer);
      this.orderedLayers.add(layer);
      if (!thing.getComponent(ToolDrag)) thing.addComponent(ToolDrag, { zIndex: layer.children.length });
      this.initDrags();
    }

    private dropProp(drag: Drag, thing: Node, target: Named, options: SetDragOptions) {
      options.firstCallBack?.();
      if (this.isOnTarget(drag, target, !!options.endCondition)) {
        options.success?.();
        this.hide(thing);
      } else options.fail?.();
      options.lastCallBack?.();
    }

    private isOnTarget(drag: Drag, target: Named, endCondition: boolean) {
      if (!this.dropChain) return endCondition && this.droppedOn(drag, target);
      if (this.isAnim || !this.isShown(target)) return false;
      if (this.droppedOn(drag, target)) return true;
      return endCondition && this.nodeOf(this.dropChain).children.some((piece) => this.droppedOn(drag, piece, chainMargin));
    }
  }
  return PropDrags;
}
