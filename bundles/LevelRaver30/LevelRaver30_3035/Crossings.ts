/*
 * Holds the nine ways across as generators, together with the small helpers for view, figures and
 * speech that they share. Calling one runs nothing yet: its steps run only as the story that takes
 * it over asks for them. A yielded number is a wait in seconds, and a move that isn't yielded runs
 * alongside the next step. Each ends by returning the place where the walker takes over, with an
 * optional walking time.
 */
import { MathUtils } from 'Script/Core/Utils/MathUtils';
import { LevelDramaBase } from 'Script/Game/Level';
import type { Place } from './places';

/** A story that ends with where she walks off from, and how long that takes her. */
export type Crossing = Generator<number, readonly [x: number, y: number, seconds?: number], void>;

const landing: Place = [375, -213];

/** The nine ways over the river. */
export abstract class Crossings extends LevelDramaBase {
  guanAnim = () => this.flap(['#qi1', '#qi2', '#qi3'], 0.1);

  /** How far the view can move before the valley ends. */
  protected get room() {
    // The surplus is halved because the view can shift either way. A scene 900 wide after scaling
    // in a parent of 750 leaves 75 to each side, and one that is no larger than its parent leaves
    // 0.
    const { width, height, scale, parent } = this.bg;
    return { x: Math.max(0, width * scale - (parent?.width ?? 0)) / 2, y: Math.max(0, height * scale - (parent?.height ?? 0)) / 2 };
  }

  /** The view turns to where she lands. */
  protected look(x: number) {
    // A crossing may ask for more than there is, such as -130 where only 75 is free, and then gets
    // -75, so the edge of the valley stays out of sight.
    return this.glide(this.bg, 0.2, { x: MathUtils.clamp(-this.room.x, this.room.x, x) });
  }

  protected enter(name: string, [x, y]: Place) {
    Object.assign(this.nodeOf(name), { x, y, active: true });
  }

  private stand(at: Place) {
    this.enter('woman', at);
    this.show('standing');
  }

  private say(line: number) {
    this.hush('clerkSay');
    this.speak('womanSay', `level3035.sound${line}`);
  }

  *byBalloons(): Crossing {
    this.look(-80);
    this.show('#qiqiunainai');
    this.playSoundAsync('~whoosh');
    yield this.moveBy('#qiqiunainai', 0, 100, 0.5);
    // She starts at (-20, 135) and the step before lifted her by 100, so this leg begins at (-20,
    // 235), well clear of the pile.
    yield this.moveTo('#qiqiunainai', 390, -35, 1);
    yield this.moveTo('#qiqiunainai', 390, -135, 0.5);
    this.hide('#qiqiunainai');
    this.stand(landing);
    this.say(8);
    yield 2.4;
    return landing;
  }

  *byLog(): Crossing {
    // The landing zone goes first, so that no second granny can be sent over a log that is about
    // to fade.
    this.hide('treeBridgeConnector');
    this.enter('walker', [-425, 70]);
    yield this.moveTo('walker', 0, -350, 2);
    yield this.fadeTo('#muqiao', 0, 0.5);
    this.hide(['#muqiao', 'walker']);
    this.stand([0, -350]);
    this.say(3);
    yield 3.7;
    return [0, -350, 2];
  }

  *byDiving(): Crossing {
    this.enter('#qianshuifu', [-50, 135]);
    yield 0.1;
    yield this.glide('#qianshuifu', 0.2, { x: 30, y: 200, angle: 0 });
    this.playSoundAsync('~splash');
    yield this.glide('#qianshuifu', 0.4, { y: -90, opacity: 0 });
    yield 0.1;
    this.show('#guanzi');
    this.guanAnim();
    this.playSoundAsync('~bubbles');
    // Not awaited: the bubbles need two seconds for the whole way but are hidden after one, about
    // where the diver comes up again.
    this.moveTo('#guanzi', 310, -200, 2);
    yield 1;
    this.hide('#guanzi');
    // She is still at opacity 0 from the dive, so she can be moved here unseen and fade in on the
    // way up.
    this.enter('#qianshuifu', [250, -135]);
    yield this.glide('#qianshuifu', 0.2, { x: 375, y: -113, opacity: 255 });
    yield this.moveTo('#qianshuifu', ...landing, 0.2);
    this.hide('#qianshuifu');
    this.stand(landing);
    this.say(13);
    yield 2;
    return landing;
  }

  *byWire(): Crossing {
    // Hanger and wire zone go together, since she can be taken to the wire or the hanger to her,
    // and either use has to end both.
    this.swap(['wirePole1Connector', 'hanger'], ['#dangqiuqian', '#dangqiuqianzuo']);
    this.playSoundAsync('~whoosh');
    for (const [x, y] of [
      [-170, 120],
      [140, -70],
    ]) {
      // The seat isn't awaited, so it travels with her. The 60 between the two is the same gap as
      // in the scene, 380 against 320.
      this.moveTo('#dangqiuqianzuo', x, y, 0.5);
      yield this.moveTo('#dangqiuqian', x, y - 60, 0.5);
    }
    this.swap(['#dangqiuqian', '#dangqiuqianzuo'], 'spentHanger');
    this.playSoundAsync('~boing');
    this.stand([-16, -211]);
    this.say(4);
    yield this.moveTo('woman', -16, -420, 0.5);
    yield 0.5;
    return [-16, -420, 2];
  }

  *bySoda(): Crossing {
    this.look(-80);
    this.show('colaGrandma');
    yield this.turnTo('colaGrandma', -20, 0.2);
    this.playSoundAsync('~spray');
    this.show('inject');
    yield this.moveTo('colaGrandma', 330, 150, 0.5);
    yield this.moveTo('colaGrandma', 440, -200, 0.5);
    this.hide('colaGrandma');
    this.stand(landing);
    this.say(16);
    yield 5;
    return landing;
  }

  *bySock(): Crossing {
    this.look(-130);
    this.swap('#tanliwa', '#tanliwa2');
    this.playSoundAsync('~slideWhistleUp');
    yield 1;
    this.hide('#tanliwa2');
    this.stand([290, 400]);
    this.playSoundAsync('~boing');
    yield this.moveTo('woman', 520, 475, 0.2);
    yield this.moveTo('woman', 520, -240, 0.5);
    this.say(7);
    yield 1;
    return [520, -240];
  }

  *byCloud(): Crossing {
    this.look(-80);
    this.stand([-15, 180]);
    this.show('#jindouyun');
    this.say(17);
    yield 0.5;
    this.moveTo('woman', 400, -170, 1);
    yield this.moveTo('#jindouyun', 380, -250, 1);
    yield this.fadeTo('#jindouyun', 0, 0.5);
    yield this.moveTo('woman', 400, -200, 0.5);
    return landing;
  }

  *byTurtle(): Crossing {
    this.look(-80);
    this.show('#gui');
    this.enter('walker', [110, 180]);
    yield this.moveTo('walker', 160, 100, 0.2);
    this.hide('walker');
    this.stand([160, 100]);
    yield 0.1;
    this.say(18);
    // She and the turtle are separate nodes, so both moves get the same second to keep her on its
    // back.
    this.moveTo('woman', 290, -80, 1);
    yield this.moveTo('#gui', 280, -180, 1);
    // Not awaited, so the turtle is still fading while the view turns back and she walks off.
    this.fadeTo('#gui', 0, 1);
    return [290, -80];
  }

  *byBamboo(): Crossing {
    this.look(-80);
    this.show('jump');
    this.playSoundAsync('~whoosh');
    yield this.turnTo('jump', -32, 1);
    this.hide('jump');
    this.stand([300, 260]);
    yield this.moveTo('woman', ...landing, 0.2);
    this.say(4);
    yield 1;
    return landing;
  }
}
