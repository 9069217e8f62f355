/** Not `dist/`: these releases carry made-up settings, and must never be handed in. */
export const folder = '.cache/release';
