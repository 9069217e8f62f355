/*
 * Decides what she accepts in this drag-and-drop level and how the evening ends. A drop arrives at
 * the `…End` method of its thing, and nearly all of them ask `articleToConnector`, which checks
 * zone and condition and either refuses or enters the row's index in `finishIndexArr`. That list
 * is the shared memory: later conditions and `isWin` read nothing else. Slow jobs run as stories
 * kept in `works`, and both the dress and the gift wait for them. The gift comes last: it fixes
 * the result, and `meetTheParents` plays it out.
 */
import { isSlip } from 'Script/Core/UI/Base/tap';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { Playing } from 'engine';

interface Article extends ActionEntry {
  to: string;
  /** It may be brought there just as well. */
  orTo?: string[];
  /**
   * What goes into `finishIndexArr`. `condition` and `winIndexArr` speak of things by this number;
   * `tipIndex` has an order of its own.
   */
  index: number;
  /** She only takes it when all indexes of one of these sets are finished. */
  condition?: number[][];
}

/** Where his parents look in, and where he stands. */
const guests = ['outside', 'doorway'];

/** What she, or the bin, is offered in vain, and what she has to say to it. */
const refusals: Record<string, { zones: string[]; line: string }> = {
  cheese: { zones: ['trashcanConnector'], line: 'level4107.addedCheese' },
  tape: { zones: ['girlConnector_6'], line: 'level4107.addedTape' },
  needle: { zones: ['girlConnector_9'], line: 'level4107.addedStitches' },
  giftbox: { zones: ['girlConnector_9', ...guests], line: 'level4107.addedGift' },
  quantao: { zones: ['girlConnector_9', 'trashcanConnector', ...guests], line: 'level4107.addedGloves' },
};

/** Her boyfriend is at the door, with his parents. She has what lies about in the room, and three minutes. */
@level('LevelRaver41_4107')
export class LevelRaver41_4107 extends LevelActionTable {
  override traps = ['giftbox'];
  /**
   * The gift's two sets differ only in 7 and 10: either tape or gloves must have been on her face.
   * With the gloves she may hand over the gift, but the evening is lost. The rows are changed
   * while playing (`sayName` at the start, the sound of Molt later), which is why they belong to
   * the level object and are not a constant outside it.
   */
  override actionConfig: Record<string, Article> = {
    Rope: { to: 'girlConnector_1', index: 1, soundName: 'level4107.sound1', hideNodeArr: ['body_1'], showNodeArr: ['bady_2'], tipIndex: 3 },
    Shampoo: {
      to: 'girlConnector_2',
      index: 2,
      soundName: 'level4107.sound2',
      hideNodeArr: ['#473-r-f-m-youtou', 'comb'],
      showNodeArr: ['#473-r-f-m-duanfa', '#473-r-f-m-duanfa-2'],
      tipIndex: 0,
    },
    Molt: { to: 'girlConnector_3', index: 3, soundName: 'level4107.sound3', hideNodeArr: ['#473-r-f-m-yemao'], tipIndex: 4 },
    Curtains: {
      to: 'girlConnector_4',
      index: 4,
      condition: [[1, 3]],
      soundName: 'level4107.sound4',
      hideNodeArr: ['#473-r-f-Camisoleskirt-1', '#473-r-f-Camisoleskirt-2', 'arms'],
      showNodeArr: ['#473-r-f-m-Dress-1', '#473-r-f-m-Dress-2', 'armsOnHips'],
      tipIndex: 5,
    },
    Wig: {
      to: 'girlConnector_5',
      index: 5,
      condition: [[2]],
      soundName: 'level4107.sound5',
      hideNodeArr: ['#473-r-f-m-duanfa', '#473-r-f-m-duanfa-2'],
      showNodeArr: ['#473-r-f-m-juanfa-1', '#473-r-f-m-juanfa-2'],
      tipIndex: 1,
    },
    Needle: {
      to: 'girlConnector_6',
      index: 6,
      soundName: 'level4107.sound6',
      hideNodeArr: ['#473-r-f-m-tuimao-1', '#473-r-f-m-tuimao-2'],
      showNodeArr: ['#473-r-f-m-Whitestockings-1', '#473-r-f-m-Whitestockings-2'],
      tipIndex: 2,
    },
    Tape: { to: 'girlConnector_7', index: 7, soundName: 'level4107.sound7', hideNodeArr: ['head_1'], showNodeArr: ['head_2'], tipIndex: 6 },
    Litter: { to: 'trashcanConnector', index: 8, soundName: 'level4107.sound8', tipIndex: 7 },
    Giftbox: {
      to: 'girlConnector_9',
      orTo: guests,
      index: 9,
      condition: [
        [1, 2, 3, 4, 5, 6, 10, 8],
        [1, 2, 3, 4, 5, 6, 7, 8],
      ],
      soundName: 'level4107.sound9',
      hideNodeArr: ['armsOnHips'],
      showNodeArr: ['#lihe'],
      tipIndex: 8,
    },
    Quantao: { to: 'girlConnector_7', index: 10, soundName: 'level4107.sound10', showNodeArr: ['#bqlz-1', '#bqlz-2'], warns: true },
    Cheese: { to: 'girlConnector_11', index: 11, soundName: 'level4107.sound11', showNodeArr: ['girlSpine.root2'], warns: true },
  };
  /**
   * In the order in which things were taken. Litter enters its 8 only with the fourth piece.
   */
  finishIndexArr: number[] = [];
  /**
   * Gloves (10) and cheese (11) are missing on purpose: either of them spoils the win.
   */
  winIndexArr = [1, 2, 3, 4, 5, 6, 7, 8, 9];
  litterNum = 0;
  /**
   * Counts drops, not indexes: the four pieces of litter make four here but one entry in
   * `finishIndexArr`.
   */
  num = 0;
  override totalNum = 12; // seven things, four pieces of litter and the gift
  /**
   * The parents' current ducking, kept so that a newer line can stop it.
   */
  private ducking: Playing | undefined;
  /** What takes a while. Whoever is quick may go on, and the next thing waits for it. */
  private readonly works: Playing[] = [];

  override startGame() {
    this.orderDrawing();
    // Every line in the table is hers. This has to be set before the first thing is finished.
    for (const row of Object.values(this.actionConfig)) row.sayName = 'girlSay';
    // `speak` gives back the length of the line in seconds, so the knocking disappears when he has
    // finished.
    this.after(this.speak('manSay', 'level4107.sound12'), () => this.hide('knocks'));
    this.playSoundAsync('~knock');
    this.blink('knocks', 0.35);
    bindTryAgain(this);
    // The comb sticks in her hair and cannot be used: touching it only brings a remark. Shampoo
    // hides it along with the greasy hair.
    this.nodeOf('comb').on('touchstart', () => this.makeRoom(this.speak('girlSay', 'level4107.addedComb')), this);
    this.onceClick('cabinetNode_2', () => this.open({ hide: 'cabinetNode_2', show: ['#473-s-jj-cabinet-yellow1', 'tape'] }));
    this.onceClick('cabinetNode_1', () => this.open({ hide: '#s-jj-cabinet-2', show: ['#473-s-jj-cabinet-1', 'molt'] }));
  }

  /** True when she takes the thing: it is gone then, and that part of her takes nothing else. */
  articleToConnector(drag: Drag, action: string): boolean {
    const { to, orTo = [], condition, warns, index } = this.actionConfig[action];
    // Once the gift is taken nothing may enter the list any more, because `meetTheParents` asks
    // `isWin` again after waiting and has to get the same answer.
    if (this.isDecided) return false;
    if (!this.isCondition(condition) || !this.zoneUnder(drag, [to, ...orTo])) return this.refuse(drag);
    // The zone goes with the thing. Tape and gloves share `girlConnector_7`, so whichever comes
    // first shuts out the other. Zones from `orTo` stay.
    this.hide([drag.currentTarget, to]);
    // Entered at the drop, before any work has begun, so what depends on it can be given straight
    // away.
    this.finishIndexArr.push(index);
    // Bad ideas count for conditions and for the result, but not as progress.
    if (warns) return true;
    this.actionBegin(action);
    this.addNumAndcheckProgress();
    return true;
  }

  /** Not there, or not yet. Even the bin has its pride. */
  private refuse(drag: Drag): false {
    // Looked up by the node's own name in small letters, not by the key of the table. Things
    // without an entry get an empty object, and then nothing is said.
    const { zones, line } = refusals[drag.currentTarget.name] ?? {};
    // Words and shaking are independent of each other. Tape held to her legs brings a line but no
    // shaking; the shampoo held to her brings shaking but no line.
    if (line && this.zoneUnder(drag, zones)) this.makeRoom(this.speak('girlSay', line));
    if (this.droppedOn(drag, 'girlConnector_9')) this.play(this.shakeHead());
    if (this.droppedOn(drag, 'trashcanConnector')) this.play(this.shakeBin());
    return false;
  }

  private *shakeBin() {
    this.playEffect(AudioName.refuse);
    yield* this.turnThrough('binInside', [-9, 9, 0], 0.1, 2);
  }

  private *shakeHead() {
    this.playEffect(AudioName.refuse);
    for (const angle of [-10, 10, -10, 10, 0]) {
      // Not yielded, so the hair behind turns together with the head; only the head's turn is
      // waited for. The last angle is 0 and leaves both straight.
      this.turnTo('behindHead', angle, 0.14);
      yield this.turnTo('head', angle, 0.14);
    }
  }

  /**
   * One set has to be complete. With `[[1, 3]]` and only 1 finished the answer is no. Rows without
   * a condition get one empty set, of which `every` is true, so they are always allowed; an empty
   * outer list would never be.
   */
  isCondition(condition: number[][] = [[]]): boolean {
    return condition.some((set) => set.every((index) => this.finishIndexArr.includes(index)));
  }

  addNumAndcheckProgress() {
    this.addProgressNumNode(++this.num);
  }

  /** Drops are counted here, not rows. */
  override countAction() {}

  /** What has turned out well glitters, and with the dress her panic is over. */
  override actionSpoken({ to, warns }: Article, seconds: number) {
    this.makeRoom(seconds);
    // A good thing only cheers her up once the curtains are done; until then she keeps her
    // frightened face. A bad one hurts at any time.
    if (warns || this.isDone('Curtains')) this.look(warns ? 'ouch' : 'glad');
    // His parents will not overlook it: nobody has to go on in vain.
    if (warns) return this.show('again');
    this.calm('glitter');
    // The zone was hidden when the thing was taken, but its place can still be read.
    const { x, y } = this.nodeOf(to);
    this.nodeOf('glitter').setPosition(x + 110, y);
    // The previous glitter has faded to 0, so it must be made visible before it can fade again.
    this.nodeOf('glitter').opacity = 255;
    this.fadeTo('glitter', 0, 1.5);
  }

  /** She is speaking already: of his line only the bubble may be left. */
  private makeRoom(seconds: number) {
    this.cutShort(this.speaker('manSay'));
    // Without this the earlier ducking would run on and bring the parents up in the middle of the
    // new line: after a line of three seconds that is cut short after one, they would rise two
    // seconds too early.
    this.ducking?.stop();
    this.ducking = this.playStory(this.duck(seconds));
  }

  /** Whenever she speaks up, the parents at the window feel caught. */
  private *duck(seconds: number) {
    this.calm('peepers');
    // Waits for the way down and for the whole line: with a line of 2 seconds they come up after
    // 2.2.
    yield this.moveTo('peepers', 0, -220, 0.2) + seconds;
    this.moveTo('peepers', 0, 0, 0.6);
  }

  /**
   * Both heads get the mood although only one is in use, so that the face is right when the tape
   * replaces the first by the second.
   */
  private look(mood: string) {
    this.loop(['head_1', 'head_2'], mood);
  }

  // ---------------------------------------------------------------- beauty

  shampooEnd = (drag: Drag) => this.articleToConnector(drag, 'Shampoo') && this.actionFinish('Shampoo');
  /**
   * The curtains are taken at the drop, but finishing them is left to `dressUp`, which waits for
   * other work. Like the other one-line handlers this relies on `&&`: after a refusal nothing more
   * happens.
   */
  curtainsEnd = (drag: Drag) => this.articleToConnector(drag, 'Curtains') && this.play(this.dressUp());
  wigEnd = (drag: Drag) => this.articleToConnector(drag, 'Wig') && this.actionFinish('Wig');
  ropeEnd = (drag: Drag) => this.articleToConnector(drag, 'Rope') && this.works.push(this.play(this.laceUp()));
  needleEnd = (drag: Drag) => this.articleToConnector(drag, 'Needle') && this.works.push(this.play(this.sew()));
  tapeEnd = (drag: Drag) => this.articleToConnector(drag, 'Tape') && this.works.push(this.play(this.liftFace()));

  /** It only ever does her armpits, but her legs are where one sees hair. */
  moltEnd(drag: Drag) {
    // Asked first, because taking the molt hides it.
    const isForLegs = this.droppedOn(drag, 'girlConnector_6');
    if (!this.articleToConnector(drag, 'Molt')) return;
    // Has to come before `actionFinish`, which uses the row's sound. It is reached only when the
    // molt was accepted, so a refusal leaves the row as it was.
    if (isForLegs) this.actionConfig.Molt.soundName = 'level4107.addedLegs';
    this.actionFinish('Molt');
  }

  /**
   * Finished jobs stay in the list; only `done` tells them apart.
   */
  private get isAtWork() {
    return this.works.some(({ done }) => !done);
  }

  *dressUp() {
    // Looks again every tenth of a second. The dress would otherwise appear while the rope is
    // still being pulled around the old clothes.
    while (this.isAtWork) yield 0.1;
    this.actionFinish('Curtains');
  }

  *laceUp() {
    this.show('ropeSpine');
    this.playSoundAsync('~doorCreak');
    // Not yielded, so her body narrows to 65 % during the same second in which the rope tightens.
    this.glide('body_1', 1, { scaleX: 0.65 });
    yield this.animate('ropeSpine', 'animation', 1);
    this.hide('ropeSpine');
    this.actionFinish('Rope');
  }

  *sew() {
    // `articleToConnector` has hidden the needle as a used thing. It is needed once more, now as
    // the tool at work.
    this.show('needle');
    this.pin('needle');
    this.nodeOf('needle').setPosition(-215, -170);
    yield* this.stitch();
    // A second row of stitches, 100 lower.
    yield this.moveTo('needle', -220, -270, 0.1);
    yield* this.stitch();
    this.actionFinish('Needle');
    this.hide('needle');
  }

  private *stitch() {
    yield* this.turnThrough('needle', [-15, 15], 0.2, 3);
  }

  *liftFace() {
    this.playSoundAsync('~tape');
    // The pulling tape is shown for one second, and only then does the new face come.
    yield* this.showFor('girlSpine.root1', 1);
    this.actionFinish('Tape');
  }

  // ---------------------------------------------------------------- tidying up

  litter_0End = (drag: Drag) => this.litterEndAll(drag, 0);
  litter_1End = (drag: Drag) => this.litterEndAll(drag, 1);
  litter_2End = (drag: Drag) => this.litterEndAll(drag, 2);
  litter_3End = (drag: Drag) => this.litterEndAll(drag, 3);

  /**
   * Litter does not go through `articleToConnector`: that would hide the bin's zone and enter
   * index 8 with the first piece, and the other three could not be thrown away.
   */
  litterEndAll(drag: Drag, piece: number) {
    if (!this.droppedOn(drag, 'trashcanConnector')) return this.refuse(drag);
    this.swap([`litter_${piece}`, `stain_${piece}`], `binned_${piece}`);
    // Only the fourth piece completes the row and makes her speak; the first three get a short
    // sound.
    if (++this.litterNum === 4) {
      this.finishIndexArr.push(this.actionConfig.Litter.index);
      this.actionFinish('Litter');
    } else this.playSoundAsync('~right');
    // Each piece is a step of its own: seven things, four pieces and the gift make 12.
    this.addNumAndcheckProgress();
  }

  // ---------------------------------------------------------------- bad ideas

  quantaoEnd(drag: Drag) {
    // Nothing may follow a refusal, or the warning would be added for gloves she never wore.
    if (!this.articleToConnector(drag, 'Quantao')) return;
    this.playSoundAsync('~punch');
    this.addStepTip('level4107.err1');
    this.actionFinish('Quantao');
  }

  cheeseEnd(drag: Drag) {
    if (!this.articleToConnector(drag, 'Cheese')) return;
    this.addStepTip('level4107.err2');
    this.actionFinish('Cheese');
  }

  // ---------------------------------------------------------------- the door

  giftboxEnd(drag: Drag) {
    // A mere tap has to be caught first, as it would otherwise be treated as a drop in the wrong
    // place.
    if (isSlip(drag) && !this.isDecided) this.makeRoom(this.speak('girlSay', 'level4107.addedForThem'));
    else if (this.articleToConnector(drag, 'Giftbox')) this.play(this.meetTheParents());
  }

  /**
   * Both halves are needed. Gloves instead of tape also give nine entries, but 7 is missing;
   * cheese on top of everything leaves none missing, but makes ten.
   */
  isWin(): boolean {
    return this.finishIndexArr.length === this.winIndexArr.length && this.isCondition([this.winIndexArr]);
  }

  *meetTheParents() {
    // The gift's own index is already in the list here, so the result can be fixed before any
    // waiting.
    this.decide(this.isWin());
    if (this.isAtWork) {
      // She takes the gift in hand at once, so that the player sees it accepted while the needle
      // or the rope is still busy.
      this.swap('armsOnHips', '#lihe');
      // Her current line is waited for as well, or the one about the gift would cut it off.
      while (this.isAtWork || this.isTalking) yield 0.1;
    }
    this.actionFinish('Giftbox');
    this.moveBy('binInside', -400, 0, 0.6);
    if (this.isWin()) this.show(['radiance', 'sparkles']);
    // The door stays shut until she has said her line.
    yield this.getDuration('level4107.sound9');

    this.hush('girlSay');
    this.open({ hide: ['doorOff', 'manSpine', 'renAll'], show: 'doorOn' });
    if (this.isWin()) {
      this.show(['manWinAll', 'manWin', 'renWin']);
      // The return keeps the lost ending below from being played too.
      return this.gameVictory(this.speak('manWinAll', 'level4107.sound13'));
    }
    // Back to the frightened face, which is what `animation` stands for in both heads.
    this.look('animation');
    this.show(['failNode', 'flowerFail']);
    this.glide('flowerFail', 0.5, { y: -272 });
    this.gameFail(this.speak('renSay', 'level4107.sound14'));
  }
}
