import { audience, drape, type Mood, mascot, stageBack, swags, type Tone } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Board } from './board';
import { Words } from './words';

/** Twelve folds of the cloth, more than an upright screen shows. Beside them wide windows see the same without the light. */
const width = 1128;
const above = 1500;
const below = 800;

/** Soft, so few pixels do. These pictures serve every screen that stands on a stage. */
const wall = (name: string, light: number, seam: number) => ({
  art: (
    <g transform={`translate(${-width / 2} ${-above})`}>{stageBack({ width: width + seam, height: above + below, floor: above, light })}</g>
  ),
  seen: [-width / 2, -above, width + seam, above + below] as const,
  name,
  density: 0.4,
});
const back = wall('stage', width / 2, 0);
/** Reaches a little under its neighbour, towards the light. */
const side = wall('side', -width, 8);

/** Hangs from the floor's height upwards. */
const curtain = { art: <g transform="translate(0 -1180)">{drape({ floor: 1180, above: 320 })}</g>, name: 'curtain', density: 1 };
const bows = { art: <g transform="translate(-375 0)">{swags()}</g>, name: 'bows', density: 1 };

/** Where wide windows show the same again, and the middle itself. */
const neighbours = [-2250, -1500, -750, 750, 1500, 2250, 0];

/** Heads of the first row; only long screens show that far down. */
const heads = { art: audience({ y: 0, width: 750 }), name: 'audience', density: 1.1 };

/** The theatre that all screens stand in: `floor` is where its boards begin, `row` where the first row sits, both from the middle of the screen; or how far the row is above its lower edge. */
export const Theatre = ({
  floor = -513,
  row = { at: -890 },
}: {
  floor?: number;
  row?: { at: number } | { bottom: number };
}): NodeData[] => [
  ...[-2, 2, -1, 1].map((x) => <Node name="side" at={[x * width, floor]} flip={x > 0} picture={side} />),
  <Node name="stage" at={[0, floor]} picture={back} />,
  <Node name="left" at={[0, floor]} edges={{ left: 0 }} picture={curtain} />,
  <Node name="right" at={[0, floor]} edges={{ right: 0 }} flip picture={curtain} />,
  ...neighbours.map((x) => (
    <Node name="audience" at={[x - 375, 'at' in row ? row.at : 0]} edges={'bottom' in row ? row : undefined} picture={heads} />
  )),
  ...neighbours.map((x) => <Node name="bows" at={[x, 0]} edges={{ top: 0 }} picture={bows} />),
];

/** A painted place ends somewhere; on a wide window it stands on the stage like a set, between these. */
export const Wings = ({ floor = -513, width = 1040 }: { floor?: number; width?: number }): NodeData[] => [
  <Node name="leftWing" at={[-width / 2, floor]} flip picture={curtain} />,
  <Node name="rightWing" at={[width / 2, floor]} picture={curtain} />,
];

/** What a screen is about, at its upper edge between the round buttons. */
export const Title = ({ say, tone = 'red', top = 102 }: { say?: string; tone?: Tone; top?: number }) => (
  <Board name="title" piece="ribbon" tone={tone} at={[52, 0]} size={[536, 115]} edges={{ top }}>
    <Words name="text" say={say} at={[0, 14]} size={[364, 66]} fontSize={46} outlineWidth={6} />
  </Board>
);

const bob = {
  name: 'bob',
  duration: 3,
  loop: true,
  tracks: [
    {
      path: '',
      field: 'angle',
      keys: [
        [0, -3],
        [0.75, 3],
        [1.5, -3],
        [2.25, 3],
        [3, -3],
      ],
    },
    {
      path: '',
      field: 'scaleY',
      keys: [
        [0, 1],
        [0.75, 1.03],
        [1.5, 1],
        [2.25, 1.03],
        [3, 1],
      ],
    },
  ],
};

/** The host looks over what lies before him, where the screen is long enough. `y` is the upper edge of that. */
export const Host = ({ y, mood = 'laugh' }: { y: number; mood?: Mood }) => (
  <Node name="host" at={[0, y]} components={[{ type: 'LongScreen' }, { type: 'ClipPlayer', clips: [bob], playOnLoad: 'bob' }]}>
    <Node name="mascot" at={[0, 24]} picture={mascot({ mood, scale: 0.8 })} />
  </Node>
);
