import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import type { Playing, Story } from 'engine';

/** Slots of the man: chopsticks and swollen lips, the hand at his pursed mouth, and the cold sweat. */
const resting = ['sho1', 'kzi', 'zzui'];
const lifting = ['sho3', 'juj1'];
const startled = ['jya', 'gth'];
const passing = [...lifting, ...startled, 'dounzi', 'bzi', 'shui', 'xg1', 'xg2'];

/** While he cools down. */
const remarks = [
  'sound12',
  'addedTongue',
  'addedOpposite',
  'addedKettle',
  'addedSight',
  'addedTears',
  'addedLips',
  'addedSeconds',
  'addedTip',
  'sound11',
];

/** His breath is as much he as his belly. */
const him = ['manConnector', 'flameConnector'];

/** He ordered it mild. Now the cook roasts corn on his breath. */
@level('LevelRaver32_3235')
export class LevelRaver32_3235 extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    soyMilk: { item: 'dounai', to: him, func: () => this.dounaiFunc(), scheduleTime: 1, showNodeArr: ['emptyBottle'] },
    skimmer: { item: 'shaozi', to: 'huoguoConnector', stays: true, func: () => this.shaoziFunc(), scheduleTime: 1.3 },
    ice: { item: 'bingDrag', to: 'huoguoConnector', func: () => this.playSoundAsync('~splash'), showNodeArr: ['bin0'] },
    water: { item: 'water', to: him, func: () => this.waterFunc(), scheduleTime: 1, showNodeArr: ['emptyGlass'] },
    melon: { item: 'xiguaDrag', still: 'xigua0', to: him, func: () => this.looks(this.xiguaFunc()) },
    cockroach: { item: 'chong', to: him, func: () => this.chongFunc(), scheduleTime: 3 },
    broth: { item: 'qingtang', to: 'huoguoConnector', func: () => this.qingtangFunc(), scheduleTime: 0 },
    bill: { tap: 'phoneDetail', func: () => this.seeBill(), scheduleTime: 1 },
    apron: {
      slide: ['womanClothTouchNode', MovingDir.TOP],
      func: () => this.playSoundAsync('~zipper'),
      hideNodeArr: ['chillies'],
      showNodeArr: ['laliang'],
    },
    jacket: { slide: ['manClothTouchNode', MovingDir.DOWN], func: () => this.playSoundAsync('~zipper'), showNodeArr: ['manSp.xj'] },
  };
  override totalNum = 10;
  private look: Playing | undefined;

  /** The heat that is left. */
  get addNum() {
    return this.totalNum - this.speedNum;
  }

  override startGame() {
    this.speak('manSay', 'level3235.sound1');
    this.onceClick('phoneClickNode', () => this.after(0.1, () => this.show('phoneDetail')));
    this.onClick('stoveKnob', () => this.takesActions() && this.speak('manSay', 'level3235.addedKnob'));
    this.allTouchCheck();
    this.deafAtFirst('phoneDetail');
    this.showHeat();
  }

  // ---------------------------------------------------------------- the man

  dounaiFunc() {
    this.looks(this.hears('~noodles', [...lifting, 'dounzi']));
  }

  waterFunc() {
    this.looks(this.hears('~drink', [...lifting, 'bzi', 'shui']));
  }

  chongFunc() {
    this.show('manSp.guest');
    this.looks(this.hears('~howl', startled));
  }

  /** The rind goes back into the sky, as a crescent. */
  *xiguaFunc() {
    this.after(1, () => this.show('crescent'));
    this.playSoundAsync('~chew');
    this.wears([...lifting, 'xg1']);
    yield 0.5;
    this.swap('manSp.xg1', 'manSp.xg2');
    yield 0.5;
  }

  seeBill() {
    this.hide('phoneDetail');
    this.looks(this.holds(startled, 1));
  }

  private hears(sound: string, slots: string[]) {
    this.playSoundAsync(sound);
    return this.holds(slots, this.getDuration(sound));
  }

  private *holds(slots: string[], seconds: number) {
    this.wears(slots);
    yield seconds;
  }

  private wears(slots: string[]) {
    this.manSpInit();
    if (slots.includes('sho3')) this.hideSlots('manSp', resting);
    this.showSlots('manSp', slots);
    this.hide('breath');
  }

  /** One look at a time: the end of an earlier one does not cut it short. */
  private looks(story: Story) {
    this.look?.stop();
    this.look = this.play(this.thenRests(story));
  }

  private *thenRests(story: Story) {
    yield* story;
    this.manSpInit();
  }

  manSpInit() {
    this.hideSlots('manSp', passing);
    this.showSlots('manSp', resting);
    this.show('breath');
  }

  // ---------------------------------------------------------------- the pot

  bingDragMissed = (drag: Drag) => this.sendsToPot(drag);
  qingtangMissed = (drag: Drag) => this.sendsToPot(drag);

  /** The landlady knows him. */
  chongMissed(drag: Drag) {
    if (!this.takesActions()) return;
    if (this.droppedOn(drag, 'womanConnector')) this.speak('womanSay', 'level3235.addedWaiter');
    else if (this.droppedOn(drag, 'huoguoConnector')) this.speak('womanSay', 'level3235.addedTaste');
  }

  /** Ice and broth would cool him as well, if the pot did not go on heating him. */
  private sendsToPot(drag: Drag) {
    if (this.takesActions() && this.zoneUnder(drag, him)) this.speak('manSay', 'level3235.addedPot');
  }

  *shaoziFunc() {
    const pot = this.nodeOf('huoguoConnector');
    const home = this.drag('shaozi').initPos;
    yield this.moveTo('shaozi', pot.x - 100, pot.y + 100, 0.5);
    yield this.turnTo('emptySkimmer', 70, 0.2);
    yield this.moveTo('emptySkimmer', 200, 0, 0.5);
    yield this.moveTo('emptySkimmer', 0, 0, 0.5);
    this.swap(['emptySkimmer', 'lajiao'], 'fullSkimmer');
    this.moveTo('shaozi', home.x, home.y, 0.1);
  }

  *qingtangFunc() {
    this.show(['daoTang', '#tang2']);
    this.playSoundAsync('~pour');
    this.fadeTo('#tang1', 0, 1);
    this.fadeTo('#tang2', 255, 1);
    yield this.getDuration('~pour');
    this.hide('daoTang');
  }

  // ---------------------------------------------------------------- the heat

  /** Whatever was done, he says how hot he still is. */
  override playSaySound() {
    return this.speak('manSay', `level3235.${remarks[this.speedNum]}`);
  }

  override countAction() {
    this.speedNum++;
    this.showHeat();
    // From here on the fire no longer reaches her corn.
    if (this.addNum === 6) this.swap('cookSmug', 'cookCross');
    if (!this.addNum) this.freeze();
  }

  private showHeat() {
    const share = this.addNum / this.totalNum;
    const flush = this.skeleton('manSp').findSlot('flush');
    if (flush) flush.alpha = share;
    this.addProgressNumNode(this.addNum);
    this.addProgress(this.addNum);
    this.scaleTo('fire', 0.3 + 0.7 * share, 0.4);
  }

  /** That was a little too much. */
  private freeze() {
    this.playSoundAsync('~sparkle');
    this.swap(
      ['fire', 'cookCross', 'steam', 'manSp.sweat'],
      ['frost', 'cookCold', 'frozenCorn', 'winter', 'snow', 'penguin', 'manSp.cool'],
    );
  }

  override allActionsDone() {
    this.gameVictory(0);
  }
}
