/*
 * Checks when scheduled callbacks and generator stories run, by advancing the engine in frames of
 * a chosen length and comparing what they pushed into the shared `calls`. Before each test the
 * list is emptied and a new node with one component, the owner of the turns, joins the current
 * scene; afterwards the engine is reset. Frame length matters as much as total time, so some tests
 * use one long frame to see what happens within a single turn.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Component, engine, log, Node, type Story, stage } from '..';

class Idle extends Component {}

let node: Node;
let owner: Idle;
let calls: string[];
/**
 * Each call makes a new function, and `unschedule` compares by identity, so a callback to be
 * cancelled has to be kept in a variable.
 */
const note = (what: string) => () => calls.push(what);
/**
 * Rounds to whole frames: 0.02 s at the default length is 1.2 frames, so one.
 */
const run = (seconds: number, frame = 1 / 60) => {
  for (let left = Math.round(seconds / frame); left > 0; left--) engine.advance(frame);
};

beforeEach(() => {
  calls = [];
  node = new Node('owner');
  stage.scene!.addChild(node);
  owner = node.addComponent(Idle);
  log.print = undefined;
});
afterEach(() => engine.reset());

describe('callbacks', () => {
  // How often it has run after so many seconds.
  test.each([
    ['every frame', [], 1, 60],
    ['100 steps of a hundredth', [0.01, 100], 1, 100],
    ['shorter than a frame, for ever', [0.02], 0.5, 25],
    ['first after 0.15 s, then every 0.05 s', [0.05, undefined, 0.15], 0.25, 3],
    ['three times, 0.4 s apart, not yet due', [0.4, 3], 1.1, 2],
    ['three times, 0.4 s apart', [0.4, 3], 5, 3],
    ['first at once', [1, 2, 0], 0.02, 1],
    ['never', [0.1, 0], 1, 0],
  ] as [string, [number?, number?, number?], number, number][])('%s', (_name, timing, seconds, times) => {
    owner.schedule(note('x'), ...timing);
    run(seconds);
    expect(calls).toHaveLength(times);
  });

  test('one long frame gives all that is due, in the order in which they were started', () => {
    owner.scheduleOnce(note('late'), 0.3);
    owner.scheduleOnce(note('early'), 0.1);
    owner.schedule(note('often'), 0.2, 2);
    // Turns are walked in starting order and each takes all its due runs before the next, so
    // `late` at 0.3 s still precedes `early` at 0.1 s.
    engine.advance(1);
    expect(calls).toEqual(['late', 'early', 'often', 'often']);
  });

  test('0 seconds are the next turn, never inside the call or the same turn', () => {
    const again = () => {
      calls.push('turn');
      owner.scheduleOnce(again);
    };
    engine.post(() => {
      owner.scheduleOnce(again);
      calls.push('handler goes on');
    });
    engine.advance(0.1);
    expect(calls).toEqual(['handler goes on', 'turn']);
    engine.advance(0.1);
    expect(calls).toHaveLength(3);
  });

  test('what an update or another callback starts counts from the next frame, what a handler starts from this one', () => {
    class Starter extends Component {
      override update() {
        // Replaces itself on the instance, so only the first frame's update schedules anything.
        this.update = () => {};
        this.scheduleOnce(note('by update'), 0.1);
      }
    }
    node.addComponent(Starter);
    owner.scheduleOnce(() => owner.scheduleOnce(note('by callback'), 0.1));
    engine.post(() => owner.scheduleOnce(note('by handler'), 0.1));
    engine.advance(0.1);
    expect(calls).toEqual(['by handler']);
    engine.advance(0.1);
    expect(calls).toEqual(['by handler', 'by update', 'by callback']);
  });

  test('cancelled inside its own run it gets no further call in that frame', () => {
    const count = () => {
      calls.push('x');
      // Without this, the one-second frame would give 100 calls; ending the turn breaks its
      // catch-up loop after the third.
      if (calls.length === 3) owner.unschedule(count);
    };
    owner.schedule(count, 0.01);
    engine.advance(1);
    engine.advance(1);
    expect(calls).toHaveLength(3);
  });

  test('cancelled by function, all at once, or by one that runs before', () => {
    const [a, b, c] = ['a', 'b', 'c'].map(note);
    // Started before the others, so it runs first in the shared frame and ends `a` while that is
    // already due.
    owner.scheduleOnce(() => owner.unschedule(a), 0.1);
    for (const callback of [a, b, c]) owner.schedule(callback, 0.1);
    engine.advance(0.1);
    owner.unscheduleAll();
    engine.advance(1);
    expect(calls).toEqual(['b', 'c']);
  });

  test('they stand while paused or hidden and go on where they stood', () => {
    owner.scheduleOnce(note('due'), 0.5);
    engine.advance(0.3);
    owner.pauseSchedules();
    engine.advance(1);
    owner.resumeSchedules();
    node.active = false;
    engine.advance(1);
    node.active = true;
    // Only 0.3 s and this 0.1 s have counted towards the 0.5 s; the two seconds spent paused and
    // hidden have not.
    engine.advance(0.1);
    expect(calls).toEqual([]);
    engine.advance(0.1);
    expect(calls).toEqual(['due']);
  });

  test.each([
    ['component', () => owner.destroy()],
    ['node', () => node.destroy()],
  ])('they die with their %s, also one that is due in the same turn', (_name, destroy) => {
    owner.scheduleOnce(destroy, 0.1);
    owner.scheduleOnce(note('after'), 0.1);
    owner.playStory(
      (function* (): Story {
        yield 0.1;
        calls.push('story');
      })(),
    );
    engine.advance(0.1);
    // The owner is no longer valid, so this adds no turn.
    owner.scheduleOnce(note('too late'));
    engine.advance(1);
    expect(calls).toEqual([]);
  });
});

describe('stories', () => {
  function* count(seconds: number | undefined, times: number): Story {
    for (let i = 1; i <= times; i++) {
      calls.push(`${i}`);
      yield seconds;
    }
    calls.push('end');
  }

  test('begin at once and keep their time, however long the frames are', () => {
    const playing = owner.playStory(count(0.01, 100));
    expect(calls).toEqual(['1']);
    run(0.5);
    // The first number came at once, then 50 more in 30 frames: a wait is added to the time left
    // over, so lateness doesn't build up.
    expect(calls).toHaveLength(51);
    run(0.5);
    expect([calls.at(-1), playing.done]).toEqual(['end', true]);
  });

  test('a yield without seconds waits for the next frame', () => {
    owner.playStory(count(undefined, 3));
    engine.advance(1);
    // A yield without seconds ends the story's turn for this frame, so even a whole second brings
    // just one more step.
    expect(calls).toEqual(['1', '2']);
  });

  test('stand while hidden, whatever happens to callbacks, and end when stopped', () => {
    const playing = owner.playStory(count(0.1, 9));
    owner.pauseSchedules();
    owner.unscheduleAll();
    engine.advance(0.1);
    node.active = false;
    engine.advance(1);
    node.active = true;
    engine.advance(0.1);
    playing.stop();
    engine.advance(1);
    // `1` comes at once, `2` and `3` after 0.1 s shown each; the hidden second adds nothing, and
    // `stop` keeps `end` from being reached.
    expect([calls, playing.done]).toEqual([['1', '2', '3'], true]);
  });

  test('one that is told on a hidden node begins when it is shown', () => {
    node.active = false;
    owner.playStory(count(0.1, 1));
    engine.advance(1);
    expect(calls).toEqual([]);
    node.active = true;
    engine.advance(0.01);
    expect(calls).toEqual(['1']);
  });

  test('one that fails is logged and over', () => {
    const playing = owner.playStory(
      // biome-ignore lint/correctness/useYield: it fails before
      (function* (): Story {
        throw new Error('lost the thread');
      })(),
    );
    // On a shown node the first step runs inside `playStory`, so the failure has ended the story
    // before the call returns.
    expect(playing.done).toBe(true);
    expect(log.texts('error')[0]).toContain('lost the thread');
  });
});
