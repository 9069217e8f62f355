/** Format, lint, types and own tests of one level's folder. What is wrong in other folders is not told. */
import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, relative, resolve } from 'node:path';
import { type Part, readBundles } from '../scenes/folders';

export function sceneOf(level: number): Part {
  const scene = readBundles('.')
    .flatMap(({ scenes }) => scenes)
    .find((scene) => scene.level === level);
  if (!scene) throw new Error(`No folder in bundles/ holds a scene.tsx for the level ${level}.`);
  return scene;
}

const filesIn = (folder: string, wanted: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => wanted.test(file))
    .map((file) => resolve(folder, file));

/** Answers with all that a tool has said, if it has failed. */
function complaintsOf(tool: string, ...words: string[]): Promise<string[]> {
  const env = { ...process.env, FORCE_COLOR: undefined, NO_COLOR: '1', NODE_ENV: undefined };
  return new Promise((done) =>
    execFile(process.execPath, [join('node_modules', tool), ...words], { env, maxBuffer: 1e8 }, (error, out, err) =>
      done(error ? [`${out}\n${err}`.trim() || error.message] : []),
    ),
  );
}

/** What can be put into shape without a doubt is put into shape. */
export const formatAndLint = (folder: string) => complaintsOf('@biomejs/biome/bin/biome', 'check', '--write', '--colors=off', folder);

export const testsIn = (folder: string) => filesIn(folder, /\.test\.tsx?$/);

export const runTests = (files: string[]) =>
  complaintsOf('vitest/vitest.mjs', 'run', '--project=game', '--maxWorkers=1', '--silent=passed-only', '--no-cache', ...files);

/** What the folder imports is read, but only its own files are checked: `tsc` would check them all. */
export function typeFaults(folder: string): string[] {
  // Imported, its nine megabytes would first be searched for their exports.
  const ts: typeof import('typescript') = createRequire(import.meta.url)('typescript');
  const { compilerOptions } = ts.readConfigFile('tsconfig.json', ts.sys.readFile).config;
  const { options } = ts.parseJsonConfigFileContent({ compilerOptions, files: [] }, ts.sys, resolve('.'));
  const own = filesIn(folder, /\.tsx?$/);
  const host = ts.createCompilerHost(options);
  host.jsDocParsingMode = ts.JSDocParsingMode.ParseForTypeErrors;
  const program = ts.createProgram([...own, resolve('tools/scenes/virtual.d.ts')], options, host);
  return own.flatMap((file) => {
    const source = program.getSourceFile(file)!;
    return [...program.getSyntacticDiagnostics(source), ...program.getSemanticDiagnostics(source)].map(({ start = 0, messageText }) => {
      const { line } = source.getLineAndCharacterOfPosition(start);
      return `${relative('.', file)}:${line + 1}: ${ts.flattenDiagnosticMessageText(messageText, '\n  ')}`;
    });
  });
}
