import { type Node, tween } from 'engine';
import { write } from '../../Tool/write';
import { LevelDramaBase } from '../base/LevelDramaBase';

/** Stopping the tweens of a tag cuts that talk short, and what was to follow it never comes. */
export enum SpeechTweenTag {
  askTag = 0,
  teplyTag = 1,
}

export interface Talk {
  /** Phrases, one after the other. */
  soundName?: string[];
  /** Who says each; where that is nobody, it is a subtitle. */
  sayName?: (string | undefined)[];
  /** Seconds that a talk without lines lasts. */
  remainTime?: number;
}

/** Dialogues in which a question or a reply is a whole talk, among any number of people. */
export abstract class LevelSpeechChain extends LevelDramaBase {
  failAnim() {}
  winAnim() {}

  protected sayChain({ soundName = [], sayName = [], remainTime = 0 }: Talk, tag: SpeechTweenTag, end: () => void) {
    const wait = (seconds: number, then: () => void) => void tween(this.node).delay(seconds).call(then).tag(tag).start();
    const sayFrom = (i: number) => {
      if (i === soundName.length) {
        end();
        return;
      }
      const speaker = this.mainLayerNodeMap[sayName[i] ?? ''];
      wait(sayName[i] && speaker ? this.speak(speaker, soundName[i]) : this.subtitleAddSay(soundName[i]), () => sayFrom(i + 1));
    };
    if (soundName.length > 0) sayFrom(0);
    else wait(remainTime, end);
  }

  /** The node "answers", hidden, with its buttons ready. */
  protected bindButtons(tapped: (button: number) => void): Node {
    const buttons = this.nodeOf('answers');
    buttons.active = false;
    this.deafAtFirst(buttons, true);
    for (const [i, button] of buttons.children.entries()) this.onClick(button, () => tapped(i));
    return buttons;
  }

  /** Spare buttons are hidden. */
  protected labelButtons(buttons: Node, texts: readonly string[]) {
    for (const [i, button] of buttons.children.entries()) {
      button.active = i < texts.length;
      write(button.children[0], texts[i] ? this.shownText(texts[i]) : '');
    }
  }
}
