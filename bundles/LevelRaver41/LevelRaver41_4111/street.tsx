/** The street at night: she is on the bicycle shed, her balcony is up on the right, and there is nothing in between. */
import { box, clear, colours, dot, fill, limb, put, shape, solid, stroke, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { stars } from 'art/places/nature';
import { skyline } from 'art/places/town';

/** Where the stairs begin, and the size of a step. */
export const stairs = { x: 170, y: 980, run: 42, rise: 36 };
const kerb = 1130;

const wall = (x: number, width: number, colours: string[], mortar: string) => (
  <>
    <path d={`M${x} -200h${width}V${kerb}H${x}Z`} fill={wash(colours)} />
    {times(33, (row) =>
      times(4, (i) => ((row * 3 + i) % 3 ? '' : fill(box(x + 8 + i * 76 + (row % 2) * 22, -170 + row * 40, 54, 20, 5), mortar))),
    )}
  </>
);
const litWindow = (x: number, y: number, width: number, height: number) => (
  <>
    {halo(x + width / 2, y + height / 2, width * 1.2, '#FFC060', 0.45)}
    <path d={box(x, y, width, height, 6)} fill={wash(['#FFF0A8', '#FFB24E'])} />
    {stroke(`${box(x, y, width, height, 6)}M${x + width / 2} ${y}v${height}M${x} ${y + height * 0.4}h${width}`, 6, '#6A3F70')}
  </>
);

const farHouse = () => (
  <>
    {fill(`M170 800L380 730L590 800V${kerb}H170Z`, '#3A3488')}
    {times(3, (i) => litWindow(304 + i * 100, 930, 50, 66))}
    {slab(170, 1030, 420, 100, '#9C8CD0', { round: 0 })}
  </>
);
const shed = () => (
  <>
    <path d="M-175 990H226V1176H-175Z" fill={wash(['#3F3070', '#8A6A9C'])} />
    {halo(116, 1070, 150, '#FFD98A', 0.7, 100)}
    {stroke('M4 1000V1180M224 1000V1180', 12, '#D9A878')}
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
    {band(-200, 1340, wash(['#141348', '#2B3C9A', '#5A64C8', '#A070C0']))}
    {stars(90, 760)}
    {halo(400, 470, 260, '#C4D8FF', 0.6)}
    {skyline(860, 250, { far: 0.45, seed: 4 })}
    {farHouse()}
    {wall(-175, 345, ['#8A4478', '#E07A6E'], '#FFB09A44')}
    {litWindow(-130, 330, 110, 150) + litWindow(-130, 660, 110, 150) + litWindow(14, 700, 110, 150)}
    {stroke('M-175 232H166', 22, '#A8A4C8') + stroke('M106 -200V232', 20, '#A8A4C8')}
    {wall(586, 339, ['#2F6A9E', '#4FB0A8'], '#A8F0DC44')}
    {litWindow(790, 720, 100, 140)}
    {band(kerb, 420, wash(['#8478C0', '#463E8C']))}
    {band(1186, 10, '#453C82')}
    {shed()}
    {halo(430, 1280, 300, '#FFE9A8', 0.5, 90)}
    {halo(670, 520, 220, '#FFC060', 0.8)}
    {times(9, (i) => (
      <g opacity="0.5" transform={`translate(${40 + i * 88} ${1210 + ((i * 67) % 150)}) scale(0.8 0.4) rotate(${i * 50})`}>
        {fill(box(-24, -32, 48, 64, 3), papers[i % 3])}
      </g>
    ))}
    {vignette()}
  </>
));

export const moon = dot(0, 0, 104, '#FFF3C8') + dot(-34, -34, 20, '#F3E0A8') + dot(40, 32, 26, '#F3E0A8') + dot(-28, 52, 11, '#F3E0A8');

/** The way that she has in mind, from its foot. */
export const plan = (
  <path
    d={`M0 0${`v${-stairs.rise}h${stairs.run}`.repeat(10)}`}
    fill="none"
    stroke={clear('#FFFFFF', 0.85)}
    stroke-width="6"
    stroke-linecap="round"
    stroke-dasharray="8 11.5"
  />
);

/** 0, 0 is the foot of the stairs. */
export const shedRoof = solid(
  box(-350, 0, 420, 28, 6),
  '#5CB8D8',
  times(14, (i) => stroke(`M${i * 30 - 334} 0V28`, 4, '#3A80B0')),
);

/** Her own door, open, on its balcony. */
export const home = (
  <>
    {solid('M-72 0V-170C-72 -250 72 -250 72 -170V0Z', '#FFF3DC')}
    <path d="M-58 0V-166C-58 -230 58 -230 58 -166V0Z" fill={wash(['#FFF3B0', '#FFB24E'])} />
    {shape('M0 -146C-40 -174 -26 -206 0 -186C26 -206 40 -174 0 -146Z', colours.red, 5)}
    {solid('M10 24H70V74Z', '#B8A4CC') + solid(box(-90, 0, 350, 26, 6), '#E4D6EE')}
  </>
);

export const bayWindow = (
  <>
    {solid(box(-100, 66, 340, 20, 6), '#E4D6EE')}
    {solid(box(-92, -78, 330, 146, 8), '#FFF3DC')}
    {shape(box(-78, -62, 304, 118, 6), '#FFE6A0', 5)}
    {limb('M-98 -76H240', '#C98A58', 11)}
  </>
);
/** The draught from behind it gives away what it hides. */
export const curtain = (
  <>
    {stroke('M-86 -34q-12 -8 -22 0t-22 0M-86 0q-12 -8 -22 0t-30 0M-86 34q-12 -8 -22 0t-22 0', 5, '#C8F4FF')}
    {solid(`M-82 -76H82V54${'q-20.5 18 -41 0'.repeat(4)}Z`, colours.pink, stroke('M-41 -80V70M0 -80V70M41 -80V70', 5, '#D96A94'))}
    {times(5, (i) => dot(-72 + i * 36, -76, 7, colours.yellow))}
  </>
);

export const doorway = shape(box(-58, -226, 116, 226, 4), '#FFE6A0') + fill('M-55 -30H55V-3H-55Z', '#E0A46C');
export const washingLine = limb('M0 -6Q190 10 380 -4', '#F2CB6A', 8);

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
