import { Node, ProgressBar } from 'Script/Game/Level/scene';
import { inked } from 'art';

const islands = [
  [-220, -200],
  [220, -200],
  [0, 220],
] as const;

/** Three islands, seven layers, and the plank that is copied. */
export const bridges = {
  nodes: [
    ...[1, 2, 3, 4, 5, 6, 7].map((layer) => <Node name={`nodegra${layer}`} components={[{ type: 'Graphics', strokeColor: '#ffffff' }]} />),
    ...islands.map((at, i) => <Node name={`island${i}`} at={at} picture={<circle r={50} {...inked('#5FD068')} />} />),
    <ProgressBar name="plank" bar={<rect x={0} y={-14} width={100} height={28} fill="#B8763C" />} totalLength={100} hidden />,
  ],
};
