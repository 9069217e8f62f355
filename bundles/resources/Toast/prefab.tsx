import { Label, Node } from 'engine/scene';
import { Board } from '../elements/board';

/** A line of text over everything. */
export default (
  <Node name="Toast" size={[640, 120]} components={[{ type: 'ToastBoard' }]}>
    <Board name="board" piece="toast" size={[640, 120]} />
    <Label name="text" size={[570, 96]} fontSize={36} colour="#ffffff" bold overflow="shrink" />
  </Node>
);
