/*
 * Sets a pen, a masked flag and an empty polygon one below the other on black; the Drawn component
 * fills them in. The flag is red above and blue below, as y goes down inside a picture.
 */
import { Canvas, Node } from 'engine/scene';

const flag = (
  <g>
    <rect x={-100} y={-100} width={200} height={100} fill="#f00" />
    <rect x={-100} y={0} width={200} height={100} fill="#00f" />
  </g>
);

export default (
  <Canvas components={[{ type: 'Drawn' }]}>
    <Node name="ground" size={[750, 1334]} picture={<rect x={-8} y={-8} width={16} height={16} fill="#000" />} />
    <Node name="pen" at={[0, 300]} components={[{ type: 'Graphics', lineWidth: 20, strokeColor: '#00ff00' }]} />
    <Node name="foil" components={[{ type: 'DrawnMask', inverted: true }]}>
      <Node name="flag" picture={flag} />
    </Node>
    <Node name="piece" at={[0, -300]} components={[{ type: 'PolygonSprite' }]} />
  </Canvas>
);
