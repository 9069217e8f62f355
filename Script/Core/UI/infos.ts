/** A popup as its table names it: where its prefab lies and how high it is drawn. */
export interface PopupInfo {
  path: string;
  /** Also the class name of its component. */
  name: string;
  zIndex?: number;
  bundleName: string;
  desc: string;
}

/** An overlay that is no popup. */
export interface PrefabInfo {
  path: string;
  /** Also the class name of its component. */
  name: string;
  bundleName: string;
  desc: string;
}

/** The game's own tables, as far as scenes and levels open popups and overlays by themselves. */
export const tables = {
  popups: {} as Record<'ClickPopup' | 'GameWinPopup' | 'GameOverPopup', PopupInfo>,
  prefabs: {} as Record<string, PrefabInfo>,
};

export interface SceneInfo {
  /** Empty for a scene of the main bundle. */
  bundle: string;
  name: string;
}
