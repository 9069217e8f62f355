/** Plays a level in ways that its maker did not think of; after each it must still come to an end. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { seedRandom } from 'engine';
import { named } from 'engine/driver/spots';
import { asked, enter, frames, newPlayer } from './game';
import { type Meant, unlessMeant } from './meant';
import { type Dice, diceOf, Mischief } from './mischief';
import { attempt, idle, Recovery } from './recover';
import { barrier, viewOf } from './sight';
import { inWords, isTouch, listen, type Move, make } from './solve';
import type { Watch } from './watch';

interface Known {
  /** The moves that win. */
  solution: Move[];
  /** The names in them, and in those that lose. */
  used: Set<unknown>;
  meant: Meant;
  watch: Watch;
}

interface Run extends Known {
  mischief: Mischief;
  dice: Dice;
  tell(deed: string): void;
}

/** How many of the last deeds a message tells. */
const told = 12;

/** The first run that goes wrong ends it. */
export async function rummage(id: number, known: Known, runs: number): Promise<string[]> {
  const errors = listen();
  try {
    for (let seed = 1; seed <= runs; seed++) {
      seedRandom(seed);
      const level = await enter(id);
      const deeds: string[] = [];
      const dice = diceOf(id * 1000 + seed);
      const tell = (deed: string) => void (errors.found.length || deeds.push(deed));
      const run = { ...known, dice, tell, mischief: new Mischief(level, dice, known.used, tell) };
      const manner = [clumsily, backwards][seed - 1] ?? atRandom;
      frames.slowness = 3;
      await withViewBack(level, () => manner(run));
      const deadEnd = await deadEndOf(level, run, manner === clumsily);
      const faults = [...errors.found, ...known.watch.takeFaults(), ...deadEnd];
      const story = `${deeds.length > told ? '… ' : ''}${deeds.slice(-told).join('; ')}`;
      if (faults.length) return faults.map((fault) => `${fault}\n    Run ${seed}: ${story}; then the solution.`);
      frames.slowness = 1;
    }
    return [];
  } finally {
    frames.slowness = 1;
    errors.stop();
  }
}

/** The solution, but each thing slips from the fingers first. */
async function clumsily({ solution, mischief, tell }: Run) {
  const player = newPlayer(5);
  for (const move of solution) {
    const [thing] = move.words;
    if (asked.outcome) return;
    try {
      if (move.name === 'drag' && typeof thing === 'string' && named(thing).length) {
        await player.until(() => mischief.canTake(thing));
        await mischief.fumble(thing);
      }
      if (isTouch(move)) tell(inWords(move));
      await (move.name === 'until' ? player.hearOut() : make(player, move));
    } catch {
      // The slip may have been the deed. What is left undone shows when the level is to be ended.
    }
  }
}

/** Finds what is taken for granted, and what covers a thing that is left for last. */
async function backwards({ solution, tell }: Run) {
  for (const move of solution.toReversed()) if (await attempt(move)) tell(inWords(move));
}

async function atRandom({ solution, mischief, dice, watch, tell }: Run) {
  const touches = solution.filter(isTouch);
  const eagerness = mischief.pick([0.1, 0.3, 0.6]);
  let next = 0;
  for (let deeds = 5 + dice(20 + 2 * Math.min(touches.length, 25)); deeds > 0 && !asked.outcome; deeds--) {
    if (dice() < eagerness) {
      // In order gets deep into the level; out of order needs no luck with the zones.
      const move = dice() < 0.6 ? touches[next++ % touches.length] : mischief.pick(touches);
      for (let times = dice() < 0.2 ? 2 : 1; times > 0; times--) if (await attempt(move)) tell(inWords(move));
    } else await mischief.any(({ name }) => watch.held.has(name));
    await idle(mischief.pick([0, 0, 0, 0.05, 0.15, dice(1), dice(4)]));
  }
}

/** A view that is zoomed or panned away is no dead end, and the solution's places count from the first one. */
async function withViewBack(level: LevelBase, play: () => Promise<void>) {
  const { position, scale } = level.bg;
  await play();
  const { pans, zooms } = viewOf(level);
  if (zooms) level.bg.scale = scale;
  if (pans) level.bg.setPosition(position);
}

/** Who has made no real mistake must still be able to win. */
async function deadEndOf(level: LevelBase, { solution, used, dice, meant }: Run, mustWin: boolean): Promise<string[]> {
  const recovery = new Recovery(level, solution, used, dice);
  const isFine = () => !!asked.outcome || !!meant.deadEnd?.(newPlayer());
  await recovery.bySolution();
  if (isFine()) return [];
  const obstacle = recovery.obstacle();
  await recovery.byAnyMeans();
  if (mustWin && asked.outcome === 'lost')
    return [`After a drop that hit nothing the level can only be lost (${obstacle}). Give the thing back. ${unlessMeant('deadEnd')}`];
  if (isFine()) return [];
  const advice = barrier(level) ? 'Free the input on every way out.' : 'Give back what a wrong or early move takes away.';
  return [`A dead end, neither won nor lost (${recovery.obstacle()}). ${advice} ${unlessMeant('deadEnd')}`];
}
