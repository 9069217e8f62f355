import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { level } from 'Script/Game/Level';
import { LevelHaggleBasePerspectiveMirror } from 'Script/Game/Level/finding/LevelHaggleBasePerspectiveMirror';
import { type Good, goods, goodsOf, shelved, touchNodeOf } from './goods';

const customers = 4;
/** What gives the hidden goods away. Only the glass gets at them. */
const bulges = ['huangguaBao', 'steam', 'straw', 'pinch', 'spikes', 'baoUp1', 'baoDown1'];

/** The supermarket is busy, and its till is empty. Four customers set off the gate, and each has an explanation. */
@level('LevelRaver32_3288')
export class LevelRaver32_3288 extends LevelHaggleBasePerspectiveMirror {
  override isMove = true;
  override totalNum = goods.length;
  /** The customer at the gate, from 1. */
  NPC = 1;
  gameIsWin = true;
  private readonly found = new Set<Good>();

  override startGame() {
    super.startGame();
    // It comes up again under the thumb that pressed it.
    this.deafAtFirst('#btn_g');
    this.play(this.befroeSay());
  }

  *befroeSay() {
    this.show('jingcha');
    yield this.speak('npcSay', 'level3288.sound6') + 0.5;
    yield this.moveBy('jingcha', -900, 0, 0.5);
    this.hide('jingcha');
    this.initNode();
    yield* this.peopleMoveInAll();
  }

  initNode() {
    for (const good of goods) {
      for (const node of good.seen ? [touchNodeOf(good), `${good.name}LensNode`] : [touchNodeOf(good)]) {
        if (good.name === 'teeche') this.onSlide(node, MovingDir.TOP, () => this.play(this.clueFn(good)));
        else this.onceClick(node, () => this.play(this.clueFn(good)));
      }
    }
    for (const lips of ['lips', 'lipsInTheGlass']) {
      this.onClick(lips, () => this.isShown('teeche') && this.NPC === customers && this.speak('npcSay', 'level3288.added1'));
    }
    for (const bulge of bulges) this.onClick(bulge, () => this.refuse());
    this.onClick('#btn_g', () => this.play(this.release()));
  }

  // ---------------------------------------------------------------- the search

  *clueFn(good: Good) {
    // Who has been let through is no longer searched.
    if (good.customer !== this.NPC || this.found.has(good)) return;
    this.found.add(good);
    if (this.isSearched) this.clear();
    this.hide(good.hides);
    this.hide(good.seen ? [touchNodeOf(good), `${good.name}LensNode`] : touchNodeOf(good));
    if (good.name === 'cat') this.lowerHands();
    if (good.name === 'teeche') {
      yield* this.showFor('people4Mouth', 1);
    }
    this.playSoundAsync('~right');
    this.addProgressNumNode(this.found.size);
    const clue = this.nodeOf(`${good.name}Clue`);
    this.show(clue);
    this.glide(clue.children[0], 0.3, { x: 0, y: 0, scale: shelved });
    if (good.customer !== this.NPC) return;
    this.hush('npcSay');
    for (const figure of this.NPC === 3 ? ['people3HandUp1', 'people3HandDownAll'] : [`customer${this.NPC}`]) {
      this.loop(figure, 'caught');
    }
    this.speak('npcSay', good.excuse);
  }

  /** The gate has nothing more to say, and the way out beckons. */
  private clear() {
    GameData.pushStepTips(this.NPC - 1);
    this.hide('alarm');
    this.play(this.jiggle('#btn_g', 0, 12, 2));
  }

  private refuse() {
    if (!this.isSearched) this.speak('npcSay', this.NPC === 2 ? 'level3288.added3' : 'level3288.added2');
  }

  private get isSearched() {
    return goodsOf(this.NPC).every((good) => this.found.has(good));
  }

  /** With no kitten to hold, her arm sinks, and the cake goes down with the bag. */
  private lowerHands() {
    this.swap(
      ['people3HandUp1', 'people3_1HandUp1', 'baoUp1', 'baoUp2'],
      ['people3HandDownAll', 'people3_1HandDown', 'baoDown1', 'baoDown2'],
    );
    const cake = this.isShown('cakeClue') ? [] : [this.nodeOf('cakeClue').children[0]];
    for (const node of [this.nodeOf('cakeClickNode'), ...cake]) node.setPosition(node.x + 50, node.y - 80);
  }

  // ---------------------------------------------------------------- the queue

  private get atTheGate() {
    return [`people${this.NPC}`, `people${this.NPC}_1`].map((name) => this.nodeOf(name));
  }

  *peopleMoveInAll() {
    const both = this.atTheGate;
    const { x, y } = both[0];
    for (const node of both) {
      node.setPosition(x - 200, y + 200);
      node.scale = 0.6;
      node.opacity = 0;
      this.show(node);
      this.glide(node, 0.5, { x, opacity: 255 });
    }
    yield 0.5;
    this.playSoundAsync('~alarm', false, 0.3);
    this.show('alarm');
    for (const node of both) this.glide(node, 0.5, { y, scale: 1 });
    yield 0.5;
    this.show('#btn_g');
  }

  *release() {
    if (!this.isShown('#btn_g')) return;
    this.hide('#btn_g');
    this.hush('npcSay');
    this.glassMoveBack();
    // On a panned stage the next one, or the glass, would be half out of sight.
    this.moveTo(this.bg, 0, 0, 0.3);
    const gone = this.atTheGate;
    for (const node of gone) this.moveBy(node, 900, 0, 0.5);
    if (!this.isSearched) this.letSlip();
    if (++this.NPC > customers) this.decide(this.gameIsWin);
    yield this.NPC === 2 ? 1 : 0.5;
    this.hide(gone);
    yield* this.NPC > customers ? this.verdict() : this.peopleMoveInAll();
  }

  /** The gate still flashes, and whoever owns the goods has seen it. */
  private letSlip() {
    this.addErrorTip('level3288.sound25');
    this.playSoundAsync('~wrong');
    if (this.gameIsWin) this.subtitle('level3288.addedMissed');
    this.gameIsWin = false;
  }

  glassMoveBack() {
    this.moveTo('perspectiveMirror', 273, -295, 0.1);
    this.moveTo('view', -273, 295, 0.1);
  }

  *verdict() {
    this.hide(['btn', 'perspectiveMirror']);
    if (this.gameIsWin) {
      this.show(['newStaff', 'confetti', 'soapbox']);
      this.playSoundAsync('~entrance');
    }
    yield 1.5;
    this.swap('worriedHead', ['jingcha', this.gameIsWin ? 'happyHead' : 'noHappyHead']);
    yield this.moveBy('jingcha', 900, 0, 0.5);
    yield this.speak('npcSay', this.gameIsWin ? 'level3288.sound22' : 'level3288.sound23');
    if (this.gameIsWin) this.gameVictory();
    else this.gameFail();
  }
}
