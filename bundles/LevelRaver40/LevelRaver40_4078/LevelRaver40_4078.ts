/*
 * Runs five rounds in which one of three props is used on Auntie, followed by the gift of a rose
 * if all five picks were right. `onClickAnswer` scores a pick and starts its effect, and
 * `deductBloodAnimNew` adds the neighbour's reaction before it hands back to the base class. A
 * wrong pick doesn't stop the rounds, but it is remembered in `errorText` and settles the outcome
 * at the fifth. The figure from round two decides which cut of the outfit she wears in round five.
 * After a win `huaEnd` waits for the rose, and only `ascend` ends the level.
 */
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { GameData } from 'Script/Game/Data/GameData';
import type { Drag } from 'Script/Game/Level';
import { type DialogueQuestion, LevelDialogueBase, level } from 'Script/Game/Level/dialogue/LevelDialogueBase';
import type { Story } from 'engine';

/** Three props, which carry their names themselves. */
const question = (right: number): DialogueQuestion => ({
  question: '',
  replies: [0, 1, 2].map((i) => ({ text: '', isRight: i === right })),
});

/**
 * The slots for the hair on her legs and arms, which have to go together.
 */
const fuzz = ['ns_38', 'ns_34'];

/** What a prop does to her, and the seconds until the neighbour reacts, however long that takes. */
type Effect = [does: (() => Story) | (() => void), reactsAfter: number];

/** Auntie wants to be a goddess for a day, with whatever there is in the house. */
@level('LevelRaver40_4078')
export class LevelRaver40_4078 extends LevelDialogueBase {
  /** Skin, figure, hair, fuzz, outfit. */
  override questions = [1, 2, 1, 0, 0].map(question);
  /** The rose is still to be given. */
  override goesOn = true;
  /** The hint for the first wrong pick. */
  errorText = '';
  /**
   * What the neighbour says at the end, won or lost. The first wrong pick changes it for good.
   */
  endSound = 'level4078.sound1';
  /** Each figure has its own cut of the three outfits. */
  clothesConfig = [
    ['animation7', 'animation1', 'animation4'],
    ['animation8', 'animation2', 'animation5'],
    ['animation9', 'animation3', 'animation6'],
  ];
  /**
   * Row of `clothesConfig`. Each prop of round two goes through `reshape`, so it is set before
   * `dress` reads it.
   */
  figure = 0;
  /**
   * The slot that shows the rose in her hand; `roll` changes it, because the hand of the slim
   * figure is elsewhere.
   */
  flowerName = 'ns_73';

  /**
   * Indexed by round, then by prop, so it must keep the order of `questions` and of the cards in
   * things.tsx. The arrow functions hold each effect back until its prop is picked.
   */
  effects: Effect[][] = [
    [
      [() => this.launder(), 2],
      [() => SpineUtils.setSkin(this.nodeOf('girlSpine'), 'a3'), 1],
      [() => this.muddy(), 1],
    ],
    [
      [() => this.slap(), 2],
      [() => this.hula(), 2],
      [() => this.roll(), 1],
    ],
    [
      [() => this.puff('smokeYellow', ['ns_20']), 1],
      [() => this.puff('smokeWhite', ['ns_6', 'ns_65', 'ns_47']), 1],
      [() => this.shower(), 1],
    ],
    [
      [() => this.singe(), 1],
      [() => this.shave(), 1],
      [() => this.wax(), 1],
    ],
    [0, 1, 2].map((outfit) => [() => this.dress(outfit), 0]),
  ];

  override startGame() {
    this.yieldsToTaps('#hua', 'rose', 0, 12);
    this.after(this.speak(this.answerer, 'level4078.say'), () => this.showQuestion());
  }

  /** A prop can be taken to her as well. */
  override initNode() {
    super.initNode();
    this.onChoice(this.answers.children, (i) => this.onClickAnswer(i), this.answerer);
  }

  override startQuestion() {}

  /** The props keep their places. */
  override initQuestions() {
    // Both start at 5. Five right picks bring `questionerBlood` to 0, while a single wrong one
    // leaves it at 1 or more.
    this.questionerBlood = this.answererBlood = this.questions.length;
  }

  override showQuestion() {
    // The index counts from 0 and the nodes from 1, so round 0 shows propNode1. The three choices
    // are the same in each round; only the pictures change.
    this.show([this.answers, `propNode${this.answerIndex + 1}`]);
  }

  override onClickAnswer(i: number) {
    // The index moves on at once, and `asked` keeps the old one for the node, the hint and the
    // effect. On the fifth pick `asked` is 4 and `answerIndex` is 5.
    const asked = this.answerIndex++;
    const { isRight } = this.questions[asked].replies[i];
    this.hide([this.answers, `propNode${asked + 1}`]);
    if (isRight) {
      GameData.pushStepTips(asked);
      this.questionerBlood--;
    } else this.noteError(`level4078.err${asked + 1}`);
    // This comes after `noteError`, so that a first mistake in the last round counts too.
    if (this.errorText && this.answerIndex === this.questions.length) this.decide();
    this.play(this.deductBloodAnimNew(this.effects[asked][i], isRight));
  }

  private noteError(hint: string) {
    this.answererBlood--;
    this.endSound = 'level4078.say2';
    // Only the first mistake gives a hint: errors in rounds two and four leave err2 alone.
    if (!this.errorText) {
      this.errorText = hint;
      this.addStepTip(hint);
    }
    this.stepTipsError();
  }

  *deductBloodAnimNew([does, reactsAfter]: Effect, isRight: boolean) {
    // Some effects do their work at once and return nothing; the others return a story, which runs
    // beside this one. The rolling pin takes six moves of 0.2 seconds, so he reacts after 1 second
    // while it is still moving.
    const story = does();
    if (story) this.play(story);
    yield reactsAfter;
    this.playSoundAsync(isRight ? '~longOh' : '~yay');
    this.swap('man', isRight ? '#nr22' : '#nr33');
    this.feel(isRight ? 'glad' : 'dismayed');
    yield 1;
    // Either reaction may be showing, so both are named. His usual head has to be back before the
    // next round.
    this.swap(['#nr22', '#nr33'], 'man');
    this.feel('calm');
    this.deductBloodAnimComplete();
  }

  override failAnim() {
    this.swap('man', '#nr33');
    this.feel('dismayed');
    this.after(this.speak('renSay', this.endSound), () => this.gameFail());
  }

  override winAnim() {
    // Winning the rounds doesn't end the level: it frees the rose, which the scene keeps locked
    // until now.
    this.after(this.speak('renSay', this.endSound), () => {
      this.unpin('#hua');
      this.show('gleam');
    });
  }

  /** He asks for the rose, so some will bring it to him. */
  huaEnd(drag: Drag) {
    // A drop elsewhere returns before anything is decided, so she can still be given the rose
    // later.
    if (!this.droppedOn(drag, this.answerer)) {
      if (this.droppedOn(drag, 'suitor')) this.speak('renSay', 'level4078.added1');
      return;
    }
    this.decide(true);
    this.swap(['#hua', 'man'], [`girlSpine.${this.flowerName}`, '#nr22', 'hearts']);
    this.feel('glad');
    this.play(this.ascend());
  }

  *ascend() {
    yield 0.7;
    this.playSoundAsync('~transformation');
    this.swap('herShadow', ['rays', 'cloud', 'altar']);
    // The cloud's move isn't waited for. It has the same distance and time as hers below, so she
    // rises standing on it.
    this.moveBy('cloud', 0, 70, 0.6);
    yield this.moveBy('girlSpine', 0, 70, 0.6);
    this.swap('neighbour', 'servant');
    yield 1.8;
    this.gameVictory();
  }

  // ---------------------------------------------------------------- her looks

  private move(animation: string) {
    this.loop('girlSpine', animation);
  }

  private feel(face: string) {
    // All three are hidden first, so that just one face shows whichever was there before.
    this.hideSlots('girlSpine', ['calm', 'glad', 'dismayed']);
    this.showSlots('girlSpine', [face]);
  }

  skinhead() {
    // The list must hold every slot that `wearHair` is given, or old hair would stay under the
    // new.
    this.hideSlots('girlSpine', ['ns_23', 'ns_20', 'ns_47', 'ns_6', 'ns_65']);
  }

  private wearHair(slots: string[]) {
    this.skinhead();
    this.showSlots('girlSpine', slots);
  }

  private reshape(figure: number) {
    // `figure` is also part of the animation's name: 2 plays "animation0_2", the slim one in her
    // home clothes.
    this.figure = figure;
    this.move(`animation0_${figure}`);
  }

  // ---------------------------------------------------------------- the props at work

  *launder() {
    this.playSoundAsync('~washingMachine');
    this.move('meibai');
    this.show('paopaoSpine');
    yield 2;
    // This is her first figure. It fits because the prop belongs to round one, before `reshape`
    // has run.
    this.move('animation0');
  }

  *muddy() {
    this.move('mianmo');
    yield 1;
    // The skin changes while the mask still covers the face, so the mud is there when the mask
    // goes.
    SpineUtils.setSkin(this.nodeOf('girlSpine'), 'a1');
    this.move('animation0');
  }

  *slap() {
    this.playSoundAsync('~slap', true, 1, 2);
    this.move('jianfei');
    yield 2;
    this.reshape(0);
  }

  *hula() {
    this.move('meibai');
    yield* this.showFor('hoop', 2);
    this.reshape(1);
  }

  *roll() {
    this.flowerName = 'ns_58';
    yield* this.upAndDown('#gunzi', 115, -255);
    this.reshape(2);
  }

  private *upAndDown(tool: string, high: number, low: number) {
    this.show(tool);
    // Three strokes down and up, 1.2 seconds in all.
    for (const y of [high, low, high, low, high, low]) yield this.glide(tool, 0.2, { y });
    this.hide(tool);
  }

  *puff(smoke: string, hair: string[]) {
    this.show(smoke);
    this.animate(smoke, 'animation');
    this.playSoundAsync('~explosion');
    // The hair changes in the middle of the smoke's one second, when the cloud is at its largest
    // and hides the change.
    yield 0.5;
    this.wearHair(hair);
    yield 0.5;
    this.hide(smoke);
  }

  *shower() {
    this.show('#huas');
    this.playSoundAsync('~shower');
    // Even steps swell the water to 1.1 and odd ones bring it back, so the tenth leaves it at 1.
    for (let i = 0; i < 10; i++) yield this.scaleTo('#shui', i % 2 ? 1 : 1.1, 0.1);
    this.hide('#huas');
    this.wearHair(['ns_23']);
  }

  *singe() {
    for (let i = 0; i < 9; i++) {
      // Flames 1, 2 and 3 take turns, three times over.
      const flame = `#huo${(i % 3) + 1}`;
      yield* this.showFor(flame, 0.1);
    }
    this.hideSlots('girlSpine', fuzz);
  }

  /** It doesn't know where to stop. */
  *shave() {
    this.playSoundAsync('~shaver');
    yield* this.upAndDown('knife', 215, -265);
    this.skinhead();
    this.hideSlots('girlSpine', fuzz);
  }

  *wax() {
    this.show('paperNode');
    for (const strip of this.nodeOf('paperNode').children) {
      this.playSoundAsync('~tape');
      strip.opacity = 255;
      // The strip takes 0.5 seconds to unroll, but the next starts after 0.2. With four strips the
      // last begins at 0.6 and is done at 1.1, just when the 0.3 below has passed.
      this.glide(strip, 0.5, { width: 234 });
      yield 0.2;
    }
    yield 0.3;
    this.hideSlots('girlSpine', fuzz);
    this.showSlots('girlSpine', ['ns_66', 'ns_75']);
    this.hide('paperNode');
  }

  dress(outfit: number) {
    this.playSoundAsync('~transformation');
    // Figure 2 with outfit 0 gives "animation9", the long dress on the slim figure.
    this.move(this.clothesConfig[this.figure][outfit]);
  }
}
