import type { Container } from 'pixi.js';
import type { Node } from '../node/node';
import type { Sway } from '../node/place';

const radians = Math.PI / 180;

/** Draws a node that stands where it is as if it had moved. */
export function lean(box: Container, node: Node, sway: Sway) {
  const { x, y, angle, scaleX, scaleY, about } = sway;
  const across = about.x * node.scaleX;
  const up = about.y * node.scaleY;
  // The point about which it turns and stretches stays where it is.
  const from = turned(across, up, node.angle);
  const to = turned(across * scaleX, up * scaleY, node.angle + angle);
  box.position.set(node.x + x + from.x - to.x, -(node.y + y + from.y - to.y));
  box.rotation = -(node.angle + angle) * radians;
  stretch(box, sway);
}

export function stretch({ scale }: Container, { scaleX, scaleY }: Sway) {
  scale.set(scale.x * scaleX, scale.y * scaleY);
}

function turned(x: number, y: number, degrees: number) {
  const [cos, sin] = [Math.cos(degrees * radians), Math.sin(degrees * radians)];
  return { x: cos * x - sin * y, y: sin * x + cos * y };
}
