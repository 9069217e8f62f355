import { icon as drawn, type IconName, type Tone } from 'art';
import { type NodeProps, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Board } from './board';
import { Words } from './words';

interface Props extends Omit<NodeProps, 'picture' | 'size'> {
  size?: readonly [width: number, height: number];
  tone?: Tone;
  /** Stands before the words. It is the first child, so that "video" and "share" can take each other's place. */
  icon?: IconName;
  iconName?: string;
  /** In place of an icon: nodes of which one is shown at a time. */
  marks?: NodeData[];
  say?: string;
  text?: string;
  fontSize?: number;
  /** A small second line, by its node's name. */
  note?: string;
}

/** The glossy button of popups. Words that are too long for it break, then shrink. */
export const BigButton = ({
  size = [520, 116],
  tone = 'green',
  icon,
  iconName = 'icon',
  marks,
  say,
  text,
  fontSize = size[1] * 0.4,
  note,
  components = [],
  children,
  ...props
}: Props): NodeData => (
  <Board piece="button" tone={tone} size={size} {...props} components={[{ type: 'Button' }, { type: 'Caption' }, ...components]}>
    {icon && <Sprite name={iconName} at={[0, 4]} anchor={[0.5, 0.5]} picture={drawn(icon, { size: size[1] * 0.62 })} natural />}
    {marks}
    <Words
      name="text"
      say={say}
      text={text}
      at={[0, note ? 20 : 6]}
      size={[size[0] - 56, size[1] - (note ? 56 : 26)]}
      fontSize={fontSize}
      outlineWidth={fontSize * 0.13}
    />
    {note && <Words name={note} at={[0, -26]} size={[size[0] - 56, 34]} fontSize={27} colour="#fff6dc" />}
    {children}
  </Board>
);
