import { Node, type NodeProps, type Picture, Sprite } from 'engine/scene';
import type { ComponentData, NodeData } from 'jsx';
import { Frame, Shelf } from './shelf';
import { Words } from './words';

/**
 * Things to pull out and drop on their places, which are zones called "1_3Connector" for the third. For the `front` of a
 * `LevelMate5` or `LevelMate7`, which mixes them.
 */
export const Strip = ({ hidden, children }: { hidden?: boolean; children: unknown }) => (
  <>
    <Shelf names={['dragScrollView', 'content']} tall={148} type="ToolDragScrollView" hidden={hidden}>
      {children}
    </Shelf>
    <Sprite name="moveNode" opacity={0} zIndex={5} />
  </>
);

interface StripItemProps extends Pick<NodeProps, 'hidden'> {
  /** The third thing is "answer1_3". */
  pair: number;
  mark?: string;
  /** Its name below it: a phrase. */
  say: string;
  /** Up to 46 units to each side. In the hand it is half as large again. */
  picture: Picture;
  /** Whatever else is to be known of it, in the words of `ToolMate`. */
  mate?: Omit<ComponentData, 'type'>;
  /** What its place on the strip is called. */
  cell?: string;
}

export const StripItem = ({ pair, mark = '1', say, picture, mate, cell = 'item', hidden }: StripItemProps): NodeData => (
  <Node name={cell} size={[124, 148]} hidden={hidden}>
    {/* Light, or thin things would be lost with their ink line. */}
    <Frame at={[0, 24]} ground="#F3E4CC" />
    <Node
      name={`answer${mark}_${pair}`}
      size={[124, 148]}
      components={[
        { type: 'ToolDrag', moveNode: { $node: 'moveNode' } },
        { type: 'ToolMate', mark, pairIndex: pair, ...mate },
      ]}
    >
      <Node name="picture" at={[0, 24]} picture={picture} />
      <Words name="text" say={say} at={[0, -49]} size={[120, 50]} fontSize={22} />
    </Node>
  </Node>
);
