/** A level in a real browser, played by its solution. Nothing is drawn but the moments of which a picture is wanted. */
import bundles from 'virtual:bundles';
import { log } from 'engine';
import { openTheatre } from 'engine/web/start';
import { enter, openGame } from './game';
import { outline } from './outline';
import { solutionOf } from './solutions';
import { play } from './solve';

export interface Frame {
  /** "start", "7" after the seventh move, "end"; of the way that loses "L2" and "lost". */
  name: string;
  /** What was done last. */
  move?: string;
  /** A JPEG, in base 64. */
  picture: string;
}

export interface Wish {
  /** Names of frames; none stands for all. */
  only?: string[];
  /** Seconds from a move to its picture. */
  after: number;
  /** Names and touch areas over each picture. */
  outlined: boolean;
}

export interface Film {
  frames: Frame[];
  faults: string[];
  /** Addresses of the level's pictures that lists and popups show, by their files' names. */
  stills: Record<string, string>;
}

export interface Workbench {
  begin(level: number): Promise<void>;
  film(level: number, wish: Wish): Promise<Film>;
}

declare global {
  interface Window {
    workbench?: Workbench;
  }
}

// What only tells how things go would fill the memory that is measured here.
log.level = 'warn';
const canvas = document.querySelector('canvas') as HTMLCanvasElement;
await openTheatre(canvas);
const player = await openGame();

const print = Object.assign(document.createElement('canvas'), { width: canvas.width, height: canvas.height });
const pen = print.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;

/** Straight from the canvas: a screenshot would have the browser paint the whole page once more. */
function photograph(outlined: boolean): string {
  window.theatre?.draw();
  pen.drawImage(canvas, 0, 0);
  if (outlined) outline(pen);
  return print.toDataURL('image/jpeg', 0.92).split(',')[1];
}

async function begin(level: number) {
  await enter(level);
  await player.wait(0.5);
}

const ways = [
  { ending: 'default', mark: '', last: 'end', frames: /^(\d+|end)$/ },
  { ending: 'lose', mark: 'L', last: 'lost', frames: /^(L\d+|lost)$/ },
] as const;

async function filmWay(level: number, way: (typeof ways)[number], wish: Wish): Promise<Omit<Film, 'stills'>> {
  const frames: Frame[] = [];
  const isWanted = (name: string) => wish.only?.includes(name) ?? true;
  const { faults } = await play(level, way.ending, async (move, number) => {
    const name = `${way.mark}${number}`;
    if (!isWanted(name)) return;
    await player.wait(wish.after);
    frames.push({ name, move, picture: photograph(wish.outlined) });
  });
  const hasLingered = frames.length > 0 && wish.after > 0;
  await player.wait(0.1);
  // A solution that fails is seen where it stands.
  if (isWanted(way.last) || faults.length) frames.push({ name: way.last, picture: photograph(wish.outlined) });
  if (!faults.length || !hasLingered) return { frames, faults };
  // Some levels leave no time to look between two moves.
  const { faults: inAHurry } = await play(level, way.ending);
  return inAHurry.length ? { frames, faults } : filmWay(level, way, { ...wish, after: 0 });
}

async function film(level: number, wish: Wish): Promise<Film> {
  const { only } = wish;
  const film: Film = { frames: [], faults: [], stills: await stillsOf(level) };
  if (!only || only.includes('start')) {
    await begin(level);
    film.frames.push({ name: 'start', picture: photograph(wish.outlined) });
  }
  for (const way of ways) {
    if (only && !only.some((name) => way.frames.test(name))) continue;
    if (!(await solutionOf(level))?.[way.ending]) {
      if (way.ending === 'default') film.faults.push('It has no solution.ts.');
      continue;
    }
    const { frames, faults } = await filmWay(level, way, wish);
    film.frames.push(...frames);
    film.faults.push(...faults);
  }
  return film;
}

async function stillsOf(level: number) {
  const { pictures } = await bundles.res();
  const own = Object.entries(pictures).filter(([path]) => path.includes(`/${level}/`));
  return Object.fromEntries(own.flatMap(([path, { sheet }]) => (sheet ? [[path.slice(path.lastIndexOf('/') + 1), sheet]] : [])));
}

window.workbench = { begin, film };
