/*
 * Runs nine repairs worth 10 each, which together make the total of 90. Gestures bound in
 * startGame, the two drop handlers and the slides named in actionConfig lead to an action, whose
 * entry says which nodes go and which come. Boss and cleaner exist once for each place, so entries
 * name the nodes of both, and the swap may come before or after the other repairs. Only the scar
 * needs an order of its own: the fringe has to be lifted before the cream is dropped.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import { type Node, ProgressBar, tween } from 'engine';

const { DOWN, LEFT, TOP } = MovingDir;

/**
 * All repairs score the same, so totalNum has to grow by 10 with each entry added to actionConfig.
 */
const mend = (tipIndex: number, soundName: string, gone: string[], come: string[] = []): ActionEntry => ({
  value: 10,
  tipIndex,
  soundName,
  hideNodeArr: gone,
  showNodeArr: come,
});
const lines = (...keys: string[]) => keys.map((key) => `level5007.${key}`);

// The boss and the cleaner take their faults along when they change places, so each is there twice.
const cameras = ['#506-g-jd', '#sxt1'];
const wigs = ['manHair1ClickNode', 'manHair2ClickNode'];
const faces = ['face1Node', 'face2Node'];
const bellies = ['#duzi1', '#duzi-2'];
/**
 * The keys sit on a figure that can be carried, the values are where that figure is carried to.
 * face1Node and #duzi-2 are absent because their figures appear only after the swap and stay put.
 */
const carriedTo: Record<string, string> = { face2Node: 'supremo1', '#duzi1': 'cleaner2' };

/** The cleaner of the rubber duck works is employee of the year. In the photo her boss has taken her seat. */
@level('LevelRaver50_5007')
export class LevelRaver50_5007 extends LevelPhotoFix {
  /**
   * watch shows rolex3 and rolex4 together, and the one under a hidden figure stays out of sight.
   * If only one were named, a swap made after the watch was returned would bring back a bare
   * wrist.
   */
  override actionConfig: Record<string, ActionEntry> = {
    watch: mend(0, 'level5007.sound9', ['rolex1'], ['rolex3', 'rolex4']),
    eyes: { slide: ['man1EyeClickNode', LEFT], ...mend(1, 'level3204.sound4', ['man1EyeClickNode', 'runawayEyes']) },
    scar: mend(2, 'level5007.sound10', ['ru', 'ba', 'scar'], ['ru2']),
    swap: mend(3, 'level5007.sound11', ['watchingTheFloor', 'manHair1ClickNode'], ['supremo2', 'cleaner1', 'watchingTheSeat']),
    belly: mend(4, 'level5007.sound12', bellies, ['runaways']),
    wig: mend(5, 'level5007.sound7', [...wigs, '#bz2', '#bz3', '#to-4', '#tofa-1'], ['herMopHead', 'hisMopHead']),
    hand: { slide: ['handNode', DOWN], ...mend(6, 'level5007.sound5', ['handNode', '#sho2'], ['#sho1', 'girl1Hand', 'girl2Hand']) },
    face: mend(7, 'level5007.sound3', [...faces, '#sj-3', '#bb-2', '#sj-2', '#by-2', '#by1', '#sj1', '#pp1', '#sj2']),
    camera: mend(8, 'level5007.sound1', cameras, ['blindCamera']),
  };
  override totalNum = 90;
  override smilers = ['clerkHeadFace', 'girlHeadFace', 'sittingCleanerHeadFace'];
  override subtitleSpeakers = [
    { figures: ['clerkHeadFace'], lines: ['level3204.sound4', 'level5007.sound9'] },
    { figures: ['girlHeadFace'], lines: lines('sound5', 'sound10', 'added2', 'added3') },
    { figures: ['sittingBossHeadFace', 'standingBossHeadFace'], lines: lines('added1', 'sound7', 'sound12') },
    { figures: ['sittingCleanerHeadFace', 'standingCleanerHeadFace'], lines: lines('sound1', 'sound3', 'sound11') },
  ];
  /** Her fringe is up, and the scar lies open. */
  baIs = false;

  override startGame() {
    super.startGame();
    this.exchange('swap', { item: 'supremo1', to: 'cleaner2' }, { item: 'cleaner2', to: 'supremo1' });
    for (const camera of cameras) this.onSlide(camera, TOP, () => this.once('camera'));
    for (const wig of wigs) this.onSlide(wig, DOWN, () => this.once('wig'));
    for (const face of faces) this.onTapInPlace(face, 'face');
    for (const belly of bellies) this.onTapInPlace(belly, 'belly');
    this.onSlide('girlHairClickNode', TOP, () => this.liftFringe());

    // The offsets point the way of the slide, with y upwards: 14 for a camera pushed up, -14 for a
    // wig pulled down, -8 on x for the eyes going left.
    for (const camera of cameras) this.yieldsToTaps(camera, camera, 0, 14);
    this.yieldsToTaps('manHair1ClickNode', '#to-4', 0, -14);
    this.yieldsToTaps('manHair2ClickNode', '#tofa-1', 0, -14);
    this.yieldsToTaps('man1EyeClickNode', 'runawayEyes', -8, 0);
    this.yieldsToTaps('girlHairClickNode', '#tof1', 0, 30);
    this.yieldsToTaps('handNode', '#sho2', 0, -14);

    // The starting heights repeat where scene.tsx puts the drops, 250 seated and 304 standing, and
    // both fall by 60.
    this.keepFalling('#bz2', 250, 190, 0.8);
    this.keepFalling('#bz3', 304, 244, 0.8);
    // The ducks stand 150 apart, so the jump back after one step puts each where its neighbour was
    // and cannot be seen.
    this.forever('ducks', tween().by(3, { x: -150 }).by(0, { x: 150 }));
    this.subtitle('level5007.added1');
  }

  /** She says where the camera ought to look. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (cameras.includes(area.name)) this.subtitle('level5007.added3');
  }

  /**
   * Twin areas share one action, so a second gesture must not call act again.
   */
  private once(action: string) {
    if (!this.isDone(action)) this.act(action);
  }

  /** Whoever pulls at mask or shirt means the same, unless they are carried to the other's place by it. */
  private onTapInPlace(area: string, action: string) {
    const lifted = (drag: Drag) => {
      // When #duzi1 is let go over cleaner2, the boss was being carried: that drag belongs to the
      // swap and leaves the belly alone.
      if (area in carriedTo && this.droppedOn(drag, carriedTo[area])) return;
      this.playSoundAsync('~tap');
      this.once(action);
    };
    this.onTapOrPull(area, lifted, false);
  }

  /**
   * The entry is recognised by identity, so it has to be the very object held in actionConfig and
   * not a copy.
   */
  override actionSpoken(entry: ActionEntry) {
    if (entry === this.actionConfig.belly) this.playSoundAsync('~duck');
  }

  override fillProgress(share: number) {
    const bar = this.nodeOf('#jindutiao2').getComponent(ProgressBar);
    if (bar) bar.progress = Math.min(1, share);
  }

  rolex1End(drag: Drag) {
    // The swap decides whose wrist counts: rolex3 on the seated boss before it, rolex4 on the
    // standing one after it. Both are still hidden while they are tested.
    if (this.checkInRect(drag.location, this.isDone('swap') ? 'rolex4' : 'rolex3')) this.once('watch');
  }

  // ---------------------------------------------------------------- the scar

  private liftFringe() {
    this.baIs = true;
    this.playSoundAsync('~cloth');
    this.swap(['girlHairClickNode', '#tof1'], '#tof2');
  }

  ruEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'ba')) return;
    if (this.baIs) this.play(this.rubIn());
    else this.subtitle('level5007.added2');
  }

  private *rubIn() {
    // Cleared before the first yield, so that another drop during the 1.2 seconds of rubbing does
    // not start it again.
    this.baIs = false;
    this.act('scar');
    yield this.moveBy('ru2', 0, 30, 0.6);
    yield this.moveBy('ru2', 0, -30, 0.6);
    this.swap(['ru2', '#tof2'], ['ru', '#tof1']);
  }

  // ---------------------------------------------------------------- the caption

  override sayCheese() {
    super.sayCheese();
    this.show('shower');
  }

  override secondsToEnding = () => 2;

  override allActionsDone() {
    this.play(this.wenzi());
  }

  /**
   * Filling and fading are not waited for and run beside the pen. Five strokes of 0.4 seconds make
   * the same 2 seconds and carry the pen 5 times 70, or 350, to the right, so it leaves just as
   * the ribbon is complete.
   */
  private *wenzi() {
    this.fillTo('#wzi', 2, { fillRange: 1 });
    this.fadeTo('#wzi', 255, 2);
    this.playSoundAsync('~right');
    this.playSoundAsync('~doorbell');
    this.swap('bi2', '#bi3');
    for (const rise of [160, -160, 160, -160, 160]) yield this.moveBy('#bi3', 70, rise, 0.4);
    this.hide('#bi3');
    this.gameVictory(2);
  }
}
