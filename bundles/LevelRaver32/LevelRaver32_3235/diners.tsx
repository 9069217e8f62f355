/** The man in his quilted jacket, his breath, and the cook who makes use of it. */
import { animal, both, box, dot, fill, limb, type Person, puff, puppet, put, seatOf, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { emptyGlass, rind, soyMilk } from './food';

/** From its slider at 0, 0 the tab hangs down. */
const slider = solid(box(-13, -12, 26, 24, 6), '#FFD34E', '', 3) + solid(box(-11, 6, 22, 42, 9), '#FFD34E', dot(0, 34, 5), 3);
const teeth = (path: string) =>
  stroke(path, 15) + stroke(path, 8, '#FFE9A0') + <path d={path} fill="none" stroke="#A9703F" stroke-width="8" stroke-dasharray="3 6" />;

// ---------------------------------------------------------------- the man, on his feet's 0, 0

const quilt = '#FF9F1F';
const diner: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'broad',
  nose: 'snub',
  eyeShape: 'round',
  browShape: 'thick',
  hair: 'bowl',
  hairColour: '#4F3430',
  marks: [],
  top: { kind: 'shirt', colour: quilt, second: quilt },
  bottom: { kind: 'trousers', colour: '#3F7FC6' },
  shoes: '#FFFFFF',
  pose: { sits: 'chair' },
  scale: 1.36,
};
const man = inParts(diner);
/** He is drawn a little larger than he is seen. */
const seen = 0.9;
export const seat = seatOf(diner) * seen;
const [, face] = man.at('face');
const [, neck] = man.at('head');
const [, hips] = man.at('hips');
const mouth = face + 68;
export const mouthHeight = -mouth * seen;

const top = neck - 10;
const low = hips - 26;
const seam = (share: number) => top + (low - top) * share;
const puffer = solid(
  `M-70 ${top}H70Q124 ${top + 10} 116 ${seam(0.3)}Q138 ${seam(0.45)} 124 ${seam(0.62)}Q142 ${seam(0.9)} 110 ${low}Q0 ${low + 22} -110 ${low}` +
    `Q-142 ${seam(0.9)} -124 ${seam(0.62)}Q-138 ${seam(0.45)} -116 ${seam(0.3)}Q-124 ${top + 10} -70 ${top}Z`,
  quilt,
  [0.3, 0.62].map((share) => stroke(`M-130 ${seam(share)}Q0 ${seam(share) + 30} 130 ${seam(share)}`, 5, '#C9651A')).join(''),
  12,
);
const zipped = teeth(`M0 ${top}V${low + 8}`) + put(slider, { y: top + 62, scale: 1.2 });
const unzipped = (
  <>
    {solid(`M-62 ${top}H62Q78 ${seam(0.6)} 0 ${low + 6}Q-78 ${seam(0.6)} -62 ${top}Z`, '#FFFFFF')}
    {thing('snowflake', { y: seam(0.52), size: 66 })}
    {both(teeth(`M62 ${top}Q78 ${seam(0.6)} 0 ${low + 6}`))}
    {put(slider, { y: low })}
  </>
);

const wholeHead = /^(skull|tint|hair|mouth|nose|eyes|brows)$/;
const onFace = (art: string) => man.on('face', art);
const swollenLips = onFace(
  <>
    {solid('M-52 54C-52 22 -16 22 0 32C16 22 52 22 52 54C52 104 -52 104 -52 54Z', '#F0384E', stroke('M-34 40q8 -6 18 -3', 5, '#FFB0B8'), 5)}
    {shape('M-30 56Q0 44 30 56Q22 78 0 78T-30 56Z', '#5A1428', 4)}
  </>,
);
const icicles = (y: number, xs: number[]) => xs.map((x, i) => shape(`M${x - 9} ${y}h18l-9 ${i % 2 ? 40 : 26}Z`, '#DDF4FF', 4)).join('');
const snowCap = solid('M-92 -74C-84 -134 84 -134 92 -74Q70 -56 46 -68Q22 -54 0 -66Q-24 -54 -46 -68Q-70 -56 -92 -74Z', '#F4FBFF');
const drop = (x: number, y: number) => shape(`M${x} ${y - 18}c18 22 14 36 0 36s-18 -14 0 -36Z`, '#9BE0FF', 4);
const atMouth = (art: string, x: number, y: number, turn = 0) => put(art, { x, y: mouth + y, turn });
const onHead = (art: string) => ({ art, on: 'head' });
const hot: Person = { eyes: 'wide', brows: 'sad' };

const panting = {
  head: { turn: [-2, 2, -2] },
  body: { tall: [1, 1.015, 1, 1.015, 1] },
  fan: { turn: [0, 9, 0, 9, 0, 9, 0] },
  sweat: { y: [0, 8, 0] },
};
const blinks = { eyes: { 0: 'open', 0.9: 'shut' } };

export const manRig = puppet({
  scale: seen,
  parts: {
    body: { art: man.body() + puffer + zipped },
    xj: { art: unzipped, on: 'body' },
    sho1: { art: man.arm('Right', [138, hips - 96], { hand: 'fist' }), on: 'body' },
    kzi: { art: limb(`M124 ${hips - 62}l104 -70M128 ${hips - 54}l112 -46`, '#F2D6A2', 11), on: 'body' },
    fan: { art: man.arm('Left', [-160, neck + 10], { hand: 'open', elbow: 'low', slack: 1.9 }), joint: man.at('armLeft1'), on: 'body' },
    head: { art: man.only(/^skull$/), joint: [0, neck], on: 'body' },
    flush: onHead(man.only(/^tint$/, { tint: 'red' })),
    features: onHead(man.only(/^(hair|nose|brows)$/, hot)),
    eyes: { art: { open: man.only(/^eyes$/, hot), shut: man.only(/^eyes$/, { eyes: 'tight' }) }, on: 'head' },
    sweat: onHead(onFace(drop(-84, 10) + drop(92, -30))),
    zzui: { art: swollenLips, joint: [0, mouth], on: 'head' },
    juj1: onHead(onFace(solid('M-24 54a24 20 0 1 0 48 0a24 20 0 1 0 -48 0Z', '#F0384E', dot(0, 54, 8), 4))),
    jya: onHead(man.only(wholeHead, { face: 'shocked', tint: 'blue' })),
    gth: onHead(onFace(drop(-104, -40) + drop(108, -56) + drop(-118, 20) + drop(120, 10))),
    cool: onHead(
      man.only(wholeHead, { eyes: 'happy', mouth: 'laugh', tint: 'blue' }) + onFace(icicles(-66, [-58, -34, -10, 14, 38, 60]) + snowCap),
    ),
    guest: onHead(animal('cockroach', { x: -14, y: face - 140, scale: 0.7, face: 'laugh' })),
    bzi: { art: atMouth(emptyGlass, 58, 14, -72) },
    shui: { art: atMouth(fill('M-30 -48L24 44H-24Z', '#5CC2F5'), 58, 14, -72) + drop(-6, mouth + 50) },
    xg1: { art: atMouth(thing('melon', { size: 150, turn: -45 }), 10, 30) },
    xg2: { art: atMouth(rind, 10, 30) },
    sho3: { art: man.arm('Right', [92, mouth + 86], { hand: 'fist', elbow: 'low', slack: 2 }), on: 'body' },
    dounzi: { art: atMouth(soyMilk, 40, 84, -38) },
  },
  animations: {
    animation: { duration: 1.2, parts: panting, show: blinks },
    talk: { duration: 1.2, parts: { ...panting, zzui: { tall: [1, 0.75, 1, 0.75, 1, 0.75, 1] } }, show: blinks },
  },
});
export const notAtFirst = ['xg1', 'xg2', 'dounzi', 'xj', 'sho3', 'jya', 'bzi', 'shui', 'gth', 'juj1', 'cool', 'guest'];

/** From his mouth at 0, 0 to the right. */
const tongues =
  'M0 0C50 -14 80 -62 150 -66L136 -46C170 -70 210 -66 246 -78C236 -54 226 -44 214 -38C240 -40 262 -28 288 -30C264 -2 240 6 218 8L244 26C206 42 176 34 160 30L168 48C100 50 60 16 0 0Z';
const flicker = { duration: 0.3, parts: { outer: { wide: [1, 1.05, 1], tall: [1, 0.88, 1] }, inner: { wide: [1, 0.88, 1] } } };
export const fire = puppet({
  parts: {
    outer: { art: shape(tongues, '#FF5A2A') },
    inner: { art: put(fill(tongues, '#FFB92E'), { x: 8, scale: 0.74 }) + put(fill(tongues, '#FFF6C0'), { x: 10, scale: 0.42 }) },
  },
  animations: { animation: flicker },
});
export const frost = [
  [70, -6, 18],
  [120, -20, 28],
  [186, -40, 40],
]
  .map(([x, y, r]) => solid(puff(x, y, r * 1.2, r, 7), '#E9F8FF', '', 5))
  .join('');

// ---------------------------------------------------------------- the cook

export const cook = inParts({
  age: 'woman',
  build: 'plump',
  stature: 'middle',
  skin: 'tan',
  skull: 'oval',
  nose: 'button',
  eyeShape: 'sultry',
  browShape: 'arched',
  hair: 'perm',
  hairColour: '#33283A',
  lips: '#C4213A',
  marks: ['mole', 'hoops'],
  top: { kind: 'shirt', colour: '#FFF3DC' },
  bottom: { kind: 'trousers', colour: '#4A4468' },
  scale: 1.02,
});

const kernels = stroke('M-60 -9H60M-60 9H60M-30 -30V30M-12 -30V30M6 -30V30M24 -30V30', 3, '#E0961F');
export const corn = put(
  limb('M30 0H84', '#F2D6A2', 10) + solid('M-50 0C-50 -34 46 -34 46 -16V16C46 34 -50 34 -50 0Z', '#FFDD4A', kernels),
  { turn: -30 },
);
const skirt = solid('M-62 -222H62Q116 -150 112 -50Q0 -24 -112 -50Q-116 -150 -62 -222Z', '#8A4FC8', '', 12);
const apron =
  both(limb('M38 -286L34 -322', '#F59BB4', 13)) +
  solid('M-46 -294H46L54 -222Q88 -160 86 -62Q0 -40 -86 -62Q-88 -160 -54 -222Z', '#F59BB4', both(dot(32, -278, 6, '#FFF3DC'))) +
  solid('M-62 -216H62Q72 -150 66 -92Q62 -68 0 -66Q-62 -68 -66 -92Q-72 -150 -62 -216Z', '#FFF3DC');
export const cookBody = (
  <>
    {cook.body({}, { without: /^hairBack/ }) + skirt + apron}
    {cook.arm('Left', [-84, -250], { hand: 'fist', slack: 1.5 }) + cook.arm('Right', [84, -222], { hand: 'fist', slack: 1.6 })}
  </>
);
export const frozenCorn = put(
  <path d={box(-58, -44, 116, 88, 16)} fill="#BDEBFFAA" stroke="#3B1B20" stroke-width="6" /> +
    stroke('M-42 4V-28H-12', 7, '#FFFFFF') +
    icicles(44, [-36, -8, 24]),
  { turn: -20 },
);

/** The pouch of her apron is her larder: one chilli after the other hops out of it, into the pot. */
export const larder = puppet({
  parts: {
    gap: {
      art: (
        <>
          {shape('M-54 -212H54Q48 -150 0 -120Q-48 -150 -54 -212Z', '#4A1A3A')}
          {[
            [0, -226, -40],
            [-28, -210, 0],
            [28, -212, -80],
            [-14, -178, 40],
            [16, -180, -40],
          ]
            .map(([x, y, turn]) => thing('chilli', { x, y, size: 56, turn }))
            .join('')}
          {both(teeth('M54 -212Q48 -150 0 -120')) + teeth('M0 -120V-76') + put(slider, { y: -120 })}
        </>
      ),
    },
    hopper: { art: { chilli: thing('chilli', { size: 52 }) }, at: [-20, -190] },
  },
  animations: {
    animation: {
      duration: 1.6,
      even: true,
      parts: {
        hopper: { x: [0, -34, -64, -88, -104, 0, 0, 0], y: [0, -24, 10, 80, 170, 0, 0, 0], turn: [0, -90, -180, -270, -360, 0, 0, 0] },
      },
      show: { hopper: { 0: 'chilli', 0.9: '' } },
    },
  },
});
export const closedZip = teeth('M0 -210V-76') + put(slider, { y: -204 });
