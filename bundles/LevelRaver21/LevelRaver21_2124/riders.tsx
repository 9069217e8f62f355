/** The couple, their dog in three sizes, the bear, and those who overtake them. */
import { animal, animalRig, both, box, dot, limb, type Person, puff, puppet, put, rigOf, solid, stroke } from 'art';
import { oval, times } from 'art/places/brush';

// ---------------------------------------------------------------- the couple

const he: Person = {
  age: 'grandpa',
  stature: 'short',
  build: 'plump',
  skin: 'brown',
  skull: 'round',
  nose: 'big',
  hair: 'horseshoe',
  beard: 'walrus',
  hairColour: '#F4F0F6',
  top: { kind: 'coat', colour: '#2C7C54' },
  bottom: { kind: 'trousers', colour: '#483C68' },
};
const she: Person = {
  age: 'grandma',
  stature: 'short',
  skin: 'tan',
  skull: 'pointed',
  nose: 'button',
  glasses: 'round',
  hair: 'bob',
  hairColour: '#E4E0EE',
  hat: 'beanie',
  hatColour: '#FFC83D',
  top: { kind: 'coat', colour: '#3C6CE0' },
  bottom: { kind: 'trousers', colour: '#E8508C' },
};
/** Both hats around the middle of their brims. */
export const flapHat =
  both(solid('M74 -20Q122 -18 122 54Q106 78 90 52Z', '#F0D8B0')) +
  solid('M-92 0Q-96 -94 0 -94T92 0Z', '#D8483C') +
  solid(puff(0, -30, 74, 24, 11), '#F0D8B0');
export const beanie =
  solid(oval(0, -104, 18), '#FFC83D') + solid('M-84 0Q-84 -96 0 -96T84 0Z', '#FFC83D') + solid(box(-92, -22, 184, 34, 14), '#FFC83D');
/**
 * He wears his hat as a slot on the head, whereas hers belongs to the person. `flapHat` also
 * serves loose in the air and on the fox.
 */
const furHat = { bone: 'head', svg: flapHat, y: -146 };
const scale = 0.62;
/**
 * At rest the face is the one each rig sets, scared or shocked; only while talking does it turn
 * happy.
 */
const seated = { idle: 'idle', talk: { move: 'talk', face: 'happy' } } as const;

export const grandpa = rigOf(
  { ...he, face: 'scared', pose: { sits: 'ground', arms: [{ to: 'belly' }, [70, 20]], hands: ['fist', 'point'], turn: 0.7 } },
  { names: seated, slots: { furHat }, scale },
);
export const granny = rigOf(
  { ...she, face: 'shocked', pose: { sits: 'ground', arms: [{ to: 'chest' }, { to: 'belly' }], turn: -0.8 } },
  { names: seated, scale },
);
/**
 * Runners have `run` and no `talk`, and the level lists neither of them as a speaker.
 */
export const runningGrandpa = rigOf({ ...he, face: 'laughing', view: 'side' }, { names: { run: 'run' }, slots: { furHat }, scale: 0.6 });
export const runningGranny = rigOf({ ...she, face: 'laughing', view: 'side' }, { names: { run: 'run' }, scale: 0.6 });
const hooray: Person['pose'] = { sits: 'ground', arms: [{ to: 'belly' }, { to: 'high' }], hands: ['fist', 'open'] };
/**
 * There is no `furHat` slot here: by the time these two are shown, the hats fly as nodes of their
 * own.
 */
const flying = { names: { idle: 'idle', talk: 'talk' }, scale } as const;
export const flyingGrandpa = rigOf({ ...he, face: 'laughing', pose: hooray }, flying);
/**
 * `hat: undefined` has to follow `...she`, or the spread would put the beanie back on.
 */
export const flyingGranny = rigOf(
  { ...she, hat: undefined, face: 'laughing', pose: { sits: 'ground', arms: [{ to: 'chest' }, { to: 'belly' }] } },
  flying,
);

// ---------------------------------------------------------------- the dog

/** For an animal on four legs, drawn at this scale. */
const harness = (scale: number, more = '') => ({
  harness: {
    bone: 'body',
    under: 'head',
    svg: put(limb('M-14 -114Q-4 -80 -14 -42M-82 -74H46', '#E8323F', 13) + solid(oval(-9, -74, 9), '#FFC83D', '', 3) + more, {
      scale,
      y: 70 * scale,
    }),
  },
});

/**
 * `harness` needs the drawing scale because it also shifts the straps by 70 times that scale, 40.6
 * here and 56 for the bigger dog.
 */
export const puppy = animalRig('husky', { face: 'scared', names: { run: 'run' }, slots: harness(0.58), scale: 0.58 });
export const dog = animalRig('husky', { names: { run: 'run' }, slots: harness(0.8), scale: 0.8 });
export const wolf = animalRig('wolf', { face: 'angry', colour: '#A8A4C8', names: { run: 'run' }, slots: harness(0.8), scale: 0.76 });
/**
 * No harness: he has left his place in front to the bear and dances on the sled.
 */
export const wolfAboard = animalRig('wolf', { pose: 'cheer', face: 'laugh', colour: '#A8A4C8', names: { dance: 'dance' }, scale: 0.9 });

// ---------------------------------------------------------------- the bear

const fur = '#8C5034';
const pale = '#E9BE8E';
/**
 * Six stripes each way, 32 apart: upright ones from -80 to 80, level ones from -290 to -130. The
 * colour is see-through, so stripes from different strokes look deeper where they cross.
 */
const gingham = times(6, (i) => stroke(`M${i * 32 - 80} -300V-120M-100 ${i * 32 - 290}H100`, 15, '#F0405C88'));
const bib = solid('M-80 -280H80Q76 -200 0 -150Q-76 -200 -80 -280Z', '#FFFFFF', gingham);
const steel = '#DCE4F4';
const fork = limb('M0 30V-70M-20 -116V-84Q0 -56 20 -84V-116M0 -70V-116', steel, 11);
const knife = solid('M-8 -30V-128Q30 -106 20 -30Z', steel) + limb('M2 -26V30', '#C8404C', 15);
/**
 * `side` is -1 or 1 and mirrors the whole arm: the hand is at -124 or 124. The paw comes last so
 * that it closes over the tool's handle.
 */
const arm = (side: number, tool: string) =>
  limb(`M${side * 70} -240Q${side * 124} -236 ${side * 124} -290`, fur, 46) +
  put(tool, { x: side * 124, y: -304, turn: side * -3 }) +
  solid(oval(side * 124, -296, 28), fur);
/**
 * The foot isn't mirrored but points right on both legs, from 8 to 92 when `x` is 40.
 */
const leg = (x: number) =>
  limb(`M${x} -90V-24`, fur, 58) + solid(box(x - 32, -36, 84, 38, 18), fur, stroke(`M${x + 22} -12V2M${x + 36} -14V2`, 4));
/**
 * Both faces share size and place, so the tired animation can exchange the head without a jump.
 */
const bearHead = (face: 'angry' | 'dizzy') => animal('bear', { crop: 'head', face, colour: fur, scale: 1.32, x: 8, y: -340 });
/**
 * First and last values of every part agree, so the stride repeats without a jerk. The trunk goes
 * up and down twice while the legs swing once, against each other. A longer `duration` with a
 * smaller `by` makes the tired walk: 0.9 and 18 against 0.5 and 30.
 */
const stride = (duration: number, by: number) => ({
  duration,
  parts: {
    trunk: { y: [0, -10, 0, -10, 0] },
    farLeg: { turn: [by, -by, by] },
    nearLeg: { turn: [-by, by, -by] },
    forkArm: { turn: [-7, 7, -7] },
    knifeArm: { turn: [-7, 7, -7] },
    head: { turn: [-3, 3, -3] },
  },
});
/** Dressed for dinner. */
export const diner = puppet({
  parts: {
    farLeg: { art: leg(40), joint: [40, -100], on: 'trunk' },
    nearLeg: { art: leg(-40), joint: [-40, -100], on: 'trunk' },
    forkArm: { art: arm(-1, fork), joint: [-70, -240], on: 'trunk' },
    knifeArm: { art: arm(1, knife), joint: [70, -240], on: 'trunk' },
    trunk: {
      art:
        solid('M0 -300C100 -300 116 -180 104 -130Q94 -66 0 -66T-104 -130C-116 -180 -100 -300 0 -300Z', fur, dot(6, -140, 62, pale)) + bib,
    },
    head: { art: { hungry: bearHead('angry'), tired: bearHead('dizzy') }, joint: [0, -280], on: 'trunk' },
  },
  scale: 0.9,
  animations: { run: stride(0.5, 30), tired: { ...stride(0.9, 18), show: { head: { 0: 'tired' } } } },
});
/**
 * The bib goes in as part of the harness and is scaled with it: 0.58 times 1.29 is about 0.75.
 */
export const draughtBear = animalRig('bear', {
  face: 'crying',
  colour: fur,
  names: { run: 'run' },
  slots: harness(1.29, put(bib, { x: 40, y: 66, scale: 0.58 })),
  scale: 1.15,
});

// ---------------------------------------------------------------- faster than they are

const ski = limb('M-96 0H84Q108 -2 110 -22', '#F0405C', 11);
/**
 * On skis there is no running to do, so `run` plays the idle move. The scene leaves the hat off
 * through `without`, and the take-off shows it.
 */
export const tortoise = animalRig('turtle', {
  face: 'smug',
  names: { run: 'idle', robbed: { move: 'idle', face: 'scared' } },
  slots: { ski: { bone: 'whole', svg: ski }, hat: { bone: 'head', svg: put(beanie, { scale: 0.5, x: 14, y: -44 }) } },
  scale: 1,
});
/**
 * Robbed, it keeps running and only the face changes, while the level slides it backwards out of
 * view.
 */
export const fox = animalRig('fox', {
  face: 'smug',
  names: { run: 'run', robbed: { move: 'run', face: 'crying' } },
  slots: { hat: { bone: 'head', svg: put(flapHat, { scale: 0.56, y: -52 }) } },
  scale: 0.8,
});
