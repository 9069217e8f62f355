/**
 * Levels as a new player meets them, by real touches: from the hall through the chapter list, or by name, with a hint, to the win popup.
 * `npx tsx tools/browser/visit.ts 4096 4098 [--lang en] [--size 375x667]` leaves pictures in `out/visits/`.
 */
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { sceneOutsideLists } from './outside';
import { serveGame } from './server';
import { launching } from './setup';
import { Show } from './show';
import { Visitor } from './visitor';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', default: '375x667' }, lang: { type: 'string', default: 'zh-CN' } },
});
const [width, height] = values.size.split('x').map(Number);

async function visit(show: Show, id: number) {
  const visitor = new Visitor(show);
  const photograph = (name: string) => show.screenshot(`out/visits/${id}-${name}.png`);
  const level = sceneOutsideLists(id);
  if (level) await visitor.arrives(level);
  else {
    await visitor.openList();
    await visitor.enter(id);
  }
  await visitor.ask('watch');
  await visitor.takeHint(() => photograph('hint'));
  await visitor.win(id);
  await photograph('won');
  if (!level && !(await visitor.player()).completeLevel.includes(id)) throw new Error('The win is not saved.');
  if (show.errors.length) throw new Error(show.errors.join('\n'));
}

const [browser, game] = await Promise.all([chromium.launch(launching()), serveGame()]);
for (const id of positionals.map(Number)) {
  const show = await Show.open(browser, {
    address: game.address,
    level: sceneOutsideLists(id),
    size: [width, height],
    language: values.lang,
  });
  try {
    await visit(show, id);
    console.log(`✓ ${id}`);
  } catch (error) {
    console.log(`✗ ${id}: ${(error as Error).message}`);
    process.exitCode = 1;
  }
  await show.close();
}
await Promise.all([browser.close(), game.close()]);
process.exit();
