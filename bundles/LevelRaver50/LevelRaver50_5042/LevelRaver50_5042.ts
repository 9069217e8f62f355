/*
 * Runs a level in which a man digs through the earth while the player drags him one thing after
 * another. Each drop handler checks where the thing fell and what is shown, then either refuses it
 * or passes it to accept, which counts the step and starts his line; the handler then sets off the
 * digging and the descent. What is shown doubles as the level's state: manScope, the tool in his
 * hand and the scopes decide what is possible. Longer scenes are generators that yield the seconds
 * to wait, so several can run at once, and the last two things may come in either order.
 */
import { grouped } from 'Script/Core/I18n/grouped';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { type Point, tween } from 'engine';

/**
 * dig hides all of these before it shows one, so a new tool has to be listed here or it would stay
 * in his hand beside the next. The sceptre also serves as a sign: while it is shown, quanz has
 * been accepted.
 */
const inHand = { spade: 'sp6.wjj_23', sign: 'sp6.wjj_20', horn: 'sp6.wjj_19', sceptre: 'sp6.wjj_18', pickaxe: 'sp6.wjj_5' };
const diamondGear = ['sp6.wjj_21', 'sp6.wjj_22', 'sp6.wjj_34'];
/** What rises as he goes down. */
const earth = ['Level', 'buried'];

/** The customer lives on the other side of the world, and the noodles are getting cold. */
@level('LevelRaver50_5042')
export class LevelRaver50_5042 extends LevelDramaBase {
  /**
   * Counts the accepted things, and only accept raises it. Twelve complete the level.
   */
  stepNum = 0;
  /** The share of the column that is still to be dug. */
  fillRange = 1;
  /** Kilometres after each step, from the second on. */
  heightArr = [127, 1270, 2540, 3810, 5560, 6125, 7620, 10000, 12742, 12742, 12742];
  /**
   * Keeps its fraction, since countKilometres adds small parts to it; the label shows it rounded
   * down.
   */
  heightNum = 0;
  /** Where the gauge's bar goes next, and by how much its arrow. */
  fillRangeNum = 0.95;
  /**
   * The first move is 20 and progressFn makes each later one 54.
   */
  arrowsNum = 20;
  private blowsAtTheLastRock = 0;
  private hasScratched = false;

  override startGame() {
    this.drift('#4h', { x: -170, y: 100 }, { x: -80, y: 80 }, { x: -190, y: 100 });
    this.drift('#4h2', { x: -50, y: 30 }, { x: 0, y: 0 }, { x: 20, y: 50 });
    this.speak('manSay', 'level5042.sound1');
  }

  /**
   * The way back uses the same two control points in reverse order and ends at the node's own
   * position, so the loop closes without a jump.
   */
  private drift(wisp: string, first: Point, second: Point, end: Point) {
    const node = this.nodeOf(wisp);
    this.forever(node, tween().bezier(5, first, second, end).bezier(5, second, first, node.position));
  }

  // ---------------------------------------------------------------- the street

  tiechanEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'startScope')) return;
    this.accept('tiechan', 0, 'level5042.addedHeave');
    // From here on manScope marks that the digging has begun: scratch and daliwanEnd both ask for
    // it.
    this.show(['manScope', 'underfoot']);
    this.onTapOrPull('underfoot', () => this.scratch(), false);
    this.dig(inHand.spade);
    this.fadeTo('#shit', 0, 1.5);
  }

  /** Who points at the ground wants him to dig on, and he does what he can with what he has. */
  private scratch() {
    // While dirt or hotFoot flies, a movement is under way. Starting another would replace it and
    // drop what was to follow, such as the appearance of quanzScope after preciousEnd.
    if (!this.isShown('manScope') || this.isShown('dirt') || this.isShown('hotFoot')) return;
    if (!this.hasScratched) this.speak('manSay', 'level5042.addedHard');
    this.hasScratched = true;
    this.playSoundAsync('~dig');
    this.spineFn('animation', 1, 'dirt');
  }

  daliwanEnd(drag: Drag) {
    if (!this.isShown('manScope') && this.droppedOn(drag, 'startScope')) this.speak('manSay', 'level5042.addedSpade');
    if (!this.droppedOn(drag, 'manScope')) return;
    // This must come before accept, which moves the gauge only if progressHeight is already shown.
    this.show(['progressHeight', 'meter']);
    this.accept('daliwan', 1, 'level5042.sound2');
    this.dig(inHand.spade);
    this.descend(0.125, 940, 450);
    // We step back, to see the way, and his words come along.
    this.scaleTo('digger', 1, 1);
    this.moveBy('manSay', 0, -115, 1);
    // Starts after accept, when stepNum is 2 and points at the first entry of heightArr. One step
    // earlier the index would be -1 and the count would turn into NaN.
    this.play(this.countKilometres());
  }

  // ---------------------------------------------------------------- the soil

  iPhoneEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'manScope')) return;
    this.accept('iPhone', 2, 'level5042.sound3');
    // The spade leaves his hand only when the digging is over, not when the thing is dropped.
    this.dig(inHand.spade, () => this.hide(inHand.spade));
    this.play(this.goLevel(0.04, 153));
  }

  lupaiEnd = (drag: Drag) => this.digByPhone(drag, 'lupai', 3, 'level5042.sound5', inHand.sign);
  boneEnd = (drag: Drag) => this.digByPhone(drag, 'bone', 4, 'level5042.sound4', inHand.horn);

  private digByPhone(drag: Drag, thing: string, tip: number, line: string, tool: string) {
    if (!this.droppedOn(drag, 'manScope')) return;
    // As long as the phone still lies there, neither the sign nor the horn is taken. After it they
    // may come in either order, as the descent goes by stepNum and not by the thing.
    if (this.isShown('iPhone')) return this.refuse('level5042.addedLost');
    this.accept(thing, tip, line);
    this.dig(tool, () => this.hide(tool));
    this.play(this.goLevel(0.04, 153));
  }

  // ---------------------------------------------------------------- the tomb

  quanzEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'manScope')) return;
    this.accept('quanz', 5, 'level5042.sound6');
    this.loop('mummy', 'robbed');
    this.dig(inHand.sceptre);
    this.play(this.goLevel(0.08, 306));
  }

  preciousEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'manScope')) return;
    if (!this.isShown(inHand.sceptre)) return this.refuse('level5042.addedGuarded');
    // The length of his line sets when the ghost answers, after 2 seconds at the least. By then
    // the sceptre may have been thrown, so the ghost speaks only if quanzScope is still there.
    const line = this.accept('precious', 6, 'level5042.sound7');
    this.after(Math.max(line, 2), () => this.isShown('quanzScope') && this.speak('ghostSay', 'level5042.addedDare'));
    // The target and the handle appear after the digging, and a tap or a drag then leads to the
    // same throw.
    this.dig(inHand.sceptre, () => {
      this.show(['quanzScope', 'quanzDrag']);
      this.onceClick('quanzScope', () => this.play(this.throwSceptre()));
    });
    this.play(this.goLevel(0.04, 306));
  }

  // ---------------------------------------------------------------- the underworld

  quanzDragStart = () => this.swap(inHand.sceptre, 'quanz3');

  quanzDragEnd(drag: Drag) {
    // The sceptre goes back into his hand even after a miss. After a hit throwSceptre takes it
    // from there, with a flight of 0.1 seconds in place of 0.5.
    this.swap('quanz3', inHand.sceptre);
    if (this.droppedOn(drag, 'quanzScope')) this.play(this.throwSceptre(0.1));
  }

  *throwSceptre(seconds = 0.5) {
    this.playSoundAsync('~right');
    this.hush('ghostSay');
    // Hiding the target and the handle before the first wait keeps a second throw from starting
    // during the flight.
    this.swap([inHand.sceptre, 'quanzScope', 'quanzDrag'], 'quanz2');
    this.turnTo('quanz2', 720, seconds);
    yield this.moveBy('quanz2', -470, -450, seconds);
    this.swap(['quanz2', '#4yl'], ['sp1', 'Tollik', 'pengb']);
    this.playSoundAsync('~knockOut');
    this.speak('manSay', 'level5042.sound8');
    yield this.scaleTo('pengb', 4.3, 0.1);
    yield this.scaleTo('pengb', 4.6, 0.4);
    this.hide('pengb');
  }

  TollikEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'manScope')) return;
    this.accept('Tollik', 7, 'level5042.sound9');
    this.hide('sp1');
    this.spineFn('jige', 2, 'hotFoot');
    // Without goLevel, so manScope stays and he can be given the next thing during the descent.
    this.descend(0.23, 850, -25);
  }

  // ---------------------------------------------------------------- the core

  MCgaoEnd(drag: Drag) {
    if (this.droppedOn(drag, 'stScope')) return this.refuse('level5042.addedMine');
    if (!this.droppedOn(drag, 'manScope')) return;
    // The handle waits for the end of his line, but a tap on stScope works at once. If mine has
    // already hidden stScope by then, the handle must not come up any more.
    this.after(this.accept('MCgao', 8, 'level5042.sound10'), () => this.isShown('stScope') && this.show('MCgaoDrag'));
    this.onceClick('stScope', () => this.play(this.mine()));
    this.dig(inHand.pickaxe);
    this.play(this.goLevel(0.04, 153));
  }

  MCgaoDragStart = () => this.swap(inHand.pickaxe, 'MCgao2');

  MCgaoDragEnd(drag: Drag) {
    this.swap('MCgao2', inHand.pickaxe);
    if (this.droppedOn(drag, 'stScope')) this.play(this.mine());
  }

  *mine() {
    // Ends the digging pose and what flies about, which would otherwise go on beside the scene in
    // sp2.
    this.standStill();
    this.playSoundAsync('~right');
    this.playSoundAsync('~clang', true, 1, 2);
    this.swap(['MCgaoDrag', 'stScope', inHand.pickaxe], 'sp2.tiec');
    yield this.animate('sp2', 'animation');
    this.swap('sp2', ['diamond', inHand.pickaxe]);
    this.playSoundAsync('~sparkle');
  }

  diamondEnd(drag: Drag) {
    if (this.droppedOn(drag, 'manScope')) this.play(this.crossTheCore());
  }

  *crossTheCore() {
    this.accept('diamond', 9, 'level5042.sound13');
    this.show(diamondGear);
    this.spineFn('animation1', 10, 'dirt');
    // Takes whatever is left of the column. The eight descents before use 0.885 in all, so this
    // one gets 0.115 and the gauge ends at 0.
    yield this.descend(this.fillRange, 720, 285, 3);
    yield* this.changeScene(() => this.lastLevel());
  }

  // ---------------------------------------------------------------- the last rock

  lastLevel() {
    this.hush('manSay');
    // Hiding progressHeight also ends the loop in countKilometres and stops accept from moving the
    // gauge in the last two steps.
    this.swap(['nearSide', 'underfoot', 'progressHeight', 'meter', inHand.pickaxe, ...diamondGear], ['crust', 'inTheCrust', 'footing']);
    for (const layer of earth) this.nodeOf(layer).y = 6018;
    // Moves him by the difference, which puts him at -425 wherever the descents left him: from
    // -300 it would be -125. His speech shifts by the same amount.
    this.rise(-425 - this.nodeOf('digger').y, 0);
    this.onDoubleClick('bomb', () => this.play(this.blast()));
    this.yieldsToTaps('bomb', '#7zhay', 0, 16);
  }

  *blast() {
    this.accept('bomb', 10, 'level5042.sound14');
    // sp4 is where the explosion plays, so the dynamite flies there first.
    const { x, y } = this.nodeOf('sp4');
    yield this.moveTo('#7zhay', x, y, 0.2);
    this.playSoundAsync('~explosion');
    this.fadeAway('#7zhay', 0.2);
    this.show('sp4');
    yield this.animate('sp4', 'animation');
    this.hide('sp4');
    yield* this.breakRock();
  }

  torchEnd(drag: Drag) {
    // The wand works on him as well as on the rock.
    if (this.zoneUnder(drag, ['manScope', '#tu1_1'])) this.play(this.conjure());
  }

  *conjure() {
    this.accept('torch', 11, 'level5042.sound16');
    this.playSoundAsync('~sparkle');
    this.swap('sp6', 'sp3');
    yield this.animate('sp3', 'animation');
    this.swap('sp3', ['sp6', 'tofu']);
    yield* this.breakRock();
  }

  private *breakRock() {
    // Bomb and torch can both be in here at once. The number is taken before the first wait and
    // kept in a local, so one gets 1 and the other 2. Reading the field after the wait could give
    // both of them 2, and two finales.
    const blows = ++this.blowsAtTheLastRock;
    this.hide('brokenEdge');
    // The first blow sets fillStart to 0.5 and the second to 1.
    this.fillTo('#tu1_1', 1, { fillStart: blows / 2 });
    yield this.rise(100, 1);
    if (blows === 2) yield* this.gameWin();
    else this.show('brokenEdge');
  }

  *gameWin() {
    // The black screen has to be up before the far side is set out, since the layers and the man
    // jump to new places.
    yield this.showBlackNode();
    this.swap(['crust', 'inTheCrust', 'footing', 'tofu'], ['farSide', 'onTheFarSide']);
    for (const layer of earth) this.nodeOf(layer).y = 6954;
    // The two blows have brought him from -425 to -225. This sinks him to -425 again, and the leap
    // of 200 after the welcome takes him back to -225.
    this.rise(-200, 0.1);
    this.hideBlackNode();
    yield this.speak('manAsks', 'level5042.sound18');
    yield this.speak('GrumboSay', 'level5042.addedWelcome');

    this.hush('GrumboSay');
    // Not awaited: he leaps while he speaks, and the length of the line later sets how long sp5
    // talks.
    const line = this.speak('manSay2', 'level5042.sound17');
    yield this.moveBy('digger', -30, 200, 0.2);
    this.swap('digger', ['sp5', 'souvenirs', 'stowaway']);
    this.loop('rancher', 'thrilled');
    this.gameVictory(6);
    yield this.animate('sp5', 'talk', line);
    this.loop('sp5', 'idle');
    this.show('stars');
    this.playSoundAsync('~cheering');
  }

  // ---------------------------------------------------------------- every step

  /** Answers with the length of his line. */
  private accept(thing: string, tip: number, line: string) {
    this.hide(thing);
    GameData.pushStepTips(tip);
    this.playSoundAsync('~right');
    // Raised before anything else reads it: the kilometres, and goLevel after accept returns, work
    // with the new number. The level is decided as soon as the twelfth thing is taken, before its
    // scene has played.
    if (++this.stepNum === 12) this.decide(true);
    if (this.isShown('progressHeight')) this.progressFn();
    return this.speak('manSay', line);
  }

  /** He stops what he does first, or he would take it up after his line and never end. */
  private refuse(line: string) {
    this.standStill();
    this.speak('manSay', line);
  }

  private standStill() {
    this.hide(['dirt', 'hotFoot']);
    this.loop('sp6', 'daiji');
  }

  private dig(tool: string, then?: () => void) {
    // Hides all the tools first and then shows the one, so it may already be in his hand.
    this.swap(Object.values(inHand), tool);
    this.playSoundAsync('~dig');
    this.spineFn('animation', 3, 'dirt', then);
  }

  /** So many rounds of a movement, with what flies about meanwhile. A new one ends the one before, and what was to follow it. */
  spineFn(animation: string, times: number, effect: string, then?: () => void) {
    const man = this.skeleton('sp6');
    this.swap(['dirt', 'hotFoot'], effect);
    man.playTimes(animation, times).onComplete = ({ loops }) => {
      // Called after each round: with times 3 the first two calls stop here, and the third clears
      // the effect, lets him rest and then runs what follows.
      if (loops < times) return;
      this.hide(effect);
      man.setAnimation('daiji');
      then?.();
    };
  }

  /** He takes nothing while he is on his way. The fifth and the seventh step break through to the next layer. */
  *goLevel(share: number, sinks: number) {
    this.hide('manScope');
    // Depends on accept having run first, as it reads the raised stepNum.
    const isDeep = this.stepNum === 5 || this.stepNum === 7;
    // On a deep step the earth rises by 940 and he by 305, and sinks is not used: the seventh
    // takes 0.04 + 0.125 = 0.165 of the column. On other steps the earth stays and he sinks. The
    // extra 0.6 seconds pass before he can be given anything again.
    yield (isDeep ? this.descend(share + 0.125, 940, 305) : this.descend(share, 0, -sinks)) + 0.6;
    this.show('manScope');
  }

  private descend(share: number, earthRises: number, heRises: number, seconds = 1) {
    // The sum is kept here and not read back from the picture, so a descent that starts during
    // another still aims at the right mark.
    this.fillRange -= share;
    this.fillTo('#tu', seconds, { fillRange: this.fillRange });
    for (const layer of earth) this.moveBy(layer, 0, earthRises, seconds);
    return this.rise(heRises, seconds);
  }

  /**
   * His speech is a node of its own and has to move along with him. A negative number sinks both.
   */
  private rise(by: number, seconds: number) {
    this.moveBy('manSay', 0, by, seconds);
    return this.moveBy('digger', 0, by, seconds);
  }

  progressFn() {
    this.fillTo('#progress1', 0.5, { fillRange: this.fillRangeNum });
    this.moveBy('#progress3', 0, -this.arrowsNum, 0.5);
    // Runs nine times, for steps 2 to 10, so the last bar is at 0.95 - 8 * 0.117 = 0.014, just
    // above empty.
    this.fillRangeNum -= 0.117;
    this.arrowsNum = 54;
  }

  private *countKilometres() {
    while (this.isShown('progressHeight')) {
      // Looked up again at each tick, so a new step changes the goal during the count.
      const target = this.heightArr[this.stepNum - 2];
      // An eighteenth of the goal at a time, capped at the goal: from 127 to 1270 it adds about
      // 70.6 per tick and arrives after 17, in roughly a third of a second.
      this.heightNum = Math.min(target, this.heightNum + target / 18);
      this.label('heightNum').text = `${grouped(Math.floor(this.heightNum))} KM`;
      yield 0.02;
    }
  }
}
