import bundles from 'virtual:bundles';
import { checkScene } from 'engine';
import { expect, it } from 'vitest';
import { readBundles } from '../scenes/folders';
import { rules } from './rules';

/** Levels have tests of their own. */
const parts = readBundles('.').flatMap((bundle) =>
  [...bundle.scenes, ...bundle.prefabs].filter(({ level }) => !level).map(({ name }) => [name, bundle.name] as const),
);

it.each(parts)('%s names only what is there', async (name, bundle) => {
  const { scenes, prefabs } = await bundles[bundle]();
  const scene = await (scenes[name] ?? prefabs[name])(name);
  expect(checkScene(scene, rules)).toEqual([]);
  const layers = scene.nodes[0].children?.map((child) => child.name);
  if (name.endsWith('Popup')) expect(layers).toEqual(expect.arrayContaining(['background', 'content']));
});
