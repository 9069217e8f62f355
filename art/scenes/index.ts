/** stage, figure, stand: what levels are composed with */

/** home({ done }), the room that the player repairs */
export * from './home';
export * from './stage';
/** still('wedding') is a whole little scene, shot('wedding') its best part for a frame */
export * from './stills';
