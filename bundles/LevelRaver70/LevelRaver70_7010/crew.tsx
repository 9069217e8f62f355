/** The night shift of the noodle shop, who came with what hung in the kitchen, and the gym from the next village. */
import { both, box, dot, effect, fill, hand, limb, type Person, person, puff, puppet, put, shape, skins, solid, stroke } from 'art';
import { halo, oval } from 'art/places/brush';

type Rower = Person & { skin: keyof typeof skins };

export const rowers: Rower[] = [
  { age: 'man', skin: 'tan', skull: 'pear', hair: 'buzz', hairColour: '#33283A', nose: 'bulb', beard: 'stubble', eyeShape: 'droopy' },
  { age: 'man', skin: 'light', skull: 'oval', hair: 'curtains', hairColour: '#5A3A2E', nose: 'long', glasses: 'round' },
  { age: 'woman', skin: 'olive', skull: 'broad', hair: 'bun', hairColour: '#33283A', nose: 'round', lips: '#C92F4B', marks: ['hoops'] },
];
export const rival: Rower = { age: 'man', skin: 'fair', skull: 'chiselled', hair: 'flattop', hairColour: '#E8C25A', marks: ['cleft'] };

const white = '#FFF8EC';
const red = '#E8383D';
const headOf = (who: Person, looks: Person) => person({ ...who, ...looks, crop: 'head', turn: 0.4, scale: 0.54, y: -154 });
const torso = (colour: string) =>
  solid('M-50 14C-56 -70 -44 -106 0 -106S56 -70 50 14Z', colour, stroke('M-26 -104L0 -82L26 -104', 12, red));
const muscles = (skin: string) =>
  solid(
    'M-42 14L-70 -84Q-56 -116 0 -112T70 -84L42 14Z',
    skin,
    fill('M-40 -120h16Q0 -60 24 -120h16Q40 -60 60 -50V20H-60V-50Q-40 -60 -40 -120Z', red),
  );
const flames = (
  <>
    {shape(
      'M-62 -130Q-92 -190 -66 -240Q-58 -218 -44 -216Q-46 -262 -14 -292Q-10 -258 10 -250Q26 -262 30 -280Q58 -250 52 -216Q66 -222 72 -240Q90 -186 62 -130Z',
      '#FF5A2E',
      5,
    )}
    {fill('M-48 -150Q-56 -200 -30 -204Q-28 -236 -14 -252Q0 -222 26 -238Q60 -190 48 -150Z', '#FFD34E')}
  </>
);
const pocketPhone = (
  <>
    {halo(-2, -62, 52, '#7FE8FF', 0.9)}
    {put(
      shape(box(-20, -32, 40, 64, 8), '#2E2A55', 4) + fill(box(-14, -26, 28, 46, 3), '#7FE8FF') + fill('M-6 -16L9 -7L-6 2Z', '#FFFFFF'),
      { x: -2, y: -62, turn: -8 },
    )}
    {shape('M-26 -40H24V-26Q-1 -12 -26 -26Z', white, 4)}
  </>
);

const strokes = (count: number) => {
  const swing = (from: number, to: number, often = count) => Array.from({ length: often * 2 + 1 }, (_, i) => (i % 2 ? to : from));
  return { body: { turn: swing(5, -4) }, head: { turn: swing(4, -3) }, redFire_01: { tall: swing(1, 1.08, count * 2) } };
};
export const rowerRig = (who: Rower, { shirt = white, face = { face: 'sleepy' } as Person, scale = 1 } = {}) => {
  const isOurs = who !== rival;
  const blink = 1.5 + rowers.indexOf(who) * 0.75;
  const ours = (art: string) => (isOurs ? art : '');
  const faces = {
    calm: headOf(who, face),
    talk: headOf(who, { ...face, mouth: 'talk' }),
    shut: ours(headOf(who, { ...face, eyes: 'closed' })),
  };
  return puppet({
    scale,
    parts: {
      body: { art: torso(shirt) },
      redFire_01: { on: 'head', art: ours(flames), joint: [0, -130] },
      langhua_14: { on: 'body', art: ours(muscles(skins[who.skin])) },
      head: { on: 'body', joint: [0, -100] },
      langhua_5: { on: 'head', art: faces },
      langhua_2: { on: 'head', art: ours(headOf(who, { face: 'angry', tint: 'red' })) },
      langhua_7: { on: 'head', art: headOf(who, { face: 'shocked' }) },
      glad: { on: 'head', art: ours(headOf(who, { face: 'laughing' })) },
      langhua_6: { on: 'head', art: shape('M-62 -214q14 18 0 24q-14 -6 0 -24Z', '#9BE0FF', 3) },
      langhua_8: { on: 'head', art: effect('exclamation', { x: 34, y: -252, scale: 0.4 }) },
      langhua_0: { on: 'body', art: ours(pocketPhone) },
    },
    animations: {
      animation: {
        duration: 3.6,
        parts: strokes(3),
        show: { langhua_5: isOurs ? { 0: 'calm', [blink]: 'shut', [blink + 0.15]: 'calm' } : { 0: 'calm' } },
      },
      talk: {
        duration: 1.2,
        parts: strokes(1),
        show: { langhua_5: { 0: 'talk', 0.2: 'calm', 0.4: 'talk', 0.6: 'calm', 0.8: 'talk', 1: 'calm' } },
      },
    },
  });
};

// ---------------------------------------------------------------- what they row with, upright around the lower hand

export const oar =
  limb('M0 -96V40M-14 -96H14', '#FFC93E', 13) +
  solid('M-8 30Q-30 44 -28 124Q0 138 28 124Q30 44 8 30Z', '#FFC93E', stroke('M-30 96L0 80L30 96M-30 116L0 100L30 116', 8, red));
export const kitchenware = [
  limb('M0 -90V60', '#5B5570', 13) +
    solid(oval(0, 90, 40), '#5B5570', fill(oval(0, 90, 29), '#3A354E') + fill(oval(0, 90, 21, 17), '#FFFFFF') + dot(2, 90, 9, '#FFC93E')),
  limb('M10 -88Q0 -104 0 -80V76', '#DDE4F2', 11) +
    solid('M-8 76H54Q54 118 23 118T-8 76Z', '#DDE4F2') +
    shape(oval(23, 76, 31, 8), '#8F9AB8', 4),
  limb('M0 -90V56', '#B5773F', 12) + solid('M-10 50H10L30 70V122H-30V70Z', '#DDE4F2', stroke('M-14 80v28M0 80v28M14 80v28', 5)),
];

const armPaths = ['M-42 -84L-56 -30L6 -10', 'M42 -84L66 -52L40 -62'];
export const paddleRig = ({ skin }: Rower, makeshift: string, scale = 1) => {
  const colour = skins[skin];
  const held = (art: string) => art && put(art, { x: 18, y: -6, turn: 20 });
  const fist = (x: number, y: number, turn: number) => put(hand('fist', { skin: colour, size: 0.75 }), { x, y, turn });
  const biceps = both(solid(oval(58, -84, 27, 25), colour)) + solid(oval(-64, -48, 25, 27), colour, stroke('M-72 -56q8 -6 14 2', 3));
  return puppet({
    scale,
    parts: {
      arms: {
        joint: [0, -90],
        art: armPaths.map((d) => limb(d, colour, 20)).join('') + (makeshift && both(shape(oval(44, -82, 17, 19), white, 5))),
      },
      langhua_16: { on: 'arms', art: biceps },
      makeshift: { on: 'arms', art: held(makeshift) },
      langhua_13: { on: 'arms', art: held(oar) },
      hands: { on: 'arms', art: fist(0, -10, -86) + fist(56, -58, 100) },
    },
    animations: { animation: { duration: 1.2, parts: { arms: { turn: [-13, 11, -13], x: [7, -6, 7] } } } },
  });
};

export const swimming = put(headOf(rowers[0], { face: 'suspicious' }), { y: 120 }) + fill(puff(0, 26, 74, 10, 12), '#D8FFF4');

/** The man at the stern, picked up; put back, he is on strike. */
export function offended(isStrong: boolean) {
  const [who] = rowers;
  const colour = skins[who.skin];
  const width = isStrong ? 34 : 21;
  return (
    <>
      {both(limb('M22 10V48', '#33385C', 30) + shape(oval(28, 60, 22, 11), '#2E2A55', 5))}
      {isStrong ? muscles(colour) : torso(white)}
      {limb('M46 -84L56 -44L-22 -52', colour, width) + limb('M-46 -84L-56 -40L26 -40', colour, width)}
      {headOf(who, { face: 'suspicious' })}
    </>
  );
}
