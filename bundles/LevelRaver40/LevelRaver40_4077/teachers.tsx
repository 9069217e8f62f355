/** The six teachers and the six things of each. What is worn stands on their feet's 0, 0. */
import { bold, both, dot, limb, type Person, put, shape, type ThingName, thing } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import type { Pose } from 'art/people/poses';

/**
 * `worn` is drawn in the teacher's own coordinates, so it can be laid on the figure as it is,
 * while `icon` is scaled and moved until its middle lies near 0, 0.
 */
export interface Kit {
  /** From back to front; "head" and "hand" lie over the face. */
  layer: 'shoes' | 'bottom' | 'top' | 'head' | 'hand';
  worn: string;
  icon: string;
  /** Hair that hangs behind the body. */
  behind?: string;
}
/** A garment hangs on its picture with the sleeves down, whatever the teacher does. */
type Tailor = (teacher: Parts, hanging: Parts) => Kit;

const scale = 1.16;
const wool = '#A8D4FF';
/**
 * It also serves as a teaching pose: Lola and Dora let one arm hang like this.
 */
const down: [number, number] = [16, 14];

/** They sleep as they teach: the hands are up already, and only lack what they are to hold. */
const teacher = (who: Person, arms: Pose['arms'], ...things: Tailor[]) => {
  // The spread comes first, so these settings win over what the person brings. A teacher who has
  // glasses by nature loses them here, and gets them back only as a thing to be put on.
  const dressed: Person = {
    ...who,
    scale,
    glasses: undefined,
    top: { kind: 'plain', colour: wool, altered: () => ({ sleeves: 4, tucked: true }) },
    bottom: { kind: 'trousers', colour: wool },
  };
  // Two figures of the same person: this one has the teaching pose and gives what is worn, the
  // next has both arms down and gives the picture of the top.
  const parts = inParts({ ...dressed, pose: { arms, hands: ['fist', 'fist'] } });
  const hanging = inParts({ ...dressed, pose: { arms: [down, down] } });
  const [x] = parts.at('footRight');
  // The sock is drawn around the right foot's x: the leg runs from x - 24 to x + 24 and the toe
  // reaches towards x + 44.
  const socks = both(shape(`M${x - 24} -34V-14Q${x - 22} -4 ${x - 10} -4H${x + 28}Q${x + 44} -16 ${x + 24} -26V-34Z`, '#FF8FB1', 5));
  // `kit` keeps the order in which the things were passed. The pattern matches beginnings of slot
  // names, so the underwear takes in whatever starts with "leg" or "arm" but leaves the head out.
  return { parts, longJohns: parts.only(/^(neck|torso|pelvis|leg|arm|crook)/) + socks, kit: things.map((make) => make(parts, hanging)) };
};

/** The middle of what is worn at this height, small enough for the strip. */
const shrunk = (art: string, y: number, by: number) => bold(art, { scale: by, y: -y * by });

/**
 * `slots` says what to cut out of the figure once `change` is applied, `by` is the scale of the
 * icon, and `above` moves the icon's centre up from the face. With a face at -500, `above` 56 and
 * `by` 0.34, the height -556 is brought to 0 by a shift of 189.04.
 */
const onHead =
  (slots: RegExp, change: Person, by: number, above = 0): Tailor =>
  (parts) => {
    const worn = parts.only(slots, change);
    // Just these two styles get a part behind the body. The icon then has a white skull between
    // the back and the front hair; for other things it is `worn` alone.
    const behind = change.hair === 'wavy' || change.hair === 'ringlets' ? parts.only(/^hairBack$/, change) : undefined;
    return {
      layer: 'head',
      worn,
      behind,
      icon: shrunk(behind ? behind + parts.only(/^skull$/, { skin: '#FFFFFF' }) + worn : worn, parts.at('face')[1] - above, by),
    };
  };

/**
 * `below` lowers the centre of the icon for a long garment: with hips at -260 it is -340, and -284
 * for the robe with its 56.
 */
const top =
  (garment: Person['top'], by = 0.27, below = 0): Tailor =>
  (parts, hanging) => {
    // Both cuts use the same slots and garment and differ only in the arms. The arms have to come
    // along, since the sleeves follow the pose.
    const [worn, shown] = [parts, hanging].map((one) => one.only(/^(torso|coat|arm|crook)/, { top: garment }));
    return { layer: 'top', worn, icon: shrunk(shown, parts.at('hips')[1] - 80 + below, by) };
  };

const bottom =
  (kind: 'trousers' | 'skirt', colour: string): Tailor =>
  (parts) => {
    // Of the legs only the slots with "cloth" in their names are taken, so a skirt or trousers
    // don't bring a second pair of legs.
    const worn = parts.only(/^(pelvis|skirt|leg.*cloth)/, { bottom: { kind, colour } });
    const hips = parts.at('hips')[1];
    // Trousers are centred between hips and floor, 34 higher than the middle: hips at -260 give
    // -164. A skirt is centred 24 below the hips.
    return { layer: 'bottom', worn, icon: kind === 'skirt' ? shrunk(worn, hips + 24, 0.42) : shrunk(worn, hips / 2 - 34, 0.34) };
  };

/**
 * The height differs from shoe to shoe, so `y` is passed in. A turned shoe, such as the trainer
 * with -32, gets the smaller icon of 66 instead of 76.
 */
const shoes =
  (name: ThingName, y: number, turn = 0): Tailor =>
  (parts) => ({
    layer: 'shoes',
    worn: both(thing(name, { size: 104, x: parts.at('footRight')[0] + 18, y, turn })),
    icon: thing(name, { size: turn ? 66 : 76, turn }),
  });

/**
 * `y` is added to the height of the hand: the handbag's 44 lets it hang below, the scroll's -30
 * lifts it. `size` affects only what is held, not the icon.
 */
const held =
  (side: 'Left' | 'Right', name: ThingName, y: number, size = 124): Tailor =>
  (parts) => {
    const [handX, handY] = parts.at(`held${side}`);
    return { layer: 'hand', worn: thing(name, { size, x: handX, y: handY + y }), icon: thing(name, { size: 78 }) };
  };

/**
 * This is a Tailor itself and is passed without a call. It shares the "hand" layer, so it lies
 * over the robe.
 */
const scarf: Tailor = (parts) => ({
  layer: 'hand',
  worn: put(limb('M24 22V110', '#E0344B', 30) + limb('M-40 4Q0 30 40 4', '#E0344B', 26), { y: parts.at('armRight1')[1] - 16 }),
  icon: thing('scarf', { size: 78 }),
});

/**
 * `as const` keeps each entry a tuple of x, y and colour, which the destructuring in `smock`
 * relies on.
 */
const stains = [
  [-24, -110, '#F2545B'],
  [22, -80, '#4C9BE8'],
  [-16, -48, '#FFD34E'],
  [26, -22, '#5CC46B'],
] as const;
const smock = { sleeves: 4, long: 0.2, paint: <g stroke="none">{stains.map(([x, y, colour]) => dot(x, y, 12, colour))}</g> };

/**
 * Each list runs head, top, a third garment, shoes, left hand, right hand. Ernie's third is the
 * scarf, so read the layer from the kit and not from the position.
 */
export const teachers = [
  teacher(
    { who: 'ernie' },
    [{ to: 'aside' }, { to: 'belly', x: 20 }],
    onHead(/^glasses$/, { glasses: 'round' }, 0.5),
    top({ kind: 'robe', colour: '#6F93B8' }, 0.24, 56),
    scarf,
    shoes('flatShoe', -46),
    held('Left', 'fan', -30),
    held('Right', 'scroll', -30),
  ),
  teacher(
    { who: 'max' },
    [{ to: 'high', x: -26 }, { to: 'belly' }],
    onHead(/^hair$/, { hair: 'side' }, 0.34, 56),
    top({ kind: 'striped', colour: '#FFFFFF', second: '#3F8F6B', altered: () => ({ sleeves: 4 }) }),
    bottom('trousers', '#8A93A8'),
    shoes('shoe', -44),
    held('Left', 'setSquare', -30),
    held('Right', 'thermos', -20),
  ),
  teacher(
    { who: 'lola', hair: 'pixie', hairColour: '#A4532F' },
    [{ to: 'aside' }, down],
    onHead(/^hair$/, { hair: 'wavy' }, 0.28, -14),
    top({ kind: 'jacket', colour: '#FF8FB1' }),
    bottom('skirt', '#7A5FD8'),
    shoes('highHeel', -22),
    held('Left', 'radio', 30),
    held('Right', 'handbag', 44),
  ),
  teacher(
    { who: 'dora' },
    [{ to: 'chest', x: 30 }, down],
    onHead(/^glasses$/, { glasses: 'square' }, 0.5),
    top({ kind: 'suit' }),
    bottom('trousers', '#4D5C8C'),
    shoes('boot', -38),
    held('Left', 'newspaper', -20),
    held('Right', 'briefcase', 46),
  ),
  teacher(
    { who: 'dante', hair: 'buzz' },
    [{ to: 'mouth', x: 6, y: -34 }, { to: 'high' }],
    onHead(/^hat$/, { hat: 'cap', hatColour: '#F2545B' }, 0.3, 76),
    top({ kind: 'hoodie', colour: '#FF9F3F' }, 0.24),
    bottom('trousers', '#3FA05F'),
    shoes('trainer', -22, -32),
    held('Left', 'whistle', -56, 96),
    held('Right', 'basketball', -70),
  ),
  teacher(
    { who: 'jun', hair: 'buzz', hairColour: '#E0742F' },
    [{ to: 'belly', x: 20 }, { to: 'high' }],
    onHead(/^hair$/, { hair: 'ringlets' }, 0.25),
    top({ kind: 'plain', colour: '#FFFFFF', altered: () => smock }),
    bottom('trousers', '#B56FC8'),
    shoes('hikingBoot', -40),
    held('Left', 'palette', -24),
    held('Right', 'paintbrush', -16),
  ),
];
