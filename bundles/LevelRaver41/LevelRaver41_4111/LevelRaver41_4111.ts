/*
 * Turns each thing given to her into the next step of a rising stair and walks her onto it. An
 * accepted item reaches `actionSpoken`, then `articleFinish`, which places the step, settles the
 * outcome if this was the last one, and starts `walkTo`. `articleNum` is both the count and the
 * place of the next step, and `walk` holds the movement under way, so that a new piece can break
 * it off. Ten steps that hold win; one without a line drops her and loses.
 */
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type ActionEntry, LevelActionTable, level } from 'Script/Game/Level';
import type { Playing, Point } from 'engine';

interface Article extends ActionEntry {
  /** What it becomes on her way. */
  articleName: string;
  /** What she says on it. Without a word it doesn't hold her. */
  line?: string;
}

/** Units a second. */
const pace = 100;

/** The man from the gym waits in the street with his leaflets. She would rather go home by air. */
@level('LevelRaver41_4111')
export class LevelRaver41_4111 extends LevelActionTable {
  override traps = ['branch'];
  /**
   * Ten entries have a line, exactly as many as `articleMax`, so all of them are needed to win.
   * Each `articleName` must be a node, as it is looked up when the piece comes.
   */
  override actionConfig: Record<string, Article> = {
    Bicycle: { item: 'bicycle', articleName: 's', line: 'level4111.addedBicycle', tipIndex: 0 },
    HouseNum: { item: 'houseNum', articleName: 'zp-1', line: 'level4111.addedHouseNum', tipIndex: 1 },
    Tree: { item: 'tree', articleName: 's-1', line: 'level4111.addedTree', tipIndex: 2 },
    WaterPipes: { item: 'waterPipes', articleName: 'sg-1', line: 'level4111.addedPipes', tipIndex: 3 },
    Trashcan: { item: 'trashcan', articleName: 'ljt', line: 'level4111.addedBin', tipIndex: 4, showNodeArr: ['crouching'] },
    Air: { item: 'air', still: 'airNode', articleName: 'kt', line: 'level4111.addedAir', tipIndex: 5 },
    Door: { item: 'door', articleName: 'm', line: 'level4111.addedDoor', tipIndex: 6 },
    Dog: { item: 'dog', articleName: 'go', line: 'level4111.addedDog', tipIndex: 7 },
    Hanger: { item: 'hanger', still: 'hangerNode', articleName: 'lyg-1', line: 'level4111.addedHanger', tipIndex: 8 },
    Barbell: {
      item: 'barbell',
      still: 'barbellNode',
      articleName: 'gangling-2',
      line: 'level4111.addedBarbell',
      tipIndex: 9,
      showNodeArr: ['puzzled'],
    },
    Branch: { item: 'branch', articleName: 'sz' },
  };
  articleNum = 0;
  articleMax = 10;
  private walk: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.speak('girlAll', 'level4111.sound1');
    this.onceClick('#484-s-bg-3-3', () => this.play(this.drawCurtain()));
    this.giveItemsTo('girlConnector');
    this.startTween();
  }

  startTween() {
    this.toAndFro('#gth', { angle: 5 }, { angle: 0 }, 0.2);
    this.flap(['#go3', '#go4']);
  }

  /**
   * The air can't be taken before this: it is shown only when the curtain has finished its second
   * of sliding.
   */
  private *drawCurtain() {
    this.playSoundAsync('~cabinetOpen');
    yield this.glide('#484-s-bg-3-3', 1, { x: 382 });
    this.show('air');
  }

  // ---------------------------------------------------------------- the way

  override actionSpoken(entry: ActionEntry) {
    this.articleFinish(entry as Article);
  }

  /** A piece that comes while she walks takes her straight on. */
  articleFinish(article: Article) {
    // Whatever comes is the next step: she never treads on air.
    const step = this.nodeOf(article.articleName);
    // The first step is centred at half a width and one height, the tenth at 9.5 widths and 10
    // heights. Its place depends on the order of giving, not on the kind of thing.
    step.setPosition((this.articleNum + 0.5) * step.width, (this.articleNum + 1) * step.height);
    step.zIndex = this.articleNum++;
    this.show(step);
    // Without this the old walk would go on pulling her to the previous step and speak its line
    // there.
    this.walk?.stop();
    this.calm('girlAll');
    // The count has already gone up, so it is 10 on the tenth piece. The outcome is settled before
    // she sets off, and the zone goes so that no further piece arrives.
    if (this.articleNum >= this.articleMax || !article.line) {
      this.hide('girlConnector');
      this.decide(!!article.line);
    }
    this.walk = this.play(this.walkTo(article));
  }

  private *walkTo({ articleName, line }: Article) {
    yield 0.1;
    const point = CCUtils.convertNodePos(this.nodeOf(articleName), this.bg);
    this.loop('girlSpine', 'animation');
    // The figure has its own height within `girlAll`; taking it off brings the figure, not the
    // group's origin, to the step.
    const y = point.y - this.nodeOf('girlSpine').y;
    // Only the way across sets the time: 150 units take 1.5 seconds, however high the step.
    yield this.glide('girlAll', Math.abs(point.x - this.nodeOf('girlAll').x) / pace, { x: point.x, y });
    this.loop('girlSpine', 'animation_1');

    // Asked before the count, so a branch given as the tenth piece breaks instead of winning.
    if (!line) {
      yield* this.fallDown(point);
      yield* this.failAnim();
    } else if (this.articleNum < this.articleMax) this.speak('girlAll', line);
    else {
      this.swap(['girlAll', 'plan', 'man', 'puzzled', 'crouching'], ['girlEndAll', 'following', 'free']);
      this.loop('cat', 'animation2');
      this.scaleTo('#tq', 1, 0.2);
      this.gameVictory(this.speak('girlEndSay', 'level4111.sound2'));
    }
  }

  // ---------------------------------------------------------------- the branch

  *fallDown(point: Point) {
    this.hush('girlAll');
    this.nodeOf('branchNode').setPosition(point);
    this.swap(['sz', 'manHead_0'], ['branchNode', 'manHead_1']);
    this.playSoundAsync('~snap');
    // Not waited for, so both halves bend at once; the `yield` on the second covers the two. The
    // fall below works the same way.
    this.turnTo('#sz-1', 30, 0.2);
    yield this.turnTo('#sz-2', -50, 0.2);
    this.glide('#sz-1', 0.5, { y: -385 });
    this.glide('#sz-2', 0.5, { y: -400 });
    yield this.glide('girlAll', 0.5, { y: -180 });
    this.loop('girlSpine', 'animation_2');
    // In front of the man and his dog, not in one heap with them.
    this.nodeOf('girlAll').zIndex = this.nodeOf('puzzled').zIndex;
    // A relative move, right only once per game. It can't come twice, as the zone is hidden by
    // then.
    this.nodeOf('girlSpine').y -= 110;
    this.swap('manHead_1', 'manHead_0');
    yield this.speak('girlAll', 'level4111.addedTwig');
  }

  *failAnim() {
    this.show('blackImg');
    // His line runs on under the fade and the pauses, which together last 0.3 + 0.5 + 1.5 = 2.3
    // seconds before the level is lost.
    this.speak('manAll', 'level4111.sound4');
    yield this.fadeTo('blackImg', 255, 0.3);
    this.fillTo('grin', 0.5, { fillStart: 0 });
    yield 0.5;
    this.playSoundAsync('~scream');
    yield 1.5;
    this.gameFail();
  }
}
