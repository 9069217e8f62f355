import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, level } from 'Script/Game/Level';
import { LevelHaggleBase } from 'Script/Game/Level/finding/LevelHaggleBase';
import type { ToolAnswer } from 'Script/Game/Tool/ToolAnswer';

const exes = 520;
/** How he takes it, from so many finds on. */
const moods: Record<number, string> = { 1: 'doubtful', 5: 'aghast', 9: 'reeling' };

/** He is her first love, she says. It is just that none of the others has moved out. */
@level('LevelRaver20_2002')
export class LevelRaver20_2002 extends LevelHaggleBase {
  override onReady() {
    this.isMove = true;
    this.isScale = true;
    this.scaleMin = 0.54;
    this.time = 180;
    super.onReady();
  }

  override startGame() {
    super.startGame();
    this.initClickEvent();
    this.initSlideEvent();
  }

  // ---------------------------------------------------------------- doors and curtain

  initClickEvent() {
    this.onceClick('#door2', () => this.play(this.openUp('#door2', 'answerConditioner', 0.2)));
    this.onceClick('#door', () => this.play(this.openUp('#door', 'answerCabinet', 0.2)));
    this.onceClick('bathroom', () => {
      this.show('showDeliverTrigger');
      this.play(this.openUp('#bathroomDoor', 'answerBathroom', 0.3));
    });
    this.onDoubleClick('showDeliverTrigger', () => this.play(this.deliver()));
    this.yieldsToTaps('showDeliverTrigger', 'deliveryManPeople', 0, 40);
  }

  *openUp(door: string, men: string, seconds: number) {
    this.open({ hide: door });
    yield seconds;
    this.show(men);
  }

  *deliver() {
    this.hide(['showDeliverTrigger', 'knuckles']);
    this.playSoundAsync('~tap');
    yield this.moveTo('deliveryMan', 23.2, -52.202, 0.2);
    this.show('answerDeliveryMan');
  }

  initSlideEvent() {
    this.onSlide('#curtain2', MovingDir.RIGHT, () => {
      this.swap('#curtain2', 'answerCurtain');
      this.playSoundAsync('~curtain');
    });
  }

  // ---------------------------------------------------------------- tools

  hammerEnd(drag: Drag) {
    if (this.droppedOn(drag, 'floorConnector')) this.play(this.smash('floorConnector', -70, -430, '#surface', 'answerFloor'));
    else if (this.droppedOn(drag, 'deskConnector')) this.play(this.smash('deskConnector', -270, -250, '#surface2', 'answerDesk'));
  }

  *smash(zone: string, x: number, y: number, surface: string, men: string) {
    this.hide(zone);
    this.pin('#hammer');
    Object.assign(this.nodeOf('#hammer'), { x, y, angle: -100 });
    yield this.turnTo('#hammer', 0, 0.2);
    this.playSoundAsync('~doorBang');
    this.swap(surface, men);
    yield* this.sendHome('#hammer', 0.2);
  }

  dusterEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'windowConnector')) return;
    if (this.isShown('#curtain2')) this.after(this.moveBy('#curtain2', 24, 0, 0.1), () => this.moveBy('#curtain2', -24, 0, 0.1));
    else this.play(this.dust());
  }

  *dust() {
    this.hide('windowConnector');
    this.pin('#duster');
    this.nodeOf('#duster').angle = -70;
    yield this.turnTo('#duster', 0, 0.4);
    this.swap('fog', 'answerQiang');
    yield this.moveTo('#duster', -171, 68, 0.3);
    this.hide('#duster');
  }

  // ---------------------------------------------------------------- the count

  /** Below her chin her last excuse would cover the party. */
  override beforePropClick(answer: ToolAnswer) {
    if (this.isLastFind) answer.soundNodeName = 'hostessSay';
  }

  /** Those who are counted stay where they are, with their number in the queue. */
  override propToBoxEnd(answer: ToolAnswer) {
    const place = answer.node.name.slice('answer'.length);
    this.label(`number${place}`).text = String(this.price);
    this.show([`counted${place}`, `ticket${place}`]);
    const mood = moods[this.passAnswers.length];
    if (mood) this.loop('suitor', mood);
    super.propToBoxEnd(answer);
  }

  /** They give him the next number, and a warm welcome. */
  scene1End({ soundName }: ToolAnswer) {
    if (this.price < exes) return;
    this.resetBg();
    this.swap(['him', '#hammer', 'womanSay'], 'party');
    this.loop('woman', 'hostess');
    this.bob('newcomer', 130, 0.35);
    this.bob('frontRow', 24, 0.35);
    this.bob('backRow', -24, 0.35);
    this.playSoundAsync('~cheering');
    this.after(this.getDuration(soundName), () => this.gameVictory());
  }
}
