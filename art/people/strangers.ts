/** People whom nobody has seen before. The same seed always gives the same people. */
import { hairColours as dye } from './cast';
import type { Looks } from './person';

type Own = Required<Looks>;
type Age = Own['age'];
/** What each trait is dealt from. */
type Decks = { [Trait in keyof Looks]?: Looks[Trait][] };

const cloth = [
  '#F2545B',
  '#FF9F3F',
  '#FFD34E',
  '#5CC46B',
  '#2FB8B0',
  '#4C9BE8',
  '#8C6BE0',
  '#FF8FB1',
  '#F4E3C8',
  '#3F5FA0',
  '#A9CF7A',
  '#B8506E',
  '#8FD0F0',
];
const dark = ['#4B6FB5', '#33385C', '#7A5A3C', '#5E7A4A', '#6B5A7A', '#B9925E', '#2F6F78'];

// biome-ignore format: tables
const everybody: Decks = {
  skin: ['light', 'fair', 'tan', 'olive', 'brown', 'fair', 'dark'],
  hairColour: [dye.black, dye.dark, dye.brown, dye.black, dye.chestnut, dye.ginger, dye.blond, dye.sand],
  glasses: [undefined, undefined, undefined, undefined, undefined, undefined, undefined, 'wire', 'square'],
};
// biome-ignore format: tables
const men: Decks = {
  build: ['slim', 'normal', 'plump', 'strong', 'big', 'normal'], stature: ['short', 'middle', 'tall', 'middle', 'middle'],
  skull: ['oval', 'long', 'gaunt', 'chiselled', 'brick', 'pear', 'broad', 'square'],
  nose: ['big', 'long', 'straight', 'pointy', 'bulb', 'round', 'snub'],
  eyeShape: ['oval', 'small', 'close', 'bead', 'hooded', 'droopy', 'keen'], browShape: ['plain', 'straight', 'thick', 'short', 'thick'],
  hair: ['short', 'side', 'quiff', 'curly', 'buzz', 'bald', 'receding', 'horseshoe', 'combover', 'slick', 'flattop', 'crew', 'curtains', 'topknot', 'twists', 'afro', 'messy'],
  beard: [undefined, undefined, undefined, undefined, undefined, undefined, undefined, 'stubble', 'stubble', 'goatee', 'full', 'pencil', 'chinstrap'],
  marks: [['folds'], ['chin'], ['bags'], ['cleft'], ['crowsfeet'], ['folds', 'chin']],
};
// biome-ignore format: tables
const women: Decks = {
  build: ['slim', 'normal', 'plump', 'normal', 'plump', 'slim'], stature: men.stature,
  skull: ['oval', 'heart', 'long', 'broad', 'heart', 'round', 'oval'], nose: ['fine', 'snub', 'straight', 'round', 'fine', 'pointy'],
  eyeShape: ['lined', 'sultry', 'oval', 'bead', 'lined', 'droopy', 'apart', 'keen'], browShape: ['fine', 'arched', 'arched'],
  hair: ['long', 'wavy', 'bob', 'bun', 'afro', 'pixie', 'beehive', 'perm', 'chignon', 'flick', 'bangs', 'ringlets', 'plait', 'slant', 'ponytail', 'twists'],
  lips: ['#C92F4B', '#C9505E', '#B8405A', '#D0486E'], marks: [['pearls'], ['hoops'], ['mole'], ['drops'], ['freckles'], ['blush'], []],
};
// biome-ignore format: tables
const old: Decks = {
  hairColour: [dye.white, dye.grey, '#D9D6E4'], glasses: [undefined, undefined, 'reading', 'wire', 'round'],
  marks: [['bags', 'folds'], ['crowsfeet', 'folds'], ['bags', 'cheekbones'], ['crowsfeet', 'folds', 'doublechin']],
};
// biome-ignore format: tables
const young: Decks = {
  build: ['slim', 'normal', 'plump', 'normal'], skull: ['round', 'pointed', 'chubby', 'broad', 'round'], nose: ['button', 'snub', 'round'],
  eyeShape: ['round', 'apart', 'bead', 'round', 'oval'], browShape: ['plain', 'fine', 'short'], marks: [['blush'], ['freckles'], ['blush']],
};
const teens: Decks = { ...young, stature: ['short', 'middle'], skull: ['oval', 'heart', 'round', 'pointed'] };
const boysHair: Own['hair'][] = ['messy', 'spiky', 'bowl', 'curly', 'buzz', 'crew', 'side', 'curtains', 'quiff', 'afro'];
const girlsHair: Own['hair'][] = ['pigtails', 'braids', 'bob', 'ponytail', 'puffs', 'bangs', 'plait', 'ringlets', 'long'];

// biome-ignore format: tables
const decks: Record<Age, Decks> = {
  man: men,
  woman: women,
  grandpa: {
    ...men, ...old, browShape: ['bushy', 'thick', 'bushy'], beard: [undefined, undefined, undefined, 'walrus', 'full', 'goatee', 'sideburns'],
    hair: ['fringe', 'horseshoe', 'combover', 'receding', 'wild', 'bald', 'crew', 'slick'],
  },
  grandma: {
    ...women, ...old, lips: ['none', 'none', '#B8405A'], eyeShape: ['oval', 'bead', 'droopy', 'hooded', 'small'],
    hair: ['bun', 'perm', 'chignon', 'beehive', 'pixie', 'bob', 'curly'],
  },
  teenboy: { ...teens, hair: boysHair },
  teengirl: { ...teens, hair: girlsHair },
  boy: { ...young, hair: boysHair },
  girl: { ...young, hair: girlsHair },
  baby: { ...young, glasses: [undefined], hair: ['tuft', 'bald', 'buzz', 'curly'] },
};

/** The same words always give the same number, and similar words very different ones. */
function hash(words: string) {
  let sum = 2166136261;
  for (const letter of `${words}..`) sum = Math.imul(sum ^ (sum >>> 15) ^ letter.codePointAt(0)!, 2246822519);
  return sum >>> 0;
}

/** The card at a place in a shuffled deck: none comes again before all have been dealt, then it is shuffled anew. */
function deal<Card>(deck: readonly Card[], place: number, seed: string): Card {
  const round = Math.floor(place / deck.length);
  const order = deck.map((card, i) => ({ card, rank: hash(`${seed} ${round} ${i}`) })).sort((a, b) => a.rank - b.rank);
  return order[place % deck.length].card;
}

/** Somebody by their place among those of their age, and by their place among all. */
function dealt(age: Age, place: number, among: number, seed: string): Looks {
  const traits = Object.entries({ ...everybody, ...decks[age] });
  const looks: Looks = Object.fromEntries(
    traits.map(([trait, deck]) => [
      trait,
      deal<unknown>(deck, trait === 'skin' ? among : place, `${seed} ${trait === 'skin' || age} ${trait}`),
    ]),
  );
  const female = /woman|girl|grandma/.test(age);
  const kinds = ['plain', 'shirt', 'cardigan', 'jacket', female ? 'dress' : 'hoodie', female ? 'dress' : 'striped'] as const;
  const top = { kind: deal(kinds, place, `${seed} ${age} top`), colour: deal(cloth, among, `${seed} cloth`) };
  const below = female && place % 2 ? 'skirt' : 'trousers';
  // Fair hair is lost against a face of the same tone.
  const blurs = ['olive', 'brown', 'dark'].includes(looks.skin ?? '') && ![dye.black, dye.dark].includes(looks.hairColour ?? '');
  if (blurs && !age.startsWith('grand')) looks.hairColour = place % 2 ? dye.black : dye.dark;
  return { age, ...looks, top, ...(top.kind !== 'dress' && { bottom: { kind: below, colour: deal(dark, among, `${seed} below`) } }) };
}

const passersBy: Age[] = ['man', 'woman', 'man', 'woman', 'grandpa', 'grandma', 'man', 'woman', 'teenboy', 'teengirl'];

/**
 * So many people, no two alike: `crowd(12, 'brides', { age: 'woman', top: { kind: 'wedding' } })`.
 * What `all` says holds for each of them; several ages are mixed.
 */
export function crowd(count: number, seed: string | number, all: Omit<Looks, 'age'> & { age?: Age | Age[] } = {}): Looks[] {
  const { age: wanted = passersBy, ...same } = all;
  const seen: Partial<Record<Age, number>> = {};
  return Array.from({ length: count }, (_, i) => {
    const age = deal([wanted].flat(), i, `${seed} age`);
    const place = seen[age] ?? 0;
    seen[age] = place + 1;
    return { ...dealt(age, place, i, `${seed}`), ...(same.top && { bottom: undefined }), ...same };
  });
}

/** One new person for every word or number: `stranger('baker', { age: 'woman' })`. */
export const stranger = (seed: string | number, own: Looks = {}): Looks => crowd(1, seed, own)[0];
