/** The four on the cake, in parts, and the couple they were modelled on. Everybody's feet stand on 0, 0. */
import { around, both, box, clear, dot, figure, fill, limb, type Person, puff, put, shape, solid, stroke } from 'art';
import { inParts } from 'art/people/parts';

const [ginger, red, gold] = ['#E8792E', '#EE3048', '#FFCF4A'];
const curls = (colour: string, ...spots: [x: number, y: number][]) =>
  stroke(spots.map(([x, y]) => `M${x} ${y}q-10 -4 -6 -12q8 -8 14 2`).join(''), 4, colour);
const bowTie = (y: number, colour: string) =>
  put(both(shape('M0 0L28 -13V13Z', colour, 5)) + shape(box(-7, -8, 14, 16, 5), colour, 5), { y });

// ---------------------------------------------------------------- what changes hands

const pleats = around(12, stroke('M0 -22V-36', 3, '#A81C3C'));
const ribbon = shape('M4 10L30 74L14 66L4 80L-8 14Z', red, 5);
/**
 * Ribbon tails go first, so the rosette lies on them. The pleats run from 22 to 36 out of 38,
 * which keeps them clear of the edge.
 */
export const rosette =
  both(ribbon) + solid(puff(0, 0, 38, 38, 12), red, pleats, 5) + shape('M0 14C-32 -6 -14 -24 0 -9C14 -24 32 -6 0 14Z', gold, 4);
/** It has seen better days. */
export const daisy = (
  <>
    {limb('M-8 40Q-14 14 0 0', '#5CB85C', 8)}
    {shape('M-10 30Q-34 28 -34 10Q-14 10 -10 30Z', '#5CB85C', 4)}
    {[0, 60, 120, 240, 300].map((turn) => put(shape('M0 -4C-16 -16 -10 -32 0 -32S16 -16 0 -4Z', '#FFFFFF', 4), { turn }))}
    {shape(box(-11, -11, 22, 22, 11), gold, 4)}
  </>
);

const rose = (x: number, y: number, colour: string) =>
  put(shape(puff(0, 0, 20, 20, 6), colour, 5) + stroke('M1 1q5 -6 -2 -9q-10 0 -9 9q4 12 16 6', 3, clear('#7A1F33', 0.6)), { x, y });
export const bouquet = (
  <>
    {solid('M-44 6L-8 50L-16 72H16L8 50L44 6Z', '#FFF6E0', '', 5)}
    {shape(puff(0, -10, 56, 40, 11), '#5CB86E', 5)}
    {[rose(-20, -34, '#FF9DB8'), rose(18, -34, gold), rose(-34, -4, gold), rose(34, -4, '#FF9DB8'), rose(0, 0, red)]}
    {put(bowTie(0, red), { y: 50, scale: 0.8 })}
  </>
);

/** Around the middle of a face: what hangs behind, and what lies on the hair. */
const gauze = shape(
  'M-70 -108C-126 -60 -128 60 -140 190Q-112 214 -92 194Q-46 222 0 200Q46 222 92 194Q112 214 140 190C128 60 126 -60 70 -108Z',
  clear('#FFFFFF', 0.88),
  5,
);
/**
 * Kept apart from the tiara because a head goes between the two; the loose veil, which has no
 * head, stacks them in one picture.
 */
const veilBack = gauze + both(stroke('M98 -20Q112 80 116 184', 4, '#D5CBEE'));
const tiara = (
  <>
    {both(shape('M56 -112C112 -96 122 20 128 132Q112 150 100 132Q90 140 84 128C92 40 88 -50 40 -96Z', clear('#FFFFFF', 0.9), 5))}
    {solid(puff(0, -126, 84, 30, 11), '#FFFFFF', '', 5)}
    {solid('M-56 -90L-62 -134L-30 -118L0 -156L30 -118L62 -134L56 -90Q0 -108 -56 -90Z', gold, dot(0, -120, 9, red), 4)}
  </>
);
export const veil = put(veilBack + tiara, { scale: 0.94 });

/** Around the middle of the head that it will suit so well. */
const wig = solid(
  'M-92 30C-122 16 -116 -24 -96 -30C-104 -66 -66 -84 -46 -72C-34 -104 14 -104 28 -80C60 -98 96 -72 90 -40C120 -28 120 16 92 30C80 16 76 8 74 -4' +
    'C56 10 36 4 30 -6C14 12 -14 12 -26 -6C-38 8 -62 8 -74 -4C-76 8 -80 18 -92 30Z',
  ginger,
  curls('#B04A1C', [-70, -24], [-30, -40], [6, -56], [46, -36], [80, -6], [4, -14], [-92, 8]),
);
/**
 * The very wig that newHair puts on the groom, smaller and lower, so what is shaved off can be
 * recognised on his head.
 */
export const fur = put(wig, { scale: 0.72, y: 22 });

// ---------------------------------------------------------------- the best man

const tails = { top: { kind: 'jacket', colour: '#2FA79B' }, bottom: { kind: 'trousers', colour: '#2FA79B' } } as const;
export const bestMan = inParts({
  ...tails,
  age: 'man',
  build: 'slim',
  stature: 'tall',
  skull: 'chiselled',
  skin: 'olive',
  hair: 'quiff',
  hairColour: '#2E2438',
  eyeShape: 'keen',
  nose: 'straight',
  marks: ['cleft'],
  shoes: '#FFF6E0',
  mouth: 'smirk',
  scale: 0.96,
});
export const bestManBody = bestMan.body() + bowTie(-346, gold);
/**
 * Lies around the hand at 166, -388 and belongs to the roundHer picture, painted before the arm.
 * It disappears together with that arm when the hand lets go.
 */
const syrup = shape(
  'M166 -404Q200 -428 222 -396Q226 -378 216 -370V-346Q208 -336 202 -348V-360Q194 -350 188 -330Q176 -324 178 -362Q156 -376 166 -404Z',
  '#FFB83E',
  4,
);
/**
 * Two pictures for each arm, one wrong and one right; an action hides the first and shows the
 * second. The hand heights matter to the scene: the raised hand at -604 lies in a touch zone set
 * around 590.
 */
export const bestManArms = {
  raised: bestMan.arm('Left', [-70, -604], { hand: 'open', elbow: 'low', slack: 1.035 }),
  lowered: bestMan.arm('Left', [-58, -212], { hand: 'fist', slack: 1.3 }),
  roundHer: syrup + bestMan.arm('Right', [166, -388], { hand: 'mitten', elbow: 'low', slack: 1.05 }),
  letGo: bestMan.arm('Right', [68, -186], { slack: 1.05 }),
};

// ---------------------------------------------------------------- the bride

const brideLooks: Person = {
  age: 'woman',
  stature: 'tall',
  skull: 'heart',
  skin: 'light',
  hair: 'ringlets',
  hairColour: ginger,
  marks: ['freckles', 'pearls'],
  top: { kind: 'wedding' },
  shoes: red,
};
/**
 * The same looks serve realBride, so the figure on the cake and the woman it is modelled on change
 * together; only the scale, 1.02 against 1.7, is set for each.
 */
export const bride = inParts({ ...brideLooks, scale: 1.02 });
/**
 * Carries on a path that has come to 104, -152 and leaves it at -104, -152; the skirt's next curve
 * starts from there.
 */
const hem = 'Q92 -128 72 -142Q54 -122 36 -138Q18 -118 0 -136Q-18 -118 -36 -138Q-54 -122 -72 -142Q-92 -128 -104 -152';
/**
 * Leaves out the part named coat. The separate skirt takes its place, so that the legs below can
 * be a picture of their own.
 */
export const brideBody = bride.body({}, { without: /^coat$/ });
export const skirt =
  solid(
    `M-46 -248H46C84 -226 100 -190 104 -152${hem}C-100 -190 -84 -226 -46 -248Z`,
    '#FFFFFF',
    both(stroke('M20 -230Q34 -190 36 -142M40 -226Q68 -190 72 -146', 4, '#E4CFE8')),
  ) + shape(box(-52, -258, 104, 18, 8), red, 5);
const shag =
  'M4 -140H56L68 -118L58 -116L74 -92L62 -92L76 -66L62 -68L68 -38L52 -46L44 -30L34 -44L20 -32L16 -48L2 -42L8 -70L-2 -76L8 -98L-2 -108Z';
/**
 * One leg, mirrored. The skirt is painted later and its hem hides the top of the hair.
 */
export const hairyLegs = both(solid(shag, ginger, curls('#B04A1C', [28, -100], [46, -76], [26, -56]), 5));
/**
 * When holding, the hands meet near the middle at 262 up, close to the 270 where the scene puts
 * the bouquet.
 */
export const brideArms = {
  idle: bride.arm('Left', [-76, -236], { slack: 1.04 }) + bride.arm('Right', [76, -236], { slack: 1.04 }),
  holding: bride.arm('Left', [-30, -262], { slack: 1.5 }) + bride.arm('Right', [30, -262], { slack: 1.5 }),
};
/**
 * Used twice: to fill the mouth and, at the end, to draw the lip over teeth and tongue.
 */
const yawnAt = 'M0 26C40 26 50 60 48 96C46 136 26 152 0 152S-46 136 -48 96C-50 60 -40 26 0 26Z';
/**
 * A patch of skin down to 172 comes first, as the open mouth reaches 152 and needs a chin below
 * it. The tongue's circle goes to 184, so it depends on solid to cut it off at the lip.
 */
const gape = (
  <>
    {shape('M-76 34C-70 130 -40 172 0 172S70 130 76 34', '#FFD9BC')}
    {solid(
      yawnAt,
      '#7A1F33',
      fill(box(-40, 20, 80, 26, 8), '#FFFDF5') + dot(0, 146, 38, '#F4728A') + fill(box(-7, 46, 14, 32, 7), '#F4728A'),
    )}
    {stroke(yawnAt, 7, '#D9485F')}
  </>
);
export const yawn = bride.on('face', gape);
/**
 * Front and back go to separate nodes, one behind her body and one over her face.
 */
export const brideVeil = { back: bride.on('face', veilBack), front: bride.on('face', tiara) };

// ---------------------------------------------------------------- the groom

const groomLooks: Person = {
  age: 'man',
  build: 'plump',
  stature: 'middle',
  skull: 'round',
  skin: 'fair',
  hair: 'bald',
  hairColour: '#4A3226',
  eyeShape: 'round',
  nose: 'round',
  marks: ['blush'],
  top: { kind: 'jacket', colour: '#3D3F78' },
  bottom: { kind: 'trousers', colour: '#3D3F78' },
  shoes: '#2E2438',
};
export const groom = inParts({ ...groomLooks, scale: 1.04 });
export const groomBody =
  groom.body() + bowTie(-320, red) + groom.arm('Left', [-84, -184], { slack: 1.12 }) + groom.arm('Right', [84, -184], { slack: 1.12 });
/**
 * The mouth comes after the hair, or the beard would cover it. realGroom wears this too, and so
 * keeps the beard that the groom on the cake loses.
 */
const thicket = (
  <>
    {solid(
      'M-92 0C-112 20 -108 44 -98 54C-112 80 -90 104 -72 102C-70 128 -40 138 -26 126C-14 148 20 148 30 126C48 138 72 124 72 102' +
        'C94 104 112 78 98 54C108 44 112 20 92 0C80 34 44 30 10 36C-30 30 -78 34 -92 0Z',
      '#5A3A2A',
      curls('#8C6244', [-76, 66], [-44, 102], [0, 122], [46, 104], [76, 66]),
    )}
    {shape('M-14 58Q10 54 34 58Q28 80 10 80T-14 58Z', '#F4728A', 4)}
  </>
);
export const beard = groom.on('face', thicket);
export const newHair = groom.on('face', put(wig, { y: -72 }));

// ---------------------------------------------------------------- the bridesmaid

export const maid = inParts({
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skull: 'round',
  skin: 'brown',
  hair: 'bob',
  hairColour: '#3A2438',
  marks: ['hoops'],
  top: { kind: 'dress', colour: '#2FA79B' },
  shoes: gold,
  scale: 0.92,
});
/**
 * Only the right arm comes in two versions; the left is painted into her body picture.
 */
export const maidArms = {
  left: maid.arm('Left', [-42, -162], { hand: 'fist', slack: 1.5 }),
  raised: maid.arm('Right', [74, -510], { hand: 'open', elbow: 'low', slack: 1.03 }),
  lowered: maid.arm('Right', [42, -162], { hand: 'fist', slack: 1.5 }),
};
/**
 * Made from the bride's pieces, so that the veil looks the same before it is taken and after.
 */
export const maidVeil = { back: maid.on('face', put(veilBack, { scale: 0.9 })), front: maid.on('face', tiara) };

// ---------------------------------------------------------------- in real life

const fork = put(limb('M0 30V-70M-17 -122V-88Q0 -58 17 -88V-122M0 -70V-124', '#E4E8F5', 9), { turn: -8 });
export const realGroom = figure(
  {
    ...groomLooks,
    eyes: 'side',
    brows: 'sad',
    turn: 0.6,
    scale: 1.75,
    pose: { arms: [{ to: 'chest', x: 20, y: -30 }, { to: 'hip' }], hands: ['thumb', 'fist'], head: 7 },
  },
  { worn: [{ name: 'thicket', bone: 'face', svg: thicket }] },
);
/**
 * The back of the veil goes under the back hair, while the open mouth and tiara are one piece over
 * the face. She still yawns here, whatever was put right on the cake.
 */
export const realBride = figure(
  {
    ...brideLooks,
    eyes: 'hearts',
    scale: 1.7,
    holds: { right: fork, over: 'arm' },
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 34, y: -56 }], hands: ['fist', 'fist'], head: -7, turn: 0 },
  },
  {
    worn: [
      { name: 'veil', bone: 'face', svg: veilBack, under: 'hairBack' },
      { name: 'gape', bone: 'face', svg: gape + tiara },
    ],
  },
);
