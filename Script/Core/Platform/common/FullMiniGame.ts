import { t } from '../../I18n/translate';
import type { BannerStyle, FullMiniGameApi } from './api';
import type { Banner } from './Banner';
import type { CloudCopy } from './CloudCopy';
import type { Interstitial } from './Interstitial';
import { MiniGame } from './MiniGame';
import { offered } from './offered';

/** Runtimes take an empty text for a wish, so those are left out. */
export const withoutEmpty = <Fields extends Record<string, string | undefined>>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<Fields>;

/** Douyin and WeChat have more: interstitials, banners, favourites, updates and a cloud. */
export abstract class FullMiniGame<Api extends FullMiniGameApi> extends MiniGame<Api> {
  protected abstract readonly interstitials: Interstitial;
  protected abstract readonly banners: Banner;
  /** None until the login has told who the player is. */
  protected cloud: CloudCopy | undefined;

  override interstitialShow(index = 0): void {
    this.interstitials.show(this.platformConfig.adConfig.interstitial[index]);
  }

  private bannerUnit(index = 0) {
    return this.platformConfig.adConfig.banner[index] ?? '';
  }

  override bannerCreate(index?: number, style?: BannerStyle): void {
    this.banners.create(this.bannerUnit(index), style);
  }

  override bannerShow(index?: number, style?: BannerStyle): void {
    this.banners.show(this.bannerUnit(index), style);
  }

  override bannerRefreshAD(index?: number, style?: BannerStyle): void {
    this.banners.refreshAD(this.bannerUnit(index), style);
  }

  override bannerHide(index?: number): void {
    this.banners.hide(this.bannerUnit(index));
  }

  override bannerDestroy(index?: number): void {
    this.banners.destroy(this.bannerUnit(index));
  }

  override bannerTempHide(): void {
    this.banners.tempHide();
  }

  override bannerTempShow(): void {
    this.banners.tempShow();
  }

  override showFavoriteGuide(options: unknown): void {
    this.api.showFavoriteGuide(options);
  }

  override onFavoriteStateChange(callback: (state: unknown) => void): void {
    this.api.onFavoriteStateChange(callback);
  }

  override updateVersion(): void {
    const manager = this.api.getUpdateManager();
    const updates = manager && offered(manager);
    const words = (group: string) => ({ title: t(`hosts.${group}.title`), content: t(`hosts.${group}.content`) });
    updates?.onCheckForUpdate(({ hasUpdate }) => {
      if (!hasUpdate) return;
      updates.onUpdateReady(() =>
        this.api.showModal({ ...words('update_ready'), success: ({ confirm }) => confirm && updates.applyUpdate() }),
      );
      updates.onUpdateFailed(() => this.api.showModal(words('update_failed')));
    });
  }
}
