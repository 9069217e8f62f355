/*
 * Builds the table by which popups are opened, from one list of names and descriptions. A name
 * serves as key, bundle name and last part of the prefab's path, so renaming one means renaming
 * its bundle and prefab too. "BackPopup", for instance, gets the path "Prefab/BackPopup" and layer
 * 51.
 */
import type { PopupInfo } from 'Script/Core/UI/infos';
import { UIzIndex } from './UIzIndex';

const descriptions = {
  UpgradePopup: '升级提示',
  AddToDesktopPopup: '安卓添加桌面界面',
  AddToDesktopIOSPopup: 'ios添加桌面界面',
  ClickPopup: '点击效果',
  PreUnlockPopup: '提前解锁',
  PreUnlockOnePopup: '提前解锁当前的一关',
  SettingPopup: '设置界面',
  AddTimePopup: '加时界面',
  AddStepPopup: '增加步数界面',
  FeedbackPopup: '反馈与建议界面',
  TerrorPopup: '恐怖关卡提示界面',
  GameOverPopup: '关卡失败界面',
  GameWinPopup: '关卡通关界面',
  TipsPopup: '关卡提示界面',
  StepByStepTipsPopup: '逐步提示界面',
  StepByStepTipsPopup2: '逐步提示界面2',
  BackPopup: '确定返回界面',
  TTLimitedTimeSignInRewardsPopup: '抖音限时签到奖励界面',
  TTLimitedTimeRecallRewardsPopup: '抖音限时召回奖励界面',
  TTSidebarRewardsPopup: '抖音侧边栏奖励界面',
  TTDailyTasksPopup: '抖音每日任务界面',
  TTShareMomentsPopup: '抖音分享精彩时刻界面',
  WXLimitedTimeBenefitsPopup: '微信限时礼包界面',
  WXCollectionPopup: '微信收藏界面',
  WXSubscribePopup: '微信订阅界面',
  UpdateTipsPopup: '剧情升级提示界面',
  SignInPopup: '每日签到界面',
  AdLoadingPopup: '广告加载界面',
};
/**
 * Taken from the list, so that a misspelt name in `layers` does not compile.
 */
type PopupName = keyof typeof descriptions;

/**
 * Exceptions to the common popup layer 51; 55 lies above it and still below the click effect at
 * 60.
 */
const layers: Partial<Record<PopupName, number>> = {
  ClickPopup: UIzIndex.ClickPage,
  /** Over the popup that opened it. */
  TTShareMomentsPopup: 55,
};

/** Every popup lies in a bundle of its own name. */
export const PopupConfig = Object.fromEntries(
  Object.entries(descriptions).map(([name, desc]) => [
    name,
    { path: `Prefab/${name}`, name, zIndex: layers[name as PopupName] ?? UIzIndex.CommentPage, bundleName: name, desc },
  ]),
) as Readonly<Record<PopupName, PopupInfo>>;
