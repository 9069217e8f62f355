import { inked, limb, put, solid } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Item, type ReachProps } from './things';

/** From the point at the left to the ring; the screw lies at 0, 0. */
const half = (colour: string) => (
  <>
    {limb('M2 0L26 5', colour, 11)}
    <circle cx="41" cy="8" r="16" {...inked('none', 19)} />
    <circle cx="41" cy="8" r="16" {...inked('none', 8)} stroke={colour} />
    {solid('M6 -9L-50 -9Q-68 -7 -76 4L4 8Q12 0 6 -9Z', '#E6ECF5', '', 4)}
  </>
);

/** Scissors to drag, pointing to the left. The script's `snip` opens and shuts them. */
export const Scissors = ({ colour = '#F2545B', ...props }: ReachProps & { colour?: string }): NodeData => (
  <Item size={[140, 110]} {...props}>
    <Node name="upperBlade" picture={put(half(colour), { turn: 17 })} />
    <Node
      name="lowerBlade"
      picture={<g transform="scale(1 -1) rotate(17)">{half(colour) + <circle r="4" {...inked('#9AA6BC', 4)} />}</g>}
    />
  </Item>
);
