/** Chinese and Japanese have no blanks. Where a word ends is guessed from the letters beside a break, the same on every host. */

/** How a row ends, how the next begins, and how much that break hurts. The first rule that fits holds. */
type Rule = [end: RegExp, start: RegExp, cost: number];

const any = /^/;
const hiragana = /[ぁ-ゖ]$/;
const noHiragana = /^[^ぁ-ゖ]/;

const common: Rule[] = [
  [/\d\s$/, any, 30],
  [/[\s、。，,！!？?：:；;…～〜—]["”’」』）)]?$/, any, 0],
  [any, /^[（(「『《“]/, 2],
  [/\d[公厘毫千万萬分小時]$/, noHiragana, 30],
];

const japanese: Rule[] = [
  ...common,
  [/[ァ-ヺー]$/, /^[ァ-ヺ]/, 30],
  // These two belong to the noun after them.
  [/[おご]$/, any, 12],
  [/を$/, any, 1],
  [/[はがにへでともてら]$/, /^([^ぁ-ゖ]|[おご])/, 1],
  [/[のなたるいうく]$/, noHiragana, 3],
  [hiragana, noHiragana, 5],
  [any, /^[はがをにへでとものん]/, 14],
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

const lonely = /^[^\s!-/:-@、。，！？…」』）”][\s!-/:-@、。，！？…」』）”]*$/;
const lonelyCost = 40;
/** More than any choice of breaks can cost: none is worth another row. */
const rowCost = 1e5;
const unevenCost = 0.15;

/** A sentence in Latin letters may quote a Chinese word. */
export const hasNoBlanks = (text: string) => /[\u3040-\u9fff]/.test(text) && !/[a-z] \S+ \S+ [a-z]/i.test(text);

interface Room {
  /** Both in letters' sizes. */
  limit: number;
  widthOf: (text: string) => number;
  /** Rows of about one length, instead of full ones and a rest. */
  even: boolean;
}

/** The fewest rows into which the units go, parted where it hurts least. A unit wider than the room has a row of its own. */
export function inPhrases(units: string[], { limit, widthOf, even }: Room): string[] {
  const rules = /[ぁ-ヺ]/.test(units.join('')) ? japanese : chinese;
  const widths = units.map(widthOf);
  const best = [{ cost: 0, rows: [] as string[] }];
  for (let end = 1; end <= units.length; end++) {
    const isLast = end === units.length;
    const unit = units[end - 1];
    const breakCost = isLast ? 0 : rules.find(([before, after]) => before.test(unit) && after.test(units[end]))![2];
    // Blanks at a row's end take no room.
    let width = widthOf(unit.trimEnd()) - widths[end - 1];
    let row = '';
    for (let start = end - 1; start >= 0; start--) {
      width += widths[start];
      if (row && width > limit) break;
      row = units[start] + row;
      const uneven = even ? width : isLast ? 0 : limit - width;
      const cost = best[start].cost + rowCost + breakCost + unevenCost * uneven ** 2 + (lonely.test(row) ? lonelyCost : 0);
      if (!best[end] || cost <= best[end].cost) best[end] = { cost, rows: [...best[start].rows, isLast ? row : row.trimEnd()] };
    }
  }
  return best[units.length].rows;
}
