import { EventManager } from 'Script/Core/Event/EventManager';
import { type Node, shuffle } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameEvent } from '../../Event/GameEvent';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { ToolMate } from '../../Tool/ToolMate';
import { type Drag, LevelMateBase, mateOf } from './LevelMateBase';

interface Slot {
  node: Node;
  mark: string;
  mate: ToolMate;
}

/** Every thing stands in a labelled slot, none in its own: the player swaps them until all are right. */
export class LevelMate3 extends LevelMateBase {
  connectorMap = new Map<string, Node>();
  private slots: Slot[] = [];

  override initGame() {
    super.initGame();
    this.initConnector();
    this.initMate();
  }

  override initButton() {
    super.initButton();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_STEP_BUTTON);
  }

  /** The labels change places among the slots. */
  initConnector() {
    const nodes = this.nodeOf('connector').children;
    const places = nodes.map((slot) => slot.child('text')?.position);
    const signs = shuffle(nodes.map((slot) => ({ mark: slot.name.split('_')[0], text: slot.child('text') })));
    for (const [i, slot] of nodes.entries()) {
      const { mark, text } = signs[i];
      slot.name = `${mark}_${slot.name.split('_')[1]}`;
      // The node itself: its words may be translated later.
      if (text) text.parent = slot;
      text?.setPosition(places[i] ?? { x: 0, y: 0 });
      this.connectorMap.set(mark, slot);
    }
  }

  /** Things change places too, until none stands in its own slot. */
  initMate() {
    const slots = this.nodeOf('connector').children;
    const places = this.toolMates.map(({ node }) => node.position);
    const markOf = (slot: Node) => slot.name.split('_')[0];
    const order = shuffle([...this.toolMates]);
    const atHome = order.flatMap((mate, i) => (this.keyOf(mate) === markOf(slots[i]) ? i : []));
    if (atHome.length === 1) atHome.push(atHome[0] + 1 < order.length ? atHome[0] + 1 : atHome[0] - 1);
    const moved = atHome.map((place) => order[place]);
    for (const [i, place] of atHome.entries()) order[place] = moved[(i + moved.length - 1) % moved.length];
    this.slots = order.map((mate, i) => {
      mate.mark = this.keyOf(mate);
      mate.connectorMark = markOf(slots[i]);
      mate.node.setPosition(places[i]);
      return { node: slots[i], mark: markOf(slots[i]), mate };
    });
  }

  override dragEndEvent(event: Drag) {
    const mate = mateOf(event);
    const from = this.slots.find((slot) => slot.mate === mate);
    const to = this.slots.find(
      (slot) => slot !== from && slot.mate.node.getComponent(ToolDrag) && this.checkInRect(event.location, slot.node),
    );
    if (!from || !to) return;
    this.swapMates(to, from);
    this.step--;
  }

  private swapMates(to: Slot, from: Slot) {
    const [came, went] = [from.mate, to.mate];
    const [one, other] = [came, went].map(({ node }) => node.getComponent(ToolDrag) as ToolDrag);
    [one.initPos, other.initPos] = [other.initPos, one.initPos];
    for (const tool of [one, other]) {
      tool.isBack = false;
      tool.node.setPosition(tool.initPos);
    }
    [to.mate, from.mate] = [came, went];
    [came.connectorMark, went.connectorMark] = [to.mark, from.mark];
    this.checkIsMatch(from, other);
    this.checkIsMatch(to, one);
  }

  private checkIsMatch({ mate, mark }: Slot, tool: ToolDrag) {
    const sign = mate.node.child(mate.mark === mark ? '$right' : '$error');
    if (sign) sign.active = true;
    if (mate.mark !== mark) {
      tool.isBack = true;
      this.playEffect(AudioName.error);
      return this.after(0.5, () => sign && this.hide(sign));
    }
    this.countMatch();
    tool.destroy();
    this.playEffect(AudioName.yes);
    this.say(mate);
    if (this.isAllMatched()) this.gamePass();
  }
}
