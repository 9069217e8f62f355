import { star } from 'art';
import { Figure, Node } from 'engine/scene';
import type { RigData } from 'jsx';

const sparks = ['#FFD34E', '#FF8FB1', '#FFFFFF', '#6FD9C0', '#FFD34E', '#FF9F3F'];
const still = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

/** Little stars that fly apart and vanish, and a ring that widens. */
const burst: RigData = {
  bones: [
    { name: 'ring', ...still },
    ...sparks.flatMap((_, i) => [
      { name: `way${i}`, ...still, rotation: i * 60 + 15 },
      { name: `spark${i}`, parent: `way${i}`, ...still },
    ]),
  ],
  slots: [
    { name: 'ring', bone: 'ring', attachment: 'ring' },
    ...sparks.map((_, i) => ({ name: `spark${i}`, bone: `spark${i}`, attachment: `spark${i}` })),
  ],
  attachments: {
    ring: { x: 0, y: 0, picture: <circle r={26} fill="none" stroke="#FFF6DC" stroke-width={7} stroke-opacity={0.85} /> },
    ...Object.fromEntries(
      sparks.map((colour, i) => [
        `spark${i}`,
        { x: 0, y: 0, picture: <path d={star(5, 13, 0.5)} fill={colour} stroke="#3B1B20" stroke-width={3} /> },
      ]),
    ),
  },
  animations: {
    play: {
      duration: 0.36,
      playTimes: 1,
      bones: {
        ring: [
          { time: 0, ...still, scaleX: 0.3, scaleY: 0.3 },
          { time: 0.24, ...still, scaleX: 1.5, scaleY: 1.5, linear: true },
          { time: 0.36, ...still, scaleX: 0.01, scaleY: 0.01 },
        ],
        ...Object.fromEntries(
          sparks.map((_, i) => [
            `spark${i}`,
            [
              { time: 0, ...still, x: 8, scaleX: 0.4, scaleY: 0.4 },
              { time: 0.2, ...still, x: 58 + (i % 2) * 14, rotation: 120 },
              { time: 0.36, ...still, x: 74 + (i % 2) * 16, rotation: 220, scaleX: 0.01, scaleY: 0.01 },
            ],
          ]),
        ),
      },
      slots: {},
    },
  },
};

export default (
  <Node name="ClickPopup" size={[750, 1334]} edges="fill" components={[{ type: 'ClickPopup' }]}>
    <Node name="background" size={[750, 1334]} />
    <Figure name="ske" rig={burst} hidden />
    <Node name="content" size={[750, 1334]}>
      <Node name="skeShowing" />
      <Node name="skeHiding" hidden />
    </Node>
  </Node>
);
