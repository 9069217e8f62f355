/** Where the patients stand when they are not in the chair: on the stage as it is drawn, and how large. */
const standing = (x: number, y: number, size: number) => ({ x: x - 375, y: 667 - y, scaleX: size, scaleY: size });

/** From the head of the queue to its end. */
export const inLine = [
  standing(580, 1050, 0.56),
  standing(694, 1045, 0.56),
  standing(712, 918, 0.5),
  standing(626, 914, 0.5),
  standing(536, 910, 0.5),
  standing(500, 800, 0.45),
  standing(586, 796, 0.45),
  standing(676, 792, 0.45),
  standing(716, 690, 0.41),
  standing(634, 686, 0.41),
  standing(548, 682, 0.41),
  standing(462, 678, 0.41),
];

/** The first eleven, when they come back to say thank you. */
export const thanking = [
  standing(104, 1110, 0.68),
  standing(648, 1105, 0.68),
  standing(706, 930, 0.56),
  standing(608, 880, 0.56),
  standing(196, 890, 0.58),
  standing(68, 885, 0.58),
  standing(128, 715, 0.54),
  standing(268, 700, 0.54),
  standing(400, 668, 0.52),
  standing(530, 700, 0.54),
  standing(660, 705, 0.54),
];
