/** Everything that the build makes of the text files. */

export { levelClips } from './clips';
export { levelFiles } from './sources';
export { languageTables, levelTable, reverseTable, startTable, type Table } from './tables';
