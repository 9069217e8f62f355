/*
 * Plays levels with priced things on both bases, the one where finds fly into the panel and the
 * one with the mirror. Each test builds its scene, lets a player tap and drag, and compares the
 * price, the finds and the slots. The classes declared between the tests are registered under a
 * type name, by which rehearse picks them.
 */
import { engine, Label, Sprite } from 'engine';
import { rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, describe, expect, test } from 'vitest';
import { DetailCard, Mirror, Node, Priced, Prices } from '../scene';
import { LevelHaggleBase, level } from './LevelHaggleBase';
import { LevelHaggleBasePerspectiveMirror } from './LevelHaggleBasePerspectiveMirror';

// Each test starts a level of its own, so nothing of the last one may stay on the stage.
afterEach(() => engine.reset());

const disc = <circle r="60" />;
const panel = (count: number) => [<Prices count={count} mark={() => disc} goal="/20" />].flat();
const lines = { phone: 1, ring: 1, lamp: 1, ghost: 1 };
/** What the strip says of its things. */
const words = (level: LevelHaggleBase | LevelHaggleBasePerspectiveMirror) =>
  level.sceneProp?.children.map((slot) => ['text', 'num'].map((name) => slot.child(name)?.getComponent(Label)?.text));

@level('LevelRaver12_1234')
class Market extends LevelHaggleBase {
  heard: string[] = [];
  answerPhoneToBox = () => this.heard.push('phone');
  scene1End = () => this.heard.push('end');
}

test('priced things fly into the panel; a card of details keeps the rest of the level waiting', async () => {
  // With priceNumAbs the slot shows 500 for a price of -500, while the sum still goes down: -500 +
  // 20 = -480.
  const details = { isShowDetailInfo: true, priceNumAbs: true };
  const nodes = [
    <Node name="scene1" size={[700, 900]}>
      <Priced name="answerPhone" at={[-150, 0]} say="level1234.phone" price={-500} answer={details} picture={disc} />
      <Priced name="answerRing" at={[150, 0]} say="level1234.ring" price={20} picture={disc} />
    </Node>,
    thing('phoneDetail', 0, 300, { active: false }),
  ];
  const { level, player } = await rehearse<Market>('LevelRaver12_1234', nodes, { front: panel(2), lines });
  await player.tap('answerPhone');
  // The card is open, but the price is still 0, because this base pays only after the card is
  // closed.
  expect([level.isShown('phoneDetail'), level.price]).toEqual([true, 0]);
  // The place of the ring, 150 to the right of the middle at 375; under an open card the tap must
  // find nothing.
  await player.tap({ x: 525, y: 667 });
  expect(level.passAnswers).toEqual([]);
  await player.wait(0.3);
  await player.tap('phoneDetail');
  expect([level.price, level.heard, level.isShown('answerPhone')]).toEqual([-500, ['phone'], false]);
  expect(level.isDecided).toBe(false);
  await player.tap('answerRing');
  // Decided with the tap itself, although the ring is still on its way to the panel.
  expect(level.isDecided).toBe(true);
  await player.wait(1);
  expect([level.heard, player.text('priceLabel'), words(level)]).toEqual([
    ['phone', 'end'],
    '-480',
    [
      ['phone!', '500'],
      ['ring!', '20'],
    ],
  ]);
});

// Runs once for each base, since they open the card at different moments: one before the find is
// recorded, the other after.
test.each(['LevelRaver12_1234', 'LevelRaver13_1234'])('%s: a double tap on a find leaves its card to be read', async (type) => {
  const nodes = [
    <Node name="scene1" size={[700, 900]}>
      <Priced name="answerPhone" at={[0, 0]} say="level1234.phone" price={5} card picture={disc} />
    </Node>,
  ];
  const { level, player } = await rehearse<Market | Magnifier>(type, nodes, {
    front: [...panel(2), <DetailCard of="answerPhone" />],
    lines,
  });
  // The second touch falls on the card that the first has opened, and must not close it unread.
  await player.doubleTap({ x: 375, y: 667 });
  expect(level.isShown('phoneDetail')).toBe(true);
  await player.wait(0.3);
  await player.tap('phoneDetail');
  // Paid once, in spite of the two touches.
  expect([level.isShown('phoneDetail'), level.price]).toEqual([false, 5]);
});

@level('LevelRaver13_1234')
class Magnifier extends LevelHaggleBasePerspectiveMirror {
  override fractionDigits = 2;
}

test('some things are seen through the mirror alone, and found where it shows them', async () => {
  const nodes = [
    <Node name="scene1" size={[700, 900]}>
      <Priced name="answerLamp" at={[-200, 0]} say="level1234.lamp" price={0.25} picture={disc} />
      <Mirror at={[200, 0]} radius={100}>
        <Priced name="answerGhost" at={[110, 90]} say="level1234.ghost" price={12.5} picture={<rect width="60" height="30" />} inMirror />
      </Mirror>
    </Node>,
  ];
  const { level, player } = await rehearse<Magnifier>('LevelRaver13_1234', nodes, { front: panel(3), lines });
  const ghost = level.nodeOf('answerGhost');
  // Remembered to show that the ghost keeps its place on the screen while the mirror is dragged
  // over it.
  const before = ghost.toWorld({ x: 0, y: 0 });
  // In the corner beside the round glass.
  await player.tap({ x: 375 + 115, y: 667 + 95 });
  // The tap lies 85 and 95 from the mirror's middle, so about 127 away: within its square, but
  // outside the radius of 100.
  expect(level.passAnswers).toEqual([]);
  await player.drag('perspectiveMirror', { x: 500, y: 740 });
  expect(ghost.toWorld({ x: 0, y: 0 })).toEqual(before);
  await player.tap('answerLamp');
  // A sum below 1 is written as a bare 0, even with two fraction digits; 0.25 + 12.5 then gives
  // 12.75.
  expect(player.text('priceLabel')).toBe('0');
  await player.tap({ x: 375 + 140, y: 667 + 75 });
  expect([player.text('priceLabel'), level.passAnswers]).toEqual(['12.75', ['answerLamp', 'answerGhost']]);
  // The picture of a slot arrives through a callback, and only then is its size set.
  await player.wait(0.1);
  const { width, height } = level.sceneProp!.children[1].child('image')!;
  // A picture of 60 by 30 is fitted into 85: the factor 85 / 60 makes its height 42.5.
  expect([width, height]).toEqual([85, 42.5]);
});

describe('with a magnifier', () => {
  const spoken = 'level1234.lamp';
  // Prices of 1, 10 and 100 let the sum tell which things were paid. The pictures rise from the
  // foot of their node, so their middle lies 50 above it.
  const things = ['Lamp', 'Ring', 'Phone'].map((name, i) => (
    <Priced
      name={`answer${name}`}
      at={[i * 200 - 200, 300]}
      say={`level1234.${name.toLowerCase()}`}
      price={10 ** i}
      line={spoken}
      picture={<rect x="-40" y="-100" width="80" height="100" />}
    />
  ));
  const nodes = [
    <Node name="scene1" size={[700, 900]}>
      {things}
      <Mirror at={[0, 0]} radius={60}>
        <Node name="seen" />
      </Mirror>
    </Node>,
  ];
  const start = (slots: number) => rehearse<Magnifier>('LevelRaver13_1234', nodes, { front: panel(slots), lines });

  // Two slots for three things: 1 + 10 = 11 is paid, and the phone with its 100 finds no room.
  test('quick finds get a slot each, and one too many is not paid', async () => {
    const { level, player } = await start(2);
    for (const name of ['answerLamp', 'answerRing', 'answerPhone']) await player.tap(name);
    await player.wait(1);
    expect([level.price, level.answerCount, words(level)?.map(([text]) => text)]).toEqual([11, 2, ['lamp!', 'ring!']]);
  });

  // These things bring no circle, so one is made, 1.25 times as large as the picture: 100 becomes
  // 125 high, with its middle at 50.
  test('a tapped find is ringed around its picture, and takes the place of its slot’s mark', async () => {
    const { level, player } = await start(2);
    await player.tap('answerLamp');
    const ring = level.nodeOf('answerLamp').child('circle')!;
    expect([ring.active, !!ring.getComponent(Sprite), ring.height > 100]).toEqual([true, true, true]);
    expect(ring.y).toBeCloseTo(50, 0);
    // The mark gives way in the slot that was filled and stays in the empty one.
    expect(level.sceneProp!.children.map((slot) => slot.find('frame/mark')!.active)).toEqual([false, true]);
  });

  test('a strip shorter than its window stays where it is', async () => {
    const { level, player } = await start(3);
    const { x } = level.sceneProp!;
    for (const name of ['answerLamp', 'answerRing']) await player.tap(name);
    await player.wait(1);
    expect(level.sceneProp!.x).toBe(x);
  });

  // The drag starts 85 to the right of the middle and 85 below it, about 120 away and so outside
  // the glass of radius 60. It moves the mirror by -80 and 300.
  test('it is taken by its glass or its handle; beside them a finger gets to what lies there', async () => {
    const { level, player } = await start(3);
    const mirror = level.nodeOf('perspectiveMirror');
    await player.drag({ x: 375 + 85, y: 667 - 85 }, { x: 375 + 5, y: 667 + 215 });
    expect([mirror.x, mirror.y]).toEqual([expect.closeTo(-80), expect.closeTo(300)]);
    // This point is 80 and 40 from the mirror's new middle, beside the glass but on the ring's
    // picture, so the ring is found and the mirror stays.
    await player.tap({ x: 375, y: 667 + 340 });
    expect([level.passAnswers, mirror.x]).toEqual([['answerRing'], expect.closeTo(-80)]);
  });

  test('the glass does not get lost under the shelf', async () => {
    const { level, player } = await start(3);
    // Aims far below the shelf's upper edge, where the mirror has to stop.
    await player.drag('perspectiveMirror', { x: 375, y: 20 });
    const glass = level.nodeOf('perspectiveMirror').toWorld({ x: 0, y: 0 });
    // Taking the glass 30 above its middle and pulling it up by 300 proves that a finger still
    // reaches it.
    await player.drag({ x: glass.x, y: glass.y + 30 }, { x: glass.x, y: glass.y + 330 });
    expect(level.nodeOf('perspectiveMirror').toWorld({ x: 0, y: 0 }).y).toBeCloseTo(glass.y + 300);
    // What the glass shows has kept its height through both drags, as the view moves against the
    // mirror.
    expect(level.nodeOf('seen').toWorld({ x: 0, y: 0 }).y).toBeCloseTo(667);
  });
});
