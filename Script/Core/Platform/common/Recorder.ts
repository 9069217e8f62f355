import { log } from 'engine';
import type { GameRecorder, Recording } from './api';
import { offered } from './offered';

/** Records the screen while a level is played. Where that is impossible, as in a developer tool, it does nothing. */
export abstract class Recorder<Device extends GameRecorder<never> = GameRecorder> {
  protected recorder: Device | undefined;
  /** Until the runtime reports the stop. */
  protected recording = false;
  /** Of the last recording. */
  protected videoPath = '';

  /** The runtime's recorder, nothing where there is none to use. */
  protected abstract takeRecorder(): Device | undefined;
  /** Has `onStop` hear of its stops. */
  protected abstract listen(recorder: Device): void;
  protected abstract begin(recorder: Device, seconds: number): void;

  initGameRecorderManager(): void {
    const recorder = this.takeRecorder();
    this.recorder = recorder && offered(recorder);
    if (this.recorder) this.listen(this.recorder);
  }

  protected get usable(): Device | undefined {
    return this.recorder;
  }

  start(seconds = 280): void {
    const recorder = this.usable;
    if (!recorder) return;
    log.log('开始录制');
    this.recording = true;
    this.begin(recorder, seconds);
  }

  stop(): void {
    log.log('结束录制');
    this.usable?.stop();
  }

  pause(): void {
    this.usable?.pause();
  }

  resume(): void {
    this.usable?.resume();
  }

  protected onStop({ videoPath }: Recording): void {
    this.recording = false;
    this.videoPath = videoPath;
  }
}
