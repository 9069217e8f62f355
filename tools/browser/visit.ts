/**
 * Levels as a new player meets them, by real touches: from the hall through the chapter list, with a hint, to the win popup.
 * `npx tsx tools/browser/visit.ts 4096 4098 [--lang en] [--size 375x667]` leaves pictures in `out/visits/`.
 */
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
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
  await visitor.arrives('HallScene');
  await visitor.tap('pageScrollView/view/content/gameItem');
  await visitor.arrives('ChapterScene');
  await visitor.enter(id);
  // Some levels take no touch while they tell their beginning.
  await visitor.until('A hint', async () => {
    await visitor.tap('LevelTopBarDefault/bottom/btnTips');
    return (await visitor.isShown('StepByStepTipsPopup2')) || visitor.isShown('TipsPopup');
  });
  if (await visitor.isShown('TipsPopup/content/buttons/btnGetTips')) await visitor.tap('TipsPopup/content/buttons/btnGetTips');
  await show.advance(1);
  await photograph('hint');
  if (await visitor.isShown('StepByStepTipsPopup2')) await visitor.tap('StepByStepTipsPopup2/content/btnCancel');
  else await show.tap({ x: 375, y: 40 });
  await show.advance(1);
  await visitor.win(id);
  await photograph('won');
  if (!(await visitor.player()).completeLevel.includes(id)) throw new Error('The win is not saved.');
  if (show.errors.length) throw new Error(show.errors.join('\n'));
}

const [browser, game] = await Promise.all([chromium.launch(launching()), serveGame()]);
for (const id of positionals.map(Number)) {
  const show = await Show.open(browser, { address: game.address, size: [width, height], language: values.lang });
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
