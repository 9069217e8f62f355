/** The girl on the pipe, her neighbours from the top down, the guard and the barber. Their feet stand on 0, 0. */
import { figure, type Person, person, piece, put, solid, stranger, stroke, thing } from 'art';

/**
 * Used where a person brings no scale of their own. It is added in speaking, so a picture made
 * with person directly has to pass it or choose another.
 */
const scale = 0.72;
/**
 * Matches whole slot names, so hairSide needs its own entry beside hair. A head part that isn't
 * listed would be missing from the talking picture.
 */
const isHead = (slot: string) => /^(skull|tint|beard|hair|hairSide|wrinkles|mouth|moustache|nose|eyes|glasses|hat|brows|extra)$/.test(slot);

/** `talking` is the same head with its mouth open, to lie over the other. */
function speaking(who: Person) {
  // The person comes second so that a scale of their own wins: the cook stays at 0.8 instead of
  // 0.72.
  const small = { scale, ...who };
  // Both pictures share scale and pose, so the open mouth falls on the closed one.
  return { still: person(small), talking: figure({ ...small, mouth: 'talk' }, { only: isHead }) };
}

/**
 * Sets face, pose and holds together. Spread after other fields it replaces those three, and
 * anything written after it still goes on top.
 */
const holding = (art: string, face: Person['face']): Person => ({
  face,
  pose: { arms: [{ to: 'aside' }, { to: 'hip' }], hands: ['fist', 'fist'] },
  holds: { left: art },
});

/** Its grip lies at 0, 0. */
export const stick = solid(
  'M-11 40L-22 -180Q0 -204 22 -180L11 40Q0 48 -11 40Z',
  '#C98A4B',
  stroke('M-6 -170V-110M6 -130V-60', 4, '#96602F') + stroke('M-14 -14H14M-14 4H14M-14 22H14', 10, '#F2545B'),
);

/**
 * Spread into three pictures, so her pyjamas stay the same from the pipe to either ending. Of
 * these fields the shorn girl replaces just the hair.
 */
const she: Person = {
  who: 'jade',
  hair: 'long',
  top: { kind: 'pyjamas', colour: '#FFD34E' },
  bottom: { kind: 'pyjamas', colour: '#FFD34E' },
};
/**
 * Her limbs are given one by one instead of by a named pose, the legs as mirrored pairs: -84, 84
 * against 84, -84.
 */
export const girl = speaking({
  ...she,
  scale: 0.64,
  face: 'scared',
  pose: {
    arms: [
      { to: 'belly', x: -126, y: 10 },
      { to: 'chest', x: 84, y: 10 },
    ],
    hands: ['fist', 'fist'],
    legs: [
      [-84, 84],
      [84, -84],
    ],
    seated: true,
    turn: 1,
  },
});
export const savedGirl = person({ ...she, scale: 0.8, face: 'laughing', pose: 'cheer' });

export const strongman = speaking({ who: 'bruno', ...holding(thing('trophy', { size: 150, y: -50 }), 'smug'), scale: 0.68 });
export const selfieStar = speaking({ who: 'lola', ...holding(thing('phone', { size: 110, y: -36 }), 'cheeky') });
export const cook = speaking({ who: 'kim', ...holding(thing('spatula', { size: 150, y: -40 }), 'suspicious'), scale: 0.8 });
/** On the stove, seen from the front like it. */
export const stewPot =
  stroke('M-60 -34H60', 12, '#5A5470') +
  solid('M-50 -56H50V-16Q50 0 32 0H-32Q-50 0 -50 -16Z', '#E8584A') +
  solid('M-54 -54Q-44 -80 0 -80T54 -54Z', '#F4EBD8') +
  stroke('M0 -82V-90', 14, '#5A5470');
export const gamer = speaking({ who: 'ivan', ...holding(thing('gamepad', { size: 130, y: -26 }), 'sleepy') });

/**
 * The scale sits here because the fleeing boy takes the standing one's place on the same spot and
 * must not change size.
 */
const milo: Person = { who: 'milo', scale: 0.9 };
export const boy = speaking({ ...milo, face: 'begging', pose: 'stand' });
export const fleeingBoy = person({ ...milo, face: 'shocked', pose: 'run' });
/**
 * Drawn in one picture with the boy while he stands, and as a node by itself once he runs. Both
 * use this art, so the desk doesn't jump.
 */
export const desk = piece('table', { scale: 0.62, y: 10 }) + thing('openBook', { size: 90, y: -128 });

const felix: Person = { who: 'felix', face: 'smug' };
export const tycoon = speaking({ ...felix, pose: { arms: [{ to: 'hip' }, { to: 'hip' }], turn: 0 } });
export const leavingTycoon = person({
  ...felix,
  scale,
  pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'point'], turn: 0 },
});
export const housekeeper = speaking({ who: 'edna', top: { kind: 'apron' }, face: 'suspicious', pose: 'crossed', scale: 0.64 });

/**
 * The stranger comes first, so the build, moustache and uniform below replace whatever it brought.
 * The three guards share this base and keep one look.
 */
const officer: Person = {
  ...stranger('porter', { age: 'grandpa' }),
  build: 'plump',
  beard: 'moustache',
  hat: 'police',
  top: { kind: 'police' },
};
export const guard = speaking({ ...officer, face: 'happy', pose: 'shrug', scale: 0.8 });
/**
 * Takes the unarmed guard's place on the same spot, hence the same scale of 0.8.
 */
export const armedGuard = speaking({ ...officer, ...holding(put(stick, { turn: -14 }), 'angry'), scale: 0.8 });
export const proudGuard = person({ ...officer, ...holding(put(stick, { turn: -8 }), 'laughing'), scale: 0.9 });

/** All of them out in the street, each with what they came down for. */
const outside = (who: Person['who'], art = '', more: Partial<Person> = {}) =>
  person({
    who,
    face: 'laughing',
    pose: { arms: [{ to: 'above' }, { to: 'hip' }], hands: ['fist', 'fist'] },
    holds: { left: art },
    scale: 0.5,
    ...more,
  });
/**
 * The scene pairs these with six x positions by index, so the order of the keys decides who stands
 * where: noHomework is third and gets -106, beside the guard. A seventh neighbour would have no x.
 */
export const neighbours = {
  proudMuscles: outside('bruno', '', { pose: { arms: [{ to: 'high' }, { to: 'high' }], hands: ['fist', 'fist'] }, face: 'smug' }),
  betterLight: outside('lola', thing('phone', { size: 110, y: -36 }), { face: 'cheeky' }),
  // He jumps for joy, and is seen above the guard's stick.
  noHomework: put(outside('milo', '', { pose: 'cheer', scale: 0.6 }), { y: -85 }),
  safeCarrier: piece('safe', { scale: 0.4, y: -234 }) + outside('edna', '', { top: { kind: 'apron' }, face: 'angry', pose: 'cheer' }),
  bargainHunter: outside('kim', thing('cabbage', { size: 150, y: -50 })),
  rescuedPizza: outside('ivan', thing('pizza', { size: 140, y: -50 })),
};

const he: Person = { who: 'otto', hair: 'wild', hairColour: '#33283A', top: { kind: 'striped', colour: '#FFFFFF', second: '#E0344B' } };
/**
 * The scissors belong here and not to the shared look above, so the beaten barber, built from that
 * look, lies there without them.
 */
const prowling: Person = { ...he, ...holding(thing('scissors', { size: 190, turn: 180, y: -60 }), 'evil') };
/**
 * The scene uses this one picture eight times: as shas1 on the top storey and as the hidden shas
 * on storeys 2 to 8.
 */
export const barber = { name: 'barber', art: person({ ...prowling, scale }) };
export const loomingBarber = person({ ...prowling, scale: 1.3 });
export const beatenBarber = person({ ...he, hair: 'bowl', face: 'dizzy', pose: 'ground', scale: 0.8 });
export const shornGirl = person({ ...she, hair: 'bowl', face: 'crying', pose: 'ground', scale: 0.85 });
