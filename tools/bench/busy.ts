/** A busy moment of a level, once for the engine and once by hand, so that both can be timed. */
import { rigOf } from 'art';
import { Label, Node, RigAsset, Skeleton, Sprite, SpriteFrame, stage, Texture, tween } from 'engine';
import { Figure } from 'engine/rig/figure';
import type { RigData } from 'jsx';
import {
  Container,
  Matrix,
  MeshRope,
  Sprite as PixiSprite,
  Texture as PixiTexture,
  Point,
  Rectangle,
  TextureSource,
  WebGLRenderer,
} from 'pixi.js';
import { lean } from 'tools/scenes/lean-rig';

/**
 * The 400 nodes include the groups and figures, so 354 are left to fill the groups: 150 sprites,
 * 20 labels and 184 plain ones.
 */
export const busy = { groups: 40, nodes: 400, sprites: 150, labels: 20, figures: 6 };
const place = (i: number) => ({ x: (i * 97) % 700, y: (i * 61) % 1300 });
/**
 * Stays inside the 2048 by 2048 source of `handWritten`: x ends at 1920 at most, y at 1952. Number
 * 31 starts at (64, 992), and from number 60 on the pieces repeat.
 */
const region = (i: number): [number, number, number, number] => [(i * 64) % 1920, (i * 32) % 1920, 64, 64];

/** What a group holds, by turns: nodes with a picture, with words, and with nothing. */
const kinds = Array.from({ length: busy.nodes - busy.groups - busy.figures }, (_, i) =>
  i < busy.sprites ? 'sprite' : i < busy.sprites + busy.labels ? 'label' : 'plain',
);

const person = lean(rigOf({ age: 'grandma', top: { kind: 'cardigan' } }));
/**
 * An attachment without a tube gets its own name as its picture, the same key under which
 * `playBusy` files its frame.
 */
const rig: RigData = {
  ...person,
  attachments: Object.fromEntries(
    Object.entries(person.attachments).map(([name, one]) => [name, one.tube ? one : { ...one, picture: name }]),
  ),
};

const frameOf = (i: number) =>
  new SpriteFrame(
    `picture ${i}`,
    new Texture(`picture ${i}`, { sheet: 'sheet.webp', region: region(i), width: 43, height: 43, anchorX: 0.5, anchorY: 0.5 }),
  );

export function playBusy() {
  const scene = stage.scene!;
  const groups = Array.from({ length: busy.groups }, (_, i) => {
    const group = new Node(`group ${i}`);
    group.setPosition(place(i));
    scene.addChild(group);
    tween(group).by(1, { x: 50, angle: 20 }).by(1, { x: -50, angle: -20 }).union().repeatForever().start();
    return group;
  });
  kinds.forEach((kind, i) => {
    const node = new Node(`${kind} ${i}`);
    node.setContentSize(43, 43);
    node.setPosition((i * 13) % 60, (i * 7) % 60);
    if (kind === 'sprite') node.addComponent(Sprite, { frame: frameOf(i) });
    if (kind === 'label') node.addComponent(Label, { text: `第${i}个字 Chữ` });
    groups[i % busy.groups].addChild(node);
  });
  const frames = new Map(Object.keys(rig.attachments).map((name, i) => [name, frameOf(i)]));
  const asset = new RigAsset('person', rig, frames);
  for (let i = 0; i < busy.figures; i++) {
    const node = new Node(`figure ${i}`);
    node.setPosition(100 + i * 100, 400);
    node.addComponent(Skeleton, { rig: asset, animation: 'walk' });
    scene.addChild(node);
  }
}

/** The same with PixiJS alone, on a canvas of its own. What it answers with plays a frame. */
export async function playByHand(canvas?: HTMLCanvasElement): Promise<() => void> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas, width: 375, height: 667, skipExtensionImports: true });
  const world = new Container();
  const move = handWritten(world);
  let time = 0;
  return () => {
    // Each call moves the time on by a sixtieth of a second, whatever the clock says, so the
    // frames do not depend on the machine's speed.
    move((time += 1 / 60));
    renderer.render(world);
  };
}

function handWritten(world: Container): (time: number) => void {
  const source = new TextureSource({ width: 2048, height: 2048 });
  const textures = Array.from({ length: 200 }, (_, i) => new PixiTexture({ source, frame: new Rectangle(...region(i)) }));
  const groups = Array.from({ length: busy.groups }, () => world.addChild(new Container()));
  kinds.forEach((kind, i) => {
    const made =
      kind === 'plain'
        ? new Container()
        : new PixiSprite(kind === 'sprite' ? textures[i] : new PixiTexture({ source: new TextureSource({ width: 200, height: 50 }) }));
    made.position.set((i * 13) % 60, (i * 7) % 60);
    groups[i % busy.groups].addChild(made);
  });
  const figures = Array.from({ length: busy.figures }, (_, i) => {
    const box = world.addChild(new Container());
    box.position.set(100 + i * 100, 400);
    return walker(box, textures);
  });
  return (time) => {
    // Stands in for the tween of `playBusy`: it rises from 0 to 1 in one second and falls back in
    // the next, so it is 0.5 both at 0.5 s and at 1.5 s. The tween's 20 degrees are about 0.35
    // radians.
    const share = 1 - Math.abs((time % 2) - 1);
    groups.forEach((group, i) => {
      const { x, y } = place(i);
      group.position.set(x + 50 * share, -y);
      group.rotation = -0.35 * share;
    });
    for (const walk of figures) walk(time);
  };
}

/** Pictures on their bones, limbs as ropes with a few points on every bend. */
function walker(box: Container, textures: PixiTexture[]) {
  // The poses come from the engine's `Figure` here too; only putting them on the screen is done by
  // hand. Each drawn slot leaves one function in `moves`, so the choice between picture and rope
  // is made once, not in every frame.
  const figure = new Figure(rig);
  const { table } = figure;
  const matrix = new Matrix();
  figure.movement = table.movement('walk');
  const moves: ((places: Float64Array) => void)[] = [];
  figure.slots.forEach((slot, i) => {
    // A slot whose attachment is not found counts as a 'part' and draws nothing. It still keeps
    // its index, so `textures[i]` and `table.slots[i]` belong to the right slot.
    const { tube } = rig.attachments[slot.attachment ?? ''] ?? { tube: 'part' };
    if (tube === 'part') return;
    if (!tube) {
      const sprite = box.addChild(new PixiSprite(textures[i]));
      // `places` holds six numbers for each bone, in the order that `matrix.set` takes: bone 3
      // begins at 18. One matrix can serve all sprites, because `setFromMatrix` takes its values
      // over at once.
      const at = table.slots[i].bone * 6;
      moves.push((p) => sprite.setFromMatrix(matrix.set(p[at], p[at + 1], p[at + 2], p[at + 3], p[at + 4], p[at + 5])));
      return;
    }
    const bones = tube.bones.map((name) => table.boneAt(name) * 6);
    // Three bones make two legs and so 8 points. A single bone would make none, but a rope needs
    // two. `bend` moves these same points in place, and the rope reads them again at each render.
    const points = Array.from({ length: Math.max(2, (bones.length - 1) * bendPoints) }, () => new Point());
    const rope = box.addChild(new MeshRope({ texture: PixiTexture.WHITE, points, textureScale: 0 }));
    rope.tint = tube.colour;
    moves.push((p) => bend(points, bones, p));
  });
  return (time: number) => {
    figure.time = time % figure.movement!.duration;
    const { places } = figure.pose();
    for (const move of moves) move(places);
  };
}

const bendPoints = 4;

function bend(points: Point[], bones: number[], p: Float64Array) {
  points.forEach((point, i) => {
    // With three bones, point 5 is on leg 1, at a share of (5 - 4) / 4 = 0.25 from the second bone
    // to the third. With a single bone both ends are that bone, and the points coincide. Offsets 4
    // and 5 are a bone's x and y.
    const leg = Math.min(Math.floor(i / bendPoints), Math.max(0, bones.length - 2));
    const [from, to] = [bones[leg], bones[Math.min(leg + 1, bones.length - 1)]];
    const share = (i - leg * bendPoints) / bendPoints;
    point.set(p[from + 4] + (p[to + 4] - p[from + 4]) * share, p[from + 5] + (p[to + 5] - p[from + 5]) * share);
  });
}
