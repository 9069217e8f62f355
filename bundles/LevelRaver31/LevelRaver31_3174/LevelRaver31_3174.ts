/*
 * Leads through eight gifts that come out of a parcel one after the other, and then through an
 * offer to two boys to change homes. The handlers check where a gift was dropped; a right drop
 * swaps pictures, plays the thanks and brings out the next gift, so the chain lives in the next
 * fields. The camera ends the chain and starts offer, which repeats its question until exchange
 * has decided the matter. Longer sequences are generators run by play, whose yields wait for a
 * line, a transition or a number of seconds.
 */
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { SpeechFrame } from 'Script/Game/Tool/SpeechFrame';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import type { Story } from 'engine';
import type { Look } from './parts';

const faces = { leftsay: 'cityFace', rightsay: 'villageFace' };
type Says = [speaker: keyof typeof faces, line: string, look: Look];

/** The man from television: where he stands, and where he can't be seen. */
const [inside, outside] = [-249, -349];

interface Gift {
  /** Whose home it belongs to. The other one does not take it. */
  to: 'leftConnector' | 'rightConnector';
  hide?: string[];
  show: string[];
  says: Says;
  /** What the other boy says to it. */
  refusal: string;
  /** What comes out of the parcel as soon as that is said. */
  next: string;
  /** The hint that is done with. */
  tip: number;
}

/** Two boys, wall to wall: one has everything but company, the other one has nothing else. */
@level('LevelRaver31_3174')
export class LevelRaver31_3174 extends LevelDramaBase {
  /** Gifts that have found their home. */
  speedNum = 0;

  override startGame() {
    for (let i = 1; i <= 8; i++) this.pulse(`#x-${i}`, 1.2, 0.3);
  }

  // ---------------------------------------------------------------- one gift after the other

  moneyDragEnd = this.gift({
    to: 'rightConnector',
    hide: ['grandma1'],
    show: ['grandma2'],
    says: ['rightsay', 'level3174.sound2', 'overjoyed'],
    refusal: 'level3174.sound1',
    next: 'photoDrag',
    tip: 0,
  });

  photoDragEnd = this.gift({
    to: 'leftConnector',
    show: ['fuqi1'],
    says: ['leftsay', 'level3174.sound3', 'overjoyed'],
    refusal: 'level3174.sound4',
    next: 'foodDrag',
    tip: 1,
  });

  foodDragEnd = this.gift({
    to: 'rightConnector',
    hide: ['supper'],
    show: ['rightFood'],
    says: ['rightsay', 'level3174.sound6', 'caught'],
    refusal: 'level3174.sound5',
    next: 'phoneDrag',
    tip: 2,
  });

  phoneDragEnd = this.gift({
    to: 'leftConnector',
    hide: ['noPhone1', 'noPhone2'],
    show: ['havePhone1', 'havePhone2'],
    says: ['leftsay', 'level3174.sound7', 'caught'],
    refusal: 'level3174.sound8',
    next: 'zhuanDrag',
    tip: 3,
  });

  /**
   * Kept apart from the handler, because zhuanDragEnd has something to add when the bricks are
   * accepted.
   */
  private bricks = this.gift({
    to: 'rightConnector',
    hide: ['fadou1', 'fadou2', 'goat'],
    show: ['rightWall', 'goatOnRoof'],
    says: ['rightsay', 'level3174.sound10', 'overjoyed'],
    refusal: 'level3174.sound9',
    next: 'bookDrag',
    tip: 4,
  });

  /** No wind, no shivering. */
  zhuanDragEnd(drag: Drag) {
    // After a wrong drop the wall is still open, so the grannies go on shivering.
    if (!this.bricks(drag)) return;
    for (const granny of ['grandma1', 'grandma2']) this.nodeOf(granny).getComponent(ToolShake)?.stop();
  }

  bookDragEnd = this.gift({
    to: 'leftConnector',
    hide: ['noBook', 'computer'],
    show: ['book', 'haveBook'],
    says: ['leftsay', 'level3174.sound11', 'smug'],
    refusal: 'level3174.sound12',
    next: 'liandaoDrag',
    tip: 5,
  });

  liandaoDragEnd = this.gift({
    to: 'rightConnector',
    hide: ['emptyArm'],
    show: ['childLiandao'],
    says: ['rightsay', 'level3174.sound14', 'smug'],
    refusal: 'level3174.sound13',
    next: 'cameraDrag',
    tip: 6,
  });

  /**
   * Runs while the fields are being initialised, so it does nothing but build the handler; the
   * level is first touched when something is dropped. The handler's result says whether the gift
   * was taken.
   */
  private gift(gift: Gift) {
    return ({ currentTarget, location }: Drag): boolean => {
      const isRight = this.checkInRect(location, gift.to);
      if (isRight) {
        this.hide(currentTarget);
        this.play(this.unwrap(gift));
      } else this.refuse(location, gift.to, gift.refusal);
      return isRight;
    };
  }

  /**
   * The word comes from the boy who was offered the wrong thing: the money dropped on
   * leftConnector makes leftsay speak level3174.sound1. Dropped on neither home, a gift is met
   * with silence.
   */
  private refuse(location: Drag['location'], rightHome: Gift['to'], line: string) {
    const [otherHome, boy] = rightHome === 'leftConnector' ? ['rightConnector', 'rightsay'] : ['leftConnector', 'leftsay'];
    if (this.checkInRect(location, otherHome)) this.speak(boy, line);
  }

  /**
   * The pictures and the count change at once, the thanks follow. The shield keeps touches off
   * while they are spoken, and the next gift waits for their end, so two thanks can't overlap.
   */
  private *unwrap({ hide = [], show, says, next, tip }: Gift) {
    this.swap(hide, show);
    this.addSpeedNum(1, tip);
    const letTouch = ShieldingLayer.show();
    yield* this.say(...says);
    letTouch();
    this.scaleNode(next);
  }

  private *say(...[speaker, line, look]: Says) {
    const face = this.skeleton(faces[speaker]);
    face.setAnimation(look);
    yield this.speak(speaker, line);
    face.setAnimation('glad');
  }

  addSpeedNum(points = 1, tipIndex = -1) {
    this.speedNum += points;
    this.playSoundAsync('~right');
    GameData.pushStepTips(tipIndex);
  }

  /** Grows out of the parcel. */
  scaleNode(node: string) {
    // Set to 0 before it is shown, or it would flash up in its old size.
    this.nodeOf(node).scale = 0;
    this.show(node);
    return this.scaleTo(node, 1, 0.5);
  }

  // ---------------------------------------------------------------- television

  cameraDragEnd(drag: Drag) {
    // Not made by gift, as the camera brings out no next gift and swaps no pictures: a right drop
    // starts the offer instead.
    if (!this.checkInRect(drag.location, 'leftConnector')) return this.refuse(drag.location, 'leftConnector', 'level3174.sound17');
    this.hide('cameraDrag');
    GameData.pushStepTips(7);
    this.play(this.offer());
  }

  *offer() {
    const letTouch = ShieldingLayer.show();
    // From here on the boys can be dragged, though the shield holds touches back until the
    // question has been asked and answered.
    for (const child of ['leftChild', 'rightChild']) this.drag(child).isDrag = true;
    Object.assign(this.nodeOf('cameraMan'), { active: true, opacity: 0, x: outside });
    yield this.ask();
    this.animate('crew', 'animation2');
    yield* this.say('rightsay', 'level3174.sound21', 'smug');
    this.walk(outside, 0);
    // They can hardly wait.
    for (const boy of ['cityBoy', 'villageBoy']) this.bob(boy, 14, 0.25);
    this.onTapOrPull('parcel', () => this.play(this.askAgain()));
    letTouch();
    // Asks anew every ten seconds until exchange decides, but skips the round while a popup covers
    // the level.
    while (!this.isDecided) {
      yield 10;
      if (!GameData.covers.size) yield* this.askAgain();
    }
  }

  private ask() {
    this.walk(inside, 255);
    return this.speak('camerasay', 'level3174.sound15');
  }

  /** Whoever missed it would look into an empty parcel for ever. */
  private *askAgain(): Story {
    // The tap, the loop and a wrong drop all lead here and may come close together; this keeps the
    // question from being asked over a running line or after the decision.
    if (this.isTalking || this.isDecided) return;
    yield this.ask();
    this.walk(outside, 0);
  }

  private walk(x: number, opacity: number) {
    this.glide('cameraMan', 0.5, { x, opacity });
  }

  // ---------------------------------------------------------------- the exchange

  leftChildEnd = (drag: Drag) => this.exchange(drag, 'rightChild', 'rightChildConnector');
  rightChildEnd = (drag: Drag) => this.exchange(drag, 'leftChild', 'leftChildConnector');

  private exchange({ currentTarget: child, location }: Drag, other: string, home: string) {
    if (!this.checkInRect(location, home)) {
      this.play(this.askAgain());
      return;
    }
    // Decided before anything else, which ends the loop in offer and silences askAgain.
    this.decide(true);
    // initPos and not position, because the dragged boy is by now wherever he was dropped. Both
    // are read before either boy moves.
    const [here, there] = [this.drag(child).initPos, this.drag(other).initPos];
    this.pin(child);
    this.pin(other);
    this.moveTo(child, there.x, there.y, 0.2);
    this.moveTo(other, here.x, here.y, 0.2);
    for (const speaker of Object.keys(faces)) this.turnBubble(speaker);
    this.play(this.childEndSay());
  }

  /** In the other home the free side is the other one. */
  private turnBubble(speaker: string) {
    const { node, sayFrame } = this.speaker(speaker);
    const bubble = sayFrame?.getComponent(SpeechFrame);
    // Mirrors the bubble around the middle, so it must run once for each speaker; a second run
    // would turn it back.
    node.x *= -1;
    if (bubble) bubble.lean *= -1;
  }

  *childEndSay() {
    yield* this.say('leftsay', 'level3174.sound19', 'overjoyed');
    yield* this.say('rightsay', 'level3174.sound18', 'overjoyed');
    yield* this.toSceen2();
  }

  *toSceen2() {
    yield this.showBlackNode('level3174.black');
    // Long enough to read it.
    yield 1;
    // Changed behind the black screen, so that nobody sees the jump; the 1.5 seconds after it
    // leave time to look before the victory.
    this.show('#beijing2');
    this.hideBlackNode();
    yield 1.5;
    this.gameVictory();
  }
}
