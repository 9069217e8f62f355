import type { SceneRules } from 'engine';

/** What the game expects of nodes with these names, in levels and on all other screens. */
export const rules: SceneRules = {
  blocking: /^(touchMask|blockEvent)$/,
  zones: /(Connector|TouchNode|ClickNode)$/,
  // A popup is opened by its component, which must have loaded.
  shownAtTop: /./,
};
