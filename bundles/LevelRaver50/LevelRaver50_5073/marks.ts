/** What tells the three apart. Hair, the print on the gown, the arm, the foot; a ghost's face, or her tears. */
export const bonesToDeactivate = [
  ...['tou-fense', 'tou-kase', 'tou-lanse'],
  ...['taiyin-hua', 'taiyin-aixin', 'taiyin-zhizhu'],
  ...['lw-shangba', 'lw-shangkou'],
  ...['jiao-zhong', 'jiao-bengdai', 'jiao-fadou', 'jiao-fadou2', 'jiao-fadou3'],
  ...['tou-gui', 'tou-ku'],
];

/** Each shows one more of its marks with every question. */
const lookalike =
  (face: string, ...marks: string[][]) =>
  (question: number) => [face, ...marks.slice(0, question).flat()];
const real = lookalike('tou-ku', ['tou-fense'], ['taiyin-hua'], ['lw-shangba'], ['jiao-zhong']);
const brown = lookalike('tou-gui', ['tou-kase'], ['taiyin-zhizhu'], [], ['jiao-fadou', 'jiao-fadou2', 'jiao-fadou3']);
const blue = lookalike('tou-gui', ['tou-lanse'], ['taiyin-aixin'], ['lw-shangkou'], ['jiao-bengdai']);

/** From left to right: at the start, then at each question. */
export const lineUps = [
  [brown(1), real(1), blue(1)],
  [brown(1), blue(1), real(1)],
  [real(2), blue(2), brown(2)],
  [brown(3), blue(3), real(3)],
  [brown(4), real(4), blue(4)],
  [real(5), real(5), real(5)],
];
