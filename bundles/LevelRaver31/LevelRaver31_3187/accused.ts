export const [hell, rebirth] = ['hellBtn', 'rebirthBtn'];

/** Slots of a figure that come, and those that go. */
export interface Change {
  on?: string[];
  off?: string[];
}

export interface Accused {
  node: string;
  plea: string;
  /** The thing to drag, and its copy on the bench. */
  evidence: [thing: string, copy: string];
  /** What they say on seeing it. */
  answer: string;
  confronted: Change;
  right: string;
  /** The hint for a judge who gets it wrong. */
  error?: string;
  lastWords: string;
  doomed?: Change;
  thanks: string;
  freed?: Change;
}

export const accused: Accused[] = [
  {
    node: 'ayinxue',
    plea: 'level3187.sound1',
    evidence: ['daoDrag', 'dao0'],
    answer: 'level3187.sound11',
    confronted: { on: ['ayx_2', 'ayx_5'], off: ['ayx_3'] },
    right: rebirth,
    error: 'level3187.err1',
    lastWords: 'level3187.sound2',
    thanks: '~yay',
    freed: { off: ['ayx_2', 'ayx_3', 'ayx_5'] },
  },
  {
    node: 'jianpanxia',
    plea: 'level3187.sound4',
    evidence: ['jianpanDrag', 'jianpan0'],
    answer: 'level3187.sound12',
    confronted: { on: ['jpx_1', 'jpx_2'], off: ['jpx_3'] },
    right: hell,
    error: 'level3187.err2',
    lastWords: 'level3187.sound5',
    doomed: { on: ['tx'] },
    thanks: '~giggle',
  },
  {
    node: 'xiuxiuma',
    plea: 'level3187.sound6',
    evidence: ['wawaDrag', 'wawa0'],
    answer: 'level3187.sound13',
    confronted: { on: ['xxm_1', 'yww'], off: ['xxm_2'] },
    right: hell,
    error: 'level3187.err3',
    lastWords: 'level3187.sound7',
    doomed: { on: ['xxm_2'], off: ['xxm_1'] },
    thanks: '~longOh',
    freed: { off: ['xxm_1', 'xxm_2'] },
  },
  {
    node: 'weichengnian',
    plea: 'level3187.sound8',
    evidence: ['tieqiuDrag', 'tieqiu0'],
    answer: 'level3187.sound14',
    confronted: { on: ['wcn_1', 'wcn_2'], off: ['wcn'] },
    right: hell,
    lastWords: 'level3187.sound9',
    thanks: '~laugh',
  },
];
