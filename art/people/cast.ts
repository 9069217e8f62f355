/** The cast: `person({ who: 'bea', face: 'angry' })`. A new member needs an outline that nobody else has: build, skull and hair. */
import type { Garment, Looks, Person } from './person';

export const hairColours = {
  black: '#33283A',
  dark: '#4F3430',
  brown: '#7D4E33',
  chestnut: '#A4532F',
  ginger: '#E0742F',
  blond: '#EDC25A',
  sand: '#C79B5E',
  grey: '#9D99AB',
  white: '#EFEDF5',
  pink: '#F0709F',
  lilac: '#C9B4EC',
  teal: '#2FA7A8',
};

type Own = Required<Looks>;

const body = (age: Own['age'], build: Own['build'], stature: Own['stature'], skin: Own['skin']): Looks => ({ age, build, stature, skin });
const head = (
  skull: Own['skull'],
  nose: Own['nose'],
  eyeShape: Own['eyeShape'],
  browShape: Own['browShape'],
  hair: Own['hair'],
  colour: keyof typeof hairColours,
): Looks => ({ skull, nose, eyeShape, browShape, hair, hairColour: hairColours[colour], marks: [] });
const wear = <const Kind>(kind: Kind, colour: string, second?: string): Garment<Kind> => ({ kind, colour, second });

// biome-ignore format: a table
const members = {
  // ---- Men
  /** The boss: jowls, three strands of hair. */
  arthur: {
    ...body('man', 'big', 'short', 'light'), ...head('pear', 'bulb', 'small', 'thick', 'combover', 'dark'),
    marks: ['doublechin', 'bags'], top: wear('suit', '#4D5C8C', '#F2545B'), bottom: wear('trousers', '#4D5C8C'),
  },
  /** The nice neighbour. */
  ben: {
    ...body('man', 'normal', 'middle', 'fair'), ...head('oval', 'straight', 'bead', 'straight', 'side', 'black'),
    top: wear('shirt', '#8FD0F0'), bottom: wear('trousers', '#B9925E'),
  },
  /** A wardrobe of a man. */
  bruno: {
    ...body('man', 'strong', 'tall', 'tan'), ...head('brick', 'big', 'small', 'joined', 'flattop', 'black'),
    beard: 'stubble', top: wear('undershirt', '#FFFFFF'), bottom: wear('trousers', '#5E7A4A'),
  },
  /** A beanpole who worries. */
  carl: {
    ...body('man', 'slim', 'tall', 'light'), ...head('long', 'long', 'droopy', 'fine', 'receding', 'chestnut'),
    marks: ['bags', 'chin'], top: wear('cardigan', '#D9A441', '#FFF3DC'), bottom: wear('trousers', '#6B5A7A'),
  },
  /** Knows how good he looks. */
  dante: {
    ...body('man', 'strong', 'middle', 'olive'), ...head('chiselled', 'straight', 'keen', 'thick', 'quiff', 'dark'),
    marks: ['cleft'], top: wear('jacket', '#C4413F', '#FFFFFF'), bottom: wear('trousers', '#33385C'),
  },
  /** Reads the small print. */
  eli: {
    ...body('man', 'slim', 'middle', 'dark'), ...head('oval', 'round', 'oval', 'straight', 'crew', 'black'),
    marks: ['chin'], glasses: 'square', top: wear('shirt', '#FFD9E2'), bottom: wear('trousers', '#3F4A78'),
  },
  /** Has something to sell. */
  felix: {
    ...body('man', 'slim', 'middle', 'light'), ...head('gaunt', 'pointy', 'hooded', 'arched', 'slick', 'black'),
    marks: ['cheekbones'], beard: 'pencil', top: wear('suit', '#7A4FB0', '#FFD34E'), bottom: wear('trousers', '#7A4FB0'),
  },
  /** A bear, and a kind one. */
  gus: {
    ...body('man', 'big', 'middle', 'light'), ...head('broad', 'big', 'bead', 'thick', 'short', 'ginger'),
    beard: 'full', top: wear('striped', '#FFF3DC', '#3F8F6B'), bottom: wear('trousers', '#5A4A44'),
  },
  /** Bald and jolly. */
  hugo: {
    ...body('man', 'plump', 'short', 'brown'), ...head('broad', 'snub', 'bead', 'thick', 'bald', 'black'),
    marks: ['doublechin', 'folds'], top: wear('plain', '#FF9F3F'), bottom: wear('trousers', '#4D5C8C'),
  },
  /** Has not slept since Monday. */
  ivan: {
    ...body('man', 'normal', 'middle', 'fair'), ...head('long', 'big', 'hooded', 'straight', 'curtains', 'brown'),
    marks: ['bags'], beard: 'stubble', top: wear('hoodie', '#8A93A8'), bottom: wear('trousers', '#3B4260'),
  },
  /** The artist. */
  jun: {
    ...body('man', 'slim', 'middle', 'tan'), ...head('heart', 'fine', 'keen', 'thick', 'topknot', 'black'),
    beard: 'goatee', top: wear('coat', '#3F8F8A', '#F4E3C8'), bottom: wear('trousers', '#3B3550'),
  },
  /** Easy-going. */
  leo: {
    ...body('man', 'normal', 'tall', 'brown'), ...head('chiselled', 'straight', 'droopy', 'plain', 'twists', 'dark'),
    marks: ['chin'], top: wear('plain', '#5CC46B'), bottom: wear('trousers', '#F0E2C4'),
  },
  /** The clerk who says no. */
  max: {
    ...body('man', 'plump', 'short', 'fair'), ...head('pear', 'pointy', 'close', 'short', 'horseshoe', 'brown'),
    marks: ['forehead'], glasses: 'wire', top: wear('shirt', '#F4EBB0'), bottom: wear('trousers', '#7C6A58'),
  },
  /** A showman. */
  otto: {
    ...body('man', 'plump', 'middle', 'tan'), ...head('square', 'bulb', 'apart', 'arched', 'curly', 'chestnut'),
    beard: 'handlebar', top: wear('jacket', '#2F6FB8', '#FFE9A0'), bottom: wear('trousers', '#8E3B46'),
  },

  // ---- Women
  /** Everybody's aunt. */
  bea: {
    ...body('woman', 'big', 'short', 'light'), ...head('pear', 'snub', 'bead', 'fine', 'perm', 'chestnut'),
    marks: ['blush', 'doublechin', 'pearls'], lips: '#E0566B', top: wear('dress', '#3FA08F'),
  },
  /** The star. */
  cleo: {
    ...body('woman', 'normal', 'tall', 'dark'), ...head('oval', 'snub', 'lined', 'arched', 'afro', 'black'),
    marks: ['hoops'], lips: '#B8405A', top: wear('dress', '#FFC93C'),
  },
  /** A mother with too much to do. */
  dora: {
    ...body('woman', 'normal', 'middle', 'light'), ...head('oval', 'straight', 'droopy', 'fine', 'chignon', 'brown'),
    marks: ['bags'], lips: '#D9707A', top: wear('cardigan', '#E88A6A', '#FFF3DC'), bottom: wear('trousers', '#4B6FB5'),
  },
  /** The strict teacher. */
  faye: {
    ...body('woman', 'slim', 'tall', 'olive'), ...head('long', 'long', 'keen', 'fine', 'bun', 'dark'),
    marks: ['folds'], lips: '#A83A55', glasses: 'winged', top: wear('shirt', '#E6DCFA'), bottom: wear('skirt', '#3F6B5A'),
  },
  /** Knows everybody in the street. */
  gina: {
    ...body('woman', 'plump', 'middle', 'brown'), ...head('broad', 'snub', 'lined', 'arched', 'ringlets', 'dark'),
    marks: ['hoops'], lips: '#B8354F', top: wear('plain', '#F2608A'), bottom: wear('skirt', '#3F5FA0'),
  },
  /** Quiet, and misses nothing. */
  hana: {
    ...body('woman', 'slim', 'middle', 'fair'), ...head('oval', 'fine', 'lined', 'straight', 'bangs', 'black'),
    lips: '#E0707E', top: wear('cardigan', '#8FCBB4', '#FFFFFF'), bottom: wear('skirt', '#F0E2C4'),
  },
  /** Runs before breakfast. */
  iris: {
    ...body('woman', 'strong', 'middle', 'tan'), ...head('heart', 'straight', 'keen', 'straight', 'pixie', 'sand'),
    marks: ['pearls'], lips: '#C9605E', top: wear('undershirt', '#4C9BE8'), bottom: wear('shorts', '#33385C'),
  },
  /** At home out of doors. */
  jade: {
    ...body('woman', 'normal', 'middle', 'light'), ...head('heart', 'snub', 'apart', 'fine', 'plait', 'ginger'),
    marks: ['freckles'], lips: '#DE6A62', top: wear('shirt', '#A9CF7A'), bottom: wear('trousers', '#7A5A3C'),
  },
  /** Keeps the shop, and the change. */
  kim: {
    ...body('woman', 'plump', 'short', 'fair'), ...head('broad', 'snub', 'lined', 'short', 'bob', 'black'),
    marks: ['folds', 'mole'], lips: '#C94A5A', top: wear('apron', '#F2A33B', '#FFF3DC'),
  },
  /** Falls in love weekly. */
  lola: {
    ...body('woman', 'normal', 'middle', 'tan'), ...head('heart', 'fine', 'sultry', 'arched', 'wavy', 'pink'),
    marks: ['drops'], lips: '#C92F5E', top: wear('dress', '#7A5FD8'),
  },
  /** Knows the answer. */
  mira: {
    ...body('woman', 'normal', 'middle', 'brown'), ...head('oval', 'straight', 'oval', 'arched', 'flick', 'black'),
    lips: '#A8384C', glasses: 'wire', top: wear('jacket', '#F4F0E6', '#2FB8B0'), bottom: wear('trousers', '#2F6F78'),
  },

  // ---- The old
  /** Grumbles. */
  ernie: {
    ...body('grandpa', 'slim', 'middle', 'light'), ...head('gaunt', 'big', 'hooded', 'bushy', 'horseshoe', 'white'),
    marks: ['forehead', 'bags', 'cheekbones'], top: wear('cardigan', '#8A7A52', '#F4E3C8'), bottom: wear('trousers', '#5C5870'),
  },
  /** Tells long stories. */
  moss: {
    ...body('grandpa', 'normal', 'tall', 'dark'), ...head('oval', 'round', 'droopy', 'bushy', 'crew', 'white'),
    marks: ['crowsfeet'], beard: 'goatee', top: wear('shirt', '#F2C56B'), bottom: wear('trousers', '#5E6A8A'),
  },
  /** A retired captain. */
  walt: {
    ...body('grandpa', 'big', 'short', 'tan'), ...head('pear', 'big', 'bead', 'bushy', 'receding', 'grey'),
    marks: ['crowsfeet'], beard: 'walrus', top: wear('jacket', '#33487A', '#FFFFFF'), bottom: wear('trousers', '#D9D2C0'),
  },
  /** Small, sweet, not to be crossed. */
  edna: {
    ...body('grandma', 'plump', 'short', 'light'), ...head('chubby', 'round', 'bead', 'fine', 'perm', 'lilac'),
    marks: ['blush', 'folds'], glasses: 'round', top: wear('cardigan', '#F08FA8', '#FFFFFF'), bottom: wear('skirt', '#7A6AA8'),
  },
  /** A lady. */
  nora: {
    ...body('grandma', 'slim', 'tall', 'fair'), ...head('gaunt', 'pointy', 'hooded', 'arched', 'beehive', 'white'),
    marks: ['folds', 'pearls'], lips: '#B8405A', glasses: 'reading', top: wear('coat', '#3F6B8F', '#E9E2F5'), bottom: wear('trousers', '#33385C'),
  },
  /** Has been everywhere. */
  pearl: {
    ...body('grandma', 'normal', 'middle', 'brown'), ...head('heart', 'snub', 'hooded', 'fine', 'pixie', 'white'),
    marks: ['crowsfeet', 'folds', 'drops'], top: wear('cardigan', '#E8773F', '#FFF3DC'), bottom: wear('trousers', '#2F6F78'),
  },

  // ---- The young
  /** All elbows. */
  finn: {
    ...body('teenboy', 'slim', 'middle', 'light'), ...head('long', 'wide', 'close', 'plain', 'messy', 'ginger'),
    marks: ['freckles'], top: wear('hoodie', '#5CC46B'), bottom: wear('trousers', '#4B6FB5'),
  },
  /** Too cool for this. */
  ravi: {
    ...body('teenboy', 'normal', 'short', 'brown'), ...head('heart', 'straight', 'hooded', 'thick', 'spiky', 'black'),
    marks: ['chin'], top: wear('jacket', '#F2A33B', '#33385C'), bottom: wear('trousers', '#33385C'),
  },
  /** Top of the class. */
  zoe: {
    ...body('teengirl', 'normal', 'short', 'tan'), ...head('oval', 'snub', 'apart', 'fine', 'ponytail', 'dark'),
    marks: ['blush'], glasses: 'round', top: wear('school', '#3F5FA0', '#F2545B'), bottom: wear('skirt', '#3F5FA0'),
  },

  // ---- Children
  /** Has just eaten. */
  bo: {
    ...body('boy', 'plump', 'squat', 'fair'), ...head('chubby', 'button', 'bead', 'short', 'bowl', 'black'),
    marks: ['blush'], top: wear('striped', '#FFF3DC', '#F2545B'), bottom: wear('shorts', '#4B6FB5'),
  },
  /** A rascal. */
  milo: {
    ...body('boy', 'slim', 'squat', 'light'), ...head('pointed', 'snub', 'round', 'plain', 'spiky', 'blond'),
    marks: ['freckles', 'plaster'], top: wear('tshirt', '#4C9BE8', '#FFD34E'), bottom: wear('shorts', '#7A5A3C'),
  },
  /** Asks why. */
  theo: {
    ...body('boy', 'normal', 'squat', 'dark'), ...head('round', 'snub', 'apart', 'fine', 'curly', 'black'),
    marks: ['blush'], top: wear('hoodie', '#FFD34E'), bottom: wear('trousers', '#3F8F8A'),
  },
  /** Gets what she wants. */
  lily: {
    ...body('girl', 'normal', 'squat', 'light'), ...head('round', 'button', 'apart', 'fine', 'braids', 'chestnut'),
    marks: ['blush', 'freckles'], top: wear('dress', '#FF8FB1'),
  },
  /** Afraid of nothing. */
  nia: {
    ...body('girl', 'normal', 'squat', 'brown'), ...head('round', 'snub', 'round', 'fine', 'puffs', 'dark'),
    marks: ['blush'], top: wear('tshirt', '#6FD9C0', '#FFFFFF'), bottom: wear('skirt', '#8C6BE0'),
  },
  /** The baby. */
  pip: {
    ...body('baby', 'normal', 'squat', 'tan'), ...head('chubby', 'button', 'apart', 'fine', 'tuft', 'dark'),
    marks: ['blush'], top: wear('pyjamas', '#FFE9A0'),
  },
} satisfies Record<string, Looks>;

export type CastName = keyof typeof members;
export const cast: Record<CastName, Looks> = members;
export const castNames = Object.keys(cast) as CastName[];

/** The whole description of somebody who is called by name. Another top brings its own trousers or skirt. */
export function described(person: Person): Person {
  if (!person.who) return person;
  const member = cast[person.who];
  if (!member) throw new Error(`Nobody in the cast is called "${person.who}"`);
  return { ...member, ...(person.top && { bottom: undefined }), ...person };
}
