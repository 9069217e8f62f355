/*
 * Runs a level of ten hidden spots, in which a tap, a slide or the hammer first uncovers a spot
 * and a later tap finds it. initGame sets up texts, handlers and the opening dialogue; the
 * handlers then swap pictures and show the numbered spots. Each find goes through playTargetName
 * and playTargetEnd, and the last one starts the closing scene next to the countdown to victory.
 * The generator methods are timed sequences: each yield waits, and they run only when handed to
 * play.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { Drag } from 'Script/Game/Level';
import { LevelFindExcuses, level } from 'Script/Game/Level/finding/LevelFindExcuses';

/** A slap in two pictures: her arm and his face. */
const struck = ['#539-a1.2', '#539-r-m-m.1'];
/**
 * The counterpart of struck. fight hides one pair while showing the other, and hisFace is his face
 * at rest between fights.
 */
const reeling = ['#539-a1.1', '#539-r-m-m.7'];
const hisFace = '#539-r-m-m.3';

/** The spots that are a phone's screen: its close-up, and the phone. */
const screens: Record<string, readonly [closeUp: string, phone: string]> = { 9: ['live', 'iphone2'], 10: ['#539-ui-pop', 'iphone'] };

/** He has booked a room for one. It is rather full. */
@level('LevelRaver50_5016')
export class LevelRaver50_5016 extends LevelFindExcuses {
  couple = { him: 'man', her: 'girl' };
  /**
   * Ten lines, as many as there are spots. Sounds 1, 2, 3, 14 and 15 are left out because they are
   * spoken at fixed moments elsewhere in the class.
   */
  excuses = [6, 4, 10, 12, 8, 5, 9, 7, 13, 11].map((line) => `level5016.sound${line}`);

  override initGame() {
    super.initGame();
    // One text for each of the spots 1 to 10; the first comes from another level's texts.
    this.answerList = ['level4077.answer16', ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((spot) => `level5016.answer${spot}`)];
    this.initClickEvent();
    this.show('maskNode');
    // Hiding the mask does more than clear the view: isPanned looks at it and turns panning off
    // from then on.
    this.after(4, () => this.hide('maskNode'));
    this.shiver('trembling', 3, 0.1);
    // sheSays gives back how long her line takes, so his answer starts when she has finished.
    this.after(this.sheSays('level5016.sound3'), () => this.heSays('level5016.sound2'));
  }

  // ---------------------------------------------------------------- uncovering

  initClickEvent() {
    this.onceClick('wind', () => {
      this.swap(['#539-g-jj', 'wind'], '#539-g-jj.1');
      this.playSoundAsync('~curtain');
      this.uncover('2', 0.5);
    });
    this.onceClick('door', () => {
      this.open({ hide: '#539-g-jj1' });
      this.uncover('6', 0.5);
    });
    this.onceClick('cabinet', () => {
      this.open({ show: ['#539-g-jj5', '#539-g-o3'] });
      this.uncover('1', 0.5);
    });
    this.onceClick('trash', () => {
      this.swap('trash', 'JK2');
      this.uncover('8');
    });
    this.onSlide('desk', MovingDir.LEFT, () => {
      this.swap('#539-g-jj6.1', '#539-g-jj6');
      this.playSoundAsync('~cabinetOpen', false, 1, 0.5);
      // Shown at once and not through uncover, as the gesture here is a slide and no tap that
      // could find the spot.
      this.show('5');
    });
    this.onceClick('hair', () => this.play(this.fall()));
    // The phone appears only now, and its own handler below then opens the close-up.
    this.onceClick('hand', () => this.swap(['#539-r-m-m.2', 'hand'], ['#539-r-m-m.6', 'iphone']));
    this.onceClick('iphone', () => {
      this.show('#539-ui-pop');
      this.uncover('10', 0.5);
    });
    this.onceClick('bed', () => {
      this.swap('#539-g-jj3.1', 'roses');
      this.uncover('4');
    });
    this.onceClick('iphone2', () => {
      this.show('live');
      this.flap(['#539-a', '#539-a.1', '#539-a.2', '#539-a.3'], 0.15);
      this.uncover('9', 0.5);
    });
    // Fingers won't do here.
    this.yieldsToTaps('fissure', 'looseBoard', 0, 8);
  }

  /** Once all has been seen: the room goes no further sideways, so who pulls at the curtain doesn't mean the room. */
  protected override isPanned() {
    return this.isShown('maskNode') && super.isPanned();
  }

  /** Never within the tap that uncovers it, which would find it unseen. */
  private uncover(spot: string, seconds = 0) {
    this.after(seconds, () => this.show(spot));
  }

  /**
   * The fissure is tested first, so it wins where both places are hit. A drop anywhere else does
   * nothing here.
   */
  hammerEnd(drag: Drag) {
    if (this.droppedOn(drag, 'fissure')) this.play(this.breakFloor());
    else if (this.droppedOn(drag, 'trembling')) this.retort('level5016.addedHammer');
  }

  /**
   * Three blows of 0.4 seconds each. hammer2 stands in for the dragged hammer meanwhile, and spot
   * 3 is shown only after the last blow.
   */
  *breakFloor() {
    this.swap('hammer', 'hammer2');
    for (let blow = 0; blow < 3; blow++) {
      this.playSoundAsync('~hammer');
      yield this.turnTo('hammer2', 40, 0.2);
      yield this.turnTo('hammer2', -20, 0.2);
    }
    this.swap(['hammer2', 'fissure', 'looseBoard'], ['#539-s-in.1', '#539-g-o', '3']);
  }

  /**
   * Spot 7 is shown after the fall of one second, so it can't be found while she is still in the
   * air.
   */
  *fall() {
    this.swap('#539-g-o5', '#539-r-f-m2');
    this.playSoundAsync('level3177.sound11', false, 0.4, 1);
    yield this.moveBy('#539-r-f-m2', 0, -1260, 1);
    this.playSoundAsync('~hammer');
    this.show(['7', 'seesStars']);
  }

  // ---------------------------------------------------------------- finding

  override playTargetName(name: string) {
    // The close-up goes as soon as its spot is found. Other spots have no entry in screens and are
    // left alone.
    super.playTargetName(name);
    if (screens[name]) this.hide(screens[name][0]);
  }

  override playTargetEnd(name: string) {
    // The spot lay on the close-up, which is gone by now, so its ring is moved onto the phone
    // itself.
    if (screens[name]) this.moveRing(name, screens[name][1]);
    if (!this.isAllFound) return;
    // The 8 seconds run alongside gamewin, so its pause and both its lines have to fit into them.
    this.gameVictory(8);
    this.play(this.gamewin());
  }

  /**
   * Three slaps of 0.3 seconds and a pause of 0.1 make one second. Each swap also hides hisFace,
   * or the resting face would show together with the others. The final swap brings it back with a
   * handprint; the second handprint needs at least four finds and the plaster at least seven.
   */
  *fight() {
    this.playSoundAsync('~slap', true, 1, 1);
    for (let slap = 0; slap < 3; slap++) {
      this.swap([...reeling, hisFace], struck);
      yield 0.15;
      this.swap([...struck, hisFace], reeling);
      yield 0.15;
    }
    yield 0.1;
    this.swap([...struck, '#539-r-m-m.7'], [hisFace, '#539-a1.1', 'handprint1']);
    if (this.passAnswers.length > 3) this.show('handprint2');
    if (this.passAnswers.length > 6) this.show('plaster');
    this.retort('level5016.sound1');
  }

  /**
   * Each line is waited for before the next swap, so the pictures change between the lines and not
   * during them. The finds fade by name, as passAnswers holds the names of their nodes.
   */
  *gamewin() {
    this.stepBack();
    for (const spot of this.passAnswers) this.fadeTo(spot, 0, 0.5);
    yield 2.5;
    yield this.heSays('level5016.sound15');
    this.swap(['cross', 'maid', 'deskLady', '#539-r-f-m2', 'neonHeart'], ['gleeful', 'sisters', 'brokenHeart']);
    yield this.sheSays('level5016.sound14');
    this.swap(['man', 'trembling', '#539-g-o', '#539-g-o3', 'roses', 'bloomers'], '#539-r-m-m.8');
    this.playSoundAsync('~sob', false, 1, 2);
  }
}
