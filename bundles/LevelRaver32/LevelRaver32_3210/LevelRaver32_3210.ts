import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, level } from 'Script/Game/Level';
import { fix, LevelSnapshot } from 'Script/Game/Level/patterns/LevelSnapshot';

const { ALL, DOWN } = MovingDir;
const line = (number: number) => `level3210.sound${number}`;

/** After a long day at the sea four friends want the photo in which the sun sets into an ice-cream cone. */
@level('LevelRaver32_3210')
export class LevelRaver32_3210 extends LevelSnapshot {
  shutter = '~cameraShutter';
  override actionConfig: Record<string, ActionEntry> = {
    scarf: { slide: ['leftHandTouchNode', ALL], ...fix(0, 'leftSay', line(1), ['leftManHand1', 'sijin'], ['leftManHand2', 'flag']) },
    cone: { tap: 'upHandClickNode', ...fix(1, 'topSay', line(4), ['upHand1'], ['upHand2']) },
    mask: { slide: ['rightMaskTouchNode', ALL], ...fix(2, 'rightSay', line(6), ['rightMask'], ['raisedMask']) },
    shoe: { tap: 'leftShoeClickNode', ...fix(3, 'leftSay', line(2), ['leftShoe1'], ['leftShoe2', 'evicted']) },
    eyes: { slide: ['sitEyeTouchNode', DOWN], ...fix(4, 'downSay', 'level3204.sound4', ['womanEye']) },
    belly: { slide: ['rightDuziTouchNode', DOWN], ...fix(5, 'rightSay', line(5), ['rightDuzi']) },
    leg: { slide: ['rightLegTouchNode', ALL], ...fix(6, 'rightSay', line(7), ['rightLeg1'], ['rightLeg2']) },
    sunburn: { item: 'fssDrag', to: 'upFaceConnector', ...fix(7, 'topSay', line(10), ['upFaceConnector', 'upFace']) },
    cloud: { tap: 'wuyunClickNode', ...fix(8, 'leftSay', line(8), ['wuyun0'], ['glow']) },
    hair: fix(9, 'downSay', line(9), ['womanHairConnector']),
  };
  override smilers = ['leftHeadFace', 'rightHeadFace', 'topHeadFace', 'downHeadFace'];

  override startGame() {
    super.startGame();
    this.reveal('baoTouchNode', 'shutFlap', ['openFlap', 'fssDrag']);
    this.reveal('shuziTouchNode', 'shutBeak', ['openBeak', 'shuzi']);
    // A raised foot is pushed down as well as back.
    this.yieldsToTaps('rightLegTouchNode', 'rightLeg1', -14, 0);
    this.onceClick('womanHairConnector', () => this.isDecided || this.playSaySound('level3210.added3', 'topSay'), false);
    for (const catching of ['sunTouchNode', 'coneTouchNode'])
      this.onTapOrPull(catching, () => this.playSaySound('level3210.added2', 'topSay'));
    this.bob('wuyun0', 6, 1.1);
    this.playSaySound('level3210.added1', 'topSay');
  }

  shuziEnd(drag: Drag) {
    if (this.droppedOn(drag, 'womanHairConnector')) this.play(this.comb());
  }

  *comb() {
    const { x, y } = this.nodeOf('womanHairConnector');
    this.pin('shuzi');
    this.act('hair');
    yield this.moveTo('shuzi', x + 50, y + 20, 0.5);
    for (const by of [-20, 20, -20, 20]) yield this.moveBy('shuzi', 0, by, 0.5);
    this.swap(['shuzi', 'womanHair'], 'homelessGull');
  }

  override sayCheese() {
    super.sayCheese();
    this.play(this.sunSets());
  }

  *sunSets() {
    const { x, y } = this.nodeOf('scoop');
    yield this.moveTo('sun', x, y, 0.8);
    this.swap('sun', 'scoop');
    this.playSoundAsync('~sparkle');
  }

  *admire() {
    yield 1.5;
  }
}
