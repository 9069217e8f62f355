import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { GameType } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { catalogue, type LevelEntry } from './catalogue';
import { unlisted } from './unlisted';

const bundleOf = (id: number) => {
  const pack = Math.floor(id / 100);
  return pack === 10 ? 'LevelRaver' : `LevelRaver${pack}`;
};

/** Its words are looked up when they are read: the title is there from the start, the rest arrives with the level. */
class CatalogueRecord implements LevelRecord {
  readonly id: number;
  readonly bundle: string;
  readonly type: GameType[];
  tipsTextList?: string[];
  isShowAnswerImg?: boolean;
  isTerror?: boolean;
  isHot = false;
  isNew = false;

  constructor(
    private readonly entry: LevelEntry,
    type: GameType[],
  ) {
    this.id = entry.id;
    this.bundle = bundleOf(entry.id);
    this.type = type;
    // The hints are phrases too; what counts here is their number, and what a running level adds.
    if (entry.hints) this.tipsTextList = Array(entry.hints).fill('');
    if (entry.answer?.startsWith('picture')) this.isShowAnswerImg = true;
    if (entry.horror) this.isTerror = true;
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
    return this.entry.tip && this.words('tipsText');
  }

  get answerText() {
    return this.entry.answer && this.entry.answer !== 'picture' ? this.words('answerText') : undefined;
  }

  private words(what: string): string {
    const key = `level${this.id}.${what}`;
    const words = PolyglotManager.getInstance().t_CN(key);
    return words && words !== key ? words : '';
  }
}

/** Loading this installs the catalogue. */
export class LevelConfig {}

GameData.levels = catalogue.map((entry) => new CatalogueRecord(entry, [GameType.NEW_LEVEL, ...entry.lists]));
GameData.unlistedLevels = unlisted.map((entry) => new CatalogueRecord(entry, []));
