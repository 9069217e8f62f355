/** Looks on while a level is played in all ways, for what no single moment shows. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { isPainted, isPicture } from 'Script/Game/Tool/drawn';
import { SpeechFrame } from 'Script/Game/Tool/SpeechFrame';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { engine, Label, type Node, type Point } from 'engine';
import { inFrame } from 'engine/clock/frame';
import { asked } from './game';
import { type Meant, unlessMeant } from './meant';
import { isInReach } from './reach';
import { rules } from './rules';
import { apart, counterOf, runningLevel, toTouch } from './sight';

/** Where a text was shown. */
export interface Frame {
  widest: number;
  size: number;
  bold: boolean;
  isBubble: boolean;
}

/** Seconds between two looks at the whole stage. */
const glance = 0.25;
/** Seconds that a thing may spend off the screen on its way somewhere. */
const passing = 5;
/** A thing has been dragged when it has come so far. */
const dragged = 60;

export class Watch {
  /** Each text that was said, with the narrowest frame that it stood in. */
  readonly said = new Map<string, Frame>();
  /** By whoever speaks in them. */
  readonly frames = new Map<string, Frame>();
  /** Things that were in the hand, and whether that was ever seen. */
  readonly held = new Map<string, boolean>();
  readonly stop = inFrame('draw', () => this.look());
  private readonly zones = new Map<string, { wasShown: boolean; wasInReach: boolean }>();
  /** For how many glances each thing to touch was off the screen; none once it has been on it. */
  private readonly strays = new Map<string, number>();
  private readonly found = new Set<string>();

  private level: LevelBase | null = null;
  private tools: ToolDrag[] = [];
  private speech: SpeechFrame[] = [];
  private grasped = new Map<ToolDrag, { from: Point; picture: Map<Node, Point> }>();
  private lastGlance = 0;
  private hasEnded = false;

  constructor(private readonly meant: Meant) {}

  /** Those of single moments, since this was last asked. */
  takeFaults(): string[] {
    const found = [...this.found];
    this.found.clear();
    return found;
  }

  /** `used` are names that the solution touches, `mentions` tells how often the script says a name. */
  verdict(used: Set<unknown>, mentions: (name: string) => number): string[] {
    const { outOfReach = [], unseen = [] } = this.meant;
    const faults: string[] = [];
    for (const [name, { wasShown, wasInReach }] of this.zones) {
      if (used.has(name) || outOfReach.includes(name)) continue;
      const exception = unlessMeant('outOfReach', name);
      if (!wasInReach) faults.push(`The zone "${name}" never comes within reach: move it onto the screen, below the top bar. ${exception}`);
      // One that the script names twice may be shown on a branch that nobody took.
      else if (!wasShown && mentions(name) === 1) faults.push(`The zone "${name}" is never shown: show it, or take it out. ${exception}`);
    }
    for (const [name, glances] of this.strays) {
      if (glances * glance < passing || used.has(name) || outOfReach.includes(name) || this.zones.has(name)) continue;
      faults.push(`"${name}" stays off the screen or under the top bar: move it. ${unlessMeant('outOfReach', name)}`);
    }
    for (const [name, wasSeen] of this.held) {
      if (wasSeen || unseen.includes(name)) continue;
      faults.push(`Dragging "${name}" shows nothing: give it a picture, or \`liftOff\` as it is grasped. ${unlessMeant('unseen', name)}`);
    }
    return faults;
  }

  private look() {
    const level = runningLevel();
    if (!level?.isLevelReadyAtResRequire()) return;
    if (level !== this.level) this.begin(level);
    for (const tool of this.tools) this.lookAtHand(tool, level);
    for (const frame of this.speech) this.read(frame);
    const ends = !!asked.outcome && !this.hasEnded;
    if (!ends && engine.time - this.lastGlance < glance) return;
    this.lastGlance = engine.time;
    this.hasEnded ||= ends;
    this.lookAtStage(level);
    this.lookAtCounter(level, ends && asked.outcome === 'won');
  }

  private begin(level: LevelBase) {
    this.level = level;
    this.hasEnded = false;
    this.grasped.clear();
    this.tools = level.mainLayer.getComponentsInChildren(ToolDrag);
    this.speech = level.mainLayer.getComponentsInChildren(SpeechFrame);
    for (const speech of this.speech) {
      const frame = frameOf(speech);
      const speaker = speech.tail ? speech.node.parent : speech.node;
      if (frame && speaker) this.frames.set(speaker.name, frame);
    }
  }

  private lookAtStage(level: LevelBase) {
    for (const node of toTouch(level)) {
      const glances = this.strays.get(node.name);
      if (glances !== 0) this.strays.set(node.name, isInReach(node, level) ? 0 : (glances ?? 0) + 1);
    }
    level.mainLayer.walk((node) => {
      if (!Number.isFinite(node.x + node.y + node.scaleX))
        this.found.add(`"${node.name}" stands at no number: look for a sum with undefined.`);
      if (!rules.zones?.test(node.name) || !node.width) return;
      const zone = this.zones.get(node.name) ?? { wasShown: false, wasInReach: false };
      zone.wasShown ||= node.active;
      zone.wasInReach ||= isInReach(node, level);
      this.zones.set(node.name, zone);
    });
  }

  private lookAtCounter(level: LevelBase, isWon: boolean) {
    const { count = 0, total = 0 } = (!this.meant.counter && counterOf(level)) || {};
    const advice = `each deed must count once, and \`totalNum\` be their number. ${unlessMeant('counter')}`;
    if (count > total) this.found.add(`The counter goes above its total of ${total}: ${advice}`);
    else if (isWon && count < total) this.found.add(`The level is won with the counter at ${count}/${total}: ${advice}`);
  }

  /** A handle without a picture is fine when anything else appears or moves for it. */
  private lookAtHand(tool: ToolDrag, level: LevelBase) {
    if (!tool.isHeld || !tool.isValid) {
      this.grasped.delete(tool);
      return;
    }
    const { node, moving } = tool;
    if (this.held.get(node.name)) return;
    if (isPainted(moving) || isPainted(node)) {
      this.held.set(node.name, true);
      return;
    }
    const at = moving.toWorld({ x: 0, y: 0 });
    const grasp = this.grasped.get(tool) ?? { from: at, picture: pictureOf(level.mainLayer) };
    this.grasped.set(tool, grasp);
    if (apart(at, grasp.from) < dragged) return;
    const hasMoved = ([part, place]: [Node, Point]) => apart(place, grasp.picture.get(part) ?? place) > dragged / 4;
    this.held.set(node.name, [...pictureOf(level.mainLayer)].some(hasMoved));
  }

  private read(speech: SpeechFrame) {
    const text = speech.isValid && speech.node.activeInHierarchy && speech.node.children[0]?.getComponent(Label)?.text;
    if (!text || (this.said.get(text)?.widest ?? Infinity) <= speech.widest) return;
    this.said.set(text, frameOf(speech) as Frame);
  }
}

function frameOf({ node, widest, tail }: SpeechFrame): Frame | undefined {
  const label = node.children[0]?.getComponent(Label);
  return label ? { widest, size: label.size, bold: label.bold, isBubble: !!tail } : undefined;
}

/** All that is painted, each with the place of a corner: that moves also when a thing is turned or stretched. */
function pictureOf(root: Node, picture = new Map<Node, Point>()) {
  for (const node of root.children) {
    if (!node.active || !node.opacity || node.getComponent(SpeechFrame)) continue;
    if (isPicture(node)) picture.set(node, node.corners()[2]);
    pictureOf(node, picture);
  }
  return picture;
}
