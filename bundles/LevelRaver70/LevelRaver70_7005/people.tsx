/** A man who is patient on the left and emperor on the right, and the two who want him whole. */
import { box, figure, inside, type Person, rigOf, shape, solid } from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';

const gold = '#FFD23F';
const black = '#26203E';

const him: Person = { who: 'ben', hair: 'messy', face: 'happy', turn: 0, scale: 0.74 };
const patient: Person = { ...him, top: { kind: 'patient' }, shoes: '#6FB8E0' };
const emperor: Person = { ...him, top: { kind: 'robe', colour: '#FFB81F', second: '#D8303A' }, shoes: black };

const beads = times(7, (i) => times(3, (k) => shape(box(-111 + i * 35, -228 + k * 15, 12, 12, 6), k % 2 ? '#5FE0C0' : '#FF6A6A', 2)));
const crown = {
  name: 'crown',
  bone: 'head',
  svg: solid('M-72 -168L-60 -240H60L72 -168Q0 -190 -72 -168Z', gold) + shape('M-126 -232L-104 -258H104L126 -232Z', black) + beads,
};

const isHead = (slot: string) => /^(skull|tint|hair|wrinkles|mouth|nose|eyes|brows|crown)/.test(slot);

/** One side of him. The halves overlap by a hair, so that no seam shows. */
function half(who: Person, side: -1 | 1, worn: (typeof crown)[] = []) {
  const cut = (only: (slot: string) => boolean) =>
    inside(
      `M${-side} 40V-520h${side * 160}V40Z`,
      figure({ ...who, pose: { arms: [{ to: 'hip' }, { to: 'hip' }], turn: 0, chin: 0 } }, { worn, only }),
    );
  return { body: cut((slot) => !isHead(slot)), head: cut(isHead) };
}

export const left = half(patient, -1);
export const right = half(emperor, 1, [crown]);
export const mouth = inParts(him).only(/^mouth$/, { mouth: 'talk' });

export const discharged = figure({ ...patient, face: 'laughing', pose: 'hips', turn: -0.6 });
export const crowned = figure({ ...emperor, face: 'smug', pose: 'crossed', turn: 0.6 }, { worn: [crown] });

const names = { idle: 'idle', talk: 'talk', cross: { move: 'talk', face: 'furious' }, glad: { move: 'idle', face: 'laughing' } } as const;

export const doctor = rigOf({ who: 'mira', top: { kind: 'doctor' }, turn: 0.6 }, { scale: 0.84, names });

const cap =
  solid('M-96 -150Q-70 -232 0 -238Q70 -232 96 -150Q0 -180 -96 -150Z', '#E8303F') +
  shape('M-108 -176Q0 -206 108 -176L98 -142Q0 -170 -98 -142Z', black) +
  shape(box(-12, -258, 24, 24, 12), gold, 4);
export const courtier = rigOf(
  { who: 'ernie', top: { kind: 'robe', colour: '#3F6AC8', second: gold }, shoes: black, turn: -0.6 },
  { scale: 0.7, slots: { cap: { bone: 'head', svg: cap } }, names },
);
