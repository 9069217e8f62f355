import { anotherAddress, unstick } from '../assets/unstick';
import type { Images } from '../pixi/pictures';

/** Sheets; enough for two or three scenes and their popups. */
const mostAhead = 28;

/** Milliseconds: long enough for a slow line, and well within what a level waits. */
const patience = 20_000;

export class WebImages implements Images {
  /** Fetched, and not yet unpacked: that takes many times the memory. */
  private readonly ahead = new Map<string, Promise<HTMLImageElement>>();

  async load(url: string) {
    const coming = this.ahead.get(url) ?? fetched(url);
    this.ahead.delete(url);
    const image = await coming;
    await image.decode();
    return image;
  }

  fetchAhead(urls: string[]) {
    for (const url of urls) {
      const image = this.ahead.get(url) ?? fetched(url, 'low');
      // Whoever loads it hears of the failure.
      image.catch(() => {});
      this.ahead.delete(url);
      this.ahead.set(url, image);
    }
    // What was expected longest ago will hardly come any more.
    for (const url of [...this.ahead.keys()].slice(0, -mostAhead)) this.ahead.delete(url);
  }
}

function fetched(url: string, priority: HTMLImageElement['fetchPriority'] = 'auto'): Promise<HTMLImageElement> {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.fetchPriority = priority;
  // A new address ends the request for the one before.
  const from = (address: string) =>
    new Promise<HTMLImageElement>((arrive, fail) => {
      image.onload = () => arrive(image);
      image.onerror = () => fail(new Error(`"${url}" does not come.`));
      image.src = address;
    });
  return unstick(from(url), () => from(anotherAddress(url)), patience);
}
