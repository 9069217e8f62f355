/** The walls and the window, before and after. */
import { box, clear, fill, inked, limb, put, shade, shape, solid, stroke, thing } from 'art';
import { halo, motes, vignette } from 'art/places/brush';
import { web } from 'art/places/fittings';
import { picture, plant, rug } from 'art/places/furniture';
import { type LightName, painted, shaded, tone } from 'art/places/light';
import { hangingLamp, outlook, room, sunfall } from 'art/places/rooms';

const crack = (x: number, y: number, size: number, turn = 0) => (
  <path
    d="M0 0L16 34L4 58L26 92L18 128L40 164M16 34L44 46L52 74M26 92L-8 112L-12 140"
    fill="none"
    stroke={clear(shaded(tone('#6E7496'), 0.6), 0.55)}
    stroke-width="6"
    stroke-linejoin="round"
    stroke-linecap="round"
    transform={`translate(${x} ${y}) rotate(${turn}) scale(${size})`}
  />
);

/** Where the plaster has come off. */
const bricks = (x: number, y: number, size: number) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    <path d="M0 0L60 -14L104 8L96 52L60 60L52 96L10 82L-10 44Z" fill={tone('#C98F78')} stroke={clear('#5A4A70', 0.4)} stroke-width="4" />
    <path d="M0 22H98M-6 48H94M26 -6V22M70 -8V22M50 22V48M20 48V80M72 48V56" fill="none" stroke={clear('#F2E2D8', 0.45)} stroke-width="4" />
  </g>
);

export const oldRoom = painted('storm', 'indoors', () => (
  <>
    {room({ wall: '#A9AFC4', pattern: 'plain', horizon: 900, floorColour: '#9C8A86', skirting: '#B9AFA8' })}
    {halo(70, 470, 150, '#5E5A86', 0.4, 90)}
    {halo(690, 420, 120, '#5E5A86', 0.4, 160)}
    {halo(600, 700, 170, '#5E5A86', 0.4, 70)}
    {bricks(610, 330, 1.2)}
    {bricks(30, 590, 0.8)}
    {crack(560, 250, 1.1)}
    {crack(150, 330, 0.9, 30)}
    {crack(700, 600, 0.9, 16)}
    {web(0, 230, 1, 180)}
    {motes(60, { colour: '#FFFFFF', size: 6, strength: 0.95, from: 420, to: 1240, seed: 7 })}
    {vignette(0.4)}
  </>
));

export const newRoom = painted('morning', 'indoors', () => (
  <>
    {room({ wall: '#FFD49A', pattern: 'stripes', horizon: 900, floorColour: '#E8A868' })}
    {hangingLamp(375, 150, { colour: '#F2736B', on: true })}
    {picture(608, 372, 116, 92, { colour: '#8C6BE0', art: '#FFB98A' })}
    {picture(40, 440, 100, 120, { art: '#9AD8C8' })}
    {plant(690, 930, 250)}
    {rug(385, 1130, 640, '#F2736B')}
    {sunfall(300, 420, { width: 220, patch: 1080 })}
    {motes(24, { colour: '#FFF3C8', size: 6, from: 400, to: 1100 })}
    {vignette(0.16)}
  </>
));

// ---------------------------------------------------------------- the window, around its middle

const view = (light: LightName) => painted(light, 'indoors', () => outlook(-112, -112, 224, 224));

const flakes = [
  [-80, -70],
  [-30, -20],
  [20, -84],
  [66, -40],
  [90, 20],
  [-60, 30],
  [0, 40],
  [48, 62],
  [-96, -10],
].map(([x, y], i) => <circle cx={x} cy={y} r={5 + (i % 3) * 2} fill="#FFFFFF" />);

const icicles = [
  [-110, 34],
  [-82, 50],
  [-40, 28],
  [60, 40],
  [96, 56],
  [120, 30],
].map(([x, long]) => shape(`M${x - 9} 150H${x + 9}L${x} ${150 + long}Z`, '#D6EEFF', 4.5));

export const oldWindow = (
  <>
    {view('storm')}
    {fill('M-112 90C-70 66 -30 84 10 76S80 70 112 88V112H-112Z', '#F4F8FF')}
    {flakes}
    <path d="M-130 -130H130V130H-130ZM-110 -110V110H110V-110Z" {...inked('#8A6C60')} fill-rule="evenodd" />
    {solid(box(-150, 122, 300, 30, 6), '#8A6C60')}
    {solid('M-146 124C-136 96 -96 104 -70 108C-40 92 10 108 40 110C80 96 130 100 146 124Z', '#FFFFFF', '', 4)}
    {icicles}
  </>
);

/** A wing of the window: it hangs at 0, 0 and flaps in the wind. */
export const wing = (side: 'left' | 'right') =>
  put(
    <>
      {solid('M0 -112L74 -134V136L0 112Z', '#9A7C6C', '', 5)}
      {shape('M13 -92L60 -106V-8L13 -8ZM13 8L60 8V106L13 92Z', '#B9CBE8', 5)}
      {fill('M13 8L40 8L30 40L48 58L36 99L13 92Z', '#5B6AA6')}
      {stroke('M40 8L30 40L48 58L36 99', 4)}
    </>,
    { flip: side === 'left' },
  );

const curtain = solid(
  'M0 -150H86C84 -60 70 20 34 92C60 110 66 136 64 156H0Z',
  '#FF8B7B',
  stroke('M24 -150Q26 20 12 150M54 -150Q50 0 26 90', 5, shade('#FF8B7B', 0.3)),
);

export const newWindow = (
  <>
    {painted('morning', 'indoors', () => (
      <>
        {halo(0, 0, 280, '#FFF6D8', 0.9)}
        {outlook(-112, -112, 224, 224)}
      </>
    ))}
    {put(thing('sun', { size: 76 }), { x: 50, y: -58 })}
    {limb('M0 -112V112M-112 0H112', '#FFF8EC', 17)}
    <path d="M-130 -130H130V130H-130ZM-110 -110V110H110V-110Z" {...inked('#FFF8EC')} fill-rule="evenodd" />
    {put(curtain, { x: -166 })}
    {put(curtain, { x: 166, flip: true })}
    {limb('M-176 -152H176', '#C98A58', 20)}
    {solid(box(-150, 126, 300, 26, 8), '#FFF8EC')}
  </>
);
