import { type Drag, LevelMate7, level } from 'Script/Game/Level/matching/LevelMate7';
import { ToolMate } from 'Script/Game/Tool/ToolMate';
import { Edges, tween } from 'engine';

/** What comes with a rider: the porter has a cape on her bags, grandad could do with it, and the man in white is cold. */
const comesWith: Record<number, string[]> = {
  8: ['pifengDrag', 'pf'],
  10: ['img10Connector', 'capeShadow'],
  12: ['img12Connector', 'coneShadow'],
};
const puppy = 17;

/** One motorbike, and nobody wants to stay at home. */
@level('LevelRaver32_3264')
export class LevelRaver32_3264 extends LevelMate7 {
  override totalNum = 19; // sixteen riders, the puppy, the cape and the cone
  addNum = 0;
  /** Done, though their lines may still be running. */
  private deeds = 0;

  /** In the hand they are as large as on the motorbike, to be held against the shadows. */
  override dragStartEvent(event: Drag) {
    const mate = event.currentTarget.getComponent(ToolMate);
    if (!mate) return;
    const [seated] = this.nodeOf(`img${mate.pairIndex}`).children;
    this.strip.take(event, seated.height / mate.node.children[0].height);
  }

  /** Cape and cone have handlers of their own. */
  override dragEndEvent(event: Drag) {
    if (event.currentTarget.getComponent(ToolMate)) super.dragEndEvent(event);
  }

  override doMatch({ pairIndex, soundName }: ToolMate) {
    this.swap(`shadow${pairIndex}`, [`img${pairIndex}`, ...(comesWith[pairIndex] ?? [])]);
    this.play(this.groan());
    if (pairIndex === puppy) this.play(this.landOnItsHead());
    else this.deed(soundName);
  }

  private *groan() {
    this.playSoundAsync('~boing');
    tween(this.nodeOf('load')).by(0.1, { y: -9 }).by(0.25, { y: 9 }).start();
    yield this.animate('headlamp', 'groans', 0.7);
    if (!this.isDecided) this.loop('headlamp', 'worries');
  }

  private *landOnItsHead() {
    this.show('img17ClickNode');
    yield 0.1;
    this.onceClick('img17ClickNode', () => {
      this.turnTo('img17', 0, 0.2);
      this.playSoundAsync('~right');
      this.playSoundAsync('~puppy');
      this.deed();
    });
  }

  pifengDragStart = () => this.liftOff('pifengDrag', 'pf');

  pifengDragEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'img10Connector')) return this.putBack('pifengDrag', 'pf');
    this.swap(['pifengDrag', 'capeShadow'], 'pf2');
    this.playSoundAsync('~right');
    this.deed('level3264.sound1');
  }

  tongDragEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'img12Connector')) return;
    this.swap(['tongDrag', 'img12', 'coneShadow'], 'img12-2');
    this.playSoundAsync('~right');
    this.deed('level3264.sound2');
  }

  /** It counts when its line has been said. */
  private deed(line = '') {
    this.after(line ? this.subtitle(line) : 0, () => this.addAndCheckNum());
    if (++this.deeds === this.totalNum) this.play(this.rideOff());
  }

  addAndCheckNum() {
    this.addProgressNumNode(++this.addNum);
  }

  /** All of it is seen, also where the last deed has no line. */
  private *rideOff() {
    this.decide(true);
    this.swap('dragScrollView', ['speed', 'overtaker']);
    this.lowerSubtitle();
    this.playSoundAsync('~motorcycle');
    this.loop('headlamp', 'purrs');
    this.moveBy('bike', 30, 0, 0.3);
    this.toAndFro('bike', { angle: 3.5 }, { angle: 2 }, 0.3);
    const round = () => tween().by(0.5, { angle: -360 });
    for (const wheel of ['backWheel', 'frontWheel']) this.forever(wheel, round());
    this.forever('wind', tween().set({ x: 400 }).to(0.4, { x: -400 }));
    yield this.moveBy('overtaker', 460, 0, 2.5);
    while (this.addNum < this.totalNum) yield;
    this.gameVictory();
  }

  /** To where the strip was, off the overtaker. */
  private lowerSubtitle() {
    const edges = this.nodeOf('subtitle').getComponent(Edges);
    if (edges) edges.bottom = 20;
  }
}
