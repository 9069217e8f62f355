import { engine, seedRandom } from 'engine';
import { rehearse, speaker } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { GameData } from '../../Data/GameData';
import { GameUser } from '../../Data/GameUser';
import { Node, Replies, Speaker } from '../scene';
import { LevelDialogueBase, level } from './LevelDialogueBase';
import { LevelDialogueBase3 } from './LevelDialogueBase3';
import { LevelDialogueBase6 } from './LevelDialogueBase6';
import type { DialogueQuestion } from './LevelDuelBase';

afterEach(() => engine.reset());

const lines = { sound1: 2, yes: 1, no: 1 };
const question = (): DialogueQuestion => ({
  question: 'level1234.sound1',
  replies: ['yes', 'no'].map((word) => ({ text: `level1234.${word}`, soundName: `level1234.${word}`, isRight: word === 'yes' })),
});
const people = [speaker('questioner'), speaker('answerer')];

const duel = <Base extends new () => LevelDialogueBase | LevelDialogueBase3 | LevelDialogueBase6>(type: Base) => {
  const ends: string[] = [];
  class Duel extends (type as new () => LevelDialogueBase) {
    override questions = [question(), question()];
    override winAnim = () => ends.push('won') as never;
    override failAnim = () => ends.push('lost') as never;
  }
  level('LevelRaver12_1234')(Duel);
  return ends;
};

test.each([
  ['won', [true, true], [1234]],
  ['lost', [false, true], []],
])('a duel is %s, whatever the buttons’ order', async (end, rights, kept) => {
  seedRandom(2);
  const user = GameUser.getInstance();
  user.completeLevel = [];
  const ends = duel(LevelDialogueBase);
  const { level, player } = await rehearse<LevelDialogueBase>('LevelRaver12_1234', people, { front: [<Replies />], lines });
  await player.wait(1.4);
  for (const isRight of rights) {
    const { replies } = level.questions[level.answerIndex];
    const place = replies.findIndex((reply) => reply.isRight === isRight);
    expect(player.text('answers')).toBe(`${replies[0].text.split('.')[1]}!`);
    await player.tap(level.answers.children[place]);
    expect(level.isDecided).toBe(level.answerIndex === 1);
    expect(level.nodeOf('questioner').child('sayFrame')?.active).toBe(false);
    await player.wait(1.5);
  }
  expect(ends).toEqual([end]);
  expect(user.completeLevel).toEqual(kept);
});

test('with lines of his own the answerer waits for the level to begin', async () => {
  const ends = duel(LevelDialogueBase3);
  const { level, player } = await rehearse<LevelDialogueBase3>('LevelRaver12_1234', people, { front: [<Replies />], lines });
  await player.wait(2);
  expect(level.answers.active).toBe(false);
  level.startQuestion();
  for (let i = 0; i < 2; i++) {
    await player.wait(1.5);
    await player.tap(level.answers.children[level.questions[i].replies.findIndex(({ isRight }) => isRight)]);
  }
  await player.wait(1.1);
  expect(ends).toEqual(['won']);
});

test('picture buttons come after the question, and each question has its own', async () => {
  const ends = duel(LevelDialogueBase6);
  const words = ['level1234.yes', 'level1234.no'];
  const { level, player } = await rehearse<LevelDialogueBase6>('LevelRaver12_1234', people, {
    front: [<Replies questions={[words, words]} />],
    lines,
  });
  level.startQuestion();
  await player.wait(2.5);
  expect(level.answersAll.active).toBe(false);
  for (const name of ['answers_0_1', 'answers_1_1']) {
    await player.wait(3.5);
    expect(player.text(name)).toBe('no!');
    await player.tap(name);
  }
  await player.wait(1.1);
  expect([ends, GameData.stepTipsHasBeenShown]).toEqual([['lost'], [0, 1]]);
});

test('who is interrupted shuts his mouth; two replies have two buttons', async () => {
  duel(LevelDialogueBase);
  const cast = [<Node name="mouth" hidden />, <Speaker name="questioner" mouth="mouth" />, speaker('answerer')];
  const { level, player } = await rehearse<LevelDialogueBase>('LevelRaver12_1234', cast, { front: [<Replies />], lines });
  while (!level.answers.active) await player.wait(0.05);
  expect(level.answers.children.map(({ active }) => active)).toEqual([true, true, false]);
  level.show('mouth');
  level.onClickAnswer(0);
  await player.wait(0.5);
  expect(level.isShown('mouth')).toBe(false);
});

test('a thumb that was quicker than the buttons picks no reply, and neither does the second tap of two', async () => {
  duel(LevelDialogueBase);
  const { level, player } = await rehearse<LevelDialogueBase>('LevelRaver12_1234', people, { front: [<Replies />], lines: { sound1: 2 } });
  while (!level.answers.active) await player.wait(0.02);
  await player.wait(0.3);
  const thumb = level.answers.children[1].worldPosition;
  await player.hold(thumb, 0.2);
  expect(level.answers.active).toBe(true);
  await player.doubleTap(thumb);
  expect([level.answerIndex, level.answers.active]).toEqual([1, true]);
  await player.wait(0.9);
  await player.tap(thumb);
  expect(level.isDecided).toBe(true);
});
