/** The children on the ground floor, among what they pose as. */
import type { Hider } from 'Script/Game/Level/scene/hiders';
import { animal, both, box, colours, dot, fill, inside, limb, person, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { oval, times } from 'art/places/brush';
import { bone, diorama, plinth, ribs } from './museum';
import { madeOf, pupil } from './pupil';
import { trainers } from './upstairs';

/**
 * Stops at y -10, so the scene in front must paint its own ground down to 0.
 */
const backdrop = (...sky: string[]) => fill(box(-112, -260, 224, 250, 0), wash(sky));
/**
 * The const assertion keeps 'plain' a literal type; as an ordinary string it would not fit a
 * garment's kind.
 */
const smock = { kind: 'plain', colour: '#8FD0F0' } as const;
/**
 * Kept as a value because the child is needed twice: as who, and as a whole figure inside the
 * diorama.
 */
const roaster = pupil(10, { hair: 'messy' });
/**
 * The stick rises 20 over 110, about 10 degrees, and the marshmallow is turned by the same -10 to
 * sit straight on it.
 */
const marshmallow = stroke('M0 0L110-20', 8) + put(shape(box(-24, -20, 48, 40, 12), '#FFE4EC', 7), { x: 120, y: -22, turn: -10 });

/**
 * covered goes with the two dioramas, whose spots 10 and 11 the level reveals by drawing a curtain
 * aside.
 */
export const byTheFire: Hider = {
  at: [146, 1256],
  who: roaster,
  spot: [-44, -100, 124, 170],
  covered: true,
  // A complete person is drawn here instead of a head, so the first parameter is unused. The parts
  // are arguments of diorama, hence the empty string when found. The child comes last, in front of
  // the fire, and wears a smock in place of the usual top.
  art: (_, found) =>
    diorama(
      backdrop('#7A4A52', '#E8A060'),
      stroke('M-70-206q20-22 50-6l12-10M-66-206v20M-30-206v20M-52-204v16M20-214v22l-8 14m8-14l8 14M10-206l34-12', 4, '#54283A'),
      fill('M-112-50H112V0H-112Z', '#8A5238'),
      person({
        age: 'man',
        build: 'strong',
        stature: 'short',
        hair: 'messy',
        beard: 'full',
        browShape: 'joined',
        skin: 'fair',
        hairColour: '#8A5238',
        face: 'shocked',
        top: { kind: 'undershirt', colour: '#E8A23C' },
        bottom: { kind: 'skirt', colour: '#E8A23C' },
        shoes: 'bare',
        holds: thing('bone', { size: 130, y: -20 }),
        scale: 0.36,
        x: 66,
        y: -36,
      }),
      limb('M8-20l44-8M8-28l44 8', '#6B4232', 9) + thing('fire', { x: 30, y: -48, size: 52 }),
      found ? '' : person({ ...roaster, top: smock, face: 'eating', pose: 'give', holds: marshmallow, scale: 0.38, x: -62, y: -18 }),
    ),
  out: { x: -48, y: -16, pose: 'cheer' },
};

/** The brown bear, with its ears and muzzle bleached too. */
const polarBear = animal('bear', { colour: '#F4F4FF', pose: 'sit', face: 'happy', scale: 0.86, x: -14, y: -20 }).replace(
  /#74442F|#E9BE8E/gi,
  '#DDE4F7',
);

/**
 * The child comes out at x 56, to the right of the bear, which stays where it is.
 */
export const withTheBear: Hider = {
  at: [984, 1256],
  who: pupil(11, { hair: 'puffs' }),
  spot: [10, -90, 150, 150],
  covered: true,
  // The head is drawn after the bear it leans on and before the pink blanket, so the blanket tucks
  // it in. Blanket and snoring marks vanish together with the find.
  art: (head, found) =>
    diorama(
      backdrop('#35508A', '#9FE0F0'),
      stroke('M-112-200Q-50-260 10-214T112-236', 20, '#8FF0C066'),
      fill('M-112-60L-80-130L-50-70L70-80L94-140L112-70V0H-112Z', '#F4FAFF'),
      polarBear,
      found
        ? ''
        : put(head(0, 0, { face: 'asleep', eyes: 'closed', mouth: 'snore', extra: 'none', scale: 0.32 }), { x: 20, y: -76, turn: -24 }),
      found
        ? ''
        : solid('M-14-14Q0-58 50-54Q96-50 100-14Z', '#FFB5C8', dot(30, -34, 5, '#FFFFFF') + dot(60, -30, 5, '#FFFFFF'), 4) +
            stroke('M62-118h12l-12 12h12M80-146h17l-17 17h17', 3.5, '#35508A'),
    ),
  out: { x: 56, y: -16, pose: 'wave' },
};

/**
 * There is no plinth here, and out lies 72 lower, which brings the child down in front of the
 * skeleton.
 */
export const dinner: Hider = {
  at: [584, 1090],
  who: pupil(12, { hair: 'crew' }),
  spot: [0, 0, 190, 150],
  // The ribs are added last so that they close over the head and body like a cage. The head is
  // coloured as bone; the body and the trainers are drawn while hidden and leave with the child.
  art: (head, found) =>
    (found ? '' : limb('M-20 34Q30 66 60 30L84 44', '#E6D6BC', 30) + put(trainers(0, 0), { x: 100, y: 44, turn: -70, scale: 0.8 })) +
    put(head(0, 0, { ...madeOf(bone, '#D9C5A4'), scale: 0.32, eyes: 'half', mouth: 'smirk' }), { x: -4, y: -6, turn: -6 }) +
    ribs,
  out: { y: 72, pose: 'cheer' },
};

const tailcoat = '#3A4468';
/**
 * The flippers go first, behind the body, and face is laid on top of everything. Callers pass
 * whatever should show there, so real birds and the child share one body.
 */
const penguin = (face: string) =>
  both(shape('M26-78Q54-50 44-26L24-44Z', tailcoat, 4)) +
  solid('M0-142C44-142 36-96 34-84Q50-4 0-4T-34-84C-36-96-44-142 0-142Z', tailcoat, fill(oval(0, -44, 25, 36), '#FFFFFF'), 5) +
  face;
/**
 * The orange feet are added outside penguin(), which leaves the child free to have other ones.
 */
const realPenguin =
  penguin(
    fill(oval(-11, -108, 14, 17) + oval(11, -108, 14, 17), '#FFFFFF') +
      both(dot(11, -111, 4.5)) +
      shape('M-9-102H9L0-89Z', colours.orange, 3),
  ) + both(shape('M4 0q2-11 12-9t14 9Z', colours.orange, 3));
/**
 * Out has a pose but no offset: the child stands exactly where the middle penguin was.
 */
export const penguinChild: Hider = {
  at: [134, 1500],
  who: pupil(13, { hair: 'bangs', skin: 'light' }),
  spot: [-2, -74, 92, 150],
  // The real birds are scaled 0.94 and 1.04 and the child is 1, so the sizes climb evenly along
  // the row. The face is clipped to an oval where a penguin has its white patches, the beak goes
  // over it, and trainers replace the orange feet.
  art: (head, found) => (
    <>
      {plinth(124)}
      {put(realPenguin, { x: -80, y: -2, scale: 0.94 }) + put(realPenguin, { x: 78, y: -2, scale: 1.04 })}
      {!found &&
        penguin(
          inside(oval(0, -106, 25, 22), head(0, -108, { scale: 0.28, skin: '#FFEDE0' })) + shape('M-9-101H9L0-88Z', colours.orange, 3),
        ) + trainers(0, 0)}
    </>
  ),
  out: { pose: 'shrug' },
};

/**
 * Also the child's hair colour, so that hair sticking out of the hump looks like fur.
 */
const wool = '#A8663C';
/**
 * Tufts stand 19 apart and every second one is 14 lower. shag(-10, -124, 6) puts them at x -10 to
 * 85, at heights -124 and -110 in turn.
 */
const shag = (x: number, y: number, count: number) =>
  stroke(
    times(count, (i) => `M${x + i * 19} ${y + (i % 2) * 14}q-5 10 0 20`),
    3,
    '#7A4228',
  );
/**
 * Out places the child on the animal's back, at y -138 and a slightly smaller 0.36.
 */
export const mammoth: Hider = {
  at: [992, 1520],
  who: pupil(14, { hair: 'messy', hairColour: wool, skin: 'fair' }),
  spot: [44, -166, 130, 110],
  // The head precedes the body, so the hump covers all but its top. Eight zigzags of 20 take the
  // belly fringe from x 112 back to -48, almost under the start at -50. Two skin-coloured ovals on
  // the hump are the child's fingers and go with the find. The mammoth's own head and tusk are
  // painted last, in front.
  art: (head, found) => (
    <>
      {plinth(126)}
      {/* Its hump has eyes. */}
      {head(46, -168, { scale: 0.38, eyes: 'wide' })}
      {limb('M-22-50V-16M84-50V-16', '#8A4E30', 32) + limb('M6-50V-14M58-50V-14', wool, 34)}
      {solid(`M-50-140Q30-166 90-138Q122-110 112-42${times(8, () => 'l-10-12l-10 12')}Z`, wool, shag(-10, -124, 6) + shag(0, -88, 6), 8)}
      {!found && shape(oval(8, -152, 9, 7), '#FBD5AA', 3) + shape(oval(84, -144, 9, 7), '#FBD5AA', 3)}
      {limb('M-84-110Q-104-70-88-40q10 14 20 2', wool, 26)}
      {solid(
        'M-100-110Q-104-176-60-178Q-14-176-16-116Q-24-80-64-84Z',
        wool,
        stroke('M-76-176l4 18M-60-178v20M-44-174l-4 16', 3, '#7A4228'),
        6,
      )}
      {shape(oval(-24, -126, 16, 22), '#8A4E30', 4) + dot(-72, -130, 9, '#FFFFFF') + dot(-74, -129, 5)}
      {shape('M-62-98Q-84-44-128-96Q-130-50-92-52Q-62-56-48-90Z', bone, 4)}
    </>
  ),
  out: { x: 50, y: -138, pose: 'cheer', scale: 0.36 },
};

const sand = '#DDA066';
/**
 * Drawn over the child in both states: by art while hidden, and by before, 10 lower, once out.
 */
const pouch = solid('M-40-70Q0-56 40-70Q42-14 0-14T-40-70Z', '#F5D2A0', '', 4);
export const joey: Hider = {
  at: [350, 1540],
  who: pupil(15, { hair: 'pigtails', hairColour: sand, skin: 'fair' }),
  spot: [0, -70, 110, 130],
  // Nothing depends on found here, so the second parameter is left off; the kangaroo stays whole.
  // The head takes the belly's colour and is drawn ahead of the pouch, whose upper edge sags to
  // -63 in the middle and hides the chin.
  art: (head) => (
    <>
      {plinth(70)}
      {limb('M-30-30Q-74-10-76-60', sand, 18)}
      {both(shape(oval(38, -36, 22, 32), sand, 5) + shape(oval(40, -7, 26, 9), sand, 4))}
      {solid('M-20-170Q-60-80-42-20Q0 0 42-20Q60-80 20-170Z', sand, fill(oval(0, -80, 28, 62), '#F5D2A0'), 6)}
      {both(
        put(shape(oval(0, 0, 11, 27), sand, 4) + fill(oval(0, 2, 4, 16), '#F2A0A0'), { x: 24, y: -226, turn: 22 }) +
          limb('M28-142l12 20l-16 6', sand, 13),
      )}
      {solid('M-28-192Q-28-216 0-216T28-192Q26-156 0-152Q-26-156-28-192Z', sand, '', 4)}
      {both(dot(12, -192, 8, '#FFFFFF') + dot(11, -189, 4)) + fill(oval(0, -172, 9, 6), '#54384A') + stroke('M-6-161h12', 2.5)}
      {head(0, -80, { skin: '#F5D2A0', scale: 0.28, eyes: 'up', mouth: 'smile' })}
      {pouch}
    </>
  ),
  out: { y: -8, pose: 'cheer', scale: 0.36 },
  before: put(pouch, { y: 10 }),
};

/**
 * Shared by the real pearls and the child's head, which is what makes the three look alike.
 */
const nacre = '#FBE4F0';
/**
 * Five scallops of 28 span the 140 from -70 to 70. Change the count and the width together, or the
 * rim no longer meets the curve beneath it.
 */
const lowerShell = solid(
  `M-70-40${times(5, () => 'q14 18 28 0')}Q60 0 0 0T-70-40Z`,
  '#B99AE0',
  stroke('M-42-40L-20 0M-14-40L-6 0M14-40L6 0M42-40L20 0', 3, '#8C6BC0'),
  5,
);
export const pearl: Hider = {
  at: [786, 1452],
  who: pupil(16, { hair: 'bald', skull: 'round' }),
  spot: [0, -60, 130, 120],
  // Upper shell, pearls, head, lower shell: the last overlaps the head, so it seems to rest
  // inside. The real pearls lie on either side, at -42 and 43.
  art: (head) => (
    <>
      {plinth(62, 44)}
      {solid(puff(0, -74, 64, 50, 11), '#B99AE0', fill(oval(0, -66, 54, 44), '#F2A8C8'), 4)}
      {shape(oval(-42, -44, 13), nacre, 3) + shape(oval(43, -44, 15), nacre, 3)}
      {head(0, -56, { ...madeOf(nacre), scale: 0.3, eyes: 'closed', mouth: 'smile' })}
      {lowerShell}
      {thing('coral', { x: 52, y: 20, size: 50 })}
    </>
  ),
  out: { y: -12, pose: 'cheer', scale: 0.38 },
  before: lowerShell,
};

const rock = '#B9B0B8';
const stoneWhite = '#E4DCDC';
/**
 * Twelve ribs, 30 degrees apart, run from radius 20 to the edge at 40, and the spiral is drawn
 * over them. Position and scale apply to the whole, so a scale of 1.3 gives a radius of 52.
 */
const coil = (x: number, y: number, scale: number) =>
  put(
    solid(
      oval(0, 0, 40),
      stoneWhite,
      times(12, (i) => put(stroke('M0-20V-40', 2.5, '#8E8496'), { turn: i * 30 })),
      4,
    ) + stroke('M0 0a5 5 0 0 1 9 3a12 12 0 0 1-22-4a21 21 0 0 1 38-6Q32 20 10 38', 4),
    { x, y, scale },
  );
export const fossil: Hider = {
  at: [130, 1780],
  who: pupil(17, { hair: 'bun' }),
  spot: [26, -70, 130, 130],
  // The imprint left behind has radius 52, the same as the child's coil at 1.3. The head is turned
  // by -50 and painted in the stone's white, as the innermost end of the curl.
  art: (head, found) => (
    <>
      {plinth(114)}
      {solid('M-104-2L-110-110L-70-186L30-196L100-150L108-2Z', rock, stroke('M-110-100l30 8M60-176l-10 24M104-40l-24 6', 3, '#8E8496'), 8)}
      {coil(-62, -50, 0.8) + coil(-48, -136, 0.72)}
      {stroke('M14-160h54l12-9v18l-12-9M28-170v20M40-169v18M52-167v14M14-169l-12 9l12 9Z', 3.5, stoneWhite)}
      {/* Curled up, nose to knees. */}
      {found ? fill(oval(32, -70, 52), '#8E8496') : coil(38, -74, 1.3)}
      {put(head(0, 0, { ...madeOf(stoneWhite, '#C9C0C6'), scale: 0.28, eyes: 'closed', mouth: 'smile' }), { x: 8, y: -42, turn: -50 })}
    </>
  ),
  out: { x: 30, pose: 'cheer' },
};

const shell = '#DDF0D0';
/**
 * Arithmetic in place of chance, so the pattern is the same on every drawing. Spot 3 has 111 % 56
 * = 55 and lands at x 27, y -50. The x values stay between -28 and 27.
 */
const speckles = times(7, (i) => dot(((i * 37) % 56) - 28, -14 - i * 12, 4 + (i % 3) * 1.5, '#9CC890'));
/**
 * Speckled exactly like eggCup, so whole and broken eggs in one nest match.
 */
export const egg = solid('M0-100C30-100 42-56 40-36Q36 0 0 0T-40-36C-42-56-30-100 0-100Z', shell, speckles, 6);
/**
 * The broken edge moves 80 to the right and ends at the height it started from, joining the two
 * sides at -40 and 40.
 */
export const eggCup = solid('M-40-40l13 10l13-12l14 12l14-12l13 12l13-10Q38 0 0 0T-40-40Z', shell, speckles, 6);
/**
 * half is half the width of the nest. Stalks start every 20 from the left edge and are 22 long:
 * for 98 there are nine, starting at -98 to 62, at three heights in turn.
 */
export const straw = (half: number) =>
  solid(
    puff(0, -8, half, 16, 18),
    '#E8BC6A',
    stroke(
      times(Math.floor(half / 10), (i) => `M${i * 20 - half} ${(i % 3) * 7 - 16}l22 4`),
      2.5,
      '#A8743F',
    ),
    4,
  );
export const hatchling: Hider = {
  at: [384, 1786],
  who: pupil(18, { hair: 'tuft', skull: 'round' }),
  spot: [4, -70, 100, 130],
  // The cap is the same egg clipped to a jagged lower edge. It sits 8 higher than the cup and
  // slightly tilted, which opens the gap for the face. The cup and the straw follow the head and
  // cover its lower part.
  art: (head, found) => (
    <>
      {plinth(108)}
      {put(egg, { x: -64, y: -14, turn: -12 }) + put(egg, { x: 68, y: -14, turn: 14, scale: 0.9 })}
      {head(4, -62, { ...madeOf(shell, '#9CC890'), scale: 0.33 })}
      {!found && put(inside('M-50-110H50V-62l-12-8l-13 10l-12-10l-13 10l-13-10l-12 10l-13-8H-50Z', egg), { x: 4, y: -20, turn: -4 })}
      {put(eggCup, { x: 4, y: -12 })}
      {straw(98)}
    </>
  ),
  out: { x: 4, y: -14, pose: 'cheer' },
  before: put(eggCup, { x: 4, y: -8 }),
};

const sap = '#5CB86B';
/**
 * Four marks, 17 apart in height, switching between 12 left and 8 right of x.
 */
const prickles = (x: number, y: number) =>
  stroke(
    times(4, (i) => `M${x + (i % 2 ? 8 : -12)} ${y + i * 17}l3 5l4-5`),
    2,
    '#2F7046',
  );
/**
 * tall moves the top of the trunk alone; the side arms end at -92 and -108 whatever is passed. The
 * trunk is drawn after the arms and hides where they join.
 */
const cactus = (tall: number) => limb(`M-8-60H-32V-92M8-74H32V-108`, sap, 19) + limb(`M0-30V${-tall}`, sap, 38) + prickles(0, -104);
const pot = solid('M-30-36H30L23 0H-23Z', '#D9774E', stroke('M-30-26H30', 3), 4);
export const cactusChild: Hider = {
  at: [716, 1812],
  who: pupil(19, { hair: 'spiky', skull: 'round' }),
  spot: [42, -88, 100, 176],
  // The child's trunk stops at 100 so that the head at -132 can continue it, with a blossom on top
  // as on the real plant. The pot is painted after both, and it remains when the child has gone.
  art: (head, found) => (
    <>
      {put(cactus(130) + thing('blossom', { y: -152, size: 28 }) + pot, { x: -46 })}
      {!found && put(cactus(100), { x: 42 })}
      {head(42, -132, { ...madeOf('#7CCB84', sap), scale: 0.27, eyes: 'half' })}
      {!found && thing('blossom', { x: 56, y: -160, size: 28 })}
      {put(pot, { x: 42 })}
    </>
  ),
  out: { x: 42, y: -14, pose: 'cheer' },
  before: put(pot, { x: 42 }),
};

const bronze = '#8CC4B2';
/**
 * One set of colours for both human figures, so the child looks cast together with the ancestor.
 */
const cast = madeOf(bronze, '#5F9A8C');
/**
 * Used for who and for the bronze figure, so the hairstyle stays the same after the find.
 */
const descendant = pupil(9, { hair: 'ponytail', skin: 'light' });
export const lastOfTheLine: Hider = {
  at: [980, 1786],
  who: descendant,
  spot: [84, -84, 104, 170],
  // The figures stand at -92, -8 and 70. cast is spread after descendant, so bronze replaces the
  // child's own skin and hair. The red shoes are set later still and stay red, the one thing that
  // is not bronze.
  art: (_, found) => (
    <>
      {plinth(136)}
      {/* It took millions of years to stand upright, and one telephone to undo it. */}
      {animal('monkey', { colour: bronze, x: -92, scale: 0.44 })}
      {person({
        ...cast,
        age: 'man',
        stature: 'short',
        build: 'strong',
        hair: 'long',
        beard: 'sage',
        pose: 'walk',
        eyes: 'closed',
        brows: 'flat',
        mouth: 'smile',
        top: { kind: 'undershirt', colour: '#4F8578' },
        bottom: { kind: 'skirt', colour: '#4F8578' },
        shoes: 'bare',
        scale: 0.38,
        x: -8,
      })}
      {!found &&
        person({
          ...descendant,
          ...cast,
          eyes: 'half',
          mouth: 'flat',
          view: 'side',
          pose: {
            arms: [
              [30, 70],
              [36, 70],
            ],
            legs: [
              [-16, -10],
              [22, -12],
            ],
            body: 16,
            head: 16,
          },
          top: { kind: 'plain', colour: '#4F8578' },
          bottom: { kind: 'trousers', colour: '#4F8578' },
          shoes: colours.red,
          holds: thing('phone', { size: 90, y: -24 }),
          scale: 0.38,
          x: 70,
        })}
    </>
  ),
  out: { x: 68, pose: 'shrug' },
};

/**
 * The pupil numbers run from 10 to 19 in this order, and the last entry is pupil 9.
 */
export const downstairs = [
  byTheFire,
  withTheBear,
  dinner,
  penguinChild,
  mammoth,
  joey,
  pearl,
  fossil,
  hatchling,
  cactusChild,
  lastOfTheLine,
];
