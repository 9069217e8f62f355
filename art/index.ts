/**
 * The drawing kit. Every drawing is a string of SVG; a few words describe it:
 * `person({ age: 'grandma', face: 'angry' })`.
 */
export * from './animals';
export * from './base';
export * from './effects';
export * from './interface';
export * from './people';
export * from './places';
export * from './rig';
export * from './scenes';
export * from './things';
