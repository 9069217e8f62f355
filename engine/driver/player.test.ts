import { beforeEach, describe, expect, test } from 'vitest';
import { AudioClip, assets } from '../assets/assets';
import { audio } from '../audio/audio';
import { engine } from '../clock/clock';
import { log } from '../log/log';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import type { TouchEvent } from '../touch/touch-event';
import { InputBlocker } from '../view/input-blocker';
import { Label } from '../view/label';
import { ScrollView } from '../view/scroll-view';
import { createPlayer, type Player } from './player';

let player: Player;
beforeEach(() => {
  engine.reset();
  log.print = undefined;
  player = createPlayer();
});

const put = (name: string, x = 100, y = 100, parent = stage.scene!) => {
  const node = new Node(name);
  node.setContentSize(100, 100);
  node.setPosition(x, y);
  parent.addChild(node);
  return node;
};

/** Press lengths in ms and the path of each touch on a node. */
const record = (node: Node) => {
  const touches: { ms: number; path: string[] }[] = [];
  let began = 0;
  const note = ({ location }: TouchEvent) => touches.at(-1)!.path.push(`${Math.round(location.x)},${Math.round(location.y)}`);
  node.on('touchstart', (event) => {
    began = engine.now();
    touches.push({ ms: 0, path: [] });
    note(event);
  });
  node.on('touchmove', note);
  for (const kind of ['touchend', 'touchcancel'] as const) {
    node.on(kind, () => {
      touches.at(-1)!.ms = engine.now() - began;
    });
  }
  return touches;
};

describe('touches like a hand', () => {
  test('taps and holds as long as a finger does', async () => {
    const touches = record(put('bell'));
    await player.tap('bell');
    await player.hold('bell', 1.5);
    await player.doubleTap('bell');
    expect(touches).toHaveLength(4);
    expect(touches[0].ms).toBeGreaterThan(20);
    expect(touches[0].ms).toBeLessThan(300);
    expect(touches[1].ms).toBeGreaterThan(1490);
  });

  test('drags from the middle, or beside it, to the middle of a target', async () => {
    const touches = record(put('key'));
    const door = put('door', 500, 700);
    door.anchorX = 0;
    await player.drag('key', 'door', { at: { x: 20, y: -10 } });
    expect(touches[0].path[0]).toBe('120,90');
    expect(touches[0].path.at(-1)).toBe('550,700');
  });

  test('rubs along a path, again and again', async () => {
    const touches = record(put('mirror', 300, 300));
    await player.rub(
      'mirror',
      [
        { x: 280, y: 300 },
        { x: 320, y: 300 },
      ],
      { times: 3 },
    );
    expect(touches[0].path.filter((place) => place === '320,300').length).toBeGreaterThanOrEqual(3);
  });

  test.each([
    ['left', 300, '300,300', '150,300'],
    ['right', 300, '300,300', '450,300'],
    ['up', 300, '300,300', '300,450'],
    ['down', 300, '300,300', '300,150'],
    ['left', 110, '150,300', '0,300'],
  ] as const)('slides %s from %d', async (direction, x, start, end) => {
    const touches = record(put('card', x, 300));
    await player.slide('card', direction, 150);
    expect([touches[0].path[0], touches[0].path.at(-1), touches[0].ms < 300]).toEqual([start, end, true]);
  });

  test('scrolls a list to what lies further along', async () => {
    const list = put('list', 300, 300);
    const content = put('content', 0, 0, list);
    content.setContentSize(900, 100);
    content.setPosition(400, 0);
    Object.assign(list.addComponent(ScrollView), { content, horizontal: true, vertical: false });
    const touches = record(put('last', 400, 0, content));
    await player.tap('last');
    expect(touches[0].path).toEqual(['300,300']);
  });

  test('pinches with two fingers that move together', async () => {
    const map = put('map', 300, 300);
    let apart = 0;
    const measure = ({ touches: [one, other] }: TouchEvent) => {
      apart += other.delta.x - one.delta.x;
    };
    map.on('touchmove', measure, { letsRest: true });
    await player.pinch('map', 40, 90);
    expect(apart).toBeCloseTo(50);
  });
});

describe('fails where a player would', () => {
  test('another node takes the touch', async () => {
    put('key').on('touchstart', () => {});
    put('popup').addComponent(InputBlocker);
    await expect(player.tap('key')).rejects.toThrow('"key" can\'t be touched at 100, 100: "popup" takes the touch.');
  });

  test.each([
    ['off the screen', () => put('key', -300, 100), '"key" lies off the screen, at -300, 100.'],
    ['hidden', () => Object.assign(put('key'), { active: false }), '"key" is hidden.'],
    ['not there', () => {}, 'There is no node "key".'],
  ])('%s', async (_, prepare, message) => {
    prepare();
    await expect(player.tap('key')).rejects.toThrow(message);
  });

  test('a drag can’t leave the screen either', async () => {
    put('key');
    await expect(player.drag('key', { x: 900, y: 100 })).rejects.toThrow('off the screen');
  });

  test('but not for a picture in a node that listens, nor under a cover that lets touches through', async () => {
    const room = put('room');
    const touches = record(room);
    put('vase', 0, 0, room);
    const overlay = put('overlay');
    overlay.on('touchstart', () => {});
    overlay.swallowTouches = false;
    await player.tap('vase');
    expect(touches).toHaveLength(1);
  });
});

test('loads end before a move and take no game time', async () => {
  let loaded = false;
  const slow = () => new Promise<never>((_, fail) => setTimeout(() => fail(new Error('gone')), 30));
  assets.useBundles({ slow });
  assets.loadBundle('slow', () => {
    loaded = true;
    put('late').on('touchend', () => {});
  });
  const before = engine.time;
  await player.wait(0);
  expect([loaded, engine.time]).toEqual([true, before]);
  await player.tap('late');
});

test('reads nodes, texts and sounds', async () => {
  const label = put('label', 0, 0, put('panel'));
  label.addComponent(Label, { text: '还差 3 关' });
  label.active = false;
  audio.playEffect(new AudioClip('yes', { seconds: 0.5 }));
  expect([player.node('panel/label'), player.text('panel'), player.sounds()]).toEqual([label, '还差 3 关', ['yes']]);
  await player.wait(0.5);
  expect(player.sounds()).toEqual([]);
});
