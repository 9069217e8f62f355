/** Everything about a level, in plain words. */
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { serveGame } from '../browser/server';
import { beginLevel } from './begin';
import { formatAndLint, runTests, sceneOf, testsIn, typeFaults } from './folder';

const usage = `npm run level -- 4096            everything: format, lint, types, tests, checks, weight, the sheet of all moves
npm run level -- 4096 --check    the checks alone, without a browser; --types and --weight are as cheap
npm run level -- 4096 --look     the sheet of all moves alone
npm run level -- 4096 --start    one frame in full size; also --end, --frame 7, --frame L2,lost
npm run level -- 4096 4098 …     a contact sheet of starts and ends
npm run level -- --new 7099      begins a level with the files that bundles/README.md shows
For pictures: --lang en   --size 750x1624   --outline   --after 2 (seconds from a move to its frame)`;

function readCommand() {
  const flag = { type: 'boolean', default: false } as const;
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      check: flag,
      types: flag,
      weight: flag,
      look: flag,
      start: flag,
      end: flag,
      new: flag,
      outline: flag,
      frame: { type: 'string' },
      lang: { type: 'string', default: 'zh-CN' },
      size: { type: 'string', default: '750x1334' },
      after: { type: 'string', default: '0.8' },
    },
  });
  // Levels may be separated by spaces or commas, and doubles are dropped: `4096,4098 4096` becomes
  // [4096, 4098]. A word that is no number turns into NaN, which the next line rejects.
  const levels = [...new Set(positionals.flatMap((word) => word.split(',')).map(Number))];
  if (!levels.length || !levels.every(Number.isInteger)) throw new Error('Which level?');
  const [width, height] = values.size.split('x').map(Number);
  if (!width || !height) throw new Error('A size is written like 750x1624.');
  // Written as a negation because NaN fails every comparison: `--after soon` ends up here, while a
  // test for `< 0` would let it pass.
  if (!(Number(values.after) >= 0)) throw new Error('--after takes seconds.');
  return { ...values, levels, size: [width, height] as const, after: Number(values.after) };
}

/**
 * Options that `parseArgs` does not know throw as well, so they too are answered with the usage.
 * As `process.exit` never returns, `command` counts as assigned from here on.
 */
let command: ReturnType<typeof readCommand>;
try {
  command = readCommand();
} catch (error) {
  console.log(`${(error as Error).message}\n\n${usage}`);
  process.exit(1);
}

const { levels } = command;
if (command.new) {
  console.log(
    `Begun:\n  ${levels.flatMap((level) => beginLevel(level)).join('\n  ')}\nNow add a line at the end of bundles/LevelsData/catalogue.ts.`,
  );
  process.exit();
}
/**
 * Flags that are not set leave `false` behind, which the filter removes: `--start --frame 7,lost`
 * gives ['start', '7', 'lost'].
 */
const frames = [command.start && 'start', ...(command.frame?.split(',') ?? []), command.end && 'end'].filter((name) => name !== false);
/**
 * `4096` alone is the full run, with pictures. `4096 4098` without flags only takes pictures, and
 * `--check` alone takes none. Flags add up, so `--check --look` does both.
 */
const isChosen = command.check || command.types || command.weight || command.look || frames.length > 0;
const isFull = !isChosen && levels.length === 1;
const looks = !isChosen || command.look || frames.length > 0;

/**
 * Sets, because the same fault may be found once per language and should be told once.
 */
const wrong = new Map(levels.map((level) => [level, new Set<string>()]));
const note = (level: number, faults: string[]) => {
  for (const fault of faults) wrong.get(level)!.add(fault);
};
/**
 * Cuts off a stack trace that has become part of the message, and wraps the rest as a list so that
 * it can stand in for the faults of a step.
 */
const inWords = (error: unknown) => [(error as Error).message.split('\n    at ')[0]];

/**
 * Starting `work` inside `then` catches what it throws at once as well as a later rejection.
 * Either becomes a fault of this level, and the following steps still run.
 */
async function step(level: number, name: string, work: () => string[] | Promise<string[]>) {
  const faults = await Promise.resolve().then(work).catch(inWords);
  console.log(`${faults.length ? '✗' : '✓'} ${name}`);
  note(level, faults);
}

/**
 * Holds the promise rather than the server, so the checks and the pictures share one that starts
 * on first need. Runs with only `--types` or `--weight` never start it.
 */
let served: ReturnType<typeof serveGame> | undefined;
const game = () => (served ??= serveGame());

/**
 * Faults that a step finds are noted and the level goes on to the pictures. What is thrown outside
 * a step, by `sceneOf`, `examine` or `weighLevel`, rejects instead, and the level is left out of
 * them.
 */
async function inspect(level: number) {
  const scene = sceneOf(level);
  const folder = dirname(scene.file);
  if (isFull || command.types) {
    await step(level, 'format and lint', () => formatAndLint(folder));
    await step(level, 'types', () => typeFaults(folder));
  }
  if (isFull || command.check) {
    // Loaded through the game's server, which transforms the module and its imports; the cast only
    // lends it the types.
    const { examine } = (await (await game()).server.ssrLoadModule('/tools/workbench/examine.ts')) as typeof import('./examine');
    note(level, await examine(level, (said) => console.log(said), { faces: true }));
  }
  if (isFull && testsIn(folder).length) await step(level, 'its own tests', () => runTests(testsIn(folder)));
  if (isFull || command.weight) {
    // Weighing happens before the step because the step's title already contains the result.
    const { overweight, weighLevel, weightInWords } = await import('./weight');
    const weight = await weighLevel(scene);
    await step(level, weightInWords(weight), () => overweight(weight));
  }
}

async function look(levels: number[]) {
  const { takePictures } = await import('./pictures');
  const { size, after, outline: outlined } = command;
  for (const language of command.lang.split(',')) {
    const wanted = { language, size, after, outlined, only: frames.length ? frames : undefined, folder: 'out/levels' };
    const { files, faults } = await takePictures((await game()).address, levels, wanted);
    for (const [level, found] of faults) note(level, found);
    if (files.length) console.log(`Pictures:\n  ${files.join('\n  ')}`);
  }
}

/** Those that can be read at all: a browser would only tell the same less clearly. */
const readable: number[] = [];
for (const level of levels) {
  if (levels.length > 1 && (command.check || command.types || command.weight)) console.log(`Level ${level}`);
  await inspect(level).then(
    () => readable.push(level),
    (error) => note(level, inWords(error)),
  );
}
if (looks && readable.length) {
  // A failure here concerns the whole batch and cannot be pinned on one level, so each of them
  // gets it.
  await look(readable).catch((error) => {
    for (const level of readable) note(level, inWords(error));
  });
}
// Trouble while closing is swallowed, so that the summary below is still printed and decides the
// exit code.
await served?.then((game) => game.close()).catch(() => {});

const faulty = [...wrong].filter(([, faults]) => faults.size);
for (const [level, faults] of faulty) console.log(`\nLevel ${level} needs you:\n- ${[...faults].join('\n- ')}`);
if (!faulty.length) console.log(isFull ? `\nLevel ${levels[0]} is fine.` : '\nNothing wrong so far.');
// Ends with 1 as soon as one level has a fault, so that a calling script can tell.
process.exit(faulty.length ? 1 : 0);
