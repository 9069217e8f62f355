/** Names and touch areas of a level's nodes, drawn over a picture of the page. */
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { type Node, stage } from 'engine';
import { pagePoint } from 'engine/stage/points';
import { takesTouches } from 'engine/touch/hit';

export function outline(pen: CanvasRenderingContext2D) {
  pen.font = 'bold 11px sans-serif';
  pen.lineJoin = 'round';
  stage.find('Canvas/mainLayer')?.walk((node) => {
    if (node.activeInHierarchy && node.name) draw(node, pen);
  });
}

function draw(node: Node, pen: CanvasRenderingContext2D) {
  const points = node.corners().map(pagePoint);
  const isPlace = node.components.length === 0 && node.width > 0;
  const colour = node.getComponent(ToolDrag) ? '#ff2d78' : takesTouches(node) ? '#00e5ff' : isPlace ? '#7dff3a' : '#ffffff88';
  pen.beginPath();
  for (const { x, y } of points) pen.lineTo(x, y);
  pen.closePath();
  Object.assign(pen, { strokeStyle: colour, lineWidth: 1 }).stroke();

  const left = Math.max(2, Math.min(...points.map(({ x }) => x)));
  const top = Math.min(...points.map(({ y }) => y)) + 9;
  Object.assign(pen, { strokeStyle: '#000', lineWidth: 2, fillStyle: colour }).strokeText(node.name, left, top);
  pen.fillText(node.name, left, top);
}
