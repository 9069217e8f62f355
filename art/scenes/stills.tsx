/**
 * Little scenes of the game: still('wedding') fills a screen; covers and end pictures are cut out of it with shot('wedding').
 * People stand between y 1000 and 1130; what matters lies between y 470 and 1130.
 */

import { animal } from '../animals';
import { colours, type Shot, shadow } from '../base';
import { effect } from '../effects';
import { type Person, person } from '../people';
import { place } from '../places';
import { piece, thing } from '../things';
import { stand } from './stage';

const boy: Person = { age: 'boy', hair: 'spiky', hairColour: '#3B2A33', top: { kind: 'hoodie', colour: colours.orange } };
const mum: Person = {
  age: 'woman',
  hair: 'bun',
  hairColour: '#5A3527',
  top: { kind: 'apron', colour: colours.red, second: colours.yellow },
  bottom: { kind: 'trousers', colour: '#6A4C7D' },
};
const grandpa: Person = { age: 'grandpa', beard: 'moustache', top: { kind: 'undershirt' }, bottom: { kind: 'dotted' }, shoes: 'bare' };

const stills = {
  /** Grandpa has not laughed for ten years; now a hen sits on his head. */
  hen: () => (
    <>
      {place('living-room')}
      {stand({ ...grandpa, face: 'laughing', pose: 'cheer' }, 300, 1090)}
      {animal('chicken', { x: 300, y: 660, face: 'smug', scale: 0.95 })}
      {stand({ ...boy, face: 'laughing', pose: 'jump' }, 560, 1110)}
      {animal('cat', { x: 100, y: 1110, pose: 'sit', face: 'dizzy', scale: 0.75 })}
      {effect('confetti', { x: 470, y: 640, scale: 1.3 })}
      {effect('confetti', { x: 130, y: 620, scale: 1.1, turn: 80, colour: colours.green })}
    </>
  ),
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
  /** Mum looks for somebody. */
  slipper: () => (
    <>
      {place('living-room', { wall: '#F3C48A' })}
      {stand({ ...mum, face: 'furious', pose: 'scold' }, 250, 1080)}
      {thing('sandal', { x: 395, y: 690, size: 130, turn: -30 })}
      {stand({ ...boy, face: 'scared', pose: 'hide' }, 580, 1100)}
      {thing('potPlant', { x: 690, y: 1060, size: 150 })}
      {animal('dog', { x: 440, y: 1150, pose: 'sit', face: 'smug', scale: 0.8 })}
    </>
  ),
  /** A bath for two. */
  bath: () => (
    <>
      {place('bathroom', { accent: colours.pink })}
      {person({
        x: 240,
        y: 1020,
        age: 'man',
        hair: 'curly',
        hairColour: '#5A3527',
        beard: 'stubble',
        face: 'relieved',
        top: { kind: 'bare' },
        pose: 'hips',
      })}
      {shadow(300, 375, 1098, 0.2)}
      {animal('crocodile', { x: 430, y: 850, face: 'happy', scale: 1.15 })}
      {piece('bathtub', { x: 370, y: 1100, scale: 1.4 })}
      {effect('sparkles', { x: 620, y: 640 })}
    </>
  ),
  /** The teacher sleeps, so the frog takes over. */
  school: () => (
    <>
      {place('classroom')}
      {stand(
        { age: 'man', hair: 'fringe', glasses: 'round', face: 'asleep', top: { kind: 'cardigan', colour: colours.green }, pose: 'stand' },
        210,
        1060,
      )}
      {shadow(150, 540, 1092, 0.2)}
      {piece('desk', { x: 540, y: 1090, scale: 1.25 })}
      {animal('frog', { x: 540, y: 962, face: 'laugh', scale: 1.35 })}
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
  /** He has forgotten the tin opener. */
  island: () => (
    <>
      {place('island')}
      {stand(
        {
          age: 'man',
          hair: 'messy',
          hairColour: '#8A5A3C',
          beard: 'full',
          face: 'begging',
          top: { kind: 'bare' },
          bottom: { kind: 'shorts', colour: colours.red },
          shoes: 'bare',
          pose: 'beg',
        },
        300,
        1080,
      )}
      {thing('can', { x: 480, y: 1050, size: 130 })}
    </>
  ),
  /** The patient feels much better. */
  hospital: () => (
    <>
      {place('hospital-room')}
      {stand({ ...grandpa, face: 'cheeky', pose: 'dance', top: { kind: 'pyjamas', colour: colours.mint } }, 260, 1090)}
      {stand(
        {
          age: 'woman',
          build: 'big',
          hat: 'nurse',
          hair: 'bob',
          hairColour: '#4A2F2B',
          face: 'shocked',
          top: { kind: 'nurse' },
          pose: 'shock',
        },
        560,
        1080,
      )}
      {effect('notes', { x: 410, y: 620, scale: 1.1 })}
    </>
  ),
};
export type StillName = keyof typeof stills;
export const stillNames = Object.keys(stills) as StillName[];

/** What covers and end pictures show of each: the middle (x, y) and the height of the cut. */
const cuts: Record<StillName, Shot['cut']> = {
  hen: [375, 765, 750],
  wedding: [400, 800, 660],
  slipper: [430, 830, 660],
  bath: [375, 770, 730],
  school: [375, 780, 680],
  haunted: [375, 825, 660],
  island: [340, 790, 680],
  hospital: [400, 790, 700],
};

export const still = (name: StillName) => stills[name]();

/** The best part of a scene, for a frame or a cover. */
export const shot = (name: StillName, cut = cuts[name]): Shot => ({ art: still(name), cut });
