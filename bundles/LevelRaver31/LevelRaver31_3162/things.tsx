/** What stands about in the lane, and how it lies in the pile. All stand on 0, 0. */
import type { Layer } from 'Script/Game/Level/scene';
import { animal, around, both, box, clear, colours, dot, fill, inked, limb, piece, put, shape, solid, stroke } from 'art';
import { times } from 'art/places/brush';

const airConditioner = (width: number) => (
  <>
    {solid(
      box(-width / 2, -80, width, 78, 9),
      '#F6F4EC',
      times(5, (i) => stroke(`M${width / 2 - 26} ${-64 + i * 11}h15`, 4, '#A9A6BE')),
      6,
    )}
    <g transform="translate(-14 -41)">
      <circle r="29" {...inked('#5B6494', 5)} />
      {around(4, fill('M0 0Q-16 -20 0 -24Q14 -20 0 0Z', '#CFE4FA'))}
      {dot(0, 0, 5)}
    </g>
  </>
);
export const airCon = airConditioner(108);

const can = solid('M-52 -104H52L43 -6Q0 4 -43 -6Z', '#7FB59A', stroke('M-26 -88L-22 -16M0 -86V-14M26 -88L22 -16', 6, '#5C907C'));
const lid = limb('M-14 -22Q0 -40 14 -22', '#5C907C', 8) + solid('M-58 0Q-56 -24 0 -24T58 0Z', '#95C9AE', '', 4);
export const dustbin = animal('tomcat', { crop: 'head', face: 'smug', scale: 0.5, y: -112 }) + can + put(lid, { y: -138, turn: -8 });

const ellipse = (rx: number, ry: number) => `M${-rx} ${-ry}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
const melonOf = (rx: number, ry: number) =>
  stroke(`M${rx} ${-ry}q16 -4 10 -18`, 6, '#2F7A45') +
  solid(
    ellipse(rx, ry),
    '#9BE07A',
    [-1.7, -0.65, 0.4, 1.5].map((bow) => stroke(`M${-rx} ${-ry}Q0 ${-ry + bow * ry} ${rx} ${-ry}`, 9, '#23804A')).join(''),
  );
export const melon = melonOf(58, 45);

const ballOf = (rx: number, ry: number) =>
  solid(
    ellipse(rx, ry),
    '#9B7BF0',
    [0.5, 1, 1.5].map((at) => stroke(`M${-rx} ${-ry * at - 6}Q0 ${-ry * at + 18} ${rx} ${-ry * at - 6}`, 3, '#7A5AD0')).join('') +
      stroke(`M${-rx * 0.6} ${-ry * 1.35}q8 -14 24 -16`, 7, '#E4DAFF'),
  );
export const ball = ballOf(47, 47);

export const firstAid = (
  <>
    {limb('M-20 -68V-86H20V-68', '#C9434E', 9)}
    {solid(box(-52, -72, 104, 72, 12), '#FFFFFF')}
    {shape('M-8 -60H8V-44H24V-28H8V-12H-8V-28H-24V-44H-8Z', '#35B56A', 4)}
  </>
);

const pail = (
  <>
    {solid('M-48 -76Q-30 -100 0 -92T48 -76Z', '#B4B2C2', '', 4)}
    {solid(
      'M-54 -78H54L42 0H-42Z',
      colours.orange,
      fill('M-56 -80H56V-66Q44 -62 40 -48T28 -64H-6Q-10 -34 -20 -40T-28 -66H-56Z', '#B4B2C2'),
    )}
    {stroke('M-52 -66Q0 8 52 -66', 5)}
  </>
);
export const cement =
  put(limb('M0 -30V-62', '#C98A58', 12) + solid('M-20 -26H20L0 30Z', '#E2E8F4', '', 3), { x: 18, y: -92, turn: 26 }) + pail;

export const chair = piece('chair', { scale: 0.56, colour: '#F2736B' });
export const ice = (
  <>
    {shape('M-58 0L-62 -150L-40 -168H50L62 -146L58 0Z', clear('#BDF0FF', 0.62), 5)}
    {stroke('M-44 -108L-14 -146M-44 -82L-30 -100M26 -20L46 -48', 7, '#FFFFFF')}
    {shape('M-64 -150L-42 -172H52L64 -148L50 -132L40 -150L24 -124L12 -150H-30L-42 -128L-50 -150Z', '#FFFFFF', 4)}
  </>
);

const checks =
  times(9, (i) => fill(`M${-98 + i * 24} -110h12V-40h-12Z`, '#F2545B', 0.5)) +
  fill('M-110 -92H110v11H-110ZM-110 -70H110v11H-110Z', '#F2545B', 0.5);
export const table = (
  <>
    {both(limb('M70 -70L80 -6', '#C98A58', 13))}
    {solid('M-90 -102H90L98 -66Q74 -56 50 -66Q24 -56 0 -66Q-24 -56 -50 -66Q-74 -56 -98 -66Z', '#FFFFFF', checks, 4)}
  </>
);

export const cabinet = piece('nightstand', { scale: 0.54 });

export const fridge = (
  <>
    {solid(
      box(-47, -176, 94, 176, 18),
      '#F4EDCB',
      fill('M14 0Q8 -26 30 -28T50 -50V0ZM-50 -176H-14Q-18 -156 -34 -158T-50 -140Z', '#D98F55'),
    )}
    {stroke('M-46 -116H46', 5)}
    {limb('M-30 -146V-130M-30 -100V-68', '#C4CBEA', 7)}
    {put(shape('M-14 -16H14V16H-14Z', '#FFFFFF', 3) + dot(0, -14, 5, colours.red), { x: 14, y: -82, turn: 8 })}
  </>
);

const carton = '#DDA968';
export const cardboard = (
  <>
    {both(solid('M48 -82L58 -108L14 -104L0 -82Z', '#EFC488', '', 3))}
    {solid(
      'M-48 -84H48L44 -44L50 0H-50L-45 -40Z',
      carton,
      fill('M-9 -86H9V-52H-9Z', '#F6E0B0') + stroke('M-45 -40L-28 -34M44 -44L28 -50', 3),
    )}
    {stroke('M14 -12V-32M7 -25L14 -32L21 -25M32 -12V-32M25 -25L32 -32L39 -25', 3, '#7A4A2C')}
  </>
);

export const litter = put(
  shape('M-34 0L-46 -12V12ZM14 -14Q44 -12 44 0T14 14Z', '#FFFFFF', 4) +
    stroke('M-34 0H14M-20 -11V11M-8 -13V13M4 -13V13', 4) +
    dot(28, -2, 3),
  { y: -14, turn: -10 },
);

/** In the order of the end picture. */
export const layers: Layer[] = [
  { name: 'table2', art: put(table, { scale: 0.9 }), rise: 88 },
  { name: 'bingxiang2', art: put(fridge, { turn: 90, x: -80, y: -42, scale: 0.9 }), rise: 80 },
  { name: 'kongtiao2', art: put(airConditioner(132), { turn: -3, x: 8 }), rise: 74 },
  {
    name: 'lajitong2',
    art:
      animal('tomcat', { crop: 'head', face: 'angry', scale: 0.5, x: -62, y: -42 }) +
      put(can + solid(box(-56, -112, 112, 14, 6), '#95C9AE', '', 3), { turn: -90, x: 70, y: -42, scale: 0.9 }),
    rise: 74,
  },
  { name: 'xigua0', art: put(melonOf(60, 37), { x: 6 }), rise: 64 },
  { name: 'chuangtougui2', art: put(cabinet, { turn: 4, x: -8, scale: 0.9 }), rise: 78 },
  { name: 'shuinitong2', art: put(pail, { x: 8, scale: 0.9 }), rise: 66 },
  { name: 'ball0', art: ballOf(66, 31), rise: 46 },
  { name: 'bingChair2', art: put(chair, { turn: -2 }), rise: 62 },
];
export const crushed: Layer = {
  name: 'zhixiang2',
  art: solid('M-60 0L-48 -14L-64 -28L-40 -42L0 -30L46 -44L62 -26L48 -14L62 0Z', carton, stroke('M-48 -14H-10M48 -14H16', 3)),
  rise: 30,
};
