import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, LevelPhotoFix, level } from 'Script/Game/Level';

const { DOWN, LEFT, RIGHT, TOP } = MovingDir;

/** The hint that is done with, what goes and what comes. */
const fix = (tipIndex: number, gone: string[], come: string[]): ActionEntry => ({ tipIndex, hideNodeArr: gone, showNodeArr: come });
const says = (sayName: string, line: number): ActionEntry => ({ sayName, soundName: `level3069.sound${line}` });

/** A couple and her best friend pose in a tea shop's giant cup, and nobody could tell who is with whom. The tap is real. */
@level('LevelRaver30_3069')
export class LevelRaver30_3069 extends LevelPhotoFix {
  override actionConfig: Record<string, ActionEntry> = {
    shoe: { item: '#ggx2', to: 'shoeConnector', ...fix(0, ['bareFoot'], ['$ggx1', 'shoeDrawnIn']), ...says('woman2', 12) },
    tops: { ...fix(1, [], ['#beix', '#txu1']), ...says('man', 13) },
    leg: { tap: 'legClickNode', ...fix(2, ['#tui5'], ['#gmtui']), ...says('woman2', 2) },
    eyes: { slide: ['eyeTouchNode', LEFT], ...fix(3, ['#shix'], ['friend']), sayName: 'woman2', soundName: 'level3013.sound2' },
    trousers: { slide: ['pantsTouchNode', DOWN], ...fix(4, ['#lutui', 'herLap'], ['#blutui']) },
    herTea: { tap: 'milkTeaClickNode', ...fix(5, ['hand1'], ['hand2', 'herCup']), ...says('woman1', 5) },
    hisTea: { slide: ['manHandTeaTouchNode', DOWN], ...fix(6, ['handTea1'], ['handTea2', '#naicha3']), ...says('man', 6) },
    herHead: { slide: ['woman1HeadTouchNode', LEFT], ...fix(7, ['#biyan'], ['#meizl']), ...says('woman1', 7) },
    hisHead: { slide: ['manheadTouchNode', RIGHT], ...fix(8, ['#taito'], ['#zhuantou']), ...says('man', 8) },
    raisedHand: { tap: 'woman2HandClickNode', ...fix(9, ['#gmsho3', '#gmsho4'], ['#gmsho2', '#gmsho1']), ...says('woman2', 10) },
    fringe: { slide: ['woman1HairTouchNode', TOP], ...fix(10, ['woman1HairTouchNode', '#lhai4'], ['#lhai3']) },
    hisHand: { slide: ['manHandTouchNode', RIGHT], ...fix(11, ['#sho2'], ['#sho4', '#shosho1', 'roseTouchNode']), ...says('man', 11) },
  };
  override totalNum = 12;
  override smilers = ['friendFace', 'zhuantouFace', 'meizlFace'];
  /** The shoe lies at the edge of its zone. */
  override leastCarry = 40;

  override startGame() {
    super.startGame();
    this.exchange(
      'tops',
      { item: '#bseduanx1', still: '#bseduanx2', to: 'clothConnector' },
      { item: 'hisTop', still: '#hongyi', to: 'friendsChest' },
    );
    this.toAndFro('#tui5', { angle: 5 }, { angle: 0 }, 0.5);
    this.yieldsToTaps('eyeTouchNode', '#shix', -12, 0);
    this.yieldsToTaps('pantsTouchNode', '#lutui', 0, -8);
    this.yieldsToTaps('manHandTeaTouchNode', 'handTea1', 0, -12);
    this.yieldsToTaps('woman1HeadTouchNode', '#biyan', -12, 0);
    this.yieldsToTaps('manheadTouchNode', '#taito', 12, 0);
    this.yieldsToTaps('woman1HairTouchNode', '#lhai4', 0, 16);
    this.yieldsToTaps('manHandTouchNode', '#sho2', 12, 0);
    // Whether it is tapped or pulled over to her; his old top lies under it.
    this.nodeOf('roseTouchNode').on('touchstart', () => this.isDecided || this.playSaySound('level3069.added2', 'man'));
    // Who pulls the two together has overlooked his trousers, which pass for shorts.
    this.onTapOrPull('herLap', () => this.playSaySound('level3069.added3', 'woman1'));
    this.playSaySound('level3069.added1', 'woman1');
  }

  /** About the tops both talk at once, and the friend is the one who is heard. */
  override actionSpoken(entry: ActionEntry) {
    if (entry === this.actionConfig.tops) this.speak('woman2', 'level3069.sound14');
  }

  override playSaySound(soundName?: string, sayName?: string): number {
    if (soundName) this.hush('woman2');
    return super.playSaySound(soundName, sayName);
  }

  override sayCheese() {
    super.sayCheese();
    this.play(this.fillCup());
  }

  /** The cat has found out what the handle is for. */
  *fillCup() {
    this.playSoundAsync('~pour');
    this.moveBy('cat', 62, 24, 0.15);
    this.swap('drop', ['stream', 'tea']);
    this.nodeOf('tea').scaleY = 0.1;
    this.moveBy('womanNode2', 0, 160, 0.7);
    yield this.glide('tea', 0.7, { scaleY: 1 });
    this.show('whip');
    this.bob('womanNode2', 10, 0.5);
    this.snap('~cameraShutter');
  }

  override secondsToEnding() {
    return 2;
  }
}
