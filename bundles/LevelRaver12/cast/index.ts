/** The people of the story, each in all their outfits: `person({ ...qingcheng.heiress, face: 'furious' })`, `rigOf(aotian.abed, …)`. */
import { type Person, type Pose, type RigOptions, rigOf } from 'art';
import { burstBun, dumplingBun, gale, prow, steamerLid, tinyBowler, wiltedProw, wisp } from './hairdos';
import { openMouth } from './mouth';
import {
  belted,
  chain,
  crest,
  curtainQipao,
  knittedScarf,
  longDress,
  patches,
  quilt,
  rose,
  ruff,
  sequins,
  tiers,
  trimmed,
} from './tailoring';

export { openMouth } from './mouth';

/**
 * Makes one complete person per outfit by laying each entry of `outfits` over the traits in `who`.
 * The outfit names are inferred from the keys of the table, so the compiler knows
 * `qingcheng.heiress` and rejects a misspelt name. `who` has no top in any of the four tables, so
 * each outfit has to bring its own; `top` is optional in the type, and the compiler won't notice
 * when it is forgotten.
 */
function wardrobe<Outfit extends string>(who: Person, outfits: Record<Outfit, Person>) {
  // The outfit is spread last, so its fields win: `aotian.broke` swaps `prow` for `wiltedProw` and
  // the pencil beard for stubble, but keeps the hair colour. The merge is one level deep and
  // replaces a field whole. `qingcheng.moping` therefore has to repeat 'mole' in its `marks`,
  // because its list takes the place of the common one, and 'drops' is gone. Fields that an outfit
  // leaves alone are shared, not copied: `luolita` and `qipao` hold the very same `marks` array,
  // so a change made in place would show in both.
  const dressed = Object.entries<Person>(outfits).map(([name, outfit]) => [name, { ...who, ...outfit }]);
  // `Object.fromEntries` forgets which keys it was given, so the cast brings the names back. It
  // holds because the pairs come from `outfits` itself, one for each key. They keep the order of
  // the table, which is also the order in which `sheet.tsx` lays the outfits out.
  return Object.fromEntries(dressed) as Record<Outfit, Person>;
}

/**
 * `as const` keeps `kind` as the literal 'trousers'. Without it the type would widen to a plain
 * string and no longer fit a `bottom` that expects the name of a particular garment.
 */
const trousers = (colour: string) => ({ kind: 'trousers', colour }) as const;
/**
 * Shared by `qingcheng` and `father`, so a change recolours his robe and four of her outfits. The
 * darker '#14695E' of her trousers and skirt is written out separately and won't follow.
 */
const jade = '#1FA58A';
/**
 * `tailoring.tsx` has a `cream` of its own with the same value, so a change here doesn't reach the
 * scarf and the blossoms there.
 */
const cream = '#FFF6E4';

// biome-ignore format: a table
export const qingcheng = wardrobe(
  {
    age: 'woman', build: 'normal', stature: 'tall', skin: 'light', skull: 'heart', nose: 'fine', eyeShape: 'lined', browShape: 'straight',
    hair: dumplingBun, hairColour: '#3D2F66', lips: '#D42F4B', marks: ['mole', 'drops'], shoes: '#D42F4B', face: 'smug',
  },
  {
    heiress: { top: trimmed({ kind: 'coat', colour: jade, second: cream }, ruff, crest), bottom: trousers('#14695E') },
    driver: {
      top: trimmed({ kind: 'jacket', colour: jade, second: cream }, belted), bottom: { kind: 'skirt', colour: '#14695E' },
      stockings: { kind: 'stripes', colour: '#FFC93C', second: '#3D2F66' },
    },
    moping: { hair: burstBun, top: quilt, bottom: { kind: 'pyjamas', colour: '#8FCBB4' }, marks: ['mole', 'bags', 'folds'], lips: 'none', face: 'sleepy' },
    xiuxian: { top: { kind: 'hoodie', colour: '#A9AEC2' }, bottom: trousers('#A9AEC2'), shoes: '#FFFFFF' },
    luolita: { top: trimmed(longDress('#FF9FC0', cream, 84, tiers(cream)), ruff) },
    hanfu: { top: { kind: 'robe', colour: '#BFE3F0', second: '#5A7FD0' } },
    qipao: { top: curtainQipao },
    date: { top: trimmed({ kind: 'dress', colour: jade, second: cream }, crest), face: 'happy' },
    bride: { hat: 'veil', top: trimmed(longDress('#FFFFFF', '#D9F2E8', 74, tiers('#9FDCC8')), ruff, crest), face: 'happy' },
    queen: { top: trimmed({ kind: 'king', colour: jade, second: '#FFC93C' }, crest), glasses: 'sun' },
  },
);

// biome-ignore format: a table
export const aotian = wardrobe(
  {
    age: 'man', build: 'plump', stature: 'short', skin: 'fair', skull: 'brick', nose: 'snub', eyeShape: 'close', browShape: 'thick',
    hair: prow, hairColour: '#A8352C', beard: 'pencil', marks: ['cleft'], shoes: '#FFFFFF', face: 'smug',
  },
  {
    tycoon: { top: trimmed({ kind: 'jacket', colour: '#F5B82E', second: '#3B3550' }, chain), bottom: trousers('#F5B82E') },
    abed: { top: trimmed({ kind: 'pyjamas', colour: '#F5B82E', second: '#E8562F' }, chain), shoes: 'bare', face: 'cheeky' },
    lurking: { top: { kind: 'coat', colour: '#B9925E', second: '#F5B82E' }, bottom: trousers('#F5B82E'), glasses: 'sun', face: 'evil' },
    broke: {
      hair: wiltedProw, beard: 'stubble', top: trimmed({ kind: 'jacket', colour: '#B5866A', second: '#E8DCC4' }, patches),
      bottom: { kind: 'shorts', colour: '#8A6A58' }, shoes: 'bare', face: 'begging',
    },
    disco: { top: trimmed({ kind: 'plain', colour: '#C04FE0' }, sequins, chain), bottom: trousers('#FFFFFF'), glasses: 'sun', face: 'laughing' },
  },
);

// biome-ignore format: a table
export const ruyan = wardrobe(
  {
    age: 'woman', build: 'slim', stature: 'middle', skin: 'fair', skull: 'long', nose: 'pointy', eyeShape: 'sultry', browShape: 'arched',
    hair: wisp, hairColour: '#B9A6E0', lips: '#8E3B96', marks: ['cheekbones', 'hoops'], shoes: '#8E3B96', face: 'suspicious',
  },
  {
    friend: { top: trimmed(longDress('#8C6BE0', '#EDE4FF', 30, tiers('#EDE4FF')), ruff) },
    gala: { top: trimmed(longDress('#FFFFFF', '#B9A6E0', 56, tiers('#B9A6E0')), ruff), face: 'evil' },
    guest: { top: trimmed(longDress('#453A5E', '#6E6190', 30, tiers('#6E6190')), ruff), face: 'sobbing' },
  },
);

// biome-ignore format: a table
export const jingyan = wardrobe(
  {
    age: 'man', build: 'slim', stature: 'tall', skin: 'tan', skull: 'chiselled', nose: 'straight', eyeShape: 'droopy', browShape: 'thick',
    hair: gale, hairColour: '#3F6FD0', marks: ['cheekbones', 'chin'], face: 'smug',
  },
  {
    doorman: { top: trimmed({ kind: 'cook', colour: '#A82F4B', second: '#FFC93C' }, rose), bottom: trousers('#33385C') },
    suitor: { top: trimmed({ kind: 'coat', colour: cream, second: '#8FC4F0' }, rose), bottom: trousers('#33487A') },
    shirtsleeves: { top: { kind: 'shirt', colour: '#8FC4F0' }, bottom: trousers('#33487A') },
    groom: { top: trimmed({ kind: 'suit', colour: '#26407E', second: '#E8384F' }, rose), bottom: trousers('#26407E') },
  },
);

// biome-ignore format: a table
export const dashou: Person = {
  age: 'man', build: 'big', stature: 'tall', skin: 'fair', skull: 'pear', nose: 'big', eyeShape: 'bead', browShape: 'joined',
  hair: tinyBowler, hairColour: '#33283A', beard: 'walrus', marks: ['blush', 'plaster'], face: 'neutral',
  top: trimmed({ kind: 'suit', colour: '#4A4468', second: '#33283A' }, knittedScarf), bottom: trousers('#4A4468'),
};

/** His hands at his knitting, one `y` above the other. */
export const needles = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 40, y },
    { to: 'chest', x: 40, y: -y },
  ],
  hands: ['fist', 'fist'],
});

/** The same in the first episodes, while it is too short to reach down from his chest. */
export const lowNeedles = (y: number): Pose => ({
  arms: [
    { to: 'belly', x: 56, y: 20 + y },
    { to: 'belly', x: 56, y: 20 - y },
  ],
  hands: ['fist', 'fist'],
});

// biome-ignore format: a table
export const father: Person = {
  age: 'grandpa', build: 'plump', stature: 'short', skin: 'light', skull: 'broad', nose: 'bulb', eyeShape: 'hooded', browShape: 'bushy',
  hair: steamerLid, hairColour: '#F7F0E4', beard: 'handlebar', marks: ['mole', 'crowsfeet', 'blush'],
  top: trimmed({ kind: 'robe', colour: jade, second: '#FFC93C' }, crest),
};

/** Somebody in a room of the first episodes, with their movements and own parts. `mouth` names a slot that `moveMouth` can open. */
export const acting = (who: Person, names: RigOptions['names'], slots: RigOptions['slots'] = {}, mouth?: string) =>
  rigOf(who, { names, scale: 0.85, slots: { ...slots, ...(mouth && { [mouth]: openMouth(who) }) } });
