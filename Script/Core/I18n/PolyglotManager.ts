import { stage, system } from 'engine';
import { Instance } from '../Data/Instance';
import { Language, languageFor } from './Language';
import { LocalizedLabel } from './LocalizedLabel';
import { LocalizedSprite } from './LocalizedSprite';
import { type PhraseOptions, PhraseStore, type PhraseTree } from './PhraseStore';

/** The language tables that have arrived, and the one in use. */
export const i18n: { languages: Partial<Record<string, PhraseTree>>; curLanguage?: string } = { languages: {} };

/** Texts in the player's language; beside them always the Chinese ones, since voice clips bear their names. */
export class PolyglotManager {
  static getInstance() {
    return Instance.get(PolyglotManager);
  }

  private _polyglot: PhraseStore | undefined;
  private _polyglot_CN: PhraseStore | undefined;

  /** By the system's language; who speaks none of ours reads English. */
  initByLabel() {
    this.init(languageFor(system.language));
  }

  init(code: string = Language.NONE) {
    if (code === i18n.curLanguage) return;
    i18n.curLanguage = code;
    const table = i18n.languages[code] ?? {};
    if (this._polyglot) this._polyglot.replace(table);
    else this._polyglot = new PhraseStore(table);
  }

  loadChinese() {
    this._polyglot_CN = new PhraseStore(i18n.languages[Language.ZH_CN]);
  }

  /** Phrases that come later than the tables, such as those of a level. */
  extend(code: string, tree: PhraseTree) {
    if (code === i18n.curLanguage) this._polyglot?.extend(tree);
    if (code === Language.ZH_CN) this._polyglot_CN?.extend(tree);
  }

  /** Forgets those again. */
  retract() {
    this._polyglot?.retract();
    this._polyglot_CN?.retract();
  }

  /** Replaces one phrase for this run. */
  setTranslation(key: string, phrase: string) {
    this._polyglot?.set(key, phrase);
  }

  has(key: string): boolean {
    return !!this._polyglot?.has(key);
  }

  /** Nothing before a language has been chosen. */
  t(key: string, options?: PhraseOptions): string | undefined {
    return this._polyglot?.t(key, options);
  }

  t_CN(key: string, options?: PhraseOptions): string | undefined {
    return this._polyglot_CN?.t(key, options);
  }

  updateSceneRenderers() {
    for (const top of stage.scene?.children ?? []) {
      for (const label of top.getComponentsInChildren(LocalizedLabel)) if (label.node.active) label.updateLabel();
      for (const sprite of top.getComponentsInChildren(LocalizedSprite)) if (sprite.node.active) sprite.updateSprite(i18n.curLanguage);
    }
  }
}
