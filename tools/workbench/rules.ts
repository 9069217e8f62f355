import type { SceneRules } from 'engine';

/** What the game expects of nodes with these names, in levels and on all other screens. */
export const rules: SceneRules = {
  // Covers over a part of a level, the shield over everything, and what keeps a closing popup still.
  blocking: /^(touchMask|blockEvent|main|blocker)$/,
  zones: /(Connector|TouchNode|ClickNode)$/,
  // Popups are opened by components that must have loaded.
  shownAtTop: /./,
};
