/*
 * Plays level 5010 through the workbench and checks how it ends, using talkDown from the solution
 * to get past the neighbours first. A fresh game is opened and the level entered before each test.
 * One handle drags, waits and reads texts, while the other chooses replies and waits on the
 * level's state.
 */
import { t } from 'Script/Core/I18n/translate';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver50_5010 } from './LevelRaver50_5010';
import { talkDown } from './solution';

let level: LevelRaver50_5010;
let game: Player;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5010)) as LevelRaver50_5010;
  player = newPlayer();
});

// The wrong reply makes arrIndex one more than the saved neighbours, and barberComes adds another
// one: 0 gives 2L, 3 gives 5L.
test.each([
  { saved: 0, reply: 'sound4', storey: '2L' },
  { saved: 3, reply: 'sound27', storey: '5L' },
])('the wrong reply $reply brings the barber to $storey', { timeout: 60_000 }, async ({ saved, reply, storey }) => {
  await talkDown(player, saved);
  await player.choose(reply);
  await player.until(() => level.gameEnd);
  const visited = level.nodeOf('lou').children.filter((one) => one.child('shas')?.active);
  expect([visited.map(({ name }) => name), game.text('shornSay')]).toEqual([[storey], t('level5010.addedShorn')]);
});

test.each([
  { end: 'upper', x: -13, y: 75 },
  { end: 'lower', x: 13, y: -75 },
])(
  'the guard takes the stick into the hand beside it, held by its $end end, but not from beside where it leans',
  { timeout: 60_000 },
  async ({ x, y }) => {
    await talkDown(player);
    await player.until(() => level.isShown('answers'));
    // Taken before the first drag. The second one grabs at this place, so the stick must have gone
    // back there within the half second.
    const home = level.nodeOf('bang').toWorld({ x: 0, y: 0 });
    await game.drag('bang', { x: home.x + 50, y: home.y - 60 });
    expect(level.isDecided).toBe(false);
    await game.wait(0.5);
    await game.drag({ x: home.x + x, y: home.y + y }, { x: home.x + x + 60, y: home.y + y + 50 });
    expect(level.isDecided).toBe(true);
  },
);

test('the stick does nothing before the guard has asked, nor after a reply to him', { timeout: 60_000 }, async () => {
  await talkDown(player);
  const { y } = level.nodeOf('lou');
  // The last slide is 700 long, so past 400 the guard's storey is coming into place but his
  // question isn't up yet.
  await player.until(() => level.nodeOf('lou').y > y + 400);
  await game.drag('bang', 'jingcha', { seconds: 0.1 });
  expect([level.isShown('answers'), level.isDecided]).toEqual([false, false]);

  await player.choose('sound44');
  await game.drag('bang', 'jingcha');
  await player.until(() => !!asked.outcome);
  expect([asked.outcome, level.isShown('#ban2'), game.text('shornSay')]).toEqual(['lost', false, t('level5010.addedBareHands')]);
});
