/*
 * Feeds presses, moves, lifts and wheel turns into `input` and checks which nodes hear of them, in
 * what order, and how each touch ends. The helpers build nodes on the current scene, and listeners
 * append what they hear to one shared list. Input is followed by a frame before the list is read,
 * because queued input is expected to be delivered by then. Later groups cover several fingers,
 * one finger holding something while another rests, and pausing or changing listeners in the
 * middle of a touch.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { engine } from '../clock/clock';
import { log } from '../log/log';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { InputBlocker } from '../view/input-blocker';
import { Mask } from '../view/mask';
import { input } from './input';
import type { TouchEvent } from './touch-event';
import { touchKinds } from './touch-kinds';

/**
 * Listeners look this variable up when they run, so putting a new array here is enough to start
 * afresh, even in the middle of a test.
 */
let heard: string[];
beforeEach(() => {
  engine.reset();
  log.print = undefined;
  heard = [];
});

/**
 * The position is the middle of the square and counts from the parent: by default a node covers 50
 * to 150 both ways. The default parent is looked up at each call, so it is the scene that stands
 * after the reset.
 */
const put = (name: string, { parent = stage.scene!, x = 100, y = 100, size = 100 } = {}) => {
  const node = new Node(name);
  node.setContentSize(size, size);
  node.setPosition(x, y);
  parent.addChild(node);
  return node;
};

/** Notes what a node hears, as "name:start". */
const listen = (node: Node, act?: (event: TouchEvent) => void, owner?: unknown) => {
  for (const kind of touchKinds) {
    // The note is written before `act` runs, so a node that hides or destroys itself in `act` is
    // still on record.
    const hear = (event: TouchEvent) => {
      heard.push(`${node.name}:${kind.slice(5)}`);
      act?.(event);
    };
    node.on(kind, hear, owner);
  }
  return node;
};
/** For what fingers may lie on together. */
const ground = { letsRest: true };

const frame = () => engine.advance(1 / 60);
/**
 * Without a second point `to` is the very same array as `from`, and no move is sent. The lift
 * names no point, so the finger goes up wherever it was last.
 */
const touch = (from: [number, number], to = from) => {
  input.press(0, { x: from[0], y: from[1] });
  frame();
  if (to !== from) {
    input.move(0, { x: to[0], y: to[1] });
    frame();
  }
  input.lift(0);
  frame();
};

describe('who takes a touch', () => {
  test('the topmost listener, then its ancestors; nobody beside or below', () => {
    const below = listen(put('below'));
    const parent = listen(put('parent'));
    listen(put('child', { parent, x: 0, y: 0 }));
    // Lies on top of the others but listens for nothing, so the touch must pass through it to the
    // child.
    put('picture');
    touch([100, 100]);
    expect(heard).toEqual(['child:start', 'parent:start', 'child:end', 'parent:end']);
    expect(below.isValid).toBe(true);
  });

  test('an ancestor hears a touch outside its own rectangle', () => {
    const parent = listen(put('parent'));
    // Lands at 400 in the world, far outside the parent's 50 to 150. The way up is made of
    // ancestors and does not ask for their rectangles.
    listen(put('child', { parent, x: 300, y: 0 }));
    touch([400, 100]);
    expect(heard).toEqual(['child:start', 'parent:start', 'child:end', 'parent:end']);
  });

  // Three touches at one spot: at opacity 0 the glass still takes the first, while the second
  // (inactive) and the third (scale 0) fall through to the node below.
  test('transparent nodes take touches, hidden and squeezed ones do not', () => {
    listen(put('below'));
    const glass = listen(put('glass'));
    glass.opacity = 0;
    touch([100, 100]);
    glass.active = false;
    touch([100, 100]);
    glass.active = true;
    glass.scale = 0;
    touch([100, 100]);
    expect(heard).toEqual(['glass:start', 'glass:end', 'below:start', 'below:end', 'below:start', 'below:end']);
  });

  test('z-order decides, and kept nodes lie above every scene', () => {
    // Was added first and would lie under `low` if the z-index did not lift it.
    listen(put('high')).zIndex = 5;
    listen(put('low'));
    touch([100, 100]);
    const shield = listen(new Node('shield'));
    shield.setContentSize(750, 1334);
    stage.keep(shield);
    touch([100, 100]);
    expect(heard).toEqual(['high:start', 'high:end', 'shield:start', 'shield:end']);
  });

  test('a node that does not swallow is heard completely before the next', () => {
    const scene = listen(put('scene', { size: 600 }));
    listen(put('button', { parent: scene, x: 0, y: 0 }));
    const overlay = listen(put('overlay', { parent: scene, x: 0, y: 0 }));
    // Makes both the overlay and the button targets of one finger. The overlay's way takes the
    // scene along, so the button's way, which leaves out nodes this finger has already reached,
    // holds only the button.
    overlay.swallowTouches = false;
    touch([100, 100]);
    // The scene is above both and hears each event once.
    expect(heard).toEqual(['overlay:start', 'scene:start', 'button:start', 'overlay:end', 'scene:end', 'button:end']);
  });

  test('a blocker: its own listeners hear, nobody above or below', () => {
    const parent = listen(put('parent'));
    const cover = put('cover', { parent, x: 0, y: 0 });
    cover.addComponent(InputBlocker);
    touch([100, 100]);
    // A blocker without listeners swallows the touch, and its own parent does not hear of it
    // either.
    expect(heard).toEqual([]);
    listen(cover);
    // Makes no difference while the blocker is enabled: the parent stays silent.
    cover.swallowTouches = false;
    touch([100, 100]);
    expect(heard).toEqual(['cover:start', 'cover:end']);
    cover.getComponent(InputBlocker)!.enabled = false;
    // The cover stays on the way without a start listener, because a node counts as reached
    // whether or not it listens for that kind. So its end is still heard.
    cover.off('touchstart');
    touch([100, 100]);
    expect(heard.slice(2)).toEqual(['parent:start', 'cover:end', 'parent:end']);
  });

  // The mask is 100 wide around (100, 100), so its ellipse has a radius of 50. The point (60, 60)
  // is 40 off both ways, about 57 from the middle, and falls outside; (100, 52) is 48 away and
  // falls inside.
  test.each([
    ['rectangle', [60, 60], true],
    ['rectangle', [40, 100], false],
    ['ellipse', [60, 60], false],
    ['ellipse', [100, 52], true],
  ] as const)('a mask (%s) at %s lets through: %s', (shape, at, lets) => {
    const mask = put('mask');
    mask.addComponent(Mask, { shape });
    listen(put('big', { parent: mask, x: 0, y: 0, size: 500 }));
    touch([...at]);
    expect(heard.length > 0).toBe(lets);
  });
});

describe('how a touch ends', () => {
  // The item covers 50 to 150, so lifting at 120 ends the touch and lifting at 300 cancels it. The
  // node at 300 hears nothing, since the takers are chosen at the press.
  test.each([
    ['inside', [120, 120], ['item:start', 'item:move', 'item:end']],
    ['outside', [300, 300], ['item:start', 'item:move', 'item:cancel']],
  ] as const)('%s', (_, to, events) => {
    listen(put('item'));
    listen(put('elsewhere', { x: 300, y: 300 }));
    touch([100, 100], [...to]);
    expect(heard).toEqual(events);
  });

  test('inside is where the node lies now', () => {
    const item = listen(put('item'), (event) => {
      // The move brings a delta of 300 both ways and the item follows it from 100 to 400. The lift
      // is judged by the rectangle at that moment, so the finger is still inside.
      if (event.type === 'touchmove') item.setPosition(item.x + event.delta.x, item.y + event.delta.y);
    });
    touch([100, 100], [400, 400]);
    expect(heard.at(-1)).toBe('item:end');
  });

  test('an interrupted touch is cancelled', () => {
    listen(put('item'));
    input.press(0, { x: 100, y: 100 });
    // Press and cancel come in before the same frame, and both must still be delivered, in order.
    input.cancel(0);
    frame();
    engine.setShown(true);
    input.press(0, { x: 100, y: 100 });
    frame();
    // No frame follows: going out of view has to cancel the held touch at once.
    engine.setShown(false);
    expect(heard).toEqual(['item:start', 'item:cancel', 'item:start', 'item:cancel']);
  });

  test('a node hidden while it is held hears no move and one cancel; the way up hears all', () => {
    const parent = listen(put('parent', { size: 400 }));
    const item = listen(put('item', { parent, x: 0, y: 0 }), (event) => {
      // Who is shown is settled before the first listener runs, so the parent still hears this
      // move. From the next move on the item is skipped, and at the lift its event is turned into
      // a cancel. The parent, now the first active node on the way, contains x = 130 and so gets
      // an end.
      if (event.type === 'touchmove') item.active = false;
    });
    input.press(0, { x: 100, y: 100 });
    frame();
    for (const x of [110, 120, 130]) {
      input.move(0, { x, y: 100 });
      frame();
    }
    input.lift(0);
    frame();
    expect(heard).toEqual([
      'item:start',
      'parent:start',
      'item:move',
      'parent:move',
      'parent:move',
      'parent:move',
      'item:cancel',
      'parent:end',
    ]);
  });

  test('a target destroyed by its own end is still followed by its ancestors, once', () => {
    const spot = listen(put('spot', { size: 400 }));
    const detail = listen(put('detail', { parent: spot, x: 0, y: 0 }), (event) => {
      // The way is copied before delivery and the kind of ending is already decided, so destroying
      // the target takes nothing from its ancestor.
      if (event.type === 'touchend') detail.destroy();
    });
    touch([100, 100]);
    expect(heard).toEqual(['detail:start', 'spot:start', 'detail:end', 'spot:end']);
  });

  test('who never heard the start hears nothing of the rest', () => {
    const parent = listen(put('parent'));
    let isDragged = true;
    listen(put('item', { parent, x: 0, y: 0 }), (event) => {
      // Only the start is stopped. The parent stays silent afterwards because the list of reached
      // nodes was cut at the item, not because later events are stopped too.
      if (isDragged) event.stopPropagation();
      isDragged = false;
    });
    touch([100, 100], [110, 110]);
    expect(heard).toEqual(['item:start', 'item:move', 'item:end']);
  });

  test('a touch goes on under another parent', () => {
    const [strip, table] = [put('strip', { x: 0, y: 0 }), put('table', { x: 0, y: 0 })];
    const item = listen(put('item', { parent: strip }), (event) => {
      // Both parents stand at (0, 0), so the item keeps its place in the world and the lift at
      // (110, 110) is still inside it.
      if (event.type === 'touchstart') item.parent = table;
    });
    touch([100, 100], [110, 110]);
    expect(heard).toEqual(['item:start', 'item:move', 'item:end']);
  });
});

describe('several fingers', () => {
  const fingers = () => {
    const seen: { type: string; delta: number; touches: [number, number][] }[] = [];
    const note = ({ type, delta, touches }: TouchEvent) =>
      seen.push({ type: type.slice(5), delta: delta.x, touches: touches.map((finger) => [finger.id, finger.delta.x]) });
    // Bound as ground, so that one finger lying here does not keep the other from being taken.
    listen(put('map', { size: 200 }), note, ground);
    return seen;
  };

  test('one event for each that moved, listing all with their movement since the last event here', () => {
    const seen = fingers();
    input.press(1, { x: 50, y: 100 });
    input.press(2, { x: 150, y: 100 });
    input.move(1, { x: 40, y: 100 });
    input.move(2, { x: 160, y: 100 });
    // Both fingers get their new places before any move is sent. The first event thus reports -10
    // and 10 together; the second is about finger 2 and has a delta of 10, but its list shows 0,
    // as the map was told of that movement one event earlier.
    frame();
    input.move(2, { x: 170, y: 100 });
    input.lift(1);
    // The move of finger 2 is delivered before the lift of finger 1, and the end still lists the
    // finger that goes up.
    frame();
    expect(seen).toEqual([
      { type: 'start', delta: 0, touches: [[1, 0]] },
      {
        type: 'start',
        delta: 0,
        touches: [
          [1, 0],
          [2, 0],
        ],
      },
      {
        type: 'move',
        delta: -10,
        touches: [
          [1, -10],
          [2, 10],
        ],
      },
      {
        type: 'move',
        delta: 10,
        touches: [
          [1, 0],
          [2, 0],
        ],
      },
      {
        type: 'move',
        delta: 10,
        touches: [
          [1, 0],
          [2, 10],
        ],
      },
      {
        type: 'end',
        delta: 0,
        touches: [
          [1, 0],
          [2, 0],
        ],
      },
    ]);
  });

  test('fingers on different nodes know nothing of each other', () => {
    const counts: number[] = [];
    // Both are ground, since a finger that holds one thing would keep the second from being taken.
    for (const x of [100, 300]) listen(put(`at${x}`, { x }), ({ touches }) => counts.push(touches.length), ground);
    input.press(1, { x: 100, y: 100 });
    input.press(2, { x: 300, y: 100 });
    frame();
    expect(counts).toEqual([1, 1]);
  });
});

describe('one hand at a time', () => {
  /** A stage with two things on it, and beside it a button. */
  const open = () => {
    // Covers 0 to 600 across, the hat 250 to 350 and the shoe 400 to 500. The button, at 650 to
    // 750, lies outside the map.
    const map = listen(put('map', { x: 300, size: 600 }), undefined, ground);
    const things = ['hat', 'shoe'].map((name, i) => put(name, { parent: map, x: 150 * i, y: 0 }));
    return { map, things, button: listen(put('button', { x: 700 })) };
  };
  // World x for each spot, all at y = 100. The one for the map touches neither thing.
  const at = { map: 100, hat: 300, shoe: 450, button: 700 };
  const act = (deed: 'press' | 'lift', finger: number, on: keyof typeof at) => {
    input[deed](finger, { x: at[on], y: 100 });
    frame();
    // Hands over what this step caused and empties the list, so each expectation sees its own step
    // only.
    return heard.splice(0);
  };

  test('who holds a thing takes no second one, presses no button, and is not disturbed', () => {
    // Stopping the start keeps the map from hearing of the holding finger, so the map is silent
    // for the second finger as well.
    for (const thing of open().things) listen(thing, (event) => event.stopPropagation());
    expect(act('press', 0, 'hat')).toEqual(['hat:start']);
    for (const other of ['hat', 'shoe', 'button', 'map'] as const) {
      expect([...act('press', 1, other), ...act('lift', 1, other)]).toEqual([]);
    }
    // This finger goes down as a guest and stays one. Its lift brings nothing even after the hat
    // has been let go; only a fresh press counts.
    act('press', 1, 'shoe');
    expect(act('lift', 0, 'hat')).toEqual(['hat:end']);
    expect(act('lift', 1, 'shoe')).toEqual([]);
    expect([...act('press', 1, 'shoe'), ...act('lift', 1, 'shoe')]).toEqual(['shoe:start', 'shoe:end']);
  });

  test.each([
    ['a stage', () => {}],
    ['a thing that does nothing now', ({ things: [hat] }: ReturnType<typeof open>) => listen(hat, undefined, { letsRest: true })],
    ['a cover', ({ things: [hat] }) => hat.addComponent(InputBlocker)],
    ['what has gone since', ({ things: [hat] }) => listen(hat, () => hat.destroy())],
    ['what is locked since', ({ things: [hat] }) => listen(hat, () => hat.pauseInput())],
  ] as [string, (scene: ReturnType<typeof open>) => void][])(
    'who only rests holds nobody up, and does nothing meanwhile: %s',
    (_, prepare) => {
      const scene = open();
      prepare(scene);
      act('press', 0, 'hat');
      // The same press may also bring a cancel to the map, which the resting finger had reached,
      // so only the button's start is asked for. Once cancelled, the map hears nothing when that
      // finger lifts.
      expect(act('press', 1, 'button')).toContain('button:start');
      expect(act('lift', 0, 'hat')).toEqual([]);
      expect(act('lift', 1, 'button')).toEqual(['button:end']);
    },
  );

  test.each([
    ['thing first', ['hat', 'map']],
    ['stage first', ['map', 'hat']],
    ['on two things', ['hat', 'shoe']],
  ] as const)('two fingers zoom the stage wherever they lie on it, and only one of them taps: %s', (_, [one, other]) => {
    const { map, things } = open();
    let together = 0;
    // Bound as ground like the map's other listeners, so that it does not turn the map into
    // something that is held.
    map.on('touchmove', ({ touches }) => (together = touches.length), ground);
    for (const thing of things) listen(thing);
    act('press', 0, one);
    act('press', 1, other);
    input.move(1, { x: at[other], y: 150 });
    frame();
    expect(together).toBe(2);
    heard = [];
    // The finger that holds the hat gives an end to hat and map. The other is a guest, whichever
    // came first, and its lift brings only a cancel, which is dropped here.
    const ends = [...act('lift', 0, one), ...act('lift', 1, other)].filter((end) => !end.endsWith('cancel'));
    expect(ends).toEqual(['hat:end', 'map:end']);
  });
});

describe('listeners', () => {
  test('bound during an event: from the next one on; removed during it: not called', () => {
    const node = put('node');
    const late = () => heard.push('late');
    const gone = () => heard.push('gone');
    // The first touch binds `late` too late for itself and removes `gone` before its turn. The
    // second calls `late` once, although the handler binds it again.
    node.on('touchstart', () => {
      node.on('touchstart', late);
      node.off('touchstart', gone);
    });
    node.on('touchstart', gone);
    touch([100, 100]);
    expect(heard).toEqual([]);
    touch([100, 100]);
    expect(heard).toEqual(['late']);
  });

  test('pausing a subtree silences what it has; what is bound meanwhile works', () => {
    listen(put('below'));
    const top = put('top', { size: 600 });
    const item = listen(put('item', { parent: top, x: 0, y: 0 }));
    input.press(0, { x: 100, y: 100 });
    frame();
    top.pauseInput();
    // The item hears nothing of this while paused; it is owed an ending until input resumes.
    input.lift(0);
    frame();
    // Its nodes are no longer hit …
    touch([100, 100]);
    expect(heard).toEqual(['item:start', 'below:start', 'below:end']);
    // … but for new listeners, …
    const card = put('card', { parent: top, x: 0, y: 0 });
    listen(card);
    touch([100, 100]);
    expect(heard.slice(3)).toEqual(['card:start', 'card:end']);
    // The card lies over the item and would take the last touch.
    card.destroy();
    // … and whoever lost its finger is told so in the end, once.
    top.resumeInput();
    expect(heard.slice(5)).toEqual(['item:cancel']);
    touch([100, 100]);
    expect(heard.slice(6)).toEqual(['item:start', 'item:end']);
    expect(item.isValid).toBe(true);
  });

  test('who pauses everything in a handler lets the event under way reach its ancestors', () => {
    const room = listen(put('room', { size: 600 }));
    listen(put('item', { parent: room, x: 0, y: 0 }), (event) => {
      // The room is next on the way when it is paused, and must still hear this end. The second
      // touch reaches nobody, and resuming adds nothing, as no finger was lost.
      if (event.type === 'touchend') room.pauseInput();
    });
    touch([100, 100]);
    touch([100, 100]);
    room.resumeInput();
    expect(heard).toEqual(['item:start', 'room:start', 'item:end', 'room:end']);
  });

  test('what was bound again during the pause is called once afterwards', () => {
    const node = put('node');
    const tap = () => heard.push('tap');
    node.on('touchend', tap, node);
    node.pauseInput();
    // Same listener and same owner as before the pause; the two bindings must become one, not two
    // calls for each tap.
    node.on('touchend', tap, node);
    node.resumeInput();
    touch([100, 100]);
    expect(heard).toEqual(['tap']);
  });
});

test('the wheel goes to the topmost node that listens for it', () => {
  const map = put('map', { size: 600 });
  map.on('wheel', ({ scrollY }) => heard.push(`map ${scrollY}`));
  // Lies above the map but listens for touches only, so the first turn passes through to the map.
  // With the blocker added it stops the second.
  const panel = listen(put('panel'));
  input.wheel({ x: 100, y: 100 }, 3);
  frame();
  panel.addComponent(InputBlocker);
  input.wheel({ x: 100, y: 100 }, 3);
  frame();
  expect(heard).toEqual(['map 3']);
});

test('an exception in a listener stops neither the others nor the frame', () => {
  const node = put('node');
  // Bound first, so it throws before the noting listener has its turn. The end, a frame later,
  // shows that the loop goes on.
  node.on('touchstart', () => {
    throw new Error('oops');
  });
  listen(node);
  touch([100, 100]);
  expect(heard).toEqual(['node:start', 'node:end']);
});
