/** Who is on the market. `found`: they have noticed the animal beside them. */
import { colours, type Person } from 'art';

/**
 * Stands in the scene under the node name "keeper", which asFound hides, so that he never appears
 * beside his happy self.
 */
export const keeper: Person = {
  age: 'man',
  hair: 'messy',
  hairColour: '#C9622F',
  beard: 'chinstrap',
  nose: 'round',
  hat: 'straw',
  face: 'sobbing',
  top: { kind: 'shirt', colour: '#C9B26A' },
  bottom: { kind: 'shorts', colour: '#8E7A48' },
  pose: 'shock',
  scale: 0.74,
};
/**
 * The spread comes first so that face and pose win over the keeper's own. Clothes and the scale of
 * 0.74 stay shared, which lets this figure take his place at 802, 1502 without a jump in size.
 */
export const happyKeeper: Person = { ...keeper, face: 'laughing', pose: 'cheer' };

/**
 * Face and pose both depend on found. Whatever should look the same before and after has to stay
 * outside those two choices.
 */
export const boy = (found: boolean): Person => ({
  age: 'boy',
  hair: 'bald',
  skin: 'tan',
  face: found ? 'shocked' : 'smug',
  top: { kind: 'striped', colour: colours.red },
  pose: found ? 'shrug' : 'hips',
  scale: 0.58,
});

/**
 * Only the face reacts; she keeps walking, so the swap does not move her limbs.
 */
export const granny = (found: boolean): Person => ({
  age: 'grandma',
  hair: 'bun',
  hairColour: '#D9DCE8',
  face: found ? 'shocked' : 'relieved',
  top: { kind: 'cardigan', colour: colours.violet },
  bottom: { kind: 'skirt', colour: '#B4566B' },
  pose: 'walk',
  scale: 0.56,
  flip: true,
});

/**
 * The pose is spelled out as arms and hands instead of being named, and does not depend on found:
 * his fists stay where they are while the face changes.
 */
export const workman = (found: boolean): Person => ({
  age: 'man',
  skin: 'tan',
  beard: 'stubble',
  browShape: 'joined',
  hat: 'builder',
  face: found ? 'shocked' : 'angry',
  top: { kind: 'builder' },
  pose: {
    arms: [
      [20, -30],
      [92, 40],
    ],
    hands: ['fist', 'fist'],
  },
  scale: 0.48,
  flip: true,
});

export const fruitSeller = (found: boolean): Person => ({
  age: 'woman',
  hair: 'bun',
  hairColour: '#3B2A33',
  face: found ? 'shocked' : 'laughing',
  top: { kind: 'apron', colour: colours.green },
  scale: 0.44,
});

/**
 * Drawn between the back of the bakery and its counter, so the counter covers what lies behind it.
 */
export const baker: Person = {
  who: 'hugo',
  hat: 'cook',
  face: 'asleep',
  top: { kind: 'cook' },
  scale: 0.42,
};

export const cook: Person = {
  age: 'teenboy',
  hair: 'curly',
  skin: 'brown',
  face: 'cheeky',
  top: { kind: 'apron' },
  hat: 'cap',
  scale: 0.44,
};

/**
 * Clothes and pose are left out. The cabin in street.tsx draws nothing but the head of the driver
 * it is given.
 */
export const driver: Person = { age: 'man', face: 'furious', hair: 'side', scale: 0.46 };

/** None of them looks where the animals are. */
export const policeman: Person = {
  who: 'carl',
  stature: 'middle',
  hat: 'police',
  face: 'suspicious',
  top: { kind: 'police' },
  pose: 'think',
  scale: 0.4,
  flip: true,
};
export const bride: Person = { age: 'woman', hair: 'wavy', hairColour: '#D9A441', face: 'love', top: { kind: 'wedding' }, scale: 0.4 };
export const groom: Person = { who: 'eli', face: 'love', top: { kind: 'suit' }, scale: 0.4, flip: true };
export const courier: Person = {
  age: 'teenboy',
  hat: 'cap',
  face: 'scared',
  top: { kind: 'courier' },
  pose: 'run',
  scale: 0.28,
  flip: true,
};
/**
 * The leash comes in as finished markup and is passed on as what she holds. It is drawn from a
 * hand at 0, 0, so it needs no position here.
 */
export const girl = (leash: string): Person => ({
  age: 'girl',
  hairColour: '#C4553B',
  face: 'thinking',
  top: { kind: 'dress', colour: colours.yellow },
  pose: {
    arms: [
      [16, -8],
      [40, 20],
    ],
    hands: ['mitten', 'fist'],
  },
  holds: leash,
  scale: 0.48,
});
export const player: Person = {
  age: 'boy',
  hair: 'spiky',
  hairColour: '#3B2A33',
  face: 'happy',
  top: { kind: 'tshirt', colour: colours.blue },
  pose: 'run',
  scale: 0.3,
};
export const baby: Person = { age: 'baby', face: 'crying', pose: 'floor', scale: 0.5 };
/**
 * The scene draws her in one picture with her skateboard and not as a Passer, so she does not
 * breathe.
 */
export const skater: Person = {
  age: 'teengirl',
  hair: 'bob',
  hairColour: '#6A4C93',
  face: 'cheeky',
  top: { kind: 'hoodie', colour: colours.mint },
  pose: 'dance',
  scale: 0.34,
};

/** She has seen something further left. */
export const runner: Person = {
  age: 'girl',
  hair: 'bob',
  face: 'shocked',
  top: { kind: 'plain', colour: colours.blue },
  pose: 'run',
  scale: 0.5,
  flip: true,
};
