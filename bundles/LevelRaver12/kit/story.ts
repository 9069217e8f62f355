import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { SpeechFrame } from 'Script/Game/Tool/SpeechFrame';
import { engine, type Playing, type Story, tween } from 'engine';
import type { Extendable } from './Extendable';
import { withPropDrags } from './propDrags';
import { withTopBar } from './topBar';

/** A shot: where a picture stands and how large it is. */
export interface Framing {
  x?: number;
  y?: number;
  scale?: number;
}

/** An episode on the base of any kind of level: `extends withStory(LevelUseMoney)`. */
export function withStory<Base extends Extendable>(base: Base) {
  abstract class Episode extends withTopBar(withPropDrags(base)) {
    private readonly movingMouths = new Map<string, Playing>();

    /** Takes back the move that lost. */
    gameLevelResurgence() {}

    override addEventListener() {
      super.addEventListener();
      this.regisEvent(GameEvent.EVENT_GAME_LEVEL_RESURGENCE, this.gameLevelResurgence);
    }

    // ---------------------------------------------------------------- talking

    /** A line in a bubble that pops up. */
    startTalk(speaker: Named, line: string, then?: () => void): number {
      const seconds = this.speak(speaker, line);
      // A bubble makes up for its speaker's scale, so it has to grow by itself.
      const bubble = this.speaker(speaker).sayFrame?.getComponent(SpeechFrame);
      if (bubble) {
        bubble.grown = 0.1;
        bubble.fit();
        tween(bubble).to(0.1, { grown: 1 }).start();
      }
      if (then) this.after(seconds, then);
      return seconds;
    }

    /** What somebody has begun to say can be read until they are hushed, or say something else. */
    keepLine(speaker: Named) {
      this.speaker(speaker).sayFrame?.stopTweens();
    }

    /** A line as a subtitle, or one that is only heard, beside whatever else is. */
    startSound(name: string, isShown = true, then?: () => void): number {
      if (!isShown) this.playSoundAsync(name);
      const seconds = isShown ? this.subtitle(name) : this.getDuration(name);
      if (then) this.after(seconds, then);
      return seconds;
    }

    /**
     * An open mouth, a node or "figure.slot", is seen for so many seconds: steadily, or flapping with this beat. A new line
     * takes over from the one before.
     */
    moveMouth(mouth: string, seconds: number, beat = seconds): number {
      this.movingMouths.get(mouth)?.stop();
      this.movingMouths.set(mouth, this.play(this.mouthing(mouth, seconds, beat)));
      return seconds;
    }

    private *mouthing(mouth: string, seconds: number, beat: number): Story {
      const [figure, slot] = mouth.split('.');
      const shut = slot && this.skeleton(figure).findSlot('mouth') ? `${figure}.mouth` : [];
      for (let beats = 0; beats * beat < seconds; beats++) {
        if (beats % 2) this.swap(mouth, shut);
        else this.swap(shut, mouth);
        yield Math.min(beat, seconds - beats * beat);
      }
      this.swap(mouth, shut);
    }

    // ---------------------------------------------------------------- directing

    /** At once, or as a move of the camera. */
    frameTo(picture: Named, framing: Framing, seconds = 0): number {
      if (seconds) return this.glide(picture, seconds, { ...framing });
      Object.assign(this.nodeOf(picture), framing);
      return 0;
    }

    /** One of the scene's covers fades in, everything changes behind it, and it fades out. */
    *cutTo(cover: Named, change: () => void, fadeIn = 0.4, fadeOut = fadeIn): Story {
      if (!this.isShown(cover)) Object.assign(this.nodeOf(cover), { active: true, opacity: 0 });
      yield this.fadeTo(cover, 255, fadeIn);
      change();
      yield this.fadeTo(cover, 0, fadeOut);
    }

    /** The story waits for the player. */
    *tapOn(area: Named, playClick = true): Story {
      let isTapped = false;
      const tapped = () => {
        isTapped = true;
      };
      this.onceClick(area, tapped, playClick);
      while (!isTapped) yield;
    }

    /** Who plays again knows the story: a tap on the scene's "impatience" goes on to the next line. */
    *unlessTapped(seconds: number): Story {
      const end = engine.time + seconds;
      let isTapped = false;
      this.show('impatience');
      this.onceClick('impatience', () => {
        isTapped = true;
      });
      while (!isTapped && engine.time < end) yield;
      this.hide('impatience');
    }
  }
  return Episode;
}
