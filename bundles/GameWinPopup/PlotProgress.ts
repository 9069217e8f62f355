import { SpriteUtils } from 'Script/Core/Utils/SpriteUtils';
import { GameManager, type PlotStageConfig } from 'Script/Game/Manager/GameManager';
import { levelsInWords } from 'Script/Game/UI/levelsInWords';
import { Button, ClipPlayer, Label, type Node, ProgressBar, tween } from 'engine';
import { placeOf, type StageWindow, shareOf, stops, windowsOf } from './stages';

type Look = 'got' | 'lit' | 'gray';
/** From the middle of the house to the words beside it, and to where the button ends: it shrinks under the finger. */
const [besideHouse, houseEnd, wordsEnd] = [160, 85, 300];
const shiftTo = [-600, -400, -210, 0, 210];
/** From the panel's middle: here a gift that moves out begins to fade, and here it is gone, still on the panel. */
const [clear, gone] = [210, 300];

/** The way to the next part of the home: three gifts on a bar, along which the house rides. */
export class PlotProgress {
  private readonly bar: ProgressBar;
  private readonly home: Node;
  private readonly windows = windowsOf(GameManager.getInstance().plotConfig);
  private readonly place: number;
  private readonly window: StageWindow<PlotStageConfig>;

  /** `levels` is how many are completed, with the one just won. */
  constructor(
    private readonly node: Node,
    private readonly levels: number,
  ) {
    this.bar = node.getComponent(ProgressBar)!;
    this.home = node.child('home')!;
    const before = levels - 1;
    this.place = placeOf(GameManager.getInstance().plotConfig, before);
    this.window = this.windows[this.place];
    this.showGifts(1, this.window.stages);
    this.bar.progress = shareOf(this.window, before);
    this.show(1, this.looksAt(before));
    this.ride();
    tween(this.bar)
      .to(0.5, { progress: shareOf(this.window, levels) })
      .call(() => this.arrive())
      .start();
  }

  /** The house follows the bar's end, and no gift leaves the panel. */
  ride() {
    const { totalLength, progress } = this.bar;
    this.home.x = totalLength * (progress - 0.5);
    for (const i of shiftTo.keys()) {
      const item = this.item(i + 1);
      item.opacity = (255 * (gone - Math.abs(item.x))) / (gone - clear);
    }
  }

  private looksAt(levels: number): Look[] {
    const got = this.window.stages.filter((stage) => levels >= stage.upgradeConditions).length;
    return this.window.stages.map((_, i) => (i < got ? 'got' : i === got ? 'lit' : 'gray'));
  }

  private arrive() {
    const { stages, isLast } = this.window;
    const reached = stages.findIndex((stage) => stage.upgradeConditions === this.levels);
    this.show(1, this.looksAt(this.levels));
    if (reached < 0) return;
    this.dance(reached + 1);
    if (reached === 2 && !isLast) this.shift();
    else this.openHome();
  }

  /** Once the house has come to rest: the words would have to change sides on the way. */
  private openHome() {
    const button = this.home.getComponent(Button);
    if (button) button.interactable = true;
    this.ride();
    const words = this.home.child('text');
    if (words) this.showBeside(words);
    this.home.child('homeIcon')?.getComponent(ClipPlayer)?.play();
  }

  /** On the side of the panel's middle, and all of it takes the tap. */
  private showBeside(words: Node) {
    const isLeft = this.home.x > 0;
    words.active = true;
    words.x = isLeft ? -besideHouse : besideHouse;
    this.home.width = houseEnd + wordsEnd;
    this.home.anchorX = (isLeft ? wordsEnd : houseEnd) / this.home.width;
  }

  /** The next three move in; the one just reached is the first of them, or the second at the end of an even row. */
  private shift() {
    const next = this.windows[this.place + 1].stages;
    this.showGifts(3, next);
    this.show(4, ['gray', 'gray']);
    for (const [i, x] of shiftTo.entries())
      tween(this.item(i + 1))
        .to(0.5, { x })
        .start();
    const got = next.filter((stage) => stage.upgradeConditions <= this.levels).length;
    const settle = () => {
      this.show(
        3,
        next.map((_, i) => (i < got ? 'got' : i === got ? 'lit' : 'gray')),
      );
      this.dance(2 + got);
      tween(this.bar)
        .to(0.5, { progress: got > 1 ? stops.two : stops.one })
        .call(() => this.openHome())
        .start();
    };
    tween(this.node).delay(0.5).call(settle).start();
  }

  private item(number: number): Node {
    return this.node.child(`plotItem${number}`)!;
  }

  private showGifts(first: number, stages: readonly PlotStageConfig[]) {
    for (const [i, stage] of stages.entries()) {
      const item = this.item(first + i);
      const level = item.child('itemLevel')?.getComponent(Label);
      if (level) level.text = levelsInWords(stage.upgradeConditions);
      SpriteUtils.setResourceSprite(item.child('itemImage')!, `Plot/Reward/${stage.id}`);
    }
  }

  private show(first: number, looks: Look[]) {
    for (const [i, look] of looks.entries()) {
      const item = this.item(first + i);
      const image = item.child('itemImage')!;
      item.child('isGet')!.active = look === 'got';
      item.child('light')!.active = look === 'lit';
      SpriteUtils.setSpriteGray(image, look === 'gray');
      image.getComponent(ClipPlayer)?.stop();
    }
  }

  private dance(number: number) {
    this.item(number).child('itemImage')?.getComponent(ClipPlayer)?.play();
  }
}
