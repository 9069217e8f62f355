/*
 * Drives a level in which character tiles are dropped on zones and turn into what they say. Each
 * tile has a handler, mostly built by `goesTo`, which finds the zone that was hit; `textMoveEnd`
 * then brings the tile in and hands over to that zone's story. The stories count their parts in
 * fields of the level and report to `actionFinish` when a group is complete. The seventh report
 * opens the way to the neighbour's door, and from there knocking, the firecracker and the rocket
 * follow in a fixed order, because each shows the zone or tile that the next one needs.
 */
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { type Story, tween } from 'engine';
import { Couplets } from './couplets';
import { Neighbour } from './Neighbour';
import { onItsSide, turnable, upsideDown } from './turning';

/** A place that takes a tile: where the tile glides to, and what comes of it. */
interface Target {
  zone: string;
  /**
   * Left out for the fireworks: that tile fades where it was let go.
   */
  lands?: readonly [x: number, y: number];
  /** Heard as it is let go. */
  sound?: string;
  /**
   * A function rather than a running story, so nothing starts until the tile has been accepted and
   * brought in.
   */
  begins: () => Story;
}

/** Whoever reads them lays fire on nail or rain on mountain, before seeing that they meet in the outlines. */
const tiles = ['1', '8', '4', '7', '6_1', '6_2', '6_3', '9_1', '9_2'].map((tile) => `useText_${tile}`);

/** Grandpa has bought nothing for the New Year, only written it down. In the right place, each character becomes what it says. */
@level('LevelRaver40_4092')
export class LevelRaver40_4092 extends LevelDramaBase {
  actionNum = 0;
  /**
   * Snow, the two windows, the blossoms, the fireworks, the turned luck, the two lanterns and the
   * solved couplets.
   */
  actionMax = 7;
  /**
   * Counts pieces turned upside down, not pieces merely laid.
   */
  fuNum = 0;
  chuangHuaNum = 0;
  duiLianTextNum = 0;
  /**
   * Parts laid for each lantern, by side: fire and nail make 2. `dengAllNum` counts the finished
   * lanterns.
   */
  dengLongNum: Record<number, number> = { 1: 0, 2: 0 };
  dengAllNum = 0;
  clickDoorNum = 0;
  /**
   * One neighbour for the whole level, so that a new line can cut short the visit still under way.
   */
  private readonly neighbour = new Neighbour(this);

  override startGame() {
    this.orderDrawing();
    // The halves listen from the start, though their scrolls stay out of sight until both parts of
    // the couplet character are laid.
    new Couplets(this, () => this.play(this.coupletsSolved())).touchCL();
    this.onClick('touchDoor', () => this.play(this.knock()));
    this.speak('grandpaSay', 'level4092.added_opening');
  }

  // ---------------------------------------------------------------- which tile goes where

  huaEnd = this.goesTo(
    { zone: 'connector_2_1', lands: [-270, 40], begins: () => this.tieChuangHua('windowNode_1') },
    { zone: 'connector_2_2', lands: [325, 40], begins: () => this.tieChuangHua('windowNode_2') },
    { zone: 'connector_2_3', lands: [-250, 345], begins: () => this.blossom() },
    { zone: 'connector_2_4', begins: () => this.fireworks() },
  );
  /**
   * Both luck tiles share this handler, so either one may go to either place.
   */
  fuEnd = this.goesTo(
    { zone: 'connector_3_1', lands: [-45, 60], begins: () => this.fuShow('fuNode_1') },
    { zone: 'connector_3_2', lands: [95, 60], begins: () => this.fuShow('fuNode_2') },
  );
  /**
   * Any fire tile can serve a lantern or the red envelope; `baoConnector` is shown only after the
   * third knock, so no firecracker can come earlier.
   */
  denglongHuoEnd = this.goesTo(
    { zone: 'connector_6_1', lands: [-250, 150], begins: () => this.denglong(1, 'text_16_1_1') },
    { zone: 'connector_6_2', lands: [235, 155], begins: () => this.denglong(2, 'text_16_2_1') },
    { zone: 'baoConnector', lands: [170, -145], begins: () => this.firecracker() },
  );
  denglongDingEnd = this.goesTo(
    { zone: 'connector_9_1', lands: [-198, 150], begins: () => this.denglong(1, 'text_16_1_2') },
    { zone: 'connector_9_2', lands: [283, 155], begins: () => this.denglong(2, 'text_16_2_2') },
  );
  useText_1End = this.goesTo({ zone: 'connector_1', lands: [145, 380], begins: () => this.rain() });
  useText_8End = this.goesTo({ zone: 'connector_8', lands: [145, 327], sound: '~thump', begins: () => this.mountain() });
  useText_4End = this.goesTo({
    zone: 'connector_4',
    lands: [190, 65],
    sound: '~paper',
    begins: () => this.duiLianTextFinish('text_4'),
  });
  useText_7End = this.goesTo({
    zone: 'connector_7',
    lands: [-145, 70],
    sound: '~paper',
    begins: () => this.duiLianTextFinish('text_7'),
  });
  useText_5End = this.goesTo({ zone: 'connector_5', lands: [23, 110], begins: () => this.visit() });
  /**
   * These copies must stay below the handlers they take, since fields are filled from top to
   * bottom and an earlier one would get undefined.
   */
  useText_2_1End = this.huaEnd;
  useText_2_2End = this.huaEnd;
  useText_2_3End = this.huaEnd;
  useText_2_4End = this.huaEnd;
  useText_3_1End = this.fuEnd;
  useText_3_2End = this.fuEnd;
  useText_6_1End = this.denglongHuoEnd;
  useText_6_2End = this.denglongHuoEnd;
  useText_6_3End = this.denglongHuoEnd;
  useText_9_1End = this.denglongDingEnd;
  useText_9_2End = this.denglongDingEnd;

  /** The first free place under the finger takes the tile. */
  private goesTo(...targets: Target[]) {
    // An arrow function keeps `this` bound to the level however the handler is called.
    return (drag: Drag) => {
      const target = targets.find(({ zone }) => this.droppedOn(drag, zone));
      if (target) this.play(this.textMoveEnd(drag.currentTarget.name, target));
      else this.pileUp(drag);
    };
  }

  /** Once luck has arrived he only beams. */
  private pileUp(drag: Drag) {
    const isFire = drag.currentTarget.name.startsWith('useText_6');
    // The rocket's zone takes only `useText_11`, so a plain fire tile dropped there gets a hint,
    // whatever Grandpa's mood.
    if (isFire && this.droppedOn(drag, 'connector_11')) return this.speak('grandpaSay', 'level4092.addedWord');
    const isVisit = drag.currentTarget.name === 'useText_5' && !isSlip(drag);
    // Before the seventh task there is nowhere to put this tile, so he explains. Afterwards its
    // zone is shown and a miss passes in silence.
    if (isVisit && this.actionNum < this.actionMax) return this.speak('grandpaSay', 'level4092.addedVisit');
    // `fuTurned` swaps this picture away once both pieces are turned, which ends the grumbling
    // about piled tiles.
    const isFretting = this.isShown('#new_bg_8_1');
    // The dragged tile is left out, or it would count as lying on itself.
    const others = tiles.filter((tile) => tile !== drag.currentTarget.name);
    if (isFretting && this.zoneUnder(drag, others)) this.speak('grandpaSay', 'level4092.addedPile');
  }

  private *textMoveEnd(tile: string, { zone, lands, sound, begins }: Target) {
    // The zone goes first, so that no second tile can claim it while this one is still gliding.
    this.hide(zone);
    this.pin(tile);
    if (sound) this.playSoundAsync(sound);
    if (lands) yield this.moveTo(tile, ...lands, 0.2);
    this.fadeAway(tile, 0.2);
    // With a landing place the story starts while the tile fades, so the fixed character takes
    // over without a gap. Without one, this waits for the fade instead.
    if (!lands) yield 0.2;
    yield* begins();
  }

  /**
   * Hands back the seconds it takes, so a story can yield the result or add to it.
   */
  private articleShow(name: string, seconds = 0.2) {
    return this.fadeTo(name, 255, seconds);
  }

  /** Half a character joins the other half, and is gone. */
  private merge(name: string, x: number, y: number) {
    // Takes 0.4 seconds in all and is not waited for here; a caller that needs the end must yield
    // that long itself.
    tween(this.nodeOf(name)).by(0.2, { x, y }).to(0.2, { opacity: 0 }).start();
  }

  /** With all seven it is time to call on the neighbour. */
  actionFinish() {
    this.hush('grandpaSay');
    // Read before the count goes up, so it is 0 only for the first finished task: he is amazed
    // once and hopeful from then on.
    this.loop('glumGrandpa', this.actionNum ? 'hopeful' : 'amazed');
    // Equality lets the visit open exactly once, at the step from 6 to 7.
    if (++this.actionNum === this.actionMax) this.show(['connector_5', 'doorMark']);
  }

  // ---------------------------------------------------------------- rain on a fallen mountain is snow

  private *rain() {
    this.articleShow('text_1', 0);
    this.fall('rain', 0.45);
    this.playSoundAsync('~rain', true);
    // The mountain's zone appears only now, which forces rain before mountain.
    this.show('connector_8');
    yield this.neighbour.manSpeak(2.8, 'level4092.added_guonianxiayu');
  }

  private *mountain() {
    yield this.articleShow('text_8', 0);
    // Turning begins once the character is there; laying it on its side starts the snow.
    turnable(this, 'text_8', onItsSide, '~scrape', () => this.play(this.snow()));
  }

  private *snow() {
    // The rain sound was started as a loop and would go on under the snow.
    this.stopAudioAsync('~rain');
    this.hide('rain');
    this.fall('snow', 5);
    this.playSoundAsync('~sparkle');
    // The two characters stand about 53 apart, rain above; each moves 10 towards the other while
    // fading, as if they melted into one.
    this.glide('text_1', 0.2, { y: this.nodeOf('text_1').y - 10, opacity: 0 });
    this.glide('text_8', 0.2, { y: this.nodeOf('text_8').y + 10, opacity: 0 });
    for (const coat of ['#new_bg_6', '#new_bg_2', '#new_bg_5']) this.articleShow(coat);
    this.fadeTo('cloud', 0, 1);
    this.actionFinish();
    // The fade's 0.2 seconds plus 0.6 to read the new character, so 0.8 in all.
    yield this.articleShow('text_15') + 0.6;
    this.fadeTo('text_15', 0, 0.2);
  }

  private fall(weather: string, seconds: number) {
    this.show(weather);
    // Jumps back to 0 and falls 450 again, without end. Rain at 0.45 seconds a pass runs 1000
    // units a second, snow at 5 seconds only 90.
    this.forever(weather, tween().set({ y: 0 }).to(seconds, { y: -450 }));
  }

  // ---------------------------------------------------------------- flowers of paper, wood and fire

  private *tieChuangHua(window: string) {
    this.playSoundAsync('~scissors');
    yield this.articleShow(window);
    // The first window stops here; the second completes the task.
    if (++this.chuangHuaNum < 2) return;
    this.articleShow('#new_bg_9');
    this.actionFinish();
  }

  private *blossom() {
    this.playSoundAsync('~sparkle');
    this.hide('missingBlossoms');
    yield this.articleShow('#new_hua_1');
    this.actionFinish();
  }

  private *fireworks() {
    this.articleShow('#new_bg_4');
    this.show('yanhua');
    // Must come before the loop below, which never ends.
    this.actionFinish();
    const round = [
      ['~fireworkStart', 1.175],
      ['~fireworkBang', 2.457],
      ['~fireworkBang', 3.611],
      ['~fireworkBang', 1.6],
    ] as const;
    // One round lasts 8.843 seconds. The yields inside hand control back, so the endless loop does
    // not block the game.
    for (;;) {
      for (const [sound, seconds] of round) {
        this.playSoundAsync(sound);
        yield seconds;
      }
    }
  }

  // ---------------------------------------------------------------- luck that is upside down has arrived

  private *fuShow(piece: string) {
    this.playSoundAsync('~slap');
    yield this.articleShow(piece);
    // Only a piece that has fully appeared can be turned, and it counts only when turned.
    turnable(this, piece, upsideDown, '~rub', () => this.play(this.fuTurned(piece)));
  }

  private *fuTurned(piece: string) {
    // If the piece has no such child, the empty list shows nothing.
    this.show(this.nodeOf(piece).child('$new_fu_2') ?? []);
    if (++this.fuNum < 2) return;
    this.swap('#new_bg_8_1', ['#new_bg_8', '#new_laotou_2']);
    // He has a hat now.
    this.nodeOf('grandpaSay').y += 80;
    yield this.articleShow('#new_bg_7');
    this.actionFinish();
  }

  // ---------------------------------------------------------------- fire and nail make a lamp

  private *denglong(side: number, piece: string) {
    // For side 1 these are text_16_1_1 to text_16_1_3, the same names that the targets pass in as
    // `piece`, so the numbering must agree.
    const [fire, nail, lamp] = [1, 2, 3].map((part) => `text_16_${side}_${part}`);
    const lantern = `dlNode_${side}`;
    this.articleShow(piece, 0);
    this.playSoundAsync('~pop');
    // Fire and nail may come in either order; the first just waits here for the other.
    if (++this.dengLongNum[side] < 2) return;
    yield 0.2;
    this.merge(fire, 10, 0);
    this.merge(nail, -10, 0);
    yield this.articleShow(lamp);
    this.playSoundAsync('~coin');
    yield this.articleShow(lantern);
    // Counted before the swaying, so the task need not wait for the lantern to hang still.
    this.dengFinish();
    yield this.turnTo(lantern, -5, 0.2);
    this.fadeTo(lamp, 0, 0.2);
    yield this.turnTo(lantern, 5, 0.4);
    this.turnTo(lantern, 0, 0.2);
  }

  private dengFinish() {
    if (++this.dengAllNum === 2) this.actionFinish();
  }

  // ---------------------------------------------------------------- ear and switch make a couplet

  private *duiLianTextFinish(half: string) {
    this.articleShow(half, 0);
    if (++this.duiLianTextNum < 2) return;
    // Both halves glide for the same half second, so waiting for the second one covers both.
    this.glide('text_4', 0.5, { x: 40 });
    yield this.glide('text_7', 0.5, { x: 3 });
    this.fadeTo('text_4', 0, 0.5);
    this.fadeTo('text_7', 0, 0.5);
    yield this.articleShow('text_13', 0.5);
    for (const holder of ['clNode_1', 'clNode_2', 'clNode_3']) {
      this.show(holder);
      this.articleShow(holder);
      // All three scrolls unroll together, 200 units downwards; the half second is waited for
      // once, after the loop.
      this.moveBy(holder, 0, -200, 0.5);
    }
    yield 0.5;
    this.fadeTo('text_13', 0, 0.5);
  }

  private *coupletsSolved() {
    this.show(['clNode_1Whole', 'clNode_2Whole', '#new_cl_4']);
    this.playSoundAsync('~levelUp');
    yield this.articleShow('#new_bg_3');
    this.actionFinish();
  }

  // ---------------------------------------------------------------- a call on the neighbour

  private *visit() {
    this.hide('doorMark');
    yield this.articleShow('text_5');
    // The door can be knocked on only after the visit character has appeared.
    this.show('touchDoor');
  }

  private *knock() {
    this.playSoundAsync('~knock');
    // Knocks one and two only sound. An exact 3 also keeps a fourth knock from starting the scene
    // twice.
    if (++this.clickDoorNum !== 3) return;
    this.hide('touchDoor');
    yield this.fadeTo('text_5', 0, 0.2);
    this.neighbour.openDoor();
    yield this.redBaoTween();
    // Shown after the envelope's half-second flight, so fire cannot land on it in mid-air.
    this.show('baoConnector');
    this.neighbour.manSpeak(1.59, 'level4092.added_hongbaonaqu');
  }

  private redBaoTween() {
    this.playSoundAsync('~whoosh');
    // Two full spins on the way to its parent's origin.
    return this.glide('#new_text_12', 0.5, { angle: 720, scale: 1, x: 0, y: 0 });
  }

  // ---------------------------------------------------------------- fire and bag make a banger, fire and monkey a rocket

  private *firecracker() {
    yield this.articleShow('text_11');
    this.merge('text_11', 10, 0);
    this.merge('#new_text_12', -10, 0);
    // As long as `merge` takes: 0.2 to move together and 0.2 to fade.
    yield 0.4;
    this.show('paoNode');
    this.playSoundAsync('~fireworkBang');
    this.neighbour.openDoor();
    yield 0.1;
    // The written monkey gives way to the live one, and the last tile, `useText_11`, appears with
    // it.
    this.swap('houText', ['houSpine', 'useText_11']);
    this.playSoundAsync('~monkey', true);
    this.neighbour.manSpeak(1.48, 'level4092.added_geiwonongta');
    yield 0.4;
    this.hide('paoNode');
  }

  /**
   * Does without `goesTo`: the tile neither glides nor fades, and a miss draws no remark.
   */
  useText_11End(drag: Drag) {
    if (this.droppedOn(drag, 'connector_11')) this.play(this.launch());
  }

  private *launch() {
    // Settled at once, while the victory itself waits for the show: 1 + 2.2 + 0.8, so 4 seconds.
    this.decide(true);
    this.stopAudioAsync('~monkey');
    this.hide(['connector_11', 'useText_11']);
    this.animate('houSpine', 'animation2');
    this.playSoundAsync('~sizzle', false, 1, 1);
    yield 1;
    this.playSoundAsync('~slideWhistleUp');
    yield 2.2;
    this.show('monkeyStar');
    this.playSoundAsync('~fireworkBang');
    this.playSoundAsync('~cheering');
    yield 0.8;
    this.hide('houSpine');
    this.gameVictory(1);
  }
}
