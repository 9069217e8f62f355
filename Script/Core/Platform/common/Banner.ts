import { log } from 'engine';
import type { BannerAd, BannerStyle } from './api';
import { offered } from './offered';

const kinds = ['Load', 'Error', 'Resize'] as const;
const note = (news?: unknown) => log.log('banner', news ?? '');

/** Banners by unit. The first that is shown can be hidden for a while and brought back. */
export abstract class Banner {
  private readonly bannerAds = new Map<string, BannerAd>();
  private showing = '';

  protected abstract createAd(options: { adUnitId: string; adIntervals: number }): BannerAd | undefined;

  create(adUnitId: string, style?: BannerStyle): BannerAd | undefined {
    const ad = this.bannerAds.get(adUnitId) ?? this.add(adUnitId);
    if (ad && style) ad.style = style;
    return ad;
  }

  private add(adUnitId: string) {
    log.log('开始创建banner：');
    const made = adUnitId ? this.createAd({ adUnitId, adIntervals: 30 }) : undefined;
    if (!made) return undefined;
    const ad = offered(made);
    for (const kind of kinds) ad[`on${kind}`](note);
    this.bannerAds.set(adUnitId, ad);
    return ad;
  }

  show(adUnitId: string, style?: BannerStyle): void {
    if (this.showing === adUnitId) return;
    const ad = this.bannerAds.get(adUnitId) ?? this.create(adUnitId, style);
    if (!ad) return;
    ad.show().catch(note);
    this.showing ||= adUnitId;
  }

  /** Unlike `show`, it gives the style to a banner that is there already. */
  createAndShow(adUnitId: string, style?: BannerStyle): void {
    if (this.create(adUnitId, style)) this.show(adUnitId);
  }

  hide(adUnitId: string): void {
    this.bannerAds.get(adUnitId)?.hide();
    if (this.showing === adUnitId) this.showing = '';
  }

  tempHide(): void {
    this.bannerAds.get(this.showing)?.hide();
  }

  tempShow(): void {
    this.bannerAds.get(this.showing)?.show().catch(note);
  }

  refreshAD(adUnitId: string, style?: BannerStyle): void {
    this.destroy(adUnitId);
    this.createAndShow(adUnitId, style);
  }

  destroy(adUnitId: string): void {
    const ad = this.bannerAds.get(adUnitId);
    if (!ad) return;
    if (this.showing === adUnitId) this.showing = '';
    for (const kind of kinds) ad[`off${kind}`](note);
    ad.destroy();
    this.bannerAds.delete(adUnitId);
  }
}
