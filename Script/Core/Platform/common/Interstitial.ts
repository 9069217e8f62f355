import { log } from 'engine';
import type { InterstitialAd } from './api';
import { offered } from './offered';

/** One interstitial at a time, made anew for each show. Nobody hears how it went. */
export abstract class Interstitial {
  private interstitialAd: InterstitialAd | undefined;

  protected abstract createAd(adUnitId: string): InterstitialAd | undefined;

  show(adUnitId: string | undefined): void {
    this.close();
    const made = adUnitId ? this.createAd(adUnitId) : undefined;
    if (!made) return;
    const ad = offered(made);
    this.interstitialAd = ad;
    // Another may take its place while it loads.
    const isCurrent = () => this.interstitialAd === ad;
    ad.onClose(this.close);
    ad.load()
      .then(() => {
        log.log('插屏拉取成功');
        return isCurrent() && ad.show();
      })
      .catch((reason) => {
        log.log('插屏拉取失败', reason);
        if (isCurrent()) this.close();
      });
  }

  readonly close = (): void => {
    this.interstitialAd?.offClose(this.close);
    this.interstitialAd?.destroy();
    this.interstitialAd = undefined;
  };
}
