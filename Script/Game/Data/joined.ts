import { TypeUtils } from 'Script/Core/Utils/TypeUtils';
import { Constant } from './Constant';
import { PlayerFields, type UnlockAllEntry } from './PlayerFields';

type Field = keyof PlayerFields;

/** These add up over a player's life. */
const sums: Field[] = ['prompt', 'unlockKey', 'revenue', 'rewardedVideoAdCount', 'rewardedVideoAdResidentCount'];
/** Of these the oldest counts. */
const origins: Field[] = ['uuid', 'installTime', 'clickId', 'projectId', 'promotionId', 'sceneId'];

/** What was stored, where it could be read only after the player had gone on without it: nothing of either is lost. */
export function joined(field: Field, stored: unknown, own: unknown): unknown {
  const initial = new PlayerFields()[field];
  if (JSON.stringify(own) === JSON.stringify(initial)) return stored;
  if (Array.isArray(stored) && Array.isArray(own)) return [...stored, ...own.filter((one) => !stored.includes(one))];
  if (field === 'unlockLevelAll') return betterWindows(stored as Windows, own as Windows);
  if (TypeUtils.isObj(stored) && TypeUtils.isObj(own)) return { ...stored, ...own };
  if (sums.includes(field)) return Number(stored) + Number(own);
  return origins.includes(field) && stored !== '' ? stored : own;
}

type Windows = PlayerFields['unlockLevelAll'];

/** For each play type the one that is worth more to the player. */
export function betterWindows(some: Windows, others: Windows): Windows {
  const better = { ...some };
  for (const [type, entry] of Object.entries(others)) {
    const rival = better[Number(type)];
    if (!rival || worthOf(entry) > worthOf(rival)) better[Number(type)] = entry;
  }
  return better;
}

/** Of two windows the one that ends later; before either has opened, the one with more videos. */
const worthOf = ({ time, count, duration = Constant.UNLOCK_ALL_FREE_TIME }: UnlockAllEntry) =>
  time > 0 ? time + duration * 3_600_000 : count;
