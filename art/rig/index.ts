/** Figures that move. drawRig(rig, 'walk', seconds) is one moment of any of them, puppet({ parts, animations }) a simple one of one's own. */
export { drawRig, inkLine, placesOf } from './frame';
export type { Motion, Play } from './motion';
export { type Part, type Puppet, puppet } from './puppet';
