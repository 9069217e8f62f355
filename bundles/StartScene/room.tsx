/** The room itself, shabby and repaired, drawn on a screen of 750 × 1334. */
import { effect, fill, inked, inside, put, shadow, shape, stroke, thing } from 'art';
import { rug } from 'art/places/furniture';
import { frame, painted, shine } from 'art/places/light';
import { room, sunfall } from 'art/places/rooms';
import { lamps, pictures } from './furnishings';

const horizon = 776;
const band = (top: number, bottom: number) => `M${frame.left} ${top}H${frame.right}V${bottom}H${frame.left}Z`;
const aboveFloor = (art: string) => inside(band(frame.top, horizon), art);
const belowWall = (art: string) => inside(band(horizon, frame.bottom), art);

const shabby = painted('evening', 'indoors', () => room({ horizon, wall: '#A9A5D2', skirting: '#B09C92', floorColour: '#A27A5E' }));
const fresh = painted('day', 'indoors', () => (
  <>
    {room({ horizon, wall: '#F6B98A', pattern: 'stripes', floorColour: '#D9965B' })}
    {shine(560, 250, 420, '#FFE9A0', 0.5)}
  </>
));

const bricks = (
  <>
    {fill('M-50 -38L-16 -56L20 -44L52 -52L60 -8L44 30L8 42L-20 30L-54 36L-62 -2Z', '#B0705E')}
    <path d="M-56 -14H58M-54 14H50M-18 -54V-14M30 -46V-14M4 -14V14M-34 -14V14M-12 14V34M26 14V36" stroke="#7E4A4E" stroke-width={5} />
    <path d="M-50 -38L-16 -56L20 -44L52 -52" stroke="#FFF3DC" stroke-opacity={0.6} stroke-width={6} fill="none" />
  </>
);
/** Bricks behind old plaster, cracks, and a pale place where a picture hung. */
const flaws = (
  <>
    <rect x={352} y={236} width={112} height={126} fill="#FFF3DC" fill-opacity={0.22} />
    {put(bricks, { x: 470, y: 420 })}
    {put(bricks, { x: 36, y: 640, scale: 0.8 })}
    {put(bricks, { x: 300, y: 200, scale: 0.7 })}
    {stroke('M520 90l-20 60l26 30l-24 60l18 40M40 180l36 50l-14 40l30 46', 6, '#4A356080')}
  </>
);

/** Where the boards have given way. */
const hole =
  shape('M-84 -6L-48 -24L-20 -16L10 -28L52 -18L86 2L50 12L30 26L-10 16L-46 24Z', '#2E2247') +
  shape('M-84 -6L-48 -24L-36 -4L-62 4ZM52 -18L86 2L58 6Z', '#B07C54', 5);
const holes = put(hole, { x: 548, y: 1036, scale: 0.86 }) + put(hole, { x: 402, y: 858, scale: 0.5 });

export const walls = [
  <>
    {aboveFloor(shabby)}
    {flaws}
    {pictures[0]}
    {lamps[0]}
  </>,
  <>
    {aboveFloor(fresh)}
    {pictures[1]}
    {lamps[1]}
  </>,
];

export const floors = [
  <>
    {belowWall(shabby)}
    {holes}
  </>,
  <>
    {belowWall(fresh)}
    {rug(420, 1040, 560, '#5BA8D8')}
  </>,
];

/** Rain comes through the roof until the walls are done. */
export const drop = <path d="M0 -20C6 -8 12 0 12 8A12 12 0 0 1 -12 8C-12 0 -6 -8 0 -20Z" {...inked('#7CCBF7', 5)} />;
export const bucket = shadow(48) + thing('bucket', { y: -46, size: 92 });

export const sunshine = painted('day', 'indoors', () => sunfall(170, 400));

export const dust = effect('dust', { scale: 1.5 });
/** When something is done. */
export const joy = effect('sparkles', { scale: 1.5 }) + effect('stars', { y: -20, scale: 1.1 });
