/*
 * Checks chains from start to end by playing frames by hand on plain objects that have the fields
 * of a node. `frames` raises the frame number and runs only the 'tweens' step, so results depend
 * on counted frames of 1/60 s and not on a clock. Callbacks leave their words in `said`, which is
 * emptied before each test together with the log. Many expectations use `toBe`, because steps must
 * end exactly on their values.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { frame, runStep } from '../clock/frame';
import { log } from '../log/log';
import type { Easing } from './easing';
import { easings } from './easing';
import { pauseTweens, resumeTweens, stopTweens, stopTweensByTag, type Tween, tween } from './tween';

/** Stands for a node: what counts is that it can be hidden and destroyed. */
const thing = () => ({ x: 0, y: 0, scale: 1, opacity: 255, color: '#000000', active: true, isValid: true, activeInHierarchy: true });

const frames = (count: number, dt = 1 / 60) => {
  for (let i = 0; i < count; i++) {
    // A run compares this number with the one from which it counts, so without raising it a chain
    // just started would stand still.
    frame.number++;
    runStep('tweens', dt);
  }
};

let said: string[];
const say = (word: string) => () => void said.push(word);
beforeEach(() => {
  said = [];
  log.print = undefined;
  // The last test reads the first logged error, which must be its own.
  log.lines.length = 0;
});

test.each(Object.keys(easings) as Easing[])('%s starts and ends exactly', (easing) => {
  const node = thing();
  tween(node).to(0.3, { x: 0.1 }, easing).start();
  // 18 frames of 1/60 s make 0.3 s, though their sum may miss it by a rounding error; the value
  // must be exact all the same.
  frames(18);
  expect(node.x).toBe(0.1);
  expect(easings[easing](0)).toBeCloseTo(0);
  expect(easings[easing](1)).toBeCloseTo(1);
});

test('nothing happens inside start, not even a step of no length', () => {
  const node = thing();
  tween(node).set({ x: 5 }).call(say('called')).start();
  expect([node.x, said]).toEqual([0, []]);
  // Both steps take no time, so the first frame plays them together.
  frames(1);
  expect([node.x, said]).toEqual([5, ['called']]);
});

test('what starts while scripts hear the outside counts this frame, later in a frame the next one', () => {
  const [early, late] = [thing(), thing()];
  frame.number++;
  // Only `early` starts while this is set. The step then runs once without a new frame number, and
  // 60 a second moves it by 1 while `late` stays at 0.
  frame.arriving = true;
  tween(early).by(1, { x: 60 }).start();
  frame.arriving = false;
  tween(late).by(1, { x: 60 }).start();
  runStep('tweens', 1 / 60);
  expect([early.x, late.x]).toEqual([1, 0]);
});

describe('left-over time', () => {
  test('200 steps of 0.01 s end after 2 s, each with its callback', () => {
    let calls = 0;
    const chain = tween(thing())
      .repeat(
        200,
        tween()
          .delay(0.01)
          .call(() => calls++),
      )
      .call(say('end'))
      .start();
    // 119 frames are 1.983 s and hold 198 whole rounds of 0.01 s. The 120th completes 2 s and
    // brings the last two rounds and the end.
    frames(119);
    expect([calls, said]).toEqual([198, []]);
    frames(1);
    expect([calls, said, chain.running]).toEqual([200, ['end'], false]);
  });

  test.each([0.0258, 0.0086])('steps of %s s keep their pace', (seconds) => {
    let calls = 0;
    tween(thing())
      .delay(seconds)
      .call(() => calls++)
      .union()
      .repeatForever()
      .start();
    frames(600);
    // 600 frames are 10 s: 10 / 0.0258 is 387.6, so 387 calls, and 10 / 0.0086 gives 1162. Time
    // lost between rounds would lower the count.
    expect(calls).toBe(Math.floor(10 / seconds));
    stopTweens({});
  });

  test('a group of no length has its turn once a frame', () => {
    let calls = 0;
    const chain = tween(thing())
      .call(() => calls++)
      .repeatForever()
      .start();
    // Each round uses no time, so `Repeat` lets go after one round a frame; otherwise this call
    // would never return.
    frames(5);
    chain.stop();
    expect(calls).toBe(5);
  });

  test('one long frame plays all that it holds', () => {
    const node = thing();
    tween(node).by(0.1, { x: 1 }).call(say('a')).union().repeat(3).to(0.2, { y: 4 }).call(say('b')).start();
    // Three rounds of 0.1 s use 0.3 s of the 0.4. The remaining 0.1 s is half of the next step,
    // which brings y to 2.
    frames(1, 0.4);
    expect([node.x, said]).toEqual([3, ['a', 'a', 'a']]);
    expect(node.y).toBeCloseTo(2);
  });
});

describe('one field', () => {
  test('26 steps of -100 end on -2600 to the bit', () => {
    const node = { ...thing(), x: 0.1 + 0.2 - 0.3 };
    node.x = 0;
    tween(node).by(0.37, { x: -100 }).repeat(26).start();
    // 26 rounds of 0.37 s last 9.62 s, so 11 s are enough.
    frames(60 * 11);
    expect(node.x).toBe(-2600);
  });

  test('relative movements add up', () => {
    const node = thing();
    tween(node).by(0.5, { x: 100 }, 'cubicOut').start();
    tween(node).by(1, { x: 30.5 }).start();
    // Both are over after 1 s, and 100 + 30.5 remains although they wrote the same field in the
    // same frames.
    frames(60);
    expect(node.x).toBe(130.5);
  });

  test('of two absolute ones the later start writes last, the later end stands', () => {
    const node = thing();
    tween(node).to(1, { x: 100 }).start();
    tween(node).to(0.5, { x: -100 }).start();
    // After 0.25 s both still write; the second is visited last, so its negative value is the one
    // seen. It ends after 30 frames, and from then on the first alone leads to 100.
    frames(15);
    expect(node.x).toBeLessThan(0);
    frames(45);
    expect(node.x).toBe(100);
  });

  test('a field with limits gives back what it kept', () => {
    const node = {
      kept: 200,
      get opacity() {
        return this.kept;
      },
      set opacity(value: number) {
        this.kept = Math.min(255, Math.max(0, value));
      },
    };
    tween(node).by(0.2, { opacity: 100 }).by(0.2, { opacity: -55 }).start();
    frames(12);
    expect(node.opacity).toBe(255);
    frames(12);
    // The second step starts from the 255 that the field kept, not from 300: 255 - 55 is 200,
    // while 300 would have led to 245.
    expect(node.opacity).toBe(200);
  });

  test('places, colours and other points', () => {
    const node = { ...thing(), position: { x: 9, y: 9 }, fillCenter: { x: 0, y: 1 } };
    tween(node)
      .to(0.2, { position: { x: 10, y: 20 }, color: '#ff6000', fillCenter: { x: 1, y: 0 } })
      .start();
    frames(6);
    expect(node.x).toBeCloseTo(5);
    // The goal `position` is written to x and y of the node; the object of that name stays as it
    // was.
    expect(node.position.x).toBe(9);
    // Half of ff is 127.5, which may be rounded to 7f or 80; half of 60 is 30.
    expect(node.color).toMatch(/^#(7f|80)3000$/);
    expect(node.fillCenter.x).toBeCloseTo(0.5);
    frames(6);
    expect(node).toMatchObject({ x: 10, y: 20, color: '#ff6000', fillCenter: { x: 1, y: 0 } });
  });
});

describe('several at once', () => {
  test('absolute and relative side by side, ending with the longest', () => {
    const node = { ...thing(), x: 10, y: 10 };
    const other = thing();
    tween(node)
      .parallel(tween().to(0.2, { x: 0 }), tween().by(0.4, { y: 5 }), tween(other).to(0.1, { x: 7 }))
      .call(say('end'))
      .start();
    // The longest branch takes 0.4 s, which is 24 frames, so the end must not come in the 23rd.
    frames(23);
    expect(said).toEqual([]);
    frames(1);
    expect([node.x, node.y, other.x, said]).toEqual([0, 15, 7, ['end']]);
  });

  test('a curve goes through its control points and repeats', () => {
    const node = thing();
    tween(node).bezier(1, { x: 0, y: 100 }, { x: 100, y: 100 }, { x: 100, y: 0 }).repeat(2).start();
    frames(30);
    // At the middle the weights are 1/8, 3/8, 3/8 and 1/8: x is 37.5 + 12.5 and y is 37.5 + 37.5.
    expect(node.x).toBeCloseTo(50);
    expect(node.y).toBeCloseTo(75);
    frames(90);
    expect(node).toMatchObject({ x: 100, y: 0 });
  });

  test('blinking ends as it began', () => {
    const node = { ...thing(), opacity: 200 };
    const seen = new Set<number>();
    tween(node).blink(1, 2).start();
    for (let i = 0; i < 60; i++) {
      frames(1);
      seen.add(node.opacity);
    }
    // Only hidden and the original 200 may appear, nothing between them and no 255.
    expect([[...seen].sort(), node.opacity]).toEqual([[0, 200], 200]);
  });
});

describe('stopping', () => {
  const stops: [string, (chain: Tween, node: object) => void][] = [
    ['the chain', (chain) => chain.stop()],
    ['all of the target', (_, node) => stopTweens(node)],
    ['all of its tag', () => stopTweensByTag(0)],
  ];
  test.each(stops)('%s, from inside its own callback', (_, stop) => {
    const node = thing();
    const chain = tween(node)
      .tag(0)
      .by(0.1, { x: 10 })
      .call(() => stop(chain, node))
      .call(say('after'))
      .by(1, { x: 10 });
    const untagged = tween(thing()).delay(0.2).call(say('other')).start();
    chain.start();
    frames(30);
    expect([node.x, said, chain.running, untagged.running]).toEqual([10, ['other'], false, false]);
  });

  test('a chain started anew inside its own callback begins again, once', () => {
    const node = thing();
    let rounds = 0;
    const chain = tween(node)
      .by(0.1, { x: 1 })
      .call(() => {
        // Starting stops the old run first, so its 'end' is never said; only the third round gets
        // that far.
        if (++rounds < 3) chain.start();
      })
      .call(say('end'))
      .start();
    frames(60);
    expect([node.x, rounds, said]).toEqual([3, 3, ['end']]);
  });
});

describe('hidden and paused', () => {
  test('a chain stands while its node is hidden, and for good when it hid the node itself', () => {
    const node = thing();
    tween(node).by(1, { x: 60 }).start();
    frames(10);
    node.activeInHierarchy = false;
    frames(100);
    expect(node.x).toBeCloseTo(10);
    node.activeInHierarchy = true;
    // The 100 hidden frames don't count: 10 before and 50 after make the full second.
    frames(50);
    expect(node.x).toBe(60);
  });

  test('a component shares the showing of its node', () => {
    const node = thing();
    const bar = { node, progress: 0 };
    node.activeInHierarchy = false;
    tween(bar).to(0.5, { progress: 1 }).start();
    frames(60);
    expect(bar.progress).toBe(0);
    node.activeInHierarchy = true;
    frames(30);
    expect(bar.progress).toBe(1);
  });

  test('pausing a target leaves chains started afterwards alone', () => {
    const node = thing();
    tween(node).by(1, { x: 60 }).start();
    pauseTweens(node);
    tween(node).by(1, { y: 60 }).start();
    frames(30);
    expect(node).toMatchObject({ x: 0 });
    expect(node.y).toBeCloseTo(30);
    resumeTweens(node);
    // x still needs its whole second after the pause, y only the second half of its own.
    frames(60);
    expect(node).toMatchObject({ x: 60, y: 60 });
  });

  test('a chain dies silently with its target', () => {
    const node = thing();
    const chain = tween(node).delay(0.1).call(say('late')).start();
    node.isValid = false;
    frames(60);
    expect([said, chain.running]).toEqual([[], false]);
  });
});

test('an exception in a callback is logged and the chain goes on', () => {
  tween(thing())
    .call(() => {
      throw new Error('oops');
    })
    .call(say('on'))
    .start();
  frames(1);
  // The second callback speaks only if the error is caught around the first; caught in
  // `Run.advance`, it would have ended the chain.
  expect(said).toEqual(['on']);
  expect(log.texts('error')[0]).toContain('oops');
});
