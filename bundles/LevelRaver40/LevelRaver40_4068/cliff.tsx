/** The cliff, she who lies on its edge, the goat below that gets everything, and the helicopter. All in the stage's own places. */
import {
  animalRig,
  both,
  box,
  clear,
  dot,
  fill,
  hand,
  limb,
  type Person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  skins,
  solid,
  stroke,
  wash,
} from 'art';
import { band, halo, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, mountains, sky } from 'art/places/nature';
import { tree } from 'art/places/plants';

const ledge = 'M-175 424H540Q590 428 574 462L520 500L410 516L330 560L170 590L60 690L10 900L24 1100L-20 1534H-175Z';
export const gorge = painted('day', 'outdoors', () => (
  <>
    {band(-300, 1900, '#2F8FE3')}
    {sky({ horizon: 1560, clouds: 6, seed: 6 })}
    {mountains(1330, 520, '#6FA8C8', { far: 0.55, seed: 4, snow: true })}
    {mountains(1540, 360, '#3F9A9A', { far: 0.4, seed: 9, count: 4 })}
    {band(1130, 420, wash([clear('#FFFFFF', 0), '#E4F4FA', '#A9D4EA']))}
    {times(5, (i) => cloud(i * 230 - 80, 1330 + (i % 2) * 60, 340, { seed: i + 2 }))}
    {tree(96, 430, 215, { kind: 'pine', colour: '#3F9A5A' })}
    {fill(ledge, wash(['#E0A070', ['#B8705A', 0.14], ['#8A5468', 0.5], '#6A5A94']))}
    {stroke(
      'M-175 480L120 470L300 486L520 466M-175 540L100 536L290 520M-175 630L70 612M-175 760L20 740M-175 930L0 920M200 476l-14 50M400 478l10 30M30 540l-10 76',
      5,
      clear('#5A2A55', 0.25),
    )}
    {fill(`M-175 408H530Q596 410 582 446${times(14, (i) => `q-27 ${i % 2 ? 26 : 12} -54 0`)}Z`, wash(['#B4E06A', '#5CB050']))}
    {halo(375, 330, 190, '#FFF7CC', 0.5)}
    {vignette(0.16)}
  </>
));

const bough = (art: string) => put(art, { x: 375 }) + put(art, { x: 375, flip: true });
const leaves = (x: number, y: number) => fill(puff(x, y, 34, 17, 7), '#4FA860') + fill(puff(x - 5, y - 5, 22, 9, 6), '#8FD070');
/** A needle of rock far below, with a tree that catches the washing. */
export const perch = painted('day', 'outdoors', () => (
  <>
    {bough(fill('M20 1340Q90 1262 420 1268Q100 1244 10 1312Z', '#7A4F44') + leaves(350, 1258) + leaves(250, 1252) + leaves(410, 1270))}
    {fill('M318 1312Q375 1296 432 1312L480 1540H270Z', wash(['#C98A6A', '#7A5A88']))}
    {fill(puff(375, 1312, 66, 12, 9), '#8FD070')}
  </>
));

// ---------------------------------------------------------------- she

const climber: Person = {
  age: 'woman',
  skin: 'fair',
  skull: 'round',
  nose: 'snub',
  hair: 'ponytail',
  hairColour: '#4A2F2A',
  lips: '#D9506A',
  marks: ['pearls'],
  crop: 'head',
};
const head = (look: Person) => rigOf({ ...climber, ...look }, { names: { idle: 'idle', talk: 'talk' }, scale: 0.68 });
export const strainedHead = head({ eyes: 'tight', brows: 'angry', mouth: 'grit', extra: 'sweat', tint: 'red' });
export const easedHead = head({ eyes: 'half', brows: 'sad', mouth: 'grit', extra: 'sweat' });
export const gladHead = head({ face: 'laughing' });

const anorak = '#B56FE0';
const boot = solid('M-18 -14H16V6Q42 8 42 28H-18Z', '#8A5A3C', '', 4);
/** Her boots are hooked round the pine. */
export const herLegs = (
  <>
    {limb('M250 392L96 378', '#33487A', 40)}
    {put(boot, { x: 62, y: 378, turn: 90, flip: true })}
    {limb('M250 400L100 404', '#3F5FA0', 42)}
    {put(boot, { x: 66, y: 404, turn: 90, flip: true })}
    {solid('M226 372Q300 340 420 380Q450 420 420 446H236Q210 410 226 372Z', anorak, stroke('M250 360V450', 10, '#FFD34E'))}
  </>
);
const fist = (x: number, y: number, turn: number) => put(hand('fist', { skin: skins.fair, size: 1.1 }), { x, y, turn });
export const herArms = (
  <>
    {limb('M326 414Q310 470 316 592', anorak, 32)}
    {limb('M416 414Q428 470 418 592', anorak, 32)}
    {fist(316, 592, 0)}
    {fist(418, 592, 0)}
  </>
);

/** Upright again. Her arms have not quite got over it. */
export const longArmed = (
  <>
    {limb('M-38 -134C-96 -130 -50 -10 -100 -8S-130 -56 -104 -48S-120 4 -146 4', anorak, 26)}
    {put(hand('open', { skin: skins.fair }), { x: -150, y: 4, turn: 90 })}
    {limb('M38 -134C100 -120 60 -6 120 -10S150 -90 160 -130', anorak, 26)}
    {put(hand('open', { skin: skins.fair }), { x: 161, y: -136, turn: 195 })}
    {both(limb('M20 -80V-24', '#3F5FA0', 32) + put(boot, { x: 21, y: -24, scale: 0.85 }))}
    {solid('M-30 -154H30Q50 -142 48 -70H-48Q-50 -142 -30 -154Z', anorak, stroke('M-50 -82H50M0 -152V-76', 8, '#FFD34E'))}
  </>
);
const rope = (d: string) => limb(d, '#F2D6A2', 11);
export const ropes =
  rope('M82 404Q96 420 110 406Q300 420 316 470V564') +
  rope('M110 406Q400 410 418 470V564') +
  [316, 418].map((x) => rope(`M${x - 18} 564h36M${x - 18} 576h36`)).join('');

const pink = '#FF8FB1';
export const helicopter = puppet({
  parts: {
    cabin: {
      art: (
        <>
          {limb('M-70 78H70M-40 50V78M36 50V78', '#C9D2E3', 11)}
          {limb('M0 -60V-84', '#C9D2E3', 14)}
          {solid('M60 -30L170 -34L186 -78H206L198 -4L60 30Z', pink)}
          {solid(
            'M-110 10C-110 -50 -50 -66 10 -66S96 -30 96 10Q96 58 20 58H-50Q-110 58 -110 10Z',
            pink,
            stroke('M-120 30H100', 12, '#FFD34E') + shape('M-120 12V-70H-6V12Z', '#BFEFFF', 5),
          )}
          {dot(-48, -20, 21, '#FFD9BC')}
          {shape('M-68 -6Q-48 -22 -28 -6Q-40 2 -48 -6Q-56 2 -68 -6Z', '#FFFFFF', 3)}
          {dot(-56, -24, 3)}
          {dot(-41, -24, 3)}
          {shape('M-74 -34H-22V-40H-32V-58H-64V-40H-74Z', '#2E2A55', 3)}
          {shape('M22 0L16 -34L32 -22L42 -42L52 -22L68 -34L62 0Z', '#FFD34E', 4)}
        </>
      ),
    },
    rotor: { art: shape(box(-150, -7, 300, 14, 7), '#6A6384', 5), at: [0, -88], on: 'cabin' },
  },
  animations: { animation: { duration: 0.16, parts: { rotor: { wide: [1, 0.15, 1] }, cabin: { y: [0, 2, 0] } } } },
  scale: 0.8,
});

export const goat = animalRig('goat', {
  pose: 'sit',
  face: 'happy',
  names: { animation: { duration: 0.7, parts: {}, mouth: { 0: 'happy', 0.35: 'smug' } } },
  scale: 0.74,
});
