import { assets } from '../assets/assets';
import { engine } from '../clock/clock';
import { timeSlack } from '../clock/frame';
import { rest, turn } from './turn';

/** Sixtieths on average, as a phone has them: what only works when two times end in the same frame must fail here too. */
const lengths = [16.1, 20.9, 11.3, 16.9, 32.7, 8.3, 14.2, 18.8, 9.1, 17.7, 17.4].map((milliseconds) => milliseconds / 1000);
/** Real seconds after which a load is taken to hang. */
const patience = 120;

/** Frames without a screen, of uneven length but the same in every run. Device time goes along with them; loads take none. */
export class Frames {
  /** 1 is sixty frames a second; 4 is a slow phone, and a quarter of the work. */
  slowness = 1;
  /** Loads take no time of the game. */
  areHeldUp = true;
  private time = engine.now();
  private count = 0;

  constructor() {
    engine.now = () => this.time;
  }

  /** What follows does not depend on what was played before. */
  restart() {
    this.count = 0;
  }

  async next(count = 1) {
    for (let i = 0; i < count; i++) await this.advance(this.nextLength(this.slowness));
  }

  /** Exactly so long: the last frame is cut short. A sixtieth or less is one frame. */
  async pass(seconds: number, slowness = this.slowness) {
    for (let left = seconds; left > timeSlack; ) {
      const length = seconds <= 1 / 60 ? seconds : Math.min(left, this.nextLength(slowness));
      left -= length;
      await this.advance(length);
    }
  }

  async loadsEnd() {
    const asked = performance.now();
    await turn();
    while (this.areHeldUp && assets.isLoading) {
      if (performance.now() - asked > patience * 1000) throw new Error('Something has been loading for too long.');
      engine.advance(0);
      await rest();
    }
  }

  private nextLength(slowness: number) {
    return lengths[this.count++ % lengths.length] * slowness;
  }

  private async advance(seconds: number) {
    this.time += seconds * 1000;
    engine.advance(seconds);
    await turn();
    if (assets.isLoading) await this.loadsEnd();
  }
}
