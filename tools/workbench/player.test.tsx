import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelDialogueBase } from 'Script/Game/Level/dialogue/LevelDialogueBase';
import { LevelHaggleBasePerspectiveMirror } from 'Script/Game/Level/finding/LevelHaggleBasePerspectiveMirror';
import { LevelMate7 } from 'Script/Game/Level/matching/LevelMate7';
import { Mirror, Node, Priced, Prices, Replies, Strip, StripItem } from 'Script/Game/Level/scene';
import { engine } from 'engine';
import { Frames } from 'engine/driver/frames';
import { createPlayer } from 'engine/driver/player';
import { afterEach, expect, test } from 'vitest';
import { levelPlayer } from './player';
import { item, rehearse, speaker, thing } from './rehearsal';

afterEach(() => engine.reset());

async function start<Level extends LevelBase>(
  type: new () => Level,
  ...stage: [Parameters<typeof rehearse>[1], Parameters<typeof rehearse>[2]?]
) {
  level('LevelRaver12_1234')(type);
  const rehearsal = await rehearse<Level>('LevelRaver12_1234', ...stage);
  const frames = new Frames();
  return { level: rehearsal.level, player: levelPlayer(createPlayer(frames), frames, { isOver: () => false }) };
}

const disc = <circle r="44" />;

class Door extends LevelDramaBase {
  isOpen = false;
  keyEnd(drag: Drag) {
    this.isOpen ||= this.droppedOn(drag, 'door');
  }
}

test.each<[string, (level: Door) => void, (level: Door) => void]>([
  ['the thing is hidden', (level) => level.hide('key'), (level) => level.show('key')],
  ['the zone is hidden', (level) => level.hide('door'), (level) => level.show('door')],
  ['the thing is locked', (level) => level.pin('key'), (level) => Object.assign(level.drag('key'), { isDrag: true })],
  ['the level hears nothing', (level) => level.node.pauseInput(), (level) => level.node.resumeInput()],
])('a drag waits while %s', async (_, hold, free) => {
  const { level, player } = await start(Door, [item('key', -200), thing('door', 200)]);
  hold(level);
  level.after(6, () => free(level));
  await player.drag('key', 'door');
  expect(level.isOpen).toBe(true);
});

test('but not for ever', async () => {
  const { level, player } = await start(Door, [item('key', -200), thing('door', 200)]);
  level.pin('key');
  await expect(player.drag('key', 'door')).rejects.toThrow('"key" stays locked');
});

test('a tap waits until somebody listens, and is not too quick for him', async () => {
  const { level, player } = await start(Door, [thing('door')]);
  level.after(3, () => level.onceClick('door', () => Object.assign(level, { isOpen: true })));
  await player.tap('door');
  expect(level.isOpen).toBe(true);
});

test.each([
  ['pans to both', { isMove: true }, 600, 900],
  ['pans to the thing and carries it over the edge', { isMove: true, isMoveScreen: true }, 900, -900],
  ['zooms out until both are seen', { isMove: true, isScale: true }, 500, -500],
])('on a wide stage the player %s', async (_, view, key, door) => {
  class Wide extends Door {
    constructor() {
      super();
      Object.assign(this, view);
    }
  }
  const { level, player } = await start(Wide, [item('key', key), thing('door', door)], { background: { width: 2200, height: 2700 } });
  await player.drag('key', 'door');
  expect(level.isOpen).toBe(true);
});

test('replies are chosen by their phrase, wherever they are', async () => {
  class Duel extends LevelDialogueBase {
    override questions = [1, 2, 3, 4].map(() => ({
      question: 'level1234.sound1',
      replies: ['yes', 'no', 'maybe'].map((word) => ({ text: `level1234.${word}`, isRight: word === 'yes' })),
    }));
  }
  const lines = { sound1: 2, yes: 1, no: 1, maybe: 1 };
  const { level, player } = await start(Duel, [speaker('questioner'), speaker('answerer')], { front: [<Replies />], lines });
  for (const reply of ['yes', 'level1234.yes', 'no', 'yes']) await player.choose(reply);
  await player.hearOut();
  expect([level.questionerBlood, level.answererBlood]).toEqual([1, 3]);
  await expect(player.choose('never')).rejects.toThrow('No button shows "never"');
});

test('the magnifier is brought over what only it shows, and off what it covers', async () => {
  const priced = (name: string, x: number, y: number, inMirror = true) => (
    <Priced name={`answer${name}`} at={[x, y]} say="level1234.thing" price={1} picture={disc} inMirror={inMirror} />
  );
  const scene = (
    <Node name="scene1" size={[750, 1334]}>
      {priced('Lamp', 250, -250, false)}
      <Mirror at={[0, 0]}>{[priced('Ghost', -300, 350), priced('Ring', 250, -250)]}</Mirror>
    </Node>
  );
  const front = [<Prices count={3} mark={() => disc} />].flat();
  const { level, player } = await start(class extends LevelHaggleBasePerspectiveMirror {}, [scene], { front, lines: { thing: 1 } });
  await player.tap('answerGhost');
  await player.magnify('answerRing');
  expect(level.passAnswers).toEqual(['answerGhost']);
  await player.tap('answerRing');
  await player.tap('answerLamp');
  expect(level.passAnswers).toEqual(['answerGhost', 'answerRing', 'answerLamp']);
});

test('things are pulled out of a strip, however far along they lie', async () => {
  const pairs = Array.from({ length: 12 }, (_, i) => i + 1);
  const zones = pairs.map((pair) => thing(`1_${pair}Connector`, (pair % 4) * 150 - 225, Math.floor(pair / 4) * 150 - 100));
  const strip = (
    <Strip>
      {pairs.map((pair) => (
        <StripItem pair={pair} say="level1234.thing" picture={disc} />
      ))}
    </Strip>
  );
  const { player } = await start(class extends LevelMate7 {}, zones, { front: [strip].flat(), lines: { thing: 1 } });
  for (const pair of pairs) await player.drag(`answer1_${pair}`, `1_${pair}Connector`);
  expect(pairs.filter((pair) => player.isShown(`answer1_${pair}`))).toEqual([]);
});
