import { beforeEach, expect, test } from 'vitest';
import { engine } from '../clock/clock';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { Hands } from './hands';
import type { TouchEvent } from './touch-event';
import { touchKinds } from './touch-kinds';

let hands: Hands;
/** As "1 move 300 200": the finger, what it did, and where. */
let heard: string[];

beforeEach(() => {
  engine.reset();
  hands = new Hands();
  heard = [];
  const picture = new Node('picture');
  picture.setContentSize(750, 1334);
  picture.setPosition(375, 667);
  stage.scene!.addChild(picture);
  for (const kind of touchKinds) {
    const hear = ({ touch: { id, location } }: TouchEvent) => heard.push(`${id} ${kind.slice(5)} ${location.x} ${location.y}`);
    picture.on(kind, hear, { letsRest: true });
  }
});

const act = (deed: 'press' | 'move' | 'lift', finger: number, x: number, y: number) => {
  hands[deed](finger, { x, y });
  engine.advance(1 / 60);
};

test('a thumb that trembles taps where it came down', () => {
  act('press', 0, 300, 200);
  act('move', 0, 309, 207);
  act('move', 0, 291, 210);
  act('lift', 0, 300, 184);
  expect(heard).toEqual(['0 start 300 200', '0 end 300 200']);
});

test('once a finger has gone somewhere, its smallest moves count, also where it came down', () => {
  act('press', 0, 300, 200);
  act('move', 0, 310, 200);
  act('move', 0, 317, 200);
  act('move', 0, 302, 200);
  act('move', 0, 301, 200);
  act('lift', 0, 303, 200);
  expect(heard).toEqual(['0 start 300 200', '0 move 317 200', '0 move 302 200', '0 move 301 200', '0 end 303 200']);
});

test('a flick that is over before any move was reported ends where it went', () => {
  act('press', 0, 300, 200);
  act('lift', 0, 400, 200);
  expect(heard).toEqual(['0 start 300 200', '0 end 400 200']);
});

test('a finger that stands holds back no other, and joins a pinch without losing any of its way', () => {
  act('press', 0, 300, 200);
  act('press', 1, 500, 200);
  act('move', 0, 290, 200);
  act('move', 1, 530, 200);
  act('move', 1, 531, 200);
  act('move', 0, 280, 200);
  act('lift', 1, 531, 200);
  act('lift', 0, 280, 200);
  expect(heard.slice(2)).toEqual(['1 move 530 200', '1 move 531 200', '0 move 280 200', '1 end 531 200', '0 end 280 200']);
});

test('a finger taken away is heard of no more, and stands anew when it comes back', () => {
  act('press', 0, 300, 200);
  act('move', 0, 400, 200);
  act('press', 1, 500, 200);
  hands.cancel(0);
  act('move', 0, 450, 200);
  act('lift', 0, 450, 200);
  hands.cancelAll();
  act('lift', 1, 500, 200);
  expect(heard.slice(3)).toEqual(['0 cancel 400 200', '1 cancel 500 200']);
  act('press', 0, 400, 200);
  act('move', 0, 405, 200);
  act('lift', 0, 405, 200);
  expect(heard.slice(5)).toEqual(['0 start 400 200', '0 end 400 200']);
});

test('a finger whose end was never reported does not count for ever', () => {
  act('press', 0, 300, 200);
  hands.press(1, { x: 500, y: 200 }, true);
  act('lift', 1, 500, 200);
  expect(heard).toEqual(['0 start 300 200', '0 cancel 300 200', '1 start 500 200', '1 end 500 200']);
});
