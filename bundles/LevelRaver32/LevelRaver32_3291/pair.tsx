/** The coach and his pupil: one figure, whose 0, 0 lies on the mat between them. */
import { both, type Person, puppet, put, rigOf, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { cloud, flesh, gasMask, husk, sock, whiff } from './excuses';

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
  shoes: '#FFFFFF',
};
const coach = inParts(coachLooks);
const pupil = inParts({
  ...pupilLooks,
  pose: {
    legs: [
      [26, -20],
      [26, -20],
    ],
  },
});

const sweatband = (colour: string) =>
  solid('M-88 -66Q0 -92 88 -66L90 -42Q0 -66 -90 -42Z', colour, stroke('M-90 -54Q0 -79 90 -54', 5, '#FFFFFF'), 3);
const [, hisShoulder] = coach.at('armLeft1');
const [, hisFace] = coach.at('face');
const whistle =
  stroke(`M-26 ${hisShoulder - 16}L0 ${hisShoulder + 50}L26 ${hisShoulder - 16}`, 4, '#F2545B') +
  thing('whistle', { x: 4, y: hisShoulder + 62, size: 48 });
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

const straining = {
  her: { turn: [0, 3, 0] },
  herHead: { x: [0, 2, -2, 2, -2, 2, -2, 2, -2, 2, -2, 2, 0] },
  him: { tall: [1, 1.012, 1] },
  rumble: { wide: [1, 1.3, 1, 1.3, 1, 1.3, 1] },
};
const sniffs = { 0: 'proud', 1.1: 'sniffing' };

export const [coachX, pupilX] = [-118, 112];
export const pair = puppet({
  parts: {
    him: { art: coach.body() + whistle, at: [coachX, 0] },
    'r-wazi': { art: socks, on: 'him' },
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

    herLegs: { art: pupil.only(/^(leg|foot|pelvis)/), at: [pupilX, 8] },
    her: {
      art:
        pupil.body({}, { without: /^(leg|foot|pelvis)/ }) +
        pupil.arm('Left', [-142, -440], { hand: 'open', elbow: 'low', slack: 1.06 }) +
        pupil.arm('Right', [34, pupil.at('hips')[1] - 40], { slack: 1.6 }),
      joint: pupil.at('hips'),
      at: [0, 0, 9],
      on: 'herLegs',
    },
    rumble: { art: rumble, at: [-20, pupil.at('hips')[1] - 66], on: 'her' },
    herHead: { art: pupil.only(/^(skull|tint|hair|wrinkles|nose|eyes|brows|extra)$/, holding), on: 'her' },
    herMouth: {
      art: { puffed, open: pupil.only(/^mouth$/, { mouth: 'talk' }), grin: pupil.only(/^mouth$/, { mouth: 'grit' }) },
      on: 'herHead',
    },
    grip: { art: coach.arm('Right', [142, -392], { hand: 'fist', elbow: 'low', slack: 1.15 }), on: 'him' },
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

export const liftOff = puppet({
  parts: {
    low: {
      art:
        cloud(120, -170, 170) +
        cloud(110, 190, 190) +
        cloud(150, 10, 170) +
        put(whiff, { x: -210, y: 50, scale: 1.6 }) +
        put(whiff, { x: 190, y: 70, scale: 1.6 }),
    },
    jet: { art: cloud(74, 0, -110) + cloud(100, 0, -10) },
    him: {
      art:
        inParts({
          ...coachLooks,
          pose: {
            legs: [
              [44, -24],
              [44, -24],
            ],
          },
        }).body() +
        whistle +
        coach.arm('Left', [-178, hisShoulder - 76], { hand: 'open', elbow: 'low' }) +
        coach.arm('Right', [178, hisShoulder - 76], { hand: 'open', elbow: 'low' }),
      at: [0, -20],
    },
    head: {
      art: {
        bliss: hisHead({ eyes: 'closed', brows: 'sad', mouth: 'smile' }),
        sigh: hisHead({ eyes: 'closed', brows: 'sad', mouth: 'laugh' }),
      },
      shows: 'sigh',
      on: 'him',
    },
  },
  animations: {
    animation: {
      duration: 0.8,
      parts: { him: { y: [0, -22, 0], turn: [-2, 2, -2] }, jet: { wide: [1, 1.1, 1, 1.1, 1] }, low: { wide: [1, 1.04, 1] } },
      show: { head: { 0: 'sigh', 0.5: 'bliss' } },
    },
  },
});
