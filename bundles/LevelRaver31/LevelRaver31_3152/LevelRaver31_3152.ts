import { type Drag, LevelMate7, level } from 'Script/Game/Level/matching/LevelMate7';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import type { Node } from 'engine';

/** In the order of the things on the strip: who waits, what they do once they have it, and how that sounds. */
const customs = [
  ['fangbianpao', 'fangbianpaoSp', '~fireworkBang'],
  ['wushi', 'wushiSp', '~drums'],
  ['daniangao', 'daniangaoSp', '~poundThrice'],
  ['tiechuanghua', 'tiechuanghuaSp', '~paper'],
  ['dayeBreath', 'dayeSp', '~scrub'],
  ['baojiaozi', 'baojiaoziSp', '~dishes'],
  ['hongbao', 'hongbaoSp', '~jingle'],
  ['jiejie', 'jiejieSp', '~party'],
  ['songli', 'songliSp', '~wow'],
  ['momo', 'momoSp', '~grind'],
  ['maobi', 'maobiSp', '~pencil'],
  ['xiang', 'xiangSp', '~fireworkStart'],
];

/** New Year's Eve in the old courtyard. Everybody is ready, and everybody lacks one thing. */
@level('LevelRaver31_3152')
export class LevelRaver31_3152 extends LevelMate7 {
  override dragScaleByTouch = 1.3;
  override totalNum = customs.length;
  useNum = 0;

  override checkIsMatch(event: Drag, connector: Node) {
    if (super.checkIsMatch(event, connector)) return true;
    const other = customs.find((_, i) => this.droppedOn(event, `1_${i + 1}Connector`));
    if (other) this.refuse(other[0]);
    return false;
  }

  /** Whoever gets what isn't theirs shakes it off. */
  private refuse(who: string) {
    this.play(this.turnThrough(`${who}Corner`, [5, -5, 5, 0], 0.1));
    this.subtitle(this.isShown('momo') && who === 'momo' ? 'level3152.added2' : 'level3152.added1');
  }

  override doMatch({ pairIndex }: ToolMate) {
    const [waiting, busy, sound] = customs[pairIndex - 1];
    this.swap(waiting, busy);
    this.playSound(sound);
    this.addAndcheckUseNum();
  }

  /** With every custom a lantern is lit, and the yard grows warmer. */
  addAndcheckUseNum() {
    this.addProgressNumNode(++this.useNum);
    this.show(`lantern${this.useNum}`);
    this.fadeTo('warmth', (255 * this.useNum) / this.totalNum, 0.6);
    if (this.useNum < this.totalNum) return;
    this.decide(true);
    this.swap('dragScrollView', 'midnight');
    this.playSoundAsync('~cheering');
    this.after(2, () => this.gameVictory());
  }
}
