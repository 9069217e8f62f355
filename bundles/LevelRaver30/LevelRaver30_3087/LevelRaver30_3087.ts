/*
 * Lets the player spend notes on things in a hut, on top of a base class that handles the drag and
 * the table of connectors. Methods named after a connector plus `End` add what a plain exchange of
 * nodes can't do. Door and window work together: `stopWindNum` counts the repairs, while whether
 * the door stands open is read from the scene itself. The dog depends on that door too, since its
 * zone is on offer only before the door is mended or while it is open.
 */
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';

const wind = '~wind';
const says = (sayNode: string, line: number) => ({ sayNode, soundName: `level3087.sound${line}` });

/** Never shop on an empty stomach: whatever the old couple order for their hut turns out to be edible. */
@level('LevelRaver30_3087')
export class LevelRaver30_3087 extends LevelUseMoney {
  /**
   * A name here and its `End` method belong together, so rename both. The door's first node is
   * `#door3` and its mended one `#door2`, so the numbers don't give the order.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'grandpaConnector', changeNodes: ['#grandpa1', '#grandpa2'], ...says('grandpa', 1), answerIndex: 0 },
    { name: 'bedConnector', changeNodes: ['#bed1', '#bed2'], ...says('grandpa', 2), answerIndex: 1 },
    { name: 'quiltConnector', changeNodes: ['#quilt1', '#quilt2'], ...says('grandma', 3), answerIndex: 2 },
    { name: 'shoeConnector', changeNodes: ['#shoe1', '#shoe2'], ...says('grandma', 4), answerIndex: 3 },
    { name: 'tableConnector', changeNodes: ['#table1', '#table3'], ...says('grandpa', 5), answerIndex: 4 },
    { name: 'roofConnector', changeNodes: ['#roof1', '#roof2', '#waterAll', '', 'water'], ...says('grandpa', 6), answerIndex: 5 },
    { name: 'windowConnector', changeNodes: ['#window1', '#window2', 'windAnim1'], ...says('grandpa', 7), answerIndex: 8 },
    { name: 'doorConnector', changeNodes: ['#door3', '#door2'], ...says('grandpa', 8), answerIndex: 7 },
    { name: 'photoConnector', changeNodes: ['#photo1', 'girl'], ...says('girl', 9), answerIndex: 9 },
    { name: 'potConnector', changeNodes: ['#pot1', '#pot2'], answerIndex: 10 },
    { name: 'dogConnector', changeNodes: ['#dog1', '#dog2'], ...says('grandma', 10), answerIndex: 6 },
    { name: 'lightConnector', changeNodes: ['#light1', '#light2'], ...says('grandpa', 11), answerIndex: 11 },
    { name: 'calendorConnector', changeNodes: ['#calendor1', '#calendor2'], ...says('grandpa', 12), answerIndex: 12 },
    { name: 'broomConnector', changeNodes: ['#broom1', '#broom2'], ...says('grandpa', 13), answerIndex: 14 },
    { name: 'washClothConnector', changeNodes: ['#washCloth1', '#washCloth2'], ...says('grandpa', 14), answerIndex: 13 },
    { name: 'wallConnector', changeNodes: ['#wall1', '#wall2'], ...says('grandpa', 15), answerIndex: 15 },
  ];
  override closingLine = { sayNode: 'grandpa', soundName: 'level3087.added2' };
  /** How many of door and window are mended. */
  stopWindNum = 0;
  dogIsUse = false;

  override startGame() {
    this.orderDrawing();
    this.playSound(wind, true, 0.4);
    this.speak('grandpa', 'level3087.added1');
  }

  override onReady() {
    super.onReady();
    this.startAnim();
  }

  startAnim() {
    for (const name of ['shakeGrandma', '#grandpa1']) this.swing(name, 1, 0.1);
    this.keepFalling('#waterOne', 700, 0);
    this.toAndFro('#door3', { scaleX: 1.8 }, { scaleX: 0.9 }, 0.2);
    this.toAndFro('#window1', { scaleX: -2.2 }, { scaleX: 1 }, 0.2);
  }

  /**
   * A note dropped on the mended, shut door before the dog is in gets a puppy's sound and a hint.
   * It returns without calling the base method, so that drop is not handled as a payment.
   */
  override moneyOneTouchNodeEnd(drag: Drag) {
    const isShutOut = !this.dogIsUse && this.isShown('#door2');
    if (!isShutOut || !this.droppedOn(drag, 'doorClickNode')) return super.moneyOneTouchNodeEnd(drag);
    this.playSoundAsync('~puppy');
    this.speak('grandpa', 'level3087.addedDoor');
  }

  override allSpent() {
    this.playSoundAsync('~sparkle');
    this.show('sweetRain');
    // The last argument varies so that the sweets don't fall in a row: 1.1, 1.7, 2.3, 1.5, 2.1,
    // 1.3, 1.9 for the first seven, then again from 1.1.
    for (const [i, sweet] of this.nodeOf('sweetRain').children.entries()) this.keepFalling(sweet, 380, -860, 1.1 + ((i * 3) % 7) * 0.2);
    // All three rigs need an animation called `feast`; the cold and hungry ones have none.
    this.loop(['sweetGrandpa', 'warmGrandma', 'visitor'], 'feast');
  }

  quiltConnectorEnd() {
    this.calm('shakeGrandma');
    this.swap('coldGrandma', 'warmGrandma');
  }

  /**
   * The pot has no spoken line in the table, so it gets a sound here.
   */
  potConnectorEnd = () => this.playSoundAsync('~right');
  photoConnectorEnd = () => this.show(['visit', 'newPhoto']);

  dogConnectorEnd() {
    this.dogIsUse = true;
    this.hide('peeking');
  }

  // ---------------------------------------------------------------- window and door

  windowConnectorEnd() {
    this.hide('windAnim2');
    this.shutOutWind();
  }

  doorConnectorEnd() {
    // The mended door starts out shut, which closes the way for the dog until `openDoor` shows its
    // zone again.
    this.hide(['dogConnector', 'windAnim1']);
    this.initClickNode();
    this.shutOutWind();
  }

  private shutOutWind() {
    this.playSoundAsync('~doorBang');
    // After one repair the wind still has a way in, so sound goes on. Example: door mended (1),
    // door opened, window mended (2): the door is open, so the loop runs on until `shutDoor` stops
    // it.
    if (++this.stopWindNum < 2) return;
    // With the door open again, the window alone keeps nothing out.
    if (this.isShown('doorOpen')) this.show('windAnim1');
    else this.stopAudio(wind);
  }

  initClickNode() {
    this.show('doorClickNode');
    this.onClick('doorClickNode', () => (this.isShown('doorOpen') ? this.shutDoor() : this.openDoor()));
  }

  private openDoor() {
    this.open({ hide: '#door2', show: ['doorOpen', 'windAnim1'] });
    if (!this.dogIsUse) this.show('dogConnector');
    // With a repair still to come the loop was never stopped, and starting it here would lay a
    // second one over it.
    if (this.stopWindNum >= 2) this.playSound(wind, true, 0.4);
  }

  private shutDoor() {
    this.open({ hide: ['doorOpen', 'dogConnector', 'windAnim1'], show: '#door2' });
    if (this.stopWindNum >= 2) this.stopAudio(wind);
  }
}
