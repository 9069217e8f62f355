/*
 * Describes the chores as a table: what is dragged or clicked, where it goes, which animation and
 * sounds accompany it and which nodes are shown or hidden. The table is built by a function so
 * that the caller's roam can be attached to the vacuuming. A preCondition is a row's place counted
 * from 0, so inserting or moving rows means correcting wrench and ladder; stepIndex is a separate
 * number, and the two cloths share 6. The can's row has two ordered drags, and the first shows the
 * can again, now brimming, so that it can be dragged to the plant.
 */
import { LevelStepType, type StepConfig, type StepSpine } from 'Script/Game/Level/patterns/StepConfig';

/** She works with a tool, from this place; at -1 she faces right. */
const dasao = (animationName: string, time: number, pos: [number, number] = [-126, -454], scaleX = 1): StepSpine => ({
  spNodeName: 'dasaoSP',
  animationName,
  time,
  spineNodeProperty: { pos, scaleX },
});
/**
 * Without a time the entry still has the key, holding undefined. Where a time is given beside an
 * animation, the two belong together: the plunger has 2.5 for both and the spraying 1.46 for both,
 * while the bulb's two sounds, 1.2 and 1, add up to the 2.2 of 'dengpaoSP'. Change one and the
 * other has to follow, or sound and movement end apart. The bottles have 0.6 and no animation to
 * match.
 */
const noise = (name: string, time?: number) => ({ name, time });

/** Places in the table. */
export const [wrench, ladder] = [7, 9];

// biome-ignore format: a part a line, and below it what the step leaves behind
export const chores = (roam: () => void): StepConfig[] => [
  {
    levelStep: [{ dragName: 'lj', connector: 'connector1', soundName: [noise('~whoosh')] }],
    showNode: ['#lj2'], soundName: 'level6027.sound2', stepIndex: 0,
  },
  {
    levelStep: [{ dragName: 'saizi', connector: 'connector2', spMsg: [dasao('matong', 2.5)], soundName: [noise('~flush', 2.5)] }],
    showNode: ['girl', 'evictedFrog'], hideNode: ['#shi', '#qit'], soundName: 'level6027.sound4', stepIndex: 1,
  },
  {
    levelStep: [1, 2, 3].map((i) => ({ dragName: `x${i}`, connector: 'connector3', soundName: [noise('~dishes', 0.6)], showNode: [`#x${i + 3}`] })),
    soundName: 'level6027.sound8', stepIndex: 4,
  },
  {
    levelStep: [{ dragName: 'xcq', connector: 'connector4', spMsg: [{ ...dasao('xichenqi', 2.5), special: roam }], soundName: [noise('~vacuum', 2.5)] }],
    showNode: ['girl'], hideNode: ['#kezi'], soundName: 'level6027.sound10', stepIndex: 2,
  },
  {
    levelStep: [{ dragName: 'chuanglian', connector: 'connector5', preHideNode: ['#cl-1', '#cl-2'], spMsg: [{ spNodeName: 'chuanglianSP', time: 2.28 }], soundName: [noise('~curtain')] }],
    showNode: ['#c2', '#c3', 'girl'], soundName: 'level6027.sound12', stepIndex: 5,
  },
  {
    levelStep: [{ dragName: 'mabu', connector: 'connector6', spMsg: [{ spNodeName: 'mabuSP' }], soundName: [noise('~scrub')] }],
    showNode: ['girl'], hideNode: ['#zna222', '#zang'], soundName: 'level6027.sound14', stepIndex: 6,
  },
  {
    levelStep: [{ dragName: 'mabu2', connector: 'connector7', spMsg: [{ spNodeName: 'matongSP', time: 1.92 }], soundName: [noise('~scrub')] }],
    showNode: ['girl'], hideNode: ['#mat2'], soundName: 'level6027.sound16', stepIndex: 6,
  },
  {
    levelStep: [{ dragName: 'banshou', connector: 'connector8', spMsg: [dasao('banshou', 2, [23, -440], -1)], soundName: [noise('~doorCreak', 2)] }],
    showNode: ['girl'], hideNode: ['penshuiSP'], soundName: 'level6027.sound18', stepIndex: 7,
  },
  {
    levelStep: [
      { dragName: 'sh', connector: 'connector9-1', spMsg: [dasao('jieshui', 2, [-106, -485])], soundName: [noise('~pour', 2)], showNode: ['sh', '#jieshui_1'] },
      { dragName: 'sh', connector: 'connector9-2', spMsg: [dasao('shuihu', 2)], soundName: [noise('~shower', 2)] },
    ],
    isOrder: true, preCondition: wrench,
    showNode: ['#pzai', 'girl'], hideNode: ['#pzai2'], soundName: 'level6027.sound21', stepIndex: 8,
  },
  {
    levelStep: [{ dragName: 'tizi', connector: 'connector10-1' }],
    showNode: ['tizi2'], stepIndex: -1,
  },
  {
    levelStep: [{ dragName: 'dengpao', connector: 'connector10-2', spMsg: [{ spNodeName: 'dengpaoSP', time: 2.2 }], soundName: [noise('~pickLock', 1.2), noise('~sparkle', 1)] }],
    preCondition: ladder,
    showNode: ['#deng1', 'girl'], hideNode: ['dianSP', 'tizi2'], soundName: 'level6027.sound24', stepIndex: 9,
  },
  {
    levelStep: [{ dragName: 'xs', spMsg: [{ spNodeName: 'girlSP', animationName: 'animation3', time: 1.46 }], soundName: [noise('~spray', 1.46)] }],
    type: LevelStepType.Click,
    showNode: ['girl', '#xiangshui'], hideNode: ['to'], soundName: 'level6027.sound26', stepIndex: 10,
  },
  {
    levelStep: [{ dragName: 'yaoshi', connector: 'connector12', spMsg: [{ spNodeName: 'nanSP', animationName: 'niuyaoshi', time: 0.4 }], soundName: [noise('~unlock')] }],
    showNode: ['#men2', '#qiang2', 'nanSP'], stepIndex: 11,
  },
];
