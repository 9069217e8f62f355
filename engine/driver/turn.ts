/** While something loads. In a browser this rests, since a row of timers is held to 4 ms each. */
export const rest: () => Promise<void> =
  typeof setImmediate === 'function' ? () => new Promise((done) => setImmediate(done)) : () => new Promise((done) => setTimeout(done));

function byMessage() {
  const { port1, port2 } = new MessageChannel();
  const waiting: (() => void)[] = [];
  port1.onmessage = () => waiting.shift()?.();
  return () =>
    new Promise<void>((done) => {
      waiting.push(done);
      port2.postMessage(0);
    });
}

/** Lets promises and whatever else waits outside the engine have their turn, as a browser does between frames. */
export const turn = typeof setImmediate !== 'function' && typeof MessageChannel === 'function' ? byMessage() : rest;
