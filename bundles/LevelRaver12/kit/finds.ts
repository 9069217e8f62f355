import { ImageManager } from 'Script/Core/Manager/ImageManager';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameRes } from 'Script/Game/Data/GameRes';
import type { Names } from 'Script/Game/Level/base/LevelMoves';
import { ToolAnswerScrollView } from 'Script/Game/Tool/ToolAnswerScrollView';
import { write } from 'Script/Game/Tool/write';
import { type Node, type Point, pointInPolygon, ScrollView, Sprite, type Story, tween } from 'engine';
import type { Extendable } from './Extendable';
import { withStory } from './story';

/** How the episodes' searches differ. Clues count from "1". */
export interface FindFlow {
  /** The ring around a find is there at once, is drawn and stays, or is drawn and fades. */
  mark?: 'ring' | 'drawn' | 'fading';
  /** The clue of each node, where nodes aren't called by their numbers. */
  targetMap?: Record<string, string>;
  /** By clue: the thing that shrinks away before its picture flies. */
  answerNodeMap?: Record<string, string>;
  /** A child of this node that is called like the find grows before the picture flies. */
  twinsIn?: string;
  /** By clue: how much further right its picture starts. */
  startsRight?: Record<string, number>;
}

const beat = 0.2;
const closeUpCaption = 'level1202.sound15';

/** An episode in which evidence is gathered in the strip of `<Finds>`: `extends withFinds(LevelDramaBase)`. */
export function withFinds<Base extends Extendable>(base: Base) {
  abstract class Search extends withStory(base) {
    findFlow: FindFlow = {};
    /** What the strip calls the clues. Empty until the search begins, and nothing is found before. */
    answerList: string[] = [];
    /** Names of the nodes, in the order in which they were found. */
    passAnswers: string[] = [];

    /** A clue was found just now. */
    playTargetName(_clue: string) {}

    /** It lies in the strip, and somebody has something to say: answers with the seconds that this takes. */
    sayFind(_clue: string): number {
      return 0;
    }

    /** The last find's line is over. */
    allFound() {
      this.gameVictory();
    }

    override onReady() {
      super.onReady();
      if (!this.answerList.length) this.hide('answers');
    }

    beginSearch(answerList: readonly string[], fadeIn = 0) {
      this.answerList = [...answerList];
      Object.assign(this.nodeOf('answers'), { active: true, opacity: fadeIn ? 0 : 255 });
      if (fadeIn) this.fadeTo('answers', 255, fadeIn);
    }

    /** A tap on the background finds the lowest of the spots "1", "2" … that are shown there. */
    touchEndEvent(location: Point) {
      if (this.isAnim) return;
      const found = this.answerList
        .map((_, i) => this.mainLayerNodeMap[i + 1])
        .find((spot) => spot?.active && !this.isFound(spot.name) && pointInPolygon(location, CCUtils.getPolygon(spot)));
      if (found) this.pushAnswer(found);
    }

    /** Something is seen from near until the next tap, which the `catcher` takes for the whole stage. */
    *closeUp(pictures: Names, catcher: Named = 'bigMask'): Story {
      const subtitle = this.nodeOf('subtitle');
      // The last line's end would take the caption away.
      subtitle.stopTweens();
      write(subtitle.children[0], this.shownText(closeUpCaption));
      const seen = [pictures, catcher, subtitle].flat();
      this.isAnim = true;
      this.show(seen);
      // The second tap of two would put it away unseen, and it is shown only once.
      this.showMask();
      yield 0.25;
      this.hideMask();
      yield* this.tapOn(catcher);
      this.hide(seen);
      this.after(0.1, () => {
        this.isAnim = this.isShown(catcher);
      });
    }

    /** Counts a find, each clue once. The level hears no touches until its picture lies in the strip. */
    pushAnswer(named: Named) {
      const spot = this.nodeOf(named);
      if (!this.answerList.length || this.isFound(spot.name)) return;
      const clue = this.clueOf(spot.name);
      const index = this.passAnswers.push(spot.name) - 1;
      this.playEffect(AudioName.yes);
      GameData.pushStepTips(Number(clue) - 1);
      this.playTargetName(clue);
      if (this.passAnswers.length === this.answerList.length) this.lastDeed();
      this.node.pauseInput();
      this.markFind(spot);
      this.play(this.pocket(spot, clue, index));
    }

    private clueOf(name: string) {
      return this.findFlow.targetMap?.[name] ?? name;
    }

    private isFound(name: string) {
      return this.passAnswers.some((found) => this.clueOf(found) === this.clueOf(name));
    }

    private markFind(spot: Node) {
      spot.opacity = 255;
      const { mark } = this.findFlow;
      const ring = spot.children[0]?.getComponent(Sprite);
      if (!mark || !ring) return;
      GameRes.getInstance().setCircleRed(ring);
      if (mark === 'ring') return;
      ring.fill = 'radial';
      ring.fillRange = 0;
      tween(ring).to(0.4, { fillRange: -1 }).start();
      if (mark === 'fading') this.after(1.4, () => this.fadeTo(spot, 0, 0.5));
    }

    private *pocket(spot: Node, clue: string, index: number): Story {
      const answers = this.nodeOf('answers');
      const strip = answers.getComponent(ToolAnswerScrollView) as ToolAnswerScrollView;
      answers.getComponent(ScrollView)?.stopScrolling();
      void strip.answerScroll(index);
      yield* this.reveal(spot, clue);
      yield* this.flyToStrip(spot, clue, strip.content.children[index]);
      strip.setAnswerData(index, clue, this.shownText(this.answerList[Number(clue) - 1]));
      this.node.resumeInput();
      yield this.sayFind(clue);
      if (index === this.answerList.length - 1) this.allFound();
    }

    private *reveal(spot: Node, clue: string): Story {
      const { answerNodeMap, twinsIn } = this.findFlow;
      const thing = answerNodeMap?.[clue];
      if (thing) yield this.scaleTo(thing, 0, beat);
      const twin = twinsIn && this.nodeOf(twinsIn).child(spot.name);
      if (!twin) return;
      Object.assign(twin, { active: true, scale: 0 });
      yield this.scaleTo(twin, 1, beat);
    }

    private *flyToStrip(spot: Node, clue: string, slot: Node): Story {
      const picture = this.nodeOf('picture');
      const space = picture.parent ?? this.node;
      ImageManager.getInstance().setNetWorkTexture2D(`${this.imageUrlPrefix}${clue}.png`, picture);
      const start = CCUtils.convertNodePos(spot, space);
      Object.assign(picture, { x: start.x + (this.findFlow.startsRight?.[clue] ?? 0), y: start.y, opacity: 255, scale: 0 });
      yield this.scaleTo(picture, 1, beat);
      // By now the strip has scrolled, and the slot stays where it is.
      const { x, y } = CCUtils.convertNodePos(slot, space);
      yield this.moveTo(picture, x, y, beat);
      picture.opacity = 0;
    }
  }
  return Search;
}
