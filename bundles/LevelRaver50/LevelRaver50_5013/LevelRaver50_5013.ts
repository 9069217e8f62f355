/*
 * Runs the packing of fourteen presents, seven for each box, and then their exchange. His gifts
 * come first: countAction counts them, and the seventh starts herTurn, which shifts the drop zones
 * and opens her box. Two of his gifts need work before they can be packed, beizi through pour and
 * dz1 through forge. When all actions are done, exchange plays the ending while rollAway takes the
 * caravan off. The two gift counts and isHerTurn tell the methods whose turn it is and which
 * complaint fits a wrong drop.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';

/**
 * Called in two steps: first the speaker and the box zone, which a whole set of gifts shares, then
 * what differs from gift to gift. inTheBox is the node that shows the gift once it is packed.
 */
const gift =
  (sayName: string, to: string) =>
  (item: string, inTheBox: string, soundName: string): ActionEntry => ({ item, to, sayName, soundName, showNodeArr: [inTheBox] });
const [his, hers] = [gift('man', 'gitfBoxManScope'), gift('girl', 'gitfBoxGirlScope')];

/**
 * Must equal the number of entries made with his and with hers below: the seventh of his gifts
 * starts her turn, and twice seven is the total.
 */
const each = 7;
/** They try their presents on: his slippers and her fan need room below the bubbles. */
const hats = 84;
/**
 * Steps of 0.2 seconds for girtBox1; girtBox2 takes them with x reversed. They add up to 340
 * sideways and 0 in height, after a rise of 120, so the boxes pass each other and land level with
 * where they began.
 */
const arc = [
  [50, 50],
  [60, 40],
  [60, 30],
  [60, -30],
  [60, -40],
  [50, -50],
];

/** Their seventh anniversary, a flat tyre, and no shop for a hundred miles. Both have forgotten the presents. */
@level('LevelRaver50_5013')
export class LevelRaver50_5013 extends LevelProgressCounter {
  override actionConfig: Record<string, ActionEntry> = {
    cosmetics: his('cosmetics', 'gift1', 'level5013.sound5'),
    beizi: { ...his('beizi', 'gift2', 'level5013.sound6'), hideNodeArr: ['beiziScope'] },
    jq: his('jq', 'gift3', 'level5013.sound7'),
    sjyx: his('sjyx', 'gift4', 'level5013.sound8'),
    fs: his('fs', 'gift5', 'level5013.sound9'),
    hyc: his('hyc', 'gift6', 'level5013.sound10'),
    dz1: his('dz1', 'gift7', 'level5013.sound11'),
    kqs: hers('kqs', 'ggift1', 'level5013.sound13'),
    ddx: hers('ddx', 'ggift2', 'level5013.sound14'),
    daizi: hers('daizi', 'ggift3', 'level5013.sound15'),
    banshou: hers('banshou', 'ggift4', 'level5013.sound16'),
    dt: hers('dt', 'ggift5', 'level5013.sound17'),
    st: hers('st', 'ggift6', 'level5013.sound18'),
    hall: hers('hall', 'ggift7', 'level5013.sound19'),
  };
  override totalNum = 2 * each;
  boyGiftNum = 0;
  girlGiftNum = 0;
  private isHerTurn = false;

  override startGame() {
    this.orderDrawing();
    this.bindActions();
    // chuizi and banshou come into view here, so without this slide neither dz1 nor banshou could
    // be packed.
    this.onSlide('gjxScope', MovingDir.TOP, () => {
      this.playSoundAsync('~cabinetOpen');
      this.swap(['gjxScope', '#gjx-1'], ['#gjx-2', 'chuizi', 'banshou']);
    });
    this.onTapOrPull('dzScope', () => this.playSoundAsync('~clang'), false);
    // Until the pour has unpinned it, touching beizi brings a hint. While kettle2 is on show the
    // pouring is under way and the hint would come too late.
    this.nodeOf('beizi').on('touchstart', () => {
      if (!this.drag('beizi').isDrag && !this.isShown('kettle2')) this.say('man', 'level5013.added2');
    });
    for (const flowers of ['leftLavender', 'rightLavender']) {
      this.onTapOrPull(flowers, () => this.say('man', 'level5013.added5'), false);
    }
    // In her turn she gives him his own slippers.
    this.nodeOf('ownBag').on('touchstart', () => {
      if (!this.isHerTurn) this.say('girl', 'level5013.added4');
    });
    this.play(this.hisTurn());
  }

  /** They stand so close that one bubble would lie on the other. */
  private say(speaker: string, line: string): number {
    this.hush(speaker === 'man' ? 'girl' : 'man');
    return this.speak(speaker, line);
  }

  /**
   * The arguments come in the opposite order to say, and the man speaks when no speaker is given.
   */
  override playSaySound = (line = '', speaker = 'man') => this.say(speaker, line);

  // ---------------------------------------------------------------- packing

  private *hisTurn() {
    yield this.say('man', 'level5013.sound2');
    // A gift packed during his first words has already opened the box through countAction, so both
    // the opening and her answer are skipped.
    if (this.boyGiftNum) return;
    this.openHisBox();
    this.say('girl', 'level5013.sound1');
  }

  private openHisBox() {
    this.swap(['girtBox1', 'herWaiting'], ['giftBox', 'herCovering']);
  }

  private *herTurn() {
    // Leaves time for the words and hearts of the seventh gift. Until it is over isHerTurn stays
    // false, and her gifts are still treated as too early.
    yield 4;
    this.isHerTurn = true;
    this.swap(['boyGift', 'giftBox', 'herCovering'], ['girtBox1', 'herWaiting']);
    // The drop zones change turns by being shifted 1000 units: hers goes up, the man's box zone
    // and errScope go down.
    this.moveBy('gitfBoxGirlScope', 0, 1000, 0.1);
    this.moveBy('errScope', 0, -1000, 0.1);
    this.moveBy('gitfBoxManScope', 0, -1000, 0.1);
    yield this.say('girl', 'level5013.sound3');
    if (!this.girlGiftNum) this.openHerBox();
  }

  private openHerBox() {
    // The same giftBox and weightLabel serve both turns. For hers the box is moved over, and the
    // label goes from his 7 to her own count, which is 0 if no gift came early.
    this.nodeOf('giftBox').x = 191;
    this.swap(['girtBox2', 'manTxt', 'hisThinking'], ['giftBox', 'girlGift', 'girlTxt', 'hisCovering']);
    this.label('weightLabel').text = String(this.girlGiftNum);
  }

  /** A gift that comes during the first words opens its box at once. */
  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    if (entry.sayName === 'man') {
      this.label('weightLabel').text = String(++this.boyGiftNum);
      // Repeated for each of his gifts, though it matters for one that comes before hisTurn has
      // opened the box.
      this.openHisBox();
      this.play(this.heartsRise('aixin2'));
      if (this.boyGiftNum === each) this.play(this.herTurn());
    } else {
      this.girlGiftNum++;
      this.openHerBox();
      this.play(this.heartsRise('aixin1'));
      // Once st is taken the caravan starts to rock, and goes on until rollAway calms it.
      if (entry.item === 'st') this.swing('caravan', 1.5, 0.5);
    }
  }

  private *heartsRise(hearts: string) {
    // A second gift within the 1.5 seconds finds the hearts on show and leaves the running
    // animation alone.
    if (this.isShown(hearts)) return;
    this.show(hearts);
    const all = this.nodeOf(hearts).children;
    // The values differ from heart to heart so that they don't move in step: the first gets 0 and
    // 0.5, the third -40 and 0.74.
    for (const [i, heart] of all.entries()) this.keepFalling(heart, -20 * i, 90, 0.5 + i * 0.12);
    yield 1.5;
    for (const heart of all) this.calm(heart);
    this.hide(hearts);
  }

  override droppedElsewhere(drag: Drag, action: string): boolean {
    // In her turn whatever lands on errScope makes him protest. Before it, a gift of hers on his
    // box and a gift on her closed box each have their own complaint. The latter stops at his
    // seventh gift, so it isn't heard in the 4 seconds before her turn.
    const isHers = this.actionConfig[action].sayName === 'girl';
    if (this.isHerTurn) {
      if (this.droppedOn(drag, 'errScope')) this.say('man', 'level5013.sound12');
    } else if (isHers && this.droppedOn(drag, 'gitfBoxManScope')) this.say('girl', 'level5013.added1');
    else if (this.boyGiftNum < each && this.droppedOn(drag, 'Giftbox2-1')) this.say('girl', 'level5013.added3');
    return false;
  }

  // ---------------------------------------------------------------- home-made

  kettleEnd(drag: Drag) {
    if (this.droppedOn(drag, 'beiziScope')) this.play(this.pour());
  }

  private *pour() {
    // The draggable kettle is hidden while its double pours, so a second pour can't start
    // meanwhile.
    this.swap('kettle', 'kettle2');
    this.playSoundAsync('~pour', false, 1, 3);
    yield this.turnTo('kettle2', 70, 0.5);
    this.show('water');
    yield this.fadeTo('hotWater', 255, 1);
    yield this.fadeTo('#bz-3', 255, 1);
    this.hide('water');
    for (const by of [5, -5, 5, -5]) yield this.moveBy('kettle2', 0, by, 0.2);
    this.nodeOf('kettle2').angle = 0;
    this.swap('kettle2', 'kettle');
    // The kettle comes back and can be poured again. beizi is free by then, and returning here
    // keeps a second steam loop from starting beside the first.
    if (this.drag('beizi').isDrag) return;
    this.unpin('beizi');
    yield* this.steam();
  }

  private *steam() {
    // Ends once beizi has been packed and hidden, which is checked at the start of each round of
    // 1.5 seconds.
    while (this.isShown('beizi')) {
      this.swap(['#bz-3', '#bz-4'], '#bz-2');
      yield 0.5;
      this.show('#bz-3');
      yield 0.5;
      this.show('#bz-4');
      yield 0.5;
    }
  }

  chuiziEnd(drag: Drag) {
    if (this.droppedOn(drag, 'dzScope')) this.play(this.forge());
  }

  private *forge() {
    this.swap('chuizi', 'chuizi2');
    this.playSoundAsync('~poundThrice');
    yield* this.turnThrough('chuizi2', [60, 0], 0.2, 3);
    // The zone goes along with the hammering, and chuizi isn't brought back, so dz1 is made once.
    this.swap(['chuizi2', '#dz', 'dzScope'], 'dz1');
  }

  // ---------------------------------------------------------------- the exchange

  override secondsToEnding = () => 1;

  override allActionsDone() {
    this.play(this.exchange());
  }

  private *exchange() {
    this.swap(['giftBox', 'girlGift', 'hisCovering'], ['girtBox2', 'hisThinking']);
    // Made transparent before it is shown, or the evening would flash up at full strength before
    // the fade.
    this.nodeOf('evening').opacity = 0;
    this.show('evening');
    // Runs beside the fade and takes as long: 2 + 0.6 + 0.4 = 3 seconds.
    this.play(this.rollAway());
    yield this.fadeTo('evening', 255, 3);
    for (const [x, y] of arc) {
      this.moveBy('girtBox1', x, y, 0.2);
      yield this.moveBy('girtBox2', -x, y, 0.2);
    }
    yield 0.4;
    this.swap(['Giftbox1-1', 'Giftbox2-1'], ['Giftbox1-2', 'Giftbox2-2']);
    this.swap(['hisThinking', 'herWaiting'], ['beam', 'moon', '#531-r-m-m-3', '#531-r-f-m-3']);
    // Both say the same line at once, so this uses speak directly; say would hush the other one.
    // The bubbles are raised first to make room for the presents they wear.
    for (const speaker of ['man', 'girl']) {
      this.nodeOf(speaker).y += hats;
      this.speak(speaker, 'level5013.sound4');
    }
    for (const hearts of ['aixin1', 'aixin2']) this.play(this.heartsRise(hearts));
    this.gameVictory(1);
  }

  /** The round stone was all that held it. Neither of them looks round. */
  private *rollAway() {
    // Not awaited, so the caravan shrinks during the 2 seconds in which it moves away.
    this.scaleTo('caravan', 0.66, 2);
    yield this.moveBy('caravan', 78, 110, 2);
    this.calm('caravan');
    this.swap('caravan', ['adrift', 'splash']);
    this.playSoundAsync('~splash');
    yield 0.6;
    yield this.fadeTo('splash', 0, 0.4);
    this.hide('splash');
  }
}
