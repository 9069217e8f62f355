import { Instance } from '../../Data/Instance';
import { Interstitial } from '../common/Interstitial';
import { isMainApp, tt } from './api';

export class TTInterstitial extends Interstitial {
  static getInstance() {
    return Instance.get(TTInterstitial);
  }

  protected createAd(adUnitId: string) {
    return isMainApp() ? tt().createInterstitialAd({ adUnitId }) : undefined;
  }
}
