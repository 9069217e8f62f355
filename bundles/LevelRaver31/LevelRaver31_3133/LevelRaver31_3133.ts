import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import type { Node, TouchEvent } from 'engine';

/** Which sister comments with which line, and the hint that is done with; what goes, and what comes. */
const fix = (sister: number, line: number, tipIndex: number, hideNodeArr: string[], showNodeArr: string[]): ActionEntry => ({
  value: 10,
  sayName: `woman${sister}All`,
  soundName: `level3133.sound${line}`,
  tipIndex,
  hideNodeArr,
  showNodeArr,
});

/** Three sisters on the stairs, for the Christmas card to their mother. */
@level('LevelRaver31_3133')
export class LevelRaver31_3133 extends LevelPhotoFix {
  // biome-ignore format: a table
  override actionConfig: Record<string, ActionEntry> = {
    belt: { item: 'yaodaiDrag', to: 'duziConnector', ...fix(3, 6, 0, ['#duzi'], ['#yaodai2']) },
    makeUp: { item: 'huazpDrag', to: 'hzpConnector', ...fix(2, 7, 1, ['#longtu'], ['rouge']) },
    dress: { item: 'qipaoDrag', to: 'woman2Connector', ...fix(2, 5, 2, ['#duanx'], ['#qipao']) },
    heels: { item: 'ggxDrag', to: 'ggxConnector', ...fix(1, 8, 3, ['slippers'], ['#ggx2']) },
    hair: { tap: 'tofaClickNode', ...fix(1, 2, 4, ['#tofa'], ['#mhb']) },
    stockings: { slide: ['huotuiClickNode', MovingDir.DOWN], ...fix(1, 3, 5, ['#huotui', 'huotuiClickNode'], ['#heisi1']) },
    bun: { item: 'baoziDrag', to: 'tosConnector', ...fix(3, 9, 6, ['#sho33'], ['#tos2', '#sho333']) },
    candy: { value: 10, tipIndex: 7 },
    thumb: { tap: 'woman2HandClickNode', ...fix(2, 4, 8, ['#shos2'], ['#sho1']) },
    hat: { item: 'maozi2Drag', to: 'maozi1Connector', ...fix(1, 10, 9, [], ['#maozi1(2)']) },
    rubbish: { item: 'lajiDrag', to: 'lajiConnector', ...fix(2, 11, 10, ['#lw2', '#lw3'], ['#lw1']) },
    egg: { item: 'danDrag', to: 'pziConnector', ...fix(3, 14, 11, [], ['dan']) },
  };
  override progressNumAll = 120;
  override smilers = ['eldestFace', 'middleFace', 'youngestFace'];
  /** The rubbish lies beside its box. */
  override leastCarry = 40;

  override startGame() {
    super.startGame();
    this.onceClick('liwu1ClickNode', () => this.swap(['liwu1ClickNode', '#lw7', '#qzijiao'], ['#lw6', 'qipaoDrag']));
    // Whoever wants the egg first pulls at its nest.
    this.onTapOrPull('nest', () => this.isDone('candy') || this.speak('woman3All', 'level3133.sound18'), false);
    this.onTapOrPull('scribbles', () => this.speak('woman2All', 'level3133.addedMarker'), false);
    // They sag under the finger, to show which way they go.
    this.nodeOf('huotuiClickNode').on('touchstart', () =>
      this.after(this.moveBy('#huotui', 0, -14, 0.12), () => this.moveBy('#huotui', 0, 14, 0.2)),
    );
  }

  override addProgress() {
    this.fillTo('#jindutiao1', 0.5, { fillRange: this.speedNum / this.progressNumAll });
  }

  /** The eldest wants it for herself. */
  maozi2DragMissed(drag: Drag) {
    if (this.zoneUnder(drag, ['hzpConnector', 'tosConnector', 'portrait'])) this.speak('woman1All', 'level3133.addedHat');
  }

  /** Who has taken her legs for hams serves them. */
  protected override fallsShort(area: Node, event: TouchEvent, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (this.checkInRect(event.location, 'pziConnector')) this.speak('woman3All', 'level3133.addedHam');
  }

  /** The plate is kept for the egg. */
  baoziDragMissed(drag: Drag) {
    if (this.droppedOn(drag, 'pziConnector')) this.speak('woman3All', 'level3133.sound17');
  }

  // ---------------------------------------------------------------- the nest

  tanggDragEnd(drag: Drag) {
    if (this.droppedOn(drag, 'tangConnector')) this.play(this.giggle());
  }

  *giggle() {
    this.pin('tanggDrag');
    this.swap(['tanggDrag', 'tangConnector'], 'stick');
    this.actionFinish('candy');
    this.playSound('~chew');
    this.swing('#tofa2', 7, 0.12);
    yield 3;

    this.playSaySound('level3133.sound13', 'woman3All');
    this.swap('stick', ['#txiao', '#zuix']);
    yield 0.5;

    this.swap('#tofa2', ['danDrag', 'fallenNest']);
    yield this.moveTo('danDrag', 130, -500, 0.5);
    this.unpin('danDrag', { x: 130, y: -500 });
    this.hide(['#txiao', '#zuix']);
  }

  // ---------------------------------------------------------------- the card

  override sayCheese() {
    super.sayCheese();
    this.play(this.takePhoto());
  }

  *takePhoto() {
    this.subtitle('level3133.sound15');
    this.show('photo');
    yield this.scaleTo('#xiangkuang', 1.5, 0.5);
    yield this.scaleTo('#xiangkuang', 1, 0.5);

    this.playSoundAsync('~cameraShutter', false, 2);
    yield this.fadeTo('light', 255, 0.2);
    this.swap('#xiangkuang', 'dusk');
    yield this.fadeTo('light', 0, 0.2);
    // Nothing is to lie over the finished card.
    for (const sister of ['woman1All', 'woman2All', 'woman3All']) this.hush(sister);
    this.glide('#xiangpian', 0.5, { y: 0, opacity: 255 });
  }

  /** The card is to be looked at. */
  override secondsToEnding() {
    return 5;
  }
}
