/** For tests of the framework: an empty scene, bundles made of plain data, and hands to touch with. */
import { assets, type BundleIndex, engine, log, SceneAsset, stage } from 'engine';
import { createPlayer, type Player } from 'engine/driver/player';
import type { NodeData, SceneData } from 'jsx';

export const tree = (name: string, nodes: NodeData[]): SceneData => ({ name, nodes, pictures: {}, rigs: {}, clips: {} });

/** A node of 100 × 100 with components named by their classes. */
export const box = (name: string, components: string[] = [], children: NodeData[] = [], more: Partial<NodeData> = {}): NodeData => ({
  name,
  width: 100,
  height: 100,
  components: components.map((type) => ({ type })),
  children,
  ...more,
});

export const picture = { region: [0, 0, 8, 8] as [number, number, number, number], width: 8, height: 8, anchorX: 0.5, anchorY: 0.5 };

/** A bundle is loaded at the first request; one that fails is a function that throws. */
export async function openBareStage(bundles: Record<string, Partial<BundleIndex> | (() => never)> = {}): Promise<Player> {
  engine.reset();
  log.print = undefined;
  log.lines.length = 0;
  const whole = (index: Partial<BundleIndex>) => ({ scenes: {}, prefabs: {}, pictures: {}, clips: {}, ...index });
  const open = (index: Partial<BundleIndex> | (() => never)) => async () => (typeof index === 'function' ? index() : whole(index));
  assets.useBundles(Object.fromEntries(Object.entries(bundles).map(([name, index]) => [name, open(index)])));
  const player = createPlayer();
  stage.runScene(new SceneAsset(tree('Bare', [box('Canvas', ['Canvas'])])));
  await player.wait(0.1);
  return player;
}
