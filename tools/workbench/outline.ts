/** Names and touch areas of a level's nodes, drawn over the picture in the page. */
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { type Node, stage } from 'engine';
import { takesTouches } from 'engine/touch/hit';

const space = 'http://www.w3.org/2000/svg';
let sheet: SVGSVGElement | undefined;

export function outline(shown: boolean) {
  sheet?.remove();
  sheet = undefined;
  if (!shown) return;
  sheet = document.createElementNS(space, 'svg');
  stage.find('Canvas/mainLayer')?.walk((node) => {
    if (node.activeInHierarchy && node.name) draw(node, sheet as SVGSVGElement);
  });
  document.body.append(sheet);
}

function draw(node: Node, sheet: SVGSVGElement) {
  const points = node.corners().map((corner) => window.theatre?.pointOf(corner) ?? { x: 0, y: 0 });
  const isPlace = node.components.length === 0 && node.width > 0;
  const colour = node.getComponent(ToolDrag) ? '#ff2d78' : takesTouches(node) ? '#00e5ff' : isPlace ? '#7dff3a' : '#ffffff88';
  const area = document.createElementNS(space, 'polygon');
  area.setAttribute('points', points.map(({ x, y }) => `${x},${y}`).join(' '));
  area.setAttribute('fill', 'none');
  area.setAttribute('stroke', colour);
  const name = document.createElementNS(space, 'text');
  name.textContent = node.name;
  name.setAttribute('x', String(Math.max(2, Math.min(...points.map(({ x }) => x)))));
  name.setAttribute('y', String(Math.min(...points.map(({ y }) => y)) + 9));
  name.setAttribute('fill', colour);
  name.setAttribute('style', 'font: bold 11px sans-serif; paint-order: stroke; stroke: #000; stroke-width: 2px; stroke-linejoin: round');
  sheet.append(area, name);
}
