/** The coach and his pupil: one figure, whose 0, 0 lies on the mat between them. */
import { bold, both, box, fill, hand, inside, limb, type Person, puppet, put, rigOf, shape, skins, solid, star, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { flesh, gasMask, husk, sock, whiff } from './excuses';

const coachLooks: Person = {
  age: 'man',
  build: 'strong',
  stature: 'middle',
  skin: 'olive',
  skull: 'chiselled',
  nose: 'big',
  eyeShape: 'small',
  browShape: 'thick',
  hair: 'bald',
  hairColour: '#4F3430',
  beard: 'handlebar',
  marks: ['cleft'],
  top: { kind: 'undershirt', colour: '#FFD34E' },
  bottom: { kind: 'shorts', colour: '#22305E' },
  shoes: 'bare',
};
const pupilLooks: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'light',
  skull: 'round',
  nose: 'snub',
  eyeShape: 'round',
  browShape: 'fine',
  hair: 'bun',
  hairColour: '#E0742F',
  marks: ['freckles'],
  top: { kind: 'hoodie', colour: '#35C2A6' },
  bottom: { kind: 'trousers', colour: '#5A4A8C' },
  shoes: '#FF6F9A',
};
const coach = inParts(coachLooks);
const pupil = inParts({
  ...pupilLooks,
  pose: {
    legs: [
      [112, 0],
      [6, -4],
    ],
  },
});

const sweatband = (colour: string) =>
  solid('M-88 -66Q0 -92 88 -66L90 -42Q0 -66 -90 -42Z', colour, stroke('M-90 -54Q0 -79 90 -54', 5, '#FFFFFF'), 3);
const [, hisShoulder] = coach.at('armLeft1');
const [, hisFace] = coach.at('face');
const cord = stroke(`M-26 ${hisShoulder - 16}L0 ${hisShoulder + 50}L26 ${hisShoulder - 16}`, 4, '#F2545B');
export const whistleY = hisShoulder + 62;
export const pea = thing('whistle', { size: 48 });
const whistle = cord + put(pea, { x: 4, y: whistleY });
const hisHead = (look: Person) =>
  coach.only(/^(skull|tint|wrinkles|mouth|moustache|nose|eyes|brows|extra)$/, look) + coach.on('face', sweatband('#F2545B'));
export const socks = both(put(sock, { x: coach.at('footRight')[0] }));

const puffed = pupil.on(
  'face',
  both(solid('M34 26C80 4 112 50 84 76Q60 94 32 76', '#FFCDB0', stroke('M58 56l8 -14M72 58l8 -14', 4, '#F2808A'), 4)) +
    stroke('M-14 58q7 -8 14 0t14 0', 6),
);
const holding: Person = { eyes: 'wide', brows: 'sad', extra: 'sweat', tint: 'blue' };
const rumble = stroke('M-22 0q6 -12 12 0t12 0t12 0t12 0', 5, '#D6F08A');

const [ankleX, ankleY] = pupil.at('footLeft');
/** Its toe points upwards. */
const trainer =
  solid(
    'M8 24H-36V-58Q-34 -84 -14 -76Q4 -66 0 -36Q0 -22 8 -20Z',
    '#FF6F9A',
    stroke('M-12 -44h14M-12 -32h14', 5, '#FFFFFF') + fill('M-40 -90H10V-60H-40Z', '#FFFFFF'),
    4,
  ) + shape(box(-48, -78, 16, 106, 8), '#FFFFFF', 5);

const straining = {
  her: { turn: [0, 3, 0] },
  herHead: { x: [0, 2, -2, 2, -2, 2, -2, 2, -2, 2, -2, 2, 0] },
  him: { tall: [1, 1.012, 1] },
  rumble: { wide: [1, 1.3, 1, 1.3, 1, 1.3, 1] },
};
const sniffs = { 0: 'proud', 1.1: 'sniffing' };

export const [coachX, pupilX] = [-136, 132];
export const size = 1.06;
export const pair = puppet({
  scale: size,
  parts: {
    him: { art: coach.body() + cord, at: [coachX, 0] },
    whistle: { art: pea, at: [4, whistleY], on: 'him' },
    akimbo: { art: coach.arm('Left', [-84, coach.at('hips')[1] - 44], { hand: 'fist', slack: 1.5 }), on: 'him' },
    hisHead: {
      art: { proud: hisHead({ face: 'happy', brows: 'flat' }), sniffing: hisHead({ eyes: 'side', brows: 'one', mouth: 'flat' }) },
      on: 'him',
    },
    'r-nanchi2': { art: hisHead({ face: 'eating' }), on: 'him' },
    'r-nanchi1': {
      art: coach.arm('Left', [-44, hisFace + 150], { elbow: 'low', slack: 1.9 }) + put(husk + flesh, { x: -14, y: hisFace + 104 }),
      on: 'him',
    },
    'r-mianju': { art: put(gasMask, { y: hisFace + 26, scale: 1.5 }), on: 'him' },
    nanhei: { art: hisHead({ face: 'dizzy', skin: '#A9C860', mouth: 'queasy' }), on: 'him' },

    herLegs: { art: pupil.only(/^(leg|footRight|pelvis)/), at: [pupilX, 8] },
    her: {
      art:
        pupil.body({}, { without: /^(leg|foot|pelvis)/ }) +
        pupil.arm('Left', [-128, -340], { hand: 'open', elbow: 'low', slack: 1.2 }) +
        pupil.arm('Right', [34, pupil.at('hips')[1] - 40], { slack: 1.6 }),
      joint: pupil.at('hips'),
      at: [0, 0, 13],
      on: 'herLegs',
    },
    rumble: { art: rumble, at: [-20, pupil.at('hips')[1] - 66], on: 'her' },
    herHead: { art: pupil.only(/^(skull|tint|hair|wrinkles|nose|eyes|brows|extra)$/, holding), on: 'her' },
    herMouth: {
      art: { puffed, open: pupil.only(/^mouth$/, { mouth: 'talk' }), grin: pupil.only(/^mouth$/, { mouth: 'grit' }) },
      on: 'herHead',
    },
    herShoe: { art: trainer, at: [ankleX + 16, ankleY - 6, -24], on: 'herLegs' },
    grip: { art: coach.arm('Right', [176, ankleY - 6], { hand: 'fist', slack: 1.08 }), on: 'him' },
  },
  animations: {
    animation: { duration: 1.8, parts: straining, show: { hisHead: sniffs, herMouth: { 0: 'puffed' } } },
    talk: {
      duration: 1.8,
      parts: straining,
      show: { hisHead: sniffs, herMouth: { 0: 'open', 0.3: 'grin', 0.6: 'open', 0.9: 'grin', 1.2: 'open', 1.5: 'grin' } },
    },
  },
});

// ---------------------------------------------------------------- after the lesson

/** She has come back for her towel. */
export const leaving = rigOf({ ...pupilLooks, face: 'shocked', pose: 'shock' }, { names: { animation: 'idle' }, scale: 0.7 });

const flexing = (who: typeof coach) => {
  const [, shoulder] = who.at('armLeft1');
  return (['Left', 'Right'] as const)
    .map((side, i) => who.arm(side, [i ? 170 : -170, shoulder - 70], { hand: 'fist', elbow: 'low', slack: 1.4 }))
    .join('');
};
const champion = coach.body() + whistle + flexing(coach);
const sheet = box(-100, -104, 200, 208, 4);
/** As the world knows him. */
export const poster =
  inside(
    sheet,
    fill(sheet, '#F2545B'),
    fill(star(12, 130, 0.6), '#FFB03A'),
    bold(champion + hisHead({ face: 'smug' }), { scale: 0.42, y: 142 }),
  ) + stroke(sheet, 6);

const remains = inParts({ ...coachLooks, build: 'slim', top: { kind: 'bare' } });
const [, neck] = remains.at('armLeft1');
/** His kit has kept its size. */
const weed =
  both(limb('M20 -130L12 -70L26 -14', skins.olive, 19) + shape('M14 -20H40Q70 -14 66 2H14Z', skins.olive, 5)) +
  limb(`M0 ${neck - 50}V${neck + 110}`, skins.olive, 34) +
  both(limb(`M10 ${neck + 14}L86 ${neck + 34}L134 ${neck - 30}`, skins.olive, 18)) +
  both(shape(`M40 ${neck + 26}Q56 ${neck + 92} 78 ${neck + 38}`, skins.olive, 5)) +
  both(put(hand('fist', { skin: skins.olive, size: 0.9 }), { x: 134, y: neck - 30, turn: 200 })) +
  solid('M-92 -190H92L112 -84L18 -76L0 -120L-18 -76L-112 -84Z', '#22305E') +
  solid(
    `M-30 ${neck + 4}H-16Q0 ${neck + 130} 16 ${neck + 4}H30Q34 ${neck + 90} 84 -190Q112 -150 60 -146Q30 -130 0 -146Q-40 -128 -70 -148Q-110 -150 -84 -190Q-34 ${neck + 90} -30 ${neck + 4}Z`,
    '#FFD34E',
    stroke('M-40 -210Q-30 -170 -44 -150M30 -216Q44 -180 36 -146', 4, '#C9961F'),
  ) +
  put(whistle, { y: 20 });

/** It was never muscle. */
export const deflating = puppet({
  scale: 1.2,
  parts: {
    leak: {
      art: put(whiff, { x: -170, y: -130, turn: -70, scale: 1.8 }) + put(whiff, { x: 160, y: -110, turn: 70, scale: 1.6 }),
      joint: [0, -120],
    },
    him: { art: { champion, weed } },
    head: {
      art: {
        straining: hisHead({ eyes: 'tight', brows: 'sad', mouth: 'grit' }),
        sigh: hisHead({ eyes: 'closed', brows: 'sad', mouth: 'laugh' }),
        bliss: hisHead({ face: 'relieved' }),
      },
      on: 'him',
    },
  },
  animations: {
    full: {
      duration: 0.3,
      parts: { him: { wide: [1.12, 1.16, 1.12] }, leak: { wide: [0, 0] } },
      show: { him: { 0: 'champion' }, head: { 0: 'straining' } },
    },
    hiss: {
      duration: 0.9,
      times: 1,
      parts: { him: { wide: [1.14, 0.95, 1, 0.75, 0.8, 0.55], turn: [0, 4, -4, 5, -5, 0] }, leak: { wide: [0, 1.3, 1, 1.3, 1, 1] } },
      show: { him: { 0: 'champion' }, head: { 0: 'sigh' } },
    },
    empty: {
      duration: 0.8,
      parts: { him: { turn: [-2, 2, -2] }, leak: { wide: [1, 1.12, 1] } },
      show: { him: { 0: 'weed' }, head: { 0: 'sigh', 0.5: 'bliss' } },
    },
  },
});
