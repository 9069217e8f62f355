import { LevelChoiceRounds, level } from 'Script/Game/Level';

type Side = 'left' | 'right';

interface Question extends Record<Side, string[]> {
  line: string;
  good: Side;
  /** What her friend says when she sees her in the other. */
  dismay: string;
  /** What she has on until then. */
  instead?: string[];
}

const sleeves = (dress: number) => ['leftClothDown', 'rightClothDown', 'leftClothUp', 'rightClothUp'].map((arm) => arm + dress);
const gloves = ['gloveEnd', 'leftGloveDown', 'rightGloveDown', 'leftGloveUp', 'rightGloveUp'];

/** What each pick puts on her; what ends in "End" she wears at the wedding. */
const questions: Question[] = [
  {
    line: 'sound2',
    good: 'left',
    dismay: 'addedWrongHair',
    left: ['hair1', 'hair1End'],
    right: ['hair2', 'hair2End'],
    instead: ['curlers'],
  },
  {
    line: 'addedDress',
    good: 'right',
    dismay: 'addedWrongDress',
    left: ['cloth2', 'cloth2End', ...sleeves(2)],
    right: ['cloth1', 'cloth1End', ...sleeves(1)],
    instead: ['pyjamas', ...sleeves(0)],
  },
  {
    line: 'addedHead',
    good: 'right',
    dismay: 'addedWrongHead',
    left: ['head2', 'tousha2', 'tousha2End', 'head2End'],
    right: ['head1', 'head1End', 'veil', 'veilEnd'],
  },
  {
    line: 'addedShawl',
    good: 'left',
    dismay: 'addedWrongShawl',
    left: ['pijian1', '#pijian'],
    right: ['pijian2', 'pijian2End', ...gloves],
  },
  {
    line: 'addedFace',
    good: 'right',
    dismay: 'addedWrongFace',
    left: ['face2', 'face2End'],
    right: ['face1', 'face1End'],
    instead: ['faceMask'],
  },
  // The dress hides her feet: the shoes wait beside her.
  { line: 'addedShoes', good: 'left', dismay: 'addedWrongShoes', left: ['shoes1', 'shoes1End'], right: ['shoes2', 'shoes2End'] },
  {
    line: 'addedBouquet',
    good: 'left',
    dismay: 'addedWrongBouquet',
    left: ['flower1', 'flower1End'],
    right: ['flower2', 'flower2End'],
  },
];

const answers: Record<Side, string[]> = {
  left: ['sound3', 'addedLeftHeart', 'addedLeftGiggle', 'addedLeftBlind'],
  right: ['sound4', 'addedRightWave', 'addedRightName'],
};

/** The evening before her wedding she has nothing to wear, and half of what the shop offers is not what it seems. */
@level('LevelRaver31_3165')
export class LevelRaver31_3165 extends LevelChoiceRounds {
  roundMax = questions.length;
  override taker = 'bride';
  override totalNum = questions.length;
  /** How long the friend's face is to be enjoyed after the answer. */
  faceDur = 0.6;

  private readonly picks = { left: 0, right: 0 };
  /** What suits her, so far. */
  private suits = 0;

  override startGame() {
    this.play(this.fitting());
  }

  *fitting() {
    yield this.speak('woman2say', 'level3165.sound1');
    for (const question of questions) {
      yield* this.ask(question);
      if (!this.isDecided) yield 0.4;
    }
    yield* this.changeScene(() => this.endBg());
    yield* this.verdict(['mansay', 'level3165.sound5'], ['mansay', 'level3165.sound6']);
  }

  *ask(question: Question) {
    const panel = `choice${this.roundNum + 1}`;
    this.show(panel);
    const pick = yield* this.choose({
      question: ['woman2say', `level3165.${question.line}`],
      options: ['leftBtn', 'rightBtn'],
      right: `${question.good}Btn`,
      group: 'allClick',
    });
    const side = pick === 'leftBtn' ? 'left' : 'right';
    const suits = side === question.good;
    const raised = [`${side}HandUp`, ...(suits ? [`${side}Tick`] : [])];
    const face = suits ? 'rightFace' : 'wrongFace';

    this.hush('woman2say');
    this.swap([`${side}HandDown`, 'calmFace'], [...raised, face]);
    if (!suits) this.playSoundAsync('~wrong');
    yield this.speak('womansay', this.answerFor(side, suits)) + this.faceDur;

    this.swap([...raised, panel], `${side}HandDown`);
    this.swap(question.instead ?? [], question[side]);
    if (suits) this.admire();
    else yield this.speak('woman2say', `level3165.${question.dismay}`);
    this.swap(face, 'calmFace');
  }

  private admire() {
    this.addProgressNumNode(++this.suits);
    this.playSoundAsync('~right');
    this.nodeOf('twinkle').opacity = 255;
    this.fadeTo('twinkle', 0, 0.9);
  }

  /** She only jokes about what suits her. */
  private answerFor(side: Side, suits: boolean) {
    const said = answers[side];
    return `level3165.${suits ? said[this.picks[side]++ % said.length] : said[0]}`;
  }

  // ---------------------------------------------------------------- the wedding

  endBg() {
    this.swap('shop', 'bg2');
    if (this.isRight) {
      this.show('xinSp');
      this.playSoundAsync('~cheering');
    } else {
      this.swap('groomInLove', ['manFailFace', 'womanFailFace']);
      this.loop(['friendEnd', 'father'], 'aghast');
      this.mouthAnim();
    }
  }

  mouthAnim() {
    this.toAndFro('#xinlang-1-1', { scaleY: 2 }, { scaleY: 1 }, 0.2);
  }
}
