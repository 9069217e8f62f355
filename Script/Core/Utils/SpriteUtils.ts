/*
 * Puts pictures on nodes, taken from another sprite, the network or a bundle. The loaders hand a
 * SpriteFrame to a callback, and the setters pass what they get to setSpriteFrame. A missing node,
 * frame or component is logged rather than thrown. Loaded textures have to be wrapped in a
 * SpriteFrame first, while setBundleSprite asks the bundle for a finished frame.
 */
import { type Loaded, log, type Node, Sprite, SpriteFrame } from 'engine';
import { BundleManager } from '../Manager/BundleManager';
import { LoaderUtils } from './LoaderUtils';

export class SpriteUtils {
  static setGrayMaterial(sprite: Sprite, gray: boolean) {
    sprite.gray = gray;
  }

  static setSpriteGray(node: Node, gray: boolean) {
    const sprite = node.getComponent(Sprite);
    if (sprite) SpriteUtils.setGrayMaterial(sprite, gray);
    else log.error('[SpriteUtils] com == null');
  }

  static setSpriteFrame(node: Node | null | undefined, frame: SpriteFrame | null | undefined) {
    if (!node) return log.error('[SpriteUtils] node == null');
    if (!frame) return log.error('[SpriteUtils] spriteFrame == null');
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.frame = frame;
    else log.error(`[SpriteUtils] ${node.name} has no sprite`);
  }

  static setSpriteFrameBySpriteNode(target: Node | null | undefined, source: Node | null | undefined) {
    if (!target) return log.error('SpriteUtils setSpriteFrameBySpriteNode node1 == null');
    if (!source) return log.error('SpriteUtils setSpriteFrameBySpriteNode node2 == null');
    const [to, from] = [target.getComponent(Sprite), source.getComponent(Sprite)];
    // The frame is passed on as it is, even when the source has none. If both sprites are missing,
    // the log names the target.
    if (to && from) to.frame = from.frame;
    else log.error('SpriteUtils 捕获错误:', `${(to ? source : target).name} has no sprite`);
  }

  static setSpriteFrameScaleInfo(node: Node | null | undefined, left: number, right: number, top: number, bottom: number) {
    if (!node) return log.error('SpriteUtils node == null');
    const sprite = node.getComponent(Sprite);
    if (!sprite) return log.error('SpriteUtils com == null');
    if (!sprite.frame) return log.error('SpriteUtils spriteFrame == null,需要先设置精灵帧才能设置九宫格信息');
    // The order changes here: left 1, right 2, top 3 and bottom 4 are stored as [1, 3, 2, 4]. The
    // insets belong to the frame, not to the sprite, so a frame must be set first.
    sprite.frame.insets = [left, top, right, bottom];
  }

  static loadNetSpriteFrame(url: string, done: Loaded<SpriteFrame>) {
    // Without a url done is not called, so a caller can't count on hearing back.
    if (!url) return log.error('SpriteUtils url == null');
    LoaderUtils.loadRemote(url, {}, (error, texture) => {
      // done gets either a frame or an error, not both; the loader's own error goes to the log
      // only.
      if (texture) return done(null, SpriteFrame.from(texture));
      log.error('SpriteUtils error = ', error);
      done(new Error(`加载远程资源失败:${url}`), null);
    });
  }

  static setNetSpriteFrame(node: Node | null | undefined, url: string, done?: Loaded<SpriteFrame>) {
    if (!node) return log.error('SpriteUtils node == null');
    SpriteUtils.loadNetSpriteFrame(url, (_error, frame) => {
      // A failed load leaves the node's picture as it was.
      if (!frame) return done?.(new Error('加载精灵帧失败'), null);
      SpriteUtils.setSpriteFrame(node, frame);
      done?.(null, frame);
    });
  }

  static loadInnerBundleSpriteFrame(bundleName: string, path: string, done: Loaded<SpriteFrame>) {
    if (!path) return log.error('SpriteUtils url == null');
    if (!bundleName) return log.error('SpriteUtils bundleName == null');
    // A texture is asked for here, so path must name one; setBundleSprite asks for a frame
    // instead.
    BundleManager.getInstance().loadBundleInnerResByBundleName(bundleName, path, 'texture', (error, texture) => {
      if (texture) return done(null, SpriteFrame.from(texture));
      log.error('SpriteUtils error = ', error);
      done(new Error(`加载远程 资源失败:${path}`), null);
    });
  }

  static setResourceSprite(node: Node, path: string, done?: (node: Node, frame: SpriteFrame) => void) {
    SpriteUtils.setBundleSprite(node, 'resources', path, done);
  }

  /** Inside the call if the picture has loaded: a frame later one would see its place empty. */
  static setBundleSprite(node: Node, bundleName: string, path: string, done?: (node: Node, frame: SpriteFrame) => void) {
    // done runs after the frame was offered to the node, even if the node has no sprite to take
    // it.
    const put = (frame: SpriteFrame) => {
      SpriteUtils.setSpriteFrame(node, frame);
      done?.(node, frame);
    };
    const known = BundleManager.getInstance().getBundle(bundleName)?.get(path, 'frame');
    if (known) return put(known);
    // On failure the node keeps its picture and done is not called; only the log tells.
    BundleManager.getInstance().loadBundleInnerResByBundleName(bundleName, path, 'frame', (error, frame) => {
      if (frame) put(frame);
      else log.error('SpriteUtils path, err = ', path, error);
    });
  }
}
