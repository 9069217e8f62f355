/** A child with the phone: taps, drags and swipes at random, the same ones for the same seed. */
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelDramaBase } from 'Script/Game/Level/base/LevelDramaBase';
import { engine, input, type Node, type Point, seedRandom, stage } from 'engine';
import { takesTouches } from 'engine/touch/hit';
import { asked, enter, openGame } from './game';
import { toTouch } from './reach';
import { listen } from './solve';

/** Longer than any scene that keeps the player waiting. */
const patience = 30;
/** Seconds without a result after which it is time to look whether the level still lives. */
const round = 90;

/** Plays for so many seconds of game time; whenever a level ends it begins anew, with the next seed. */
export async function rummage(id: number, seconds: number, firstSeed = 1): Promise<string[]> {
  const game = await openGame();
  const errors = listen();
  const faults: string[] = [];
  const end = engine.time + seconds;
  for (let seed = firstSeed; engine.time < end && !faults.length && !errors.found.length; seed++) {
    seedRandom(seed);
    const dice = diceOf(seed);
    const level = await enter(id);
    for (const stop = engine.time + round; engine.time < Math.min(stop, end + 1) && !asked.outcome && !errors.found.length; ) {
      await gesture(level, dice, (seconds) => game.wait(seconds));
    }
    if (!asked.outcome) await game.wait(patience);
    const dead = asked.outcome ? undefined : whatIsDead(level);
    if (dead) faults.push(`${dead} (random touches, seed ${seed})`);
    if (errors.found.length) faults.push(...errors.found.map((error) => `${error} (random touches, seed ${seed})`));
  }
  errors.stop();
  return [...new Set(faults)];
}

function whatIsDead(level: LevelBase): string | undefined {
  if (GameData.gameStatus !== GameStatus.GAMING) return 'The game stays paused.';
  if (ShieldingLayer.node()?.child('main')?.active) return 'The input shield stays up.';
  if (level.mask?.active) return 'The mask stays up.';
  if (!takesTouches(level.bg)) return 'The stage hears no touches any more.';
  if (!toTouch(level).length && !hearsTaps(level)) return 'Nothing is left to touch, and the level has not ended.';
  return undefined;
}

/** On the stage itself, such as those that find something in a picture. */
const hearsTaps = (level: LevelBase) => (level as Partial<LevelDramaBase>).touchEndEvent !== LevelDramaBase.prototype.touchEndEvent;

type Dice = (below: number) => number;

function diceOf(seed: number): Dice {
  let state = seed * 0x9e3779b9;
  return (below) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * below;
  };
}

async function gesture(level: LevelBase, dice: Dice, wait: (seconds: number) => Promise<void>) {
  const pick = <T>(all: readonly T[]): T | undefined => all[Math.floor(dice(all.length))];
  const anywhere = (): Point => ({ x: dice(stage.visibleSize.width), y: dice(stage.visibleSize.height - 240) });
  const on = (node?: Node): Point => (node ? beside(middleOf(node), dice) : anywhere());
  const things = toTouch(level);
  const places = Object.values(level.mainLayerNodeMap).filter((node) => node.activeInHierarchy && node.width > 0 && node.width < 700);

  const start = onStage(dice(10) < 8 ? on(pick(things)) : anywhere());
  const end = onStage(dice(10) < 8 ? on(pick(places)) : anywhere());
  input.press(0, start);
  await wait(dice(20) < 1 ? 1.2 : 0.03);
  if (dice(10) < 7) {
    for (const share of [0.3, 0.7, 1]) {
      input.move(0, { x: start.x + (end.x - start.x) * share, y: start.y + (end.y - start.y) * share });
      await wait(0.02);
    }
    // Another finger gets in the way, or a call.
    if (dice(20) < 1) {
      input.press(1, anywhere());
      await wait(0.02);
      input.lift(1);
    }
    if (dice(30) < 1) input.cancel(0);
    else input.lift(0, end);
  } else input.lift(0, start);
  await wait(dice(4) < 1 ? dice(3) : 0.04);
}

const middleOf = (node: Node): Point => {
  const [one, , opposite] = node.corners();
  return { x: (one.x + opposite.x) / 2, y: (one.y + opposite.y) / 2 };
};
const beside = ({ x, y }: Point, dice: Dice): Point => ({ x: x + dice(60) - 30, y: y + dice(60) - 30 });
/** The top bar is no part of the level. */
const onStage = ({ x, y }: Point): Point => ({
  x: Math.min(Math.max(x, 2), stage.visibleSize.width - 2),
  y: Math.min(Math.max(y, 70), stage.visibleSize.height - 240),
});
