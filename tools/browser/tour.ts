/**
 * `npm run tour`: builds the web game and wins every level of it by real touches, each with a hint. One new player goes
 * through the list by the win popup's "next level" and repairs the home on the way; the others are entered by name.
 * `-- 4096 1201` plays only these, `--from 3200` begins in the middle, `--webkit` plays in the engine of Apple's browsers;
 * `--lang en --size 768x1024`. Pictures are left in `out/tour/`.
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
import { hasWebKit, openInWebKit, packages } from './webkit';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '375x667' },
    lang: { type: 'string', default: 'zh-CN' },
    from: { type: 'string' },
    webkit: { type: 'boolean' },
  },
});
if (values.webkit && !hasWebKit()) throw new Error(`WebKit is missing. Debian has it: apt-get install ${packages}`);
const [width, height] = values.size.split('x').map(Number);
const outDir = '.cache/toured';

const plugins = [withDoor('tools/browser/inside.ts')];
await build({ ...carrying({}), logLevel: 'warn', plugins, build: { outDir, emptyOutDir: true } });
const server = await serveBuilt(outDir);
const browser = values.webkit ? undefined : await chromium.launch(launching());
const count = { won: 0, faults: 0 };

async function newPlayer(level?: string) {
  const opening = { address: server.address, level, size: [width, height], language: values.lang } as const;
  const visitor = new Visitor(await (browser ? Show.open(browser, opening) : openInWebKit(opening)), door);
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

/** The level that has just begun. */
async function play(visitor: Visitor, id: number) {
  await visitor.show.advance(1);
  await photograph(visitor, `${id}-start`);
  await visitor.takeHint(() => photograph(visitor, `${id}-hint`));
  await visitor.win(id);
  await photograph(visitor, `${id}-won`);
  if (!sceneOutsideLists(id) && !(await visitor.player()).completeLevel.includes(id)) throw new Error('The win is not saved.');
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
      await visitor.arrives(`${bundle}_${id}`);
      await play(visitor, id);
    });
    const stages = conditions.indexOf(i + 1) + 1;
    if (!goesOn || (stages && !(await attempt(visitor, `home, stage ${stages}`, () => goHome(visitor, stages))))) return;
  }
}

/** Each with a new player. */
async function oneByOne(ids: number[]) {
  for (const id of ids) {
    const scene = sceneOutsideLists(id);
    const visitor = await newPlayer(scene);
    await attempt(visitor, id, async () => {
      if (scene) await visitor.arrives(scene);
      else await visitor.openList().then(() => visitor.enter(id));
      await play(visitor, id);
    });
    await visitor.show.close();
  }
}

await (positionals.length ? oneByOne(positionals.map(Number)) : Promise.all([throughTheList(), oneByOne(outsideLists)]));
await Promise.all([browser?.close(), server.close()]);
console.log(`${count.won} levels won, ${count.faults} faults`);
process.exit(count.faults ? 1 : 0);
