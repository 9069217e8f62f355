import { Sprite } from 'engine';
import { begin, namesOf, onStage } from 'tools/samples/sample';
import { expect, test } from 'vitest';
import { GameData } from '../../Data/GameData';
import { Item, Node, Speaker, Zone } from '../scene';
import { LevelDramaBase2 } from './LevelDramaBase2';

const disc = <circle r={50} />;
const scene = {
  nodes: [
    <Node name="things">
      <Item name="key" at={[-200, -300]} picture={disc} />
      <Item name="cat" at={[0, -300]} picture={disc} />
      <Item name="bone" at={[200, -300]} touch={[100, 100]} picture={<circle r={30} />} movesNode="moveNode" />
    </Node>,
    <Zone name="door" at={[-200, 200]} size={[200, 200]} />,
    <Zone name="dog" at={[200, 200]} size={[200, 200]} hidden />,
    <Node name="moveNode" picture={disc} opacity={0} />,
    <Speaker name="guest" />,
  ],
  lines: { hello: 5 },
};

class Visit extends LevelDramaBase2 {
  heard: string[] = [];
  override isUseSiblingIndex = true;
  /**
   * The key's drop hides the door (index 0) and shows the dog (index 1).
   */
  override config = {
    key: {
      connector: 'door',
      changeNodes: ['door', 'dog'],
      answerIndex: 1,
      callBack: 'creak',
      soundName: 'level1234.hello',
      soundNode: 'guest',
      delay: 2,
    },
    cat: { connector: 'door' },
    bone: { connector: 'dog' },
  };
  /**
   * Handlers are looked up by name on the level, so fields holding arrow functions are found as
   * methods would be.
   */
  creak = () => this.heard.push('creak');
  keyTrigger = () => this.heard.push('key');
  keyTriggerAfter = () => this.heard.push('after');
  catEnd = () => this.heard.push('cat');
  boneTriggerAfter = () => this.gameVictory();
}

test('the table judges drops on shown zones, but not those of a thing with its own handler', async () => {
  const { level, player } = await begin(Visit, scene);
  await player.drag('cat', 'door');
  await player.drag('bone', onStage(200, 200));
  await player.wait(0.2);
  // The cat's own handler ran and its row did not; the bone met a hidden zone, so it only got its
  // opacity back.
  expect([level.heard, level.passAnswerName, level.nodeOf('bone').opacity]).toEqual([['cat'], [], 255]);
  // Dragging put the cat last; its drop returned it to index 1.
  expect(namesOf(level.nodeOf('things').children)).toEqual(['key', 'cat', 'bone']);
  await player.drag('key', 'door');
  expect([level.heard, level.isShown('key'), level.isShown('door'), GameData.stepTipsHasBeenShown]).toEqual([
    ['cat', 'creak', 'key'],
    false,
    false,
    [1],
  ]);
  // The row's delay of 2 replaces the 5 seconds of the line.
  await player.wait(2);
  expect([level.heard.at(-1), player.sounds()]).toEqual(['after', ['hello!']]);
  await player.drag('bone', 'dog');
  await player.wait(0.1);
  const standIn = level.nodeOf('moveNode');
  const look = level.nodeOf('bone').getComponentInChildren(Sprite)?.frame;
  // With neither line nor delay the follow-up comes after 0 seconds, so 0.1 is enough for the
  // victory.
  expect([level.gameEnd, standIn.opacity, standIn.getComponent(Sprite)?.frame === look]).toEqual([true, 0, true]);
});
