/** The cat, which knows what it is worth, and the dog, which works for nothing. */
import { type AnimalOptions, animalRig, drawRig, fill, puff, shape } from 'art';

/** One moment of the cat. */
const cat = (face: AnimalOptions['face'], tail: number, head = 0) =>
  drawRig(
    animalRig('calico', {
      pose: 'sit',
      face,
      scale: 0.62,
      names: { now: { duration: 1, parts: { tail: { turn: [tail, tail] }, head: { turn: [head, head] } } } },
    }),
    'now',
  );
/**
 * Two still pictures that differ only in the tail, 0 and 24; changing between them makes it flick.
 */
export const waiting = [cat('smug', 0), cat('smug', 24)];
/**
 * Here face, tail and head all differ, so the change reads as a nod.
 */
export const atWork = [cat('silly', 0, -14), cat('laugh', 12, -4)];

export const lather = shape(puff(0, 0, 26, 14, 7, 0.2), '#FFFFFF', 5) + fill(puff(4, 2, 16, 7, 6, 0.4), '#DDF0FF');

/**
 * Every list of moves ends on the value it began with, so the 0.7 seconds can repeat without a
 * jump. The tail swings twice while the head goes out and back once.
 */
export const dog = animalRig('husky', {
  pose: 'sit',
  face: 'silly',
  scale: 0.8,
  names: {
    idle: 'idle',
    animation: {
      duration: 0.7,
      face: 'silly',
      parts: {
        head: { turn: [4, 16, 4], x: [0, 12, 0], y: [0, 4, -6, 0] },
        tail: { turn: [-18, 22, -18, 22, -18] },
        whole: { turn: [0, 3, 0] },
      },
    },
  },
});

export const fly = animalRig('fly', { scale: 0.42, names: { animation: 'idle' } });
