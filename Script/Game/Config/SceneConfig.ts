import type { SceneInfo } from 'Script/Core/UI/infos';

/** The screens. A level's scene is named by its bundle and id instead. */
export const SceneConfig = {
  LoadingScene: { bundle: 'LoadingScene', name: 'LoadingScene' },
  StartScene: { bundle: 'StartScene', name: 'StartScene' },
  HallScene: { bundle: 'HallScene', name: 'HallScene' },
  ChapterScene: { bundle: 'ChapterScene', name: 'ChapterScene' },
} satisfies Record<string, SceneInfo>;
