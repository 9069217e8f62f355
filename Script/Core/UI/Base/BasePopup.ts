import { log, tween } from 'engine';
import { EventManager } from '../../Event/EventManager';
import { SysEvent } from '../../Event/SysEvent';
import type { PopupParams } from '../PopupParams';
import { BaseComponent } from './BaseComponent';

/** A panel ("content") over a dimmed "background". Popups read their own options in `init` and `updateDisplay`. */
export abstract class BasePopup<Options = Record<string, unknown>> extends BaseComponent {
  _animTime = 0.3;
  _options = {} as Options;
  _params: PopupParams | undefined;
  _finishCallback: (() => void) | undefined;
  _onLoadFinishCallback: (() => void) | undefined;
  _isDidOnLoad = false;
  _isDidShowPromise = false;
  private isClosing = false;

  override onLoad() {
    super.onLoad();
    this._isDidOnLoad = true;
    this._onLoadFinishCallback?.();
  }

  override start() {
    super.start();
    this.onAdapterUI();
  }

  init(_options: Options) {}
  updateDisplay(_options: Options) {}
  /** Fully open. */
  onShow() {}
  /** Closed; `flag` is what `hide` was given. */
  onHide(_flag: boolean) {}
  onAdapterUI() {}

  setFinishCallback(callback: () => void) {
    this._finishCallback = callback;
  }

  setOnloadFinishCallback(callback: () => void) {
    this._onLoadFinishCallback = callback;
  }

  recordViewParams(params: PopupParams) {
    this._params = params;
  }

  /**
   * Opens once; what it returns settles when the panel stands. Until then nothing in it can be touched: the second tap of two
   * would hit what the first has brought under the thumb.
   */
  show(options?: Options, animTime = 0.3): Promise<void> | undefined {
    if (!this._isDidOnLoad || this._isDidShowPromise) return undefined;
    this._isDidShowPromise = true;
    this._animTime = animTime;
    this._options = options ?? ({} as Options);
    this.node.active = true;
    const { background, content } = this.layers();
    for (const layer of [background, content]) {
      layer.active = true;
      layer.opacity = 0;
    }
    content.scale = 0.5;
    this.init(this._options);
    this.updateDisplay(this._options);
    log.log('BasePopup >>>>>>>> 显示界面前发送事件');
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_POPUP_SHOW, this._params?.info ?? null);

    return new Promise((settle) => {
      const opened = () => {
        this.freeTouches();
        settle();
        this.onShow();
      };
      if (animTime) {
        this.blockTouches();
        tween(background)
          .to(0.8 * animTime, { opacity: 180 })
          .start();
        tween(content).to(animTime, { opacity: 255, scale: 1 }, 'backOut').call(opened).start();
        return;
      }
      background.opacity = 180;
      content.opacity = 255;
      content.scale = 1;
      opened();
    });
  }

  /** Nothing in the popup can be touched while it closes. Closing at once (0 seconds) tells nobody. */
  hide(animTime = 0.3, flag = false): Promise<void> {
    return new Promise((settle) => {
      const closed = () => {
        this.isClosing = false;
        this.freeTouches();
        this.node.active = false;
        this.onHide(flag);
        settle();
        this._finishCallback?.();
      };
      if (!animTime) return closed();
      this.isClosing = true;
      this.blockTouches();
      const { background, content } = this.layers();
      tween(background)
        .delay(0.2 * animTime)
        .to(0.9 * animTime, { opacity: 0 })
        .start();
      tween(content).to(animTime, { scale: 0.5, opacity: 0 }, 'backIn').call(closed).start();
      this.postClosed();
    });
  }

  async hideRemove(animTime = 0.3, flag = false) {
    const closing = this.hide(animTime, flag);
    if (!animTime) this.postClosed();
    await closing;
    this.node.destroy();
  }

  private layers() {
    const [background, content] = ['background', 'content'].map((name) => this.node.child(name));
    if (!background || !content) throw new Error(`${this.node.name} needs the children "background" and "content".`);
    return { background, content };
  }

  /** In a wide window it reaches as far as the dimmed part. */
  protected override blockTouches() {
    super.blockTouches(this.layers().background);
  }

  protected override freeTouches() {
    if (!this.isClosing) super.freeTouches();
  }

  private postClosed() {
    if (this._params) EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_POPUP_CLOSE, this._params.info);
    else log.error('BasePopup _params == null');
  }
}
