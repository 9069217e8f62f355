/** What the hosts tell the admin service. Without its address nothing is sent. */

import { GameConfig } from 'Script/Game/Config/GameConfig';
import { log } from 'engine';
import { HttpUtils } from '../../Utils/HttpUtils';
import { TimeUtils } from '../../Utils/TimeUtils';
import { TypeUtils } from '../../Utils/TypeUtils';
import type { EventParams } from '../HostPlatform';

/** Every host adds what it knows of the device and of where the player came from. */
export interface AnalyticsEvent extends Record<string, unknown> {
  appkey: string;
  uuid: string;
  event_id: string;
  event_param?: EventParams | null;
  event_time: string;
  install_time: string;
}

export const eventTime = () => TimeUtils.formatDate(new Date(TimeUtils.getTime()));

/** An event that doesn't arrive is lost. The record holds the key and the player's ids, so it stays out of the log. */
export function postEvent(base: string, event: AnalyticsEvent, failed?: () => void): void {
  log.log('sendEvent', event.event_id, event.event_param ?? '');
  if (!base) return;
  HttpUtils.doPost(`${base}v1/dovede/event`, null, event, true, (ok, reply) => {
    if (ok && TypeUtils.isObj(reply) && reply.code === 200) return;
    log.log('sendEvent failed', event.event_id);
    failed?.();
  });
}

/** Calls back once: with the `data` of the reply, or with nothing. */
export function postLogin(path: string, body: object, done: (data?: Record<string, unknown>) => void) {
  if (!GameConfig.adminUrlBase) return done();
  HttpUtils.doPost(`${GameConfig.adminUrlBase}v1/dovede/${path}`, null, body, true, (ok, reply) =>
    done(ok && TypeUtils.isObj(reply) && TypeUtils.isObj(reply.data) ? reply.data : undefined),
  );
}
