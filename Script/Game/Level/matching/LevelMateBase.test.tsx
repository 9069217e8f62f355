import { engine, Label, seedRandom } from 'engine';
import type { ComponentData, NodeData } from 'jsx';
import { item, rehearse, text, thing } from 'tools/workbench/rehearsal';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Strip, StripItem } from '../scene';
import { LevelMate1 } from './LevelMate1';
import { LevelMate2 } from './LevelMate2';
import { LevelMate3 } from './LevelMate3';
import { LevelMate4 } from './LevelMate4';
import { LevelMate5, level } from './LevelMate5';
import { LevelMate6 } from './LevelMate6';
import { LevelMate7 } from './LevelMate7';
import { LevelMate8 } from './LevelMate8';
import { LevelRelationshipNetworkBase } from './LevelRelationshipNetworkBase';

afterEach(() => engine.reset());

const mate = (name: string, x: number, y: number, about: Partial<ComponentData> = {}, more = {}) =>
  item(name, x, y, { components: [{ type: 'ToolMate', mark: name, ...about } as ComponentData], ...more });

const play = <Level extends LevelMate1 | LevelMate2 | LevelMate3 | LevelMate4 | LevelMate5 | LevelMate7 | LevelMate8>(
  type: new () => Level,
  nodes: NodeData[],
  more = {},
) => {
  const name = 'LevelRaver12_1234';
  level(name)(type);
  return rehearse<Level>(name, nodes, more);
};

test('a pile gives out one thing after the other', async () => {
  seedRandom(1);
  const nodes = [
    thing('connector', -250, 0),
    thing('clickNode', 250, -300),
    thing('a_1Connector', 0, 300),
    thing('b_1Connector', 200, 300),
  ];
  const pile = ['a', 'b'].map((name) =>
    thing(name, 0, 0, {
      components: [
        { type: 'ToolDrag', isDrag: false },
        { type: 'ToolMate', mark: name },
      ],
    }),
  );
  const { player, popups, level } = await play(class extends LevelMate1 {}, [...nodes, ...pile]);
  for (const next of level.toolMates) {
    await player.tap('clickNode');
    await player.wait(0.4);
    await player.drag(next.node, `${next.mark}_1Connector`);
    await player.wait(0.6);
    expect(next.node.worldPosition).toEqual(level.nodeOf(`${next.mark}_1Connector`).worldPosition);
  }
  await player.tap('clickNode');
  expect(level.isShown('clickNode')).toBe(false);
  await player.wait(3.5);
  expect(popups).toEqual(['GameWinPopup']);
});

test('what must be changed first goes home until it is', async () => {
  const nodes = [
    mate('egg', 0, 0, { changeType: 2, touchTime: 0.5 }),
    thing('egg_1Connector', 200, 0),
    thing('chick', 200, 0, { active: false }),
  ];
  const { player, level, popups } = await play(class extends LevelMate2 {}, nodes);
  level.toolMates[0].showImageName = 'chick';
  await player.drag('egg', 'egg_1Connector');
  await player.wait(0.2);
  await player.tap('egg');
  expect(level.toolMates[0].changed).toBe(false);
  await player.hold('egg', 0.7);
  await player.drag('egg', 'egg_1Connector');
  await player.wait(4.1);
  expect([level.isShown('egg'), level.isShown('chick'), popups]).toEqual([false, true, ['GameWinPopup']]);
});

test('an ending plays once, however soon the last thing follows the one before', async () => {
  const passed = vi.fn();
  class Pair extends LevelMate2 {
    override gamePass = passed;
  }
  const nodes = ['a', 'b'].flatMap((name, i) => [mate(name, i * 200, 0), thing(`${name}_1Connector`, i * 200, 300)]);
  const { player } = await play(Pair, nodes);
  for (const name of ['a', 'b']) await player.drag(name, `${name}_1Connector`);
  await player.wait(1);
  expect(passed).toHaveBeenCalledTimes(1);
});

test.each([1, 2, 3, 4, 5, 6])('things in the wrong slots, shuffle %i: every swap costs a step, a right one stays', async (seed) => {
  seedRandom(seed);
  const marks = ['a', 'b', 'c'];
  const sign = (mark: string) => ({
    ...text('text'),
    components: [{ type: 'Label' }, { type: 'LocalizedLabel', dataID: `level1234.${mark}` }],
  });
  const slots = marks.map((mark, i) => thing(`${mark}_slot`, i * 150 - 150, 0, { children: [sign(mark)] }));
  const signs = { children: [thing('$right', 0, 0, { active: false }), thing('$error', 0, 0, { active: false })] };
  const nodes = [
    thing('connector', 0, 0, { width: 600, children: slots }),
    ...marks.map((mark, i) => mate(mark, i * 150 - 150, 0, {}, signs)),
  ];
  const { player, level, popups } = await play(class extends LevelMate3 {}, nodes, { lines: { a: 1, b: 1, c: 1 } });
  const slotOf = (mark: string) => level.connectorMap.get(mark)!;
  expect(marks.some((mark) => level.nodeOf(mark).x === slotOf(mark).x)).toBe(false);
  expect(marks.map((mark) => slotOf(mark).child('text')!.getComponent(Label)!.text)).toEqual(['a!', 'b!', 'c!']);
  for (const mark of marks) if (level.nodeOf(mark).x !== slotOf(mark).x) await player.drag(mark, slotOf(mark));
  await player.wait(4);
  expect([popups, level.step]).toEqual([['GameWinPopup'], 18]);
});

test('two columns: a row with a pair shows both texts, and the last step may win', async () => {
  seedRandom(3);
  const rows = [0, 1].map((row) => thing(String(row + 1), 0, row * -150, { width: 500 }));
  const texts = [0, 1].map((row) =>
    thing(String(row + 1), 0, row * -150, { active: false, children: [text('textLeft'), text('textRight')] }),
  );
  const column = (side: number) =>
    [0, 1].map((row) => mate(`${side}${row}`, side * 200 - 300, row * -150, { pairIndex: side }, { children: [text('words')] }));
  class Pairs extends LevelMate4 {
    override levelConfig = ['hot--cold', 'big--small'];
  }
  const nodes = [
    thing('connector', 0, 0, { width: 600, children: rows }),
    thing('showImages', 0, 0, { children: texts }),
    ...column(1),
    ...column(2),
  ];
  const { player, popups, level } = await play(Pairs, nodes);
  level.step = 1;
  await player.drag('10', level.nodeOf('connector').children[1]);
  await player.wait(4);
  expect(popups).toEqual(['GameWinPopup']);
  const shown = level.nodeOf('showImages').children.map((row) => row.children.map((side) => side.getComponent('Label')));
  expect(
    shown.map(([left, right]) => `${(left as never as { text: string }).text}--${(right as never as { text: string }).text}`).sort(),
  ).toEqual(['big--small', 'hot--cold']);
});

describe('out of a strip', () => {
  const cell = (mark: string, mate: Omit<ComponentData, 'type'> = {}) => (
    <StripItem mark={mark} pair={1} say={`level1234.${mark}`} picture={<circle r="40" />} mate={mate} />
  );
  const strip = (...cells: NodeData[]) => [<Strip>{cells}</Strip>].flat();
  const place = (name: string, x: number) => thing(`${name}Connector`, x, 0, { children: [thing('matched', 0, 0, { active: false })] });

  test('things go to their places, unless they are not wanted yet', async () => {
    const refused: string[] = [];
    class Kitchen extends LevelMate5 {
      override applyFail({ mark }: { mark: string }) {
        refused.push(mark);
      }
    }
    const nodes = [place('pan_1', -200), place('cup_1', 200)];
    const { level, player, popups } = await play(Kitchen, nodes, { front: [...strip(cell('pan'), cell('cup', { isApply: false }))] });
    await player.drag('answercup_1', 'cup_1Connector');
    expect([refused, level.mateCount, level.scrollView.enabled]).toEqual([['cup'], 0, true]);
    level.toolMates.find(({ mark }) => mark === 'cup')!.isApply = true;
    await player.drag('answercup_1', 'pan_1Connector');
    await player.drag('answerpan_1', 'pan_1Connector');
    await player.drag('answercup_1', 'cup_1Connector');
    expect([level.nodeOf('cup_1Connector').children[0].active, level.isDecided, level.gameEnd]).toEqual([true, true, false]);
    await player.wait(4.2);
    expect(popups).toEqual(['GameWinPopup']);
  });

  test('on pages: each thing belongs to one, and a full page turns', async () => {
    const pages = ['1', '2'].map((page) => thing(`page_${page}`, 0, 0, { width: 600, height: 400 }));
    const book = thing('book', 0, 100, {
      width: 600,
      height: 400,
      components: [{ type: 'PageView', content: { $node: 'pages' }, horizontal: true }],
      children: [thing('pages', 0, 0, { width: 600, height: 400, children: pages })],
    });
    class Pages extends LevelMate6 {
      override connectorIsBg = true;
    }
    const matched = [thing('1_1', 0, 0, { active: false }), thing('2_1', 0, 0, { active: false })];
    const { level, player, popups } = await play(Pages, [book, ...matched], { front: [...strip(cell('1'), cell('2'))] });
    await player.drag('answer2_1', { x: 375, y: 800 });
    // Pushed along the strip, behind which the background goes on.
    await player.slide('answer1_1', 'right', 60);
    expect([level.mateCount, level.isShown('2_1')]).toEqual([0, false]);
    await player.drag('answer1_1', { x: 375, y: 800 });
    await player.wait(0.5);
    expect([level.isShown('1_1'), level.gamePageView?.pageIndex]).toEqual([true, 1]);
    await player.drag('answer2_1', { x: 375, y: 800 });
    await player.wait(4);
    expect(popups).toEqual(['GameWinPopup']);
  });

  test('the level itself judges', async () => {
    const matched: string[] = [];
    class Judge extends LevelMate7 {
      override doMatch({ mark }: { mark: string }) {
        matched.push(mark);
      }
    }
    const { player } = await play(Judge, [place('pan_1', -200), place('cup_1', 200)], { front: [...strip(cell('pan'), cell('cup'))] });
    await player.drag('answerpan_1', 'cup_1Connector');
    await player.drag('answerpan_1', 'pan_1Connector');
    expect(matched).toEqual(['pan']);
  });

  test('what is left on a long strip comes into sight', async () => {
    const marks = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'];
    const nodes = marks.map((mark) => place(`${mark}_1`, 0));
    const { level, player } = await play(class extends LevelMate7 {}, nodes, { front: strip(...marks.map((mark) => cell(mark))) });
    const cells = [...level.scrollView.content!.children];
    for (const { children } of cells.slice(5).reverse()) {
      const thing = children[1];
      await player.drag(thing, `${thing.name.slice('answer'.length)}Connector`);
    }
    await player.wait(0.3);
    expect([cells.filter(({ active }) => active).length, level.scrollView.scrollOffset.x]).toEqual([5, 0]);
  });

  test('whoever reaches for the next thing finds it where it was', async () => {
    class Shelf extends LevelMate7 {
      bringIn = (thing: string) => this.strip.add(this.nodeOf(thing));
    }
    const marks = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j'];
    const nodes = marks.map((mark) => place(`${mark}_1`, 0));
    const { level, player } = await play(Shelf, nodes, { front: strip(...marks.map((mark) => cell(mark))) });
    const { scrollView } = level;
    const cells = [...scrollView.content!.children];
    const things = cells.map(({ children }) => children[1].name);
    const take = (thing: string) => player.drag(thing, `${thing.slice('answer'.length)}Connector`);
    const places = (some: typeof cells) => some.map(({ worldPosition }) => Math.round(worldPosition.x));

    scrollView.scrollTo({ x: -2000, y: 0 });
    const behind = places(cells.slice(8));
    await take(things[7]);
    expect(places(cells.slice(8))).toEqual(behind);

    await take(things[6]);
    level.bringIn(things[6]);
    await player.wait(0.3);
    // The last one still peeks in.
    expect(places([cells[9]])[0]).toBeLessThan(750 + 48 - 20);

    scrollView.scrollTo({ x: -200, y: 0 });
    const inSight = places(cells.slice(2, 6));
    level.bringIn(things[7]);
    await player.wait(0.3);
    expect(places(cells.slice(2, 6))).toEqual(inSight);
    expect(places([cells[7]])[0]).toBeLessThan(750 - 62);
  });

  test('a table says where things may go, and a taken place is taken', async () => {
    const targets: string[] = [];
    class Table extends LevelMate8 {
      override moveNodeToconnectors = ['pan', 'cup'].map((name) => ({
        moveName: `${name}_1`,
        addNode: `${name}Picture`,
        connectors: [{ name: 'shelf', parentNode: 'shelf', closeNode: ['dust'] }],
      }));
      override matchNodeDo(_mate: unknown, { name }: { name: string }) {
        targets.push(name);
      }
    }
    const nodes = [thing('shelf', 100), thing('dust', 100), thing('panPicture'), thing('cupPicture')];
    const { level, player } = await play(Table, nodes, { front: [...strip(cell('pan'), cell('cup'))] });
    await player.drag('answerpan_1', 'shelf');
    await player.drag('answercup_1', 'shelf');
    expect([targets, level.nodeOf('panPicture').parent?.name, level.isShown('dust')]).toEqual([['shelf'], 'shelf', false]);
  });

  test('people are placed beside those they know', async () => {
    class Family extends LevelRelationshipNetworkBase {
      override initGame() {
        super.initGame();
        this.roleOpenMap.mother = true;
      }
    }
    const nodes = [
      thing('relationship', 0, 0, { children: [thing('mother-son')] }),
      thing('connector', 0, 0, { children: [place('mother', -200), place('son', 200)] }),
    ];
    const table = thing('mask', 0, 0, { width: 750, height: 600 });
    const { level, player, popups } = await play(Family, nodes, { front: [...strip(cell('mother'), cell('son')), table] });
    await player.drag('answerson_1', 'sonConnector');
    expect([level.mateCount, level.step]).toEqual([0, 19]);
    await player.drag('answermother_1', 'motherConnector');
    expect(level.isShown('mother-son')).toBe(true);
    await player.drag('answerson_1', 'sonConnector');
    await player.wait(4.2);
    expect(popups).toEqual(['GameWinPopup']);
  });
});
