/** Grandpa, drawn where he sits on the stage; the lad who laughs at him; a gull. */
import { box, dot, fill, limb, type Person, person, puppet, put, shadow, shape, skins, solid, stroke } from 'art';
import { hand } from 'art/people/hands';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';

const skin = skins.tan;
const navy = '#3F4A78';

export const grandpa = inParts({
  age: 'grandpa',
  skin: 'tan',
  skull: 'broad',
  nose: 'bulb',
  eyeShape: 'oval',
  browShape: 'bushy',
  hair: 'bald',
  hairColour: '#F4F2FA',
  beard: 'walrus',
  marks: ['crowsfeet'],
  scale: 0.84,
});
export const [, hisFace] = grandpa.at('face');

const grip = (x: number, y: number) => put(hand('fist', { skin, size: 0.95 }), { x, y, turn: -90 });
export const trunk = (
  <>
    {grip(474, 904) + limb('M384 896L430 922L474 904', skin, 26)}
    {limb('M360 850V890', skin, 36)}
    {solid('M314 880Q354 864 394 884Q408 950 388 1006H282Q276 930 314 880Z', '#FFFFFF', shape('M330 866Q356 924 388 866Z', skin, 4))}
  </>
);
export const leg = (
  <>
    {limb('M404 1030V1108', navy, 52) + limb('M312 1012L396 1022', navy, 68)}
    {solid('M378 1110H424Q458 1114 456 1140H376Z', '#8A4A30', '', 3)}
  </>
);
export const knifeHandle = put(solid(box(-12, -40, 24, 46, 10), '#F2545B', dot(0, -26, 4, '#FFF3DC'), 3), { x: 352, y: 1020, turn: 14 });
export const pocket = shape('M324 1008L386 1016L382 1038Q350 1052 324 1030Z', '#7F8CC8', 5);
export const bareArm = grip(462, 930) + limb('M334 902L384 952L462 930', skin, 30);
const quilt = '#E8743A';
export const coat =
  solid(
    'M300 880Q354 850 408 880Q430 940 410 990Q340 1004 268 990Q258 924 300 880Z',
    quilt,
    times(3, (i) => stroke(`M256 ${908 + i * 28}Q340 ${926 + i * 28} 430 ${906 + i * 28}`, 4, '#B84E28')) +
      stroke('M390 880Q402 940 390 996', 6, '#FFF3DC'),
  ) + limb('M312 878Q356 902 402 878', '#FFF3DC', 26);
export const sleeve = limb('M326 914L380 954L444 936', quilt, 46) + limb('M450 918L458 950', '#FFF3DC', 16);

const lock = (length: number) =>
  solid(
    `M10 -24Q${-length * 0.3} -54 ${-length * 0.6} -26T${-length} -30Q${-length * 0.8} 22 ${-length * 0.5} 12T10 26Z`,
    '#F4F2FA',
    stroke(`M-10 -4Q${-length * 0.3} -24 ${-length * 0.6} -4`, 3, '#B8B2D0'),
    5,
  );
/** All that flies grows out of this. */
const crown = solid(
  'M-90 22Q-104 -112 2 -116Q66 -112 86 -58Q34 -82 -22 -56Q-50 -38 -54 26Q-74 34 -90 22Z',
  '#F4F2FA',
  stroke('M-74 -6Q-76 -76 -6 -92M-62 -30Q-50 -66 10 -74', 3, '#B8B2D0'),
  5,
);
/** These lie around the middle of his head. His hair wants out. */
export const helmet = (
  <>
    {put(lock(98), { x: -76, y: -40, scale: 0.9 }) + put(lock(92), { x: -74, y: 0, scale: 0.9, turn: -12 })}
    {solid(
      'M-96 -6Q-104 -122 0 -124Q92 -122 94 -50Q10 -66 -58 -44L-62 16Q-92 18 -96 -6Z',
      '#FFD34E',
      stroke('M-100 -74Q0 -104 100 -76', 13, '#F2545B'),
    )}
    {solid('M40 -62Q96 -68 126 -44Q80 -42 40 -50Z', '#4A4458', '', 2)}
  </>
);
export const mane = puppet({
  parts: {
    low: { art: lock(96), at: [-66, -10, -8] },
    middle: { art: lock(124), at: [-50, -50] },
    top: { art: lock(180), at: [10, -76, 6] },
    crown: { art: crown },
  },
  animations: {
    animation: { duration: 0.4, parts: { low: { turn: [-7, 7, -7] }, middle: { turn: [6, -6, 6] }, top: { turn: [-4, 5, -4] } } },
  },
});

// ---------------------------------------------------------------- the lad, on the road at 0, 0

const lad: Person = {
  age: 'man',
  skin: 'light',
  skull: 'gaunt',
  nose: 'pointy',
  eyeShape: 'keen',
  hair: 'mohawk',
  hairColour: '#B45CE8',
  marks: ['hoops'],
  crop: 'head',
  scale: 0.52,
  x: 14,
  y: -214,
};
export const racer = (
  <>
    {limb('M98 -44L70 -130L48 -142', '#DDE3F2', 13) + limb('M-92 -44L-20 -56', '#8C96BC', 16)}
    {solid(
      'M-136 -132L-50 -106L-4 -110Q30 -140 80 -136Q128 -126 140 -92L70 -82L44 -34H-24L-56 -76Z',
      '#E8326E',
      fill('M-20 -70L100 -120L40 -64L56 -86Z', '#FFFFFF'),
    )}
    {solid('M76 -136L72 -168Q108 -156 116 -122Z', '#A6DBFA', '', 2)}
    {limb('M-48 -118L0 -96L-22 -56H0', '#33283A', 26)}
    {limb('M-46 -126L-6 -160', '#5A4A8C', 50) +
      put(hand('fist', { size: 0.6 }), { x: 46, y: -140, turn: -90 }) +
      limb('M-6 -156L14 -130L46 -140', '#5A4A8C', 20)}
  </>
);
export const underRacer = shadow(150);
export const sneering = person({ ...lad, face: 'cheeky', turn: -0.4 });
export const worried = person({ ...lad, eyes: 'side', brows: 'sad', mouth: 'grit', extra: 'sweat', turn: 0.4 });
export const aghast = person({ ...lad, face: 'shocked', extra: 'sweat', turn: 0.6 });

// ---------------------------------------------------------------- the gull

export const gull = puppet({
  parts: {
    body: {
      art:
        stroke('M-8 20V52M14 20V52', 7, '#FF9F3F') +
        shape('M58 -32L94 -22L58 -12Z', '#FFC531', 5) +
        solid('M-74 -18L-36 -12Q0 -24 14 -30Q22 -56 48 -50Q72 -42 62 -10Q50 28 0 28Q-44 26 -74 -18Z', '#FFFFFF') +
        dot(44, -32, 5),
    },
    wing: {
      art: solid('M16 -6Q10 -60 -56 -78Q-44 -40 -28 0Z', '#C9D2E8', fill('M-60 -84L-24 -70L-46 -48Z', '#4A4458'), 4),
      joint: [0, -4],
      on: 'body',
    },
  },
  animations: { animation: { duration: 0.5, parts: { wing: { tall: [1, 0.4, 1] } } } },
});
