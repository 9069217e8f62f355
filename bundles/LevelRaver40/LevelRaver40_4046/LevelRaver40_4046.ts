/*
 * Runs nine floodgates as a queue in which only the front one can be solved. A drop handler asks
 * whether its gate is current and the thing lies in the right zone, then hands a trick to unlock.
 * That clears the current gate, plays the trick and opens the door, and at the very end
 * setActionData takes the next gate from the queue. While a door is opening no gate is current, so
 * further drops do nothing. oneNum counts the opened gates and also picks the nodes of each gate
 * by number. An empty queue leads to the rescue.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import type { Story } from 'engine';

interface Gate {
  /**
   * Compared letter for letter with the key in the handlers, so an odd spelling such as
   * action_Ligihtning has to stay the same in both places.
   */
  name: string;
  /** What she says once it is open. */
  afterSoundName?: string;
  /**
   * Shown after this gate is open, and mostly what the next gate needs: the first gate brings the
   * signal tower for the second.
   */
  showNodeArr?: string[];
}

/** She stands in a basin behind nine floodgates. Each lock has its own idea of a key, and they open from the front. */
@level('LevelRaver40_4046')
export class LevelRaver40_4046 extends LevelDramaBase {
  /** The gates that are still to come. A gate's nodes and its hint go by its number. */
  actionArr: Gate[] = [
    { name: 'action_Key', afterSoundName: 'level4046.sound21', showNodeArr: ['signalTowerTouch'] },
    { name: 'action_Tower', afterSoundName: 'level4046.sound24', showNodeArr: ['phoneTouch', 'charged'] },
    { name: 'action_Phone', afterSoundName: 'level4046.sound27', showNodeArr: ['besideMelon'] },
    { name: 'action_Wotermelon', afterSoundName: 'level4046.sound30' },
    { name: 'action_Pepper', afterSoundName: 'level4046.sound33', showNodeArr: ['passTouch'] },
    { name: 'action_Bird', afterSoundName: 'level4046.sound36' },
    { name: 'action_Pole', afterSoundName: 'level4046.sound39' },
    { name: 'action_Flower' },
    { name: 'action_Ligihtning' },
  ];
  /** The gate whose turn it is; none while one is opening. */
  actionData: Gate | undefined;
  /**
   * Matches the number of entries in actionArr.
   */
  override totalNum = 9;
  /**
   * Gates opened so far, from 0 to 9. It is raised before the nodes of a door are looked up, so
   * the first gate uses number 1.
   */
  oneNum = 0;
  /** What the sixth lock shows. */
  passNum = 100;

  /**
   * Sets up the touches that are not plain drags and takes the first gate from the queue, which
   * leaves eight in actionArr.
   */
  override startGame() {
    this.orderDrawing();
    // What is in the hand passes before everything.
    for (const name of ['pepper', 'bandstand']) this.nodeOf(name).zIndex = this.drag('#yun').zIndex;
    this.speak('girlSay', 'level4046.sound44');
    this.setActionData();
    this.onSlide('signalTowerTouch', MovingDir.DOWN, () => this.unlock(this.dianboTween()));
    this.nodeOf('phoneTouch').on('touchstart', () => this.play(this.turnThrough('phone', [10, -10, 0], 0.06, 2)), this);
    this.onDoubleClick('phoneTouch', () => {
      this.playSoundAsync('~hammer');
      this.swap(['phone', 'phoneTouch'], ['battery', 'shards']);
    });
    // A finger that cuts across the melon begins beside it.
    this.onceClick('besideMelon', () => {
      this.hide('besideMelon');
      this.speak('girlSay', 'level4046.added3');
    });
    // Only a finger lifted on the button counts. A cancelled touch brings the raised button back
    // and leaves the number alone.
    const button = this.nodeOf('passTouch');
    button.on('touchstart', () => this.swap('#s6-1', '#s6-2'), this);
    button.on('touchcancel', () => this.swap('#s6-2', '#s6-1'), this);
    button.on('touchend', () => this.pressed(), this);
  }

  // ---------------------------------------------------------------- one gate after the other

  isImplement(key: string) {
    // False for every key while a gate is opening, since there is no name to compare.
    return this.actionData?.name === key;
  }

  private fits(key: string, drag: Drag, zone: string) {
    return this.isImplement(key) && this.droppedOn(drag, zone);
  }

  /** The trick plays, then its gate opens. */
  private unlock(trick?: Story) {
    // Kept in a local, because the field is emptied before the animation runs.
    const gate = this.actionData;
    if (!gate) return;
    // Must happen before the trick starts. A second drop during the animation would otherwise open
    // the same gate twice.
    this.actionData = undefined;
    // oneNum has not been raised yet, so the step for the first gate is 0.
    GameData.pushStepTips(this.oneNum);
    // The current gate has already left the queue, so an empty queue means that this is the last
    // one. The win is decided here, before the trick and the rescue play.
    if (!this.actionArr.length) this.decide(true);
    this.play(this.openDoorTween(gate, trick));
  }

  /**
   * Waits for the whole trick, then takes about 0.9 seconds for the door. Movements without yield
   * run alongside the rest: the leaves slide for 0.5 seconds while the waits of 0.2 and 0.3 pass,
   * so they fade just as they come to rest. The next gate is set last, once this one is out of the
   * way.
   */
  *openDoorTween({ afterSoundName, showNodeArr = [] }: Gate, trick?: Story): Story {
    if (trick) yield* trick;
    // Every node of the gate hangs on this number: the third gate uses #3-1, #3-2, #s3, #shui-3
    // and floodgate3.
    const n = ++this.oneNum;
    const [left, right] = [`#${n}-1`, `#${n}-2`];
    this.addProgressNumNode(n);
    this.playSoundAsync('~right');
    yield this.fadeTo(`#s${n}`, 0, 0.2);

    this.playSoundAsync('~doorOpen');
    this.moveBy(left, -100, 0, 0.5);
    this.moveBy(right, 100, 0, 0.5);
    yield 0.2;
    this.fadeTo(`#shui-${n}`, 0, 0.5);
    this.play(this.gush(`floodgate${n}`));
    yield 0.3;
    this.fadeTo(left, 0, 0.2);
    yield this.fadeTo(right, 0, 0.2);

    this.playSoundAsync('~drain');
    this.hide(`floodgate${n}`);
    this.playSaySound(afterSoundName, 'girlSay');
    this.show(showNodeArr);
    this.setActionData();
  }

  /**
   * One splash serves all gates. The last run left it moved and transparent, so position and
   * opacity are set anew each time.
   */
  private *gush(gate: string) {
    const splash = this.nodeOf('gush');
    splash.y = this.nodeOf(gate).y - 50;
    splash.opacity = 230;
    yield this.glide(splash, 0.5, { y: splash.y - 110, opacity: 0 });
  }

  /** The water sinks, and it is the next gate's turn. */
  setActionData() {
    // shift gives undefined once the queue is empty, and that starts the rescue instead of another
    // gate.
    this.actionData = this.actionArr.shift();
    if (!this.actionData) return void this.play(this.rescued());
    // One gate opened leaves 10/11 of the height, eight leave 3/11. The ninth does not get here,
    // so the pool keeps some height until it is hidden.
    this.glide('pool', 0.3, { scaleY: 1 - this.oneNum / 11 });
    // Gates one to four each uncover 30 more of her and lower the ripple by as much. After the
    // fifth the bird's turn comes, and the masked figure is replaced by one without a mask.
    if (this.isImplement('action_Bird')) this.swap(['girlSpineMask', 'ripple'], 'girlSpine2');
    else if (this.oneNum > 0 && this.isShown('girlSpineMask')) {
      this.nodeOf('girlSpineMask').height += 30;
      this.nodeOf('ripple').y -= 30;
    }
  }

  /**
   * speak returns a length in seconds: yielding it waits for the first line, and adding 0.5 holds
   * the victory until shortly after the second.
   */
  *rescued() {
    this.swap(['girlSpine2', 'girlSay', 'pool', '#yun', '#yun2'], ['girlAll', 'friends']);
    this.fadeTo('rainbow', 255, 1);
    yield this.speak('savedSay', 'level4046.sound47');
    this.gameVictory(this.speak('savedSay', 'level4046.sound48') + 0.5);
  }

  // ---------------------------------------------------------------- key, signal, battery

  yaoshiEnd(drag: Drag) {
    if (this.fits('action_Key', drag, 'lockConnector1')) this.unlock(this.yaoshiTween());
  }

  *yaoshiTween() {
    this.swap('#yaoshi', '#yaoshi-2');
    this.playSoundAsync('~unlock');
    // The key is set back to 1 before each glide to -1, so that all three turns look alike.
    for (let turn = 0; turn < 3; turn++) {
      this.nodeOf('#yaoshi-2').scaleX = 1;
      yield this.glide('#yaoshi-2', 0.2, { scaleX: -1 });
    }
  }

  *dianboTween() {
    this.nodeOf('#tai-2').angle = -80;
    this.playSoundAsync('~charge');
    const waves = this.nodeOf('#dianbo');
    for (let bar = 0; bar < 5; bar++) {
      yield 0.2;
      waves.opacity = 255;
      yield 0.2;
      waves.opacity = 0;
      // Five bars widen the mask by 32.5 in all, in 2 seconds.
      this.nodeOf('signalMask').width += 6.5;
    }
  }

  batteryEnd(drag: Drag) {
    if (this.fits('action_Phone', drag, 'lockConnector3')) this.unlock(this.batteryTween());
  }

  *batteryTween() {
    this.hide('battery');
    this.playSoundAsync('~charge');
    yield this.glide('#s3-1', 1.4, { scaleY: 0.7 });
    this.swap('#s3-2', '#s3-3');
    yield this.glide('#s3-1', 0.8, { scaleY: 1 });
  }

  // ---------------------------------------------------------------- melon and chilli

  watermelonEnd(drag: Drag) {
    // The melon takes two drops. The whole fruit goes to her mouth, which only plays eat and
    // leaves the gate current. The rind then goes to the lock, whose zone eat has shown. The last
    // branch tests the bare rectangle of the lock, so a whole melon dropped there gets a remark.
    if (this.fits('action_Wotermelon', drag, 'watermelonConnector')) this.play(this.eat());
    else if (this.fits('action_Wotermelon', drag, 'lockConnector4')) {
      this.swap('watermelon', 'fittedRind');
      this.unlock();
    } else if (this.isImplement('action_Wotermelon') && this.checkInRect(drag.location, 'lockConnector4')) {
      this.speak('girlSay', 'level4046.added2');
    }
  }

  private *eat() {
    this.pin('watermelon');
    this.swap(['#gua', 'besideMelon'], 'mouthful');
    this.playSoundAsync('~chew');
    this.loop('girlSpine1', 'animation2');
    yield 0.5;
    this.loop('girlSpine1', 'animation');
    this.swap('mouthful', ['#gua-2', 'lockConnector4']);
    const melon = this.drag('watermelon');
    // The same item is used again as the rind, so dragging is switched back on before it returns
    // to its place.
    melon.isDrag = melon.isBack = true;
    melon.back();
  }

  lajiaoStart() {
    this.nodeOf('pepper').opacity = 255;
  }

  lajiaoEnd(drag: Drag) {
    // Runs for every drop, fitting or not, before the outcome is looked at.
    this.putBack('pepper', []);
    if (this.fits('action_Pepper', drag, 'dogNode')) this.unlock(this.dogTween());
    else if (this.isImplement('action_Pepper') && this.zoneUnder(drag, ['#s5', 'watermelonConnector'])) {
      this.speak('girlSay', 'level4046.added1');
    }
  }

  *dogTween() {
    // Read before the dog runs off, as this is where it returns to. The way back is not waited
    // for, so the door already opens meanwhile.
    const { x, y } = this.nodeOf('dogNode');
    this.drag('#lajiao').isDrag = false;
    this.hide('#lajiao');
    this.playSoundAsync('~chew');
    this.loop('dog', 'burning');
    yield this.moveTo('dogNode', 227, 148, 0.5);
    this.playSoundAsync('~fire', false, 1, 0.8);
    yield this.scaleTo('#huo', 1, 0.2);
    for (const size of [0.9, 1, 0.9, 1, 0.9, 1]) yield this.scaleTo('#huo', size, 0.1);
    this.hide('#huo');
    this.loop('dog', 'after');
    this.moveTo('dogNode', x, y, 0.5);
  }

  // ---------------------------------------------------------------- the lock that counts

  /** No finger ever gets to nought. */
  private pressed() {
    this.swap('#s6-2', '#s6-1');
    this.playSoundAsync('~tap');
    // Counts from 100 down to 10 and then jumps back: 11 gives 10, and the next press gives 100.
    this.passNum = this.passNum > 10 ? this.passNum - 1 : 100;
    this.label('lockLabel').text = String(this.passNum);
  }

  niaoEnd(drag: Drag) {
    if (this.fits('action_Bird', drag, 'lockConnector6')) this.unlock(this.niaoTween());
  }

  *niaoTween() {
    this.swap(['niao', 'passTouch'], 'niao-2');
    this.playSoundAsync('~woodpecker', true, 1, 2);
    this.toAndFro('niao-2', { x: 20 }, { x: 40 }, 0.01);
    const from = this.passNum;
    // The count lies between 10 and 100, so taking 100 off ends at nought or below: 37 rolls down
    // to -63.
    this.passNum -= 100;
    yield this.rollNumber('lockLabel', from, this.passNum, 2);
    this.calm('niao-2');
    this.after(0.9, () => this.show('dizzyBird'));
  }

  // ---------------------------------------------------------------- pole, song, thunder

  poleVerticalEnd(drag: Drag) {
    if (this.fits('action_Pole', drag, 'lockConnector7')) this.unlock(this.topple());
  }

  private *topple() {
    this.swap('poleVertical', 'poleTransverse');
    this.playSoundAsync('~fall');
    yield this.turnTo('poleTransverse', 110, 0.5);
    // It springs back, never to be straight again.
    this.after(0.4, () => this.turnTo('poleTransverse', -9, 0.4));
  }

  flowerEnd(drag: Drag) {
    if (this.fits('action_Flower', drag, 'lockConnector8')) this.unlock(this.sing());
  }

  private *sing() {
    this.pin('flower');
    this.nodeOf('flower').setPosition(55, 236);
    this.loop('flowerSpine', 'animation');
    this.hush('girlSay');
    this.subtitle('level4046.sound53');
    yield this.glide('#s8-1', 3, { scaleY: 1 });
    this.swap('flower', 'encore');
  }

  /**
   * Either cloud may be dropped on the other, so both handlers share one check and differ only in
   * the target.
   */
  yunEnd = (drag: Drag) => this.yunAll(drag, '#yun2');
  yun2End = (drag: Drag) => this.yunAll(drag, '#yun');

  yunAll(drag: Drag, other: string) {
    if (this.fits('action_Ligihtning', drag, other)) this.unlock(this.leiTween());
  }

  *leiTween() {
    this.swap(['#yun', '#yun2'], 'cloud');
    this.blink('#lei-2', 0.05);
    yield 0.1;
    this.playSoundAsync('~zap');
    this.loop('keeper', 'awake');
    yield this.scaleTo('#lei', 1, 0.1);
    this.swap('#lei-2', ['#s9-1', '#s9-2']);
    yield 0.5;
    // The clouds return before the door has opened. Merging them again is harmless, as no gate is
    // current by then.
    this.swap('cloud', ['#yun', '#yun2']);
  }
}
