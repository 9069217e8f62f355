import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { audio, component, type Node } from 'engine';

/** Two switches: sounds and music. Each tap holds at once and is kept. */
@component('SettingPopup')
export class SettingPopup extends GamePopup {
  soundSwitch!: Node;
  musicSwitch!: Node;

  override startAfter() {
    this.initUI();
    this.initButton();
  }

  private initUI() {
    this.soundSwitch = this.at('content/panel/btnSound/icon');
    this.musicSwitch = this.at('content/panel/btnMusic/icon');
    this.draw();
    if (GameData.gameStatus !== GameStatus.NONE) GameData.gameStatus = GameStatus.PAUSE;
  }

  private draw() {
    const { audio, bgm } = GameUser.getInstance();
    turn(this.soundSwitch, audio);
    turn(this.musicSwitch, bgm);
  }

  private initButton() {
    this.press('content/panel/btnSound', () => this.onClickSound());
    this.press('content/panel/btnMusic', () => this.onClickMusic());
    this.closeBeside(() => {
      GamePopup.resume();
      this.close();
    });
  }

  onClickSound() {
    const user = GameUser.getInstance();
    user.audio = !user.audio;
    // Also what plays already: a fan would rattle on to the level's end.
    audio.effectsHeard = user.audio;
    this.draw();
  }

  onClickMusic() {
    const user = GameUser.getInstance();
    user.bgm = !user.bgm;
    if (user.bgm) AudioManager.getInstance().resumeMusic();
    else AudioManager.getInstance().pauseMusic();
    this.draw();
  }
}

/** Its first child is the picture of "on", the second that of "off". */
function turn({ children: [on, off] }: Node, isOn: boolean) {
  on.active = isOn;
  off.active = !isOn;
}
