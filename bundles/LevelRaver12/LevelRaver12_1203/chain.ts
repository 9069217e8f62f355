/** By how much each link reaches into the one above it. */
export const overlap = 17;
/** Where the places of her bubble are counted from while she hangs: beside the chain, not on it. */
export const bubbleOrigin = { x: 96, y: -236 };
export const bubbleBesideHim = { x: -130, y: -240 };
