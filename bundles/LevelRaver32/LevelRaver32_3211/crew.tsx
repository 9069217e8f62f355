/** The man with the phone, and the cow who was here first. */
import { animal, animalRig, box, colours, dot, fill, type Person, type Pose, person, put, rigOf, shape, solid, stroke, varying } from 'art';
import { digits } from 'art/things/digits';
import { bolt, pink } from './station';

const phone = (screen: string, charge: string, perCent: number) =>
  put(
    <g stroke="none">
      {solid(box(-54, -84, 108, 168, 18), '#4A4563', '', 4)}
      {fill(box(-44, -72, 88, 142, 10), screen)}
      {shape(box(28, -42, 9, 16, 3), '#FFFFFF', 3) + shape(box(-35, -54, 64, 40, 7), '#FFFFFF', 5)}
      {fill(box(-29, -48, 4 + perCent * 7, 28, 3), charge)}
      {perCent > 1 && put(shape(bolt, colours.yellow, 6), { x: 6, y: -34, scale: 0.66 })}
      {digits(perCent, { x: -19, y: 22, colour: charge })}
      {stroke('M30 8L8 38', 5, charge) + dot(10, 12, 5.5, charge) + dot(29, 34, 5.5, charge)}
    </g>,
    { x: 26, y: -96, turn: 7, scale: 1.1 },
  );

const holding = { to: 'hip', x: 26, y: -22, elbow: 'low', slack: 1.12 } as const;
const arms = (left: NonNullable<Pose['arms']>[0]): Pose['arms'] => [left, holding];
const worker: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'tan',
  skull: 'round',
  nose: 'bulb',
  hair: 'horseshoe',
  hairColour: '#A4532F',
  beard: 'handlebar',
  browShape: 'bushy',
  hat: 'builder',
  top: { kind: 'builder' },
  bottom: { kind: 'trousers', colour: '#3F63B5' },
  face: 'begging',
  pose: { arms: arms({ to: 'chest', x: 6, y: 6 }), hands: ['point', 'fist'] },
};

const thumbUp: Pose = { arms: arms({ to: 'chest', x: 44, y: 10 }), hands: ['thumb', 'fist'] };
const fistUp: Pose = { arms: arms({ to: 'high', x: -40 }), hands: ['fist', 'fist'] };
const handUp: Pose = { ...fistUp, hands: ['open', 'fist'] };

export const man = rigOf(worker, {
  scale: 0.86,
  names: {
    idle: 'idle',
    talk: varying(0.3, { mouth: 'talk' }, { mouth: 'small', head: 2 }),
    proud: { move: varying(1.4, thumbUp, { stretch: 1.03, head: -4 }), face: 'smug' },
    cheers: { move: varying(0.4, fistUp, { stretch: 1.05, head: 4 }), face: 'laughing' },
    flinches: { move: varying(0.2, { ...handUp, head: -7 }, { head: -4 }), face: 'shocked' },
    winces: varying(0.1, { ...handUp, eyes: 'tight', mouth: 'shout', head: -2 }, { head: 2 }),
    puzzled: { move: varying(0.9, { head: -5 }, { head: 5 }), face: 'thinking' },
    charged: { move: varying(0.45, fistUp, { lift: 14, head: 5 }), face: 'love' },
  },
  slots: {
    '#toukui-1': 'hat',
    dying: { bone: 'heldRight', svg: phone('#FFDAD6', '#E8323C', 1), under: 'handRight' },
    charging: { bone: 'heldRight', svg: phone('#D9FFD0', '#1F9E48', 2), under: 'handRight' },
  },
});

export const singedMan = person({
  ...worker,
  scale: 0.86,
  hat: undefined,
  hair: 'wild',
  hairColour: '#33283A',
  face: 'dizzy',
  top: { kind: 'undershirt', colour: '#77707F' },
  bottom: { kind: 'dotted' },
  holds: put(solid(box(-44, -70, 88, 140, 16), '#2E2A3F', stroke('M-30 -60L4 -14L-14 10L24 56M4 -14L36 -30', 4, '#B9B6C6')), {
    x: 14,
    y: -50,
    turn: 16,
  }),
});

export const cow = animalRig('cow', {
  scale: 0.92,
  names: { chews: { move: 'eat', face: 'smug' }, startled: { move: 'shiver', face: 'scared' }, dances: 'dance' },
  slots: {
    paint: {
      bone: 'body',
      y: 78,
      svg: shape(
        'M-66 -108Q-56 -134 -20 -130Q10 -128 6 -100V-80Q-2 -62 -10 -82Q-16 -94 -20 -80V-58Q-29 -40 -38 -58V-84Q-44 -96 -48 -82Q-58 -68 -64 -86Z',
        pink,
        4,
      ),
      under: 'head',
    },
  },
});
export const singedCow = animal('cow', { face: 'dizzy', pose: 'sit', colour: '#8A8194', scale: 0.85 });

export const duck = animalRig('duck', { scale: 0.72, names: { idle: 'idle', bathes: { move: 'dance', face: 'laugh' } } });
export const ripple =
  fill('M-56 -12Q-28 -24 0 -14T56 -14Q60 12 0 14T-56 -12Z', '#5CC6EE') + stroke('M-56 -12Q-28 -24 0 -14T56 -14', 5, '#FFFFFF');
export const fish = animal('fish', { face: 'laugh', colour: '#B58CF0', scale: 1.1 });
export const sheep = animalRig('sheep', { scale: 0.4, names: { idle: 'idle' } });
