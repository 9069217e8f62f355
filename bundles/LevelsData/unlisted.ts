/** Levels that stand in no list and count for nothing. Each is entered by the name of its scene. */
export const unlisted = [
  3170, 3177, 3185, 3187, 3188, 3191, 4077, 4078, 4080, 4081, 4095, 5006, 5010, 7003, 7005, 1201, 1202, 1203, 1204, 1205, 1206, 1207, 1208,
];
