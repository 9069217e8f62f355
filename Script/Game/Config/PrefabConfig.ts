/*
 * Says in which bundle and under which path two prefabs lie; `satisfies` checks the entries and
 * keeps their keys known to the compiler.
 */
import type { PrefabInfo } from 'Script/Core/UI/infos';

export const PrefabConfig = {
  LevelTopBarDefault: {
    path: 'Prefab/LevelTopBarDefault',
    name: 'LevelTopBarDefault',
    bundleName: 'LevelTopBar',
    desc: '默认topBar',
  },
  /** Covers the screen while a level loads. */
  TransitionPage: {
    path: 'Prefab/TransitionPage',
    name: 'TransitionPage',
    bundleName: 'TransitionPage',
    desc: '过渡界面',
  },
} satisfies Record<string, PrefabInfo>;
