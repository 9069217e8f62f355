import { type Drag, LevelQueue, level } from 'Script/Game/Level';
import { type Story, tween } from 'engine';
import { type Piece, pieces, placeOf, SlidingLock } from './slidingLock';
import { doorCount, shrinking } from './stairs';

interface Door {
  soundName?: string;
  /** What he does with the lock, and for how many seconds besides his line. */
  open?: () => number;
  /** The door before it has gone. */
  arrives?: () => void;
  /** How she takes it, at her window. */
  she?: 'idle' | 'laughing' | 'cross' | 'aghast';
}

const poses = Array.from({ length: doorCount + 1 }, (_, i) => `man${i}`);

/** She has had a door put in for every time he annoyed her. */
@level('LevelRaver21_2117')
export class LevelRaver21_2117 extends LevelQueue {
  override traps = ['drill'];
  answerConfig: Door[] = [
    { open: () => this.beep('~unlock') },
    { soundName: 'level2117.sound4', she: 'cross' },
    { soundName: 'level2117.sound5', open: () => this.beep('~typing'), arrives: () => this.initOpen3Event(), she: 'cross' },
    { soundName: 'level2117.sound6', she: 'aghast' },
    { soundName: 'level2117.sound7', open: () => 1, arrives: () => this.initOpen5Event() },
    { soundName: 'level2117.sound8', open: () => this.beep('~scan'), she: 'aghast' },
    { open: () => this.beep('~notice') },
    { open: () => this.open8(), arrives: () => this.initOpen8Event(), she: 'aghast' },
    { open: () => this.open9(), arrives: () => this.initOpen9Event(), she: 'laughing' },
    { soundName: 'level2117.sound9', open: () => this.open10(), she: 'laughing' },
  ];
  subjects = this.answerConfig.map((door) => ({ solved: () => this.doOpen(door) }));
  connector = 'manConnector';
  override subtitleSpeakers = [
    { figures: ['head0Face'], lines: ['level2117.sound2', 'level2117.addedThinLips'] },
    { figures: ['head2Face', 'head3Face', 'head4Face', 'head5Face'], lines: [4, 5, 6, 7].map((i) => `level2117.sound${i}`) },
    { figures: ['sulking', 'forgiving'], lines: ['level2117.sound3', 'level2117.sound19'] },
  ];
  lock = new SlidingLock();
  private isDrilling = false;

  override startGame() {
    this.orderDrawing();
    this.nodeOf('ghost').zIndex = this.drag('answer7').zIndex;
    this.play(this.initDrama());
    for (const waved of ['herFace', 'twinkle']) this.toAndFro(waved, { angle: -20 }, { angle: 0 }, 0.3);
    this.toAndFro('#a2', { angle: 16 }, { angle: 0 }, 0.3);
    this.buzzAbout();
    this.onClick('walletClickNode', () => this.notYet('wallet'));
    this.onClick('answer8ClickNode', () => this.notYet('lensBox'));
    this.play(this.queue());
  }

  /** She doesn't talk over somebody who has got on with it. */
  *initDrama() {
    yield this.subtitle('level2117.sound2');
    if (this.subjectNum === 1 && !this.isDrilling) this.subtitle('level2117.sound3');
  }

  // ---------------------------------------------------------------- what is brought to him

  override dragEndEvent(drag: Drag) {
    const isGiven = this.droppedOn(drag, this.connector);
    if (drag.currentTarget.name === 'drill') {
      if (isGiven && !this.isDecided) this.play(this.failAnimation());
      return;
    }
    super.dragEndEvent(drag);
    if (isGiven && this.isTurnOf(this.subjectNum)) this.notYet('man0');
  }

  /** Each lock has a noise of its own. */
  override praise() {}

  answer7Start() {
    this.nodeOf('answer7').opacity = 0;
    this.nodeOf('ghost').opacity = 255;
  }

  answer7End() {
    const ghost = this.nodeOf('ghost');
    if (this.checkInRect(ghost.toWorld({ x: 0, y: 0 }), this.connector) && this.solve(7)) this.hide('answer7');
    this.nodeOf('answer7').opacity = 255;
    ghost.opacity = 0;
  }

  answer9Start = () => this.calm('answer9');

  answer9End(drag: Drag) {
    if (this.droppedOn(drag, this.connector) && this.solve(9)) this.hide('answer9');
    else this.buzzAbout();
  }

  /** The bee is quick, and its hive means the same. */
  hiveEnd(drag: Drag) {
    if (this.droppedOn(drag, this.connector) && this.solve(9)) this.hide('answer9');
  }

  private buzzAbout() {
    const round = tween().to(0.6, { x: -157, y: 287 }).to(0.6, { x: -242, y: 151 }).to(1, { x: -350, y: 215 }).by(1, { x: 150, y: 33 });
    this.forever('answer9', round);
  }

  // ---------------------------------------------------------------- a door opens

  *doOpen({ soundName, open, she = 'idle' }: Door): Story {
    const number = this.subjectNum;
    this.swap('man0', `man${number}`);
    this.loop('sulking', she);
    yield (open?.() ?? 0) + this.playSaySound(soundName);

    if (this.isDrilling) return;
    this.play(this.openDoorAnimation(number));
    this.swap(`man${number}`, number < doorCount ? 'man0' : 'manRun');
  }

  *openDoorAnimation(number: number) {
    const [left, right, lock] = this.nodeOf(`door${number}`).children;
    this.playSoundAsync('~doorOpen', false, 2);
    this.moveBy(lock, 0, 70, 0.3);
    yield this.fadeTo(lock, 0, 0.3);
    this.show(`trophy${number}`);
    this.moveBy(left, -145, 40, 0.5);
    this.moveBy(right, 169, -42, 0.5);
    for (const gone of [left, right, `step${number}`]) this.fadeTo(gone, 0, 0.5);
    // He stays as large as he is: the hill comes a step nearer.
    yield this.scaleTo('stair', shrinking ** -number, 0.7);
    this.hide([`door${number}`, `step${number}`]);
    // A quick hand may have opened the next one by now.
    if (this.isTurnOf(number + 1)) this.answerConfig[number]?.arrives?.();
  }

  private beep(sound: string, seconds = 1) {
    this.playSoundAsync(sound);
    return seconds;
  }

  // ---------------------------------------------------------------- the third door: her birthday

  initOpen3Event() {
    this.show('#n1-1');
    this.onceClick('walletClickNode', () => this.play(this.lookItUp()));
  }

  *lookItUp() {
    const { x, y } = this.nodeOf('#o3-2(2)');
    this.swap(['walletClickNode', 'wallet'], ['#o3', '#o3-1', '#o3-2(2)']);
    yield 0.3;
    yield this.moveTo('#o3-1', x, y, 0.6);
    const seconds = this.fadeTo('#o3-2(2)', 255, 0.6);
    this.show('bigPhotoClickNode');
    this.onceClick('bigPhotoClickNode', () => {
      this.hide(['bigPhotoClickNode', '#o3-1', '#o3-2(2)', '#n1-1', '#o3']);
      this.solve(3);
    });
    yield seconds;
    this.fadeTo('#o3-1', 0, 0.6);
    this.pulse('#o3-2(2)', 1.05);
  }

  // ---------------------------------------------------------------- the fifth: three tiles

  initOpen5Event() {
    this.show('klotski');
    for (const piece of pieces)
      this.onTapOrPull(piece, ({ startLocation }) => {
        // The panel shakes only under a tile that is stuck.
        if (this.lock.blankIsBorder(piece)) this.swiped.add(startLocation);
        this.play(this.push(piece));
      });
    this.onClick('#an2', () => {
      if (this.lock.isKlotskiWin()) return;
      this.lock.resetPieceLocation();
      for (const piece of pieces) this.slideHome(piece, 0.1);
    });
  }

  *push(piece: Piece) {
    if (this.lock.isKlotskiWin() || !this.lock.blankIsBorder(piece)) return;
    this.playSoundAsync('~page');
    this.lock.swapLocation(piece);
    const seconds = this.slideHome(piece, 0.2);
    if (!this.lock.isKlotskiWin()) return;
    yield seconds;
    this.playSoundAsync('~right');
    yield 0.8;
    this.hide('klotski');
    this.solve(5);
  }

  /** To its cell, wherever it is on its way. */
  private slideHome(piece: Piece, seconds: number) {
    const { x, y } = placeOf(this.lock.pieceLocation[piece]);
    this.calm(piece);
    return this.moveTo(piece, x, y, seconds);
  }

  // ---------------------------------------------------------------- eyes, lips and a cushion

  initOpen8Event() {
    this.onceClick('answer8ClickNode', () => this.swap(['answer8ClickNode', '#o8-1'], 'answer8'));
  }

  open8() {
    tween(this.nodeOf('#a5'))
      .delay(0.2)
      .call(() => this.show(['#n8-1', 'eyesKept']))
      .to(0.6, { x: 108, y: 363, scale: 2, opacity: 200 })
      .call(() => this.beep('~laser'))
      .by(0.2, { scale: 0.3, opacity: -200 })
      .start();
    return 1;
  }

  initOpen9Event() {
    this.show('firstKiss');
    this.onTapOrPull('firstKiss', () => this.subtitle('level2117.addedThinLips'));
  }

  open9() {
    this.swap('firstKiss', 'lipsKept');
    tween(this.nodeOf('man9'))
      .to(0.1, { x: 205, y: 93 })
      .to(0.1, { angle: -4 })
      .call(() => this.beep('~kiss'))
      .start();
    return 1;
  }

  open10() {
    tween(this.nodeOf('man10')).to(0.3, { x: 244, y: 252 }, 'out').start();
    return this.beep('~boing', 0.5);
  }

  // ---------------------------------------------------------------- the two ends

  override allSolved() {
    if (!this.isDrilling) this.play(this.winAnimation());
  }

  *winAnimation() {
    yield 1.1;
    yield this.moveTo('manRun', 201, 403, 0.3);
    this.swap(['girl', 'manRun', '#a2'], ['manEnd', 'catAtHome']);
    yield this.subtitle('level2117.sound19');
    this.gameVictory();
  }

  *failAnimation() {
    this.decide();
    this.isDrilling = true;
    this.swap([...poses, 'drill', 'firstKiss', 'klotski', '#o3', '#o3-1', '#o3-2(2)'], ['drilling', '#a1']);
    this.loop('sulking', 'aghast');
    this.shiver('#n11', 10, 0.1);
    this.toAndFro('#a1', { opacity: 10 }, { opacity: 255 }, 0.2);
    this.playSoundAsync('~drill', true);
    this.playSoundAsync('~siren');
    yield this.subtitle('level2117.sound21');

    this.stopAudioAsync('~drill');
    this.playSoundAsync('~explosion');
    this.show('explosion');
    yield 0.35;
    this.swap('fire', 'leftBehind');
    this.calm('#n11');
    tween(this.nodeOf('#n11')).by(0.5, { x: -525, y: 1200, angle: 1200 }, 'out').start();
    yield 0.5;
    this.hide('explosion');
    this.gameFail();
  }
}
