import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { Label, type Node as Shown } from 'engine';
import type { Player } from 'engine/driver/player';
import { begin } from 'tools/samples/sample';
import { describe, expect, test } from 'vitest';
import { GameData } from '../../Data/GameData';
import { Node, Replies, Speaker, Zone } from '../scene';
import { type DialogueQuestion2, LevelDialogueBase2 } from './LevelDialogueBase2';
import { type DialogueWish, LevelDialogueBase4 } from './LevelDialogueBase4';
import { LevelDialogueBase5 } from './LevelDialogueBase5';
import { DialogueQuitMode, LevelDialogueBase7 } from './LevelDialogueBase7';

const lines = { a: 1, b: 1, c: 1, yes: 1, no: 1 };
const [a, b, c] = ['a', 'b', 'c'].map((line) => `level1234.${line}`);
const room = { nodes: ['questioner', 'answerer'].map((name) => <Speaker name={name} />), front: [<Replies />], lines };

async function choose(player: Player, text: string) {
  await player.wait(0.4);
  await player.tap(player.node('answers').children.find((button) => button.getComponentInChildren(Label)?.text === text) as Shown);
}

/** What the level's two ends have heard. */
function endsOf(level: { winAnim(): void; failAnim(): void }) {
  const ends: string[] = [];
  Object.assign(level, { winAnim: () => ends.push('won'), failAnim: () => ends.push('lost') });
  return ends;
}

test('questions of several people and silent subtitles keep their seconds', async () => {
  const replies = () => ['yes', 'no'].map((line) => ({ text: `level1234.${line}`, isRight: line === 'yes' }));
  class Panel extends LevelDialogueBase2 {
    override questions: DialogueQuestion2[] = [
      { question: a, replies: replies() },
      { question: [a, b, c], sayNode: ['questioner', 'answerer', 'questioner'], sayDuration: [2, 1.5, 2], replies: replies() },
      { question: 'level1234.silent', sayNode: 'subtitle', sayDuration: 3, replies: replies() },
    ];
  }
  const { level, player } = await begin(Panel, room);
  PolyglotManager.getInstance().extend('zh_cn', { level1234: { silent: 'Well?' } });
  const ends = endsOf(level);
  await player.wait(1);
  await choose(player, 'yes!');
  const heard = [];
  for (const seconds of [1.2, 2, 1.5, 1.6, 0.4]) {
    await player.wait(seconds);
    heard.push(level.answers.active ? 'buttons' : player.sounds().join());
  }
  expect(heard).toEqual(['a!', 'b!', 'c!', '', 'buttons']);
  await choose(player, 'yes!');
  await player.wait(3.8);
  expect([player.text('subtitle'), level.isShown('subtitle'), level.answers.active]).toEqual(['Well?', true, false]);
  await player.wait(0.3);
  expect(level.isShown('subtitle')).toBe(false);
  await choose(player, 'yes!');
  await player.wait(1.1);
  expect(ends).toEqual(['won']);
});

test.each([
  ['won', [1, 2, 0]],
  ['lost', [1, 2, 1]],
])('wishes are %s with the picks %j', async (end, picks) => {
  const reply = (i: number) => ({ apearNode: `gift${i}`, soundName: b, isRight: i === 0 });
  class Genie extends LevelDialogueBase4 {
    override wishes = picks.map((): DialogueWish => ({ wish: a, replies: [reply(0), reply(1), reply(2)] }));
    override startGame() {
      this.answerSay = this.answerer;
      this.showQuestion();
    }
  }
  const nodes = [
    ...['peopleSay', 'godSay'].map((name) => <Speaker name={name} />),
    ...[0, 1, 2].map((i) => <Node name={`gift${i}`} hidden />),
    <Node name="allClick">
      {[0, 1, 2].map((i) => (
        <Zone name={`area${i}`} size={[200, 200]} />
      ))}
    </Node>,
  ];
  const { level, player } = await begin(Genie, { nodes, lines });
  const ends = endsOf(level);
  for (const pick of picks) {
    expect([level.isShown('gift2'), level.allClick.active, ends]).toEqual([true, false, []]);
    await player.wait(1.1);
    expect(level.allClick.children.map(({ x }) => x).sort((one, other) => one - other)).toEqual([-250, 0, 250]);
    await player.tap(`area${pick}`);
    expect([player.sounds(), level.isShown('gift2')]).toEqual([['b!'], false]);
    await player.wait(1.1);
  }
  expect(ends).toEqual([end]);
});

test.each([
  ['won', 'c!'],
  ['lost', 'no'],
])('with several people a tap cuts the question short and a new question the reply; it is %s by "%s"', async (end, last) => {
  const replies = () => [
    { soundName: [c, a], sayName: ['answerer', ''], isRight: true },
    { text: 'no', remainTime: 2, isRight: false },
  ];
  const question = (tipIndex: number) => ({ question: [a, b], replies: replies(), tipIndex });
  class Interviews extends LevelDialogueBase5 {
    override dialogueConfig = [
      { peopleName: 'questioner', peopleSayName: 'questioner', questions: [question(0), question(-1)] },
      { peopleName: 'answerer', questions: [question(2)] },
    ];
  }
  const { level, player } = await begin(Interviews, room);
  const ends = endsOf(level);
  level.initPeopleNode();
  level.showQuestionStart(0);
  await choose(player, 'c!');
  await player.wait(0.7);
  expect([player.sounds(), level.isAsk, level.deductBloodAnimComplete()]).toEqual([['c!'], false, false]);
  level.showQuestionStart(1);
  expect(level.questionerBlood).toEqual([1, 1]);
  await choose(player, 'c!');
  await player.wait(2.2);
  expect([player.text('subtitle'), level.questionerBlood, level.deductBloodAnimComplete()]).toEqual(['a!', [0, 1], true]);
  level.peopleIndex++;
  level.initPeopleNode();
  level.showQuestionStart(0);
  await choose(player, last);
  await player.wait(2.2);
  level.questionOver();
  expect([ends, GameData.stepTipsHasBeenShown]).toEqual([[end], [0, 2]]);
});

describe('turns', () => {
  async function play(settings: Partial<LevelDialogueBase7>, picks: string[], pause: number) {
    let answered = 0;
    const line = (text: string) => ({
      text,
      soundName: [a],
      isRight: text === 'yes',
      replies: { soundName: [b, c], endFunc: () => answered++ },
    });
    class Turns extends LevelDialogueBase7 {
      override dialogueConfig = [0, 1].map(() => ({ questions: [line('yes'), line('no')] }));
    }
    const { level, player } = await begin(Turns, room);
    const ends = endsOf(Object.assign(level, settings));
    level.showQuestion();
    for (const pick of picks) {
      expect(level.isDecided).toBe(false);
      await choose(player, pick);
      await player.wait(pause);
    }
    await player.wait(3);
    return [level.isDecided && ends.join(), answered];
  }

  test.each([
    [{}, ['yes', 'yes'], 3.2, ['won', 2]],
    [{}, ['no'], 3.2, ['lost', 1]],
    [{ dialogueMode: DialogueQuitMode.endQuit }, ['no', 'yes'], 3.2, ['lost', 2]],
    [{ answersShowNow: true }, ['yes', 'yes'], 1.1, ['won,won', 1]],
  ])('%j with %j', async (settings, picks, pause, outcome) => {
    expect(await play(settings, picks, pause)).toEqual(outcome);
  });
});
