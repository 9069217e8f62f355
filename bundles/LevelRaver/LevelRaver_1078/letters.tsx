/** The eleven letters, and the men who wrote them. */
import { box, colours, crowd, fill, inside, type Person, person, put, shape, stroke, thing } from 'art';
import { heart } from 'art/effects/parts';

interface Rival {
  /**
   * Also decides whether banknotes stick out of his letter.
   */
  sum: number;
  /** He seals his letter with his trade. */
  seal: Parameters<typeof thing>[0];
  /**
   * Colours the envelope and the background of his snapshot, so that the two can be matched.
   */
  paper: string;
  looks: Person;
}

/** By hiding place, in the order of their captions. */
export const rivals = {
  Bed: { sum: 1314, seal: 'moon', paper: '#C9D6FF', looks: { hat: 'beanie', hatColour: colours.blue, top: { kind: 'pyjamas' } } },
  Paint: { sum: 5200, seal: 'palette', paper: '#FFE9A8', looks: { hair: 'wild', beard: 'handlebar', top: { kind: 'striped' } } },
  TrashCan: { sum: 6, seal: 'coin', paper: '#FFB8CC', looks: { hat: 'tophat', beard: 'walrus', top: { kind: 'suit' } } },
  BearDoll: { sum: 9999, seal: 'bone', paper: '#B8F0DC', looks: { glasses: 'round', top: { kind: 'doctor' } } },
  Pocket: { sum: 888, seal: 'thread', paper: '#FFD0DE', looks: { glasses: 'reading', beard: 'pencil' } },
  Cabinet: { sum: 6666, seal: 'saw', paper: '#FFD9A8', looks: { beard: 'full', hat: 'cap', top: { kind: 'apron' } } },
  Hand: { sum: 520, seal: 'laptop', paper: '#FFC2D6', looks: { glasses: 'square', hair: 'bowl', top: { kind: 'hoodie' } } },
  Shoe: { sum: 250, seal: 'muscle', paper: '#C4E8FF', looks: { hair: 'flattop', build: 'strong', top: { kind: 'undershirt' } } },
  Floor: { sum: 12000, seal: 'pickaxe', paper: '#FFE27A', looks: { hat: 'builder', beard: 'stubble', top: { kind: 'builder' } } },
  Drawer: { sum: 8000, seal: 'scissors', paper: '#E4CCFF', looks: { hair: 'quiff', hairColour: colours.violet } },
  Desk: { sum: 157, seal: 'pretzel', paper: '#FFF3DC', looks: { hat: 'cook', beard: 'moustache', top: { kind: 'cook' } } },
} satisfies Record<string, Rival>;
export type HidingPlace = keyof typeof rivals;
/**
 * Keeps the order in which rivals is written. manOf picks from the crowd by this index, so moving
 * an entry gives several men a different face.
 */
export const hidingPlaces = Object.keys(rivals) as HidingPlace[];

export const envelope = (paper: string) => shape(box(-42, -26, 84, 56, 6), paper, 5) + stroke('M-40 -23L0 8L40 -23', 4);
/**
 * The line is divided by the scale that later shrinks it: at 0.22 it is drawn about 15.9 wide and
 * ends up at 3.5 again, whatever the size of the heart.
 */
export const smallHeart = (x: number, y: number, scale: number, colour: string = colours.red) =>
  put(shape(heart, colour, 3.5 / scale), { x, y, scale });
export const note = (x: number, y: number, turn: number) =>
  put(shape(box(-18, -28, 36, 56, 3), '#8EDB8A', 4) + <ellipse rx={9} ry={13} fill="#3F9E5A" />, { x, y, turn });

/** The money sticks out. */
export function letter(place: HidingPlace, turn = 0) {
  const { sum, seal, paper } = rivals[place];
  // Of the sums above, 6 alone stays without notes; 157 already gets them. They rise to about y
  // -46, some 20 above the envelope.
  const notes = sum > 100 ? note(-14, -18, -14) + note(14, -16, 16) : '';
  // The notes go first so that the envelope hides their lower halves.
  return put(notes + envelope(paper) + smallHeart(-27, 16, 0.22) + thing(seal, { size: 38, x: 6, y: 8 }), { turn });
}

/** Only a pink corner gives a hiding place away. */
export const corner = (x: number, y: number, turn = 0) =>
  put(shape('M-22 0L0 -26L26 0Z', '#FFC2D6', 4) + smallHeart(1, -9, 0.13), { x, y, turn });

const men = crowd(hidingPlaces.length, 'admirers', { age: 'man' });

/**
 * His looks override what the crowd gave him, and what they leave open, such as the top of
 * Pocket's man, stays as drawn there. The turn comes last, so he faces front in any case.
 */
const manOf = (place: HidingPlace): Person => ({ ...men[hidingPlaces.indexOf(place)], ...rivals[place].looks, turn: 0 });

/** He looks out of the floor to see whether it has arrived. */
export const miner = inside(
  'M-70 -140H70V22L26 20L2 33L-26 20L-70 24Z',
  person({ ...manOf('Floor'), face: 'love', extra: 'none', crop: 'bust', scale: 0.36, y: 50 }),
);

/** The snapshot that he put in, hanging from its peg at 0, 0. */
export function portrait(place: HidingPlace, face: Person['face']) {
  const { seal, paper } = rivals[place];
  const window = box(-35, 10, 70, 76, 2);
  // With any other face the spread adds nothing, and the man keeps the extra that goes with it.
  const man: Person = { ...manOf(place), face, ...(face === 'love' && { extra: 'none' }) };
  return (
    <>
      {shape(box(-41, 4, 82, 94, 4), '#FFFFFF', 4)}
      {inside(window, fill(window, paper), person({ ...man, crop: 'bust', scale: 0.27, y: 100 }))}
      {thing(seal, { size: 32, x: 26, y: 86 })}
    </>
  );
}
/**
 * Reaches from -14 to 14, while the snapshot starts at 4, so it grips the upper edge if drawn on
 * top.
 */
export const peg = shape(box(-5, -14, 10, 28, 3), colours.red, 3);
