import { LevelStepType, type StepConfig, type StepDrag } from 'Script/Game/Level/patterns/StepConfig';

export interface Load extends StepDrag {
  /** It is pulled down and let go anywhere. */
  isPublic?: boolean;
}

const [woman, oldMan, gladOldMan, granny] = ['womenSay', 'dayeSay', 'dayeGlad', 'subtitle'];
const coat = ['wt1', 'wt2', 'sho44', 'sho55'].map((slot) => `dayeSP.${slot}`);
const whoosh = { name: '~whoosh' };
const says = (speakNodeName: string, number: number) => ({ name: `level6035.sound${number}`, speakNodeName });

const pulled = (dragName: string, worn: string[], time: number, speaker: string, line: number): Load => ({
  dragName,
  isPublic: true,
  worn,
  spMsg: [{ time }],
  soundName: [whoosh, says(speaker, line)],
});

export const loads = (fall: () => void): StepConfig[] => [
  { levelStep: [1, 2, 3, 4].map((i) => pulled(`siwa${i}`, [`womenSP.swa${5 - i}`], 1, woman, 2 + 2 * i)), stepIndex: 1 },
  { levelStep: [pulled('mianmo', ['womenSP.mmo'], 1.58, woman, 12)], stepIndex: 2 },
  { levelStep: [pulled('baobao', ['womenSP.bb'], 2, woman, 14)], stepIndex: 3 },
  { levelStep: [pulled('waitao', coat, 2.2, oldMan, 16)], showNode: ['yaodai', 'koudai'], stepIndex: 4 },
  {
    levelStep: [{ ...pulled('jinbiao', ['dayeSP.sb_1'], 2, oldMan, 18), preShowNode: ['dayeSP.xxu'] }],
    hideNode: ['dayeSP.xxu'],
    stepIndex: 5,
  },
  {
    levelStep: [
      {
        dragName: 'hongshu',
        connector: 'connector1',
        preShowNode: ['dayeSP.kx'],
        preHideNode: ['dayeSP.dzi', 'steam'],
        spMsg: [
          { spNodeName: 'dayeSP', animationName: 'chi_1', time: 2 },
          { spNodeName: 'dayeSP', animationName: 'idle', time: 1, isLoop: true },
        ],
        soundName: [{ name: '~gulp', time: 0.8 }, { name: '~fartLong', time: 1.3 }, says(gladOldMan, 20)],
      },
    ],
    spTimeOrder: true,
    hideNode: ['dayeSP.kx'],
    stepIndex: 6,
  },
  {
    levelStep: [
      {
        dragName: 'fengshan',
        connector: 'connector2',
        preShowNode: ['fanAtWork'],
        preHideNode: ['dayeSP.tfa'],
        spMsg: [{ time: 2.4 }],
        soundName: [{ name: '~vacuum', time: 0.9 }, says(oldMan, 22)],
      },
    ],
    stepIndex: 7,
  },
  { levelStep: [pulled('gangling', ['damaSP.gling'], 2.5, granny, 24)], stepIndex: 8 },
  {
    levelStep: [{ dragName: 'qiantiao', preShowNode: ['dayeSP.kx'], spMsg: [{ time: 1.6 }], soundName: [whoosh, says(gladOldMan, 26)] }],
    type: LevelStepType.Click,
    hideNode: ['dayeSP.kx'],
    stepIndex: 9,
  },
  {
    levelStep: [
      {
        ...pulled('yaodai', ['dayeSP.ydai'], 0, oldMan, 27),
        preShowNode: ['emptyBelt'],
        spMsg: [{ spNodeName: 'dayeSP', animationName: 'bieniao', isLoop: true, special: fall }],
        soundName: [says(oldMan, 27), { name: '~howl' }],
      },
    ],
    stepIndex: -1,
  },
];
