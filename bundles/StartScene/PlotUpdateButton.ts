import { EventManager } from 'Script/Core/Event/EventManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { BaseComponent } from 'Script/Core/UI/Base/BaseComponent';
import { SpriteUtils } from 'Script/Core/Utils/SpriteUtils';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import type { PlotStageConfig } from 'Script/Game/Manager/GameManager';
import { ClipPlayer, component, type Point, Sprite } from 'engine';

/** What a stage's button tells the room. */
export interface Building {
  pos: Point;
  plotItem: PlotStageConfig;
}

/** Builds a stage of the home, or lets the player be told what is missing for it. */
@component('PlotUpdateButton')
export class PlotUpdateButton extends BaseComponent {
  private plotItem!: PlotStageConfig;

  init(plotItem: PlotStageConfig, tellWhatIsMissing: () => void) {
    this.plotItem = plotItem;
    const { completePlot, curPlotId } = GameUser.getInstance();
    const { id, showBtnUpgradeConditions: before } = plotItem;
    this.node.active = !completePlot.includes(id) && (before === undefined || completePlot.includes(before));
    this.node.child('upgradable')!.active = this.isWithinReach;
    this.node.child('default')!.active = !this.isWithinReach;
    if (curPlotId + 1 === id) this.showAsNext();
    this.onClick(this.node, () => (this.isWithinReach ? this.build() : tellWhatIsMissing()));
  }

  private get isWithinReach() {
    return GameUser.getInstance().completeLevel.length >= this.plotItem.upgradeConditions;
  }

  /** The far stages are small and pale; this one steps forward. */
  private showAsNext() {
    const icon = this.node.find('default/icon_not_unlocked')!;
    const look = this.node.child('default')!;
    look.scale = 1.15;
    look.opacity = 255;
    look.child('next')!.active = true;
    look.getComponent(ClipPlayer)!.play();
    icon.scale = 0.8;
    icon.getComponent(Sprite)!.frame = null;
    SpriteUtils.setResourceSprite(icon, 'Common/icon_upgrade_unlock');
  }

  private build() {
    const { node, plotItem } = this;
    node.active = node.child('upgradable')!.active = false;
    const building: Building = { pos: node.position, plotItem };
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_PLOT_BUILDING, building);
    PlatformManager.getInstance().sendEvent(GameEvent.EVENT_COMPLETE_UPGRADE, { plotId: plotItem.id, rewardName: plotItem.rewardName });
    GameUser.getInstance().setCompletePlot(plotItem.id);
  }
}
