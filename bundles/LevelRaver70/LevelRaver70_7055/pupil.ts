import { crowd, type Person } from 'art';

const everybody = crowd(20, 'sunflower class', { age: ['boy', 'girl'] });

/** Even numbers are boys. */
export const pupil = (number: number, own: Person = {}): Person => ({ ...everybody[number], glasses: undefined, ...own });

/** Made up to match an exhibit. */
export const madeOf = (colour: `#${string}`, hairColour: string = colour): Person => ({ skin: colour, hairColour, marks: [] });
