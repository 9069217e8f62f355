/** Tests add this to a package, to see what a player sees. All that they do to the game, but for jumps, goes through the host. */
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { audio, Button, engine, Label, type Node, stage } from 'engine';
import { middleOf, named, pathOf } from 'engine/driver/spots';
import { pagePoint } from 'engine/stage/points';

const shown = (name: string) => named(name).find((node) => node.activeInHierarchy);

function sidesOf(node: Node) {
  const corners = node.corners().map(pagePoint);
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
  return { name: pathOf(node), left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}

const probe = {
  scene: () => stage.sceneName,
  time: () => engine.time,
  platformType: () => PlatformManager.getInstance().platformType,
  user: (field: keyof GameUser): unknown => GameUser.getInstance()[field],
  heard: () => audio.playing().map(({ name }) => name),
  isShown: (name: string) => !!shown(name),
  text: (name: string) => shown(name)?.getComponent(Label)?.text,
  /** In the window's points. */
  pointOf: (name: string) => pagePoint(middleOf(name)),
  buttons: () =>
    stage.root
      .getComponentsInChildren(Button)
      .filter(({ node }) => node.activeInHierarchy)
      .map(({ node }) => sidesOf(node)),

  switchOn: (name: 'isShowSearchBar' | 'isShowHostOffers') => void (GameConfig[name] = true),
  enter(level: number) {
    GameUser.getInstance().curLevelId = level;
    LevelManager.getInstance().loadSceneToLevel();
  },
  goTo(scene: keyof typeof SceneConfig) {
    const user = GameUser.getInstance();
    // The sign-in would cover the home.
    user.lastSignInDate = user.todayDate;
    SceneManager.getInstance().loadScene(SceneConfig[scene]);
  },
};

export type Probe = typeof probe;

Object.assign(globalThis, { probe });
