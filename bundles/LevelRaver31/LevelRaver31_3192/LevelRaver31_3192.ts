import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';

/** Ten cups of noodles, and not one of them bites. But he has not looked around his flat yet. */
@level('LevelRaver31_3192')
export class LevelRaver31_3192 extends LevelActionTable {
  /** Whatever is hot: how it looks in the cup, what he says to it, the hint that is done with. */
  override actionConfig: Record<string, ActionEntry> = {
    Garlic: { item: 'dasuanDrag', showNodeArr: ['la11'], soundName: 'level3192.sound2', tipIndex: 0 },
    Wasabi: { item: 'jiemo', showNodeArr: ['la5'], soundName: 'level3192.sound3', tipIndex: 1 },
    Sauce: { item: 'guan', showNodeArr: ['la7'], soundName: 'level3192.sound4', tipIndex: 2 },
    Chillies: { item: 'xiaomila', showNodeArr: ['la9'], soundName: 'level3192.sound6', tipIndex: 3 },
    Curtain: { item: 'lapian', showNodeArr: ['la8'], soundName: 'level3192.sound11', tipIndex: 4 },
    HandsomeMan: { item: 'man2Drag', showNodeArr: ['la3'], soundName: 'level3192.sound12', tipIndex: 5 },
    CoolMan: { item: 'taikula', showNodeArr: ['la6'], soundName: 'level3192.sound7', tipIndex: 6 },
    Necklace: { item: 'tengjiaoDrag', showNodeArr: ['la1'], soundName: 'level3192.sound10', tipIndex: 7 },
    DriedChillies: { item: 'scLajiao', showNodeArr: ['la10'], soundName: 'level3192.sound9', tipIndex: 8 },
    Chicken: { item: 'jiDrag', showNodeArr: ['la4'], soundName: 'level3192.sound5', tipIndex: 9 },
  };
  override totalNum = 10;
  override actionMax = 10;
  /** Cups that he has finished; `oneNum` counts those that he has begun. */
  mianNum = 0;
  /** What he has to say to a thing that came while his mouth was full. */
  private unsaid = '';

  /** He wears the necklace from the first picture on. */
  override initCCEditorImage() {
    super.initCCEditorImage();
    this.wearNecklace(true);
  }

  override startGame() {
    this.serve(0.5);
    this.speak('mansay', 'level3192.sound1');
    this.onceClick('#men1', () => this.open({ hide: '#men1', show: ['#DJ12', 'man2Drag', 'lapian'] }));
    this.onceClick('#dj4', () => this.swap('#dj4', 'taikula'));
    for (const entry of Object.values(this.actionConfig)) entry.to = ['mianConnector', 'faceConnector'];
    this.bindActions();
    this.onTapOrPull('jiConnector', () => this.explain('level3192.addedLighter'));
    this.onTapOrPull('scConnector', () => this.explain('level3192.addedPanda'));
  }

  // ---------------------------------------------------------------- eating

  private get man() {
    return this.skeleton('manSp');
  }

  /** The cup on the table. */
  private get cup() {
    return this.nodeOf('mianAll').children[this.mianNum];
  }

  private get isEating() {
    return this.oneNum > this.mianNum;
  }

  private serve(seconds: number) {
    return this.glide(this.cup, seconds, { x: 0, y: 0, scale: 1 });
  }

  override actionFinish(action: string) {
    const { showNodeArr = [], soundName = '' } = this.actionConfig[action];
    this.actionBegin(action);
    this.hide(this.cup);
    this.play(this.eatAnim([...showNodeArr, 'mianAdd'], 'mansay', soundName));
  }

  /** More may be dropped in while he eats: each thing takes its own time and empties a cup of its own. */
  *eatAnim(nodes: string[], speaker: string, line: string) {
    this.show(nodes);
    this.addProgressNumNode(++this.oneNum);
    this.man.setAnimation(this.isDecided ? 'lastCup' : nodes.includes('la5') ? 'moved' : 'animation2');
    if (this.isDecided) this.letAllBathe();
    this.playSoundAsync('~noodles');
    yield this.speak(speaker, line);

    this.hide(nodes);
    this.mianMove0();
    if (this.isEating) return this.show('mianAdd');
    this.man.setAnimation('animation3');
    yield 1;
    if (this.isEating || this.isDecided) return;
    this.man.setAnimation('animation');
    if (this.unsaid) this.explain(this.unsaid);
  }

  /** A cup is empty, and the room a little hotter. */
  mianMove0() {
    this.hide(this.cup);
    this.show(this.nodeOf('kongAll').children[this.mianNum]);
    this.mianNum++;
    if (this.isDecided) this.letAllBathe();
    else this.fadeTo('heat', (255 * this.mianNum) / this.totalNum, 0.5);
    if (this.mianNum < this.totalNum) return this.serve(0.3);
    this.gameVictory(1.5);
  }

  /** Whoever is no longer in his cup has one to themselves. */
  private letAllBathe() {
    this.show('afterwards');
    this.fadeTo('heat', 255, 0.5);
    for (const guest of ['la3', 'la4', 'la6']) if (!this.isShown(guest)) this.show(`${guest}Bath`);
  }

  // ---------------------------------------------------------------- what is worn, and what hangs

  private wearNecklace(isWorn: boolean) {
    const slot = this.man.findSlot('DJ5');
    if (slot) slot.alpha = isWorn ? 1 : 0;
  }

  tengjiaoDragStart() {
    this.liftOff('tengjiaoDrag', []);
    this.wearNecklace(false);
  }

  tengjiaoDragMissed() {
    this.putBack('tengjiaoDrag', []);
    this.wearNecklace(true);
  }

  lapianStart = () => this.liftOff('lapian', '#R2-1');
  lapianMissed = () => this.putBack('lapian', '#R2-1');

  /** Nothing stands between us and the handsome man now. */
  lapianGiven() {
    this.drag('man2Drag').isDrag = true;
  }

  // ---------------------------------------------------------------- what has to become hot first

  /** He tells where it belongs. */
  private turnDown(drag: Drag, line: string) {
    if (this.droppedOn(drag, 'mianConnector') || this.droppedOn(drag, 'faceConnector')) this.explain(line);
  }

  /** Not with his mouth full. */
  private explain(line: string) {
    this.unsaid = this.isEating ? line : '';
    if (!this.isEating && !this.isDecided) this.speak('mansay', line);
  }

  dahuojiEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'jiConnector')) return this.turnDown(drag, 'level3192.addedLighter');
    this.unsaid = '';
    this.hide(['dahuoji', 'jiConnector']);
    this.drag('jiDrag').isDrag = true;
    this.show(this.nodeOf('jiDrag').children[0]);
  }

  /** Small on the table, large in the eyes of a panda. */
  fanqieStart() {
    this.nodeOf('fanqie').children[0].scale = 2;
  }

  fanqieEnd(drag: Drag) {
    if (this.droppedOn(drag, 'scConnector')) {
      this.unsaid = '';
      return this.swap(['fanqie', 'scConnector'], 'scLajiao');
    }
    this.nodeOf('fanqie').children[0].scale = 1;
    this.turnDown(drag, 'level3192.addedTomato');
  }
}
