/*
 * Runs a level in three scenes as generator sequences, in which each yield waits for a line, a
 * pause or a movement. Resisting too early fails the level, while handing over the wallet leads to
 * the evening. There two halves run side by side in any order, spending the notes and asking four
 * helpers, and both report to sceneFinish2, which opens the way to the next day. Nodes are reached
 * by name, so the names here and in the scene must stay the same.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, level, withActionTable } from 'Script/Game/Level';
import { LevelUseMoney1, type LevelUseMoney1Connectors } from 'Script/Game/Level/money/LevelUseMoney1';
import { paidFrom } from 'Script/Game/Level/money/paidFrom';
import type { Playing } from 'engine';

/**
 * Spread into a connector entry: boasts(2) adds the speaker manBadSay and the sound
 * level4090.sound2.
 */
const boasts = (line: number) => ({ sayNode: 'manBadSay', soundName: `level4090.sound${line}` });

/** Alone he hands over his wallet. While the bully wastes it, he tells everybody who should know. */
@level('LevelRaver40_4090')
export class LevelRaver40_4090 extends withActionTable(LevelUseMoney1) {
  override moneyArr = ['moneyOneTouchNode'];
  /**
   * The zone of computerConnector2 starts hidden and is shown by offerDragon, so that purchase can
   * only follow the one at computerConnector. It has no boast, because scam does the talking
   * there.
   */
  override connectors = paidFrom('moneyOneTouchNode', [
    { name: 'manBadConnector', hideNodes: ['manBadNode_1'], showNodes: ['manBadNode_2', 'cap'], ...boasts(1), answerIndex: 1 },
    { name: 'tableLeftConnector', hideNodes: ['#dn-1'], showNodes: ['#dn-2'], ...boasts(2), answerIndex: 2 },
    { name: 'computerConnector', showNodes: ['#dn-2-1'], ...boasts(3) },
    { name: 'computerConnector2', answerIndex: 3 },
  ]);
  /**
   * Each entry ties an item given to the boy to the shield it brings up and the tip it ticks off.
   * The item's name also stands in its handler, as in hotline and hotlineGiven, so rename both
   * together.
   */
  override actionConfig: Record<string, ActionEntry> = {
    Hotline: { item: 'hotline', showNodeArr: ['shield_2_4'], tipIndex: 4 },
    NameCard: { item: 'nameCard', showNodeArr: ['shield_2_3'], tipIndex: 5 },
    Dad: { item: 'dadAll', showNodeArr: ['shield_2_2'], tipIndex: 6 },
    Phone: { item: 'phone', still: '#sj1', showNodeArr: ['shield_2_1'], tipIndex: 7 },
  };
  /**
   * Matches the four entries above and has to change along with them.
   */
  override actionMax = 4;
  /** Halves of the evening that are over. */
  sceneNum = 0;
  override goesOn = true;
  /**
   * The running talk with the monitor, undefined until the phone is given. It is kept so that
   * nextDay can cut it short.
   */
  private call: Playing | undefined;

  override startGame() {
    this.orderDrawing('sceneNode2');
    // A tap meant for something else, landing just as the buttons come up, must not count as a
    // choice.
    for (const defiance of ['callHelpStart', 'revoltStart']) this.deafAtFirst(defiance);
    // The item is hidden until the demand has been spoken. A finger that already holds the drawn
    // wallet is kept waiting for it.
    this.waitsFor(() => this.isShown('wallet'), 'walletNode_1');
    this.play(this.demand());
    this.onceClick('callHelpStart', () => this.play(this.fightNodeStart('level4090.sound5')));
    this.onceClick('revoltStart', () => this.play(this.fightNodeStart('level4090.sound6')));
    this.onceClick('doorNode', () => this.open({ hide: 'doorNode' }));
    this.onSlide('bagNode', MovingDir.TOP, () => this.openBag());
    this.giveItemsTo('manGoodAll');
    this.shieldTween();
    this.onceClick('thisWay', () => this.play(this.nextDay()));
    for (const button of ['callHelpEnd', 'revoltEnd']) this.onceClick(button, () => this.play(this.fightNodeEnd()));
  }

  // ---------------------------------------------------------------- after school

  *demand() {
    // Wallet and buttons come up only after the line, so nothing can be decided while he is still
    // demanding.
    yield this.speak('manBadStartSay', 'level4090.sound4');
    this.show(['wallet', 'callHelpStart', 'revoltStart']);
  }

  *fightNodeStart(line: string) {
    // Comes before the first wait: walletEnd checks isDecided, so a wallet dropped on the bully
    // during the boy's line goes back instead of starting giveIn.
    this.decide();
    this.hide(['callHelpStart', 'revoltStart']);
    this.swap('wallet', 'walletNode_1');
    yield this.speak('manBadStartSay', line);
    this.playSoundAsync('~fight');
    this.swap(['manBadStartAll', 'boyStartAll', 'manGoodStartAll'], 'fightNode');
    this.gameFail(1);
  }

  walletStart = () => this.liftOff('wallet', 'walletNode_1');

  walletEnd(drag: Drag) {
    if (!this.isDecided && this.droppedOn(drag, 'manBadStartConnector')) this.play(this.giveIn());
    else this.putBack('wallet', 'walletNode_1');
  }

  *giveIn() {
    GameData.pushStepTips(0);
    this.playSoundAsync('~giggle');
    this.playSoundAsync('~sob');
    this.hide(['callHelpStart', 'revoltStart', 'wallet']);
    this.swap(['manBadStartEmote_1', '#3-1', '#1-d-lei'], ['walletNode_2', 'manBadStartEmote_2', '#3-2', '#1-d-ku']);
    yield this.speak('manBadStartSay', 'level4090.sound11');
    this.showMask();
    // With yield* the scene change runs inside this sequence, and the bully's line waits until the
    // evening is set up.
    yield* this.changeScene(() => this.initScene(2));
    yield this.speak('manBadSay', 'level4090.sound10');
    this.hideMask();
    this.hush('manBadSay');
    // Not waited for, so the sequence ends here and the player can act while the boy is still
    // speaking.
    this.speak('manGoodSay', 'level4090.sound9');
  }

  // ---------------------------------------------------------------- the bully's evening

  override afterAddAndCheck({ name }: LevelUseMoney1Connectors) {
    if (name === 'computerConnector') this.play(this.offerDragon());
  }

  *offerDragon() {
    // Set before the node is shown, or the window would flash up at full size before growing.
    this.nodeOf('windowNode').scale = 0;
    this.swap('windowSpine.xiao', 'windowNode');
    this.playSoundAsync('~transformation');
    yield this.scaleTo('windowNode', 1, 0.2);
    // The zone opens after the window has grown, so a note cannot be dropped on an offer that
    // isn't there yet.
    this.show('computerConnector2');
    this.subtitle('level4090.sound12');
  }

  computerConnector2End = () => this.play(this.scam());

  *scam() {
    this.animate('windowSpine', 'animation');
    this.playSoundAsync('~knock');
    this.showMask();
    // Played without a yield, so the theft runs alongside the subtitle instead of after it.
    this.play(this.makeOff());
    yield this.subtitle('level4090.sound14');
    this.hideMask();
    yield this.speak('manBadSay', 'level4090.sound13');
    this.sceneFinish2();
  }

  *makeOff() {
    yield 1;
    this.swap(['manBadArm_1', 'manBadEmote_1'], ['manBadArm_2_1', 'manBadArm_2_2', '#2_3-bao', 'manBadEmote_2', 'windowSpine.xiao']);
    this.animate('windowSpine', 'animation3');
    yield 0.5;
    this.playSoundAsync('~tap');
    // Takes away whatever notes are left, which ends the spending however much he has bought.
    this.swap('moneyOneTouchNode', ['emptyWallet', 'scammer']);
    // What he has not bought by now, he never will.
    for (const tip of [1, 2]) GameData.pushStepTips(tip);
    yield this.scaleTo('leftNode_2', 0, 0.5);
    this.hide('windowNode');
  }

  /**
   * Empty on purpose of the flow here: scam closes the bully's half, not the end of the money.
   */
  override gameMoneyEnd() {}

  // ---------------------------------------------------------------- the boy's evening

  shieldTween() {
    // Moves the face inside each shield node, so the place and the pop of the shield itself stay
    // untouched.
    for (const shield of [1, 2, 3, 4]) this.toAndFro(`shieldFace_${shield}`, { y: -20 }, { y: 20 }, 1);
  }

  openBag() {
    this.playSoundAsync('~rub');
    this.swap('#bao-2', ['#sj1', 'phone']);
  }

  hotlineGiven = () => this.play(this.confide('level4090.sound16', 'level4090.sound15'));
  nameCardGiven = () => this.play(this.confide('level4090.sound18', 'level4090.sound17'));
  dadAllGiven = () => this.play(this.confide('level4090.sound20', 'level4090.sound19'));
  phoneGiven = () => (this.call = this.play(this.ringMonitor()));

  /**
   * The mask covers the boy's plea only. The reply runs as a subtitle while play goes on.
   */
  *confide(plea: string, reply: string) {
    this.showMask();
    yield this.speak('manGoodSay', plea);
    this.hideMask();
    this.subtitle(reply);
  }

  *ringMonitor() {
    this.show('photoDetail');
    yield this.speak('manGoodSay', 'level4090.sound22');
    this.hide('photoDetail');
    this.subtitle('level4090.sound21');
  }

  override allActionsDone() {
    this.swap('worried', 'brave');
    this.sceneFinish2();
  }

  sceneFinish2() {
    // Counts before comparing: the half that ends first makes it 1 and returns, the other makes it
    // 2 and unlocks the bully, who is locked in the scene.
    if (++this.sceneNum < 2) return;
    this.drag('manBadAll').isDrag = true;
    this.show('thisWay');
  }

  // ---------------------------------------------------------------- the next day

  manBadAllEnd(drag: Drag) {
    if (this.droppedOn(drag, 'manGoodAll')) this.play(this.nextDay());
  }

  *nextDay() {
    // Drop and tap both lead here, so the bully is pinned and the arrow hidden before anything
    // waits.
    this.pin('manBadAll');
    this.hide('thisWay');
    GameData.pushStepTips(8);
    // A quick player doesn't wait for the monitor's answer.
    this.call?.stop();
    for (const speaker of ['manGoodSay', 'subtitle']) this.hush(speaker);
    // Counted from the node bully at 440, 1176, with y upwards, so he stops at 378, 1163.
    yield this.moveTo('manBadAll', -62, 13, 0.2);
    yield* this.changeScene(() => this.initScene(3), 'level4090.sound24');
    yield this.speak('manBadEndSay', 'level4090.sound23');
    this.show(['revoltEnd', 'callHelpEnd']);
  }

  *fightNodeEnd() {
    this.decide(true);
    GameData.pushStepTips(9);
    this.hide(['callHelpEnd', 'revoltEnd']);
    this.playSoundAsync('~transformation');
    this.swap(['#1-2-1', 'manGoodEndArm_1', 'manGoodEndEmote_1'], ['shieldNode', '#QB3', '#1-2-cy', 'manGoodEndEmote_2']);
    // Runs beside the boy's speech: four pieces at 0.2 each are joined after 0.8.
    this.play(this.joinShields());
    this.loop('manBadEndSpine', 'cornered');
    yield this.speak('manGoodEndSay', 'level4090.sound8');

    this.animate('manBadEndSpine', 'animation2');
    yield 0.5;
    this.loop('manBadEndSpine', 'animation');
    this.playSoundAsync('~whoosh');
    this.swap('cocky', 'surrendering');
    // subtitle returns a number, used here as the line's length, so victory comes 0.5 after the
    // line while the flight below goes on.
    this.gameVictory(this.subtitle('level4090.sound7') + 0.5);
    // 1080 degrees are three full turns. He shrinks to nothing at the very place where twinkle
    // stands.
    yield this.glide('manBadEndAll', 1.5, { angle: 1080, x: -320, y: 348, scale: 0 });
    this.show('twinkle');
  }

  *joinShields() {
    for (const piece of ['#dun-1-2', '#dun-2-2', '#dun-3-2', '#dun-4-2']) {
      this.playSoundAsync('~laser');
      yield this.fadeTo(piece, 255, 0.2);
    }
  }
}
