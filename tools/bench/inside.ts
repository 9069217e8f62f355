/** Runs in the page of the built game, and plays it there. */
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { enterLevel } from 'Script/Game/UI/levelRoad';
import { engine, seedRandom, stage } from 'engine';
import { Frames } from 'engine/driver/frames';
import { createPlayer } from 'engine/driver/player';
import { isOver, isShown } from '../browser/inside';
import { levelPlayer } from '../workbench/player';
import { runningLevel } from '../workbench/sight';
import { solutionOf } from '../workbench/solutions';

const frames = new Frames();
const hands = createPlayer(frames);
const player = levelPlayer(hands, frames, { isOver });

async function until(what: string, isSo: () => unknown) {
  for (const end = engine.time + 90; !isSo(); await frames.pass(0.1)) if (engine.time > end) throw new Error(`${what} does not come.`);
}

/** `each` is told of every frame that is played during the work, and plays it. */
async function duringFrames(each: (play: () => void, seconds: number) => void, work: () => Promise<void>) {
  const advance = engine.advance.bind(engine);
  engine.advance = (seconds) => each(() => advance(seconds), seconds);
  await work().finally(() => Reflect.deleteProperty(engine, 'advance'));
}

async function arrive(id: number, way: () => unknown) {
  const before = runningLevel();
  await way();
  await until(`Level ${id}`, () => runningLevel() !== before && runningLevel()?.isLevelReadyAtResRequire());
  frames.restart();
}

async function win(id: number) {
  await frames.pass(0.4);
  await (await solutionOf(id))!.default(player);
  await until(`The win of ${id}`, () => isShown('GameWinPopup'));
}

// ---------------------------------------------------------------- a player's way

/** Those of the hall's first card, in their order. */
export const list = () => LevelManager.getInstance().levelIdsMapByType.get(0)!;

/** A browser keeps for good what it compiles of a solution. So each runs here beforehand, with hands that only count its moves. */
export async function learn(ids: number[]) {
  const solutions = await Promise.all(ids.map(solutionOf));
  const run = async (solution: (typeof solutions)[number]) => {
    let left = 200;
    const move = () => {
      if (left-- === 0) throw new Error('It waits for something that will never happen.');
      return Promise.resolve();
    };
    await solution!.default(new Proxy(player, { get: () => move }));
  };
  await Promise.allSettled(solutions.map(run));
}

async function press(path: string) {
  await until(path, () => isShown(path));
  await frames.pass(3);
  await hands.tap(stage.canvas!.node.find(path)!);
}

/** From the hall through the list into these, by the win popup's "next level" where they follow one another, and back to the hall. */
export function playThrough(ids: number[]) {
  let drawn = 0;
  frames.slowness = 3;
  const drawSome = (play: () => void) => {
    play();
    if (engine.time - drawn < 0.25) return;
    drawn = engine.time;
    window.theatre!.draw();
  };
  return duringFrames(drawSome, async () => {
    await press('pageScrollView/view/content/gameItem');
    await until('The list', () => stage.sceneName === 'ChapterScene');
    await frames.pass(2);
    for (const id of ids) {
      const isNext = isShown('GameWinPopup') && id === LevelManager.getInstance().getNextLevelId();
      await arrive(id, () => (isNext ? press('GameWinPopup/content/plotWinPanel/buttons/btnPlotNext') : enterLevel(id)));
      await win(id);
    }
    await press('GameWinPopup/content/plotWinPanel/btnBack');
    await until('The list', () => stage.sceneName === 'ChapterScene');
    await press('btnBack');
    await until('The hall', () => stage.sceneName === 'HallScene');
    await frames.pass(3);
  });
}

// ---------------------------------------------------------------- time

export interface Timed {
  /** Of the game, from when the level is ready. */
  second: number;
  /** Milliseconds of script, drawing included. */
  own: number;
  /** Those of a frame of the scene written by hand, right after it. */
  byHand: number;
}

const timeOf = (work: () => void) => {
  const start = performance.now();
  work();
  return performance.now() - start;
};

let rival: Promise<() => void> | undefined;

/** Every frame from the level's beginning along its solution to the win popup; they are the same in every run. */
export async function timeLevel(scene: string, id: number, slowness: number, isRaced: boolean): Promise<Timed[]> {
  const byHand = isRaced ? await (rival ??= import('./busy').then(({ playByHand }) => playByHand())) : () => {};
  const timed: Timed[] = [];
  let second = 0;
  frames.slowness = slowness;
  seedRandom(1);
  LevelManager.getInstance().admitScene(scene);
  await arrive(id, () => enterLevel(id));
  window.theatre!.draw();
  const time = (play: () => void, seconds: number) => {
    // How many of these a load takes is chance.
    if (seconds === 0) return play();
    const own = timeOf(() => {
      play();
      window.theatre!.draw();
    });
    timed.push({ second: (second += seconds), own, byHand: timeOf(byHand) });
  };
  await duringFrames(time, () => win(id));
  return timed;
}
