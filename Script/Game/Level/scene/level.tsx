import { type IconName, swatch } from 'art';
import { Canvas, Label, Node, type Picture } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Clock, Counter, Score, Steps } from './gauges';
import { placeSize, scenery } from './place';
import { Subtitle } from './speech';

interface LevelProps {
  /** The script's registered name. */
  name: string;
  /** The painted place behind everything. */
  place?: Picture;
  /** How large the background is, where it is panned further than a place reaches. */
  size?: readonly [width: number, height: number];
  /** Scale of the background at the start. */
  scale?: number;
  /** False for a level without a time limit. */
  clock?: boolean;
  /** Shows the steps that are left. Beside the clock there is room for one of `steps`, `counter` and `score`. */
  steps?: boolean;
  /** Shows how many things are done, beside this picture. */
  counter?: IconName | true;
  /** Shows how good it is already, as a bar with this phrase as its caption: "common.satisfaction". */
  score?: string;
  /** Lies before the background and stays when that is moved. */
  front?: unknown;
  /** On the background, whose middle is 0, 0. */
  children?: unknown;
}

const whole = { size: [750, 1334], edges: 'fill' } as const;
const inTheClocksPlace = { edges: { left: 22, top: 118 } };

/**
 * A level's scene, with all that the level classes look for: layers, clock, subtitle, curtain, and every sound of the
 * level. A node of the scene's own that is called like one of these takes its place.
 */
export const Level = (props: LevelProps): NodeData => {
  const { name, place, size = placeSize, scale, clock = true, steps, counter, score, front, children } = props;
  const placed = clock ? {} : inTheClocksPlace;
  const own = namesIn([children, front]);
  const unless = (called: string, usual: NodeData) => (own.has(called) ? [] : usual);
  return (
    <Canvas components={[{ type: name }, { type: 'AudioComponent', audiosClip: { $clip: '*' } }]}>
      <Node name="mainLayer" {...whole}>
        <Node name="mask" {...whole}>
          <Node name="bg" size={size} scale={scale}>
            {place && <Node name="place" picture={typeof place === 'string' ? scenery(place) : place} at={[-375, 667]} />}
            {children}
          </Node>
        </Node>
        {front}
        {clock && unless('timeLabel', <Clock />)}
        {steps && unless('stepLabel', <Steps />)}
        {counter && unless('numProgress', <Counter mark={counter === true ? undefined : counter} {...placed} />)}
        {score && unless('satisfactionProgress1', <Score say={score} {...placed} />)}
        {unless('subtitle', <Subtitle />)}
      </Node>
      {unless('black', <Curtain />)}
      <Node name="mask" {...whole} blocks hidden />
    </Canvas>
  );
};

/** Falls between two scenes, below the top bar. */
export const Curtain = (): NodeData => (
  <Node name="black" {...whole} picture={swatch('#1b0d12')} zIndex={20} hidden>
    <Label name="text" size={[620, 400]} fontSize={48} colour="#ffffff" bold />
  </Node>
);

function namesIn(nodes: unknown): Set<string> {
  const found = new Set<string>();
  const visit = (node: unknown) => {
    if (Array.isArray(node)) node.forEach(visit);
    else if (typeof node === 'object' && node !== null) {
      const { name, children } = node as NodeData;
      if (name) found.add(name);
      visit(children);
    }
  };
  visit(nodes);
  return found;
}
