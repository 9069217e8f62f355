/** The farmer and the inspector. */
import { between, effect, type Person, type Pose, put, rigOf, thing } from 'art';
import { inParts } from 'art/people/parts';

const he = inParts({
  age: 'man',
  build: 'slim',
  stature: 'short',
  skin: 'fair',
  skull: 'oval',
  nose: 'long',
  eyeShape: 'close',
  browShape: 'thick',
  hair: 'messy',
  hairColour: '#4F3430',
  beard: 'goatee',
  marks: ['bags'],
  top: { kind: 'striped', colour: '#FFFFFF', second: '#3FAE54' },
  bottom: { kind: 'shorts', colour: '#3E4A8C' },
  shoes: '#F2545B',
  scale: 0.8,
});
const [, face] = he.at('face');
const [, hips] = he.at('hips');
export const [, neck] = he.at('head');
export const body = he.body();
export const frantic = he.head({ face: 'scared', tint: 'none' });
export const clutching =
  he.arm('Left', [-88, face + 26], { hand: 'open', slack: 1.35, elbow: 'low' }) +
  he.arm('Right', [88, face + 26], { hand: 'open', slack: 1.35, elbow: 'low' });
export const innocent = he.head({ eyes: 'up', brows: 'raised', mouth: 'kiss', extra: 'sweat', flip: true });
export const folded = he.arm('Left', [-16, hips - 30], { slack: 1.4 }) + he.arm('Right', [16, hips - 30], { slack: 1.4 });
export const halo = (
  <g>
    <ellipse rx={50} ry={12} fill="none" stroke="#3B1B20" stroke-width={15} />
    <ellipse rx={50} ry={12} fill="none" stroke="#FFF6B0" stroke-width={8} />
  </g>
);

const she: Person = {
  age: 'woman',
  build: 'strong',
  stature: 'middle',
  skin: 'tan',
  skull: 'square',
  nose: 'snub',
  eyeShape: 'keen',
  browShape: 'straight',
  hair: 'ponytail',
  hairColour: '#8E2F48',
  lips: '#D8385E',
  marks: ['hoops'],
  top: { kind: 'coat', colour: '#8C6BE0' },
  shoes: '#33283A',
  turn: -0.8,
};
const scale = 0.68;
const fist = (x: number, y: number): Pose => ({
  arms: [
    { to: 'aside', x, y },
    { to: 'hip', x: -20 },
  ],
  hands: ['fist', 'fist'],
});

export const knocking = rigOf(
  { ...she, face: 'angry', pose: fist(-20, 0) },
  {
    names: {
      animation: between(0.5, fist(-30, 10), { ...fist(0, -20), body: -3 }),
      talk: between(0.25, fist(-30, 10), { ...fist(0, -20), mouth: 'shout' }),
    },
    scale,
  },
);
export const looking = rigOf(
  { ...she, face: 'suspicious', pose: 'hips' },
  { names: { animation: between(1, { turn: -1, head: -6 }, { turn: 1, head: 6 }) }, scale },
);
export const puzzled = rigOf(
  { ...she, eyes: 'down', brows: 'one', mouth: 'flat', turn: 0.5, pose: 'think' },
  { names: { animation: 'idle', talk: between(0.36, {}, { mouth: 'talk' }) }, scale },
);
export const question = effect('question', { scale: 0.8 });
export const attacking = rigOf(
  { ...she, face: 'furious', pose: fist(0, 40), holds: { left: put(thing('handbag', { size: 130 }), { x: -30, y: 10, turn: 60 }) } },
  {
    names: { animation: between(0.3, { ...fist(-30, 70), body: 6 }, { ...fist(30, -60), body: -12 }) },
    scale,
  },
);
