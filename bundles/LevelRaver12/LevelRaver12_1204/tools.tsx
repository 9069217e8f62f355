/** What is on offer, each around its 0, 0 and some 130 large. */
import { both, box, dot, effect, figure, fill, limb, type Person, puff, put, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { qingcheng } from '../cast';
import { dumpling } from '../cast/props';
import * as looks from './looks';

const steel = '#C9D0E4';
/**
 * Tools are drawn upright and turned about 0, 0 at the end, which keeps their paths simple. The
 * scene may turn them again and the two add up: the needle has 60 here and gets another 60 at
 * work.
 */
const tilted = (art: string, turn = 35) => put(art, { turn });

/**
 * The cap ends at -44 and the bottle begins at -46, and the bottle is drawn second, so no gap
 * shows at the neck.
 */
export const lotion =
  solid(box(-13, -70, 26, 26, 5), '#FFC93C') +
  solid(
    'M-11 -46H11V-24Q38 -14 38 14V52Q38 64 26 64H-26Q-38 64 -38 52V14Q-38 -14 -11 -24Z',
    '#6FD08A',
    fill(box(-26, 4, 52, 44, 8), '#FFFDF0'),
  ) +
  shape('M-14 38Q-16 10 16 12Q16 40 -14 38Z', '#4FB06A', 3);
/**
 * The paste goes first so that the nozzle covers its lower end. The tooth sits at y 12, the middle
 * of the blue band from -20 to 44.
 */
export const toothpaste = tilted(
  limb('M0 -52q-14 -10 0 -18t-6 -14', '#8FE8E0', 16) +
    solid(
      'M-12 -50H12V-38L26 -28L32 68H-32L-26 -28L-12 -38Z',
      '#FFFFFF',
      fill('M-40 -20H40V44H-40Z', '#4C9BE8') + stroke('M-32 56H32', 4),
    ) +
    thing('tooth', { size: 40, y: 12 }),
);
/**
 * The remainders scatter the loops without chance, so the picture comes out the same each time.
 * Loop 3 gives 111 % 90 - 45 = -24 and 69 % 70 - 35 = 34; centres stay within 45 across and 35
 * down, inside the puff.
 */
export const steelWool = solid(
  puff(0, 0, 56, 46, 14),
  steel,
  times(16, (i) => stroke(oval(((i * 37) % 90) - 45, ((i * 23) % 70) - 35, 16, 11), 3, '#6E7290')),
);
export const tape =
  limb('M10 40H66', '#FFF3A6', 30) +
  solid(oval(-8, 0, 54), '#FFF3A6') +
  shape(oval(-8, 0, 28), '#D9B27C') +
  shape(oval(-8, 0, 18), '#FFF6E4', 3);
export const needle = tilted(shape('M-6 -30H6L0 84Z', steel, 4) + solid(oval(0, -50, 26), '#F2545B') + dot(-8, -58, 6, '#FFFFFF'), 60);
/**
 * The roller is drawn over the handle and the bracket, hiding where they meet.
 */
export const roller = tilted(
  limb('M0 -8V70', '#7FD8B8', 24) +
    limb('M-48 -46V-14H48V-46', '#FFC93C', 12) +
    solid(box(-42, -68, 84, 44, 20), '#7FD8B8', stroke('M-24 -56H14', 5, '#FFFFFF')),
  25,
);
/**
 * Three colours to a row: number 4 has remainder 1, so it lies at x 0, and being above 2 it goes
 * in the lower row at y 22. A seventh colour would fall on the fourth.
 */
export const palette =
  solid(box(-62, -44, 124, 92, 12), '#4A4468') +
  ['#F2545B', '#FFD34E', '#3FD08A', '#3FA0F0', '#FF8FB1', '#C04FE0']
    .map((colour, i) => shape(oval((i % 3) * 37 - 37, i > 2 ? 22 : -17, 15), colour, 3))
    .join('');
export const glove = thing('boxingGlove', { size: 130, turn: -50 });
/**
 * Smoke, then the heap, then the bowl, whose rim hides the heap's lower edge.
 */
export const soot =
  effect('smoke', { y: -34, scale: 0.42 }) +
  solid('M-52 14Q-20 -30 0 -28T52 14Z', '#4A4458') +
  solid('M-64 10H64Q58 60 22 62H-22Q-58 60 -64 10Z', '#FFFFFF', stroke('M-60 28H60', 7, '#4C7BD8'));
export const crowbar = tilted(
  limb('M10 74L0 56V-44Q0 -72 -26 -66Q-40 -60 -38 -42', '#4C7BD8', 20) + shape('M-46 -44h16l-6 22Z', steel, 4),
  40,
);
/**
 * Teeth 30 wide stand edge to edge from -60 to 60. A bracket is 16 wide and starts 7 in from its
 * tooth, so it is centred, and it is drawn after the wire to sit on top of it.
 */
export const braces =
  shape('M-62 -30Q0 -58 62 -30V-8H-62Z', '#FF7C9C', 5) +
  times(4, (i) => shape(box(i * 30 - 60, -18, 30, 52, 9), '#FFFFFF', 4)) +
  limb('M-70 10H70', '#8B93B5', 11) +
  times(4, (i) => shape(box(i * 30 - 53, 2, 16, 16, 3), steel, 3));
export const drill =
  shape('M-36 -38H-72L-86 -30L-72 -22H-36Z', steel, 4) +
  stroke('M-48 -38l-6 16M-62 -38l-6 16', 3) +
  solid('M14 -10H46L54 44H66V64H8V44H20Z', '#4A4468') +
  solid('M-40 -44L-20 -56H50Q66 -56 66 -30T50 -4H-20L-40 -16Z', '#FFB92E', stroke('M30 -42v24M44 -42v24', 4));
export const honey = thing('honey', { size: 126 });
export const razor = thing('razor', { size: 130 });
export const tongs = tilted(
  both(put(solid(box(-2, -136, 24, 140, 10), '#FF8FB1', fill(box(-2, -128, 10, 66, 2), '#FF5C2E')), { y: 66, turn: 11 })) +
    stroke('M-6 -46q8 -10 0 -18t4 -16', 4, '#FF5C2E'),
);
export const curlers =
  put(looks.curler('#FF8FB1'), { x: -20, y: -34, turn: -20 }) +
  put(looks.curler('#6FD9C0'), { x: 30, y: 4, turn: 30 }) +
  put(looks.curler('#FFD34E'), { x: -24, y: 40 });
/**
 * Exported by itself because the scene also uses it, much enlarged, when the mousse is at work.
 */
export const foam = solid(puff(0, 0, 40, 26, 7), '#FFFFFF');
export const mousse =
  put(foam, { x: -34, y: -48, scale: 0.8 }) +
  shape(box(0, -52, 24, 26, 5), '#FFFFFF', 5) +
  solid(box(-16, -30, 56, 98, 14), '#8C6BE0', fill('M-20 0H44V34H-20Z', '#FFD34E'));
/**
 * Made from the same pieces she wears in the scene, shrunk to a third, so the card follows any
 * change to them.
 */
export const waves = put(looks.bigWaves + looks.ownFace + looks.parting, { y: 14, scale: 0.33 });
/**
 * The one at the back is drawn first and 26 higher; the tray comes last and hides the undersides.
 */
export const dumplings =
  times(3, (i) => put(dumpling(), { x: [0, -30, 30][i], y: i ? 0 : -26, scale: 0.8 })) +
  solid(box(-68, 8, 136, 46, 10), '#E2B262', stroke('M-70 31H70', 4, '#9A6A2E'));
export const mat =
  solid('M-44 -22H56L74 44H-52Z', '#8C6BE0') +
  solid('M-66 -40Q-44 -62 -24 -40L-22 30H-72Z', '#A98CF0') +
  shape(oval(-47, 28, 26, 22), '#C9B4FF') +
  stroke('M-47 28q8 -2 6 6q-16 8 -18 -8q4 -12 20 -8', 3);
export const dumbbell = tilted(limb('M-60 0H60', steel, 18) + both(solid(box(26, -36, 30, 72, 9), '#4A4468')), -20);
/**
 * The picture on the joined card, built from the two cards that make it.
 */
export const dumplingYoga = put(mat, { x: 6, y: 22 }) + put(dumplings, { x: 18, y: -22, scale: 0.7 });

/**
 * The pattern is tied to the start of the slot's name only, so whatever begins with skirt passes.
 * A limb needs something between its name and the dot: armL.cuff would pass, arm.cuff and hairBack
 * would not.
 */
const isGarment = (slot: string) => /^(torso|pelvis|skirt|coat|(arm|leg)\w+\.(cloth|cuff|shoulder|outline))/.test(slot);
/**
 * The garments are taken off a dressed person by leaving out the slots that are not clothing. The
 * settings after the spread win over the person's own, so each outfit hangs straight with its arms
 * alike.
 */
const onHanger = (who: Person) =>
  stroke('M0 -64v-8q12 -6 4 -14', 4) +
  figure(
    {
      ...who,
      scale: 0.36,
      y: 68,
      turn: 0,
      pose: {
        arms: [
          [34, 0],
          [34, 0],
        ],
      },
    },
    { only: isGarment },
  );
/**
 * The order is the contract with the eighth row of cards, which picks 0 as Tracksuit, 1 as Frills
 * and 2 as Robe.
 */
export const outfits = [qingcheng.xiuxian, qingcheng.luolita, qingcheng.hanfu].map(onHanger);
