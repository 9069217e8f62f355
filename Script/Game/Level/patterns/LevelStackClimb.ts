import type { Node, Playing } from 'engine';
import type { ActionEntry } from './ActionEntry';
import { LevelProgressCounter } from './LevelProgressCounter';

export interface PieceEntry extends ActionEntry {
  /** The hidden node that the thing becomes on the pile. */
  piece?: string;
  /** A subtitle while it is heaved up; it counts when that is spoken. */
  heave?: string;
}

interface Stack {
  /** The pieces become its children; the first stands on its 0, 0. */
  pile: string;
  /** Rises with every piece. */
  climber: string;
  /** What rises along and is no child of the climber: a speaker, which has to stay above everything. */
  along?: readonly string[];
  /** For a ladder: a node whose children mark where the rungs go, from the lowest. */
  slots?: string;
  /** Pieces fall into place. */
  drops?: boolean;
  /** How long a climb takes; at once when left out. */
  seconds?: number;
}

/** Of a piece's height, what the next one does not cover. */
const rise = 0.75;
const fall = { from: 200, seconds: 0.1 };
/** A climber on a ladder stands so far above the next free slot, and above the last one when all are filled. */
const foothold = { next: 20, last: 50 };

/** Things become the pieces of a pile or the rungs of a ladder, in the order in which they are brought, and somebody climbs along. */
export abstract class LevelStackClimb extends LevelProgressCounter {
  abstract stack: Stack;
  override actionConfig: Record<string, PieceEntry> = {};
  override endDelay = 0;
  /** How far the climber has to rise from the start. */
  nextY = 0;
  /** Pieces so far. */
  tiId = 0;
  private startYs: number[] | undefined;
  private climbing: Playing | undefined;

  /** The climber sets off; also again, when a piece comes before the last climb has ended. */
  climbs() {}
  /** The climber stands on top. */
  climbed() {}

  /** A trap is piled up like anything else. */
  override actionFinish(action: string | PieceEntry, delay = 0) {
    const { piece, heave } = (typeof action === 'string' ? this.actionConfig[action] : action) ?? {};
    if (piece) this.addAndSetPos(piece);
    if (!heave) return super.actionFinish(action, delay);
    this.actionBegin(action);
    this.after(this.subtitle(heave), () => super.actionFinish(action, delay));
  }

  /** The pile collapses from the top, to the right and the left in turn; the lowest piece stays. */
  allDiao() {
    const pile = this.nodeOf(this.stack.pile);
    this.calm(pile);
    for (const [i, piece] of pile.children.entries()) {
      if (i === 0) continue;
      const side = i % 2 ? -1 : 1;
      this.after(0.1 * (pile.children.length - i), () => this.glide(piece, 0.5, { x: 200 * side, y: 0, angle: 230 * side }));
    }
  }

  /** Answers with the seconds until the climber stands on it. */
  addAndSetPos(named: string): number {
    const { pile, slots, drops, seconds = 0 } = this.stack;
    const piece = this.nodeOf(named);
    piece.parent = this.nodeOf(pile);
    // The latest lies on top, whatever its rank was on the stage.
    piece.zIndex = this.tiId;
    this.show(piece);
    if (slots) this.putInSlot(piece, this.nodeOf(slots).children);
    else this.putOnTop(piece);
    this.tiId++;

    const falling = drops ? fall.seconds : 0;
    if (drops) {
      piece.y += fall.from;
      this.moveTo(piece, piece.x, piece.y - fall.from, falling);
    }
    this.climbing?.stop();
    this.climbing = this.play(this.climbUp(falling, seconds));
    return falling + seconds;
  }

  private putOnTop(piece: Node) {
    const height = piece.height * Math.abs(piece.scaleY);
    piece.setPosition(0, this.nextY + height * piece.anchorY);
    this.nextY += height * rise;
  }

  private putInSlot(rung: Node, slots: readonly Node[]) {
    const [slot, next] = slots.slice(Math.min(this.tiId, slots.length - 1));
    rung.setPosition(slot.position);
    this.nextY = next ? next.y + foothold.next : slot.y + foothold.last;
  }

  private *climbUp(wait: number, seconds: number) {
    const { climber, along = [] } = this.stack;
    const rising = [climber, ...along].map((name) => this.nodeOf(name));
    const startYs = (this.startYs ??= rising.map(({ y }) => y));
    if (wait) yield wait;
    this.climbs();
    for (const [i, node] of rising.entries()) {
      const y = startYs[i] + this.nextY;
      if (seconds) this.glide(node, seconds, { y });
      else node.y = y;
    }
    if (seconds) yield seconds;
    this.climbed();
  }
}
