/** The driving school's car, around the middle between its axles on the road, with its driver and all that it gains. */
import {
  animal,
  around,
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  hand,
  inked,
  limb,
  type Person,
  person,
  puppet,
  put,
  rigOf,
  shape,
  skins,
  solid,
  stroke,
  thing,
} from 'art';
import { blades, commentator } from './track';

const paint = '#FFE9B0';
const steel = '#D9D6E4';
const red = '#E8323F';

export const cabin = fill('M-270 -190L-236 -392H110L186 -190Z', '#8FC6D8') + solid(box(-78, -300, 50, 130, 20), '#8A5A6C');

export const learnerPlate = put(solid(box(-34, -34, 68, 68, 8), '#FFFFFF', stroke('M-11 -19V18H16', 12, red), 3), { turn: 8 });
export const body = (
  <>
    {limb('M-290 -66H-326', '#8A86A0', 20)}
    <path
      d="M-296 -190L-262 -378Q-256 -410 -220 -410H84Q116 -410 130 -380L204 -190ZM-268 -196H-104V-384H-236ZM-84 -196H176L104 -384H-84Z"
      fill-rule="evenodd"
      {...inked(paint)}
    />
    {solid(
      'M-298 -198H210Q290 -190 300 -140V-70Q300 -48 280 -48H-286Q-306 -48 -306 -70Z',
      paint,
      stroke('M-310 -168H310', 16, '#F28A4E') +
        fill('M96 -70q10 -26 30 -14t10 36h-50ZM-306 -130q30 -6 26 20t-26 20Z', '#C9743E') +
        dot(-225, -70, 88, '#4A3A58') +
        dot(195, -70, 88, '#4A3A58'),
      12,
    )}
    <ellipse cx={292} cy={-152} rx={14} ry={22} {...inked(colours.yellow, 5)} />
    {limb('M290 -66H314', steel, 24)}
  </>
);

/** From a scrapyard. The pump's hose is caught in it. */
const doorway = box(-130, -190, 140, 130, 12);
export const door = solid(doorway, '#6FC98A');
export const hose = limb('M-70 -58q4 28 28 22t16 14', '#3A3550', 10);
export const doorHandle = limb('M-114 -160H-80', steel, 13);
export const openDoor = (
  <>
    {solid(
      doorway,
      '#9A88B8',
      fill('M-130 -190H10L-8 -172H-112V-82L-130 -60Z', '#6E5E92') +
        fill('M-130 -60L-112 -82H10V-60Z', '#C9B8D8') +
        stroke('M-112 -140Q-92 -146 -84 -172M-112 -156Q-102 -160 -98 -172M-112 -172L-88 -146', 2.5, '#FFFFFF'),
    )}
    {solid('M10 -190L34 -170V-34L10 -60Z', '#6FC98A')}
  </>
);

// ---------------------------------------------------------------- wheels, around their axles

export const flatTyre = solid(
  'M0 -62C40 -62 62 -30 62 10C62 40 92 46 88 62Q86 70 60 70H-60Q-86 70 -88 62C-92 46 -62 40 -62 10C-62 -30 -40 -62 0 -62Z',
  '#57506E',
  stroke('M-66 54q14 -4 20 -12M66 54q-14 -4 -20 -12', 4),
);
export const fullTyre =
  <circle r={76} {...inked('#3A3550')} /> + around(14, stroke('M0 -72V-62', 6, '#6A6384')) + <circle r={50} fill="#FFFFFF" />;
export const rustyHub =
  <circle r={38} {...inked('#B8642E')} /> + around(3, dot(0, -20, 7, '#6E3A22')) + dot(14, 4, 6, '#E0924E') + dot(0, 0, 7);
export const shinyHub =
  <circle r={40} {...inked(colours.yellow)} /> + around(5, stroke('M0 -8V-32', 8, '#FFF8D8')) + <circle r={10} {...inked(red, 4)} />;
export const squeal = stroke('M-46 -34l-16 -4l4 -14l-18 -4M-54 -2l-16 6l-6 -12l-18 6M-18 -54l-10 -12l10 -10l-10 -14', 6, '#FFD34E');
export const gleam = effect('sparkles', { scale: 0.4, x: 34, y: -34 });

// ---------------------------------------------------------------- the poster, around its middle

const suitShape = 'M-12 -56H12L34 -48L50 -4L36 2L24 -26V8L28 60H8L0 16L-8 60H-28L-24 8V-26L-36 2L-50 -4L-34 -48Z';
export const poster = (
  <>
    {solid('M-66 -78H66V78H-66Z', '#FFD34E', around(8, fill('M0 0L-20 -120H20Z', '#FFF0A8')), 3)}
    {fill(suitShape, '#8FC6D8')}
    <path d={suitShape} transform="scale(1.14)" fill="none" stroke="#3B1B20" stroke-width="3" stroke-dasharray="7 6" />
  </>
);
export const suit = solid(
  suitShape,
  red,
  stroke('M-10 -56V6M-18 14L-19 60M18 14L19 60', 6, '#FFFFFF') + stroke('M-24 6H24', 7) + dot(11, -32, 6, colours.yellow),
  4,
);

// ---------------------------------------------------------------- the instructor, around the middle of his head

const coach: Person = {
  age: 'man',
  skull: 'pear',
  hair: 'combover',
  hairColour: '#4A3A50',
  beard: 'moustache',
  skin: 'tan',
  nose: 'round',
  face: 'sleepy',
  turn: 0.8,
  crop: 'head',
};
export const coachHead = rigOf(coach, {
  scale: 0.62,
  names: {
    idle: 'idle',
    keen: { move: 'idle', face: 'smug' },
    thrilled: { move: 'idle', face: 'laughing' },
    blind: { move: 'idle', face: 'sobbing' },
  },
});

const chest = 'M-56 130C-60 70 -40 50 0 50S60 70 60 130Z';
export const shirt = solid(chest, '#A9C8F0', stroke('M-50 56L50 130', 14, '#57506E'));
export const suitWorn = solid(chest, red, stroke('M-12 50V130M12 50V130', 9, '#FFFFFF'));

const fist = (x: number, y: number, turn: number) => put(hand('fist', { skin: skins.tan, size: 0.8 }), { x, y, turn });
export const steeringWheel = limb('M122 96L150 130', '#3A3550', 12) + limb('M100 116L130 50', '#3A3550', 15);
export const farArm = (colour: string) => limb('M36 84Q66 92 94 70', colour, 24) + fist(98, 68, -110);
export const nearArm = (colour: string) => limb('M-30 86Q20 122 78 102', colour, 27) + fist(82, 101, -100);
export const clutchingArm = (colour: string, flip: boolean) => put(limb('M40 84Q104 76 82 22', colour, 25) + fist(80, 18, 160), { flip });
export const sleeves = { everyday: '#A9C8F0', racing: red };

export const bullish = (
  <>
    {both(solid('M48 -52C80 -54 96 -76 92 -108C112 -76 100 -30 54 -26Z', '#FFF3DC', '', 4))}
    {effect('smoke', { scale: 0.3, x: 96, y: 16, turn: 80 })}
  </>
);

const crack = 'M4 -54L-10 -34L12 -20L-6 -2L8 18';
export const helmet = (
  <>
    {solid(
      'M-70 34C-84 -84 80 -84 72 16H-34L-40 44Z',
      '#4C9BE8',
      stroke('M-76 -8Q0 -26 76 -10', 12, '#FFFFFF') +
        shape('M-6 -62L-18 -34L4 -20L-12 0L2 20H12L2 -2L22 -22L0 -36L18 -62Z', '#3B1B20', 2) +
        stroke(crack, 3),
    )}
    {limb('M20 16H88', '#3A3550', 11)}
  </>
);
const strip = solid('M-40 -11H40L36 0L40 11H-40L-36 0Z', '#FFD34E', '', 2);
export const patch = put(strip, { y: -34, turn: 18 }) + put(strip, { y: -4, turn: -14 });

// ---------------------------------------------------------------- from the trailer

export const tape = (
  <>
    {solid('M0 18H62L56 28L62 40H0Z', '#FFD34E', '', 2)}
    <circle r={40} {...inked('#FFD34E')} />
    <circle r={24} {...inked('#E0B070', 4)} />
    <circle r={16} {...inked('#8A5A44', 4)} />
  </>
);

export const oilCan = (
  <>
    {limb('M34 -10C70 -14 70 34 36 30', steel, 9)}
    {solid('M-30 10L-78 -44L-70 -50L-22 -14Z', steel, '', 2)}
    {solid(box(-14, -42, 28, 18, 5), steel, '', 2)}
    {solid(
      'M-38 46V-6Q-34 -28 0 -28T38 -6V46Z',
      '#3FA87A',
      dot(0, 14, 23, '#FFF3DC') + fill('M0 -4C16 16 12 28 0 28S-16 16 0 -4Z', '#2E2A45'),
    )}
  </>
);
export const oilDrops = [0, 1, 2]
  .map((i) => put(shape('M0 -10C9 2 7 9 0 9S-9 2 0 -10Z', '#E8A82E', 3), { x: -88 - i * 14, y: -34 + i * 14, turn: 45 }))
  .join('');

export const drink = (
  <>
    {limb('M8 -50L14 -76L34 -82', '#FFFFFF', 9)}
    {solid(box(-36, -54, 72, 108, 12), '#9BE04A', stroke('M-40 -48H40M-40 48H40', 12, steel))}
    {animal('cow', { crop: 'head', face: 'angry', scale: 0.34, y: 4 })}
  </>
);

const toyWheel = (x: number, y: number) => <circle cx={x} cy={y} r={15} {...inked('#3A3550', 4)} /> + dot(x, y, 6, '#FFFFFF');
const windUpKey = stroke('M0 0H-20', 7) + [-11, 11].map((y) => <circle cx={-28} cy={y} r={11} {...inked(colours.yellow, 4)} />).join('');
const toy = '#8C6BE0';
export const toyCar = (
  <>
    {put(windUpKey, { x: -48, y: -2 })}
    {solid(
      'M-52 24V-10H-34L-22 -38H20L34 -10Q56 -8 56 24Z',
      toy,
      shape('M-22 -12L-15 -30H14L22 -12Z', '#DDF6FF', 4) + both(dot(7, -20, 4)),
    )}
    {toyWheel(-28, 26) + toyWheel(32, 26)}
  </>
);

/** It kneels on the roof at 0, 0 and holds on, with the rocket on its back. */
export const robot = (
  <>
    {solid('M-128 -84L-104 -74H-40Q-6 -66 -6 -52T-40 -30H-104L-128 -20Z', steel, stroke('M-92 -80V-24M-50 -80V-24', 10, red))}
    {limb('M-10 -24L-34 -8H-70', toy, 22)}
    {solid(box(-26, -76, 70, 62, 12), toy, dot(10, -46, 12, colours.yellow))}
    {limb('M30 -58L66 -36L70 -8', steel, 15)}
    {toyWheel(-20, -16) + toyWheel(70, -12)}
    {stroke('M22 -124V-138', 5) + <circle cx={22} cy={-142} r={7} {...inked(red, 4)} />}
    {solid(
      box(-12, -126, 68, 52, 12),
      toy,
      shape(box(0, -115, 50, 22, 8), '#DDF6FF', 4) + dot(18, -104, 5) + dot(38, -104, 5) + stroke('M16 -84H38', 4),
      4,
    )}
  </>
);

const tongue = 'M0 -22C-40 -44 -70 -30 -100 -38L-84 -18L-170 0L-86 16L-104 38C-70 30 -40 44 0 22Z';
const flame = shape(tongue, colours.orange, 5) + put(fill(tongue, '#FFE98A'), { scale: 0.6 });
const flicker = { wide: [1, 1.25, 0.9, 1], tall: [1, 0.85, 1.1, 1] };
export const fire = puppet({
  parts: {
    smoke: { art: { on: effect('smoke', { scale: 0.45, x: -34, y: -16 }) }, at: [-322, -66] },
    exhaust: { art: { on: flame }, shows: '', at: [-326, -66], size: [0.7, 0.8] },
    rocket: { art: { on: flame }, shows: '', at: [-196, -462] },
  },
  animations: {
    animation: { duration: 0.6, parts: { smoke: { wide: [0.6, 1.1, 0.6], tall: [0.6, 1.1, 0.6] } } },
    animation2: {
      duration: 0.24,
      parts: { exhaust: flicker, rocket: flicker },
      show: { smoke: { 0: '' }, exhaust: { 0: 'on' }, rocket: { 0: 'on' } },
    },
  },
});

export const propeller = puppet({
  parts: {
    shaft: { art: limb('M0 0H50', '#6A6384', 16) },
    blur: { art: <ellipse rx={30} ry={138} fill="#FFFFFF" fill-opacity={0.4} stroke="#FFFFFF" stroke-width="3" /> },
    blades: { art: put(blades, { turn: 90, scale: 0.88 }) },
    cap: { art: <circle r={15} {...inked(colours.yellow)} /> },
  },
  animations: { animation: { duration: 0.2, parts: { blades: { tall: [1, 0.35, 1] } } } },
});

export const pump = puppet({
  parts: {
    plunger: { art: limb('M0 -50V10', steel, 8) + limb('M-30 -52H30', colours.yellow, 15) },
    barrel: {
      art:
        limb('M-10 40C-50 50 -30 -4 -54 4', '#3A3550', 9) +
        solid(box(-17, -30, 34, 82, 6), red, '', 5) +
        limb('M-30 54H30', '#3A3550', 11) +
        <circle cy={14} r={12} {...inked('#FFFFFF', 4)} /> +
        stroke('M0 14l5 -6', 3),
    },
  },
  animations: { idle: { duration: 1, parts: {} }, animation: { duration: 0.4, parts: { plunger: { y: [0, -34, 0] } } } },
});

/** Half a pair of scissors, about the screw. */
export const blade = (flip: boolean) => (
  <g transform={`scale(1 ${flip ? -1 : 1}) rotate(-21)`}>
    {solid('M-14 -8L66 0Q30 14 -14 8Z', steel, '', 2)}
    {limb('M-14 0H-24M-24 0c0 -22 -34 -22 -34 0s34 22 34 0', '#FF6FA5', 9)}
    {dot(0, 0, 4)}
  </g>
);

// ---------------------------------------------------------------- the console

const lamps = [red, colours.orange, colours.green, colours.blue];
export const dashboard = (knobsAt: number) =>
  solid(
    'M-50 2V-66Q-50 -76 -40 -76H34Q46 -76 48 -64L54 12Z',
    '#57407F',
    lamps
      .map((colour, i) => stroke(`M${-31 + i * 21} -60V-16`, 5, '#241A3C') + shape(box(-39 + i * 21, knobsAt, 16, 14, 4), colour, 3))
      .join(''),
  );
export const beacon = <circle r={13} {...inked(red, 4)} /> + stroke('M0 -22V-34M-20 -14l-9 -8M20 -14l9 -8', 5, colours.yellow);

export const sliderXs = [-195, -65, 65, 195];
export const panel = (
  <>
    {solid(box(-300, -250, 600, 470, 40), '#57407F', '', 14)}
    {sliderXs.map((x, i) => (
      <g transform={`translate(${x})`}>
        {shape(box(-16, -140, 32, 280, 16), '#241A3C', 5)}
        {stroke('M-30 30L0 6L30 30M-30 -16L0 -40L30 -16', 9, lamps[i])}
        {thing('fire', { size: 66, y: -196 })}
      </g>
    ))}
  </>
);
export const knob = (i: number) => solid(box(-52, -38, 104, 76, 18), lamps[i], stroke('M-28 -14H28M-28 0H28M-28 14H28', 5, '#FFFFFF'));

// ---------------------------------------------------------------- first place

export const passenger = person({
  ...commentator,
  eyes: undefined,
  crop: 'bust',
  scale: 0.6,
  turn: 0.4,
});
export const cup =
  limb('M40 0Q20 -40 -10 -70', '#FF6FA5', 22) +
  thing('trophy', { size: 130, x: -24, y: -134, turn: -14 }) +
  put(hand('fist', { skin: skins.olive, size: 0.8 }), { x: -4, y: -62, turn: 150 });
export const confetti = effect('confetti', { scale: 1.5 });
