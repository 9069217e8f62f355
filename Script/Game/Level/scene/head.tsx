import type { Person } from 'art';
import type { HeadOptions, Parts } from 'art/people/parts';
import { Figure, Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';

interface HeadProps extends NodeProps, HeadOptions {
  name: string;
  /** Somebody `inParts`. */
  of: Parts;
  /** What differs from their usual face. */
  look?: Person;
}

/** The figure in a `<Head>`, for a speaker's `figure` and a photo's `smilers`: that of "#sour" is "sourFace". */
export const faceIn = (head: string) => `${head.replace(/^[#$]/, '')}Face`;

/** One of somebody's heads, at their feet's 0, 0: it blinks, talks and cheers. Its node is as large as the skull, to be touched. */
export const Head = ({ of, look, worn, without, blinksEvery, children, ...props }: HeadProps): NodeData => (
  <Node picture={of.only(/^skull$/, look)} {...props}>
    <Figure name={faceIn(props.name)} rig={of.head(look, { worn, without, blinksEvery })} animation="idle" />
    {children}
  </Node>
);
