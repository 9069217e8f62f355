/*
 * Holds what the couple do together: speech, paired movements and the reaction to each scapegoat.
 * Speech goes through silence first, so one bubble stands at a time. The reactions are stories to
 * be run inside undisturbed, which locks the scene, plays them and ends with rest; several leave a
 * figure hidden or a pose running and rely on that. Marks that stick are put on all his figures,
 * since a later scene may swap one for another.
 */
import { LevelDragRules } from 'Script/Game/Level';
import type { Story } from 'engine';
import { withStory } from '../kit';

/** He is one figure standing, and others fainting, running, returning and kneeling. What sticks to him sticks to all. */
const allOfHim = ['gjy', 'yundaoSp', 'manduziSp', 'manWalkSp', 'suitor'];

/** How the two talk and move, and what each scapegoat does to them. */
export abstract class Pranks extends withStory(LevelDragRules) {
  protected isKissing = false;

  // ---------------------------------------------------------------- the couple

  protected heSays(key: string) {
    this.silence();
    return this.moveMouth('gjy.r-gjy-zui', this.speak('manSay', key), 0.2);
  }

  protected sheSays(key: string) {
    this.silence();
    return this.moveMouth('mqc.zui', this.speak('womanSay', key), 0.2);
  }

  /** Their bubbles would lie on each other, and on a subtitle. */
  private silence() {
    for (const speaker of ['womanSay', 'manSay', 'subtitle']) this.hush(speaker);
  }

  /**
   * Without a name it returns 0 before silencing anything. Her lines move her mouth; any other
   * speaker falls to the subtitle.
   */
  override playSaySound(soundName?: string, sayName?: string) {
    if (!soundName) return 0;
    if (sayName === 'womanSay') return this.sheSays(soundName);
    this.silence();
    return this.subtitle(soundName);
  }

  /** Both of them; answers with the length of one round. */
  protected couple(animation: string) {
    this.loop(['mqc', 'gjy'], animation);
    // Measured on her alone, even where his round differs: fangpi2 takes 0.5 for her and 0.2 for
    // him.
    return this.skeleton('mqc').durationOf(animation);
  }

  protected rest() {
    this.couple(this.isKissing ? 'qinwen' : 'idle');
    this.nodeOf('hearts').active = this.isKissing;
    // faint swaps him away and does not bring him back, so he returns here.
    this.show('gjy');
    if (this.isKissing) this.hide('gjy.r-gjy-tou-xianqi');
  }

  /**
   * Flag and mask cover the whole reaction, its waits included. rest comes last, as it chooses
   * between idling and kissing by what is true by then.
   */
  protected *undisturbed(reaction: Story) {
    this.isAnim = true;
    this.showMask();
    yield* reaction;
    this.isAnim = false;
    this.hideMask();
    this.rest();
  }

  /** Nor, while something plays, what was taken before. */
  override takesActions() {
    return super.takesActions() && !this.isAnim;
  }

  protected toot() {
    this.playSoundAsync('~fartShort');
    this.show('gust');
    // The gust clears itself after its own length, so toot returns at once and can be called in
    // the middle of a scene.
    this.after(this.animate('gust', 'animation'), () => this.hide('gust'));
  }

  private *fangpiAnim() {
    this.toot();
    this.hide('gjy.r-gjy-tou-xianqi');
    // One round of hers, 1.2 seconds, and only then does the question mark return to his head.
    yield this.couple('fangpi4');
    this.show('gjy.r-gjy-tou-xianqi');
  }

  private stickToHim(slot: string) {
    // For soot this shows gjy.soot, yundaoSp.soot and so on through all five, hidden ones too.
    this.show(allOfHim.map((figure) => `${figure}.${slot}`));
  }

  // ---------------------------------------------------------------- the scapegoats

  /** The thing makes its scene, and then stays in the picture. */
  protected *blame(culprit: string, remains: string | string[]) {
    // The name serves twice: waziSp is the animated figure and waziSpNode what is shown and hidden
    // around it.
    this.show(`${culprit}Node`);
    // Runs beside the culprit's scene, whose length alone decides when this story goes on.
    this.play(this.fangpiAnim());
    yield this.animate(culprit, 'animation');
    this.swap(`${culprit}Node`, remains);
  }

  protected *balloonDragFunc() {
    // Nothing stays in the picture, as the limp balloon hangs on him instead.
    yield* this.blame('balloonSp', []);
    this.stickToHim('limpBalloon');
  }

  protected *lajidaiDragFunc() {
    yield* this.blame('lajidaiSp', 'returnedRubbish');
    this.swap('spying', 'queasy');
  }

  protected *bingjilingDragFunc() {
    this.show('bingjilingFp');
    this.play(this.fangpiAnim());
    yield this.fadeTo('fp2', 255, 0.5);
    this.swap('bingjilingFp', ['bingjiling2', 'tooEarly']);
    // With the fade of 0.5 this makes 1.2, one round of fangpi4, so that rest does not break into
    // it.
    yield 0.7;
  }

  protected *fireDragFunc() {
    this.show('fireSpNode');
    yield 0.5;
    // The rocket leaves the picture for good; the fireworks last one round of fangpi and the
    // embers stay.
    this.swap(['huojian', 'fireSpNode'], ['yanhuaSpNode', 'embers']);
    this.playSoundAsync('~fireworkBang');
    this.toot();
    yield this.couple('fangpi');
    this.hide('yanhuaSpNode');
  }

  // ---------------------------------------------------------------- he is out of the way

  protected *shoeDragFunc() {
    this.show('shoeSpNode');
    this.couple('sniffs');
    yield 1;
    this.swap('shoeSpNode', 'droppedShoe');
    yield* this.faint();
    // Stuck on after the faint, so he wears it from the moment rest shows him again.
    this.stickToHim('peg');
  }

  protected *chouyouDragFunc() {
    this.couple('fangpi2');
    this.show('mqc.r-mqc-chouyou');
    yield 1;
    this.swap('mqc.r-mqc-chouyou', 'chouyouSpNode');
    // Not waited for: the skunk flies off in 1 second while he is already falling.
    this.moveBy('chouyouSpNode', -1000, 0, 1);
    yield* this.faint();
    this.stickToHim('plaster');
  }

  private *faint() {
    this.playSoundAsync('~dizzy');
    // At 0.3 the steps of yundao have him on the ground. Change both together.
    this.after(0.3, () => this.playSoundAsync('~thump'));
    this.swap('gjy', 'yundaoSpNode');
    this.loop('mqc', 'fangpi4');
    this.toot();
    yield this.animate('yundaoSp', 'yundao');
    this.hide('yundaoSpNode');
  }

  protected *lajiaoDragFunc() {
    this.couple('penhuo');
    this.show('gjy.flame');
    this.playSoundAsync('~fire');
    yield 1;
    this.hide('gjy.flame');
    // Before the run, so that he leaves and comes back sooty.
    this.stickToHim('soot');
    yield* this.runOff();
  }

  /** Alone at last, she lifts off. */
  protected *runOff() {
    // Used by the chilli and by the potato, so each position moved here has to be restored for the
    // next time.
    this.swap('nannvSp', ['womanTangSpNode', 'manduziSpNode']);
    this.playSoundAsync('~fartShort');
    this.playSoundAsync('~fartLong');
    yield this.moveBy('manduziSpNode', 1000, 0, 1);
    this.swap('manduziSpNode', 'manWalkSpNode');
    // He left 1000 to the right, so the walking figure starts at x + 1000 and glides back to x,
    // while the running one is put back at x for its next use.
    const { x } = this.nodeOf('gjy');
    for (const [name, from] of [
      ['manduziSpNode', x],
      ['manWalkSpNode', x + 1000],
    ] as const) {
      this.calm(name);
      this.nodeOf(name).x = from;
    }
    yield this.glide('manWalkSpNode', 1, { x });
    yield this.glide('womanTangSpNode', 0.1, { y: 100 });
    this.calm('womanTangSpNode');
    // Back to the ground while she is about to be swapped out, or the next run would begin at 100.
    this.nodeOf('womanTangSpNode').y = 0;
    this.swap(['womanTangSpNode', 'manWalkSpNode'], 'nannvSp');
  }
}
