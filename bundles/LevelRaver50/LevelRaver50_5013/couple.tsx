/** The two, in parts. Their feet stand on 0, 0. */
import { bold, both, hand, limb, put, shape, skins, stroke } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import * as gifts from './gifts';

const hoodie = '#3F8FE0';
export const man = inParts({
  age: 'man',
  build: 'normal',
  stature: 'middle',
  skull: 'oval',
  skin: 'olive',
  hair: 'curly',
  hairColour: '#4F3430',
  beard: 'stubble',
  nose: 'big',
  mouth: 'smile',
  top: { kind: 'hoodie', colour: hoodie },
  bottom: { kind: 'trousers', colour: '#5E7A4A' },
  scale: 0.9,
});
export const woman = inParts({
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skull: 'heart',
  skin: 'fair',
  hair: 'bun',
  hairColour: '#A4532F',
  marks: ['freckles'],
  mouth: 'smile',
  top: { kind: 'dress', colour: '#FF7FA8' },
  scale: 0.9,
});

/** Its fingers are closed, and point upwards. */
const flatHand = (skin: string) =>
  shape('M-18 42Q-30 20 -28 -22a7 7 0 0 1 14 -6a7 7 0 0 1 14 -4a7 7 0 0 1 14 4a7 7 0 0 1 14 8Q32 22 18 42Q0 50 -18 42Z', skin, 5) +
  stroke('M-14 -28V-2M0 -32V-4M14 -28V-2', 3.5);
/** Whoever is not packing must not look. */
const covering = (sleeve: string, skin: string, width: number) =>
  both(limb('M46 -276L96 -276L66 -356', sleeve, width) + put(flatHand(skin), { x: 38, y: -394, turn: -52 }));
const onHip = { hand: 'fist', slack: 1.3 } as const;
export const arms = {
  hisThinking:
    man.arm('Left', [-66, -186], onHip) +
    limb('M50 -270L78 -200L34 -258', hoodie, 34) +
    put(hand('point', { skin: skins.olive, size: 0.9 }), { x: 30, y: -264, turn: 150 }),
  hisCovering: covering(hoodie, skins.olive, 34),
  herWaiting: woman.arm('Left', [-56, -186], onHip) + woman.arm('Right', [56, -186], onHip),
  herCovering: covering(skins.fair, skins.fair, 26) + both(limb('M40 -274L56 -271', '#FF7FA8', 34)),
};

export const moved = (who: Parts) =>
  who.on(
    'face',
    both(shape('M50 8C62 30 70 50 66 78Q54 92 44 78C46 50 40 30 34 12Z', '#9BE0FF', 4) + stroke('M50 30Q56 50 55 70', 4, '#FFFFFF')),
  );

/** What they take out first. */
export const hisHaul =
  man.arm('Left', [-122, -330], { hand: 'fist', slack: 1.3, elbow: 'low', holds: put(gifts.torch, { turn: -88, y: -30 }) }) +
  bold(gifts.stone, { x: -4, y: -226, scale: 0.9 }) +
  man.arm('Right', [24, -204], { slack: 1.7 }) +
  put(gifts.bag, { x: -122, y: -220, scale: 0.9 }) +
  put(gifts.slippers, { x: 0, y: -500, scale: 0.9 });
export const hisBeam = put(gifts.torchBeam, { x: -122, y: -366, turn: -88 });
export const herHaul =
  bold(gifts.pennant, { y: -212, scale: 0.8 }) +
  woman.arm('Left', [-92, -250], {
    hand: 'fist',
    slack: 1.5,
    elbow: 'low',
    holds: put(gifts.cup + gifts.hotWater + gifts.steam(0), { x: -22, y: -10, scale: 0.8 }),
  }) +
  woman.arm('Right', [112, -290], { hand: 'fist', slack: 1.4, elbow: 'low', holds: put(gifts.cauliflower, { y: -52, turn: 10 }) }) +
  bold(gifts.bracelet, { x: 108, y: -274, scale: 0.6 }) +
  put(gifts.fan, { x: 60, y: -494, scale: 0.7, turn: 20 });
