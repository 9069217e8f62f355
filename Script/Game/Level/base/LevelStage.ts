import { SysDefine } from 'Script/Core/Data/SysDefine';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { BaseLevel } from 'Script/Core/UI/Base/BaseLevel';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { BelowNotch } from 'Script/Core/UI/BelowNotch';
import { type NodeMap, NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { Edges, InputBlocker, log, type Node, type Point, Sprite } from 'engine';
import { GameConfig } from '../../Config/GameConfig';
import { Constant } from '../../Data/Constant';

/** Below the popups (51) and the touch effects (60), which must stay within reach. */
const maskZIndex = 50;

/** A level's nodes by name, and the pictures they show. */
export abstract class LevelStage extends BaseLevel {
  mainLayer!: Node;
  /** Everything below the main layer. Whole numbers come first, then the order in the scene; of two alike the last stays. */
  mainLayerNodeMap: NodeMap = Object.create(null);
  bg!: Node;
  /** Keeps every finger off while it is shown. */
  mask: Node | null = null;
  black: Node | null = null;
  _subtitle: Node | null = null;
  _bgInitPos: Point = { x: 0, y: 0 };
  _bgScale = 1;
  _levelId = this.className.split('_')[1];
  imageUrlPrefix = '';
  imageList: string[] = [];
  onReadyCallbackList: (() => void)[] = [];
  _remoteResList: string[] = [];
  _remoteRepeatResList: string[] = [];

  // ---------------------------------------------------------------- nodes

  override findNode(named: Named): Node | null {
    return typeof named === 'string' ? (this.mainLayerNodeMap[named] ?? NodeUtils.seekC(this.node, named)) : named;
  }

  /** The node of that name, which the scene must have. */
  nodeOf(named: Named): Node {
    const node = this.findNode(named);
    if (!node) throw new Error(`${this.className} has no node "${named}"`);
    return node;
  }

  _initNode() {
    const mainLayer = NodeUtils.seekC(this.node, Constant.LEVEL_MAIN_LAYER);
    if (!mainLayer) throw new Error(`${this.className} has no "${Constant.LEVEL_MAIN_LAYER}"`);
    this.mainLayer = mainLayer;
    mainLayer.swallowTouches = false;
    NodeUtils.searchChildrenAndSaveInMap(mainLayer, this.mainLayerNodeMap);
    const bg = this.mainLayerNodeMap['#bg'] ?? mainLayer.find('mask/bg');
    if (!bg) throw new Error(`${this.className} has no "#bg"`);
    this.bg = bg;
    this._bgInitPos = bg.position;
    this._bgScale = bg.scale;
    this.black = this.node.child('black');
    this._subtitle = this.mainLayerNodeMap[Constant.LEVEL_SUBTITLE] ?? null;
    this.initMask();
    this.clearNotch(mainLayer);
    this.collectPictures();
  }

  /** What hangs from the top edge keeps to the top bar, also inside a layer that reaches up to that edge. */
  private clearNotch(layer: Node) {
    for (const node of layer.children) {
      const edges = node.getComponent(Edges);
      if (edges?.top) BelowNotch.keep(node);
      else if (edges?.top === 0) this.clearNotch(node);
    }
  }

  private initMask() {
    this.mask = this.node.child('mask');
    if (!this.mask) return;
    if (!this.mask.getComponent(InputBlocker)) this.mask.addComponent(InputBlocker);
    this.mask.zIndex = maskZIndex;
  }

  showMask() {
    if (this.mask) this.mask.active = true;
  }

  hideMask() {
    if (this.mask) this.mask.active = false;
  }

  /** The background as it was when the level loaded. */
  resetBg() {
    this.bg.setPosition(this._bgInitPos);
    this.bg.scale = this._bgScale;
  }

  // ---------------------------------------------------------------- pictures

  /** Nodes named "#…" show the level picture of that name, "$…" one picture on many nodes. */
  private collectPictures() {
    for (const [name, node] of Object.entries(this.mainLayerNodeMap)) {
      const picture = name.slice(1);
      if (name.startsWith(SysDefine.SYS_REMOTE_RES_NODE_PREFIX)) this._remoteResList.push(picture);
      else if (!name.startsWith(SysDefine.SYS_REMOTE_RES_REPEAT_NODE_PREFIX)) continue;
      else if (!this._remoteRepeatResList.includes(picture)) this._remoteRepeatResList.push(picture);
      if (!node.getComponent(Sprite)) node.addComponent(Sprite);
    }
  }

  private urlOf(picture: string) {
    return `${this.imageUrlPrefix}${picture}.png`;
  }

  _initLevelRes() {
    this.imageUrlPrefix = `${GameConfig.resUrlBase}${this._levelId.slice(0, -2)}/${this._levelId}/`;
    for (const picture of this._remoteResList) {
      this.setNetWorkFrameTexture(this.urlOf(picture), (error) => {
        if (!error) return;
        log.error('_initLevelRes err: ', picture, error);
        this.giveUp(error);
      });
    }
    this.setAllSameNameImage(this._remoteRepeatResList, this.mainLayer);
    log.log('_initLevelRes', this._remoteResList, this._remoteRepeatResList);
    ImageManager.getInstance().fetchAhead(this.imageUrlPrefix + Constant.LEVEL_END_SUFFIX);
  }

  /** For a level that adds pictures of its own to `imageList`. */
  initCCEditorImage() {
    this.imageList = [];
  }

  showCCEditorImage() {
    this.autoSetChildrenNodeNameImage(this.mainLayer);
  }

  pushOnReadyFunc(callback: () => void) {
    this.onReadyCallbackList.push(callback);
  }

  handleOnReadyFunc() {
    for (const callback of this.onReadyCallbackList) callback();
  }

  autoSetChildrenNodeNameImage(parent: Node) {
    const known = new Set(this._remoteResList);
    parent.walk((node) => {
      const picture = node.name.slice(1);
      if (!known.has(picture) || !node.getComponent(Sprite)) return;
      this.pushOnReadyFunc(() => this.displayNetWorkSpriteImageWithUrl(this.urlOf(picture), node));
    });
  }

  setAllSameNameImage(pictures: readonly string[], root: Node) {
    root.walk((node) => {
      const picture = node.name.slice(1);
      if (node.name.startsWith(SysDefine.SYS_REMOTE_RES_REPEAT_NODE_PREFIX) && pictures.includes(picture))
        this.setNetWorkSpriteImage(this.urlOf(picture), node);
    });
  }

  displayImage(names: readonly string[]) {
    for (const name of names) {
      const node = this.mainLayerNodeMap[name];
      if (node) this.displayNetWorkSpriteImageWithUrl(this.urlOf(name), node);
      else log.error(`要设置网络图片的节点为空 ${name}`);
    }
  }

  displayImg(name: string, named: Named) {
    const node = this.findNode(named);
    if (node && name && this._remoteResList.includes(name)) this.displayNetWorkSpriteImageWithUrl(this.urlOf(name), node);
    else log.error('res-', name, ' 图片不存在，请检查是否需要');
  }

  addEditorImageConfig(name: string) {
    this.imageList.push(name);
  }

  addEditorImageConfigArr(names: readonly string[]) {
    this.imageList.push(...names);
  }

  autoAddResUtilsNameToImageList(exclude: readonly string[] = []) {
    for (const name of this._remoteResList) {
      if (exclude.includes(name)) continue;
      if (this.mainLayerNodeMap[name]) this.addEditorImageConfig(name);
      else log.warn(`LevelBase autoAddResUtilsNameToImageList 找不到key对应的节点 = ${name}`);
    }
  }
}
