/** Who lives here: a grandfather behind his curtain, a cat with a sausage, a dog with a leash. */
import { animal, animalRig, box, fill, inside, limb, type Person, puppet, rigOf, shadow, shape, solid, stroke, thing } from 'art';
import { trim } from 'art/rig/tailor';

// ---------------------------------------------------------------- the bathroom next door

export const bathroom = inside(
  box(-84, -104, 168, 200, 4),
  <>
    {fill('M-90 -110H90V100H-90Z', '#A9E0DC')}
    {stroke('M-90 -60H90M-90 -20H90M-90 20H90M-40 -110V92M0 -110V92M40 -110V92', 3, '#D6F5F0')}
  </>,
);
const foam = shape('M-90 58Q-60 36 -36 52Q-14 34 8 52Q32 36 52 52Q72 38 90 58V100H-90Z', '#FFFFFF');
/** Foam and window frame, before him. */
export const tub = (
  <>
    {inside(box(-80, -100, 160, 192, 4), foam)}
    {solid('M-96 -116H96V112H-96ZM-78 -98V90H78V-98Z', '#FFF0DC')}
    {solid(box(-112, 96, 224, 24, 8), '#F7DCC0')}
  </>
);

const grandpa: Person = {
  age: 'grandpa',
  skull: 'pear',
  nose: 'bulb',
  eyeShape: 'bead',
  hair: 'horseshoe',
  face: 'relieved',
  top: { kind: 'bare' },
  scale: 0.52,
  pose: { arms: [{ to: 'belly' }, { to: 'cheek', y: 16 }], hands: ['fist', 'fist'], turn: -0.2 },
  holds: thing('sponge', { size: 74, y: -16 }),
};
const startled: Person = {
  ...grandpa,
  face: 'shocked',
  holds: undefined,
  pose: { arms: [{ to: 'cheek' }, { to: 'chest' }], hands: ['mitten', 'fist'], turn: -0.4 },
};
/** Nothing of him is seen below the foam. */
const inTheTub = (who: Person, animation: 'idle' | 'shiver') => {
  const whole = rigOf(who, { names: { animation }, scale: who.scale });
  return trim({ ...whole, slots: whole.slots.filter(({ name }) => !/^(leg|foot|pelvis|skirt|coat)/.test(name)) });
};
export const bather = inTheTub(grandpa, 'idle');
export const startledBather = inTheTub(startled, 'idle');
export const duck = animal('duck', { scale: 0.42 });

// ---------------------------------------------------------------- animals

/** It has waited all day for somebody to leave a stove on. */
export const cat = animalRig('tuxedo', {
  pose: 'sit',
  face: 'smug',
  names: { animation: 'idle', animation2: { move: 'idle', face: 'laugh' } },
  scale: 0.62,
});
const stick = (
  <>
    {limb('M0 0L84 -22', '#B98054', 11)}
    {limb('M70 -36Q92 -34 106 -14', '#E8643C', 24)}
    {stroke('M80 -30l6 -6M92 -22l6 -6', 4, '#FFC59A')}
  </>
);
/** Turned now and then, as it should be. */
export const sausage = puppet({
  parts: { stick: { art: stick } },
  animations: { animation: { duration: 2.6, parts: { stick: { turn: [-4, 3, -4], tall: [1, 1, 0.94, 1, 1] } } } },
});

export const dog = animalRig('dalmatian', {
  pose: 'sit',
  face: 'scared',
  names: { animation: 'idle', animation2: { move: 'cheer', face: 'laugh' } },
});
export const dogShadow = shadow(84);
