/** The power station, layer upon layer. It stands on 0, 0; its walls are 320 wide and 220 high. */
import {
  animal,
  both,
  box,
  clear,
  colours,
  dot,
  effect,
  fading,
  fill,
  inked,
  limb,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';
import { times } from 'art/places/brush';

export const steel = '#5F8FD0';
export const pink = '#FF93B0';
export const concrete = '#B9B6C6';
const teal = '#2FB5AE';
const walls = box(-160, -220, 320, 220, 6);

export const bolt = 'M6 -30L-18 5H-3L-8 30L18 -8H3Z';

const chimney = 'M-166 -220L-154 -470H-104L-92 -220Z';
const tower = 'M110 -30Q166 -190 150 -330H270Q254 -190 300 -30Z';

/** What he has in mind, in chalk on the air; pegs and string on the grass. */
export const dream = (
  <g fill={clear('#2F7FE8', 0.42)} stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">
    <path d="M-160 0V-220L-150 -466H-108L-96 -220H156Q158 -280 154 -326H266Q250 -190 294 -34H160V0Z" stroke-dasharray="16 13" />
    <g fill="none" stroke-width="4" stroke-opacity="0.85">
      <path d="M-160 -220H160V-34M-150 -430h42M-152 -388h46M-154 -346h50M-156 -304h54M156 -296H262M-48 0V-114H48V0M0 -114V0" />
      {both(<circle cx="100" cy="-160" r="30" />)}
      <path d={puff(-128, -504, 34, 18, 7) + puff(212, -366, 48, 22, 8)} />
    </g>
    <path d={bolt} transform="translate(212 -190) scale(1.6)" fill={colours.yellow} stroke-width="3" />
  </g>
);
export const pegs = (
  <>
    {stroke('M-176 4Q0 30 180 4', 4, colours.red)}
    {times(7, (i) =>
      put(shape('M-11 0H11L0 22Z', i % 2 ? '#FFFFFF' : colours.orange, 3.5), { x: -132 + i * 45, y: 17 - (i - 3) ** 2 * 0.8 }),
    )}
    {both(solid('M170 -10H188V28L179 40L170 28Z', '#E0A46C', '', 4))}
  </>
);

export const pit = (
  <>
    {solid('M150 20Q170 -50 214 -44T270 24Q210 40 150 20Z', '#B07A4C', dot(204, -14, 5, '#7D4E33') + dot(236, 8, 6, '#7D4E33'))}
    {solid(
      'M-196 10Q-200 -44 -120 -46H120Q200 -44 196 10Q190 50 110 50H-110Q-192 50 -196 10Z',
      '#8A5A3A',
      fill('M-200 -50H200V-8Q0 -40 -200 -4Z', '#5E3A2C'),
    )}
    {[-150, -84, 84, 150].map((x) => solid(box(x - 11, -30, 22, 54, 6), concrete, '', 4))}
  </>
);

export const floor = (
  <>
    {solid('M-200 30H200V52H-200Z', concrete, '', 4)}
    {solid(
      'M-168 -34H168L200 30H-200Z',
      '#FFF3DC',
      times(16, (i) => {
        const [column, row] = [(i % 8) - 4, i >> 3];
        const [far, near, y] = [42 + row * 4, 46 + row * 4, -34 + row * 32];
        return (column + row) % 2 ? fill(`M${column * far} ${y}h${far}L${(column + 1) * near} ${y + 32}h${-near}Z`, teal) : '';
      }),
      0,
    )}
  </>
);

export const frame = (
  <>
    {both(limb('M56 -112L150 -208M56 -208L150 -112', steel, 9))}
    {both(limb('M152 -6V-212M54 -6V-212', steel, 17))}
    {limb('M-152 -110H152', steel, 15)}
    {solid(
      box(-170, -228, 340, 26, 4),
      steel,
      times(11, (i) => dot(-140 + i * 28, -215, 4, '#31558F')),
      4,
    )}
  </>
);

export const screw = <circle r="14" {...inked(colours.yellow, 5)} /> + stroke('M-6 -4L6 4M-4 6L4 -6', 3.5);
export const screwHoles = [
  [-148, 22],
  [-148, 196],
  [148, 196],
  [148, 22],
] as const;

export const bricks = solid(
  walls,
  '#E0603F',
  times(8, (row) =>
    stroke(`M-160 ${-row * 28}H160${times(6, (i) => `M${-160 + i * 58 + (row % 2) * 29} ${-row * 28}v-28`)}`, 4, '#FFD9B0'),
  ) + shape('M-44 4V-112H44V4Z', '#4A2C3C'),
);

/** Somebody has stepped in it. */
export const rendering =
  solid(
    walls,
    concrete,
    stroke('M-130 -170q40 -30 80 -6M-120 -60q30 -24 56 -8M60 -176q36 -20 70 4M-30 -150q30 -16 56 0', 7, '#D6D4E0') +
      [
        [84, -40],
        [112, -78],
        [86, -116],
      ]
        .map(([x, y]) => put(both(fill('M2 -13Q17 -6 13 12H2Z', '#858197')), { x, y }))
        .join('') +
      shape('M-44 4V-112H44V4Z', '#4A2C3C'),
  ) + solid(box(-168, -228, 336, 20, 6), concrete, '', 4);

export const paint = solid(walls, pink, fill('M-160 -40H160V0H-160Z', '#FFF3DC') + stroke('M-160 -40H160', 4), 12);

const porthole = (glass: string, eye: string) =>
  both(put(<circle r="33" {...inked('#FFFFFF')} /> + <circle r="24" {...inked(glass, 4)} /> + eye, { x: 88, y: -146 }));
/** Until it is opened the house sleeps. */
export const trimmings = (
  <>
    {solid(`M-178 -232H178V-208${times(8, () => 'q-22 22 -44.5 0')}Z`, teal, '', 5)}
    {porthole('#8FA6D8', stroke('M-14 0Q0 14 14 0', 5))}
    {both(<ellipse cx="108" cy="-92" rx="22" ry="13" fill="#FF5F8F" />)}
    {shape('M-48 0V-114H48V0Z', '#FFE27A')}
    {put(<circle r="28" {...inked('#FFFFFF', 5)} /> + put(shape(bolt, colours.yellow, 5), { scale: 0.72 }), { y: -156 })}
  </>
);
export const awake = porthole('#FFE95A', dot(-3, 2, 12) + dot(-7, -3, 4.5, '#FFFFFF'));
/** All that is behind the doors. */
export const socket = solid(box(-28, -88, 56, 60, 14), '#FFFFFF', stroke('M-10 -72v14M10 -72v14', 7), 4);
export const door = solid('M0 0V-114H48V0Z', teal, shape(box(12, -100, 24, 34, 5), '#BFF0EA', 4) + dot(11, -50, 5, colours.yellow), 5);

export const stacks = (
  <>
    {solid(
      tower,
      '#F4EEF8',
      fill('M100 -304H300V-274H100Z', colours.red) + put(shape(bolt, colours.yellow, 4), { x: 214, y: -212, scale: 1.3 }),
      18,
    )}
    {solid(box(142, -342, 136, 20, 9), '#F4EEF8', '', 4)}
    {solid(
      chimney,
      '#FFFFFF',
      times(3, (i) => fill(`M-180 ${-450 + i * 84}h100v42h-100Z`, colours.red)),
      10,
    )}
    {solid(box(-163, -484, 68, 22, 7), '#6A6384', '', 4)}
  </>
);
const wisp = shape(puff(0, 0, 40, 24, 7), '#FFFFFF', 5);
export const steam = puppet({
  parts: { low: { art: wisp }, high: { art: wisp, at: [18, -52], size: [0.66, 0.66] } },
  animations: {
    animation: { duration: 1.6, parts: { low: { y: [0, -12, 0], wide: [1, 1.14, 1] }, high: { y: [0, -22, 0], x: [0, 10, 0] } } },
  },
});

/** A pot-bellied one, with its mouth full of fire. */
export const stove = (
  <>
    {limb('M-20 -104H-74', '#8C87A6', 22)}
    {both(limb('M30 -20L40 -4', '#4A4563', 13))}
    {solid('M-40 -138H40Q74 -80 52 -18H-52Q-74 -80 -40 -138Z', '#5F597F')}
    {solid(box(-48, -150, 96, 16, 7), '#8C87A6', '', 3)}
    {both(<circle cx="18" cy="-110" r="13" {...inked('#FFFFFF', 4)} /> + dot(15, -109, 5.5))}
    {solid(
      'M-38 -84H38Q42 -30 0 -30T-38 -84Z',
      '#F0473E',
      fill('M-30 -28Q-34 -56 -20 -70L-12 -56L0 -80L12 -56L22 -70Q34 -52 30 -28Z', colours.yellow),
      0,
    )}
  </>
);

/** Stands on its own 0, 0. */
export const mast = (
  <>
    {limb('M-52 0L28 -80L-26 -150L14 -220L-12 -280M52 0L-36 -80L26 -150L-18 -220L12 -280', '#DDE3F2', 7)}
    {both(limb('M54 0L22 -160L0 -340M0 -290H62L8 -316M0 -226H80L14 -254', '#DDE3F2', 10))}
    {both(limb('M62 -284v14M80 -220v14', colours.orange, 13))}
  </>
);
export const pylon = (
  <>
    {stroke('M-300 -240Q-180 -200 -62 -268M-300 -170Q-190 -140 -80 -204M62 -268Q130 -196 200 -214M80 -204Q140 -130 196 -140', 4)}
    {mast}
    {animal('bird', { x: 122, y: -218, scale: 0.42 })}
  </>
);

/** Its mouth is at 0, 0. */
export const pipe = (
  <>
    {limb('M-70 -84V-54Q-70 -34 -48 -34H-24Q0 -34 0 -12', colours.orange, 30)}
    {solid(box(-23, -14, 46, 16, 5), '#FFC46E', '', 3) + solid(box(-93, -98, 46, 16, 5), '#FFC46E', '', 3)}
  </>
);
const gush = (colour: string, light: string) =>
  puppet({
    parts: {
      jet: { art: shape('M-14 0H14L24 62H-24Z', colour, 4) + stroke('M-5 10L-9 40M7 22L10 50', 4, light) },
      foam: { art: shape(puff(0, 66, 44, 13, 8), light, 4), joint: [0, 66] },
    },
    animations: { animation: { duration: 0.4, parts: { jet: { wide: [1, 1.14, 1] }, foam: { wide: [1.15, 0.95, 1.15] } } } },
  });
export const warmWater = gush('#9BE0FF', '#FFFFFF');
export const sludge = gush('#7A6A2A', '#B5CC3E');

// ---------------------------------------------------------------- the opening

const halfRibbon = shape('M190 -84Q90 -62 0 -66V-42Q90 -38 190 -60Z', colours.red, 5) + thing('ribbon', { size: 60, x: 100, y: -56 });
export const ribbonCutting = puppet({
  parts: {
    left: { art: halfRibbon, joint: [190, -72], flip: true },
    right: { art: halfRibbon, joint: [190, -72] },
    scissors: { art: { open: thing('scissors', { size: 110, y: -96 }) } },
  },
  animations: {
    animation: {
      duration: 0.7,
      times: 1,
      parts: { left: { turn: [0, 0, 34, 28] }, right: { turn: [0, 0, -34, -28] }, scissors: { wide: [1, 0.3, 1, 0.3] } },
      show: { scissors: { 0: 'open', 0.5: '' } },
    },
  },
});

const lampColours = [colours.yellow, '#7FF0FF', '#FFFFFF', '#B6FF7A'];
export const lamps = (
  <>
    {both(stroke('M0 -222Q84 -190 168 -222', 3.5))}
    {times(8, (i) => {
      const bulb = <circle r="28" fill={fading('#FFF6A8', 1)} /> + <ellipse rx="10" ry="13" {...inked(lampColours[i % 4], 3.5)} />;
      return put(bulb, { x: -147 + i * 42, y: [-206, -197, -197, -206][i % 4] });
    })}
  </>
);
export const lead = (
  <>
    {limb('M0 -40C0 70 -70 20 -90 70S-30 130 -60 84S-120 130 -122 70', '#FFFFFF', 9)}
    {solid(box(-17, -52, 34, 30, 8), colours.green, '', 3)}
    {put(shape(bolt, colours.yellow, 6), { x: -26, y: 52, scale: 0.8, turn: 30 })}
  </>
);

// ---------------------------------------------------------------- the other ending

export const ruins = (
  <>
    <ellipse cy="6" rx="290" ry="80" fill={fading('#2A1430', 1)} />
    {limb('M-110 -10V-130L-60 -190M70 -10V-110Q70 -170 140 -150', '#4A5578', 17)}
    {solid(
      'M-170 10V-90L-140 -110L-120 -60L-80 -74L-50 -20L60 -30L100 -84L130 -60L166 -120V10Z',
      '#6A5560',
      stroke('M-170 -30H-90M-130 -30V0M100 -34H170M136 -34V-60', 4, '#43304F'),
    )}
    {[
      [-60, 24, 20],
      [40, 34, -14],
      [190, 20, 40],
      [110, 40, 6],
    ].map(([x, y, turn]) => put(solid(box(-26, -13, 52, 26, 4), '#B0503A', '', 4), { x, y, turn }))}
    {effect('smoke', { x: -10, y: -190 }) + effect('flame', { x: 10, y: -60, scale: 0.6 })}
  </>
);
export const blast =
  shape(star(13, 100, 0.7, 0.2), colours.red, 2) + fill(star(11, 76, 0.68, 0.2), colours.orange) + fill(star(9, 50, 0.66), '#FFF2A8');
