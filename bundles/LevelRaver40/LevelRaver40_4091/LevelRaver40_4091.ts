import { type ActionEntry, type Drag, level, withActionTable } from 'Script/Game/Level';
import { LevelUseMoney1, type LevelUseMoney1Connectors } from 'Script/Game/Level/money/LevelUseMoney1';
import { paidFrom } from 'Script/Game/Level/money/paidFrom';

const boy = (line: number) => ({ sayNode: 'manGoodSay', soundName: `level4091.sound${line}` });
const man = (line: number) => ({ sayName: 'manBadSay', soundName: `level4091.sound${line}` });
/** He is there twice, grubby and washed. */
const pose = (number: number) => [`goodBody_1_${number}`, `goodBody_2_${number}`];
const arms = (kind: string) => ['1_1', '1_2', '2_1', '2_2'].map((look) => `${kind}_${look}`);
const paidHabits: Record<string, string> = { chickenConnector: 'Pet', easelConnector: 'Draw', manConnector: 'Child' };

/** A boy, and beside him the man that he will be. Whatever the one learns, the other has known for thirty years. */
@level('LevelRaver40_4091')
export class LevelRaver40_4091 extends withActionTable(LevelUseMoney1) {
  override moneyArr = ['moneyOneTouchNode'];
  override connectors = paidFrom('moneyOneTouchNode', [
    { name: 'chickenConnector', showNodes: ['henhouse_2'], hideNodes: ['henhouse_1'], ...boy(1), answerIndex: 2 },
    {
      name: 'easelConnector',
      hideNodes: ['brush', 'manGoodAll', 'manConnector'],
      showNodes: ['drawNode', '#hua'],
      ...boy(2),
      answerIndex: 3,
    },
    {
      name: 'manConnector',
      hideNodes: ['manGoodNode_2', 'draw_1', 'cook_1'],
      showNodes: ['manGoodNode_1', 'draw_2', 'cook_2'],
      ...boy(3),
      answerIndex: 4,
    },
    { name: 'carConnector', hideNodes: ['car_1'], showNodes: ['car_2'], ...boy(4) },
  ]);
  /** What each habit makes of the man. */
  override actionConfig: Record<string, ActionEntry> = {
    Pot: { ...man(5), tipIndex: 0, showNodeArr: ['girlAll'] },
    Book: { ...man(6), tipIndex: 1, hideNodeArr: ['badBody_1_1', 'badBody_2_1'], showNodeArr: ['badBody_1_2', 'badBody_2_2'] },
    Cabbage: { ...man(7), tipIndex: 5, hideNodeArr: arms('ordinary'), showNodeArr: arms('strong') },
    Leaflet: { ...man(8), tipIndex: 6, hideNodeArr: ['bg_1', 'ball'] },
    Pet: { ...man(9), showNodeArr: ['petNode'] },
    Draw: { ...man(10), showNodeArr: ['paintingNode'] },
    Child: { ...man(11), hideNodeArr: ['manBadNode_1'], showNodeArr: ['manBadNode_2'] },
  };
  override actionMax = 7;
  override totalNum = 7;
  /** The boy is praised, at the drop. */
  override praise = '';
  override leastCarry = 40;

  override startGame() {
    this.orderDrawing('sceneNode1');
    this.play(this.meet());
    this.onceClick('doorTouch', () => this.open({ hide: 'door_1', show: ['#men-1', 'chickenConnector', 'carConnector'] }));
    this.onceClick('cabinetTouch', () => {
      this.playSoundAsync('~cabinetOpen');
      this.swap('drawerFront', ['#a6-1', '#a6-2', 'leaflet']);
    });
    this.onceClick('brush', () => this.boySays('level4091.added3'));
  }

  *meet() {
    this.showMask();
    yield this.speak('manBadSay', 'level4091.sound13');
    this.hideMask();
    this.hush('manBadSay');
    this.speak('manGoodSay', 'level4091.sound12');
  }

  // ---------------------------------------------------------------- habits that cost nothing

  potEnd(drag: Drag) {
    if (this.manArticleEnd(drag, 'Pot')) this.play(this.cook());
  }

  bookEnd(drag: Drag) {
    if (this.manArticleEnd(drag, 'Book')) this.play(this.practise('Book', 1, 'level4091.sound15'));
  }

  cabbageEnd(drag: Drag) {
    if (this.manArticleEnd(drag, 'Cabbage')) return void this.play(this.practise('Cabbage', 2, 'level4091.sound16'));
    const isForHens = this.isShown('#men-1') && ['henhouse_1', 'henhouse_2'].some((hens) => this.droppedOn(drag, hens));
    if (!isForHens && !this.droppedOn(drag, 'pot')) return;
    this.boySays(isForHens ? 'level4091.added2' : 'level4091.added1');
  }

  private boySays(line: string) {
    this.hush('manBadSay');
    this.speak('manGoodSay', line);
  }

  leafletStart = () => this.liftOff('leaflet', '#a6-2');

  leafletEnd(drag: Drag) {
    if (this.manArticleEnd(drag, 'Leaflet')) this.play(this.practise('Leaflet', 3, 'level4091.sound17'));
    else this.putBack('leaflet', '#a6-2');
  }

  /** Whether he takes the thing. */
  manArticleEnd(drag: Drag, habit: string): boolean {
    if (!this.droppedOn(drag, 'manGoodAll')) return false;
    this.playSoundAsync('~right');
    this.hide(drag.currentTarget);
    this.actionBegin(habit);
    this.showMask();
    return true;
  }

  /** What was taken before may be let go while he is busy. */
  override droppedOn(drag: Drag, zone: string): boolean {
    return !this.mask?.active && !this.isDecided && super.droppedOn(drag, zone);
  }

  *practise(habit: string, state: number, line: string) {
    this.manGoodState(state);
    yield this.speak('manGoodSay', line);
    this.manGoodState();
    this.learnt(habit);
  }

  manGoodState(state = 0) {
    this.swap([1, 2, 3, 4].flatMap(pose), pose(state + 1));
  }

  *cook() {
    this.drag('pot').isDrag = false;
    this.swap(['manGoodAll', 'manConnector'], 'cookNode');
    this.nodeOf('manGoodSay').y = -20;
    this.playSoundAsync('~sizzle');
    yield this.speak('manGoodSay', 'level4091.sound14');
    this.swap('cookNode', ['pot', 'rice', 'manGoodAll', 'manConnector']);
    this.learnt('Pot');
    this.glide('girlAll', 0.2, { x: -99 });
  }

  // ---------------------------------------------------------------- habits that are paid for

  override beforeAddAndCheck(row: LevelUseMoney1Connectors) {
    this.showMask();
    if (row.name === 'carConnector') return this.decide();
    this.actionBegin(paidHabits[row.name]);
    if (row.name === 'easelConnector') this.nodeOf('manGoodSay').y = 50;
    if (row.name !== 'manConnector') return;
    this.speaker('manGoodSay').sayNode = this.nodeOf('#r1-zui');
    // The zone comes back with him from stove and easel, but one bath will do.
    this.connectors = this.connectors.filter((other) => other !== row);
  }

  override afterAddAndCheck({ name }: LevelUseMoney1Connectors) {
    if (name === 'carConnector') return void this.play(this.goWrong());
    if (name === 'easelConnector') this.swap('drawNode', ['manGoodAll', 'manConnector']);
    this.learnt(paidHabits[name]);
  }

  override gameMoneyEnd() {}

  // ---------------------------------------------------------------- thirty years later

  learnt(habit: string) {
    // The man's bubble would lie on the boy's.
    this.hush('manGoodSay');
    this.nodeOf('manGoodSay').y = 150;
    this.hideMask();
    this.playSoundAsync('~sparkle');
    this.nodeOf('ripple').opacity = 255;
    this.fadeTo('ripple', 0, 0.6);
    this.actionFinish(habit);
    if (this.isDecided) this.celebrate();
  }

  celebrate() {
    this.show('confetti');
    this.manGoodState(4);
    this.loop(['boyHead_1', 'manHead_2'], 'cheer');
  }

  override allActionsDone() {
    this.hush('manBadSay');
    this.gameVictory(this.speak('manGoodSay', 'level4091.sound19') + 0.5);
  }

  *goWrong() {
    yield* this.changeScene(() => this.initScene(2));
    yield this.speak('manBadStartSay', 'level4091.sound18');
    this.hideMask();
    this.gameFail();
  }
}
