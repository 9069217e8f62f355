/** Twelve brides in the same gown. Each stands on her 0, 0. */
import { both, box, crowd, dot, effect, fill, limb, type Person, puppet, put, shape, skins, solid, stroke, thing } from 'art';
import { hand } from 'art/people/hands';
import { inParts } from 'art/people/parts';
import { sword } from './things';

export const red = '#E5343F';
export const gold = '#FFCB45';
const hairs = ['bun', 'bob', 'perm', 'chignon', 'afro', 'bangs', 'plait', 'pixie', 'flick', 'twists', 'slant', 'ringlets'] as const;

export const looks = crowd(12, 'twelve brides', { age: 'woman', stature: 'short', build: 'normal' }).map(
  (own, i): Person => ({
    ...own,
    hair: hairs[i],
    glasses: undefined,
    ...(i === 5 && { skin: 'light', skull: 'heart', nose: 'snub', eyeShape: 'lined', hairColour: '#33283A' }),
  }),
);

export const tiara = solid(
  'M-70 -78Q0 -104 70 -78L82 -122L44 -110L30 -138L0 -122L-30 -138L-44 -110L-82 -122Z',
  gold,
  dot(0, -106, 11, red),
  5,
);

export const bodice =
  solid('M-46 -276Q0 -290 46 -276L54 -150H-54Z', red) +
  solid('M-58 -270Q0 -296 58 -270Q66 -240 36 -240Q26 -214 0 -222Q-26 -214 -36 -240Q-66 -240 -58 -270Z', gold, dot(0, -246, 8, red), 4);
const skirt = (hem: number, wide: number) =>
  solid(
    `M-54 -160H54L${wide} ${hem}Q0 ${hem + 16} ${-wide} ${hem}Z`,
    red,
    stroke(`M-110 ${hem - 16}Q0 ${hem} 110 ${hem - 16}`, 16, gold) +
      stroke(`M-20 -150L-32 ${hem - 24}M20 -150L32 ${hem - 24}`, 4, '#A82238'),
  );
const raisedSkirt = skirt(-96, 88);
const tiptoes = both(limb('M24 -96V-58', '#DDF4FF', 22) + solid('M10 -62H38Q40 -34 24 -16Q8 -34 10 -62Z', '#FF9CC0', '', 3)) + raisedSkirt;
const wellies = both(solid('M8 -92H50V-38Q88 -36 88 -8V0H8Z', '#63D24E', stroke('M0 -8H96', 10, '#FFE45E'), 4)) + raisedSkirt;

/** The right arm: a sleeve from the shoulder by the elbow to the wrist, and a hand turned by so many degrees. */
export const arm = (elbow: string, [x, y]: readonly [number, number], turn: number, palm: string) =>
  put(palm, { x, y, turn }) + limb(`M48 -258L${elbow}L${x} ${y}`, red, 36);
const nails = (
  <>
    {[
      [-27, 44, 24],
      [-4, 56, 2],
      [19, 50, -20],
    ].map(([x, y, turn]) => put(shape('M-8 -4Q-8 34 4 62Q12 30 8 -4Z', '#C77BFF', 4), { x, y, turn }))}
  </>
);
export const claw = (skin: string) => hand('open', { skin }) + nails;

const cheek = put(fill('M0 18C-34 -4 -16 -26 0 -10C16 -26 34 -4 0 18Z', '#FF4F8B'), { x: 50, y: 38, scale: 0.9 });
const sweating = { face: 'scared', tint: 'none' } as const;
const moods: Record<string, Person> = {
  sly: { eyes: 'side', mouth: 'smile' },
  prim: { eyes: 'open', mouth: 'smile' },
  blink: { eyes: 'closed', mouth: 'smile' },
  afraid: sweating,
  wince: { eyes: 'tight', brows: 'sad', mouth: 'wail' },
  smitten: { face: 'love', extra: 'none' },
};
/** What gives away those who are human. */
const tells: Record<number, Person> = {
  1: { face: 'eating' },
  2: { eyes: 'down', brows: 'sad', mouth: 'grit' },
  3: { face: 'happy', glasses: 'sun' },
  4: { eyes: 'closed', brows: 'raised', mouth: 'gasp' },
  5: { face: 'cheeky' },
  7: { eyes: 'wink', brows: 'raised', mouth: 'kiss' },
  8: { face: 'laughing' },
  9: { face: 'disgusted' },
  10: { face: 'happy', glasses: 'sun' },
  11: { face: 'eating' },
  12: { face: 'sick' },
};

export function bride(id: number) {
  const who = looks[id - 1];
  const parts = inParts(who);
  const skin = skins[who.skin as keyof typeof skins];
  const [, faceY] = parts.at('face');
  const features = (mood: Person) => parts.only(/^(tint|mouth|nose|eyes|glasses|brows|extra)$/, mood);
  const faces = Object.fromEntries(
    Object.entries({ ...moods, tell: tells[id] ?? moods.prim }).map(([name, mood]) => [name, features(mood)]),
  );
  const arms = {
    folded: arm('72 -196', [26, -176], 80, hand('mitten', { skin, size: 0.8 })),
    up: arm('88 -246', [100, -300], 190, hand('open', { skin, size: 0.9 })),
    shield: arm('84 -240', [52, -310], 160, hand('open', { skin, size: 1.15 })),
  };
  const shows = (face: string, pose: string) => ({ face: { 0: face }, ap_19: { 0: pose }, ap_20: { 0: pose } });
  const longNails = arm('84 -196', [82, -236], 184, put(claw(skin), { scale: 1.15 }));
  const noNails = arm('84 -196', [82, -236], 184, hand('open', { skin, size: 1.3 }));
  const turn = 0.8 + (id % 5) * 0.35;

  return puppet({
    scale: 0.46,
    parts: {
      all: {},
      behind: { art: parts.only(/^hairBack$/), on: 'all' },
      ap_22: { art: tiptoes, on: 'all' },
      ap_23: { art: wellies, on: 'all' },
      ap_24: { art: skirt(-6, 96), on: 'all' },
      bodice: { art: limb(`M0 -280V${faceY}`, skin, 34) + bodice, on: 'all' },
      head: { art: parts.only(/^(skull|hair|hairSide)$/) + parts.on('face', tiara), joint: [0, -286], on: 'all' },
      ap_4: { art: both(dot(52, 38, 11, '#F58C9A')), at: [0, faceY], on: 'head' },
      ap_1: { art: cheek, at: [0, faceY], on: 'head' },
      ap_2: { art: put(cheek, { flip: true }), at: [0, faceY], on: 'head' },
      face: { art: faces, on: 'head' },
      ap_19: { art: arms, on: 'all' },
      ap_20: { art: arms, flip: true, on: 'all' },
      ap_15: { art: longNails, on: 'all' },
      ap_16: { art: longNails, flip: true, on: 'all' },
      ap_17: { art: noNails, on: 'all' },
      ap_18: { art: noNails, flip: true, on: 'all' },
    },
    animations: {
      animation: {
        duration: 2.6 + (id % 4) * 0.3,
        parts: { all: { tall: [1, 1.02, 1] }, head: { turn: id % 2 ? [-3, 3, -3] : [3, -3, 3] } },
        show: { ...shows('', 'folded'), face: { 0: id % 3 ? 'prim' : 'sly', [turn]: 'blink', [turn + 0.15]: id % 3 ? 'sly' : 'prim' } },
      },
      animation2: { duration: 0.4, parts: { all: { y: [0, -50, 0] } }, show: shows('wince', 'up') },
      animation3: { duration: 0.5, parts: { all: { turn: [-3, 3, -3] } }, show: shows('afraid', 'shield') },
      animation4: { duration: 1.4, parts: { head: { turn: [-6, 6, -6] } }, show: shows('blink', 'folded') },
      animation5: { duration: 0.9, parts: { all: { turn: [-6, 6, -6] } }, show: shows('smitten', 'up') },
      animation6: { duration: 0.2, parts: { all: { x: [-4, 4, -4], tall: [0.88, 0.88] } }, show: shows('wince', 'shield') },
      trembles: { duration: 0.16, parts: { all: { x: [-5, 5, -5] } }, show: shows('afraid', 'up') },
      human: { duration: 1, parts: { head: { turn: [-7, 7, -7] } }, show: shows('tell', 'folded') },
    },
  });
}

/** A small copy of the sword: it drops, and raps her on the tiara. */
export const rapping = puppet({
  scale: 0.34,
  parts: { sword: { art: sword, joint: [100, 0] } },
  animations: {
    animation: { duration: 1, parts: { sword: { turn: [380, 40, 30], y: [-120, 0, 0] } } },
    animation2: { duration: 0.3, parts: { sword: { turn: [30, -6, 30] } } },
  },
});
export const hearts = puppet({
  parts: { hearts: { art: effect('hearts', { scale: 0.45 }) } },
  animations: { animation: { duration: 0.8, parts: { hearts: { y: [0, -14, 0], wide: [1, 1.2, 1], tall: [1, 1.2, 1] } } } },
});
export const tick = shape(box(-27, -27, 54, 54, 27), '#4CC95E', 5) + stroke('M-13 1L-4 11L14 -10', 8, '#FFFFFF');
export const bouquet = thing('bouquet', { size: 62, y: -30, turn: 30 });
