import { beforeEach, expect, test } from 'vitest';
import { Component, Log, Node, seedRandom, shuffle } from '..';

let log: Log;
beforeEach(() => {
  log = new Log();
  log.print = undefined;
});

test('lines read as a console prints them; what hangs in the tree stands for itself by name', () => {
  const node = new Node('cat');
  node.addChild(new Node('tail'));
  const part = node.addComponent(class extends Component {}, { name: 'paw' });
  const ring: unknown[] = [];
  ring.push(ring);
  log.log('a', 1, null, undefined, { on: true, node }, [part], node, ring);
  expect(log.texts('log')).toEqual(['a 1 null undefined {"on":true,"node":"cat"} ["paw"] cat ']);
});

test('levels below the chosen one are dropped, and old lines make room', () => {
  log.level = 'warn';
  log.info('dropped');
  log.error('kept');
  log.level = 'none';
  log.error('dropped');
  expect(log.lines).toEqual([{ level: 'error', text: 'kept' }]);
  log.level = 'log';
  for (let i = 0; i < 1500; i++) log.log(i);
  expect([log.lines.length, log.lines.at(-1)?.text]).toEqual([1000, '1499']);
});

test('chance can be replayed', () => {
  const order = (seed: number) => {
    seedRandom(seed);
    return shuffle([...'abcdefgh']).join('');
  };
  expect(order(5)).toBe(order(5));
  expect(new Set([1, 2, 3, 4, 5].map(order)).size).toBe(5);
  expect([...order(1)].sort().join('')).toBe('abcdefgh');
});
