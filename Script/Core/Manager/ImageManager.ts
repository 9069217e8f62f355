import { assets, type Loaded, log, Node, Sprite, SpriteFrame, type Texture } from 'engine';
import { Instance } from '../Data/Instance';
import { BundleUtils } from '../Utils/BundleUtils';
import { BundleManager } from './BundleManager';

const bundleName = 'res';

/** Level pictures are named by the address they once had on a server; they lie in a bundle of ours. */
export class ImageManager {
  static getInstance() {
    return Instance.get(ImageManager);
  }

  /** How the address of every level picture begins. */
  addressBase = '';
  private readonly fetched: Texture[] = [];

  constructor() {
    log.log('ImageManager constructor');
  }

  /** Only what is there already; asking loads nothing. */
  getNetWorkTexture2D(url: string): Texture | null {
    return BundleManager.getInstance().getBundle(bundleName)?.get(this.pathOf(url), 'texture') ?? null;
  }

  newNetWorkSpriteFrame(url: string): SpriteFrame | null {
    const texture = this.getNetWorkTexture2D(url);
    return texture && SpriteFrame.from(texture);
  }

  /** A picture that can't be loaded leaves the sprite empty and is reported. */
  setNetWorkTexture2D(url: string, target: Sprite | Node | null, done?: Loaded<SpriteFrame>) {
    if (!url) return;
    const sprite = target instanceof Node ? target.getComponent(Sprite) : target;
    BundleUtils.loadBundleInnerResByBundleName(bundleName, this.pathOf(url), 'frame', (error, frame) => {
      if (frame) this.fetched.push(frame.texture.addReference());
      if (sprite) sprite.frame = frame;
      done?.(error, frame);
    });
  }

  /** It is wanted later, and comes when the line is free. */
  fetchAhead(url: string) {
    assets.whenQuiet(() =>
      BundleManager.getInstance().loadBundle(bundleName, (_error, bundle) => bundle?.fetchAhead(this.pathOf(url), 'frame')),
    );
  }

  /** When the scene ends for which they were fetched, pictures go unless somebody else counts them. */
  letGo() {
    for (const texture of this.fetched.splice(0)) texture.dropReference();
  }

  downloadDomImage(url: string, done: Loaded<Texture>) {
    assets.loadUrl(url, done);
  }

  private pathOf(url: string) {
    return url.slice(0, -4).replace(this.addressBase, 'LevelRes/');
  }
}
