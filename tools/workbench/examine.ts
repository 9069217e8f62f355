/** All that can be found out about a level without a screen. */

import { BundleManager } from 'Script/Core/Manager/BundleManager';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { resolve } from 'node:path';
import { checkScene, log, stage } from 'engine';
import type { SceneData } from 'jsx';
import { faultsOfLevel } from '../texts/check';
import { schema, textsOf } from '../texts/sources';
import { allPhrases } from '../texts/tables';
import { enter, openGame } from './game';
import { checkNames } from './names';
import { checkReach } from './reach';
import { rules } from './rules';
import { rummage } from './rummage';
import { inShort, play, solutionOf } from './solve';

/** What the scene lacks, and what lies where no finger gets to. */
export async function check(id: number): Promise<string[]> {
  await openGame();
  let scene: SceneData | undefined;
  const unhear = stage.onLaunch((_name, data) => {
    scene = data;
  });
  const level = await enter(id);
  unhear();
  const record = LevelManager.getInstance().getLevelById(id)!;
  const folder = resolve(`bundles/${record.bundle}/${record.bundle}_${id}`);
  const base = Object.getPrototypeOf(Object.getPrototypeOf(level)) as Record<string, unknown>;
  const isBuiltIn = (method: string) => typeof base[method] === 'function';
  return [
    ...checkScene(scene!, rules),
    ...checkNames(folder, scene!, isBuiltIn),
    ...checkReach(level, isBuiltIn),
    ...missingPictures(id, !!record.isShowAnswerImg),
  ];
}

/** Pictures of the level that lists and popups show. */
function missingPictures(id: number, hasAnswer: boolean): string[] {
  const wanted = { cover: 'bigCover', end: 'end', ...(hasAnswer && { answer: 'answer' }) };
  const album = BundleManager.getInstance().getBundle('res');
  return Object.entries(wanted)
    .filter(([, file]) => !album?.has(`LevelRes/${Math.floor(id / 100)}/${id}/${file}`, 'frame'))
    .map(([name]) => `scene.tsx does not export "${name}".`);
}

/** Tells what it does; answers with one line for each fault. */
export async function examine(id: number, say: (text: string) => void, seconds = 600): Promise<string[]> {
  log.print = undefined;
  // Without a beginning there is nothing to examine.
  await enter(id);
  const faults: string[] = [];
  const step = async (name: string, work: () => Promise<string[]>) => {
    const found = await work().catch((error: Error) => [inShort(error.stack ?? error.message)]);
    say(`${found.length ? '✗' : '✓'} ${name}`);
    faults.push(...found);
  };
  await step('names, places and pictures', () => check(id));
  await step('texts', async () => faultsOfLevel(textsOf(String(id)), schema()[`level${id}`], allPhrases()));
  await step('the solution wins', async () => (await play(id, 'default')).faults);
  if ((await solutionOf(id))?.lose) {
    await step('it can be lost', async () => {
      const { outcome, faults } = await play(id, 'lose');
      return outcome === 'lost' ? faults : [...faults, '"lose" does not lose.'];
    });
  }
  await step(`${seconds / 60} minutes of random touches`, () => rummage(id, seconds));
  return faults;
}
