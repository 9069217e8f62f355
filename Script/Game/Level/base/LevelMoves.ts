import { AudioManager } from 'Script/Core/Audio/AudioManager';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { ActionUtils } from 'Script/Core/Utils/ActionUtils';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { type Node, type Playing, type Point, type Story, type TouchEvent, type Tween, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { ToolSpeak } from '../../Tool/ToolSpeak';
import type { Drag } from './LevelHands';
import { LevelMotion } from './LevelMotion';

export type Names = Named | readonly Named[];

/** Who says it ("subtitle" for nobody on the stage), and its phrase. */
export type Line = readonly [speaker: Named, line: string];

/** The z-order of what is in the hand, at least; speech lies from 100 on. */
const held = 50;
const speech = 100;

const each = (names: Names): readonly Named[] => (Array.isArray(names) ? names : [names as Named]);

/**
 * What level scripts tell their stories with. Whatever takes time returns its seconds: `yield` waits for them in a story,
 * and without `yield` the next line goes on at once.
 */
export abstract class LevelMoves extends LevelMotion {
  /** Who is seen to say a subtitle: those of the figures that are on the stage play "talk" while one of the lines lasts. */
  subtitleSpeakers: readonly { figures: readonly string[]; lines: readonly string[] }[] = [];
  /** Their subtitle is over, or cut off. */
  protected endTalking: (() => void) | undefined;

  /** Plays a scene that unfolds in time. It waits while the level is hidden, and ends with it. */
  play(story: Story): Playing {
    return this.playStory(story);
  }

  /** In the speaker's bubble, or as the "subtitle"; answers with its length. */
  utter(speaker: Named, line: string): number {
    return speaker === 'subtitle' ? this.subtitle(line) : this.speak(speaker, line);
  }

  override subtitle(key: string, text?: string): number {
    const seconds = super.subtitle(key, text);
    this.endTalking?.();
    const figures = this.subtitleSpeakers.find(({ lines }) => lines.includes(key))?.figures;
    if (figures) this.talkFor(figures, seconds);
    return seconds;
  }

  /** Afterwards they do what they did, unless the script has had them do something else meanwhile. */
  private talkFor(figures: readonly string[], seconds: number) {
    const seen = figures.map((name) => this.skeleton(name)).filter(({ node }) => node.activeInHierarchy);
    const before = seen.map(({ animation }) => animation);
    for (const figure of seen) figure.setAnimation('talk');
    const end = () => {
      if (this.endTalking !== end) return;
      this.endTalking = undefined;
      for (const [i, figure] of seen.entries()) if (figure.animation === 'talk') figure.setAnimation(before[i]);
    };
    this.endTalking = end;
    this.after(seconds, end);
  }

  /** `utter` for a row of a table, which may lack the line or the speaker. */
  playSaySound(soundName?: string, sayName?: string): number {
    if (!soundName) return 0;
    return this.utter(sayName && this.mainLayerNodeMap[sayName] ? sayName : 'subtitle', soundName);
  }

  /** Cuts somebody's line short. */
  hush(speaker: Named) {
    const tool = this.speaker(speaker);
    if (tool.isTalking) this.audioComponent.stopCurrentAudio();
    this.cutShort(tool);
  }

  protected override cutShort(tool: ToolSpeak) {
    super.cutShort(tool);
    if (tool.node === this._subtitle) this.endTalking?.();
  }

  /** One line after the other: `yield* this.talk(['manSay', 'level1.sound1'], ['girlSay', 'level1.sound2'])`. */
  *talk(...lines: readonly Line[]): Story {
    for (const [speaker, line] of lines) yield this.utter(speaker, line);
  }

  /** The curtain falls, everything changes behind it, and it rises again. */
  *changeScene(change: () => void, text = '', seconds = 1): Story {
    yield this.showBlackNode(text, seconds);
    change();
    yield this.hideBlackNode(seconds);
  }

  // ---------------------------------------------------------------- showing

  /** Nodes; also slots of figures: "manSpine.hat". */
  show(names: Names) {
    for (const name of each(names)) this.setShown(name, true);
  }

  hide(names: Names) {
    for (const name of each(names)) this.setShown(name, false);
  }

  swap(gone: Names, come: Names) {
    this.hide(gone);
    this.show(come);
  }

  /** Seen for a moment: `yield* this.showFor('twinkle', 0.6)`. */
  *showFor(names: Names, seconds: number): Story {
    this.show(names);
    yield seconds;
    this.hide(names);
  }

  isShown(named: Named): boolean {
    const slot = this.slotOf(named);
    return slot ? slot.alpha > 0 : this.nodeOf(named).active;
  }

  /** Several slots of one figure. What it lacks at the start is its `<Figure without>`. */
  showSlots(figure: string, slots: readonly string[]) {
    this.show(slots.map((slot) => `${figure}.${slot}`));
  }

  hideSlots(figure: string, slots: readonly string[]) {
    this.hide(slots.map((slot) => `${figure}.${slot}`));
  }

  private setShown(named: Named, isShown: boolean) {
    const slot = this.slotOf(named);
    if (slot) slot.alpha = isShown ? 1 : 0;
    else this.nodeOf(named).active = isShown;
  }

  private slotOf(named: Named) {
    if (typeof named !== 'string' || this.mainLayerNodeMap[named]) return null;
    const [, figure, slot] = /^([^.]+)\.(.+)$/.exec(named) ?? [];
    return figure ? SpineUtils.getSlot(this.nodeOf(figure), slot) : null;
  }

  /** A door, a drawer, a lid. */
  open({ show = [], hide = [] }: { show?: Names; hide?: Names }) {
    this.playEffect(AudioName.openDoor);
    this.swap(hide, show);
  }

  /**
   * What gives way a little, and how far, while an area gets another touch than it wants. What opens by a swipe does so by itself:
   * this is for what wants something else, and for what is drawn apart from its area. After its binding.
   */
  yieldsToTaps(area: Named, thing: Named, right: number, up: number) {
    const node = this.nodeOf(area);
    this.touchAnswers.addPart(node, this.nodeOf(thing), { x: right, y: up });
    const yields = ({ startLocation }: TouchEvent) => this.touchAnswers.toPart(node, startLocation);
    node.on('touchend', yields, node);
    node.on('touchcancel', yields, node);
  }

  // ---------------------------------------------------------------- things that are dragged

  /** What is dragged lies above its siblings, but for speech, and afterwards where it lay. At the start, once for the whole stage. */
  orderDrawing(parent: Named = this.bg) {
    const stage = this.nodeOf(parent);
    const tools = stage.getComponentsInChildren(ToolDrag);
    const topOf = (layer: Node | null) => Math.max(held, layer?.children.length ?? 0);
    for (const layer of new Set([stage, ...tools.map(({ node }) => node.parent ?? stage)])) {
      for (const [i, child] of layer.children.entries()) child.zIndex = child.zIndex >= speech ? speech + topOf(layer) + i : i;
    }
    for (const tool of tools) {
      tool.zIndex = topOf(tool.node.parent);
      tool.initZIndex = tool.node.zIndex;
    }
  }

  /** It stays where it is and can't be taken any more. */
  pin(named: Named) {
    const tool = this.drag(named);
    tool.isBack = false;
    tool.isDrag = false;
  }

  /** From now on it can be taken; with a `home`, that is where it returns to. */
  unpin(named: Named, home?: Point) {
    const tool = this.drag(named);
    tool.isBack = true;
    tool.isDrag = true;
    if (home) tool.initPos = { ...home };
  }

  /** What is worn comes off as it is grasped: the picture in place gives way to the thing in the hand. */
  liftOff(thing: Named, worn: Names, without: Names = []) {
    this.nodeOf(thing).opacity = 255;
    this.swap(worn, without);
  }

  /** It was dropped nowhere: back on, as if nothing had happened. */
  putBack(thing: Named, worn: Names, without: Names = []) {
    this.nodeOf(thing).opacity = 0;
    this.swap(without, worn);
    this.touchAnswers.putBack();
  }

  /** Puts a thing on a marker inside a figure that has moved; from now on that is its home, also if it is in the hand now. */
  adjustPos(anchor: Named, thing: Named) {
    const node = this.nodeOf(thing);
    if (!node.parent) return;
    const place = CCUtils.convertNodePos(this.nodeOf(anchor), node.parent);
    const tool = node.getComponent(ToolDrag);
    if (!tool?.isHeld) node.setPosition(place);
    if (tool) tool.initPos = place;
  }

  /** The first of these zones that is shown and lies under the finger. */
  zoneUnder(event: Drag, zones: readonly string[]): string | undefined {
    return zones.find((zone) => this.droppedOn(event, zone));
  }

  // ---------------------------------------------------------------- work

  /** A tool that is a figure, snapping scissors for instance: it moves and is heard for so many seconds, then both stop. */
  work(figure: Named, sound: string, seconds: number, animation = 'animation'): number {
    const skeleton = this.skeleton(figure);
    skeleton.paused = false;
    skeleton.setAnimation(animation);
    const noise = this.audioComponent.playAudioAsync(sound, true);
    this.after(seconds, () => {
      skeleton.paused = true;
      this.audioComponent.stop(noise);
    });
    return seconds;
  }

  /** Rubs to and fro on the spot. */
  wipe(tool: Named, times = 3, by = 50): number {
    return this.timed(strokes(this.nodeOf(tool), { x: by }, times, AudioName.wipe));
  }

  /** Swings down, again and again. */
  hammer(tool: Named, times = 3, angle = -40): number {
    return this.timed(strokes(this.nodeOf(tool), { angle }, times, AudioName.smashWood));
  }

  /** Snaps at something. */
  cut(tool: Named, times = 3, angle = 12): number {
    return this.timed(strokes(this.nodeOf(tool), { angle }, times, AudioName.scissorCut));
  }

  /** `<Scissors>` leave the hand and cut at this place. They stay there until `sendHome`. */
  snip(scissors: Named, at: Point, times = 3): number {
    this.pin(scissors);
    ActionUtils.scissorAnimation(this.nodeOf(scissors), at, () => {}, times, false);
    return times * 0.22;
  }

  /** A tool that was pinned for its work slides back to its place, and can be taken again. */
  *sendHome(tool: Named, seconds = 0.5): Story {
    const { x, y } = this.drag(tool).initPos;
    yield this.moveTo(tool, x, y, seconds);
    this.unpin(tool);
  }

  /** One of the game's common sounds, for bases. A level names its own: `playSoundAsync('~snore')`. */
  playEffect(name: string) {
    AudioManager.getInstance().playSound(name);
  }
}

/** A tool at work: each stroke takes 0.3 seconds and is heard. */
function strokes(tool: Node, stroke: Record<string, number>, times: number, sound: string): Tween {
  const back = Object.fromEntries(Object.entries(stroke).map(([field, by]) => [field, -by]));
  const once = tween()
    .call(() => AudioManager.getInstance().playSound(sound))
    .by(0.15, stroke)
    .by(0.15, back);
  return tween(tool).repeat(times, once);
}
