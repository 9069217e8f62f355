import { Instance } from '../../Data/Instance';
import { Interstitial } from '../common/Interstitial';
import { wx } from './api';

export class WXInterstitial extends Interstitial {
  static getInstance() {
    return Instance.get(WXInterstitial);
  }

  protected createAd(adUnitId: string) {
    return wx().createInterstitialAd({ adUnitId });
  }
}
