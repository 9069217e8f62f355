import { animal, animalRig, put } from 'art';
import { Figure, Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';

interface MiceProps extends NodeProps {
  /** What is carried off, around 0, 0 and about 50 large. */
  loot: string;
  colour?: string;
}

/** For `thievingMice`: it sets out here, and the food lies 200 to the right. */
export const Mice = ({ loot, colour, ...props }: MiceProps): NodeData => {
  const scale = 0.5;
  const standing = animal('mouse', { pose: 'upright', face: 'happy', colour, scale });
  const rig = animalRig('mouse', { face: 'happy', colour, names: { run: 'run' }, scale });
  return (
    <Node name="mice" {...props}>
      <Node name="mouse1">
        <Node name="lookout" picture={standing} />
      </Node>
      <Node name="mouse2">
        <Figure name="running" rig={rig} animation="run" hidden />
        <Node name="laden" hidden>
          <Figure name="homeward" rig={rig} animation="run" />
          <Node name="loot" picture={put(loot, { x: -20, y: -52, turn: -12 })} />
        </Node>
      </Node>
    </Node>
  );
};
