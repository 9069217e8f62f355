/** Formatter, linter, types and tests. The last line counts them all. */
import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';

interface Count {
  passed: number;
  failed: number;
}

/** Runs a tool of ours and shows what it says once it has finished, so that the tools do not talk over each other. */
function run(tool: string, ...words: string[]): Promise<boolean> {
  return new Promise((done) => {
    const child = spawn(process.execPath, [join('node_modules', tool), ...words], {
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, FORCE_COLOR: undefined, NO_COLOR: '1' },
    });
    let said = '';
    for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', (text: string) => (said += text));
    child.on('close', (code) => {
      console.log(said.trim());
      done(code === 0);
    });
  });
}

async function check(name: string, tool: string, ...words: string[]): Promise<Count> {
  const good = await run(tool, ...words);
  console.log(`${good ? '✓' : '✗'} ${name}\n`);
  return { passed: +good, failed: +!good };
}

async function tests(project: 'game' | 'browser'): Promise<Count> {
  const report = `.cache/tests-${project}.json`;
  rmSync(report, { force: true });
  const good = await run(
    'vitest/vitest.mjs',
    'run',
    `--project=${project}`,
    '--silent=passed-only',
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${report}`,
  );
  const { numPassedTests: passed, numFailedTests } = read(report);
  // A file that can't even be read has no tests that fail.
  return { passed, failed: good ? 0 : Math.max(numFailedTests, 1) };
}

function read(file: string): { numPassedTests: number; numFailedTests: number } {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 1 };
  }
}

const counts = await Promise.all([
  check('format and lint', '@biomejs/biome/bin/biome', 'ci', '--colors=off'),
  check('types', 'typescript/bin/tsc', '--noEmit', '-p', '.'),
  tests('game'),
]);
// The pages show much that is drawn by now.
counts.push(await tests('browser'));
const sum = (key: keyof Count) => counts.reduce((all, count) => all + count[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') ? 1 : 0);
