import { type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import { engine } from 'engine';

/** She has seen what he did to the melon. He is asleep now, and the only proper rope is his bell pull. */
@level('LevelRaver32_3202')
export class LevelRaver32_3202 extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    kite: { item: 'fzDrag', tipIndex: 0, func: () => this.addAndSetPos('s10', 'level3202.sound2') },
    wand: { item: 'mfbDrag', tipIndex: 1, func: () => this.addAndSetPos('s8', 'level3202.sound3') },
    trousers: { item: 'kuziDrag', tipIndex: 2, func: () => this.addAndSetPos('s6', 'level3202.sound4') },
    hose: { item: 'shuiguanDrag', still: 'shuiguan0', tipIndex: 3, func: () => this.addAndSetPos('s7', 'level3202.sound5') },
    branch: { item: 'mutouDrag', tipIndex: 4, func: () => this.addAndSetPos('s9', 'level4098.sound5') },
    curtain: { item: 'curtainDrag', still: 'curtain0', tipIndex: 5, func: () => this.addAndSetPos('s2', 'level3202.sound7') },
    cable: { item: 'xianDrag', still: 'xian0', tipIndex: 6, func: () => this.addAndSetPos('s4', 'level3202.sound8') },
    shadow: { item: 'treeDrag', still: 'tree0', tipIndex: 7, func: () => this.addAndSetPos('s1', 'level3202.sound9') },
    rope: { item: 'shenziDrag', still: 'shenzi0', loses: true, func: () => this.ringForHim() },
  };
  override totalNum = 8;
  /** The rope's lower end. */
  nextY = 0;
  useFirst = false;
  private lowest = '';

  override startGame() {
    this.allTouchCheck('womanConnector');
    this.subtitle('level3202.sound1');
    for (const hazard of ['sleeper', 'cleaver']) this.nodeOf(hazard).on('touchstart', () => this.keepQuiet(), this);
    for (const tape of ['policeTape', 'policeTapeBehindHer', 'policeTapeBelow'])
      this.nodeOf(tape).on('touchstart', () => this.leaveTape(), this);
    const plaits = ['plait', 'plaitOnRope'];
    for (const plait of plaits) this.onceClick(plait, () => this.dismiss('addedPlait', plaits));
    this.onceClick('bunny', () => this.dismiss('addedBunny'));
    this.onceClick('law', () => this.dismiss('addedLaw'));
  }

  /** Sensible, but no rope. */
  private dismiss(line: string, areas: string[] = []) {
    this.hide(areas);
    if (this.takesActions()) this.subtitle(`level3202.${line}`);
  }

  private leaveTape() {
    if (this.takesActions()) this.subtitle('level3202.added3');
  }

  /** Nobody takes his knife, or the bell by his ear. */
  private keepQuiet() {
    if (this.takesActions() && this.isShown('bell')) this.subtitle('level3202.added2');
  }

  curtainDragGiven = () => this.show('xianDrag');
  mfbDragGiven = () => this.show('rabbit');
  shuiguanDragGiven = () => this.show('leak');

  siwaDragEnd(drag: Drag) {
    if (!this.takesActions()) return;
    if (this.droppedOn(drag, 'womanConnector')) this.subtitle('level3202.added1');
    else if (this.droppedOn(drag, 'nearHim')) this.subtitle('level3202.addedWhiff');
  }

  // ---------------------------------------------------------------- the rope

  /** One piece longer; it counts when she has had her say, or the next piece cuts her short. */
  *addAndSetPos(name: string, line: string) {
    if (!this.useFirst) this.swap('woman1', ['womanLa', 'firstKnot', 'policeTapeBehindHer']);
    this.useFirst = true;
    this.hide('subtitle');
    const piece = this.nodeOf(name);
    const y = this.nextY - piece.height / 2;
    this.nextY -= piece.height;
    piece.parent = this.nodeOf('allShenzi');
    piece.setPosition(0, y - 200);
    this.show(piece);
    this.after(this.moveTo(piece, 0, y, 0.1), () => this.climbDownTo(y));
    this.lowest = name;
    const end = engine.time + this.speak('womanSay', line);
    while (engine.time < end && this.lowest === name) yield Math.min(0.1, end - engine.time);
  }

  /** Her words come along, and whatever is dropped on the rope above her reaches her too. */
  private climbDownTo(y: number) {
    this.glide('womanLa', 0.2, { y });
    this.glide('herVoice', 0.2, { y: this.nodeOf('fall').y + y });
    const zone = this.nodeOf('womanConnector');
    zone.height = zone.y - this.nodeOf('fall').y - y + 150;
  }

  // ---------------------------------------------------------------- the endings

  *ringForHim() {
    this.swap(['bell', 'snores'], 'stirring');
    this.playSoundAsync('~doorbell');
    yield* this.addAndSetPos('s5', 'level3202.sound10');
    this.hush('womanSay');
    this.swap(['sleeper', 'stirring'], 'killer');
    this.loop('climber', 'caught');
    yield this.speak('manSay', 'level3202.sound12');
    this.show('blackSceen');
    yield this.fadeTo('blackSceen', 255, 0.5);
    for (const [i, slash] of this.nodeOf('dao').children.entries()) {
      this.show(slash);
      this.playSoundAsync('~snip');
      yield i ? 0.3 : 0.2;
    }
  }

  override allActionsDone() {
    this.play(this.land());
  }

  /** The bump shakes the victim off its plate, and into the hands of the law. */
  *land() {
    this.swap(['womanLa', 'womanConnector'], 'womanDown');
    this.playSoundAsync('~whoosh');
    this.turnTo('victim', -400, 1);
    yield this.moveBy('victim', 60, 40, 0.4);
    yield this.moveBy('victim', 106, -680, 0.6);
    this.hush('womanSay');
    this.swap(['manDown1', 'victim'], 'manDown2');
    this.loop('saved', 'aghast');
    this.playSoundAsync('~chew');
    yield this.speak('manDownSay', 'level3202.sound11');
    this.gameVictory();
  }
}
