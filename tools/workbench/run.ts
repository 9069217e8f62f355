/**
 * Everything about one level, in plain words:
 * `npm run level -- 4096 [--lang en,vi] [--outline] [--size 750x1334] [--look]`
 * With --look it only takes the pictures.
 */
import { parseArgs } from 'node:util';
import { serveGame } from '../browser/server';
import { takePictures } from './pictures';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    lang: { type: 'string', default: 'zh-CN,en' },
    outline: { type: 'boolean', default: false },
    size: { type: 'string', default: '750x1334' },
    look: { type: 'boolean', default: false },
  },
});
const level = Number(positionals[0]);
if (!level) {
  console.log('Which level? For instance: npm run level -- 4096');
  process.exit(1);
}

const game = await serveGame();
const wrong: string[] = [];
try {
  if (!values.look) {
    const { examine } = (await game.server.ssrLoadModule('/tools/workbench/examine.ts')) as typeof import('./examine');
    wrong.push(...(await examine(level, (said) => console.log(said))));
  }
  const [width, height] = values.size.split('x').map(Number);
  const languages = values.lang.split(',');
  const wanted = { level, languages, outlined: values.outline, size: [width, height] as const, folder: 'out/levels' };
  const { files, faults } = await takePictures(game.address, wanted);
  wrong.push(...faults);
  console.log(`Pictures:\n  ${files.join('\n  ')}`);
} catch (error) {
  wrong.push((error as Error).message.split('\n    at ')[0]);
} finally {
  await game.close();
}
console.log(wrong.length ? `\nLevel ${level} needs you:\n- ${wrong.join('\n- ')}` : `\nLevel ${level} is fine.`);
process.exit(wrong.length ? 1 : 0);
