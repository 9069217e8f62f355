import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { tween } from 'engine';

interface HidingPlace {
  name: string;
  closeNode: string[];
  openNode: string[];
  answerIndex: number;
  noise: string;
  /** What he whispers to the crop on that phone. */
  line: string;
}

const doorHint = 11;

/** He has given up his farming game. On one phone. */
@level('LevelRaver32_3208')
export class LevelRaver32_3208 extends LevelDramaBase {
  /** Each takes one phone. */
  connectors: HidingPlace[] = [
    { name: 'flowerConnector', closeNode: ['flower1'], openNode: ['flower2'], answerIndex: 0, noise: '~wallSmash', line: 'addedVase' },
    { name: 'bookConnector', closeNode: ['book1'], openNode: ['book2'], answerIndex: 1, noise: '~page', line: 'addedBook' },
    { name: 'woConnector', closeNode: ['wo1'], openNode: ['wo2'], answerIndex: 2, noise: '~scrape', line: 'addedKennel' },
    { name: 'xiangConnector', closeNode: ['xiang1'], openNode: ['xiang2'], answerIndex: 3, noise: '~doorOpen', line: 'addedSuitcase' },
    { name: 'cabinetConnector', closeNode: ['cabinet1'], openNode: ['cabinet2'], answerIndex: 4, noise: '~doorOpen', line: 'sound5' },
    { name: 'quiltConnector', closeNode: ['quilt1'], openNode: ['quilt2'], answerIndex: 5, noise: '~scrape', line: 'addedQuilt' },
    { name: 'wcConnector', closeNode: ['wc1'], openNode: ['wc2'], answerIndex: 6, noise: '~doorOpen', line: 'addedToilet' },
    {
      name: 'wcCabinetConnector',
      closeNode: ['wcCabinet1', 'wcCabinetOpen'],
      openNode: ['wcCabinet2'],
      answerIndex: 7,
      noise: '~doorOpen',
      line: 'addedMirror',
    },
    { name: 'ditanConnector', closeNode: ['ditan1'], openNode: ['ditan2'], answerIndex: 8, noise: '~scrape', line: 'addedRug' },
    { name: 'kongtiaoConenctor', closeNode: ['kongtiao1'], openNode: ['kongtiao2'], answerIndex: 9, noise: '~doorOpen', line: 'addedAir' },
    { name: 'mouseConnector', closeNode: [], openNode: ['mouseDoor'], answerIndex: 10, noise: '~doorOpen', line: 'addedMouse' },
  ];

  private get phones() {
    return this.nodeOf('phoneOneTouchNode').children;
  }

  override startGame() {
    this.initClickAndTouchNode();
    this.toAndFro('zhuakuang', { scaleY: 1.05 }, { scaleY: 0.95 }, 0.2);
    this.play(this.opening());
  }

  initClickAndTouchNode() {
    this.onceClick('cabinetClickNode', () => this.open({ show: ['cabinetOpen', 'cabinetConnector'] }));
    this.onceClick('wcClickNode', () => this.open({ hide: 'wcClose', show: ['wcOpen', 'wcConnector', 'wcCabinetConnector'] }));
    this.onceClick('doorClickNode', () => this.letHerIn());
    const rattle = tween().to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 }).delay(0.3);
    this.forever('doorClose', rattle);
  }

  *opening() {
    this.playSoundAsync('~notice', false, 2);
    this.pulse('tongzhi', 1.2, 0.2);
    const letTouch = ShieldingLayer.show();
    yield 0.5;
    this.playSoundAsync('~poundThrice');
    yield this.speak('womanSay', 'level3208.sound2');
    this.hush('womanSay');
    yield this.speak('manSay', 'level3208.sound1');
    letTouch();
    this.fadeTo('tongzhi', 0, 0.5);
  }

  // ---------------------------------------------------------------- hiding

  /** Nothing but phones is dragged. */
  override dragEndEvent(drag: Drag) {
    const place = this.connectors.find(({ name }) => this.droppedOn(drag, name));
    if (this.isDecided) return;
    if (place) this.checkAllConnector(drag, place);
    else this.knock(drag);
  }

  /** A phone does not go through a closed door, but one hears that the door could be opened. */
  private knock(drag: Drag) {
    const shut = [
      ['cabinetClickNode', 'wardrobe', 'cabinetOpen'],
      ['wcClickNode', 'wcClose', 'wcOpen'],
    ].find(([area, , open]) => !this.isShown(open) && this.droppedOn(drag, area));
    if (!shut) return;
    this.playSoundAsync('~knock');
    this.play(this.jiggle(shut[1], 8, 0, 2));
  }

  checkAllConnector({ currentTarget: phone }: Drag, { name, closeNode, openNode, answerIndex, noise, line }: HidingPlace) {
    this.pin(phone);
    phone.parent = null;
    phone.destroy();
    this.swap([...closeNode, name], openNode);
    for (const full of openNode) this.play(this.swell(full));
    GameData.pushStepTips(answerIndex);
    this.playSoundAsync(noise);
    if (!this.phones.length) this.decide(true);
    this.after(0.1, () => this.openChildDrag(line));
  }

  /** The place gulps it down. */
  private *swell(full: string) {
    yield this.scaleTo(full, 1.1, 0.1);
    yield this.scaleTo(full, 1, 0.15);
  }

  openChildDrag(line: string) {
    this.playSoundAsync('~right');
    const next = this.phones.at(-1);
    if (!next) return this.letHerIn();
    if (this.isDecided) return;
    this.subtitle(`level3208.${line}`);
    this.unpin(next);
  }

  // ---------------------------------------------------------------- the inspection

  /** The last phone may go while she is on her way in already. */
  private letHerIn() {
    if (this.isShown('doorOpen')) return;
    this.open({ hide: ['doorClickNode', 'tongzhi', 'doorClose'], show: 'doorOpen' });
    GameData.pushStepTips(doorHint);
    this.play(this.endCheck());
  }

  *endCheck() {
    this.hush('manSay');
    this.swap('womanAngryBreath', 'womanLookBreath');
    yield this.moveBy('womanAll', -200, 0, 0.5) + 1;
    this.decide();
    this.hide(['womanLookBreath', 'subtitle']);
    yield* this.phones.length ? this.caught() : this.cleared();
  }

  *caught() {
    this.show('womanAngrySp');
    this.after(this.speak('woman2Say', 'level3208.sound3'), () => this.gameFail());
    yield 1;
    this.nodeOf('man').zIndex = 2;
    this.playSoundAsync('~knockOut');
    this.swap('hisShadow', 'wallop');
    this.turnTo('man', 3600, 2);
    this.moveBy('man', -800, 800, 2);
  }

  *cleared() {
    this.swap(['zhuakuang', 'clutching'], ['womanWenBreath', 'wulian', 'buzzing']);
    yield this.speak('woman2Say', 'level3208.sound4');
    this.playSoundAsync('~giggle');
    this.gameVictory();
  }
}
