/*
 * Plays a level with two unpriced things, from a tap that comes too early to the end of the game,
 * and reads the panel, the circle and the card of details on the way.
 */
import { Sprite } from 'engine';
import { begin, onStage } from 'tools/samples/sample';
import { expect, test } from 'vitest';
import { DetailCard, Node, Priced, Prices } from '../scene';
import { LevelFindFaultBaseDrama } from './LevelFindFaultBaseDrama';

const disc = <circle r={60} />;
const scene = {
  nodes: [
    <Node name="scene1" size={[700, 900]}>
      <Priced name="answerPhone" at={[-150, 0]} say="level1234.phone" price={0} touch={[130, 130]} picture={disc} card>
        <Node name="circle" hidden />
      </Priced>
      <Priced name="answerRing" at={[150, 0]} say="" price={0} line="level1234.ring" touch={[130, 130]} picture={disc} />
    </Node>,
  ],
  front: [<Prices count={2} mark={() => disc} />, <DetailCard of="answerPhone" picture={disc} />].flat(),
  lines: { phone: 1, ring: 3 },
};

class Search extends LevelFindFaultBaseDrama {
  heard: string[] = [];
  /**
   * Runs only once the phone's card has been tapped away, so an empty list shows that the card
   * still holds the level up.
   */
  answerPhoneToBox = () => this.heard.push('phone');
  scene1End = () => this.gameVictory();
}

test('nothing is found before a scene is entered; then each thing once, and a full panel ends the scene', async () => {
  const { level, player } = await begin(Search, scene);
  await player.tap('answerPhone');
  expect(level.passAnswers).toEqual([]);
  level.toScene(1);
  await player.tap('answerPhone');
  const [slot] = level.sceneProp?.children ?? [];
  expect([player.text('slot/text'), !!slot.child('image')?.getComponent(Sprite)?.frame, level.isShown('circle')]).toEqual([
    'phone!',
    true,
    true,
  ]);
  // Longer than the 0.5 seconds after which the circle is hidden; the card stays open meanwhile.
  await player.wait(0.6);
  expect([level.isShown('circle'), level.heard]).toEqual([false, []]);
  await player.tap('phoneDetail');
  // The phone stays visible after it is found, so this second tap on its place must not count it
  // again.
  await player.tap(onStage(-150, 0));
  expect([level.heard, level.passAnswers, level.isShown('answerPhone')]).toEqual([['phone'], ['answerPhone'], true]);
  await player.tap('answerRing');
  // The last find decides the level, but the game ends a little later.
  expect([player.text('subtitle'), level.isDecided, level.gameEnd]).toEqual(['ring!', true, false]);
  await player.wait(0.6);
  expect(level.gameEnd).toBe(true);
});
