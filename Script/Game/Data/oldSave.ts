import { TypeUtils } from 'Script/Core/Utils/TypeUtils';
import { system } from 'engine';
import { _migrateDataMap } from './oldLevelNames';
import type { PlayerFields } from './PlayerFields';

/** The game's first layout kept its values under bare keys. On the web other pages may see the same storage: only these are touched. */
const valueKeys = {
  game_uuid: 'uuid',
  game_audio: 'audio',
  game_bgm: 'bgm',
  game_clickId: 'clickId',
  game_projectId: 'projectId',
  game_promotionId: 'promotionId',
  game_prompt: 'prompt',
  game_sceneId: 'sceneId',
  game_installTime: 'installTime',
  game_sendLoginEvent: 'sendLoginEvent',
  game_openid: 'openid',
  game_unionId: 'unionId',
  game_sidebarCardRewardDate: 'sidebarCardRewardDate',
} as const satisfies Record<string, keyof PlayerFields>;

/** Records whose property names are levels; their values mean nothing. */
const levelKeys = ['gamecomplete', 'gameunlockAns', 'gameunlockLevel', 'gameunlockTip'] as const;

/** There is only one migration, so it must not take for missing what can't be read now. */
function textOf(key: string) {
  const text = system.storage.get(key);
  if (text === undefined) throw new Error(`"${key}" of the old save can't be read.`);
  return text;
}

export const hasOldSave = () => !!textOf('game_uuid');

export const oldValues = () => Object.entries(valueKeys).map(([key, field]) => [field, textOf(key)] as const);

/** Ids of the levels that still have one; empty when the text is damaged. */
export function oldLevels(key: (typeof levelKeys)[number]): number[] {
  const text = textOf(key) ?? '{}';
  try {
    const record: unknown = JSON.parse(text);
    return TypeUtils.isObj(record) ? Object.keys(record).flatMap((name) => _migrateDataMap[name] ?? []) : [];
  } catch {
    return [];
  }
}

export function forgetOldSave(): void {
  for (const key of [...Object.keys(valueKeys), ...levelKeys]) system.storage.remove(key);
}
