import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { GameEvent } from '../Event/GameEvent';
import { HostPopup } from './HostPopup';

/** Tells what one of Douyin's push cards has brought. The gift itself came with the launch. */
export abstract class PushCardNotice extends HostPopup {
  protected abstract readonly cardId: string;
  /** Once a launch is enough. */
  protected abstract markAsShown(): void;
  protected onRead() {}

  override show(options?: Record<string, unknown>, animTime?: number) {
    this.markAsShown();
    this.report('claim');
    return super.show(options, animTime);
  }

  override loadAfter() {
    const leave = () => {
      this.report('close');
      this.onRead();
      this.close();
    };
    this.closeBeside(leave);
    this.press('content/btnOk', leave);
  }

  private report(result: string) {
    PlatformManager.getInstance().sendEvent(GameEvent.EVENT_TT_PUSH_CARD, { scene: this.cardId, result });
  }
}
