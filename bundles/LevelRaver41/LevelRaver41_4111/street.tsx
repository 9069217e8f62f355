/** The street at night: her ledge on the left, her own door on the right, and nothing in between. */
import { box, clear, colours, dot, fill, limb, put, shape, solid, stroke, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { stars } from 'art/places/nature';
import { skyline } from 'art/places/town';

const wall = (x: number, width: number, colours: string[], mortar: string) => (
  <>
    <path d={`M${x} -200h${width}V1070H${x}Z`} fill={wash(colours)} />
    {times(30, (row) =>
      times(4, (i) => ((row * 3 + i) % 4 ? '' : fill(box(x + 8 + i * 72 + (row % 2) * 22, -170 + row * 40, 54, 20, 5), mortar))),
    )}
  </>
);

/** One of his: a dumbbell, and a price in a star. */
export const leaflet = (colour: string) =>
  shape(box(-24, -32, 48, 64, 3), colour, 4) +
  stroke('M-19 -12H19', 4) +
  stroke('M-11 -17V-7M11 -17V-7', 9, colours.red) +
  stroke('M-13 10H13M-13 19H5', 3);
export const papers = ['#FFF3DC', '#FFE96E', '#B6F5D8'];

export const street = painted('night', 'outdoors', () => (
  <>
    {band(-200, 1240, wash(['#141348', '#2B2C86', '#5A4FB4', '#A070C0']))}
    {stars(90, 760)}
    {halo(385, 540, 300, '#C4D8FF', 0.6) + dot(385, 540, 132, '#FFF3C8')}
    {dot(340, 496, 26, '#F3E0A8') + dot(436, 580, 34, '#F3E0A8') + dot(350, 606, 14, '#F3E0A8')}
    {skyline(1020, 250, { far: 0.45, seed: 4 })}
    {slab(100, 970, 560, 100, '#D9B8C8', { round: 0 })}
    {wall(-175, 325, ['#6A3F86', '#A8567E'], '#C4708C66')}
    {wall(612, 313, ['#2F5A8E', '#3F8C9C'], '#7CC4C455')}
    {band(1066, 520, wash(['#6A62A8', '#3A3478']))}
    {band(1066, 62, '#8B7FBC') + band(1126, 10, '#453C82')}
    {halo(450, 1240, 330, '#B6F5A0', 0.5, 110)}
    {halo(690, 624, 190, '#FFC060', 0.7)}
    {times(9, (i) => (
      <g opacity="0.5" transform={`translate(${40 + i * 88} ${1160 + ((i * 67) % 190)}) scale(0.8 0.4) rotate(${i * 50})`}>
        {fill(box(-24, -32, 48, 64, 3), papers[i % 3])}
      </g>
    ))}
    <path d="M170 740H606" stroke={clear('#FFFFFF', 0.55)} stroke-width="7" stroke-linecap="round" stroke-dasharray="18 22" />
    {vignette()}
  </>
));

/** Its right end lies at 0, 0. */
export const ledge = solid('M-90 24H-30L-90 84Z', '#B8A4CC') + solid(box(-330, 0, 330, 26, 6), '#E4D6EE');

/** Her own door, on its sill. */
export const home = (
  <>
    {solid('M-62 0V-180C-62 -250 62 -250 62 -180V0Z', '#FFF3DC')}
    <path d="M-48 0V-176C-48 -230 48 -230 48 -176V0Z" fill={wash(['#FFF3B0', '#FFB24E'])} />
    {shape('M0 -146C-40 -174 -26 -206 0 -186C26 -206 40 -174 0 -146Z', colours.red, 5)}
    {solid(box(-76, 0, 320, 26, 6), '#E4D6EE')}
  </>
);

export const bayWindow = (
  <>
    {solid('M-96 80H240V104H60L-96 96Z', '#E4D6EE')}
    {solid(box(-92, -78, 330, 160, 8), '#FFF3DC')}
    {shape(box(-78, -62, 304, 130, 6), '#A5E6F0', 5)}
    {limb('M-98 -76H240', '#C98A58', 11)}
  </>
);
/** The draught from behind it gives away what it hides. */
export const curtain = (
  <>
    {stroke('M-44 70q-8 12 0 22t0 22M-4 72q-8 12 0 22t0 22M36 70q-8 12 0 22t0 22', 5, '#C8F4FF')}
    {solid(`M-82 -76H82V64${'q-20.5 18 -41 0'.repeat(4)}Z`, colours.pink, stroke('M-41 -80V70M0 -80V70M41 -80V70', 5, '#D96A94'))}
    {times(5, (i) => dot(-72 + i * 36, -76, 7, colours.yellow))}
  </>
);

export const doorway = shape(box(-58, -226, 116, 226, 4), '#FFE6A0') + fill('M-55 -30H55V-3H-55Z', '#E0A46C');
export const washingLine = limb('M0 -6Q180 10 364 -4', '#F2CB6A', 8);

/** He is all that is left to see. */
export const grin = (
  <>
    <rect x="-300" y="-260" width="600" height="520" fill="#0B0618" />
    {[1, -1]
      .map((side) => put(fill('M40 -120L200 -200C220 -90 100 -60 40 -120Z', '#D8FF9A') + dot(124, -126, 18, '#0B0618'), { flip: side < 0 }))
      .join('')}
    {fill('M-230 -20Q0 70 230 -20C190 190 -190 190 -230 -20Z', '#FFFFFF')}
    {stroke('M-150 0V140M-76 10V150M0 20V150M76 10V150M150 0V140M-210 36Q0 140 210 36', 7, '#0B0618')}
    {papers.map((colour, i) => put(leaflet(colour), { x: 130 + i * 46, y: 172, scale: 2, turn: -16 + i * 18 })).join('')}
  </>
);
