/*
 * Runs a level in which twelve tools each cut one turn of the rope on a door. Gestures bound in
 * `initNode` bring the tools to light; a cut then goes through `act`, which plays the tool's row
 * of the table and reports it finished, and `actionSpoken` updates rope, faces and speech. Two
 * tools have a first job that yields another tool, remembered in `isFail1` and `isFail`. If one
 * cuts before that job is done, `regrets` records the lost cut, and a restart is offered at once
 * and again when nothing else is left.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { Playing } from 'engine';

/**
 * Distances are relative to where the tool is at that moment, and strokes run one after another.
 */
type Stroke = readonly [x: number, y: number, seconds: number];
/**
 * Both numbers count as 0 when left out. A `loopsFor` above 0 also switches looping on.
 */
type Noise = readonly [sound: string, delay?: number, loopsFor?: number];

interface Cut extends ActionEntry {
  /** The tool at the rope. */
  atWork: string;
  /** How it moves there; without any it stays for a second and a half. */
  strokes?: readonly Stroke[];
  /**
   * All are set off when the cut begins and run by their own delays, so they have to be timed by
   * hand against the strokes.
   */
  noises: readonly Noise[];
  /** What she inside says to it. */
  line: string;
}

/**
 * The second sound comes a second after the first, still within the 1.5 seconds of a cut without
 * strokes.
 */
const twice = (sound: string): Noise[] => [[sound], [sound, 1]];
const sizzle = '~fire';
const snip = '~scissors';
const sawing = '~scrub';

/** A couple have roped the baby room shut for their beauty treatment. Outside, a nappy is about to give way. */
@level('LevelRaver50_5054')
export class LevelRaver50_5054 extends LevelActionTable {
  // biome-ignore format: one tool a line
  override actionConfig: Record<string, Cut> = {
    Winnower: { item: 'winnower', still: 'm-fengchegunzi', atWork: 'sp_winnower', strokes: [[100, 0, 0.4], [-100, 0, 0.2], [100, 0, 0.4]], noises: [['~helicopter', 0, 1]], tipIndex: 0, line: 'addedWindmill' },
    Cat: { item: 'cat', atWork: 'sp_cat', strokes: [[0, 0, 1.3]], noises: [['~catMeow'], ['~rip', 0.5, 0.7]], showNodeArr: ['tiredCat'], tipIndex: 1, line: 'addedCat' },
    Lighter: { tap: 'lighter', atWork: 'sp_lighter', strokes: [[100, 0, 0.4], [-100, 0, 0.4], [100, 0, 0.4]], noises: [[sizzle]], tipIndex: 2, line: 'addedFlame' },
    Nail: { item: 'clipperDrag', still: 'zhijia', atWork: 'zhijia1', strokes: [[100, -50, 0.3], [-200, 50, 0.3], [200, -50, 0.3]], noises: [[sawing]], tipIndex: 3, line: 'addedMyNail' },
    Clipper: { item: 'clipper', to: 'ropeScope', atWork: 'sp_clipper', noises: twice(snip), tipIndex: 4, line: 'sound34' },
    Shard: { item: 'boli', atWork: 'boli1', strokes: [[100, -50, 0.4], [-200, 0, 0.2], [200, 50, 0.4]], noises: [[sawing]], tipIndex: 5, line: 'addedShard' },
    Axe: { item: 'axe', to: 'ropeScope', atWork: 'sp_axe', noises: twice('~woodSmash'), showNodeArr: ['stuckAxe'], tipIndex: 6, line: 'addedAxe' },
    Scissor: { item: 'scissor', atWork: 'sp_jd', strokes: [[-100, -50, 0.7], [100, 50, 0.1], [-100, -50, 0.7]], noises: [['~scissors']], tipIndex: 7, line: 'addedFringe' },
    Bird: { item: 'bird', atWork: 'sp_bird', noises: [['~woodpecker', 0, 1.5]], showNodeArr: ['birdAtSign'], tipIndex: 8, line: 'addedKnock' },
    Glass: { item: 'glass', atWork: 'sp_glass', noises: [[sizzle]], tipIndex: 9, line: 'addedSun' },
    Shrimp: { item: 'shrimp', still: 'shrimp1', atWork: 'sp_lx', noises: [[snip]], showNodeArr: ['lobsterOnHat'], tipIndex: 10, line: 'addedLobster' },
    Fish: { item: 'fish', still: 'fish1', atWork: 'sp_fish', noises: twice('~crunch'), showNodeArr: ['fishOnBoot'], tipIndex: 11, line: 'addedPiranha' },
  };
  /**
   * One for each row of the table. `actionSpoken` also works out from it how many cuts are still
   * possible.
   */
  override actionMax = 12;
  override totalNum = 12;
  override leastCarry = 50;

  /** The nails are clipped; the window is broken. */
  isFail1 = false;
  /**
   * Despite the name, true means that the axe has done its first job and may now be spent on the
   * rope.
   */
  isFail = false;
  /** What the mother says of each tool that was spent too soon. Every one leaves the player a cut short. */
  private readonly regrets = new Map<string, string>();
  /**
   * Kept so that the jet can be stopped when the shrimp is taken early; unset until the first
   * flush.
   */
  private jet?: Playing;

  override startGame() {
    this.orderDrawing();
    this.initNode();
    this.play(this.opening());
  }

  initNode() {
    this.bindActions('nannvScope');
    // Only this door has a protest, since the axe behind it is wanted elsewhere first.
    this.slidesOpen('hydrantScope', 'hydrantDoor', ['#m-guizi1', 'axe'], 'addedRules');
    this.slidesOpen('#m-guizi2', 'upperDoor', ['scissor']);
    this.slidesOpen('#m-guizi3', 'lowerDoor', ['glass']);
    this.onSlide('kbScope', MovingDir.TOP, () => {
      this.swap(['kbScope', 'shutBag'], ['#m-bao', 'clipper']);
      this.speak('girlSay', 'level5054.addedHandsOff');
    });
    this.onSlide('lighterScope', MovingDir.RIGHT, () => this.swap(['dahuoji3', 'pullHere', 'lighterScope'], 'lighter'));
    this.yieldsToTaps('lighterScope', 'dahuoji3', 14, 0);
    this.onceClick('window', () => this.openCurtain());
    this.onceClick('btn', () => this.flush('btn', 'shrimp1', 'shrimp'));
    // `btn1` is brought out by `shrimpGiven`, so the fish can't be flushed up before the shrimp is
    // used.
    this.onceClick('btn1', () => this.flush('btn1', 'fish1', 'fish'));
    bindTryAgain(this);
    this.onTapOrPull('#m-bao', () => this.speak('womanSay', 'level5054.addedBottle'));
    // A slip of the finger gets the general complaint, and a deliberate touch the answer about her
    // nails.
    this.onTapOrPull('clipperScope', (touch) => this.speak('girlSay', `level5054.${isSlip(touch) ? 'sound1' : 'addedAttached'}`));
  }

  /**
   * The mask and the pounding run on timers beside the speech. `speak` gives the length of the
   * line in seconds, so the girl answers half a second after the mother has finished.
   */
  private *opening() {
    this.show('maskNode');
    this.after(5, () => this.hide('maskNode'));
    for (const [sound, delay = 0] of twice('~pound')) this.after(delay, () => this.playSoundAsync(sound));
    yield this.speak('womanSay', 'level5054.sound2') + 0.5;
    this.speak('girlSay', 'level5054.sound1');
  }

  // ---------------------------------------------------------------- finding tools

  /** Of some finds she inside says, in her own way, what they are for. */
  private slidesOpen(area: string, door: string, inside: string[], protest?: string) {
    this.onSlide(area, MovingDir.RIGHT, () => {
      this.playSoundAsync('~doorOpen');
      this.calm(door);
      // The glide returns its duration, which serves as the delay before the door is hidden. The
      // contents are shown at once, behind the moving door.
      this.after(this.glide(door, 0.2, { scaleX: 0.12 }), () => this.hide(door));
      this.show(inside);
      if (protest) this.speak('girlSay', `level5054.${protest}`);
    });
    this.yieldsToTaps(area, door, 12, 0);
  }

  private openCurtain() {
    this.playSoundAsync('~curtain');
    // Hiding `window` does more than change the picture: `isOpen` reads it to tell whether the sun
    // comes in.
    this.swap('window', ['openCurtain', 'bird', 'sunbeam']);
  }

  /** The plumbing is shared with the tanks. What it brings can be taken while it still rises. */
  private flush(button: string, rising: string, animal: string) {
    this.playSoundAsync('~flush');
    this.swap([button, '#m-gaizi', 'feelers', 'fin'], ['#m-gaizi2', rising, animal]);
    // Neither movement is waited for, so the animal grows and rises together while the jet plays.
    this.scaleTo(rising, 1, 1.5);
    this.moveBy(rising, 0, 100, 1.5);
    this.jet = this.play(this.spout());
  }

  /**
   * Five steps of 0.3 seconds last as long as the rise of 1.5. The final 1 leaves the jet standing
   * until the animal is used.
   */
  private *spout() {
    for (const scaleY of [1, 0, 1, 0, 1]) yield this.glide('#m-shui', 0.3, { scaleY });
  }

  shrimpGiven() {
    // Stop the sequence first, or its next step would start the jet again; then end the glide
    // under way, and only then set the height to 0.
    this.jet?.stop();
    this.calm('#m-shui');
    this.nodeOf('#m-shui').scaleY = 0;
    // Closes the lid for the second flush. The feelers stay away and only the fin returns, as the
    // fish is all that is left to fetch.
    this.swap('#m-gaizi2', ['#m-gaizi', 'btn1', 'fin']);
  }

  /**
   * No third flush follows, so nothing has to be put back.
   */
  fishGiven = () => this.hide('#m-shui');

  /** The magnifier needs the sun. */
  override isOpen(action: string) {
    return action !== 'Glass' || !this.isShown('window');
  }

  glassMissed(drag: Drag) {
    // The rope refuses the magnifier only while the curtain is shut, so a drop there earns a hint
    // at the curtain. A drop anywhere else gets none.
    if (this.droppedOn(drag, 'nannvScope')) this.play(this.twitchCurtain());
  }

  private *twitchCurtain() {
    for (const scaleX of [0.7, 1, 0.7, 1]) yield this.glide('curtain', 0.15, { scaleX });
  }

  // ---------------------------------------------------------------- tools that make other tools

  /** What they are for is said once more to whoever takes them up before that. */
  clipperStart = () => this.isFail1 || this.speak('girlSay', 'level5054.addedHandsOff');
  axeStart = () => this.isFail || this.speak('girlSay', 'level5054.addedRules');

  clipperMissed(drag: Drag) {
    const isHers = ['clipperScope', 'porthole'].some((place) => this.droppedOn(drag, place));
    // The porthole can still be hit after the manicure, and the flag keeps the nails from being
    // clipped twice.
    if (isHers && !this.isFail1) this.play(this.manicure());
  }

  private *manicure() {
    // Set before the first wait, so the job counts as done from the start of the animation.
    this.isFail1 = true;
    this.playSoundAsync('~scissors');
    this.swap(['clipper', 'clipperScope'], 'clipper2');
    for (const [x, y] of [
      [40, -30],
      [0, -30],
      [0, 30],
      [0, -30],
    ])
      yield this.moveBy('clipper2', x, y, 0.2);
    this.hide('clipper2');
    // The picture and the draggable item appear together; the `Nail` row names them as `still` and
    // `item`.
    this.swap('#m-zhijia', ['zhijia', 'clipperDrag']);
    // Not waited for: the nails drop for 0.8 seconds while the clippers are already flying back.
    this.moveBy('zhijia', 0, -280, 0.8);
    yield* this.flyHome('clipperBack', 'clipper', 0.5);
  }

  axeMissed(drag: Drag) {
    // Only `window1` breaks. The porthole gets a refusal and leaves `isFail` alone, so the axe
    // still has its first job to do.
    if (this.droppedOn(drag, 'window1')) this.play(this.smash());
    else if (this.droppedOn(drag, 'porthole')) this.speak('girlSay', 'level5054.addedNotOurs');
  }

  private *smash() {
    this.isFail = true;
    this.swap(['axe', 'window1'], 'axe1');
    this.playSoundAsync('~whoosh', false, 1, 0.7);
    // Back for 0.3 seconds and forward for 0.3, so the glass breaks and the shard appears at the
    // blow, 0.6 seconds in.
    yield this.turnTo('axe1', -90, 0.3);
    yield this.turnTo('axe1', 60, 0.3);
    this.playSoundAsync('~glassBreak');
    this.show(['boli', '#m-sui']);
    yield* this.turnThrough('axe1', [50, 70, 50], 0.1);
    this.hide('axe1');
    yield* this.flyHome('axe2', 'axe', 0.3);
  }

  private *flyHome(picture: string, tool: string, seconds: number) {
    const { x, y } = this.drag(tool).initPos;
    this.show(picture);
    yield this.moveTo(picture, x, y, seconds);
    this.swap(picture, tool);
  }

  clipperGiven = () => this.regretUnless(this.isFail1, 'clipper', 'level5054.sound15', 'level5054.addedNails');
  axeGiven = () => this.regretUnless(this.isFail, 'axe', 'level5054.sound20', 'level5054.addedPane');

  /**
   * Does nothing once the first job is done. Otherwise the cut still counts, but the tool it would
   * have yielded is lost. The key must equal the `item` of the row, because `actionSpoken` looks
   * the regret up by it.
   */
  private regretUnless(isUsed: boolean, tool: string, hint: string, regret: string) {
    if (isUsed) return;
    this.addErrorTip(hint);
    this.regrets.set(tool, regret);
  }

  // ---------------------------------------------------------------- the rope

  override act(action: string) {
    this.actionBegin(action);
    this.play(this.cutWith(action));
  }

  private *cutWith(action: string) {
    // A stroke of no distance for 1.5 seconds is simply a wait. Only the lighter has a `tap` node
    // to hide; for dragged tools the list is empty.
    const { tap = [], atWork, strokes = [[0, 0, 1.5]], noises } = this.actionConfig[action];
    this.swap(tap, atWork);
    for (const [sound, delay = 0, loopsFor = 0] of noises) this.after(delay, () => this.playSoundAsync(sound, loopsFor > 0, 1, loopsFor));
    for (const [x, y, seconds] of strokes) yield this.moveBy(atWork, x, y, seconds);
    this.hide(atWork);
    // Reported last, when the tool is out of sight, so the rope doesn't change during the strokes.
    this.actionFinish(action);
  }

  /** One turn less on the door, one more on the floor, and the two inside a little less relaxed. */
  override actionSpoken({ item = '', line }: Cut) {
    // The cut just made is not counted in yet, so this is its index from 0 and picks the matching
    // child in all three rope nodes.
    const cuts = this.actionNum;
    this.nodeOf('propNode').y -= 30;
    this.hide(this.nodeOf('ropeNum').children[cuts]);
    this.show([this.nodeOf('ropeEnds').children[cuts], this.nodeOf('ropeHeap').children[cuts]]);
    // The first six cuts leave the couple cross; from the seventh on they are worried.
    this.loop(['her', 'him'], cuts < 6 ? 'cross' : 'worried');
    // At once, and again when no other tool is left.
    const isStuck = cuts + 1 === this.actionMax - this.regrets.size;
    // With the clippers spent early, 11 cuts are possible: the regret is spoken at that cut and
    // again when `cuts` is 10. Of two regrets the later one is repeated. With none, the last cut
    // finds an empty map and stays silent, leaving the word to the ending.
    const regret = this.regrets.get(item) ?? (isStuck && [...this.regrets.values()].pop());
    if (regret) this.offerRestart(regret);
    else if (cuts < this.actionMax - 1) this.speak('girlSay', `level5054.${line}`);
  }

  /** The other tools still cut, but nobody has to go on in vain: the way out lies where they are brought. */
  private offerRestart(regret: string) {
    this.speak('womanSay', regret);
    this.show('again');
  }

  override secondsToEnding = () => 1;

  /**
   * Needs all twelve cuts, so a game with a regret doesn't get here.
   */
  override allActionsDone() {
    this.play(this.takeBackTheRoom());
  }

  private *takeBackTheRoom() {
    // Her last protest must not run on over the opened door; her closing words come from another
    // speaker, `girlEndSay`.
    this.hush('girlSay');
    this.playSoundAsync('~doorOpen');
    this.swap(['m-men1', 'nannv', 'stuckAxe', 'pong', 'sunbeam'], ['#m-men2', 'endNode']);
    this.loop('sp_woman', 'animation2');
    this.show('sp_woman.nappy');
    this.loop('baby', 'animation2');
    // The mother is heard out, with half a second to spare, while the victory is called without
    // waiting for the girl's answer.
    yield this.speak('womanSay', 'level5054.sound33') + 0.5;
    this.speak('girlEndSay', 'level5054.sound32');
    this.gameVictory(3);
  }
}
