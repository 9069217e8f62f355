/*
 * Runs eight rounds of choices as one generator, `makeover`. Each of the first seven asks through
 * `openClick`, plays the reaction, applies the pick's entry from `options` and lets her comment;
 * the eighth picks an outfit and leads to one of two endings. Some answers do not come from a
 * tapped card: the drag handlers hand theirs in through `pick`, while `openClick` waits in
 * `choose`. What a choice did stays in the nodes and slots it switched, and later steps read it
 * back from there.
 */
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type Drag, LevelChoiceRounds, level } from 'Script/Game/Level';
import { withStory } from '../kit';
import { her, options } from './options';

/** The camera, and how near he has to stand to be in the picture. */
const wide = { set: { x: 0, y: 0, scale: 1 }, man: { x: 240 } };
const close = { set: { x: -120, y: -220, scale: 1.7 }, man: { x: 216 } };

/**
 * Indexed by round number minus one, so the order is the order of play and the length has to match
 * `roundMax`. The first seven `right` names must be keys of `options`; the last is a key of
 * `outfits`.
 */
const sayList = [
  { request: 'level1204.sound63', right: 'choice1_1', shot: close },
  { request: 'level1204.sound64', right: 'choice2_3', shot: close },
  { request: 'level1204.sound65', right: 'choice3_3', shot: close },
  { request: 'level1204.sound66', right: 'choice4_3', shot: close },
  { request: 'level1204.sound67', right: 'choice5_2', shot: wide },
  { request: 'level1204.sound68', right: 'choice6_3', shot: close },
  { request: 'level1204.sound69', right: 'choice7_12', shot: wide },
  { request: 'level1204.sound70', right: 'curtainDrag', shot: wide },
];
/** Each as it fits her, and over a quilt that has been puffed up. */
const outfits: Record<string, [string, string]> = {
  choice8_1: ['xiuxianSmall', 'xiuxianFat'],
  choice8_2: ['luolitaSmall', 'luolitaFat'],
  choice8_3: ['hanfuSmall', 'hanfuFat'],
  curtainDrag: ['qipaoSmall', 'qipaoFat'],
};

/** Six weeks in a quilt are undone in eight choices. Two right answers are on no card. */
@level('LevelRaver12_1204')
export class LevelRaver12_1204 extends withStory(LevelChoiceRounds) {
  /** Its neighbours are joined by pulling one onto the other, and this one is none of them. */
  override traps = ['choice7_3'];
  override taker = 'womanConnector';
  roundMax = 8;
  override isTipOnlyWhenRight = true;
  override barAtStart = {};
  /** What she repeats when she is tapped. */
  sayNow = '';
  /**
   * Follows the slot `pang` after each of the first seven choices. As a number it selects from
   * `outfits`: `choice8_3` gives `hanfuSmall` at 0 and `hanfuFat` at 1.
   */
  isFat = false;
  private hasWarned = false;
  private linesSaid = 0;

  override startGame() {
    this.orderDrawing('set');
    this.flap(['rush1', 'rush2'], 0.35);
    this.onClick('womanClickNode', () => this.play(this.sheSays(this.sayNow)));
    this.play(this.makeover());
  }

  *makeover() {
    yield* this.beforeDo();
    for (const { right } of sayList.slice(0, -1)) {
      const pick = yield* this.openClick();
      this.choicePlaySound(pick === right);
      yield* this.doChoiceThing(pick);
      yield* this.sheSays(options[pick].line, pick === right ? 'glad' : 'upset');
    }
    const outfit = yield* this.openClick();
    if (outfit !== 'curtainDrag') this.choicePlaySound(false);
    this.swap('curtainDrag', outfits[outfit][Number(this.isFat)]);
    yield* this.endClick();
    yield* this.isRight ? this.toTheBall() : this.backToBed();
  }

  *beforeDo() {
    yield this.speak('manSay', 'level1204.sound54');
    yield* this.sheSays('level1204.sound53', 'resolved');
    this.shoot(close, 0.2);
    // `sheSays` has just put her back to idle, so the face is set again for the second line; it
    // lasts until `openClick` makes her talk.
    this.loop('womanSp', 'resolved');
    this.show('womanBigSay');
    yield this.startSound('level1204.sound51', false);
    this.hide('womanBigSay');
  }

  private shoot({ set, man }: typeof wide, seconds: number) {
    this.frameTo('set', set, seconds);
    this.frameTo('manSp', man, seconds);
  }

  /** Whatever she has begun since goes on. */
  private *sheSays(line: string, face = 'talk') {
    const woman = this.skeleton('womanSp');
    const turn = ++this.linesSaid;
    woman.setAnimation(face);
    const seconds = this.speak('womanSay', line);
    // It is the only clue, and the cards stay up as well.
    if (line === this.sayNow) this.keepLine('womanSay');
    yield seconds;
    // The second condition covers moves that are not counted: a wince begun by `doChoiceThing`
    // must not be cut short by a line that ends meanwhile.
    if (turn === this.linesSaid && woman.animation === face) woman.setAnimation('idle');
  }

  // ---------------------------------------------------------------- a choice

  *openClick() {
    const id = this.roundNum + 1;
    const { request, right, shot } = sayList[id - 1];
    this.shoot(shot, 0.4);
    // Has to come before `sheSays`, which keeps a line on show only if it equals `sayNow`.
    this.sayNow = request;
    this.show('womanClickNode');
    yield* this.sheSays(request);

    if (id === 8) this.show('curtainDrag');
    // In round seven 7_1 and 7_2 are dragged and report through their own end handlers, so they
    // are not offered for tapping.
    const tapped = id === 7 ? ['choice7_3', 'choice7_12'] : [1, 2, 3].map((card) => `choice${id}_${card}`);
    const pick: string = yield* this.choose({ group: `choice${id}`, options: tapped, right });
    this.hide('womanClickNode');
    this.hush('womanSay');
    return pick;
  }

  choicePlaySound(isRight: boolean) {
    if (isRight) {
      this.playSoundAsync('~right');
      this.swap('manSp.t', 'manSp.smitten');
      this.after(1, () => this.swap('manSp.smitten', 'manSp.t'));
      return;
    }
    this.playSoundAsync('~lose');
    this.playSoundAsync('~sigh');
    // A wrong outfit starts a sigh of 1.2 seconds, while `endClick` needs about 1 before
    // `backToBed` loops the same animation. Going idle at that point would undo the loop, hence
    // the look at `isDecided`.
    this.after(this.animate('manSp', 'animation'), () => this.loop('manSp', this.isDecided ? 'animation' : 'idle'));
    if (this.hasWarned) return;
    this.hasWarned = true;
    this.addErrorTip('level1204.sound72');
  }

  /**
   * Tools come first, then the move, then the lasting change, and the tools go last, so the change
   * happens while they are still in view. A `seconds` of 0 leaves no time for the move before the
   * change.
   */
  *doChoiceThing(pick: string) {
    const { sound, meanwhile = [], move = 'wince', seconds = 1, off = [], on = [] } = options[pick];
    const woman = this.skeleton('womanSp');
    if (pick === 'choice3_3') {
      woman.setAnimation('wince');
      yield* this.showFor(her('hui'), 1);
    }
    if (pick === 'choice7_2') this.nodeOf('womanSpNode').parent = this.nodeOf('tangSpNodeParent');
    if (pick === 'choice1_3') this.shiver('gsqAnim', -50, 0.1);
    if (pick === 'choice5_2') this.bob('guadaoSpNode', 250, 0.25);
    if (pick === 'choice5_3') this.bob('tuomaoyiSpNode', 50, 0.1);
    if (sound) this.playSoundAsync(sound, false, 1, Math.max(seconds, 1));
    this.show(meanwhile);
    yield this.animate('womanSp', move, seconds);

    this.swap(off, on);
    if (pick === 'choice2_1') {
      woman.setAnimation('idle');
      yield 0.5;
    }
    this.hide(meanwhile);
    if (pick === 'choice7_2') this.nodeOf('womanSpNode').parent = this.nodeOf('womanSpNodeParent');
    // Which slot holds her leg hair depends on round five: `tmao` after 5_1, `tmao2` after 5_3,
    // neither after 5_2.
    if (pick === 'choice7_12' && this.isShown('womanSp.tmao')) this.swap(her('tmao'), her('L7-4-3'));
    if (pick === 'choice7_12' && this.isShown('womanSp.tmao2')) this.swap(her('tmao2'), her('L7-4-4'));
    this.isFat = this.isShown('womanSp.pang');
  }

  // ---------------------------------------------------------------- the answers that are on no card

  choice7_1End = (drag: Drag) => this.dropCard(drag, 'choice7_1', '7_2Connector');
  choice7_2End = (drag: Drag) => this.dropCard(drag, 'choice7_2', '7_1Connector');

  /**
   * A drop has three results. On the other card's connector the pair becomes `choice7_12`, which
   * still has to be tapped; a slip counts as picking the card itself; anywhere else nothing
   * happens and the round stays open.
   */
  private dropCard(drag: Drag, card: string, other: string) {
    if (!this.isRoundOpen) return;
    if (this.droppedOn(drag, other)) {
      this.playSoundAsync('~sparkle');
      this.swap(['choice7_1', 'choice7_2'], 'choice7_12');
    } else if (isSlip(drag)) this.pick(card);
  }

  curtainDragStart() {
    this.nodeOf('curtainDrag').opacity = 255;
    this.nodeOf('curtain0').opacity = 0;
  }

  curtainDragEnd(drag: Drag) {
    if (this.isRoundOpen && this.droppedOn(drag, 'womanConnector')) {
      this.playSoundAsync('~curtain');
      this.fadeTo('gloom', 0, 0.6);
      this.pick('curtainDrag');
      return;
    }
    // Done whether or not the round is open, since `curtainDragStart` has already made `curtain0`
    // invisible.
    this.hangCurtain();
    // Who only taps the curtain is on the right track: she says once more what she wants.
    if (this.isRoundOpen) this.play(this.sheSays(this.sayNow));
  }

  private hangCurtain() {
    this.nodeOf('curtainDrag').opacity = 0;
    this.nodeOf('curtain0').opacity = 255;
  }

  // ---------------------------------------------------------------- the verdict

  /** Only the ending tells. */
  protected override isWinning() {
    return false;
  }

  *endClick() {
    this.playSoundAsync('~whoosh');
    yield this.moveBy('womanSpNode', 1000, 0, 0.5);
    this.hide('womanSpNode');
    // Moved 1000 aside before it is shown, so that the slide of -1000 ends exactly at its old x.
    this.nodeOf('womanAll').x += 1000;
    this.show('womanAll');
    yield this.moveBy('womanAll', -1000, 0, 0.5);
  }

  *toTheBall() {
    this.secureWin();
    this.playSoundAsync('~romance');
    this.tellBar({ back: false });
    // Played beside the two lines and not waited for: only the lines decide when `gameVictory`
    // comes.
    this.play(this.strikeAPose());
    yield this.speak('manEndSay', 'level1204.sound176');
    // Her bubble needs the room.
    this.hush('manEndSay');
    yield this.speak('womanEndSay', 'level1204.sound175');
    this.gameVictory();
  }

  *strikeAPose() {
    this.swap(['womanAll', 'manSp'], ['touchHandSpNode', 'sunshine', 'candles']);
    this.fadeTo('sunshine', 255, 1);
    this.glide('dustSheet', 1.2, { y: 1900, angle: -14 });
    this.glide('lampBag', 0.8, { y: 700, angle: 20 });
    yield this.animate('touchHandSp', 'animation');
    yield this.animate('touchHandSp', 'animation2');
    this.swap('touchHandSp', ['manHairSpNode', 'womanHairSpNode', 'glitter']);
    this.scaleTo(this.bg, 1.5, 1);
    this.moveBy('manHairSpNode', 50, 0, 0.5);
    this.moveBy('womanHairSpNode', -50, 0, 0.5);
  }

  *backToBed() {
    this.loop('manSp', 'animation');
    yield this.speak('manSay', 'level1204.sound177');
    this.gameFail();
  }
}
