import { t } from 'Script/Core/I18n/translate';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { SpriteUtils } from 'Script/Core/Utils/SpriteUtils';
import { GameType } from 'Script/Game/Config/GameConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { PlotStageConfig } from 'Script/Game/Manager/GameManager';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { levelsInWords } from 'Script/Game/UI/levelsInWords';
import { component } from 'engine';

/** How many levels are missing until a part of the home can be built. */
@component('UpdateTipsPopup')
export class UpdateTipsPopup extends GamePopup<{ plotItem: PlotStageConfig }> {
  plotItem!: PlotStageConfig;

  override show(options: { plotItem: PlotStageConfig }, animTime?: number) {
    this.plotItem = options.plotItem;
    const missing = Math.floor(this.plotItem.upgradeConditions - GameUser.getInstance().completeLevel.length);
    const count = `${t('ui.update_tips_popup.text2')}${levelsInWords(missing)}`;
    this.write(
      'content/panel/tips',
      `<color=#632A08>${t('ui.update_tips_popup.text1')}</c><color=#EB3F49><size=60>${count}</size></color>` +
        `\n<color=#632A08>${t('ui.update_tips_popup.text3')}</c>`,
    );
    SpriteUtils.setResourceSprite(this.at('content/panel/gift'), `Plot/Reward/${this.plotItem.id}`);
    return super.show(options, animTime);
  }

  override startAfter() {
    this.press('content/panel', () => {});
    this.closeBeside(() => {
      GamePopup.resume();
      this.close();
    });
    this.press('content/panel/btnGo', () => {
      GameUser.getInstance().curLevelTypeId = GameType.NEW_LEVEL;
      SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
    });
  }
}
