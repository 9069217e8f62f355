/** What the scene of a `LevelSnapshot` has beside its people. */
import { both, box, clear, fill, ink, stroke } from 'art';
import { Label, Node, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Pill } from './gauges';
import { spot } from './place';
import { Words } from './words';

const number = { fontSize: 30, colour: '#ffffff', bold: true, outline: ink, outlineWidth: 4 };
const filling = { art: fill(box(-96, -19, 192, 38, 19), '#FF5F7A'), name: 'filling' };

/** A bar with its number on it, in the clock's place. */
export const Satisfaction = (): NodeData => (
  <Node name="satisfaction" size={[256, 104]} edges={{ left: 22, top: 118 }}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={268} mark="heart" />}>
      <Sprite name="satisfactionProgress1" at={[26, 0]} picture={filling} fill="horizontal" fillRange={0} />
      <Label name="weightLabel" at={[16, 0]} anchor={[1, 0.5]} text="0" {...number} />
      <Label name="weightText" at={[16, 0]} anchor={[0, 0.5]} text="/100" {...number} />
      <Words name="caption" say="common.satisfaction" at={[26, 38]} size={[190, 28]} />
    </Node>
  </Node>
);

const corners = 'M-296 -300V-390H-206M-296 300V390H-206M-296 0H-266M0 -390V-360M0 390V360';
const brackets = both(stroke(corners, 20, clear(ink, 0.5))) + both(stroke(corners, 11, '#FFFFFF'));

/** The camera finds its focus. */
export const Viewfinder = (): NodeData => <Node name="#m3" at={spot(375, 730)} picture={{ art: brackets, density: 0.7 }} hidden />;
