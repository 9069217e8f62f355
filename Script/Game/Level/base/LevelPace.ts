import { engine, type Playing, type Story, type Tween } from 'engine';
import { LevelFinale } from './LevelFinale';

/** Stories, callbacks, and the movements that they wait for. */
export abstract class LevelPace extends LevelFinale {
  /** What moves, and the time at which it has to be over. */
  private readonly moving = new Map<Tween, number>();
  /** Grows with all that the level tells and begins. */
  protected stirred = 0;

  override playSound(name: string, loop?: boolean, volume?: number) {
    this.stirred++;
    super.playSound(name, loop, volume);
  }

  override playSoundAsync(name: string, loop?: boolean, volume?: number, stopAfter?: number) {
    this.stirred++;
    super.playSoundAsync(name, loop, volume, stopAfter);
  }

  override playStory(story: Story): Playing {
    this.stirred++;
    return super.playStory(this.inTime(story));
  }

  private *inTime(story: Story): Story {
    for (const seconds of story) {
      const due = engine.time + (seconds ?? 0);
      yield seconds;
      this.endMoves(due);
    }
  }

  /** One call, so many seconds from now. */
  after(seconds: number, then: () => void) {
    const due = engine.time + seconds;
    this.scheduleOnce(() => this.endMoves(due), seconds);
    this.scheduleOnce(then, seconds);
  }

  /** Answers with its seconds: who waits for them finds it ended. */
  protected timed(movement: Tween): number {
    this.stirred++;
    this.moving.set(movement.start(), engine.time + movement.duration);
    return movement.duration;
  }

  /** Within a frame movements have their turn after stories: one that is due would still lack its last step. */
  private endMoves(due: number) {
    for (const [movement, end] of this.moving) {
      if (end > due && movement.running) continue;
      this.moving.delete(movement);
      // Less than nothing, if it stood while it was hidden: then it takes its own time.
      movement.advance(Math.max(0, end - engine.time + engine.dt));
    }
  }
}
