/*
 * Runs a level in which hidden food is searched for and stacked on a burger that must be closed
 * with the bun last. Tapping, sliding and two small scenes, the broken floor and the watered
 * plant, bring out items; `actionConfig` says which piece and line belong to each filling. The
 * sauce has a path of its own, since the bottle is first drawn across the pile and then counted
 * through `act`. `tiId` is the number of layers so far: it drives the label, the whale's approach
 * and the verdict in `bunDragEnd`, where the bun wins only as the eighteenth layer.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Drag, LevelStackClimb, level, type PieceEntry } from 'Script/Game/Level';

/**
 * `still` is the picture of the item at rest, given for those whose resting picture is a node
 * apart from the dragged one.
 */
const filling = (item: string, line: string, piece: string, still?: string): PieceEntry => ({
  item,
  piece,
  still,
  soundName: `level7007.${line}`,
});

/** After six months of ship's biscuit the captain wants a burger, with everything on board in it. */
@level('LevelRaver70_7007')
export class LevelRaver70_7007 extends LevelStackClimb {
  /**
   * The bun has no entry in `actionConfig`, because `bunDragEnd` decides whether it wins or loses.
   */
  override traps = ['bunDrag'];
  stack = { pile: 'burgerNode', slots: 'slots', climber: 'aroma', drops: true };
  override actionConfig: Record<string, PieceEntry> = {
    pineapple: filling('pineappleDrag', 'addedPineapple', '#540-g-f-bl'),
    crab: filling('crabDrag', 'addedCrab', '#540-g-f-xl'),
    chicken: filling('chickenchopDrag', 'addedChicken', '#540-g-f-jp'),
    sauce: filling('saladDrag', 'addedSauce', '#540-g-f-slj', '#540-g-f-slj-2'),
    lettuce: filling('lettuceDrag', 'addedLettuce', '#540-g-f-sc'),
    beef: filling('beefchopDrag', 'addedBeef', '#540-g-f-np'),
    potato: filling('potatoDrag', 'addedPotato', '#540-g-f-td'),
    cucumber: filling('cucumberDrag', 'addedCucumber', '#540-g-f-hg', '#540-g-f-hg-1'),
    cheese: filling('cheeseDrag', 'addedCheese', '#540-g-f-zsp'),
    bacon: filling('baconDrag', 'sound4', '#540-g-f-pg'),
    egg: filling('eggDrag', 'addedEgg', '#540-g-f-jd'),
    tomato: filling('tomatoDrag', 'addedTomato', '#540-g-f-fq', '#540-g-f-fq-1'),
    ham: filling('hamDrag', 'addedHam', '#540-g-f-htc', '#540-g-f-htc-2'),
    onion: filling('onionDrag', 'addedOnion', '#540-g-f-yc'),
    pork: filling('porkchopDrag', 'addedPork', '#540-g-f-zp'),
    mushroom: filling('mushroomDrag', 'addedMushroom', '#540-g-f-mg'),
    duck: filling('duckDrag', 'addedDuck', '#540-g-f-ky'),
  };
  /**
   * There are 17 entries above, so a filling added or removed there changes this number as well.
   */
  override totalNum = 18; // the fillings and the top bun
  /**
   * True from the drop of the bottle until it has crossed the burger; `bunDragEnd` refuses the bun
   * meanwhile.
   */
  private isPouringSauce = false;

  override startGame() {
    this.orderDrawing();
    this.giveItemsTo('burgerConnector', 'ladyNode');
    this.showLayers();
    this.speak('ladyNode', 'level7007.sound1');
    this.initTouchNode();
  }

  // ---------------------------------------------------------------- the search

  initTouchNode() {
    this.onceClick('fridgeTouchNode1', () => this.open({ show: ['#540-g-bx-1', 'potatoDrag'] }));
    this.onceClick('fridgeTouchNode2', () => this.open({ show: ['#540-g-bx-2', 'beefchopDrag'] }));
    this.onSlide('doorTouchNode', MovingDir.RIGHT, () => this.open({ hide: '#540-g-door', show: ['pantry', 'hamDrag'] }));
    this.onceClick('cabinetTouchNode', () => {
      this.show(['#540-g-jj-guizi-2', 'onionDrag']);
      this.playSoundAsync('~cabinetOpen');
    });
  }

  hamDragGiven = () => this.loop('sailor', 'robbed');

  /**
   * Breaking the floor and being offered to the lady are alternatives; on the burger the hammer
   * merely earns a remark and adds no layer.
   */
  hammerDragEnd(drag: Drag) {
    if (!this.isDecided && this.droppedOn(drag, 'floorConnector')) this.play(this.breakFloor());
    else this.tasteOf(drag, 'level7007.addedHammer');
  }

  /** She wants everything on board in her burger, but not this. */
  private tasteOf(drag: Drag, line: string) {
    if (!this.isDecided && this.droppedOn(drag, 'burgerConnector')) this.speak('ladyNode', line);
  }

  /**
   * Each yielded move is waited for before the next begins. The hammer is pinned and its target
   * hidden first, so that it can't be dragged away or dropped there again during the swing.
   */
  *breakFloor() {
    this.pin('hammerDrag');
    this.hide('floorConnector');
    yield this.moveTo('hammerDrag', -200, 0, 0.2);
    yield this.turnTo('hammerDrag', -20, 0.2);
    yield this.turnTo('hammerDrag', 70, 0.3);
    yield this.turnTo('hammerDrag', -20, 0.2);
    this.playSound('~hammer');
    yield 0.15;
    this.swap(['hammerDrag', 'crack'], ['#540-db', '#540-g-f-slj-2', 'saladDrag']);
    this.playSoundAsync('~splash');
    // About a second has passed since the drop, so the game may have been decided in the meantime.
    if (!this.isDecided) this.speak('ladyNode', 'level7007.addedLeak');
  }

  waterDragStart = () => this.liftOff('waterDrag', '#540-g-f-water-1');

  /**
   * On the plant the water is used up. Anywhere else it goes back to its place, and if that was
   * the burger the lady comments on it too.
   */
  waterDragEnd(drag: Drag) {
    if (!this.isDecided && this.droppedOn(drag, 'waterConnector')) return void this.play(this.waterPlant());
    this.putBack('waterDrag', '#540-g-f-water-1');
    this.tasteOf(drag, 'level7007.addedWater');
  }

  *waterPlant() {
    this.pin('waterDrag');
    // It is made invisible at once but is not hidden until the last swap, when the tomato takes
    // the plant's place.
    this.nodeOf('waterDrag').opacity = 0;
    this.swap(['waterConnector', '#540-r-f-m-hand'], ['#540-g-f-water-2', '#540-r-f-m-hand2']);
    this.playSound('~pour');
    yield 0.2;
    this.swap('#540-g-f-water-2', '#540-g-f-water-3');
    yield 0.5;
    this.swap(['waterDrag', '#540-g-f-water-3', '#540-g-plant-1'], ['tomatoNode', 'tomatoDrag']);
  }

  // ---------------------------------------------------------------- the burger

  saladDragEnd(drag: Drag) {
    // After the game is decided even a drop on the burger sends the bottle back.
    if (!this.isDecided && this.droppedOn(drag, 'burgerConnector')) this.play(this.pourSauce());
    else this.putBack('saladDrag', '#540-g-f-slj-2');
  }

  /**
   * The bottle crosses the topmost piece from edge to edge. The piece's own width has to be
   * multiplied by the pile's scale: 200 at a scale of 0.5 is 100, so the bottle starts 50 to the
   * left of its middle and travels 100. The pile must already have a child, or there is no width
   * to read.
   */
  *pourSauce() {
    const { children, scaleX } = this.nodeOf('burgerNode');
    const top = children[children.length - 1];
    const { x, y } = CCUtils.convertNodePos(top, this.bg);
    const width = top.width * scaleX;
    this.isPouringSauce = true;
    this.pin('saladDrag');
    // Not waited for, so the bottle tips over while it moves into place.
    this.turnTo('saladDrag', 130, 0.2);
    yield this.moveTo('saladDrag', x - width / 2, y + 50, 0.2);
    this.playSoundAsync('~squeeze');
    yield this.moveBy('saladDrag', width, 0, 1);
    // Cleared before the sauce is counted, so the bun can be dropped again from here on, when the
    // pile is complete with this layer.
    this.isPouringSauce = false;
    this.hide('saladDrag');
    this.act('sauce');
  }

  /** Somebody out there can smell it. */
  override climbed() {
    // The whale comes nearer after the sixth and the twelfth filling. The exact comparison makes
    // each swap happen at one count, and the second relies on the first having shown `nearWhale`.
    if (this.tiId === 6) this.swap('farWhale', 'nearWhale');
    if (this.tiId === 12) this.swap('nearWhale', 'whaleAtTheGlass');
    if (!this.isDecided) this.show('aroma');
  }

  /**
   * The label is updated before the check, so it also shows the last layer once the game is
   * decided.
   */
  override actionSpoken(_filling: PieceEntry, seconds: number) {
    this.showLayers();
    if (this.isDecided) return;
    // With 17 of 18 on, only the bun is missing. The request waits until her present line is over,
    // and `callForLid` checks again because the bun may have come by then.
    if (this.tiId === this.totalNum - 1) this.after(seconds, () => this.callForLid());
    this.swap('starving', 'hopeful');
    // From now on she talks clear of the whale.
    this.nodeOf('ladyNode').x = this.nodeOf('captain').x - 64;
  }

  private showLayers() {
    this.label('textNumLabel').text = `${this.tiId}/${this.totalNum}`;
  }

  private callForLid() {
    if (!this.isDecided) this.speak('ladyNode', 'level7007.addedLid');
  }

  bunDragStart = () => this.liftOff('bunDrag', '#540-g-f-hbp-1');

  /** It can't be put on under the bottle: a burger that has everything must not lose by a second. */
  bunDragEnd(drag: Drag) {
    // Dropped beside the burger or during the pour, the bun returns to her head at no cost.
    if (this.isPouringSauce || !this.droppedOn(drag, 'burgerConnector')) return this.putBack('bunDrag', '#540-g-f-hbp-1');
    this.hide(['bunDrag', 'aroma']);
    // 17 fillings make this the winning layer. With fewer, say just the sauce and a count of 1,
    // the same drop falls through to the losing end below.
    if (this.tiId === this.totalNum - 1) return this.play(this.feast());
    this.showMask();
    this.swap('#540-r-f-m-face', 'angryfaceNode');
    this.actionFinish({ piece: '#540-g-f-hbp', sayName: 'ladyNode', soundName: 'level7007.sound3', loses: true });
  }

  /**
   * Her voice is stopped first so that a line still being spoken doesn't run into the closing one.
   */
  *feast() {
    this.hush('ladyNode');
    this.actionFinish({ piece: '#540-g-f-hbp', sayName: 'feastSay', soundName: 'level7007.sound2' });
    this.swap(['hopeful', 'whaleAtTheGlass'], ['ravenous', 'whaleInBib', 'glory', 'stowaway']);
    this.loop('sailor', 'cheering');
    this.playSoundAsync('~longOh');
    yield this.moveBy('captain', -44, 0, 0.2);
    yield this.scaleTo('burgerNode', 2.2, 0.4);
    // The burger overshoots to 2.2 and settles at 2. The settling isn't waited for, so the flag
    // appears as it begins.
    this.scaleTo('burgerNode', 2, 0.15);
    this.show('flag');
  }
}
