/*
 * Lets the player collect twelve things and drop them on a ladder, where each becomes a rung that
 * the woman climbs. The base class does the stacking from the tables below, and this class adds
 * what is special about single items: a tiger that guards the bone, a snake, a crab that will not
 * keep still, and a crowd that reacts when it is robbed. Handlers are named after the item they
 * belong to, with an ending such as DragEnd or Given. Tapping the tiger loses, the twelfth rung
 * wins, and isDecided keeps late events from disturbing either ending.
 */
import { type Drag, LevelStackClimb, level, type PieceEntry } from 'Script/Game/Level';

const onlookers = ['grandad', 'bigMan', 'lady', 'streamer'];

/** She has fallen in with the tiger, at lunchtime. There is a ladder, without one rung, and a crowd with its hands full. */
@level('LevelRaver31_3169')
export class LevelRaver31_3169 extends LevelStackClimb {
  stack = { pile: 'dui', slots: 'dui2', climber: 'woman', along: ['womansay'], seconds: 1 };
  /**
   * Each entry ties the thing to drag to the rung it turns into. Where there is a still, that is
   * the same thing as seen in the scene before it is picked up. The snake takes its own drop zone
   * away with it.
   */
  override actionConfig: Record<string, PieceEntry> = {
    umbrella: { item: 'yusanDrag', still: 'allpeopleSp.r_0', piece: 'yusanT', tipIndex: 0 },
    crutch: { item: 'zhangDrag', still: 'allpeopleSp.r_6', piece: 'zhangT', tipIndex: 1 },
    bone: { item: 'gutouDrag', still: '#gutou2', piece: 'gutouT', tipIndex: 2 },
    branch: { item: 'huaDrag', piece: 'huaT', tipIndex: 3 },
    waterTap: { item: 'longtouDrag', piece: 'longtouT', tipIndex: 4, showNodeArr: ['jet'] },
    crab: { item: 'pangxieDrag', piece: 'pangxieT', tipIndex: 5 },
    weed: { item: 'caoDrag', still: 'caoSp', piece: 'caoT', tipIndex: 6, showNodeArr: ['frog'] },
    snake: { item: 'sheDrag', piece: 'sheT', tipIndex: 7, hideNodeArr: ['sheConnector'] },
    selfieStick: { item: 'ganDrag', still: 'allpeopleSp.r_4', piece: 'ganT', tipIndex: 8 },
    belt: { item: 'yaodaiDrag', still: 'allpeopleSp.r_19', piece: 'yaodaiT', tipIndex: 9 },
    sausage: { item: 'changDrag', still: 'allpeopleSp.r_17', piece: 'changT', tipIndex: 10 },
    hairs: { item: 'hair2', still: 'allpeopleSp.r_13', piece: 'toufaT', tipIndex: 11 },
  };
  /**
   * Has to equal the number of entries above, whose tipIndex runs from 0 to 11.
   */
  override totalNum = 12;
  override traps = ['laohuClickNode'];
  /** The crutch leans inside the ladder's zone. */
  override leastCarry = 40;
  override subtitleSpeakers = [{ figures: ['womanSp'], lines: ['level3169.sound3', 'level3169.addedWine'] }];
  /**
   * The two ends of the crab's walk, read from the scene at the start: its own x, and 100 less.
   */
  pangxieX1 = 0;
  pangxieX2 = 0;

  /**
   * Both ends of the walk must be known before pangxieAnim uses them. The tiger pounces once at
   * most, but growls at each touch of the bone.
   */
  override startGame() {
    this.orderDrawing();
    this.onceClick('laohuClickNode', () => this.pounce());
    this.nodeOf('guardedBone').on('touchstart', () => this.play(this.growl()), this);
    this.pangxieX1 = this.nodeOf('pangxieDrag').x;
    this.pangxieX2 = this.pangxieX1 - 100;
    this.pangxieAnim();
    this.play(this.callForHelp());
    this.giveItemsTo('tiziConnector');
  }

  *callForHelp() {
    // The hint waits for the end of her cry, and is dropped if a rung has been laid or the level
    // decided by then.
    yield this.speak('womansay', 'level3169.sound2');
    // Nobody has to be told twice.
    if (!this.tiId && !this.isDecided) this.subtitle('level3169.sound1');
  }

  // ---------------------------------------------------------------- the beasts

  pounce() {
    this.show('#zhua');
    this.playSoundAsync('~roar');
    this.speak('womansay', 'level3169.sound5');
    this.loop('laohuSp', 'animation3');
    this.gameFail(1.5);
  }

  /** The bone is his, as long as he is awake. */
  *growl() {
    // After the second's wait the tiger calms down only if he is still growling. A stone may have
    // hit him meanwhile, and animation2 must then go on.
    const tiger = this.skeleton('laohuSp');
    if (this.isDecided) return;
    this.playSoundAsync('~roar');
    tiger.setAnimation('growl');
    yield 1;
    if (tiger.animation === 'growl') tiger.setAnimation('animation');
  }

  /**
   * Knocking him out also removes the node that loses the level, so he can be tapped from now on.
   * The guarded bone gives way to the one that can be dragged.
   */
  shitouDragEnd(drag: Drag) {
    if (this.isDecided || !this.droppedOn(drag, 'laohuConnector')) return;
    this.playSoundAsync('~knockOut');
    this.loop('laohuSp', 'animation2');
    this.swap(['shitouDrag', 'laohuClickNode', 'guardedBone'], ['gutouDrag', 'laohuSp.bump', 'tigerStars']);
  }

  jiuDragEnd(drag: Drag) {
    if (this.isDecided) return;
    // Many would rather get the guard drunk.
    if (this.zoneUnder(drag, ['laohuClickNode', 'guardedBone'])) return this.callOut('level3169.addedWine');
    if (!this.droppedOn(drag, 'sheConnector')) return;
    this.playSoundAsync('~knockOut');
    this.loop('sheSp', 'animation2');
    this.swap(['jiuDrag', 'sheConnector'], 'emptyJar');
  }

  /**
   * Stops any earlier walk first, so that two never pull at the crab at once.
   */
  pangxieAnim() {
    this.calm('pangxieDrag');
    this.toAndFro('pangxieDrag', { x: this.pangxieX2 }, { x: this.pangxieX1 }, 1);
  }

  pangxieDragStart() {
    this.calm('pangxieDrag');
  }

  /** Once it is back on the ground, unless it has been caught again. */
  pangxieDragMissed() {
    // The wait lets it land. Without the check the crab would walk away under a finger that has
    // already caught it again.
    this.after(0.15, () => {
      if (!this.drag('pangxieDrag').isHeld) this.pangxieAnim();
    });
  }

  // ---------------------------------------------------------------- the crowd gives

  yusanDragGiven = () => this.rob('lady');
  zhangDragGiven = () => this.rob('grandad');
  hair2Given = () => this.rob('grandad');
  ganDragGiven = () => this.rob('streamer');
  changDragGiven = () => this.rob('bigMan');
  yaodaiDragGiven = () => this.swap('bigMan', 'bigManUndone');

  /**
   * Once his belt is gone the big man is replaced by bigManUndone, who has no robbed animation.
   * Taking the sausage after that finds bigMan hidden and changes nothing.
   */
  private rob(onlooker: string) {
    if (this.isShown(onlooker)) this.loop(onlooker, 'robbed');
  }

  // ---------------------------------------------------------------- she climbs

  override climbs() {
    this.loop('womanSp', 'animation2');
  }

  override climbed() {
    this.loop('womanSp', 'animation');
    if (this.isDecided) return;
    this.hush('subtitle');
    this.callOut('level3169.sound3');
  }

  /** From the seventh rung on her bubble would lie on the faces of those who were robbed for it. */
  private callOut(line: string) {
    if (this.tiId < 7) this.speak('womansay', line);
    else this.subtitle(line);
  }

  override allActionsDone() {
    this.play(this.getOut());
  }

  /**
   * The tiger's node goes first, so that a tap during the fade cannot turn the win into a loss.
   */
  *getOut() {
    for (const speaker of ['womansay', 'subtitle']) this.hush(speaker);
    this.hide('laohuClickNode');
    this.pin('jiuDrag');
    yield this.fadeTo('woman', 0, 0.5);
    // Her last line starts half a second from here, so the delay is that half second plus the
    // length of the line: 2.5 for a line of 2 seconds.
    this.gameVictory(0.5 + this.getDuration('level3169.sound4'));
    this.show(['saved', 'confetti']);
    this.playSoundAsync('~cheering');
    for (const onlooker of [...onlookers, 'bigManUndone']) if (this.isShown(onlooker)) this.loop(onlooker, 'cheer');
    this.hide('tigerStars');
    this.loop('laohuSp', 'hungry');
    yield 0.5;
    this.speak('savedSay', 'level3169.sound4');
  }
}
