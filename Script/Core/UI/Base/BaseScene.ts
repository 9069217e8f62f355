import { Canvas, log } from 'engine';
import { PopupManager } from '../../Manager/PopupManager';
import { AdapterUtils } from '../../Utils/AdapterUtils';
import { tables } from '../infos';
import { BaseComponent } from './BaseComponent';

/** A screen of its own; it sits on the canvas. */
export abstract class BaseScene extends BaseComponent {
  override onLoad() {
    super.onLoad();
    void PopupManager.getInstance().insist({ info: tables.popups.ClickPopup, animTime: 0 });
    const canvas = this.getComponent(Canvas);
    if (canvas) AdapterUtils.adapterCanvas(canvas);
    else log.error(`${this.className} stands on no canvas`);
    this.skipSecondTap();
  }

  override start() {
    super.start();
    AdapterUtils.keepClear(this.node);
  }
}
