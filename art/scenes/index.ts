/** figure and stand: a person in parts, or with a shadow */
export * from './stage';
/** still('wedding') is a whole little scene, shot('wedding') its best part for a frame */
export * from './stills';
