import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, LevelActionTable } from 'Script/Game/Level/LevelActionTable';
import { type Drag, level } from 'Script/Game/Level/LevelDramaBase';
import { MovingDir } from 'Script/Game/Tool/ToolDrag';
import { type Node, Sprite, type Story } from 'engine';

interface ChildConnector {
  nodeStr: string;
  /** The action that a child dropped there is. */
  type: string;
  tureFunc: (action: string) => Story | undefined;
}

/** Fourteen children have found the mud. There is one mother, one tub and one piece of soap. */
@level('LevelRaver40_4076')
export class LevelRaver40_4076 extends LevelActionTable {
  /** The programme that the switch is at. */
  tvNum = 1;
  /** Children taken off the heap, and those that are clean. */
  childNum = 0;
  articleNum = 0;
  articleMax = 14;

  actionConfig: Record<string, ActionEntry> = {
    MaMa: { soundName: 'level4076.sound1', tipIndex: 0 },
    BaBa: { soundName: 'level4076.sound2', tipIndex: 1 },
    YeYe: { soundName: 'level4076.sound3', tipIndex: 2 },
    Xlm1: { soundName: 'level4076.sound4', tipIndex: -1 },
    Xlm2: { soundName: 'level4076.sound4', tipIndex: -1 },
    Xlm3: { soundName: 'level4076.sound4', tipIndex: 3 },
    Cat: { soundName: 'level4076.sound7', tipIndex: 4 },
    Dog: { soundName: 'level4076.sound8', tipIndex: 5 },
    FishTank: { tipIndex: 6 },
    Washer: { tipIndex: 7 },
    Toilet: { tipIndex: 8 },
    Hanger: { tipIndex: 9 },
    WaterDispenser: { tipIndex: 10 },
    TV1: { soundName: 'level4076.sound14', tipIndex: -1 },
    TV2: { soundName: 'level4076.sound15', tipIndex: 11 },
  };

  /** Who and what washes. Each takes one child; of several in one place the first takes the next. */
  childConnectorArr: ChildConnector[] = [
    { nodeStr: 'womanConnector', type: 'MaMa', tureFunc: this.maMaWaWaTween },
    { nodeStr: 'manConnector', type: 'BaBa', tureFunc: this.baBaWaWaTween },
    { nodeStr: 'yeyeConnector', type: 'YeYe', tureFunc: this.yeYeWaWaTween },
    { nodeStr: 'xlmConnector1', type: 'Xlm1', tureFunc: this.xlmWaWaTween1 },
    { nodeStr: 'xlmConnector2', type: 'Xlm2', tureFunc: this.xlmWaWaTween2 },
    { nodeStr: 'xlmConnector3', type: 'Xlm3', tureFunc: this.xlmWaWaTween3 },
    { nodeStr: 'catConnector', type: 'Cat', tureFunc: this.catWaWaTween },
    { nodeStr: 'dogConnector', type: 'Dog', tureFunc: this.dogWaWaTween },
    { nodeStr: 'fishTankConnector', type: 'FishTank', tureFunc: this.fishTankWaWaTween },
    { nodeStr: 'washerConnector', type: 'Washer', tureFunc: this.washerWaWaTween },
    { nodeStr: 'toiletConnector', type: 'Toilet', tureFunc: this.toiletWaWaTween },
    { nodeStr: 'windowConnector', type: 'Hanger', tureFunc: this.hangerWaWaTween },
    { nodeStr: 'waterDispenserConnector', type: 'WaterDispenser', tureFunc: this.waterDispenserWaWaTween },
    { nodeStr: 'TVConnector1', type: 'TV1', tureFunc: this.TVWaWaTween1 },
    { nodeStr: 'TVConnector2', type: 'TV2', tureFunc: this.TVWaWaTween2 },
  ];

  startGame() {
    this.orderDrawing();
    this.drag('childAll').zIndex = this.nodeOf('childAll').zIndex;
    this.nodeOf('childMove').zIndex = 99;
    this.playSaySound('level4076.sound16');
    this.hideSpine();

    this.onSlide('#men22', MovingDir.LEFT, () => this.open({ hide: '#men22', show: ['xlmConnector1', 'xlmConnector2', 'xlmConnector3'] }));
    this.onceClick('#csmen', () => this.open({ hide: '#csmen', show: 'toiletConnector' }));
    this.onceClick('windowTouch', () => this.open({ hide: '#chuangh2', show: ['#chuangh3', 'windowConnector'] }));
    this.onceClick('TVTouch', () => {
      this.hide('#ds11');
      this.tvProgram2();
    });
    this.onClick('TVBtmTouch', () => (this.tvNum === 1 ? this.tvProgram2() : this.tvProgram1()));

    this.catTween();
    this.rainTween();
    this.childTween();
  }

  /** Nobody is in the baths yet, and he has no washboard. */
  hideSpine() {
    this.hideParts('mamaSpine', 'bathed', 'zangbaobao');
    this.hideParts('manSpine', 'bbx_0', 'bbx_4', 'bbx_5', 'bbx_8');
    this.hideParts('yeyeSpine', 'w1', 'w2');
    this.hideParts('fishSpine', 'w2');
    this.hideParts('toiletSpine', 'w2');
    this.hideParts('TVSpine1', 'wa');
    this.hideParts('TVSpine2', 'wa');
    this.hide(['TVSpine1', 'TVSpine2']);
  }

  catTween() {
    this.flap(['#m3', '#m4']);
    this.play(this.lookAround());
  }

  *lookAround() {
    for (;;) {
      yield 0.8;
      this.nodeOf('catNode1').scaleX *= -1;
    }
  }

  rainTween() {
    this.flap(['#yu1', '#yu2']);
  }

  childTween() {
    this.swing('childMoveAll', 1, 1);
  }

  // ---------------------------------------------------------------- television

  tvProgram1() {
    this.swap(['TVSpine2', 'TVConnector2'], ['TVSpine1', 'TVConnector1']);
    this.turnTo('dial', 40, 0.1);
    this.tvNum = 1;
  }

  tvProgram2() {
    this.swap(['TVSpine1', 'TVConnector1'], ['TVSpine2', 'TVConnector2']);
    this.turnTo('dial', -40, 0.1);
    this.tvNum = 2;
  }

  // ---------------------------------------------------------------- the heap

  childAllStart(drag: Drag) {
    const hand = this.nodeOf('childMove');
    hand.setPosition(this.bg.toLocal(drag.location));
    hand.opacity = 255;
    for (const [i, child] of hand.children.entries()) child.active = i === this.childNum;
    this.hide(this.nextChild());
  }

  childAllEnd(drag: Drag) {
    const hand = this.nodeOf('childMove');
    // Another finger has just let it go.
    if (!hand.opacity) return;
    hand.opacity = 0;
    const place = this.childConnectorArr.find(({ nodeStr }) => this.droppedOn(drag, nodeStr));
    if (!place) return this.show(this.nextChild());

    this.childConnectorArr.splice(this.childConnectorArr.indexOf(place), 1);
    this.childNum++;
    this.nodeOf('childAll').height -= 40;
    this.moveBy('flies', 0, -29, 0.3);
    if (this.childNum === this.articleMax) this.pin('childAll');
    const story = place.tureFunc.call(this, place.type);
    if (story) this.play(story);
  }

  /** Body and head of the child on top. */
  private nextChild = () => [`child_${this.childNum}_1`, `child_${this.childNum}_2`];

  washboardEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'washboardConnector')) return;
    this.swap(['washboard', 'washboardConnector'], 'manConnector');
    this.showParts('manSpine', 'bbx_5');
  }

  // ---------------------------------------------------------------- the family

  *maMaWaWaTween(action: string): Story {
    const seconds = this.comment(action);
    this.hide('soap');
    this.showParts('mamaSpine', 'bathed', 'zangbaobao');
    this.putIn('mamaSpine', 'bathed');
    this.putIn('lifted');
    this.animate('mamaSpine', 'animation2');
    yield 2;
    this.hideParts('mamaSpine', 'zangbaobao');
    this.goOn('mamaSpine', 'animation2');
    this.actionFinish(action, seconds - 1);
  }

  *baBaWaWaTween(action: string): Story {
    const seconds = this.comment(action);
    this.showParts('manSpine', 'bbx_0', 'bbx_4', 'bbx_8');
    this.putIn('manSpine', 'bbx_8');
    this.animate('manSpine', 'animation');
    yield 2;
    this.hideParts('manSpine', 'bbx_0');
    this.goOn('manSpine', 'animation');
    this.actionFinish(action, seconds - 1);
  }

  *yeYeWaWaTween(action: string): Story {
    const seconds = this.comment(action);
    this.showParts('yeyeSpine', 'w1', 'w2');
    this.putIn('yeyeSpine', 'w1');
    this.animate('yeyeSpine', 'animation');
    this.playSoundAsync('刷刷刷');
    yield 2;
    this.hideParts('yeyeSpine', 'w2');
    this.goOn('yeyeSpine', 'animation');
    this.actionFinish(action, seconds - 1);
  }

  // ---------------------------------------------------------------- the laundry service

  xlmWaWaTween1(action: string): undefined {
    this.show('xlmWaWa1');
    this.putIn('xlmWaWa1');
    this.putIn('xlmSpine', 'left');
    this.actionFinish(action);
  }

  xlmWaWaTween2(action: string): undefined {
    this.show('xlmWaWa2');
    this.putIn('xlmWaWa2');
    this.putIn('xlmSpine', 'right');
    this.actionFinish(action);
  }

  *xlmWaWaTween3(action: string): Story {
    const seconds = this.comment(action);
    this.swap('xlmSpriteAll', 'xlmSpine');
    this.putIn('xlmSpine', 'middle');
    yield 1;
    this.goOn('xlmSpine', 'animation2');
    this.actionFinish(action, seconds - 1);
  }

  // ---------------------------------------------------------------- animals

  *catWaWaTween(action: string): Story {
    const seconds = this.comment(action);
    this.swap('catNode1', 'catNode2');
    this.putIn('catWaWa');
    this.playSoundAsync('猫bgm');
    this.pulse('#pao22', 1.1, 0.2);
    this.flap(['#m1', '#m2']);
    yield* this.comeClean(this.nodeOf('catWaWa').children[0]);
    this.actionFinish(action, seconds - 1);
  }

  *dogWaWaTween(action: string): Story {
    const seconds = this.comment(action);
    this.goOn('dogSpine', 'animation');
    this.show('dogWaWa');
    this.putIn('dogWaWa');
    this.playSoundAsync('舔');
    yield* this.comeClean(this.nodeOf('dogWaWa').children[0]);
    this.actionFinish(action, seconds - 1);
  }

  *fishTankWaWaTween(action: string): Story {
    this.showParts('fishSpine', 'w2');
    this.putIn('fishSpine', 'w2');
    this.playSoundAsync('母牛母牛');
    yield 1;
    this.goOn('fishSpine', 'animation2');
    this.actionFinish(action);
  }

  // ---------------------------------------------------------------- water, wherever it is

  *washerWaWaTween(action: string): Story {
    this.play(this.spin());
    yield* this.comeClean('#ww2');
    this.actionFinish(action);
  }

  *spin() {
    this.swap('#xyjgz', ['#xi', '#ww1']);
    this.putIn('washerChild');
    this.playEffect(AudioName.openDoor);
    this.playSoundAsync('洗衣机');
    this.shiver('washerNode', 1, 0.1);
    yield this.turnTo('#ww1', 1440, 2);
    this.calm('washerNode');
    this.open({ hide: '#xi', show: '#xyjgz' });
  }

  *toiletWaWaTween(action: string): Story {
    this.showParts('toiletSpine', 'w2');
    this.putIn('toiletSpine', 'w2');
    this.playSoundAsync('冲水');
    this.playSoundAsync('母牛母牛');
    yield 1;
    this.goOn('toiletSpine', 'animation2');
    this.actionFinish(action);
  }

  *hangerWaWaTween(action: string): Story {
    this.show('#bb311');
    this.putIn('#bb311');
    this.playSoundAsync('雨声');
    this.playSoundAsync('母牛母牛');
    this.play(this.dryInTheRain());
    yield* this.comeClean('#bb122', 0.4);
    this.actionFinish(action);
  }

  *dryInTheRain() {
    for (const angle of [-10, 0, 10, 0, -10, 0, 10, 0]) yield this.turnTo('jiaNode', angle, 0.2);
    this.hide(['#yu1', '#yu2', '#wm2']);
  }

  *waterDispenserWaWaTween(action: string): Story {
    this.show('#ww1_2');
    this.putIn('#ww1_2');
    this.playSoundAsync('咕噜咕噜');
    this.play(this.gurgle());
    yield* this.comeClean('#ww2_2');
    this.actionFinish(action);
  }

  *gurgle() {
    for (const [up, tall] of [
      [20, 1.2],
      [-20, 1],
      [20, 1.2],
      [-20, 1],
    ]) {
      this.glide('#shui22', 0.5, { scaleY: tall });
      yield this.moveBy('#ww1_2', 0, up, 0.5);
    }
    this.nodeOf('#shui22').opacity = 0;
  }

  /** The trap: there is nothing but mud on this channel. */
  *TVWaWaTween1(action: string): Story {
    const seconds = this.comment(action);
    this.showParts('TVSpine1', 'wa');
    this.putIn('TVSpine1', 'wa');
    this.showMask();
    this.playEffect(AudioName.yes);
    yield seconds;
    this.hideMask();
    this.gameFail();
  }

  *TVWaWaTween2(action: string): Story {
    const seconds = this.comment(action);
    this.showParts('TVSpine2', 'wa');
    this.putIn('TVSpine2', 'wa');
    this.hide('TVBtmTouch');
    yield 1;
    this.actionFinish(action, seconds - 1);
  }

  // ---------------------------------------------------------------- clean

  /** Each wash has said its line already; `delay` is what is left of it. */
  actionFinish(action: string, delay = 0) {
    const entry = this.actionConfig[action];
    if (!entry) return;
    this.playEffect(AudioName.yes);
    GameData.pushStepTips(entry.tipIndex ?? -1);
    if (++this.articleNum < this.articleMax) return;
    this.drag('childAll').destroy();
    this.swap(['mamaSpine', 'mud', 'flies'], ['proudMother', 'light', 'sparkles']);
    this.after(Math.max(0, delay), () => this.gameVictory());
  }

  private comment(action: string): number {
    return this.playSaySound(this.actionConfig[action].soundName);
  }

  *comeClean(dirt: Node | string, soaked = 0.6): Story {
    yield soaked;
    yield this.fadeTo(dirt, 0, 0.4);
  }

  /** Whoever was taken off the heap last sits there now, and is clean under the dirt: on a node, or on a figure's slot. */
  private putIn(place: string, slot?: string) {
    const frame = this.nodeOf(`clean_${this.childNum - 1}`).getComponent(Sprite)?.frame;
    if (!frame) return;
    if (slot) return this.skeleton(place).setSlotFrame(slot, frame);
    const node = this.nodeOf(place);
    node.getComponent(Sprite)!.frame = frame;
    node.setContentSize(frame.width, frame.height);
    node.anchorX = frame.data.anchorX;
    node.anchorY = frame.data.anchorY;
  }

  private goOn(figure: string, animation: string) {
    this.skeleton(figure).setAnimation(animation);
  }

  private showParts(figure: string, ...slots: string[]) {
    for (const slot of slots) SpineUtils.setSlotToBoneColor(this.skeleton(figure), slot, true);
  }

  private hideParts(figure: string, ...slots: string[]) {
    for (const slot of slots) SpineUtils.setSlotToBoneColor(this.skeleton(figure), slot, false);
  }
}
