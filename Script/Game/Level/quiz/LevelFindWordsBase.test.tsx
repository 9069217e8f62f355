/*
 * Builds a small scene of three strokes and plays a level of two characters to its win. Taps go
 * through the level's own hit test, and a submit is judged by the mark that stands while its
 * verdict lasts.
 */
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { begin, onStage } from 'tools/samples/sample';
import { expect, test, vi } from 'vitest';
import { Choice, Node, Words } from '../scene';
import { LevelFindWordsBase } from './LevelFindWordsBase';

/**
 * A bar centred at the height y. The last two numbers are half its width and half its height, so
 * stroke 1 with 120 and 20 is 240 by 40.
 */
const stroke = (id: number, y: number, across: number, up: number) => {
  const points = [
    [-1, -1],
    [1, -1],
    [1, 1],
    [-1, 1],
  ].map(([x, y]) => ({ x: x * across, y: y * up }));
  const picture = <rect x={-across} y={-up} width={2 * across} height={2 * up} />;
  return (
    <Node
      name={`stroke${id}`}
      at={[0, y]}
      picture={picture}
      components={[
        { type: 'PolygonCollider', points },
        { type: 'ToolMate', pairIndex: id },
      ]}
    />
  );
};

/** The strokes of 土. */
const nodes = [
  <Node name="textNodeAll" size={[500, 500]}>
    {[stroke(1, 0, 120, 20), stroke(2, 0, 20, 150), stroke(3, -150, 200, 20)]}
  </Node>,
  <Choice name="submitBtn" at={[150, -400]} size={[200, 112]} />,
  <Choice name="resetBtn" at={[-150, -400]} size={[200, 112]} />,
  ...['#dui', '#cuo'].map((name) => <Node name={name} picture={<circle r={40} />} hidden />),
  <Node name="pinyinNode" hidden>
    <Words name="pinyinLabel" />
  </Node>,
  <Node name="answersContent">
    {['slot1', 'slot2'].map((name) => (
      <Node name={name}>
        <Words name="text" />
      </Node>
    ))}
  </Node>,
];

class Earth extends LevelFindWordsBase {
  override textNumMax = 2;
  override textConfig = [
    { text: '一', pinyin: 'yī', syntheticPath: [[1], [3]] },
    { text: '十', pinyin: 'shí', syntheticPath: [[1, 2]] },
  ];
}

test('characters are built in any order, exactly, and once', async () => {
  const toast = vi.spyOn(ToastManager.getInstance(), 'show').mockImplementation(() => {});
  const { level, player } = await begin(Earth, { nodes });
  // The first spot lies on strokes 1 and 2, and the earlier child takes the tap. The other two lie
  // on one stroke each.
  const spots = [onStage(0, 0), onStage(0, 100), onStage(150, -150)];
  async function submit(...strokes: number[]) {
    for (const id of strokes) await player.tap(spots[id - 1]);
    await player.tap('submitBtn');
    // Read before the wait, since a mark goes after one second. The wait then lets the slot be
    // written and the strokes be cleared.
    const verdict = ['#dui', '#cuo'].filter((name) => level.isShown(name)).join();
    await player.wait(1.1);
    return verdict;
  }
  await player.tap(spots[0]);
  expect([level.isShown('stroke1'), level.isShown('stroke2')]).toEqual([true, false]);
  await player.tap('resetBtn');
  // Nothing selected fails, and so does one stroke too many. In the third submit the second tap on
  // 3 deselects it, which leaves 2 and 1 for 十; the same character again brings a toast and no
  // mark.
  expect([await submit(), await submit(1, 2, 3), await submit(3, 2, 1, 3), await submit(1, 2)]).toEqual(['#cuo', '#cuo', '#dui', '']);
  expect([toast.mock.calls.length, player.text('pinyinLabel'), level.gameEnd]).toEqual([1, 'shí', false]);
  await submit(3);
  // Slots fill in the order of finding, not in that of textConfig.
  expect([player.text('slot1'), player.text('slot2'), level.gameEnd]).toEqual(['十', '一', true]);
});
