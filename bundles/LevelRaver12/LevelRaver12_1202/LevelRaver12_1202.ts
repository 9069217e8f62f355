/*
 * Runs level 1202: an opening told in shots, a search for ten clues with a lens, and an ending.
 * The stories are generators, and each yield gives the seconds to wait, mostly the length of a
 * sound or a movement. The search is set up by init() once the opening is over. From then on taps,
 * slides and the lens lead to pushAnswer, and the base class answers through playTargetName,
 * sayFind and finally allFound. Several things exist twice, in the room and in the lens, and both
 * copies have to be changed together.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelHaggleBasePerspectiveMirror, level } from 'Script/Game/Level/finding/LevelHaggleBasePerspectiveMirror';
import type { ToolAnswer } from 'Script/Game/Tool/ToolAnswer';
import { ToolAnswerScrollView } from 'Script/Game/Tool/ToolAnswerScrollView';
import { write } from 'Script/Game/Tool/write';
import type { Point, Story } from 'engine';
import { type FindFlow, withFinds } from '../kit';

/** In the order of the hints: the node that is found, what the strip calls it, and what is said to it. */
const clues = [
  ['qunziArea', 'level1202.sound1', 'level1202.sound47'],
  ['#baoxian', 'level1202.sound2', 'level1202.sound48'],
  ['#baozhen', 'level1202.sound3', 'level1202.sound50'],
  ['beiziArea', 'level1202.sound4', 'level1202.sound52'],
  ['boziArea', 'level1202.sound5', 'level1202.sound54'],
  ['ryArea', 'level1202.sound6', 'level1202.sound56'],
  ['#shouj', 'level1202.sound7', 'level1202.sound64'],
  ['qingshuArea', 'level1202.sound8', 'level1202.sound58'],
  ['photoArea', 'level1202.sound9', 'level1202.sound60'],
  ['#jiankong1', 'level1202.sound10', 'level1202.sound62'],
] as const;

/** A screen that looks innocent from near, until the lens is held to it. */
const screens = [
  { opener: 'shoujiArea', innocent: '#bb', clue: '#shouj', exposed: 'chatExposed' },
  { opener: '#shexiangtou', innocent: '#shexiangkuang', clue: '#jiankong1', exposed: 'footageExposed' },
] as const;
type Screen = (typeof screens)[number];

/**
 * The same man in the room and as the lens shows him. Loop over both for each change of his, or
 * the two views will disagree.
 */
const invalids = ['manChuangSpine', 'manChuangSpineInLens'];
const bins = ['lajSpine', 'lajSpineInLens'];

/** He is too ill to sign the divorce. The lens sees what kind of illness it is. */
@level('LevelRaver12_1202')
export class LevelRaver12_1202 extends withFinds(LevelHaggleBasePerspectiveMirror) {
  /**
   * The map turns a node name into its place in the list, counted from 1: qunziArea is '1' and
   * #jiankong1 is '10'. playTargetName and sayFind compare with these numbers, so a clue put in
   * the middle shifts those after it.
   */
  override findFlow: FindFlow = { targetMap: Object.fromEntries(clues.map(([name], i) => [name, String(i + 1)])), twinsIn: 'bgRoot' };
  override barAtStart = { tips: false, target: false };
  /**
   * Set while a screen is held open and undefined otherwise. lookAt sets it, putAway clears it,
   * and the lens asks it what a tap may reach.
   */
  private openScreen: Screen | undefined;
  private linesSaid = 0;

  protected override get shelf() {
    return this.nodeOf('answers').getComponent(ToolAnswerScrollView);
  }

  override startGame() {
    super.startGame();
    this.hide('perspectiveMirror');
    this.schedule(() => this.redDotBlink(), 1);
    this.play(this.opening());
  }

  private redDotBlink() {
    for (const dot of ['redDot1', 'redDot2']) this.nodeOf(dot).active = !this.isShown(dot);
  }

  // ---------------------------------------------------------------- the opening

  private *opening(): Story {
    yield this.startSound('level1201.sound63', false);
    yield this.fadeTo('blackBg', 0, 0.2);
    this.hide('bgLabel');

    // The length of the sound of steps also times the camera and her walk, so all three end
    // together and her figure can be paused on arrival.
    const steps = this.startSound('~steps', false);
    this.frameTo('sceneRoot', { x: 0, y: 0, scale: 1 }, steps);
    yield this.moveBy('jwNode', -450, 0, steps);
    this.skeleton('jwSpine').paused = true;
    // Long enough to see who is in her way.
    yield 0.9;
    this.show('animNode3');
    this.animate('tifeiSpine', 'animation');
    yield* this.kick('animNode2', 'flyingOrderly', ['speed1', 'speed2']);
    yield* this.embrace();

    this.stopAudioAsync('~romance');
    this.fadeTo('blackBg', 255, 0.7);
    yield this.startSound('~steps', false);
    this.hide(['animNode2', 'animNode3']);
    // Halving the result waits for just half of the fade, so the search begins while the door can
    // still be heard.
    yield this.fadeTo('blackBg', 0, this.startSound('~doorOpen', false)) / 2;
    // Until now it has kept fingers off the clues, each of which listens only once.
    this.hide('animNode1');
    this.init();
  }

  /**
   * Used for the kick in the opening and for the one in the ending. The sounds come 0.1 seconds
   * after the movement starts, to fall on the hit, and the shot lasts 1.5 seconds in all.
   */
  private *kick(shot: string, victim: string, speedLines: readonly string[]): Story {
    this.show(shot);
    this.flap(speedLines, 0.35);
    this.animate(victim, 'animation');
    yield 0.1;
    for (const sound of ['~kick', '~howl']) this.playSoundAsync(sound);
    yield 1.4;
    this.calm(speedLines[0]);
  }

  private *embrace(): Story {
    this.hide('sceneRoot');
    // The second shot is made opaque before the first fades, so that the fade uncovers it instead
    // of an empty stage.
    this.nodeOf('animNode3').opacity = 255;
    this.playSoundAsync('~romance', true);
    // The background has to drift until the shot is dark. The 3.4 is what passes besides the two
    // lines: 1.5 for the fade, the pauses of 0.7 and 0.5, and the 0.7 in which the black closes
    // afterwards.
    this.moveBy('pinkBg', 0, 900, this.getDuration('level1202.sound24') + this.getDuration('level1202.sound25') + 3.4);
    this.loop('fushiSpine', 'animation');
    yield this.fadeTo('animNode2', 0, 1.5);
    yield this.moveMouth('jw.zui_1', this.startTalk('talkNode1', 'level1202.sound24'), 0.25) + 0.7;
    yield this.moveMouth('fushiSpine.zui', this.startTalk('talkNode2', 'level1202.sound25'), 0.2) + 0.5;
  }

  // ---------------------------------------------------------------- the search

  private init() {
    this.beginSearch(clues.map(([, name]) => name));
    this.show('perspectiveMirror');
    this.tellBar({ tips: true, target: true });
    this.onSlide('bookArea', MovingDir.TOP, () => this.play(this.liftBook()));
    this.onSlide('lajArea', MovingDir.LEFT, () => this.play(this.tipBin()));
    // The last numbers here and on the next line point the way of the slide that is wanted: 12 up
    // for the book, 14 to the left for the bin.
    this.yieldsToTaps('bookArea', 'manChuangSpine', 0, 12);
    this.yieldsToTaps('lajArea', 'lajSpine', -14, 0);
    // A folded corner is as likely to be pulled as tapped.
    this.onSlide('photoArea', MovingDir.LEFT, () => this.pullCorner(), 80);
    this.onceClick('quilt', () => this.guardQuilt());
    // A screen can be put away without being exposed, so its opener must go on listening. lookAt
    // itself turns down a screen whose clue has been counted.
    for (const screen of screens) this.onClick(screen.opener, () => this.lookAt(screen));
  }

  /** What lies there only the lens gets at. */
  private guardQuilt() {
    if (this.passAnswers.includes('#baozhen')) return;
    this.hushBoth();
    this.startTalk('talkNode4', 'level1202.addedQuilt');
  }

  private pullCorner() {
    // The pull is handed on as if the sheet had been tapped, so both ways pass the same check for
    // clues already found.
    const sheet = this.toolAnswers.find(({ node }) => node.name === 'photoArea');
    if (sheet) this.onPropClick(sheet);
  }

  /**
   * His hand changes at once, in both views, but the area that opens the phone appears only when
   * the book has faded after half a second.
   */
  private *liftBook(): Story {
    this.swap('bookArea', 'book');
    for (const man of invalids) {
      this.loop(man, 'xiao');
      this.swap(`${man}.lat-tang-shu`, `${man}.lat-tang-shouji`);
    }
    this.moveBy('book', 0, 50, 0.5);
    yield this.fadeTo('book', 0, 0.5);
    this.show('shoujiArea');
  }

  private *tipBin(): Story {
    // The area goes first, so a second slide cannot tip the bin again. Both bins start together,
    // and the wait is taken from the first of them.
    this.hide('lajArea');
    this.after(0.4, () => this.startTalk('talkNode4', 'level1202.sound13'));
    const [seconds] = bins.map((bin) => this.animate(bin, 'animation2'));
    yield seconds;
    this.show('qingshuArea');
  }

  private lookAt(screen: Screen) {
    if (this.passAnswers.includes(screen.clue)) return;
    this.openScreen = screen;
    this.hushBoth();
    // The clue is shown along with the innocent picture but does not count yet. The mask takes the
    // next tap beside the lens as the wish to put the screen away.
    this.show([screen.innocent, screen.clue, 'duskInLens', 'bigMask1', 'subtitle']);
    this.caption('level1202.addedUseLens');
    this.onceClick('bigMask1', () => this.putAway(screen));
  }

  private hushBoth() {
    for (const speaker of ['talkNode3', 'talkNode4']) this.hush(speaker);
  }

  private caption(key: string) {
    write(this.nodeOf('subtitle').children[0], this.shownText(key));
  }

  /** It only counts if the lens has exposed it. */
  private putAway({ innocent, clue, exposed }: Screen) {
    // This has to be asked before the hiding below, which takes away the exposed picture and with
    // it the proof that the lens was used.
    if (this.isShown(exposed)) this.pushAnswer(clue);
    this.hide([innocent, clue, exposed, 'duskInLens', 'bigMask1', 'subtitle']);
    this.openScreen = undefined;
  }

  /** What a finger would find beside the lens it finds through it, too. Of two clues the upper one comes first. */
  override checkPerspectiveClick(location: Point) {
    // Both conditions matter: areas such as shoujiArea and qingshuArea have their place while
    // still hidden, and must not answer before they are uncovered.
    const isHit = (name: string) => this.isShown(name) && this.checkInRect(location, name);
    const screen = this.openScreen;
    // An open screen takes every tap of the lens, so nothing behind it can be found. The first hit
    // on the clue exposes it, and the next tap, wherever it falls, puts the screen away and counts
    // it.
    if (screen) {
      if (this.isShown(screen.exposed)) this.putAway(screen);
      else if (isHit(screen.clue)) this.expose(screen);
      return;
    }
    const answers = this.toolAnswers.filter(({ node }) => !this.passAnswers.includes(node.name) && isHit(node.name));
    const opened = screens.find(({ opener }) => isHit(opener));
    // The last of the hits is the upper one. A clue is preferred to an opener, so a screen opens
    // just when no clue lies under the tap.
    if (answers.length) this.onPropClick(answers[answers.length - 1]);
    else if (opened) this.lookAt(opened);
  }

  private expose(screen: Screen) {
    this.playSoundAsync('~right');
    this.show(screen.exposed);
    this.caption('level1202.sound15');
  }

  override onPropClick({ node: { name } }: ToolAnswer) {
    // Tap, pull and lens all end up here, so this one check keeps a counted clue from being
    // counted again.
    if (this.passAnswers.includes(name)) return;
    if (name === '#baoxian') this.play(this.examine(name, '#baoxian1', '#jiehunzhao'));
    else if (name === 'photoArea') this.play(this.examine(name, '#zhaopian', '#xiangkuang-zp2'));
    else this.pushAnswer(name);
  }

  /**
   * The clue is pushed after the close-up and the uncovering, so the answer does not come before
   * the player has seen what it is about.
   */
  private *examine(clue: string, fromNear: string, cover: string): Story {
    this.hushBoth();
    yield* this.closeUp(fromNear);
    this.hide(cover);
    this.pushAnswer(clue);
  }

  /** From now on everybody can see it. */
  override playTargetName(clue: string) {
    if (clue === '1') this.swap('hem', 'openWardrobe');
    if (clue === '4') this.hide('beiziNode.shuibei_2');
    if (clue === '5') this.swap('manChuangSpine.brace', 'manChuangSpine.lat-tang-zhuahen');
    if (clue === '8') this.show('lajSpine.qingshu');
    // Sofa and friend are changed in the room and in the lens at once. Numbers without a line here
    // change nothing in the picture at this point.
    if (clue === '6') {
      this.swap(['#shafa', 'sofaInLens'], 'burstSofa');
      this.loop(['ryNode', 'ruyanInLens'], 'found');
    }
  }

  override sayFind(clue: string) {
    const [, , line] = clues[Number(clue) - 1];
    if (clue !== '7') return this.nvSpeak(line);
    for (const man of invalids) {
      this.loop(man, 'yanjingzhuang');
      this.hide(`${man}.lat-tang-tou-zc`);
    }
    this.hush('talkNode3');
    return this.startTalk('talkNode4', line);
  }

  /** She speaks, and burns meanwhile. */
  private nvSpeak(line: string) {
    this.hush('talkNode4');
    const seconds = this.startTalk('talkNode3', line);
    const flames = ['qcFire', 'qcFireInLens'];
    const said = ++this.linesSaid;
    this.show(flames);
    for (const mouth of ['herself.qcZui-1', 'herselfInLens.qcZui-1']) this.moveMouth(mouth, seconds, 0.15);
    this.after(seconds, () => said === this.linesSaid && this.hide(flames));
    return seconds;
  }

  // ---------------------------------------------------------------- the cure

  override allFound() {
    this.play(this.ending());
  }

  private *ending(): Story {
    this.hide(['answers', 'perspectiveMirror']);
    this.swap(['herself.qcHand', 'manChuangSpine.lat-tang-shouji'], ['herself.qcHand-1', 'herself.qcHandDian']);
    this.loop('herself', 'crushing');
    this.playSoundAsync('~crunch');
    // She leans in and returns: the two moves cancel out exactly, so she ends where she stood. The
    // scale is set outright each time, not by a factor.
    this.moveBy('qingcheng', -40, -140, 0.25);
    this.scaleTo('qingcheng', 1.1, 0.25);
    yield this.nvSpeak('level1202.sound37') + 0.5;
    this.moveBy('qingcheng', 40, 140, 0.25);
    this.scaleTo('qingcheng', 0.78, 0.25);
    this.animate('secondKick', 'steady');
    yield* this.kick('animNode4', 'aotianSpine', ['speed3', 'speed4']);

    // It lay on the quilt, in which he leaves.
    const pillow = this.nodeOf('bgRoot').child('#baozhen');
    // The pillow is looked up under bgRoot and may be absent by now, so hiding it depends on
    // finding it.
    if (pillow) this.hide(pillow);
    this.swap(['manChuangSpine', 'quilt', 'ryNode', 'animNode4'], ['tiaoSpine', 'ruyanChongSpine', 'leftovers', 'cocktail']);
    this.loop('herself', 'pleased');
    this.loop('tiaoSpine', 'animation_1');
    this.loop('ruyanChongSpine', 'animation');
    this.subtitle('level1202.sound40');
    this.playSoundAsync('~spring', true);
    this.moveBy('tiaoSpine', 1100, 0, 3);
    // This runs alongside and is not waited for. It takes 1.4 + 0.5 seconds, well within the 3
    // seconds of the hopping, so she is in place before the victory is called.
    this.play(this.closeTheCase());
    // Both leave by the same distance in the same time, so waiting for one covers the other. The
    // spring sound was started as a loop and must be stopped by hand.
    yield this.moveBy('ruyanChongSpine', 1100, 0, 3);
    this.stopAudioAsync('~spring');
    this.gameVictory(0);
  }

  /** She takes the stage, and fails to see who has taken the bed. */
  private *closeTheCase(): Story {
    yield 1.4;
    this.moveTo('qingcheng', 150, -600, 0.5);
    this.scaleTo('qingcheng', 1.1, 0.5);
    this.playSoundAsync('~whoosh');
    this.show('snoop');
  }
}
