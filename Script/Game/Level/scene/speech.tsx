import { ink, inked, shape } from 'art';
import { Label, Node, type NodeProps, Sprite } from 'engine/scene';
import type { NodeData, Reference } from 'jsx';

/** Above everything on the stage, and what is dragged. */
const speechZIndex = 100;

const body = {
  name: 'bubble',
  art: <rect x={-60} y={-50} width={120} height={100} rx={42} {...inked('#ffffff')} />,
  insets: [46, 46, 46, 46] as [number, number, number, number],
};
/** Its upper end covers the bubble's line; the tip lies at 0, 0. */
const tail = {
  name: 'bubbleTail',
  art: (
    <g>
      {shape('M-20 -46Q-14 -16 0 0Q16 -14 24 -46', '#ffffff')}
      <path d="M-18 -52H22V-42H-18Z" fill="#ffffff" />
    </g>
  ),
};

const Bubble = ({
  leans,
  hangs,
  figure = [],
  talks,
  widest = 460,
}: Pick<SpeakerProps, 'leans' | 'hangs' | 'figure' | 'talks' | 'widest'>) => (
  <Sprite
    name="sayFrame"
    picture={body}
    sliced
    anchor={[0.5, 0]}
    hidden
    components={[
      { type: 'SpeechFrame', tail: { $node: './tail' }, padding: [32, 20], widest, lean: leans && leaning[leans], ...(hangs && { hangs }) },
      ...(figure.length ? [{ type: 'TalkingFigures', figures: [figure].flat().map(named), animation: talks }] : []),
    ]}
  >
    <Label name="text" fontSize={36} colour={ink} bold />
    <Node name="tail" picture={tail} />
  </Sprite>
);

const leaning = { left: -1, right: 1 };

interface SpeakerProps extends NodeProps {
  name: string;
  /** Where the bubble stands, if not in the middle above: off the faces there. */
  leans?: keyof typeof leaning;
  /** The bubble hangs below, its tail upwards: for somebody who sits in front of other faces. */
  hangs?: boolean;
  /** The open mouth, which flaps while a line lasts. */
  mouth?: string;
  /** The `<Figure>` that talks while a line lasts; several, where they take turns at being the speaker. */
  figure?: string | readonly string[];
  /** Its movement for that, if not "talk". */
  talks?: string;
  /** Longer lines go on in another row: a narrow bubble fits beside a face. */
  widest?: number;
}

/** Somebody who speaks. It lies where the words come out: the bubble stands above it, and stays on the screen. */
export const Speaker = ({ mouth, figure, talks, leans, hangs, widest, components = [], children, ...props }: SpeakerProps): NodeData => (
  <Node
    zIndex={speechZIndex}
    {...props}
    components={[...components, { type: 'ToolSpeak', sayFrame: { $node: './sayFrame' }, ...(mouth && { sayNode: named(mouth) }) }]}
  >
    {children}
    <Bubble leans={leans} hangs={hangs} figure={figure} talks={talks} widest={widest} />
  </Node>
);

const named = (node: string): Reference => ({ $node: node });

const strip = {
  name: 'subtitleStrip',
  art: <rect x={-60} y={-34} width={120} height={68} rx={30} fill="#2B1247" fill-opacity={0.82} />,
  insets: [32, 32, 32, 32] as [number, number, number, number],
};

/** Words that belong to nobody on the stage, below the top bar. */
export const Subtitle = ({ components = [], ...props }: Partial<NodeProps>): NodeData => (
  <Sprite
    name="subtitle"
    picture={strip}
    sliced
    anchor={[0.5, 1]}
    edges={{ top: 236 }}
    zIndex={speechZIndex}
    hidden
    {...props}
    components={[...components, { type: 'ToolSpeak' }, { type: 'SpeechFrame', padding: [30, 14], widest: 640 }]}
  >
    <Label name="text" fontSize={36} colour="#ffffff" bold />
  </Sprite>
);
