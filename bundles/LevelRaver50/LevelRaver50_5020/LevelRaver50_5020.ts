import { type Drag, LevelMate7, level } from 'Script/Game/Level/matching/LevelMate7';
import { mateOf } from 'Script/Game/Level/matching/LevelMateBase';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { type Node, type Story, tween } from 'engine';

/** Their numbers on the strip, which are also the names of their nodes at work. */
enum Tool {
  deodorant = 1,
  scrubber,
  file,
  oil,
  towel,
  tweezers,
  polish,
  cleaner,
  disinfectant,
  ointment,
  needle,
  clipper,
}

interface Step {
  work(tool: string): Story;
  /** How she takes it. */
  she: 'tickled' | 'winces' | 'enjoys';
  /** Without this one before it, she kicks. */
  needs?: Tool;
  opens?: Tool[];
}

type Move = readonly [x: number, y: number, seconds?: number];

const fromToeToToe: Move[] = [
  [80, -10],
  [55, -30],
  [55, -30],
  [45, -30],
  [50, 50, 0.1],
];
const parts = (numbers: number[]) => numbers.map((part) => `girlSpine.mnxj_${part}`);

/** Three months in the jungle, and the boot has only just come off. */
@level('LevelRaver50_5020')
export class LevelRaver50_5020 extends LevelMate7 {
  override traps = ['answer1_5'];
  private readonly steps: Record<Tool, Step> = {
    [Tool.deodorant]: { work: this.deodorise, she: 'enjoys' },
    [Tool.cleaner]: { work: this.cleanNails, she: 'tickled', needs: Tool.deodorant, opens: [Tool.clipper] },
    [Tool.clipper]: { work: this.clipNails, she: 'winces', opens: [Tool.file] },
    [Tool.file]: { work: this.fileNails, she: 'tickled', opens: [Tool.polish] },
    [Tool.towel]: { work: this.wipeMud, she: 'enjoys', needs: Tool.file, opens: [Tool.scrubber, Tool.needle, Tool.tweezers] },
    [Tool.scrubber]: { work: this.scrubHeel, she: 'tickled', needs: Tool.towel },
    [Tool.needle]: { work: this.prickBlisters, she: 'winces', needs: Tool.scrubber },
    [Tool.tweezers]: { work: this.pullThorn, she: 'winces', needs: Tool.needle, opens: [Tool.disinfectant] },
    [Tool.disinfectant]: { work: this.disinfect, she: 'winces', opens: [Tool.ointment] },
    [Tool.ointment]: { work: this.soothe, she: 'enjoys' },
    [Tool.polish]: { work: this.paintNails, she: 'enjoys', needs: Tool.ointment },
    [Tool.oil]: { work: this.pourOil, she: 'enjoys', needs: Tool.polish },
  };
  private readonly used = new Set<Tool>();
  private readonly done = new Set<Tool>();
  private readonly told = new Set<string>();
  private isCross = false;

  override startGame() {
    this.initDrama();
    this.initAnimation();
  }

  initDrama() {
    this.hide('dragScrollView');
    this.after(this.speak('girlSay', 'level5020.sound1'), () => {
      this.show('dragScrollView');
      this.onceClick('bareFoot', () => this.used.size || this.speak('girlSay', 'level5020.added4'), false);
    });
  }

  initAnimation() {
    const smell = this.nodeOf('#chouqi');
    const drift = tween().bezier(5, { x: -170, y: 170 }, { x: -180, y: 180 }, { x: -190, y: 170 });
    this.forever(smell, tween().to(2, { opacity: 40 }).to(3, { opacity: 140 }));
    this.forever(smell, drift);
  }

  /** A tool that has nothing to do yet makes her wonder. */
  override checkIsMatch(event: Drag, connector: Node) {
    if (this.isDecided) return false;
    if (super.checkIsMatch(event, connector)) return true;
    if (!this.checkInRect(event.location, connector)) return false;
    const mate = mateOf(event);
    // Whoever is asked to wait must not lose by it.
    if (mate && this.isInTurn(mate.pairIndex)) this.askToWait(event, () => this.done.size === this.used.size);
    const her = this.skeleton('herself');
    if (her.animation !== 'idle') return false;
    const line = this.whatComesFirst(connector.name);
    if (line && !this.told.has(line)) {
      this.told.add(line);
      this.speak('girlSay', line);
      return false;
    }
    her.setAnimation('wonders');
    this.playSoundAsync('~slideWhistleUp');
    this.show('doubt');
    this.after(1, () => {
      this.hide('doubt');
      if (her.animation === 'wonders') her.setAnimation('idle');
    });
    return false;
  }

  /** For a tool that is right, but too soon. */
  private whatComesFirst(area: string): string | undefined {
    const isFor = (...tools: Tool[]) => tools.some((tool) => area === `1_${tool}Connector`);
    if (!this.used.has(Tool.deodorant)) return 'level5020.added5';
    // Only then does the cleaner do no harm.
    if (!this.done.has(Tool.deodorant)) return undefined;
    if (!this.used.has(Tool.cleaner)) return 'level5020.added2';
    if (!this.used.has(Tool.file)) return isFor(Tool.file) ? undefined : 'level5020.added6';
    if (!this.used.has(Tool.towel)) return 'level5020.added7';
    // The first germ is out already, the other sits under the cactus.
    const isPricked = this.done.has(Tool.needle) && !this.used.has(Tool.tweezers);
    return isFor(Tool.disinfectant, Tool.ointment) && isPricked ? 'level5020.added3' : undefined;
  }

  override doMatch({ pairIndex }: ToolMate) {
    this.play(this.treat(pairIndex));
  }

  private isInTurn(tool: Tool) {
    const { needs } = this.steps[tool];
    return !needs || this.used.has(needs);
  }

  protected override praise(mate: ToolMate) {
    if (this.isInTurn(mate.pairIndex)) super.praise(mate);
    else this.playSoundAsync('~wrong');
  }

  private *treat(tool: Tool) {
    const { work, she, needs, opens = [] } = this.steps[tool];
    const isInTurn = this.isInTurn(tool);
    this.used.add(tool);
    if (!isInTurn || tool === Tool.oil) this.decide(isInTurn);
    this.show(`${tool}`);
    // Being quick is no mistake: it waits for the tool before it.
    while (isInTurn && needs && !this.done.has(needs)) yield;
    if (this.isCross) return this.hide(`${tool}`);

    this.loop('herself', isInTurn ? she : 'winces');
    yield* work.call(this, `${tool}`);
    this.hide(`${tool}`);
    this.done.add(tool);
    this.show(opens.map((next) => `1_${next}Connector`));

    if (this.isCross) return;
    if (!isInTurn) return yield* this.failAnimation();
    if (tool === Tool.oil) return yield* this.winAnimation();
    if (this.done.size === this.used.size) this.loop('herself', 'idle');
    // Nothing on a clean foot shows what hurts most.
    if (tool === Tool.towel) this.speak('girlSay', 'level5020.added1');
    yield* this.showFor('twinkle', 0.6);
  }

  // ---------------------------------------------------------------- the smell and the nails

  *deodorise(tool: string) {
    yield* this.spray(tool);
    this.calm('#chouqi');
    this.fadeTo('fug', 0, 0.5);
    this.moveBy('flies', -800, 300, 0.5);
    yield this.fadeTo('#chouqi', 0, 0.5);
    this.swap(['#chouqi', 'flies', 'stricken', 'girlSpine.faint'], 'revived');
    if (!this.isCross) this.show('girlSpine.awake');
  }

  *cleanNails(tool: string) {
    yield this.moveBy(tool, -100, 200, 0.5);
    for (const [toe, move] of fromToeToToe.entries()) {
      yield* this.poke(tool, 0.1);
      this.playSoundAsync('~snap');
      this.change([1 + toe]);
      yield* this.along(tool, move);
    }
  }

  *clipNails(tool: string) {
    this.show('#zhijiaqian1');
    yield 0.2;
    for (let toe = 0; toe < 5; toe++) {
      this.swap('#zhijiaqian1', '#zhijiaqian2');
      this.playSoundAsync('~pullOut');
      yield 0.2;
      this.swap('#zhijiaqian2', '#zhijiaqian1');
      this.change([21 + toe], [16 + toe]);
      yield* this.along(tool, toe < 4 ? [55, -25] : [50, 50, 0.1]);
    }
  }

  *fileNails(tool: string) {
    this.playSoundAsync('~grind', false, 1, 2);
    yield* this.along(tool, [-100, 50, 0.7], [50, -25], [-100, 50], [50, -25], [-100, 50], [50, -25]);
    this.change([16, 17, 18, 19, 20], [11, 12, 13, 14, 15]);
  }

  // ---------------------------------------------------------------- the skin

  *wipeMud(tool: string) {
    this.playSoundAsync('~rub', false, 1, 1.8);
    tween(this.nodeOf('#maojin'))
      .delay(0.2)
      .to(0.2, { scale: 1.2 })
      .to(0.2, { scale: 1 })
      .to(0.2, { scale: 1.1 })
      .to(0.2, { scale: 1 })
      .start();
    yield* this.along(tool, [0, -150, 0.7], [-150, 175], [50, -175], [-100, 100], [0, -150], [300, 300]);
    this.change([26]);
  }

  *scrubHeel(tool: string) {
    this.playSoundAsync('~grind', false, 1, 2);
    yield* this.along(tool, [-100, 100, 0.5], [100, -100], [-100, 100], [100, -100], [-100, 100], [100, -100]);
    this.change([30]);
  }

  *prickBlisters(tool: string) {
    yield this.moveBy(tool, -100, 0, 0.2);
    yield* this.prick(tool, 34, [32, 33], [125, -90]);
    yield* this.prick(tool, 36, [35], [45, 25]);
    yield* this.prick(tool, 38, [37], [50, 50, 0.1]);
  }

  private *prick(tool: string, blister: number, left: number[], onwards: Move) {
    this.playSoundAsync('~pullOut', false, 4);
    this.change([blister], left);
    yield* this.poke(tool, 0.5, 1.2);
    yield* this.along(tool, onwards);
  }

  *pullThorn(tool: string) {
    yield this.moveBy(tool, -100, 100, 0.4);
    this.playSoundAsync('~rub', false, 1, 1);
    yield* this.poke(tool, 0.2);
    yield* this.poke(tool, 0.2);
    this.playSoundAsync('~pullOut', false, 4);
    this.swap('#niezi', '#niezi1');
    this.change([27], [28]);
    yield this.moveBy(tool, 50, 50, 0.1);
    this.playSoundAsync('~drip');
  }

  *disinfect(tool: string) {
    yield* this.spray(tool);
    this.change([32, 28]);
  }

  *soothe(tool: string) {
    // Her nails look finished, and nothing but the oil would be left to do.
    this.speak('girlSay', 'level5020.added8');
    yield this.moveBy(tool, -130, 200, 0.2);
    yield* this.poke(tool, 0.2);
    yield* this.poke(tool, 0.2);
    this.playSoundAsync('~squeeze');
    this.fillTo('#gaoti', 1, { fillRange: 1 });
    yield* this.along(tool, [170, -90, 0.8], [30, 0]);
    this.hide('#yaogao');
    this.after(0.5, () => this.show(`1_${Tool.oil}Connector`));
    yield this.fadeTo('#gaoti', 0, 1);
    this.change([33, 35, 37, 29]);
  }

  // ---------------------------------------------------------------- beauty

  *paintNails() {
    yield this.moveBy('#shuazi', -130, 320, 0.2);
    for (const [toe, move] of fromToeToToe.entries()) {
      yield* this.poke('#shuazi', 0.1);
      this.playSoundAsync('~squeeze', false, 1, 0.5);
      this.change([], [6 + toe]);
      yield* this.along('#shuazi', move);
    }
  }

  *pourOil() {
    yield this.moveBy('#jingyou1', -70, -70, 0.2);
    yield this.turnTo('#jingyou1', 60, 0.4);
    this.playSoundAsync('~pour');
    yield this.glide('#jingyou2', 0.4, { scale: -1, angle: -10 }) + 0.5;
    yield this.fadeTo('#jingyou2', 70, 0.5);
    this.change([31]);
  }

  // ---------------------------------------------------------------- how tools move

  private *spray(tool: string) {
    this.playSoundAsync('~spray');
    this.blink(this.nodeOf(tool).children[0], 0.2);
    yield* this.along(tool, [0, 0], [-100, 100], [0, 0], [-100, 100], [50, 0, 0.1]);
    this.playSoundAsync('~spray');
    yield* this.turnThrough(tool, [-30, 30], 0.3, 2);
    this.hide(tool);
  }

  private *along(tool: string, ...moves: Move[]) {
    for (const [x, y, seconds = 0.2] of moves) yield this.moveBy(tool, x, y, seconds);
  }

  private *poke(tool: string, seconds: number, scale = 1.1) {
    yield this.glide(tool, seconds, { scale, angle: -10 });
    yield this.glide(tool, seconds, { scale: 1, angle: 0 });
  }

  /** Parts of the foot, by their numbers. */
  private change(gone: number[], come: number[] = []) {
    this.swap(parts(gone), parts(come));
  }

  // ---------------------------------------------------------------- her review

  *winAnimation() {
    this.playSoundAsync('~sparkle');
    this.swap('dragScrollView', 'butterflies');
    this.loop('herself', 'thrilled');
    yield this.fadeTo('radiance', 255, 1);
    this.swap('girlSpine.awake', parts([41]));
    this.speak('girlSay', 'level5020.sound2');
    this.loop('herself', 'thrilled');
    this.gameVictory(1.5);
  }

  *failAnimation() {
    this.isCross = true;
    this.swap(['dragScrollView', 'girlSpine.faint', 'girlSpine.awake'], parts([40]));
    const line = this.speak('girlSay', 'level5020.sound3');
    this.loop('herself', 'rages');
    yield line;
    const kick = this.animate('girlSpine', 'animation2');
    yield 0.5;
    this.playSound('~hammer');
    this.show('#jiaoyin');
    yield kick - 0.5;
    this.loop('girlSpine', 'animation');
    this.gameFail(2);
  }
}
