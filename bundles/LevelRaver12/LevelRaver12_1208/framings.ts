/** The two shots of the couple at the end, as places of "bgRoot". */
export const scene1 = { x: -54.976, y: -939.753, scale: 2.702 };
export const scene2 = { x: -174.614, y: -962.626, scale: 2.222 };
