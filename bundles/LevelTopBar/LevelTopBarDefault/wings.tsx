import { drape, stageBack, swags } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';

/** More than any window shows beside a level. */
const width = 1880;
const height = 1334;
const floor = 1180;

/** Coarser than the hall's own: every phone keeps them in memory, and only wide windows show them. */
const back = { art: stageBack({ width, height, floor, light: -width }), seen: [0, 0, width, height] as const, name: 'cloth', density: 0.2 };
const curtain = { art: drape({ floor: height - 70 }), name: 'curtain', density: 0.7 };
const bows = { art: <g>{swags()}</g>, name: 'bows', density: 0.7 };
const post = {
  art: <path d="M0 0H14V40H0Z" fill="#FFC94A" stroke="#3B1B20" stroke-width={4} />,
  seen: [-2, 10, 18, 20] as const,
  name: 'post',
};

/** The hall's curtains on either side of the stage. They hide whatever sticks out of it, from eyes and fingers. */
export const Wings = (): NodeData[] =>
  (['left', 'right'] as const).map((side) => (
    <Node
      name={`${side}Wing`}
      size={[width, height]}
      flip={side === 'left'}
      edges={{ [side]: -width }}
      components={[{ type: 'WideWindow' }]}
      blocks
    >
      <Node name="hung" at={[-width / 2, height / 2]}>
        <Node name="cloth" picture={back} />
        <Node name="curtain" at={[8, 0]} picture={curtain} />
        {[22, 772, 1522].map((x) => (
          <Node name="bows" at={[x, 0]} picture={bows} />
        ))}
        <Node name="post" at={[-2, 0]} anchor={[0, 1]} size={[18, height]} picture={post} />
      </Node>
    </Node>
  ));
