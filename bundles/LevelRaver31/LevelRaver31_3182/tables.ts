/**
 * Ties the names of items and figures in the scene to the keys of what is said. The helper puts
 * the level's prefix in front, so 'text7' becomes 'level3182.text7'. The jobs are in the order in
 * which the losing solution drags them, and an empty `worn` means no extra node is put on her.
 */
const lines = (...names: string[]) => names.map((name) => `level3182.${name}`);

/** In turn: what the foreman brings, what she wears for it, and what Gran says as she takes the wage. */
export const jobs = [
  { item: 'cloth1Drag', still: 'cloth1', worn: [], snatched: lines('text7', 'text6') },
  { item: 'chuandanDrag', still: 'chuandan0', worn: ['chuandan'], snatched: lines('text8') },
  { item: 'toukuiDrag', still: 'toukui0', worn: ['toukui'], snatched: lines('text9') },
  { item: 'guochanDrag', still: 'guochan0', worn: ['chan'], snatched: lines('text10') },
  { item: 'waimaiDrag', still: 'waimai0', worn: ['waimaibei', 'waimaibei2'], snatched: lines('text11') },
];

/** On the building site. */
export const saidOutside = lines('text3', 'text5', 'text6', 'text13', 'text14', 'text17', 'text18', 'text19');

/**
 * No key stands in two rows, so a line leads to one group of figures.
 */
export const subtitleSpeakers = [
  { figures: ['jingyaSp', 'woman0', 'woman1'], lines: lines('added1', 'added5', 'text14', 'text5', 'text6') },
  { figures: ['woman3', 'woman4', 'woman5', 'freeWoman'], lines: lines('text17', 'text18', 'text19', 'text28') },
  { figures: ['brother', 'manBreath'], lines: lines('text15') },
  { figures: ['baogongtou'], lines: lines('text3') },
  { figures: ['chaocai', 'chaocaiEnd', 'oldWomanEndSp'], lines: lines('added3', 'added4', 'text16', 'text23', 'text29') },
  { figures: ['qiangqian1', 'qiangqian2'], lines: lines('text4', 'sound1', 'sound2', 'sound3', 'sound4', 'sound5') },
];
