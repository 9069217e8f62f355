/** A level on a bare stage, for tests: pictures have their sizes, lines their lengths. */
import { i18n, PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { connect } from 'Script/Game/connect';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { assets, engine, log, SceneAsset, stage } from 'engine';
import { createPlayer, type Player } from 'engine/driver/player';
import type { ComponentData, NodeData, PictureData } from 'jsx';
import { measure } from '../pictures/measure';
import { compile } from '../scenes/compile';

/**
 * Component names may be given as bare strings here, which `NodeData` is not asked to accept,
 * hence the `Omit`. `thing` turns 'ToolSpeak' into `{ type: 'ToolSpeak' }` and passes whole
 * component records through as they are.
 */
type More = Partial<Omit<NodeData, 'components'>> & { components?: (string | ComponentData)[] };

/** A node of 100 × 100 at a place from its parent's middle. */
export const thing = (name: string, x = 0, y = 0, { components = [], ...more }: More = {}): NodeData => ({
  name,
  x,
  y,
  width: 100,
  height: 100,
  components: components.map((part) => (typeof part === 'string' ? { type: part } : part)),
  ...more,
});

/**
 * `ToolDrag` comes first in the list and the caller's components follow it. Everything else goes
 * on to `thing`, so a given `width` or `children` still overrides the defaults there.
 */
export const item = (name: string, x = 0, y = 0, { components = [], ...more }: More = {}) =>
  thing(name, x, y, { components: ['ToolDrag', ...components], ...more });

/**
 * The frame starts inactive, with its label one level further down, the same label name that the
 * subtitle in `rehearse` uses.
 */
export const speaker = (name: string): NodeData =>
  thing(name, 0, 0, { components: ['ToolSpeak'], children: [thing('sayFrame', 0, 0, { active: false, children: [text('text')] })] });

export const text = (name: string, words = ''): NodeData => thing(name, 0, 0, { components: [{ type: 'Label', text: words }] });

interface Rehearsal<Level> {
  level: Level;
  player: Player;
  /** Popups that the level has asked for. */
  popups: string[];
}

connect();

/**
 * The number recurs in `GameData.levels`, in `curLevelId` and in the `LevelRes/12/1234/` paths
 * below, so all of them have to change together.
 */
const level = 'level1234';
const whole = { width: 750, height: 1334 };

/**
 * Starts the level with these nodes on its background. Lines are phrases of the level, with their seconds: `{ sound1: 2 }`
 * is said as "sound1!".
 */
export async function rehearse<Level extends LevelBase>(
  type: string,
  nodes: NodeData[],
  { lines = {}, front = [], background = {} }: { lines?: Record<string, number>; front?: NodeData[]; background?: NodeData } = {},
): Promise<Rehearsal<Level>> {
  // Engine, languages, level data and popup manager are shared by all rehearsals in a process.
  // Each call therefore resets or overwrites them before it builds its scene, and two rehearsals
  // must not overlap.
  engine.reset();
  log.print = undefined;
  log.lines.length = 0;
  const player = createPlayer();
  // With `{ sound1: 2 }` this gives `{ level1234: { sound1: 'sound1!' } }`, and `clips` below gets
  // `{ 'sound1!': { seconds: 2 } }`. The clip is keyed by the spoken text, not by the phrase's
  // key, so both places must add the same "!".
  const phrases = { [level]: Object.fromEntries(Object.keys(lines).map((line) => [line, `${line}!`])) };
  i18n.languages.zh_cn = phrases;
  const polyglot = PolyglotManager.getInstance();
  polyglot.loadChinese();
  polyglot.init('zh_cn');
  polyglot.extend('zh_cn', phrases);

  GameData.levels = [{ id: 1234, name: '', bundle: 'LevelRaver12', target: '', winText: '', type: [0], tipsTextList: ['', '', ''] }];
  GameUser.getInstance().curLevelId = 1234;
  LevelManager.getInstance().initLevelData();

  const popups: string[] = [];
  // Popups asked for through this method are noted by name instead of being shown, except
  // `ClickPopup`. The array is handed out as it is, so names that arrive after `rehearse` has
  // returned still show up in it.
  PopupManager.getInstance().showAtOnce = async ({ info }) => {
    if (info.name !== 'ClickPopup') popups.push(info.name);
    return undefined as never;
  };

  // `background` may override the size, since it is spread after `whole`, but its own children
  // would be replaced by `nodes`.
  const bg = { name: 'bg', ...whole, ...background, children: nodes };
  const subtitle = thing('subtitle', 0, 500, { active: false, components: ['ToolSpeak'], children: [text('text')] });
  const mainLayer = { name: 'mainLayer', ...whole, children: [{ name: 'mask', ...whole, children: [bg] }, subtitle, ...front] };
  // The level's component sits on the canvas node under the name `type`, and the return statement
  // looks it up there by the same name.
  const components = [{ type: 'Canvas' }, { type }, { type: 'AudioComponent', audiosClip: { $clip: '*' } }];
  const clips = Object.fromEntries(Object.entries(lines).map(([line, seconds]) => [`${line}!`, { seconds }]));
  const canvas = { name: 'Canvas', ...whole, components, children: [mainLayer, thing('black', 0, 0, { active: false })] };
  const scene = await compile(canvas, {}, measure);
  // Stands in for pictures that `compile` reports as missing: 100 × 100, anchored in the middle.
  // Those it did find are spread over the same card, so they keep their own values and borrow only
  // what they lack.
  const card = { region: [0, 0, 9, 9] as [number, number, number, number], width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 };
  const pictures: Record<string, PictureData> = {};
  for (const name of scene.missing) pictures[name] = card;
  for (const [name, drawn] of Object.entries(scene.pictures)) pictures[name] = { ...card, ...drawn };
  // Levels ask for some of them by path.
  const byPath = Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`LevelRes/12/1234/${name}`, picture]));
  const bar = { name: 'LevelTopBarDefault', nodes: [{ name: 'LevelTopBarDefault' }], pictures: {}, rigs: {}, clips: {} };
  assets.useBundles({
    res: async () => ({ scenes: {}, prefabs: {}, clips: {}, pictures: byPath }),
    LevelTopBar: async () => ({ scenes: {}, prefabs: { 'Prefab/LevelTopBarDefault': async () => bar }, clips: {}, pictures: {} }),
  });
  stage.runScene(new SceneAsset({ name: type, nodes: scene.nodes, pictures, rigs: scene.rigs, clips }));
  await player.wait(0.5);
  return { level: stage.canvas?.node.getComponent(type) as unknown as Level, player, popups };
}
