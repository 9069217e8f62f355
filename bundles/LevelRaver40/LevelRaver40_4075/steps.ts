import type { ActionEntry } from 'Script/Game/Level';

export interface Step extends ActionEntry {
  /** What it becomes in the bridge. */
  articleName: string;
  /** What is no longer awaited once this is laid, besides itself. */
  removeArticleNameArr?: string[];
}

export const actionConfig = (): Record<string, Step> => ({
  Crocodile: { articleName: '6', soundName: 'level4075.sound1', tipIndex: 0, sayName: 'girlSay' },
  Pole: { item: 'pole', articleName: '9', soundName: 'level4075.sound2', tipIndex: 1 },
  Box: { item: 'box', articleName: '12', soundName: 'level4075.sound3', tipIndex: 2 },
  Noodle: { item: 'noodle', articleName: '4', soundName: 'level4075.sound4', tipIndex: 3, still: 'noodleSpine.lmt_2' },
  CopperAxe: {
    item: 'copperAxe',
    articleName: '1',
    soundName: 'level4075.addedAxe',
    warns: true,
    removeArticleNameArr: ['GoldAxe', 'SilverAxe'],
  },
  GoldAxe: { item: 'goldAxe', articleName: '10', soundName: 'level4075.sound6', tipIndex: 4, still: 'goldAxeNode' },
  SilverAxe: { item: 'silverAxe', articleName: '11', soundName: 'level4075.sound7', tipIndex: 4, still: 'silverAxeNode' },
  Man: { item: 'manAll2', articleName: '2', soundName: 'level4075.sound8', tipIndex: 5, sayName: 'bridgeMan' },
  Dog: { item: 'dogAll', articleName: '3', soundName: 'level4075.sound9', tipIndex: 6 },
  Bird: { item: 'wood', articleName: '5', soundName: 'level4075.sound10', tipIndex: 7 },
  Ship: { item: 'shipNode', articleName: '8', soundName: 'level4075.sound11', tipIndex: 8 },
  Pipeline: { item: 'pipeline', articleName: '14', soundName: 'level4075.sound12', tipIndex: 9, showNodeArr: ['spout'] },
  Shovel: { item: 'shovel', articleName: '13', soundName: 'level4075.sound13', tipIndex: 10 },
});
