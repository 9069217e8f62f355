import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';

/** The woman and the man hold a heart and a spade each; whichever card changes hands, two pairs come out. */
const cards: Record<string, { still: string; to: string; pairs: string[] }> = {
  poker2_1: { still: 'pokerGirl1_1', to: 'manPokerConnector', pairs: ['pokerGirl2_2', 'pokerMan2_1'] },
  poker2_2: { still: 'pokerGirl1_2', to: 'manPokerConnector', pairs: ['pokerGirl2_1', 'pokerMan2_2'] },
  poker3_1: { still: 'pokerMan1_1', to: 'girlPokerConnector2', pairs: ['pokerGirl2_1', 'pokerMan2_2'] },
  poker3_2: { still: 'pokerMan1_2', to: 'girlPokerConnector2', pairs: ['pokerGirl2_2', 'pokerMan2_1'] },
};
const allCards = Object.keys(cards);

/** After the show everybody wants a photo. The photographer counts ten things that are wrong with it. */
@level('LevelRaver40_4071')
export class LevelRaver40_4071 extends LevelActionTable {
  override actionConfig: Record<string, ActionEntry> = {
    glasses: { soundName: 'level4071.sound1', showNodeArr: ['#yj'], hideNodeArr: ['#yj2'], tipIndex: 0, value: 10 },
    drink: {
      soundName: 'level4071.sound2',
      showNodeArr: ['pokerNode', 'pokerMan1', ...allCards],
      hideNodeArr: ['drinkMilk', 'pokerMan0'],
      tipIndex: 1,
      value: 10,
    },
    expression: { soundName: 'level4071.sound3', hideNodeArr: ['#2bq'], tipIndex: 2, value: 10 },
    necktie: { soundName: 'level4071.sound4', showNodeArr: ['tieMan'], tipIndex: 3, value: 10 },
    gaze: { soundName: 'level4071.sound5', hideNodeArr: ['#3ys'], tipIndex: 4, value: 10 },
    poker: {
      showNodeArr: ['pokerMan2', 'pokerGirl2'],
      hideNodeArr: [...allCards, 'pokerGirl1', 'pokerMan1'],
      tipIndex: 9,
      value: 10,
    },
    hair: { soundName: 'level4071.sound7', showNodeArr: ['#3tf', '#3tf2'], hideNodeArr: ['#3tf3'], tipIndex: 5, value: 10 },
    text: { soundName: 'level4071.sound8', showNodeArr: ['#zit3'], hideNodeArr: ['#zit2'], tipIndex: 6, value: 10 },
    scarf: { soundName: 'level4071.sound9', hideNodeArr: ['#2han'], tipIndex: 7, value: 10 },
    paper: { soundName: 'level4071.sound10', showNodeArr: ['#hbu3'], tipIndex: 8, value: 10 },
  };
  override satisfiedMax = 100;
  paperNum = 0;

  override startGame() {
    this.orderDrawing();
    this.shiver('trembling', 2, 0.06);
    this.onceClick('manHeadTouch1', () => this.actionFinish('glasses'));
    this.onceClick('manHeadTouch2', () => this.relax());
    this.onceClick('titleTouch', () => this.actionFinish('text'));
    this.onceClick('girlEmoteTouch', () => this.actionFinish('gaze'));
    this.onDoubleClick('girlHeadTouch', () => this.comb());
    this.onSlide('tableclothTouch', MovingDir.ALL, () => this.liftCloth());
    this.yieldsToTaps('girlHeadTouch', '#3tf3', 0, 14);
    this.onTapOrPull('hat', () => {
      this.hide('hat');
      this.subtitle('level4071.addedHat');
    });
  }

  relax() {
    this.calm('trembling');
    this.actionFinish('expression');
  }

  comb() {
    this.hide('girlHeadTouch');
    this.actionFinish('hair');
  }

  // ---------------------------------------------------------------- cards and milk

  poker1End(drag: Drag) {
    if (this.droppedOn(drag, 'girlPokerConnector1')) this.tradePlaces();
    else if (this.droppedOn(drag, 'manPokerConnector')) this.subtitle('level4071.addedLadiesFirst');
  }

  drinkMilkEnd(drag: Drag) {
    if (this.droppedOn(drag, 'tableTopConnector')) this.tradePlaces();
    else if (!isSlip(drag)) this.subtitle('level4071.addedNoDrinks');
  }

  private tradePlaces() {
    this.hide('poker1');
    this.actionFinish('drink');
  }

  poker2_1Start = () => this.pickCard('poker2_1');
  poker2_2Start = () => this.pickCard('poker2_2');
  poker3_1Start = () => this.pickCard('poker3_1');
  poker3_2Start = () => this.pickCard('poker3_2');
  poker2_1End = (drag: Drag) => this.exchange(drag, 'poker2_1');
  poker2_2End = (drag: Drag) => this.exchange(drag, 'poker2_2');
  poker3_1End = (drag: Drag) => this.exchange(drag, 'poker3_1');
  poker3_2End = (drag: Drag) => this.exchange(drag, 'poker3_2');

  private pickCard(card: string) {
    this.liftOff(card, cards[card].still);
  }

  private exchange(drag: Drag, card: string) {
    const { still, to, pairs } = cards[card];
    if (!this.droppedOn(drag, to)) {
      this.subtitle('level4071.addedCards');
      return this.putBack(card, still);
    }
    this.show(pairs);
    this.actionFinish('poker');
  }

  /** Two cards each look right at a glance: they are mentioned once nothing else is left. */
  override actionSpoken(_entry: ActionEntry, seconds: number) {
    if (this.isDone('poker') || this.satisfiedNum < this.satisfiedMax - 20) return;
    this.after(seconds + 0.5, () => this.isDecided || this.subtitle('level4071.addedCards'));
  }

  // ---------------------------------------------------------------- what the magician should wear

  tieStart = () => this.liftOff('tie', 'tieGirl');

  tieEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'manTieConnector')) return this.putBack('tie', 'tieGirl');
    this.hide('tie');
    this.actionFinish('necktie');
  }

  scarfStart = () => this.liftOff('scarf', '#1lj');

  scarfEnd(drag: Drag) {
    if (this.droppedOn(drag, 'manHeadConnector')) this.play(this.wipeForehead());
    else this.putBack('scarf', '#1lj');
  }

  *wipeForehead() {
    this.actionBegin('scarf');
    this.pin('scarf');
    this.nodeOf('scarf').setPosition(165, 290);
    yield this.wipe('scarf');
    this.actionFinish('scarf');
    this.hide('scarf');
  }

  // ---------------------------------------------------------------- litter

  liftCloth() {
    this.playSoundAsync('~scrape');
    this.swap(['#hbu3', 'tableclothTouch'], 'trashCanNode');
  }

  override dragEndEvent(drag: Drag) {
    const [, scrap] = /^paper(\d)$/.exec(drag.currentTarget.name) ?? [];
    if (!scrap) return;
    // The cloth hangs over the bin. Who throws something in at its open end has found it.
    if (this.droppedOn(drag, 'tableclothTouch')) this.liftCloth();
    if (this.droppedOn(drag, 'trashCanNode')) this.throwAway(scrap);
  }

  private throwAway(scrap: string) {
    this.hide(`paper${scrap}`);
    this.show(`$${scrap}`);
    if (++this.paperNum === 8) this.actionFinish('paper');
    else this.playSoundAsync('~right');
  }

  // ---------------------------------------------------------------- three, two, one

  /** Nothing is wrong any more: they strike their pose while the photographer is still talking. */
  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    if (this.satisfiedNum < this.satisfiedMax) return;
    this.swap(['magicianHead', '#yj', 'womanHead', '#3tf', 'manHead'], ['magicianCheers', 'womanCheers', 'manCheers']);
    this.show(['confetti', 'sparkles']);
  }

  override allActionsDone() {
    this.playSoundAsync('~cameraShutter');
    this.show(['light', 'flash']);
    this.fadeTo('light', 0, 0.4);
    this.gameVictory();
  }
}
