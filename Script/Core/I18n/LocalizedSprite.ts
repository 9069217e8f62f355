/*
 * Shows the picture that belongs to the current language on the node's sprite. It picks once on
 * loading; after a change of language somebody has to call updateSprite again, as
 * PolyglotManager.updateSceneRenderers does for active nodes.
 */
import { Component, component, log, Sprite, type SpriteFrame, stored } from 'engine';
import { Language } from './Language';
import { i18n } from './PolyglotManager';

export interface SpriteFrameSet {
  language: string;
  spriteFrame: SpriteFrame | null;
}

/** A picture that differs by language; the first entry serves all others. */
@component('LocalizedSprite')
export class LocalizedSprite extends Component {
  @stored spriteFrameSet: SpriteFrameSet[] = [];
  private sprite: Sprite | null = null;

  override onLoad() {
    this.sprite = this.getComponent(Sprite);
    // Before a language is chosen this passes undefined, and the default, Chinese, applies.
    this.updateSprite(i18n.curLanguage);
  }

  getSpriteFrameByLang(code: string): SpriteFrame | null {
    return this.spriteFrameSet.find(({ language }) => language === code)?.spriteFrame ?? null;
  }

  updateSprite(code: string = Language.ZH_CN) {
    if (!this.sprite) return log.error('Failed to update localized sprite, sprite component is invalid!');
    // An entry whose picture is null also falls back to the first; an empty list clears the
    // sprite.
    this.sprite.frame = this.getSpriteFrameByLang(code) ?? this.spriteFrameSet[0]?.spriteFrame ?? null;
  }
}
