import { engine } from 'engine';
import type { VideoAd } from '../common/api';

/** Seconds that OPPO may take to say whether a video comes. After that it is asked to show one all the same. */
const patience = 10;

/** OPPO fetches a video only when told to, and shows none that has not come. So the next one is fetched ahead, as other hosts do. */
export class OPPOVideo implements VideoAd {
  private isHere = false;
  private coming: Promise<void> | undefined;
  private isWanted = false;

  constructor(private readonly ad: VideoAd) {
    this.fetchAhead();
  }

  async show() {
    this.isWanted = true;
    if (!this.isHere) throw new Error('No video has come yet.');
    this.isHere = false;
    await this.ad.show();
  }

  load() {
    this.coming ??= this.fetch();
    return this.coming;
  }

  destroy() {
    this.ad.destroy();
  }

  /** That none has come is no news for somebody who wants none. */
  onError(listener: Parameters<VideoAd['onError']>[0]) {
    this.ad.onError((error) => (this.isHere || this.isWanted) && listener(error));
  }

  onClose(listener: Parameters<VideoAd['onClose']>[0]) {
    this.ad.onClose((end) => {
      listener(end);
      this.fetchAhead();
    });
  }

  private fetchAhead() {
    this.isWanted = false;
    this.load().catch(() => {});
  }

  private async fetch() {
    try {
      await Promise.race([this.ad.load(), new Promise<void>((done) => engine.setTimer(done, patience * 1000))]);
      this.isHere = true;
    } finally {
      this.coming = undefined;
    }
  }
}
