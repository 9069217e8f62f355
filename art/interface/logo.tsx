/** The name of the theatre, in Chinese and in Latin letters, bursting out of a small stage. */
import { both, colours, dot, fill, ink, inked, keep, put, shape, stroke, type Where, wash } from '../base';
import { mascot } from './mascot';
import type { Mood } from './mascot-moods';

interface Letter {
  d: string;
  pen: number;
  width?: number;
  /** Where somebody peeps out of it. */
  peek?: [number, number];
}

/** The letters as strokes of a thick pen in boxes 100 high: no font has them like this. */
const letters: Record<string, Letter> = {
  歪: { pen: 10.5, d: 'M11 11 H90 M52 12 Q40 34 11 47 M51 28 V49 M64 25 L88 41 M17 61 H84 M52 61 V91 M54 76 H79 M28 74 V91 M6 92 H95' },
  招: {
    pen: 10.5,
    d: 'M21 9 V81 Q21 93 8 89 M4 29 H37 M4 61 L38 49 M48 13 H91 Q91 36 86 42 Q81 47 71 43 M68 14 Q64 34 46 48 M49 58 H92 V91 H49Z',
    peek: [70.5, 74.5],
  },
  小: { pen: 15, d: 'M50 10 V82 Q50 93 36 88 M26 38 Q20 58 8 70 M75 36 Q84 54 93 68' },
  剧: {
    pen: 10.5,
    d: 'M12 13 H58 V32 H13 M12 13 V56 Q12 78 4 91 M22 48 H64 M42 35 V62 M26 65 H58 V88 H26 Z M75 24 V64 M95 10 V82 Q95 93 82 90',
  },
  场: {
    pen: 10.5,
    d: 'M6 36 H36 M21 12 V76 M4 84 L38 72 M46 16 H80 L54 45 H93 Q93 76 85 87 Q79 93 68 87 M67 47 Q60 68 44 82 M82 47 Q76 74 57 92',
  },
  劇: {
    pen: 7.5,
    d: 'M36 3 V19 M36 10 H58 M10 19 H68 V30 M10 19 V54 Q10 78 1 93 M22 33 L59 28 M38 21 V37 Q38 43 46 43 H62 M16 55 H71 M46 55 Q34 67 17 72 M33 63 Q48 74 43 90 Q40 96 30 91 M42 76 Q31 87 15 91 M49 73 Q57 86 70 92 M68 60 L52 71 M82 22 V66 M97 8 V84 Q97 95 84 92',
  },
  場: {
    pen: 9,
    d: 'M6 36 H35 M20 12 V76 M4 84 L36 72 M50 10 H90 V41 H50Z M51 25.5 H89 M41 54 H97 M56 55 Q50 68 39 77 M51 67 H92 Q92 83 86 90 Q81 95 71 91 M67 68 Q61 82 46 92 M81 68 Q77 83 65 94',
  },
  T: { pen: 18, width: 84, d: 'M10 13 H74 M42 13 V90' },
  R: { pen: 18, width: 84, d: 'M16 90 V13 H42 Q68 13 68 35 Q68 57 42 57 H17 M45 58 L70 90' },
  I: { pen: 18, width: 40, d: 'M20 13 V90' },
  C: { pen: 18, width: 98, d: 'M84 26 Q72 11 50 11 Q12 11 12 51 Q12 91 50 91 Q74 91 86 74', peek: [55, 51] },
  K: { pen: 18, width: 84, d: 'M16 13 V90 M68 13 L18 56 M37 41 L71 90' },
  H: { pen: 18, width: 86, d: 'M16 13 V90 M70 13 V90 M16 51 H70' },
  E: { pen: 18, width: 76, d: 'M64 13 H16 V90 H65 M16 51 H56' },
  A: { pen: 18, width: 88, d: 'M12 90 L44 13 L76 90 M25 65 H63' },
};

interface Row {
  text: string;
  y: number;
  size: number;
  gap: number;
  turns: number[];
  colour: 'gold' | 'white';
  /** Fills the gaps between the letters. */
  plate: string;
}

const inChinese = (theatre: string): Row[] => [
  { text: '歪招', y: 158, size: 200, gap: 7, turns: [-9, 6], colour: 'gold', plate: '' },
  { text: theatre, y: 344, size: 134, gap: 12, turns: [-6, 2, 7], colour: 'white', plate: 'M-170 120 H180 V350 H-170Z' },
];

const names: Record<'han' | 'taiwan' | 'latin', Row[]> = {
  han: inChinese('小剧场'),
  taiwan: inChinese('小劇場'),
  latin: [
    { text: 'TRICK', y: 166, size: 146, gap: 4, turns: [-9, 5, -4, 3, 9], colour: 'gold', plate: '' },
    {
      text: 'THEATRE',
      y: 332,
      size: 96,
      gap: 7,
      turns: [-7, 4, -4, 3, -3, 4, 8],
      colour: 'white',
      plate: 'M-205 150 H200 L250 200 L245 330 H-205 L-235 226Z',
    },
  ],
};

const shiny = (top: string, bottom: string) =>
  keep(
    <linearGradient gradientUnits="userSpaceOnUse" x1="0" y1="10" x2="0" y2="92">
      <stop offset=".1" stop-color={top} />
      <stop offset=".9" stop-color={bottom} />
    </linearGradient>,
  );

/** All letters together, layer by layer, so that their dark rims melt into one sign. */
function lettering(rows: Row[]) {
  const placed = rows.flatMap(({ text, y, size, gap, turns, colour }) => {
    const all = [...text].map((name) => ({ width: 100, ...letters[name] }));
    const total = all.reduce((sum, letter) => sum + letter.width + gap, 0);
    let left = -total / 2;
    return all.map((letter, i) => {
      const x = ((left + (letter.width + gap) / 2) * size) / 100;
      left += letter.width + gap;
      const hop = (i % 2 ? -1 : 1) * size * 0.02;
      const sag = (x / 300) ** 2 * 14;
      const transform =
        `translate(${x.toFixed(0)} ${(y + hop + sag).toFixed(0)}) rotate(${turns[i]}) ` +
        `scale(${size / 100}) translate(${-letter.width / 2} -50)`;
      return { ...letter, transform, size, paint: colour === 'gold' ? shiny('#FFF06A', '#FFA620') : shiny('#FFFFFF', '#FFD5E6') };
    });
  });
  /** Every letter once, its pen `extra` thicker, `lower` further down; rims are filled. */
  const layer = (extra: number, lower: number, paint = '', filled = false) => (
    <g transform={`translate(0 ${lower})`}>
      {placed.map((one) => (
        <path
          d={one.d}
          transform={one.transform}
          {...inked(filled ? paint : 'none', one.pen + (extra * 100) / one.size)}
          stroke={paint || one.paint}
        />
      ))}
    </g>
  );
  const peeping = (
    <>
      <rect x={-18} y={-13} width={36} height={26} rx={8} fill="#2A0E3A" />
      {[-8, 8].map((at) => dot(at, 0, 7.2, '#fff') + dot(at + 2, 1.5, 3.5))}
    </>
  );
  return (
    <>
      {layer(60, 12, ink, true)}
      {layer(46, 3, '#7B2BA8', true)}
      {rows.map(({ plate }) => plate && fill(plate, '#7B2BA8'))}
      {layer(20, 7, ink)}
      {layer(0, -2, '#fff')}
      {layer(-1, 1)}
      {placed.map(({ peek, transform }) => peek && <g transform={`${transform} translate(${peek.join(' ')})`}>{peeping}</g>)}
    </>
  );
}

/**
 * The logo; x is its middle, y the top of the arch. It is 670 wide and 430 high, the host on the roof
 * takes 260 more above; `mood: ''` leaves him out.
 */
export function logo({
  x = 375,
  y = 130,
  script = 'han',
  mood = 'wink',
  ...where
}: Where & { script?: keyof typeof names; mood?: Mood | '' } = {}) {
  const folds =
    'M-236 60C-234 150 -238 200 -246 240M-200 60C-200 150 -212 196 -234 236M-160 60C-164 140 -186 190 -228 234M-240 268Q-234 320 -236 362';
  const curtain = (
    <>
      {shape('M-262 40H-120C-124 150 -170 220 -226 250C-206 290 -204 330 -206 372H-262Z', wash(['#FF6B6B', '#C92450']))}
      {stroke(folds, 7, '#9C1848')}
      {stroke('M-262 240Q-236 262 -218 244', 24)}
      {stroke('M-262 240Q-236 262 -218 244', 12, colours.yellow)}
    </>
  );
  const swags = [-2, -1, 0, 1, 2].map((i) =>
    shape(`M${i * 108 - 54} 30H${i * 108 + 54}V54Q${i * 108} 118 ${i * 108 - 54} 54Z`, i % 2 ? '#F2545B' : '#FF7A70'),
  );
  /** Lamps along both posts: one dotted line each. */
  const lamps = (paint: string, width: number) => (
    <path d="M-277 90V345M277 90V345" {...inked('none', width)} stroke={paint} stroke-dasharray="0 50" />
  );
  return put(
    <>
      {mood && mascot({ x: 4, y: -128, scale: 0.92, mood })}
      {shape('M-292 386V60Q-292 18 -250 12Q-120 0 -92 -24Q0 -76 92 -24Q120 0 250 12Q292 18 292 60V386Z', wash(['#FFE58A', '#F59B25']))}
      {shape('M-262 372V52H262V372Z', wash(['#3A1D6E', '#8A3FA8']))}
      {fill('M-70 52H70L190 372H-190Z', '#FFE9A0', 0.35)}
      {both(curtain)}
      {swags}
      {lamps(ink, 20)}
      {lamps('#FFFBE0', 12)}
      {stroke('M-60 -18Q0 -50 60 -18', 9, '#ffffffb3')}
      {shape('M-320 372H320L336 420Q336 430 326 430H-326Q-336 430 -336 420Z', '#D9803F')}
      {fill('M-318 378H318L322 390H-322Z', '#FFC27A')}
      {lettering(names[script])}
    </>,
    { x, y, ...where },
  );
}
