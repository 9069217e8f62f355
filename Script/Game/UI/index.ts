/** Components that any screen may be written with. */
export * from './Caption';
