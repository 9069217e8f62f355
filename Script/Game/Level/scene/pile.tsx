import { Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';

/** A thing as it lies in a pile: it stands on its 0, 0, and the next one stands `rise` higher, on the seat or in the tub. */
export interface Layer {
  name: string;
  art: string;
  rise: number;
}

/** A pile counts three quarters of a piece's height. */
const heightFor = (rise: number) => rise / 0.75;

/** The empty pile of a `LevelStackClimb`, and beside it its pieces, hidden. */
export const Pile = ({ layers, ...props }: NodeProps & { name: string; layers: readonly Layer[] }): NodeData => (
  <Node name={`${props.name}AndPieces`} at={props.at}>
    <Node {...props} at={[0, 0]} />
    {layers.map(({ name, art, rise }) => (
      <Node name={name} size={[100, heightFor(rise)]} anchor={[0.5, 0]} hidden>
        <Node name={`${name}Picture`} picture={art} />
      </Node>
    ))}
  </Node>
);

/** For a `photo`: these layers on top of each other, and how high they reach. */
export function piled(layers: readonly Layer[]) {
  const moved: Record<string, readonly [number, number]> = {};
  let top = 0;
  for (const { name, rise } of layers) {
    moved[name] = [0, top];
    top += rise;
  }
  return { show: Object.keys(moved), moved, top };
}
