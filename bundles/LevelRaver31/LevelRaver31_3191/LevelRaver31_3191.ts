import { ActionUtils } from 'Script/Core/Utils/ActionUtils';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Drag, LevelMate8, level, type MateMoveTarget } from 'Script/Game/Level/matching/LevelMate8';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { type Agent, agents, bomb, connectorOf, dress, hammer, pieces, rules } from './targets';

const cards = ['ka1', 'ka2', 'ka3'];
/** A tap on one opens the card in the same place. */
const badges = ['pai1ClickNode', 'pai2ClickNode', 'pai3ClickNode'];

/** Three agents, three cover stories, and one heap of disguises. */
@level('LevelRaver31_3191')
export class LevelRaver31_3191 extends LevelMate8 {
  override dragScaleByTouch = 1.3;
  override moveNodeToconnectors = rules;
  useNum = 0;
  /** How many pieces each wears, and whether all of them are her own. */
  disguises = { right: { num: 0, choice: true }, middle: { num: 0, choice: true }, left: { num: 0, choice: true } };
  private inTheDress: Agent | undefined;
  /** The last piece went to the agent whose file it is in. */
  private isHers = true;

  override startGame() {
    super.startGame();
    this.initDrama();
  }

  initDrama() {
    this.subtitle('level3191.sound1');
    this.onClick('btn', () => this.checkUseNum());
    for (const [i, badge] of badges.entries()) this.onClick(badge, () => this.openCard(cards[i]));
    this.onClick('paiAllClickNode', () => this.closeCard());
    // Who taps everything twice opens a card with two taps and puts it away with the next two, which begin nothing.
    for (const area of [...badges, 'paiAllClickNode', 'btn']) this.deafAtFirst(area);
    bindTryAgain(this);
  }

  private openCard(card: string) {
    if (!this.isDecided) this.swap(['btn', ...badges], [card, 'paiAllClickNode']);
  }

  private closeCard() {
    this.swap([...cards, 'paiAllClickNode'], this.isDecided ? badges : ['btn', ...badges]);
  }

  // ---------------------------------------------------------------- dressing

  override anotherMathConditon() {
    return !this.isDecided;
  }

  override checkMatchAndAdd(drag: Drag, mate: ToolMate) {
    const placed = this.useNum;
    super.checkMatchAndAdd(drag, mate);
    if (this.useNum > placed || this.isDecided || !this.isOverAgent(drag)) return;
    this.subtitle(mate.pairIndex === hammer ? 'level3191.addedKnockout' : 'level3191.addedGlued');
  }

  /** Each takes whatever is meant for her anywhere on her. */
  private isOverAgent({ location }: Drag): boolean {
    return agents.some((agent) => this.checkInRect(location, connectorOf(pieces[0], agent)));
  }

  override matchNodeDo({ pairIndex }: ToolMate, target: MateMoveTarget) {
    this.useNum++;
    const piece = pieces.find(({ item }) => item === pairIndex);
    const agent = piece && agents.find((one) => connectorOf(piece, one) === target.name);
    this.isHers = agent === piece?.owner;
    if (!piece || !agent) return this.smash();
    if (pairIndex === dress) this.inTheDress = agent;
    if (pairIndex === bomb) {
      if (agent !== this.inTheDress) return this.play(this.explode(agent, target.name));
      this.swap('$r1-10', '$r1-11');
    }
    this.addOne(agent, agent === piece.owner);
  }

  protected override praise(mate: ToolMate) {
    if (this.isHers) super.praise(mate);
    else this.playSoundAsync('~wrong');
  }

  addOne(agent: Agent, ok: boolean) {
    const disguise = this.disguises[agent];
    if (!disguise.choice) return;
    if (!ok) {
      this.subtitle('level3191.addedMixup');
      this.show('again');
    }
    disguise.num++;
    disguise.choice = ok;
    if (disguise.num < 5 || !ok) return;
    this.swap(`${agent}Face1`, `${agent}Face2`);
    this.lightAnim(`${agent}ManG`);
  }

  lightAnim(point: string) {
    this.show(point);
    this.nodeOf('#guang').setPosition(CCUtils.convertNodePos(this.nodeOf(point), this.bg));
    this.after(this.glide('#guang', 0.5, { scaleX: 2, scaleY: 6 }), () => this.scaleTo('#guang', 0, 0.5));
  }

  // ---------------------------------------------------------------- the bomb

  private smash() {
    this.show('#chuizi');
    ActionUtils.hummerAnimation(this.nodeOf('#chuizi'), 20, -30, 0, () => this.play(this.bombRollsOut()));
  }

  private *bombRollsOut() {
    const rolling = this.nodeOf('zhadan');
    rolling.scale = 0;
    this.swap('piggyBank', ['#m1-1', rolling]);
    yield this.scaleTo(rolling, 1, 0.5);
    // In the open it goes off, and all is lost.
    if (!this.inTheDress) this.subtitle('level3191.addedFuse');
    yield this.moveTo(rolling, 0, rolling.y - 300, 0.5);
    rolling.opacity = 0;
    this.strip.add(this.nodeOf('answer1_16'));
  }

  private *explode(victim: Agent, target: string) {
    this.decide();
    this.nodeOf('baozhaSp').x = this.nodeOf(target).x;
    this.swap('btn', 'baozhaSp');
    this.playSoundAsync('~explosion');
    for (const agent of agents) {
      this.swap([`${agent}Face1`, `${agent}Face2`], agent === victim ? [`${agent}Dazed`, `${agent}Smoke`] : `${agent}Startled`);
    }
    yield 0.4;
    this.fadeTo('baozhaSp', 0, 0.3);
    yield this.subtitle('level3191.addedHide');
    this.gameFail();
  }

  // ---------------------------------------------------------------- the operation

  checkUseNum() {
    const isReady = this.useNum >= 16 && agents.every((agent) => this.disguises[agent].choice);
    this.decide(isReady);
    this.hide(['btn', 'dragScrollView']);
    this.play(isReady ? this.winAnimation() : this.failAnimation());
  }

  *winAnimation() {
    yield* this.changeScene(() => this.swap('dressingRoom', ['jiudian', 'fanren']));
    yield this.subtitle('level3191.sound2');
    this.gameVictory();
  }

  *failAnimation() {
    yield* this.changeScene(() => this.swap('dressingRoom', 'failEnd'));
    yield this.subtitle('level3191.sound3');
    this.gameFail();
  }
}
