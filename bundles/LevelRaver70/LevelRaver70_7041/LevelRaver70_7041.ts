/*
 * Runs a search for twelve groups of turtles, most of which have to be uncovered first by a tap, a
 * slide, the hammer or the scissors. Each handler swaps the cover for its opened state and shows
 * the numbered spot; finding that spot goes through playTargetName, which adds its turtles to the
 * counter, and then playTargetEnd, which ends the level after the last. The spot's number ties
 * everything together: the count, the spoken line, the node names and the slots inside the
 * figures.
 */
import { grouped } from 'Script/Core/I18n/grouped';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import type { Drag } from 'Script/Game/Level';
import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

const numbers = [8663, 1, 2000, 15000, 250, 9349, 1500, 8888, 10000, 1, 6666, 5376];
/**
 * Has to stay the sum of the numbers above, since the counter climbs by exactly those.
 */
const total = 67694;
/**
 * Every slot of the cat itself. What is left of the figure when they are hidden is slot 7, the
 * turtles.
 */
const catSlots = ['st', 'to', 't1', 't4', 't2', 't3', 'wb', 'e1', 'e2', 'zui', 'yj', 'yj2'];
/** Turtles that are part of a figure. */
const inFigures: Record<string, string> = { 7: 'catSpine.7', 11: 'bathtubSpine.11', 12: 'boxSpine.12' };

/** He bought two turtles, three years ago. */
@level('LevelRaver70_7041')
export class LevelRaver70_7041 extends LevelFindFaultBase {
  /** By spot: how many they are, and what he says to that. */
  turtleDic = Object.fromEntries(numbers.map((number, i) => [i + 1, { number, sayContent: `level7041.sound${i + 1}` }]));
  /** The scissors have come back once already. */
  isUseScissor = false;
  override eyeLevel = -560;

  override initGame() {
    super.initGame();
    // The hints are sounds 13 to 24 in the order of the spots, except that spot 10 shares sound 14
    // with spot 2; both are a single turtle.
    this.answerList = numbers.map((_, i) => `level7041.sound${i === 9 ? 14 : i + 13}`);
    this.initTouchNode();
    // The subtitle lies on the banner, which says the same.
    this.hide('oath');
    this.after(this.subtitle('level7041.sound25'), () => this.show('oath'));
  }

  /** Ten digits have to be smaller, or they would run out of their pill. */
  override addProgressNum() {
    super.addProgressNum(total, 162);
    const counter = this.oneNumLabel?.node.parent;
    if (counter) counter.scale = 0.58;
  }

  /**
   * Does nothing, because playTargetName adds a spot's whole number instead of one.
   */
  override progressNumAddOne() {}

  // ---------------------------------------------------------------- uncovering

  initTouchNode() {
    this.onceClick('curtainTouch', () => {
      this.playSoundAsync('~curtain');
      this.hide('curtainClose');
      this.uncover('1');
    });
    this.onceClick('airConditionerTouch', () => {
      this.playSoundAsync('~coldAir');
      this.show('airConditionerOpen');
      this.uncover('3');
    });
    this.onSlide('cabinetTouch', MovingDir.DOWN, () => {
      this.playSoundAsync('~cabinetOpen');
      this.swap(['cabinetTouch', 'shutter'], 'cabinet');
      this.uncover('4');
    });
    this.onceClick('sofaTouch', () => {
      this.playSoundAsync('~spring');
      this.swap('bulges', 'sofaBroken');
      this.uncover('5');
    });
    this.onceClick('catTouch', () => this.play(this.shakeCat()));
    this.onSlide('catteryTouch', MovingDir.RIGHT, () => {
      this.playSoundAsync('~scrape');
      this.swap('catteryTouch', '8');
      this.moveBy('#xiaowu', 150, 0, 0.5);
    });
    this.onClick('man1Touch', () => {
      // The blanket is a child of man1Touch, so hiding the zone before it is found would take spot
      // 9 away for good. That is also why this is no onceClick: a tap that comes too early must
      // not use up the handler.
      if (this.isShown('#t9')) return;
      this.swap(['man1Touch', 'manState1'], 'manState2');
      // His bubble would lie on what he sat on.
      this.hush('manSay');
      this.nodeOf('manSay').y += 65;
      this.uncover('10');
    });
    this.yieldsToTaps('catteryTouch', 'catHouse', 18, 0);
    // Fingers won't do for these.
    this.yieldsToTaps('bathtubConnector', '#yug', 0, 10);
    this.yieldsToTaps('bearConnector', 'bear', 0, 10);
    this.yieldsToTaps('boxConnector', '#kd11', 0, 10);
  }

  /** Never within the tap that uncovers it, which would find it unseen. */
  private uncover(spot: string) {
    this.after(0.01, () => this.show(spot));
  }

  /**
   * The generator waits for the leap to end before it clears the cat away, so the spot can't be
   * found while she is still in front of it.
   */
  *shakeCat() {
    this.swap('cat', 'catSpine');
    this.playSoundAsync('~catScream');
    yield this.animate('catSpine', 'animation');
    this.hideSlots('catSpine', catSlots);
    this.show(['7', 'catBreathe']);
  }

  hammerDragEnd(drag: Drag) {
    if (this.droppedOn(drag, 'bathtubConnector')) this.play(this.smashBathtub());
  }

  *smashBathtub() {
    this.swap(['hammerDrag', '#yug', 'bathtubConnector'], 'bathtubSpine');
    this.playSoundAsync('~porcelain');
    yield this.animate('bathtubSpine', 'animation');
    this.loop('bathtubSpine', 'animation3');
    this.uncover('11');
  }

  scissorDragEnd(drag: Drag) {
    // The cutting zones go first; the sofa is asked about only when neither was hit.
    const zone = this.zoneUnder(drag, ['bearConnector', 'boxConnector']);
    if (zone) this.play(zone === 'bearConnector' ? this.cutBear() : this.cutBox());
    else if (this.isShown('bulges') && this.droppedOn(drag, 'sofaTouch')) this.speak('manSay', 'level7041.addedPoke');
  }

  *cutBear() {
    yield* this.cutOpen(['bearConnector', 'bear'], 'bearSpine');
    this.swap('bearSpine', ['bearBroken', '6']);
  }

  *cutBox() {
    yield* this.cutOpen(['boxConnector', '#kd11'], 'boxSpine');
    this.hideSlots('boxSpine', ['jd', 'jd2']);
    this.show('12');
  }

  private *cutOpen(whole: string[], figure: string) {
    this.swap([...whole, 'scissorDrag'], figure);
    this.playSoundAsync('~snip');
    yield this.animate(figure, 'animation');
    // Two things need cutting, so the scissors come back after the first, whichever it is, and
    // stay away after the second.
    if (!this.isUseScissor) this.show('scissorDrag');
    this.isUseScissor = true;
  }

  // ---------------------------------------------------------------- finding

  override playTargetName(name: string) {
    const { number, sayContent } = this.turtleDic[name];
    this.speak('manSay', sayContent);
    GameData.pushStepTips(Number(name) - 1);
    this.progressNum += number;
    if (this.oneNumLabel) this.oneNumLabel.text = grouped(this.progressNum);
    // Spots 7, 11 and 12 have only a faint shadow of their own; their turtles are a slot of the
    // figure and have to be hidden there too.
    this.hide([`#t${name}`, ...(inFigures[name] ? [inFigures[name]] : [])]);
    // The turtle was posing as this bulb.
    if (name === '2') this.show('bulb');
  }

  override playTargetEnd(name: string) {
    if (name === '10') {
      this.swap('manState2', 'manSpine');
      // Sets the bubble 40 below where it began, after the 65 it rose when he stood up.
      this.nodeOf('manSay').y -= 105;
    }
    if (this.passAnswers.length < numbers.length) return;
    this.gameVictory(1.5);
    // Whoever has zoomed in would miss the flood.
    this.stepBack();
    this.show(['flood', 'oneMore']);
    this.playSoundAsync('~sea');
    this.moveBy('flood', 0, 420, 0.5);
  }
}
