import { type SliceName, slice, type Tone } from 'art';
import { type NodeProps, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';

export interface BoardProps extends Omit<NodeProps, 'picture'> {
  piece: SliceName;
  tone?: Tone;
  state?: NonNullable<Parameters<typeof slice>[1]>['state'];
}

/** A wordless piece of the interface, stretched to its size around its middle. */
export const Board = ({ piece, tone, state, ...props }: BoardProps): NodeData =>
  Sprite({ anchor: [0.5, 0.5], ...props, picture: slice(piece, { tone, state }), sliced: true });
