import { log } from 'engine';
import { Instance } from '../../Data/Instance';
import { Recorder } from '../common/Recorder';
import { type KSGameRecorder, ks } from './api';

export class KSRecorder extends Recorder<KSGameRecorder> {
  static getInstance() {
    return Instance.get(KSRecorder);
  }

  protected takeRecorder() {
    if (ks().getSystemInfoSync()?.platform === 'devtools') return undefined;
    return ks().getGameRecorder();
  }

  protected listen(recorder: KSGameRecorder) {
    recorder.on('stop', (recording) => this.onStop({ videoPath: recording?.videoID ?? '' }));
  }

  protected begin(recorder: KSGameRecorder, duration: number) {
    recorder.start({ duration });
  }

  shareAppMessage(callback: (ok: boolean) => void) {
    if (!this.recorder) return callback(false);
    this.recorder.publishVideo({
      video: this.videoPath,
      callback: (error) => {
        log.log(error ? '分享录屏失败' : '分享录屏成功', error ?? '');
        callback(!error);
      },
    });
  }
}
