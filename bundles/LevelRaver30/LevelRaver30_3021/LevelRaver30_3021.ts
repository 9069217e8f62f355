/*
 * Runs the level by tying gestures to named scene nodes: each entry in actionConfig pairs a
 * gesture with a hint, a spoken line and the nodes to hide and show. startGame adds what the table
 * can't express, namely the jacket swap and the spoken replies to gestures that mend nothing.
 * Actions pass through act, which sends the falling glasses down a path of their own. At the end,
 * sayCheese starts the sheet animation that leaves only the heads in view.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import type { Node } from 'engine';

const { DOWN, LEFT, RIGHT } = MovingDir;

/** The hint that is done with, who says which line, what goes and what comes. */
const fix = (tipIndex: number, who: string, line: number, gone: string[] = [], come: string[] = []): ActionEntry => ({
  tipIndex,
  sayName: `${who}All`,
  soundName: `level3021.sound${line}`,
  hideNodeArr: gone,
  showNodeArr: come,
});

/** Three students pose on the assault course. Once their camouflage is worn properly, it works. */
@level('LevelRaver30_3021')
export class LevelRaver30_3021 extends LevelPhotoFix {
  /**
   * The spread of fix adds the outcome to the gesture, so fix(0, 'woman1', 7, ...) gives hint 0,
   * speaker woman1All and sound level3021.sound7. The heart entry swaps the arm in T-shirt,
   * uniform and huge jacket at once, so it comes out right before or after the tops are exchanged.
   */
  override actionConfig: Record<string, ActionEntry> = {
    cap: { item: '#maodishang', to: 'womanHeadNode', ...fix(0, 'woman1', 7, ['#tuzi'], ['$mao']) },
    tops: fix(1, 'woman2', 9, ['#nanshengguangbang', '#nvshengneiyi2'], ['#nansheng', '#nvsheng2']),
    hair: { item: '#faquan', to: 'womanHeadNode', ...fix(2, 'woman1', 8, ['#ztoufa'], ['plait']) },
    handprint: { doubleTap: 'handPointClickNode', ...fix(3, 'woman1', 1, ['herCheek', 'handPointClickNode', 'handprint']) },
    arm: { tap: '#wanshou', ...fix(4, 'woman1', 2, ['#wanshou'], ['#nvsheng1shoubi']) },
    crookedCap: { slide: ['#waimao', RIGHT], ...fix(5, 'man', 3, ['#waimao'], ['#zhengchang']) },
    sillyFace: { slide: ['#weisuo', LEFT], ...fix(6, 'man', 4, ['#weisuo'], ['serious']) },
    boot: { item: '#xiezi2', to: 'hisFeet', ...fix(7, 'man', 11, ['#xiezi']) },
    trousers: { item: '#nvshengkuzi2', to: 'herLegs', ...fix(8, 'woman2', 12, ['#qunzi', 'stockings'], ['#kuzi']) },
    glasses: { slide: ['woman2HeadNode', DOWN], ...fix(9, 'woman2', 5, ['woman2HeadNode', '#yanjing']) },
    heart: {
      tap: 'woman2HandNode',
      ...fix(
        10,
        'woman2',
        6,
        ['woman2HandNode', 'heart', '$bixin1', 'sleeveUp', '#bixin2'],
        ['$nvshengshoubi2', 'sleeveDown', '#nvsheng2shoubi'],
      ),
    },
  };
  /**
   * Matches the eleven entries above, whose hints run from 0 to 10. An added or removed entry has
   * to change this number too.
   */
  override totalNum = 11;
  override smilers = ['seriousFace', 'woman1Face', 'woman2Face'];

  override startGame() {
    super.startGame();
    // The tops entry has no gesture of its own because two drags serve it. The huge jacket goes to
    // his trunk, and the tiny one goes to the place where the huge one is.
    this.exchange(
      'tops',
      { item: '#huanyifu', still: '#dahaoyifu', to: 'hisTrunk' },
      { item: '#huanyifu2', still: '#nanshengxiaohao', to: '#huanyifu' },
    );
    this.yieldsToTaps('handPointClickNode', 'handprint', 0, -8);
    // It was slapped on, and comes off the same way.
    this.onSlide('herCheek', MovingDir.ALL, () => this.playSaySound('level3021.added2', 'woman1All'), 30);
    this.yieldsToTaps('woman2HeadNode', '#yanjing', 0, -14);
    // Pulling at the ears or the trainer only earns a remark. They go when the cap or the boot is
    // put on, since those entries hide them.
    this.onTapOrPull('#tuzi', () => this.playSaySound('level3021.addedEars', 'woman1All'), false);
    this.onTapOrPull('#xiezi', () => this.playSaySound('level3021.addedTrainer', 'manAll'), false);
    this.playSaySound('level3021.added1', 'manAll');
  }

  /** His tongue and his wink also go at a tap. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    // Only a slip on this face counts as the leftward slide. Other nodes, and other short drags on
    // it, keep the inherited answer.
    if (area.name === '#weisuo' && isSlip(event)) this.act('sillyFace');
    else super.fallsShort(area, event, direction);
  }

  /** Whoever has taken off the wrong jacket has the word. */
  huanyifu2Given() {
    // Changes the tops entry in place, so it has to run before that line is spoken. The table
    // belongs to the instance, and a new level starts again with woman2All and sound9.
    Object.assign(this.actionConfig.tops, { sayName: 'manAll', soundName: 'level3021.sound10' });
  }

  /** Pulled down, it stays as short as it is. */
  huanyifu2Missed() {
    this.playSaySound('level3021.addedShort', 'manAll');
  }

  override act(action: string) {
    if (action === 'glasses') this.play(this.dropGlasses());
    else super.act(action);
  }

  *dropGlasses() {
    this.actionBegin('glasses');
    // The scene puts the glasses at y 724 in their parent, so 600 is 124 lower. They have faded
    // out by the time the action is finished.
    yield this.glide('#yanjing', 0.2, { y: 600, opacity: 0 });
    this.actionFinish('glasses');
  }

  override sayCheese() {
    super.sayCheese();
    this.play(this.vanish());
  }

  *vanish() {
    this.playSoundAsync('~curtain');
    this.show('sheet');
    this.hide('aiming');
    // Flattened before the first yield, so the sheet isn't seen at full length first. Its art
    // starts at y 0 and runs downwards, so growing scaleY unrolls it from the beam. The blend
    // follows once the sheet is down, and the shutter comes last.
    this.nodeOf('sheet').scaleY = 0;
    yield this.glide('sheet', 0.3, { scaleY: 1 });
    yield this.fadeTo('blend', 255, 0.4);
    this.snap('~cameraShutter');
  }

  /**
   * Leaves room for the 0.3 and 0.4 second steps of vanish, 0.7 in all.
   */
  override secondsToEnding() {
    return 2;
  }
}
