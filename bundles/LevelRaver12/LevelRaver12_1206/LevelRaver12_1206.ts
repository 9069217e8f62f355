/*
 * Runs the date from the opening to its two endings. The opening holds the scene until it swaps
 * blockEvent for proAll; after that, what is dropped is looked up in allTouchNodeDo, and the
 * pranks play their reactions through undisturbed. Later stages hang on spoken lines: some pranks
 * open a zone for the sweet potato, and the tenth counted action starts the kiss, which frees the
 * hard ice cream for the crack, which in turn gives the drill. The drill completes the count and
 * wins, while the potato in her hands loses.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, level, type TouchNodeDo } from 'Script/Game/Level';
import type { Story } from 'engine';
import { Pranks } from './Pranks';

/**
 * For numbered lines only: line(4) is level1206.sound4. The added ones are written out in full.
 */
const line = (number: number) => `level1206.sound${number}`;

/** The date. She has been tasting bean fillings all morning, and every rumble has to be blamed on something. */
@level('LevelRaver12_1206')
export class LevelRaver12_1206 extends Pranks {
  override traps = ['hongshuDrag'];
  // biome-ignore format: a table
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    balloon: { item: 'balloonDrag', still: 'balloon1', to: 'balloonConnector', ...this.prank(1, 13, () => this.balloonDragFunc()) },
    socks: { item: 'waziDrag', still: 'gjy.r-gjy-wazi', to: ['waziConnector', 'allOfHer'], ...this.prank(2, 15, () => this.blame('waziSp', 'hungSocks')) },
    shoe: { item: 'shoeDrag', still: 'girl1Sp.xie', to: 'shoeConnector', ...this.prank(3, 19, () => this.shoeDragFunc()) },
    chilli: { item: 'lajiaoDrag', to: 'lajiaoConnector', ...this.prank(4, 22, () => this.lajiaoDragFunc()), scheduleTime: 1 },
    bag: { item: 'baoDrag', still: 'mqc.womanBao', to: 'baoConnector', ...this.prank(5, 24, () => this.blame('baoSp', 'airborneBag')) },
    rubbish: { item: 'lajidaiDrag', still: 'lajidai0', to: 'lajidaiConnector', ...this.prank(6, 26, () => this.lajidaiDragFunc()) },
    lighter: { item: 'fireDrag', still: 'gjy.r-gjy-dahuoji', to: 'fireConnector', ...this.prank(7, 29, () => this.fireDragFunc()), scheduleTime: 0.5, sayName: 'subtitle' },
    iceCream: { item: 'bingjilingDrag', to: 'bingjilinConnector', ...this.prank(8, 31, () => this.bingjilingDragFunc()) },
    skunk: { item: 'chouyouDrag', to: 'chouyouConnector', ...this.prank(9, 34, () => this.chouyouDragFunc()) },
    potato: { tipIndex: 10, func: () => this.feedHim() },
    crack: { item: 'bingjiling2', to: 'fengConnector', closes: true, uncounted: true, func: () => this.bingjiling2Func() },
    drill: { item: 'zuan', to: 'manEndConnector', closes: true, tipIndex: 11 },
  };
  /** Who takes the sweet potato once the line of one of these pranks is over. */
  private readonly appetites = {
    womanConnector: ['balloon', 'socks', 'bag', 'rubbish', 'skunk'],
    manConnector: ['shoe', 'chilli'],
  };
  /** Each works on one of the two only. */
  private readonly choosy = ['balloon', 'shoe', 'chilli', 'bag', 'rubbish', 'iceCream', 'skunk'];
  /** What is worn or far away doesn't look like a scapegoat: a mere tap tells. */
  private readonly tapped: Record<string, string> = {
    balloon: 'level1206.addedFarOff',
    socks: 'level1206.addedSocks',
    bag: 'level1206.addedBag',
  };
  /**
   * Nine pranks, the potato he eats and the drill. The crack is marked uncounted and must not be
   * added here.
   */
  override totalNum = 11;
  /**
   * Turned round by tellBar at the end of the opening, and turned back in zuanFunc.
   */
  override barAtStart = { target: false };

  /** It counts at the drop, and she has an explanation. */
  private prank(tipIndex: number, said: number, reaction: () => Story): TouchNodeDo {
    // Spread into a row of the table, so what the row writes after the spread wins: the lighter
    // turns scheduleTime 0 into 0.5 and womanSay into subtitle, and the chilli waits 1.
    return {
      tipIndex,
      soundName: line(said),
      sayName: 'womanSay',
      closes: true,
      scheduleTime: 0,
      // The reaction is passed as a function and called here, so that a fresh story is made at the
      // drop and not while the table is built.
      func: () => this.undisturbed(reaction()),
    };
  }

  override startGame() {
    GameData.pushStepTips(0);
    this.allTouchCheck();
    this.initClickNode();
    this.bob('womanTangSp', 100, 0.5);
    this.play(this.beforeSay());
  }

  *beforeSay() {
    yield* this.unlessTapped(this.startSound(line(4), false));
    // A tap may have ended the wait before the sound was through, and it would run on under the
    // steps.
    this.stopAudioAsync(line(4));
    this.fadeAway('prologue', 1);
    this.playSoundAsync('~steps');
    // Neither this nor the walk is waited for: both last 1 second, just as long as the five steps
    // of 0.1 up and 0.1 down below.
    this.scaleTo(this.bg, 1.5, 1);
    this.moveBy('manStand', -260, 0, 1);
    for (let step = 0; step < 5; step++) {
      yield this.glide(this.bg, 0.1, { y: 10 });
      yield this.glide(this.bg, 0.1, { y: 0 });
    }
    this.loop('manStand', 'greets');
    this.show('beans');
    this.playSoundAsync('~hungry');
    yield* this.unlessTapped(this.speak('sayOne', line(2)));
    this.hush('sayOne');
    yield* this.unlessTapped(this.moveMouth('manStand.r-gjy-zui', this.speak('manSay', line(1)), 0.2));
    this.playSoundAsync('~hungry');
    this.loop('manStand', 'idle');
    yield 1;

    // The zoom of 1.5 is undone in the same step as the picture changes, so the couple never
    // appear enlarged.
    this.bg.scale = 1;
    this.swap(['manStand', 'startSceen'], 'nannvSp');
    yield* this.unlessTapped(this.heSays(line(8)));
    yield* this.unlessTapped(this.sheSays(line(7)));
    yield* this.unlessTapped(this.playSaySound(line(6)));
    // From here on the level can be played. The tests wait for proAll as the sign of it.
    this.swap('blockEvent', 'proAll');
    this.tellBar({ target: true });
  }

  /**
   * Everything here waits until the line is over. Rows are compared by identity: the shoe's row is
   * found under manConnector, so his zone comes up, while the lighter and the ice cream are in
   * neither list and open nothing. The count is raised only after this call, so with nine done the
   * tenth sees 9 + 1 and plans the kiss, whichever action it is.
   */
  override actionSpoken(entry: ActionEntry, seconds: number) {
    for (const [zone, pranks] of Object.entries(this.appetites)) {
      if (pranks.some((name) => this.allTouchNodeDo[name] === entry)) this.after(seconds, () => this.show(zone));
    }
    // This one is not counted yet.
    if (this.speedNum + 1 === 10) this.after(seconds, () => this.play(this.kiss()));
  }

  // ---------------------------------------------------------------- what has to be found first

  initClickNode() {
    this.onSlide('windowTouchNode', MovingDir.TOP, () => this.play(this.serveIceCream()));
    this.yieldsToTaps('windowTouchNode', 'window1', 0, 16);
    // The rubbish bag can be dragged only once the bin is open. Both lajidai0 and lajidaiDrag come
    // up, one to be seen and one to be taken, as in the table's row.
    this.onceClick('lajitongClickNode', () => this.open({ hide: 'shutBin', show: ['openBin', 'lajidai0', 'lajidaiDrag'] }));
    this.onceClick('fireClickNode', () => this.swap('fireClickNode', ['gjy.r-gjy-dahuoji', 'fireDrag']));
    // Who pulls at the tail wants it out, and not to the left.
    this.onSlide('girl2TouchNode', MovingDir.ALL, () => {
      // The tail's touch node goes with the first pull, so the skunk cannot be drawn out twice.
      this.swap(['girl2SpNode', 'girl2TouchNode'], ['girl2', 'chouyouDrag', 'cyYy']);
      this.moveBy('girl2', -90, 0, 0.3);
    });
    this.yieldsToTaps('girl2TouchNode', 'girl2SpNode', -14, 0);
    this.onTapOrPull('chopsticks', () => this.sheSays('level1206.addedChopsticks'));
    this.onTapOrPull('questionMark', () => {
      // Said twice, it sounds as if there were something to find.
      this.hide('questionMark');
      this.heSays('level1206.addedBeans');
    });
    this.onTapOrPull('knitting', () => this.playSaySound('level1206.addedKnitting'));
    this.onTapOrPull('ovenFire', () => this.playSaySound('level1206.addedOven'));
    // Both give the same answer, for glint joins liefeng1 during the kiss and the two leave
    // together when the crack is drilled.
    for (const crack of ['liefeng1', 'glint']) this.onClick(crack, () => this.playSaySound('level1206.addedTooDeep'));
    this.onTapOrPull('huojian', () => this.playSaySound('level1206.addedNoLight'));
    // The line about the crack sends people there while it lasts.
    this.waitsFor(() => this.drag('bingjiling2').isDrag, 'bingjiling2');
  }

  *serveIceCream() {
    // The window and its touch node go together, so no second cone can be served.
    this.open({ hide: ['window1', 'windowTouchNode'], show: 'bingjilingFly' });
    yield this.glide('servedCone', 0.5, { x: 0, y: 0, scale: 1 });
    // Only the cone that has landed can be dragged; the flying one is just a picture.
    this.swap('bingjilingFly', 'bingjilingDrag');
  }

  /**
   * tooEarly lies with the ice cream from the moment it sticks until kiss swaps it for glint, so a
   * pull in between gets an answer instead of a drill.
   */
  tooEarlyEnd = () => this.sheSays('level1206.addedNotYet');

  /**
   * Only adds an answer to a miss and returns false on both paths. A shoe dropped on her is for
   * the other one; dropped beside them both, it passes without a word.
   */
  override droppedElsewhere(drag: Drag, action: string) {
    // For things without an entry this hands over undefined, which playSaySound takes as nothing
    // to say, leaving any bubble alone.
    if (isSlip(drag)) this.playSaySound(this.tapped[action]);
    if (!this.droppedOn(drag, 'bothOfThem')) return false;
    if (action === 'drill') this.sheSays('level1206.addedHisTurn');
    else if (this.choosy.includes(action)) this.playSaySound('level1206.addedOtherOne');
    return false;
  }

  /**
   * cyYy is away while the skunk is in the hand. A hit leaves it hidden, a miss brings it back.
   */
  chouyouDragStart = () => this.hide('cyYy');
  chouyouDragMissed = () => this.show('cyYy');

  // ---------------------------------------------------------------- the sweet potato

  hongshuDragStart = () => this.liftOff('hongshuDrag', 'hongshu0');

  hongshuDragEnd(drag: Drag) {
    // While a reaction plays there is no eater at all, wherever the potato lands. Otherwise a zone
    // counts only after actionSpoken has shown it.
    const eater = this.takesActions() && this.zoneUnder(drag, ['womanConnector', 'manConnector']);
    if (eater) {
      this.hide('hongshuDrag');
      // He eats by way of the table, so that it counts as an action; her meal ends the level and
      // bypasses the table.
      if (eater === 'manConnector') this.act('potato');
      else this.play(this.feedHer());
      return;
    }
    this.putBack('hongshuDrag', 'hongshu0');
    // Asked again, because an answer during a reaction would hush the line that is being spoken.
    if (this.takesActions() && this.droppedOn(drag, 'bothOfThem')) this.heSays('level1206.addedNotHungry');
  }

  private *feedHim() {
    // Locked by hand for the meal. The lock is not released in between: undisturbed takes it over
    // for the run and lifts it at the end.
    this.isAnim = true;
    this.showMask();
    this.couple('eats');
    this.show('gjy.potato');
    yield this.heSays(line(44));
    this.hide('gjy.potato');
    this.play(this.undisturbed(this.runOff()));
  }

  private *feedHer() {
    // The outcome is settled before the first wait, though gameFail comes only after her line and
    // one second of the blast.
    this.decide();
    this.showMask();
    this.couple('fangpi3');
    this.show('mqc.potato');
    yield this.sheSays(line(42));
    this.toot();
    this.playSoundAsync('~fartLong');
    this.hideMask();
    this.hush('womanSay');
    this.couple('blast');
    this.swap('mqc.potato', 'disaster');
    // Not waited for: his flight of 0.4 fits into the second below.
    this.glide('gjy', 0.4, { x: 110, y: 300, angle: -16 });
    yield 1;
    this.gameFail();
  }

  // ---------------------------------------------------------------- the proposal

  private *kiss() {
    this.isKissing = true;
    // If a reaction is still playing, its own end calls rest and finds isKissing set. Resting now
    // would cut it short.
    if (!this.isAnim) this.rest();
    this.swap(['tooEarly', 'questionMark'], 'glint');
    yield this.playSaySound(line(40));
    // Released only after the line, so an ice cream already held at the crack is drilled
    // afterwards.
    this.unpin('bingjiling2');
  }

  private *bingjiling2Func() {
    this.show('xuegaoSpNode');
    this.playSoundAsync('~drill');
    yield 1;
    // The drill replaces the work on the crack, and the uncounted step leaves the count at ten for
    // it to complete.
    this.swap(['xuegaoSpNode', 'liefeng1', 'glint'], ['liefeng2', 'zuan']);
  }

  /**
   * The drill's row has no func, so the ending starts here, when the count is full.
   */
  override allActionsDone() {
    this.play(this.zuanFunc());
  }

  private *zuanFunc() {
    this.swap(['proAll', 'nannvSp'], 'endSceen');
    this.playSoundAsync('~romance', false, 0.5);
    this.tellBar({ target: false, back: false });
    yield this.moveMouth('suitor.r-gjy-zui', this.speak('man2Say', line(39)), 0.2);
    // His bubble goes before hers appears, and the victory waits for her sound to end.
    this.hush('man2Say');
    this.show(['sayOne2', 'lastGust']);
    this.pulse('sayOne2', 1.2, 0.5);
    this.loop('bride', 'accepts');
    this.playSoundAsync('~fartShort');
    yield this.startSound(line(38), false);
    this.gameVictory();
  }
}
