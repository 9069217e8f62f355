/** The doctor, the patient who has looked it all up, and the squeaky hammer that settles their arguments. */
import { box, effect, fill, limb, type Person, person, put, shape, solid, stroke } from 'art';
import { inParts } from 'art/people/parts';

/** Its grip lies at 0, 0, its head above. */
export const hammer = put(
  limb('M0 24V-150', '#FFD23F', 18) +
    solid(box(-58, -208, 116, 76, 14), '#F2545B', stroke('M-36 -208v76M-18 -208v76M18 -208v76M36 -208v76', 4, '#B8303F')) +
    [-74, 52].map((x) => solid(box(x, -214, 22, 88, 10), '#FFD23F')).join(''),
  { scale: 1.15 },
);

/** Drawn facing right; `flip` is for whoever stands on the right. */
function duellist(who: Person, flip: boolean) {
  const parts = inParts(who);
  const armed = (wrist: [number, number], turn: number) =>
    put(parts.arm('Right', wrist, { hand: 'fist', holds: put(hammer, { turn }), elbow: 'low', slack: 1.08 }), { flip });
  const body = parts.only(/^(?!arm|hand|held)/, { face: 'evil', turn: 0.7 }) + parts.arm('Left', [-80, -206], { hand: 'fist' });
  return {
    parts,
    faceOnFloor: inParts({ ...who, pose: 'ground' }).at('face'),
    swinging: put(body, { flip }),
    raised: armed([146, -400], 4),
    striking: armed([166, -410], 72),
    knocked: person({ ...who, face: 'dizzy', pose: 'ground', turn: 0, flip }),
  };
}

export type Duellist = ReturnType<typeof duellist>;

export const doctor = duellist({ who: 'otto', top: { kind: 'doctor' }, face: 'smug' }, false);
export const doctorsBody = doctor.parts.body() + doctor.parts.arm('Left', [-88, -176]) + doctor.parts.arm('Right', [92, -178]);
export const patient = duellist(
  { who: 'bea', hair: 'bun', hairColour: '#F2C14E', top: { kind: 'cardigan', colour: '#A47CF0' }, face: 'suspicious' },
  true,
);

export const stars = { art: effect('stars', { scale: 1.25 }), name: 'stars' };
/** One for each blow. */
export const plaster = {
  art:
    [-45, 45].map((turn) => put(shape(box(-27, -9, 54, 18, 9), '#F7C9A0', 3.5), { turn })).join('') +
    fill(box(-7, -7, 14, 14, 3), '#FFF3E0'),
  name: 'plaster',
};
