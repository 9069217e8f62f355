import { inked } from 'art';
import { Label, Node, Sprite } from 'engine/scene';

const Board = () => <rect x={-60} y={-50} width={120} height={100} rx={36} {...inked('#57407F')} />;

/** A line of text over everything. */
export default (
  <Node name="Toast" size={[640, 120]}>
    <Sprite name="board" size={[640, 120]} picture={{ art: <Board />, insets: [44, 44, 44, 44] }} sliced />
    <Label name="text" size={[570, 96]} fontSize={34} colour="#ffffff" bold overflow="shrink" />
  </Node>
);
