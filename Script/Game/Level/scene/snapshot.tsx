/** What the scene of a `LevelSnapshot` has beside its people. */
import { both, clear, ink, stroke } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Score } from './gauges';
import { spot } from './place';

/** The score stands in the clock's place. */
export const Satisfaction = (): NodeData => (
  <Score say="common.satisfaction" mark="heart" outOf={100} width={268} edges={{ left: 22, top: 118 }} />
);

const corners = 'M-296 -300V-390H-206M-296 300V390H-206M-296 0H-266M0 -390V-360M0 390V360';
const brackets = both(stroke(corners, 20, clear(ink, 0.5))) + both(stroke(corners, 11, '#FFFFFF'));

/** The camera finds its focus. */
export const Viewfinder = (): NodeData => <Node name="#m3" at={spot(375, 730)} picture={{ art: brackets, density: 0.7 }} hidden />;
