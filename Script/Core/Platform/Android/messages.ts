/** The way in: the app calls `vornGameSDKCallbacks` with a JSON text, or one of the handlers by its global name. */

import { log } from 'engine';
import { SysEvent } from '../../Event/SysEvent';
import { TypeUtils } from '../../Utils/TypeUtils';
import { post, toast } from '../common/tell';

/** Who brought the player, and on what device. */
export interface Attribution {
  clickId?: string;
  uuid?: string;
  android_id?: string;
  gaid?: string;
  ad_network?: string;
  campaign_id?: string;
  campaign_name?: string;
  network_type?: { version?: string; device_model?: string; brand?: string };
  os_version?: string;
  orientation?: string;
  resolution_width?: number;
  resolution_height?: number;
}

export interface Listener {
  attributed(message: Attribution): void;
  paid(revenue: number, format: unknown, networkName: unknown): void;
}

const globals = globalThis as Record<string, unknown>;

/** After its own work each handler calls a global of the matching name, where somebody has put one. */
function callSlot(slot: string, ...values: unknown[]) {
  const callback = globals[slot];
  if (typeof callback === 'function') callback(...values);
}

const nothing = () => {};
const over = () => post(SysEvent.EVENT_SYS_AD_OVER);
const failed = () => {
  over();
  toast('Toast.text6');
};

/** "InitSuccess" is the message "OnInitSuccessEvent", the handler `onInitSuccessEvent` and the slot `initSuccessCallback`. */
const effects: Record<string, () => void> = {
  InitSuccess: nothing,
  InitFailed: nothing,
  LoginSuccess: nothing,
  LoginFailed: nothing,
  LoginCancel: nothing,
  LogoutSuccess: nothing,
  LogoutFailed: nothing,
  ExitSuccess: nothing,
  ExitFailed: nothing,
  RewardedVideoAdReady: nothing,
  RewardedVideoAdShow: nothing,
  RewardedVideoAdClick: nothing,
  RewardedVideoPlayStart: nothing,
  RewardedVideoAdSuccess: over,
  RewardedVideoPlayComplete: over,
  RewardedVideoPlayClose: over,
  RewardedVideoRewardFail: over,
  RewardedVideoAdClose: over,
  RewardedVideoAdFailed: failed,
  RewardedVideoPlayError: failed,
};

const handlerOf = (what: string, effect: () => void) => () => {
  effect();
  callSlot(`${what[0].toLowerCase()}${what.slice(1)}Callback`);
};

function rewarded(slot: string) {
  log.log('激励视频发奖励');
  callSlot(slot, true);
}

/** It stays there: every reward message calls the one who asked last. */
export function awaitReward(callback: (result: true) => void): void {
  globals.rewardedVideoRewardCallback = callback;
}

export function listen({ attributed, paid }: Listener): void {
  const plain: Record<string, () => void> = {
    ...Object.fromEntries(Object.entries(effects).map(([what, effect]) => [`${what}Event`, handlerOf(what, effect)])),
    GlobalCallback: () => callSlot('globalCallback'),
    RewardedVideoRewardEvent: () => {
      over();
      rewarded('rewardedVideoRewardCallback');
    },
  };
  const getClickIdEvent = (message: Attribution) => {
    callSlot('getClickIdCallback', message);
    attributed(message);
  };

  // A message chooses from this table, never from the globals.
  const byName = new Map<unknown, (message: Record<string, unknown>) => void>([
    ['getClickIdEvent', getClickIdEvent],
    ['OnAdRevenuePaid', ({ revenue, format, networkName }) => paid(Number.parseFloat(String(revenue)), format, networkName)],
  ]);
  for (const [name, handler] of Object.entries(plain)) {
    byName.set(`On${name}`, handler);
    globals[`on${name}`] = handler;
  }
  Object.assign(globals, {
    getClickIdEvent,
    onAdRevenuePaid: paid,
    onRewardedVideoAdNotReadyEvent: handlerOf('RewardedVideoAdNotReady', over),
    videoReward: () => rewarded('videoRewardCallback'),
    vornGameSDKCallbacks: (text: string | null) => {
      const message = parse(text);
      if (!message) return log.warn('Failed to forward event for serialized event data');
      // The rest may hold ids of the player and his device.
      log.log('vornGameSDKCallbacks', message.name);
      byName.get(message.name)?.(message);
    },
  });
}

function parse(text: string | null): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(text ?? '');
    return TypeUtils.isObj(message) ? message : undefined;
  } catch {
    return undefined;
  }
}
