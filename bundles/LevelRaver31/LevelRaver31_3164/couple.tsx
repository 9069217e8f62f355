/** The two of them: at the start, and with what each gets back. */
import { between, glint, type Person, person, put, rigOf, thing, unlined } from 'art';
import type { Movement } from 'art/people/movements';
import type { Pose } from 'art/people/poses';
import * as gifts from './gifts';

/**
 * One size for the full figures of both people, so they neither grow nor shrink when the figures
 * of the end replace the first ones. The portraits set their own 0.3.
 */
const scale = 0.86;
/**
 * What stays the same wherever he is drawn; face, top and pose are added there. The blue trousers
 * belong here, so they remain under the undershirt and the cardigan too.
 */
const he: Person = {
  age: 'man',
  stature: 'short',
  skin: 'fair',
  skull: 'chiselled',
  nose: 'pointy',
  eyeShape: 'hooded',
  browShape: 'arched',
  hair: 'quiff',
  hairColour: '#8A4A2C',
  marks: ['cleft'],
  bottom: { kind: 'trousers', colour: gifts.suitBlue },
  turn: 0.5,
};
const she: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'olive',
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'lined',
  hair: 'flick',
  hairColour: '#5A2F3A',
  lips: '#C92F4B',
  marks: ['hoops'],
  turn: -0.5,
};

/**
 * The spread comes first, so the turn of 0 replaces his 0.5 and her -0.5 and both look straight
 * out of their bills.
 */
export const portraits = {
  his: person({ ...he, crop: 'head', scale: 0.3, y: 4, turn: 0, line: 1.7 }),
  hers: person({ ...she, crop: 'head', scale: 0.3, y: 2, turn: 0, line: 1.7 }),
};

/** Breathing in this attitude. */
const holding = (pose: Pose, duration = 1.6): Movement => between(duration, pose, { ...pose, stretch: 1.025, head: (pose.head ?? 0) + 4 });
/** The same, with the mouth going and the face kept. */
const saying = (pose: Pose): Movement => ({
  duration: 0.9,
  steps: [
    { at: 0, ...pose, mouth: 'talk' },
    { at: 0.22, ...pose, mouth: '', head: 4 },
    { at: 0.45, ...pose, mouth: 'talk', sway: 3 },
    { at: 0.68, ...pose, mouth: '', head: -3 },
    { at: 0.9, ...pose },
  ],
});

// One finger stays up, for the car key.
const finger = { to: 'aside', y: -20 } as const;
/**
 * Both tops go through one builder, so idle, talk, caught and ruined exist on either figure. Each
 * movement that sets arms repeats `finger` as the second one: the scene lays the car key at a
 * fixed spot, and a moving arm would leave it in the air. `ruined` breathes in 0.3 instead of 1.6,
 * which makes it a tremble, with the head going from -6 to -2.
 */
const man = (top: Person['top'], glitter = '') =>
  rigOf(
    { ...he, top, face: 'smug', pose: { arms: [{ to: 'hip' }, finger], hands: ['fist', 'point'] } },
    {
      scale,
      slots: glitter ? { glitter: { bone: 'torso', svg: glitter } } : {},
      names: {
        idle: 'idle',
        talk: saying({ arms: [{ to: 'chest' }, finger] }),
        caught: { move: holding({ arms: [{ to: 'mouth' }, finger], head: -5 }), face: 'shocked' },
        ruined: { move: holding({ arms: [{ to: 'cheek', x: 20, y: -22, slack: 1.36 }, finger], head: -6 }, 0.3), face: 'scared' },
      },
    },
  );
/** His suit was dear as well. */
export const inSuit = man({ kind: 'suit', colour: gifts.suitBlue, second: gifts.gold }, glint(50, -92, 20));
export const inVest = man({ kind: 'undershirt', colour: '#FFFFFF' });

// And her fist, with the bracelet.
const fist = { to: 'aside', y: -30 } as const;
/**
 * The bracelet sits in a slot of the right hand and follows that bone. `talk` repeats `fist` for
 * the same reason as his finger; `unimpressed` and `furious` give no arms at all.
 */
export const woman = rigOf(
  {
    ...she,
    face: 'suspicious',
    top: { kind: 'plain', colour: '#FFC93C' },
    bottom: { kind: 'trousers', colour: '#8E3B66' },
    pose: { arms: [{ to: 'hip' }, fist], hands: ['fist', 'fist'] },
  },
  {
    scale,
    slots: { '#shoz': { bone: 'handRight', svg: put(gifts.bracelet, { turn: 180, scale: 0.9 }), y: -18 } },
    names: {
      idle: 'idle',
      talk: saying({ arms: [[50, 40], fist], hands: ['point', 'fist'] }),
      unimpressed: { move: holding({ head: 6 }), face: 'disgusted' },
      smug: { move: 'idle', face: 'smug' },
      furious: { move: saying({}), face: 'furious' },
    },
  },
);

const peonies = [
  [-34, -112],
  [30, -100],
  [-26, -62],
  [36, -52],
  [0, -24],
]
  .map(([x, y]) => gifts.peony(x, y, 1.3))
  .join('');
/**
 * Red cardigan and peonies repeat the jacket among his gifts, and his hands hold two more of them.
 */
export const repaid = rigOf(
  {
    ...he,
    face: 'sobbing',
    hair: 'messy',
    top: { kind: 'cardigan', colour: '#E63946', second: '#E63946' },
    holds: { right: put(gifts.bouquet, { y: -46 }), left: put(gifts.flask, { y: -52, scale: 0.8 }) },
    pose: { arms: [[40, 50], { to: 'aside', y: 24 }] },
  },
  {
    scale,
    slots: { peonies: { bone: 'torso', svg: unlined(peonies), under: 'skull' } },
    names: { idle: holding({ head: -5 }, 0.4), talk: saying({}) },
  },
);
/**
 * Her top has the pink of the dress among her gifts. While idle the head swings from -4 to 0 and
 * the body stays at 2.
 */
export const free = rigOf(
  {
    ...she,
    face: 'laughing',
    glasses: 'sun',
    top: { kind: 'wedding', colour: '#FF9CC4' },
    holds: { left: put(gifts.deed, { y: -34 }), right: put(gifts.carKey, { y: -44 }) },
    pose: { arms: [{ to: 'chest', x: 30, y: -40 }, { to: 'high' }] },
  },
  {
    scale,
    slots: { crown: { bone: 'head', svg: thing('crown', { size: 90, turn: 10 }), x: 14, y: -236 } },
    names: { idle: holding({ body: 2, head: -4 }, 0.7), talk: saying({}) },
  },
);
