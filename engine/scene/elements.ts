import type { NodeData, RigData } from 'jsx';
import { frameOf, Node, type NodeProps, type Picture, withComponent } from './node';

/** The scene's frame on the screen; everything that changes with scenes lies in it. */
export const Canvas = ({
  fitWidth = true,
  fitHeight = false,
  ...props
}: NodeProps & { fitWidth?: boolean; fitHeight?: boolean }): NodeData =>
  withComponent({ name: 'Canvas', size: [750, 1334], ...props }, 'Canvas', { fitWidth, fitHeight });

interface SpriteProps extends NodeProps {
  gray?: boolean;
  /** Keeps the borders of a picture with `insets` and stretches its middle. */
  sliced?: boolean;
  /** Takes the size of whatever picture it is given later. */
  natural?: boolean;
  /** Shows a part of the picture, from `fillStart` on and as much as `fillRange` says. */
  fill?: 'horizontal' | 'vertical' | 'radial';
  fillStart?: number;
  fillRange?: number;
}

/** A node whose picture does more than to be there. Without a picture it waits for one. */
export const Sprite = ({ gray, sliced, natural, fill, fillStart, fillRange, ...props }: SpriteProps): NodeData =>
  withComponent(props, 'Sprite', {
    frame: props.picture === undefined ? undefined : frameOf(props.picture),
    gray,
    sliced,
    natural,
    fill,
    fillStart,
    fillRange,
  });

interface LabelProps extends NodeProps {
  text?: string;
  fontSize?: number;
  lineHeight?: number;
  align?: 'left' | 'center' | 'right';
  alignY?: 'top' | 'center' | 'bottom';
  /** How it deals with its `size`: makes the letters smaller unless told otherwise. Without a size it takes that of the text. */
  overflow?: 'wrap' | 'shrink' | 'fit' | 'clip';
  bold?: boolean;
  /** Path of a font that a script loads. */
  font?: string;
  /** The colour of a line around the letters. */
  outline?: string;
  outlineWidth?: number;
  /** Understands marks for colour and size. */
  rich?: boolean;
}

export const Label = ({
  text,
  fontSize,
  lineHeight,
  align,
  alignY,
  overflow,
  bold,
  font,
  outline,
  outlineWidth,
  rich,
  ...props
}: LabelProps): NodeData =>
  withComponent(props, 'Label', {
    text,
    size: fontSize,
    lineHeight,
    alignX: align,
    alignY,
    overflow: overflow ?? (props.size ? 'shrink' : undefined),
    bold,
    font,
    outline: outline === undefined ? undefined : true,
    outlineColor: outline,
    outlineWidth,
    rich,
  });

export const Button = ({ interactable, pressedScale, ...props }: NodeProps & { interactable?: boolean; pressedScale?: number }): NodeData =>
  withComponent(props, 'Button', { interactable, pressedScale });

/** Shows its children only where it is itself. */
export const Mask = ({ shape, ...props }: NodeProps & { shape?: 'rectangle' | 'ellipse' }): NodeData =>
  withComponent(props, 'Mask', { shape });

interface LayoutProps extends NodeProps {
  direction?: 'row' | 'column' | 'grid';
  gap?: number | readonly [x: number, y: number];
  padding?: { left: number; right: number; top: number; bottom: number };
  /** Grows and shrinks with its children. */
  resize?: boolean;
}

export const Layout = ({ direction, gap = 0, padding, resize, ...props }: LayoutProps): NodeData => {
  const [gapX, gapY] = typeof gap === 'number' ? [gap, gap] : gap;
  return withComponent(props, 'Layout', { direction, gapX, gapY, padding, resize });
};

interface ScrollProps extends NodeProps {
  size: readonly [width: number, height: number];
  horizontal?: boolean;
  vertical?: boolean;
  /** Scrolling cancels the touch of what lies inside; off for strips of things to drag out. */
  cancelInside?: boolean;
  /** The name of the window, and of what moves in it. */
  names?: readonly [window: string, content: string];
  /** Further properties of what moves: its size, its layout. */
  content?: NodeProps & LayoutProps;
}

/** Children lie in the content, which begins at the window's upper or left edge. */
const scrolling =
  (type: 'ScrollView' | 'PageView') =>
  ({
    horizontal = false,
    vertical = !horizontal,
    cancelInside,
    names = ['view', 'content'],
    content,
    children,
    ...props
  }: ScrollProps): NodeData => {
    const [width, height] = props.size;
    const [window, inner] = names;
    // Where the view stretches with the screen, its window does too, and the content still begins at the left.
    const stretches = horizontal && typeof props.edges === 'object' && props.edges.left !== undefined && props.edges.right !== undefined;
    const room: NodeProps = stretches ? { anchor: [0, 0.5], at: [-width / 2, 0], edges: { left: 0, right: 0 } } : {};
    const start = horizontal
      ? ({ anchor: [0, 0.5], at: [stretches ? 0 : -width / 2, 0] } as const)
      : ({ anchor: [0.5, 1], at: [0, height / 2] } as const);
    const moving = { name: inner, size: props.size, ...start, ...content, children };
    return withComponent(
      {
        ...props,
        children: Mask({
          name: window,
          size: props.size,
          ...room,
          children: content?.direction || content?.gap ? Layout({ resize: true, ...moving }) : Node(moving),
        }),
      },
      type,
      { content: { $node: `./${window}/${inner}` }, horizontal, vertical, cancelInside },
    );
  };

export const ScrollView = scrolling('ScrollView');
/** Each child is a page. */
export const PageView = scrolling('PageView');

interface BarProps extends NodeProps {
  /** What grows in it, from the left or from below. */
  bar: Picture;
  barAt?: readonly [x: number, y: number];
  progress?: number;
  totalLength: number;
  vertical?: boolean;
}

export const ProgressBar = ({ bar, barAt, progress, totalLength, vertical, ...props }: BarProps): NodeData => {
  const inner = Sprite({
    name: 'bar',
    picture: bar,
    sliced: typeof bar === 'object' && 'insets' in bar,
    at: barAt,
    anchor: vertical ? [0.5, 0] : [0, 0.5],
  });
  return withComponent({ ...props, children: [inner, props.children] }, 'ProgressBar', {
    bar: { $node: './bar' },
    progress,
    totalLength,
    vertical,
  });
};

interface EditProps extends NodeProps {
  text?: string;
  hint?: string;
  fontSize?: number;
  maxLength?: number;
  numeric?: boolean;
}

export const EditBox = ({ text, hint, fontSize, maxLength, numeric, ...props }: EditProps): NodeData =>
  withComponent(props, 'EditBox', { text, hint, size: fontSize, maxLength, numeric });

interface FigureProps extends NodeProps {
  rig: RigData;
  /** Plays when it is first shown. */
  animation?: string;
  loop?: boolean;
  skin?: string;
  timeScale?: number;
  paused?: boolean;
  /** Slots that it does not show at first. */
  without?: readonly string[];
}

/** A figure that moves. */
export const Figure = ({ rig, animation, loop, skin, timeScale, paused, without, ...props }: FigureProps): NodeData =>
  withComponent(props, 'Skeleton', { rig: { $rig: rig }, hiddenSlots: without && [...without], animation, loop, skin, timeScale, paused });
