/*
 * Plays a puzzle in rounds: a witness speaks, the player pages through four strips to build a
 * face, and hands it in. The stories form a circle: `showCrowd` ends by showing the button, a tap
 * on it plays `showPortrait`, and `hideCrowd` raises `crowdNum` and enters `showCrowd` again,
 * until the count reaches `crowdMax` and `gameOver` takes over. Each round adds one entry to
 * `finishArr`, so an index there is also the number of a witness and of a case. The strips keep
 * their pages from one round to the next.
 */
import { t } from 'Script/Core/I18n/translate';
import { LevelDramaBase, level } from 'Script/Game/Level';
import { ToolMate } from 'Script/Game/Tool/ToolMate';
import { engine, type Point, type Story, shuffle } from 'engine';

/** The options of a strip lie so far apart. */
const pageWidth = 370;

/** Five lines, a note after each of the middle three, and the culprit's option in each strip. */
const witness = (number: number, soundFinish: string, soundFail: string) => ({
  soundNameArr: [0, 1, 2, 3, 4].map((line) => `level4097.sound${number}${line}`),
  soundTextArr: ['', ...[1, 2, 3].map((note) => `level4097.text${number}${note}`), ''],
  tureIndexArr: [number, number, number, number],
  soundFinish,
  soundFail,
});

/** Four witnesses describe four culprits, and the player puts their faces together: hair, eyes, mouth and clothes. */
@level('LevelRaver40_4097')
export class LevelRaver40_4097 extends LevelDramaBase {
  actionConfig = [
    witness(0, 'level4097.sound41', 'level4097.sound42'),
    witness(1, 'level4097.addedHen', 'level4097.sound43'),
    witness(2, 'level4097.addedStillCute', 'level4097.sound43'),
    witness(3, 'level4097.addedKeep', 'level4097.sound43'),
  ];
  crowdNum = 0;
  crowdMax = 4;
  /** Which portraits were right. */
  finishArr: boolean[] = [];
  /**
   * The place in the shuffled row that each strip shows, counted from 0. It is not the number of
   * the culprit; `optionOf` turns one into the other.
   */
  articlePageNum: number[] = [];
  articlePageMax: number[] = [];
  /** Whoever speaks has been tapped: that will do. */
  private isHeard = false;
  /** Where the photos of the cases lie while the desk is free. */
  private onTheDesk: Point[] = [];

  override startGame() {
    for (const { children } of this.nodeOf('articleAll').children) {
      // Shuffles a copy and gives each option its place as `zIndex`. `optionOf` later looks in
      // `children` by page, so the order of the children has to follow these numbers.
      for (const [page, option] of shuffle([...children]).entries()) option.zIndex = page;
      this.articlePageMax.push(children.length);
      this.articlePageNum.push(0);
    }
    this.play(this.briefing());
    this.turnBtnTouch();
    this.pageBtnTouch();
    this.onTapOrPull('witness', () => {
      this.isHeard = true;
    });
  }

  *briefing() {
    yield this.speak('policeAll', 'level4097.sound51');
    // Taken before the cases glide away, because `gameOver` sends them back to these points.
    this.onTheDesk = this.actionConfig.map((_, i) => this.nodeOf(`case_${i}`).position);
    for (const i of this.onTheDesk.keys()) this.glide(`case_${i}`, 0.5, { x: 46 + i * 90, y: 364, scaleX: 0.35, scaleY: 0.35 });
    this.fadeTo('backlog', 0, 0.5);
    yield this.fadeTo('policeAll', 0, 0.5);
    this.swap('policeAll', ['referNode', 'drawNode']);
    yield* this.showCrowd();
  }

  // ---------------------------------------------------------------- the witnesses

  *showCrowd(): Story {
    // Has to come before the config is read, since there is no entry for a fifth witness.
    if (this.crowdNum >= this.crowdMax) return yield* this.gameOver();
    const { soundNameArr, soundTextArr } = this.actionConfig[this.crowdNum];
    this.hide(this.nodeOf('referContent').children);
    yield this.fadeIn(`crowdAll_${this.crowdNum}`);
    for (const [i, line] of soundNameArr.entries()) {
      // Returns when the line is over or has been tapped away. The note is written afterwards in
      // both cases, so an impatient player misses no clue.
      yield* this.hear(line);
      if (!soundTextArr[i]) continue;
      this.label(`referLabel_${i}`).text = t(soundTextArr[i]);
      this.fadeIn(`referLabel_${i}`);
    }
    // Only now can a portrait be handed in, so no round is judged while its witness is still
    // giving clues.
    this.show('#anniu');
  }

  private *hear(line: string, mood?: string): Story {
    const witness = `crowdAll_${this.crowdNum}`;
    const end = engine.time + this.speak(witness, line);
    if (mood) this.loop(`witness_${this.crowdNum}`, mood);
    // Cleared right before the wait, so that a tap made earlier does not cut off this line.
    this.isHeard = false;
    // Looks twenty times a second instead of sleeping through the line. One that starts at 10 and
    // lasts 3 seconds ends at 13, but a tap at 11 ends it within about 0.05 seconds.
    while (engine.time < end && !this.isHeard) yield 0.05;
    if (this.isHeard) this.hush(witness);
  }

  *hideCrowd() {
    yield this.fadeTo(`crowdAll_${this.crowdNum}`, 0, 0.5);
    // The number is raised after the name is built: `crowdAll_0` is hidden, and then `crowdNum` is
    // 1 for the next witness.
    this.hide(`crowdAll_${this.crowdNum++}`);
    yield* this.showCrowd();
  }

  turnBtnTouch() {
    this.onClick('#anniu', () => this.play(this.showPortrait()));
  }

  *showPortrait() {
    const number = this.crowdNum;
    const { tureIndexArr, soundFinish, soundFail } = this.actionConfig[number];
    // For witness 2 with options 2, 2, 0, 2 in view this gives [2], the mouth. An option without a
    // number counts as wrong too.
    const wrongStrips = [...tureIndexArr.keys()].filter((strip) => this.optionOf(strip) !== tureIndexArr[strip]);
    const isRight = !wrongStrips.length;
    // Goes first, so that a second tap cannot hand in the same portrait again and put an extra
    // entry into `finishArr`.
    this.hide('#anniu');
    this.playSoundAsync(isRight ? '~right' : '~wrong');
    // `push` returns the new length, so the result is passed on with the fourth portrait, before
    // the last witness has finished reacting.
    if (this.finishArr.push(isRight) === this.crowdMax) this.decide(this.finishArr.every(Boolean));
    this.show(isRight ? [`happyNode_${number}`, `mugShot_${number}`] : `angryNode_${number}`);
    // Played beside the story, not waited for, so the wrong strips shake together while the
    // witness complains.
    for (const strip of wrongStrips) this.play(this.jiggle(`feature_${strip}_${this.optionOf(strip)}`, 16, 0, 8));
    yield* isRight ? this.hear(soundFinish, 'happy') : this.hear(soundFail, 'angry');
    yield* this.hideCrowd();
  }

  // ---------------------------------------------------------------- the identikit

  /** Whose feature the strip shows. */
  private optionOf(strip: number) {
    return this.nodeOf(`article_${strip}`).children[this.articlePageNum[strip]].getComponent(ToolMate)?.pairIndex;
  }

  pageBtnTouch() {
    for (const strip of this.articlePageNum.keys()) {
      this.onClick(`leftBtn_${strip}`, () => this.turnPage(strip, -1));
      this.onClick(`rightBtn_${strip}`, () => this.turnPage(strip, 1));
    }
  }

  private turnPage(strip: number, by: number) {
    const page = this.articlePageNum[strip] + by;
    const last = this.articlePageMax[strip] - 1;
    if (page < 0 || page > last) return;
    this.articlePageNum[strip] = page;
    // The whole row moves against the direction of paging: one page on, and it lies 370 further
    // left.
    this.nodeOf(`article_${strip}`).x -= by * pageWidth;
    this.pageBtnHighlight(`leftBtn_${strip}`, page > 0);
    this.pageBtnHighlight(`rightBtn_${strip}`, page < last);
  }

  pageBtnHighlight(button: string, isLit: boolean) {
    for (const look of this.nodeOf(button).children) look.active = look.name === (isLit ? '$s1' : '$s5');
  }

  // ---------------------------------------------------------------- the verdict

  *gameOver() {
    const isWon = this.finishArr.every(Boolean);
    this.swap(['referNode', 'drawNode'], isWon ? '#jc-3' : '#jc-2');
    this.nodeOf('#zui').opacity = 0;
    for (const [i, { x, y }] of this.onTheDesk.entries()) this.glide(`case_${i}`, 0.5, { x, y, scaleX: 1, scaleY: 1 });
    if (isWon) this.show(['fishTank', 'hens']);
    else this.fadeTo('backlog', 255, 0.5);
    const seconds = this.fadeIn('policeAll');
    this.loop('officer', isWon ? 'pleased' : 'angry');
    yield seconds;

    // Bars close on each culprit who was drawn correctly, even when the game as a whole is lost.
    for (const [i, isCaught] of this.finishArr.entries()) if (isCaught) this.fadeIn(`bars_${i}`);
    if (!isWon) return this.gameFail(this.speak('policeAll', 'level4097.sound53'));
    this.playSoundAsync('~ironDoor');
    this.gameVictory(this.speak('policeAll', 'level4097.sound52'));
  }
}
