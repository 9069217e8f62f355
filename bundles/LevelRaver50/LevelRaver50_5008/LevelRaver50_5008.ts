/*
 * Runs a level in which things on a raft are dragged into the flood until the load is light
 * enough. A table gives each of them its weight and tip; the drag handlers decide when one has
 * sunk and pass its name to act, which lifts the raft, brings out the new owner and leaves the
 * rest to the base class. Node names tie it to the scene: the entry book needs a node book and a
 * node bookFinder. At the meter's goal the passengers cheer, and after the last action the police
 * boat comes.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelActionTable, LevelValueMeter, level } from 'Script/Game/Level';
import { tween } from 'engine';

/**
 * Lists that are left out become empty, so such an entry hides and shows nothing of its own.
 */
const burden = (reduceNum: number, tipIndex: number, soundName: string, gone: string[] = [], come: string[] = []): ActionEntry => ({
  reduceNum,
  tipIndex,
  soundName,
  hideNodeArr: gone,
  showNodeArr: come,
});
/**
 * saidBy('clown', 'sound3') gives the figure clownHeadFace and the line level5008.sound3.
 */
const saidBy = (name: string, ...keys: string[]) => ({ figures: [`${name}HeadFace`], lines: keys.map((key) => `level5008.${key}`) });

/**
 * Stems of node names: rejoice needs an Arms, a Cheers and a HeadFace node for each.
 */
const passengers = ['athlete', 'granny', 'clown', 'student', 'uncle', 'worker'];
const gladToLose: Record<string, string> = { book: 'studentHeadFace', work: 'workerHeadFace' };
/** Below this a thing is in the water; the tall fridge gets wet sooner. */
const waterLine = (thing: string) => (thing === 'iceBox' ? -150 : -280);

/** What is carried or worn: what is seen of it in its place, and what while it is in the hand. */
const carried: Record<string, readonly [still: string[], held: string[]]> = {
  Goldchain: [['#509_o_Goldchain_1'], ['#509_o_Goldchain']],
  fitnessequipment: [
    ['#509_r_m_fitnessequipment', 'liftingArm'],
    ['#509_r_m_fitnessequipment_1', '#509_r_m_shou'],
  ],
  bag: [['#509_i_bag_1'], ['#509_i_bag']],
  wa: [[], ['#509_r_m_m']],
};

/** Six neighbours flee from the flood with only the bare necessities. */
@level('LevelRaver50_5008')
export class LevelRaver_5008 extends LevelActionTable {
  /**
   * The twelve weights add up to 170, exactly the meter's 530 - 360. Change one, and another or
   * the meter has to change with it.
   */
  override actionConfig: Record<string, ActionEntry> = {
    Goldchain: burden(10, 0, 'level5008.sound2'),
    gayFace: { slide: ['face', MovingDir.DOWN], ...burden(5, 1, 'level5008.sound3', ['face', '#509_r_m_m_Mask'], ['#509_r_m_m_face']) },
    cellphone: burden(5, 2, 'level5008.sound4', ['phoningArm'], ['idleArm']),
    fitnessequipment: burden(20, 3, 'level5008.sound5'),
    work: burden(10, 4, 'level5008.sound6'),
    bag: burden(20, 5, 'level5008.sound7'),
    iceBox: burden(20, 6, 'level5008.sound8'),
    toilet: burden(10, 7, 'level5008.sound8'),
    wa: burden(10, 8, 'level5008.sound9'),
    book: burden(5, 9, 'level5008.sound1'),
    chocolate: burden(5, 10, 'level5008.sound12', [], ['tummy']),
    balloon: { item: 'balloon', to: ['raft1', 'raft2'], ...burden(50, 11, 'level5008.sound10', [], ['#509_o']) },
  };
  override meter = new LevelValueMeter(this, { start: 530, goal: 360, label: 'weightLabel', unit: (weight) => weight.toFixed(1) });
  override praise = '';
  override subtitleSpeakers = [
    saidBy('student', 'sound1', 'added2'),
    saidBy('uncle', 'sound2', 'sound4', 'sound8'),
    saidBy('clown', 'sound3'),
    saidBy('athlete', 'sound5', 'sound12'),
    saidBy('worker', 'sound6', 'sound7', 'sound13', 'added1'),
    saidBy('granny', 'sound9', 'sound10'),
  ];

  override startGame() {
    this.orderDrawing();
    this.bindActions();
    // The zone goes together with the flap, which leaves the book free to be dragged.
    this.onSlide('bookNode', MovingDir.TOP, () => {
      this.playSoundAsync('~cloth');
      this.swap(['bookNode', '#509_t_book_'], 'book');
    });
    // The snack is a hidden child of the hidden chocolate node, so both have to be shown.
    this.onceClick('duzi', () => this.swap(['duzi', '#509_r_m_m_2'], ['chocolate', '#509_f_snack']));
    const satchel = this.nodeOf('bookNode');
    // Only a touch that failed to open the bag gets the hint: after a good swipe bookNode is
    // hidden.
    for (const letGo of ['touchend', 'touchcancel'] as const) {
      satchel.on(letGo, () => this.isShown(satchel) && this.subtitle('level5008.added2'), satchel);
    }
    this.yieldsToTaps('face', '#509_r_m_m_Mask', 0, -12);
    this.toAndFro('#509_r_m_fitnessequipment', { angle: 30 }, { angle: 0 }, 0.2);
    this.play(this.drift());
    this.subtitle('level5008.sound13');
  }

  private *drift() {
    const waves = () => this.playSoundAsync('~sea', false, 0.4);
    waves();
    this.schedule(waves, 9.5);
    yield 0.8;
    this.bob('ship', -9, 1);
    this.show('#509_t');
    // One round takes 2 + 1 + 2 = 5 seconds. The scene gives the node opacity 0, so showing it
    // beforehand makes no jump.
    const shower = tween().to(2, { opacity: 255 }).delay(1).to(2, { opacity: 0 });
    this.forever('#509_t', shower);
  }

  // ---------------------------------------------------------------- overboard

  override dragStartEvent({ currentTarget: { name } }: Drag) {
    // The first list is hidden and the second shown; dragEndEvent passes them the other way round.
    if (carried[name]) this.swap(...carried[name]);
  }

  /** Nobody has to let go: what touches the water is gone. */
  override dragMoveEvent({ currentTarget: { name, x, y } }: Drag) {
    // The test for done keeps later moves of the same drag from sinking a thing twice. A thing
    // exactly on the line still counts as dry.
    if (name === 'balloon' || this.isDone(name) || y >= waterLine(name)) return;
    this.hide(name);
    // Only x is taken over; the height stays as the scene set it, so the splash is at the surface
    // however deep the thing is.
    this.nodeOf('splash').x = x;
    this.show('splash');
    this.after(0.5, () => this.hide('splash'));
    this.act(name);
  }

  override dragEndEvent(drag: Drag) {
    const { name } = drag.currentTarget;
    // A sunken thing gets no swap back, and that matters: the athlete's arm stays down and the
    // granny stays out of her frog suit.
    if (name === 'balloon' || this.isDone(name)) return;
    // The flood is seen beside the raft as well, but things only sink in front of it.
    if (this.droppedOn(drag, 'shallows')) this.subtitle('level5008.added1');
    if (!carried[name]) return;
    const [still, held] = carried[name];
    this.swap(held, still);
  }

  /** The raft comes up a little, and somebody below is pleased. */
  override act(name: string) {
    this.playSoundAsync('~splash');
    this.moveBy('draught', 0, 3.5, 0.4);
    // There is no balloonFinder, because the balloon is tied to the raft and not lost.
    if (name !== 'balloon') this.swap('onlookers', `${name}Finder`);
    if (gladToLose[name]) this.loop(gladToLose[name], 'cheer');
    super.act(name);
    if (this.meter.isReached) this.rejoice();
  }

  private rejoice() {
    this.fadeTo('sunshine', 255, 1);
    // The parent is hidden, since the endless fading goes on with the opacity of the rain inside
    // it.
    this.hide('weather');
    for (const name of passengers) {
      this.swap(`${name}Arms`, `${name}Cheers`);
      this.loop(`${name}HeadFace`, 'cheer');
    }
  }

  override allActionsDone() {
    this.play(this.gameWin());
  }

  private *gameWin() {
    this.show('rescue');
    // The boat must be shown before it moves, and the yield holds the officer's words back until
    // it has arrived.
    yield this.moveBy('police', -400, 0, 1);
    this.speak('police', 'level5008.sound15');
    this.gameVictory(1.5);
  }
}
