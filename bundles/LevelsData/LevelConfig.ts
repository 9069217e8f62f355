import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { GameType } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { help, type LevelHelp } from 'virtual:levels';
import { type CatalogueEntry, catalogue } from './catalogue';
import { bundleOf } from './packs';
import { unlisted } from './unlisted';

/** Its words are looked up when they are read: the title is there from the start, the rest arrives with the level. */
class CatalogueRecord implements LevelRecord {
  readonly bundle: string;
  readonly isTerror?: boolean;
  tipsTextList?: string[];
  isShowAnswerImg?: boolean;
  isHot = false;
  isNew = false;
  private readonly help: LevelHelp;

  constructor(
    readonly id: number,
    readonly type: GameType[] = [],
    private readonly entry?: CatalogueEntry,
  ) {
    this.bundle = bundleOf(id);
    this.help = help[id] ?? {};
    // The hints are phrases too; what counts here is their number, and what a running level adds.
    if (this.help.hints) this.tipsTextList = Array(this.help.hints).fill('');
    if (this.help.picture) this.isShowAnswerImg = true;
    if (entry?.horror) this.isTerror = true;
  }

  get name() {
    return this.words('name');
  }

  get target() {
    return this.words('target');
  }

  get winText() {
    return this.words('winText');
  }

  get tipsText() {
    return this.help.tip && this.entry?.tip !== false ? this.words('tipsText') : undefined;
  }

  get answerText() {
    return this.help.answer && this.words('answerText');
  }

  private words(what: string): string {
    const key = `level${this.id}.${what}`;
    const words = PolyglotManager.getInstance().t_CN(key);
    return words && words !== key ? words : '';
  }
}

/** Loading this installs the catalogue. */
export class LevelConfig {}

GameData.levels = catalogue.map((entry) => new CatalogueRecord(entry.id, [GameType.NEW_LEVEL, ...entry.lists], entry));
GameData.unlistedLevels = unlisted.map((id) => new CatalogueRecord(id));
