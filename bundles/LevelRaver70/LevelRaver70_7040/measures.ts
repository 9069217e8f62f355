/** How much rope one thing makes, and how much higher one stone puts her. */
export const ropeStep = 62;
export const stoneStep = 50;
/** How far the frog's tears lift its armchair. */
export const afloat = [-76, 190] as const;
