import { Instance } from 'Script/Core/Data/Instance';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import type { Sprite, SpriteFrame } from 'engine';

/** Pictures that many screens and levels put on their sprites. */
export class GameRes {
  static getInstance() {
    return Instance.get(GameRes);
  }

  /** Keeps them at hand for the whole run. */
  private readonly frames = new Map<string, SpriteFrame>();

  initGameCommonRes() {
    void CCUtils.loadResDirSync('', 'frame').then((frames) => {
      for (const frame of frames ?? []) this.frames.set(frame.name, frame);
    });
  }

  setShare(sprite: Sprite) {
    this.put(sprite, 'Common/share');
  }

  setVideo(sprite: Sprite) {
    this.put(sprite, 'Common/video');
  }

  setCircleRed(sprite: Sprite) {
    this.put(sprite, 'Common/circleRed');
  }

  setCircleGreen(sprite: Sprite) {
    this.put(sprite, 'Common/circleGreen');
  }

  setKeyUp(sprite: Sprite) {
    this.put(sprite, 'Common/keyUp');
  }

  setKeyDown(sprite: Sprite) {
    this.put(sprite, 'Common/keyDown');
  }

  private put(sprite: Sprite, path: string) {
    void CCUtils.loadResSync(path, 'frame').then((frame) => {
      if (sprite.isValid) sprite.frame = frame;
    });
  }
}
