/** What each option of the first seven choices does to her. */
export interface Option {
  /**
   * Left out for 6_1, 6_3 and 7_2; what is heard then is the verdict from `choicePlaySound`.
   */
  sound?: string;
  /** Seen while it works: tools, and parts of her. */
  meanwhile?: string[];
  /** What she does meanwhile, if more than to wince. */
  move?: string;
  /** How long it works: one second when left out. */
  seconds?: number;
  /** What is gone afterwards and what has come, on her and on the woman who comes back in the end. */
  off?: string[];
  /**
   * Names made by `her` are slots of `womanSp`, plain ones are separate nodes, and both go into
   * the same swap; 6_3 even reaches the man with `manSp.lodger`. Nothing resets them between
   * rounds, so a later option has to take off whatever earlier ones may have left.
   */
  on?: string[];
  /**
   * Required, since `makeover` has her speak it after each of the first seven picks, right or
   * wrong.
   */
  line: string;
}

/**
 * `her('to', 'to2')` gives `womanSp.to` and `womanSp.to2`, the form in which the level shows,
 * hides and swaps her slots. These are plain strings, so the types do not catch a wrong slot name.
 */
export const her = (...slots: string[]) => slots.map((slot) => `womanSp.${slot}`);

/**
 * Takes off both faces she may have by now: `to` from the start, and `to2` if 1_1 was picked. 2_1
 * and 2_2 end in the same look by different tools.
 */
const pointed = { off: her('to', 'to2'), on: [...her('shejlian'), 'shejingLian'] };
/**
 * The old hairdo is four things: its back and front on her, and two separate nodes. All three
 * picks of round six drop the lot as they add their own.
 */
const noNest = [...her('chustf', 'st2_1'), 'messyHair', 'nest'];
/**
 * Spread into 7_1 as it stands. 7_12 names `meanwhile` again after the spread, and the later key
 * wins, so it gets `sho1` as well.
 */
const eating = { sound: '~chew', meanwhile: her('chi1', 'chi2') };

// biome-ignore format: a table
export const options: Record<string, Option> = {
  choice1_1: { sound: '~drip', meanwhile: ['hualushuiSpNode', ...her('lsemm')], on: her('to2'), line: 'level1204.sound77' },
  choice1_2: { sound: '~squeeze', meanwhile: ['gaoSpNode'], on: [...her('dd'), 'doudou'], line: 'level1204.sound81' },
  choice1_3: { sound: '~scrub', meanwhile: ['gsqAnim'], seconds: 0.5, on: [...her('hse'), 'redFace'], line: 'level1204.sound85' },

  choice2_1: { sound: '~tape', meanwhile: her('tie11'), move: 'shouliantie', seconds: 0.3, ...pointed, line: 'level1204.sound91' },
  choice2_2: { sound: '~spray', meanwhile: ['zhenSpNode'], ...pointed, line: 'level1204.sound96' },
  choice2_3: { sound: '~buzz', meanwhile: ['shoulianyiSpNode'], off: her('to', 'to2'), on: [...her('to3'), 'womanGoodHead'], line: 'level1204.sound102' },

  choice3_1: { sound: '~rub', meanwhile: ['yanyinheSpNode'], on: [...her('yzhuang'), 'yanzhuang'], line: 'level1204.sound104' },
  choice3_2: { sound: '~punch', meanwhile: ['quantouSpNode'], on: [...her('heiyq'), 'heiyanquan'], line: 'level1204.sound107' },
  choice3_3: { sound: '~party', meanwhile: her('st1_1'), move: 'shuaitou', seconds: 1.6, off: her('bags'), on: [...her('yangy'), 'yanying'], line: 'level1204.sound114' },

  choice4_1: { sound: '~clang', meanwhile: ['qiaogunSpNode'], on: [...her('crowbar'), 'baoya', 'crowbarOn'], line: 'level1204.sound115' },
  choice4_2: { sound: '~boing', meanwhile: ['yaguSpNode'], on: [...her('braces'), 'baoya', 'bracesOn'], line: 'level1204.sound116' },
  choice4_3: { sound: '~drill', meanwhile: ['zuantouSpNode'], off: her('baoya', 'mouth'), on: [...her('zui'), 'womanMouth'], line: 'level1204.sound120' },

  choice5_1: { sound: '~pour', seconds: 0, on: her('fmi'), line: 'level1204.sound122' },
  choice5_2: { sound: '~shaver', meanwhile: ['guadaoSpNode'], off: [...her('yemao', 'tmao'), 'legFur1', 'legFur2'], on: ['shorn'], line: 'level1204.sound126' },
  choice5_3: { sound: '~zap', meanwhile: ['tuomaoyiSpNode'], off: [...her('tmao'), 'legFurS', 'legFurP'], on: [...her('tmao2'), 'legFurSDian', 'legFurPDian'], line: 'level1204.sound130' },

  choice6_1: { meanwhile: ['juanfaSpNode'], off: noNest, on: [...her('baozp'), 'baozupo'], line: 'level1204.sound134' },
  choice6_2: { sound: '~foam', meanwhile: ['paomoSpNode'], off: noNest, on: [...her('bzt'), 'baozhatou'], line: 'level1204.sound137' },
  choice6_3: { seconds: 0, off: noNest, on: [...her('dabl'), 'dabolang', 'manSp.lodger'], line: 'level1204.sound140' },

  choice7_1: { ...eating, move: 'zuiba', on: her('pang'), line: 'level1204.sound147' },
  choice7_2: { meanwhile: ['womanTang'], on: her('pang'), line: 'level1204.sound149' },
  choice7_3: { sound: '~slap', meanwhile: her('sho1', 'sho2', 'ya3'), move: 'yaling', seconds: 1.2, on: her('pang'), line: 'level1204.sound158' },
  choice7_12: { ...eating, meanwhile: her('chi1', 'chi2', 'sho1'), move: 'yujia', off: her('st1', 'st2', 'fmi'), on: her('shozi'), line: 'level1204.sound173' },
};
