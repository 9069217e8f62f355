import { Component, component, type Node, random, stored } from 'engine';

const colours = ['#ffd34e', '#6fd9c0', '#ff8fb1', '#5db4f7', '#ffffff', '#ff9f3f'];
const gravity = 900;
/** What the air leaves of a speed after a second. */
const air = 0.12;
const sinking = 190;

interface Piece {
  node: Node;
  speedX: number;
  speedY: number;
  spin: number;
  sway: number;
  age: number;
}

/** Paper shot up from both sides, which then snows down, without end unless told otherwise. The first child is a piece of it. */
@component('Confetti')
export class Confetti extends Component {
  @stored count = 40;
  /** Nothing comes after the first shot. */
  @stored once = false;

  private pieces: Piece[] = [];

  override onLoad() {
    const [paper] = this.node.children;
    for (let i = 0; i < this.count; i++) {
      const node = i ? paper.clone() : paper;
      if (i) this.node.addChild(node);
      node.color = colours[i % colours.length];
      const side = i % 2 ? 1 : -1;
      node.setPosition(side * (this.node.width / 2 + 20), -this.node.height * 0.2);
      const force = 0.5 + random();
      this.pieces.push({
        node,
        speedX: -side * 900 * force * (0.3 + random()),
        speedY: 1500 * force,
        spin: (random() - 0.5) * 900,
        sway: random() * 7,
        age: 0,
      });
    }
  }

  override update(dt: number) {
    for (const piece of this.pieces) if (piece.node.active) this.fall(piece, dt);
  }

  private fall(piece: Piece, dt: number) {
    const { node } = piece;
    piece.age += dt;
    piece.speedX *= air ** dt;
    piece.speedY = Math.max(-sinking, piece.speedY * air ** dt - gravity * dt);
    node.x += (piece.speedX + Math.sin(piece.age * 3 + piece.sway) * 60) * dt;
    node.y += piece.speedY * dt;
    node.angle += piece.spin * dt * 0.4;
    // Paper turns over while it falls.
    node.scaleY = Math.cos(piece.age * 5 + piece.sway);
    if (node.y > -this.node.height / 2 - 30) return;
    if (this.once) {
      node.active = false;
      return;
    }
    node.setPosition((random() - 0.5) * this.node.width, this.node.height / 2 + 30);
    piece.speedX = 0;
  }
}
