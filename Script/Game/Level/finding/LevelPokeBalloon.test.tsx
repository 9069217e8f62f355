/*
 * Checks that a touch makes the click sound in any case, but that a balloon lights up only when
 * getClickItem names one.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { begin } from 'tools/samples/sample';
import { expect, test, vi } from 'vitest';
import { Node } from '../scene';
import { LevelPokeBalloon } from './LevelPokeBalloon';

const nodes = [
  <Node name="itemLayer">
    <Node name="balloon" picture={<circle r={70} />}>
      <Node name="light" hidden />
    </Node>
  </Node>,
];

test('a touch clicks, and pops nothing until a level says what is hit', async () => {
  const sound = vi.spyOn(AudioManager.getInstance(), 'playSound');
  const { level, player } = await begin(LevelPokeBalloon, { nodes });
  // Elimination is switched on and answered beforehand, so that only the missing hit can keep the
  // light off at the first tap.
  level._isEliminate = true;
  level.eliminate = (balloon) => level.selected(balloon);
  await player.tap('balloon');
  expect([sound.mock.calls[0], level.isShown('light')]).toEqual([['click'], false]);
  level.getClickItem = () => level._itemLayer?.children[0] ?? null;
  await player.tap('balloon');
  expect(level.isShown('light')).toBe(true);
});
