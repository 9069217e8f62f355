/*
 * Plays two small priced levels from start to finish and checks the total, the panel and the
 * things already found. `answer` and `slot` build the node data, `rehearse` turns it into a
 * running level, and the player's taps and drags drive it. The first level covers cards of details
 * and the order of its hooks, the second a movable mirror and prices with fractions.
 */
import { engine } from 'engine';
import type { ComponentData } from 'jsx';
import { afterEach, expect, test } from 'vitest';
import { LevelHaggleBase, level } from './LevelHaggleBase';
import { LevelHaggleBasePerspectiveMirror } from './LevelHaggleBasePerspectiveMirror';
import { rehearse, text, thing } from './rehearsal';

afterEach(() => engine.reset());

/**
 * `about` is spread last, so a test can add prices or override the defaults.
 */
const answer = (name: string, x: number, about: Partial<ComponentData> = {}) =>
  thing(name, x, 0, {
    components: [{ type: 'ToolAnswer', answerText: name, ...about } as ComponentData],
    children: [thing('picture', 0, 0, { components: ['Sprite'] })],
  });
/**
 * The image has to stay first, because `words` skips one child and reads a Label from each of the
 * others.
 */
const slot = () => thing('slot', 0, 0, { children: [thing('image', 0, 0, { components: ['Sprite'] }), text('text'), text('num')] });
/**
 * Two slots, as each level has two things to find.
 */
const panel = thing('prop', 0, -500, { children: [thing('scene1Prop', 0, 0, { children: [slot(), slot()] })] });
const front = [panel, text('priceLabel'), thing('picture', 0, 0, { components: ['Sprite'], opacity: 0 })];
const words = (level: { nodeOf(name: string): { children: readonly { children: readonly unknown[] }[] } }) =>
  level
    .nodeOf('scene1Prop')
    .children.map(({ children }) =>
      (children as { name: string; getComponent(type: string): unknown }[])
        .slice(1)
        .map((part) => (part.getComponent('Label') as { text: string }).text),
    );

@level('LevelRaver12_1234')
class Market extends LevelHaggleBase {
  /**
   * Records the hooks in the order they are called, so the test can tell that the end comes after
   * the phone.
   */
  heard: string[] = [];
  answerPhoneToBox = () => this.heard.push('phone');
  scene1End = () => this.heard.push('end');
}

test('priced things fly into the panel; a card of details keeps the rest of the level waiting', async () => {
  const nodes = [
    thing('scene1', 0, 0, {
      width: 700,
      height: 900,
      children: [
        answer('answerPhone', -150, { priceNum: -500, priceNumAbs: true, isShowDetailInfo: true }),
        answer('answerRing', 150, { priceNum: 20 }),
      ],
    }),
    thing('phoneDetail', 0, 300, { active: false }),
  ];
  const { level, player } = await rehearse<Market>('LevelRaver12_1234', nodes, { front });
  await player.tap('answerPhone');
  // The -500 is not counted while the card is open.
  expect([level.isShown('phoneDetail'), level.price]).toEqual([true, 0]);
  // This is where answerRing lies: 150 to the right of the middle at (375, 667). The open card
  // keeps the tap from counting.
  await player.tap({ x: 525, y: 667 });
  expect(level.passAnswers).toEqual([]);
  await player.wait(0.1);
  await player.tap('phoneDetail');
  expect([level.price, level.heard, level.isShown('answerPhone')]).toEqual([-500, ['phone'], false]);
  await player.tap('answerRing');
  // Gives the ring time to reach the panel before the end is expected.
  await player.wait(1);
  // -500 + 20 gives -480. With `priceNumAbs` the slot shows 500 without its sign, while the total
  // keeps it.
  expect([level.heard, player.text('priceLabel'), words(level)]).toEqual([
    ['phone', 'end'],
    '-480',
    [
      ['answerPhone', '500'],
      ['answerRing', '20'],
    ],
  ]);
});

@level('LevelRaver13_1234')
class Mirror extends LevelHaggleBasePerspectiveMirror {
  fractionDigits = 2;
  isShowPriceImage = false;
}

test('some things are seen through the mirror alone', async () => {
  const hidden = answer('answerGhost', 0, { priceNum: 12.5, triggerType: 1 });
  // The ghost hangs inside the mirror's own view, so moving the mirror would carry it along unless
  // the view is shifted back.
  const view = thing('mask', 0, 0, { children: [thing('view', 0, 0, { children: [hidden] })] });
  const mirror = thing('perspectiveMirror', 200, 0, { width: 200, height: 200, children: [view] });
  const nodes = [thing('scene1', 0, 0, { width: 700, height: 900, children: [answer('answerLamp', -200, { priceNum: 0.25 }), mirror] })];
  const { level, player } = await rehearse<Mirror>('LevelRaver13_1234', nodes, { front });
  const ghost = level.nodeOf('answerGhost');
  const before = ghost.toWorld({ x: 0, y: 0 });
  await player.drag({ x: 655, y: 600 }, { x: 555, y: 700 });
  // The mirror has moved, yet the ghost keeps its place in the world.
  expect(ghost.toWorld({ x: 0, y: 0 })).toEqual(before);
  await player.tap('answerLamp');
  // The label still reads 0 right after the tap; the lamp's 0.25 shows up in the sum below, 0.25 +
  // 12.5 = 12.75.
  expect(player.text('priceLabel')).toBe('0');
  await player.tap('answerGhost');
  expect([player.text('priceLabel'), level.passAnswers]).toEqual(['12.75', ['answerLamp', 'answerGhost']]);
});
