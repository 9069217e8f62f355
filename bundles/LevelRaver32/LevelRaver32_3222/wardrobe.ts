/** What each thing does to her looks. The numbers are her slots; `toad.tsx` draws them. */
export interface Look {
  off?: readonly number[];
  on?: readonly number[];
}

export const slotOf = (number: number) => `hmj_${number}`;

const head = [36, 33];
const belly = [37, 39];
const limbs = [34, 35, 40, 41, 42, 43];
const smell = [32, 44];

/** By round and option. Eyes sit closer in the egg than in the fruit. */
export const looksOf = (isEgg: boolean): Record<number, readonly Look[]> => ({
  1: [
    { off: head, on: [16] },
    { off: head, on: [13] },
    { off: head, on: [14] },
  ],
  2: [{ on: [2] }, { on: [0] }, { on: [1] }],
  3: [{ on: [isEgg ? 18 : 12] }, { on: [isEgg ? 6 : 4] }, { on: [isEgg ? 5 : 3] }],
  5: [
    { off: limbs, on: [9, 17, 26, 27] },
    { off: limbs, on: [8, 19, 24, 25] },
    { off: limbs, on: [7, 20, 21, 22, 23] },
  ],
  6: [{ off: smell }, { on: [30] }, { on: [31] }],
});

/** The figure round, by the thing that is tapped. */
export const figures: Record<string, Look> = {
  answer123: { off: belly, on: [54] },
  clickAnswer4_1: { off: belly, on: [54, 11] },
  clickAnswer4_2: { off: [37] },
  clickAnswer4_3: { off: [39], on: [38] },
  answer1and2: { off: belly, on: [54, 11] },
  answer1and3: { off: belly, on: [54, 10] },
  answer2and3: { off: belly, on: [38] },
};

const everyLook = [looksOf(true), looksOf(false)].flatMap((looks) => Object.values(looks).flat()).concat(Object.values(figures));
/** What she does not wear at the start: all that a pick brings, and the blush of the happy end. */
export const unworn = [...new Set(everyLook.flatMap(({ on = [] }) => on)), 29];

const cucumber = { name: 'clickAnswer4_1', zone: '4_1Connector' };
const laser = { name: 'clickAnswer4_2', zone: '4_2Connector' };
const rope = { name: 'clickAnswer4_3', zone: '4_3Connector' };

/** Either of the two may be dropped on the other. */
const join = (one: typeof rope, other: typeof rope, makes: string) => [
  { from: one.name, onto: other.name, zone: other.zone, makes },
  { from: other.name, onto: one.name, zone: one.zone, makes },
];
export const joins = [
  ...join(cucumber, laser, 'answer1and2'),
  ...join(cucumber, rope, 'answer1and3'),
  ...join(laser, rope, 'answer2and3'),
  ...join(rope, { name: 'answer1and2', zone: 'connector12' }, 'answer123'),
  ...join(laser, { name: 'answer1and3', zone: 'connector13' }, 'answer123'),
  ...join(cucumber, { name: 'answer2and3', zone: 'connector23' }, 'answer123'),
];
