import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { ActionEntry } from 'Script/Game/Level';
import { type Drag, level } from 'Script/Game/Level';
import { thingAt } from 'Script/Game/Tool/drawn';
import type { Story } from 'engine';
import { Baths } from './Baths';

interface ChildConnector {
  nodeStr: string;
  /** The action that a child dropped there is. */
  type: string;
  tureFunc: (action: string) => Story | undefined;
}

/** Body and head of a child, and how it comes out of the bath. */
const inHand = ['heldBody', 'heldHead', 'heldClean'];
const onHeap = (i: number) => [`child_${i}_1`, `child_${i}_2`, `clean_${i}`];

/** Fourteen children have found the mud. There is one mother, one tub and one piece of soap. */
@level('LevelRaver40_4076')
export class LevelRaver40_4076 extends Baths {
  override traps = ['childAll'];
  /** The programme that the switch is at. */
  tvNum = 1;
  /** Whoever sits there is in the hand, and the one on top has come down there instead. */
  private grasped = 0;

  override actionConfig: Record<string, ActionEntry> = {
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
    TV1: { soundName: 'level4076.sound14', tipIndex: -1, loses: true },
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

  override startGame() {
    this.orderDrawing();
    this.drag('childAll').zIndex = this.nodeOf('childAll').zIndex;
    this.nodeOf('childMove').zIndex = 99;
    this.playSaySound('level4076.sound16');
    this.hideSpine();

    this.onSlide('#men22', MovingDir.LEFT, () => this.slideDoor());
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
    this.hideParts('TVSpine1', 'wa', 'dirt');
    this.hideParts('TVSpine2', 'wa');
    this.hide(['TVSpine1', 'TVSpine2']);
  }

  private slideDoor() {
    this.open({ hide: '#men22', show: ['slidingDoor', 'xlmConnector1', 'xlmConnector2', 'xlmConnector3'] });
    this.moveBy('slidingDoor', -124, 0, 0.25);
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
    const heap = this.nodeOf('childMoveAll');
    const seen = thingAt(heap, drag.location);
    // Each of them is two pictures.
    this.grasped = seen ? Math.floor(heap.children.indexOf(seen) / 2) : this.childNum;
    this.redraw(inHand, onHeap(this.grasped));
    this.redraw(onHeap(this.grasped), onHeap(this.childNum));
    this.hide(this.nextChild());
  }

  childAllEnd(drag: Drag) {
    const hand = this.nodeOf('childMove');
    hand.opacity = 0;
    const place = this.childConnectorArr.find(({ nodeStr }) => this.droppedOn(drag, nodeStr));
    if (!place) {
      if (this.droppedOn(drag, 'washboardConnector')) this.playSaySound('level4076.addedAbs');
      if (this.droppedOn(drag, 'xlmConnector1')) this.playSaySound('level4076.addedFull');
      this.redraw(onHeap(this.grasped), inHand);
      return this.putBack('childMove', this.nextChild());
    }

    this.childConnectorArr.splice(this.childConnectorArr.indexOf(place), 1);
    this.childNum++;
    this.nodeOf('childAll').height -= 40;
    this.moveBy('flies', 0, -29, 0.3);
    if (this.childNum === this.articleMax) this.pin('childAll');
    this.actionBegin(place.type);
    const story = place.tureFunc.call(this, place.type);
    if (story) this.play(story);
    if (this.childNum === this.articleMax && !this.isDecided) this.celebrate(place.type);
  }

  /** Body and head of the child on top. */
  private nextChild = () => [`child_${this.childNum}_1`, `child_${this.childNum}_2`];

  washboardEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'washboardConnector')) return;
    this.swap(['washboard', 'washboardConnector'], 'manConnector');
    this.showParts('manSpine', 'bbx_5');
  }
}
