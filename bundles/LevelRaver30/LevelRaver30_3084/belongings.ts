export interface Belonging {
  /** Where its two forms stand: the cardboard one, and the true one. */
  group: string;
  sham: string;
  truth: string;
  /** The number of its name; that of his excuse is three higher. */
  text: number;
  worth: number;
  /** None for what really is cheap. */
  tipIndex?: number;
}

const million = 1_000_000;
export const debt = 100 * million;

/** All twelve together are worth the debt, to the penny. */
export const belongings: Record<string, Belonging> = {
  answer1: { group: 'draw', sham: '#h1', truth: '$h2', text: 1, worth: 20 * million, tipIndex: 9 },
  answer2: { group: 'light', sham: '#d1', truth: '$d2', text: 2, worth: 3 * million, tipIndex: 8 },
  answer3: { group: 'book', sham: '#sj1', truth: '$fcz2', text: 3, worth: 30 * million, tipIndex: 7 },
  answer4: { group: 'cabinet', sham: '#gz1', truth: '$bxg2', text: 4, worth: 12 * million, tipIndex: 2 },
  answer5: { group: 'dai', sham: '#suliaodai1', truth: '$bb2', text: 13, worth: million, tipIndex: 11 },
  answer6: { group: 'sofa', sham: '#sf1', truth: '$sf2', text: 6, worth: 2 * million, tipIndex: 3 },
  answer7: { group: 'man', sham: '#qg1', truth: '$qg2', text: 8, worth: 4 * million, tipIndex: 6 },
  answer8: { group: 'grandma', sham: '#laonainai', truth: '$qf2', text: 9, worth: 7 * million, tipIndex: 5 },
  answer9: { group: 'bed', sham: '#c1', truth: '$c2', text: 7, worth: 9 * million, tipIndex: 4 },
  answer10: { group: 'cola', sham: '#kele1', truth: '$mt2', text: 12, worth: million, tipIndex: 10 },
  answer11: { group: 'food', sham: '#mt1', truth: '$cai2', text: 11, worth: 8 },
  answer12: { group: 'table2', sham: '#zz1', truth: '$zz2', text: 10, worth: 6 * million, tipIndex: 1 },
  answer13: { group: 'rug', sham: 'lumpyRug', truth: '$qian2', text: 5, worth: 5 * million, tipIndex: 0 },
};
