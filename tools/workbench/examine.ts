/** All that can be found out about a level without a screen. */

import { BundleManager } from 'Script/Core/Manager/BundleManager';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { resolve } from 'node:path';
import { checkScene, log, stage } from 'engine';
import type { SceneData } from 'jsx';
import { faultsOfTexts, guessesOfVoice } from '../texts/check';
import { textsOf } from '../texts/sources';
import { checkCurtain } from './curtain';
import { watchFaces } from './faces';
import { enter, openGame } from './game';
import type { Meant } from './meant';
import { checkNames } from './names';
import { checkReach } from './reach';
import { checkRows } from './rows';
import { rules } from './rules';
import { rummage } from './rummage';
import { type Script, scriptsIn } from './script';
import { findSilence } from './silence';
import { type Solution, solutionOf } from './solutions';
import { inShort, isTouch, type Move, play } from './solve';
import { Watch } from './watch';

interface Options {
  /** How often the level is played in other ways than its solution's. */
  runs?: number;
  /** In place of the level's own. */
  solution?: Solution;
  /** Tells of bubbles that cover faces. All drawings have to be read for it. */
  faces?: boolean;
}

/** Tells what it does; answers with one entry for each fault. It plays the same way each time. */
export async function examine(
  id: number,
  say: (text: string) => void = () => {},
  { runs = 20, solution, faces = false }: Options = {},
): Promise<string[]> {
  log.print = undefined;
  // Without a beginning there is nothing to examine.
  const holes = await checkCurtain(id);
  solution ??= await solutionOf(id);
  const meant = solution?.meant ?? {};
  const { bundle } = LevelManager.getInstance().getLevelById(id)!;
  const scripts = scriptsIn(resolve(`bundles/${bundle}/${bundle}_${id}`));

  const faults: string[] = [];
  const step = async (name: string, work: () => string[] | Promise<string[]>) => {
    const found = await (async () => work())().catch((error: Error) => [inShort(error.stack ?? error.message)]);
    say(`${found.length ? '✗' : '✓'} ${name}`);
    faults.push(...found);
    return !found.length;
  };
  await step('the curtain waits for all that can be seen', () => holes);
  await step('names, places and pictures', () => checkStart(id, scripts, meant));
  await step('texts', () => faultsOfTexts(String(id)));
  for (const guess of guessesOfVoice(textsOf(String(id)))) say(`- ${guess}`);

  const watch = new Watch(meant);
  const used = new Set<unknown>();
  let winning: Move[] | undefined;
  const playTo = async (ending: 'default' | 'lose') => {
    const { made, faults, flaws, outcome } = await play(id, ending, undefined, solution);
    for (const word of made.flatMap(({ words }) => words.flat())) used.add(word);
    if (ending === 'default' && outcome === 'won' && !faults.length && made.some(isTouch)) winning = made;
    return [...faults, ...flaws, ...watch.takeFaults()];
  };
  const coveredFaces = faces ? await watchFaces(id) : () => [];
  await step('the solution wins', () => playTo('default'));
  for (const covered of coveredFaces()) say(`- ${covered}: see \`leans\`, \`hangs\` and \`widest\` of <Speaker>`);
  if (solution?.lose) await step('it can be lost', () => playTo('lose'));
  if (winning) {
    const known = { solution: winning, used, meant, watch };
    const mentions = (name: string) => scripts.flatMap(({ texts }) => texts).filter((text) => text === name).length;
    await step(`${runs} runs of clumsy and random play come to an end`, () => rummage(id, known, runs));
    await step('what is touched answers', () => findSilence(id, winning!, meant));
    await step('zones come within reach, and what is dragged is seen', () => watch.verdict(used, mentions));
  } else say('- random play waits for a solution that wins');
  watch.stop();
  await step('lines fit into two rows', () => checkRows(textsOf(String(id)), scripts, watch, meant));
  // Random play runs into what the solution has shown already, and that into what the script names in vain.
  const isTold = (fault: string, earlier: string) => fault.startsWith(earlier) || (isMissing(fault) && fault.includes(nameIn(earlier)));
  return faults.filter((fault, i) => !faults.slice(0, i).some((earlier) => isTold(fault, earlier)));
}

const isMissing = (fault: string) => fault.includes('未找到');
const nameIn = (fault: string) => /^\S+:\d+: "([^"]+)"/.exec(fault)?.[1] ?? fault;

/** What the scene lacks, and what lies where no finger gets to. */
async function checkStart(id: number, scripts: Script[], meant: Meant): Promise<string[]> {
  await openGame();
  let scene: SceneData | undefined;
  const unhear = stage.onLaunch((_name, data) => {
    scene = data;
  });
  const level = await enter(id);
  unhear();
  const base = Object.getPrototypeOf(Object.getPrototypeOf(level)) as Record<string, unknown>;
  const isBuiltIn = (method: string) => typeof base[method] === 'function';
  return [
    ...checkScene(scene!, rules),
    ...checkNames(scripts, scene!, isBuiltIn, meant),
    ...checkReach(level, isBuiltIn, meant),
    ...missingPictures(id, !!LevelManager.getInstance().getLevelById(id)?.isShowAnswerImg),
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
