/** Lets promises and whatever else waits outside the engine have their turn, as a browser does between frames. */
export const turn: () => Promise<void> =
  typeof setImmediate === 'function' ? () => new Promise((done) => setImmediate(done)) : () => new Promise((done) => setTimeout(done));
