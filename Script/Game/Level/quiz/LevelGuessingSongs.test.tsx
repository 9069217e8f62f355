/*
 * Plays two songs through to the win, and in a second run uses up the steps with wrong picks. The
 * spoken lines have set lengths in seconds, so that each wait falls on a chosen side of the
 * level's timers.
 */
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { begin } from 'tools/samples/sample';
import { expect, test, vi } from 'vitest';
import { GameData } from '../../Data/GameData';
import { Node, Speaker, Words, Zone } from '../scene';
import { LevelGuessingSongs } from './LevelGuessingSongs';

const scene = {
  nodes: [
    ...['singer', 'host'].map((name) => <Speaker name={name} />),
    ...['leftClick', 'playClick', 'rightClick'].map((name, i) => <Zone name={name} at={[200 * i - 200, 300]} size={[150, 150]} />),
    <Words name="songTxt" />,
    <Node name="songAll" hidden />,
    <Node name="content">
      {[1, 2].map((card) => (
        <Zone name={`card${card}`} at={[0, -200 * card]} size={[500, 150]}>
          <Node name={`answer${card}`}>
            <Node name="frame">
              <Node name={`face${card}`} picture={<rect x={-250} y={-70} width={500} height={140} fill="#fff" />} />
            </Node>
            <Words name="txt" />
          </Node>
        </Zone>
      ))}
    </Node>,
  ],
  lines: { la: 3, tra: 3, waltz: 1, tango: 2 },
};

class Songs extends LevelGuessingSongs {
  override allSongAndAnswer = [
    { songId: 1, songTxt: 'level1234.la', songAnswer: 'level1234.waltz', questionNode: 'singer', answerNode: 'host' },
    { songId: 2, songTxt: 'level1234.tra', songAnswer: 'tango!', questionNode: 'singer', answerNode: 'host' },
  ];
}

const toast = vi.spyOn(ToastManager.getInstance(), 'show').mockImplementation(() => {});

test('each song is heard before it is picked, and the last answer is said before the win', async () => {
  const { level, player } = await begin(Songs, scene);
  // Before any listening a pick only brings a toast, and costs no step.
  await player.tap('card1');
  expect([toast.mock.calls.length, level.step, player.text('answer2')]).toEqual([1, 3, 'tango!']);
  await player.tap('playClick');
  expect([player.sounds(), level.isShown('songAll')]).toEqual([['la!'], true]);
  // Picked while the song is still being sung, which has to cut the singer off.
  await player.tap('card1');
  expect([player.sounds(), level.isShown('songAll'), level.nodeOf('face1').color]).toEqual([['waltz!'], false, '#87ffff']);
  await player.wait(0.6);
  // The next song was set after 0.5 seconds but has not been heard, so even its right card is
  // refused.
  await player.tap('card2');
  expect([toast.mock.calls.length, GameData.stepTipsHasBeenShown]).toEqual([2, [0]]);
  await player.tap('leftClick');
  // By now the three seconds of the first song are over, while the second has about half a second
  // left. isSay would be false if the first song's timer had outlived the pick.
  await player.wait(2.5);
  expect(level.isSay).toBe(true);
  // This card is used up. Were it still bound, the tap would count as a wrong pick and cost a
  // step.
  await player.tap('card1');
  await player.tap('card2');
  // The answer's 2 seconds are counted from 0.5 after the pick, so the win comes at 2.5: not yet
  // after 2.2, but by 2.7.
  await player.wait(2.2);
  expect([level.step, level.isDecided, level.gameEnd]).toEqual([3, true, false]);
  await player.wait(0.5);
  expect(level.gameEnd).toBe(true);
});

test('three wrong picks use up the steps', async () => {
  const { player, popups } = await begin(Songs, scene);
  // Song 1 is asked, so card2 is wrong each time and takes the steps from 3 to 0. Without
  // listening first, the picks would not count.
  for (const name of ['rightClick', 'card2', 'card2', 'card2']) await player.tap(name);
  expect(popups).toEqual(['AddStepPopup']);
});
