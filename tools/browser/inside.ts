/** Runs in the page of the whole game, served or built: what a visitor can ask about it. */
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { engine, Label, type Node, PageView, type Point, stage } from 'engine';
import { inFrame } from 'engine/clock/frame';
import { middleOf } from 'engine/driver/spots';

export interface Listed {
  id: number;
  bundle: string;
  isTerror?: boolean;
}

const find = (path: string) => stage.canvas?.node.find(path);

export const scene = () => stage.sceneName;
export function isShown(path: string) {
  const node = find(path);
  return !!node?.activeInHierarchy && node.opacity > 0;
}
/** The level is won or lost. */
export const isOver = () => [GameStatus.WIN, GameStatus.LOSE].includes(GameData.gameStatus);

export function player() {
  const { completeLevel, completePlot, unlockLevel, unlockKey, signInNum, bgm, audio, curTypeLevelId, uuid } = GameUser.getInstance();
  return { completeLevel, completePlot, unlockLevel, unlockKey, signInNum, bgm, audio, curTypeLevelId, uuid };
}

/** The levels of the chapter list that is open. */
export function list(): Listed[] {
  const levels = stage.canvas!.node.components.flatMap((one) => (one as { _levelConfigs?: Listed[] })._levelConfigs ?? []);
  return levels.map(({ id, bundle, isTerror }) => ({ id, bundle, isTerror }));
}

export const pageOfList = () => find('pageView')!.getComponent(PageView)!.pageIndex;

export function cellOf(id: number): Point {
  const cells: (Node & { levelId?: number })[] = find('pageView/view/content')!.children.flatMap((page) => page.children);
  return middleOf(cells.find(({ levelId }) => levelId === id)!);
}

/** The buttons of the home's stages that can be built now. */
export const repairs = () =>
  find('plot/updateButtons')!
    .children.filter((button) => button.child('upgradable')!.activeInHierarchy)
    .map(({ name }) => name);

export const solve = async (id: number) => (await import('./solver')).solve(id);

/** A phrase's key, a gap in a phrase, or what code prints of nothing. */
const unfinished = /\b[A-Za-z]\w+\.[A-Za-z]\w+|%\{|undefined|\bNaN\b|\[object/;

/** From now on the stage is drawn now and then, as a page on a manual clock never is, and words not meant for players are errors. */
export function watch() {
  const told = new Set<string>();
  const read = (node: Node) => {
    const text = String(node.getComponent(Label)?.text ?? '');
    if (unfinished.test(text) && node.activeInHierarchy && !told.has(text)) {
      told.add(text);
      console.error(`"${node.name}" in ${stage.sceneName} shows "${text}"`);
    }
  };
  let [lastRead, lastDrawn] = [0, 0];
  inFrame('draw', () => {
    if (engine.time - lastRead < 0.2) return;
    lastRead = engine.time;
    stage.root.walk(read);
    if (engine.time - lastDrawn < 5) return;
    lastDrawn = engine.time;
    window.theatre!.draw();
  });
}
