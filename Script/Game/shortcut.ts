import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { BundleUtils } from 'Script/Core/Utils/BundleUtils';
import { InputBlocker, log, Node, stage } from 'engine';
import { BundleName } from './Config/BundleName';
import { GameData } from './Data/GameData';
import { GameUser } from './Data/GameUser';
import { ServerManager } from './Manager/ServerManager';

/** Opens any scene, a level's too, as if the game had begun long ago. */
export function openScene(name: string) {
  PlatformManager.getInstance().init();
  PolyglotManager.getInstance().loadChinese();
  PolyglotManager.getInstance().initByLabel();
  GameData.resetTodayDate();
  stage.keep(shield());
  const level = /_(\d+)$/.exec(name);
  if (level) GameUser.getInstance().curLevelId = Number(level[1]);
  const bundle = level ? name.slice(0, level.index) : name;
  BundleUtils.loadBundleListOneByOne([BundleName.LevelsData, BundleName.Res, bundle], (error) => {
    if (error) return log.error(`The scene "${name}" can't be opened`, error);
    ServerManager.getInstance().loadConfig(() => stage.loadScene(name));
  });
}

/** What keeps fingers off during loads, and holds the curtain. */
function shield(): Node {
  const node = new Node('ShieldingLayer');
  const main = new Node('main');
  main.active = false;
  main.setContentSize(3000, 3000);
  main.addComponent(InputBlocker);
  node.addChild(main);
  node.addComponent(ShieldingLayer);
  return node;
}
