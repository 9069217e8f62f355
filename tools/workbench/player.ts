/** The player of a level: hands that wait for their turn and find their way to a thing. */
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { engine, Label, type Node, type Point } from 'engine';
import type { Frames } from 'engine/driver/frames';
import type { Player as Hands } from 'engine/driver/player';
import { middleOf, named, nameOf, nodeOf, pathOf, type Spot, say } from 'engine/driver/spots';
import { hit, takesTouches } from 'engine/touch/hit';
import { Approach } from './approach';
import { above, barrier, gripOn, hearsTaps, isOnScreen, isTelling, openCard, runningLevel, shownIn, speechIn, viewOf } from './sight';

/**
 * Every move waits until its target is shown, unlocked and uncovered, a drag for its zone too; it scrolls, pans and brings the
 * magnifier where that helps. Names stand for the first node of that name that is shown.
 */
export interface Player extends Hands {
  /** `atOnce` does not wait for the zone: one that only appears under the thing, or counts while it is hidden. */
  drag(thing: Spot, to: Spot, options?: { seconds?: number; at?: Point; atOnce?: boolean }): Promise<void>;
  /** Taps the button that shows this phrase, wherever it was shuffled to: "answer3" or "level4105.answer3". */
  choose(key: string): Promise<void>;
  /** Drags the magnifier over a thing. */
  magnify(thing: Spot): Promise<void>;
  /** Waits until nobody speaks any more, for a level that ignores moves meanwhile. */
  hearOut(): Promise<void>;
  /** Waits until a node is shown, or until something is true. */
  until(what: string | (() => unknown)): Promise<void>;
  isShown(name: string): boolean;
}

export type Looks = Pick<Player, 'node' | 'text' | 'sounds' | 'isShown'>;

/** A move that can't be made now. */
export class Refusal extends Error {}

/** Seconds that a move waits while nothing is told, and at most. */
const patience = 15;
const longest = 120;
/** From seeing a thing to touching it. What comes sooner, levels take for a touch that was meant for something else. */
const reaction = 0.12;
/** Between two lines of one talk. */
const breath = 1.2;

interface Manner {
  /** Seconds that a move waits while nothing is told; at 0 it only waits while no finger gets through at all. */
  patience?: number;
  /** Nothing is left to wait for. */
  isOver(): boolean;
}

export function levelPlayer(hands: Hands, frames: Frames, { patience: limit = patience, isOver }: Manner): Player {
  const level = () => {
    const running = runningLevel();
    if (!running) throw new Refusal('No level is running.');
    return running;
  };
  const approach = () => new Approach(level(), frames);

  /** Waits until nothing is in the way any more; answers with what still is. */
  async function waitOut(obstacle: () => Promise<string | undefined> | string | undefined) {
    const began = engine.time;
    for (let quiet = 0; ; ) {
      const found = await obstacle();
      const isBusy = limit ? isTelling(level()) : barrier(level());
      if (!found || isOver() || engine.time - began > longest || (!isBusy && quiet >= limit)) return found;
      quiet = isBusy ? 0 : quiet + 0.1;
      await frames.pass(0.1);
    }
  }

  async function insist(obstacle: Parameters<typeof waitOut>[0]) {
    const found = await waitOut(obstacle);
    if (found) throw new Refusal(found);
  }

  /** Where to touch the spot, once that is possible. */
  async function reach(spot: Spot, { beside, zone, isDrag = false }: { beside?: Point; zone?: Spot; isDrag?: boolean } = {}) {
    await frames.loadsEnd();
    if (typeof spot !== 'string' && !('name' in spot)) {
      await insist(() => barrier(level()));
      return spot;
    }
    // Nobody can be sure what a level listens to, or whether it asks if the zone is shown: in the end the move is made.
    const doubt = () => absent(spot) ?? (zone && absent(zone)) ?? (listens(nodeOf(spot) as Node, level()) ? undefined : 'deaf');
    if (limit && (await waitOut(doubt)) && absent(spot)) throw new Refusal(absent(spot));
    let at: Point | undefined;
    const obstacle = async () => {
      const gone = absent(spot) ?? (isDrag ? locked(nodeOf(spot) as Node) : undefined);
      if (gone) return gone;
      const node = nodeOf(spot) as Node;
      if (!barrier(level())) {
        await approach().bring(node);
        const goal = zone && !absent(zone) && nodeOf(zone);
        if (goal) await approach().bringBoth(node, goal);
      }
      if (gripOn(node, beside) && !barrier(level())) await frames.pass(reaction);
      at = node.isValid && node.activeInHierarchy && !barrier(level()) ? gripOn(node, beside) : undefined;
      return at ? undefined : (absent(node) ?? covered(node, level()));
    };
    await insist(obstacle);
    return at as Point;
  }

  return {
    tap: async (spot) => hands.tap(await reach(spot)),
    doubleTap: async (spot) => hands.doubleTap(await reach(spot)),
    hold: async (spot, seconds) => hands.hold(await reach(spot), seconds),
    rub: async (spot, path, options) => hands.rub(await reach(spot, { isDrag: true }), path, options),
    slide: async (spot, direction, length) => hands.slide(await reach(spot), direction, length),
    pinch: async (spot, from, to) => hands.pinch(await reach(spot), from, to),
    wheel: async (spot, scrollY) => hands.wheel(await reach(spot), scrollY),

    async drag(thing, to, { seconds, at, atOnce } = {}) {
      const from = await reach(thing, { beside: at, zone: atOnce ? undefined : to, isDrag: true });
      if (typeof to === 'string' && !named(to).length) throw new Refusal(absent(to));
      const zone = nodeOf(to) ?? (to as Point);
      if (await approach().carry(from, zone, seconds)) return;
      throw new Refusal(`"${nameOf(to)}" lies off the screen, at ${say(middleOf(zone))}.`);
    },

    async choose(key) {
      await insist(() => (buttonSaying(key, level()) ? undefined : `No button shows "${key}". One with a picture is tapped by its name.`));
      await hands.tap(await reach(buttonSaying(key, level()) as Node));
    },

    async magnify(thing) {
      await insist(() => absent(thing) ?? barrier(level()));
      await approach().magnify(nodeOf(thing) as Node);
    },

    async hearOut() {
      const began = engine.time;
      for (let heard = began; engine.time - heard < breath && engine.time - began < longest && !isOver(); ) {
        await frames.pass(0.1);
        if (speechIn(level()).length || level().black?.active) heard = engine.time;
      }
    },

    until: (what) => insist(() => (typeof what === 'string' ? absent(what) : what() ? undefined : 'It does not come true.')),
    wait: (seconds) => hands.wait(seconds),
    node: (name) => hands.node(name),
    text: (name) => hands.text(name),
    sounds: () => hands.sounds(),
    isShown: (name) => !absent(name),
  };
}

function absent(spot: Spot): string | undefined {
  if (typeof spot === 'string' && !named(spot).length) return `There is no node "${spot}".`;
  const node = nodeOf(spot);
  return !node || (node.isValid && node.activeInHierarchy) ? undefined : `"${node.name}" stays hidden.`;
}

const locked = (node: Node) => (node.getComponent(ToolDrag)?.isDrag === false ? `"${node.name}" stays locked.` : undefined);

function covered(node: Node, level: LevelBase): string {
  const middle = middleOf(node);
  const card = openCard(level);
  const taker = hit(middle, takesTouches).at(-1);
  const why =
    barrier(level) ??
    (card && `"${card.name}" is open, tap it away first`) ??
    (isOnScreen(middle) ? (taker ? `"${pathOf(taker)}" takes the touch` : 'it is cut off') : 'it lies off the screen');
  return `"${node.name}" can't be touched at ${say(middle)}: ${why}.`;
}

/** Whether a touch on the node would come to anything. */
function listens(node: Node, level: LevelBase): boolean {
  const isOwn = (one: Node) => one !== level.bg && one.isDescendantOf(level.mainLayer);
  if ([node, ...above(node).filter(isOwn)].some(takesTouches) || shownIn(node, takesTouches).length) return true;
  return takesTouches(level.bg) && (hearsTaps(level) || (node.name === 'place' && viewOf(level).pans));
}

function buttonSaying(key: string, level: LevelBase): Node | undefined {
  const phrases = PolyglotManager.getInstance();
  const whole = phrases.has(key) ? key : `level${level._levelId}.${key}`;
  const texts = [key, ...(phrases.has(whole) ? [whole, phrases.t(whole), phrases.t_CN(whole)] : [])];
  const spoken = speechIn(level);
  const isButton = (node: Node) => node !== level.bg && node.isDescendantOf(level.mainLayer) && takesTouches(node);
  return shownIn(level.mainLayer, (node) => texts.includes(node.getComponent(Label)?.text))
    .filter(({ parent }) => !spoken.includes(parent as Node))
    .map((label) => [label, ...above(label)].find(isButton))
    .find(Boolean);
}
