/** What the scripts of the story chapter import. */
export { type FindFlow, withFinds } from './finds';
export type { SetDragOptions } from './propDrags';
export { type Framing, withStory } from './story';
