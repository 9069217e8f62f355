/** She, and whoever looks like her: one figure with every mark that tells them apart. Her feet stand on 0, 0. */
import {
  around,
  bold,
  both,
  box,
  colours,
  dot,
  fill,
  hand,
  limb,
  type Part,
  type Person,
  person,
  puff,
  puppet,
  put,
  shape,
  skins,
  solid,
  stroke,
  thing,
} from 'art';

const skin = skins.light;
const gown = '#FFF3DC';
const trimming = '#F2B84B';
const pink = '#FF8FC0';
const headScale = 0.62;
const her: Person = { age: 'woman', hair: 'bald', skull: 'heart', nose: 'snub', marks: ['folds'], crop: 'head', turn: 0, scale: headScale };

const head = (looks: Person) => put(person({ ...her, ...looks }), { y: -408 });
const mane =
  'M-126 104C-152 20 -150 -134 -70 -138H70C150 -134 152 20 126 104Q100 118 82 96C100 40 96 -24 78 -62Q30 -58 0 -86Q-30 -58 -78 -62C-96 -24 -100 40 -82 96Q-100 118 -126 104Z';
const hair = (colour: string) =>
  bold(
    solid(mane, colour, stroke('M-84 -104Q-60 -122 -26 -118', 9, '#FFFFFF88')) +
      both(stroke('M92 62a17 22 0 1 0 1 0', 16) + stroke('M92 62a17 22 0 1 0 1 0', 7, colours.yellow)),
    { scale: headScale, y: -408 },
  );

const leg = (side: number) =>
  put(limb('M28 -110V-20', skin, 30) + solid('M10 0C4 -30 40 -34 56 -20Q70 -6 58 0Z', skin, stroke('M40 0V-9M50 0V-9', 3)), {
    flip: side < 0,
  });
const trunk = (
  <>
    {limb('M0 -360V-326', skin, 32)}
    {solid(
      'M-40 -334H40Q54 -250 46 -210L80 -84Q60 -68 40 -82Q20 -66 0 -80Q-20 -66 -40 -82Q-60 -68 -80 -84L-46 -210Q-54 -250 -40 -334Z',
      gown,
    )}
    {shape('M-18 -338H18L0 -306Z', skin, 4)}
    {both(shape('M16 -342L42 -332L30 -312L36 -304L-2 -268V-304Z', trimming, 4.5))}
    {shape(box(-48, -212, 96, 16, 6), trimming, 4.5)}
  </>
);
const sleeve = solid('M38 -334Q76 -334 86 -280L48 -272Z', gown, stroke('M44 -276L90 -285', 12, trimming));
/** One forearm lies across her, for all to see. */
const arms = (
  <>
    {limb('M62 -300L70 -240L20 -236', skin, 28)}
    {limb('M-60 -300L-68 -246L30 -250', skin, 36)}
    {put(hand('mitten', { size: 0.95 }), { x: 28, y: -250, turn: -94 })}
    {both(sleeve)}
  </>
);

const onSkirt = (art: string) => put(art, { y: -138 });
const flower = onSkirt(
  around(6, shape('M0 0C-26 -20 -16 -42 0 -42S26 -20 0 0Z', colours.orange, 4)) + shape(puff(0, 0, 11, 11, 6), colours.yellow, 4),
);
const heart = onSkirt(shape('M0 36C-66 -6 -28 -52 0 -20C28 -52 66 -6 0 36Z', colours.red, 4));
const spider = onSkirt(
  both(stroke('M10 -8Q30 -38 42 -18M12 0Q36 -14 46 6M12 6Q34 6 40 28M8 12Q24 20 24 38', 5)) +
    dot(0, 2, 20) +
    both(dot(7, -2, 6, '#fff') + dot(6, -1, 2.6)),
);
/** The cat has signed it. */
const paw =
  fill('M0 -3C9 -3 17 14 8 14Q0 11 -8 14C-17 14 -9 -3 0 -3Z', '#B5306A') + both(dot(6, -10, 4.6, '#B5306A') + dot(15, -2, 4.4, '#B5306A'));
const plaster = put(shape(box(-30, -12, 60, 24, 10), '#5FC8F0', 4) + fill(box(-10, -9, 20, 18, 3), '#fff'), { x: -24, y: -248, turn: -24 });
const swollen =
  solid('M6 -4C-12 -30 8 -46 10 -76H48C54 -62 100 -56 96 -14Q60 4 6 -4Z', '#FF8C86', stroke('M50 -50Q66 -48 76 -38', 6, '#fff')) +
  [
    [88, 9],
    [72, 11],
    [52, 12],
    [22, 20],
  ]
    .map(([x, r]) => shape(box(x - r, 2 - 2.2 * r, 2 * r, 2.2 * r, r), '#FF7A78', 4.5))
    .join('') +
  shape(box(12, -20, 20, 15, 6), '#FFE9E4', 3);
const bandaged =
  solid(
    'M8 0C2 -16 12 -26 11 -66H45V-32Q74 -20 62 0Z',
    '#fff',
    stroke('M6 -56L48 -46M6 -38L48 -28M6 -22L60 -10M30 0L50 -30', 3.5, '#8A84A3'),
  ) + shape('M44 -58L62 -72L60 -50Z', '#fff', 4);
const tremor = (side: number) => put(stroke('M58 -70q10 12 0 24M72 -62q10 16 0 34', 5, '#fff'), { flip: side < 0 });

const above = (art: string): Part => ({ art, on: 'body' });
const limbs = { left: { art: leg(-1), joint: [-28, -110] }, right: { art: leg(1), joint: [28, -110] } } as const;
const breath = { body: { tall: [1, 1.008, 1] } };

export const lookalike = puppet({
  parts: {
    ...limbs,
    'jiao-zhong': { art: swollen, on: 'right' },
    'jiao-bengdai': { art: bandaged, on: 'right' },
    'jiao-fadou': { art: tremor(-1), on: 'left' },
    'jiao-fadou2': { art: tremor(1), on: 'right' },
    'jiao-fadou3': { art: stroke('M0 -66l-5 12l10 10l-10 10l5 12', 4, '#fff') },
    body: { art: trunk + arms, joint: [0, -80] },
    'taiyin-hua': above(flower),
    'taiyin-aixin': above(heart),
    'taiyin-zhizhu': above(spider),
    'lw-shangba': above(put(paw, { x: -26, y: -249 })),
    'lw-shangkou': above(plaster),
    'tou-ku': above(head({ face: 'crying' })),
    'tou-gui': above(head({ face: 'evil', skin: '#A8F0E4', lips: 'none' })),
    'tou-fense': above(hair(pink)),
    'tou-kase': above(hair('#9A6240')),
    'tou-lanse': above(hair('#4C8BF0')),
  },
  animations: {
    huxi: { duration: 1.6, parts: breath },
    tuidou: { duration: 0.16, parts: { left: { turn: [-5, 5, -5] }, right: { turn: [5, -5, 5] } } },
  },
});

/** All that she has swept up down there. */
const fluff = put(thing('web', { x: -58, size: 64 }) + shape(puff(36, -12, 26, 17, 8), '#C9C4DA', 4) + dot(30, -14, 3) + dot(43, -14, 3), {
  y: -486,
});
export const underTheBed = put(head({ face: 'begging' }) + hair(pink), { y: 408 }) + both(put(hand('mitten'), { x: 58, y: 44 }));
export const strand = limb('M0 0Q-6 22 -34 18Q-50 12 -40 2', pink, 16);

const duster =
  limb('M0 20V-50', '#C98A58', 12) +
  [-44, 44, -22, 22, 0]
    .map((turn, i) =>
      put(shape('M0 0C-24 -30 -20 -70 0 -84C20 -70 24 -30 0 0Z', i % 4 ? '#5FC8F0' : colours.yellow, 4.5) + stroke('M0 0V-56', 3), {
        y: -44,
        turn,
      }),
    )
    .join('');
const raisedArm =
  limb('M60 -300Q116 -316 122 -380', skin, 30) +
  put(put(duster, { turn: 14 }) + put(hand('fist'), { y: 22, turn: 180 }), { x: 124, y: -396 });
export const rescued = puppet({
  scale: 1.14,
  parts: {
    legs: { art: leg(-1) + leg(1) + swollen },
    arm: { art: raisedArm, joint: [60, -300], on: 'body' },
    body: {
      art:
        trunk +
        flower +
        limb('M-60 -300L-104 -246L-52 -206', skin, 32) +
        put(paw, { x: -84, y: -231, scale: 0.8, turn: 36 }) +
        both(sleeve),
      joint: [0, -80],
    },
    face: { art: { glad: head({ face: 'laughing' }), between: head({ face: 'laughing', mouth: 'smile' }) }, on: 'body' },
    hair: above(hair(pink) + fluff),
  },
  animations: {
    idle: { duration: 0.7, parts: { body: { turn: [-2, 2, -2] }, arm: { turn: [-10, 12, -10] } } },
    talk: { duration: 0.4, parts: { arm: { turn: [-6, 8, -6] } }, show: { face: { 0: 'glad', 0.2: 'between' } } },
  },
});
