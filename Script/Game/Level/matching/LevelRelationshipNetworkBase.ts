import { type Node, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import type { ToolMate } from '../../Tool/ToolMate';
import { LevelMate5 } from './LevelMate5';
import { type Drag, mateOf } from './LevelMateBase';

/** A line of the network, and who stands at its other end. */
export interface RoleLink {
  name: string;
  role: string;
}

/** People are placed on a network, and only beside somebody they know who is there already. */
export class LevelRelationshipNetworkBase extends LevelMate5 {
  relationshipNetworkMap: Record<string, RoleLink[]> = {};
  /** Who may be placed. A level opens the first. */
  roleOpenMap: Record<string, boolean> = {};

  beforeCheckMatch(_mate: ToolMate) {}

  override initGame() {
    super.initGame();
    this.initRelationshipNetwork();
    this.initConnectors();
  }

  /** Lines are called after both ends: "mother-son". */
  initRelationshipNetwork() {
    for (const { name } of this.nodeOf('relationship').children) {
      const [one, other] = name.replace(/^[#$]/, '').split('-');
      if (other) this._addRelationshipNetwork(one, other, name);
    }
  }

  _addRelationshipNetwork(one: string, other: string, line: string) {
    for (const [role, end] of [
      [one, other],
      [other, one],
    ]) {
      (this.relationshipNetworkMap[role] ??= []).push({ name: line, role: end });
      this.roleOpenMap[role] ??= false;
    }
    this.hide(line);
  }

  initConnectors() {
    for (const connector of this.nodeOf('connector').children) connector.children.at(-1)!.active = false;
  }

  override dragEndEvent(event: Drag) {
    if (!this.strip.release(event)) return;
    const mate = mateOf(event);
    const stage = this.mainLayer.child('mask');
    if (!mate || !stage || !this.checkInRect(event.location, stage)) return;
    const connector = this.nodeOf(`${this.keyOf(mate)}Connector`);
    const isRight = (this.fuzzyMatch || this.roleOpenMap[this.keyOf(mate)]) && this.checkInRect(event.location, connector);
    if (isRight) this.place(mate, connector);
    else {
      this.playEffect(AudioName.error);
      this.step--;
    }
    const sign = isRight ? 'yes' : 'no';
    this.flash(this.mainLayerNodeMap[`#${sign}`] ?? this.mainLayerNodeMap[sign], event);
  }

  private place(mate: ToolMate, connector: Node) {
    this.playEffect(AudioName.yes);
    this.unlockRole(this.keyOf(mate));
    this.beforeCheckMatch(mate);
    connector.children.at(-1)!.active = true;
    this.strip.remove(mate.node);
    this.countMatch();
    if (mate.soundName) this.playSound(mate.soundName);
    if (this.isAllMatched()) this.after(this.lengthOfLine(mate), () => this.gamePass());
  }

  unlockRole(role: string) {
    for (const link of this.relationshipNetworkMap[role] ?? []) {
      this.show(link.name);
      this.roleOpenMap[link.role] = true;
    }
  }

  private flash(sign: Node | undefined, { location }: Drag) {
    if (!sign) return;
    sign.setPosition(this.bg.toLocal(location));
    tween(sign).to(0.3, { opacity: 255 }).to(0.5, { opacity: 0 }).start();
  }
}
