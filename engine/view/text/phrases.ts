/** Where a word or a phrase ends is guessed from the letters beside a break, the same on every host. */

/** How a row ends, how the next begins, and how much that break hurts. The first rule that fits holds. */
type Rule = [end: RegExp, start: RegExp, cost: number];

const any = /^/;
const hiragana = /[ぁ-ゖ]$/;
const noHiragana = /^[^ぁ-ゖ]/;

const common: Rule[] = [
  [/\d\s$/, any, 30],
  // The silence between two sentences belongs to the second.
  [/[。！!？?]…+$/, any, 6],
  [/[。！!？?…]["”’」』）)]?$/, any, -2],
  [/[\s、，,：:；;～〜—]["”’」』）)]?$/, any, 0],
  [any, /^[（(「『《“]/, 2],
  [/\d[公厘毫千万萬分小時]$/, noHiragana, 30],
];

const japanese: Rule[] = [
  ...common,
  [/[ァ-ヺー]$/, /^[ァ-ヺ]/, 30],
  // These two belong to the noun after them.
  [/[おご]$/, any, 12],
  [/を$/, any, 1],
  [any, /^(から|まで|けど|だけ|ので)/, 11],
  [any, /^(はず|もの|とき|こと|わけ)/, 6],
  [/[はがにへでともてら]$/, /^([^ぁ-ゖ]|[おご])/, 1],
  [/[のなたるいうく]$/, noHiragana, 3],
  [hiragana, noHiragana, 5],
  [any, /^[はがをにへでとものん]/, 14],
  [/([いたてだる]から|まで|けど|ので)$/, any, 3],
  [/[はがにへでものて]$/, any, 6],
  [any, /^[ァ-ヺ\d]/, 5],
  [/[ァ-ヺー]$/, noHiragana, 5],
  [any, any, 12],
];

/** By the little words that lean on the word before them, on the one after them, or begin a phrase. */
const chinese: Rule[] = [
  ...common,
  [any, /^[的了着著得们們子儿兒吧吗嗎呢啊呀啦嘛么麼里裡面边邊]/, 14],
  [/[一两兩几幾不没沒这這那每第小老大最]$/, any, 12],
  [/[的了着著们們]$/, any, 4],
  [any, /^[把给給和在就都也还還再才从從让讓被比不没沒这這那我你他她它怎拖\d]/, 4],
  [/[把给給和在是到个個我你他她它]$/, any, 5],
  [any, any, 9],
];

/**
 * With blanks: best after a sentence, or else before a little word that begins a phrase, but not after one that leans on
 * what follows; `both` do both. `inside` is the cost of any other break.
 */
function spaced(inside: number, both: string, leaning: string, starting: string): Rule[] {
  const oneOf = (words: string) => `(${both} ${words})`.replaceAll(' ', '|');
  return [
    // The number of a step.
    [/(^|\s)\d+\.\s+$/, any, 20],
    [/[.!?…]["')”’]*\s+$/, any, -1],
    [/[,;:~—–]["')”’]*\s+$/, any, 1],
    // One word cut off from its sentence.
    [/[,.!?;:…]["')”’]*\s+\S+\s+$/, any, 8],
    [any, /^\S+[,.!?;:…]["')”’]*\s/, 7],
    [new RegExp(`(^|[\\s"'(“])(\\d+|${oneOf(leaning)})\\s+$`, 'i'), any, 7],
    [any, new RegExp(`^${oneOf(starting)}\\s`, 'i'), 2],
    [any, any, inside],
  ];
}

const english = spaced(
  4,
  'to of in on at for from with and or but out',
  'a an the my your his our their its i he she we they',
  'if when than that who into is are till',
);
/** Most of its words have two syllables with a blank between them. */
const vietnamese = spaced(
  6,
  'một những các là của để cho với ở mà thì có bị được không chưa đã đang sẽ đừng đâu',
  'mười mỗi mấy từ',
  'khỏi nên vì nhưng phải cũng còn vẫn',
);

/** A row of one letter, or of one word that is no sentence, and what it costs. */
const oneLetter = /^[^\s!-/:-@、。，！？…」』）”][\s!-/:-@、。，！？…」』）”]*$/;
const oneWord = /[^\s.!?…]\s+$|\S$/;
/** More than any choice of breaks can cost: none is worth another row. */
const rowCost = 1e5;
const unevenCost = 0.15;
/** From here on a break without a blank tears a word. */
const tornCost = 9;

/** A sentence in Latin letters may quote a Chinese word. */
const hasNoBlanks = (text: string) => /[\u3040-\u9fff]/.test(text) && !/[a-z] \S+ \S+ [a-z]/i.test(text);

function rulesFor(text: string): [rules: Rule[], lonely: RegExp, lonelyCost: number] {
  if (hasNoBlanks(text)) return [/[ぁ-ヺ]/.test(text) ? japanese : chinese, oneLetter, 40];
  return [/[đơưạ-ỹ]/i.test(text) ? vietnamese : english, oneWord, 4];
}

interface Unit {
  text: string;
  width: number;
  /** Without the blanks at its end, which take no room at the end of a row. */
  bare: number;
}

interface Room {
  /** In letters' sizes, like the units' widths. */
  limit: number;
  /** Rows of about one length, instead of full ones and a rest. */
  even: boolean;
}

/** Where rows begin, the first aside, and whether one begins inside a word. */
interface Parting {
  starts: number[];
  isTorn: boolean;
}

/** How far above the mean a row may be where only reading better speaks for it: a wide bubble hides more of the stage. */
const longest = 1.5;

/** The fewest rows into which the units go, parted where it hurts least. A unit wider than the room has a row of its own. */
export function inPhrases(units: Unit[], room: Room): Parting {
  const text = units.map((unit) => unit.text).join('');
  const found = parted(text, units, room);
  const count = found.starts.length + 1;
  if (count === 1 || !room.even || hasNoBlanks(text)) return found;
  const mean = units.reduce((sum, { width }) => sum + width, 0) / count;
  const closer = parted(text, units, { ...room, limit: Math.min(room.limit, mean * longest) });
  return closer.starts.length < count ? closer : found;
}

function parted(text: string, units: Unit[], { limit, even }: Room): Parting {
  const [rules, lonely, lonelyCost] = rulesFor(text);
  const best: (Parting & { cost: number })[] = [{ cost: 0, starts: [], isTorn: false }];
  let at = 0;
  for (let end = 1; end <= units.length; end++) {
    const isLast = end === units.length;
    const unit = units[end - 1];
    at += unit.text.length;
    const before = text.slice(Math.max(0, at - 16), at);
    const after = text.slice(at, at + 16);
    const breakCost = isLast ? 0 : rules.find(([ends, starts]) => ends.test(before) && starts.test(after))![2];
    let width = unit.bare - unit.width;
    for (let start = end - 1; start >= 0; start--) {
      width += units[start].width;
      if (start < end - 1 && width > limit) break;
      const uneven = even ? width : isLast ? 0 : limit - width;
      const isLonely = start === end - 1 && lonely.test(unit.text);
      const cost = best[start].cost + rowCost + breakCost + unevenCost * uneven ** 2 + (isLonely ? lonelyCost : 0);
      if (!best[end] || cost <= best[end].cost) {
        const isTorn = best[start].isTorn || breakCost >= tornCost;
        best[end] = { cost, starts: start ? [...best[start].starts, start] : [], isTorn };
      }
    }
  }
  return best[units.length];
}
