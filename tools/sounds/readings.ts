import { OutputFormat, segment } from 'pinyin-pro';

/**
 * Characters with several readings, where the dictionary takes the wrong one: what stands around them decides. A line that no
 * rule can know says it itself, in `said`.
 */

/** Each finds one character; a later rule goes before an earlier one. */
// biome-ignore format: a table
const rules: [reading: string, where: RegExp][] = [
  ['zi0', /(?<=[一-龥])(?<![世亲仙公养分原君天太夫女弟才棋瓜王父男孝莲电量贵骄西])子(?![孙女弹夜])/g],
  ['de0', /(?<=久违|慢慢|轻轻|偷偷|悄悄|好好)地/g],
  // After what is done, "so that"; after who does it, "must".
  ['de0', /得/g],
  ['dei3', /(?<=^|[^一-龥]|[也都就还又再全那真总你我他她它们]|就是|当然|活儿?)得(?![奖救意,.!?…])/g],
  ['de2', /得(?=[奖救意分罪])|(?<=[获取心难赢])得|(?<=^|[^一-龥])得(?=[到,.!…])/g],
  ['zhi3', /只/g],
  ['zhi1', /(?<=[一二两三四五六七八九十百千几这那哪每])只(?![是有能要会想])|(?<=船)只|(?<=[了连养])只(?=[公母小大袜])/g],
  ['zhang3', /长/g],
  ['chang2', /(?<=[变延太么很多更最加腿])长(?!大)|长(?=[发话裙裤袜袖腿颈途城椅短度江久生寿假队方远期时廊])|(?<=[擅专])长|(?<=比.+还|腿一样)长/g],
  ['zhe0', /着/g],
  ['zhao2', /(?<=[不睡找])着|着(?=[火凉急迷])/g],
  ['zhuo2', /着(?=[陆装色])|(?<=[沉执衣])着/g],
  ['huan2', /还(?=[你我他她钱债书完原]|给(?!发)|了?[!,.]|了$)|(?<=[归偿退交]|记得)还|(?<=来)还(?=本)/g],
  ['dao4', /(?<![会摔跌绊推打晕滑吓病累颠压击放翻])倒(?![下塌霉闭卖腾])/g],
  ['gan4', /(?<![晒晾风擦烘吹])干(?=[嘛吗啥活的]|什么|得好|.年)/g],
  ['gan1', /干(?=得快)/g],
  ['fa4', /(?<=[假理长结黑白真秀卷短])发(?![现生光财芽])|发(?=[型胶量圈髻夹廊])/g],
  ['shu3', /(?<![次岁分人])数(?=[羊到完着钱我]|红包|第)/g],
  ['diao4', /(?<=[跑降前后走])调|(?<!空)调(?=[岗去研查换])/g],
  ['ji4', /系(?=[上好紧着鞋]|安全)|(?<=一)系(?=,)/g],
  ['zhan1', /粘/g],
  ['qie1', /(?<![一亲迫密确关急贴])切(?![齿记实合])/g],
  ['juan3', /(?<![试考答问])卷(?![子宗])/g],
  ['za1', /扎(?=[紧俩辫花])|(?<=绳一|包)扎/g],
  ['zuan1', /钻(?=得?[出进到过来去地袋洞])/g],
  ['she3', /舍(?=不?得)/g],
  ['bei1', /背(?=[去带锅包了起])/g],
  ['zhuan4', /转(?=起来|圈|晕|没|了.天)/g],
  ['zha2', /炸(?=[鸡酱薯丸虾串])/g],
  ['feng2', /缝(?=[的好补上衣])/g],
  ['pu1', /铺(?=[地砖床路平])/g],
  ['meng1', /蒙(?=[的错对])/g],
  ['zhong4', /种(?=[在到菜花树瓜])/g],
  ['zhong3', /(?<=[十百千几两])种/g],
  ['xiu3', /(?<=[一两三几])宿/g],
  ['xiang4', /相(?=[框机片册])/g],
  ['jiao1', /教(?=[我你他她会])/g],
  ['jiao4', /(?<=[的一睡午])觉(?!得)/g],
  ['chai1', /(?<=[鬼出公])差/g],
  ['cheng2', /(?<!茂)盛(?=[了饭汤])/g],
  ['huo2', /和(?=面)/g],
  ['ning2', /拧(?=[出干])/g],
  ['wei2', /(?<=封.|成)为|为(?=师)/g],
  ['liang4', /(?<=发)量/g],
  ['tiao3', /挑(?=染)/g],
  ['zuo3', /(?<=一)撮/g],
  ['chu3', /处(?=对象)/g],
  ['hua2', /划(?=船)|(?<=慢)划/g],
  ['sai1', /(?<![堵闭阻])塞(?!外)/g],
];

/** Words whose second syllable is light. */
const light = `
  时候 事情 先生 眼睛 明白 消息 朋友 姑娘 困难 意思 故事 粮食 功夫 工夫 太太 熟悉 老婆 爹爹 对付 商量 气氛
  码头 老爷 收拾 麻烦 热闹 玻璃 媳妇 买卖 招呼 心思 规矩 棺材 讲究 脾气 客气 应付 屁股 舒服 祖宗 谢谢 笑话
  月亮 娘娘 包袱 糊涂 老实 琢磨 核桃 葡萄 戒指 帐篷 窗户 骆驼 妖精 耽误 护士 眉毛 秀才 喉咙 烧饼 欺负 冤枉
  抽屉 玫瑰 怪物 踏实 伙计 闺女 牲口 街坊 指甲 巴掌 火候 丫鬟 星星 罐头 疏忽 哆嗦 芝麻 义气 苍蝇 樱桃 点心
  张罗 在乎 招牌 下巴 福气 叫唤 嘀咕 忽悠 交情 出息 嫂嫂 挑剔 稀罕 篱笆 凑合 石榴 记性 闹腾 岁数 念叨 云彩
  嫁妆 补丁 消停 月饼 耷拉 猩猩 嘟囔 勤快 小气 秀气 邋遢 扑腾 晃悠 煎饼 亮堂 显摆 啰嗦
`;
const lightEnds = new RegExp(
  light
    .match(/\S+/g)!
    .map(([first, second]) => `(?<=${first})${second}`)
    .join('|'),
  'g',
);

/** These are as often one as the other: where neither a word nor a rule tells, the dictionary guesses. */
const doubtful = /^[长干转钻切卷种扎数调缝背假磨倒盛处]$/;

/** Puts right what the dictionary misreads: one syllable for each sign of the sentence. `said` is a line's own: "假没批 jia4 mei2 pi1". */
export function reread(sentence: string, syllables: string[], said?: string): string[] {
  const right = [...syllables];
  for (const { index } of sentence.matchAll(lightEnds)) right[index] = right[index].replace(/\d/, '0');
  for (const [reading, where] of rules) for (const { index } of sentence.matchAll(where)) right[index] = reading;
  for (const entry of said?.split(', ') ?? []) {
    const [words, ...own] = entry.split(' ');
    const start = sentence.indexOf(words);
    if (start < 0 || own.length !== words.length) throw new Error(`"${entry}" does not tell how a part of "${sentence}" is said.`);
    right.splice(start, own.length, ...own);
  }
  return right;
}

/** Where in the sentence neither a word, nor a rule, nor the line itself tells how a character is read. */
export function guessesIn(sentence: string, said = ''): number[] {
  const told = rules.filter(([, where]) => where.source.length > 1).flatMap(([, where]) => [...sentence.matchAll(where)]);
  const sure = new Set(told.map(({ index }) => index));
  let end = 0;
  return segment(sentence, { format: OutputFormat.AllArray }).flatMap((word) => {
    const start = end;
    end += word.length;
    const isTold = word.length > 1 || sure.has(start) || said.includes(sentence[start]);
    return isTold || !doubtful.test(sentence[start]) ? [] : start;
  });
}
