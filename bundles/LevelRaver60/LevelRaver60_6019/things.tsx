/** The ten lures. */
import { bold, both, box, colours, dot, fill, inked, limb, person, puppet, put, shape, solid, star, stroke, swatch, thing } from 'art';

const banknote = shape(box(-17, -22, 34, 50, 3), '#8FD98A', 4) + dot(0, -8, 8, '#3F9A4C');
export const bankbook = put(
  <>
    {[-16, 10].map((turn, i) => put(banknote, { x: i * 30 - 16, y: -38, turn }))}
    {solid(box(-44, -30, 92, 66, 6), '#FFFFFF', '', 3)}
    {solid(box(-48, -36, 92, 66, 6), '#D9303F', stroke('M-36 -40V40', 4, '#9E1F30'), 5)}
    {thing('coin', { size: 40, x: 4, y: -10 })}
    {stroke('M-18 18H28', 5, '#FFD34E')}
  </>,
  { turn: -8 },
);

/** A star knight on her stand. */
export const figurine = (
  <>
    {solid('M-36 48Q0 38 36 48V60Q0 70 -36 60Z', '#3A356A', '', 3)}
    {person({
      age: 'woman',
      hair: 'ponytail',
      hairColour: '#6FD9C0',
      eyeShape: 'round',
      top: { kind: 'dress', colour: '#8C6BE0' },
      pose: 'scold',
      holds: bold(shape(star(5, 60), colours.yellow), { y: -70 }),
      scale: 0.23,
      y: 52,
    })}
  </>
);

export const phone = put(
  <>
    {solid(box(-29, -48, 58, 96, 11), '#3A356A', '', 3)}
    {fill(box(-21, -38, 42, 72, 5), '#8FE3F0')}
    {thing('gamepad', { size: 36 })}
  </>,
  { turn: 10 },
);

export const battery = (
  <>
    {shape(box(-34, -42, 18, 16, 3), colours.red, 5)}
    {shape(box(16, -42, 18, 16, 3), colours.blue, 5)}
    {solid(box(-44, -30, 88, 68, 8), '#5CC46B', fill(box(-50, -34, 100, 20, 0), '#3A356A'), 6)}
    {shape('M6 -10L-14 14H-2L-6 32L14 8H2Z', colours.yellow, 4)}
  </>
);

const wheel = (x: number) => <circle cx={x} cy={-20} r={19} {...inked('#4A4466')} /> + dot(x, -20, 7, '#FFFFFF');
/** It stands on 0, 0. */
export const scooter = (
  <>
    {wheel(-48)}
    {wheel(56)}
    {limb('M50 -40L38 -104L22 -108', '#C9CEDF', 9)}
    {solid('M-76 -26Q-80 -66 -40 -66H-8L-2 -36H24L32 -84H50L62 -46Q78 -42 78 -28H40L34 -18H-20L-24 -26Z', '#4C9BE8', '', 5)}
    {shape(box(-64, -78, 62, 15, 7), '#4A4466', 5)}
    <circle cx={52} cy={-90} r={9} {...inked(colours.yellow, 4)} />
  </>
);

export const removalMan = (glad: boolean) =>
  person({
    age: 'man',
    build: 'strong',
    skull: 'brick',
    skin: 'olive',
    beard: 'full',
    hair: 'buzz',
    hairColour: '#2B2233',
    hat: 'cap',
    hatColour: '#2FA39A',
    face: glad ? 'laughing' : 'smug',
    top: { kind: 'undershirt', colour: '#2FA39A' },
    pose: glad ? 'hips' : 'wave',
    scale: 0.34,
  });

export const ball = thing('basketball', { size: 84 });

/** Around the ring's middle. */
export const hoop = (
  <>
    {stroke('M-40 0L-24 44M40 0L24 44M-20 4L8 44M20 4L-8 44M-34 16L-12 44M34 16L12 44', 4, '#FFFFFF')}
    {limb('M-44 -2Q0 12 44 -2', '#FF7A2F', 10)}
  </>
);

export const heroWand = put(
  <>
    {solid(box(-11, -6, 22, 62, 8), '#FFFFFF', stroke('M-14 20H14M-14 36H14', 7, '#FF7A2F'), 3)}
    {both(shape('M14 -14Q44 -14 54 -46Q34 -40 18 -42Z', '#FFFFFF', 5))}
    <circle cy={-28} r={28} {...inked('#FF7A2F')} />
    {put(shape(star(5, 19), colours.yellow, 4), { y: -28 })}
  </>,
  { turn: 12 },
);

/** Around its hub. */
export const blades = both(solid('M0 0Q30 -22 62 -14Q72 -2 58 6Q30 10 0 0Z', '#F2D48A', stroke('M48 -30V20', 14, colours.red), 3));
export const propeller = (
  <>
    {limb('M0 -32V50', '#E8C878', 11)}
    {put(blades + dot(0, 0, 7) + both(stroke('M26 -28Q56 -34 76 -20M34 22Q60 22 76 10', 4, '#FFFFFF')), { y: -32, turn: -8 })}
  </>
);

export const fur = '#7A5CC4';
/** From the shoulder outwards. */
export const wing = solid(
  'M0 -14Q34 -44 70 -20Q58 -8 62 10Q46 2 38 20Q24 8 14 28L0 22Z',
  '#B79AF0',
  stroke('M6 -8L38 16M6 -8L58 6', 3, fur),
  3,
);
export const batEar = shape('M10 0L28 -34L36 8Z', fur, 5);

/** Fleecy, with a hood. */
export const batSuit = (
  <>
    {both(put(wing, { x: 10, y: 2 }))}
    {solid('M-22 -12H22L28 56H6L0 34L-6 56H-28Z', fur, <ellipse cy={12} rx={13} ry={17} fill="#FFD9EC" />, 4)}
    {both(put(batEar, { x: -6, y: -42, scale: 0.85 }))}
    <circle cy={-30} r={27} {...inked(fur)} />
    <ellipse cy={-27} rx={16} ry={14} {...inked('#3A2A5E', 4)} />
  </>
);

export const stone = solid(
  'M-78 44Q-88 -10 -50 -40Q-10 -66 40 -46Q84 -24 80 44Q0 56 -78 44Z',
  '#A9A6BE',
  stroke('M-30 -24l14 16l-8 18M34 6l16 10', 4, '#6F6A8E') + fill('M-60 -36Q-10 -74 44 -46Q0 -30 -20 -40Q-40 -22 -60 -36Z', '#7FC47A'),
);
/** A wing gives away what lies under it, and scrapes on the ground which way it goes. */
export const underStone = put(wing, { x: -34, y: -28, flip: true, turn: 38 }) + stroke('M84 34h44M88 46h58', 5, '#7D7499');

const gourdShape = 'M0 -52C24 -52 30 -26 17 -12C52 0 48 54 0 54S-52 0 -17 -12C-30 -26 -24 -52 0 -52Z';
export const gourd = (
  <>
    {limb('M0 -50Q-2 -62 8 -68', '#4DA86C', 9)}
    {solid(gourdShape, '#F7B23C', stroke('M-24 10Q-30 22 -26 32', 6, '#FFE9A8'), 6)}
    {limb('M-16 -12H16M4 -12l12 20', colours.red, 8)}
  </>
);

/** The ball bounces and the gourd swings until they are taken. From the middle of the stage. */
export const restless = puppet({
  parts: { lanqiu: { art: ball, at: [232, -62] }, hulu: { art: gourd, at: [274, -326], joint: [8, -68] } },
  animations: { animation: { duration: 1.6, parts: { lanqiu: { y: [0, -12, 0, -12, 0] }, hulu: { turn: [-6, 6, -6] } } } },
});

export const dusk = swatch('#1B0D2A', 0.7);
export const bigPhone = (
  <>
    {solid(box(-210, -340, 420, 680, 56), '#3A356A')}
    {fill(box(-184, -300, 368, 604, 30), '#DDF6F4')}
    {stroke('M-36 -320H36', 8, '#8E8CB4')}
    {thing('purse', { size: 210, y: -150, turn: 12 })}
    {thing('butterfly', { size: 70, x: 116, y: -226, turn: 20 })}
  </>
);
export const button = solid(box(-150, -56, 300, 112, 50), colours.green);
