import { Node } from 'engine/scene';
import { Board } from '../elements/board';
import { Juggling } from '../elements/juggling';

/** What somebody waits for is on its way. */
export default (
  <Node name="Waiting" size={[750, 1334]} edges="fill">
    <Board name="board" piece="toast" size={[400, 210]} />
    <Juggling at={[0, -36]} />
  </Node>
);
