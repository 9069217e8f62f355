import { Label, log, type Node, tween } from 'engine';
import { LevelPace } from './LevelPace';

type Cue = (() => void) | undefined;

/** The black curtain of scene cuts. */
export abstract class LevelCurtain extends LevelPace {
  /** On at once, and off again. */
  showBlack(text = '', duration = 1) {
    const black = this.curtain(text);
    if (!black) return;
    black.opacity = 255;
    this.scheduleOnce(() => {
      black.active = false;
    }, duration);
  }

  showBlackTween(text = '', fadeIn = 1, fadeOut = 1, onMiddle?: Cue, onEnd?: Cue) {
    this.showBlackTween2(text, fadeIn, 0, fadeOut, onMiddle, onEnd);
  }

  /** Down, a pause in the dark, up again. */
  showBlackTween2(text = '', fadeIn = 1, hold = 0, fadeOut = 1, onMiddle?: Cue, onEnd?: Cue) {
    const black = this.curtain(text);
    if (!black) return;
    black.opacity = 0;
    const ended = () => {
      onEnd?.call(this);
      black.active = false;
    };
    tween(black)
      .to(fadeIn, { opacity: 255 })
      .call(() => onMiddle?.call(this))
      .delay(hold)
      .to(fadeOut, { opacity: 0 })
      .call(ended)
      .start();
  }

  /** Down; it stays. */
  showBlackNode(text = '', fadeIn = 1): number {
    const black = this.curtain(text);
    if (!black) return 0;
    black.opacity = 0;
    return this.timed(tween(black).to(fadeIn, { opacity: 255 }));
  }

  hideBlackNode(fadeOut = 1): number {
    const { black } = this;
    if (!black) return missing();
    const gone = () => {
      black.active = false;
    };
    return this.timed(tween(black).to(fadeOut, { opacity: 0 }).call(gone));
  }

  private curtain(text: string): Node | null {
    const { black } = this;
    if (!black) {
      missing();
      return null;
    }
    const label = black.children[0]?.getComponent(Label);
    if (label) label.text = text && this.shownText(text);
    black.stopTweens();
    black.active = true;
    return black;
  }
}

function missing(): number {
  log.error('没找到black节点');
  return 0;
}
