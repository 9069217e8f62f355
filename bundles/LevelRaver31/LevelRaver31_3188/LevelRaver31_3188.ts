/*
 * Runs a class of four and a cat through twelve fixes and then lets them swear their oath. A table
 * pairs each gesture with the line that is spoken, the hint that is done with and the nodes that
 * are swapped; the base class is handed that table, and the methods here add what it can't say,
 * such as the opened bag and the thrown phone. When all is done, a generator plays the oath, the
 * cheering and the night, and ends in victory. Node names are shared with the scene and must match
 * it.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import { type Point, tween } from 'engine';
import { leans } from './leans';

/** Who comments with which line, the hint that is done with, and what goes and comes. */
const fix = (sayName: string, line: number, tipIndex: number, hideNodeArr: string[], showNodeArr: string[] = []): ActionEntry => ({
  sayName,
  soundName: `level3188.sound${line}`,
  tipIndex,
  hideNodeArr,
  showNodeArr,
});

/** He giggles sitting or standing; it is cured once. */
const giggles = ['touxiao1', 'touxiao2', 'touxiaoClickNode1', 'touxiaoClickNode2'];
/** Where the other three are, the boy sitting or standing. */
const others = ['leftWomanClickNode', 'rightManTouchNode', 'touxiaoClickNode2', 'teacherFaceClickNode'];
/**
 * One mouth for each of the four, for the moment when all speak at once.
 */
const mouths = ['left1Mouth', 'left2Mouth', 'right1Mouth', 'right2Mouth'];
/**
 * The faces of the four heads that are on show once everything is mended: the first belongs to
 * `leftManFace2`, which only the lozenges bring out.
 */
const faces = ['leftManFace2Face', 'listeningFace', 'teacherHeadFace', 'standingHeadFace'];

/** A hundred days before the exams the class is to swear that it will work. Nobody is ready for that, least of all the cat. */
@level('LevelRaver31_3188')
export class LevelRaver31_3188 extends LevelPhotoFix {
  /**
   * Thirteen entries for twelve hints: the two giggles share hint 9 and hide the same four nodes,
   * so curing one leaves nothing of the other. The jacket changes the clothes of both the deaf and
   * the listening girl, and therefore works before or after her ears are freed. `phone` names no
   * gesture, because `phone0End` decides when it counts. The cat is written out in full since its
   * sound has no plain line number for `fix` to build on.
   */
  override actionConfig: Record<string, ActionEntry> = {
    phone: fix('left1Say', 10, 0, ['handOnPhone'], ['woquan']),
    microphone: { item: 'huatong', to: 'shuiConnector', ...fix('left1Say', 11, 1, ['shui'], ['huatong0']) },
    cord: { item: 'honglingjin', to: 'hljConnector', ...fix('left1Say', 12, 2, ['hljConnector'], ['honglingjin1']) },
    lozenges: {
      item: 'jszDrag',
      still: 'jsz0',
      to: 'faceConnector',
      ...fix('left1Say', 13, 3, ['faceConnector', 'leftManFace1'], ['leftManFace2']),
    },
    ears: { tap: 'leftWomanClickNode', ...fix('left2Say', 2, 4, ['leftWoman1'], ['leftWoman2']) },
    jacket: {
      item: 'gua',
      to: 'leftClothConnector',
      ...fix('left2Say', 14, 5, ['leftClothConnector', 'leftWomanCloth10', 'leftWomanCloth20'], ['leftWomanCloth1', 'leftWomanCloth2']),
    },
    standUp: { slide: ['rightManTouchNode', MovingDir.TOP], ...fix('left1Say', 3, 6, ['manSit', 'gan0'], ['manStand', 'paiClickNode']) },
    sign: { tap: 'paiClickNode', ...fix('right2Say', 4, 7, ['pai11', 'pai21'], ['pai12', 'pai22']) },
    fist: { tap: 'quantouClickNode', ...fix('right2SitSay', 5, 8, ['leftHandDown', 'rightHandUp'], ['leftHandUp', 'rightHandDown']) },
    giggleSitting: { tap: 'touxiaoClickNode1', ...fix('right2SitSay', 8, 9, giggles) },
    giggleStanding: { tap: 'touxiaoClickNode2', ...fix('right2Say', 8, 9, giggles) },
    facePack: { tap: 'teacherFaceClickNode', ...fix('right1Say', 6, 10, ['teacherFace']) },
    cat: {
      tap: 'maoClickNode',
      sayName: 'right1Say',
      soundName: 'level3188.added1',
      tipIndex: 11,
      hideNodeArr: ['cat1'],
      showNodeArr: ['cat2'],
    },
  };
  /**
   * Hints 0 to 11, not the number of entries above.
   */
  override totalNum = 12;
  override endDelay = 1;
  override fillsAtOnce = false;

  /**
   * The lozenges take two steps: a swipe up on the bag opens it, and only then is there something
   * to drag. A sip from the bottle brings a remark and is no fix.
   */
  override startGame() {
    super.startGame();
    this.playSaySound('level3188.sound1', 'left1Say');
    this.onSlide('jszTouchNode', MovingDir.TOP, () => this.openBag());
    this.onTapOrPull('shui', () => this.playSaySound('level3188.addedSip', 'left1Say'));
    this.yieldsToTaps('jszTouchNode', 'lozengeBox', 0, 8);
  }

  /**
   * Raising the packet by 20 takes it from 706 to 686 on the scene's scale, just where the
   * invisible `jszDrag` lies, so the picture and the thing to be dragged coincide. The touch zone
   * goes at the same time, so the bag can't be opened twice.
   */
  private openBag() {
    this.nodeOf('jsz0').y += 20;
    this.swap('jszTouchNode', 'jszDrag');
    this.playSoundAsync('~rub');
  }

  /** The cord would suit everybody, but only he leaks. */
  honglingjinMissed(drag: Drag) {
    // `some` stops at the first zone that is hit, so overlapping zones still bring one remark.
    // Nothing is counted.
    if (others.some((zone) => this.checkInRect(drag.location, zone))) this.playSaySound('level3188.added2', 'left1Say');
  }

  /** His arms rise with him, and so do his words. */
  override actionSpoken(entry: ActionEntry) {
    // Called with other entries too, hence the check. The arms hang lower in the scene while he
    // sits, and 0 is their standing height. The giggle needs no such change, having an entry for
    // each pose.
    if (entry !== this.actionConfig.standUp) return;
    this.nodeOf('rightManArms').y = 0;
    this.actionConfig.fist.sayName = 'right2Say';
  }

  // ---------------------------------------------------------------- the phone has nowhere to go but away

  phone0End() {
    const { x, y } = this.nodeOf('phone0');
    const { initPos } = this.drag('phone0');
    // Both distances must be short for the phone to stay: 40 up is not enough, 70 across is, and
    // 40 both ways is not.
    if (Math.abs(x - initPos.x) < 50 && Math.abs(y - initPos.y) < 50) return;
    this.pin('phone0');
    // It flies 50 further up from where it was let go, not from where it began.
    this.throwAnim('phone0', { x, y: y + 50 });
    this.act('phone');
  }

  /**
   * Turns once and fades within half a second; it is hidden only after that, or the flight would
   * not be seen.
   */
  throwAnim(thing: string, to: Point) {
    this.playSoundAsync('~whoosh');
    this.after(this.glide(thing, 0.5, { ...to, angle: 360, opacity: 0 }), () => this.hide(thing));
  }

  // ---------------------------------------------------------------- the oath

  override allActionsDone() {
    this.play(this.chant());
  }

  /**
   * Each `yield` holds the rest back, for the length of the speech or for a number of seconds. So
   * the mouths stop only when the oath is over, and victory waits for the night.
   */
  private *chant() {
    this.allSayAnim();
    this.scaleAnim('allSay');
    yield this.speak('allSay', 'level3188.sound15');
    this.allSayAnim(false);
    this.show('jiancaiSp');
    this.loop(faces, 'cheer');
    this.playSoundAsync('~cheering');
    yield 0.6;
    yield this.nightFalls();
    this.gameVictory();
  }

  /** They begin with the second half of the oath; only the cat has meant the first. */
  private nightFalls(): number {
    // Awake heads are swapped for sleeping ones by position in the two lists, so both must keep
    // the same order. The confetti gives way to the moon and the full marks to the days left. The
    // 1.5 handed back is the time `chant` waits, well beyond the 0.4 that the fading and leaning
    // take.
    this.playSoundAsync('~snore');
    for (const shade of ['night', 'dusk']) this.fadeIn(shade, 0.4);
    this.swap(['leftManFace2', 'listening', 'teacherHead', 'standingHead'], ['leaderAsleep', 'girlAsleep', 'teacherAsleep', 'boyAsleep']);
    for (const [who, angle] of Object.entries(leans)) this.turnTo(who, angle, 0.4);
    this.swap(['cat2', 'jiancaiSp', 'pai22'], ['scholar', 'moon', 'daysLeft']);
    return 1.5;
  }

  /**
   * Shown before they blink; switching off hides them and also calms each one, so that no blinking
   * runs on.
   */
  allSayAnim(on = true) {
    this.changeNodeShowOrHide(mouths, on);
    for (const mouth of mouths) {
      if (on) this.blink(mouth, 0.2);
      else this.calm(mouth);
    }
  }

  /**
   * A beat takes 0.6, so ten last 6 seconds. It runs by itself, and nobody waits for it.
   */
  scaleAnim(name: string, times = 10) {
    const beat = tween().to(0.3, { scale: 1.5 }).to(0.3, { scale: 1 });
    tween(this.nodeOf(name)).repeat(times, beat).start();
  }
}
