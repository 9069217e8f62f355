import { AnimationType } from 'Script/Game/Tool/AnimationType';
import type { ToolAnswer } from 'Script/Game/Tool/ToolAnswer';
import { inked, stroke, swatch } from 'art';
import { Mask, Node, type NodeProps } from 'engine/scene';
import type { ComponentData, NodeData } from 'jsx';
import { calling, pops, Reach, type ReachProps } from './things';

/** What else can happen when a thing is found. */
type Answer = Partial<
  Pick<
    ToolAnswer,
    | 'priceNumAbs'
    | 'removeSpriteFrame'
    | 'animationType'
    | 'animation'
    | 'animationAfter'
    | 'showAnswerClickSound'
    | 'answerClickSoundName'
    | 'answerClickSoundDuration'
  >
>;

interface PricedProps extends ReachProps {
  name: `answer${string}`;
  /** What the strip calls it: a phrase. */
  say: string;
  /** What it adds to the sum. */
  price: number;
  /** The phrase that is said when it is found. */
  line?: string;
  /** Who says that; without one it is a subtitle. */
  speaker?: string;
  /** Its `<DetailCard>` opens first. */
  card?: boolean;
  /** A node that goes when it is found. */
  hides?: string;
  /** Found only through the `Mirror` that it lies in. */
  inMirror?: boolean;
  answer?: Answer;
}

/** Something with a price, to be found. */
export const Priced = ({
  say,
  price,
  line,
  speaker,
  card,
  hides,
  inMirror,
  answer,
  picture,
  components = [],
  ...props
}: PricedProps): NodeData => {
  const tool: ComponentData = {
    type: 'ToolAnswer',
    answerText: say,
    priceNum: price,
    ...(line && { soundName: line }),
    ...(speaker && { soundNodeName: speaker, animationType: AnimationType.ANIMATION }),
    ...(card && { isShowDetailInfo: true }),
    ...(hides && { dramaNodeName: hides }),
    ...(inMirror && { triggerType: 1 }),
    ...answer,
  };
  // The strip asks for the picture by the thing's name.
  return Reach({ ...props, picture: picture && calling(picture, props.name), components: [...components, tool] });
};

interface DetailCardProps extends Pick<NodeProps, 'picture' | 'turn' | 'children'> {
  of: PricedProps['name'];
}

const whole = { size: [750, 1334], edges: 'fill' } as const;
const dusk = { art: swatch('#2B1247'), name: 'dusk' };

/** A find from close up, around its 0, 0, over the darkened stage until it is tapped away. For the level's `front`. */
export const DetailCard = ({ of, ...card }: DetailCardProps): NodeData => {
  const thing = of.slice('answer'.length);
  return (
    <Node name={`${thing[0].toLowerCase()}${thing.slice(1)}Detail`} {...whole} zIndex={10} hidden>
      <Node name="dusk" {...whole} opacity={170} picture={dusk} />
      <Node name={`cardOf${thing}`} at={[0, -20]} components={[pops()]} {...card} />
    </Node>
  );
};

interface MirrorProps {
  /** Where it lies at first, in its scene. */
  at: readonly [x: number, y: number];
  /** How far the glass reaches from its middle. */
  radius?: number;
  /** What is seen through it, placed as on the scene. */
  children: unknown;
}

/** A magnifier that the player drags over a scene ("scene1") to see what is hidden there. The scene's last child. */
export const Mirror = ({ at: [x, y], radius = 130, children }: MirrorProps): NodeData => {
  const grip = radius * 0.75;
  const side = 2 * radius + grip;
  return (
    <Node
      name="perspectiveMirror"
      at={[x, y]}
      size={[side, side]}
      anchor={[radius / side, (radius + grip) / side]}
      components={[{ type: 'PolygonCollider', points: outline(radius, grip), limitsTouches: true }]}
    >
      <Mask name="mask" shape="ellipse" size={[2 * radius, 2 * radius]}>
        <Node name="view" at={[-x, -y]}>
          {children}
        </Node>
      </Mask>
      <Node name="glass" picture={glass(radius, grip)} />
    </Node>
  );
};

/** A finger takes the glass, its rim and the handle, and nothing of the corners of their box. */
function outline(radius: number, grip: number) {
  const rim = Array.from({ length: 15 }, (_, i) => {
    const angle = ((i + 1) * Math.PI) / 8 - Math.PI / 4;
    return { x: Math.round((radius + 14) * Math.cos(angle)), y: Math.round((radius + 14) * Math.sin(angle)) };
  });
  const end = radius + grip;
  return [...rim, { x: end - 56, y: -end }, { x: end, y: -end }, { x: end, y: 56 - end }];
}

const glass = (radius: number, grip: number) => {
  const [from, to] = [radius * 0.74, radius + grip - 24];
  const handle = `M${from} ${from}L${to} ${to}`;
  return (
    <g>
      {stroke(handle, 44)}
      {stroke(handle, 32, '#E58A3C')}
      {stroke(`M${from + 24} ${from + 10}L${to - 4} ${to - 18}`, 7, '#FFC98A')}
      <circle r={radius} {...inked('none', 26)} />
      <circle r={radius} {...inked('none', 14)} stroke="#FFD34E" />
      {stroke(`M${-radius * 0.72} ${-radius * 0.2}Q${-radius * 0.6} ${-radius * 0.6} ${-radius * 0.2} ${-radius * 0.72}`, 12, '#ffffffb3')}
    </g>
  );
};
