import { Component, component, type Node, type Point, stored, tween } from 'engine';
import { EventManager } from '../Event/EventManager';
import { SysEvent } from '../Event/SysEvent';
import { NodeUtils } from '../Utils/NodeUtils';

export enum HandGuideType {
  /** Taps at the first point. */
  TIME_CLICK,
  /** Glides through all points. */
  TIME_MOVE,
  /** Never shows. */
  TIME_BEZIER,
}

/** Times are seconds. */
export interface HandGuideModel {
  /** Before idle time counts at all. */
  startTime: number;
  /** Idle time until the hand shows. */
  waitTime: number;
  /** Between two rounds of its movement. */
  delayTime: number;
  /** In the world. */
  posArr: Point[];
}

const glideSpeed = 500;

/** Shows its child "guideNode", a pointing hand, to a player who has done nothing for a while. */
@component('HandGuide')
export class HandGuide extends Component {
  @stored handGuideType = HandGuideType.TIME_CLICK;
  @stored isCountTime = false;
  @stored guideMsg: HandGuideModel = { startTime: 30, waitTime: 10, delayTime: 2, posArr: [] };
  startTime = 0;
  waittime = 0;
  guideNode: Node | null = null;

  override onLoad() {
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, this.onPlayerClick, this);
    this.guideNode = NodeUtils.getChild('guideNode', this.node);
  }

  override onDestroy() {
    EventManager.getInstance().removeEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, this.onPlayerClick, this);
  }

  override update(dt: number) {
    if (!this.isCountTime || this.guideNode?.active) return;
    this.startTime += dt;
    if (this.startTime < this.guideMsg.startTime) return;
    this.waittime += dt;
    if (this.waittime > this.guideMsg.waitTime) this.showNode();
  }

  setIsCountTime(isCountTime: boolean) {
    this.isCountTime = isCountTime;
  }

  setGuideMsg(guideMsg: HandGuideModel) {
    this.guideMsg = guideMsg;
    if (this.guideNode?.active) this.showNode();
  }

  setGuideMsgKeyData<Key extends keyof HandGuideModel>(key: Key, value: HandGuideModel[Key]) {
    this.setGuideMsg({ ...this.guideMsg, [key]: value });
  }

  onPlayerClick() {
    this.isCountTime = true;
    if (this.handGuideType === HandGuideType.TIME_CLICK) this.hideNode();
  }

  hideNode() {
    this.waittime = 0;
    if (!this.guideNode) return;
    this.guideNode.stopTweens();
    this.guideNode.active = false;
  }

  private showNode() {
    const hand = this.guideNode;
    const points = this.guideMsg.posArr.map((point) => this.node.toLocal(point));
    if (!hand || points.length === 0 || this.handGuideType === HandGuideType.TIME_BEZIER) return;
    hand.stopTweens();
    hand.active = true;
    if (this.handGuideType === HandGuideType.TIME_CLICK) this.tapAt(hand, points[0]);
    else this.glide(hand, points);
  }

  private tapAt(hand: Node, { x, y }: Point) {
    hand.setPosition(x + 100 * hand.scaleX, y - 35 * hand.scaleY);
    const tap = tween(hand).to(0.2, { angle: 30 }).to(0.2, { angle: 0 });
    tween(hand).repeatForever(tween(hand).repeat(2, tap).delay(this.guideMsg.delayTime)).start();
  }

  /** One round. The next one sets out from its end, so it takes its own time. */
  private glide(hand: Node, points: Point[]) {
    const round = tween(hand);
    let from = hand.position;
    for (const { x, y } of points) {
      const to = { x: x + 70 * hand.scaleX, y: y - 35 };
      round.to(Math.hypot(to.x - from.x, to.y - from.y) / glideSpeed, to);
      from = to;
    }
    round.delay(this.guideMsg.delayTime).call(() => this.glide(hand, points));
    round.start();
  }
}
