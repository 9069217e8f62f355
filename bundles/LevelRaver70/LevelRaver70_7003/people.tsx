/** The doctor, the patient who has looked it all up, and the squeaky hammer that settles their arguments. */
import { box, effect, limb, type Person, person, put, rigOf, solid, stroke } from 'art';
import { inParts } from 'art/people/parts';

const scale = 0.82;

/** Its grip lies at 0, 0, its head above. */
export const hammer =
  limb('M0 24V-150', '#FFD23F', 18) +
  solid(box(-58, -208, 116, 76, 14), '#F2545B', stroke('M-36 -208v76M-18 -208v76M18 -208v76M36 -208v76', 4, '#B8303F')) +
  [-74, 52].map((x) => solid(box(x, -214, 22, 88, 10), '#FFD23F')).join('');

/** Drawn facing right; `flip` is for whoever stands on the right. */
function duellist(who: Person, flip: boolean) {
  const parts = inParts({ ...who, scale });
  const armed = (wrist: [number, number], turn: number) =>
    put(parts.arm('Right', wrist, { hand: 'fist', holds: put(hammer, { turn }), elbow: 'low', slack: 1.08 }), { flip });
  const body = parts.only(/^(?!arm|hand|held)/, { face: 'evil', turn: 0.7 }) + parts.arm('Left', [-66, -170], { hand: 'fist' });
  return {
    standing: rigOf(
      { ...who, turn: flip ? -0.6 : 0.6 },
      { scale, names: { idle: 'idle', talk: 'talk', glad: { move: 'idle', face: 'laughing' } } },
    ),
    swinging: put(body, { flip }),
    raised: armed([120, -330], 4),
    striking: armed([140, -340], 72),
    knocked: person({ ...who, scale, face: 'dizzy', pose: 'ground', turn: 0, flip }),
  };
}

export type Duellist = ReturnType<typeof duellist>;

export const doctor = duellist({ who: 'otto', top: { kind: 'doctor' }, face: 'smug' }, false);
export const patient = duellist(
  { who: 'bea', hair: 'bun', hairColour: '#F2C14E', top: { kind: 'cardigan', colour: '#A47CF0' }, face: 'suspicious' },
  true,
);
export const stars = { art: effect('stars', { scale: 1.1 }), name: 'stars' };
