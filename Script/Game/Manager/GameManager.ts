import { Instance } from 'Script/Core/Data/Instance';

/** A stage of the house that the player repairs as more levels are passed. */
export interface PlotStageConfig {
  id: number;
  /** Phrase key. */
  rewardName: string;
  /** The plot screen hides the node of this name + "1" and shows the one + "2". */
  eventNode?: string;
  /** In place of a node: the plot screen's own operation. */
  event?: string;
  /** Levels to pass. */
  upgradeConditions: number;
  /** Phrase key of what is said once it is built. */
  subtitle: string;
  /** The stage that must be built before this one is offered. */
  showBtnUpgradeConditions?: number;
}

export interface SignInDayConfig {
  /** Day of the cycle, from 1. */
  id: number;
  dayName: string;
  /** In the bundle "resources". */
  itemImage: string;
  itemName: string;
  /** 1 adds to the player's counter `item`; 2 opens every level for `num` hours. */
  type: 1 | 2;
  item: 'unlockKey' | 'prompt' | 'time';
  num: number;
}

const stages: Pick<PlotStageConfig, 'upgradeConditions' | 'eventNode' | 'event' | 'showBtnUpgradeConditions'>[] = [
  { upgradeConditions: 1, eventNode: 'wall' },
  { upgradeConditions: 4, eventNode: 'door' },
  { upgradeConditions: 7, eventNode: 'window' },
  { upgradeConditions: 11, eventNode: 'heating1/fire' },
  { upgradeConditions: 15, eventNode: 'floor' },
  { upgradeConditions: 20, event: 'babyEvent' },
  { upgradeConditions: 26, eventNode: 'heating', showBtnUpgradeConditions: 4 },
  { upgradeConditions: 35, event: 'motherWoundEvent' },
  { upgradeConditions: 45, eventNode: 'dinnerTable' },
  { upgradeConditions: 60, eventNode: 'rubbish' },
  { upgradeConditions: 70, eventNode: 'babyCrib' },
  { upgradeConditions: 82, eventNode: 'bed' },
  { upgradeConditions: 95, event: 'windowEvent', showBtnUpgradeConditions: 3 },
  { upgradeConditions: 106, eventNode: 'toy' },
  { upgradeConditions: 118, event: 'motherClothesEvent' },
  { upgradeConditions: 130, event: 'mouseEvent' },
  { upgradeConditions: 150, event: 'saltedFishEvent' },
];

const days: Omit<SignInDayConfig, 'id' | 'dayName'>[] = [
  { itemImage: 'SignIn/icon_key_sign_in', itemName: 'ui.signin_popup.itemName1', type: 1, item: 'unlockKey', num: 1 },
  { itemImage: 'SignIn/icon_key_sign_in', itemName: 'ui.signin_popup.itemName1', type: 1, item: 'unlockKey', num: 1 },
  { itemImage: 'SignIn/icon_6_sign_in', itemName: 'ui.signin_popup.itemName2', type: 2, item: 'time', num: 6 },
  { itemImage: 'SignIn/icon_key_sign_in', itemName: 'ui.signin_popup.itemName3', type: 1, item: 'unlockKey', num: 2 },
  { itemImage: 'SignIn/icon_tips_sign_in', itemName: 'ui.signin_popup.itemName4', type: 1, item: 'prompt', num: 2 },
  { itemImage: 'SignIn/icon_key_sign_in', itemName: 'ui.signin_popup.itemName3', type: 1, item: 'unlockKey', num: 2 },
  { itemImage: 'SignIn/icon_time_p', itemName: 'ui.signin_popup.itemName5', type: 2, item: 'time', num: 24 },
];

export class GameManager {
  static getInstance() {
    return Instance.get(GameManager);
  }

  readonly plotConfig: readonly PlotStageConfig[] = stages.map((stage, index) => ({
    id: index + 1,
    rewardName: `plot.rewardName${index + 1}`,
    subtitle: `plot.text${index + 1}`,
    ...stage,
  }));

  readonly signInConfig: readonly SignInDayConfig[] = days.map((day, index) => ({
    id: index + 1,
    dayName: `ui.signin_popup.day${index + 1}`,
    ...day,
  }));
}
