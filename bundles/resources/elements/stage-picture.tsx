/*
 * Three siblings share one place and size. The plain theatre comes first, then the sprite "cover",
 * which gets no picture here, then the node "stage" with its StageCurtain component. Inside the
 * mask, one drawing of half a curtain serves both sides, flipped for the left one, and the golden
 * frame follows the mask so that it is not cut by it.
 */
import { clear, drapes, theatre, wash } from 'art';
import { Mask, Node, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Board } from './board';

/**
 * The shift brings the drawing's middle to the origin: 307 is half of the height 614, so a new
 * height needs a new shift.
 */
const empty = { art: <g transform="translate(-375 -307)">{theatre({ floor: 500, height: 614 })}</g>, density: 0.5, name: 'emptyStage' };

/** Half of a closed curtain; its open edge is 0. */
const Curtain = ({ height }: { height: number }) => (
  <g>
    <rect y={-height / 2} width={310} height={height} fill={wash(['#F4606A', '#B92A5C'])} />
    {[24, 86, 148, 210, 272].map((x) => (
      <rect x={x} y={-height / 2} width={26} height={height} fill={clear('#7E1A48', 0.4)} />
    ))}
  </g>
);

interface Props {
  y: number;
  size: readonly [width: number, height: number];
}

/** A little stage in a golden frame, whose curtains open on the sprite "cover". */
export const StagePicture = ({ y, size: [width, height] }: Props): NodeData[] => [
  <Sprite name="empty" picture={empty} at={[0, y]} size={[width, height]} anchor={[0.5, 0.5]} />,
  <Sprite name="cover" at={[0, y]} size={[width, height]} anchor={[0.5, 0.5]} />,
  <Node name="stage" at={[0, y]} size={[width, height]} components={[{ type: 'StageCurtain' }]}>
    <Mask name="window" size={[width, height]}>
      <Node name="left" picture={<Curtain height={height} />} flip />
      <Node name="right" picture={<Curtain height={height} />} />
      <Node name="drapes" picture={<g transform={`translate(${-width / 2} ${-height / 2})`}>{drapes(width, height)}</g>} />
    </Mask>
    <Board name="frame" piece="frame" size={[width + 36, height + 40]} at={[0, -2]} />
  </Node>,
];
