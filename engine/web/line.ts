/** What comes over a line that may be slow, break off, or hang. */

/** Milliseconds without a byte after which a request is taken to hang. */
const patience = 6000;
/** After a try that failed, in milliseconds. */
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
  // The browser goes on from what it has got; but it would also wait on for what hangs.
  let cache: RequestCache = 'default';
  const parts: Part[] = [];
  for (const pause of pauses) {
    try {
      return await tryOnce(url, wishes, cache, parts);
    } catch (error) {
      if (wishes.signal?.aborted || !navigator.onLine) throw error;
      if (error === hangs) cache = 'reload';
      else await new Promise((done) => setTimeout(done, pause));
    }
  }
  return tryOnce(url, wishes, cache, parts);
}

type Part = Uint8Array<ArrayBuffer>;

const hangs = new Error('Nothing comes any more.');

/** `parts` are what earlier tries have got; only the rest is asked for. */
async function tryOnce(url: string, { priority, signal }: Wishes, cache: RequestCache, parts: Part[]): Promise<Blob> {
  const stop = new AbortController();
  const end = () => stop.abort();
  let isHanging = false;
  let isPacked = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      isHanging = true;
      end();
    }, patience);
  };
  signal?.addEventListener('abort', end);
  if (open.push(wait) <= atOnce) wait();
  try {
    if (signal?.aborted) end();
    const got = parts.reduce((sum, { length }) => sum + length, 0);
    const headers = got > 0 ? { Range: `bytes=${got}-` } : undefined;
    const response = await fetch(url, { signal: stop.signal, priority, cache, headers });
    if (response.status !== 206) parts.length = 0;
    // What was packed for the way can't be counted.
    isPacked = response.headers.has('Content-Encoding');
    if (!response.ok) throw new Error(`"${url}" does not come: status ${response.status}.`);
    for (const reader = response.body!.getReader(); ; ) {
      wait();
      line.comes();
      const { done, value } = await reader.read();
      if (done) return new Blob(parts, { type: response.headers.get('Content-Type') ?? '' });
      parts.push(value);
    }
  } catch (error) {
    if (isPacked) parts.length = 0;
    throw isHanging ? hangs : error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
    const place = open.indexOf(wait);
    open.splice(place, 1);
    // The next one's turn has come.
    if (place < atOnce) open[atOnce - 1]?.();
  }
}
