import { type IconName, roundButton, type Tone } from 'art';
import { Button, Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Words } from './words';

/** What a finger needs, on the smallest phone as well. */
const reach = 104;

interface Props extends NodeProps {
  icon: IconName;
  tone?: Tone;
  /** How large it looks; the finger has more. */
  face?: number;
  /** The phrase below it. */
  say?: string;
  text?: string;
  /** What the phrase has from side to side below a large button; at the edge of the screen it is less. */
  room?: number;
  /** Belongs to the phrase. */
  withText?: NodeData;
}

export const RoundButton = ({ icon, tone, face = 96, say, text, room = 200, withText, children, ...props }: Props): NodeData => {
  // Words of a small one lie within the finger's reach; below a large one there is room for two lines.
  const isSmall = face < 90;
  const words = isSmall
    ? ({ at: [0, 16 - reach / 2], size: [reach + 8, 32], fontSize: 26 } as const)
    : ({ at: [0, -face / 2 - 28], size: [room, 56], fontSize: 28, alignY: 'top' } as const);
  return (
    <Button size={[reach, reach]} {...props}>
      <Node name="face" at={[0, (say || text) && isSmall ? (reach - face) / 2 : 0]} picture={roundButton({ icon, tone, size: face })} />
      {(say || text) && (
        <Words name="text" say={say} text={text} {...words}>
          {withText}
        </Words>
      )}
      {children}
    </Button>
  );
};
