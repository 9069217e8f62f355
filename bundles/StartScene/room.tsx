/** The room that gets better stage by stage, in pieces, each drawn where it stands on a screen of 750 × 1334. */
import { animal, effect, inked, inside, piece, shadow, shape, solid, stroke, thing } from 'art';
import { halo } from 'art/places/brush';
import { rug } from 'art/places/furniture';
import { frame, painted, shine } from 'art/places/light';
import { room, sunfall } from 'art/places/rooms';
import { flaws, holes } from 'art/scenes/home';
import { parts } from 'art/scenes/home-parts';

const horizon = 776;
const band = (top: number, bottom: number) => `M${frame.left} ${top}H${frame.right}V${bottom}H${frame.left}Z`;
const aboveFloor = (art: string) => inside(band(frame.top, horizon), art);
const belowWall = (art: string) => inside(band(horizon, frame.bottom), art);

const look = (name: keyof typeof parts, state: number) => parts[name].states[state]();

const shabby = painted('evening', 'indoors', () => room({ horizon, wall: '#A9A5D2', skirting: '#B09C92', floorColour: '#A27A5E' }));
const fresh = painted('day', 'indoors', () => (
  <>
    {room({ horizon, wall: '#F6B98A', pattern: 'stripes', floorColour: '#D9965B' })}
    {shine(560, 250, 420, '#FFE9A0', 0.5)}
  </>
));

export const walls = [
  <>
    {aboveFloor(shabby)}
    {flaws()}
    {look('picture', 0)}
    {look('lamp', 0)}
  </>,
  <>
    {aboveFloor(fresh)}
    {look('picture', 1)}
    {look('lamp', 1)}
  </>,
];

export const floors = [
  <>
    {belowWall(shabby)}
    {holes()}
  </>,
  <>
    {belowWall(fresh)}
    {rug(420, 1040, 560, '#5BA8D8')}
  </>,
];

/** Rain comes through the roof until the walls are done. */
export const drop = <path d="M0 -20C6 -8 12 0 12 8A12 12 0 0 1 -12 8C-12 0 -6 -8 0 -20Z" {...inked('#7CCBF7', 5)} />;
export const bucket = shadow(48) + thing('bucket', { y: -46, size: 92 });

export const windows = [look('window', 0), look('window', 1), look('window', 2)];
export const sunshine = painted('day', 'indoors', () => sunfall(170, 400));
export const doors = [look('door', 0), look('door', 1)];

export const barrel = shadow(90, 404, 800) + piece('barrel', { x: 404, y: 800, scale: 0.9, colour: '#8C93B0' });
export const fireplace = look('heating', 2);
export const smoke = effect('smoke', { scale: 0.32 });
export const flame = effect('flame', { scale: 0.75 });
export const warmth = halo(0, 0, 330, '#FFC26B', 0.55, 230);

export const beds = [look('bed', 0), look('bed', 1)];
export const tables = [
  look('table', 0),
  <>
    {shadow(120, 606, 934)}
    {piece('table', { x: 606, y: 930, scale: 0.62 })}
    {thing('stew', { x: 552, y: 776, size: 74 })}
    {thing('rice', { x: 622, y: 786, size: 56 })}
    {thing('babyBottle', { x: 682, y: 770, size: 72, turn: 6 })}
  </>,
];
export const rubbish = [look('rubbish', 0), look('rubbish', 2)];

/** A box, then a bed of her own. */
export const cribs = [
  <>
    {shadow(78)}
    {solid('M-74 -62H74L64 0H-64Z', '#D9A86C', stroke('M-30 -58V-6M24 -58V-6', 4, '#B98450'))}
    {shape('M-74 -62L-96 -84L-30 -78L-22 -62ZM74 -62L96 -82L34 -78L24 -62Z', '#E8BE86', 5)}
    {shape('M-52 -62Q-30 -84 0 -70Q30 -86 52 -62Z', '#8E86A8', 5)}
  </>,
  <>
    {shadow(92)}
    {piece('cot', { scale: 0.66 })}
    {thing('teddy', { x: 46, y: -66, size: 60 })}
  </>,
];

export const toys = [look('toy', 0), look('toy', 1)];
/** The fish that the mouse had taken, back on its plate; and what buys many more. */
export const fish = (
  <>
    {shadow(66)}
    <ellipse cy={-10} rx={66} ry={14} {...inked('#fff')} />
    {animal('fish', { y: -8, scale: 0.62, face: 'dead' })}
  </>
);
export const money = (
  <>
    {shadow(66)}
    {thing('money', { x: -22, y: -38, size: 84 })}
    {thing('money', { x: 26, y: -30, size: 76, turn: 12 })}
    {effect('sparkles', { x: 10, y: -84, scale: 0.5 })}
  </>
);

export const dust = effect('dust', { scale: 1.5 });
/** When something is done. */
export const joy = effect('sparkles', { scale: 1.5 }) + effect('stars', { y: -20, scale: 1.1 });
