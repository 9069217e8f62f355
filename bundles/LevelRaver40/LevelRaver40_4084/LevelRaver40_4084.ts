/*
 * Plays a story in three scenes: a beggar is turned away by two women, a flashback shows how the
 * money was handed on and wasted, and one last bundle leads to the ending. Drops, slides and
 * lifted touches choose a generator, which yields the seconds to wait and then opens the next step
 * by showing, hiding, pinning or unpinning nodes. Progress lives in two flags, two counters and in
 * what is on screen, so many checks ask whether a node is shown. Node, slot, skin and animation
 * names are strings that must match the scene's tree and its rigs.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { lifted } from 'Script/Core/Tool/ToolTouch';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import type { Story } from 'engine';

/** Where the collector's hose ends. */
const nozzle = { x: 5, y: -146 };

/** Nobody will lend the family's baby, aged 25, a penny. A year ago they could not give him enough. */
@level('LevelRaver40_4084')
export class LevelRaver40_4084 extends LevelDramaBase {
  /**
   * Each flag goes up at the drop, before the visit plays, so a second drop on that side goes to
   * begAgain. With both up, beg goes on to the flashback.
   */
  childMoveLeft = false;
  childMoveRight = false;

  /**
   * The start repeats the place of moneyMoveNode in the scene, [-270, 60]; change both together.
   */
  moneyStartPos = { x: -270, y: 60 };
  moneyEndPos = { x: -78, y: -260 };
  /**
   * Bundles passed on, 0 to 3. The count is raised before it serves as an index, so gifts 1 to 3
   * read entries 1 to 3 and entry 0 of the sound lists is skipped.
   */
  moneyNum = 0;
  moneyMax = 3;
  girlSoundArr = ['', 'level4084.sound1', 'level4084.sound2', 'level4084.sound3'];

  /** What he has sold for the next one. */
  husbandSoundArr = ['', 'level4084.sound10', 'level4084.addedShirt', 'level4084.addedShoes'];

  takeMoneyNum = 0;
  takeMoneyMax = 3;
  popoSoundArr = ['', 'level4084.sound16', 'level4084.sound17', 'level4084.sound18'];

  override startGame() {
    this.orderDrawing('sceneNode2');
    this.speak('childStartAll', 'level4084.sound4');
    this.onSlide('pocketTouch', MovingDir.TOP, () => this.play(this.pullWallet()));
    this.bg.on(lifted, this.pulled, this);
  }

  /** The bowl begs for him; and a purse that was pulled out and on to him has been offered. */
  private readonly pulled = (event: Drag) => {
    const isBowl = this.isShown('sceneNode1') && this.checkInRect(event.startLocation, 'beggingBowl');
    // While beg plays, childStartAll is swapped out, so the bowl cannot start a second visit.
    if (isBowl && this.isShown('childStartAll') && this.zoneUnder(event, ['childLeftConnector', 'childRightConnector']))
      this.childStartAllEnd(event);
    // One long pull can end on boyAll while the purse is still on its way out, so offer waits for
    // it.
    if (this.isShown('wallet') && this.swiped.has(event.startLocation) && this.droppedOn(event, 'boyAll')) this.play(this.offer());
  };

  // ---------------------------------------------------------------- today

  childStartAllEnd(drag: Drag) {
    if (!this.childMoveLeft && this.droppedOn(drag, 'childLeftConnector')) {
      this.childMoveLeft = true;
      GameData.pushStepTips(0);
      this.play(
        this.beg('girlStartSpine', 'flour', this.talk(['childStartSay2', 'level4084.sound6'], ['girlStartSay', 'level4084.sound5'])),
      );
    } else if (!this.childMoveRight && this.droppedOn(drag, 'childRightConnector')) {
      this.childMoveRight = true;
      GameData.pushStepTips(1);
      this.play(
        this.beg('popoStartSpine', 'slipper', this.talk(['childStartSay1', 'level4084.sound6'], ['popoStartSay', 'level4084.sound7'])),
      );
    } else if (!this.childMoveLeft || !this.childMoveRight) this.begAgain(drag);
  }

  /** Whoever has turned him away does so again. */
  private begAgain(drag: Drag) {
    if (this.droppedOn(drag, 'childLeftConnector')) this.speak('girlStartSay', 'level4084.sound5');
    else if (this.droppedOn(drag, 'childRightConnector')) this.speak('popoStartSay', 'level4084.sound7');
    else this.speak('childStartAll', 'level4084.added1');
  }

  /** All that he gets is something to remember her by. */
  *beg(woman: string, keepsake: string, talk: Story) {
    // The clinging picture in the woman's didi slot stands in for him until the blow. Then he
    // comes back with the keepsake's slot shown.
    this.playSoundAsync('~right');
    this.hush('childStartAll');
    this.swap('childStartAll', `${woman}.didi`);
    yield* talk;
    // 0.6 is the length of both kick and swat.
    yield this.animate(woman, 'animation2', 0.6);
    this.playSoundAsync('~tap');
    this.playSoundAsync('~fall');
    this.loop(woman, 'animation');
    this.swap(`${woman}.didi`, ['childStartAll', `beggar.${keepsake}`]);
    // He reappears beside the woman who struck him and slides back to 0, -430, his place in the
    // scene.
    this.nodeOf('beggar').setPosition(woman === 'girlStartSpine' ? -110 : 110, -330);
    this.moveTo('beggar', 0, -430, 0.2);
    // The first visit ends here; the second finds both flags up and goes on.
    if (!this.childMoveLeft || !this.childMoveRight) return;

    yield 1;
    yield* this.changeScene(() => this.swap('sceneNode1', 'sceneNode2'), 'level4084.black');
    yield* this.moneyTween('level4084.sound9');
  }

  // ---------------------------------------------------------------- a year ago

  /** The husband finds some more. It can be taken when he has finished speaking. */
  *moneyTween(soundName = '') {
    // One node serves for all the husband's bundles. It is pinned first so that it cannot be
    // dragged off while it moves.
    const { moneyStartPos: from, moneyEndPos: to } = this;
    this.pin('moneyMoveNode');
    this.show('moneyMoveNode');
    this.calm('moneyMoveNode');
    this.nodeOf('moneyMoveNode').setPosition(from);
    this.playSoundAsync('~tap');
    const line = this.playSaySound(soundName, 'manAll');
    // A line of 2 seconds outlasts the slide of 0.2, so the bundle is freed after 2.
    yield Math.max(line, this.moveTo('moneyMoveNode', to.x, to.y, 0.2));
    this.unpin('moneyMoveNode', to);
  }

  /**
   * The gift limit comes first: with three saved, a drop on the girl falls through to the hint at
   * the end. The fallen mother is accepted at any count.
   */
  moneyMoveNodeEnd(drag: Drag) {
    if (this.moneyNum < this.moneyMax && this.droppedOn(drag, 'girlConnector')) this.play(this.passOn());
    else if (this.droppedOn(drag, 'popoAll3')) this.play(this.takeHerIn());
    else if (this.moneyNum < this.moneyMax && this.droppedOn(drag, 'childConnector')) this.speak('girlSay', 'level4084.added2');
    else if (this.isSavedUp(drag)) this.speak('manAll', 'level4084.added3');
  }

  /** Three are enough for the boy, also when he has gambled them away. */
  private isSavedUp(drag: Drag): boolean {
    if (this.droppedOn(drag, 'boyAll')) return this.isShown('pocketTouch') || this.isShown('wallet');
    // The pile is free from the third gift to the third handout, except while a handout is under
    // way.
    return this.drag('moneyOneTouchNode').isDrag && !!this.zoneUnder(drag, ['girlConnector', 'childConnector']);
  }

  /**
   * Gift 1 plays sound 1, shows child 0 of the pile and puts on skin sold1. The third gift also
   * brings a new bundle, so one is left over for takeHerIn.
   */
  *passOn() {
    const gift = ++this.moneyNum;
    this.playSoundAsync('~right');
    if (gift === this.moneyMax) GameData.pushStepTips(2);
    this.pin('moneyMoveNode');
    this.moveTo('moneyMoveNode', -100, -30, 0.15);
    yield this.speak('girlSay', this.girlSoundArr[gift]);
    this.animate('girlSpine', 'animation2');
    // The waits of 0.3, 0.3 and 0.2 add up to the 0.8 seconds of toss, and the bundle leaves when
    // her arms are highest.
    yield 0.3;
    yield this.moveTo('moneyMoveNode', -170, -420, 0.3);
    this.hide('moneyMoveNode');
    yield 0.2;
    this.loop('girlSpine', 'animation');
    this.show(this.nodeOf('moneyOneTouchNode').children[gift - 1]);
    this.skeleton('husband').setSkin(`sold${gift}`);
    yield* this.moneyTween(this.husbandSoundArr[gift]);
    if (gift < this.moneyMax) return;
    this.hush('manAll');
    this.speak('girlSay', 'level4084.sound11');
    this.unpin('moneyOneTouchNode');
  }

  moneyOneTouchNodeEnd(drag: Drag) {
    if (this.droppedOn(drag, 'childConnector')) this.play(this.spoil());
  }

  *spoil() {
    // Take 1 hides child 2, take 2 hides child 1, and take 3 leaves child 0 lying there. The pile
    // is locked meanwhile, so handouts cannot overlap.
    const take = ++this.takeMoneyNum;
    const pile = this.drag('moneyOneTouchNode');
    pile.isDrag = false;
    if (take === this.takeMoneyMax) GameData.pushStepTips(3);
    this.hush('girlSay');
    this.hush('childAll');
    yield this.speak('popoSay', this.popoSoundArr[take]);
    this.animate('popoSpine', 'animation2');
    // The collector must find something too.
    if (take < this.takeMoneyMax) this.hide(pile.node.children[this.takeMoneyMax - take]);
    this.show('handout');
    this.nodeOf('handout').setPosition(pile.initPos);
    // The two hops last 0.26 + 0.24 = 0.5 seconds, the length of doting.
    yield this.moveTo('handout', 240, -290, 0.26);
    // Played, not awaited: the husband's bundle arrives while the handout is still travelling.
    this.play(this.moneyTween());
    yield this.moveTo('handout', 205, 0, 0.24);
    this.hide('handout');
    this.loop('popoSpine', 'animation');
    pile.isDrag = take < this.takeMoneyMax;
    yield* this.changeState();
  }

  /** What the money makes of him. */
  *changeState() {
    this.playSoundAsync('~right');
    if (this.takeMoneyNum === 1) this.swap('childNode1', 'childNode2');
    else if (this.takeMoneyNum === 2) {
      this.show('#m2');
      this.speak('childAll', 'level4084.sound19');
    } else yield* this.collect();
  }

  /**
   * Empties the room in time with the collector's line and ends by showing pocketTouch, where the
   * next slide is expected.
   */
  *collect() {
    this.hide('childConnector');
    this.glide('childAll', 0.4, { x: 900 });
    yield 0.2;
    this.glide('boyAll', 0.2, { x: 88.5 });
    yield this.glide('bodyguardAll', 0.2, { x: 248 });
    this.setMood('shocked', ['girlSpine', 'husband', 'popoSpine']);
    const line = this.speak('bodyguardAll', 'level4084.sound21');
    this.playSoundAsync('~vacuum', true, 0.4, line + 0.4);
    // A line of 5 seconds takes the portrait at 1, the clock at 2, the hen at 3 and the rug at 4.
    for (const [i, thing] of ['portrait', 'wallClock', 'hen', 'rug'].entries())
      this.after(((i + 1) * line) / 5, () => this.suckUp(thing, 0.4));
    yield line;

    this.playSoundAsync('~tap');
    // Both tables have the same picture and place, so the exchange does not show.
    this.swap('#r5-2', '#r5-1');
    this.turnTo('#r5-1', 50, 0.2);
    this.suckUp('moneyOneTouchNode', 0.2);
    yield 0.1;
    this.glide('#m2', 0.2, { y: -900 });
    yield 0.1;
    this.suckUp('#r5-1', 0.2);
    yield this.glide('bodyguardAll', 0.2, { x: 697 });
    // A tablet sees further than he has gone.
    this.hide(['bodyguardAll', '#m2']);
    this.speak('boyAll', 'level4084.sound20');
    this.show('pocketTouch');
  }

  /**
   * Nothing is awaited here, so several things can fly at once and the caller keeps its own time.
   */
  private suckUp(thing: string, seconds: number) {
    this.glide(thing, seconds, { ...nozzle, scaleX: 0.1, scaleY: 0.1, angle: 200 });
    this.after(seconds, () => this.hide(thing));
  }

  private setMood(mood: string, figures: string[]) {
    this.loop(figures, mood);
  }

  *pullWallet() {
    this.swap(['popoSpine.qian', 'pocketTouch'], 'wallet');
    this.playSoundAsync('~tap');
    yield this.glide('wallet', 0.2, { scaleX: 1, scaleY: 1, y: 45 });
    yield this.moveTo('wallet', 292, -245, 0.5);
    this.unpin('wallet', { x: 292, y: -245 });
  }

  *offer() {
    // The purse becomes draggable when pullWallet has finished. It may have been given through
    // walletEnd by then, hence the second check.
    while (!this.drag('wallet').isDrag) yield 0.1;
    if (this.isShown('wallet')) yield* this.ingratitude();
  }

  /** It may have been offered already while it is in the hand. */
  walletEnd(drag: Drag) {
    if (this.isShown('wallet') && this.droppedOn(drag, 'boyAll')) this.play(this.ingratitude());
  }

  *ingratitude() {
    this.playSoundAsync('~right');
    GameData.pushStepTips(4);
    // Hidden before the first wait, because offer and walletEnd both test for it; this keeps the
    // scene from playing twice.
    this.hide('wallet');
    this.hush('boyAll');
    const line = this.speak('popoSay', 'level4084.sound23');
    this.loop('popoSpine', 'sad');
    yield line;
    // The place of boyAll2 in the scene, so the swap makes no jump.
    yield this.moveTo('boyAll', 266, 8, 0.5);
    this.swap('boyAll', 'boyAll2');
    yield this.speak('boyAll2', 'level4084.sound22');

    this.playSoundAsync('~tap');
    yield this.turnTo('#r3-6', 0, 0.2);
    this.playSoundAsync('~spring');
    this.hush('boyAll2');
    this.swap('ingrate.crown', 'lostCrown');
    this.glide('lostCrown', 0.4, { x: 278, y: -560, angle: -70 });
    this.glide('boyAll2', 0.2, { x: 630 });
    // The longest of the three moves is the one awaited; 720 is two full turns.
    yield this.glide('popoAll2', 0.5, { x: -274, y: -314, angle: 720 });
    this.nodeOf('popoAll2').opacity = 0;
    // lastHope sparkles on the husband's waiting bundle, which is now to be dropped on popoAll3.
    this.swap('boyAll2', ['popoAll3', 'lastHope']);
    this.playSoundAsync('~dizzy');
  }

  // ---------------------------------------------------------------- a year on

  *takeHerIn() {
    this.decide(true);
    this.playSoundAsync('~right');
    this.swap(['moneyMoveNode', 'popoAll3'], 'popoAll');
    this.setMood('kind', ['girlSpine', 'husband']);
    // Figure and speaker shift by the same amount, so her words stay above her.
    for (const hurrying of ['girlSpine', 'girlSay']) this.moveBy(hurrying, 124, -350, 0.3);
    this.moveBy('manAll', 460, -360, 0.4);
    yield this.speak('girlSay', 'level4084.sound14');
    yield* this.changeScene(() => this.swap('sceneNode2', 'sceneNode3'), 'level4084.black1');
    yield this.subtitle('level4084.sound13');
    this.swap('temptedMother', ['crownedMother', 'joy']);
    this.playSoundAsync('~sparkle');
    this.gameVictory(this.speak('girlEndSay', 'level4084.sound12') + 1);
  }
}
