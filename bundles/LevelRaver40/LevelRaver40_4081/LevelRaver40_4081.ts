import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import { type Playing, type Story, tween } from 'engine';

const line = (n: number) => `level4081.sound${n}`;

/** Why she goes back to sleep: a new reason each time. */
const reasons = [
  'sound17',
  'addedDream',
  'addedPillow',
  'addedEyes',
  'addedLying',
  'addedSubject',
  'addedLecturer',
  'addedService',
  'addedGravity',
];

/** Asleep, or what has just woken her. */
enum GirlState {
  none,
  AlarmClock,
  Phone,
  Air,
  StinkySocks,
  Breakfast,
  ElectricCooker,
  Book,
  Computer,
  Light,
  Man,
  Poster,
  Hammer,
}

/** How she sits up in bed. */
const animations: Partial<Record<GirlState, string>> = {
  [GirlState.AlarmClock]: 'animation3',
  [GirlState.Phone]: 'animation',
  [GirlState.Air]: 'animation4',
  [GirlState.StinkySocks]: 'animation8',
  [GirlState.Breakfast]: 'animation7',
  [GirlState.ElectricCooker]: 'animation9',
  [GirlState.Book]: 'animation2',
  [GirlState.Light]: 'animation12',
  [GirlState.Man]: 'animation6',
  [GirlState.Poster]: 'animation5',
  [GirlState.Hammer]: 'animation11',
};

/** What makes her sleep till noon stays with her, and is seen beside the clock: it must be plain what went wrong. */
const culprits: Partial<Record<GirlState, readonly string[]>> = {
  [GirlState.Poster]: ['cuddledPoster', 'huggedPoster', 'posterToBlame'],
  [GirlState.Hammer]: ['knockedOut', 'stillDizzy', 'hammerToBlame'],
};

interface Waking extends TouchNodeDo {
  girlState?: GirlState;
  /** A picture that goes again so many seconds after she has woken. */
  lingers?: readonly [node: string, seconds: number];
}

/** The ten ways have their lines and hints in the order of her states. */
const wakes = (girlState: GirlState, row: Waking): Waking => ({
  girlState,
  sayName: 'girlSay',
  soundName: line(girlState),
  tipIndex: girlState - 1,
  ...row,
});

/** Class begins at eight. She can be woken, no trouble at all: it just never lasts, and whatever woke her joins her in bed. */
@level('LevelRaver40_4081')
export class LevelRaver40_4081 extends LevelDragRules {
  allTouchNodeDo: Record<string, Waking> = {
    AlarmClock: wakes(GirlState.AlarmClock, { item: 'alarmClock', func: () => this.playSoundAsync('~alarm'), showNodeArr: ['hugged'] }),
    Call: { item: 'phone', uncounted: true, func: () => this.ring() },
    Phone: wakes(GirlState.Phone, {
      tap: 'phoneDetail',
      hideNodeArr: ['phoneDetail'],
      func: () => this.stopAudioAsync('~videoCall'),
      showNodeArr: ['sleeper.makeUp'],
    }),
    Air: wakes(GirlState.Air, {
      item: 'control',
      to: 'airNode',
      func: () => this.chill(),
      scheduleTime: 0.6,
      showNodeArr: ['sleeper.hat'],
    }),
    StinkySocks: wakes(GirlState.StinkySocks, { item: 'socks', showNodeArr: ['socked'] }),
    Breakfast: wakes(GirlState.Breakfast, { item: 'food', func: () => this.playSoundAsync('~hungry'), showNodeArr: ['emptyPlate'] }),
    ElectricCooker: wakes(GirlState.ElectricCooker, { item: 'pot', to: 'auntAll', func: () => this.confiscate() }),
    Book: wakes(GirlState.Book, { item: 'book', showNodeArr: ['bookHat'] }),
    Computer: wakes(GirlState.Computer, { sayName: 'deskSay', showNodeArr: ['#a1-1', 'badMark'], lingers: ['#a1-1', 3.7] }),
    Light: wakes(GirlState.Light, { tap: 'lightTouch', showNodeArr: ['#light1', '#light2', 'sleeper.glasses'], lingers: ['#light2', 2.5] }),
    Man: wakes(GirlState.Man, { func: () => this.visit(), lingers: ['manAll', 2.7], showNodeArr: ['rose'] }),
    Poster: { item: 'pictorial', uncounted: true, func: () => this.actionFinishFail(GirlState.Poster, 'level4081.tipsText1') },
    Hammer: { item: 'hammer', uncounted: true, func: () => this.swingHammer() },
  };
  override progressNumAll = 10;

  /** What is still to come of the last action. The next one ends it, even if she was about to oversleep. */
  private reaction: Playing[] = [];
  private blamed: readonly string[] = [];
  /** It was noon already when she was saved. She takes it for a dream, and the clock runs back to eight. */
  private hasDreamt = false;

  override startGame() {
    this.allTouchCheck('girlAll1');
    this.onSlide('drawerNode', MovingDir.DOWN, () => this.pullDrawer());
    this.onSlide('#men', MovingDir.RIGHT, () => this.openWardrobe());
    this.onSlide('#men3', MovingDir.RIGHT, () => this.act('Man'), 10);
    this.yieldsToTaps('#men3', '#men3', 8, 0);
    this.yieldsToTaps('drawerNode', 'drawer', 0, -30);
    this.onTapOrPull('rooster', () => this.isNoon() || this.speak('roosterSay', 'level4081.addedHoarse'));
    this.onClick('airNode', () => !this.isShown('#kt-kai') && this.mumble('addedRemote'));
    this.onClick('computer', () => this.drag('girlAll1').isDrag && this.mumble('addedSleepMode'));
    this.onTapOrPull('#yizi', () => this.drag('girlAll1').isDrag && this.mumble('addedChair'));
    this.onTapOrPull('dress', () => this.mumble('addedDress'));
    this.onTapOrPull('curtain', () => this.mumble('addedCurtain'));
    this.onTapOrPull('auntAll', () => this.scold('addedDuty'));
    this.onTapOrPull('foldedDoor', () => this.scold('addedSmell'));
    this.sleepTween();
    this.phoneTween();
    this.play(this.opening());
  }

  private *opening() {
    this.showMask();
    yield this.speak('roommateSay', line(14));
    this.speak('sleeperSay', line(13));
    this.shutDoor();
    yield this.fadeTo('classmateAll2', 0, 0.5);
    this.hide('classmateAll2');
    this.hideMask();
  }

  sleepTween() {
    const appear = (letter: string, gone: number, seen: number) => {
      const once = tween().set({ opacity: 0 }).delay(gone).set({ opacity: 255 }).delay(seen);
      this.forever(letter, once);
    };
    appear('#z1', 0.3, 0.6);
    appear('#z2', 0.6, 0.3);
  }

  phoneTween() {
    const buzz = tween().to(0.1, { angle: -3 }).to(0.1, { angle: 3 });
    this.forever('#a4', tween().repeat(2, buzz).delay(1));
  }

  private mumble(words: string) {
    if (this.isShown('girlAll1')) this.speak('sleeperSay', `level4081.${words}`);
  }

  private scold(words: string) {
    if (this.isNoon() || !this.isShown('auntAll') || this.isShown('confiscated')) return;
    this.speak('auntSay', `level4081.${words}`);
  }

  // ---------------------------------------------------------------- the ways to wake her

  /** From the top of the wardrobe it can ring as long as it likes. */
  alarmClockMissed(drag: Drag) {
    if (!isSlip(drag) || this.isDecided || !this.isShown('girlAll1')) return;
    this.playSoundAsync('~alarm');
    this.speak('sleeperSay', 'level4081.addedNextDoor');
    this.play(this.turnThrough('alarmClock', [-12, 12, 0], 0.06, 4));
  }

  /** She takes things only in her sleep. Her phone lies on her, and a tap is enough. */
  override droppedElsewhere(drag: Drag, action: string) {
    const isCall = action === 'Call' && isSlip(drag);
    if (isCall && this.isShown('girlAll1')) {
      this.hide('phone');
      this.act(action);
      return true;
    }
    const isOffered = isCall || this.droppedOn(drag, 'sittingUp');
    if (isOffered && this.isShown('girlAll2') && !this.isNoon()) this.speak('girlSay', 'level4081.addedUp');
    return false;
  }

  private ring() {
    this.show('phoneDetail');
    this.playSoundAsync('~videoCall');
  }

  private pullDrawer() {
    this.swap('drawerNode', ['#chouti', 'control']);
    this.playSoundAsync('~cabinetOpen');
  }

  private chill() {
    this.show('#kt-kai');
    this.playSoundAsync('~coldAir');
  }

  /** The warden can smell a cooker through two doors. */
  private openWardrobe() {
    this.open({ hide: ['#men', '#men3'], show: ['#men2', 'pot', 'dress', 'foldedDoor', 'auntAll'] });
    this.glide('auntAll', 0.2, { x: 340 });
    this.speak('auntSay', 'level4081.addedInspection');
  }

  potMissed(drag: Drag) {
    if (this.droppedOn(drag, 'girlAll1')) this.mumble('addedHide');
  }

  private *confiscate() {
    this.show('confiscated');
    yield this.speak('auntSay', line(16));
    this.play(this.auntLeaves());
  }

  private *auntLeaves() {
    yield 1.7;
    yield this.glide('auntAll', 0.2, { x: 410 });
    this.hide('auntAll');
    this.shutDoor();
  }

  /** Also on the man, if something else woke her before he had left. */
  private shutDoor() {
    this.swap('manAll', '#men3');
    this.playSoundAsync('~doorBang');
  }

  private *visit() {
    this.open({ hide: '#men3', show: 'manAll' });
    yield this.speak('manSay', line(15));
  }

  girlAll1End(drag: Drag) {
    // Taken by her feet, she lies over the chair, and the finger is far beside it.
    const isOver = (place: string) => drag.currentTarget.contains(NodeUtils.getWorldMiddle(this.nodeOf(place)));
    if (!this.isShown('girlAll1') || drag.isInterrupted || isSlip(drag)) return;
    if (!['#yizi', 'computer'].some((place) => this.droppedOn(drag, place) || isOver(place))) return this.mumble('addedDuvet');
    this.drag('girlAll1').isDrag = false;
    this.playSoundAsync('~typing');
    this.act('Computer');
  }

  // ---------------------------------------------------------------- awake, for a moment

  changeGirlState(state = GirlState.none) {
    const animation = animations[state];
    for (const speaker of ['sleeperSay', 'girlSay', 'deskSay']) this.hush(speaker);
    this.hide(['girlAll1', 'girlAll2', 'girlAll3', '#yizi']);
    if (state === GirlState.Computer) return this.show('girlAll3');
    this.show([animation ? 'girlAll2' : 'girlAll1', '#yizi']);
    if (animation) this.loop('girlSpine', animation);
  }

  private endReaction() {
    for (const story of this.reaction.splice(0)) story.stop();
    this.hush('classmateSay');
    // The classmate may have opened the door before the man had his turn at it.
    if (this.isShown('classmateAll1') && !this.isShown('auntAll')) this.shutDoor();
    this.hide(['classmateAll1', ...this.blamed]);
    // It turns round where it is.
    if (!this.hasDreamt) this.hide('timepieceDetail');
    this.blamed = [];
  }

  /** What saves her does so at once, however long the warden or her visitor may talk before she wakes. */
  override act(action: string) {
    if (this.blamed.length && !this.allTouchNodeDo[action].uncounted) {
      this.hasDreamt = this.isNoon();
      this.endReaction();
      this.changeGirlState();
      if (this.hasDreamt) this.play(this.turnBack());
    }
    super.act(action);
  }

  private isNoon() {
    return this.isShown('timepieceDetail') || this.isShown('classmateAll1');
  }

  /** After the tenth deed she can't oversleep any more, though it may have a line to wait for. */
  override lastDeed() {
    super.lastDeed();
    this.endReaction();
  }

  override actionFinish(row: Waking) {
    this.endReaction();
    // She is saved: the next hint is about what is still to do.
    GameData.stepTipsError = false;
    this.changeGirlState(row.girlState);
    super.actionFinish(row);
  }

  override actionSpoken({ lingers }: Waking, seconds: number) {
    if (lingers) this.reaction.push(this.play(this.linger(...lingers)));
    const reason = this.hasDreamt ? 'addedNightmare' : reasons[this.speedNum];
    this.hasDreamt = false;
    if (this.speedNum + 1 < this.progressNumAll) this.reaction.push(this.play(this.dozeOff(seconds, reason)));
  }

  private *turnBack() {
    this.show('timepieceDetail');
    this.playSoundAsync('~slideWhistleUp');
    yield* this.turnHands(0, 0);
    yield 0.4;
    this.hide('timepieceDetail');
  }

  private *turnHands(hour: number, minute: number) {
    for (const [hand, angle] of Object.entries({ '#zb3': hour, '#zb2': minute })) {
      this.calm(hand);
      this.turnTo(hand, angle, 1);
    }
    yield 1;
  }

  override addProgress(value: number) {
    this.fillProgress(value / this.progressNumAll);
  }

  private *linger(picture: string, seconds: number) {
    yield seconds;
    this.hide(picture);
  }

  private *dozeOff(seconds: number, reason: string) {
    yield seconds;
    this.changeGirlState();
    this.speak('sleeperSay', `level4081.${reason}`);
  }

  override allActionsDone() {
    this.play(this.gameVictoryWait());
  }

  *gameVictoryWait() {
    this.changeGirlState(GirlState.ElectricCooker);
    yield this.speak('girlSay', line(19));
    yield* this.changeScene(() => this.show('classNode'));
    this.gameVictory(this.speak('girlSay2', line(18)) + 1);
  }

  // ---------------------------------------------------------------- the ways to make her sleep till noon

  private *swingHammer() {
    this.hush('sleeperSay');
    this.show('hammerGirl');
    this.nodeOf('hammerGirl').angle = 120;
    yield this.turnTo('hammerGirl', 90, 0.5);
    yield this.turnTo('hammerGirl', 160, 0.2);
    this.playSoundAsync('~knock');
    this.playSoundAsync('~dizzy');
    this.hide('hammerGirl');
    if (!this.isDecided) this.actionFinishFail(GirlState.Hammer, 'level4081.tipsText2');
  }

  actionFinishFail(state: GirlState, warning: string) {
    this.endReaction();
    this.blamed = culprits[state] ?? [];
    this.show(this.blamed);
    this.addErrorTip(warning);
    this.changeGirlState(state);
    this.reaction.push(this.play(this.oversleep(line(state))));
  }

  private *oversleep(lastWords: string): Story {
    yield this.speak('girlSay', lastWords);
    this.changeGirlState();
    yield 1;
    // The culprit is seen beside the clock now.
    this.swap(this.blamed[0], 'timepieceDetail');
    for (const hand of ['#zb3', '#zb2']) this.nodeOf(hand).angle = 0;
    yield* this.turnHands(-270, -720);
    yield 0.2;
    if (this.isShown('#men3')) this.open({ hide: '#men3' });
    this.swap('timepieceDetail', 'classmateAll1');
    this.changeGirlState(GirlState.ElectricCooker);
    yield this.speak('classmateSay', line(20));
    this.decide();
    super.addProgress(0);
    this.after(0.5, () => this.gameFail());
  }
}
