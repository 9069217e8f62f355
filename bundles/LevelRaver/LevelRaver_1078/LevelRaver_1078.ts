/*
 * Lets the player uncover love letters and changes the scene with each one collected. startGame
 * ties taps and slides to the hiding places; a handler moves the furniture and then shows a letter
 * node. The end of such a node's name is the place, which also names the sender's snapshot. The
 * cabinet's letter brings the hammer, and the hammer dropped on the crack frees the floor's
 * letter. Once the price reaches the savings, scene1End turns the room into the wedding.
 */
import { grouped } from 'Script/Core/I18n/grouped';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, level } from 'Script/Game/Level';
import { LevelHaggleBase } from 'Script/Game/Level/finding/LevelHaggleBase';
import type { ToolAnswer } from 'Script/Game/Tool/ToolAnswer';
import { tween } from 'engine';

/**
 * Exactly what the eleven sums in letters.tsx add up to; change one and this must change too.
 */
const savings = 45000;
/** How he takes it, once he has read so many. */
const moods: Record<number, string> = { 2: 'shaken', 6: 'broken' };
/**
 * Cuts by length without checking: answerLoveLetterBed gives Bed, but a name without the prefix
 * would lose its first 16 characters.
 */
const placeOf = (letter: string) => letter.slice('answerLoveLetter'.length);

/** The postman wonders why his girlfriend gets so much post. There is money in every letter, and she has a use for it. */
@level('LevelRaver_1078')
export class LevelRaver_1078 extends LevelHaggleBase {
  override onReady() {
    this.isScale = true;
    this.isMove = true;
    super.onReady();
  }

  override startGame() {
    super.startGame();
    this.orderDrawing('scene1');
    this.label('priceText').text = `/${grouped(savings)}`;
    this.onceClick('cabinetClickNode', () => this.uncover('Cabinet', '~doorOpen', ['#cabinetDoor'], []));
    this.onSlide('bedTouchNode', MovingDir.TOP, () => this.uncover('Bed', '~cloth', ['#bed2'], ['bed3']));
    this.onSlide('#paint', MovingDir.LEFT, () => this.play(this.pushPainting()));
    this.onceClick('bearDollClickNode', () => this.uncover('BearDoll', '~cutCloth', ['#bearDoll1'], ['bearDoll2']));
    this.onceClick('girlShoeClickNode', () => this.play(this.kickOffSlipper()));
    this.onceClick('dressingTableClickNode', () => this.uncover('Drawer', '~doorOpen', ['drawerCorner'], ['#dressingTable2']));
    this.onSlide('tableTouchNode', MovingDir.TOP, () => this.uncover('Desk', '~thump', ['#table1'], ['#table2']));
    this.yieldsToTaps('#crack', '#crack', 0, 8);
  }

  // ---------------------------------------------------------------- hiding places

  private uncover(place: string, sound: string, gone: string[], come: string[]) {
    this.swap(gone, come);
    this.playSoundAsync(sound);
    // The place becomes part of the node's name, so it has to be spelt as in the letter nodes.
    this.after(0.2, () => this.show(`answerLoveLetter${place}`));
  }

  *pushPainting() {
    this.hide('paintCorner');
    yield this.moveBy('#paint', -200, 0, 0.2);
    this.show('answerLoveLetterPaint');
  }

  *kickOffSlipper() {
    this.hide('slipperOn');
    // Not waited for: the slipper's fade of 0.3 goes on meanwhile, and the letter can appear
    // before the kick of 0.6 is over.
    this.after(this.animate('girl', 'kick'), () => this.loop('girl', 'idle'));
    yield this.fadeTo('shoe', 255, 0.3);
    this.show('answerLoveLetterShoe');
  }

  hammerEnd(drag: Drag) {
    // After breakFloor has taken the crack away, another drop does nothing.
    if (this.isShown('#crack') && this.droppedOn(drag, 'floorConnector')) this.play(this.breakFloor());
  }

  *breakFloor() {
    this.pin('#hammer');
    tween(this.nodeOf('#hammer')).set({ angle: -42 }).to(0.3, { angle: 74 }, 'quartIn').start();
    // As long as the swing above, so that sound and hole come with the blow.
    yield 0.3;
    this.playSoundAsync('~woodSmash');
    this.swap('#crack', ['floor', 'answerLoveLetterFloor']);
    yield this.turnTo('#hammer', 0, 0.1) + 0.1;
    yield* this.sendHome('#hammer', 0.1);
  }

  // ---------------------------------------------------------------- the letters

  /** Its sender's snapshot goes up on the line, the postman takes it worse and worse, and she begins to sweat. */
  override beforePropClick({ node }: ToolAnswer) {
    const place = placeOf(node.name);
    this.show(`rival${place}`);
    if (place === 'Cabinet') this.show('#hammer');
    if (place === 'BearDoll') this.swap('bearDoll2', '#bearDoll3');
    if (place === 'Floor') this.show('miner');
    const mood = moods[this.passAnswers.length];
    // At 3, 4 or 5 passed answers there is no entry, so he stays shaken until the sixth.
    if (!mood) return;
    this.loop('postman', mood);
    this.show(mood === 'shaken' ? 'girl.sweat' : 'girl.moreSweat');
  }

  /** Just enough for the wedding. */
  scene1End({ soundName }: ToolAnswer) {
    // Until the sum is complete, the end of a letter changes nothing.
    if (this.price < savings) return;
    this.resetBg();
    this.swap(['her', 'postman', 'shoe', 'floor', '#table2', 'bin', 'binFront'], 'wedding');
    for (const place of this.passAnswers.map(placeOf)) this.swap(`rival${place}`, `jilted${place}`);
    this.playSoundAsync('~cheering');
    // Victory waits until the letter's own sound has run out.
    this.after(this.getDuration(soundName), () => this.gameVictory());
  }
}
