import { Instance } from '../../Data/Instance';
import { Recorder } from '../common/Recorder';
import { type WXGameRecorder, wx } from './api';

export class WXRecorder extends Recorder<WXGameRecorder> {
  static getInstance() {
    return Instance.get(WXRecorder);
  }

  protected takeRecorder() {
    if (wx().getSystemInfoSync()?.platform === 'devtools') return undefined;
    return wx().getGameRecorder();
  }

  protected listen(recorder: WXGameRecorder) {
    recorder.on('stop', (recording) => this.onStop(recording));
  }

  protected override get usable() {
    return this.recorder?.isFrameSupported() ? this.recorder : undefined;
  }

  protected begin(recorder: WXGameRecorder, duration: number) {
    recorder.start({ duration });
  }

  /** WeChat doesn't tell how it went. */
  shareAppMessage(callback: (ok: boolean) => void): void {
    wx().operateGameRecorderVideo({});
    callback(true);
  }
}
