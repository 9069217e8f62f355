/** The last number: all twelve together, hand on heart, and everything that they have sung about. */
import { animal, effect, type Person, person, put, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { halo } from 'art/places/brush';

const colours = ['#E8303F', '#FF9F2E', '#FFD93B', '#3CC26A', '#3F8CE8', '#8A5AD0'];
const rainbow = colours
  .map((colour, i) => stroke(`M${22 + i * 24} 900V690A${353 - i * 24} ${353 - i * 24} 0 0 1 ${728 - i * 24} 690V900`, 26, colour))
  .join('');
const string = (x: number) => stroke(`M${x} 196V290`, 5, '#FFE9A8');

const rows = [
  { y: 560, from: 112, apart: 105 },
  { y: 722, from: 70, apart: 122 },
];
const handOnHeart: Person['pose'] = { arms: [{ to: 'chest' }, { to: 'belly' }], hands: ['open', 'open'], turn: 0 };

function singing(singer: Person, i: number) {
  const who: Person = { ...singer, scale: 0.62, pose: handOnHeart };
  const { y, from, apart } = rows[Math.floor(i / 6)];
  const [, face] = inParts(who).at('face');
  return put(person(who), { x: from + (i % 6) * apart, y: y - face });
}

export const gala = (singers: readonly Person[]) =>
  halo(375, 640, 640, '#FFE2A0', 0.75) +
  rainbow +
  string(286) +
  thing('moon', { x: 250, y: 330, size: 130 }) +
  string(500) +
  thing('star', { x: 500, y: 330, size: 110 }) +
  singers.map(singing).join('') +
  thing('butterfly', { x: 322, y: 480, size: 80, turn: -14 }) +
  thing('tomato', { x: 196, y: 640, size: 84, turn: 16 }) +
  thing('rose', { x: 560, y: 768, size: 84, turn: 70 }) +
  thing('taxi', { x: 112, y: 985, size: 200 }) +
  thing('sailboat', { x: 640, y: 975, size: 210 }) +
  thing('snowman', { x: 300, y: 985, size: 210 }) +
  put(effect('tears'), { x: 300, y: 949, scale: 0.46 }) +
  thing('umbrella', { x: 300, y: 832, size: 130 }) +
  animal('panda', { x: 478, y: 1085, pose: 'cheer', face: 'laugh', scale: 0.86 }) +
  thing('balloon', { x: 545, y: 880, size: 110 });
