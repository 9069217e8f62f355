import type { NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Choice } from './replies';
import { pops, rocks } from './things';

/**
 * "Try again", for a level that can be spoilt long before it is lost. The script calls `bindTryAgain` at the start, and shows "again"
 * as soon as nobody can win any more.
 */
export const TryAgain = ({ at, size = [256, 108] }: Pick<NodeProps, 'at' | 'size'>): NodeData => (
  <Choice
    name="again"
    at={at}
    say="ui.game_over_popup.btn_try_again"
    tone="green"
    size={size}
    components={[pops(), rocks(3, 0.4)]}
    hidden
  />
);
