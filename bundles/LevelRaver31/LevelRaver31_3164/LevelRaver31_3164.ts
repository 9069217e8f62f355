/*
 * Runs a sorting game in which sixteen gifts are dragged to the man or the woman, and each adds
 * its price to a bill. The table in actionConfig ties every gift to its side, its spoken line and
 * its entry. Some gifts are out of sight until a tap or a swipe clears their cover. Once a gift is
 * placed, its entry is written on the right bill and the faces react; when the level is decided,
 * the closing picture is swapped in.
 */
import { grouped } from 'Script/Core/I18n/grouped';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, LevelTwoSideSort, type Line, level, type SortEntry } from 'Script/Game/Level';

/** A gift, with the entry that it gets on its buyer's bill. The entry is called after its price. */
const boughtBy =
  (to: string, sayName: string) =>
  (item: string, entry: string, soundName: string, more?: Partial<SortEntry>): SortEntry => ({
    item,
    to,
    sayName,
    soundName,
    showNodeArr: [entry],
    ...more,
  });
/**
 * The side is fixed here together with the speaker, so every gift made with his goes to the man's
 * bill and has him speak.
 */
const his = boughtBy('manConnector', 'mansay');
const hers = boughtBy('womanConnector', 'womansay');
/**
 * For gifts where a wrong drop gets a line of its own; she is the one who speaks it, whichever
 * side the gift belongs to.
 */
const insult = (soundName: string) => ({ sayName: 'womansay', soundName });

/** He is leaving her because she costs so much. She would like to see the figures. */
@level('LevelRaver31_3164')
export class LevelRaver31_3164 extends LevelTwoSideSort {
  /**
   * These names must match the targets given to his and hers, since placed tells the two bills
   * apart by them.
   */
  sides = ['manConnector', 'womanConnector'] as const;
  override opening: Line[] = [
    ['mansay', 'level3164.sound2'],
    ['womansay', 'level3164.sound1'],
  ];
  /**
   * An entry's name carries its price after #j. A suffix such as _2 tells apart two entries of the
   * same price and isn't counted. All told, his bill comes to 361 and hers to 5,531,000.
   */
  override actionConfig: Record<string, SortEntry> = {
    Bouquet: his('#hua', '#j20', 'level3164.sound4'),
    Banner: his('#jinqi', '#j5', 'level3164.sound5'),
    Bracelet: his('shouzhuo', '#j50', 'level3164.sound6', { still: 'herself.#shoz' }),
    Apron: his('weiqunDrag', '#j10', 'level3164.sound3'),
    Chocolate: his('qklDrag', '#j88', 'level3164.sound7', { still: 'qiaokeli' }),
    Jacket: his('huaCloth', '#j88_2', 'level3164.sound8'),
    Lipstick: his('kouhong', '#j100', 'level3164.sound9', { wrong: insult('level3164.sound10') }),
    Flask: his('baowenbei2', '#j0', 'level3164.sound11', { still: 'baowenbei1' }),

    Deed: hers('fczDrag', '#j5000000', 'level3164.sound12', { still: 'fcz1' }),
    Dress: hers('#qunzi', '#j3000', 'level3164.sound13', { wrong: insult('level3164.sound14') }),
    Suit: hers('xizhuang', '#j5000', 'level3164.sound15', { still: '#ns2', without: '#ns1' }),
    Wine: hers('hongjiu', '#j10000_2', 'level3164.sound16'),
    Robot: hers('saodi', '#j2000', 'level3164.sound17'),
    Trainers: hers('#qiuxie', '#j1000', 'level3164.sound18'),
    CarKey: hers('yaoshiDrag', '#j500000', 'level3164.sound19', { still: 'manYaoshi', wrong: insult('level3164.sound14') }),
    Phone: hers('phoneDrag', '#j10000', 'level3164.sound21', { still: 'phoneIn' }),
  };
  /**
   * Equals the number of gifts above, eight for each side, and has to change along with them.
   */
  override totalNum = 16;

  /** The bills lie flat on the table: their rows slant outwards, and grow towards us. */
  private readonly rows = [4, -18, -42, -67, -94, -122, -152, -182];
  /**
   * Here x is the sideways shift for each row, rows counts the entries written so far, and sum is
   * the running total. Eight shifts allow eight entries a side.
   */
  private readonly bills = {
    man: { x: [2, 0, -1, -3, -4, -8, -9, -12], label: 'manSum', rows: 0, sum: 0 },
    woman: { x: [2, 3, 4, 8, 11, 14, 16, 17], label: 'womanSum', rows: 0, sum: 0 },
  };

  override startGame() {
    super.startGame();
    this.orderDrawing();
    this.initClickNode();
  }

  // ---------------------------------------------------------------- what is tucked away

  initClickNode() {
    // Each call names the touch zone, the way to swipe, the cover, and what appears behind it.
    // Gifts that lie behind a cover have to be in that last list, or they stay out of reach.
    this.slides('doorClickNode', MovingDir.RIGHT, '#chufang-guan', ['#chufang-kai', 'weiqunDrag', 'saodi']);
    this.slides('cabinetTouchNode', MovingDir.RIGHT, '#guan', ['#kai', '#qunzi', 'huaCloth']);
    this.slides('cabinet2TouchNode', MovingDir.DOWN, 'flap', ['#guizi11', '#guizizhe', 'fcz1', 'fczDrag']);
    this.slides('cabinet3TouchNode', MovingDir.RIGHT, '#guizi-guan', ['#guizi-kai', 'hongjiu']);
    this.slides('zhiTouchNode', MovingDir.DOWN, '#zhi', ['baowenbei2'], '~page');
    this.slides('phoneTouchNode', MovingDir.TOP, 'phoneTip', ['phoneIn', 'phoneDrag'], '~cloth');
    this.pullsPhoneOut();
    this.lifts('qklClickNode', '#qkl', ['qklDrag', 'qklOpen']);
    this.lifts('kouhongClickNode', '#kh2', ['kouhong']);
  }

  /** A lid that a tap takes off. */
  private lifts(zone: string, lid: string, under: string[]) {
    // The zone goes away with the lid, so that it no longer catches touches meant for the gift
    // beneath.
    this.onceClick(zone, () => this.swap([lid, zone], under));
  }

  /** A cover that a swipe takes away. At a mere tap it gives a little, the way it wants to go. */
  private slides(zone: string, way: MovingDir, cover: string, behind: string[], sound: string = '~doorOpen') {
    this.onSlide(zone, way, () => {
      this.playSoundAsync(sound);
      this.swap([cover, zone], behind);
    });
    // Positions count y upwards, so TOP gives 12 and DOWN gives -12; RIGHT moves sideways instead.
    const [x, y] = way === MovingDir.RIGHT ? [12, 0] : [0, way === MovingDir.TOP ? 12 : -12];
    this.yieldsToTaps(zone, cover, x, y);
  }

  /** Whoever pulls it straight from his pocket to her bill means both. */
  private pullsPhoneOut() {
    const pocket = this.nodeOf('phoneTouchNode');
    // A touch that began on the pocket ends as touchcancel when the finger is let go outside it,
    // so this is where a pull to her bill arrives. Interrupted touches and drops elsewhere are
    // ignored, which leaves the phone in its pocket.
    const lifted = (event: Drag) => {
      if (event.isInterrupted || !this.droppedOn(event, 'womanConnector')) return;
      this.hide(['phoneTip', 'phoneTouchNode']);
      this.act('Phone');
    };
    pocket.on('touchcancel', lifted, pocket);
  }

  // ---------------------------------------------------------------- the accounts

  override placed({ to, showNodeArr: [entry] = [] }: SortEntry) {
    // The entry is added first, so that his face answers to the new total. Dress and suit make
    // 8,000 and he looks caught; with the wine and the phone it is 28,000 and he looks ruined.
    const isHis = to === 'manConnector';
    this.enter(entry, isHis ? this.bills.man : this.bills.woman);
    if (isHis) this.sheLooks('unimpressed');
    else this.heLooks(this.bills.woman.sum > 20000 ? 'ruined' : 'caught');
    if (this.isDecided) this.settle();
  }

  /**
   * After one of his gifts both calm down. After one of hers only she changes, and he keeps the
   * look that placed gave him.
   */
  override sorted({ to }: SortEntry) {
    if (to === 'manConnector') this.heLooks('idle');
    this.sheLooks(to === 'manConnector' ? 'idle' : 'smug');
  }

  /**
   * Takes the next free row, then lets the entry shrink from 2 to its place, from 0.68 in the
   * first row to 0.995 in the eighth. Parsing skips #j and stops at an underscore, so #j88_2
   * counts as 88. The sum is updated at once, while the label takes 0.8 to catch up.
   */
  private enter(entry: string, bill: typeof this.bills.man) {
    const row = bill.rows++;
    const node = this.nodeOf(entry);
    node.setPosition(bill.x[row], this.rows[row]);
    node.scale = 2;
    this.scaleTo(entry, 0.68 + row * 0.045, 0.4);
    const before = bill.sum;
    bill.sum += Number.parseInt(entry.slice(2), 10);
    this.rollNumber(bill.label, before, bill.sum, 0.8, (sum) => `¥${grouped(sum)}`);
    this.playSoundAsync('~coin');
  }

  /**
   * Both of his outfits get the same loop, so his face is right whichever of them is showing.
   */
  private heLooks(how: string) {
    this.loop(['inSuit', 'inVest'], how);
  }

  private sheLooks(how: string) {
    this.loop('herself', how);
  }

  /** Each gets back what they paid for; the cat gets the robot. */
  private settle() {
    this.swap(['couple', 'pocket', 'catShadow'], ['settled', 'tillRoll']);
    this.playSoundAsync('~jingle');
  }

  /**
   * A wrong drop changes only the faces; neither bill is touched.
   */
  override misplaced() {
    this.heLooks('ruined');
    this.sheLooks('furious');
  }
}
