/** The humans, as they are found. Who is in a room stands on 0, 0; screens and photos lie around it. */
import {
  both,
  box,
  colours,
  crowd,
  dot,
  fill,
  inked,
  inside,
  limb,
  type Person,
  person,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { times } from 'art/places/brush';

/**
 * One cast for nearly all the drawings below, so the same index gives the same tourist: number 34
 * is on the small monitor and on the big card. The highest index in use is 47, the last face in
 * phoneCard, so the 48 suffice without wrapping round. In floe the rows start at 0, 8 and 16 and
 * hold at most seven, hence nobody stands there twice.
 */
const tourists = crowd(48, 'polar tourists', { age: ['man', 'woman', 'man', 'woman', 'grandpa', 'grandma'] });
/**
 * guest() takes the coat at i and the hat two further on, so with six different colours the two
 * differ on everybody whose colours are not overridden.
 */
const parkas = ['#FF7A2F', '#F2545B', '#FFC93C', '#5CC46B', '#B070E8', '#FF8FB1'];

/**
 * Later spreads win: first the tourist, then the winter clothes, then whatever the caller passes.
 * An explicit undefined in more therefore takes something away, as hat: undefined does. Number 7,
 * for example, gets a beanie since 7 % 3 is 1, the coat at index 1 and the hat colour at index 3;
 * multiples of three go bareheaded.
 */
const guest = (i: number, more: Person = {}): Person => ({
  ...tourists[i % tourists.length],
  stature: 'middle',
  top: { kind: 'coat', colour: parkas[i % 6] },
  bottom: { kind: 'trousers' },
  hat: i % 3 ? 'beanie' : undefined,
  hatColour: parkas[(i + 2) % 6],
  turn: 0,
  ...more,
});
/**
 * Here too more comes last and can replace the crop or the place.
 */
const bust = (i: number, scale: number, x: number, y: number, more: Person = {}) =>
  person(guest(i, { crop: 'bust', scale, x, y, ...more }));

/**
 * Two points, 30 and 20 long, hanging from a top edge at y 0, so x and y name the spot they hang
 * from.
 */
const icicles = (x: number, y: number) => put(shape('M-12 0L-7 30L-1 8L5 20L11 0Z', '#BDEBFF', 3), { x, y });

/** They have frozen in the pose. */
export const yogis = (() => {
  // The common part of both yogis: underwear in one colour, bare feet and chattering teeth. more
  // follows it and sets age, place and pose.
  const frozen = (i: number, colour: string, more: Person) =>
    person(
      guest(i, {
        top: { kind: 'undershirt', colour },
        bottom: { kind: 'trousers', colour },
        hat: undefined,
        shoes: 'bare',
        eyes: 'tight',
        mouth: 'chatter',
        marks: ['blush'],
        scale: 0.34,
        ...more,
      }),
    );
  // The first leg stays straight while the second is bent. Both yogis share the pose, and flip
  // mirrors it for the woman.
  const tree: Person['pose'] = {
    arms: [{ to: 'above' }, { to: 'above' }],
    legs: [
      [0, 0],
      [70, -130],
    ],
  };
  // They stand 42 to either side of the middle. The beard is cleared by hand because the tourist's
  // own one would otherwise come along with the spread. The icicles are drawn last, in front of
  // the arms.
  return (
    frozen(1, '#FF7A2F', { age: 'man', build: 'plump', x: -42, pose: tree }) +
    frozen(2, '#B070E8', { age: 'woman', beard: undefined, hair: 'bun', x: 42, pose: tree, flip: true }) +
    both(icicles(68, -128))
  );
})();

/** It is warmer in there. */
export const thawing = [0, 1, 2]
  .map((i) => {
    // Replaces coat and beanie from guest() by a robe and a towel; the robes take the colours at
    // 1, 2 and 3.
    const warm: Person = {
      face: 'relieved',
      hat: 'towel',
      hatColour: '#FFFFFF',
      top: { kind: 'robe', colour: parkas[i + 1] },
      marks: ['blush'],
    };
    // Three busts above one another, 86 apart, at y -190, -104 and -18. They lean right, left and
    // right by turns, and the drink stands on the free side, 18 higher than the bust's own origin.
    return (
      bust(i + 3, 0.27, i % 2 ? -18 : 14, i * 86 - 190, warm) +
      thing((['tea', 'coconutDrink', 'coffee'] as const)[i], { size: 36, x: i % 2 ? 36 : -36, y: i * 86 - 208 })
    );
  })
  .join('');

/**
 * The newspaper comes second and so lies in front of him; the other way round his body would cover
 * it.
 */
export const reader = person(guest(7, { pose: 'chair', face: 'shocked', scale: 0.44 })) + thing('newspaper', { size: 80, y: -72 });

/**
 * Taken in turn by the queue and by the faces in phoneCard. In the queue k counts from 1, so the
 * mood is at (k - 1) % 5: k = 6 is happy again and k = 10 is sleepy. The luggage is not repeated,
 * its ten pieces being just enough for k = 10.
 */
const moods: Person['face'][] = ['happy', 'cheeky', 'smug', 'laughing', 'sleepy'];
/** Not all of them have packed for the right holiday. */
const luggage = ['umbrella', 'camera', 'map', 'lifebelt', 'cactus', 'standFan', 'fishingRod', 'pineapple', 'guitar', 'snowman'] as const;
/** The kth who comes up behind the front desk. */
export const queuer = (k: number) =>
  inside(
    box(-130, -260, 260, 260, 0),
    person(
      guest(k + 9, {
        face: moods[(k - 1) % 5],
        build: 'normal',
        holds: thing(luggage[k - 1], { size: 150, x: 10, y: -56 }),
        pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] },
        scale: 0.46,
        y: 62,
      }),
    ),
  );

/**
 * The five stripes start 56 apart, and their lower ends shift by -12, -6, 0, 6 and 12, so they fan
 * out as the towel widens towards the viewer. The man is drawn upright and then turned by -88
 * about his feet at 126, 2, which lays him almost flat with his head to the left. His own looks
 * are written after guest(20) and replace the parka and trousers.
 */
export const sunbather = (
  <>
    {solid(
      'M-128 -34H122L142 38H-146Z',
      '#FFFFFF',
      times(5, (i) => stroke(`M${i * 56 - 116} -40l${i * 6 - 12} 84`, 26, colours.yellow)),
      4,
    )}
    {put(
      person({
        ...guest(20),
        age: 'grandpa',
        build: 'normal',
        stature: 'tall',
        hair: 'horseshoe',
        hairColour: '#F2F0F8',
        beard: 'walrus',
        hat: undefined,
        glasses: 'sun',
        skin: 'light',
        face: 'happy',
        top: { kind: 'striped', colour: '#FFFFFF', second: colours.red },
        bottom: { kind: 'shorts', colour: colours.red },
        shoes: 'bare',
        pose: 'stand',
        scale: 0.48,
      }),
      { x: 126, y: 2, turn: -88 },
    )}
  </>
);

/**
 * Cut to a circle of radius 70, the size of the glass in porthole and pane, so that he stays
 * within the frame.
 */
export const vendor = inside(
  'M-70 0a70 70 0 1 0 140 0a70 70 0 1 0 -140 0',
  bust(22, 0.4, -10, 76, { hat: 'cook', face: 'begging', top: { kind: 'apron' } }),
  thing('iceCream', { size: 60, x: 42, y: 22, turn: 14 }),
);

/** He has been in the table for some time. */
export const caveman =
  person({
    age: 'man',
    build: 'strong',
    stature: 'short',
    skull: 'brick',
    hair: 'wild',
    hairColour: '#B5532A',
    beard: 'full',
    browShape: 'joined',
    face: 'sleepy',
    top: { kind: 'undershirt', colour: '#E8A33C' },
    bottom: { kind: 'skirt', colour: '#E8A33C' },
    shoes: 'bare',
    holds: thing('bone', { size: 170, y: -40, turn: -40 }),
    pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] },
    scale: 0.38,
  }) + [-12, 10, -2].map((x, i) => dot(x, -62 + i * 12, 4, '#7A4A30')).join('');

/**
 * The lower edge of the cut bulges down by 30, like the front rim of a hole in the ice, and hides
 * the rest of the bust. The hole itself is 120 wide to each side against 110 here. The glass of
 * the mask ends in 44, a low opacity that lets his eyes show through.
 */
export const diver = inside(
  'M-110 -170H110V0A110 30 0 0 1 -110 0Z',
  bust(24, 0.36, 0, 34, { face: 'shocked', hat: undefined, hair: 'buzz', glasses: undefined, top: { kind: 'plain', colour: '#33345E' } }),
  limb('M6 -20H34Q44 -20 44 -34V-92', colours.yellow, 13) + shape(box(-33, -62, 66, 32, 14), '#8FE0FF44', 4),
  thing('crab', { size: 52, y: -96 }),
);

// ---------------------------------------------------------------- the inflatable man, who waves outside shops

const vinyl = '#5CD65C';
/**
 * Each of the five yellow tufts is 13 wide, the distance to the next, so they join without gaps.
 * Only the tip moves, from -4 to 12 beyond its start, which makes them lean further to the right
 * one by one.
 */
export const inflated = (
  <>
    {both(limb('M20 -110Q56 -112 58 -140T76 -176', vinyl, 24))}
    {solid(
      'M-28 0Q-40 -60 -26 -110Q-40 -160 -30 -196H34Q24 -160 32 -110Q18 -60 30 0Z',
      vinyl,
      fill('M-44 -200H44V-118H-44Z', '#FFD9BC') +
        fill('M-44 -56H44V0H-44Z', colours.blue) +
        stroke('M-44 -118H44M-44 -56H44M0 -36V0', 4) +
        shape('M0 -118L9 -84L0 -72L-9 -84Z', colours.red, 3),
    )}
    {both(shape(puff(78, -184, 12, 12, 5), '#FFD9BC', 4))}
    {times(5, (i) => shape(`M${i * 13 - 30} -196l${i * 4 - 4} -24l${17 - i * 4} 24Z`, colours.yellow, 3))}
    {both(<circle cx={13} cy={-170} r={11} {...inked('#FFFFFF', 3)} /> + dot(12, -169, 5))}
    {shape('M-16 -148H18Q14 -124 0 -124T-16 -148Z', '#C4213A', 4)}
  </>
);
/** Limp and creased, with his valve open. */
export const deflated = (
  <>
    {shadow(92, 0, -6)}
    {limb('M-14 -30Q-20 -56 2 -52T32 -56M-16 -2Q-4 20 -30 18T-54 22', vinyl, 14)}
    {shape(puff(40, -56, 10, 7, 5), '#FFD9BC', 3) + shape(puff(-62, 22, 10, 7, 5), '#FFD9BC', 3)}
    {times(4, (i) => stroke(`M-76 ${i * 8 - 26}q-8 -6 -12 0t-10 ${i * 3 - 2}`, 5, '#F2B22E'))}
    {solid(
      'M-80 -30Q-60 -42 -40 -32Q-20 -42 0 -30Q16 -20 30 -32Q52 -44 62 -24Q72 -14 84 -20L86 4Q62 14 50 -4Q40 -10 28 2Q12 10 -4 0Q-22 -6 -38 4Q-60 10 -80 2Z',
      vinyl,
      fill('M-90 -50H-32V20H-90Z', '#FFD9BC') +
        fill('M28 -50H90V20H28Z', colours.blue) +
        fill('M-32 -16L-4 -22L8 -14L-4 -9Z', colours.red) +
        stroke('M-32 -36q6 18 0 40M28 -32q-5 16 0 34M44 -36q6 10 2 20M68 -16q-4 10 0 18M14 -24q-4 6 -1 12', 3),
      4,
    )}
    {[-24, -7].map((y, i) => <ellipse cx={-63} cy={y} rx={9} ry={8} {...inked('#FFFFFF', 3)} /> + dot(i * 6 - 66, y, 3.5)).join('')}
    {stroke('M-45 -26q6 5 0 10t0 10', 3)}
    {put(shape('M-8 4V-14H-13V-22H13V-14H8V4Z', colours.yellow, 3) + stroke('M-10 -30l-6 -10M0 -32v-12M10 -30l6 -10', 4, '#5C9BC8'), {
      x: -56,
      y: -40,
    })}
  </>
);

// ---------------------------------------------------------------- in pictures

export const photoGlass = box(-62, -44, 124, 88, 2);
/**
 * The back row of five is drawn first, smaller and higher, and the front row of four overlaps it.
 * Indices 25 to 29 and 30 to 33 keep the faces apart.
 */
export const expedition = inside(
  photoGlass,
  fill(photoGlass, '#BFE6FF'),
  times(5, (i) => bust(i + 25, 0.13, i * 25 - 50, 6)),
  times(4, (i) => bust(i + 30, 0.16, i * 31 - 46, 46)),
);

/**
 * The monitor in igloo.tsx draws its glass from this same box, so the caller fits it exactly;
 * change the size here and both follow.
 */
export const monitorGlass = box(-42, -34, 84, 66, 4);
export const caller = inside(monitorGlass, fill(monitorGlass, '#FFE9A8'), bust(34, 0.22, 0, 42, { face: 'shocked', hat: undefined }));
/**
 * The big screen, from -280 to 280 and -210 to 180. computerCard hangs nine icicles from its upper
 * edge, 50, 72 and 94 long by turns, and sets eight dots 45 degrees apart, with radii from 4 to
 * 11, in a ring of 32. The outline is drawn again at the end, over the picture.
 */
const wide = box(-280, -210, 560, 390, 14);
/** His picture has frozen too. */
export const computerCard = (
  <>
    {solid('M-40 190H40L60 270H120V296H-120V270H-60Z', '#C9D2E6') + solid(box(-308, -238, 616, 456, 30), '#E4E9F7')}
    {inside(
      wide,
      fill(wide, wash(['#FFE9A8', '#FFC27A'])),
      fill('M-280 90H280V180H-280Z', '#4CC4E8') + fill('M70 180Q190 60 320 150V180Z', '#FFE08A'),
      thing('palm', { size: 240, x: 190, y: 20 }),
      bust(34, 1.2, -20, 214, { face: 'shocked', hat: undefined, tint: 'blue' }),
    )}
    {times(9, (i) => shape(`M${i * 62 - 276} -210l24 ${50 + (i % 3) * 22}l24 ${-50 - (i % 3) * 22}Z`, '#DDF6FF', 4))}
    {times(8, (i) => put(dot(0, -32, 4 + i, '#FFFFFF'), { x: -206, y: 100, turn: i * 45 }))}
    {shape(wide, 'none')}
  </>
);

/**
 * Shared with the phone in igloo.tsx, as monitorGlass is with the monitor.
 */
export const phoneGlass = box(-20, -36, 40, 72, 4);
/**
 * Three rows 23 apart, at y -22, 1 and 24, with guests 36 to 38. The coloured dash beside each
 * head stands for a name.
 */
export const contacts = inside(
  phoneGlass,
  fill(phoneGlass, '#FFFFFF'),
  times(
    3,
    (i) =>
      person(guest(i + 36, { crop: 'head', scale: 0.08, x: -8, y: i * 23 - 22, hat: undefined })) +
      stroke(`M6 ${i * 23 - 22}h9`, 3, parkas[i]),
  ),
);
/**
 * The screen of phoneCard, which ends at x 184 and y 344.
 */
const tall = box(-184, -340, 368, 684, 28);
export const phoneCard = (
  <>
    {solid(box(-210, -380, 420, 760, 54), '#FF7A2F')}
    {inside(
      tall,
      fill(tall, '#FFFFFF'),
      times(24, (i) => {
        // Four columns 86 apart and six rows 120 apart: i = 5 falls in column 1, row 1, at -50,
        // -160. The last row is at y 320, so its heads are cut by the edge of the screen at 344
        // and the dashes below them vanish, as in a list that scrolls on.
        const [x, y] = [(i % 4) * 86 - 136, Math.floor(i / 4) * 120 - 280];
        // The 66 appended to the colour is its opacity, 0.4, so the disc stays paler than the face
        // on it.
        return (
          dot(x, y, 40, `${parkas[i % 5]}66`) +
          person(guest(i + 24, { crop: 'head', scale: 0.27, x, y, face: moods[i % 5] })) +
          stroke(`M${x - 22} ${y + 54}h44`, 7, '#C9D2E6')
        );
      }),
      stroke('M174 -316v22', 8, '#8E9AC8'),
    )}
    {shape(tall, 'none')}
  </>
);

// ---------------------------------------------------------------- on their way home

/** All of them on one floe, whose middle is 0, 0. */
export const floe = (
  <>
    {put(inflated, { scale: 0.56, y: -176 })}
    {[3, 5, 7].map((count, row) =>
      times(count, (i) =>
        person(
          guest(row * 8 + i, {
            face: (['shocked', 'laughing', 'scared'] as const)[(i + row) % 3],
            extra: 'none',
            pose: i % 2 ? 'wave' : 'cheer',
            scale: 0.25,
            x: (i - (count - 1) / 2) * 54,
            y: row * 62 - 126,
          }),
        ),
      ),
    )}
    {fill('M-250 34Q0 74 250 34Q0 10 -250 34Z', '#8FE8F0', 0.6) + stroke('M-236 14h-46M-226 50h-70M-262 32h-60', 5, '#DDF6FF')}
    {solid(
      'M-214 -4H214L204 30L120 38L60 32L-40 40L-130 32L-204 34Z',
      '#9FDCF7',
      fill('M-220 -6H220V10L150 18L90 8L0 20L-80 8L-150 18L-220 8Z', '#FFFFFF'),
    )}
  </>
);
