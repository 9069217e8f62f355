import type { LevelDramaBase } from 'Script/Game/Level';
import type { Story } from 'engine';
import type { Captive } from './Captive';

/** What is seen of each step of the first aid, until it counts. */
export class Treatments {
  readonly byThing: Record<number, () => Story> = {
    1: () => this.bandage(),
    2: () => this.plaster(),
    3: () => this.rinse(),
    4: () => this.iodine(),
    5: () => this.torch(),
    6: () => this.alcohol(),
    7: () => this.lockPick(),
    8: () => this.gauze(),
    9: () => this.food(),
    10: () => this.wine(),
    11: () => this.compress(),
  };

  constructor(
    private readonly level: LevelDramaBase,
    private readonly man: Captive,
  ) {}

  private wince(seconds: number, groan: string) {
    this.man.look('brave', seconds);
    this.level.subtitle(`level4088.${groan}`);
  }

  private *torch() {
    const { level } = this;
    level.swap(['#s-1', '1_10Connector'], ['torch', '#s-2', '#s-3']);
    level.playSoundAsync('~fire');
    yield 1.4;
    yield level.glide('snakeNode', 0.2, { y: 600, opacity: 0 });
    level.hide('torch');
  }

  *shirt() {
    const { level } = this;
    level.playSoundAsync('~rub');
    level.swap(['chenyi', 'sleeves', 'touchNode'], 'shirtDown');
    this.man.look('shy');
    yield level.subtitle('level4088.sound13');
    this.man.look('plain');
  }

  private *rinse() {
    const { level } = this;
    const drop = level.nodeOf('#cxy-1');
    this.wince(2, 'sound19');
    level.show('water');
    level.turnTo('#cxy', 60, 0.2);
    for (let i = 0; i < 4; i++) {
      drop.y = 32;
      drop.scale = 0;
      yield 0.2;
      yield level.scaleTo(drop, 1, 0.1);
      yield level.glide(drop, 0.2, { y: -160 });
    }
    level.hide('water');
  }

  private *gauze() {
    const { level } = this;
    this.wince(1.2, 'addedSweet');
    level.show('gauzeStrokes');
    for (let i = 0; i < 3; i++) {
      level.playSoundAsync('~rub');
      yield level.moveTo('gauze', 135, -225, 0.2);
      yield level.moveTo('gauze', 15, 110, 0.2);
    }
    level.hide('gauzeStrokes');
  }

  private *iodine() {
    const { level } = this;
    this.wince(1.8, 'sound13');
    level.show('iodophor');
    for (const [x, y] of [
      [-96, 148],
      [200, 64],
      [150, -85],
    ]) {
      yield level.moveTo('#df-1', x, y, 0.2);
      yield* this.level.jiggle('#df-1', 30, 0, 2);
    }
    level.hide('iodophor');
  }

  private *compress() {
    this.wince(1, 'added1');
    this.level.show('bengdai');
    yield 1;
  }

  private *bandage() {
    const { level } = this;
    const turns = ['bandage_1', 'bandage_2'];
    this.wince(2, 'addedBetter');
    for (const turn of turns) {
      level.playSoundAsync('~page');
      level.show(turn);
      yield level.glide(turn, 1, { scaleX: 1 });
    }
    level.hide(turns);
  }

  private *plaster() {
    this.man.look('shy');
    this.level.subtitle('level4088.addedBlanket');
    this.level.show('chuangketie');
    yield 1;
  }

  private *food() {
    const { level } = this;
    level.show('food');
    yield level.moveTo('#sw-1', 65, 130, 0.5);
    this.man.look('eating');
    level.playSoundAsync('~chew');
    for (const left of [0.75, 0.5]) {
      yield level.glide('#sw-1', 0.1, { x: 75, y: -10, scale: left });
      yield level.moveTo('#sw-1', 65, 130, 0.5);
    }
    yield level.glide('#sw-1', 0.1, { x: 75, y: -10, scale: 0 });
    level.hide('food');
    this.man.look('plain');
  }

  private *lockPick() {
    const { level, man } = this;
    man.look('smug', 1.5);
    man.say('level4088.sound20');
    level.playSoundAsync('~pickLock');
    level.nodeOf('lockKey').setPosition(140, 255);
    level.show('lockKey');
    yield* this.level.jiggle('lockKey', -4, 5, 12);
    level.hide('root14');
    yield level.moveTo('lockKey', -198, 222, 0.5);
    level.playSoundAsync('~pickLock');
    yield* this.level.jiggle('lockKey', 0, 3, 12);
    level.hide(['lockKey', 'leftShackle']);
  }

  // ---------------------------------------------------------------- blunders

  private *alcohol() {
    const { level } = this;
    this.man.look('agony');
    level.show('alcohol');
    yield level.scaleTo('#jj-1', 1, 0.2);
    level.after(0.6, () => level.hide('alcohol'));
  }

  private *wine() {
    const { level } = this;
    level.show('realgarWine');
    yield level.moveTo('realgarWine', 103, 357, 0.2);
    yield level.turnTo('realgarWine', -60, 0.1);
    yield level.scaleTo('#xhj-1', 1, 0.1);
    level.swap(['realgarWine', '#s-1'], 'tipsy');
    this.man.look('agony');
    yield level.moveTo('snakeNode', -12, 227, 0.2);
  }
}
