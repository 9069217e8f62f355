/** Elements for pictures and scenes, and the plain data that scenes and movable figures travel as. */
export type { JSX } from './jsx-runtime';
export { keep, once } from './keep';
export type * from './rig-data';
export type * from './scene-data';
