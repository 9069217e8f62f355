/*
 * Runs a level in which one consort is dragged from a stack to eleven chores, and a civet has to
 * be put in its place as a twelfth step. The base class matches drops with the rows of connectors;
 * the overrides here add the sounds, the count, the emperor's hints and a win that waits for the
 * civet. Taps and slides uncover some of the places first, and the hat has to become a lampshade
 * before the bulb can be reached. The stack and manShow together decide which path wins: the last
 * chore if the civet is placed, otherwise the civet.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelUseMoney1, type LevelUseMoney1Connectors, level } from 'Script/Game/Level/money/LevelUseMoney1';
import type { Node } from 'engine';

/**
 * This name is the key of each row's handle as well as the node that is dragged, so both have to
 * stay the same.
 */
const stack = 'moneyOneTouchNode';
const hat = 'spKing.r-lvmao';
/** Where she can't begin yet, and what the emperor lets slip about it. */
const tooSoon = {
  lv: 'addedLampHat',
  '#m-pingfeng': 'addedScreen',
  cabinetNode: 'addedCabinet',
  '#m-cao': 'addedStraw',
  man: 'addedCivet',
};

interface Chore extends LevelUseMoney1Connectors {
  /** The noise of the work. */
  displayName?: string;
}

/** The line is the row's own too: the last one is said twice. */
function chore(name: string, answerIndex: number, line: number, showNodes: string[], hideNodes: string[], displayName?: string): Chore {
  // Spread into the row and into its handle, so that the two places cannot name different lines.
  const said = { sayNode: 'manSay', soundName: `level5095.sound${line}` };
  return { name, answerIndex, displayName, ...said, handle: { [stack]: { ...said, showNodes, hideNodes, isRight: true } } };
}

/** The emperor has one consort and work for twelve. She is keeping count. */
@level('LevelRaver50_5095')
export class LevelRaver50_5095 extends LevelUseMoney1 {
  /**
   * The answerIndex values cover 0 to 10 once each, and the first node shown is sp with that
   * number plus one: the floor has 2 and shows sp3. The civet follows on with 11 and sp12.
   */
  override moneyArr = [stack];
  override connectors = [
    chore('window', 0, 1, ['sp1'], ['grime'], '~rub'),
    chore('pot', 1, 3, ['sp2', 'dinner'], [], '~sizzle'),
    chore('apron', 4, 5, ['sp5'], ['#m-yifu']),
    chore('basin', 5, 6, ['sp6', 'suds'], ['socks'], '~grind'),
    chore('King', 6, 8, ['sp7'], ['backKnockers']),
    chore('King1', 7, 9, ['sp8'], ['grapeDish']),
    chore('floor', 2, 10, ['sp3', 'PagumaScope'], ['litter'], '~rustle'),
    chore('cabinet', 8, 12, ['sp9'], ['clutter'], '~scrub'),
    chore('urinal', 9, 14, ['sp10'], ['smell'], '~scrub'),
    chore('bulb', 10, 16, ['sp11', 'swing'], ['#m-deng', '#m-lvmaodeng']),
    chore('ceiling', 3, 17, ['sp4'], ['cobwebs'], '~cloth'),
  ];
  /** The civet has been placed. */
  manShow = false;
  /**
   * Steps done, raised in count alone; touchEnd compares it before and after a drop.
   */
  num = 0;
  override totalNum = 12; // eleven chores and the civet

  override startGame() {
    this.orderDrawing();
    this.initNode1();
  }

  initNode1() {
    this.onceClick('cabinetNode', () => this.open({ hide: ['cabinetNode'], show: ['#m-guizikai', 'cabinet'] }));
    this.onceClick('#m-pingfeng', () => {
      this.playSoundAsync('~cabinetOpen');
      this.swap('#m-pingfeng', 'urinal');
      this.moveBy('smell', -18, -110, 0.2);
    });
    // He is offered it, or whoever sleeps there: it waits for a consort.
    this.onTapOrPull('#m-yifu', () => this.speak('manSay', 'level5095.addedApron'));
    // Left is the way that counts. Other attempts end in fallsShort and bring the hint.
    this.onSlide('#m-cao', MovingDir.LEFT, () => this.play(this.uncoverCivet()));
    this.onTapOrPull('peeping', () => this.wondersAtTail());
    for (const pulled of ['#m-cao', 'peeping']) this.yieldsToTaps(pulled, '#m-cao', -20, 0);
  }

  /** Who lifts the straw or taps it is nearly there. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (area.name === '#m-cao') this.wondersAtTail();
  }

  private wondersAtTail() {
    this.speak('manSay', 'level5095.addedStraw');
  }

  // ---------------------------------------------------------------- chores

  override touchEnd(drag: Drag, k: number, name: string) {
    // Remembered before the base class handles the drop, since a chore that succeeds raises num
    // during that call.
    const done = this.num;
    super.touchEnd(drag, k, name);
    if (this.num > done) return;
    // The first place in tooSoon that the drop hits gives the hint, so a drop elsewhere passes
    // without a word.
    const refusal = Object.entries(tooSoon).find(([place]) => this.droppedOn(drag, place));
    if (refusal) this.speak('manSay', `level5095.${refusal[1]}`);
  }

  /**
   * Counting happens here, before addAndCheck, so num already includes the chore when a win is
   * decided.
   */
  override beforeAddAndCheck({ displayName }: Chore) {
    if (displayName) this.playSoundAsync(displayName);
    this.count();
  }

  /**
   * The stack sinks by 40 with each chore. On the last one the base class may finish the level if
   * manShow is set. If not, the stack is spent without calling the base class, and manEnd gives
   * the win later.
   */
  override addAndCheck(node: Node, k: number, row: Chore, seconds: number, name: string) {
    node.height -= 40;
    const isLast = this.stacks[k].index === 0;
    if (isLast) this.hide('shadow');
    if (!isLast || this.manShow) return super.addAndCheck(node, k, row, seconds, name);
    // The win comes with the civet.
    this.stacks[k].spend();
    this.pin(stack);
  }

  private count() {
    this.addProgressNumNode(++this.num);
    // Reached by whichever comes last, chore or civet, so the bill is shown in both orders.
    if (this.num === this.totalNum) this.play(this.presentBill());
  }

  /**
   * The 0.8 lets the gleam come up before the emperor is swapped for the debtor.
   */
  *presentBill() {
    this.show(['payday', 'sparkles']);
    this.fadeTo('gleam', 255, 0.6);
    this.playSoundAsync('~jingle');
    yield 0.8;
    this.playSoundAsync('~boing');
    this.swap('spKing', 'debtor');
  }

  // ---------------------------------------------------------------- the green hat

  capStart = () => this.swap(hat, '#m-lvmao1');

  capEnd(drag: Drag) {
    // Missing the lantern puts the hat back on his head, so it can be tried again. A hit removes
    // cap and lv for good and brings out bulb, the place that the chore of that name needs.
    if (!this.droppedOn(drag, 'lv')) return this.swap('#m-lvmao1', hat);
    this.playSoundAsync('~tap');
    this.swap(['cap', 'lv'], ['#m-lvmaodeng', 'greenLight', 'bulb']);
  }

  // ---------------------------------------------------------------- the civet

  *uncoverCivet() {
    // The civet takes the place of peeping before the straw moves, so it is there to be seen as
    // the straw slides off. The fade waits for the slide to finish.
    this.playSoundAsync('~tap');
    this.swap('peeping', 'man');
    this.calm('#m-cao');
    yield this.moveBy('#m-cao', -300, 0, 0.5);
    yield this.fadeTo('#m-cao', 0, 0.3);
  }

  manStart = () => this.swap('#r-btyy', 'dangling');

  /**
   * PagumaScope is shown by the floor chore, so before that a drop fails here and the civet goes
   * back under its first name. A hit replaces sp3, the consort on the floor, with sp12.
   */
  manEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'PagumaScope')) {
      this.swap('dangling', '#r-btyy');
      this.speak('manSay', 'level5095.addedCivet');
      return;
    }
    // Set before the win is looked at, and read by addAndCheck if chores are still to come.
    this.manShow = true;
    this.playSoundAsync('~tap');
    GameData.pushStepTips(11);
    this.swap(['man', 'sp3'], 'sp12');
    this.count();
    this.speak('manSay', 'level5095.sound19');
    // Below zero means that the stack was used up before the civet came, so no chore is left to
    // bring the win. With chores left, nothing ends here and the last of them does it.
    if (this.moneyIndexArr[0] < 0) this.gameVictory(2.5);
  }
}
