import { box, openBareStage, tree } from 'Script/Core/bare-stage';
import { SceneAsset, stage } from 'engine';
import { expect, it } from 'vitest';
import { ShieldingLayer } from './ShieldingLayer';

const { show, hide, loadBegins, loadEnds } = ShieldingLayer;

it.each([
  ['a level and a load that ends first', [show, loadBegins, loadEnds, hide], [true, true, true, false]],
  ['a level and a load that ends last', [loadBegins, show, hide, loadEnds], [true, true, true, false]],
  ['two loads', [loadBegins, loadBegins, loadEnds, loadEnds], [true, true, true, false]],
  ['a level that says it twice', [show, show, hide], [true, true, false]],
  ['a level that leaves what it never took', [hide, loadEnds, loadBegins, loadEnds], [false, false, true, false]],
])('the shield of %s', async (_, steps, isUp) => {
  const player = await openBareStage();
  const main = box('main', [], [], { active: false });
  stage.runScene(new SceneAsset(tree('First', [box('ShieldingLayer', ['ShieldingLayer'], [main])])));
  await player.wait(0.1);
  const layer = player.node('main');
  const seen = steps.map((step) => {
    step();
    return layer.active;
  });
  expect(seen).toEqual(isUp);
});
