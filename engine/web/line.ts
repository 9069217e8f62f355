/** What comes over a line that may be slow, break off, or hang. */

/** Milliseconds without a byte after which a request is taken to hang. */
const patience = 6000;
/** Milliseconds after a try that failed. Asked at once, a browser would wait on for what hangs; a moment later it goes on from what it has got. */
const pauses = [200, 600, 1400];
/** A browser may keep only so many requests under way to a server; the others wait inside it for their turn. */
const atOnce = 6;

/** In the order in which they were made, each with what starts its clock. */
const open: (() => void)[] = [];

/** Told of every piece that arrives. */
export const line = { comes: () => {} };

export interface Wishes {
  priority?: RequestPriority;
  /** Ends it for good. */
  signal?: AbortSignal;
}

/** Fetches a file. A request that hangs is ended before the next is made, so that it holds no line to the server. */
export async function bring(url: string, wishes: Wishes = {}): Promise<Blob> {
  for (const pause of pauses) {
    try {
      return await tryOnce(url, wishes);
    } catch (error) {
      if (wishes.signal?.aborted) throw error;
      await new Promise((done) => setTimeout(done, pause));
      // Not before the pause: whoever hears of it may ask again at once.
      if (!navigator.onLine) throw error;
    }
  }
  return tryOnce(url, wishes);
}

async function tryOnce(url: string, { priority, signal }: Wishes): Promise<Blob> {
  const stop = new AbortController();
  const parts: Uint8Array<ArrayBuffer>[] = [];
  // Stopped before it is answered, a request would take with it what the browser has kept of the file.
  const end = () => {
    if (parts.length > 0) stop.abort();
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => stop.abort(new Error(`Nothing comes of "${url}" any more.`)), patience);
  };
  signal?.addEventListener('abort', end);
  if (open.push(wait) <= atOnce) wait();
  try {
    if (signal?.aborted) stop.abort();
    const response = await fetch(url, { signal: stop.signal, priority });
    if (!response.ok) throw new Error(`"${url}" does not come: status ${response.status}.`);
    for (const reader = response.body!.getReader(); ; ) {
      wait();
      line.comes();
      const { done, value } = await reader.read();
      if (done) return new Blob(parts, { type: response.headers.get('Content-Type') ?? '' });
      parts.push(value);
      if (signal?.aborted) end();
    }
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
    const place = open.indexOf(wait);
    open.splice(place, 1);
    // The next one's turn has come.
    if (place < atOnce) open[atOnce - 1]?.();
  }
}
