import { LocalStorageUtils } from 'Script/Core/Utils/LocalStorageUtils';
import { StringUtils } from 'Script/Core/Utils/StringUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { TypeUtils } from 'Script/Core/Utils/TypeUtils';
import { log } from 'engine';
import { Constant } from './Constant';
import { joined } from './joined';
import { playableLevels } from './LevelRecord';
import { forgetOldSave, hasOldSave, oldLevels, oldValues } from './oldSave';
import { PlayerFields, type UnlockAllEntry } from './PlayerFields';

export type { UnlockAllEntry };

type Field = keyof PlayerFields;
type Values = { [F in Field]: PlayerFields[F] };
type ListField = { [F in Field]: PlayerFields[F] extends unknown[] ? F : never }[Field];
type Element<F extends ListField> = Values[F][number];

const fields = Object.keys(new PlayerFields()) as Field[];
const keyOf = (field: Field) => `_${field}`;

/** Setting these stores nothing; `curTypeLevelId` is stored by its own operation. */
const memoryOnly: Field[] = ['curTypeLevelId', 'isDesktopEnter', 'isFirstChapterEnter'];

/** Nothing where it can't be read now. Hosts then may give an empty text, too, but only words are ever stored as one. */
function storedText(field: Field) {
  const text = LocalStorageUtils.getInstance().getText(keyOf(field));
  return text === '' && !TypeUtils.isString(new PlayerFields()[field]) ? undefined : text;
}

/** A counter that runs every second is stored every tenth. */
const isStored = (field: Field, value: unknown) =>
  !memoryOnly.includes(field) && (field !== 'unlockLatestLineTime' || Number(value) % 10 === 0);

class StoredFields {
  protected readonly values: Values = new PlayerFields();

  /** Lists and records are kept as JSON. */
  save(key: string, value: unknown): void {
    const text = Array.isArray(value) || TypeUtils.isObj(value) ? JSON.stringify(value) : value;
    LocalStorageUtils.getInstance().setItem(key, text);
  }
}

for (const field of fields) {
  Object.defineProperty(StoredFields.prototype, field, {
    get(this: GameUser) {
      return this.values[field];
    },
    set(this: GameUser, value: never) {
      this.values[field] = value;
      if (isStored(field, value)) this.keep(field);
    },
    configurable: true,
  });
}

/** The player: each of the `PlayerFields` can be read and set here, and setting it stores it. */
export class GameUser extends (StoredFields as new () => StoredFields & Values) {
  static _instance: GameUser | undefined;
  /** Nobody knows yet what is stored in these, so nothing is written over it. */
  private readonly unread = new Set(fields);

  static getInstance(): GameUser {
    if (GameUser._instance) return GameUser._instance;
    log.info('GameUser init =====>>>>>');
    const user = new GameUser();
    GameUser._instance = user;
    // A host that stumbles at first often answers the next moment.
    for (let tries = 0; tries < 3 && user.unread.size > 0; tries++) user.readAll();
    if (!user.uuid) {
      user.uuid = StringUtils.getInstance().uuid();
      user.installTime ||= TimeUtils.formatDate(new Date(TimeUtils.getTime()));
    }
    return user;
  }

  /** False while the host refuses to read it: then it holds only what has happened since the start. */
  isRead(field: Field): boolean {
    return !this.unread.has(field);
  }

  private readAll() {
    try {
      // Any page of the same origin can write the keys of the first layout; what this one has stored goes before them.
      const [levels, uuid] = (['completeLevel', 'uuid'] as const).map(storedText);
      if (levels === undefined && !uuid) return;
      if (levels === null && hasOldSave()) GameUser._migrateData();
      else this.initData();
    } catch (error) {
      log.warn(error);
    }
  }

  initData(): void {
    for (const field of this.unread) this.load(field, storedText(field));
  }

  /** Text that can't be what the field holds leaves the default; a damaged switch is off. */
  private load(field: Field, text: string | null | undefined) {
    if (text === undefined) return;
    const initial = new PlayerFields()[field];
    const read = LocalStorageUtils.getInstance().parse<unknown>(text, initial) ?? false;
    const fits = Array.isArray(read) === Array.isArray(initial);
    this.unread.delete(field);
    const value = joined(field, fits ? read : initial, this.values[field]);
    Object.assign(this.values, { [field]: value });
    if (isStored(field, value)) this.save(keyOf(field), value);
  }

  /** Stores it as it stands, joined with what could not be read until now. */
  keep(field: Field): void {
    if (this.unread.size > 0) this.readAll();
    if (this.isRead(field)) this.save(keyOf(field), this.values[field]);
    else LocalStorageUtils.getInstance().tellNothingIsKept();
  }

  /** Logs what is stored. */
  consoleData(): void {
    for (const field of fields) log.log(`/-/-/${keyOf(field)},`, LocalStorageUtils.getInstance().getItem(keyOf(field), this.values[field]));
  }

  // ---- The save of the game's first layout.

  /** Carries over what still matters. The old save goes once the new one is kept. */
  static _migrateData(): void {
    const user = GameUser.getInstance();
    const levels = {
      completeLevel: GameUser._migrateGameComplete(),
      unlockAnswer: GameUser._migrateGameUnlockAns(),
      unlockLevel: GameUser._migrateGameUnlockLevel(),
      unlockTips: GameUser._migrateGameUnlockTip(),
    };
    const values = oldValues();
    for (const field of fields) LocalStorageUtils.getInstance().removeItem(keyOf(field));
    // First, in case the storage runs full: there is no second migration.
    for (const [field, ids] of Object.entries(levels)) user.load(field as Field, JSON.stringify(ids));
    for (const [field, text] of values) user.load(field, text);
    user.unread.clear();
    if (LocalStorageUtils.getInstance().isKeeping) forgetOldSave();
  }

  static _migrateGameComplete = () => oldLevels('gamecomplete');
  static _migrateGameUnlockAns = () => oldLevels('gameunlockAns');
  static _migrateGameUnlockLevel = () => oldLevels('gameunlockLevel');
  static _migrateGameUnlockTip = () => oldLevels('gameunlockTip');

  // ---- Lists that hold each value once.

  /** The game may be open in another tab as well: what that has stored meanwhile stays. */
  private addOnce<F extends ListField>(field: F, value: Element<F>) {
    const list = this[field] as Element<F>[];
    const read = LocalStorageUtils.getInstance().getItem<Element<F>[]>(keyOf(field), []);
    const stored = Array.isArray(read) ? read : [];
    for (const one of [...stored, value]) if (!list.includes(one)) list.push(one);
    if (list.some((one) => !stored.includes(one))) this.keep(field);
  }

  setCompleteLevel = (levelId: number) => this.addOnce('completeLevel', levelId);
  setCompletePlot = (plotId: number) => this.addOnce('completePlot', plotId);
  setUnlockLevel = (levelId: number) => this.addOnce('unlockLevel', levelId);
  setUnlockTipsByLevelId = (levelId: number) => this.addOnce('unlockTips', levelId);
  setUnlockAnswerByLevelId = (levelId: number) => this.addOnce('unlockAnswer', levelId);
  setSubscribeMessageTmplIds = (templateId: string) => this.addOnce('subscribeMessageTmplIds', templateId);
  setShareScreenRecordingLevel = (levelId: number) => this.addOnce('shareScreenRecordingLevel', levelId);
  setPassLevelByDailyTasks = (levelId: number) => this.addOnce('passLevelByDailyTasks', levelId);
  setAlreadySentEvent = (mark: string) => this.addOnce('alreadySentEvent', mark);

  getUnlockTipsByLevelId(levelId: number): boolean {
    return this.unlockTips.includes(levelId);
  }

  getUnlockAnswerByLevelId(levelId: number): boolean {
    return this.unlockAnswer.includes(levelId);
  }

  // ---- Maps.

  /** 999999 when none was chosen yet. */
  getCurTypeLevelId(type: number): number {
    return this.curTypeLevelId[type] ?? 999999;
  }

  setCurTypeLevelId(type: number, levelId: number): void {
    log.log('setCurTypeLevelId  ', type, levelId);
    this.curTypeLevelId[type] = levelId;
    this.keep('curTypeLevelId');
  }

  /** `type` 99 opens all play types. */
  setUnlockLevelAll(type: number, entry: UnlockAllEntry): void {
    this.unlockLevelAll[type] = entry;
    this.keep('unlockLevelAll');
  }

  /** For the one who counts in place. */
  saveShowTimesCount(): void {
    this.keep('showTimesCount');
  }

  /** Whether a window has run out is not asked here: the chapter list clears those first. */
  checkLevelUnlockStatus(levelId: number, type?: number): boolean {
    const isOpen = (id: number) => (this.unlockLevelAll[id]?.count ?? 0) >= Constant.UNLOCK_ALL_TIMES;
    return (
      this.unLevelAllForCard ||
      isOpen(Constant.UNLOCK_ALL_ID) ||
      isOpen(type || this.curLevelTypeId) ||
      this.unlockLevel.includes(levelId) ||
      (!!playableLevels.get(levelId)?.isNew && this.unlockLatestTime > TimeUtils.getTime())
    );
  }

  /** How often the tip was shown today. */
  override get desktopRewardTipNum(): number {
    const now = TimeUtils.getTime();
    if (!TimeUtils.isSameDay(now, this.desktopRewardTipTime)) {
      this.desktopRewardTipTime = now;
      this.desktopRewardTipNum = 0;
    }
    return this.values.desktopRewardTipNum;
  }

  override set desktopRewardTipNum(times: number) {
    this.values.desktopRewardTipNum = times;
    this.keep('desktopRewardTipNum');
  }
}
