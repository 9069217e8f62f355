/** What all drawings share; one import gives it all. */
/** Gradients and clips without thinking of ids. */
export { keep, once } from 'jsx';
/** Gradients to fill with, painting inside a shape, cutting a piece out of a scene. */
export * from './paint';
/** Where a drawing sits, and its shadow. */
export * from './put';
/** Lines, inked shapes, limbs, outlines. */
export * from './shapes';
/** Size of the screen, the ink line, colours and how they mix. */
export * from './style';
