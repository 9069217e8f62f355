import { assets, engine, type Loaded, log, Node, registeredName, Sprite, type SpriteFrame, stage } from 'engine';
import { EventManager } from '../../Event/EventManager';
import { SysEvent } from '../../Event/SysEvent';
import { ImageManager } from '../../Manager/ImageManager';
import { LevelAssetsReleaseManager } from '../../Manager/LevelAssetsReleaseManager';
import { EventComponent } from './EventComponent';

const interval = 0.05;
const firstLook = 0.15;

/** Waits until every picture of a level is there, then starts the level: `onReady` runs before anybody hears of it. */
export abstract class BaseResRequester extends EventComponent {
  /** Seconds without a sign from the network after which a level is given up. */
  static loadTimeOut: number;
  /** Names the level's assets, and holds its id. */
  className = registeredName(this);
  usefulSprites: Sprite[] = [];
  /** Addresses of pictures. */
  usefulFrames: string[] = [];
  usefulAnimations: Record<string, string[]> = {};

  // The hooks are called by name, so that a level may choose others.
  subStartFunction = 'onStart';
  onAllUsefulSpritesDownloadedStartImage = 'onDownloadedAllUsefulSprites';
  onAllUsefulFramesDownloadedStartTexture = 'onDownloadedAllUsefulFrames';
  onAllUsefulAnimationsDownloadedStartFrames = 'onDownloadedAllUsefulAnimations';
  onAllUsefulResDownloadedStartFunction = 'onReady';
  didAllUsefulSpritesDownloadStartImage = false;
  didAllUsefulFramesDownloadStartTexture = false;
  didAllUsefulAnimationsDownloadStartFrames = false;
  didAllUsefulResDownloadStartFunction = false;

  _isRequireLevelOnlineParam = true;
  _isLevelReady = false;
  _startTime = 0;
  /** Whatever the scene shows, now or later, is there: a picture that came late would be a hole. */
  private isPainted = false;
  private hasGivenUp = false;

  override start() {
    log.log(this.className, this.subStartFunction);
    this._startTime = engine.present;
    stage.whenPainted((error) => {
      this.isPainted = !error;
      if (error) this.giveUp(error);
    });
    this.callPropertyFunction(this.subStartFunction);
    this.startCheckAllUsefulSpritesImageDownloadingSchedule();
    this.startCheckAllUsefulFramesTextureDownloadingSchedule();
    this.startCheckAllUsefulAnimationsFrameDownloadingSchedule();
    this.startCheckAllUsefulResDownloadingSchedule();
  }

  /** The level did not get its pictures in time. */
  timeout(_error?: Error) {}

  /** However many pictures are missing, the level is left once. */
  protected giveUp(error?: Error) {
    if (this.hasGivenUp || !this.isValid) return;
    this.hasGivenUp = true;
    this.timeout(error);
  }

  isLevelReadyAtResRequire() {
    return this._isLevelReady;
  }

  callPropertyFunction(name: string): boolean {
    const member = name && (this as unknown as Record<string, unknown>)[name];
    if (typeof member === 'function') {
      member.call(this);
      return true;
    }
    if (name) log.log(`${this.className} 没有实现方法 ${name}`);
    return false;
  }

  // ---------------------------------------------------------------- waiting

  isAllUsefulSpritesHasImage() {
    return this.usefulSprites.every((sprite) => sprite.frame?.isLoaded);
  }

  isAllUsefulFramesHasTexture() {
    return this.usefulFrames.every(isLoaded);
  }

  isAllUsefulAnimationsHasFrame() {
    return Object.values(this.usefulAnimations).every((frames) => frames.every(isLoaded));
  }

  isAllUsefulResHasData() {
    return (
      this.isPainted &&
      this.didAllUsefulSpritesDownloadStartImage &&
      this.didAllUsefulFramesDownloadStartTexture &&
      this.didAllUsefulAnimationsDownloadStartFrames
    );
  }

  startCheckAllUsefulSpritesImageDownloadingSchedule() {
    this.waitFor(
      () => this.isAllUsefulSpritesHasImage(),
      this.onAllUsefulSpritesDownloadedStartImage,
      () => {
        this.didAllUsefulSpritesDownloadStartImage = true;
      },
    );
  }

  startCheckAllUsefulFramesTextureDownloadingSchedule() {
    this.waitFor(
      () => this.isAllUsefulFramesHasTexture(),
      this.onAllUsefulFramesDownloadedStartTexture,
      () => {
        this.didAllUsefulFramesDownloadStartTexture = true;
      },
    );
  }

  startCheckAllUsefulAnimationsFrameDownloadingSchedule() {
    this.waitFor(
      () => this.isAllUsefulAnimationsHasFrame(),
      this.onAllUsefulAnimationsDownloadedStartFrames,
      () => {
        this.didAllUsefulAnimationsDownloadStartFrames = true;
      },
    );
  }

  private waitFor(isThere: () => boolean, hook: string, done: () => void) {
    const look = () => {
      if (hook && !isThere()) return;
      this.unschedule(look);
      if (!hook) return;
      done();
      log.log(this.className, hook);
      this.callPropertyFunction(hook);
    };
    this.schedule(look, interval, undefined, firstLook);
  }

  startCheckAllUsefulResDownloadingSchedule() {
    const hook = this.onAllUsefulResDownloadedStartFunction;
    const look = () => {
      if (this.hasGivenUp) return this.unschedule(look);
      const isLate = engine.present - Math.max(this._startTime, assets.lastSign) >= BaseResRequester.loadTimeOut * 1000;
      if (hook && !isLate && !(this._isRequireLevelOnlineParam && this.isAllUsefulResHasData())) return;
      this.unschedule(look);
      if (!hook) return;
      if (isLate) {
        log.log('load time out >>>>>>>>>>>>>>>>');
        return this.giveUp();
      }
      this.didAllUsefulResDownloadStartFunction = true;
      log.log(this.className, hook);
      this.callPropertyFunction(hook);
      log.log(`BaseResRequester 关卡准备完成  ${this.className}`);
      EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_LEVEL_READY, this.className);
      this._isLevelReady = true;
    };
    this.schedule(look, interval, undefined, interval);
  }

  // ---------------------------------------------------------------- pictures

  /** Play waits for this picture. */
  setNetWorkFrameTexture(url: string, done?: Loaded<SpriteFrame>) {
    this._imageMgrSetNetTextureProxy(url, null, done);
    this.usefulFrames.push(url);
  }

  /** Shows the picture as soon as it is there; play waits for it. */
  setNetWorkSpriteImage(url: string, node: Node) {
    const sprite = this._getSprite(node);
    this._imageMgrSetNetTextureProxy(url, sprite);
    if (sprite) this.usefulSprites.push(sprite);
  }

  setNetWorkTexture2D(url: string, target: Sprite | Node | null, done?: Loaded<SpriteFrame>) {
    this._imageMgrSetNetTextureProxy(url, target, done);
  }

  displayNetWorkSpriteImageWithUrl(url: string, node: Node) {
    this.displayNetWorkSpriteImage(node, url);
  }

  /** For a picture that is known to be there. */
  displayNetWorkSpriteImage(node: Node, url: string) {
    ImageManager.getInstance().setNetWorkTexture2D(url, this._getSprite(node));
  }

  displayNetWorkFrame(node: Node, url: string) {
    const sprite = this._getSprite(node);
    if (sprite) sprite.frame = this._imageMgrNewNetWorkSpriteFrameProxy(url);
    else log.log(`${this.className} displayNetWorkFrame sprite == null`);
  }

  /** The node's own sprite, else the first below it, else a new one. */
  _getSprite(target: Sprite | Node | null): Sprite | null {
    if (!(target instanceof Node)) return target;
    return target.getComponent(Sprite) ?? target.getComponentInChildren(Sprite) ?? target.addComponent(Sprite);
  }

  _imageMgrSetNetTextureProxy(url: string, target: Sprite | Node | null, done?: Loaded<SpriteFrame>) {
    ImageManager.getInstance().setNetWorkTexture2D(url, target, (error, frame) => {
      if (!error) LevelAssetsReleaseManager.getInstance().pushAssetsProxy(this.className, frame);
      done?.(error, frame);
    });
  }

  _imageMgrNewNetWorkSpriteFrameProxy(url: string): SpriteFrame | null {
    const texture = ImageManager.getInstance().getNetWorkTexture2D(url);
    if (!texture) return null;
    LevelAssetsReleaseManager.getInstance().pushAssetsProxy(this.className, texture);
    return ImageManager.getInstance().newNetWorkSpriteFrame(url);
  }
}

const isLoaded = (url: string) => !!ImageManager.getInstance().getNetWorkTexture2D(url);
