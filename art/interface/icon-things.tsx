/** Icons of things; they also stand alone. */
import { colours, fill, ink, inked, shade, shape, stroke } from '../base';
import { edge, gleam, sign } from './icon-signs';

const starPath = 'M0 -31L9.5 -11L31 -8.5L15 6.5L19.5 28.5L0 17.5L-19.5 28.5L-15 6.5L-31 -8.5L-9.5 -11Z';

const star = (colour: string, dark: string) => (
  <>
    {sign([[starPath, 15, true]], dark)}
    <path d={starPath} fill={colour} stroke={colour} stroke-width={12} transform="translate(-1.5 -3) scale(.9)" />
  </>
);

export const things = {
  star: () => (
    <>
      {star('#FFD84A', '#FF9F2E')}
      {gleam('M-21 -7L-8 -9L-3 -19')}
    </>
  ),
  coin: () => (
    <>
      <circle r={42} {...inked('#F59B25', edge)} />
      <circle r={34} cx={-1} cy={-2} fill="#FFD84A" />
      <path d={starPath} transform="translate(-1 -1) scale(.62)" fill="#F59B25" stroke="#F59B25" stroke-width={10} />
      {gleam('M-30 -10A31 31 0 0 1 -12 -29', 7)}
    </>
  ),
  gift: () => (
    <>
      {shape('M-32 -6H32V34q0 6 -6 6H-26q-6 0 -6 -6Z', colours.red, edge)}
      {fill('M10 -2H28.5V36.5H10Z', shade(colours.red))}
      {shape('M-8 -6H8V40H-8Z', colours.yellow, edge)}
      <rect x={-40} y={-20} width={80} height={20} rx={6} {...inked('#FF7A78', edge)} />
      <rect x={-8} y={-20} width={16} height={20} {...inked(colours.yellow, edge)} />
      {shape('M0 -21C-10 -46 -34 -44 -30 -30Q-27 -21 0 -21C10 -46 34 -44 30 -30Q27 -21 0 -21Z', colours.yellow, edge)}
    </>
  ),
  bulb: () => (
    <>
      {shape('M-14 20C-14 8 -30 2 -30 -16A30 30 0 0 1 30 -16C30 2 14 8 14 20Z', '#FFE15A', edge)}
      {fill('M10 16C11 6 25 0 25 -17A25 25 0 0 0 14 -37C20 -12 8 -2 4 16Z', '#FFB52E')}
      {stroke('M-9 -10L-3 0L3 -10L9 0')}
      {shape('M-14 20H14V32Q14 42 0 42Q-14 42 -14 32Z', '#B9B4D6', edge)}
      {stroke('M-13 30H13')}
      {gleam('M-20 -18A20 20 0 0 1 -9 -33', 7)}
    </>
  ),
  film: () => (
    <>
      <rect x={-38} y={-10} width={76} height={48} rx={8} {...inked('#6C5BD0', edge)} />
      {fill('M-34 28H34V30q0 4.5 -5 4.5H-29q-5 0 -5 -4.5Z', '#4B3BA3')}
      <g transform="rotate(-13 -36 -12)">
        <rect x={-38} y={-28} width={78} height={17} rx={5} {...inked('#FFFFFF', edge)} />
        {fill('M-24 -25h12l-9 11h-12ZM0 -25h12l-9 11h-12ZM24 -25h11l-8 11h-12Z', ink)}
      </g>
      <path d="M-8 1L13 12L-8 23Z" fill="#fff" stroke="#fff" stroke-width={6} />
    </>
  ),
  lock: () => (
    <>
      {stroke('M-17 -4V-18a17 17 0 0 1 34 0V-4', 25)}
      {stroke('M-17 -2V-18a17 17 0 0 1 34 0V-2', 11, '#D9D6EC')}
      <rect x={-32} y={-8} width={64} height={48} rx={12} {...inked('#FFC738', edge)} />
      {fill('M18 -4.5H21q7.5 0 7.5 7.5V29q0 7.5 -7.5 7.5H-20q-6 0 -8 -5C6 32 18 24 18 -4.5Z', '#F2912B')}
      {stroke('M0 11V23', 9)}
      <circle cy={11} r={7.5} fill={ink} />
      {gleam('M-22 10V4q0 -2 3 -2')}
    </>
  ),
  calendar: () => (
    <>
      <rect x={-36} y={-30} width={72} height={68} rx={11} {...inked('#FFFFFF', edge)} />
      {shape('M-36 -8V-19q0 -11 11 -11H25q11 0 11 11V-8Z', colours.red, edge)}
      {stroke('M-17 -38V-24M17 -38V-24', 10)}
      {stroke('M-15 14L-4 25L17 3', 11, colours.green)}
    </>
  ),
  clock: () => (
    <>
      {stroke('M-30 -34L-20 -42M30 -34L20 -42', 15)}
      <circle r={37} cy={2} {...inked(colours.red, edge)} />
      <circle r={26} cy={2} fill="#FFF8E8" stroke={ink} stroke-width={4} />
      {stroke('M0 -14V3L11 10', 7)}
    </>
  ),
  steps: () => (
    <>
      {[
        [-19, 13, -8],
        [19, -11, 8],
      ].map(([x, y, turn]) => (
        <g transform={`translate(${x} ${y}) rotate(${turn})`}>
          {shape('M0 -28C17 -28 17 -6 11 3H-11C-17 -6 -17 -28 0 -28ZM-10 12H10C11 30 -11 30 -10 12Z', colours.mint, edge)}
        </g>
      ))}
    </>
  ),
  hand: () => (
    <>
      {shape('M-14 30L24 24L29 42L-9 47Z', colours.red, edge)}
      {shape(
        'M-16 31C-30 20 -38 9 -34 2C-30 -4 -21 0 -17 6L-22 -34C-23 -46 -7 -47 -5 -36L-1 -12C5 -18 13 -15 14 -9C20 -13 26 -9 27 -3' +
          'C33 -4 35 3 34 9C33 17 28 22 26 26C14 33 -2 34 -16 31Z',
        '#FFFFFF',
        edge,
      )}
      {stroke('M14 -9L16 4M27 -3L28 6M-1 -12L2 4')}
    </>
  ),
  hammer: () => (
    <g transform="rotate(38)">
      <rect x={-7} y={-18} width={14} height={62} rx={6} {...inked('#D98A4B', edge)} />
      {shape('M-26 -38H20Q32 -38 36 -24Q26 -26 20 -16H-26Z', '#9FB4D9', edge)}
      <path d="M-20 -31H14" stroke="#fff" stroke-width={5} stroke-opacity={0.8} />
    </g>
  ),
  trophy: () => (
    <>
      {sign([['M-24 -27H-37Q-36 -4 -16 0M24 -27H37Q36 -4 16 0', 6]], '#F59B25')}
      {shape('M-7 8H7V22H23V41H-23V22H-7Z', '#F59B25', edge)}
      {shape('M-26 -38H26V-14C26 6 12 14 0 14C-12 14 -26 6 -26 -14Z', '#FFD84A', edge)}
      {fill('M10 -34.5H22.5V-14C22 0 13 8 4 10C14 0 12 -18 10 -34.5Z', '#F59B25')}
      {gleam('M-16 -28V-14')}
    </>
  ),
  ticket: () => (
    <g transform="rotate(-14)">
      {shape('M-44 -26H44V-10a10 10 0 0 0 0 20V26H-44V10a10 10 0 0 0 0 -20Z', '#FF8A6B', edge)}
      {fill('M-40.5 22.5 V18 H40.5 V22.5Z', shade('#FF8A6B'))}
      <path d="M22 -18V20" stroke={ink} stroke-width={5} stroke-dasharray="7 8" />
      <path d={starPath} transform="translate(-9 0) scale(.5)" fill="#fff" stroke="#fff" stroke-width={9} />
    </g>
  ),
  key: () => (
    <g transform="translate(-2 2) rotate(-45)">
      {shape('M-2 -8H46V9H40V24H28V9H20V20H9V9H-2Z', '#FFC738', edge)}
      <path
        d="M-50 0A26 26 0 1 1 2 0A26 26 0 1 1 -50 0ZM-34 0A10 10 0 1 0 -14 0A10 10 0 1 0 -34 0Z"
        fill-rule="evenodd"
        {...inked('#FFC738', edge)}
      />
      {gleam('M-41 -4Q-38 -15 -28 -17')}
    </g>
  ),
  flame: () => (
    <>
      {shape(
        'M-2 40C-30 40 -36 18 -28 -2C-24 6 -20 8 -16 6C-20 -16 -6 -26 -4 -44C12 -36 18 -22 16 -10C20 -12 22 -16 22 -22C36 -4 38 40 -2 40Z',
        '#FF6B3D',
        edge,
      )}
      {fill('M0 34C-16 34 -18 18 -6 6C-4 12 0 12 2 8C16 16 18 34 0 34Z', '#FFE066')}
    </>
  ),
  heart: () => (
    <>
      {shape('M0 36C-62 -2 -36 -46 0 -20C36 -46 62 -2 0 36Z', colours.red, edge)}
      {gleam('M-26 -6Q-27 -18 -16 -21', 7)}
    </>
  ),
  tomato: () => (
    <>
      {shape('M-38 4C-38 -22 -16 -26 0 -20C16 -26 38 -22 38 4C38 28 20 37 0 37C-20 37 -38 28 -38 4Z', '#F0483F', edge)}
      {fill('M22 -19C34 -12 38 14 20 28C12 34 0 34 -8 33C18 28 28 8 22 -19Z', '#C42E4A')}
      {shape('M0 -20L-20 -14L-10 -25L-18 -36L-3 -30L5 -42L8 -29L22 -30L13 -21L18 -10Z', colours.green, 5)}
      {gleam('M-27 4Q-27 -8 -18 -12', 7)}
    </>
  ),
};
