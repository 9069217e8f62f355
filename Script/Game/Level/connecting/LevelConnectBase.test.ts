/*
 * Checks joining by taps and by hand-drawn lines on a sample of three pairs. A level is opened
 * afresh for each test, mostly after seeding the random source so that the shuffle repeats, then
 * driven through the player and read back from its pens, selection and counts. The winning popup
 * comes some seconds after the level is decided, so a wait separates the two.
 */
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { seedRandom } from 'engine';
import { pairs } from 'tools/samples/pairs';
import { begin, namesOf } from 'tools/samples/sample';
import { expect, test, vi } from 'vitest';
import { LevelConnectBase } from './LevelConnectBase';
import { penOf } from './penOf';

class Cries extends LevelConnectBase {
  override colorTxt = ['#ff0000', '#00ff00'];
  fillOf = (button: string) => penOf(this.nodeOf(`pen${button}`)).marks.at(-1)?.color;
}

test('partners are joined from either side, in the colours by turns, and the last pair wins', async () => {
  seedRandom(3);
  const { level, player, popups } = await begin(Cries, pairs);
  await player.tap('left1');
  const song = level.nodeOf('song');
  expect([player.sounds().includes('miaow!'), level.isShown('notes'), song.y]).toEqual([true, true, level.nodeOf('left1').y]);
  await player.tap('right2');
  // right2 is no partner of left1, so the first goes white again and the second is selected in its
  // place.
  expect([level.fillOf('1_1'), level.selecting?.node.name, level.mateCount]).toEqual(['#ffffff', 'right2', 0]);
  await player.tap('right2');
  await player.tap('left2');
  // right2 was tapped twice and stayed selected, so left2 completes the pair; the clip comes from
  // the right-hand button although the left one was tapped last.
  expect(player.sounds().filter((name) => name.endsWith('!'))).toEqual(['dog!']);
  await player.wait(1);
  await player.tap('left2');
  expect([level.selecting, level.isShown('notes'), level.nodeOf('left2').scale]).toEqual([null, false, 1]);
  for (const name of ['left1', 'right1', 'left3']) await player.tap(name);
  expect(level.isDecided).toBe(false);
  await player.tap('right3');
  expect([level.isDecided, popups]).toEqual([true, []]);
  await player.wait(4.1);
  expect(popups).toEqual(['GameWinPopup']);
  // With two colours the third pair, joined at a mateCount of 4, gets index 4 / 2 % 2 = 0, the red
  // of the first.
  expect(['2_1', '2_2', '1_1', '3_2'].map(level.fillOf)).toEqual(['#ff0000', '#ff0000', '#00ff00', '#ff0000']);
  const [first] = level._linePen.marks;
  const edges = [
    { x: 120, y: level.nodeOf('right2').y },
    { x: -20, y: level.nodeOf('left2').y },
  ];
  expect([first.color, first.outlines[0].points]).toEqual(['#ff0000', edges]);
});

test('a line drawn by hand taps both of its ends, and one that leads nowhere the first', async () => {
  seedRandom(3);
  const { level, player } = await begin(Cries, pairs);
  await player.drag('left1', 'right1');
  expect([level.mateCount, level.selecting, level.fillOf('1_2')]).toEqual([2, null, '#ff0000']);
  await player.drag('right2', { x: 375, y: 200 });
  expect([level.selecting?.node.name, level.mateCount]).toEqual(['right2', 2]);
  // right1 is joined already and does not count as an end, so left3 stays selected; leaving left3
  // also dropped right2.
  await player.drag('left3', 'right1');
  expect(level.selecting?.node.name).toBe('left3');
  // A wrong end clears both: left3 goes white as right2 is selected, and right2 is then let go.
  await player.drag('left3', 'right2');
  expect([level.selecting, level.fillOf('3_1'), level.fillOf('2_2')]).toEqual([null, '#ffffff', '#ffffff']);
  await player.drag('left3', 'right3');
  await player.drag('right2', 'left2');
  expect(level.isDecided).toBe(true);
});

test('the line follows the finger until it lifts', async () => {
  const { level, player } = await begin(Cries, pairs);
  const pen = penOf(level.nodeOf('draftPen'));
  const ends: unknown[] = [];
  // This listener is added after the level's own, so it reads the draft as that same move left it.
  level
    .nodeOf('left1')
    .on('touchmove', ({ location }) => ends.push([pen.marks.length, pen.marks[0]?.outlines[0].points[1], pen.node.toLocal(location)]));
  await player.drag('left1', { x: 375, y: 200 });
  const [drawn, end, finger] = ends.at(-1) as unknown[];
  expect([drawn, end, pen.marks]).toEqual([1, finger, []]);
});

test('the left column can stay as it is; the right one is shuffled', async () => {
  class Ordered extends Cries {
    override isSortLeftMate = false;
  }
  // Orders seen over five seeds, as sets: a single entry means that the column kept its order.
  const seen = { leftMate: new Set<string>(), rightMate: new Set<string>() };
  for (const seed of [1, 2, 3, 4, 5]) {
    seedRandom(seed);
    const { level } = await begin(Ordered, pairs);
    for (const [column, orders] of Object.entries(seen))
      orders.add(namesOf(level.nodeOf(column).children.toSorted((a, b) => b.y - a.y)).join());
  }
  expect([[...seen.leftMate], seen.rightMate.size > 1]).toEqual([['left1,left2,left3'], true]);
});

test('on WeChat a level with songs reminds of the mute switch', async () => {
  const onWeChat = vi.spyOn(PlatformUtils, 'isWechat').mockReturnValue(true);
  const toast = vi.spyOn(ToastManager.getInstance(), 'show').mockImplementation(() => {});
  await begin(Cries, pairs);
  onWeChat.mockRestore();
  expect(toast).toHaveBeenCalledTimes(1);
});
