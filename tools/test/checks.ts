/** Runs tools, and counts what they find. */
import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';

export interface Count {
  passed: number;
  failed: number;
}

/** Shows what a script says once it has finished, so that several do not talk over each other. */
function run(words: string[]): Promise<boolean> {
  return new Promise((done) => {
    const child = spawn(process.execPath, words, {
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

/** A script that counts as one. */
export async function check(name: string, ...words: string[]): Promise<Count> {
  const began = Date.now();
  const good = await run(words);
  console.log(`${good ? '✓' : '✗'} ${name} (${Math.round((Date.now() - began) / 1000)} s)\n`);
  return { passed: +good, failed: +!good };
}

/** A run of Vitest, whose report is left in `.cache/` under the name. */
export async function tests(name: string, ...words: string[]): Promise<Count> {
  const report = `.cache/${name}.json`;
  rmSync(report, { force: true });
  const reporting = ['--silent=passed-only', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
  const good = await run(['node_modules/vitest/vitest.mjs', 'run', ...words, ...reporting]);
  const { numPassedTests: passed, numFailedTests } = read(report);
  // A file that can't even be read has no tests that fail.
  return { passed, failed: Math.max(numFailedTests, +!good) };
}

function read(file: string): { numPassedTests: number; numFailedTests: number } {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 1 };
  }
}

/** The last line, and an exit code that agrees with it. */
export function conclude(counts: Count[]) {
  const sum = (key: keyof Count) => counts.reduce((all, count) => all + count[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') ? 1 : 0;
}
