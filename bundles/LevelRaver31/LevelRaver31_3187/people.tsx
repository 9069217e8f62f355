/** The four souls, the white guard, and the monkey who knows about books. */
import {
  animal,
  animalRig,
  both,
  box,
  effect,
  extras,
  type faces,
  fill,
  limb,
  type Movement,
  type Person,
  person,
  put,
  type RigOptions,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { oval } from 'art/places/brush';
import { shovel } from 'art/things/hardware';
import { doll, wave } from './court';

/**
 * Taken from the keys of the kit's own table, so a face that the kit lacks is refused by the
 * compiler.
 */
type Face = keyof typeof faces;

/** The kit's talkers laugh now and then. */
const talking: Movement = { duration: 0.4, steps: [{ at: 0, mouth: 'talk' }, { at: 0.2, mouth: '', head: 2 }, { at: 0.4 }] };

/**
 * Turns one person and three faces into a rig with seven named states. The faces must come in the
 * order pleading, caught, doomed, since the tuple is unpacked by position. The seller's begging,
 * dizzy and sobbing thus give `caught` a dizzy face, and `caughtTalk` the same face with the
 * talking mouth. `glad` laughs for everybody.
 */
const soul = (who: Person, [pleading, caught, doomed]: Face[], slots: RigOptions['slots']) => {
  // Two entries for each mood, one still and one talking, make six names; `glad` is added after
  // them. The plain name and the name with `Talk` must keep the same face, or the expression would
  // jump when a line begins.
  const moods = Object.entries({ pleading, caught, doomed }).flatMap(([mood, face]) => [
    [mood, { move: 'idle', face }],
    [`${mood}Talk`, { move: talking, face }],
  ]);
  // Tears and sweat are slots of their own here.
  return rigOf(
    { ...who, turn: 0, extra: 'none', tint: 'none' },
    { names: { ...Object.fromEntries(moods), glad: { move: 'idle', face: 'laughing' } }, slots },
  );
};
/**
 * A slot that hangs on the face bone, so it belongs to the head and not to the body.
 */
const onFace = (svg: string, under?: string) => ({ bone: 'face', svg, under });
/**
 * Shared by the three souls who have a slot in the hand; the seller's slots are all on her face,
 * so she needs no such pose.
 */
const holding: Person['pose'] = { arms: [[18, -14], { to: 'aside', y: -50, elbow: 'low' }], hands: ['mitten', 'fist'] };
/**
 * Goes with `holding`: the thing is tied to the right hand's bone and layered under that hand, so
 * that the fingers close over it.
 */
const inHand = (svg: string) => ({ bone: 'heldRight', svg, under: 'handRight' });

const seller: Person = { who: 'jade', hair: 'plait', hairColour: '#E8742F', top: { kind: 'apron', colour: '#FFD34E', second: '#FFFFFF' } };
const troll: Person = { who: 'ivan', hair: 'curtains', glasses: 'square' };
const mother: Person = { who: 'faye', glasses: undefined, hair: 'perm', top: { kind: 'cardigan', colour: '#B56FC8' }, stature: 'middle' };
/** He is forty-three, and has kept his school uniform. */
const bully: Person = {
  who: 'bruno',
  stature: 'middle',
  hair: 'bowl',
  beard: undefined,
  hat: 'cap',
  hatColour: '#FFD34E',
  top: { kind: 'jacket', colour: '#2FA7A8', second: '#FFFFFF' },
  bottom: { kind: 'shorts' },
};

/**
 * This order is a contract. Medicine, habits, portraits and the scene's ages and places are
 * matched to it by index, so a new or moved person needs the same change in each of those lists.
 */
const everybody = [seller, troll, mother, bully];
/**
 * Only the head, with a neutral face, for the pages of the book.
 */
export const portraits = everybody.map((who) => person({ ...who, crop: 'head', face: 'neutral', scale: 0.8 }));

/**
 * The order of the keys counts as well: the scene walks these entries by index beside the accused.
 * The keys become names of figures, and the slot names are what the scene uses to leave a part
 * off.
 */
export const souls = {
  ayinxue: soul(seller, ['begging', 'dizzy', 'sobbing'], {
    ayx_2: onFace(extras.stars()),
    ayx_3: onFace(extras.tears()),
    ayx_5: onFace(extras.fumes()),
  }),
  jianpanxia: soul({ ...troll, pose: holding }, ['relieved', 'evil', 'scared'], {
    jpx_1: onFace(both(solid('M40 -96Q52 -140 88 -150Q96 -112 76 -78Z', '#F2545B'))),
    jpx_2: inHand(thing('typing', { size: 170, turn: -70, x: 14, y: -64 })),
    jpx_3: onFace(limb('M-52 -134a52 13 0 1 0 104 0a52 13 0 1 0 -104 0', '#FFD34E', 12)),
    tx: onFace(extras.sweat()),
  }),
  xiuxiuma: soul({ ...mother, pose: holding }, ['crying', 'evil', 'sobbing'], {
    xxm_1: onFace(extras.vein()),
    xxm_2: onFace(extras.streams()),
    yww: inHand(put(doll, { y: -50 })),
  }),
  weichengnian: soul({ ...bully, pose: holding }, ['begging', 'smug', 'scared'], {
    wcn: inHand(thing('lollipop', { size: 120, turn: 45, y: -44 })),
    wcn_1: onFace(both(shape('M4 -26H72Q72 22 38 22T4 -26Z', '#2E2A55')) + stroke('M-50 -12l14 -4M26 -12l14 -4', 4, '#FFFFFF')),
    wcn_2: inHand(put(shovel, { turn: -84, y: -60, scale: 1.3 })),
    whiskers: onFace(both(shape('M0 30Q40 14 76 48Q36 62 0 44Z', '#9D99AB', 5))),
  }),
};

/**
 * Five pins that fan out over a head. The foot of each sits lower the farther it is from the
 * middle, and the top spreads by 1.4: x = -70 starts at y = -52.5 and ends at x = -98, while x =
 * -8 starts at -68. Even places get a red knob, odd ones a yellow.
 */
const needles = [-70, -40, -8, 26, 58]
  .map(
    (x, i) =>
      stroke(`M${x} ${-70 + Math.abs(x) / 4}L${x * 1.4} -138`, 6, '#CFDAEC') +
      shape(oval(x * 1.4, -142, 12), i % 2 ? '#FFD34E' : '#F2545B', 4),
  )
  .join('');
/**
 * The small red knob comes second, so it is drawn over the yellow shield.
 */
const dummy = solid(oval(0, 48, 40, 26), '#FFD34E') + solid(oval(0, 48, 16), '#F2545B');
/** Each gets a taste of their own medicine. */
const medicine = [thing('hotDog', { size: 170, y: -120 }), thing('typing', { size: 180, y: -128, turn: -8 }), needles, dummy];
/**
 * Strings of drawing are joined from back to front: head, medicine, then the wave that covers the
 * neck. Index 3, the bully, rages while the others sob. The scale is put around the whole, so all
 * three shrink together.
 */
export const stewed = everybody.map((who, i) =>
  put(person({ ...who, crop: 'head', face: i === 3 ? 'furious' : 'sobbing', extra: 'none' }) + medicine[i] + put(wave, { y: 92 }), {
    scale: 0.5,
  }),
);
/**
 * One for each of `everybody`, in the same order; the offsets are measured before `reborn` shrinks
 * the pair to 0.6.
 */
const habits = [
  thing('hotDog', { size: 150, x: 84, y: -70, turn: -30 }),
  thing('typing', { size: 150, y: -60 }),
  put(doll, { x: 80, y: -80 }),
  thing('lollipop', { size: 120, x: 80, y: -90 }),
];
/** They keep their hair and their habits. */
export const reborn = everybody.map(({ hair, hairColour, glasses, hat, hatColour }, i) =>
  put(person({ who: 'pip', hair, hairColour, glasses, hat, hatColour, pose: 'ground', face: 'laughing' }) + habits[i], { scale: 0.6 }),
);

const inBox = (kind: 'cow' | 'horse' | 'skeleton' | 'ghost') => animal(kind, { pose: 'upright', face: 'happy', scale: 0.66 });
/** Ox-Head and Horse-Face never miss a trial. */
export const audience = [inBox('cow') + thing('popcorn', { size: 66, x: 34, y: -44 }), inBox('horse'), inBox('skeleton'), inBox('ghost')];
export const cook = animal('devil', { pose: 'upright', face: 'laugh' }) + thing('spoon', { size: 170, x: 92, y: -132, turn: 72 });

const guard: Person = {
  who: 'carl',
  stature: 'middle',
  skin: 'ghost',
  hair: 'long',
  hairColour: '#33283A',
  top: { kind: 'robe', colour: '#FFFFFF', second: '#8FD0F0' },
};
/**
 * A slot like those of the souls, worn on the face bone. It narrows from 168 at the brim to 100 at
 * the top, and the red strip and its yellow dot are handed over as the filling of that outline.
 */
const tallHat = onFace(
  solid(
    'M-84 -62L-50 -190H50L84 -62Q0 -88 -84 -62Z',
    '#FFFFFF',
    fill(box(-18, -176, 36, 84, 6), '#F2545B') + fill(oval(0, -134, 10), '#FFD34E'),
  ),
);
/**
 * Both guards come from here, so they differ in face and pose alone and can be swapped on one
 * spot. The look is spread last and wins over the guard's own values.
 */
const guardWith = (look: Person) =>
  rigOf({ ...guard, ...look }, { names: { idle: 'idle', talk: 'talk' }, slots: { tallHat }, scale: 0.88 });
export const sternGuard = guardWith({ face: 'suspicious', pose: 'hips' });
export const gladGuard = guardWith({ face: 'laughing', pose: 'hips' });

/**
 * The plinth is drawn first and the monkey is set 20 higher, so that he stands on it and not in
 * front of it.
 */
export const statue =
  solid(box(-56, -24, 112, 28, 6), '#8A82A8') + animal('monkey', { pose: 'upright', face: 'smug', colour: '#F2C14E', scale: 0.62, y: -20 });
export const clerk =
  animal('monkey', { pose: 'upright', face: 'laugh', colour: '#F2C14E', scale: 0.8 }) +
  thing('paintbrush', { size: 140, x: -106, y: -40, turn: 14 });
/**
 * Smoke first, so the monkey leaps out in front of it.
 */
export const leapingMonkey =
  effect('smoke', { scale: 0.6, y: -20 }) + animal('monkey', { pose: 'cheer', face: 'laugh', colour: '#F2C14E', scale: 0.8 });
export const monkey = animalRig('monkey', { pose: 'upright', colour: '#F2C14E', names: { cheer: 'cheer' }, scale: 0.9 });
