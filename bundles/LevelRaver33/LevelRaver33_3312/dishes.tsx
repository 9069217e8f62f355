/** What is left of the dinner. */
import { clear, put, shape, solid, stroke, type ThingName, thing } from 'art';

const platter = solid('M-76 0H76Q62 24 32 26H-32Q-62 24 -76 0Z', '#FFFFFF', stroke('M-70 10H70', 5, '#4C7BE0'), 4);
/**
 * The far rim is a separate piece because it goes behind the food while the platter goes in front,
 * so the heap seems to sit inside the dish.
 */
const back = shape('M-76 0A76 14 0 0 1 76 0Z', '#E6EEFF', 5);
/**
 * The raised middle piece comes first, so the two lower ones overlap it.
 */
const several = (name: ThingName) =>
  [
    [0, -34],
    [-30, -12],
    [30, -12],
  ]
    .map(([x, y]) => thing(name, { size: 62, x, y }))
    .join('');
const one = (name: ThingName, turn = 0) => thing(name, { size: 100, y: -26, turn });

const food = {
  peaches: several('peach'),
  prawns: several('shrimp'),
  meat: one('meat', -30),
  cabbage: one('cabbage', 40),
  oranges: several('orange'),
  corn: several('corn'),
  crab: one('crab'),
  lobster: one('lobster', 70),
  mushrooms: several('mushroom'),
  dumplings: several('dumpling'),
};

/** From the bottom of the pile to its top. */
export const dishes = Object.values(food).map((heap) => back + heap + platter);
export const steam = stroke('M-30 0q-12 -14 0 -26t0 -26M0 -8q-12 -14 0 -26t0 -26M30 0q-12 -14 0 -26t0 -26', 7, clear('#FFFFFF', 0.8));
/**
 * The stack looks careless but is the same each time: x runs 0, 6, 12, 3, 9 and then repeats,
 * while each plate stands 20 higher than the last.
 */
export const emptyPlates = Array.from({ length: 10 }, (_, i) =>
  put(back + platter, { x: ((i * 7) % 5) * 3, y: -i * 20, turn: (i % 3) - 1 }),
).join('');
