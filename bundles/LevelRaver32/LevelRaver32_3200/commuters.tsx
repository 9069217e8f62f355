/** Who has to go to work. `glad`: they have thought better of it. */
import { animal, box, colours, crowd, fill, inside, limb, type Person, person, shape, stroke, thing } from 'art';
import { pane, sheepPen, windows } from './station';

/**
 * Five colours against the six `moods`: picked by `i % 5` and `i % 6`, the same pair comes back
 * only after 30, which is the size of the crowd.
 */
const drab = ['#66709A', '#8A7F96', '#4F6480', '#9A8672', '#5F7F82'];
const moods: Person[] = [
  { eyes: 'tired', brows: 'sad', mouth: 'frown' },
  { face: 'sleepy' },
  { face: 'suspicious' },
  { face: 'asleep', extra: 'none' },
  { eyes: 'half', brows: 'angry', mouth: 'frown' },
  { eyes: 'sad', brows: 'sad', mouth: 'wobble' },
];
/**
 * Valid numbers are 0 to 29. Beyond that `everybody[i]` is undefined, and spreading it adds
 * nothing, without an error, so the figure would have no age or features from the crowd.
 */
const everybody = crowd(30, 'monday', { age: ['man', 'woman', 'man', 'woman', 'grandpa'] });

/**
 * The order of the spreads decides who wins: crowd, office clothes, mood, `own`, and last the
 * laugh, which beats any face in `own`. So number 3 with a briefcase is glum and holds it; when
 * glad, `holds: undefined` takes it away and 3, being odd, gets `cheer`. Cropped figures keep
 * their pose and view. `own.top` replaces the whole object, colour included.
 */
export const commuter = (i: number, glad: boolean, own: Person = {}): Person => ({
  ...everybody[i],
  top: { kind: i % 3 ? 'suit' : 'coat', colour: drab[i % drab.length] },
  bottom: { kind: 'trousers', colour: '#454566' },
  ...(glad ? { face: 'laughing' } : moods[i % moods.length]),
  ...own,
  ...(glad && { face: 'laughing', eyes: 'happy', brows: 'raised', mouth: 'laugh' }),
  ...(glad && !own.crop && { pose: i % 2 ? 'cheer' : 'dance', view: 'front', holds: undefined }),
});

const briefcase = thing('briefcase', { y: 48, size: 120 });
/**
 * A pose and the cup that goes with it, to be spread into `own`. Both vanish together once the
 * commuter is glad.
 */
const coffee: Person = { pose: { arms: [[14, -8], { to: 'chest', x: 40 }] }, holds: thing('coffee', { y: -24, size: 96 }) };

/**
 * `who` is a number in `everybody`. The three lists use 0 to 8, each once, and `passengers` starts
 * at 10, so nobody appears twice.
 */
export type Standing = readonly [x: number, y: number, who: number, own: Person];
/**
 * Scale grows towards the viewer: 0.35 here, 0.43 to 0.47 on the platform, 0.54 to 0.56 in front.
 * `glasses: undefined` is not idle: it overrides any glasses the crowd handed out.
 */
export const onTheGallery: Standing[] = [
  [650, 632, 0, { scale: 0.35, pose: 'crossed' }],
  [750, 632, 1, { scale: 0.35, glasses: undefined, ...coffee }],
  [850, 632, 2, { scale: 0.35 }],
];
export const onThePlatform: Standing[] = [
  [300, 1128, 3, { scale: 0.44, holds: briefcase }],
  [388, 1170, 4, { scale: 0.47, ...coffee }],
  [1284, 1140, 5, { scale: 0.43, pose: 'crossed' }],
];
export const inFront: Standing[] = [
  [496, 1440, 6, { scale: 0.54, pose: 'give', build: 'slim', top: { kind: 'cardigan', colour: '#8A7F96' } }],
  // Teeth, but no grin: the trunk is heavier than it should be.
  [
    1262,
    1446,
    7,
    { scale: 0.55, pose: 'give', flip: true, hat: 'cap', top: { kind: 'courier' }, eyes: 'tight', brows: 'sad', mouth: 'grit' },
  ],
  [1410, 1452, 8, { scale: 0.56, holds: briefcase }],
];

const watch = thing('stopwatch', { size: 104, y: -52 });
/**
 * Only the front half of the ring. It is drawn after the station master, so it lies across him,
 * and he needs no cut-out for a back half.
 */
const swimRing = limb('M-84-196Q-120-150 0-146T84-196', colours.pink, 50) + stroke('M-58-168l-6 28M0-160v28M58-168l6 28', 14, '#FFFFFF');
/**
 * Spread first in both of his states, so he stays the same man while face, clothes and pose
 * change. Anything that should differ belongs in the two branches.
 */
const master: Person = {
  age: 'man',
  build: 'big',
  stature: 'short',
  skull: 'pear',
  nose: 'bulb',
  skin: 'fair',
  beard: 'walrus',
  hair: 'horseshoe',
  hairColour: '#8A8494',
  browShape: 'bushy',
};
/** He heard somebody giggle. */
export const stationMaster = (glad: boolean) =>
  glad
    ? person({
        ...master,
        face: 'laughing',
        glasses: 'sun',
        hat: 'straw',
        top: { kind: 'striped', colour: colours.mint },
        bottom: { kind: 'dotted' },
        shoes: 'bare',
        pose: 'cheer',
        holds: thing('coconutDrink', { y: -36, size: 120 }),
      }) + <g transform="translate(0 36)">{swimRing}</g>
    : person({
        ...master,
        eyes: 'side',
        brows: 'furious',
        mouth: 'frown',
        extra: 'vein',
        hat: 'police',
        hatColour: '#C23B4E',
        top: { kind: 'suit', colour: '#2F3F78' },
        bottom: { kind: 'trousers', colour: '#2F3F78' },
        pose: { arms: [{ to: 'hip' }, { to: 'aside', y: -30 }], hands: ['fist', 'fist'] },
        holds: watch,
      });

/** The window with the blind is left out. */
export const passengers = (glad: boolean) =>
  windows
    .filter((x) => x !== 820)
    .map((x, i) => {
      // Two to a window: window 2 gets numbers 14 and 15. `i` counts after the filter, so the
      // window left out costs no numbers, and up to ten windows fit the crowd of 30. The `bust`
      // crop also stops `commuter` from giving them a dancing pose.
      const bust = (n: number, dx: number, y: number) =>
        person(commuter(10 + i * 2 + n, glad, { crop: 'bust', scale: 0.38, x: x + dx, y }));
      // The pane cuts off the shoulders and the reflection; its outline is stroked afterwards,
      // outside the clip, or half of the line would be lost.
      return (
        inside(pane(x), bust(0, 38, 888), bust(1, 102, 896), fill(`M${x + 20} 752h26l-46 70v-40Z`, '#FFFFFF', 0.35)) + stroke(pane(x), 6)
      );
    })
    .join('');

/**
 * The wide gap between the sheep at 160 and 372 is kept for the grinner in `onTheTrain` at 268,
 * 822. Don't close it or move the flock without moving her.
 */
export const flock = (glad: boolean) =>
  inside(
    sheepPen,
    ...[70, 160, 372].map((x, i) =>
      animal('sheep', { x, y: 936 + (i % 2) * 8, pose: 'sit', scale: 0.74, face: glad ? 'laugh' : i === 1 ? 'sleepy' : 'sad' }),
    ),
  ) + stroke(sheepPen, 6);

/** A paper held up around 0, 0, with this for its photograph. */
export const newspaper = (photograph: string, skin: string) => (
  <>
    {shape('M-62-66L0-60L62-66V66L0 72L-62 66Z', '#F4F0E6', 5)}
    {stroke('M-48-50H48', 9, '#55506A')}
    {stroke('M-50 54h40M10 54h40M-52-26v66M52-26v66', 4, '#B4B0BE')}
    {fill(box(-42, -40, 84, 86, 4), '#B9B6C6')}
    {inside(box(-42, -40, 84, 86, 4), photograph)}
    {[-63, 63].map((x) => shape(box(x - 9, 14, 18, 28, 8), skin, 4))}
  </>
);
