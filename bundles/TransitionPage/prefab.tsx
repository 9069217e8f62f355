import { fill, keep, mascot } from 'art';
import { Node, Sprite } from 'engine/scene';
import { Juggling } from '../resources/elements/juggling';
import { Words } from '../resources/elements/words';

/** More than any window shows, also one that is turned while the curtain is closed. */
const width = 4800;
const height = 2000;

const folds = keep(
  <linearGradient gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="75" y2="0" spreadMethod="repeat">
    <stop offset="0" stop-color="#9C1546" />
    <stop offset=".42" stop-color="#E8405A" />
    <stop offset=".58" stop-color="#D8344F" />
    <stop offset="1" stop-color="#9C1546" />
  </linearGradient>,
);
const spot = keep(
  <radialGradient gradientUnits="userSpaceOnUse" cx="0" cy="-80" r="900">
    <stop offset="0" stop-color="#FFD98A" stop-opacity=".6" />
    <stop offset=".55" stop-color="#FF8A5A" stop-opacity=".1" />
    <stop offset="1" stop-color="#3A0E4A" stop-opacity=".55" />
  </radialGradient>,
);

/** Two halves of a heavy curtain, closed, with a pool of light. */
const Curtain = () => (
  <g>
    {fill(`M${-width / 2} ${-height / 2}H${width / 2}V${height / 2}H${-width / 2}Z`, folds)}
    <path d={`M0 ${-height / 2}V${height / 2}`} stroke="#6E0E3A" stroke-width={7} />
    <rect x={-width / 2} y={-height / 2} width={width} height={height} fill={spot} />
  </g>
);

export default (
  <Node name="TransitionPage" size={[750, 1334]} edges="fill" components={[{ type: 'TransitionPage' }]}>
    <Node name="bg" size={[width, height]} blocks picture={{ art: <Curtain />, density: 0.4 }} />
    <Sprite name="logo" at={[0, 60]} natural components={[{ type: 'Logo' }]} />
    <Node name="host" at={[4, 392]} picture={mascot({ scale: 0.92, mood: 'wink' })} />
    <Juggling at={[0, -300]} />
    <Words at={[0, -410]} size={[680, 60]} fontSize={42} say="added.curtain" text="下一场，马上开演……" />
  </Node>
);
