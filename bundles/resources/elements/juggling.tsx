import { icon } from 'art';
import { Figure, type NodeProps } from 'engine/scene';
import type { NodeData, RigData } from 'jsx';

const still = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const lift = [0, 1, 2].map((i) => i * 0.2);

/** Three tomatoes that hop one after the other. */
const juggling: RigData = {
  bones: lift.map((_, i) => ({ name: `tomato${i}`, ...still, x: (i - 1) * 110 })),
  slots: lift.map((_, i) => ({ name: `tomato${i}`, bone: `tomato${i}`, attachment: 'tomato' })),
  attachments: { tomato: { x: 0, y: 0, picture: icon('tomato', { size: 92 }) } },
  animations: {
    animation: {
      duration: 1,
      playTimes: 0,
      bones: Object.fromEntries(
        lift.map((start, i) => [
          `tomato${i}`,
          [
            { time: 0, ...still },
            { time: start + 0.001, ...still },
            { time: start + 0.22, ...still, y: -76, rotation: 30 },
            { time: start + 0.44, ...still, scaleY: 0.86, scaleX: 1.1 },
            { time: start + 0.56, ...still },
            { time: 1, ...still },
          ],
        ]),
      ),
      slots: {},
    },
  },
};

/** Something is loading. */
export const Juggling = (props: NodeProps): NodeData => <Figure name="loading" rig={juggling} animation="animation" {...props} />;
