import { GameData } from 'Script/Game/Data/GameData';
import { LevelDramaBase } from 'Script/Game/Level';
import type { Playing } from 'engine';

const tooEarly = 'level4095.sound9';

/** A bride a page: what she says as he arrives and when he leaves without a test, and why she is not his. */
const pages: { brideInitSound?: string; brideEndSound?: string; finishSound: string }[] = [
  { finishSound: 'level4095.sound1' },
  { brideInitSound: 'level4095.sound7', brideEndSound: tooEarly, finishSound: 'level4095.sound2' },
  { brideInitSound: 'level4095.addedTaxi', brideEndSound: tooEarly, finishSound: 'level4095.sound3' },
  { finishSound: 'level4095.sound4' },
  { brideInitSound: 'level4095.addedNextShow', brideEndSound: tooEarly, finishSound: 'level4095.sound5' },
  { brideInitSound: 'level4095.sound8', finishSound: '' },
];

/** The groom's way along the row of brides, with its two buttons. What he tries on each of them is the level's. */
export abstract class Wedding extends LevelDramaBase {
  page = 0;
  /** The bride before him has been found out. The first gives herself away. */
  isTested = true;
  /** Next is on its way back from the bride. */
  private isTouch = false;
  /** A talk that a lifted veil cuts short. */
  protected talking: Playing | undefined;

  protected get bride() {
    return `brideAll_${this.page}`;
  }

  initBtnOnClick() {
    for (const page of pages.keys()) {
      // It costs the level: who drags something from there did not mean it.
      this.onClick(`openBtn_${page}`, () => this.play(this.liftVeil()));
      if (page < pages.length - 1) this.onClick(`nextBtn_${page}`, () => this.next());
    }
  }

  // ---------------------------------------------------------------- lines and movements

  /** One voice at a time. The groom's mouth runs unless it is busy. */
  protected say(speaker: string, line: string, mouth = speaker === 'manAll'): number {
    for (const one of ['manAll', this.bride]) this.hush(one);
    const seconds = this.speak(speaker, line);
    this.stopZuiTween();
    if (mouth) this.zuiTween(seconds);
    return seconds;
  }

  zuiTween(seconds: number) {
    this.swap('manSpine.smile', 'manSpine.bone33');
    this.scheduleOnce(this.stopZuiTween, seconds);
  }

  readonly stopZuiTween = () => {
    this.unschedule(this.stopZuiTween);
    this.swap('manSpine.bone33', 'manSpine.smile');
  };

  showSayNode(seconds: number) {
    this.show('sayNode_3');
    this.after(seconds, () => this.hide('sayNode_3'));
  }

  protected groomDoes(animation: string) {
    this.loop('manSpine', animation);
  }

  protected brideDoes(animation: string, page = this.page) {
    this.loop(`brideSpine_${page}`, animation);
  }

  /** The real one. */
  protected *comeIn(look: string) {
    this.show([look, 'girlAll']);
    yield 0.5;
    yield this.glide('girlAll', 0.5, { x: 2 });
  }

  // ---------------------------------------------------------------- the buttons

  private *liftVeil() {
    this.decide();
    this.talking?.stop();
    for (const one of ['manAll', this.bride]) this.hush(one);
    this.hide(`btnAll_${this.page}`);
    this.showMask();
    this.playSoundAsync('~rub');
    this.animate(`brideSpine_${this.page}`, 'animation3');
    yield* this.comeIn('girlNode_1');
    this.gameFail(this.say('girlAll', 'level4095.sound22'));
    this.swap('manSpine.smile', 'manSpine.l');
    this.playSoundAsync('~sob');
  }

  private next() {
    if (this.isTouch) return;
    this.playSoundAsync('~right');
    this.play(this.isTested ? this.pageFinish() : this.refuse());
  }

  /** She snatches the button. */
  private *refuse() {
    const [button, figure] = [`nextBtn_${this.page}`, this.skeleton(`brideSpine_${this.page}`)];
    const { brideEndSound } = pages[this.page];
    const before = figure.animation;
    this.isTouch = true;
    if (brideEndSound) this.say(this.bride, brideEndSound);
    this.showSayNode(2);
    this.animate(figure.node, 'animation2');
    yield 0.5;
    yield this.glide(button, 0.2, { x: 70, y: 288, scale: 0 });
    if (figure.animation === 'animation2') figure.setAnimation(before);
    this.calm(button);
    this.nodeOf(button).setPosition(109.5, -1.5);
    yield this.scaleTo(button, 1.1, 0.2);
    yield this.scaleTo(button, 1, 0.05);
    this.isTouch = false;
  }

  *pageFinish() {
    GameData.pushStepTips(this.page);
    this.hide(`btnAll_${this.page}`);
    this.say('manAll', pages[this.page].finishSound);
    this.show('turnNode_0');
    this.page++;
    this.isTested = false;
    this.showMask();
    yield 2;
    this.groomDoes('animation');
    this.show(`page_${this.page}`);
    yield this.glide('content', 2, { x: -375 - 750 * this.page });

    // A wide screen would show the neighbours, and let them be touched.
    this.swap(`page_${this.page - 1}`, `btnAll_${this.page}`);
    this.show(`guest_${this.page - 1}`);
    this.nodeOf('manMouthTouch').active = this.page === 3;
    for (const touch of ['manBodyTouch', 'moneyTooEarly']) this.nodeOf(touch).active = this.page === 5;
    const { brideInitSound } = pages[this.page];
    if (brideInitSound) this.say(this.bride, brideInitSound);
    this.showSayNode(1.5);
    this.hideMask();
    this.groomDoes('animation2');
  }
}
