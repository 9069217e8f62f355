import { inked, stroke } from 'art';
import { Mask, Node, type NodeProps, Sprite } from 'engine/scene';
import type { ComponentData, NodeData } from 'jsx';
import { Reach } from './things';

interface PricedProps extends NodeProps {
  /** "answerPhone" has its details in "phoneDetail". */
  name: `answer${string}`;
  /** What the strip calls it: a phrase. */
  say: string;
  /** What it adds to the sum. */
  price: number;
  touch?: readonly [width: number, height: number];
  /** Found only through the `Mirror` that it lies in. */
  inMirror?: boolean;
  /** Whatever else happens when it is found, in the words of `ToolAnswer`. */
  answer?: Omit<ComponentData, 'type'>;
}

/** Something with a price, to be found. */
export const Priced = ({ say, price, inMirror, answer, picture, components = [], children, ...props }: PricedProps): NodeData => {
  const tool: ComponentData = { type: 'ToolAnswer', answerText: say, priceNum: price, ...(inMirror && { triggerType: 1 }), ...answer };
  return Reach({
    ...props,
    // The strip asks for the picture by the thing's name.
    picture: typeof picture === 'string' && picture.startsWith('<') ? { art: picture, name: props.name } : picture,
    components: [...components, tool],
    children: [children, inMirror && <Sprite name="circle" size={props.touch ?? props.size ?? [120, 120]} hidden />],
  });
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
  const whole = 2 * radius + grip;
  return (
    <Node name="perspectiveMirror" at={[x, y]} size={[whole, whole]} anchor={[radius / whole, (radius + grip) / whole]}>
      <Mask name="mask" shape="ellipse" size={[2 * radius, 2 * radius]}>
        <Node name="view" at={[-x, -y]}>
          {children}
        </Node>
      </Mask>
      <Node name="glass" picture={glass(radius, grip)} />
    </Node>
  );
};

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
