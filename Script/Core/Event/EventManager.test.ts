/*
 * Pins down the order and the number of calls a listener can count on, above all when listeners
 * come, go, throw or post again while a post is under way. Each test has a new bus, and listeners
 * write into `heard`, so one array shows both who was called and when.
 */
import { log } from 'engine';
import { beforeEach, describe, expect, it } from 'vitest';
import { EventManager } from './EventManager';

log.print = undefined;

describe('the event bus', () => {
  let bus: EventManager;
  let heard: string[];
  const hear = (what: string) => () => void heard.push(what);

  beforeEach(() => {
    bus = new EventManager();
    heard = [];
  });

  it('hands the data to each listener on its target, in the order of registration', () => {
    const target = { name: 'popup' };
    bus.regisEvent<number>(
      'won',
      function (this: typeof target, data) {
        heard.push(`${this.name} ${data}`);
      },
      target,
    );
    bus.regisEvent('won', (data) => heard.push(`then ${data}`));
    bus.postEvent('won', 7);
    // Without data a listener gets null, not undefined.
    bus.postEvent('won');
    expect(heard).toEqual(['popup 7', 'then 7', 'popup null', 'then null']);
  });

  it('calls a listener as often as it registered, and removes all of them at once', () => {
    const listener = hear('called');
    bus.regisEvent('won', listener, bus);
    bus.regisEvent('won', listener, bus);
    bus.postEvent('won');
    expect(heard).toHaveLength(2);
    // Targets are compared by identity, so another object removes nothing.
    bus.removeEvent('won', listener, {});
    expect(bus.hasEvent('won')).toBe(true);
    bus.removeEvent('won', listener, bus);
    expect(bus.hasEvent('won')).toBe(false);
  });

  // Each removal still meets another slot, the second one the empty slot of the first, so the name
  // is never deleted. Removing all listeners in one call, as in the test before, does delete it.
  it('keeps a name whose listeners left one by one', () => {
    const [one, two] = [hear('one'), hear('two')];
    bus.regisEvent('won', one);
    bus.regisEvent('won', two);
    bus.removeEvent('won', one);
    bus.removeEvent('won', two);
    bus.postEvent('won');
    expect([bus.hasEvent('won'), heard]).toEqual([true, []]);
  });

  it('keeps no trace of the many who come and go beside one who stays', () => {
    bus.regisEvent('won', hear('stays'));
    for (let popup = 0; popup < 50; popup++) {
      const guest = hear('guest');
      bus.regisEvent('won', guest);
      bus.removeEvent('won', guest);
    }
    // After each round the list is one empty slot and the one who stays, so 2, however many guests
    // came.
    expect(Reflect.get(bus, 'events').get('won').length).toBeLessThan(3);
    bus.postEvent('won');
    expect(heard).toEqual(['stays']);
  });

  // During the post the leaver's slot is only emptied, so no index shifts, and the length is read
  // anew at each step, so the newcomer at the end still gets its turn.
  it('reaches listeners that register during a post, and skips those that leave', () => {
    const leaving = hear('left');
    bus.regisEvent('won', () => {
      bus.removeEvent('won', leaving);
      bus.regisEvent('won', hear('new'), undefined, true);
    });
    bus.regisEvent('won', leaving);
    bus.postEvent('won');
    expect(heard).toEqual(['new']);
  });

  it('calls a once-listener until a call of it succeeds, and nobody misses an event for it', () => {
    let calls = 0;
    const onlyOnce = () => {
      if (++calls === 1) throw new Error('not yet');
      heard.push('once');
    };
    bus.regisEvent('won', onlyOnce, undefined, true);
    bus.regisEvent('won', hear('always'));
    for (let post = 0; post < 3; post++) bus.postEvent('won');
    // Post 1 throws and leaves the listener in place, post 2 is its one success, and post 3 passes
    // it by.
    expect(heard).toEqual(['always', 'once', 'always', 'always']);
    expect(log.texts('error').some((line) => line.includes('not yet'))).toBe(true);
  });

  // A once-listener is spent only after its call returns, so the nested post reaches it again:
  // outer, inner, next from the nested post, next from the outer one. The last post finds only the
  // other listener.
  it('delivers a nested post first, also to the once-listener that makes it', () => {
    let nested = false;
    const nest = () => {
      heard.push(nested ? 'inner' : 'outer');
      if (!nested) {
        nested = true;
        bus.postEvent('won');
      }
    };
    bus.regisEvent('won', nest, undefined, true);
    bus.regisEvent('won', hear('next'));
    bus.postEvent('won');
    bus.postEvent('won');
    expect(heard).toEqual(['outer', 'inner', 'next', 'next', 'next']);
  });

  it('loses what is posted during a pause', () => {
    bus.regisEvent('won', hear('won'));
    bus.regisEvent('lost', hear('lost'));
    bus.pauseEvent('won');
    bus.postEvent('won');
    bus.postEvent('lost');
    bus.pauseAll();
    bus.postEvent('lost');
    // Lifts the pause of the single name as well.
    bus.resumeAll();
    bus.postEvent('won');
    expect(heard).toEqual(['lost', 'won']);
  });
});
