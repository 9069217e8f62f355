import { Instance } from '../../Data/Instance';
import { Recorder } from '../common/Recorder';
import { type OPPOGameRecorder, qg } from './api';

/** Not switched on: there is nowhere to share a recording on OPPO. */
export class OPPORecorder extends Recorder<OPPOGameRecorder> {
  static getInstance() {
    return Instance.get(OPPORecorder);
  }

  protected takeRecorder() {
    if (qg().getSystemInfoSync()?.appName === 'devtools') return undefined;
    return qg().getGameRecorderManager();
  }

  protected listen(recorder: OPPOGameRecorder) {
    recorder.onStop((recording) => this.onStop(recording));
  }

  protected begin(recorder: OPPOGameRecorder, seconds: number) {
    recorder.start(seconds);
  }
}
