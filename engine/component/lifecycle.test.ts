/*
 * Puts small trees of nodes on the stage and checks when their components load, enable, start,
 * update, disable and are destroyed, and in which order. A `Witness` on each node writes its calls
 * into `calls` as "node call", and an action kept in `then` under such a text runs inside that
 * very call. That is how the tests change the tree in the middle of the lifecycle.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Component, component, engine, log, Node, registeredName, stage, tween } from '..';

let calls: string[];
/** What a test wants to happen inside a certain call, such as "a load". */
let then: Record<string, (() => void) | undefined>;

class Base extends Component {
  protected tell(what: string) {
    const call = `${this.node.name} ${what}`;
    // The call is noted before its action runs, so whatever the action causes stands after it in
    // the list. The action stays in `then` and runs again with the next call of the same text.
    calls.push(call);
    then[call]?.();
  }
}

@component('Witness')
class Witness extends Base {
  /**
   * Read while the object is still being made: an `Heir` must find "OtherName" here already, not
   * the name of the class it extends.
   */
  readonly madeAs = registeredName(this);
  override onLoad() {
    this.tell('load');
  }
  override onEnable() {
    this.tell('enable');
  }
  override start() {
    this.tell('start');
  }
  override update() {
    this.tell('update');
  }
  override onDisable() {
    this.tell('disable');
  }
  override onDestroy() {
    this.tell('destroy');
  }
}

@component('OtherName')
class Heir extends Witness {}

/** Builds "a(b(c) d)" with a witness on each node; a name in capitals is hidden. */
function tree(text: string): Node {
  const top = new Node('top');
  // `at` is the node that receives children. For "a(b(c) d)", "(" steps into the child added last
  // and ")" back to its parent, so c ends up under b, and d beside b. Only the first node under
  // `top` is handed back, so the text needs a single root.
  let at = top;
  for (const part of text.match(/\w+|[()]/g) ?? []) {
    if (part === '(') at = at.children.at(-1)!;
    else if (part === ')') at = at.parent!;
    else {
      const node = new Node(part.toLowerCase());
      node.active = part === part.toLowerCase();
      node.addComponent(Witness);
      at.addChild(node);
    }
  }
  const made = top.children[0];
  made.removeFromParent();
  return made;
}
const scene = () => stage.scene!;
const named = (path: string) => stage.find(path)!;

beforeEach(() => {
  calls = [];
  then = {};
  log.print = undefined;
});
afterEach(() => {
  // Must come before the reset, which ends the scripts on the stage and could set off actions left
  // over from the test.
  then = {};
  engine.reset();
});

test('attaching loads all that is shown, parents first, inside the call; the rest follows with the frames', () => {
  const a = tree('a(b(c) D(e) f)');
  expect(calls).toEqual([]);
  scene().addChild(a);
  // The whole shown tree loads before anything is enabled. e is missing although it is not hidden
  // itself, since its parent d is.
  expect(calls.join()).toBe('a load,b load,c load,f load,a enable,b enable,c enable,f enable');
  calls = [];
  engine.advance(0);
  expect(calls.join()).toBe('a start,b start,c start,f start,a update,b update,c update,f update');
  calls = [];
  named('a/d').active = true;
  expect(calls.join()).toBe('d load,e load,d enable,e enable');
});

test('hiding and showing again loads and starts nothing twice', () => {
  scene().addChild(tree('a(b)'));
  engine.advance(0);
  calls = [];
  named('a').active = false;
  named('a').active = false;
  engine.advance(0);
  named('a').active = true;
  engine.advance(0);
  expect(calls.join()).toBe('a disable,b disable,a enable,b enable,a update,b update');
});

test('a component switched off is loaded, but neither started nor updated until it is switched on', () => {
  const a = tree('a');
  a.components[0].enabled = false;
  scene().addChild(a);
  engine.advance(0);
  a.components[0].enabled = true;
  engine.advance(0);
  a.components[0].enabled = false;
  expect(calls.join()).toBe('a load,a enable,a start,a update,a disable');
});

test('between two shown parents nothing is called, and tweens and listeners go on', () => {
  scene().addChild(tree('a(b)'));
  scene().addChild(tree('c'));
  engine.advance(0);
  calls = [];
  const b = named('a/b');
  b.on('event', () => calls.push('heard'));
  tween(b).to(1, { x: 10 }).start();
  b.parent = named('c');
  b.emit('event');
  engine.advance(1);
  // b still updates before c, its new parent: moving it between shown parents leaves its place in
  // the order of updates alone.
  expect([calls.join(), b.x]).toEqual(['heard,a update,b update,c update', 10]);
  calls = [];
  // Taken out with `false`, b keeps its listener and hears the event once it is back. After the
  // plain removal below it hears nothing more.
  b.removeFromParent(false);
  named('a').addChild(b);
  b.emit('event');
  b.removeFromParent();
  b.emit('event');
  expect(calls.join()).toBe('b disable,b enable,heard,b disable');
});

test('destroying disables, then destroys, parents first and inside the call; only what has loaded', () => {
  scene().addChild(tree('a(b(c) D)'));
  const [a, c] = [named('a'), named('a/b/c')];
  // Shows that the whole tree is already invalid and off the scene when the first `onDisable`
  // runs. The array turns into "false,false,0" in the joined text.
  then['a disable'] = () => calls.push(`${[a.isValid, c.isValid, scene().children.length]}`);
  calls = [];
  a.destroy();
  a.destroy();
  expect(calls.join()).toBe('a disable,false,false,0,b disable,c disable,a destroy,b destroy,c destroy');
});

test('all children are destroyed the last first', () => {
  scene().addChild(tree('a(b c d)'));
  named('a').destroyAllChildren();
  expect(calls.filter((call) => call.endsWith('destroy')).join()).toBe('d destroy,c destroy,b destroy');
});

test('a destroyed node does no harm to those who still use it', () => {
  scene().addChild(tree('a(b)'));
  const a = named('a');
  const b = named('a/b');
  let parentInside: Node | null = null;
  engine.post(() => {
    b.setPosition(3, 4);
    b.destroy();
    // A script that destroys a node still sees its parent; the link is gone once the frame is
    // over.
    parentInside = b.parent;
  });
  engine.advance(0);
  expect([parentInside, b.parent, a.children.length]).toEqual([a, null, 0]);
  calls = [];
  b.x += 1;
  b.active = false;
  b.active = true;
  b.addChild(new Node('late'));
  // Even a component added to a destroyed node can be used without an exception, but it neither
  // loads nor gets its callback.
  b.addComponent(Witness).scheduleOnce(() => calls.push('never'));
  b.on('event', () => calls.push('never'));
  b.emit('event');
  tween(b)
    .call(() => calls.push('never'))
    .start();
  b.components[0].destroy();
  b.clone();
  a.addChild(b);
  engine.advance(1);
  expect([a.children.length, calls.join()]).toEqual([0, 'a update']);
});

test('destroying one component ends its callbacks and all its listeners, on any node', () => {
  scene().addChild(tree('a(b)'));
  const a = named('a');
  const witness = a.getComponent(Witness)!;
  witness.scheduleOnce(() => calls.push('never'));
  for (const node of [a, named('a/b')]) {
    // The third argument makes the witness the owner of the listener. Its end takes away these two
    // on both nodes, b included, while the one without an owner is heard once on each.
    node.on('event', () => calls.push('never'), witness);
    node.onInside('event', () => calls.push('never'), witness);
    node.on('event', () => calls.push('heard'));
  }
  calls = [];
  a.removeComponent('Witness');
  a.emit('event');
  named('a/b').emit('event');
  engine.advance(0);
  expect([calls.join(), a.components.length, witness.isValid]).toEqual(['a disable,a destroy,heard,heard,b start,b update', 0, false]);
});

describe('inside a call of the lifecycle everything may change', () => {
  const loads = () => calls.filter((call) => call.endsWith('load')).join();
  // Each row gives a name, the call inside which the change is made, the change, and the loads
  // expected for "a(b(c) d)". In the last row all four load although a destroys itself, because
  // loading is complete before the first `onEnable`.
  test.each<[string, string, () => void, string]>([
    ['a child hidden by its parent does not load', 'a load', () => (named('a/b').active = false), 'a load,d load'],
    ['nor one that is destroyed', 'a load', () => named('a/b').destroy(), 'a load,d load'],
    ['or taken out', 'a load', () => named('a/b').removeFromParent(), 'a load,d load'],
    ['one that is moved loads once', 'a load', () => (named('a/b').parent = scene()), 'a load,b load,c load,d load'],
    [
      'one that is added loads at once',
      'a load',
      () => named('a').insertChild(tree('x(y)'), 0),
      'a load,x load,y load,b load,c load,d load',
    ],
    [
      'one that is hidden and shown loads once',
      'a load',
      () => [false, true].map((on) => (named('a/b').active = on)),
      'a load,b load,c load,d load',
    ],
    ['a component that is added loads at once', 'b load', () => named('a/d').addComponent(Heir), 'a load,b load,d load,c load,d load'],
    ['the node itself may go', 'a load', () => named('a').destroy(), 'a load'],
    ['also while it is enabled', 'a enable', () => named('a').destroy(), 'a load,b load,c load,d load'],
  ])('%s', (_name, call, change, loaded) => {
    then[call] = change;
    scene().addChild(tree('a(b(c) d)'));
    expect(loads()).toBe(loaded);
    engine.advance(0);
    const started = calls.filter((one) => one.endsWith('start'));
    // Nothing may start twice. Only in the "b load" row does d carry two components, which both
    // write "d start": five entries, four of them different.
    expect(new Set(started).size).toBe(started.length - (call === 'b load' ? 1 : 0));
  });

  test('what is hidden or destroyed during updates gets no update any more, what is added waits for its start', () => {
    scene().addChild(tree('a(b c d)'));
    engine.advance(0);
    calls = [];
    then['a update'] = () => {
      // Without this the second frame would make the same changes again. In the first, b and c are
      // passed over although their turn was still to come, and e waits because the start step is
      // already over.
      then = {};
      named('a/b').active = false;
      named('a/c').destroy();
      named('a').addChild(tree('e'));
    };
    engine.advance(0);
    engine.advance(0);
    expect(calls.filter((call) => /update|start/.test(call)).join()).toBe('a update,d update,e start,a update,d update,e update');
  });
});

test('components are found by class, by registered name and with their heirs, also on hidden nodes that never loaded', () => {
  const a = tree('A(b(C))');
  const heir = a.find('b/c')!.addComponent('OtherName') as Heir;
  expect([heir.madeAs, heir.name, a.components[0].name]).toEqual(['OtherName', 'c<OtherName>', 'a<Witness>']);
  expect(a.getComponentInChildren(Heir)).toBe(heir);
  // The search includes the node it begins at: one witness each on a, b and c, and the heir.
  expect(a.getComponentsInChildren(Witness)).toHaveLength(4);
  expect(heir.node.getComponents(Witness)).toHaveLength(2);
  expect([heir.node.getComponent('Witness'), heir.node.getComponent('OtherName'), heir.node.getComponent('Nobody')]).toEqual([
    heir.node.components[0],
    heir,
    null,
  ]);
  expect(heir.getComponent(Heir)).toBe(heir);
});

test('a class that nobody knows is logged and harmless', () => {
  const node = new Node('a');
  node.addComponent('Nobody').scheduleOnce(() => {});
  expect(log.texts('error')).toEqual(['No component is called "Nobody" (for node "a").']);
});
