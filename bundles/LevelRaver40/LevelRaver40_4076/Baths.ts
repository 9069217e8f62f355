import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { LevelActionTable } from 'Script/Game/Level';
import { type Node, Sprite, type Story } from 'engine';

/** What happens to a child in each place that takes one. Every wash ends with `actionFinish`, but for one. */
export abstract class Baths extends LevelActionTable {
  /** Children taken off the heap, and those that are clean. */
  childNum = 0;
  articleNum = 0;
  articleMax = 14;

  // ---------------------------------------------------------------- who washes

  maMaWaWaTween(action: string): Story {
    this.hide('soap');
    this.putIn('lifted');
    return this.scrub(action, 'mamaSpine', 'animation2', ['bathed', 'zangbaobao']);
  }

  baBaWaWaTween(action: string): Story {
    this.showParts('manSpine', 'bbx_4');
    return this.scrub(action, 'manSpine', 'animation', ['bbx_8', 'bbx_0']);
  }

  yeYeWaWaTween(action: string): Story {
    this.playSoundAsync('~scrub');
    return this.scrub(action, 'yeyeSpine', 'animation', ['w1', 'w2']);
  }

  /** Two seconds of hard work; then the dirt is off, and nobody can stop. */
  private *scrub(action: string, figure: string, animation: string, [child, dirt]: string[]): Story {
    const seconds = this.comment(action);
    this.showParts(figure, child, dirt);
    this.putIn(figure, child);
    this.animate(figure, animation);
    yield 2;
    this.hideParts(figure, dirt);
    this.goOn(figure, animation);
    this.actionFinish(action, seconds - 1);
  }

  // The laundry service collects two, and begins with the third.
  xlmWaWaTween1(action: string): undefined {
    this.playSaySound('level4076.addedRoom');
    this.collect(action, 'xlmWaWa1', 'left');
  }

  xlmWaWaTween2(action: string): undefined {
    this.collect(action, 'xlmWaWa2', 'right');
  }

  private collect(action: string, child: string, seat: string) {
    this.show(child);
    this.putIn(child);
    this.putIn('xlmSpine', seat);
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

  *catWaWaTween(action: string): Story {
    const seconds = this.comment(action);
    this.swap('catNode1', 'catNode2');
    this.putIn('catWaWa');
    this.playSoundAsync('~cats');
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
    this.playSoundAsync('~lick');
    yield* this.comeClean(this.nodeOf('dogWaWa').children[0]);
    this.actionFinish(action, seconds - 1);
  }

  // ---------------------------------------------------------------- what washes

  fishTankWaWaTween(action: string): Story {
    return this.soak(action, 'fishSpine');
  }

  toiletWaWaTween(action: string): Story {
    this.playSoundAsync('~flush');
    return this.soak(action, 'toiletSpine');
  }

  private *soak(action: string, figure: string): Story {
    this.showParts(figure, 'w2');
    this.putIn(figure, 'w2');
    this.playSoundAsync('~cowSong');
    yield 1;
    this.goOn(figure, 'animation2');
    this.actionFinish(action);
  }

  *washerWaWaTween(action: string): Story {
    this.play(this.spin());
    yield* this.comeClean('#ww2');
    this.actionFinish(action);
  }

  *spin(): Story {
    this.putIn('washerChild');
    this.open({ hide: '#xyjgz', show: ['#xi', '#ww1'] });
    this.playSoundAsync('~washingMachine');
    this.shiver('washerNode', 1, 0.1);
    yield this.turnTo('#ww1', 1440, 2);
    this.calm('washerNode');
    this.open({ hide: '#xi', show: '#xyjgz' });
  }

  *hangerWaWaTween(action: string): Story {
    this.show('#bb311');
    this.putIn('#bb311');
    this.playSoundAsync('~rain');
    this.playSoundAsync('~cowSong');
    this.play(this.hangInTheRain());
    yield* this.comeClean('#bb122', 0.4);
    this.actionFinish(action);
  }

  *hangInTheRain(): Story {
    yield* this.turnThrough('jiaNode', [-10, 0, 10, 0], 0.2, 2);
    this.hide(['#yu1', '#yu2', '#wm2']);
  }

  *waterDispenserWaWaTween(action: string): Story {
    this.show('#ww1_2');
    this.putIn('#ww1_2');
    this.playSoundAsync('~bubbles');
    this.play(this.gurgle());
    yield* this.comeClean('#ww2_2');
    this.actionFinish(action);
  }

  *gurgle(): Story {
    for (const rise of [1, -1, 1, -1]) {
      this.glide('#shui22', 0.5, { scaleY: rise > 0 ? 1.2 : 1 });
      yield this.moveBy('#ww1_2', 0, rise * 20, 0.5);
    }
    this.nodeOf('#shui22').opacity = 0;
  }

  /** The trap: there is nothing but mud on this channel. */
  *TVWaWaTween1(action: string): Story {
    const seconds = this.comment(action);
    this.hide('#ds11');
    this.showParts('TVSpine1', 'wa', 'dirt');
    this.putIn('TVSpine1', 'wa');
    this.showMask();
    this.playSoundAsync('~splash');
    yield seconds;
    this.hideMask();
    this.gameFail();
  }

  *TVWaWaTween2(action: string): Story {
    const seconds = this.comment(action);
    this.hide(['#ds11', 'TVBtmTouch']);
    this.showParts('TVSpine2', 'wa');
    this.putIn('TVSpine2', 'wa');
    yield 1;
    this.actionFinish(action, seconds - 1);
  }

  // ---------------------------------------------------------------- clean

  /** The line of a wash has begun already; `delay` is what is left of it. */
  override actionFinish(action: string, delay = 0) {
    if (!this.actionConfig[action]) return;
    this.playSoundAsync('~right');
    if (++this.articleNum < this.articleMax) return;
    this.drag('childAll').destroy();
    this.swap('mamaSpine', 'proudMother');
    this.after(Math.max(0, delay), () => this.gameVictory());
  }

  /** The last child is in the water. If it is her own tub, the mother has to finish first. */
  protected celebrate(action: string) {
    this.decide(true);
    this.swap(['mud', 'flies'], ['light', 'sparkles']);
    if (action !== 'MaMa') this.swap('mamaSpine', 'proudMother');
  }

  private comment(action: string): number {
    return this.playSaySound(this.actionConfig[action].soundName);
  }

  private *comeClean(dirt: Node | string, soaked = 0.6): Story {
    yield soaked;
    yield this.fadeTo(dirt, 0, 0.4);
  }

  /** Whoever came off the heap last is seen there from now on, clean: on a node, or on a slot of a figure. */
  private putIn(place: string, slot?: string) {
    if (!slot) return this.redraw([place], ['heldClean']);
    const frame = this.nodeOf('heldClean').getComponent(Sprite)?.frame;
    if (frame) this.skeleton(place).setSlotFrame(slot, frame);
  }

  /** Each of the nodes takes the look of its model. */
  protected redraw(nodes: string[], models: string[]) {
    for (const [i, model] of models.entries()) {
      const frame = this.nodeOf(model).getComponent(Sprite)?.frame;
      if (!frame) continue;
      const node = this.nodeOf(nodes[i]);
      node.getComponent(Sprite)!.frame = frame;
      node.setContentSize(frame.width, frame.height);
      node.anchorX = frame.data.anchorX;
      node.anchorY = frame.data.anchorY;
    }
  }

  private goOn(figure: string, animation: string) {
    this.loop(figure, animation);
  }

  protected showParts(figure: string, ...slots: string[]) {
    for (const slot of slots) SpineUtils.setSlotToBoneColor(this.skeleton(figure), slot, true);
  }

  protected hideParts(figure: string, ...slots: string[]) {
    for (const slot of slots) SpineUtils.setSlotToBoneColor(this.skeleton(figure), slot, false);
  }
}
