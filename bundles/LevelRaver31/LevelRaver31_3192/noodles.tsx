/** Ten cups of noodles: full, being eaten, and empty. Each stands on its 0, 0. */
import { fill, inked, inside, limb, puppet, put, shadow, solid, stroke } from 'art';
import * as guests from './guests';
import { necklace } from './man';
import { spicyStrip } from './room';
import * as things from './things';

const paper = '#F8F3EC';
const mild = '#FFE9A8';
export const hot = '#E5482C';

const wall = (
  <>
    {solid(
      'M-78 -82L-52 -4Q0 10 52 -4L78 -82Z',
      paper,
      fill('M-90 -58Q0 -36 90 -58L76 -22Q0 -2 -76 -22Z', '#5AA7E0') + stroke('M-30 -30q10 -11 20 0t20 0 20 0', 6, '#FFFFFF'),
      9,
    )}
    <ellipse cy="-84" rx="82" ry="23" {...inked('#FFFFFF')} />
  </>
);
const broth = (colour: string) => <ellipse cy="-83" rx="68" ry="15" {...inked(colour, 5)} />;

const heap = (
  <>
    {solid(
      'M-62 -84C-64 -104 -44 -112 -30 -106C-22 -120 4 -120 12 -108C28 -118 62 -108 62 -84C44 -72 -44 -72 -62 -84Z',
      '#FFD773',
      stroke(
        'M-56 -88Q-40 -108 -24 -90T8 -92T40 -92T62 -88M-46 -78Q-24 -94 -4 -80T44 -82M-34 -104Q-18 -112 -6 -100M16 -106Q32 -112 44 -98',
        5,
        '#D99A3A',
      ),
      5,
    )}
  </>
);

/** On the table a cup is this much larger than in the tower. */
const near = 1.2;
export const full = put(wall + broth(mild) + heap, { scale: near });

/** What is left: a red puddle. */
const puddle = fill('M-56 -82C-40 -90 -10 -80 10 -86C30 -90 48 -88 56 -80C40 -68 -40 -68 -56 -82Z', hot);
export const empty = put(wall + broth('#F1E4D4') + puddle, { scale: near });

/** Upside down, to be piled up. */
export const emptied = (
  <>
    {solid(
      'M-46 -70Q0 -80 46 -70L70 -6Q0 14 -70 -6Z',
      paper,
      fill('M-80 -44Q0 -28 80 -44V-18Q0 0 -80 -18Z', '#5AA7E0') + stroke('M-30 -26q10 11 20 0t20 0 20 0', 5, '#FFFFFF'),
    )}
    {limb('M-70 -5Q0 14 70 -5', '#FFFFFF', 9)}
  </>
);

// ---------------------------------------------------------------- being eaten

export const spicy = shadow(84, 0, -2) + put(wall + broth(hot) + heap, { scale: near });

/** They run up from the cup into his mouth. */
const strands = [-18, -6, 6, 18].map((x, i) => {
  const d = `M${x * 1.6 + 6} 4C${x * 2.4} -60 ${x * 0.2 + 14} -110 ${x * 0.5} -186`;
  return stroke(d, 13) + stroke(d, 6.5, i % 2 ? '#FFD773' : '#FFC95A');
});
export const slurped = puppet({
  parts: { strands: { art: strands.join('') } },
  animations: { animation: { duration: 0.3, parts: { strands: { wide: [1, 0.8, 1.1, 1], x: [0, 3, -3, 0], tall: [1, 0.97, 1] } } } },
});

const greenHeap = solid('M-44 8C-46 -10 -30 -14 -24 -24C-14 -40 8 -44 10 -26C28 -30 44 -12 42 8Z', '#9BDB5E', '', 6);
const redHeap = solid('M-54 8C-52 -12 -34 -10 -26 -20C-10 -34 14 -30 22 -18C42 -20 54 -8 52 8Z', '#D8312F', '', 6);
const strips = [-52, -26, 0, 26, 52].map((x, i) => put(spicyStrip(i, 110), { x: x * 0.9, y: -78 + Math.abs(x) * 0.5, turn: x * 0.7 }));

/** Noodles lie before whatever has been dropped in. */
const before = put(
  fill('M-58 -84C-44 -98 -30 -86 -18 -92S8 -98 20 -90S46 -98 58 -84C44 -72 -44 -72 -58 -84Z', '#FFD773') +
    stroke('M-58 -84C-44 -98 -30 -86 -18 -92S8 -98 20 -90S46 -98 58 -84', 5) +
    stroke('M-44 -80Q-24 -90 -4 -80T44 -82', 4, '#D99A3A'),
  { scale: near },
);
/** Something that sticks in the noodles; their surface lies at its y 0. */
const within = (art: string, onRim = '') => put(inside('M-200 -400H200V6H-200Z', art), { y: -108 }) + before + put(onRim, { y: -108 });

/** Each spice in the cup, by the name of its node. */
export const inTheCup: Record<string, string> = {
  la11: within(put(things.garlic, { x: -34, y: -34, turn: -14 })),
  la5: within(put(greenHeap, { x: 20 }) + put(things.wasabi, { x: -44, y: -62, turn: 66 })),
  la7: within(put(redHeap, { x: 10 }) + put(things.jar, { x: -34, y: -104, turn: 164, scale: 0.9 })),
  la9: within(put(things.chillies, { x: -20, y: -40 })),
  la8: within(put(strips.join(''), { x: -10 })),
  la3: within(guests.handsomeSoup, guests.hands),
  la6: within(guests.starSoup, guests.hands),
  la1: within(put(necklace, { x: -8, y: -38, turn: -8 })),
  la10: within(put(things.driedChillies, { x: -36, y: -54, turn: -16 })),
  la4: within(guests.chickenSoup),
};
