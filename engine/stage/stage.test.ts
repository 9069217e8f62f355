import { afterEach, expect, test } from 'vitest';
import { Component, component, engine, Node, SceneAsset, stage, stored } from '..';

const calls: string[] = [];

@component('Teller')
class Teller extends Component {
  @stored mark = '';
  @stored friend: Node | null = null;
  private tell(what: string) {
    calls.push(`${this.node.name} ${what}`);
  }
  onLoad() {
    this.tell(`load ${this.mark} ${this.friend?.name ?? '-'}`);
  }
  start() {
    this.tell('start');
  }
  update() {
    this.tell('update');
  }
  onDisable() {
    this.tell('disable');
  }
  onDestroy() {
    this.tell('destroy');
  }
}

afterEach(() => {
  engine.reset();
  calls.length = 0;
});

test('a scene goes completely before the next one is built', () => {
  const scene = (name: string) =>
    new SceneAsset({
      name,
      pictures: {},
      rigs: {},
      clips: {},
      nodes: [
        {
          name: `${name}-top`,
          components: [{ type: 'Canvas' }, { type: 'Teller', mark: 'm', friend: { $node: `${name}-child` } }],
          children: [{ name: `${name}-child`, components: [{ type: 'Teller' }] }],
        },
      ],
    });
  stage.runScene(scene('a'));
  expect(calls).toEqual([]);
  engine.advance(0.1);
  expect(calls).toEqual(['a-top load m a-child', 'a-child load  -', 'a-top start', 'a-child start', 'a-top update', 'a-child update']);
  calls.length = 0;
  stage.runScene(scene('b'));
  engine.advance(0.1);
  expect(calls.slice(0, 6)).toEqual([
    'a-top disable',
    'a-child disable',
    'a-top destroy',
    'a-child destroy',
    'b-top load m b-child',
    'b-child load  -',
  ]);
  expect(stage.canvas?.node.position).toEqual({ x: 375, y: 667 });
});

test('a node can be put on the empty stage', () => {
  const node = new Node('x');
  node.addComponent(Teller, { mark: 'here' });
  stage.scene!.addChild(node);
  expect(calls).toEqual(['x load here -']);
});
