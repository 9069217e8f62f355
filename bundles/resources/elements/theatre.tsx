import { drape, stageBack, swags, type Tone } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Board } from './board';
import { Words } from './words';

/** More than any window shows. */
const width = 2600;
const above = 1500;
const below = 800;

/** Soft, so few pixels do. One picture serves every screen that stands on a stage. */
const back = {
  art: (
    <g transform={`translate(${-width / 2} ${-above})`}>{stageBack({ width, height: above + below, floor: above, light: width / 2 })}</g>
  ),
  name: 'stage',
  density: 0.4,
};

/** Hangs from the floor's height upwards. */
const curtain = { art: <g transform="translate(0 -1180)">{drape({ floor: 1180, above: 320 })}</g>, name: 'curtain', density: 1 };
const bows = { art: <g transform="translate(-375 0)">{swags()}</g>, name: 'bows', density: 1 };

/** The theatre that all screens stand in; `floor` is where its boards begin, from the middle of the screen. */
export const Theatre = ({ floor = -513 }: { floor?: number }): NodeData[] => [
  <Node name="stage" at={[0, floor]} picture={back} />,
  <Node name="left" at={[0, floor]} edges={{ left: 0 }} picture={curtain} />,
  <Node name="right" at={[0, floor]} edges={{ right: 0 }} flip picture={curtain} />,
  // Wide windows show the neighbours.
  ...[-1500, -750, 750, 1500, 0].map((x) => <Node name="bows" at={[x, 0]} edges={{ top: 0 }} picture={bows} />),
];

/** What a screen is about, at its upper edge between the round buttons. */
export const Title = ({ say, tone = 'red', top = 102 }: { say?: string; tone?: Tone; top?: number }) => (
  <Board name="title" piece="ribbon" tone={tone} at={[35, 0]} size={[500, 115]} edges={{ top }}>
    <Words name="text" say={say} at={[0, 13]} size={[320, 76]} fontSize={46} outlineWidth={6} />
  </Board>
);
