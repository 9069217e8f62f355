import type { Images } from '../pixi/pictures';
import { bring } from './line';

/** Sheets; enough for two or three scenes and their popups. */
const mostAhead = 28;
/** What may never be needed comes in a thin stream, so that little is half done when the line is wanted. */
const streamsAhead = 2;
/** Milliseconds for which the line is kept free for a scene: from when it is chosen to its first picture, and between two of them. */
const rest = { first: 8000, next: 400 };
/** Milliseconds in which a scene says what it wants of all that is under way. */
const moment = 50;

interface Order {
  /** 0 is what is fetched ahead; of all else the latest scene's goes first. */
  rank: number;
  readonly coming: Promise<Blob>;
  arrive(file: Blob): void;
  fail(error: unknown): void;
  /** Only while it is under way. */
  stop?: AbortController;
}

export class WebImages implements Images {
  /** Fetched, and not yet unpacked: that takes many times the memory. */
  private readonly ahead = new Map<string, Blob>();
  private readonly orders = new Map<string, Order>();
  private scene = 1;
  private timer: ReturnType<typeof setTimeout> | undefined;

  async load(url: string) {
    const file = this.ahead.get(url) ?? (await this.order(url, this.scene));
    this.ahead.delete(url);
    return unpack(url, file);
  }

  fetchAhead(urls: string[]) {
    for (const url of urls) {
      const known = this.ahead.get(url);
      if (known) this.keep(url, known);
      // Whoever loads it hears of the failure.
      else this.order(url, 0).catch(() => {});
    }
  }

  giveWay() {
    const scene = ++this.scene;
    setTimeout(() => {
      if (scene !== this.scene) return;
      for (const order of this.orders.values()) if (order.rank < scene) stop(order);
      this.tendIn(rest.first);
    }, moment);
  }

  hurry(url: string) {
    if (this.orders.has(url)) void this.order(url, this.scene);
  }

  private keep(url: string, file: Blob) {
    this.ahead.delete(url);
    this.ahead.set(url, file);
    // What was expected longest ago will hardly come any more.
    for (const old of [...this.ahead.keys()].slice(0, -mostAhead)) this.ahead.delete(old);
  }

  private order(url: string, rank: number): Promise<Blob> {
    let order = this.orders.get(url);
    if (!order) {
      let [arrive, fail]: [Order['arrive'], Order['fail']] = [() => {}, () => {}];
      const coming = new Promise<Blob>((resolve, reject) => ([arrive, fail] = [resolve, reject]));
      this.orders.set(url, (order = { rank, coming, arrive, fail }));
    }
    order.rank = Math.max(order.rank, rank);
    this.tend();
    return order.coming;
  }

  /** What is wanted most has the line to itself. All else stops, and later goes on from where it was. */
  private tend() {
    clearTimeout(this.timer);
    const top = Math.max(...[...this.orders.values()].map(({ rank }) => rank));
    let streams = 0;
    for (const [url, order] of this.orders) {
      if (order.rank === top && (top > 0 || ++streams <= streamsAhead)) {
        if (!order.stop) void this.run(url, order);
      } else {
        stop(order);
      }
    }
  }

  private tendIn(milliseconds: number) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.tend(), milliseconds);
  }

  private async run(url: string, order: Order) {
    const own = new AbortController();
    order.stop = own;
    try {
      const file = await bring(url, { signal: own.signal, priority: order.rank > 0 ? 'auto' : 'low' });
      if (order.rank === 0) this.keep(url, file);
      order.arrive(file);
    } catch (error) {
      if (order.stop !== own) return;
      order.fail(error);
    }
    this.orders.delete(url);
    if (this.orders.size > 0) this.tendIn(order.rank > 0 ? rest.next : 0);
  }
}

/** What has come of it stays with the browser. */
function stop(order: Order) {
  order.stop?.abort();
  order.stop = undefined;
}

/** Unpacked beside the game: a card that is given an <img> unpacks it once more, and everything stands still meanwhile. */
async function unpack(url: string, file: Blob) {
  if (typeof createImageBitmap === 'function') {
    // Some browsers have it, but can't be told how.
    const picture = await createImageBitmap(file, { premultiplyAlpha: 'premultiply' }).catch(() => undefined);
    if (picture) return picture;
  }
  const image = new Image();
  // It lies in the browser's cache now.
  image.src = url;
  await image.decode();
  return image;
}
