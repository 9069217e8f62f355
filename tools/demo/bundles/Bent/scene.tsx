/*
 * Draws two green limbs side by side on black, both from one rig. The left lower bone rests at -90
 * and its animation adds 60 over half a second, which brings it to the -30 at which the right one
 * rests. It plays once, so after that the two can be compared pixel by pixel.
 */
import { Canvas, Figure, Node } from 'engine/scene';
import type { RigData, RigKey } from 'jsx';

const bone = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const turned = (time: number, rotation: number): RigKey => ({ ...bone, time, rotation });

const limb = (rotation: number): RigData => ({
  bones: [
    { ...bone, name: 'upper' },
    { ...bone, name: 'lower', parent: 'upper', y: 60, rotation },
  ],
  slots: [{ name: 'sleeve', bone: 'upper', attachment: 'sleeve' }],
  attachments: {
    sleeve: { x: 0, y: 0, tube: { bones: ['upper', 'lower'], colour: '#00ff00', width: 20, shift: 0, start: 0, end: 60, cap: 'round' } },
  },
  animations: { stretch: { duration: 0.5, playTimes: 1, bones: { lower: [turned(0, 0), turned(0.5, 60)] }, slots: {} } },
});

/** On the left a limb stretches, until it is as the one on the right has always been. */
export default (
  <Canvas>
    <Node name="night" size={[750, 1334]} picture={<rect x={-8} y={-8} width={16} height={16} fill="#000" />} />
    <Figure name="stretches" rig={limb(-90)} animation="stretch" loop={false} at={[-200, 0]} />
    <Figure name="stands" rig={limb(-30)} at={[200, 0]} />
  </Canvas>
);
