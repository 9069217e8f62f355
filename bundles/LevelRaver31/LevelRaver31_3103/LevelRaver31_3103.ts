/*
 * Runs the tin shack, where a note dropped on a zone swaps the nodes named in that zone's row.
 * Three things go beyond the table: the woman accepts only at a later offer, the shutters have to
 * be opened before the view can be bought, and wind and water sound until they are mended. Methods
 * named after a zone plus End hold what follows a drop there. Her row is shared state: it is
 * rewritten after the first offer, and passEvent then tells whether she has already refused.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';

const wind = '~wind';
const water = '~pour';

/** Everything in her tin shack is broken, and she says that she needs nothing. Twelve bank notes know better. */
@level('LevelRaver31_3103')
export class LevelRaver31_3103 extends LevelUseMoney {
  /** It is rude to accept at the first offer. */
  private readonly herself: LevelUseMoneyConnectors = {
    name: 'womanConnector',
    changeNodes: [],
    sayNode: 'woman',
    soundName: 'level3103.sound1',
    answerIndex: 10,
    passEvent: true,
  };
  /**
   * Field initialisers run from top to bottom, so herself must stay declared above this list. The
   * list holds that same object, which is why later changes to it count here. The values of
   * answerIndex run from 0 to 11, each used once, independent of row order.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'bathtubConnector', changeNodes: ['#bathtub1', '#bathtub2'], answerIndex: 0 },
    this.herself,
    { name: 'photoConnector', changeNodes: ['#photo1', '#photo2'], answerIndex: 3 },
    { name: 'closestoolConnector', changeNodes: ['closestool1', 'closestool2'], answerIndex: 4 },
    { name: 'broomConnector', changeNodes: ['#broom', 'man'], answerIndex: 5 },
    { name: 'windowConnector', changeNodes: ['#window1', 'window2', 'windAnim1'], answerIndex: 6 },
    { name: 'clothConnector', changeNodes: ['#cloth1', '#cloth2'], answerIndex: 7 },
    { name: 'foodConnector', changeNodes: ['food1', '#food2'], answerIndex: 8 },
    { name: 'doorConnector', changeNodes: ['#door1', '#door2'], answerIndex: 9 },
    { name: 'outConnector', changeNodes: ['out1', 'out2'], answerIndex: 11 },
    { name: 'wallConnector', changeNodes: ['#wall1', '#wall2'], answerIndex: 1 },
    { name: 'landConnector', changeNodes: ['#land1', '#land2'], answerIndex: 2 },
  ];
  /** How many of the two noises have been mended. */
  aduioNum = 0;
  override closingLine = { sayNode: 'richSay', soundName: 'level3103.added1' };
  /** The money lies on the floor, which takes money. */
  override leastCarry = 100;

  override onReady() {
    super.onReady();
    this.startAnim();
  }

  startAnim() {
    this.playSound(wind, true, 0.4);
    this.playSound(water, true, 0.4);
    this.shakeAnim('#woman1');
    this.onDoubleClick('windowClickNode', () => this.openShutters());
    this.nodeOf('windowClickNode').on('touchstart', () => this.rattle(), this);
  }

  shakeAnim(name: string) {
    this.swing(name, 1, 0.1);
  }

  // ---------------------------------------------------------------- the shutters

  private openShutters() {
    // The touch zone goes together with the closed wings, and only now does the zone for the view
    // appear.
    this.open({ hide: ['windowClose', 'windowClickNode'], show: ['windowOpen', 'outConnector'] });
  }

  /** They stick: one tap only loosens them. */
  private rattle() {
    this.playSoundAsync('~knock');
    this.animate('windowClose', 'rattle');
  }

  /** They are no part of the wall. */
  override moneyOneTouchNodeEnd(event: Drag) {
    // Caught before the base class sees the drop, so the note is not spent and the wall behind
    // doesn't take it.
    if (this.droppedOn(event, 'windowClickNode')) this.rattle();
    else super.moneyOneTouchNodeEnd(event);
  }

  // ---------------------------------------------------------------- peace and quiet

  windowConnectorEnd() {
    // Silence first, then the bang: if this is the second noise mended, all audio is stopped, and
    // a bang started earlier could be cut off.
    this.silence(wind);
    this.playSoundAsync('~doorBang');
  }

  closestoolConnectorEnd() {
    this.silence(water);
  }

  private silence(noise: string) {
    // Counted up before the comparison. The first mended noise, whichever it is, stops alone; the
    // second makes 2 and stops everything.
    if (++this.aduioNum === 2) AudioManager.getInstance().stopAll();
    else this.stopAudio(noise);
  }

  // ---------------------------------------------------------------- her pride

  womanConnectorEnd() {
    // The first offer still finds passEvent true and ends in the refusal below. Half a second
    // later the row gains its nodes and loses its refusal line, so the next offer goes through. A
    // note that comes sooner is refused again, and later runs only write the same values.
    this.after(0.5, () => Object.assign(this.herself, { changeNodes: ['#woman1', '#woman2'], soundName: null, passEvent: false }));
    if (this.herself.passEvent) return this.loop('proud', 'refuse');
    this.hush('woman');
    this.playSoundAsync('~sparkle');
  }

  /** She can't help being pleased. */
  override addAndCheck(row: LevelUseMoneyConnectors) {
    if (row !== this.herself) this.play(this.letItShow());
    super.addAndCheck(row);
  }

  /**
   * The figure is chosen once, before the pause. After a second she calms down only if she is
   * still thrilled, so an animation set in the meantime is left alone. She goes back to refusing
   * if she has turned down a note and not yet taken one, otherwise to idle.
   */
  private *letItShow() {
    const her = this.skeleton(this.isShown('#woman1') ? 'proud' : 'rich');
    her.setAnimation('thrilled');
    yield 1;
    if (!this.isDecided && her.animation === 'thrilled')
      her.setAnimation(this.isShown('#woman1') && !this.herself.passEvent ? 'refuse' : 'idle');
  }

  override lastDeed() {
    super.lastDeed();
    this.show('glitter');
    this.loop('rich', 'thrilled');
  }
}
