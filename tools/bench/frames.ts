/** The script time of real levels in the built game, each at the busiest moment of its solution. */
import { availableParallelism } from 'node:os';
import { readBundles } from '../scenes/folders';
import { type Seat, withGame } from './built';
import type { Figure } from './figure';
import type { Timed } from './inside';

interface Level {
  scene: string;
  id: number;
}

/** Seconds. */
const moment = 1;
/** All levels are played at a third of the frames, and these seem the busiest. Some only had to wait for the compiler: they are played again. */
const seeming = 24;
/** So many are then timed with care. */
const suspects = 6;
const runs = 3;

/** Voices are made beside the script, and would only take the processor from it. */
const scriptAlone = 'delete window.AudioContext;';

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];
const lowerQuartile = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 2];

/** The frames of the moment that takes longest. */
function busiest(frames: Timed[], typical: (times: number[]) => number) {
  let most = { own: 0, frames };
  for (let from = 0, to = 0; from < frames.length; from++) {
    while (to < frames.length && frames[to].second < frames[from].second + moment) to++;
    if (to === frames.length) break;
    const own = typical(frames.slice(from, to).map(({ own }) => own));
    if (own > most.own) most = { own, frames: frames.slice(from, to) };
  }
  return most;
}

async function busiestFirst(levels: Level[], open: () => Promise<Seat>): Promise<Level[]> {
  const seats = await Promise.all(Array.from({ length: availableParallelism() }, open));
  const times = new Map<Level, number>();
  async function playSome(waiting: Level[], { ask }: Seat) {
    for (let level = waiting.shift(); level; level = waiting.shift()) {
      // In a single run even the median would find the moments at which the machine did something else.
      const { own } = busiest(await ask('timeLevel', level.scene, level.id, 3, false), lowerQuartile);
      times.set(level, Math.min(own, times.get(level) ?? own));
    }
  }
  async function play(waiting: Level[]) {
    await Promise.all(seats.map((seat) => playSome(waiting, seat)));
    return [...levels].sort((one, other) => times.get(other)! - times.get(one)!);
  }
  const ranked = await play([...levels]);
  const again = await play(ranked.slice(0, seeming));
  await Promise.all(seats.map(({ page }) => page.close()));
  return again;
}

/** Each frame counts with the best of its runs: what else the machine does, it does not do at the same frame every time. */
async function race({ ask }: Seat, { scene, id }: Level) {
  const all: Timed[][] = [];
  for (let run = 0; run < runs; run++) all.push(await ask('timeLevel', scene, id, 1, true));
  const best = (i: number, whose: 'own' | 'byHand') => Math.min(...all.map((run) => run[i]?.[whose] ?? Number.POSITIVE_INFINITY));
  const whole = all[0].map(({ second }, i) => ({ second, own: best(i, 'own'), byHand: best(i, 'byHand') }));
  // The scene by hand never writes a new text or opens a popup, so the single frames that do are told apart.
  const { own, frames } = busiest(whole, median);
  const longest = Math.max(...whole.map(({ own }) => own));
  return { id, own, longest, second: frames[0].second, ratio: own / median(frames.map(({ byHand }) => byHand)) };
}

export default async (): Promise<Figure[]> =>
  withGame([], async (open) => {
    const scenes = readBundles('.').flatMap(({ scenes }) => scenes);
    const levels = scenes.flatMap(({ name, level }) => (level ? { scene: name, id: level } : []));
    const ranked = await busiestFirst(levels, () => open(scriptAlone));
    const seat = await open(scriptAlone);
    const raced = [];
    for (const level of ranked.slice(0, suspects)) raced.push(await race(seat, level));
    return raced
      .sort((one, other) => other.ratio - one.ratio)
      .slice(0, 3)
      .map(({ id, own, longest, second, ratio }) => ({
        name: `script time of a frame in ${id} (${own.toFixed(2)} ms after ${Math.round(second)} s, longest ${longest.toFixed(1)} ms), against PixiJS by hand`,
        value: ratio,
        unit: '×',
        limit: 2,
      }));
  });
