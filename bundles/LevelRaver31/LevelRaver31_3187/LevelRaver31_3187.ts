import { t } from 'Script/Core/I18n/translate';
import { type Drag, LevelChoiceRounds, level, type Round } from 'Script/Game/Level';
import { type Accused, accused, type Change, hell, rebirth } from './accused';

/** The judge's first day in the underworld: four souls, four exhibits, two doors. */
@level('LevelRaver31_3187')
export class LevelRaver31_3187 extends LevelChoiceRounds {
  roundMax = 4;
  override isTipOnlyWhenRight = true;
  /** The hint for the first mistake has been added. */
  isError = false;
  /** The book tells the true age of the last one. */
  ageUpdate = false;
  /** A verdict was given without the evidence. */
  zhengjuError = false;
  /** The last one got away with it. */
  wcnFang = false;
  /** While the book calls him a child, he can't be sent to hell. */
  private readonly lastRound: Round = { options: [hell, rebirth], right: hell, loses: hell };
  private before = accused[0];

  override startGame() {
    this.orderDrawing();
    this.initClickNode();
    this.play(this.session());
  }

  initClickNode() {
    this.onClick('bookOnTableClickNode', () => this.swap('allBtn', 'book'));
    this.onClick('book', () => this.swap('book', 'allBtn'));
    // It opens by itself after each plea, when a tap may be on its way to the bench.
    this.deafAtFirst('book');
    this.onClick('smudgedAge', (event) => {
      // Who rubs at it is still reading.
      event.stopPropagation();
      this.say('level3187.added1', this.isShown('tieqiuDrag') ? 'pleading' : 'caught');
    });
    this.yieldsToTaps('swkDrag', 'statue', 0, 14);
  }

  *session() {
    for (const [i, one] of accused.entries()) {
      const isLast = one === accused.at(-1);
      if (isLast) this.show('smudgedAge');
      yield* this.plead(one, `page${i + 1}`);
      const pick = yield* this.choose(isLast ? this.lastRound : { options: [hell, rebirth], right: one.right });
      const isUnshown = this.isShown(one.evidence[0]);
      this.hide(['allBtn', 'bookOnTableClickNode', 'gleam', `page${i + 1}`, ...one.evidence]);
      this.drag('swkDrag').isDrag = false;
      this.drag('swkDrag').back();

      if (isLast && pick === hell && !this.ageUpdate) return yield* this.throwShovel();
      this.zhengjuError ||= isUnshown;
      this.isRight &&= !isUnshown;
      this.wcnFang = isLast && pick === rebirth;
      const isWrong = isUnshown || pick !== one.right;
      if (isWrong) this.noteError(one);
      yield* pick === hell ? this.wuchangTouchPeople(one) : this.peopleMoveRight(one);
      // The last verdict is followed by their judgement on all four.
      if (isWrong && !isLast) yield* this.boo();
    }
    yield* this.endSceen();
  }

  private *plead(one: Accused, page: string) {
    this.before = one;
    this.show(one.node);
    yield this.moveBy(one.node, 500, 0, 0.5);
    yield this.say(one.plea, 'pleading') + 0.5;
    this.show([...one.evidence, page, 'book', 'bookOnTableClickNode']);
  }

  private noteError({ error }: Accused) {
    if (!error || this.isError) return;
    this.isError = true;
    this.addErrorTip(error);
  }

  /** The gallery has seen it, and so the judge knows at once. */
  private *boo() {
    this.playSoundAsync('~boo');
    yield this.subtitle('level3187.addedBoo');
  }

  /** With a face that stays when the line is over. */
  private say(line: string, mood: string): number {
    const seconds = this.speak('peopleSay', line);
    const figure = this.skeleton(this.before.node);
    figure.setAnimation(`${mood}Talk`);
    this.after(seconds, () => figure.animation === `${mood}Talk` && figure.setAnimation(mood));
    return seconds;
  }

  private change({ on = [], off = [] }: Change = {}) {
    this.hideSlots(this.before.node, off);
    this.showSlots(this.before.node, on);
  }

  // ---------------------------------------------------------------- evidence

  override dragStartEvent({ currentTarget }: Drag) {
    const [thing, copy] = this.before.evidence;
    if (currentTarget.name === thing) this.liftOff(thing, copy);
  }

  override dragEndEvent(drag: Drag) {
    const { evidence, confronted, answer } = this.before;
    const [thing, copy] = evidence;
    if (drag.currentTarget.name !== thing || !this.isRoundOpen) return;
    if (!this.droppedOn(drag, 'peopleConnector')) return this.putBack(thing, copy);
    this.hide(thing);
    this.change(confronted);
    this.say(answer, 'caught');
    if (thing !== 'tieqiuDrag') return;
    this.unpin('swkDrag');
    this.show('gleam');
  }

  swkDragEnd(drag: Drag) {
    if (this.droppedOn(drag, 'bookConnector')) this.play(this.correctBook());
    else if (this.isRoundOpen && this.droppedOn(drag, 'peopleConnector')) this.say('level3187.added2', 'caught');
  }

  *correctBook() {
    this.ageUpdate = true;
    this.hide('smudgedAge');
    this.lastRound.loses = [];
    this.pin('swkDrag');
    this.hide('allBtn');
    this.showMask();
    yield this.fadeTo('swkDrag', 0, 0.5);
    this.swap('swkDrag', 'swk1');
    this.after(this.moveBy('swk1', 200, 100, 0.5), () => this.swap('swk1', 'swk2'));
    this.hush('peopleSay');
    this.loop('weichengnian', 'caught');
    yield this.subtitle('level3187.sound15');

    this.show(['book', '#b-2']);
    yield this.fadeTo('#b-2', 255, 0.5);
    this.playSoundAsync('~pencil', false, 1, 1);
    yield this.moveBy('#b-2', 50, 0, 0.5);
    yield this.moveBy('#b-2', -50, 0, 0.5);
    this.show('#ssp-2');
    yield 1;
    this.change({ on: ['wcn_2', 'whiskers'], off: ['wcn_1'] });
    this.loop('weichengnian', 'doomed');
    this.swap(['swk2', 'book', '#b-2'], 'allBtn');
    this.hideMask();
  }

  // ---------------------------------------------------------------- ways out

  /** The white guard fetches them. */
  *wuchangTouchPeople({ node, lastWords, doomed }: Accused) {
    this.change(doomed);
    this.moveTo('#bwc', -200, 0, 1);
    yield this.say(lastWords, 'doomed');
    this.moveTo('#bwc', -900, 0, 1);
    yield this.moveTo(node, -700, 0, 1);
    this.swap(node, `stewed${this.roundNum}`);
    this.playSoundAsync('~splash');
  }

  *peopleMoveRight({ node, thanks, freed }: Accused) {
    this.change(freed);
    this.loop(node, 'glad');
    // The cry of joy is shorter than it takes to read the words.
    this.playSound(thanks);
    this.speaker('peopleSay').speak(t('level3187.sound3'), 1);
    yield 1.2;
    yield this.moveBy(node, 500, 0, 0.5);
    this.swap([node, 'bud'], ['bloom', `reborn${this.roundNum}`, 'bloomFront']);
  }

  *throwShovel() {
    yield this.say('level3187.sound10', 'caught');
    this.change({ off: ['wcn_2'] });
    this.fadeTo('#b', 255, 0.5);
    this.playSoundAsync('~whoosh');
    yield 1;
    this.show('#zhua2');
    this.playSoundAsync('~clang');
    yield 1;
    this.gameFail();
  }

  *endSceen() {
    this.showBlackNode('level3187.black');
    yield 1.5;
    if (this.isRight) this.swap('sternGuard', 'gladGuard');
    this.hideBlackNode();
    yield this.moveTo('#bwc', 0, 0, 1.5);
    if (this.isRight) this.show(['contract', 'clerk', 'ten1', 'ten2', 'ten3', 'ten4']);
    yield* this.verdict(['peopleSay', 'level3187.sound19'], ['peopleSay', this.reproach()]);
  }

  private reproach() {
    if (this.zhengjuError) return 'level3187.sound16';
    return this.wcnFang ? 'level3187.sound17' : 'level3187.sound18';
  }
}
