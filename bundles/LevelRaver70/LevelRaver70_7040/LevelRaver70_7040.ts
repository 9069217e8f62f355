/*
 * Runs a level in which nine things are placed, seven as lengths of rope and two as steps under
 * her feet. Some have to be uncovered first through touch zones. A drop that fits its entry in
 * actionConfig ends in act, and one that doesn't ends in droppedElsewhere, where the brick can
 * stun the snake. Both routes feed one count, which has to reach 10 for the ending. The brick must
 * hit the snake before it is laid under her, and isHaveBeenUsed remembers that. Scenes that take
 * time are generators handed to play, where each yield waits for its step to finish.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import { afloat, ropeStep, stoneStep } from './measures';

const treasure = ['coins', 'savings'];
/** How far the view follows her at the end. */
const rise = 130;

/**
 * Each entry fills one of the two fields with the name of a hidden node in the scene, and act
 * decides by that field whether the rope or the steps grow.
 */
interface Piece extends ActionEntry {
  showAndAddRope?: string;
  showAndAddStone?: string;
}

/**
 * Rope is taken at his hand as well as on the rope already hanging, so either drop gives the same
 * result.
 */
const rope = (item: string, tipIndex: number, showAndAddRope: string, line: string): Piece => ({
  item,
  to: ['handConnector', 'ropeNode1'],
  tipIndex,
  showAndAddRope,
  sayName: 'manSay',
  soundName: `level7040.${line}`,
});
/**
 * A step has her as its only target, so a stone dropped on the rope is not placed and goes to
 * droppedElsewhere.
 */
const step = (item: string, tipIndex: number, showAndAddStone: string, line: string): Piece => ({
  item,
  to: 'girlConnector',
  tipIndex,
  showAndAddStone,
  sayName: 'girlSay',
  soundName: `level7040.${line}`,
});

/** She threw a coin into the wishing well and went with it. The rope has to come down, and she has to come up. */
@level('LevelRaver70_7040')
export class LevelRaver70_7040 extends LevelProgressCounter {
  /**
   * The brick is the one thing that can lose the level, and only while isHaveBeenUsed is false.
   */
  override traps = ['brickDrag'];
  /**
   * Built anew for each instance, which matters because loseToSnake and haul write into these
   * entries. The three entries with still belong to the drag items that have opacity 0 in the
   * scene: what is seen there is the node that still names, lying at the same place.
   */
  override actionConfig: Record<string, Piece> = {
    salixLeaf: { ...rope('salixLeafDrag', 1, '#5', 'sound1'), still: 'salixLeafSpine' },
    ramieSilk: { ...rope('ramieSilkDrag', 8, '#9', 'sound2'), still: 'hlin', hideNodeArr: ['neZhaNode', 'phoneNode'] },
    tail: rope('tailDrag', 3, '#6', 'sound3'),
    brick: step('brickDrag', 7, '#3', 'sound5'),
    stone: step('stoneDrag', 0, 'stone', 'sound4'),
    candy: rope('candyDrag', 5, '#7', 'sound6'),
    goldenCudgel: rope('goldenCudgelDrag', 4, '#1', 'sound7'),
    hair: rope('hairDrag', 2, '#8', 'sound8'),
    snake: { ...rope('snakeDrag', 6, '#4', 'sound9'), still: 'snakeSpine.she' },
  };
  /**
   * Nine entries placed once give 9, and addSpeedNum in stunSnake gives the tenth. A further entry
   * in actionConfig would have to raise this number too.
   */
  override totalNum = 10; // the brick counts twice
  override endDelay = 0;
  /** The brick has stunned the snake. */
  isHaveBeenUsed = false;
  /**
   * How many lengths hang already. It gives the next one its height and its zIndex, so the rope
   * grows in the order of play, whatever is placed first.
   */
  ropeIndex = 0;
  stoneIndex = 0;

  override startGame() {
    this.orderDrawing();
    this.bindActions();
    this.initTouchNode();
    this.speak('girlSay', 'level7040.sound10');
  }

  // ---------------------------------------------------------------- what has to be found first

  initTouchNode() {
    this.onceClick('weedTouchNode', () => this.wakeSnake());
    this.onceClick('geckoTouchNode', () => this.play(this.shedTail()));
    this.onceClick('phoneTouchNode', () => this.play(this.goLive()));
    this.onSlide('candyTouchNode', MovingDir.TOP, () => this.play(this.unwrapCandy()));
    this.onSlide('goldenCudgelTouchNode', MovingDir.DOWN, () => this.play(this.drawCudgel()));
    this.yieldsToTaps('candyTouchNode', '#tang2', 0, 16);
    this.onceClick('brokenRope', () => this.isDecided || this.speak('manSay', 'level7040.added1'));
    for (const gold of treasure) this.onTapOrPull(gold, () => this.speak('girlSay', 'level7040.addedCoins'));
    this.onceClick('frogTouchNode', () => this.isDecided || this.speak('girlSay', 'level7040.added2'));
  }

  girlShock() {
    this.playSoundAsync('~scream');
    this.swap('faceState1', 'faceState2');
    this.after(0.5, () => this.swap('faceState2', 'faceState1'));
  }

  /**
   * Hiding weedTouchNode is also how the class knows that the snake is awake, because
   * droppedElsewhere looks at that zone. A tap leads here, and so does a brick or stone dropped on
   * the zone. The listener sprays after each round of the waiting animation until stunSnake takes
   * it away.
   */
  private wakeSnake() {
    this.swap(['weedTouchNode', 'lurking'], ['snakeSpine.she1', 'snakeSpine.st', 'snakeConnector']);
    this.skeleton('snakeSpine').setCompleteListener(() => this.playSoundAsync('~spray', false, 0.4));
    this.girlShock();
  }

  private *shedTail() {
    this.playSoundAsync('~pullOut');
    this.swap(['geckoTouchNode', 'geckoBreathe'], 'geckoSpine');
    this.girlShock();
    yield this.animate('geckoSpine', 'animation');
    // The animation leaves the tail and the gecko exactly where tailDrag and shortGecko stand, so
    // this exchange doesn't show.
    this.swap('geckoSpine', ['tailDrag', 'shortGecko']);
  }

  private *goLive() {
    this.playSoundAsync('~transformation');
    this.swap(['phoneTouchNode', 'phone'], 'phoneSpine');
    yield 0.5;
    this.show('neZhaNode');
    yield this.fadeTo('neZhaNode', 255, 0.5);
    // Comes last, so that the silk can't be taken before she has fully appeared. The item itself
    // is invisible and lies over the picture hlin.
    this.show('ramieSilkDrag');
  }

  private *unwrapCandy() {
    // The hidden drag item already stands at its final place, so it serves as the target. Moving
    // it in the scene moves the end of the flight as well.
    const { x, y } = this.nodeOf('candyDrag');
    this.playSoundAsync('~rip');
    this.swap(['candyTouchNode', '#tang2'], ['candyNode', '#ruant']);
    // Sideways first and then up: a curve.
    yield this.glide('#ruant', 0.2, { x: x - 14, y: this.nodeOf('#ruant').y + 40, scale: 0.7 });
    yield this.glide('#ruant', 0.3, { x, y, scale: 1 });
    this.swap('#ruant', 'candyDrag');
  }

  private *drawCudgel() {
    const { x, y } = this.nodeOf('goldenCudgelDrag');
    this.playSoundAsync('~slideWhistleUp');
    this.swap(['goldenCudgelTouchNode', '#jgb2'], '#jgb');
    // Grows from the 0.4 set in the scene to full size during one whole turn, and ends on
    // goldenCudgelDrag, which then takes over.
    yield this.glide('#jgb', 0.5, { x, y, scale: 1, angle: 360 });
    this.swap('#jgb', 'goldenCudgelDrag');
  }

  // ---------------------------------------------------------------- the brick

  override droppedElsewhere(drag: Drag, action: string) {
    // While the weeds still hide the snake, a brick or stone can only wake it. The result is false
    // even then, so waking neither uses up the brick nor counts.
    if (this.isShown('weedTouchNode')) {
      if (['brick', 'stone'].includes(action) && this.droppedOn(drag, 'weedTouchNode')) this.wakeSnake();
      return false;
    }
    if (!this.droppedOn(drag, 'snakeConnector')) return false;
    if (action === 'brick') this.play(this.stunSnake());
    else this.speak('girlSay', 'level7040.added3');
    // True just for the brick, whose hit stunSnake handles. Everything else, the stone included,
    // gets her answer and false.
    return action === 'brick';
  }

  private *stunSnake() {
    this.hide(['snakeConnector', 'brickDrag']);
    // Set before the animation, together with the extra count, so both hold by the time the brick
    // can be picked up again.
    this.isHaveBeenUsed = true;
    this.addSpeedNum();
    this.playSoundAsync('~knockOut');
    // Without this the end of animation2 would set off the spray once more.
    this.skeleton('snakeSpine').setCompleteListener(null);
    yield this.animate('snakeSpine', 'animation2');
    // Only the stars go. The limp snake in snakeSpine stays, as it is the picture under the
    // invisible snakeDrag.
    this.swap('snakeSpine.yun', ['brickDrag', 'snakeDrag']);
  }

  /** With the brick under her feet there is nothing left to throw. */
  private loseToSnake() {
    // Serves a snake that is still lurking and one that is already awake, since both starting
    // states end in the same picture. The mask blocks further input while the snake comes 150
    // closer.
    this.swap(['lurking', 'faceState1'], ['snakeSpine.she1', 'snakeSpine.st', 'faceState2', 'bgMask']);
    this.moveBy('snakeSpine', 150, 0, 1);
    Object.assign(this.actionConfig.brick, { loses: true, soundName: 'level7040.sound18' });
  }

  // ---------------------------------------------------------------- rope and steps

  override act(action: string) {
    // The order counts here: loseToSnake and haul change the entry, so both have to run before
    // super.act is given the action.
    const piece = this.actionConfig[action];
    this.hush('manSay');
    this.hush('girlSay');
    if (piece.showAndAddRope) this.addRope(piece.showAndAddRope);
    if (piece.showAndAddStone) this.addStone(piece.showAndAddStone);
    // The zone hangs from its top edge, so it grows downwards with the rope. Steps add 40 as well:
    // after all nine things it is 200 + 9 * 40 = 560 high.
    this.nodeOf('ropeNode1').height += 40;
    if (action === 'brick' && !this.isHaveBeenUsed) this.loseToSnake();
    if (this.reachesGoal([piece])) this.haul(piece);
    super.act(action);
  }

  private addRope(name: string) {
    // The index is raised in the last property, after y has used it. The first length is centred
    // at -31, the second at -93 and the seventh at -403, half a length in from each end of a 434
    // long rope.
    Object.assign(this.nodeOf(name), { active: true, y: -ropeStep * (this.ropeIndex + 0.5), zIndex: this.ropeIndex++ });
  }

  private addStone(name: string) {
    // As with the rope, y must come before the increment. The first step is centred at 25 and the
    // second at 75, and each lifts her and her speech bubble by 50.
    Object.assign(this.nodeOf(name), { active: true, y: stoneStep * (this.stoneIndex + 0.5), zIndex: this.stoneIndex++ });
    for (const rises of ['girlNode', 'girlSay']) this.nodeOf(rises).y += stoneStep;
    this.loop('faceState1', 'hopeful');
  }

  /** She jumps for the rope, and doesn't come empty-handed. */
  private haul(last: Piece) {
    // Whichever thing comes last, its own line gives way to his. This also replaces girlSay, if
    // the last thing is the brick or the stone.
    Object.assign(last, { sayName: 'manSay', soundName: 'level7040.sound19' });
    this.swap(['legState1', ...treasure, 'frog', 'manState2'], ['legState2', 'robbedFrog', 'straining']);
    this.moveBy('girlNode', -50, 150, 0.25);
    this.fadeTo('flood', 255, 1.5);
    this.playSoundAsync('~jingle');
  }

  /** The last heave takes her up and him down. */
  override allActionsDone() {
    this.swap(['straining', 'girlNode', 'ropeNode', 'flood', 'shortGecko'], ['manState1', 'flotsam', '#ns3']);
    this.fadeTo('deepFlood', 255, 0.2);
    this.moveBy('raft', ...afloat, 0.3);
    this.playSoundAsync('~splash');
    this.playSoundAsync('~entrance');
    // Everything but the backdrop sinks, which looks as if the view rose. The raft is nested in
    // frogsCorner, so its own lift of 190 and the corner's fall of 130 add up to 60 upwards.
    for (const part of this.bg.children) if (part.name !== 'place') this.moveBy(part, 0, -rise, 0.3);
    this.gameVictory(1);
  }
}
