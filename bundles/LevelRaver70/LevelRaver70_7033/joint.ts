/** How much neck one thing makes. */
export const joint = 52;
