/** Plays a level as its `solution.ts` tells it. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { engine, log, type Node, seedRandom } from 'engine';
import { inFrame } from 'engine/clock/frame';
import { named } from 'engine/driver/spots';
import { asked, enter, newPlayer, type Outcome, openGame } from './game';
import { type Meant, unlessMeant } from './meant';
import type { Player } from './player';
import { counterOf, openCard, progressOf, shownIn } from './sight';
import { type Solution, solutionOf } from './solutions';

const touches = ['tap', 'doubleTap', 'hold', 'drag', 'rub', 'slide', 'pinch', 'wheel', 'choose', 'magnify'] as const;
const pauses = ['wait', 'hearOut', 'until'] as const;

/** A move that can be made again in another run: it speaks of nodes by name. */
export interface Move {
  name: (typeof touches | typeof pauses)[number];
  words: unknown[];
}

export const isTouch = ({ name }: Move) => (touches as readonly string[]).includes(name);
export const make = (player: Player, { name, words }: Move) => (player[name] as (...words: unknown[]) => Promise<void>)(...words);
export const inWords = ({ name, words }: Move) =>
  `${name}(${words.map((word) => JSON.stringify(word)?.replaceAll('"', "'") ?? '…').join(', ')})`;

/** Told after each move; a promise holds the hand. */
export type AfterMove = (move: string, number: number) => void | Promise<void>;

export interface Played {
  outcome: Outcome;
  moves: number;
  made: Move[];
  /** What went wrong, in the order in which it did. */
  faults: string[];
  /** What is wrong with the way in which a win came about. */
  flaws: string[];
}

/** Seconds that an ending may take. */
const longestEnding = 90;
/** What is thrown may take a moment to land. */
const moment = 1;

export async function play(id: number, ending: 'default' | 'lose', afterMove?: AfterMove, solution?: Solution): Promise<Played> {
  const { [ending]: moves, meant = {} } = solution ?? (await solutionOf(id)) ?? ({} as Partial<Solution>);
  if (!moves) throw new Error(`The level ${id} has no ${ending === 'lose' ? '"lose" in its solution.ts' : 'solution.ts'}.`);
  const game = await openGame();
  const errors = listen();
  seedRandom(1);
  const level = await enter(id);
  const record = new Recording(level, afterMove);
  try {
    await moves(record.player);
    record.checkUntouched();
    for (let waited = 0; waited < longestEnding && !asked.outcome; waited += 0.5) await game.wait(0.5);
  } catch (error) {
    const last = record.made.at(-1);
    errors.found.push(`${last ? `Move ${record.made.length}, ${inWords(last)}` : 'The beginning'}: ${(error as Error).message}`);
  }
  errors.stop();
  record.stop();
  const { outcome } = asked;
  const faults = errors.found;
  if (!faults.length) faults.push(...faultsOfEnd(ending, level));
  if (!outcome && record.inVain.length)
    faults.push(`${faults.pop()}\n    Nothing seemed to come of move ${record.inVain.slice(0, 4).join('; ')}.`);
  const flaws = outcome === 'won' && !faults.length ? flawsOfWin(record, meant) : [];
  return { outcome, moves: record.made.length, made: record.made, faults, flaws };
}

function faultsOfEnd(ending: 'default' | 'lose', level: LevelBase): string[] {
  if (asked.outcome === 'lost') return ending === 'lose' ? [] : ['The solution loses the level. It must win it.'];
  if (asked.outcome === 'won') return ending === 'lose' ? ['"lose" wins the level. It must lose it.'] : [];
  const counter = counterOf(level);
  const stand = counter ? ` The counter stands at ${counter.count}/${counter.total}.` : '';
  return [
    `All moves are made, and the level does not end.${stand} If it ignores moves during a line, put \`await hearOut()\` before them.`,
  ];
}

function flawsOfWin({ made, lastTouch, openUntil, unwonUntil }: Recording, meant: Meant): string[] {
  if (!made.some(isTouch)) return ['The solution touches nothing. It must win as a player does.'];
  const flaws: string[] = [];
  if (asked.popups.includes('AddStepPopup')) flaws.push('The solution runs out of steps. The level must be won with those that it gives.');
  if (asked.popups.includes('AddTimePopup'))
    flaws.push('The solution runs out of time. Give more, or see whether a drag waits in vain for its zone (`atOnce`).');
  if (!meant.clock && openUntil - lastTouch.time > moment)
    flaws.push(`Clock and hints go on during the ending: call \`this.decide(true)\` with the deed that wins. ${unlessMeant('clock')}`);
  else if (!meant.clock && !meant.win && unwonUntil - lastTouch.time > moment)
    flaws.push(
      `Whoever leaves during the ending has not won: call \`this.decide(true)\`, or let \`isWinning\` tell. ${unlessMeant('win')}`,
    );
  if (!meant.clock && lastTouch.cameTooLate)
    flaws.push(
      `Clock and hints stop before the solution's last touch: give the level \`goesOn = true\`, or drop that touch. ${unlessMeant('clock')}`,
    );
  return flaws;
}

/** A player whose moves are written down, and who notices when anything but a move changes the level. */
class Recording {
  readonly made: Move[] = [];
  /** Drags that seemed to do nothing. */
  readonly inVain: string[] = [];
  readonly player = newPlayer();
  /** When it ended, and whether all was decided before it. */
  lastTouch = { time: 0, cameTooLate: false };
  /** The last moment at which nothing was decided yet. */
  openUntil = 0;
  /** The last moment at which whoever left had not won. */
  unwonUntil = 0;
  readonly stop = inFrame('draw', () => {
    if (!this.level.isDecided) this.openUntil = engine.time;
    if (!this.level.isWon) this.unwonUntil = engine.time;
  });
  private state: string;

  constructor(
    private readonly level: LevelBase,
    private readonly afterMove?: AfterMove,
  ) {
    this.state = stateOf(level);
    const hands = { ...this.player };
    for (const name of [...touches, ...pauses]) this.player[name] = (...words: unknown[]) => this.make(hands, { name, words });
  }

  checkUntouched() {
    if (stateOf(this.level) !== this.state) throw new Error('After it the solution changes the level itself. It may only look and touch.');
  }

  private async make(hands: Player, move: Move) {
    const { level, made } = this;
    this.checkUntouched();
    const kept = { name: move.name, words: move.words.map(byName) };
    made.push(kept);
    if (isTouch(move) && asked.outcome) throw new Error(`The level was ${asked.outcome} before this.`);
    const cameTooLate = level.isDecided && !openCard(level);
    const before = progressOf(level);
    await make(hands, move);
    if (move.name === 'drag' && progressOf(level) === before) this.inVain.push(`${made.length}, ${inWords(kept)}`);
    if (isTouch(move)) this.lastTouch = { time: engine.time, cameTooLate };
    await this.afterMove?.(inWords(kept), made.length);
    this.state = stateOf(level);
  }
}

/** No time passes between two moves, so nothing of this can change there by itself. */
function stateOf(level: LevelBase): string {
  const fields = Object.values(level).map((value) => (Array.isArray(value) ? value.length : Object(value) === value ? '' : value));
  const nodes = level.isValid ? shownIn(level.mainLayer, () => true) : [];
  return [...fields, ...nodes.map(({ name, x, y }) => `${name} ${x} ${y}`)].join();
}

function byName(word: unknown): unknown {
  if (Array.isArray(word)) return word.map(byName);
  if (typeof word !== 'object' || !word || !('corners' in word)) return word;
  const { name, parent } = word as Node;
  return named(name).length > 1 && parent ? `${parent.name}/${name}` : name;
}

/** Before each place in the way to an error. */
const step = '\n    at ';

/** What happened, and where in the level: the way through the engine helps nobody. */
export function inShort(error: string): string {
  const [message, ...way] = error.split(step);
  const place = way.find((place) => /bundles\/Level|Script\/Game\/Level/.test(place));
  return place ? `${message.trim()} (${place.replace(/^(.*\()?.*(bundles|Script)\//, '$2/').replace(')', '')})` : message.trim();
}

/** Every error in the log is a fault: a missing clip, a lost node, an exception in a callback. */
export function listen() {
  const found: string[] = [];
  const { print } = log;
  log.print = ({ level, text }) => {
    if (level !== 'error') return;
    const fault = inShort(text.includes(step) ? text : [text, ...new Error().stack!.split(step).slice(1)].join(step));
    if (!found.includes(fault)) found.push(fault);
  };
  return {
    found,
    stop: () => {
      log.print = print;
    },
  };
}
