/** The groom, his bride, and the six who stand in for her. */
import {
  around,
  both,
  effect,
  extras,
  figure,
  fill,
  limb,
  type Motion,
  type Person,
  person,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';

const [red, gold] = ['#E5343F', '#FFCB45'];
/**
 * Anchored at both ends, so hair matches but hairBack does not; standIn leaves that one out of the
 * body as well.
 */
const headSlots = /^(skull|beard|hair|wrinkles|mouth|moustache|nose|eyes|brows)$/;
/**
 * Hangs each part on 'all', so a motion that moves this one root carries body, face and clothes
 * together.
 */
const onBody = (parts: Record<string, string | Record<string, string>>) =>
  Object.fromEntries(Object.entries(parts).map(([name, art]) => [name, { art, on: 'all' }]));
const sway = (duration: number, all: Motion['parts'][string], times = 0): Motion => ({ duration, times, parts: { all } });

// ---------------------------------------------------------------- the groom

const him = inParts({
  who: 'ben',
  scale: 0.95,
  top: { kind: 'jacket', colour: '#3B4260', second: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#B9C3D9' },
});
const [, hips] = him.at('hips');
/** From his feet, upwards. */
export const mouthHeight = -him.at('face')[1] - 40;
/**
 * Heights in the art run downwards from the feet, those in the scene upwards, hence the turned
 * sign. The phone drawn at x -30, y hips + 24 is met by touch zones at [-30, hipHeight - 24]; move
 * one and the other has to follow.
 */
export const hipHeight = -hips;

const phone = (turn = 0) => thing('phone', { size: 66, turn });
const sixPack =
  solid('M-54 -112H54Q44 -60 46 -4Q0 6 -46 -4Q-44 -60 -54 -112Z', '#FBD5AA') +
  stroke('M0 -98V-28', 5, '#B9785A') +
  [-92, -68, -44].map((y) => both(stroke(`M30 ${y}Q34 ${y + 22} 0 ${y + 16}`, 5, '#B9785A'))).join('') +
  limb('M-52 -112H52', '#3B4260', 26);
/**
 * A mouth key every 0.2 seconds, open first: 0.8 seconds gives open at 0, shut at 0.2, open at
 * 0.4, shut at 0.6. Dividing by 5 keeps the keys tidy, where 3 * 0.2 would come out as
 * 0.6000000000000001.
 */
const flapping = (duration: number) =>
  Object.fromEntries(Array.from({ length: Math.ceil(duration / 0.2) }, (_, i) => [i / 5, i % 2 ? 'shut' : 'open']));
/**
 * Adds to a body motion what goes on in each of the groom's animations. The mouth flaps even while
 * hidden, so Wedding only has to swap smile for bone33 to make him talk. For 0.8 seconds bone39
 * gets 8 * 2 + 1 = 17 values, and the odd count lets it begin and end on 0. The blink at 2.1 needs
 * a motion longer than 2 seconds, which here is animation2 alone.
 */
const moving = ({ duration, times, parts }: Motion): Motion => ({
  duration,
  times,
  parts: { ...parts, bone39: { x: Array.from({ length: Math.round(duration * 10) * 2 + 1 }, (_, i) => (i % 2) * 6) } },
  show: { bone33: flapping(duration), eyes: duration > 2 ? { 0: 'open', 2.1: 'shut', 2.25: 'open' } : { 0: 'open' } },
});

/**
 * Alternatives for one place are separate parts, such as smile, bone33 and l for the mouth. The
 * scene hides eight parts at the start and the level swaps them by name, so a part renamed here
 * has to be renamed there too.
 */
export const groom = puppet({
  parts: {
    all: {},
    ...onBody({
      body: him.body() + him.arm('Left', [-74, hips - 10]) + him.only(/^(skull|hair|nose|brows)$/),
      eyes: { open: him.only(/^eyes$/), shut: him.only(/^eyes$/, { eyes: 'closed' }) },
      smile: him.only(/^mouth$/),
      bone33: { open: him.only(/^mouth$/, { mouth: 'talk' }), shut: him.only(/^mouth$/) },
      l: him.only(/^mouth$/, { mouth: 'wobble' }) + him.on('face', extras.streams()),
      l2: him.on('face', unlined(fill(oval(0, 50, 44, 22), '#FBD5AA') + both(fill(oval(56, 30, 18, 12), '#FF8FB1')))),
      bone36: him.on('face', extras.hearts()),
      bone17: put(around(7, shape(oval(0, -22, 17), red, 4)) + shape(oval(0, 0, 14), gold, 4), { y: hips - 96 }),
      yf: put(sixPack, { y: hips }) + him.arm('Right', [58, hips - 116], { hand: 'fist', slack: 1.8 }),
      bone38: put(phone(-8), { x: -30, y: hips + 24, scale: 0.7 }),
      bone39: put(effect('impact', { scale: 0.4 }) + phone(-8), { x: -30, y: hips + 24 }),
      bone34: him.arm('Right', [74, hips - 10]),
      sj: him.arm('Right', [112, hips - 130], { hand: 'fist', holds: put(phone(), { y: -26 }), elbow: 'low' }),
    }),
  },
  animations: {
    animation: moving(sway(0.8, { turn: [-3, 3, -3], y: [0, -18, 0, -18, 0] })),
    animation1: moving(sway(0.4, { y: [0, -24, 0] })),
    animation2: moving(sway(2.4, { tall: [1, 1.015, 1] })),
    animation3: moving(sway(0.4, { tall: [1, 0.95, 1] }, 1)),
  },
});

// ---------------------------------------------------------------- the six

const veil =
  [-100, -60, -20, 20, 60, 100].map((x) => limb(`M${x} 104V134`, gold, 14)).join('') +
  solid('M0 -134Q-116 -134 -122 -10L-128 108Q0 128 128 108L122 -10Q116 -134 0 -134Z', red, stroke('M-130 88Q0 108 130 88', 12, gold)) +
  thing('blossom', { size: 80, y: -20 });
const wrapSkirt = (waist: number, wide: number) =>
  solid(
    `M${-wide} ${waist}H${wide}L${wide + 44} -12Q0 4 ${-wide - 44} -12Z`,
    red,
    stroke(`M-200 -34Q0 -14 200 -34M0 ${waist}V-24`, 10, gold),
  );
const fuzz = stroke('M-8 -20l-18 -8M8 -14l18 -8M-8 2l-18 -6M8 8l18 -6M-8 24l-18 -6M8 30l18 -6M0 -10v10M0 14v10', 4);
const parasol =
  limb('M0 -160V-400', '#9A6240', 9) +
  solid(
    'M-140 -320Q-110 -390 0 -390T140 -320Q105 -340 70 -320Q35 -340 0 -320Q-35 -340 -70 -320Q-105 -340 -140 -320Z',
    '#7FD0FF',
    stroke('M0 -390Q-56 -370 -70 -320M0 -390V-320M0 -390Q56 -370 70 -320', 4),
  );

/**
 * Makes the puppet for one page. The common clothes are spread after the person's own fields, so
 * they win. It reads bearing, which is declared further down; that works because the first call,
 * in standIns, comes after bearing has its value.
 */
function standIn(who: Person, page: number) {
  const her = inParts({
    ...who,
    ...bearing[page],
    stature: 'middle',
    scale: 0.92,
    top: { kind: 'shirt', colour: red },
    bottom: { kind: 'shorts', colour: gold },
    shoes: red,
  });
  const hairy = ['Left', 'Right'].map((side) => her.on(`leg${side}4`, fuzz)).join('');
  const aura = { 2: 'sweat', 3: 'hearts' }[page] as 'sweat' | 'hearts' | undefined;
  // Without an aura the motion comes back as it is. With one, its picture is set at time 0: '' in
  // the resting animation clears it, 'on' in animation6 and animation7 brings it up.
  const feeling = (motion: Motion, shown = 'on'): Motion => (aura ? { ...motion, show: { aura: { 0: shown } } } : motion);
  // The six share their part and animation names, with empty art where a page has no use for a
  // part, so the level can address them alike. The veil is listed after the head and covers the
  // cheeky face until animation3 raises it by 190; unveiled holds that end pose from its first
  // moment, which suits a still picture.
  return puppet({
    parts: {
      all: {},
      ...onBody({
        body: her.body({}, { without: /^hairBack$/ }) + (page === 2 ? hairy : '') + her.only(headSlots, { face: 'cheeky' }),
        root40: wrapSkirt(her.at('hips')[1] - 20, who.build === 'big' ? 96 : 58),
        root44: page === 4 ? put(parasol, { x: 70, y: her.at('hips')[1] - 10, turn: -8 }) : '',
        leftArm: her.only(/^(armLeft|handLeft|held)/),
        rightArm: her.only(/^(armRight|handRight)/),
        veil: her.on('face', veil),
        zj_3: page === 4 ? her.on('face', put(extras.sweat(), { scale: 1.5 })) : '',
      }),
      aura: { art: { on: aura ? her.on('face', put(extras[aura](), { scale: 1.3 })) : '' }, shows: '', on: 'all' },
    },
    animations: {
      animation: feeling(sway(2.6, { tall: [1, 1.015, 1], turn: [-1, 1, -1] }), ''),
      animation2: sway(0.7, { turn: [0, -5, 5, -5, 0], y: [0, -20, 0] }, 1),
      animation3: { duration: 0.4, times: 1, parts: { veil: { y: [0, -190], tall: [1, 0.86] } } },
      unveiled: { duration: 0.4, parts: { veil: { y: [-190, -190], tall: [0.86, 0.86] } } },
      animation4: sway(0.5, { turn: [-3, -6, -3] }),
      animation5: sway(0.5, { y: [0, -30, 0] }, 1),
      animation6: feeling(sway(0.8, { turn: [-3, 3, -3] })),
      animation7: feeling(sway(0.6, { tall: [1, 0.97, 1] })),
    },
  });
}

/**
 * In page order, and bearing matches it index by index. The first five also fill the gallery;
 * faces has no entry for the sixth.
 */
const six: Person[] = [
  { who: 'arthur', build: 'big' },
  { who: 'pearl' },
  { who: 'iris', build: 'normal' },
  { who: 'gus', build: 'strong' },
  { who: 'dora' },
  { who: 'walt', build: 'plump' },
];
/** None of them stands like a bride. */
const bearing: Pick<Person, 'pose' | 'holds'>[] = [
  {
    pose: { arms: [{ to: 'aside' }, { to: 'belly' }], hands: ['fist', 'mitten'] },
    holds: { left: thing('drumstick', { size: 130, turn: -60, x: -20, y: -20 }) },
  },
  { pose: { arms: [{ to: 'hip' }, { to: 'chest' }], hands: ['fist', 'mitten'] } },
  { pose: 'hips' },
  { pose: { arms: [{ to: 'aside' }, { to: 'hip' }], hands: ['thumb', 'fist'] } },
  {},
  { pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'open'] } },
];
export const standIns = six.map(standIn);

const pushedUp =
  solid(
    'M-104 -66Q-118 -150 -60 -172Q0 -190 60 -172Q118 -150 104 -66Q0 -104 -104 -66Z',
    red,
    stroke('M-104 -76Q0 -114 104 -76', 12, gold),
  ) + thing('blossom', { size: 56, y: -134 });
const unveiled = (who: Person, face: Person['face'], scale: number) =>
  figure(
    { ...who, crop: 'bust', face, top: { kind: 'shirt', colour: red }, scale },
    { worn: [{ name: 'veil', bone: 'head', y: -84, svg: pushedUp }] },
  );

/** Found out, and not in the least ashamed: each still has the face of the test. */
const faces: Person['face'][] = ['eating', 'sick', 'smug', 'love', 'scared'];
export const guests = faces.map((face, i) => unveiled(six[i], face, 0.56));

/** A veil turned over holds a good deal. */
export const moneyVeil =
  [-50, 0, 48].map((x, i) => thing('money', { size: 84, x, y: -26 - (i % 2) * 16, turn: x / 2 })).join('') +
  solid('M-104 -12Q0 8 104 -12Q96 78 0 82Q-96 78 -104 -12Z', red, stroke('M-108 2Q0 22 108 2', 12, gold)) +
  thing('blossom', { size: 50, y: 44 });
export const scramble = faces.map((_, i) => unveiled(six[i], i % 2 ? 'laughing' : 'love', 0.74) + put(moneyVeil, { y: -6, scale: 0.66 }));

// ---------------------------------------------------------------- the real one

const bride: Person = { who: 'hana', hat: 'crown', top: { kind: 'robe', colour: red, second: gold } };
export const portrait = (scale: number) => person({ ...bride, crop: 'bust', face: 'cheeky', scale });
/**
 * Its angry motion goes by the name animation, as idle does for the happy one, so the scene starts
 * both the same way.
 */
export const angryBride = rigOf(bride, { names: { animation: 'angry' }, scale: 0.9 });
export const happyBride = rigOf(
  {
    ...bride,
    face: 'love',
    pose: {
      arms: [
        { to: 'belly', x: 50 },
        { to: 'belly', x: 50 },
      ],
      hands: ['fist', 'fist'],
    },
    holds: put(moneyVeil, { x: -60, scale: 1.25 }),
  },
  { names: { animation: 'idle' }, scale: 0.96 },
);

/**
 * Drawn from x 0 to the right, because the scene anchors it at its left edge and gives it width 0
 * to begin with. The dark strip is 30 high and the skin 20, which leaves a line of 5 above and
 * below.
 */
export const pout = fill('M0 -15H40V15H0Z', '#3B1B20') + fill('M0 -10H40V10H0Z', '#FBD5AA');
export const lips = thing('mouth', { size: 70, turn: 90 });
