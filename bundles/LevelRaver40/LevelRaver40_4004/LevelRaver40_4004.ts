/*
 * Holds the rules of a photo in which fifteen things are wrong. actionConfig ties each fix to its
 * gesture, its line and the nodes it swaps, and needs puts the fixes in order. Two fixes have no
 * gesture there: the barefoot friend's shoes are finished by the drop handlers, and the exchange
 * of heels and boots is set up in startGame. Other handlers answer touches that come too early,
 * free the cap from under the bush and stage the final picture.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import type { Node } from 'engine';

const { DOWN, LEFT, RIGHT, TOP } = MovingDir;
const [her, him, hisFriend] = ['womenSay', 'manLeftSay', 'manRightSay'];

/** The hint that is done with, and who says which line: one of this level's by its number, or a borrowed one. */
const fix = (tipIndex: number, sayName: string, line: number | string): ActionEntry => ({
  tipIndex,
  sayName,
  soundName: typeof line === 'number' ? `level4004.sound${line}` : line,
});
/**
 * Takes one name or several: 'bHat1' becomes ['bHat1'], and a list stays as it is.
 */
const turns = (wrong: string | string[], right: string | string[]): ActionEntry => ({
  hideNodeArr: [wrong].flat(),
  showNodeArr: [right].flat(),
});

/** Three graduates have passed everything but the photo. They are so entangled that one fix opens the next. */
@level('LevelRaver40_4004')
export class LevelRaver40_4004 extends LevelPhotoFix {
  /**
   * The needs follow the pictures, as a fix often hides what an earlier one showed. shoes brings
   * up oBody1, hug trades it for $oHead2, and friendsGaze trades that for $oHead1; out of order,
   * two heads would show at once. The longest chain runs shoes, hug, telescope, handOnHim, collar.
   * Both halves of the heart hide love, because it is gone as soon as either hand lets go.
   */
  override actionConfig: Record<string, ActionEntry> = {
    shoes: { ...fix(0, hisFriend, 15), ...turns(['heat', 'hotHead'], 'oBody1') },
    hug: {
      ...fix(1, him, 6),
      needs: 'shoes',
      slide: ['manLeftHandTouch1', DOWN],
      ...turns(['oBody1', '$aHand1'], ['$oHead2', '$aHand2']),
    },
    herHeart: { ...fix(2, her, 1), tap: 'womanHandTouch2', ...turns(['#bHand1', 'love'], '#bHand1_1') },
    hisHeart: { ...fix(3, hisFriend, 5), tap: 'manRightHandTouch1', ...turns(['#oHand1', 'love'], 'oHandDown') },
    herGaze: { ...fix(4, her, 'level3013.sound2'), slide: ['womanHeadTouch', LEFT], ...turns('#bHead2', '#bHead1') },
    herCap: { ...fix(5, her, 4), slide: ['womanHatTouch', TOP], ...turns('bHat1', 'bHat2') },
    hisCap: { ...fix(6, him, 14), item: '#bgHat', to: 'manLeftHeadConnector', showNodeArr: ['$aHat'] },
    herGrip: { ...fix(7, her, 2), needs: 'hug', tap: 'womanHandTouch1', ...turns(['#bHand2', '#bHand2_1'], '#bHand2_2') },
    herDiploma: {
      ...fix(8, her, 12),
      needs: 'herGrip',
      item: 'bgScroll',
      still: '#bgScroll',
      without: '#bgScroll1',
      to: 'womanHandConnector',
      ...turns('#bHand2_2', '#bHand2_3'),
    },
    telescope: { ...fix(9, him, 7), needs: 'hug', tap: 'manLeftHandTouch2', ...turns('aBody2', 'aBody1') },
    handOnHim: {
      ...fix(10, him, 8),
      needs: ['hisHeart', 'telescope'],
      slide: ['manRightHandTouch2', RIGHT],
      ...turns('oBody2', 'oBody3'),
    },
    hisGaze: { ...fix(11, him, 'level6001.sound9'), slide: ['manLeftHeadTouch', LEFT], ...turns('$aHead2', '$aHead1') },
    friendsGaze: { ...fix(12, hisFriend, 10), needs: 'hug', slide: ['manRightHeadTouch', RIGHT], ...turns('$oHead2', '$oHead1') },
    heels: { ...fix(13, her, 16), showNodeArr: ['#bShoes1', '#aShoes2'] },
    collar: { ...fix(14, hisFriend, 11), needs: 'handOnHim', doubleTap: 'manRightCollarTouch', hideNodeArr: ['#oCollar'] },
  };
  /**
   * Must equal the number of entries above, whose hints run from 0 to 14.
   */
  override totalNum = 15;
  override praise = '';
  override smilers = ['bHead1Face', 'aHead1Face', 'oHead1Face'];

  override startGame() {
    super.startGame();
    this.exchange(
      'heels',
      { item: 'moveShoes1', still: '$bShoes2', to: 'manLeftShoesConnector' },
      { item: 'moveShoes2', still: '$aShoes1', to: 'womanShoesConnector' },
    );
    this.playSaySound('level4004.added1', hisFriend);
    for (const bystander of ['duck', 'bin']) this.onTapOrPull(bystander, () => this.playSaySound('level4004.addedDuck', him), false);
    this.explainWaiting();
  }

  /** About the shoes both talk at once: his line does not cut hers off. */
  override actionSpoken(entry: ActionEntry) {
    if (entry !== this.actionConfig.heels) return;
    const his = 'level4004.sound18';
    this.playSoundAsync(his);
    this.speaker(him).speak(this.shownText(his), this.getDuration(his));
  }

  /** Some hands are tapped, so a tap will do for all, for faces and for her cap. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    const action = Object.keys(this.actionConfig).find((key) => this.actionConfig[key].slide?.[0] === area.name);
    if (!action || !isSlip(event)) return super.fallsShort(area, event, direction);
    // Taken off before acting, so that a second tap on the same area is not counted again.
    area.offOwner(area);
    this.act(action);
  }

  // ---------------------------------------------------------------- one thing at a time

  /** Whoever is touched too early says what comes first. */
  private explainWaiting() {
    const touched = (zone: string, answer: () => void) => this.nodeOf(zone).on('touchstart', answer, this);
    touched('manLeftHandTouch1', () => {
      this.notYet('hug', him, 'addedShoesFirst');
      this.askAgain('hug', him, 'addedDown');
    });
    touched('womanHandTouch1', () => this.notYet('herGrip', her, 'addedHugFirst'));
    // Two things have to come first, and the heart is named before the other: while hisHeart is
    // open the answer is addedHeartFirst, after it addedHisHandFirst, until telescope is done too.
    touched('manRightHandTouch2', () =>
      this.notYet('handOnHim', hisFriend, this.isDone('hisHeart') ? 'addedHisHandFirst' : 'addedHeartFirst'),
    );
    touched('manRightCollarTouch', () => {
      this.notYet('collar', hisFriend, 'addedHandsFull');
      this.askAgain('collar', hisFriend, 'addedTwice');
    });
    touched('#bgHat', () => this.drag('#bgHat').isDrag || this.playSaySound('level4004.addedBush', him));
  }

  private notYet(action: string, speaker: string, excuse: string) {
    if (!this.isOpen(action)) this.playSaySound(`level4004.${excuse}`, speaker);
  }

  /** Says how, when the touch has not done it. */
  private askAgain(action: string, speaker: string, request: string) {
    // The touch has only just begun, so the gesture gets 0.8 seconds to succeed before the
    // reminder is spoken.
    if (this.isOpen(action)) this.after(0.8, () => this.isDone(action) || this.playSaySound(`level4004.${request}`, speaker));
  }

  /**
   * Dropped on her hand too early, it is refused because she is still holding on; dropped
   * elsewhere, she claims it. Once herDiploma is open, a miss passes in silence.
   */
  bgScrollMissed(drag: Drag) {
    this.notYet('herDiploma', her, this.droppedOn(drag, 'womanHandConnector') ? 'addedHoldingOn' : 'addedMine');
  }

  // ---------------------------------------------------------------- what lies about

  bgShoes1End = (drag: Drag) => this.putOn(drag, '#oShoes2');
  bgShoes2End = (drag: Drag) => this.putOn(drag, '#oShoes1');

  private putOn(drag: Drag, worn: string) {
    if (!this.droppedOn(drag, 'manRightShoesConnector')) return;
    this.swap(drag.currentTarget, worn);
    this.bgShoesFinish();
  }

  /**
   * Asked after each shoe, so the second one finishes the fix, whichever it is.
   */
  bgShoesFinish() {
    if (this.isShown('#oShoes1') && this.isShown('#oShoes2')) this.actionFinish('shoes');
  }

  /**
   * The bush starts at -320 in its lawn and has to end beyond -400: dropped at -400 it still
   * counts as in the way, at -410 it is pinned, slides off to -600 and unlocks the cap.
   */
  bgGrassEnd() {
    if (this.nodeOf('#bgGrass').x >= -400) return this.playSaySound('level4004.addedBush', him);
    this.pin('#bgGrass');
    this.glide('#bgGrass', 0.5, { x: -600 });
    this.playSoundAsync('~rustle');
    this.hide('#bgBranch');
    this.drag('#bgHat').isDrag = true;
  }

  // ---------------------------------------------------------------- the picture

  /** Somebody else has been waiting for this moment. */
  override sayCheese() {
    super.sayCheese();
    this.swap(['duck', 'bin'], 'photobomb');
    this.playSoundAsync('~duck');
    this.moveBy('caps', 0, 420, 0.5);
    this.moveBy('photobomb', 0, 560, 0.35);
    this.after(1.5, () => this.snap('~cameraShutter'));
  }

  /**
   * Longer than the 1.5 seconds that sayCheese waits before the camera clicks.
   */
  override secondsToEnding() {
    return 2;
  }
}
