/** The lines between the pairs take them in turn, and so do the light sticks of those who are won over. */
export const colours = [
  '#a6a9ea',
  '#9fd0b0',
  '#e6d9eb',
  '#b6cfd6',
  '#ead6a6',
  '#ee6666',
  '#d8ebe9',
  '#d3eaa6',
  '#e7e0ce',
  '#deb6f1',
  '#ffd9a0',
  '#ffa9a0',
];
