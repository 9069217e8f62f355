/** What the script and the drawings have to agree on. */
export const topFloor = 9;
/** How far the town sinks, and the dial's needle turns, with each floor. */
export const sinkAFloor = 80;
export const degreesAFloor = 16;
/** How much lower her head is when she squats. */
export const squatDepth = 76;
/** From where a girder waits above the window to where it has sunk out of sight. */
export const windowHeight = 620;
