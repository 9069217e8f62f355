/** A synchronised swimming team that can hold its breath for ever, and a killer who is easily distracted. */
import {
  around,
  both,
  box,
  colours,
  crowd,
  dot,
  effect,
  figure,
  fill,
  inside,
  limb,
  type Person,
  type Pose,
  person,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  unlined,
  varying,
} from 'art';
import { times } from 'art/places/brush';
import { floatingRing, mushroom, streaming } from './lido';

// ---------------------------------------------------------------- the team

const daisy = (x: number, y: number) =>
  put(around(5, shape('M0 0C-20 -34 20 -34 0 0Z', '#FFFFFF', 5)) + dot(0, 0, 8, colours.orange), { x, y });
/**
 * Hangs on the face bone, so it moves with the head. The same pair of bone and svg serves as
 * something worn on a still figure and as a slot of a rig.
 */
const cap = (colour: string) => ({
  bone: 'face',
  svg: shape('M-100 -10C-122 -166 122 -166 100 -10L76 -44Q0 -76 -76 -44Z', colour, 11) + unlined(daisy(-58, -76)),
});
/** By the trick that frees each of them; no two wear the same cap. */
const caps = {
  sunglassGirl: '#FF5A8A',
  sunGirl: '#FFD34E',
  pumpGirl: '#FF8A3D',
  yunGirl: '#B78BFF',
  iphoneGirl: '#FFFFFF',
  hydraulicGirl: '#7EDB4A',
  mushroomGirl: '#5A4A78',
  umbrellaGirl: '#4FE0D0',
  eagleGirl: '#4C7BE0',
};
/**
 * Taken from the caps, so a new cap widens this type and the list below by itself.
 */
export type Girl = keyof typeof caps;
/**
 * In the order of caps, which is not the order of the girls list in LevelRaver50_5055.ts. There
 * the index is a hint; here it picks a member of the team. The two must be matched by name.
 */
export const girls = Object.keys(caps) as Girl[];
const kit = {
  top: { kind: 'striped', colour: '#E8324F' },
  bottom: { kind: 'shorts', colour: '#E8324F' },
  shoes: 'bare',
  glasses: undefined,
  eyeShape: 'lined',
  lips: '#E0304F',
} as const;
/**
 * Nine, one for each cap, since still looks members up by the cap's index. Hair goes round in
 * threes: members 0, 3 and 6 have a ponytail.
 */
const team: Person[] = crowd(9, 'synchronised', { age: 'woman', stature: 'middle', browShape: 'arched', ...kit }).map((one, i) => ({
  ...one,
  hair: (['ponytail', 'bob', 'flick'] as const)[i % 3],
}));
/**
 * The change is spread last and wins over the team member's own traits, while the cap is put on in
 * any case.
 */
const still = (girl: Girl, change: Person) =>
  figure({ ...team[girls.indexOf(girl)], ...change }, { worn: [{ name: 'cap', ...cap(caps[girl]) }] });
/**
 * Object.fromEntries forgets which keys it got, hence the cast. The comma in <T,> keeps the type
 * parameter from being read as a JSX tag.
 */
const each = <T,>(draw: (girl: Girl, i: number) => T) =>
  Object.fromEntries(girls.map((girl, i) => [girl, draw(girl, i)])) as Record<Girl, T>;

/** Even now they keep formation. */
export const submerged = each((girl, i) =>
  still(girl, {
    face: 'begging',
    eyes: i % 3 === 1 ? 'tight' : 'up',
    mouth: 'chew',
    tint: 'none',
    scale: 0.4,
    pose: {
      arms: [{ to: 'aside' }, { to: 'hip' }],
      hands: ['open', 'fist'],
      legs: [
        [4, 0],
        [50, -90],
      ],
    },
  }),
);
/**
 * Faces alternate along the caps list, not by place in the pyramid, because who stands where
 * depends on the order of escape.
 */
export const safe = each((girl, i) => still(girl, { face: i % 2 ? 'laughing' : 'cheeky', scale: 0.36, pose: 'hips' }));
/**
 * Drawn for all nine, since any of them may be the last to get out and take the top.
 */
export const onTop = each((girl) => still(girl, { face: 'cheeky', scale: 0.36, pose: 'cheer' }));
/** On whoever comes up. */
export const goggles = both(shape(box(3, -17, 36, 32, 15), '#CFF3FF', 6) + dot(18, 0, 4));

const shades = { bone: 'face', svg: both(shape('M6 -28H76Q78 26 42 26Q6 26 6 -28Z', '#2E2A55') + stroke('M26 -12l16 -2', 6, '#FFFFFF')) };
/**
 * One body carries all nine caps as slots named after the girls. girlLeave switches on the one it
 * needs, as in sp_girl.eagleGirl, so these names have to match those in the level.
 */
export const tiptoeing = rigOf(
  { ...team[4], face: 'scared', tint: 'none', turn: 0.7 },
  { names: { animation: 'run' }, slots: each((girl) => cap(caps[girl])), scale: 0.46 },
);
/**
 * Member 0 is sunglassGirl by the order of caps, so the walking figure has the same looks as the
 * one under water.
 */
export const strolling = rigOf(
  { ...team[0], face: 'smug', turn: 0.5 },
  { names: { animation: 'walk' }, slots: { cap: cap(caps.sunglassGirl), mojing: shades }, scale: 0.46 },
);

// ---------------------------------------------------------------- the killer

const coat = '#3A3556';
/**
 * The grip is near 0, 0, with the shaft running from 50 below it to 150 above, so the hand closes
 * round the shaft and not the head.
 */
const mallet = put(
  limb('M0 50V-150', '#C9955E', 18) +
    solid(
      box(-66, -222, 132, 84, 18),
      '#8A5A48',
      stroke('M-48 -230V-130M48 -230V-130', 10, '#B5C2D2') + thing('skull', { y: -180, size: 54 }),
    ),
  { turn: -14 },
);
const killer: Person = {
  age: 'man',
  build: 'strong',
  stature: 'short',
  skin: '#E6D8D8',
  skull: 'brick',
  nose: 'pointy',
  hair: 'buzz',
  hairColour: '#2E2A40',
  beard: 'stubble',
  browShape: 'joined',
  marks: ['bags'],
  face: 'suspicious',
  top: { kind: 'coat', colour: coat },
  bottom: { kind: 'trousers', colour: '#26223C' },
  holds: { left: mallet },
  pose: { arms: [[40, 70], { to: 'hip' }], hands: ['fist', 'fist'] },
};
/**
 * Crown, band, brim: the brim comes last and covers the lower edge of the other two.
 */
const hat = {
  bone: 'face',
  svg:
    shape('M-70 -70L-58 -140Q0 -116 58 -140L70 -70Z', coat) +
    shape('M-68 -92H68L72 -68H-72Z', '#C4303E') +
    shape('M-124 -66Q0 -90 124 -66Q126 -50 100 -52Q0 -66 -100 -52Q-126 -50 -124 -66Z', coat),
};
/**
 * The left arm repeats the killer's own pose, so the mallet stays put whatever the right arm does.
 * If that pose changes, this has to change with it.
 */
const right = (arm: NonNullable<Pose['arms']>[1], hand: NonNullable<Pose['hands']>[1] = 'fist'): Pose => ({
  arms: [[40, 70], arm],
  hands: ['fist', hand],
});

/** What each trick leaves on him. */
const souvenirs = {
  feather: { bone: 'face', svg: shape('M-60 -84Q-110 -120 -104 -176Q-56 -150 -60 -84Z', '#A86A44') },
  toadstool: { bone: 'face', svg: put(mushroom, { x: 14, y: -128, scale: 1.2, turn: 10 }) },
  sunburn: { bone: 'face', under: 'eyes', svg: `<g stroke="none" opacity="0.55">${both(dot(52, 34, 26, '#FF4A3C'))}</g>` },
  soreEyes: { bone: 'face', under: 'eyes', svg: `<g stroke="none" opacity="0.7">${both(dot(32, -4, 36, '#FF4A3C'))}</g>` },
  phone: { bone: 'handRight', svg: put(streaming, { y: 40, scale: 1.3, turn: 180 }) },
};
/**
 * Read from the record, so a further souvenir is listed without a second entry.
 */
export const unmarked = Object.keys(souvenirs);
/**
 * behave in the level calls these animations by name, so a renamed one has to be changed there
 * too. 'huxi' is the rest to which he returns: 4 seconds that start and end at turn -0.7, so the
 * loop has no jump, with his eyes shut from 3 to 3.15. The souvenirs are slots and are shown one
 * by one, as in sp_man.feather.
 */
export const murderer = rigOf(killer, {
  names: {
    huxi: {
      duration: 4,
      steps: [
        { at: 0, turn: -0.7 },
        { at: 1.4, turn: -0.7, stretch: 1.02 },
        { at: 2, turn: 0.7 },
        { at: 3, eyes: 'closed', turn: 0.7 },
        { at: 3.15, eyes: '', turn: 0.7 },
        { at: 4, turn: -0.7 },
      ],
    },
    talk: { move: 'talk', face: 'suspicious' },
    found: varying(0.6, { face: 'evil', eyes: 'down' }, { head: 5, stretch: 1.03 }),
    san: varying(0.4, { face: 'angry', x: -8, knees: [0.3, 0] }, { x: 8, knees: [0, 0.3] }),
    shoudang: varying(0.36, { face: 'scared', ...right({ to: 'above' }, 'open'), stretch: 0.94 }, { body: -6, stretch: 0.9 }),
    touyun: varying(1, { face: 'dizzy', head: -10, body: -4 }, { head: 10, body: 4 }),
    aixin: varying(0.6, { face: 'love', ...right({ to: 'aside', y: -40 }), turn: 0.8, head: 8 }, { stretch: 1.04, head: 2 }),
    rouyanjing: varying(0.3, { face: 'sobbing', ...right({ to: 'eye', y: -20, slack: 1.3 }) }, { head: 5 }),
  },
  slots: { fedora: hat, ...souvenirs },
  scale: 0.76,
});
/**
 * Turns the named souvenirs into the list a still figure takes. The hat is in front of that list
 * even without arguments, so worn() gives the hat alone.
 */
const worn = (...names: (keyof typeof souvenirs)[]) => [{ name: 'fedora', ...hat }, ...names.map((name) => ({ name, ...souvenirs[name] }))];
/**
 * The burst is added before the figure, which puts it behind him.
 */
export const pouncing =
  effect('impact', { scale: 2.6, y: -60 }) +
  figure(
    { ...killer, face: 'evil', y: 270, scale: 0.95, pose: { arms: [{ to: 'high' }, { to: 'aside' }], hands: ['fist', 'open'] } },
    { worn: worn() },
  );
/** He can't swim. */
export const afloat =
  figure(
    {
      ...killer,
      holds: undefined,
      face: 'sobbing',
      scale: 0.7,
      y: 150,
      pose: {
        arms: [{ to: 'aside' }, { to: 'high' }],
        hands: ['open', 'open'],
        legs: [
          [30, -40],
          [20, 10],
        ],
      },
    },
    { worn: worn('feather', 'toadstool', 'sunburn') },
  ) + put(floatingRing, { y: 10, scale: 1.3 });

/** Her net comes down over his hat. */
const net = 'M-366 -62Q-366 -190 -266 -186T-166 -62Z';
/**
 * Layered so that the filling lies under the mesh, and the rim, hoop and handle over it. The mesh
 * lines run past the net on both sides and are cut to its outline. The handle goes from the hoop's
 * right end at -166, -62 up to -70, -196, towards her raised hand.
 */
export const constable =
  fill(net, '#FFFFFF', 0.3) +
  inside(
    net,
    times(12, (i) => stroke(`M${i * 28 - 480} -190l130 130M${i * 28 - 360} -190l-130 130`, 3, '#FFFFFF')),
  ) +
  stroke(net, 4) +
  limb('M-366 -62Q-266 -34 -166 -62', '#E8434C', 8) +
  limb('M-166 -62L-70 -196', '#C9955E', 9) +
  person({
    ...stranger('lido constable', { age: 'woman' }),
    top: { kind: 'police' },
    bottom: { kind: 'trousers', colour: '#2E3A70' },
    hat: 'police',
    face: 'smug',
    turn: -0.6,
    scale: 0.62,
    pose: { arms: [[36, 6], { to: 'hip' }], hands: ['fist', 'fist'] },
  });
