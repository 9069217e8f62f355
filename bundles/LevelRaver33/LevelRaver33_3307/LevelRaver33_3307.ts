import { t } from 'Script/Core/I18n/translate';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelDragRules, level, ScrollingBackdrop, type TouchNodeDo } from 'Script/Game/Level';
import { type Node, type TouchEvent, tween } from 'engine';

/** The hint that is done with, the km/h that it brings, and his line. */
const boost = (tipIndex: number, value: number, line: number): TouchNodeDo => ({
  tipIndex,
  value,
  soundName: `level3307.sound${line}`,
  sayName: 'manSay',
});

/** With every boost, scenery and wheels need only this share of their time. */
const quicker = 0.8;
const speeds = Array.from({ length: 12 }, (_, boosts) => 100 / (0.3 * quicker ** boosts));

/** He only went out for spring onions, and then somebody laughed at his moped. */
@level('LevelRaver33_3307')
export class LevelRaver33_3307 extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    helmet: {
      ...boost(0, 15, 4),
      slide: ['toukuiTouchNode', MovingDir.TOP],
      showNodeArr: ['toufaSp'],
      func: () => this.blowAway('toukui'),
    },
    coat: {
      ...boost(1, 20, 5),
      slide: ['clothTouchNode', MovingDir.ALL],
      hideNodeArr: ['manLeftCloth'],
      func: () => this.blowAway('manCloth'),
    },
    burger: { ...boost(2, 40, 10), item: 'hanbaoDrag', still: 'hanbao0', to: 'manConnector', func: () => this.hanbaoDragFunc() },
    lamp: { ...boost(3, 60, 12), item: 'dengDrag', to: 'dengConnector', closes: true, func: () => this.dengDragFunc(), scheduleTime: 0 },
    cloud: { ...boost(4, 50, 14), item: 'cloudDrag', to: 'cloudConnector', func: () => this.cloudDragFunc(), scheduleTime: 0 },
    sun: { ...boost(5, 50, 17), item: 'sunDrag', to: 'sunConnector', func: () => this.sunDragFunc() },
    oil: { ...boost(6, 25, 18), item: 'youDrag', to: 'youConnector', func: () => this.youDragFunc(), scheduleTime: 0 },
    pocket: { slide: ['knifeTouchNode', MovingDir.ALL], uncounted: true, func: () => this.drawKnife() },
    knife: { ...boost(7, 25, 20), item: 'knifeDrag', still: 'knife0', to: 'knifeConnector', func: () => this.knifeDragFunc() },
    lid: {
      slide: ['xiangTouchNode', MovingDir.TOP],
      uncounted: true,
      func: () => this.open({ hide: ['xiangClose', 'xiangTouchNode'], show: ['xiangOpenAll', 'paoDrag'] }),
    },
    rocket: { ...boost(8, 50, 22), item: 'paoDrag', still: 'pao0', to: 'paoConnector', func: () => this.paoDragFunc() },
    box: { ...boost(9, 20, 6), slide: ['xiangThrowTouchNode', MovingDir.DOWN], func: () => this.blowAway('xiangOpenAll') },
    tow: {
      tipIndex: 10,
      value: 50,
      soundName: 'level3307.sound7',
      func: () => this.makeWayForPlane(),
      showNodeArr: ['tielian'],
      hideNodeArr: ['phoneDetail', 'phoneClickNode'],
    },
  };
  override speedNum = 15;
  override totalNum = 420;
  /** Seconds for a sixth of a turn. */
  private wheelSpeed = 0.1;
  private readonly backdrop = new ScrollingBackdrop(this, ['bjAll'], { speeds });

  override startGame() {
    this.showSpeed();
    this.allTouchCheck();
    this.offerTow();
    this.onTapOrPull('hungryGull', () => {
      this.hide('hungryGull');
      if (!this.isDecided) this.speak('manSay', 'level3307.addedGull');
    });
    this.spin(['otherWheel1', 'otherWheel2'], 0.5);
    this.wheelMoveAnim();
    this.toAndFro('streaks', { x: 50 }, { x: -50 }, 0.08);
    this.play(this.beforeDo());
  }

  *beforeDo() {
    const { speedNum } = this;
    yield this.speak('peopleSay', 'level3307.sound3');
    this.moveBy('otherAll', 500, 0, 1);
    this.swap('dozing', 'meimao');
    if (this.speedNum === speedNum) this.speak('manSay', 'level3307.sound2');
  }

  wheelMoveAnim() {
    this.spin(['backWheelAll', 'frontWheelAll'], 6 * this.wheelSpeed);
  }

  private spin(wheels: readonly string[], seconds: number) {
    for (const wheel of wheels) {
      this.calm(wheel);
      const turn = tween().set({ angle: 0 }).to(seconds, { angle: -360 });
      this.forever(wheel, turn);
    }
  }

  // ---------------------------------------------------------------- the boosts

  private blowAway(ballast: string) {
    this.playSoundAsync('~whoosh');
    this.after(this.moveBy(ballast, -700, 120, 0.4), () => this.hide(ballast));
  }

  hanbaoDragFunc() {
    this.show(['fangpiSp', 'hungryGull']);
    this.playSoundAsync('~fartShort');
  }

  *dengDragFunc() {
    this.playSoundAsync('~fire');
    this.show('penhuoSp');
    yield this.animate('penhuoSp', 'animation');
    this.loop('penhuoSp', 'animation2');
  }

  *cloudDragFunc() {
    this.show(['leipiSp', 'charged']);
    this.playSoundAsync('~thunder');
    yield this.getDuration('level3307.sound14');
    this.hide('leipiSp');
  }

  sunDragFunc() {
    this.playSoundAsync('~fire');
    this.show(['huolun1', 'huolun2']);
  }

  *youDragFunc() {
    this.show('daoAll');
    yield 0.5;
    this.show('youdi');
    yield 0.5;
    this.hide('daoAll');
  }

  dengDragMissed = (drag: Drag) => {
    if (!this.isDecided && !isSlip(drag)) this.speak('manSay', 'level3307.addedLamp');
  };
  hanbaoDragMissed = (drag: Drag) => {
    const isThere = this.isShown('xiangClose') || this.isShown('xiangOpenAll');
    if (isThere && !this.isDecided && this.droppedOn(drag, 'boxConnector')) this.speak('manSay', 'level3307.addedDelivery');
  };
  sunDragMissed = (drag: Drag) => this.lightsRocket(drag) || this.refuse(drag, 'level3307.added2');
  cloudDragMissed = (drag: Drag) => this.lightsRocket(drag);
  knifeDragMissed = (drag: Drag) => {
    const isAttack = !this.isDecided && this.droppedOn(drag, 'rival');
    if (isAttack) this.speak('manSay', 'level3307.addedRival');
    else this.refuse(drag, 'level3307.added3');
  };
  /** It stands in the box: who swipes that has it in the hand. */
  paoDragMissed = () => this.speak('manSay', 'level3307.addedBox');

  /** Not in the box. */
  private lightsRocket(drag: Drag): boolean {
    const isTried = !this.isDecided && this.droppedOn(drag, 'paoDrag');
    if (isTried) this.speak('manSay', 'level3307.addedBox');
    return isTried;
  }

  /** He wants neither a tan nor a shave. */
  private refuse(drag: Drag, line: string) {
    if (!this.isDecided && this.droppedOn(drag, 'manConnector')) this.speak('manSay', line);
  }

  /** One sees that the helmet gives way, and hears what lies under it. */
  protected override fallsShort(area: Node, event: TouchEvent, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (area.name === 'toukuiTouchNode') this.speak('manSay', 'level3307.addedHelmet');
  }

  drawKnife() {
    this.playSoundAsync('~cloth');
    this.swap('knifeHandle', ['knife0', 'knifeDrag']);
  }

  knifeDragFunc() {
    this.playSoundAsync('~cutCloth');
    this.swap(['frontWheel1', 'backWheel1'], ['frontWheel2', 'backWheel2']);
  }

  paoDragFunc() {
    this.playSoundAsync('~fireworkStart');
    this.show(['paoSp', 'xiangThrowTouchNode', 'throwAway']);
  }

  private offerTow() {
    this.onClick('phoneClickNode', () => this.show('phoneDetail'));
    this.deafAtFirst('phoneDetail');
    this.onClick('phoneDetail', () => this.hide('phoneDetail'));
    this.onceClick('phoneBtn', (event) => {
      event.stopPropagation();
      this.act('tow');
    });
  }

  /** The sun may still be needed. */
  makeWayForPlane() {
    const home = { x: 0, y: this.drag('sunDrag').initPos.y };
    this.unpin('sunDrag', home);
    this.moveTo('sunDrag', home.x, home.y, 0.2);
  }

  // ---------------------------------------------------------------- the race

  /** The phrase has a gap for the number. */
  private showSpeed() {
    this.label('speedNum').text = t('ui.LevelRaver33_3307.text5').replace(/\u00a0+/, ` ${this.speedNum}`);
  }

  override actionSpoken(entry: ActionEntry, seconds: number) {
    this.speaker('peopleSay').hush();
    this.showMask();
    this.after(seconds, () => {
      this.hideMask();
      if (entry === this.allTouchNodeDo.tow && !this.isDecided) this.speak('manSay', 'level3307.sound8');
    });
  }

  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    this.showSpeed();
    this.nodeOf('streaks').opacity = (255 * this.speedNum) / this.totalNum;
    this.backdrop.next();
    this.wheelSpeed *= quicker;
    this.wheelMoveAnim();
    if (this.speedNum >= 300) this.swap('sneer', 'worry');
    if (this.speedNum >= this.totalNum) this.overtake();
    else if (this.speedNum >= 200) this.moveTo('otherAll', this.speedNum >= 300 ? 50 : 300, 0, 0.5);
  }

  overtake() {
    this.swap(['worry', 'meimao'], ['jingyaFace', 'dozing']);
    this.moveTo('otherAll', -700, 0, 2);
    this.moveBy('gull', -500, 60, 1.2);
    this.turnTo('wheelie', 10, 0.6);
    this.turnTo('tielian', -12, 0.6);
  }

  override allActionsDone() {
    this.swap('dozing', 'manSmile');
    const seconds = this.speak('manSay', 'level3307.sound23');
    this.gameVictory(seconds);
    // It would shine through the popup's last row.
    this.after(seconds, () => this.fadeTo('meter', 0, 0.3));
  }
}
