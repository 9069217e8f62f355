import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';
import { ToolShake } from 'Script/Game/Tool/ToolShake';

const oddDogs = 12;
const angryDog = '2';

/** Roll call at the grand hotel: all smile alike, but not all of them are dogs, and one has had enough. */
@level('LevelRaver32_3203')
export class LevelRaver32_3203 extends LevelFindFaultBase {
  override payOff = 2;
  clickNum = 0;

  override initGame() {
    super.initGame();
    this.time = 90;
    this.answerList = Array.from({ length: oddDogs }, (_, i) => `level3203.answer${i + 1}`);
    this.initClickNode();
  }

  initClickNode() {
    this.onClick('dogClickNode', () => {
      this.clickNum++;
      this.play(this.shakeFist());
      if (this.clickNum === 2) this.play(this.loseTemper());
    });
    this.onTapOrPull('bestEmployee', () => this.subtitle('level3203.addedFramed'));
  }

  *shakeFist() {
    const pokes = this.clickNum;
    this.show(['#quantou2', 'simmering']);
    this.nodeOf('#quantou2').getComponent(ToolShake)?.play();
    this.playSoundAsync('~boing');
    yield 0.5;
    if (this.clickNum !== pokes) return;
    this.calm('#quantou2');
    this.hide('#quantou2');
  }

  /** The tap that angers him reaches the picture too, and must not find him yet. */
  *loseTemper() {
    this.swap(['#jiaxiao-line', 'dogClickNode'], '#shengqi-line');
    this.playSoundAsync('~dogBark');
    yield 0.5;
    this.show(angryDog);
  }

  /** It shows what it is; with the last of them the others give up smiling too. */
  override playTargetName(name: string) {
    this.swap(`before${name}`, `#r${name}`);
    if (name === angryDog) this.show('#fire');
    this.playSoundAsync(name === angryDog ? '~fire' : '~pop');
    if (this.passAnswers.length === oddDogs / 2) this.swap('inspecting', 'dismayed');
    if (this.passAnswers.length < oddDogs) return;
    this.swap('dismayed', 'aghast');
    this.bg.walk((node) => {
      if (node.name === 'onDuty' || node.name === 'offDuty') node.active = node.name === 'offDuty';
    });
    this.playSoundAsync('~puppy');
  }
}
