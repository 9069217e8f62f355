/** Where faces are in drawings, and on the stage. A face is told by its mouth: there are only so many. */

import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { mouths as ofAnimals } from 'art/animals/faces';
import { browShapes, eyeShapes } from 'art/people/eyes';
import { mouthOf, mouths } from 'art/people/features';
import { engine, type Node, type Point, Skeleton, Sprite } from 'engine';
import { inFrame } from 'engine/clock/frame';
import type { RigData } from 'jsx';
import { compile } from '../scenes/compile';
import { boxOf, runningLevel, shownIn, speechIn } from './sight';

type Matrix = readonly [number, number, number, number, number, number];
/** The middle of a face, and a point at the edge of it. In drawings y counts downwards. */
type Face = readonly [middle: Point, edge: Point];

/** What no other drawing says: the first line of each mouth, with the middle of its face as seen from there. */
const marks = new Map<string, readonly [x: number, y: number, reach: number]>();
const lineOf = (mouth: string) => /<(?:path d="[^"]+"|ellipse [^>]*?ry="[^"]+")/.exec(mouth)?.[0] ?? '';
const painted = { skin: '#FFFFFF', hair: '', lips: '#FF0000', eyeShape: eyeShapes.round, browShape: browShapes.plain };
for (const name of Object.keys(mouths) as (keyof typeof mouths)[])
  for (const mouth of [mouths[name](), mouthOf(name, painted)]) marks.set(lineOf(mouth), [0, 15, 62]);
for (const mouth of Object.values(ofAnimals)) marks.set(lineOf(mouth), [0, -18, 42]);

const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
const at = ([a, b, c, d, e, f]: Matrix, x: number, y: number): Point => ({ x: a * x + c * y + e, y: b * x + d * y + f });

function matrixOf(transform: string): Matrix {
  let matrix: Matrix = [1, 0, 0, 1, 0, 0];
  for (const [, kind, words] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [a = 0, b, c = 0, d = 0, e = 0, f = 0] = words.split(/[\s,]+/).map(Number);
    const [cos, sin] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)];
    if (kind === 'translate') matrix = times(matrix, [1, 0, 0, 1, a, b ?? 0]);
    else if (kind === 'scale') matrix = times(matrix, [a, 0, 0, b ?? a, 0, 0]);
    else if (kind === 'rotate') matrix = times(matrix, [cos, sin, -sin, cos, 0, 0]);
    else if (kind === 'matrix') matrix = [a, b ?? 0, c, d, e, f];
  }
  return matrix;
}

export function facesIn(svg: string): Face[] {
  const faces: Face[] = [];
  const above: Matrix[] = [[1, 0, 0, 1, 0, 0]];
  for (const [tag, closes, transform = '', ends] of svg.matchAll(/<(\/)?\w+(?:[^>]*?\stransform="([^"]*)")?[^>]*?(\/)?>/g)) {
    if (closes) above.pop();
    else {
      const matrix = times(above.at(-1)!, matrixOf(transform));
      const mark = marks.get(lineOf(tag));
      if (mark) faces.push([at(matrix, mark[0], mark[1]), at(matrix, mark[0] + mark[2], mark[1])]);
      if (!ends) above.push(matrix);
    }
  }
  return faces;
}

const scenes = import.meta.glob<{ default: unknown; pictures?: Record<string, string> }>('/bundles/*/*/scene.tsx');
/** Nothing is drawn here: any box will do, but for pictures that say which part of theirs is seen. */
const box = { x: -9, y: -9, width: 18, height: 18 };
const withoutCut = (scene: unknown) => JSON.parse(JSON.stringify(scene, (key, value) => (key === 'seen' ? undefined : value)));

/** Of all pictures of a level, by name. */
export async function facesOf(id: number): Promise<Map<string, Face[]>> {
  const file = Object.keys(scenes).find((file) => file.endsWith(`_${id}/scene.tsx`));
  if (!file) return new Map();
  const scene = await scenes[file]();
  const { pictures } = await compile(withoutCut(scene.default), scene.pictures ?? {}, async (svg) => (svg ? box : undefined));
  return new Map(Object.entries(pictures).map(([name, { drawing }]) => [name, facesIn(drawing.svg)]));
}

/** Those that are shown now, each as the middle and the edge on the screen. */
export function facesShown(root: Node, known: Map<string, Face[]>): { node: Node; face: Face }[] {
  const seen = (node: Node, faces: Face[], matrix: Matrix = [1, 0, 0, 1, 0, 0]) =>
    faces.map((face) => {
      const [middle, edge] = face.map(({ x, y }) => at(matrix, x, y)).map(({ x, y }) => node.toWorld({ x, y: -y }));
      return { node, face: [middle, edge] as const };
    });
  return shownIn(root, (node) => node.opacity > 120).flatMap((node) => {
    const frame = node.getComponent(Sprite)?.frame;
    const figure = node.getComponent(Skeleton)?.figure;
    const own = frame ? seen(node, known.get(frame.name) ?? []) : [];
    if (!figure) return own;
    const { places, shown } = figure.pose();
    const worn = figure.slots.flatMap(({ attachment, boneName, alpha }) => {
      const part: RigData['attachments'][string] | undefined = figure.data.attachments[attachment ?? ''];
      const bone = figure.bones.findIndex(({ name }) => name === boneName);
      if (!part?.picture || !alpha || !shown[bone]) return [];
      const place = [...places.subarray(bone * 6, bone * 6 + 6)] as unknown as Matrix;
      return seen(node, known.get(part.picture) ?? [], times(place, [1, 0, 0, 1, part.x, part.y]));
    });
    return [...own, ...worn];
  });
}

/** Seconds between two looks, and how long a face may be covered in passing. */
const glance = 0.25;
const passing = 0.75;

/** Notes whose bubbles cover faces, until it is stopped and tells them. */
export async function watchFaces(id: number): Promise<() => string[]> {
  const known = await facesOf(id);
  const covered = new Map<string, number>();
  let last = 0;
  const stop = inFrame('draw', () => {
    const level = runningLevel();
    if (!level?.isValid || Math.abs(engine.time - last) < glance) return;
    last = engine.time;
    for (const pair of coveredIn(level, known)) covered.set(pair, (covered.get(pair) ?? 0) + glance);
  });
  return () => {
    stop();
    return [...covered].flatMap(([pair, seconds]) => (seconds > passing ? pair : []));
  };
}

function coveredIn(level: LevelBase, known: Map<string, Face[]>): string[] {
  const bubbles = speechIn(level);
  const faces = bubbles.length ? facesShown(level.mainLayer, known) : [];
  return bubbles.flatMap((bubble) => {
    const { left, right, bottom, top } = boxOf(bubble);
    const hides = ({ face: [{ x, y }] }: (typeof faces)[number]) => x > left && x < right && y > bottom && y < top;
    return faces.filter(hides).map(({ node }) => `the bubble of "${bubble.parent?.name}" covers the face of "${node.name}"`);
  });
}
