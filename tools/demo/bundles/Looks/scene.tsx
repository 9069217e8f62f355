/*
 * Builds a grid of small cells, six to a row and 120 units apart, in which one feature of the
 * engine is shown per cell. The Looks component changes some of them later, finding them by name,
 * while the browser test finds them by number. The hidden spare at the end lends its picture and
 * its clones to those changes.
 */
import { Canvas, EditBox, Figure, Label, Mask, Node, ProgressBar, Sprite } from 'engine/scene';
import type { RigData } from 'jsx';

/**
 * Centred on the origin unless x and y say otherwise. The result is text, so boxes can be joined
 * with +, and the later one lies on top.
 */
const box = (width: number, height: number, fill: string, x = -width / 2, y = -height / 2) => (
  <rect x={x} y={y} width={width} height={height} fill={fill} />
);
const white = { art: box(80, 80, '#ffffff'), name: 'white' };
const red = { art: box(80, 80, '#ff0000'), name: 'red' };
/** Red on the left, blue on the right. */
const halves = { art: box(40, 80, '#ff0000', -40, -40) + box(40, 80, '#0000ff', 0, -40), name: 'halves' };
/** A red frame around white. */
const framed = {
  art: box(40, 40, '#ff0000') + box(20, 20, '#ffffff'),
  name: 'framed',
  insets: [10, 10, 10, 10] as [number, number, number, number],
};

/**
 * Has no x and y, so each bone of the arm states its own.
 */
const bone = { rotation: 0, scaleX: 1, scaleY: 1 };
/** An arm that goes down and then to the right. */
const arm: RigData = {
  bones: [
    { ...bone, name: 'upper', x: -30, y: -30 },
    { ...bone, name: 'lower', parent: 'upper', x: 0, y: 60, rotation: -90 },
  ],
  slots: [
    { name: 'sleeve', bone: 'upper', attachment: 'sleeve' },
    { name: 'hand', bone: 'lower', attachment: 'hand' },
    { name: 'ring', bone: 'lower', attachment: 'ring' },
  ],
  attachments: {
    sleeve: { x: 0, y: 0, tube: { bones: ['upper', 'lower'], colour: '#00ff00', width: 20, shift: 0, start: 0, end: 40, cap: 'butt' } },
    hand: { x: 0, y: 50, picture: box(20, 20, '#ff0000') },
    ring: { x: 0, y: 50, picture: box(8, 8, '#0000ff') },
  },
  animations: {},
};

/**
 * The index is the number by which the browser test knows a cell, so new cells belong at the end.
 * Index 7, for example, stands in the second row and second column, at -180, 380. Most pictures
 * are 80 wide, from -40 to 40, and the expected colours follow from that: a fill from 0.25 over
 * 0.5 covers -20 to 20, one upwards to 0.4 ends at -8, and two opacities of 128 leave a quarter of
 * the white. In "ordered" the red one is listed first but lies on top, because 0.5 is above -3.
 */
const cells = [
  <Node name="plain" picture={white} colour="#ff8000" />,
  <Node name="tint stays" picture={white} colour="#ff0000">
    <Node name="its child" picture={white} at={[0, -20]} scale={0.5} />
  </Node>,
  <Node name="half of half" opacity={128}>
    <Node picture={white} opacity={128} />
  </Node>,
  <Node name="clear" opacity={0}>
    <Node picture={red} />
  </Node>,
  <Node name="hidden" picture={red} hidden />,
  <Node name="turned" picture={halves} turn={90} />,
  <Node name="mirrored" picture={halves} flip />,
  <Node name="anchored" picture={red} anchor={[0, 0]} size={[40, 40]} />,
  <Node name="ordered">
    <Node picture={red} zIndex={0.5} />
    <Node picture={white} zIndex={-3} />
  </Node>,
  <Sprite name="across" picture={red} fill="horizontal" fillStart={0.25} fillRange={0.5} />,
  <Sprite name="upwards" picture={red} fill="vertical" fillStart={0} fillRange={0.4} />,
  <Sprite name="around" picture={red} fill="radial" fillStart={0} fillRange={0.25} />,
  <Sprite name="backwards" picture={red} fill="radial" fillStart={0} fillRange={-0.25} />,
  <Sprite name="sliced" picture={framed} sliced size={[80, 80]} />,
  <Sprite name="gray" picture={red} gray />,
  <Mask name="masked" size={[40, 40]}>
    <Node picture={red} />
  </Mask>,
  <Mask name="oval" size={[80, 80]} shape="ellipse">
    <Node picture={red} />
  </Mask>,
  <ProgressBar name="bar" bar={red} barAt={[-40, 0]} progress={0.5} totalLength={80} />,
  <Label name="label" text="█" fontSize={80} colour="#00ff00" />,
  <Figure name="arm" rig={arm} />,
  <Node name="moved" picture={red} />,
  <Node name="gone" picture={red} />,
  <Node name="mask off">
    <Mask name="window" size={[20, 20]}>
      <Node name="inside" picture={red} />
    </Mask>
  </Node>,
  <Sprite name="changed" picture={red} />,
  <Label name="rewritten" text="█" fontSize={80} colour="#00ff00" />,
  <Node name="freed" picture={{ art: box(80, 80, '#00ff00'), name: 'green' }} />,
  <EditBox name="greeting" size={[100, 40]} maxLength={3} />,
  // In its font this letter is a square.
  <Label name="lettered" text="i" font="Font/blocks" fontSize={80} colour="#00ff00" />,
];

/** One thing in each cell of a grid, in plain colours, so that a test can tell it by its pixels. */
export default (
  <Canvas components={[{ type: 'Looks' }]}>
    <Node name="night" picture={{ art: box(750, 1334, '#000000'), name: 'night' }} />
    {cells.map((cell, i) => (
      <Node name={`cell ${i}`} at={[-300 + (i % 6) * 120, 500 - Math.floor(i / 6) * 120]}>
        {cell}
      </Node>
    ))}
    <Node name="spare" hidden picture={white} />
  </Canvas>
);
