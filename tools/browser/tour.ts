/**
 * `npm run tour`: builds the web game and wins every level of it by real touches, each with a hint. One new player goes
 * through the list by the win popup's "next level" and repairs the home on the way; the others are entered by name.
 * `-- --lang en --size 768x1024`; `--from 3200` begins in the middle. Pictures are left in `out/tour/`.
 */

import { GameManager } from 'Script/Game/Manager/GameManager';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { build } from 'vite';
import { carrying } from '../build/settings';
import { door, serveBuilt, withDoor } from './door';
import { outsideLists, sceneOutsideLists } from './outside';
import { launching } from './setup';
import { Show } from './show';
import { Visitor } from './visitor';

const { values } = parseArgs({
  options: { size: { type: 'string', default: '375x667' }, lang: { type: 'string', default: 'zh-CN' }, from: { type: 'string' } },
});
const [width, height] = values.size.split('x').map(Number);
const outDir = '.cache/toured';

const plugins = [withDoor('tools/browser/inside.ts')];
await build({ ...carrying({}), logLevel: 'warn', plugins, build: { outDir, emptyOutDir: true } });
const server = await serveBuilt(outDir);
const browser = await chromium.launch(launching());
const count = { won: 0, faults: 0 };

async function newPlayer(level?: string) {
  const show = await Show.open(browser, { address: server.address, level, size: [width, height], language: values.lang });
  const visitor = new Visitor(show, door);
  await visitor.ask('watch');
  return visitor;
}

const photograph = ({ show }: Visitor, name: string) => show.screenshot(`out/tour/${values.lang}-${values.size}/${name}.png`);

/** Tells how it went; false if the player is stuck. */
async function attempt(visitor: Visitor, what: string | number, deed: () => Promise<void>) {
  const stuck = await deed().catch((error: Error) => error.message);
  const faults = [...new Set(visitor.show.errors.splice(0)), ...(stuck ? [stuck] : [])];
  if (stuck) await photograph(visitor, `${what}-stuck`);
  count.faults += faults.length;
  console.log(faults.length ? `✗ ${what}: ${faults.join('\n')}` : `✓ ${what}`);
  return !stuck;
}

async function play(visitor: Visitor, id: number, scene: string) {
  await visitor.arrives(scene);
  await visitor.show.advance(1);
  await photograph(visitor, `${id}-start`);
  await visitor.takeHint(() => photograph(visitor, `${id}-hint`));
  await visitor.win(id);
  await photograph(visitor, `${id}-won`);
  count.won++;
}

async function goHome(visitor: Visitor, stages: number) {
  await visitor.repairHome();
  await photograph(visitor, `home-${stages}`);
  const { completePlot } = await visitor.player();
  if (completePlot.length !== stages) throw new Error(`Of ${stages} stages ${completePlot.length} are built.`);
  await visitor.tap('bottom/btnStart');
  await visitor.arrives('ChapterScene');
}

async function throughTheList() {
  const visitor = await newPlayer();
  await visitor.openList();
  const all = await visitor.ask('list');
  const levels = all.slice(
    Math.max(
      0,
      all.findIndex(({ id }) => id === Number(values.from)),
    ),
  );
  const conditions = GameManager.getInstance().plotConfig.map(({ upgradeConditions }) => upgradeConditions);
  for (const [i, { id, bundle }] of levels.entries()) {
    const goesOn = await attempt(visitor, id, async () => {
      if ((await visitor.ask('scene')) === 'ChapterScene') await visitor.enter(id);
      else await visitor.tap('GameWinPopup/content/plotWinPanel/buttons/btnPlotNext');
      await play(visitor, id, `${bundle}_${id}`);
      if (!(await visitor.player()).completeLevel.includes(id)) throw new Error('The win is not saved.');
    });
    const stages = conditions.indexOf(i + 1) + 1;
    if (!goesOn || (stages && !(await attempt(visitor, `home, stage ${stages}`, () => goHome(visitor, stages))))) return;
  }
}

async function byName() {
  for (const id of outsideLists) {
    const scene = sceneOutsideLists(id)!;
    const visitor = await newPlayer(scene);
    await attempt(visitor, id, () => play(visitor, id, scene));
    await visitor.show.close();
  }
}

await Promise.all([throughTheList(), byName()]);
await Promise.all([browser.close(), server.close()]);
console.log(`${count.won} levels won, ${count.faults} faults`);
process.exit(count.faults ? 1 : 0);
