/** Whether a finger can reach what is to be touched, as the level stands at its start. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { type Node, stage } from 'engine';
import { listOf } from 'engine/driver/lists';
import { takesTouches } from 'engine/touch/hit';

/** What a finger needs, in units. */
const finger = 88;
/** What the top bar takes. */
const bar = 230;

const phases = ['Start', 'Move', 'End'];

export function checkReach(level: LevelBase, isBuiltIn: (method: string) => boolean): string[] {
  const moves = level as unknown as { isMove?: boolean };
  const isPanned = !!moves.isMove || level.isMoveScreen;
  const faults: string[] = [];
  for (const node of toTouch(level)) {
    const { left, right, top, bottom } = boxOf(node);
    const small = Math.min(right - left, top - bottom);
    if (small < finger - 0.5) faults.push(`"${node.name}" is ${Math.round(small)} units small; a finger needs ${finger}.`);
    const seen = { x: Math.min(right, 750) - Math.max(left, 0), y: Math.min(top, stage.visibleSize.height - bar) - Math.max(bottom, 0) };
    if (!isPanned && !listOf(node) && Math.min(seen.x, seen.y) < finger / 2)
      faults.push(`"${node.name}" lies off the screen or under the top bar.`);
  }
  for (const node of Object.values(level.mainLayerNodeMap)) {
    if (!node.getComponent(ToolDrag)) continue;
    const name = node.name.replace(/^[#$]/, '');
    const called = phases.map((phase) => name + phase).find((method) => isBuiltIn(method) && !/^money(One|Two)TouchNode/.test(method));
    if (called) faults.push(`Dragging "${node.name}" would call "${called}", which every level has. Give it another name.`);
  }
  return faults;
}

/** What the player can touch now, the stage itself apart. */
export const toTouch = ({ mainLayer, bg }: LevelBase): Node[] => {
  const found: Node[] = [];
  mainLayer.walk((node) => {
    const isStage = node === mainLayer || node === bg;
    const takes = node.getComponent(ToolDrag)?.isDrag ?? takesTouches(node);
    if (!isStage && takes && node.activeInHierarchy) found.push(node);
  });
  return found;
};

function boxOf(node: Node) {
  const corners = node.corners();
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
  return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
}
