import { GameUser, type UnlockAllEntry } from 'Script/Game/Data/GameUser';
import { betterWindows } from 'Script/Game/Data/joined';
import { TypeUtils } from '../../Utils/TypeUtils';

const identity = ['uuid', 'installTime', 'openid', 'unionId', 'clickId', 'projectId', 'promotionId', 'sceneId', 'liveRoomComeIn'] as const;
export const progressFields = ['completeLevel', 'unlockLevel', 'unlockLevelAll', 'prompt', 'unlockKey'] as const;
export const cloudFields = [...identity, ...progressFields];

/** What a host's cloud keeps of a player. */
export type CloudUserRecord = Pick<GameUser, (typeof cloudFields)[number]>;

/** These fields as they stand now; a copy, since the runtime sends it later. What this phone can't read may be more than it knows. */
export function recordOf(fields: readonly string[]): Partial<CloudUserRecord> {
  const user = GameUser.getInstance();
  const known = cloudFields.filter((field) => fields.includes(field) && user.isRead(field));
  return JSON.parse(JSON.stringify(Object.fromEntries(known.map((field) => [field, user[field]]))));
}

/** Levels only ever get more, so those of any copy can be added at any time. */
export function addLevels(copy: Partial<CloudUserRecord>): void {
  const user = GameUser.getInstance();
  for (const field of ['completeLevel', 'unlockLevel'] as const) {
    const levels = copy[field];
    if (Array.isArray(levels)) user[field] = Array.from(new Set([...levels.filter(Number.isFinite), ...user[field]]));
  }
}

/** Once for each installation: later it would bring back what was spent. Nothing won here meanwhile is lost. */
export function adopt(copy: Partial<CloudUserRecord>): void {
  const user = GameUser.getInstance();
  for (const field of identity)
    if (['string', 'number', 'boolean'].includes(typeof copy[field])) Object.assign(user, { [field]: copy[field] });
  for (const field of ['prompt', 'unlockKey'] as const) user[field] = Math.max(user[field], Number(copy[field]) || 0);
  const windows = Object.entries(copy.unlockLevelAll ?? {}).filter(([, entry]) => isEntry(entry));
  user.unlockLevelAll = betterWindows(user.unlockLevelAll, Object.fromEntries(windows));
}

const isEntry = (entry: unknown): entry is UnlockAllEntry =>
  TypeUtils.isObj(entry) && Number.isFinite(entry.time) && Number.isFinite(entry.count);
