/** Plays a level as its `solution.ts` tells it. */
import { log } from 'engine';
import type { Player } from 'engine/driver/player';
import { asked, enter, type Outcome, openGame } from './game';

type Moves = (player: Player) => Promise<void>;
interface Solution {
  default: Moves;
  lose?: Moves;
}

const solutions = import.meta.glob<Solution>('/bundles/*/*/solution.ts');

export async function solutionOf(id: number): Promise<Solution | undefined> {
  const file = Object.keys(solutions).find((file) => file.endsWith(`_${id}/solution.ts`));
  return file ? solutions[file]() : undefined;
}

/** Told before each move; a promise holds the hand. */
export type OnMove = (move: string, number: number) => void | Promise<void>;

const lastLines = 40;

export interface Played {
  outcome: Outcome;
  moves: number;
  /** What went wrong, in the order in which it did. */
  faults: string[];
}

export async function play(id: number, ending: 'default' | 'lose', onMove: OnMove = () => {}): Promise<Played> {
  const solution = await solutionOf(id);
  const moves = solution?.[ending];
  if (!moves) throw new Error(`The level ${id} has no ${ending === 'lose' ? '"lose" in its solution.ts' : 'solution.ts'}.`);
  const game = await openGame();
  const faults = listen();
  await enter(id);
  let last = 'the beginning';
  let count = 0;
  const told = recorded(game, async (move) => {
    if (asked.outcome) throw new Error(`The level was ${asked.outcome} before this.`);
    last = move;
    await onMove(move, ++count);
  });
  try {
    await moves(told);
    for (let waited = 0; waited < lastLines && !asked.outcome; waited++) await game.wait(1);
  } catch (error) {
    faults.found.push(`${last}: ${(error as Error).message}`);
  }
  faults.stop();
  if (!asked.outcome && !faults.found.length) faults.found.push('All moves are made, and the level does not end.');
  return { outcome: asked.outcome, moves: count, faults: faults.found };
}

/** What happened, and where in the level: the way through the engine helps nobody. */
export function inShort(error: string): string {
  const [message, ...way] = error.split('\n    at ');
  const place = way.find((step) => /bundles\/Level|Script\/Game\/Level/.test(step));
  return place ? `${message.trim()} (${place.replace(/^(.*\()?.*(bundles|Script)\//, '$2/').replace(')', '')})` : message.trim();
}

/** Every error in the log is a fault: a missing clip, a lost node, an exception in a callback. */
export function listen() {
  const found: string[] = [];
  const { print } = log;
  log.print = (line) => {
    const fault = inShort(line.text);
    if (line.level === 'error' && !found.includes(fault)) found.push(fault);
  };
  return {
    found,
    stop: () => {
      log.print = print;
    },
  };
}

const looks = ['node', 'text', 'sounds'];

/** The same hands, which tell of each move first. Solutions take them apart, so each stands by itself. */
function recorded(player: Player, before: (move: string) => Promise<void>): Player {
  const hands = player as unknown as Record<string, (...words: unknown[]) => unknown>;
  const names = ['tap', 'doubleTap', 'hold', 'drag', 'rub', 'slide', 'pinch', 'wheel', 'wait', ...looks];
  const told = names.map((name) => [
    name,
    (...words: unknown[]) => {
      if (looks.includes(name)) return hands[name].call(player, ...words);
      return before(`${name}(${words.map(inWords).join(', ')})`).then(() => hands[name].call(player, ...words));
    },
  ]);
  return Object.fromEntries(told) as Player;
}

const inWords = (word: unknown) => (typeof word === 'object' && word && 'name' in word ? String(word.name) : JSON.stringify(word));
