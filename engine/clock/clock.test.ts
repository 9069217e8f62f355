/*
 * Drives the engine frame by frame with `advance` and compares what was called, and in which
 * order, with what is expected. Scripts, timers, tweens and frame steps all write into the shared
 * list `calls`. Frame time moves by the length handed to `advance`, device time only when a test
 * assigns `now`. Both are set back around each test.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component, engine, log, Node, stage, tween } from '..';
import { inFrame } from './frame';

const calls: string[] = [];
let now = 0;

class Player extends Component {
  override start() {
    calls.push('start');
  }
  override update(dt: number) {
    calls.push(`update ${dt}`);
  }
}

const onStage = () => {
  const node = new Node('node');
  stage.scene!.addChild(node);
  return node;
};

beforeEach(() => {
  now = 0;
  // The closure reads `now` at each call, so a plain assignment moves device time. `reset` puts
  // the real clock back, hence this comes before each test.
  engine.now = () => now;
  calls.length = 0;
  log.print = undefined;
});
afterEach(() => engine.reset());

test('one frame hears what arrived, then starts, updates, calls back, moves, lays out and draws', () => {
  // `engine.reset` leaves frame shares in place, so the test has to take them out itself at its
  // end.
  const stop = (['figures', 'layout', 'draw'] as const).map((step) => inFrame(step, () => calls.push(step)));
  const node = onStage();
  engine.post(() => {
    calls.push('arrived');
    tween(node)
      .call(() => calls.push('tween'))
      .start();
    const player = node.addComponent(Player);
    player.scheduleOnce(() => calls.push('callback'));
    // Begun while arrivals are heard, the wait already counts this frame: 0.05 + 0.05 reaches 0.1
    // in the second one. The tween below is due then too, but callbacks run before tweens.
    player.scheduleOnce(() => calls.push('a little later'), 0.1);
    tween(node)
      .delay(0.1)
      .call(() => calls.push('movement of the same length'))
      .start();
  });
  engine.advance(0.05);
  expect(calls).toEqual(['arrived', 'start', 'update 0.05', 'callback', 'tween', 'figures', 'layout', 'draw']);
  calls.length = 0;
  engine.advance(0.05);
  expect(calls).toEqual(['update 0.05', 'a little later', 'movement of the same length', 'figures', 'layout', 'draw']);
  for (const end of stop) end();
});

test('timers and arrivals come in the order of their time, and what they cause waits a frame', () => {
  engine.setTimer(() => calls.push('30 ms'), 30);
  engine.setTimer(() => calls.push('10 ms'), 10);
  const cancelled = engine.setTimer(() => calls.push('never'), 25);
  now = 20;
  // At 20 ms only the 10 ms timer is due, and it goes before this arrival. `caused` goes into the
  // list for the next frame, stamped 20, hence ahead of the timer for 30.
  engine.post(() => {
    calls.push('arrived at 20');
    engine.clearTimer(cancelled);
    engine.post(() => calls.push('caused'));
  });
  engine.advance(0);
  expect(calls).toEqual(['10 ms', 'arrived at 20']);
  now = 100;
  engine.advance(0);
  expect(calls.slice(2)).toEqual(['caused', '30 ms']);
});

test('while the engine is paused the world outside is still heard', () => {
  onStage()
    .addComponent(Player)
    .schedule(() => calls.push('callback'));
  engine.pause();
  engine.setTimer(() => calls.push('timer'), 5);
  now = 5;
  // Paused, the frame hears the timer but has length 0 and starts nobody, so `start` is still to
  // come after `resume`.
  engine.advance(1);
  expect([calls, engine.time]).toEqual([['timer'], 0]);
  engine.resume();
  engine.resume();
  engine.advance(0.5);
  expect(calls).toEqual(['timer', 'start', 'update 0.5', 'callback']);
  expect([engine.time, engine.dt]).toEqual([0.5, 0.5]);
});

test('time stands while the game is hidden, and who listens is told', () => {
  const stop = engine.onVisibility((shown) => calls.push(shown ? 'back' : 'away'));
  onStage().addComponent(Player);
  engine.setShown(false);
  engine.setShown(false);
  engine.advance(10);
  engine.setShown(true);
  engine.advance(0.1);
  stop();
  engine.setShown(false);
  expect(calls).toEqual(['away', 'back', 'start', 'update 0.1']);
});

test('an exception is logged and stops nothing else', () => {
  const fail = () => {
    throw new Error('broken');
  };
  const node = onStage();
  class Broken extends Component {
    override onLoad = fail;
    override start = fail;
    override update = fail;
  }
  const broken = node.addComponent(Broken);
  broken.schedule(fail);
  node.on('event', fail);
  tween(node).call(fail).start();
  const stop = inFrame('figures', fail);
  const player = node.addComponent(Player);
  player.schedule(() => calls.push('callback'));
  node.on('event', () => calls.push('heard'));
  node.emit('event');
  engine.post(fail);
  engine.advance(0.1);
  stop();
  expect(calls).toEqual(['heard', 'start', 'update 0.1', 'callback']);
  // One each from `onLoad`, `start`, `update`, the callback, the event listener, the tween, the
  // figures share and the posted call.
  expect(log.texts('error').filter((text) => text.startsWith('Error: broken\n'))).toHaveLength(8);
});

test('a reset leaves nothing behind, not even what scripts begin as they end', () => {
  const node = onStage();
  class Clinging extends Component {
    override onDestroy() {
      const player = new Node('other').addComponent(Player);
      stage.scene!.addChild(player.node);
      player.schedule(() => calls.push('callback'));
      // `reset` empties arrivals and timers only after its notice has gone out, so what is added
      // here meanwhile is dropped as well.
      engine.post(() => calls.push('arrival'));
      engine.setTimer(() => calls.push('timer'), 0);
      tween(player.node)
        .call(() => calls.push('tween'))
        .start();
    }
  }
  node.addComponent(Clinging);
  engine.advance(1);
  engine.reset();
  engine.advance(1);
  expect([calls, engine.time, stage.scene!.children.length]).toEqual([[], 1, 0]);
});
