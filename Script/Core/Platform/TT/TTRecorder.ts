import { GameConfig } from 'Script/Game/Config/GameConfig';
import { log } from 'engine';
import { Instance } from '../../Data/Instance';
import type { Recording } from '../common/api';
import { Recorder } from '../common/Recorder';
import { toast } from '../common/tell';
import { hasCall, type TTGameRecorder, tt } from './api';

/** Any other failure means that the recording is too short. */
const notShared = ['shareAppMessage:cancel', 'shareAppMessage:fail internal error Share error'];

/** Keeps the last 30 seconds of a level, to be shared as a video. */
export class TTRecorder extends Recorder<TTGameRecorder> {
  static getInstance() {
    return Instance.get(TTRecorder);
  }

  protected takeRecorder() {
    if (tt().getSystemInfoSync()?.appName === 'devtools') return undefined;
    return tt().getGameRecorderManager();
  }

  protected listen(recorder: TTGameRecorder) {
    recorder.onStop((recording) => this.onStop(recording));
  }

  protected begin(recorder: TTGameRecorder, duration: number) {
    recorder.start({ duration });
  }

  protected override onStop(recording: Recording): void {
    super.onStop(recording);
    this.recorder?.clipVideo({
      path: recording.videoPath,
      timeRange: [30, 0],
      success: ({ videoPath }) => (this.videoPath = videoPath),
      fail: (reason) => log.log('clipVideo', reason),
    });
  }

  shareAppMessage(callback: (ok: boolean) => void) {
    // In the developer tool, so that what follows a share can be tried.
    if (!this.recorder) return callback(true);
    if (this.recording || !this.videoPath || !hasCall('shareAppMessage')) return callback(false);
    tt().shareAppMessage({
      channel: 'video',
      extra: { videoPath: this.videoPath, videoTopics: GameConfig.videoTopics, withVideoId: true },
      success: () => {
        log.log('分享视频成功');
        callback(true);
      },
      fail: ({ errMsg = '' }) => {
        toast(notShared.includes(errMsg) ? 'hosts.moments.failed' : 'hosts.moments.too_short');
        callback(false);
      },
    });
  }
}
