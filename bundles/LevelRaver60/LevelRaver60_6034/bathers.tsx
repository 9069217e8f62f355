/** Who won't go home, and as what. Each is drawn around the middle of the face. */
import {
  around,
  both,
  box,
  colours,
  dot,
  fill,
  inside,
  limb,
  type Person,
  person,
  put,
  shadow,
  shape,
  skins,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import { discs, times } from 'art/places/brush';
import { checks, hills, tub } from './bathhouse';
import * as kit from './fittings';
import { cactusGreen, cedar, copper, fist, foam, foot } from './fittings';

/**
 * Names from the palette, not colour values, so that drawBather can look up the colour for hands
 * and feet.
 */
type Skin = keyof typeof skins;

export interface Bather {
  /**
   * In the picture's coordinates. The art takes this point as its 0, 0, and so does reach.
   */
  at: readonly [x: number, y: number];
  /** What can be tapped, where it is more than the face: left, top, width, height. */
  reach?: readonly [number, number, number, number];
  /**
   * Person would also take a colour value as skin, as the disguises do; here it has to be a name
   * from the palette.
   */
  who: Person & { skin: Skin };
  /** How the face looks in hiding. */
  disguise?: Person;
  /**
   * Gets the finished head, already in disguise or in lather, and the true skin colour for
   * whatever else is bared. It decides what lies before and behind the head, and which props go
   * once he is found.
   */
  art: (head: string, found: boolean, skin: string) => string;
}

/**
 * Spread over a person, so it wins over what stranger came up with: glasses go, and the head is
 * small, thinly outlined and seen from the front. A disguise may still change any of it.
 */
const bare: Person = { crop: 'head', stature: 'squat', scale: 0.36, line: 1.8, turn: 0, glasses: undefined };
/**
 * The beard is taken away before the own traits are added, so a beard appears just where it is
 * asked for, as with the steam. The skin comes last and can't be overruled.
 */
const somebody = (word: string, age: Person['age'], skin: Skin, own: Person = {}) => ({
  ...stranger(word, { age }),
  beard: undefined,
  ...own,
  skin,
});
/**
 * Skin and hair in one colour, without lips or marks, make the face pass for a thing. Own traits
 * come last: the tiles get blue hair in this way.
 */
const painted = (skin: `#${string}`, own: Person = {}): Person => ({ skin, hairColour: skin, lips: 'none', marks: [], ...own });

/**
 * Flannels and moods are picked by the same i % 4, so both lists need four entries. Bather 6 gets
 * the pink flannel and laughs, with the flannel tilted by -9 because 6 is even.
 */
const flannels = ['#FFFFFF', colours.yellow, colours.pink, '#9FE6F5'];
const moods: Person['face'][] = ['laughing', 'cheeky', 'laughing', 'relieved'];

/** Up to the chin in lather, a flannel on the head, and not sorry. */
export const beaming = ({ who }: Bather, i: number) =>
  foam(0, 42, 46, 15, 11) +
  person({ ...who, ...bare, scale: 0.42, face: moods[i % 4], marks: ['blush'] }) +
  put(shape(box(-25, -10, 50, 18, 7), flannels[i % 4], 4) + stroke('M-18 0H23', 2.5), { y: -52, turn: i % 2 ? 9 : -9 }) +
  kit.bubble(52, -26, 10) +
  kit.bubble(-50, -8, 7);

export const drawBather = (bather: Bather, i: number, found: boolean) => {
  const { who, disguise, art } = bather;
  // The order matters: first the person, then the bare head, then the sideways look, and the
  // disguise over them all. The crane's scale of 0.27 thus replaces the usual 0.36.
  const still = person({ ...who, ...bare, eyes: 'side', brows: 'flat', mouth: 'flat', ...disguise });
  // The skin comes from who and not from the disguise, so a painted face can still be given away
  // by hands or feet in their own colour.
  return art(found ? beaming(bather, i) : still, found, skins[who.skin]);
};

/** What is above the line at y: the rest is under water. Whoever is found comes up. */
const upTo = (y: number, head: string, found: boolean) => (found ? put(head, { y: -12 }) : inside(box(-70, y - 120, 140, 120, 0), head));

const onTheWall: Bather[] = [
  {
    // The third crane.
    at: [548, 572],
    reach: [-70, -50, 130, 200],
    who: somebody('crane', 'grandpa', 'olive', { hair: 'bald', nose: 'long' }),
    disguise: painted('#FFFFFF', { scale: 0.27, turn: 0.6 }),
    // Legs in his own colour are the clue, one straight in its slipper and one bent. Crest and
    // beak lie over the head and go when he is found, or they would cover the beaming face.
    art: (head, found, skin) =>
      limb('M-20 100V156', skin, 9) +
      limb('M-12 100l22 20l-26 8', skin, 9) +
      shape('M-28 164q0-12 26-6v6Z', colours.blue, 3) +
      shape('M-46 62Q-76 70-80 100L-38 92Z', '#4A4458', 3) +
      stroke('M0 66Q10 44 0 20', 14, '#4A4458') +
      shape('M-58 84Q-46 44-8 52Q22 62 10 90Q-18 116-58 84Z', '#FFFFFF', 3) +
      stroke('M-6 64Q-14 88-36 80', 3) +
      head +
      (found ? '' : shape('M-23-18Q0-50 23-18Z', colours.red, 3) + shape('M10-2L58 10L10 14Z', colours.orange, 2.5)),
  },
  {
    // Three hours in the hot pool, and he can do the sunrise.
    at: [712, 552],
    who: somebody('sunrise', 'man', 'red', { hair: 'bald', skull: 'round' }),
    disguise: painted('#F76A55', { eyes: 'closed', scale: 0.42 }),
    // The hills are in the picture's coordinates, so they are moved back by exactly this bather's
    // place, 712 and 552, to fall on those of the mosaic. The box keeps just the strip below the
    // middle of the face, which makes the sun half risen. If he moves, both numbers must follow.
    art: (head, found) => (found ? head : head + inside(box(-56, 0, 112, 60, 0), put(fill(hills, '#7FA6D2'), { x: -712, y: -552 }))),
  },
  {
    at: [470, 392],
    reach: [-46, -52, 266, 100],
    who: somebody('pipe', 'man', 'tan', { hair: 'crew' }),
    disguise: painted(copper, { scale: 0.3, eyes: 'closed' }),
    // He fills the gap that the bathhouse leaves in its pipe between x 430 and 690: from 470 his
    // copper end reaches to about 689. His head lies flat at -90 and lifts to -60 when found.
    art: (head, found, skin) =>
      limb('M130 0H206', copper, 26) +
      foot(208, 8, skin) +
      solid('M24-16Q90-56 140-14V14Q80 30 24 16Z', copper, stroke('M54-40v70M76-40v70M98-40v70M120-40v70', 8, '#B9623E'), 5) +
      limb('M42 6Q70 20 92 6', copper, 15) +
      fist(98, 4, skin) +
      put(kit.valve, { x: 86, y: -34 }) +
      put(head, { turn: found ? -60 : -90 }),
  },
  {
    // He has rented three.
    at: [251, 628],
    reach: [-140, -56, 190, 220],
    who: somebody('locker', 'man', 'brown', { hair: 'curly' }),
    // The head's locker falls exactly on the last one in the middle row, at 208, 572: 251 - 43 and
    // 628 - 56. Fingers and feet come out of two others, so a change to the grid of lockers has to
    // be made here too. In hiding the head is cut off at the locker's edge, and the half-open door
    // covers its left part.
    art: (head, found, skin) =>
      shape(box(-43, -56, 86, 110, 6), '#54384A', 4) +
      (found ? head : inside(box(-43, -56, 86, 110, 6), put(head, { x: 10 })) + shape('M-43-56L2-48V62L-43 54Z', cedar, 4)) +
      times(3, (i) => shape(box(-62, -22 + i * 9, 18, 9, 4), skin, 2.5)) +
      shape(box(-132, 146, 80, 22, 4), '#54384A', 3) +
      foot(-108, 166, skin, -12) +
      foot(-78, 166, skin, 12),
  },
  {
    // Bathrobes don't wear slippers.
    at: [1012, 604],
    reach: [-46, -56, 92, 274],
    who: somebody('peg', 'woman', 'tan', { hair: 'pixie' }),
    disguise: { mouth: 'smile', brows: 'raised', scale: 0.3 },
    // In hiding the face is cut to the oval of the hood, so that nothing of the head sticks out
    // over the robe. The bare legs and slippers are drawn first and come out from under it.
    art: (head, found, skin) =>
      shadow(44, 0, 216) +
      both(limb('M13 160V204', skin, 15) + shape('M2 216q0-18 34-9v9Z', colours.pink, 4)) +
      kit.robe('#B9A6EE') +
      (found ? head : inside('M0-26Q26-18 24 10Q18 30 0 30Q-18 30-24 10Q-26-18 0-26Z', head)),
  },
  {
    // The other lion; nobody asks where the water comes from.
    at: [734, 776],
    who: somebody('lion', 'man', 'olive', { hair: 'wild', nose: 'wide' }),
    disguise: painted('#B5DECB', { mouth: 'kiss', brows: 'angry', scale: 0.33, hair: 'bald' }),
    // The mane goes behind the head, which is bald in disguise for that reason. The jet runs over
    // the face and stops once he is found.
    art: (head, found, skin) => kit.mane + both(fist(52, 38, skin)) + head + (found ? '' : kit.jet),
  },
  {
    at: [910, 480],
    who: somebody('steam', 'grandpa', 'fair', { hair: 'wild', beard: 'full', hairColour: '#FFFFFF' }),
    disguise: painted('#FFFFFF', { mouth: 'smile', line: 0.55 }),
    // The head lies over the cloud at half strength, so the steam shows through it.
    art: (head, found) => kit.steam(0, 4, 62) + (found ? head : <g opacity={0.5}>{head}</g>),
  },
];

const inThePool: Bather[] = [
  {
    at: [356, 996],
    reach: [-50, -80, 100, 116],
    who: somebody('duck', 'woman', 'fair', { hair: 'bob', hairColour: '#FFD34E' }),
    // The face is cut off at y 10 and a ripple covers the cut. The duck sits low on her head in
    // hiding; when she comes up it shrinks and moves from y -36 to -84, clear of the flannel.
    art: (head, found) =>
      upTo(10, head, found) + (found ? '' : kit.ripple(0, 8, 44)) + put(kit.duck, { y: found ? -84 : -36, scale: found ? 0.7 : 1.1 }),
  },
  {
    at: [782, 972],
    reach: [-60, -76, 120, 130],
    who: somebody('lather', 'grandma', 'dark', { hair: 'perm', hairColour: '#FFFFFF' }),
    // The foam at the bottom stays in both states. The rest, behind the head, on the brow, over
    // the chin and at the sides, is there in hiding only, since the beaming head brings its own
    // lather.
    art: (head, found) =>
      foam(0, 20, 58, 30, 12) +
      (found ? head : foam(4, -52, 22, 16, 7) + head + foam(0, -32, 38, 15) + foam(0, 28, 44, 18) + both(foam(38, -2, 9, 14, 6))),
  },
  {
    // He breathes through a bamboo.
    at: [508, 886],
    reach: [-50, -76, 230, 120],
    who: somebody('diver', 'man', 'light', { hair: 'spiky' }),
    disguise: { eyes: 'wide', brows: 'raised', mouth: 'kiss', marks: ['blush'], scale: 0.3 },
    // He floats along the x axis with his head to the left. In hiding the head lies on its side,
    // faint under the water, and the bamboo rises from the mouth to y -62 with a bubble over its
    // end. When found, the feet come out instead.
    art: (head, found, skin) =>
      stroke('M30 0H84M84-6l40-8l36 4M84 8l44 10l34-4M40-10l30-22M40 10l30 24', 17, '#2A9FB4') +
      fill(box(28, -20, 78, 40, 18), '#2A9FB4') +
      stroke('M48-17v34M66-19v38M84-18v36', 6, '#8FE0E0') +
      (found
        ? foot(160, -4, skin, 10) + foot(166, 20, skin, 24) + head
        : <g opacity={0.45}>{put(head, { turn: -90 })}</g> +
          limb('M16-4L8-62', '#A9C95A', 11) +
          stroke('M8-26h10M5-46h10', 2.5) +
          kit.ripple(16, -6, 16) +
          kit.bubble(20, -76, 7)),
  },
];

/**
 * Neck at the left, feet at the right, and the same above and below y 0. The tiles use it twice,
 * to cut out the pattern and to draw the outline, so the two can't drift apart.
 */
const pyjamas = 'M26-22L50-60L70-52L58-24H100L166-44L172-20L118 0L174 22L166 46L100 24H58L70 52L50 60L26 22Z';

const onTheFloor: Bather[] = [
  {
    at: [158, 1178],
    who: somebody('towel', 'woman', 'light', { hair: 'bun' }),
    disguise: { scale: 0.3 },
    // The face shows through a hole of radius 23 in a roll of 35, and the spiral is drawn last,
    // around it. The roll is gone altogether once she is found.
    art: (head, found) =>
      found
        ? head
        : shape(discs([[0, 0, 35]]), '#FFD0D8', 4.5) +
          inside(discs([[0, 2, 23]]), head) +
          stroke('M-23 2a23 23 0 1 1 12 20q-10 4-20-4', 3, '#B9788A'),
  },
  {
    at: [992, 1130],
    reach: [-48, -56, 96, 190],
    who: somebody('mop', 'man', 'fair', { hair: 'bald', skull: 'long' }),
    disguise: { scale: 0.3 },
    // The strands hang over the face in hiding only. The bucket is drawn last because it hides the
    // lower end of the handle.
    art: (head, found, skin) =>
      shadow(70, 30, 212) +
      solid(box(-14, 26, 28, 140, 10), cedar, stroke('M-5 44v56M5 44v56', 2) + dot(-9, 106, 5, skin) + dot(9, 106, 5, skin), 3) +
      head +
      (found ? '' : kit.strands('#FFF3DC')) +
      solid('M-34 140H94L84 210H-24Z', '#8E94B4', stroke('M-34 160H94', 3)),
  },
  {
    // The face mask gave her the idea.
    at: [980, 892],
    reach: [-70, -56, 140, 160],
    who: somebody('cactus', 'woman', 'brown', { hair: 'chignon' }),
    disguise: painted(cactusGreen, { hair: 'bald', scale: 0.33, mouth: 'small' }),
    // Arms, body and pot stay as they are; it is the green head that changes. The two pale slices,
    // each with a ring of five dots, lie over the eyes and go with the flower when she is found.
    art: (head, found) =>
      both(limb('M10 62Q58 70 56 22', cactusGreen, 22) + kit.prickles(56, 34) + kit.prickles(36, 68)) +
      solid(box(-25, 20, 50, 90, 20), cactusGreen, kit.prickles(-9, 62) + kit.prickles(9, 82), 5) +
      kit.pot(100) +
      head +
      (found
        ? ''
        : both(shape(discs([[14, -3, 11]]), '#E2F5C0', 3) + put(around(5, dot(0, -5, 1.4, '#5F9A55')), { x: 14, y: -3 })) +
          kit.bloom(6, -38)),
  },
  {
    at: [746, 1226],
    reach: [-46, -56, 220, 140],
    who: somebody('table', 'man', 'fair', { hair: 'horseshoe', beard: 'moustache' }),
    disguise: { eyes: 'up', extra: 'sweat' },
    // He kneels on all fours under the cloth. In hiding the head is drawn before the cloth and
    // hangs out beneath it; when found it is drawn last, above cloth and tea things.
    art: (head, found, skin) =>
      shadow(90, 84, 80) +
      limb('M36 20V70M56 20V64M122 20V64h30M138 20V72h30', cedar, 17) +
      foot(166, 74, skin, 70) +
      fist(32, 74, skin) +
      fist(54, 68, skin) +
      (found ? '' : head) +
      solid(
        `M${found ? 20 : -38}-34H156L164 38q-14 12-28 0t-28 0t-28 0t-28 0t-28 0L${found ? 16 : '14-12L-42-16'}Z`,
        '#FFFFFF',
        stroke('M16 22H164', 7, colours.red),
        5,
      ) +
      thing('teapot', { x: 74, y: -60, size: 56 }) +
      thing('tea', { x: 128, y: -48, size: 34 }) +
      (found ? head : ''),
  },
  {
    // He bought the pyjamas for this.
    at: [290, 1246],
    reach: [-44, -60, 224, 120],
    who: somebody('tiles', 'man', 'light', { hair: 'flattop', skull: 'square' }),
    disguise: painted('#FBEEDC', { hairColour: '#9AA8E0', brows: 'raised', mouth: 'smile', line: 0.9, scale: 0.33 }),
    // Hands, feet and face take the pale colour of the floor's tiles until he is found. The
    // pattern is the floor's own at half size: 10 by 7 squares give 200 by 140, moved up by 70,
    // which covers the pyjamas from 26 to 174 and 60 to either side. The outline is thin and blue
    // in hiding, and thick when found.
    art: (head, found, skin) =>
      fist(62, -62, found ? skin : '#FBEEDC') +
      fist(62, 62, found ? skin : '#FBEEDC') +
      foot(170, -30, found ? skin : '#FBEEDC', 50) +
      foot(170, 32, found ? skin : '#FBEEDC', 130) +
      inside(pyjamas, put(checks(0, 0, 10, 7, '#9AA8E0'), { y: -70, scale: 0.5 })) +
      stroke(pyjamas, found ? 5 : 2.4, found ? undefined : '#7480B8') +
      stroke('M28-16L48 0L28 16M48 0H104', 2.4, '#7480B8') +
      put(head, { turn: found ? -60 : -90 }),
  },
  {
    // One basin is leaving.
    at: [410, 1410],
    reach: [-136, -50, 190, 96],
    who: somebody('tortoise', 'grandma', 'fair', { hair: 'bun' }),
    disguise: { scale: 0.3, brows: 'raised', mouth: 'smile' },
    // The basin is her shell. In hiding the head is drawn before it and partly covered by it; when
    // found the head comes last, in front.
    art: (head, found, skin) =>
      shadow(76, -56, 36) +
      foot(-100, 26, skin, -100) +
      fist(-70, 28, skin) +
      fist(-20, 30, skin) +
      (found ? '' : put(head, { x: 18, y: 2, turn: 10 })) +
      put(kit.basin(colours.red), { x: -60, y: 8, scale: 1.15, turn: -12 }) +
      (found ? head : ''),
  },
];

/** The one place where she never looks. */
const behindHer: Bather = {
  at: [636, 1090],
  reach: [-36, -52, 92, 220],
  who: somebody('shadow', 'man', 'light', { hair: 'quiff', hairColour: '#D9702E' }),
  disguise: { brows: 'raised', mouth: 'smile' },
  // Found or not, he stands leaning with his head tilted by 14; it just moves 20 to the right, out
  // from behind her.
  art: (head, found, skin) =>
    shadow(40, -30, 206) +
    limb('M-40 140V196M-16 140L-8 196', skin, 15) +
    shape('M-18 206q0-16 32-8v8ZM-32 206q0-16-30-8v8Z', colours.green, 4) +
    limb('M-38 46Q-66 70-54 104M0 50Q14 80-4 104', '#FFFFFF', 17) +
    fist(-52, 110, skin) +
    fist(-6, 110, skin) +
    solid('M-38 30L0 38L-2 160H-54Z', '#FFFFFF', stroke('M-34 34L-16 96M-4 40L-22 76', 3) + stroke('M-54 100H4', 7, colours.blue), 5) +
    put(head, { turn: 14, x: found ? 8 : -12 }),
};

/**
 * These two sit behind a lid and a door, which do the hiding. Their art therefore takes no notice
 * of being found, and only the head they are given changes.
 */
const shutIn: Bather[] = [
  {
    at: [126, 922],
    reach: [-70, -70, 140, 130],
    who: somebody('pickle', 'grandma', 'brown', { hair: 'ringlets' }),
    disguise: { eyes: 'wide', brows: 'raised', mouth: 'small' },
    art: (head, _found, skin) => head + both(fist(58, 36, skin)),
  },
  {
    // Done to a turn, in a steamer.
    at: [890, 654],
    reach: [-62, -70, 124, 210],
    who: somebody('bun', 'man', 'red', { hair: 'topknot', skull: 'round' }),
    disguise: { eyes: 'wide', brows: 'raised', mouth: 'small', extra: 'sweat' },
    // The steamer covers the lower edge of the dough, and the hands come after it so that they
    // hold on to its rim.
    art: (head, _found, skin) =>
      solid('M-46 90Q-54 26 0 26T46 90Z', '#FFFFFF', stroke('M-16 30L8 80M16 30L0 62', 3), 5) +
      solid(box(-56, 74, 112, 40, 8), '#EBC47E', stroke('M-56 87H56M-56 101H56', 3, '#B98A3A'), 4) +
      both(fist(36, 74, skin) + foot(20, 146, skin, 10)) +
      head,
  },
];

/**
 * The order counts. Each bather's index picks flannel and mood, and the level knows the last two
 * by number: 7 on the wall, 3 in the pool, 6 on the floor and the one behind her make 17, so the
 * tub is 18 and the sauna 19.
 */
export const bathers = [...onTheWall, ...inThePool, ...onTheFloor, behindHer, ...shutIn];
/**
 * The bathhouse paints just the tub's shadow and water, and this is the side that goes in front of
 * whoever sits in it.
 */
export const tubFront = tub + foam(-62, 12, 18, 9, 7) + foam(70, 14, 12, 16, 7);
