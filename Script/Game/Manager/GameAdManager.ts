/*
 * Keeps a pair of numbers, entries and shows, for each page name in the player's stored data, and
 * uses it to decide when an interstitial is due. An opened page or a return to the game enters
 * through initAd, which counts first, then tests each rule of the page for spacing and limit, and
 * after that for videos watched, chance and levels passed. A show is counted against the page that
 * opened last. The admin service can change limits, spacings and settings while the game runs.
 */
import { Instance } from 'Script/Core/Data/Instance';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { pageViews } from 'Script/Core/UI/Base/BaseComponent';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { RandomUtils } from 'Script/Core/Utils/RandomUtils';
import { engine, log, type Node } from 'engine';
import { AdConfigIndex, AdType, defaultSlots, type InterstitialSlotConfig, interstitialAdConfigs } from '../Data/GameAdData';
import { GameUser } from '../Data/GameUser';

/** The settings that follow the slots' own rules in the list of the admin service, in its order. */
const settings = [
  'interstitialShowProbabilities',
  'interstitialShowForLevel',
  'interstitialShowForOpen',
  'interstitialShowForRewardVideo',
  'interstitialShowForNotTouch',
  'interstitialShowForAfterLoadLevel',
  'rewardVideoInClosePage',
] as const;

/** Counts every page that opens, and decides whether an interstitial comes with it. */
export class GameAdManager {
  static getInstance() {
    return Instance.get(GameAdManager);
  }

  /** 0 switches interstitials off. */
  interstitialShowProbabilities = 0.9;
  /** The ends of levels show none until more than so many were passed. */
  interstitialShowForLevel = 1;
  /** Seconds from the first screen to the opening interstitial; 0 for none. */
  interstitialShowForOpen = 50;
  /** Whoever watched more videos today is left in peace. */
  interstitialShowForRewardVideo = 5;
  interstitialShowForNotTouch = 5;
  interstitialShowForAfterLoadLevel = 50;
  rewardVideoInClosePage = 0;
  /** The page that opened last. */
  sceneName = '';

  /**
   * The rule objects are changed in place by initAdConfigs and isDue. Pages that name the same
   * slot share its rule, but each page keeps its own counts.
   */
  private readonly ttAdConfigs = { [AdType.interstitial]: defaultSlots() };

  constructor() {
    engine.onVisibility((isShown) => {
      if (!isShown) return;
      // No page is handed over, so there is no button to wait for and a due interstitial comes at
      // once.
      this.initAd('ExitReturn');
      log.log('重新返回游戏!!!!!!!!!!!!');
    });
  }

  /** A page has opened. */
  initAd(pageName: string, page?: Node): void {
    const counts = this.countsOf(pageName) ?? [0, 0];
    counts[0]++;
    // A first entry or a damaged one has just made a new pair, which must be stored before
    // countShow looks for it.
    GameUser.getInstance().showTimesCount[pageName] = counts;
    GameUser.getInstance().saveShowTimesCount();
    // Must be set before the rules run, because countShow books the show under this name.
    this.sceneName = pageName;
    const rules = this.getInterstitialConfig(pageName);
    log.log('initInterstitial adConfigs >>>>>>>>>>>>>>> ', pageName, counts, rules);
    for (const rule of rules) if (this.isDue(rule, counts)) this.showIfAllowed(rule, page);
  }

  /**
   * Gives undefined for a page never entered and for a stored value that is no list of finite
   * numbers. Callers raise the numbers in the list itself and then save.
   */
  private countsOf(pageName: string) {
    const counts = GameUser.getInstance().showTimesCount[pageName];
    return Array.isArray(counts) && counts.every(Number.isFinite) ? counts : undefined;
  }

  getInterstitialConfig(pageName: string): InterstitialSlotConfig[] {
    // With no chance there are no rules, yet initAd has already counted the entry.
    if (this.interstitialShowProbabilities <= 0) return [];
    return (interstitialAdConfigs[pageName] ?? []).map((slot) => this.ttAdConfigs[AdType.interstitial][slot]);
  }

  /**
   * The spacing is the number of entries left out between two that are due: with adInterval 2,
   * entries 3, 6 and 9 leave no rest. A negative spacing or a limit of 0 switches the rule off,
   * and a limit of -1 is rewritten to 999 for good.
   */
  private isDue(rule: InterstitialSlotConfig, [entries, shows]: [number, number]) {
    if (rule.limit === -1) rule.limit = 999;
    if (rule.adInterval < 0 || rule.limit === 0) return false;
    const rest = entries % (rule.adInterval + 1);
    log.log('当前展示频率为：', rest, '  配置展示频率为：', rule.adInterval);
    if (rest > 0) return false;
    log.log('当前展示次数为：', shows, '  配置展示上限为：', rule.limit);
    return shows < rule.limit;
  }

  private showIfAllowed(rule: InterstitialSlotConfig, page?: Node) {
    // The conditions are tested when the page opens; a later touch on the button shows without
    // asking again. The draw is made only if the videos allow a show.
    if (!this.checkShowForRewardVideo() || !this.drawChance() || !this.hasPassedEnough(rule)) return;
    const trigger = rule.triggerNode && page?.find(rule.triggerNode);
    // A rule without a button, a call without a page and a button that is not found all show at
    // once.
    if (!trigger) return this.showInterstitial();
    trigger.once('touchstart', () => {
      log.log('在', page?.name, '页，点击了', rule.triggerNode, '按钮，准备弹插屏');
      this.showInterstitial();
    });
  }

  checkShowForRewardVideo(): boolean {
    const { rewardedVideoAdCount } = GameUser.getInstance();
    // The limit itself still passes: at 5, five videos allow a show and six do not.
    if (rewardedVideoAdCount <= this.interstitialShowForRewardVideo) return true;
    log.log('暂不弹出插屏,当前观看视频数量为', rewardedVideoAdCount, ',配置数量为', this.interstitialShowForRewardVideo);
    return false;
  }

  private drawChance() {
    const drawn = RandomUtils.randInt(0, 99);
    // At 0.9 a draw of 89 passes and 90 does not.
    if (drawn < 100 * this.interstitialShowProbabilities) return true;
    log.log('暂不弹出插屏，当前全屏触发几率为: ', this.interstitialShowProbabilities, ', 随机数字：', drawn);
    return false;
  }

  private hasPassedEnough(rule: InterstitialSlotConfig) {
    const passed = GameUser.getInstance().completeLevel.length;
    // Only rules for the end of a level look at the levels passed. With the setting at 1, the
    // second passed level is the first to allow a show.
    if (!rule.isGameEndPopup || passed > this.interstitialShowForLevel) return true;
    log.log('暂不弹出插屏，当前完成关卡数量为: ', passed, ', 配置关卡为', this.interstitialShowForLevel);
    return false;
  }

  /** Only the Android app and Kuaishou have interstitials; elsewhere it is counted all the same. */
  showInterstitial(isCounted = true): void {
    log.log('展示插屏 >>>>>>>>>>>>>>>>>>>>>>>');
    if (isCounted) this.countShow();
    if (PlatformUtils.isAndroid() || PlatformUtils.isKS()) PlatformManager.getInstance().interstitialShow();
  }

  private countShow() {
    const counts = this.countsOf(this.sceneName);
    if (!counts) return log.log('展示插屏后', `${this.sceneName} was never entered`);
    counts[1]++;
    GameUser.getInstance().saveShowTimesCount();
  }

  /** Installs the rules of the admin service; what can't be read leaves the rule as it was. */
  initAdConfigs(rules: unknown[]): void {
    // The position of a pair in this list is the number of the slot it changes.
    const pairs = rules[AdType.interstitial];
    if (Array.isArray(pairs)) for (const [slot, pair] of pairs.entries()) this.changeSlot(slot, pair);
    settings.forEach((name, index) => {
      // Settings are found by position alone, so the order of `settings` has to match the
      // service's list. Null, text and missing entries fail the number test and are passed over.
      const value = rules[AdType.interstitialShowProbabilities + index];
      if (Number.isFinite(value)) this[name] = value as number;
    });
    this.interstitialShowProbabilities = Math.min(this.interstitialShowProbabilities, 1);
  }

  /**
   * Either half may be missing: [1] sets the limit to 1 and keeps the spacing. A slot number
   * without a rule is ignored.
   */
  private changeSlot(slot: number, pair: unknown) {
    const rule = (this.ttAdConfigs[AdType.interstitial] as Record<number, InterstitialSlotConfig | undefined>)[slot];
    if (!rule || !Array.isArray(pair)) return;
    const [limit, adInterval] = [pair[AdConfigIndex.limit], pair[AdConfigIndex.adInterval]];
    if (Number.isFinite(limit)) rule.limit = limit;
    if (Number.isFinite(adInterval)) rule.adInterval = adInterval;
  }
}

// Importing this module is what connects page openings to the counting.
pageViews.opened = (pageName, page) => GameAdManager.getInstance().initAd(pageName, page);
