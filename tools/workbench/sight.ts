/** What a player can tell by looking at the running level. */

import type { ToolTouch } from 'Script/Core/Tool/ToolTouch';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelDramaBase } from 'Script/Game/Level/base/LevelDramaBase';
import { SpeechFrame } from 'Script/Game/Tool/SpeechFrame';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { Label, Mask, type Node, type Point, PolygonCollider, pointInPolygon, stage } from 'engine';
import { middleOf } from 'engine/driver/spots';
import { hit, takesTouches } from 'engine/touch/hit';
import { rules } from './rules';

/** What the top bar takes. */
export const bar = 230;

export const runningLevel = () => stage.canvas?.getComponent(LevelBase) ?? null;

/** All that is shown below a node and is as wanted. */
export function shownIn(root: Node, wanted: (node: Node) => unknown, found: Node[] = []): Node[] {
  for (const node of root.children) {
    if (!node.active) continue;
    if (wanted(node)) found.push(node);
    shownIn(node, wanted, found);
  }
  return found;
}

/** What the player can touch now, the stage itself apart. */
export const toTouch = ({ mainLayer, bg }: LevelBase): Node[] =>
  shownIn(mainLayer, (node) => node !== bg && (node.getComponent(ToolDrag)?.isDrag ?? takesTouches(node)));

export const toDrag = ({ mainLayer }: LevelBase): Node[] => shownIn(mainLayer, (node) => node.getComponent(ToolDrag)?.isDrag);

/** What looks like a place to drop on or to tap: a bare box, or what the solution names. */
export const zonesOf = ({ mainLayer, bg }: LevelBase, used = new Set<unknown>()): Node[] =>
  shownIn(mainLayer, (node) => {
    const isBare = !node.components.length && !node.children.length;
    return node !== bg && node.width > 0 && (isBare || used.has(node.name) || rules.zones?.test(node.name));
  });

/** Changes with what there is to do and what has been counted, not with mouths and sparks, which come and go by themselves. */
export function progressOf(level: LevelBase, used?: Set<unknown>): string {
  const counts = Object.entries(level).filter(([name, value]) => Number.isInteger(value) && !/time|step|Screen/i.test(name));
  const names = [...toTouch(level), ...zonesOf(level, used)].map(({ name }) => name);
  return [...counts.flat(), ...names.sort()].join();
}

// ---------------------------------------------------------------- the level as a whole

/** How the player can move the view. */
export function viewOf(level: LevelBase) {
  const { isMove = false, isScale = false } = (level as { toolTouch?: ToolTouch }).toolTouch ?? {};
  return { pans: isMove, zooms: isMove && isScale, followsThings: level.isMoveScreen };
}

/** On the stage itself, such as those that find something in a picture. */
export function hearsTaps(level: LevelBase) {
  const { touchEndEvent, onTouchStart = LevelDramaBase.prototype.onTouchStart } = level as Partial<LevelDramaBase>;
  return touchEndEvent !== LevelDramaBase.prototype.touchEndEvent || onTouchStart !== LevelDramaBase.prototype.onTouchStart;
}

export const speechIn = ({ mainLayer }: LevelBase) => shownIn(mainLayer, (node) => node.getComponent(SpeechFrame));

/** The details of a find, which hold the level until they are tapped away. */
export const openCard = ({ mainLayer }: LevelBase): Node | undefined =>
  shownIn(mainLayer, (node) => node.name.endsWith('Detail') && takesTouches(node)).at(-1);

/** What keeps every finger off now. */
export function barrier(level: LevelBase): string | undefined {
  if (GameData.gameStatus !== GameStatus.GAMING) return 'the game stays paused';
  if (ShieldingLayer.node()?.child('main')?.active) return 'the input shield stays up';
  if (level.mask?.active) return 'the mask stays up';
  if (!takesTouches(level.bg) && !toTouch(level).length) return 'the stage hears no touches any more';
  return undefined;
}

/** The level is telling something, and a player would watch. */
export const isTelling = (level: LevelBase) => !!(barrier(level) || level.black?.active || speechIn(level).length);

/** What the counter shows, where there is one. */
export function counterOf({ mainLayer }: LevelBase): { count: number; total: number } | undefined {
  const labels = shownIn(mainLayer, ({ name }) => name === 'oneNum' || name === 'totalNum' || name === 'allNum');
  const read = (label?: Node) => Number(String(label?.getComponent(Label)?.text).replace('/', ''));
  const [count, total] = [read(labels.find(({ name }) => name === 'oneNum')), read(labels.find(({ name }) => name !== 'oneNum'))];
  return count >= 0 && total > 0 ? { count, total } : undefined;
}

// ---------------------------------------------------------------- places

export function boxOf(node: Node) {
  const corners = node.corners();
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
  return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
}

export const clip = ({ x, y }: Point, margin = 2): Point => ({
  x: Math.min(Math.max(x, margin), stage.visibleSize.width - margin),
  y: Math.min(Math.max(y, margin), stage.visibleSize.height - margin),
});

export const isOnScreen = (at: Point) => apart(at, clip(at)) === 0;
export const apart = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/** By shares of the node's width and height. */
export function within(node: Node, across: number, up: number): Point {
  const [a, b, , d] = node.corners();
  return { x: a.x + (b.x - a.x) * across + (d.x - a.x) * up, y: a.y + (b.y - a.y) * across + (d.y - a.y) * up };
}

/** Nobody aims at a thing's very rim. */
const shares = [0.5, 0.35, 0.65, 0.2, 0.8];
const grid = shares
  .flatMap((x) => shares.map((y) => ({ x, y })))
  .sort((one, other) => apart(one, { x: 0.5, y: 0.5 }) - apart(other, { x: 0.5, y: 0.5 }));

/** Places on a node that are on the screen, its middle first. */
export function placesOn(node: Node): Point[] {
  const places = grid.map(({ x, y }) => within(node, x, y)).filter(isOnScreen);
  const shape = node.getComponent(PolygonCollider);
  const inShape = shape && places.filter((at) => pointInPolygon(minus(node.toLocal(at), shape.offset), shape.points));
  return inShape?.length ? inShape : places;
}

export const minus = (one: Point, other: Point): Point => ({ x: one.x - other.x, y: one.y - other.y });

/** Where a finger gets to the node now; `beside` is the one place to try, from its middle. */
export function gripOn(node: Node, beside?: Point): Point | undefined {
  const places = beside ? [minus(middleOf(node), { x: -beside.x, y: -beside.y })].filter(isOnScreen) : placesOn(node);
  const open = places.filter((at) => !isCutOff(node, at));
  const isFree = (at: Point, isOwn: (taker: Node) => boolean) => hit(at, takesTouches).some(isOwn);
  // A thing that lies on this one would be taken in its place.
  const isPart = (taker: Node) => taker.isDescendantOf(node) && !taker.getComponent(ToolDrag);
  if (takesTouches(node)) return open.find((at) => isFree(at, (taker) => taker === node)) ?? open.find((at) => isFree(at, isPart));
  return open.find((at) => {
    const last = hit(at, takesTouches).at(-1);
    return !last || node.isDescendantOf(last) || last.isDescendantOf(node);
  });
}

export function above(node: Node): Node[] {
  return node.parent ? [node.parent, ...above(node.parent)] : [];
}

function isCutOff(node: Node, at: Point) {
  return above(node).some((parent) => {
    const mask = parent.getComponent(Mask);
    return mask?.enabled && !mask.lets(at);
  });
}
