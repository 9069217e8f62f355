/** How much neck one thing makes. */
export const joint = 52;
/** Where a thing lies in the neck once all has grown together, by the order in which they came. */
export const spotIn = (order: number): [x: number, y: number] => [order % 2 ? 14 : -8, 34 + order * 50];
