import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { ActionUtils } from 'Script/Core/Utils/ActionUtils';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { type Point, type Story, tween } from 'engine';

type Side = 'dogNode' | 'ladyNode';
const line = (number: number) => `level7008.sound${number}`;

/** She wished she were a dog. Now she is, and the dog has her job: the toil goes to her old body, the treats to her new one. */
@level('LevelRaver70_7008')
export class LevelRaver70_7008 extends LevelDramaBase {
  override traps = ['posterDrag'];
  /** Still to come. */
  itemDragList = [
    'briefcaseDrag',
    'pillowDrag',
    'phoneDrag',
    'coffeeDrag',
    'ufotoyDrag',
    'laptopDrag',
    'uniformDrag',
    'casualDrag',
    'saladDrag',
    'beefchopDrag',
    'microphoneDrag',
    'posterDrag',
  ];
  override totalNum = 12;
  /** Wrong gifts. Clothes that were only tried on don't count. */
  num = 0;
  isWearUniform = false;
  isWearCasual = false;
  isFat = false;
  ladyTail = '#541-r-f-m1.2';

  override startGame() {
    for (const item of this.itemDragList) ActionUtils.repeatScale(this.nodeOf(item).children[0], 0.3, 1.1, 0.3, 1);
    this.play(this.beforeGameStartAnim());
  }

  // ---------------------------------------------------------------- the night before

  *beforeGameStartAnim() {
    const letTouch = ShieldingLayer.show();
    yield this.speak('beforeGameStartNode', line(2));
    this.hide('#541-a-gou1');
    const licking = this.play(this.lick());
    yield 2.5;
    this.playSound('~whoosh');
    this.swap('sleepless', 'soulless');
    this.soulAnim('#541-e2', { x: -25, y: -30 }, { x: 150, y: -205 }, { x: 150, y: -380 });
    yield this.soulAnim('#541-e1', { x: -25, y: -380 }, { x: -200, y: -205 }, { x: -200, y: -30 });

    yield this.showBlackNode('level7008.text3');
    licking.stop();
    this.hide('beforeGameStartNode');
    yield 2;
    this.swing('dogTail', 20);
    // At once: on its way it would be as thin as a line.
    this.forever(this.ladyTail, tween().set({ scaleY: -1 }).delay(0.3).set({ scaleY: 1 }).delay(0.3));
    yield this.hideBlackNode();
    letTouch();
    yield this.speak('dogNode', line(1));
    this.itemDragAppear();
  }

  private *lick() {
    for (let licks = 0; licks < 10; licks++) {
      this.swap('#541-a-gou3', '#541-a-gou2');
      this.playSoundAsync('~lick');
      yield 0.5;
      this.swap('#541-a-gou2', '#541-a-gou3');
      yield 0.5;
    }
  }

  soulAnim(soul: string, control1: Point, control2: Point, end: Point): number {
    this.toAndFro(soul, { scaleY: 1.2, opacity: 255 }, { scaleY: 1 }, 0.2);
    tween(this.nodeOf(soul)).delay(1).bezier(1.5, control1, control2, end).start();
    return 3.5;
  }

  // ---------------------------------------------------------------- who gets what: first the dog's answer, then the woman's

  briefcaseDragEnd = (drag: Drag) => this.offer(drag, this.wrongAnim(drag, 'dogNode', 3), this.fetchBriefcase());
  pillowDragEnd = (drag: Drag) => this.offer(drag, this.lieIn(), this.wrongAnim(drag, 'ladyNode', 6));
  phoneDragEnd = (drag: Drag) => this.offer(drag, this.leaveTheChat(), this.wrongAnim(drag, 'ladyNode', 8));
  coffeeDragEnd = (drag: Drag) => this.offer(drag, this.wrongAnim(drag, 'dogNode', 9), this.wakeUp());
  ufotoyDragEnd = (drag: Drag) => this.offer(drag, this.chaseDisc(), this.missDisc(drag));
  laptopDragEnd = (drag: Drag) => this.offer(drag, this.wrongAnim(drag, 'dogNode', 13), this.slave());
  uniformDragEnd = (drag: Drag) => this.offer(drag, this.trySuit(drag), this.wearSuit());
  casualDragEnd = (drag: Drag) => this.offer(drag, this.sunbathe(), this.tryShirt(drag));
  saladDragEnd = (drag: Drag) => this.offer(drag, this.wrongAnim(drag, 'dogNode', 19), this.graze());
  beefchopDragEnd = (drag: Drag) => this.offer(drag, this.gorge(), this.wrongAnim(drag, 'ladyNode', 22));
  microphoneDragEnd = (drag: Drag) => this.offer(drag, this.sing(), this.wrongAnim(drag, 'ladyNode', 24));
  posterDragEnd = (drag: Drag) => this.offer(drag, this.wrongAnim(drag, 'dogNode', 25), this.believe());

  private offer(drag: Drag, dog: Story, woman: Story) {
    const side = this.zoneUnder(drag, ['leftConnector', 'rightConnector']);
    if (side) this.play(this.react(side === 'leftConnector' ? dog : woman));
  }

  private *react(answer: Story) {
    const isLast = !this.itemDragList.length;
    if (isLast) this.decide();
    yield* answer;
    if (isLast) this.verdict();
    else this.itemDragAppear();
  }

  itemDragAppear() {
    const [item] = this.itemDragList.splice(0, 1);
    this.fadeIn(item, 0.5);
  }

  // ---------------------------------------------------------------- the woman

  *fetchBriefcase() {
    this.show('#541-r-f-m2.6');
    yield this.correctAnim('briefcaseDrag', 'ladyNode', 4);
    this.swap('#541-r-f-m2.6', 'briefcase');
  }

  *wakeUp() {
    this.swap('#541-r-f-m-heiyanquan', 'cups');
    yield this.correctAnim('coffeeDrag', 'ladyNode', 10);
  }

  *slave() {
    this.swap('#541-r-f-m2.2', ['haggard', 'work']);
    yield this.correctAnim('laptopDrag', 'ladyNode', 14);
    this.swap('haggard', '#541-r-f-m2.2');
  }

  *wearSuit() {
    this.isWearUniform = true;
    this.swap(['ladyFatCasual1', this.ladyTail], 'ladyFatUniform');
    yield this.correctAnim('uniformDrag', 'ladyNode', 16);
  }

  *graze() {
    if (this.isWearUniform) this.swap('ladyFatUniform', 'ladyUniform');
    else this.swap('ladyFatCasual1', 'ladyCasual1');
    this.show('saladBowl');
    yield this.correctAnim('saladDrag', 'ladyNode', 20);
  }

  *believe() {
    this.swap('#541-r-f-m2.2', [this.isWearUniform ? '#541-r-f-m.3' : '#541-r-f-m2.3', 'poster']);
    yield this.correctAnim('posterDrag', 'ladyNode', 26);
  }

  *missDisc(drag: Drag) {
    this.hide('dirty');
    yield* this.wrongAnim(drag, 'ladyNode', 12);
  }

  *tryShirt(drag: Drag) {
    const own = this.isWearUniform ? ['ladyFatUniform'] : ['ladyFatCasual1', this.ladyTail];
    this.swap(own, 'ladyFatCasual2');
    yield* this.wrongTween(drag, '#541-g-o.2', 'ladyNode', 18, () => this.swap('ladyFatCasual2', own));
  }

  // ---------------------------------------------------------------- the dog

  *lieIn() {
    this.swap('#541-r-a-biaoqing', 'pillow');
    yield this.correctAnim('pillowDrag', 'dogNode', 5);
  }

  *leaveTheChat() {
    this.show('#541-r-a-shouji');
    yield this.correctAnim('phoneDrag', 'dogNode', 7);
    this.swap('#541-r-a-shouji', 'plantedPhone');
  }

  *chaseDisc() {
    this.show('#541-g-o6');
    yield* this.correctTween('ufotoyDrag', 11, () => this.show('#541-r-a-zang1'));
    this.swap('#541-g-o6', ['#541-s-in-zang', 'discOnTheRoof']);
  }

  *trySuit(drag: Drag) {
    this.show('dogUniform');
    yield* this.wrongTween(drag, '#541-g-o1.2', 'dogNode', 15, () => this.hide('#541-r-a5.1'));
  }

  *sunbathe() {
    this.swap('dogCasual1', 'dogCasual2');
    yield* this.correctTween('casualDrag', 17, () =>
      this.swap(['#541-r-a2', '#541-r-a-weiba'], ['#541-r-a2.1', '#541-r-a-weiba1', 'sunHat']),
    );
    this.isWearCasual = true;
  }

  *gorge() {
    if (this.isWearCasual) this.swap('dogCasual2', 'dogFatCasual2');
    else this.swap('dogCasual1', 'dogFatCasual1');
    this.swap('#541-r-a-zang1', ['#541-r-a-zang2', 'bone']);
    this.isFat = true;
    yield this.correctAnim('beefchopDrag', 'dogNode', 21);
  }

  *sing() {
    const [slim, fat] = this.isWearCasual ? ['#541-r-a-mai2', '#541-r-a-mai3'] : ['#541-r-a-mai', '#541-r-a-mai4'];
    this.show([this.isFat ? fat : slim, '#541-g-o4', 'loudspeaker']);
    yield this.correctAnim('microphoneDrag', 'dogNode', 23);
    this.hide(['#541-g-o4', 'microphone']);
  }

  // ---------------------------------------------------------------- taking and refusing

  /** What was refused for good doesn't count. */
  private count() {
    this.addProgressNumNode(this.totalNum - this.itemDragList.length - this.num);
  }

  correctAnim(item: string, side: Side, says: number): number {
    this.count();
    this.hide(item);
    this.playSoundAsync('~right');
    return this.speak(side, line(says));
  }

  /** The dog runs off with it, and comes back changed. */
  *correctTween(item: string, says: number, whileAway: () => void) {
    yield this.correctAnim(item, 'dogNode', says);
    yield this.moveBy('dog', -475, 0, 0.5);
    whileAway();
    yield 0.5;
    yield this.moveBy('dog', 475, 0, 1);
  }

  *wrongAnim({ currentTarget: item }: Drag, side: Side, says: number) {
    this.num++;
    this.pin(item);
    this.after(this.moveTo(item, side === 'dogNode' ? 135 : 345, -505, 0.5), () => {
      this.fadeAway(item, 0.2);
    });
    this.playSoundAsync('~wrong');
    yield* this.complain(side, says);
  }

  /** Clothes are tried on first, and then thrown aside. */
  *wrongTween({ currentTarget: item }: Drag, rest: string, side: Side, says: number, beforeFly: () => void) {
    this.pin(item);
    this.calm(item);
    item.opacity = 0;
    yield* this.complain(side, says);
    beforeFly();
    yield this.fadeTo(item, 255, 0.1);
    const { x, y } = this.nodeOf(rest);
    yield this.glide(item, 0.5, { x, y, opacity: 0 });
    this.swap(item, rest);
  }

  private *complain(side: Side, says: number) {
    this.count();
    const [usual, upset] = side === 'dogNode' ? ['gladDog', 'crossDog'] : ['#541-r-f-m2.2', 'pouting'];
    this.swap(usual, upset);
    yield this.speak(side, line(says));
    this.swap(upset, usual);
  }

  // ---------------------------------------------------------------- the verdict

  private verdict() {
    if (this.num) this.gameLose();
    else this.play(this.gameWin());
  }

  *gameWin() {
    this.secureWin();
    this.swap(['box', 'drizzle'], ['#541-e', 'goodLife', 'crown', 'savings']);
    this.playSoundAsync('~jingle');
    yield this.speak('ladyNode', line(29)) + 0.5;
    this.gameVictory(this.speak('dogNode', line(28)));
  }

  gameLose() {
    this.swap(['#541-r-f-m2.2', '#541-r-f-m.3', '#541-r-f-m2.3', 'gladDog'], ['#541-r-f-m-ku', 'crossDog']);
    this.gameFail(this.speak('ladyNode', line(27)) + 0.5);
  }
}
