import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { type Node, tween } from 'engine';

const puff = '~transformation';
/** Where the crab begins its walk. */
const crabX = -258;

/** A stowaway is tied to the mast, and swears that she is no octopus. All eight of her feet are ticklish. */
@level('LevelRaver50_5078')
export class LevelRaver50_5078 extends LevelDramaBase {
  override traps = ['crab'];
  num = 0;
  override totalNum = 9; // the eight feet and the crab
  /** A foot is laughing. */
  isIng = false;
  isClueWin = false;
  override leastCarry = 50;

  override startGame() {
    this.initNode();
    this.speak('girlSay', 'level5078.sound1');
  }

  initNode() {
    this.orderDrawing();
    // Whoever pokes it wakes it.
    this.onceClick('lobsterScope', () => {
      this.playSoundAsync('~tap');
      this.swap(['#xlx-1', 'lobsterScope'], 'lobster');
    });
    this.swayCrab();
  }

  // ---------------------------------------------------------------- tickling

  scratchEnd = (drag: Drag) => this.killAnime(drag, 'scratch', 0, 'sound7');
  dusterEnd = (drag: Drag) => this.killAnime(drag, 'duster', 1, 'addedDusty');
  plungerEnd = (drag: Drag) => this.killAnime(drag, 'plunger', 3, 'sound5');
  lobsterEnd = (drag: Drag) => this.killAnime(drag, 'lobster', 6, 'addedLobster');
  needleEnd = (drag: Drag) => this.killAnime(drag, 'needle', 7, 'sound6');

  featherStart = () => this.show('#yumao');

  featherEnd(drag: Drag) {
    this.hide('#yumao');
    if (!this.killAnime(drag, 'feather', 2, 'addedJoke')) return;
    this.swap('#niao', 'spBird');
    this.moveBy('spBird', -999, 400, 2);
  }

  /** Until a foot has had its laugh, the next thing has to wait. */
  private hasToWait(drag: Drag): boolean {
    this.askToWait(drag, () => !this.isIng);
    return this.isIng;
  }

  /** True when the tool has found a foot. */
  private killAnime(drag: Drag, tool: string, tip: number, line: string): boolean {
    const foot = this.footUnder(drag);
    if (!foot) return false;
    this.hide(tool);
    this.play(this.smog(`${tool}Sp`, foot, line));
    this.play(this.shake(foot, tip));
    this.after(1.5, () => this.unmask(foot));
    return true;
  }

  /** The flies keep theirs for whoever can deal with them. */
  private footUnder(drag: Drag): Node | undefined {
    if (this.hasToWait(drag)) return undefined;
    const isBare = (foot: Node) => foot.name !== 'foot4' && foot.child('girlFoot')?.active;
    const foot = this.nodeOf('foot').children.find((one) => isBare(one) && this.droppedOn(drag, one));
    if (!foot && this.droppedOn(drag, 'bigFoot')) this.speak('girlSay', 'level5078.addedFlies');
    return foot;
  }

  private *smog(tickler: string, foot: Node, line: string) {
    this.nodeOf(tickler).setPosition(foot.position);
    yield* this.showFor(tickler, 1);
    yield* this.puffAt(foot, line);
  }

  private *puffAt(foot: Node, line: string) {
    this.nodeOf('spYW').setPosition(foot.position);
    this.show('spYW');
    this.playSoundAsync(puff, false, 0.7);
    yield this.animate('spYW', 'animation');
    this.hide('spYW');
    if (!this.isDecided) this.speak('girlSay', `level5078.${line}`);
  }

  private *shake(foot: Node, tip: number) {
    GameData.pushStepTips(tip);
    this.hush('girlSay');
    this.addNumAndcheckProgress();
    this.playSoundAsync('~laugh');
    this.playSoundAsync('~scrub');
    this.isIng = true;
    this.show('happy');
    this.loop('girl', 'laugh');
    const sole = foot.child('girlFoot') as Node;
    tween(sole)
      .repeat(8, tween().to(0.1, { angle: 3 }).to(0.1, { angle: -3 }))
      .start();
    tween(sole).to(0.1, { scale: 1.2 }).delay(1.5).to(0.1, { scale: 1 }).start();
    yield 1.7;
    this.hide('happy');
    this.loop('girl', this.isClueWin ? 'worried' : 'idle');
    this.isIng = false;
  }

  private unmask(foot: Node) {
    this.swap([foot.child('girlFoot') as Node, `${foot.name}Leg`], [foot.child('octopusFoot') as Node]);
  }

  addNumAndcheckProgress() {
    this.playSoundAsync('~right');
    this.addProgressNumNode(++this.num);
    if (this.num !== 8) return;
    this.isClueWin = true;
    this.after(4, () => {
      if (this.isDecided) return;
      this.hush('girlSay');
      this.subtitle('level5078.sound16');
    });
  }

  override subtitleSpeakers = [{ figures: ['skipper'], lines: ['level5078.sound16'] }];

  // ---------------------------------------------------------------- frog, iron and claw

  frogEnd(drag: Drag) {
    if (!this.hasToWait(drag) && this.droppedOn(drag, 'bigFoot')) this.play(this.catchFlies());
  }

  private *catchFlies() {
    const foot = this.nodeOf('foot4');
    this.swap(['frog', 'bigFoot'], 'spFrog1');
    this.play(this.shake(foot, 4));
    yield 1;
    this.playSoundAsync(puff, false, 0.7);
    this.show('spYW4');
    this.animate('spYW4', 'animation');
    yield 0.5;
    this.swap(['spFrog1', 'spFly', 'spYW4'], 'fullFrog');
    this.unmask(foot);
    this.speak('girlSay', 'level5078.addedFrog');
  }

  ironEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'stone')) {
      if (this.footUnder(drag)) this.speak('girlSay', 'level5078.addedBlunt');
      return;
    }
    this.playSoundAsync('~grind', false, 1, 1);
    this.swap('iron', 'spStone');
    this.after(1, () => this.swap('spStone', 'needle'));
  }

  zuiDragStart(drag: Drag) {
    this.liftOff('zui', '#jizhua');
    this.zuiDragMove(drag);
  }

  /** The rooster stays where he is. His leg doesn't. */
  zuiDragMove({ location }: Drag) {
    const zui = this.nodeOf('zui');
    const [tip, start] = [zui.toLocal(location), this.nodeOf('zuiStartPos').position];
    const angle = (Math.atan2(tip.y - start.y, tip.x - start.x) * 180) / Math.PI;
    Object.assign(zui.children[0], { angle, width: Math.hypot(tip.x - start.x, tip.y - start.y) });
    Object.assign(this.nodeOf('zuijian'), { angle, x: tip.x, y: tip.y });
  }

  zuiDragEnd(drag: Drag) {
    const foot = this.footUnder(drag);
    if (!foot) return this.putBack('zui', '#jizhua');
    this.hide('zuiDrag');
    this.chickenFootTween();
    this.play(this.shake(foot, 5));
    this.after(0.5, () => this.play(this.puffAt(foot, 'addedRooster')));
    this.after(1, () => this.unmask(foot));
  }

  private chickenFootTween() {
    tween(this.nodeOf('zui'))
      .repeat(4, tween().by(0.1, { angle: -10 }).by(0.1, { angle: 10 }))
      .call(() => this.swap('zui', '#jizhua'))
      .start();
  }

  // ---------------------------------------------------------------- the crab

  private swayCrab() {
    const holder = this.nodeOf('crabTween');
    holder.x = crabX;
    this.shiver(holder, 100, 1);
  }

  crabStart = () => this.calm('crabTween');

  crabEnd(drag: Drag) {
    this.swayCrab();
    if (this.hasToWait(drag)) return;
    if (this.droppedOn(drag, 'girlScope')) this.play(this.cutRope());
    else if (this.footUnder(drag)) this.speak('girlSay', 'level5078.addedCrab');
  }

  private *cutRope() {
    this.decide(this.isClueWin);
    if (this.isClueWin) GameData.pushStepTips(8);
    this.hush('girlSay');
    this.swap(['subtitle', 'crab'], ['maskNode', 'crabNode']);
    this.playSoundAsync('~cameraShutter');
    yield 1;
    this.hide(['crabNode', '#shenzi']);
    yield 0.5;
    this.swap('captive', 'gameEnd');
    yield* this.isClueWin ? this.WinFn() : this.FailFn();
  }

  private *WinFn() {
    this.show(['spWinEnd', 'chores', 'wig']);
    this.nodeOf('gameEnd').opacity = 0;
    this.fadeTo('gameEnd', 255, 0.2);
    this.loop('skipper', 'glad');
    this.nodeOf('girlSay').y += 60; // above her new cap
    this.addNumAndcheckProgress();
    this.playSoundAsync('~sob');
    yield this.speak('girlSay', 'level5078.sound19');
    this.gameVictory();
  }

  private *FailFn() {
    this.show('spFailEnd');
    for (const foot of this.nodeOf('foot').children) this.unmask(foot);
    this.loop('skipper', 'scared');
    this.glide('spFailEnd', 0.1, { scaleY: 1.1 });
    yield this.speak('girlSay', 'level5078.sound20') + 0.5;
    this.playSoundAsync('~squirt');
    this.show('hei');
    this.scaleTo('#kill', 1.3, 0.2);
    this.gameFail();
  }
}
