import type { VideoAd } from '../common/api';

/** OPPO fetches a video only when told to, and shows none that has not come. So the next one is fetched ahead, as other hosts do. */
export class OPPOVideo implements VideoAd {
  private isHere = false;
  /** On its way before anybody wants it. */
  private ahead: Promise<void> | undefined;
  /** Until then nobody hears that none has come. */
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

  /** OPPO may keep silent: whoever has waited in vain has it fetched anew. */
  load() {
    const coming = this.ahead ?? this.fetch();
    this.ahead = undefined;
    return coming;
  }

  destroy() {
    this.ad.destroy();
  }

  onError(listener: Parameters<VideoAd['onError']>[0]) {
    this.ad.onError((error) => this.isWanted && listener(error));
  }

  onClose(listener: Parameters<VideoAd['onClose']>[0]) {
    this.ad.onClose((end) => {
      listener(end);
      this.fetchAhead();
    });
  }

  private async fetch() {
    this.isHere = false;
    await this.ad.load();
    this.isHere = true;
  }

  private fetchAhead() {
    this.isWanted = false;
    this.ahead = this.fetch();
    const forget = () => (this.ahead = undefined);
    this.ahead.then(forget, forget);
  }
}
