/*
 * Runs one level from its opening through the search to its ending. The stories are generators: a
 * yielded number is a wait in seconds, and yield* runs another story to its end before going on.
 * The opening ends in beginPlay, which binds the touches; each find then goes through
 * playTargetName for the sum and the traces, and sayFind for her words, until allFound starts the
 * ending. The table of hoards feeds the answer nodes, the price list, the sum and the lines, so
 * its keys must match the spot names in the scene.
 */
import { t } from 'Script/Core/I18n/translate';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { ToolTouch } from 'Script/Core/Tool/ToolTouch';
import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';
import type { Story, TouchEvent } from 'engine';
import { type FindFlow, withFinds } from '../kit';

/** By spot: the thing that goes, what it is worth, and what she says to it. */
const hoards: Record<string, { item: string; value: number; line: string }> = {
  1: { item: '#shaf', value: 90, line: 'level1201.sound40' },
  2: { item: 'zz', value: 90, line: 'level1201.sound41' },
  3: { item: '#db1', value: 520, line: 'level1201.sound43' },
  4: { item: '#ktiao', value: 800, line: 'level1201.sound45' },
  5: { item: '#shug', value: 1000, line: 'level1201.sound47' },
  6: { item: '#huangj', value: 2000, line: 'level1201.sound49' },
  7: { item: '#deng2', value: 500, line: 'level1201.sound51' },
  8: { item: '#qian', value: 5000, line: 'level1201.sound53' },
};
/** Kept in ten thousands, and told in what the language counts money in. */
const inWords = (value: number) => {
  // The divisor comes from the language's own texts and has to read as a plain number. If it were
  // 100, a value of 520 would give 5.2, whose point is then exchanged for the language's own.
  const amount = String(value / Number(t('level1201.addedTenThousands')));
  return amount.replace('.', t('level1201.addedPoint')) + t('level1201.addedUnit');
};
const dbAreas = ['dbArea1', 'dbArea2', 'dbArea3', 'dbArea4'];
/**
 * Camera places for frameTo. What a config leaves out is not asked to change, so the first one
 * gives a new x alone.
 */
const animSceneConfig1 = { x: 322.344 };
const animSceneConfig2 = { x: 166.115, y: -175.866, scale: 1 };
const animSceneConfig3 = { x: -109.486, y: 0, scale: 1.658 };
/**
 * The frame widens to this for a blow and goes back to the narrow one afterwards.
 */
const narrowFrame = { scaleX: 0.85, scaleY: 0.898 };
const wideFrame = { scaleX: 0.9, scaleY: 0.948 };
const syllable = 0.15;

/** She comes home early. He swears that he hasn't a penny, in a room that is furnished with her money. */
@level('LevelRaver12_1201')
export class LevelRaver12_1201 extends withFinds(LevelFindFaultBase) {
  /**
   * Turns the table into a map from spot to node, such as 3 to #db1, so that a new hoard needs
   * only its entry there.
   */
  override findFlow: FindFlow = {
    mark: 'ring',
    answerNodeMap: Object.fromEntries(Object.entries(hoards).map(([spot, { item }]) => [spot, item])),
    startsRight: { 5: 75 },
  };
  override barAtStart = { tips: false, skip: true, target: false };

  override onReady() {
    super.onReady();
    this.play(this.opening());
  }

  /** The whole room is in sight, and the camera is the player's only during the search. */
  override initTouch() {
    // Camera moves are switched on by beginPlay and off again by the ending, through isMove and
    // isScale.
    this.toolTouch = new ToolTouch(this.bg, false, false, this.scaleMax, 1);
    this.toolTouch.initTouch();
    this.toolTouch.touchEndEvent = (location) => this.touchEndEvent(location);
  }

  /**
   * Returns the seconds that the line takes, so callers can yield it or add a pause, as in + 0.2.
   */
  private says(speaker: string, mouth: string, line: string) {
    return this.moveMouth(mouth, this.startTalk(speaker, line), syllable);
  }

  // ---------------------------------------------------------------- the opening

  private *opening(): Story {
    yield* this.caught();
    yield* this.invite('palmHint', 'handTouch');
    this.playSoundAsync('~slap');
    this.glide('animMask', 0.1, wideFrame);
    yield* this.blow('ryBazhangS', ['slap', 'ruyanBazhangSpine'], 'talk6Node', 'level1201.sound10');
    this.glide('animMask', 0.1, narrowFrame);

    // The first list goes and the second comes. From here on she is qincheng2Spine, a separate
    // figure in the second shot.
    this.swap(['touqingSpine', 'qinchengSpine'], ['animNode2', 'standSpine', 'ryguiSpine']);
    this.loop('qincheng2Spine', 'shengqi');
    this.animate('ryguiSpine', 'animation');
    this.playSoundAsync('~thump');
    this.frameTo('animNode1', animSceneConfig1);
    yield* this.invite('feetHint', 'feetTouch');
    this.glide('animMask', 0.1, wideFrame);
    // Set before the blow, because yield* doesn't return until the blow is over. The sounds then
    // fall 0.1 seconds into it.
    this.after(0.1, () => this.kickIsHeard());
    yield* this.blow('kicking', ['kick', 'aotianBazhangSpine'], 'talk7Node', 'level1201.sound14');

    yield* this.excuses();
    // The opening is taken away inside the cut, so that the change to the room isn't seen.
    yield* this.cutTo('#bse', () => this.hide('animNode3'), 0.2);
    yield* this.entrance();
    this.beginPlay();
  }

  private kickIsHeard() {
    for (const sound of ['~kick', '~howl']) this.playSoundAsync(sound);
  }

  private *caught(): Story {
    yield 1;
    this.glide('animMask', 1, narrowFrame);
    // At this place the camera cancels the offset of the set, 166.115 against -166 and -175.866
    // against 176, and the scale falls from 1.5 to 1.
    yield this.frameTo('animNode1', animSceneConfig2, 1);
    this.playSoundAsync('~wolfWhistle');
    // The doorway lies at (747, 1541), so this walk ends at (125, 1270), exactly where
    // qincheng2Spine stands in the next shot.
    yield this.moveTo('qinchengSpine', -622.163, 271.2, 1.5);
    this.loop('qinchengSpine', 'idle');
    this.hide('sweetness');
    this.loop(['sheFeeds', 'heFeeds'], 'caught');
    for (const mark of ['wrath', 'herAlarm', 'hisAlarm']) this.fadeTo(mark, 255, 0.5);
    yield 0.5;
    this.loop('qinchengSpine', 'shengqi');
    yield this.says('shuohuaKuang', 'qinchengSpine.zui', 'level1201.sound2');
    this.hush('shuohuaKuang');
    this.show('guide');
    // The x scale stays below zero at both ends, so the arrow keeps its flip while it swells.
    this.toAndFro('guide', { scaleX: -1.5, scaleY: 1.5 }, { scaleX: -1, scaleY: 1 }, 0.6);
  }

  /** A sign throbs until the player does her the favour. */
  private *invite(sign: string, area: string): Story {
    this.show(['handNode', sign]);
    this.pulse(sign, 1.15, 0.2);
    // The touch area comes 0.4 seconds after the sign, so a tap made before that doesn't answer
    // it.
    yield 0.4;
    this.show(area);
    yield* this.tapOn(area, false);
    this.hide(['handNode', sign, area, 'guide']);
  }

  private *blow(shot: string, figures: readonly string[], speaker: string, line: string): Story {
    // Both shots share bazhangNode, so the parent and the shot are shown together and hidden
    // together, and the next blow starts with neither in sight.
    this.show(['bazhangNode', shot]);
    this.flap(['speed1', 'speed2'], 0.35);
    for (const figure of figures) this.animate(figure, 'animation');
    yield this.startTalk(speaker, line);
    this.hush(speaker);
    this.calm('speed1');
    this.hide(['bazhangNode', shot]);
  }

  private *excuses(): Story {
    this.swap(['standSpine', 'ryguiSpine'], ['dangManSpine', 'dangWomenSpine']);
    yield 0.3;
    yield this.says('talk1Node', 'dangWomenSpine.ryzui', 'level1201.sound17');
    yield this.animate('dangManSpine', 'zhuangyanjing');
    this.loop('dangManSpine', 'man');
    this.loop('manGuiSpine', 'animation');
    this.playSoundAsync('~thump');
    // One figure fades out fully before the other fades in, 0.6 seconds in all.
    yield this.fadeTo('dangManSpine', 0, 0.3);
    yield this.fadeTo('manGuiSpine', 255, 0.3);
    yield this.says('talk2Node', 'manGuiSpine.lat-gui-zui', 'level1201.sound19') + 0.2;

    this.playSoundAsync('~poundThrice');
    yield 0.05;
    // These three sizes must equal the grows values in the opening, where the pictures are scaled
    // down by the same factor.
    yield this.scaleTo('kuang1', 2.289, 0.25);
    yield this.scaleTo('kuang2', 2.438, 0.25);
    yield this.scaleTo('kuang3', 2.0369, 0.25);
    // Her look outlasts the drum.
    yield 0.7;
    this.hide(['kuang1', 'kuang2', 'kuang3']);
    this.loop('qincheng2Spine', 'cold');
    yield this.says('shuohuaKuang1', 'qincheng2Spine.zui', 'level1201.sound21') + 0.2;
  }

  private *entrance(): Story {
    yield* this.dashouWalks(-60.699, 137.415, 1.5);
    yield this.says('talk3Node', 'dashouMainSpine.da-zui', 'level1201.sound28');
    this.hush('talk3Node');
    yield this.says('talk4Node', 'qingchengMainSpine.zui', 'level1201.sound29');
  }

  private *dashouWalks(x: number, y: number, seconds: number): Story {
    this.loop('dashouMainSpine', 'zou');
    // The last argument is the shorter of the walk and twice the sound. With a sound of 1 second,
    // a walk of 1.5 gives 1.5, and the later one of 3.8 gives 2.
    this.playSoundAsync('~steps', true, 1, Math.min(seconds, 2 * this.getDuration('~steps')));
    yield this.moveTo('dashouMainSpine', x, y, seconds);
    this.loop('dashouMainSpine', 'animation');
  }

  // ---------------------------------------------------------------- the search

  private beginPlay() {
    this.showButton();
    // Keys that are whole numbers come out in rising order, so the prices are listed by spot from
    // 1 to 8.
    this.beginSearch(Object.values(hoards).map(({ value }) => inWords(value)));
    this.show('numProgress');
    this.label('oneNum').text = inWords(0);
    // The goal is the sum of the table: 90 + 90 + 520 + 800 + 1000 + 2000 + 500 + 5000. Whoever
    // changes a value must change this as well.
    this.label('totalNum').text = `/${inWords(10000)}`;
    this.toolTouch.isMove = this.toolTouch.isScale = true;

    this.findBy(dbAreas, '3');
    this.findBy(['shafaArea1', 'shafaArea2'], '1');
    this.findBy(['kongtiaoArea1', 'kongtiaoArea2', 'kongtiaoArea3', 'kongtiaoArea4'], '4');
    this.uncover('#xkuang', MovingDir.LEFT, () => this.play(this.slidePortrait()));
    this.uncover('#deng1', MovingDir.DOWN, () => this.swap('#deng1', ['#deng2', '#ss', '7']));
    this.uncover('keyTouch', MovingDir.ALL, (event) => this.pullOutKey(event));
    // The offsets point the way the lid slides: to the left for the portrait, downwards for the
    // lamp. For the key it is the ring that gives, as keyTouch is just the area over it.
    this.yieldsToTaps('#xkuang', '#xkuang', -14, 0);
    this.yieldsToTaps('#deng1', '#deng1', 0, -14);
    this.yieldsToTaps('keyTouch', 'keyRing', 0, 18);
    this.onClick('#bxg', () => this.rattleSafe(), false);
    // The second way to the safe, for a key that was let go elsewhere after it left his hair.
    this.setDrag('keyNode', '#bxg', { endCondition: true, success: () => this.unlockSafe() });
  }

  private findBy(areas: readonly string[], spot: string) {
    const found = () => {
      // Hides every area of the spot at the first tap, so that a neighbouring area can't push the
      // same answer again.
      this.swap(areas, spot);
      this.pushAnswer(spot);
    };
    for (const area of areas) this.onceClick(area, found);
  }

  /**
   * The event is handed on because pullOutKey goes on with the same touch; the other two have no
   * use for it.
   */
  private uncover(lid: string, way: MovingDir, then: (event: TouchEvent) => void) {
    this.onSlide(lid, way, (event) => {
      this.playSoundAsync('~tap');
      then(event);
    });
  }

  /** It stays in the hand that has pulled it out, and may go straight to the safe. */
  private pullOutKey(pulled: TouchEvent) {
    const [hair, key] = [this.nodeOf('keyTouch'), this.nodeOf('keyNode')];
    // Read before follow moves the key, since letGo sends it back here when it misses the safe.
    const home = key.position;
    const follow = (event: TouchEvent) => {
      // Keeps the move from travelling on to other nodes, where it could count as a camera drag
      // during the search.
      event.stopPropagation();
      key.setPosition(key.parent!.toLocal(event.location));
    };
    const letGo = (event: TouchEvent) => {
      // Ends the listeners bound below with hair as their owner. Without this a later touch could
      // move the key again.
      hair.offOwner(hair);
      this.hide(hair);
      if (!event.isInterrupted && this.droppedOn(event, '#bxg')) {
        this.hide(key);
        this.unlockSafe();
      } else this.moveTo(key, home.x, home.y, 0.1);
    };
    this.swap('keyRing', key);
    // Anything but a move means that the finger is already up, so the key is dropped at once and
    // no listeners are added.
    if (pulled.type !== 'touchmove') return letGo(pulled);
    // Puts the key under the finger now, without waiting for the next move. The listeners go on
    // the hair, where the touch began, so the hair stays until letGo hides it.
    follow(pulled);
    hair.on('touchmove', follow, hair);
    hair.on('touchend', letGo, hair);
    hair.on('touchcancel', letGo, hair);
  }

  private *slidePortrait(): Story {
    this.playSoundAsync('~page');
    this.show('6');
    this.moveBy('#xkuang', -50, 0, 0.6);
    yield this.fadeTo('#xkuang', 0, 0.6);
    this.hide('#xkuang');
  }

  /** It is locked, and something in his hair gives a jump. */
  private rattleSafe() {
    this.playSoundAsync('~knock');
    this.after(this.turnTo('#bxg', 4, 0.08), () => this.turnTo('#bxg', 0, 0.08));
    this.after(this.scaleTo('keyRing', 2.2, 0.2), () => this.scaleTo('keyRing', 1.4, 0.3));
  }

  private unlockSafe() {
    const safe = this.nodeOf('#bxg');
    // Comes first, so that the opened safe no longer answers to what was bound to it. Both ways of
    // bringing the key end here.
    safe.offOwner(safe);
    this.show(['openSafe', '8']);
    this.playSoundAsync('~mouseClick');
  }

  /** The sum rises, and one sees what the thing has left behind. */
  override playTargetName(spot: string) {
    this.playSoundAsync('~jingle');
    this.progressNum += hoards[spot].value;
    this.label('oneNum').text = inWords(this.progressNum);
    if (spot === '1') this.show(['#qiangb2', '#laj1']);
    // While dbArea2 is still shown, spot 3 hasn't been found, so the dumplings on the floor get
    // dbArea4 as an area of their own. After that find they are only something to look at.
    if (spot === '2') this.swap('zuozi1', this.isShown('dbArea2') ? ['droppedDumplings', 'dbArea4'] : 'droppedDumplings');
    if (spot === '3') this.show('deskMarks');
    if (spot === '4') this.bareWires();
    if (spot === '5') this.show('#muto');
    if (spot === '7') {
      this.swap('#ss', ['#dengd', 'moneySpine']);
      this.after(this.animate('moneySpine', 'animation'), () => this.hide('moneySpine'));
    }
  }

  private bareWires() {
    this.show(['#dx1', '#dx2', 'dianxian1', 'dianxian2']);
    this.loop(['dianxian1', 'dianxian2'], 'animation');
    this.playSoundAsync('~zap');
    this.after(this.getDuration('~zap'), () => this.playSoundAsync('~zap'));
  }

  override sayFind(spot: string) {
    this.loop('qingchengMainSpine', 'dou_2');
    this.loop('husband', 'cry');
    // Remembers how many were found, so that only the latest find calms him. If the third is
    // followed by the fourth within 1.6 seconds, the first timer sees 4 against 3 and leaves him
    // crying.
    const found = this.passAnswers.length;
    this.after(1.6, () => found === this.passAnswers.length && this.loop('husband', 'animation'));
    return this.moveMouth('qingchengMainSpine.zui', this.subtitle(hoards[spot].line), syllable);
  }

  // ---------------------------------------------------------------- the ending

  override allFound() {
    this.play(this.ending());
  }

  private *ending(): Story {
    this.toolTouch.isMove = this.toolTouch.isScale = false;
    yield* this.cutTo('#bse', () => this.clearTheFloor(), 0.5);
    // Not waited for, so the camera closes in while the line is spoken.
    this.frameTo('sceneRoot', animSceneConfig3, 0.7);
    yield this.says('talk3Node', 'dashouMainSpine.da-zui', 'level1201.sound55');
    yield* this.liftRuyan();
    yield* this.bowlAotianOver();

    this.show('dashouMainSpine.knitting');
    // Played beside this story and not within it: the walk takes 3.8 seconds, while the screen is
    // covered 2.1 seconds from here. endScreen uncovers it.
    this.play(this.dashouWalks(-131.594, -59.007, 3.8));
    this.moveBy('qingchengNode', 130, 0, 0.7);
    yield 2.1;
    this.nodeOf('#bse').opacity = 255;
    this.show('endLabel');
    this.hideButton();
    yield this.startSound('level1201.sound63', false);
    yield* this.endScreen();
  }

  private *endScreen(): Story {
    this.nodeOf('#bse').opacity = 0;
    this.show(['endNode', 'lightImg']);
    this.nodeOf('lightImg').opacity = 255;
    this.fadeTo('lightImg', 0, 4);
    this.skeleton('endSpine').paused = false;
    // Three layers out of step: the first gets 950, -1250 and 4.5, the third 1450, -750 and 5.5.
    for (const i of [1, 2, 3]) this.keepFalling(`windfall${i}`, 700 + i * 250, -1500 + i * 250, 4 + i / 2);
    this.play(this.lastTry());
    // The slow swelling lasts as long as the party sound, and victory is declared when both are
    // over.
    yield this.scaleTo('endNode', 1.08, this.startSound('~party', false));
    this.gameVictory(0);
  }

  /** His hair cuts through the gold like a shark's fin. */
  private *lastTry(): Story {
    // The waits add up to 5 seconds before the last sign: 1, 2, 0.8, 0.5 and 0.7.
    yield 1;
    yield this.moveBy('diver', -290, 0, 2);
    yield this.moveBy('diver', 0, 170, 0.3) + 0.5;
    yield this.moveBy('ingot', 0, -1570, 0.5);
    this.playSoundAsync('~coin');
    this.loop('diverSpine', 'stunned');
    yield this.moveBy('diver', 0, -60, 0.1) + 0.6;
    this.show('toBeContinued');
  }

  private clearTheFloor() {
    // Undoes the player's camera first, since the places set below and the ending's own camera
    // count from the whole room.
    this.resetBg();
    this.hide(['answers', 'numProgress', 'subtitle', ...this.passAnswers]);
    Object.assign(this.nodeOf('dashouMainSpine'), { x: -10.454, y: 195.003, scale: 0.8 });
    // An addition to the present height, so a second run would lift the bubble by another 100.
    this.nodeOf('talk3Node').y += 100;
  }

  private *liftRuyan(): Story {
    this.hush('talk3Node');
    this.hide('dashouMainSpine.knitting');
    this.loop('ruyanMainSpine', 'lifted');
    // The bodyguard's la bends lowest at 0.5 and ends at 1.1. She leaves the floor at the first
    // and is up at 1.05, just before he stands straight.
    this.after(0.5, () => this.moveTo('ruyanNode', 102.461, 520, 0.55));
    yield this.animate('dashouMainSpine', 'la') + 0.7;
  }

  private *bowlAotianOver(): Story {
    yield 0.2;
    yield this.frameTo('sceneRoot', { x: 0, y: 0, scale: 1 }, 0.3) + 0.5;
    this.frameTo('sceneRoot', { x: 80 }, 0.4);
    yield this.moveBy('qingchengNode', 250, -20, 0.4);
    this.hide('aotianNode');
    this.nodeOf('tuidaoSpine').opacity = 255;
    // His fall and her push both last 0.8 seconds and must start together to meet.
    this.animate('tuidaoSpine', 'tuidaoHaveMan');
    this.playSoundAsync('~thump');
    yield this.animate('qingchengMainSpine', 'tuidaoNoMan');
    this.loop('tuidaoSpine', 'man');
    this.loop('qingchengMainSpine', 'dou_2');
    yield this.says('talk5Node', 'tuidaoSpine.at-zui', 'level1201.sound57');

    // She leaves by the window, he by the door.
    this.glide('ruyanNode', 0.7, { x: 72, y: 740, scale: 0.1, angle: 300, opacity: 0 });
    yield this.fadeTo('tuidaoSpine', 0, 0.5);
    this.loop('paoluNode', 'animation');
    this.playSoundAsync('~steps');
    this.fadeTo('paoluNode', 255, 0.15);
    yield this.moveBy('paoluNode', -1000, 0, 0.7);
  }
}
