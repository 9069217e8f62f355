/** How much rope one thing makes, and how much higher one stone puts her. */
export const ropeStep = 62;
export const stoneStep = 50;
