import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { Mask, type Playing } from 'engine';

interface Chore extends ActionEntry {
  /** The figures that move their lips to the line. */
  faces: readonly string[];
  /** The face that is sure it will be easy, and the one that follows it. */
  sobers?: readonly [string, string];
  soundEndFunc?: () => void;
}

const hers = {
  to: 'girlConnector',
  faces: ['girlSureFace', 'girlTiredFace', 'girlHead_2Face'],
  sobers: ['girlSure', 'girlTired'],
} as const;
const his = { to: 'manConnector', faces: ['manTiredFace', 'r6-1-1Face'], sobers: ['manSure', 'manTired'] } as const;
const freeHands = ['manArm_1_1_1', 'manArm_1_1_2', 'manArm_2_1_1', 'manArm_2_1_2'];
const inHand = { Broom: ['manBroom_1', 'manBroom_2'], Basin: ['manBasin_1'], Bowl: ['bowlManNode'], Bill: ['manArm_1_2', 'manArm_2_2'] };

/** Each is sure that the other has it easy. Only who has been through all of it knows better. */
@level('LevelRaver40_4089')
export class LevelRaver40_4089 extends LevelActionTable {
  override traps = ['manAll'];
  // biome-ignore format: a table
  override actionConfig: Record<string, Chore> = {
    Computer: { ...hers, item: 'computer', soundName: 'level4089.sound1', showNodeArr: ['#r4-14'], tipIndex: 1 },
    Lipstick: { ...hers, item: 'lipstick', soundName: 'level4089.sound2', hideNodeArr: ['girlHead_1'], showNodeArr: ['girlHead_2'], tipIndex: 2 },
    Clothe: {
      ...hers, item: 'clothe', soundName: 'level4089.sound3', tipIndex: 3,
      hideNodeArr: ['girlClotheBody_1', 'girlClotheArm_1_1', 'girlClotheArm_2_1'],
      showNodeArr: ['girlClotheBody_2', 'girlClotheArm_1_2', 'girlClotheArm_2_2'],
    },
    Clock: { ...hers, item: 'clock', soundName: 'level4089.sound4', showNodeArr: ['#r4-4', '#r4-10'], tipIndex: 4 },
    File: { ...hers, soundName: 'level4089.sound5', showNodeArr: ['fileGirlNode'], tipIndex: 5 },
    BOSS: { faces: ['BoosAll'], soundName: 'level4089.sound6', soundEndFunc: () => this.BossSoundEnd() },
    Broom: { ...his, soundName: 'level4089.sound7', showNodeArr: ['doorRightTouch', 'knocking'], tipIndex: 6 },
    Child: { ...his, item: 'childMove', soundName: 'level4089.sound8', showNodeArr: ['childManAll_1', 'childManAll_2', '#r6-10', '#r6-17'], tipIndex: 7 },
    Basin: { ...his, soundName: 'level4089.sound9', tipIndex: 8 },
    Bowl: { ...his, soundName: 'level4089.sound10', tipIndex: 9 },
    Bill: { ...his, item: 'fileMan', soundName: 'level4089.sound11', hideNodeArr: ['manHead'], showNodeArr: ['#r6-1-1', '#r6-13'], tipIndex: 10 },
    MUM: { faces: ['mumAll'], soundName: 'level4089.sound12', soundEndFunc: () => this.MumSoundEnd() },
  };
  override actionMax = 12;
  override goesOn = true;
  openDoorNum = 0;
  private isDared = false;
  private lips?: { faces: readonly string[]; moving: Playing };

  override startGame() {
    this.orderDrawing('sceneNode2');
    this.bindActions();
    this.onSlide('cabinetNode', MovingDir.RIGHT, () => this.open({ hide: 'cabinetNode', show: ['cabinetOpen', 'fileGirl'] }));
    this.onSlide('fileManTouch', MovingDir.ALL, () => this.play(this.pullBill()));
    this.onceClick('doorLeftTouch', () => this.play(this.openDoor(['doorLeftTouch'], 'BoosAll', 103.5, 'BOSS')));
    this.onceClick('doorRightTouch', () => this.play(this.openDoor(['doorRightNode', 'knocking'], 'mumAll', -103, 'MUM')));
    const quarrel = this.play(this.quarrel());
    // Whoever swaps them, or what they hold, hears what is to go from hand to hand: at once, if they are still quarrelling.
    for (const touched of ['wifeTouch', 'manStartAll', 'childStartAll_1'])
      this.onTapOrPull(touched, () => {
        if (this.isShown('childStartMove')) this.say('crossWife', 'level4089.sound13');
        if (this.isDared) return;
        quarrel.stop();
        this.play(this.dare());
      });
    this.waitsFor(() => this.isShown('childStartMove'), 'childStartAll_1');
  }

  // ---------------------------------------------------------------- who speaks

  private say(face: string, line: string): number {
    return this.moveLips([face], this.subtitle(line));
  }

  /** Whoever spoke before falls silent. */
  private moveLips(faces: readonly string[], seconds: number): number {
    const set = (all: readonly string[], animation: string) => {
      this.loop(all, animation);
    };
    function* speaking() {
      yield seconds;
      set(faces, 'idle');
    }
    this.lips?.moving.stop();
    set(this.lips?.faces ?? [], 'idle');
    set(faces, 'talk');
    this.lips = { faces, moving: this.play(speaking()) };
    return seconds;
  }

  override actionSpoken({ faces, sobers, soundEndFunc }: Chore, seconds: number) {
    if (sobers) this.swap(...sobers);
    this.moveLips(faces, seconds);
    if (soundEndFunc) this.after(seconds, soundEndFunc);
  }

  // ---------------------------------------------------------------- the quarrel

  *quarrel() {
    yield this.say('crossWife', 'level4089.sound15');
    yield this.say('lazyHusband', 'level4089.sound14');
    yield* this.dare();
  }

  *dare() {
    this.isDared = true;
    yield this.say('crossWife', 'level4089.sound13');
    this.show('childStartMove');
  }

  childStartMoveStart = () => this.liftOff('childStartMove', 'childStartAll_1');

  childStartMoveEnd(drag: Drag) {
    if (this.droppedOn(drag, 'manStartAll')) this.play(this.swapLives());
    else this.putBack('childStartMove', 'childStartAll_1');
  }

  *swapLives() {
    this.playSoundAsync('~right');
    this.swap('childStartMove', 'childStartAll_2');
    GameData.pushStepTips(0);
    yield this.say('lazyHusband', 'level4089.sound16');
    yield* this.changeScene(() => this.swap('sceneNode1', 'sceneNode2'));
  }

  // ---------------------------------------------------------------- her day at the office

  clockGiven = () => this.playSoundAsync('~alarm', false, 0.5, 1);

  fileGirlEnd(drag: Drag) {
    if (this.takes(drag, 'girlConnector', 'File')) this.play(this.paperwork());
  }

  /** The thing is taken; what comes of it is still to be played. */
  private takes(drag: Drag, zone: string, action: string): boolean {
    if (!this.droppedOn(drag, zone)) return false;
    this.hide(drag.currentTarget);
    this.actionBegin(action);
    return true;
  }

  *paperwork() {
    this.show('fileTweenNode');
    this.playSoundAsync('~paper', true, 1, 2.5);
    yield 1;
    this.swap('girlArm_1', ['girlArm_2', 'girlTear_1', 'girlTear_2']);
    yield 1.5;
    this.hide('fileTweenNode');
    this.actionFinish('File');
  }

  // ---------------------------------------------------------------- his day at home

  broomEnd(drag: Drag) {
    if (this.takes(drag, 'manConnector', 'Broom')) this.play(this.manTween('Broom', '~scrub', [], ['#r6-9', '#r6-16']));
  }

  basinEnd(drag: Drag) {
    if (this.takes(drag, 'manConnector', 'Basin'))
      this.play(this.manTween('Basin', '~bubbles', ['manBasin_1', 'manNode1'], ['manNode2', 'pinkWashing']));
  }

  bowlStart = () => this.sinkBowl(false);

  bowlEnd(drag: Drag) {
    if (this.takes(drag, 'manConnector', 'Bowl')) this.play(this.manTween('Bowl', '~porcelain', ['bowlManNode'], ['#r6-5', '#r6-18']));
    else this.sinkBowl(true);
  }

  private sinkBowl(isInSink: boolean) {
    const water = this.nodeOf('bowl').getComponent(Mask);
    if (water) water.enabled = isInSink;
  }

  /** He goes next door, one hears how it goes, and he comes back the worse for it. */
  *manTween(chore: keyof typeof inHand, noise: string, gone: string[], come: string[]) {
    const husband = this.drag('manAll');
    this.manState(chore);
    this.hide(['fileManTouch', 'manConnector']);
    husband.isDrag = false;
    yield this.moveTo('manAll', 800, husband.initPos.y, 0.5);
    this.playSoundAsync(noise, false, 1, 1);
    this.swap(gone, come);
    yield this.glide('manAll', 0.5, { x: 189 });
    this.actionFinish(chore);
    husband.isDrag = true;
    this.show(['fileManTouch', 'manConnector']);
  }

  manState(chore: keyof typeof inHand) {
    this.swap(Object.values(inHand).flat(), [...freeHands, ...inHand[chore]]);
    if (chore === 'Bill') this.hide(freeHands);
  }

  *pullBill() {
    this.swap(['fileManNode_1', 'fileManNode_2'], 'fileMan');
    this.playSoundAsync('~page');
    yield this.moveTo('fileMan', 195, 122, 0.2);
    yield this.moveTo('fileMan', 178, -230, 0.2);
    this.unpin('fileMan', { x: 178, y: -230 });
  }

  fileManGiven = () => this.manState('Bill');

  // ---------------------------------------------------------------- visitors

  *openDoor(door: string[], visitor: string, x: number, action: string) {
    if (this.isDecided) return;
    this.swap(door, visitor);
    if (++this.openDoorNum === 2) GameData.pushStepTips(11);
    this.actionBegin(action);
    yield this.glide(visitor, 0.2, { x });
    this.actionFinish(action);
  }

  BossSoundEnd() {
    this.fadeTo('BoosAll', 0, 0.5);
    this.show('moreWork');
  }

  MumSoundEnd() {
    this.fadeTo('mumAll', 0, 0.5);
    this.show('moreWashing');
  }

  // ---------------------------------------------------------------- back again

  /** Both have had enough. */
  override allActionsDone() {
    if (!this.isDecided) this.show('swapBack');
  }

  girlAllEnd = (drag: Drag) => this.endManOrGirlEnd(drag, 'manConnector');
  manAllEnd = (drag: Drag) => this.endManOrGirlEnd(drag, 'girlConnector');

  endManOrGirlEnd(drag: Drag, other: string) {
    if (this.droppedOn(drag, other) && this.isShown('manConnector')) this.play(this.tradePlaces());
  }

  *tradePlaces() {
    GameData.pushStepTips(12);
    // What was begun counts, even if she is still leafing through it.
    const knowBetter = Object.keys(this.actionConfig).every((action) => this.isDone(action));
    this.decide(knowBetter);
    this.hide(['manConnector', 'girlConnector', 'swapBack']);
    const [wife, husband] = ['girlAll', 'manAll'].map((spouse) => this.drag(spouse).initPos);
    this.pin('girlAll');
    this.pin('manAll');
    this.moveTo('manAll', wife.x, husband.y, 0.2);
    this.moveTo('girlAll', husband.x, wife.y, 0.2);
    yield 0.5;
    yield* this.changeScene(() => this.swap('sceneNode2', ['sceneNode3', knowBetter ? 'gameTureNode' : 'gameFailNode']));
    yield* knowBetter ? this.showGameTureNode() : this.showGameFailNode();
  }

  *showGameTureNode() {
    this.open({ show: 'openDoorEnd' });
    yield this.fadeTo('manEndAll_2', 255, 0.2);
    this.show('love');
    yield this.say('manEndAll_2', 'level4089.sound18');
    this.gameVictory(this.say('gratefulWife', 'level4089.sound17') + 1);
  }

  *showGameFailNode() {
    yield this.say('leavingWife', 'level4089.sound19');
    this.gameFail(1);
  }
}
