/** Finds what is drawn, and stays still and mute under a finger. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { isPicture } from 'Script/Game/Tool/drawn';
import { SpeechFrame } from 'Script/Game/Tool/SpeechFrame';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { input, isFigureAt, Label, type Node, type Point, Skeleton, stage } from 'engine';
import { middleOf } from 'engine/driver/spots';
import { hit, takesTouches } from 'engine/touch/hit';
import { Approach } from './approach';
import { asked, enter, frames } from './game';
import { type Meant, unlessMeant } from './meant';
import { type Dice, diceOf } from './mischief';
import { attempt } from './recover';
import { apart, bar, barrier, boxOf, gripOn, isOnScreen, isTelling, placesOn, toDrag } from './sight';
import { isTouch, type Move } from './solve';

/** How many touches each look at the stage takes. */
const taps = 16;
const drops = 6;
/** Seconds after which an answer must be seen. */
const soon = 0.12;

/** At the start, and a third and two thirds of the way through the solution. */
export async function findSilence(id: number, solution: Move[], meant: Meant): Promise<string[]> {
  const found = new Map<string, string>();
  const touches = solution.filter(isTouch);
  for (const part of [0, 1, 2]) {
    const level = await enter(id);
    for (const move of touches.slice(0, (touches.length * part) / 3)) await attempt(move);
    const finger = new Finger(level, diceOf(id * 10 + part));
    for (const name of await finger.tapAround()) found.set(name, 'tapped');
    for (const name of await finger.dropAround()) found.set(name, 'let go where it does nothing');
  }
  return [...found]
    .filter(([name]) => !meant.silent?.includes(name))
    .map(([name, how]) => `Nothing answers when "${name}" is ${how}. ${unlessMeant('silent', name)}`);
}

class Finger {
  private readonly approach: Approach;

  constructor(
    private readonly level: LevelBase,
    private readonly dice: Dice,
  ) {
    this.approach = new Approach(level, frames);
  }

  async tapAround(): Promise<string[]> {
    const silent: string[] = [];
    for (const thing of this.some(thingsIn(this.level), taps)) {
      // What moves may have slipped away from under the finger once.
      if (!(await this.tap(thing)) && !(await this.tap(thing))) silent.push(thing.name);
    }
    return silent;
  }

  async dropAround(): Promise<string[]> {
    const silent: string[] = [];
    for (const thing of this.some(toDrag(this.level), drops)) if (!(await this.drop(thing))) silent.push(thing.name);
    return silent;
  }

  private async tap(thing: Node): Promise<boolean> {
    const at = (await this.canTouch(thing)) && placesOn(thing).find((at) => isOnStage(this.level, at) && topAt(this.level, at) === thing);
    if (!at) return true;
    return this.isAnswered(async () => {
      input.press(0, at);
      await frames.pass(0.05);
      input.lift(0, at);
    });
  }

  private async drop(thing: Node): Promise<boolean> {
    const from = (await this.canTouch(thing)) && gripOn(thing);
    const to = { x: 60 + this.dice(stage.visibleSize.width - 120), y: 60 + this.dice(stage.visibleSize.height - bar - 120) };
    if (!from || apart(from, to) < 100) return true;
    input.press(0, from);
    await frames.next();
    await this.approach.glide(0, from, () => to, 0.15);
    const tool = thing.getComponent(ToolDrag);
    if (tool && !tool.isHeld) {
      // A card keeps the whole stage until it is put away.
      input.lift(0, to);
      return true;
    }
    return this.isAnswered(async () => input.lift(0, to), tool);
  }

  private async canTouch(thing: Node): Promise<boolean> {
    for (let waited = 0; waited < 8 && isTelling(this.level); waited += 0.5) await frames.pass(0.5, 4);
    return !asked.outcome && !barrier(this.level) && thing.isValid && thing.activeInHierarchy;
  }

  /** Whether anything that stood still moves soon after the touch, or anything else is shown. That a thing flies home is no answer. */
  private async isAnswered(touch: () => Promise<void>, dropped?: ToolDrag | null): Promise<boolean> {
    const earlier = sightOf(this.level);
    await frames.pass(soon);
    const before = sightOf(this.level);
    await touch();
    await frames.pass(soon);
    const after = sightOf(this.level);
    await frames.pass(0.5, 3);
    // It stays where it was put, or has to wait.
    if ((dropped && !dropped.isBack) || this.level.findNode('waitSign')?.active) return true;
    const isNew = (node: Node, look: string) =>
      look !== before.get(node)?.look && (earlier.get(node)?.look === before.get(node)?.look || !before.has(node));
    if ([...after].some(([node, { sways, look }]) => sways || (node !== dropped?.moving && isNew(node, look)))) return true;
    return [...before.keys()].some((node) => !after.has(node));
  }

  private some<T>(all: readonly T[], count: number): T[] {
    const left = [...all];
    return Array.from({ length: Math.min(count, all.length) }, () => left.splice(Math.floor(this.dice(left.length)), 1)[0]);
  }
}

/** No popup, button or card keeps the finger off the stage there. */
const isOnStage = ({ bg }: LevelBase, at: Point) =>
  at.y < stage.visibleSize.height - bar && hit(at, takesTouches).some((taker) => taker === bg || taker.isDescendantOf(bg));

interface Look {
  /** Another one as soon as it looks different. */
  look: string;
  sways: boolean;
}

/** All that is shown. */
function sightOf({ mainLayer }: LevelBase): Map<Node, Look> {
  const sight = new Map<Node, Look>();
  const visit = (node: Node) => {
    for (const child of node.children) {
      if (!child.active || !child.opacity) continue;
      const figure = child.getComponent(Skeleton);
      const slots = figure?.figure?.slots.map(({ alpha, attachment }) => `${alpha}${attachment}`).join();
      const look = `${child.version} ${figure?.animation} ${slots} ${child.getComponent(Label)?.text}`;
      sight.set(child, { look, sways: child.sway !== null });
      visit(child);
    }
  };
  visit(mainLayer);
  return sight;
}

/** What is painted on the stage, speech and what spans it apart. */
function thingsIn({ bg }: LevelBase): Node[] {
  const things: Node[] = [];
  const visit = (node: Node) => {
    for (const child of node.children) {
      if (!child.active || !child.opacity || child.getComponent(SpeechFrame)) continue;
      if (isPicture(child) && !isPlace(child) && isOnScreen(middleOf(child))) things.push(child);
      visit(child);
    }
  };
  visit(bg);
  return things;
}

function isPlace(node: Node) {
  const { left, right, bottom, top } = boxOf(node);
  const { width, height } = stage.visibleSize;
  return right - left > width * 0.8 || top - bottom > height * 0.75;
}

/** The last one painted there. */
function topAt(level: LevelBase, at: Point): Node | undefined {
  return thingsIn(level).findLast((thing) => {
    const figure = thing.getComponent(Skeleton);
    return figure ? isFigureAt(figure, thing.toLocal(at)) : thing.contains(at);
  });
}
