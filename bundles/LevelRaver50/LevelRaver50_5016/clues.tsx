/** What he has put out of sight, each around its own 0, 0. */
import {
  around,
  bold,
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inside,
  limb,
  type Person,
  person,
  puff,
  put,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
import { heart } from 'art/effects/parts';
import { discs, times } from 'art/places/brush';
import { figure } from 'art/scenes/stage';
import { gold } from './room';

const red = '#F2384F';
/**
 * Also worn by him in couple.tsx, where leftBehind puts one copy at x 40 and a flipped one at x
 * -40, so a change here shows on his feet too.
 */
export const heel = solid(
  'M-30-34Q-14-30-6-8Q2 12 24 14Q38 16 38 28H2Q-10 24-20-2L-22 28H-29Q-38-10-30-34Z',
  red,
  stroke('M-26-22q6 4 9 12', 4, '#FFB0B8'),
  4,
);
export const heels = put(heel, { x: 18, y: -8, scale: 1.1 }) + put(heel, { x: -16, y: 14, scale: 1.1 });

/**
 * One petal drawn 6 above the centre is repeated five times around it. The yellow dot must come
 * last: a petal of radius 4.5 starts 1.5 from the centre, and the dot of radius 3.5 hides those
 * inner ends.
 */
const flower = (x: number, y: number) => put(around(5, dot(0, -6, 4.5, '#FFFFFF')) + dot(0, 0, 3.5, colours.yellow), { x, y });
/**
 * Painted from the back: the white frills first so the pink cloth covers their tops, the waistband
 * last over the upper edge. Three flowers go through both() and come out as six; the one at x 0
 * stays outside it because its mirror image would land on itself.
 */
export const bloomers =
  both(shape(puff(33, 62, 24, 10, 9), '#FFFFFF', 4)) +
  solid(
    'M-42-62H42Q76 0 56 56H10L0 6L-10 56H-56Q-76 0-42-62Z',
    '#FF6F9F',
    both(flower(24, -30) + flower(46, 0) + flower(30, 34)) + flower(0, -10),
  ) +
  shape(box(-45, -70, 90, 14, 6), '#FFFFFF', 4);

export const stocking = (d: string) =>
  limb(d, colours.violet, 24) + <path d={d} fill="none" stroke="#FFE45C" stroke-width={18} stroke-dasharray="7 11" />;
export const stockings = stocking('M-12 10Q-22-30-34-52L-56-46') + stocking('M14 10Q16-36 28-62L50-60');

/**
 * Only the first move of the curl uses x and y. The arcs after it are relative, so the curl
 * travels with its bloom.
 */
const rose = (x: number, y: number) =>
  shape(puff(x, y, 17, 17, 6), red, 4) + stroke(`M${x} ${y}a3 3 0 0 1 6 1a7 7 0 0 1-13 1a10 10 0 0 1 11-10`, 2.6, '#8E1F3F');
/**
 * The paper comes first, the leaves over its upper edge, then the roses from the top row down so
 * that the lower blooms overlap the ones behind. The bow is half a shape mirrored about x 0, and
 * it closes over the waist of the paper at y 60.
 */
export const roses = (
  <g>
    {solid('M-74-30L-14 62L-24 92H24L14 62L74-30Q0-70-74-30Z', '#C9B2F5', stroke('M-30 0L-4 60M34 0L6 60', 3, '#8C6BE0'))}
    {shape(puff(0, -38, 66, 40, 13), colours.green, 4)}
    {[
      [-32, -60],
      [0, -68],
      [32, -60],
      [-48, -34],
      [48, -34],
      [-16, -40],
      [16, -40],
      [-30, -14],
      [30, -14],
      [0, -12],
    ].map(([x, y]) => rose(x, y))}
    {both(shape('M0 60L28 46V74Z', gold, 4))}
  </g>
);

/** A tracksuit that has lain in a cupboard for twenty years: the moths come with it. */
export const uniform = (
  <g>
    {both(limb('M26-40Q52-34 54 10', '#3D7FE0', 24) + stroke('M30-41Q52-34 54 8', 4, '#FFFFFF'))}
    {solid('M-32-50H32L36 34H-36Z', '#FFFFFF', fill('M-40-52H40V-24L0-12L-40-24ZM-40 20H40V36H-40Z', '#3D7FE0') + stroke('M0-50V34', 3), 5)}
    {both(shape('M0-42L12-60L24-50L12-34Z', '#FFFFFF', 3.5))}
    {shape('M12-6h14v9q-7 9-14 0Z', gold, 2.5) + dot(-18, 4, 4) + dot(-10, 11, 2.5)}
  </g>
);
/**
 * A single wing, mirrored, with the body stroked last over the seam where the two wings meet.
 */
export const moth = both(shape('M0 0Q18-20 20-4Q18 10 0 2Z', '#E9DCC4', 3)) + stroke('M0-6V8', 4);

/** It hangs where the lamp's cord should. */
export const plait =
  times(5, (i) => shape(`M${i % 2 ? 2 : -2} ${i * 15 - 2}q-16 12 0 24q16-12 0-24Z`, '#EAD9A8', 3.5)) +
  shape('M0 84Q-16 100-10 112l7-6l3 9l4-9l7 6Q16 100 0 84Z', '#EAD9A8', 3.5) +
  both(shape('M0 84L17 75V93Z', colours.mint, 3.5));

// ---------------------------------------------------------------- the ladies

const lady = (word: string, own: Person): Person => ({ ...stranger(word, { age: 'woman' }), glasses: undefined, stature: 'short', ...own });
/**
 * Holds only who she is. Face, pose and scale are spread over it in maidCaught, portraits and
 * sisters, so a change of hair or clothes reaches all three pictures at once.
 */
const maid = lady('chambermaid', {
  skin: 'tan',
  hair: 'chignon',
  hairColour: '#4A2524',
  top: { kind: 'apron', colour: '#FFFFFF', second: '#3A3560' },
  bottom: { kind: 'skirt', colour: '#3A3560' },
});
/**
 * lady() clears the glasses and spreads these fields last, so 'round' survives here, while the
 * maid, who names none, goes without.
 */
const underDesk = lady('accountant', {
  skin: 'brown',
  hair: 'curly',
  hairColour: '#5A3A34',
  glasses: 'round',
  top: { kind: 'cardigan', colour: colours.green },
});
/**
 * The same word as underDesk, so both begin from the same call to stranger(), and the fields given
 * here tell them apart. The hair colour has to stay equal to that of plait above, since that is
 * her hair hanging from the lamp.
 */
const onLamp = lady('accountant', {
  skin: 'light',
  hair: 'plait',
  hairColour: '#EAD9A8',
  marks: ['folds', 'cheekbones', 'hoops'],
  nose: 'long',
  lips: '#C42F45',
  glasses: 'winged',
  top: { kind: 'dress', colour: '#8C6BE0', second: '#FFE45C' },
  bottom: { kind: 'trousers', colour: '#3A3560' },
});
const streamer = lady('streamer', { skin: 'fair', hair: 'wavy', hairColour: '#FF8FC8', top: { kind: 'jacket', colour: colours.yellow } });

/**
 * Tied to the face bone and handed to figure() as worn, so each picture of the maid has to pass it
 * along. Left out, she would lose her cap there.
 */
const cap = [{ name: 'cap', bone: 'face', svg: `<path d="${puff(0, -112, 62, 16, 11)}" fill="#FFFFFF"/>` }];
/**
 * The plume with turn 0 stands last in the list so that it lies over the two tilted ones. The join
 * matters because adding an array to a string would put commas between the plumes.
 */
const duster =
  limb('M0 24V-50', gold, 16) + [-34, 34, 0].map((turn) => put(shape('M0 0Q-30-40 0-92Q30-40 0 0Z', '#FF9FC4'), { y: -44, turn })).join('');
/**
 * Spread after the identity, so these features win over whatever stranger() chose.
 */
const caught: Person = { eyes: 'side', brows: 'sad', mouth: 'grit', extra: 'sweat' };

export const maidCaught = figure(
  { ...maid, ...caught, scale: 0.52, pose: { arms: [{ to: 'belly' }, { to: 'chest', x: 60 }] }, holds: duster },
  { worn: cap },
);
/** With her head and both hands under the top. */
export const deskLady = person({
  ...underDesk,
  ...caught,
  scale: 0.4,
  pose: {
    sits: 'ground',
    arms: [
      { to: 'high', y: 40 },
      { to: 'high', y: 40 },
    ],
    hands: ['open', 'open'],
    head: 14,
  },
});
export const lampLady = person({
  ...onLamp,
  face: 'dizzy',
  extra: 'none',
  scale: 0.46,
  pose: { sits: 'ground', arms: [{ to: 'knee', x: 40 }, { to: 'aside' }], hands: ['mitten', 'fist'] },
  holds: thing('bulb', { y: -44, size: 110 }),
});
/**
 * Heads for the list of finds in scene.tsx, built from the same identities as the full figures so
 * that the two match.
 */
export const portraits = {
  maid: figure({ ...maid, ...caught, crop: 'head', scale: 0.5 }, { worn: cap }),
  underDesk: person({ ...underDesk, ...caught, crop: 'head', scale: 0.48 }),
  onLamp: person({ ...onLamp, face: 'dizzy', crop: 'head', scale: 0.48 }),
  streamer: person({ ...streamer, face: 'cheeky', crop: 'head', scale: 0.48 }),
};
/**
 * The pose is only a default. The maid and the lamp lady set their own after the spread, so just
 * the desk lady keeps 'cheer'.
 */
const off: Person = { face: 'laughing', pose: 'cheer' };
export const sisters = {
  maid: figure(
    { ...maid, ...off, scale: 0.52, pose: { arms: [{ to: 'high' }, { to: 'hip' }], hands: ['fist', 'fist'] }, holds: { left: duster } },
    { worn: cap },
  ),
  underDesk: person({ ...underDesk, ...off, scale: 0.56, holds: thing('champagne', { y: -40, size: 170, turn: 40 }) }),
  onLamp: person({ ...onLamp, ...off, pose: 'dance', stature: 'middle', scale: 0.56, flip: true }),
};

// ---------------------------------------------------------------- the phones

export const smallPhone = (colour: string) =>
  shape(box(-19, -32, 38, 64, 8), '#3A3560', 4.5) + fill(box(-14, -25, 28, 48, 4), colour) + put(fill(heart, red), { scale: 0.27 });

const screen = box(-80, -138, 160, 276, 14);
/**
 * The screen is clipped to 160 by 276 inside a case of 180 by 304, a rim of 10 at the sides and 14
 * above and below. The notch is painted last, since it reaches 8 units down over the picture.
 */
const closeUp = (...shown: string[]) =>
  shape(box(-90, -152, 180, 304, 24), '#3A3560') + inside(screen, ...shown) + fill(box(-24, -144, 48, 14, 7), '#3A3560');
/**
 * stream() stacks three of these 52 apart and lifts them 13 a frame. A fourth step would bring
 * each one to the height where frame 0 already has the next.
 */
const love = (x: number, y: number, scale = 0.3) => put(fill(heart, red), { x, y, scale });

/**
 * The picture without her: scene.tsx lays the frames of stream() over it. Those take frame 0 to 3,
 * as the list of head angles has four entries.
 */
export const studio = closeUp(
  fill(screen, wash(['#8C6BE0', '#7FE0F0'])),
  stroke(discs([[0, -24, 68]]), 9, '#FFFFFF'),
  shape(box(-72, -124, 40, 18, 9), red, 0),
  dot(-62, -115, 4, '#FFFFFF'),
);
/** One of four pictures: she waves, and his rockets go up. */
export const stream = (frame: number) =>
  inside(
    screen,
    person({
      ...streamer,
      face: frame % 2 ? 'cheeky' : 'laughing',
      scale: 0.55,
      y: 196,
      pose: { arms: [{ to: 'hip' }, { to: 'chin', x: 50, y: (frame % 2) * 20 }], hands: ['fist', 'open'], head: [-7, 0, 7, 0][frame] },
    }),
    thing('rocket', { x: -52, y: 104 - frame * 20, size: 54, turn: -30 }),
    times(3, (i) => love(62 + (i % 2) * 8, 20 - i * 52 - frame * 13, 0.24)),
  );

/** Five sweethearts, and something for each. */
export const chat = closeUp(
  fill(screen, '#F4F0FA'),
  times(5, (i) => {
    // Rows at -102, -50, 2, 54 and 106. With bubbles 38 tall they run from -121 to 125, inside a
    // screen that ends at 138 either way.
    const y = -102 + i * 52;
    // Gifts and skins are both picked by row, so each list needs as many entries as there are
    // rows. The gift is joined on last, to lie on top of the bubble.
    const gift = thing((['mouth', 'rose', 'ring', 'loveLetter', 'teddy'] as const)[i], { x: 54, y, size: 28 });
    return (
      person({
        ...lady(`sweetheart ${i}`, { skin: (['light', 'brown', 'fair', 'olive', 'tan'] as const)[i] }),
        crop: 'head',
        face: 'happy',
        scale: 0.19,
        x: -54,
        y,
      }) +
      fill(`${box(-22, y - 19, 96, 38, 12)}M-20 ${y - 6}l-9 6l9 6Z`, '#FFC2D6') +
      love(-4, y) +
      love(22, y) +
      gift
    );
  }),
);
export const stars = effect('stars', { scale: 0.7 });
/**
 * Shrinks a clue to fit its mark, and y brings art that is not centred on 0 back to the middle.
 * The stockings run from about -62 to 10, so they are given 26.
 */
export const small = (art: string, scale: number, y = 0) => bold(art, { scale, y });
