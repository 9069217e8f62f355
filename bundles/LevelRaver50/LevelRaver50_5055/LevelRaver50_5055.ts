/*
 * Runs a scene in which things are tapped, slid or dropped on targets, and each right use frees
 * one of nine swimmers. A handler checks where the drag ended and plays a generator story, whose
 * yielded numbers are waits in seconds. The winning stories go through addNumAndcheckProgress,
 * which counts the escape, raises the mask and books the girl's place in the pyramid; the three
 * traps meet in beFound and end in failFn. The man's animation and the mask are each driven by one
 * running story, kept in acting and blocked, so a new one first stops the old one.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import type { Playing, Point, Story } from 'engine';

const pool = ['water1', 'water2', 'water3'];
/** Who gets away, by the hint that tells how. */
const girls = [
  'sunglassGirl',
  'umbrellaGirl',
  'pumpGirl',
  'eagleGirl',
  'yunGirl',
  'sunGirl',
  'iphoneGirl',
  'hydraulicGirl',
  'mushroomGirl',
];

/** Seconds until she is out of sight, whichever way she takes. */
const flight = 3;

/** Nine swimmers under water, and a killer at the edge who has all day. Whenever he looks away, one slips out. */
@level('LevelRaver50_5055')
export class LevelRaver50_5055 extends LevelDramaBase {
  override traps = ['ring', 'glasses', 'plugScope'];
  /**
   * Escapes so far. Its value before the increment is also the girl's place in the pyramid, so 0
   * to 8.
   */
  num = 0;
  override totalNum = 9;
  /** The parasol is shut. */
  san = false;
  /**
   * Set once the chilli is dropped on the pistol. From then on hydraulicEnd plays squirtChilli
   * instead of squirtWater.
   */
  isPepper = false;
  override leastCarry = 40;
  /** In the pyramid, from the first to the last. */
  private places: Point[] = [];
  /**
   * The story that will take the mask down again. It is kept so that a later call can cancel that
   * timer.
   */
  private blocked: Playing | undefined;
  private acting: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    // The first nine children are skipped and the positions of the rest are taken backwards, so
    // the last child gives place 0. joinPyramid looks up places 0 to 8, which needs nine further
    // children.
    this.places = this.nodeOf('pyramid')
      .children.slice(girls.length)
      .map(({ position }) => position)
      .reverse();
    this.initNode();
    // remark returns how long the line lasts, so the mask stays up for just that time.
    this.maskFn(this.remark('level5055.sound1'));
  }

  initNode() {
    this.onSlide('umbrellaScope', MovingDir.DOWN, () => this.play(this.shutParasol()));
    this.onSlide('plugScope', MovingDir.RIGHT, () => this.play(this.pullPlug()));
    this.yieldsToTaps('plugScope', '#shuaiz', 8, 12);
    this.onceClick('pumpScope', () => this.play(this.pumpOut()));
    // The end point of this event decides the branch: over the man, he gets the phone at once;
    // elsewhere, the big phone is shown first.
    this.onceClick('iphoneScope', (event) => this.play(this.startStream(this.droppedOn(event, 'murdererScope'))));
    this.yieldsToTaps('mushroom', '#mogu', 0, 10);
    this.nodeOf('mushroom').on('touchstart', () => this.scornMushroom(), this);
    const replies = {
      hisBody: 'addedTouched',
      hisMallet: 'addedTouched',
      towel: 'addedTowel',
      lounger: 'addedHoliday',
      chilliPot: 'addedPot',
    };
    for (const [thing, reply] of Object.entries(replies)) {
      this.onTapOrPull(thing, () => this.remark(`level5055.${reply}`), false);
    }
  }

  /** On the mushroom, while it is small. */
  private isOnSmallMushroom(drag: Drag) {
    // A mushroom that can't be dragged yet counts as small, because waterRoot unpins it only after
    // it has grown.
    return !this.isDecided && !this.drag('mushroom').isDrag && this.droppedOn(drag, 'mushroom', { width: 100, height: 160 });
  }

  private scornMushroom() {
    if (!this.drag('mushroom').isDrag && !this.isDecided) this.remark('level5055.addedTiny');
  }

  // ---------------------------------------------------------------- what he is given

  eagleEnd = (drag: Drag) => this.onHim(drag, () => this.swoop());
  sunEnd = (drag: Drag) => this.onHim(drag, () => this.scorch());
  iphoneEnd = (drag: Drag) => this.onHim(drag, () => this.watchKitten());
  /** It points at him from where it lies: once it is loaded, a tap will do. */
  hydraulicEnd(drag: Drag) {
    // The early return keeps one release from playing the chilli twice, as onHim below could start
    // it again if the tap also lay on the man.
    if (this.isPepper && isSlip(drag) && !this.isDecided) return void this.play(this.squirtChilli());
    this.onHim(drag, () => (this.isPepper ? this.squirtChilli() : this.squirtWater()));
    if (this.isOnSmallMushroom(drag)) this.remark('level5055.addedSquirt');
  }

  mushroomEnd = (drag: Drag) => this.onHim(drag, () => this.eatMushroom());

  /**
   * The story comes as a function, so no generator is made unless the drop is on him and the
   * outcome is still open.
   */
  private onHim(drag: Drag, story: () => Story) {
    if (this.droppedOn(drag, 'murdererScope') && !this.isDecided) this.play(story());
  }

  /** What would help elsewhere. */
  private offerHim(drag: Drag, reply = 'level5055.addedBribe') {
    if (this.droppedOn(drag, 'murdererScope') && !this.isDecided) this.remark(reply);
  }

  /**
   * The waits of 1 and 3.5 seconds add up to the 4.5 of the mask and the animation. san therefore
   * turns true as he settles down again, and until then scorch refuses the sun.
   */
  *shutParasol() {
    this.swap(['umbrellaScope', 'san'], 'snapped');
    this.addNumAndcheckProgress(1, 4.5);
    this.behave('san', 4.5, 0.7);
    this.speak('manSay', 'level5055.sound4');
    this.playSoundAsync('~cloth');
    yield 1;
    this.play(this.girlLeave('umbrellaGirl'));
    yield 3.5;
    this.san = true;
    this.swap('snapped', 'san1');
  }

  *swoop() {
    this.swap('eagle', 'sp_eagle');
    this.addNumAndcheckProgress(3);
    this.behave('shoudang', 2.5);
    this.playSoundAsync('~catScream');
    this.play(this.girlLeave('eagleGirl'));
    // speak and not remark: remark would go through behave and replace 'shoudang' with 'talk'.
    this.speak('manSay', 'level5055.sound19');
    yield 2.5;
    this.swap('sp_eagle', 'sp_man.feather');
  }

  *scorch() {
    // Under an open parasol nothing is swapped or counted, so the sun can be tried again later.
    if (!this.san) return void this.remark('level5055.sound27');
    this.swap('sun', 'sp_man.sunburn');
    this.addNumAndcheckProgress(5);
    this.behave('touyun', 2.5);
    this.speak('manSay', 'level5055.sound24');
    this.playSoundAsync('~dizzy');
    this.after(1, () => this.play(this.girlLeave('sunGirl')));
    yield 0.5;
    // His face comes to lie before the pump.
    const man = this.nodeOf('sp_man');
    // Both values are read before he falls, since the end of the story puts him back by them.
    const { x, zIndex } = man;
    // Half a step lifts him above the pump without drawing level with a node one whole step
    // higher.
    man.zIndex = this.nodeOf('sp_pump').zIndex + 0.5;
    // The glide is not waited for, so he slides while turnTo tips him over; both take one second.
    this.glide(man, 1, { x: x - 130 });
    yield this.turnTo(man, -80, 1);
    this.playSoundAsync('~thump');
    yield 1.5;
    this.glide(man, 0.1, { x });
    yield this.turnTo(man, 0, 0.1);
    man.zIndex = zIndex;
  }

  *startStream(isBrought: boolean) {
    this.swap('iphoneScope', 'stream');
    // Brought straight to him, the phone skips the big picture and its two seconds.
    if (isBrought) return yield* this.watchKitten();
    this.show('sp_iphone');
    yield this.maskFn(2);
    // If the big phone is being dragged at this moment it stays, and sp_iphoneEnd hides it on
    // release.
    if (!this.drag('sp_iphone').isHeld) this.hide('sp_iphone');
    this.unpin('iphone');
  }

  /** It is put away in any case: the small one lies there still. */
  sp_iphoneEnd(drag: Drag) {
    this.hide('sp_iphone');
    this.iphoneEnd(drag);
  }

  *watchKitten() {
    this.swap('iphone', 'sp_man.phone');
    this.addNumAndcheckProgress(6, 5);
    this.behave('aixin', 5);
    this.play(this.girlLeave('iphoneGirl'));
    this.playSoundAsync('~catMeow');
    this.after(1, () => this.playSoundAsync('~catMeow'));
    this.after(5, () => this.hide('sp_man.phone'));
    yield* this.talk(['manSay', 'level5055.sound32'], ['iphoneSay', 'level5055.sound31']);
  }

  pepperEnd(drag: Drag) {
    // Off the pistol, the chilli is merely something offered to the man, and it stays unloaded.
    if (!this.droppedOn(drag, 'hydraulicScope')) return this.offerHim(drag);
    this.playSoundAsync('~tap');
    this.swap('pepper', '#shuiqiang1');
    this.isPepper = true;
  }

  /**
   * The skin has to be 'lan' or 'hong', the two that squirting in lido.tsx defines.
   */
  private squirt(skin: string) {
    this.swap('hydraulic', 'sp_hydraulic');
    SpineUtils.setSkin(this.nodeOf('sp_hydraulic'), skin);
    this.playSoundAsync('~squirt');
  }

  *squirtWater() {
    this.squirt('lan');
    yield 1.5;
    this.swap('sp_hydraulic', 'hydraulic');
    // Another trick may have begun during the 1.5 seconds. Its mask is then up, and a remark would
    // cut its animation short.
    if (!this.isShown('maskNode')) this.remark('level5055.sound37');
  }

  *squirtChilli() {
    this.squirt('hong');
    this.addNumAndcheckProgress(7);
    yield 1;
    this.swap('sp_hydraulic', 'sp_man.soreEyes');
    this.play(this.girlLeave('hydraulicGirl'));
    // The length of the spoken line sets the animation: a line of 3 seconds gives 3.5.
    this.behave('rouyanjing', this.speak('manSay', 'level5055.sound36') + 0.5);
  }

  /**
   * A dip in the pool fills the cup after 0.2 seconds and also brings up mushroomScope, the target
   * that leads to waterRoot.
   */
  cupEnd(drag: Drag) {
    if (this.inPool(drag)) {
      this.after(0.2, () => this.show('#shui'));
      this.playSoundAsync('~splash');
      this.show('mushroomScope');
    }
    if (this.droppedOn(drag, 'mushroomScope')) this.play(this.waterRoot());
    else this.offerHim(drag);
  }

  /**
   * The growth starts after 1 second and takes 1 second, while the last two waits add up to the
   * same. The mushroom is thus unpinned at 2 seconds, when it has its full size.
   */
  *waterRoot() {
    this.swap(['mushroomScope', 'cup'], 'sp_cup');
    yield 0.5;
    this.playSoundAsync('~pour', false, 1, 1);
    yield 0.5;
    this.scaleTo('#mogu', 1.5, 1);
    yield 0.5;
    this.hide('sp_cup');
    yield 0.5;
    this.unpin('mushroom');
  }

  *eatMushroom() {
    this.swap('mushroom', 'sp_man.toadstool');
    this.addNumAndcheckProgress(8);
    this.behave('touyun', 2.5);
    this.speak('manSay', 'level5055.sound43');
    this.playSoundAsync('~dizzy');
    yield 1;
    yield* this.girlLeave('mushroomGirl');
  }

  // ---------------------------------------------------------------- what the pool is given

  sunglassEnd(drag: Drag) {
    if (this.droppedOn(drag, 'girlScope') && !this.isDecided) this.play(this.strollOff());
    else this.offerHim(drag, 'level5055.addedShades');
  }

  *strollOff() {
    this.swap(['sunglass', 'sunglassGirl'], 'sp_girl_sunglass');
    this.addNumAndcheckProgress(0);
    this.playSoundAsync('~splash');
    // Read after the count went up. If another girl gets out while this one is speaking, num
    // differs and his late remark is dropped.
    const escaped = this.num;
    this.after(this.speak('girlSay', 'level5055.sound16'), () => {
      if (this.num === escaped && !this.isDecided) this.remark('level5055.sound15');
    });
    yield* this.walkOff('sp_girl_sunglass', 1, 2);
    this.hide('sp_girl_sunglass');
  }

  yunEnd(drag: Drag) {
    // Checked here for all the branches, because the remarks about the sun and the mushroom have
    // no check of their own.
    if (this.isDecided) return;
    if (this.droppedOn(drag, 'girlScope')) this.play(this.fogPool());
    else if (this.droppedOn(drag, 'sun')) this.remark('level5055.addedOvercast');
    else if (this.droppedOn(drag, 'mushroom', { width: 100, height: 160 })) this.remark('level5055.addedDry');
    else this.offerHim(drag, 'level5055.addedCloud');
  }

  *fogPool() {
    this.swap(['yun', '#shuimian', 'yunGirl'], 'sp_yun');
    this.addNumAndcheckProgress(4);
    this.playSoundAsync('~wind');
    this.remark('level5055.sound22');
    yield 1.5;
    // The water surface comes back but yunGirl doesn't, so she is gone when the fog lifts.
    this.swap('sp_yun', '#shuimian');
  }

  *pumpOut() {
    this.swap(['pumpScope', '#choushuiji'], 'sp_pump');
    this.addNumAndcheckProgress(2, 3);
    this.playSoundAsync('~slurp');
    this.calm('pumpGirl');
    this.moveBy('pumpGirl', 50, 50, 1);
    // The move started above runs alongside, so she shrinks to nothing while drifting and turning
    // once round.
    yield this.glide('pumpGirl', 1, { scale: 0, angle: 360 });
    this.remark('level5055.sound8');
    this.swap(['sp_pump', 'pumpGirl'], '#choushuiji');
  }

  // ---------------------------------------------------------------- traps

  ringEnd = (drag: Drag) => this.goSwimming(drag, 'ring', '~splash');
  glassesEnd = (drag: Drag) => this.goSwimming(drag, 'glasses', '~bubbles');

  private goSwimming(drag: Drag, thing: string, sound: string) {
    if (this.inPool(drag)) this.play(this.surface(thing, sound));
    else this.offerHim(drag, 'level5055.addedSwim');
  }

  private inPool(drag: Drag) {
    // surface swaps waterPool away, so after one dive nothing counts as dropped in the pool.
    return !this.isDecided && this.isShown('waterPool') && !!this.zoneUnder(drag, pool);
  }

  *surface(thing: string, sound: string) {
    this.swap(['waterPool', thing], `sp_${thing}`);
    // The last swimmer still active is the one who comes up, for example eagleGirl as
    // eagleGirlFound. With none left the swap is skipped.
    const last = this.nodeOf('girlNode').children.findLast(({ active }) => active);
    if (last) this.swap(last, `${last.name}Found`);
    this.playSoundAsync(sound);
    this.speak('foundSay', thing === 'ring' ? 'level5055.addedRing' : 'level5055.addedGoggles');
    yield* this.beFound(1);
  }

  *pullPlug() {
    this.swap(['plugScope', '#shuimian', '#shuaiz'], 'sp_plug');
    // Both glides take 2 seconds and are not awaited; beFound(2) waits the same time, so he turns
    // round when the pool is empty.
    for (const water of ['sp_plug', 'depths']) this.glide(water, 2, { scaleY: 0.08 });
    this.playSoundAsync('~drain');
    yield* this.beFound(2);
  }

  /**
   * The outcome is decided and the old mask timer stopped before the mask is shown, or that timer
   * could lift it in the middle of the ending. 'found' is given 5 seconds but failFn starts after
   * 2.5, so he doesn't drop back to 'huxi' in between.
   */
  private *beFound(seconds: number) {
    this.decide();
    this.blocked?.stop();
    this.show('maskNode');
    yield seconds;
    this.behave('found', 5);
    this.speak('manSay', 'level5055.sound12');
    yield 2.5;
    yield* this.failFn();
  }

  *failFn() {
    for (const speaker of ['manSay', 'foundSay']) this.hush(speaker);
    this.playSoundAsync('~scream');
    this.show('hei');
    yield 0.5;
    this.scaleTo('#kill', 1.3, 0.2);
    this.playSoundAsync('~knockOut');
    this.gameFail(1);
  }

  // ---------------------------------------------------------------- every escape

  /** For so long; then he keeps watch again. */
  private behave(animation: string, seconds: number, timeScale = 1) {
    // Fetched out here because act is a plain generator function and has no this of the class.
    const man = this.skeleton('sp_man');
    function* act() {
      // Set at every start, since an act that was stopped midway doesn't reach its own reset.
      // After a 0.7 cut short, the next animation still runs at its proper speed.
      man.timeScale = timeScale;
      man.setAnimation(animation);
      yield seconds;
      man.timeScale = 1;
      man.setAnimation('huxi');
    }
    this.acting?.stop();
    this.acting = this.play(act());
    return seconds;
  }

  private remark(line: string) {
    return this.behave('talk', this.speak('manSay', line));
  }

  /**
   * Replaces the running time rather than adding to it: 5 seconds followed at once by 2 leaves the
   * mask up for 2. The number is returned so that a story can yield it and wait just as long.
   */
  maskFn(seconds: number) {
    this.blocked?.stop();
    this.blocked = this.play(this.block(seconds));
    return seconds;
  }

  private *block(seconds: number) {
    this.show('maskNode');
    yield seconds;
    if (!this.isDecided) this.hide('maskNode');
  }

  /**
   * One runner serves eight of the tricks' girls at most, told apart by the cap slot that is
   * switched on. Her walk takes 0.5 + 1.5 = 2 seconds.
   */
  *girlLeave(girl: string) {
    this.hide(girl);
    this.playSoundAsync('~splash');
    this.swap(
      girls.map((one) => `sp_girl.${one}`),
      `sp_girl.${girl}`,
    );
    // The last walk left her 600 further right, 100 higher and transparent, so place and opacity
    // are set afresh. From -20, -385 she ends at 580, -285.
    const runner = Object.assign(this.nodeOf('sp_girl'), { opacity: 255, x: -20, y: -385 });
    yield* this.walkOff('sp_girl', 0.5, 1.5);
    runner.opacity = 0;
  }

  private *walkOff(girl: string, dripping: number, seconds: number) {
    this.calm(girl);
    // Her legs are frozen while the splash shows and must be set going again before she moves.
    this.skeleton(girl).timeScale = 0;
    yield* this.showFor('splash', dripping);
    this.skeleton(girl).timeScale = 1;
    yield this.moveBy(girl, 600, 100, seconds);
  }

  /**
   * The tip is also the index into girls, so that list has to keep the order of the hints. The
   * first escape takes place 0 and makes num 1; the ninth takes place 8 and makes num 9, which
   * equals totalNum and starts the victory.
   */
  addNumAndcheckProgress(tip: number, blocked = 2.5) {
    GameData.pushStepTips(tip);
    this.playSoundAsync('~right');
    this.maskFn(blocked);
    const place = this.num;
    this.addProgressNumNode(++this.num);
    this.after(flight, () => this.joinPyramid(girls[tip], place));
    if (this.num < this.totalNum) return;
    this.after(flight, () => this.fallIn());
    this.gameVictory(3);
  }

  private joinPyramid(girl: string, place: number) {
    // The place counts, not the girl: 0 to 7 use her 'Safe' figure, and 8, the last to arrive, her
    // 'OnTop' one.
    const safe = this.nodeOf(`${girl}${place < girls.length - 1 ? 'Safe' : 'OnTop'}`);
    safe.setPosition(this.places[place]);
    // From 0 down to -8, so each newcomer sorts behind those who came before.
    safe.zIndex = -place;
    this.show(safe);
  }

  /** He sees the pyramid at last, and takes one step back. */
  fallIn() {
    this.playSoundAsync('~splash');
    this.playSoundAsync('~cheering');
    // His speech bubble goes down with him.
    this.moveBy('manSay', -30, -350, 0.2);
    this.swap(['sp_man', 'hisShadow', 'snapped', 'sp_eagle', 'ring'], ['soaked', 'constable']);
  }
}
