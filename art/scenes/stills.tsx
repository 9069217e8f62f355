/**
 * Little scenes of the game: still('wedding') fills a screen; covers and end pictures are cut out of it with shot('wedding').
 * People stand between y 1000 and 1130; what matters lies between y 470 and 1130.
 */

import { animal } from '../animals';
import { colours, type Shot, shadow } from '../base';
import { effect } from '../effects';
import type { Person } from '../people';
import { place } from '../places';
import { thing } from '../things';
import { stand } from './stage';

const boy: Person = { age: 'boy', hair: 'spiky', hairColour: '#3B2A33', top: { kind: 'hoodie', colour: colours.orange } };

const stills = {
  /** The bride has found the better man. */
  wedding: () => (
    <>
      {place('wedding-hall')}
      {stand(
        { age: 'woman', hair: 'wavy', hairColour: '#E9B44C', hat: 'veil', face: 'love', top: { kind: 'wedding' }, pose: 'give' },
        245,
        1080,
      )}
      {shadow(110, 470, 1082, 0.2)}
      {animal('pig', { x: 470, y: 1080, pose: 'upright', face: 'happy', scale: 1.55 })}
      {thing('topHat', { x: 476, y: 716, size: 120, turn: 8 })}
      {effect('hearts', { x: 445, y: 590, scale: 0.9 })}
      {stand(
        {
          age: 'man',
          hair: 'side',
          hairColour: '#3A2C3A',
          face: 'sobbing',
          top: { kind: 'suit' },
          bottom: { kind: 'trousers', colour: '#4D5C8C' },
          pose: 'beg',
          scale: 0.8,
          flip: true,
        },
        655,
        1120,
      )}
    </>
  ),
  /** Somebody knocked. It was not the postman. */
  haunted: () => (
    <>
      {place('haunted-room')}
      {animal('ghost', { x: 500, y: 960, face: 'silly', scale: 1.6 })}
      {stand({ ...boy, face: 'scared', pose: 'shock', top: { kind: 'pyjamas' }, shoes: 'bare', scale: 1.1 }, 230, 1100)}
    </>
  ),
};
type StillName = keyof typeof stills;
export const stillNames = Object.keys(stills) as StillName[];

/** What covers and end pictures show of each: the middle (x, y) and the height of the cut. */
const cuts: Record<StillName, Shot['cut']> = {
  wedding: [400, 800, 660],
  haunted: [375, 825, 660],
};

export const still = (name: StillName) => stills[name]();

/** The best part of a scene, for a frame or a cover. */
export const shot = (name: StillName, cut = cuts[name]): Shot => ({ art: still(name), cut });
