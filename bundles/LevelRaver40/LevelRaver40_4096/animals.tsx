/** The nineteen, in the order of the answers: where they hide, and what changes when one is found. */
import { type Person, person, put, rigOf, shadow, thing } from 'art';
import type { Disguise } from './disguise';
import * as far from './far-animals';
import * as market from './market';
import * as among from './market-animals';
import * as near from './near-animals';
import * as people from './people';
import * as square from './square-animals';
import * as street from './street';

export interface Hiding {
  /** Where a finger finds it: left, top, width, height. */
  spot: readonly [x: number, y: number, width: number, height: number];
  /** Where it stands, and how large. */
  at: readonly [x: number, y: number];
  scale?: number;
  art: Disguise;
  /** What belongs to it and changes with it, around the same place and behind it. */
  around?: (found: boolean) => string;
  /** The same, before it. */
  before?: (found: boolean) => string;
}

/** Where a bone of a standing person lies: a hedgehog on a head, a fox round a neck, a woodpecker in a fist. */
function boneOf(who: Person, name: string): string {
  const { bones } = rigOf(who);
  const { scale = 1, flip } = who;
  let path = '';
  for (let bone = bones.find((one) => one.name === name); bone; bone = bones.find((one) => one.name === bone?.parent))
    path = `translate(${bone.x.toFixed(1)} ${bone.y.toFixed(1)}) rotate(${bone.rotation.toFixed(1)}) scale(${bone.scaleX} ${bone.scaleY}) ${path}`;
  return `scale(${flip ? -scale : scale} ${scale}) ${path}`;
}

/** Somebody's ornament, drawn in place around that person's feet. */
const wornBy =
  (who: (found: boolean) => Person, bone: string, art: Disguise, y = 0): Disguise =>
  (found) => <g transform={`${boneOf(who(found), bone)}translate(0 ${y})`}>{art(found)}</g>;

const standing = (who: (found: boolean) => Person) => (found: boolean) => shadow(58) + person(who(found));

const fruit = market.goods([
  ['pineapple', -90, -34, 62],
  ['corn', -62, -22, 44],
  ['apple', 46, -20, 40],
  ['orange', 72, -20, 38],
  ['apple', 60, -44, 36],
  ['grapes', 98, -22, 44],
]);

/** The awning and the board of the fruit stall are jaws, and the seller stands between them. */
const fruitStall = (found: boolean) => {
  const { back, counter } = market.stall('#5CC48A', 240, found ? '#D9586B' : undefined);
  return (
    <>
      {put(shadow(150) + back, { scale: 0.9 })}
      {person({ ...people.fruitSeller(found), y: -1 })}
      {put(counter, { scale: 0.9 })}
      {put(fruit, { y: -109 })}
    </>
  );
};

const car = (found: boolean) => shadow(130) + street.cabin(people.driver, found ? '#63B56B' : near.carPaint);

export const animals = {
  cicada: { spot: [76, 722, 168, 146], at: [160, 790], scale: 0.84, art: among.cicada },
  rabbit: { spot: [70, 1272, 140, 152], at: [128, 1424], scale: 0.78, art: near.rabbit },
  crocodile: { spot: [668, 766, 262, 232], at: [812, 1075], scale: 0.9, art: among.crocodile, around: fruitStall },
  turtle: { spot: [814, 626, 292, 106], at: [948, 727], scale: 0.76, art: far.turtle },
  hedgehog: {
    spot: [318, 1222, 164, 100],
    at: [394, 1482],
    art: wornBy(people.boy, 'head', near.hedgehog, -96),
    around: standing(people.boy),
  },
  elephant: { spot: [52, 1148, 146, 124], at: [116, 1268], scale: 0.78, art: near.elephant },
  tiger: {
    spot: [704, 372, 172, 188],
    at: [790, 470],
    scale: 0.96,
    art: among.tiger,
    around: (found) => put(street.gondola(found ? 'shocked' : 'happy'), { y: 86 }),
  },
  capybara: { spot: [1320, 886, 128, 98], at: [1386, 976], scale: 0.62, art: among.capybara },
  fox: {
    spot: [1300, 1344, 140, 112],
    at: [1372, 1500],
    art: wornBy(people.granny, 'head', square.fox),
    around: standing(people.granny),
  },
  fawn: {
    spot: [1350, 1048, 99, 162],
    at: [1410, 1208],
    art: (found) => shadow(50) + put(square.fawn(found), { scale: 0.66, flip: true }),
  },
  monkey: {
    spot: [546, 1300, 120, 126],
    at: [606, 1312],
    scale: 0.78,
    art: square.monkey,
    around: (found) => (found ? '' : thing('oldKey', { x: 70, y: 244, size: 46, turn: 60 })),
  },
  egret: { spot: [1250, 986, 98, 186], at: [1304, 1168], scale: 0.76, art: square.egret },
  snake: { spot: [206, 1122, 150, 98], at: [274, 1250], scale: 0.74, art: near.snake },
  squirrel: { spot: [1184, 496, 200, 176], at: [1240, 672], scale: 0.86, art: far.squirrel },
  woodpecker: {
    spot: [212, 876, 98, 122],
    at: [352, 1146],
    art: wornBy(people.workman, 'heldRight', near.woodpecker),
    before: standing(people.workman),
  },
  chameleon: { spot: [1000, 1376, 250, 116], at: [1130, 1440], art: far.chameleon },
  owl: { spot: [404, 578, 256, 236], at: [532, 812], scale: 0.86, art: far.owl },
  frog: {
    spot: [1050, 1130, 220, 232],
    at: [1160, 1360],
    scale: 0.86,
    art: near.frog,
    around: (found) => put(car(found), { scale: 0.86 }),
  },
  giraffe: { spot: [934, 826, 138, 300], at: [976, 1140], scale: 0.82, art: near.giraffe },
} satisfies Record<string, Hiding>;

export type Animal = keyof typeof animals;
export const everyone = Object.keys(animals) as Animal[];
