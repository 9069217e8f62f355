/*
 * Swipes over a sample keyboard with simulated finger input, and checks which keys are down, their
 * colours and the phrases found. The finger jumps from key to key, so the level itself has to fill
 * in the keys passed on the way.
 */
import { input } from 'engine';
import { keyboard } from 'tools/samples/keyboard';
import { begin, onStage } from 'tools/samples/sample';
import { expect, test } from 'vitest';
import { LevelMusicWord } from './LevelMusicWord';

class Zoo extends LevelMusicWord {
  override answerConfigs = ['CAT', 'DOGS', 'owl!'];
}

async function open() {
  const begun = await begin(Zoo, keyboard);
  const { level, player } = begun;
  const key = (place: string) => level.nodeOf(`key_${place}`);
  /** The finger jumps from key to key, and stays down. */
  async function over(first: string, ...more: string[]) {
    input.press(0, key(first).worldPosition);
    await player.wait(0.05);
    for (const place of more) {
      input.move(0, key(place).worldPosition);
      await player.wait(0.05);
    }
  }
  const lift = () => {
    input.lift(0);
    return player.wait(0.05);
  };
  return { ...begun, key, over, lift, spelt: () => level.keyDownArr.map(({ word }) => word).join('') };
}

test('phrases stay down in their colours, later swipes pass over them, and the last one wins', async () => {
  const { level, player, popups, key, over, lift, spelt } = await open();
  await player.rub('key_0_0', ['key_0_2']);
  expect([level.passAnswers, key('0_1').color, key('0_1').y]).toEqual([['CAT'], '#aeffd3', -10]);
  // The first key is held by CAT and is passed over. The path then presses X and the key after it,
  // and going back to X lets that later key go.
  await over('0_1', '0_4', '0_3');
  expect([spelt(), key('0_4').color, key('0_4').y]).toEqual(['X', '#ffffff', 0]);
  await lift();
  // Spells DOGS around a corner. One phrase was found before, so this one takes the second colour.
  await over('0_4', '2_4', '2_3');
  await lift();
  expect([key('2_3').color, level.isDecided]).toEqual(['#e2aeff', false]);
  // This key alone spells a phrase, the third of three, so the level is decided at once although
  // the popup comes later.
  await player.tap('key_2_0');
  expect([player.sounds().includes('owl!'), level.isDecided]).toEqual([true, true]);
  await player.wait(4.1);
  expect([popups, level.nodeOf('swipe').position]).toEqual([['GameWinPopup'], { x: 0, y: 0 }]);
});

test.each([
  ['too short', ['0_1']],
  ['too long', ['0_3']],
])('a swipe that is %s flashes, and its keys come up', async (_how, way) => {
  const { level, player, key, over, lift } = await open();
  await over('0_0', ...way);
  await lift();
  // The flash lasts three times 0.3 seconds, so it is still under way here and over after the next
  // wait.
  expect(key('0_0').color).not.toBe('#ffffff');
  await player.wait(1);
  expect([level.passAnswers, level.keys.filter(({ y, color }) => y !== 0 || color !== '#ffffff')]).toEqual([[], []]);
});

test('a finger that leaves the keyboard loses its swipe, and may begin anew', async () => {
  const { level, player, key, over, lift, spelt } = await open();
  await over('0_0', '0_2');
  // Outside the scene's area the keys are refused at once, without waiting for the lift.
  input.move(0, onStage(0, 300));
  await player.wait(0.05);
  expect([spelt(), key('0_2').y]).toEqual(['', 0]);
  // The finger was not lifted in between, so the new swipe has to begin from moves alone.
  for (const to of [onStage(-152, 300), key('0_0').worldPosition, key('0_2').worldPosition]) {
    input.move(0, to);
    await player.wait(0.05);
  }
  await lift();
  await player.wait(1);
  // The first key was still flashing from the refusal when it was pressed again. It keeps its
  // colour only because a press stops that flash.
  expect([level.passAnswers, key('0_0').color]).toEqual([['CAT'], '#aeffd3']);
});
