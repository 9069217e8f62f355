/** What is seen at a place of a stage: the whole thing or person that a finger there means, and how large it is drawn. */

import { InputBlocker, isFigureAt, Label, Mask, type Node, type Point, Skeleton, Sprite, stage as screen } from 'engine';
import { SpeechFrame } from './SpeechFrame';
import { ToolDrag } from './ToolDrag';

/** What is wider or taller than this, in units of the stage, belongs to the painted place. */
const widest = 600;
const tallest = 1000;
/** But a figure is felt only where it is drawn, and two people may be one. */
const widestFigure = 800;
/** Taller than a person are only groups of things that have no more in common than their place. */
const tallestGroup = 760;

export const isSeen = (node: Node) => node.active && node.opacity > 0 && node.scaleX !== 0 && node.scaleY !== 0;
export const isPicture = (node: Node) =>
  !!(node.getComponent(Sprite)?.frame || node.getComponent(Skeleton) || node.getComponent(Label)?.text);

/** Whether it, or something in it, is seen. */
export const isPainted = (node: Node): boolean => isSeen(node) && (isPicture(node) || node.children.some(isPainted));

/** What keeps fingers off, and isn't seen itself. */
export const isShield = (node: Node) => !!node.getComponent(InputBlocker) && !isPainted(node);

/** Units that a thumb may miss a thing by; it is looked for in eight directions. */
const miss = 24;
const ways = [0, 4, 2, 6, 1, 3, 5, 7].map((eighth) => (eighth * Math.PI) / 4);

/**
 * The thing or figure that is seen at this point of the stage, whole: not the sleeve, but who wears it. Where there is none,
 * one right beside it is meant.
 */
export function thingAt(stage: Node, { x, y }: Point, besides?: Node): Node | undefined {
  const beside = ways.map((way) => ({ x: x + miss * Math.cos(way), y: y + miss * Math.sin(way) }));
  for (const place of [{ x, y }, ...beside]) {
    const thing = seenThing(stage, place, besides);
    if (thing) return thing;
  }
  return undefined;
}

function seenThing(stage: Node, point: Point, besides?: Node): Node | undefined {
  const fits = (node: Node, most: number) => {
    const { width, height } = boxOn(stage, node);
    return width <= (node.getComponent(Skeleton) ? widestFigure : widest) && height <= most;
  };
  const find = (parent: Node): Node | undefined => {
    for (const node of parent.children.toReversed()) {
      if (!isSeen(node) || node === besides || node.getComponent(SpeechFrame)) continue;
      // A magnifier holds a second room, and shows only a part of it.
      if (node.getComponent(Mask)?.lets(point) === false) continue;
      const found = find(node) ?? (isPicture(node) && covers(node, point) && fits(node, tallest) ? node : undefined);
      if (found) return found;
    }
    return undefined;
  };
  let thing = find(stage);
  while (thing?.parent && thing.parent !== stage && !thing.getComponent(ToolDrag) && fits(thing.parent, tallestGroup)) thing = thing.parent;
  return thing;
}

/** Whether what the node itself shows is drawn there, and not only its box. */
function covers(node: Node, point: Point): boolean {
  const local = node.toLocal(point);
  const figure = node.getComponent(Skeleton);
  if (figure && isFigureAt(figure, local)) return true;
  const sprite = node.getComponent(Sprite);
  const x = local.x / node.width + node.anchorX;
  const y = 1 - local.y / node.height - node.anchorY;
  if ((figure && !sprite) || !(x >= 0 && x < 1 && y >= 0 && y < 1)) return false;
  const isClear = sprite?.sliced ? undefined : sprite?.frame?.isClearAt(x, y);
  // A drawing seldom fills the corners of its box.
  return isClear === undefined ? (x * 2 - 1) ** 4 + (y * 2 - 1) ** 4 <= 1 : !isClear;
}

/** A person or an animal: it has eyes. */
export const isAlive = (thing: Node) =>
  thing
    .getComponentsInChildren(Skeleton)
    .some(({ node, figure }) => node.activeInHierarchy && figure?.slots.some(({ name }) => name === 'eyes'));

/** Units between a finger and the middle of the sign that it mustn't hide. */
const distances = [90, 140, 190, 240, 290, 340];
const eighth = Math.PI / 4;
const around = (...ways: number[]) =>
  distances.flatMap((far) => ways.map((way) => ({ x: far * Math.cos(way * eighth), y: far * Math.sin(way * eighth) })));
/** Above the finger first, then beside it; below, where the hand is, only if all that is taken. */
const free = [...around(2, 1, 3, 0, 4), ...around(5, 7, 6)];
/** Units that it keeps from the sides of the screen, and from the top, where the buttons are. */
const side = 50;
const bar = 270;

/** Where a sign hides letters and faces. */
const hidden = ({ x, y }: Point) => [-15, 15].flatMap((right) => [-25, 25].map((up) => ({ x: x + right, y: y + up })));

/** Whether a sign there would lie over what somebody says. */
export const hidesWords = (stage: Node, place: Point) =>
  stage
    .getComponentsInChildren(SpeechFrame)
    .some(({ node }) => node.activeInHierarchy && hidden(place).some((corner) => node.contains(corner)));

/** The nearest place for a sign that lies over no speech and, if there is one, beside what a finger touches and over nobody. */
export function placeBeside(stage: Node, at: Point): Point {
  const { width, height } = screen.visibleSize;
  const touched = thingAt(stage, at);
  const isClear = (place: Point) => {
    const thing = thingAt(stage, place);
    return !thing || (thing !== touched && !thing.getComponentsInChildren(Skeleton).length);
  };
  const places = free
    .map(({ x, y }) => ({ x: at.x + x, y: at.y + y }))
    .filter(({ x, y }) => x > side && x < width - side && y > side && y < height - bar)
    .filter((place) => !hidesWords(stage, place));
  return places.find((place) => hidden(place).every(isClear)) ?? places[0] ?? at;
}

/** The box of all that is seen of a thing, in its own space. */
export function boxAbout(thing: Node) {
  const box = boxOn(thing, thing);
  const middle = { x: box.left + box.width / 2, y: box.bottom + box.height / 2 };
  return { middle, bottom: box.bottom, reach: Math.max(box.width, box.height, 1) };
}

function boxOn(space: Node, thing: Node) {
  const corners: Point[] = [];
  const visit = (node: Node) => {
    if (isPicture(node)) corners.push(...node.corners().map((corner) => space.toLocal(corner)));
    for (const child of node.children) if (isSeen(child) && !child.getComponent(SpeechFrame)) visit(child);
  };
  visit(thing);
  const xs = corners.map(({ x }) => x);
  const ys = corners.map(({ y }) => y);
  const [left, bottom] = [Math.min(...xs), Math.min(...ys)];
  return { left, bottom, width: Math.max(...xs) - left, height: Math.max(...ys) - bottom };
}
