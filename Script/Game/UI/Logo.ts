import { Language } from 'Script/Core/I18n/Language';
import { i18n } from 'Script/Core/I18n/PolyglotManager';
import { BundleUtils } from 'Script/Core/Utils/BundleUtils';
import { Component, component, Sprite, tween } from 'engine';

const scripts: Partial<Record<string, string>> = { [Language.ZH_CN]: 'han', [Language.ZH_CHT]: 'taiwan' };

/** The theatre's name in letters that the player reads. It pops up when it has arrived; nobody fetches the others. */
@component('Logo')
export class Logo extends Component {
  override onLoad() {
    const script = scripts[i18n.curLanguage ?? ''] ?? 'latin';
    BundleUtils.loadBundleInnerResByBundleName('LoadingScene', `logo/${script}`, 'frame', (_error, frame) => {
      if (!frame || !this.isValid) return;
      this.getComponent(Sprite)!.frame = frame;
      const { node } = this;
      const { scale } = node;
      node.scale = scale * 0.6;
      tween(node).to(0.35, { scale }, 'backOut').start();
    });
  }
}
