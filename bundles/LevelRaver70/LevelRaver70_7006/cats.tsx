/** Who lies in wait, and as what. Each is drawn around where it stands. */
import { type AnimalName, animal, around, both, box, colours, dot, fill, limb, put, shade, shape, solid, stroke, thing } from 'art';
import { discs } from 'art/places/brush';
import * as bakes from './bakes';
import { china, crumb, crust, honey, icing, rye, sacking } from './bakes';

/**
 * A cat's place in the list is its identity: index i becomes the nodes `before` and `#cat` with
 * the number i + 1, its seat at the party and its mood. The level class also gives answers 9 and
 * 10 lines of their own, so a new cat in the middle would shift all of these.
 */
export interface Cat {
  /**
   * In the shop's coordinates, 1120 by 1624. `face` and `reach` are offsets from here, so a cat
   * can be moved by changing this alone.
   */
  at: readonly [x: number, y: number];
  /** The middle of the face, from there. */
  face: readonly [x: number, y: number];
  /** What can be tapped: left, top, width, height. */
  reach: readonly [number, number, number, number];
  /**
   * A kitten is scaled up wherever it is drawn: by 1.1 as a head, and to 0.95 where other party
   * guests get 0.72.
   */
  breed: AnimalName;
  /**
   * It colours both the head that comes out and the guest at the party, so it should match the
   * ears and tail drawn in `art`.
   */
  colour?: string;
  /** The head that comes out is so many times as large as the others. */
  large?: number;
  /** A face of its own, where no head would fit. */
  awake?: string;
  /** Ears or a sleeping face give it away until it is found; `hint` leaves them out then. */
  art: (hint: (art: string) => string) => string;
}

/**
 * One ear is drawn at `apart` and mirrored. The outline is divided by `size` to cancel the
 * scaling: at 0.8 it is 6.25 wide before and 5 after, like the outlines around it.
 */
const ears = (y: number, apart: number, colour: string, size = 1) =>
  both(put(shape('M-15 10L7-20L17 14Z', colour, 5 / size), { x: apart, y, scale: size }));
/** Shut eyes, a nose and whiskers, which could be the baker's cuts. */
const asleep = (x: number, y: number, colour: string, scale = 1) =>
  put(both(stroke('M10-6q8 7 16 0M0 6q4 8 10 2M28 6l12-2M28 12l11 3', 3.4, colour)) + fill('M-4 1H4L0 7Z', colour), { x, y, scale });
/**
 * A darker dashed line along the same path makes the stripes. It is 6 narrower than the tail, 9
 * for the usual 15, so the width has to stay above 6.
 */
const tail = (d: string, colour: string, width = 15) =>
  limb(d, colour, width) + <path d={d} fill="none" stroke={shade(colour, 0.25)} stroke-width={width - 6} stroke-dasharray="5 12" />;
const paw = (x: number, y: number, colour: string) =>
  shape(box(x - 12, y - 8, 24, 16, 8), colour, 3.5) + stroke(`M${x - 4} ${y + 2}v5M${x + 4} ${y + 2}v5`, 2);

/**
 * The same value as the dome in bakery.tsx, so that the cat's fur and the oven's bricks agree.
 */
const brick = '#D9805E';
const owl = '#8A6A9A';
const dough = '#FFF0D2';
const dusk = '#8AA888';

export const cats: Cat[] = [
  {
    // The oven has been purring since four.
    at: [226, 690],
    face: [0, -24],
    reach: [-170, -180, 340, 260],
    breed: 'tomcat',
    colour: brick,
    awake:
      both(
        fill('M92-120L144-162L154-76Z', icing) +
          shape(discs([[62, -34, 42]]), '#FFF3B0') +
          fill('M56-66q22 32 0 64q-22-32 0-64Z', '#3B1B20') +
          dot(46, -48, 7, '#FFFFFF') +
          stroke('M90 26l76-16M92 44l74 8M0 26q8 34 44 16', 6) +
          shape('M40 84l16 36l12-22Z', '#FFFFFF', 4),
      ) + shape('M-20 4H20L0 28Z', icing, 5),
    // All of it is a hint, because the oven itself belongs to the shop. Once found, nothing is
    // left of this, and `awake` is drawn over the dome instead.
    art: (hint) =>
      hint(
        both(stroke('M34-30q26 22 52 0', 6, '#A8543E') + stroke('M84 22l52-10M86 40l50 6', 4, '#A8543E')) +
          fill('M-15 4H15L0 22Z', '#A8543E'),
      ),
  },
  {
    at: [632, 540],
    face: [0, -46],
    reach: [-58, -98, 116, 104],
    breed: 'tomcat',
    colour: crust,
    // The hint sits inside the loaf's marks: asleep, the loaf has short cuts and a face; found,
    // the cuts stay and the face is gone. The ears are added before the loaf, which hides their
    // lower edges.
    art: (hint) =>
      hint(ears(-76, 34, crust, 0.8)) +
      bakes.loaf(stroke('M-12-80v14M0-80v18M12-80v14', 5, crumb) + hint(asleep(0, -40, '#B9703A'))) +
      tail('M46-8Q20 0-6-6', crust, 13),
  },
  {
    // It has turned its back.
    at: [966, 540],
    face: [0, -44],
    reach: [-58, -90, 116, 148],
    breed: 'cat',
    colour: rye,
    // The usual cuts stay, so just ears and tail tell it from a real cob. The tail hangs 50 below
    // the board's edge, and `reach` goes down to 58 to take it in.
    art: (hint) => hint(ears(-64, 26, rye, 0.6)) + bakes.cob() + tail('M0-8Q-4 40 22 50Q38 54 40 40', rye, 13),
  },
  {
    // Cats are a liquid.
    at: [578, 700],
    face: [0, -96],
    reach: [-50, -104, 100, 108],
    breed: 'tomcat',
    colour: honey,
    // The marks replace the label with two paw prints, at -12 and 20. They are no hint and remain
    // on the jar when the cat is out.
    art: (hint) =>
      bakes.jar(
        honey,
        hint(asleep(4, -52, '#C9791E', 0.85) + both(stroke('M14-68l10-12l6 14', 3, '#C9791E'))) +
          [-12, 20]
            .map(
              (x) => dot(x, -16, 6, '#F2848E') + dot(x - 8, -25, 3, '#F2848E') + dot(x, -28, 3, '#F2848E') + dot(x + 8, -25, 3, '#F2848E'),
            )
            .join(''),
      ),
  },
  {
    at: [888, 700],
    face: [0, -62],
    reach: [-78, -100, 150, 104],
    breed: 'persian',
    colour: china,
    // The tail is the spout. It and the handle are painted before the pot so that the body covers
    // where they join, and the whiskers are in the blue of the pattern. The tail is outside the
    // hint, so the pot still has its spout afterwards.
    art: (hint) =>
      limb('M36-56Q70-62 64-34Q58-18 36-20', china, 11) +
      tail('M-36-20Q-66-22-62-52Q-62-70-76-72', china) +
      hint(ears(-70, 22, china, 0.7)) +
      solid(
        'M-28 0Q-52-14-46-44Q-38-74 0-74T46-44Q52-14 28 0Z',
        china,
        stroke('M-44-12q11-10 22 0t22 0t22 0t22 0', 4, '#4C7FC8') + hint(both(stroke('M20-46l22-6M20-39h24M20-32l22 6', 3, '#4C7FC8'))),
        5,
      ) +
      shape(discs([[0, -80, 7]]), '#4C7FC8', 3.5),
  },
  {
    at: [606, 860],
    face: [0, -48],
    reach: [-64, -92, 128, 100],
    breed: 'kitten',
    colour: crust,
    large: 1.3,
    // A croissant has no marks by default, so the sleeping face is the only thing on it. The head
    // that comes out is 0.7 * 1.3 = 0.91, and as a kitten's it becomes 1.001.
    art: (hint) => hint(ears(-60, 18, crust, 0.6)) + bakes.croissant(hint(asleep(0, -38, '#96562E', 0.66))) + both(paw(52, -4, crumb)),
  },
  {
    at: [930, 860],
    face: [38, -100],
    reach: [-6, -140, 96, 140],
    breed: 'siamese',
    // The slice on the left is real and stays. The one on the right is a hint as a whole, ears and
    // all, and the head takes its place at 38, -100. The toaster is added after both slices, so
    // they seem to stick in it.
    art: (hint) =>
      put(bakes.toast(), { x: -40, y: -52 }) +
      hint(put(ears(-66, 22, crust, 0.65) + bakes.toast(asleep(0, -36, '#C98F52', 0.66)), { x: 38, y: -52 })) +
      bakes.toaster +
      paw(20, -60, crumb) +
      paw(56, -60, crumb),
  },
  {
    // Years of yoga.
    at: [676, 300],
    face: [30, 76],
    reach: [-60, 4, 124, 112],
    breed: 'cat',
    colour: '#B9703A',
    large: 0.85,
    // The face is small enough to pass for a lump in the dough. It sits at 30, 78, near the middle
    // of `face`, so the head comes out where the lump was.
    art: (hint) =>
      bakes.pretzel() +
      paw(-32, 86, crumb) +
      hint(put(ears(-14, 11, '#B9703A', 0.55) + shape(discs([[0, 0, 21]]), '#B9703A', 5) + asleep(0, 0, crumb, 0.5), { x: 30, y: 78 })),
  },
  {
    // It hangs by its tail.
    at: [440, 410],
    face: [0, 4],
    reach: [-60, -76, 120, 116],
    breed: 'cat',
    colour: '#5F9A86',
    // The cord starts at -410, which is the top of the shop from y 410, and ends where the tail
    // hooks on. The ears are turned by 180 because the cat hangs upside down; the shade is added
    // last and covers their bases.
    art: (hint) =>
      stroke('M0-410V-140', 4) +
      tail('M0-60V-130q0-16 12-12', '#5F9A86', 13) +
      hint(put(ears(-6, 34, '#5F9A86', 0.8), { turn: 180 })) +
      bakes.shade('#5F9A86'),
  },
  {
    // The real one is in the bin.
    at: [928, 1004],
    face: [0, -78],
    reach: [-62, -128, 124, 132],
    breed: 'calico',
    large: 1.15,
    // The figure itself is no hint and stays; the drop beside its head is the part that goes when
    // the calico comes out.
    art: (hint) =>
      tail('M30-14Q76-6 70 30', '#FFFFFF') +
      thing('luckyCat', { y: -62, size: 124 }) +
      hint(shape('M-52-108q-12 20 0 20t0-20Z', '#9FE6F5', 3)),
  },
  {
    at: [122, 352],
    face: [0, -6],
    reach: [-54, -60, 108, 170],
    breed: 'cat',
    colour: owl,
    // The dial, its hands and the tail that serves as a pendulum stay, while the ears, eyes and
    // beak are hints. The head is put at 0, -6, above the dial at 52.
    art: (hint) =>
      tail('M0 80Q-4 120 16 130', owl) +
      hint(ears(-36, 26, owl, 0.9)) +
      solid('M-40-20Q-40-42 0-42T40-20Q56 96 0 96T-40-20Z', owl, both(stroke('M44 20Q28 50 40 80', 3)), 5) +
      shape(discs([[0, 52, 27]]), '#FFF6E6', 3.5) +
      put(around(4, stroke('M0-23v4', 2.5)) + stroke('M-10 6L0 0V-16', 3.5), { y: 52 }) +
      hint(
        both(shape(discs([[18, -12, 15]]), colours.yellow, 3.5) + stroke('M18-20v16', 5) + stroke('M22 10l28-4M22 14l26 6', 2)) +
          shape('M-7 2H7L0 18Z', colours.orange, 3),
      ),
  },
  {
    at: [590, 1166],
    face: [0, -72],
    reach: [-50, -114, 100, 116],
    breed: 'persian',
    // The hint takes the cream and its cherry along with the face, so a found cat sits in an empty
    // cup.
    art: (hint) =>
      hint(ears(-88, 24, '#FFFFFF', 0.65) + bakes.whip('#FFFFFF', both(dot(13, -68, 4.5)) + fill('M-4-61H4L0-55Z', '#F2848E'))) +
      bakes.cup('#7FC4D8'),
  },
  {
    at: [812, 1166],
    face: [0, -60],
    reach: [-50, -106, 100, 108],
    breed: 'cat',
    colour: icing,
    // Whiskers and eyes keep clear of the hole, which the doughnut paints over its marks.
    art: (hint) =>
      hint(ears(-82, 24, crust, 0.65)) +
      bakes.doughnut(icing, hint(both(stroke('M9-64q7 6 14 0M20-46l14-3M20-40l13 4', 3.4, '#B9587A')))) +
      both(paw(22, -6, crumb)),
  },
  {
    at: [950, 1166],
    face: [-26, -42],
    reach: [-70, -94, 150, 96],
    breed: 'tuxedo',
    colour: '#7A4A3A',
    // Ears and head are moved to -26, the middle of the roll's round end, and not to the middle of
    // the whole roll.
    art: (hint) =>
      tail('M60-24Q88-30 80-66', '#7A4A3A', 13) +
      hint(put(ears(-70, 19, '#7A4A3A', 0.85), { x: -26 })) +
      bakes.swissRoll('#7A4A3A') +
      bakes.spiral +
      paw(-44, -4, crumb) +
      paw(-10, -4, crumb),
  },
  {
    // Third from the bottom.
    at: [502, 1004],
    face: [0, -56],
    reach: [-66, -122, 132, 124],
    breed: 'tomcat',
    colour: '#F2C478',
    // The cat is a layer of the stack: pancakes at -10 and -29 reach up to -49, its body fills -76
    // to -48, and the next pancake rests on -76. Changing one thickness means shifting everything
    // above it.
    art: (hint) =>
      shape('M-72-10H72L52 2H-52Z', china, 4) +
      bakes.pancake(-10) +
      bakes.pancake(-29, 3) +
      tail('M54-60Q84-58 78-28', '#F2C478', 13) +
      solid(box(-62, -76, 124, 28, 14), '#F2C478', hint(asleep(0, -64, '#A8663C', 0.7)), 3) +
      bakes.pancake(-76, -2) +
      both(paw(42, -46, crumb)) +
      shape('M-40-96H36q2 18-8 16t-10-6q-4 16-14 2t-18 0q-10 6-26-12Z', '#B9703A', 3) +
      shape(box(-14, -110, 28, 16, 4), colours.yellow, 3.5),
  },
  {
    at: [318, 1230],
    face: [0, -232],
    reach: [-46, -290, 92, 200],
    breed: 'siamese',
    colour: crust,
    large: 0.9,
    // The cat is the upright one in the middle. The basket is added after the bread and hides the
    // lower ends, and `reach` covers mostly what shows above its rim, from -290 to -90.
    art: (hint) =>
      put(bakes.baguette(), { x: -22, y: -4, turn: -11, scale: 0.92 }) +
      put(bakes.baguette(), { x: 22, y: -4, turn: 11, scale: 0.88 }) +
      hint(ears(-264, 12, crust, 0.55)) +
      bakes.baguette() +
      bakes.basket(66, 104) +
      both(paw(14, -104, crumb)),
  },
  {
    at: [184, 1390],
    face: [0, -120],
    reach: [-70, -176, 140, 176],
    breed: 'tomcat',
    colour: sacking,
    large: 1.3,
    // The ears are painted behind the sack and poke out at its upper corners. With `large` the
    // head is drawn at 0.91 and not the usual 0.7.
    art: (hint) => tail('M60-12Q104-6 100-44', sacking, 17) + hint(both(shape('M26-140L58-176L58-120Z', sacking, 5))) + bakes.sack(),
  },
  {
    // Left in a warm place to rise.
    at: [866, 1318],
    face: [0, -74],
    reach: [-72, -122, 144, 124],
    breed: 'tomcat',
    colour: dough,
    large: 1.1,
    // The bowl is added after the dough so that it seems to lie in it, and the arms come after the
    // bowl because they hang over its rim.
    art: (hint) =>
      hint(ears(-96, 32, dough, 0.7)) +
      solid('M-62-50Q-62-104 0-104T62-50Z', dough, hint(asleep(0, -76, '#D2B88E')), 5) +
      solid('M-70-54H70Q66-8 30 0H-30Q-66-8-70-54Z', '#6F9AD8', stroke('M-70-34H70', 6, '#FFFFFF')) +
      limb('M-40-58V-28M44-58V-18', dough, 19) +
      stroke('M-43-26v6M-37-26v6M41-16v6M47-16v6', 2),
  },
  {
    // Mice have round ears.
    at: [680, 1372],
    face: [8, -14],
    reach: [-70, -66, 150, 104],
    breed: 'tuxedo',
    large: 1.2,
    // This is the mouse's shadow, laid on the floor to the right of where he stands at 530, 1396.
    // The long part and the tail stay; the head with its pointed ears is the hint, and a real head
    // takes its place.
    art: (hint) =>
      fill('M-160 14Q-90-34 0-22L10 22Q-80 40-160 28Z', dusk) +
      stroke('M-110 28q30 22 76 8', 9, dusk) +
      hint(fill('M-20 0Q-22-24-4-32L6-62L26-38L44-36L72-54L68-18Q72 24 24 26Q-18 26-20 0Z', dusk) + asleep(24, -6, '#B9D2A8', 0.85)),
  },
];

/**
 * Moods go round by index, so the fifth cat looks like the first: 4 % 4 is 0.
 */
const moods = ['smug', 'laugh', 'happy', 'silly'] as const;
export const head = ({ breed, colour }: Cat, i: number, scale = 0.62) =>
  animal(breed, { crop: 'head', colour, face: moods[i % 4], scale: breed === 'kitten' ? scale * 1.1 : scale });

/**
 * Passing each hint through unchanged gives the disguise with its giveaways; `found` answers with
 * an empty string and gets the same drawing without them.
 */
export const lyingLow = ({ art }: Cat) => art((hint) => hint);
/**
 * The head is added last and so covers the disguise. `awake` replaces it altogether, in which case
 * `face` and `large` have no effect here.
 */
export const found = (cat: Cat, i: number) =>
  cat.art(() => '') + (cat.awake ?? put(head(cat, i, 0.7 * (cat.large ?? 1)), { x: cat.face[0], y: cat.face[1] }));
