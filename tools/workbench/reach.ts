/** Whether a finger can reach what is to be touched. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { Mask, type Node, stage } from 'engine';
import { listOf } from 'engine/driver/lists';
import { type Meant, unlessMeant } from './meant';
import { above, bar, boxOf, toTouch, viewOf } from './sight';

/** What a finger needs, in units. */
const finger = 88;

const phases = ['Start', 'Move', 'End'];

/** As the level stands at its start. */
export function checkReach(level: LevelBase, isBuiltIn: (method: string) => boolean, meant: Meant = {}): string[] {
  const faults: string[] = [];
  for (const node of toTouch(level)) {
    const { left, right, top, bottom } = boxOf(node);
    const small = Math.min(right - left, top - bottom);
    if (small < finger - 0.5 && !meant.small?.includes(node.name))
      faults.push(
        `"${node.name}" is ${Math.round(small)} units small: give it a \`touch\` or \`size\` of ${finger}. ${unlessMeant('small', node.name)}`,
      );
  }
  for (const node of Object.values(level.mainLayerNodeMap)) {
    if (!node.getComponent(ToolDrag)) continue;
    const name = node.name.replace(/^[#$]/, '');
    const called = phases.map((phase) => name + phase).find((method) => isBuiltIn(method) && !/^money(One|Two)TouchNode/.test(method));
    if (called) faults.push(`Dragging "${node.name}" would call "${called}", which every level has. Give it another name.`);
  }
  return faults;
}

/** Whether enough of it lies where the player can look, now or after moving the view. */
export function isInReach(node: Node, level: LevelBase): boolean {
  // What lies in a list or behind a window is pushed into it.
  if (listOf(node) || above(node).some((parent) => parent.isDescendantOf(level.bg) && parent.getComponent(Mask))) return true;
  const { pans, followsThings } = viewOf(level);
  const screen = { left: 0, right: stage.visibleSize.width, bottom: 0, top: stage.visibleSize.height - bar };
  // Some levels let the player pan only later.
  const moves = pans || followsThings || (level as { isMove?: boolean }).isMove;
  const field = moves && node.isDescendantOf(level.bg) ? boxOf(level.bg) : screen;
  const { left, right, top, bottom } = boxOf(node);
  const across = Math.min(right, field.right) - Math.max(left, field.left);
  const upright = Math.min(top, field.top) - Math.max(bottom, field.bottom);
  return across >= Math.min(finger, right - left) / 2 && upright >= Math.min(finger, top - bottom) / 2;
}
