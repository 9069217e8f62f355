/** The elder daughter, her duck farmer and his two children. */
import { animal, between, both, dot, effect, figure, inked, type Person, puppet, put, rigOf, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { belowTheNeck, hairBehind, inAlbum, talks } from './people';
import * as things from './things';

// ---------------------------------------------------------------- the elder daughter

const heroine: Person = {
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skin: 'light',
  skull: 'oval',
  nose: 'button',
  eyeShape: 'oval',
  browShape: 'plain',
  lips: '#E58A8A',
  hair: 'chignon',
  hairColour: '#4F3430',
  marks: ['blush'],
  top: { kind: 'apron', colour: '#6F8DB8' },
  bottom: { kind: 'trousers', colour: '#4A4468' },
};
/** Mother has thrown the bridal cloth over her as she stood at the sink. */
const bridalCloth =
  solid(
    'M-122 -96C-130 -200 -70 -244 0 -244S130 -200 122 -96Q96 -170 0 -172T-122 -96Z',
    '#F0384A',
    stroke('M-122 -108Q-96 -182 0 -184T122 -108', 9, '#FFC93E'),
  ) +
  both(stroke('M122 -96V-76', 5) + shape('M122 -80L134 -38H110Z', '#FFC93E', 4)) +
  thing('hibiscus', { size: 80, x: -60, y: -222 });
/**
 * The cloth is a slot on the head bone and not part of the clothes, so it follows the head in both
 * idle and talk. The face and pose given here come after the spread of heroine and add to her
 * shared looks.
 */
export const dismayed = rigOf(
  {
    ...heroine,
    face: 'begging',
    pose: { arms: [{ to: 'chest', x: 30 }, [30, 96]], hands: ['fist', 'fist'], turn: -0.7 },
    holds: { left: thing('sponge', { size: 80, y: -16 }), right: put(things.plate, { y: -40 }) },
  },
  { names: talks, slots: { bridalCloth: { bone: 'head', svg: bridalCloth } }, scale: 1 },
);
/**
 * A single picture with no animations, unlike the rigs around it. The suitcase is part of it and
 * cannot be hidden on its own.
 */
export const leaving = figure({
  ...heroine,
  face: 'suspicious',
  pose: 'walk',
  holds: put(things.suitcase, { scale: 0.8, y: 66 }),
  scale: 1.02,
});

/**
 * Taken apart so that her clothes can change while the rest stays. The pieces below all come from
 * this one pose and scale, which is what makes them fit together.
 */
export const wife = inParts({ ...heroine, pose: 'hips', scale: inAlbum });
/**
 * The patterns select slots by name: hairBehind takes the back hair, belowTheNeck leaves out that
 * and the head. For the dress, bottom is explicitly undefined; without it the trousers of heroine
 * would still be drawn.
 */
export const wifesLooks = {
  hair: wife.only(hairBehind),
  apron: wife.only(belowTheNeck),
  dress: wife.only(belowTheNeck, { top: { kind: 'dress', colour: '#E0384A', second: '#FFD34E' }, bottom: undefined }),
};

/**
 * The names are a contract with the level: doChore loops animation, animation2 or animation3 and
 * shows saoba, chan or maoxian, with the wok added by cook(). The tools on the held bones travel
 * with a hand, whereas the knitting hangs on the torso and stays put while the hands take turns
 * over it.
 */
export const atWork = rigOf(
  { ...heroine, face: 'laughing', pose: { hands: ['fist', 'fist'] } },
  {
    names: {
      animation: between(0.44, { arms: [{ to: 'belly' }, [20, 10]], body: 8 }, { arms: [{ to: 'belly' }, [50, 10]], body: 3 }),
      animation2: between(0.44, { arms: [{ to: 'belly' }, [66, 60]] }, { arms: [{ to: 'chest' }, [76, 74]], body: -3 }),
      animation3: between(
        0.44,
        {
          arms: [
            { to: 'chest', x: 24 },
            { to: 'belly', x: 24 },
          ],
        },
        {
          arms: [
            { to: 'belly', x: 24 },
            { to: 'chest', x: 24 },
          ],
          head: 4,
        },
      ),
    },
    slots: {
      saoba: { bone: 'heldRight', svg: put(things.broom, { scale: 1.2, y: -20, turn: -14 }), under: 'handRight' },
      wok: { bone: 'heldRight', svg: put(things.pan, { scale: 1.3 }), under: 'handRight' },
      chan: { bone: 'heldLeft', svg: put(things.spatula, { turn: 70, x: 30 }), under: 'handLeft' },
      maoxian: { bone: 'torso', svg: things.knitting, under: 'handLeft' },
    },
    scale: inAlbum,
  },
);

// ---------------------------------------------------------------- the duck farmer and his two

const farmer: Person = {
  age: 'man',
  build: 'strong',
  stature: 'middle',
  skin: 'tan',
  skull: 'square',
  nose: 'round',
  eyeShape: 'bead',
  browShape: 'thick',
  hair: 'crew',
  hairColour: '#33283A',
  marks: ['blush'],
  turn: -0.6,
};
/**
 * Shares scale and turn with gentleman below, so the one can stand in for the other without a jump
 * in size or direction.
 */
export const suitor = rigOf(
  {
    ...farmer,
    hat: 'straw',
    top: { kind: 'undershirt' },
    bottom: { kind: 'shorts', colour: '#5E7A4A' },
    pose: { arms: [{ to: 'chest', x: 20 }, [14, -8]], hands: ['fist', 'mitten'] },
    holds: { left: thing('bouquet', { size: 130, y: -30, x: -10 }) },
  },
  { names: talks, scale: 0.62 },
);
/**
 * The farmer again with other clothes and a laughing face. The duckling has a slot of its own on
 * the head, so it moves with the head and can be shown or hidden apart from him.
 */
export const gentleman = rigOf(
  {
    ...farmer,
    face: 'laughing',
    top: { kind: 'suit', colour: '#2F5FA8', second: '#FFD34E' },
    bottom: { kind: 'trousers', colour: '#2F5FA8' },
    pose: { arms: [[14, -8], { to: 'chest', x: 20 }], hands: ['mitten', 'thumb'] },
  },
  { names: talks, slots: { duckling: { bone: 'head', svg: animal('chick', { scale: 0.8, y: -206, flip: true }) } }, scale: 0.62 },
);

/**
 * Used for the rigs and for the throwing figures alike, so the children keep their size when one
 * kind replaces the other.
 */
const small = 0.54;
/**
 * The order matters: index 0 is the boy and 1 the girl for snug and volley.
 */
const twins: Person[] = [
  { age: 'boy', skin: 'tan', hair: 'spiky', hairColour: '#33283A', eyeShape: 'bead' },
  { age: 'girl', skin: 'tan', hair: 'bun', hairColour: '#6B4630' },
];
/**
 * Gives [boy, girl]. The look is spread after the twin and wins where both set a field, while hair
 * colour and the like come through untouched.
 */
const pair = (look: (i: number) => Person, slots = {}) =>
  twins.map((twin, i) => rigOf({ ...twin, ...look(i) }, { names: talks, slots, scale: small }));
const green = '#5CC46B';
/**
 * Painted from back to front: the green bumps first, so that the hood covers their lower halves,
 * then the white eyes and the mouth on top.
 */
const hood =
  both(<circle cx="56" cy="-218" r="36" {...inked(green)} />) +
  solid('M-112 -70C-130 -250 130 -250 112 -70Q104 -150 0 -154T-112 -70Z', green) +
  both(<circle cx="56" cy="-220" r="22" {...inked('#FFFFFF', 4)} /> + dot(54, -220, 10)) +
  stroke('M-30 -184Q0 -168 30 -184', 5);
/**
 * Bald on purpose of the costume: spread over a twin, it removes the spiky hair or the bun, which
 * would otherwise share the space with the hood.
 */
const frog: Person = {
  top: { kind: 'hoodie', colour: green },
  bottom: { kind: 'trousers', colour: green },
  shoes: '#FFD34E',
  hair: 'bald',
};

/**
 * No slots are passed, so both children get the empty default.
 */
export const shivering = pair(() => ({
  face: 'begging',
  extra: 'none',
  pose: 'crossed',
  top: { kind: 'tshirt', colour: '#C4DCEA' },
  bottom: { kind: 'shorts', colour: '#8A7A70' },
  shoes: 'bare',
}));
/**
 * The index varies the second colour: 0 gives the boy '#FFD34E', 1 gives the girl '#FFF3DC'. The
 * wool colour comes from things, so cap and cardigan match.
 */
export const snug = pair((i) => ({
  face: 'happy',
  hat: 'beanie',
  hatColour: things.wool,
  top: { kind: 'cardigan', colour: things.wool, second: i ? '#FFF3DC' : '#FFD34E' },
}));
export const frogs = pair(() => ({ ...frog, face: 'laughing', pose: 'hips' }), { hood: { bone: 'head', svg: hood } });

/**
 * A still figure is enough, as volley moves it as a whole. The hood is therefore worn here and not
 * a slot as in frogs.
 */
const throwing = (twin: Person) =>
  figure(
    {
      ...twin,
      ...frog,
      face: 'cheeky',
      pose: { arms: [[70, 10], { to: 'high' }], hands: ['point', 'fist'], turn: -0.8 },
      holds: thing('egg', { size: 76, y: -26 }),
      scale: small,
    },
    { worn: [{ name: 'hood', bone: 'head', svg: hood }] },
  );
/**
 * Each list ends on the value it began with, so the loop closes without a jerk. The heights run
 * opposite ways, 0, -20, 0 against -20, 0, -20, so one child is up while the other is down. The
 * 0.6 seconds equal one round of throwEggs in the level.
 */
export const volley = puppet({
  parts: { boy: { art: throwing(twins[0]), at: [-58, 0] }, girl: { art: throwing(twins[1]), at: [58, 10] } },
  animations: {
    animation: { duration: 0.6, parts: { boy: { turn: [2, -6, 2], y: [0, -20, 0] }, girl: { turn: [-3, 4, -3], y: [-20, 0, -20] } } },
  },
});
export const seeingStars = effect('stars', { scale: 0.8 });
