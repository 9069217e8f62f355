import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameManager } from 'Script/Game/Manager/GameManager';
import { audio, input, Skeleton, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openStage, reported } from 'tools/popups/stage';
import { beforeEach, expect, it, vi } from 'vitest';

let player: Player;
let user: GameUser;

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
  user.lastSignInDate = user.todayDate;
});

const many = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

async function openHome(wins: number, ...built: number[]) {
  user.completeLevel = many(wins);
  user.completePlot = built;
  user.curPlotId = GameManager.getInstance().plotConfig.filter(({ upgradeConditions }) => upgradeConditions <= wins).length;
  SceneManager.getInstance().loadScene(SceneConfig.StartScene);
  await player.wait(0.3);
}

const plot = (path: string) => stage.canvas!.node.find(`plot/${path}`)!;
const shown = (...paths: string[]) => paths.filter((path) => plot(path).activeInHierarchy);
/** +: can be built, -: not yet, a dot: no button. */
const buttons = () =>
  plot('updateButtons')
    .children.map((button) => (!button.active ? '.' : button.child('upgradable')!.active ? '+' : '-'))
    .join('');

/** The stove waits for the fire, the view for the window. */
it.each([
  [0, [], '------.-----.----'],
  [6, [], '++----.-----.----'],
  [26, [1, 2, 3], '...+++.----------'],
  [26, [1, 2, 3, 4], '....+++----------'],
  [150, many(17), '.................'],
])('%d wins, %j built', async (wins, built, expected) => {
  await openHome(wins, ...built);
  expect(buttons()).toBe(expected);
});

it('a stage is built in two seconds, then she says her line as long as it takes', async () => {
  user.audio = false;
  await openHome(4, 1);
  await player.tap('btnUpdate2');
  expect([user.completePlot, shown('building', 'door1', 'door2')]).toEqual([
    [1, 2],
    ['building', 'door1'],
  ]);
  expect(reported.at(-1)).toMatchObject({ id: 'completeupgrade', params: { plotId: 2, rewardName: 'plot.rewardName2' } });
  await player.wait(2.1);
  expect(shown('building', 'door1', 'door2', 'subtitle')).toEqual(['door2', 'subtitle']);
  expect(player.text('subtitle/text')).toBe('谢谢你帮我们补好了门');
  await player.wait(1.5);
  expect(shown('subtitle')).toEqual(['subtitle']);
  await player.wait(5);
  expect(shown('subtitle')).toEqual([]);
});

it.each([
  [[], ['mother1', 'mouse/mouse', 'window1'], 'animation'],
  [[3, 6, 8], ['mother1', 'mouse/mouse', 'window2'], 'animation4'],
  [[3, 13, 15, 16], ['mother2', 'fish2', 'window3'], 'animation2'],
  [many(17), ['mother2', 'money', 'window3'], 'animation4'],
])('after the stages %j', async (built, expected, animation) => {
  await openHome(150, ...built);
  expect(shown('mother1', 'mother2', 'mouse/mouse', 'fish2', 'money', 'window1', 'window2', 'window3')).toEqual(expected);
  expect(plot('mother1/mother').getComponent(Skeleton)!.animation).toBe(animation);
});

it.each([
  ['two stages are built at once', () => player.tap('btnUpdate2')],
  ['the home is left meanwhile', () => SceneManager.getInstance().loadScene(SceneConfig.HallScene)],
])('the noise of building ends when %s', async (_when, meanwhile) => {
  await openHome(4);
  const play = vi.spyOn(audio, 'playEffect');
  const noises = () => play.mock.results.filter(({ value }, i) => play.mock.calls[i][1] && audio.state(value) === 'playing').length;
  await player.tap('btnUpdate1');
  await player.wait(0.5);
  expect(noises()).toBe(1);
  await meanwhile();
  await player.wait(3);
  expect(noises()).toBe(0);
  play.mockRestore();
});

it('a stage out of reach tells what is missing', async () => {
  await openHome(2);
  await player.tap('btnUpdate2');
  await player.wait(0.5);
  expect(isShown(player, 'UpdateTipsPopup')).toBe(true);
});

it('two fingers on two stages out of reach get one answer, and the next finger another', async () => {
  await openHome(0);
  const places = ['btnUpdate1', 'btnUpdate2'].map((name) => player.node(name).worldPosition);
  for (const [finger, place] of places.entries()) input.press(finger, place);
  for (const [finger, place] of places.entries()) input.lift(finger, place);
  const popups = () => stage.canvas!.node.children.filter(({ name }) => name === 'UpdateTipsPopup').length;
  await player.wait(0.5);
  expect(popups()).toBe(1);
  await player.tap({ x: 375, y: 1250 });
  await player.wait(0.5);
  expect(popups()).toBe(0);
  await player.tap('btnUpdate2');
  await player.wait(0.5);
  expect(popups()).toBe(1);
});

it('after five quiet seconds a finger shows what can be built', async () => {
  await openHome(4, 1);
  await player.wait(4.5);
  expect(isShown(player, 'finger')).toBe(false);
  await player.wait(0.5);
  expect([isShown(player, 'finger'), player.node('finger').x]).toEqual([true, player.node('btnUpdate2').x]);
  const button = player.node('btnUpdate2');
  const [, , { y: tip }] = player.node('finger/guide').corners();
  expect(button.contains({ x: button.worldPosition.x, y: tip })).toBe(true);
  await player.tap('mother1');
  expect(isShown(player, 'finger')).toBe(false);
});

it('she looks happier with every repair', async () => {
  const look = () => {
    const her = plot('mother1/mother').getComponent(Skeleton)!;
    return ['tint', 'extra', 'eyes', 'brows', 'mouth'].map((slot) => her.findSlot(slot)!.attachment).join();
  };
  const looks = new Set<string>();
  for (let built = 0; built < 14; built++) {
    await openHome(150, ...many(built));
    looks.add(look());
  }
  expect(looks.size).toBe(14);
});

it.each([0, 4])('the sign-in calls at every visit until the day is taken, after %i wins', async (wins) => {
  user.lastSignInDate = '';
  await openHome(wins);
  await openHome(wins);
  await player.wait(0.5);
  expect([isShown(player, 'SignInPopup'), isShown(player, 'btnSignIn/redPoint')]).toEqual([true, true]);
  await player.tap('btnGet');
  await player.wait(0.5);
  expect([isShown(player, 'SignInPopup'), isShown(player, 'btnSignIn/redPoint'), player.text('keyNum')]).toEqual([false, false, '1']);
});
