import { GameConfig } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { log } from 'engine';
import type { LoginAnswer } from '../common/api';
import { MiniGame } from '../common/MiniGame';
import { endShare, post, wasAwayLongEnough } from '../common/tell';
import { PlatformType } from '../PlatformConfig';
import { type KSApi, type KSFailure, ks } from './api';
import { KSRecorder } from './KSRecorder';
import { KSRewardVideo } from './KSRewardVideo';

const notOffered = -10005;

const logAs =
  (what: string) =>
  ({ code, msg }: KSFailure) =>
    code === notOffered ? log.log('暂不支持该功能') : log.log(what, msg);

/** Kuaishou. */
export class KS extends MiniGame<KSApi> {
  protected readonly api = ks();
  protected readonly platformConfig = GameConfig.platformConfig[PlatformType.KSMiniGame];
  protected readonly dialect = {
    channel: 'kuaishou',
    loginPath: 'ksLogin',
    ids: { openid: 'open_id', unionId: 'union_id' },
    attribution: { clickId: 'callback', projectId: 'aid', promotionId: 'cid' },
  };
  protected readonly videos = KSRewardVideo.getInstance();
  protected readonly recorder = KSRecorder.getInstance();

  protected prepare(): void {
    this.videos.create(this.platformConfig.adConfig.video[0]);
    this.checkComment();
  }

  getSafeAreaY(): number {
    return 80;
  }

  protected override isSessionEnough(): boolean {
    return true;
  }

  protected override loginBody({ code }: LoginAnswer) {
    return { code };
  }

  protected override onShow(): void {
    if (this.api.getSystemInfoSync()?.platform === 'ios') this.onDeskTop();
    endShare();
    super.onShow();
  }

  /** Kuaishou makes the card itself, and doesn't tell how it went. */
  override shareAppMessage(): void {
    this.api.shareAppMessage({});
  }

  // ---------------------------------------------------------------- among the games in common use

  private checkComment() {
    this.api.checkCommonUse({
      success: ({ isCommonUse }) => (GameUser.getInstance().wxCollectionRewardStatus = isCommonUse),
      fail: logAs('设为常用查询失败'),
    });
  }

  addComment(): void {
    this.api.addCommonUse({
      success: () => {
        GameUser.getInstance().wxCollectionRewardStatus = true;
        post(GameEvent.EVENT_GAME_REFRESH_TASK_COMMET);
      },
      fail: logAs('设为常用失败'),
    });
  }

  // ---------------------------------------------------------------- on the desktop

  protected override onShortcutAdded(): void {
    post(GameEvent.EVENT_GAME_ADD_DESK_TOP, true);
  }

  checkShortcut(): void {
    this.api.checkShortcut({
      success: ({ installed }) => (GameUser.getInstance().isDesktopEnter = installed),
      fail: logAs('检查快捷方式失败'),
    });
  }

  /** On iOS the player adds the shortcut himself, outside the game. */
  private onDeskTop() {
    if (!GameData.addDeskTop) return;
    GameData.addDeskTop = false;
    post(GameEvent.EVENT_GAME_ADD_DESK_TOP, wasAwayLongEnough());
  }
}
