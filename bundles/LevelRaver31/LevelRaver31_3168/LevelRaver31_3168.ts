/*
 * Runs the level in three stages: a drag that sends the daughter from home, the spending of two
 * stacks of money alongside three chores, and a last drag that ends with Mother being pelted. Drop
 * handlers decide what a drop means and then start generator stories, whose yields wait for
 * seconds, movements or spoken lines. The left snapshot leads from purchases to the raid, the
 * right one from chores to the second stack, and the two may overlap. They meet in gamePass, which
 * opens the last drag once both stacks are finished and the raid is over.
 */
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData } from 'Script/Game/Data/GameData';
import type { LevelUseMoneyConnectors } from 'Script/Game/Level/money/LevelUseMoney';
import { type Drag, LevelUseMoney3, level } from 'Script/Game/Level/money/LevelUseMoney3';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import { type Playing, type Story, tween } from 'engine';

/**
 * lines(10, 11) gives ['level3168.sound10', 'level3168.sound11']. Keys outside that pattern, such
 * as level3168.added1, have to be written in full.
 */
const lines = (...numbers: number[]) => numbers.map((number) => `level3168.sound${number}`);
/**
 * Consulted by subtitle() to choose the height of the caption. A key left out of this list comes
 * up at upperCaption.
 */
const saidOnTheFarm = lines(10, 11, 12, 15, 16, 22, 23, 24, 25, 26, 27);

/** Mother keeps the wedding money and sends the wrong daughter. Two snapshots in the family album show who got the better deal. */
@level('LevelRaver31_3168')
export class LevelRaver31_3168 extends LevelUseMoney3 {
  // A house is its whole snapshot, so it comes after all that stands in it.
  override connectors1: LevelUseMoneyConnectors[] = [
    { name: 'leftOlderConnector', changeNodes: ['older1', 'older2'], soundName: 'level3168.sound17', answerIndex: 1 },
    {
      name: 'leftWoman21Connector',
      changeNodes: ['leftWomanCloth1', 'leftWomanCloth2', '', 'leftWoman22Connector'],
      soundName: 'level3168.sound19',
      answerIndex: 3,
    },
    { name: 'leftWoman22Connector', changeNodes: ['leftWomanHair1', 'leftWomanHair2'], answerIndex: 4 },
    { name: 'leftMan1Connector', changeNodes: [], answerIndex: 5 },
    {
      name: 'leftHouseConnector',
      changeNodes: ['leftHouse1', 'leftHouse2', 'leftSofa1', 'leftSofa2', 'leftTable1', 'leftTable2'],
      soundName: 'level3168.sound18',
      answerIndex: 2,
    },
  ];
  /**
   * The answerIndex values 9 to 14 dovetail with 1 to 5 in connectors1 and with the steps passed
   * to pushStepTips: 0 in leaveHome, 6 to 8 for the chores, 15 in seeHerOff. From 0 to 15 no
   * number comes twice, so a new step means renumbering what follows.
   */
  override connectors2: LevelUseMoneyConnectors[] = [
    { name: 'rightTableConnector', changeNodes: ['rightTable1', 'rightTable2'], soundName: 'level3168.sound22', answerIndex: 9 },
    { name: 'rightBedConnector', changeNodes: ['rightBed0', 'rightBed'], soundName: 'level3168.sound24', answerIndex: 11 },
    { name: 'rightManConnector', changeNodes: ['rightManCloth1', 'rightManCloth2'], soundName: 'level3168.sound25', answerIndex: 12 },
    { name: 'rightWomanConnector', changeNodes: ['rightWomanCloth1', 'rightWomanCloth2'], soundName: 'level3168.sound26', answerIndex: 13 },
    { name: 'childConnector', changeNodes: ['child2', 'child3'], soundName: 'level3168.sound27', answerIndex: 14 },
    { name: 'rightHouseConnector', changeNodes: ['rightHouse1', 'rightHouse2'], soundName: 'level3168.sound23', answerIndex: 10 },
  ];
  /**
   * A speaker whose art changes is entered under every look, as with older1, older2 and older3,
   * because the line may fall before or after a purchase. A new look of a speaker needs its name
   * added here.
   */
  override subtitleSpeakers = [
    {
      figures: ['older1', 'older2', 'older3'],
      lines: [...lines(3, 17, 18), 'level3168.added1', 'level3168.addedSated', 'level3168.addedStingy'],
    },
    { figures: ['leftWomanHead1Face', 'leftWomanHead2Face'], lines: lines(6, 19) },
    { figures: ['leftMan1'], lines: lines(7) },
    { figures: ['policeBreath'], lines: lines(9) },
    { figures: ['rightManCloth1', 'rightManCloth2'], lines: lines(23, 25) },
    { figures: ['rightWomanFaceFace', 'r13-1Face'], lines: lines(15, 22, 26) },
    { figures: ['child1Girl', 'child2Girl', 'child3Girl'], lines: lines(24) },
    { figures: ['child3Boy', 'child3Girl'], lines: lines(27) },
  ];
  /**
   * Chores finished. It trails choresBegun while she is working, and the two are equal when she is
   * idle.
   */
  woman1DoNum = 0;
  /**
   * Counted at the drop, before the chore's story runs, so that overlapping chores can be told
   * from the last one.
   */
  private choresBegun = 0;
  /**
   * Set at the very end of raid(), and one of the three conditions of gamePass().
   */
  private isRuined = false;
  /**
   * Kept so that leftMan1ConnectorEnd can cut the talk short if he is paid while it is still
   * running.
   */
  private salesTalk: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.onTapOrPull('envelopes', () => this.object('s1OlderSay', 'addedPension'));
    this.onTapOrPull('parlourWindow', () => this.object('subtitle', 'addedStingy'));
    this.onTapOrPull('bricks', () => this.object('rightWomanSay', 'addedBricks'));
    // Straw and quilt would fill the holes.
    this.onTapOrPull('rightBed0', () => this.isShown('rightHouse1') && this.object('rightWomanSay', 'addedStraw'));
    this.play(this.startSay());
  }

  private object(speaker: string, line: string) {
    // A remark on a tap or a wrong drop gives way to a conversation in progress instead of
    // breaking into it.
    if (!this.isTalking) this.utter(speaker, `level3168.${line}`);
  }

  *startSay() {
    // The shield goes up before the first line, and the function it returns is called after the
    // second, so the opening exchange plays out before the player can act.
    const letTouch = ShieldingLayer.show();
    yield* this.talk(['s1Woman1Say', 'level3168.sound5'], ['s1OlderSay', 'level3168.sound4']);
    letTouch();
  }

  /** A line stands over the snapshot in which it is said. */
  override subtitle(key: string, text?: string) {
    // The height is set before the line is handed on, so the caption appears in its place at once.
    // For example, sound23 is on the farm list and goes to lowerCaption, while sound9 is not and
    // goes to upperCaption.
    this.nodeOf('subtitle').y = this.nodeOf(saidOnTheFarm.includes(key) ? 'lowerCaption' : 'upperCaption').y;
    return super.subtitle(key, text);
  }

  /** What is carried into the other snapshot stays in sight. */
  override dragStartEvent(drag: Drag) {
    // The snapshot that holds the dragged node gets 4 and the other 3. Both are written at every
    // start of a drag, so the order left by the previous drag is undone.
    for (const half of [this.nodeOf('sceen2'), this.nodeOf('sceen3')]) half.zIndex = half === drag.currentTarget.parent ? 4 : 3;
  }

  /**
   * The same outcome is reached from both ends: here the suitcase is dropped and the woman is the
   * target, in the next handler the reverse.
   */
  xiangEnd = (drag: Drag) => this.sendAway(drag, 'woman1Connector');
  woman1BreathEnd = (drag: Drag) => this.sendAway(drag, 'xiang');

  /** She and her suitcase are brought together, either way round, or one of them to the boat. */
  private sendAway(drag: Drag, other: string) {
    if (this.zoneUnder(drag, [other, 'boat'])) this.play(this.leaveHome());
    else if (this.droppedOn(drag, 'upstairs')) this.object('s1SisterSay', 'addedSpoilt');
  }

  /**
   * Plays the departure, changes the scene and hands over the first stack of money. The talk of
   * settleIn() runs beside it, so the money becomes draggable without waiting for the speech to
   * end.
   */
  *leaveHome() {
    GameData.pushStepTips(0);
    this.swap(['xiang', 'woman1Connector', 'woman1Breath'], '#r18');
    this.subtitle('level3168.sound1');
    // Mirrored for one second and then turned back before the move to the right.
    this.nodeOf('#r18').scaleX = -1;
    yield 1;
    this.nodeOf('#r18').scaleX = 1;
    yield this.moveBy('#r18', 500, 0, 0.5);
    yield* this.changeScene(() => this.swap('sceen1', ['album', 'sceen2', 'sceen3']));
    yield 1;
    this.moneyAnim('moneyOneTouchNode');
    // Together with the 0.8 below this makes 1.3 seconds from the start of moneyAnim. Piece i
    // starts at 0.2 * i and flies for 0.5, so five pieces need 0.2 * 4 + 0.5 = 1.3; a bigger stack
    // needs a longer wait.
    yield 0.5;
    this.play(this.settleIn());
    // By then the last piece has landed.
    yield 0.8;
    this.drag('moneyOneTouchNode').isDrag = true;
  }

  *settleIn() {
    yield this.subtitle('level3168.sound3');
    // Mother may be shopping already, and is not to be interrupted.
    while (this.isShown('subtitle')) yield 0.1;
    // Her request for help is dropped if a tool has been handed over in the meantime, since the
    // work it would ask for is already under way.
    if (!this.choresBegun) this.speak('rightWomanSay', 'level3168.sound2');
  }

  /** The pieces of a stack fly in, one after the other. */
  private moneyAnim(name: string) {
    const stack = this.nodeOf(name);
    // The starting point is converted into the stack's own coordinates, because the pieces are
    // positioned relative to the stack. All of them set out from this one point.
    const start = stack.toLocal(this.nodeOf('moneyStart').toWorld({ x: 0, y: 0 }));
    this.playSoundAsync('~mouseClick');
    this.show(stack);
    for (const [i, piece] of stack.children.entries()) {
      // The resting place has to be read before the piece is moved to the start, as it is kept
      // nowhere else.
      const { x, y } = piece;
      this.hide(piece);
      this.after(0.2 * i, () => {
        piece.setPosition(start);
        this.show(piece);
        this.moveTo(piece, x, y, 0.5);
      });
    }
  }

  /** Somebody comes in from the right. */
  private comeIn(name: string, seconds: number, delay = 0) {
    const node = this.nodeOf(name);
    // The resting place is read before the node is shifted by 100. A second call during the glide
    // would take a halfway position for it.
    const { x } = node;
    Object.assign(node, { x: x + 100, opacity: 0, active: true });
    this.after(delay, () => this.glide(node, seconds, { x, opacity: 255 }));
    // The full time until arrival, for the caller to yield on: a glide of 1 second after a delay
    // of 1 gives 2.
    return delay + seconds;
  }

  // ---------------------------------------------------------------- Mother's house

  /** House and Mother have all they want: whatever is left is for the young couple, and nothing for the elder sister. */
  override moneyOneTouchNodeEnd(drag: Drag) {
    // The index is compared before and after the inherited handling. If it has changed, the drop
    // was a purchase and needs no remark; if not, the money was refused and Mother may comment on
    // where it was dropped.
    const left = this.money1Index;
    super.moneyOneTouchNodeEnd(drag);
    if (left !== this.money1Index) return;
    // Both connectors are hidden once the fur and the house have been paid for, so money dropped
    // on her house again gets the answer that she has enough.
    const isSated = !this.isShown('leftOlderConnector') && !this.isShown('leftHouseConnector');
    if (this.checkInRect(drag.location, 'rightHouseConnector')) this.object('subtitle', 'addedStingy');
    else if (isSated && this.checkInRect(drag.location, 'leftHouseConnector')) this.object('subtitle', 'addedSated');
  }

  /**
   * The last link of a chain: leftWoman21Connector reveals leftWoman22Connector, and this reveals
   * the man's. He cannot be paid before both of the sister's purchases are made.
   */
  leftWoman22ConnectorEnd() {
    this.show('leftMan1Connector');
    this.comeIn('leftMan1', 0.5);
    this.salesTalk = this.play(this.talk(['subtitle', 'level3168.sound7'], ['subtitle', 'level3168.sound6']));
  }

  leftMan1ConnectorEnd() {
    // The sales talk goes on in a story of its own, and without the stop its lines would run into
    // those of the raid.
    this.salesTalk?.stop();
    this.play(this.raid());
  }

  /**
   * The couple fade together over the same half second, and one yield covers both. The officer
   * appears after that, and his line is waited for before the sealing starts.
   */
  *raid() {
    this.show('tins');
    this.fadeTo('leftWoman2', 0, 0.5);
    yield this.fadeTo('leftMan1', 0, 0.5);
    this.show('policeMan');
    this.fadeTo('policeMan', 255, 0.5);
    yield this.subtitle('level3168.sound9');

    this.swap('policeBreath', 'policeAnim');
    // The start of the swing is set by hand, so that the turn to 40 covers 80 degrees whatever the
    // angle was before.
    this.nodeOf('#r8-2').angle = -40;
    yield this.turnTo('#r8-2', 40, 0.5);
    this.playSoundAsync('~thump');
    // From here on older3 is in view, which is the sign by which later purchases know that the
    // raid has been.
    this.swap(['belongings', 'olderInFunds', 'tins'], ['leftHouse3', 'leftTable3', 'older3', 'prison']);
    this.nodeOf('policeAnim').opacity = 0;
    yield this.subtitle('level3168.sound8');
    // Must be set before gamePass(), which returns at once without it. If money is still left on
    // either side, this call does nothing yet.
    this.isRuined = true;
    this.gamePass();
  }

  // What is bought after the raid comes with the seal already on it.
  leftOlderConnectorEnd = () => this.isShown('older3') && this.show('sealedFur');
  /**
   * Depends on older3 just as the fur does: with the house bought before the raid, the condition
   * is false and no seal appears.
   */
  leftHouseConnectorEnd = () => this.isShown('older3') && this.show('sealedSofa');

  // ---------------------------------------------------------------- the duck farm

  saobaEnd = (drag: Drag) => this.doChore(drag, 'laji', 6, 'animation', this.sweep());
  /**
   * this.cook() merely creates the generator; its body does not run until doChore plays it. A drop
   * in the wrong place therefore discards it without a sound or a change on the screen.
   */
  chanEnd = (drag: Drag) => this.doChore(drag, 'rightTableConnector', 7, 'animation2', this.cook());
  maoxianEnd = (drag: Drag) => this.doChore(drag, 'childConnector', 8, 'animation3', this.knit());

  /** A tool is given to her, or brought to what it is for. */
  private doChore(drag: Drag, work: string, tip: number, animation: string, chore: Story) {
    // Nothing may change above this check. Beyond it the tool is hidden and the chore counts as
    // begun, and there is no way back.
    if (!this.zoneUnder(drag, ['rightWomanConnector', work])) return;
    this.hide(drag.currentTarget);
    GameData.pushStepTips(tip);
    // Counted before the story is played, as addWoman1DoNum compares the finished chores with this
    // number.
    this.choresBegun++;
    this.hush('rightWomanSay');
    this.showAtWork(true);
    this.loop('rightWomanSp', animation);
    // All four are hidden first, because a tool from an earlier chore may still be in her hands.
    // The next line shows the one with the name of the dragged node, so node and slot have to
    // share a name; the wok has no such node and is shown by cook().
    this.hideSlots('rightWomanSp', ['saoba', 'chan', 'wok', 'maoxian']);
    this.show(`rightWomanSp.${drag.currentTarget.name}`);
    this.play(chore);
  }

  private showAtWork(isAtWork: boolean) {
    // Both figures stay active and are exchanged by opacity. Scale goes back to 1 on every change,
    // which clears the mirroring left by cook().
    this.nodeOf('rightWoman1').opacity = isAtWork ? 0 : 255;
    Object.assign(this.nodeOf('womanAllAnim'), { opacity: isAtWork ? 255 : 0, scaleX: 1 });
  }

  *sweep() {
    this.playSoundAsync('~scrape');
    this.subtitle('level3168.sound10');
    this.show('duckling');
    // The rubbish fades for one second while she goes 100 to the right and back in two halves of
    // 0.5, so both end together.
    this.fadeTo('laji', 0, 1);
    yield this.moveBy('womanAllAnim', 100, 0, 0.5);
    yield this.moveBy('womanAllAnim', -100, 0, 0.5);
    yield* this.addWoman1DoNum();
  }

  *cook() {
    this.playSoundAsync('~sizzle');
    this.show('rightWomanSp.wok');
    // Has to follow showAtWork(true), which sets the scale to 1; doChore calls that before it
    // plays this story.
    this.nodeOf('womanAllAnim').scaleX = -1;
    yield this.subtitle('level3168.sound11');
    this.show('#cai');
    yield* this.addWoman1DoNum();
  }

  *knit() {
    yield this.subtitle('level3168.sound12');
    // child2 is also the first node of childConnector, so this look is the one that the later
    // purchase replaces.
    this.swap('child1', 'child2');
    yield* this.addWoman1DoNum();
  }

  /**
   * Every chore ends here. The first two stop at the early return; the third brings in the farmer
   * and releases the second stack, whichever chore it was.
   */
  *addWoman1DoNum() {
    this.playSoundAsync('~right');
    // She may have been handed the next thing already.
    if (++this.woman1DoNum === this.choresBegun) this.showAtWork(false);
    if (this.woman1DoNum < 3) return;

    this.playSoundAsync('~knock');
    // The delay of 1 second equals the one given to comeIn below, so the talk starts as he begins
    // to move.
    this.after(1, () => this.play(this.talk(['rightManSay', 'level3168.sound14'], ['rightWomanSay', 'level3168.sound13'])));
    yield this.comeIn('rightMan', 1, 1);
    this.swap(['#r12-1', 'duckling'], ['rightWomanFace', 'rightXin1', 'rightXin2']);
    for (const heart of ['rightXin1', 'rightXin2']) this.pulse(heart, 1.2, 0.3);
    this.moneyAnim('moneyTwoTouchNode');
    // Leaves time for six pieces, 0.2 * 5 + 0.5 = 1.5 seconds, before the stack can be dragged and
    // its pieces disturbed.
    yield 1.5;
    this.drag('moneyTwoTouchNode').isDrag = true;
  }

  // ---------------------------------------------------------------- Mother pays a visit

  override money1AllUseEnd() {
    this.money1AllIsEnd = true;
  }

  override money2AllUseEnd() {
    this.money2AllIsEnd = true;
  }

  override gamePass() {
    // The three events may come in any order. Whichever call finds all of them done unlocks
    // Mother's drag; an earlier call leaves the level as it is.
    if (!this.money1AllIsEnd || !this.money2AllIsEnd || !this.isRuined) return;
    this.drag('leftOlder').isDrag = true;
    this.subtitle('level3168.added1');
    this.pulse('older3', 1.06);
  }

  leftOlderEnd(drag: Drag) {
    if (this.checkInRect(drag.location, 'rightHouseConnector')) this.play(this.seeHerOff());
  }

  *seeHerOff() {
    this.decide(true);
    GameData.pushStepTips(15);
    this.playSoundAsync('~right');
    this.swap('leftOlder', ['oldWomanEnd', 'shengqiEnd', 'sentry']);
    this.pulse('shengqiEnd', 1.2, 0.2);
    yield this.subtitle('level3168.sound16');
    this.swap('rightWomanFace', '#r13-1');
    yield this.subtitle('level3168.sound15');

    this.swap(['childAll', 'demanding'], ['beida', 'childSp', 'xingxing', 'jidan', 'dan']);
    this.nodeOf('oldWomanEnd').getComponent(ToolShake)?.play();
    this.blink('xingxing', 0.1);
    this.forever('jidan', tween().to(0.1, { opacity: 255 }).to(0.5, { opacity: 0 }));
    // Played beside this story and not waited for: it has no end, and a yield* would keep
    // gameVictory from being reached.
    this.play(this.throwEggs());
    this.playSound('level3222.sound10');
    yield 2;
    this.gameVictory();
  }

  /**
   * One throw takes 0.6 seconds, 0.1 in flight and 0.5 of pause. In the 2 seconds before
   * gameVictory about four are begun, at 0, 0.6, 1.2 and 1.8. The eggs go on after the end of the
   * game, but without the slap.
   */
  *throwEggs() {
    const egg = this.nodeOf('dan');
    for (;;) {
      egg.opacity = 255;
      yield this.moveBy(egg, -200, 0, 0.1);
      if (!this.gameEnd) this.playSoundAsync('~slap');
      // Made invisible in the same step that puts it back by 200, so the return is not seen, and
      // the steps of -200 do not add up.
      Object.assign(egg, { opacity: 0, x: egg.x + 200 });
      yield 0.5;
    }
  }
}
