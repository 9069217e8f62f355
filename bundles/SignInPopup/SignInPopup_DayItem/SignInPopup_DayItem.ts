import { t } from 'Script/Core/I18n/translate';
import { SpriteUtils } from 'Script/Core/Utils/SpriteUtils';
import type { SignInDayConfig } from 'Script/Game/Manager/GameManager';
import { ClipPlayer, Component, component, Label, type Node } from 'engine';

export enum SignInState {
  Normal = 0,
  Can_Receive = 1,
  Received = 2,
}

/** Colour of the gift's name; colour of the day, and of the line around it. */
const styles: Record<SignInState, [name: string, day: string, outline?: string]> = {
  [SignInState.Normal]: ['#905332', '#7c4a0d'],
  [SignInState.Can_Receive]: ['#487416', '#ffffff', '#336000'],
  [SignInState.Received]: ['#905332', '#ffffff', '#782200'],
};

/** A day of the sign-in week. */
@component('SignInPopup_DayItem')
export class SignInPopup_DayItem extends Component {
  onInit(day: SignInDayConfig) {
    this.label('lb_day').text = t(day.dayName);
    this.label('lb_name').text = t(day.itemName);
    SpriteUtils.setResourceSprite(this.part('img_reward'), day.itemImage);
  }

  changeState(state: SignInState) {
    this.changeLabelStyle(state);
    this.part('canReceive').active = state === SignInState.Can_Receive;
    this.part('received2').active = state === SignInState.Received;
    this.changeAniState(state === SignInState.Can_Receive);
  }

  changeAniState(on: boolean) {
    for (const node of [this.part('img_reward'), this.part('canReceive/light_sign_in')]) {
      const player = node.getComponent(ClipPlayer);
      if (on) player?.play();
      else player?.stop();
    }
  }

  changeLabelStyle(state: SignInState) {
    const [name, day, outline] = styles[state];
    const label = this.label('lb_day');
    this.part('lb_name').color = name;
    label.node.color = day;
    label.outline = !!outline;
    if (outline) label.outlineColor = outline;
  }

  private part(path: string): Node {
    return this.node.find(path)!;
  }

  private label(name: string): Label {
    return this.part(name).getComponent(Label)!;
  }
}
