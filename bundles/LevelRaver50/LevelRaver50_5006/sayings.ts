const steps: Record<string, readonly [down: number, right: number]> = { U: [-1, 0], D: [1, 0], L: [0, -1], R: [0, 1] };

/** The first key by row and column, and the way from there. No character comes twice, so no saying can use up another's key. */
const ways: [text: string, row: number, column: number, way: string][] = [
  ['秋裤穿上没有别冻着', 1, 0, 'DDDDRRRR'],
  ['隔壁小王家孩子都会打酱油啦', 0, 0, 'RRRRRRRRDDDD'],
  ['多喝点热水', 2, 1, 'DDRR'],
  ['房间乱得跟猪窝一个样', 1, 1, 'RRRRRRDDD'],
  ['少玩破手机', 2, 2, 'RRRR'],
  ['起床', 4, 4, 'R'],
  ['外卖不干净', 5, 8, 'DDDD'],
  ['钱是大风刮来的吗', 3, 2, 'RRRRDDR'],
  ['妈全为你好', 6, 4, 'DRRD'],
  ['压岁红包我先保管', 5, 5, 'DRRDDDL'],
  ['太阳已经晒到屁股', 7, 0, 'DDRRRRR'],
  ['赶紧睡觉', 6, 0, 'RRR'],
  ['出门关灯', 7, 1, 'DRU'],
  ['再吃两碗', 7, 3, 'DRR'],
];

export const sayings = ways.map(([text, row, column, way], i) => {
  const places = [{ row, column }];
  for (const step of way) {
    const last = places[places.length - 1];
    places.push({ row: last.row + steps[step][0], column: last.column + steps[step][1] });
  }
  return { text, line: `level5006.sound${i + 1}`, places, keys: places.map((place) => `key_${place.row}_${place.column}`) };
});

/** A saying in any language, dealt out to its keys: by words where it has blanks, else by characters. */
export function dealOut(text: string, keys: number): string[] {
  const pieces = text.includes(' ') ? text.split(' ') : [...text];
  const cut = (key: number) => Math.ceil((key * pieces.length) / keys);
  return Array.from({ length: keys }, (_, key) => pieces.slice(cut(key), cut(key + 1)).join(''));
}
