/** Who else is on the slope: his friend on a snowboard, the girl on skis with her dog, and a granny who outruns them all. */
import {
  animalRig,
  both,
  colours,
  dot,
  figure,
  hand,
  limb,
  type Person,
  puppet,
  put,
  rigOf,
  shade,
  shadow,
  shape,
  skins,
  solid,
  stroke,
} from 'art';
import { knitted, magazine, saying, stone } from './slider';

// ---------------------------------------------------------------- the friend; his board is at 0, 0

const lime = '#B6E04A';
const jumper = '#FFB3CB';

/**
 * Only the head, because the body below is a still picture. The scene lays this over it, so the
 * face can talk for manSay2 and turn glad at the end.
 */
export const friendHead = rigOf(
  {
    age: 'man',
    skull: 'oval',
    skin: 'brown',
    hair: 'curly',
    hairColour: '#2E2438',
    nose: 'wide',
    marks: [],
    face: 'shocked',
    turn: 0.6,
    crop: 'head',
  },
  { scale: 0.58, names: { idle: 'idle', talk: 'talk', glad: saying('laughing') } },
);

/**
 * Both sleeves end just short of the hands put on below: -92, -136 beside -96, -128, and 104, -170
 * beside 112, -170. Move an end and its hand together.
 */
const arms = 'M-34 -186Q-76 -170 -92 -136M34 -186Q70 -170 104 -170';
/**
 * Has no head of its own. The right hand matters to the hooked pole: standing at 300, 688 the
 * friend has it at 412, 518, and the pole at 440, 518 has its fist 28 to the left, so the fist
 * covers the open hand.
 */
export const friend = (
  <>
    {shadow(120, 0, 12, 0.16)}
    {solid('M-124 -14Q-132 10 -96 12H96Q132 10 124 -14Q112 -6 96 -6H-96Q-112 -6 -124 -14Z', '#8C6BE0', '', 4)}
    {both(limb('M18 -92L50 -60L46 -24', '#3E4470', 34) + solid('M28 -30H64Q78 -20 76 -6H28Z', '#FFFFFF', '', 4))}
    {limb(arms, jumper, 24)}
    {solid(
      'M-36 -200H36Q48 -150 42 -88H-42Q-48 -150 -36 -200Z',
      jumper,
      shape('M0 -118C-40 -146 -22 -172 0 -152C22 -172 40 -146 0 -118Z', colours.red, 3),
    )}
    {put(hand('open', { skin: skins.brown, size: 0.85 }), { x: -96, y: -128, turn: 30 })}
    {put(hand('open', { skin: skins.brown, size: 0.95, turned: true }), { x: 112, y: -170, turn: -90 })}
  </>
);

/** Around its own middle. */
export const jacket = put(
  <>
    {limb('M-34 -186Q-70 -172 -86 -146M34 -186Q64 -172 92 -170', lime, 36)}
    {solid(
      'M-40 -204H40Q60 -150 54 -82Q0 -72 -54 -82Q-60 -150 -40 -204Z',
      lime,
      stroke('M-60 -166Q0 -156 60 -166M-60 -138Q0 -128 60 -138M-60 -110Q0 -100 60 -110', 4, shade(lime, 0.3)) + stroke('M0 -204V-76', 5),
    )}
  </>,
  { y: 140 },
);
/**
 * Measured from the board like the friend himself, so it needs no place of its own inside his
 * group. At 58 it starts just outside his jumper, and both adds the mirrored side.
 */
export const shivers = both(stroke('M58 -150l10 8l-10 8l10 8l-10 8l10 8', 5, '#4C9BE8'));

/** Its knot is at 0, 0; it flaps in two pictures. */
const loop = knitted('M-38 -4Q0 20 38 -4');
/**
 * Both tails start at -30, -4 and share one loop, so only the loose end seems to move when the
 * pictures alternate.
 */
export const scarves = [
  knitted('M-30 -4C-70 0 -84 -60 -124 -50S-170 -66 -190 -80') + loop,
  knitted('M-30 -4C-70 -14 -88 -36 -120 -62S-166 -58 -194 -56') + loop,
];

/** The jacket full of wind, on lines that meet at 0, 0. */
export const parachute = (bulge: number) => (
  <>
    {stroke('M0 0L-170 -90M0 0L-120 -142M0 0L-60 -190', 4)}
    {put(
      <>
        {both(limb(`M52 -30Q84 ${-36 - bulge} 96 ${-70 + bulge}`, lime, 30))}
        {solid(
          `M-76 10C-84 ${-100 - bulge} 84 ${-100 - bulge} 76 10Q38 -12 0 4Q-38 -12 -76 10Z`,
          lime,
          stroke('M-80 -20Q0 -46 80 -20M-70 -46Q0 -70 70 -46', 4, shade(lime, 0.3)) + stroke('M0 -90V4', 5),
        )}
      </>,
      { x: -122, y: -146, turn: -42 },
    )}
  </>
);

// ---------------------------------------------------------------- the girl; her skis are at 0, 0

const girl: Person = {
  age: 'woman',
  build: 'plump',
  hair: 'braids',
  hairColour: '#E8B23E',
  nose: 'snub',
  marks: ['blush', 'freckles'],
  eyeShape: 'round',
  face: 'happy',
  brows: 'angry',
  top: { kind: 'hoodie', colour: '#F0569A' },
  bottom: { kind: 'trousers', colour: '#FFF3DC' },
  shoes: '#57407F',
};
/**
 * Hung on the head bone so that they follow the head. The band ends at 100 on either side and the
 * muffs are centred at 102, which closes the join. The skier and the rider both wear them.
 */
const earmuffs = {
  bone: 'head',
  y: -92,
  svg: stroke('M-100 -10C-110 -140 110 -140 100 -10', 14, '#4C9BE8') + both(<circle cx="102" cy="6" r="32" fill="#FFFFFF" />),
};
/**
 * For the rider alone. The finale loops glad on her, while the skier is never asked for more than
 * idle and talk.
 */
const moves = { idle: 'idle', talk: 'talk', glad: saying('laughing') } as const;

/**
 * Drawn without skis, which are a picture apart, so that she can be lifted off them. The same rig
 * stands on the slope and follows the finger.
 */
export const skier = rigOf(
  {
    ...girl,
    pose: {
      arms: [
        [30, 10],
        [56, 40],
      ],
      hands: ['fist', 'fist'],
      legs: [
        [14, -10],
        [14, -10],
      ],
      body: 6,
      turn: 0.8,
    },
  },
  { scale: 0.64, names: { idle: 'idle', talk: 'talk' }, slots: { earmuffs } },
);
/**
 * What comes after the spread wins: the undefined brows take away the angry ones from girl, and
 * smug replaces happy.
 */
export const rider = rigOf(
  { ...girl, brows: undefined, face: 'smug', pose: { sits: 'chair', arms: [{ to: 'knee' }, { to: 'knee' }], turn: 0.4 } },
  { scale: 0.58, names: moves, slots: { earmuffs } },
);

/**
 * Runs from 120 behind x to 250 ahead, then curls up by 24 over another 40. For 14, -8 that is
 * from -106 to 264, with the tip at 304, -32.
 */
const ski = (x: number, y: number) => limb(`M${x - 120} ${y}H${x + 250}q30 0 40 -24`, '#35B8E8', 13);
/**
 * Later strokes cover earlier ones: the shadow lies lowest, then the far ski, then the near one.
 */
export const skis = shadow(200, 70, 14, 0.14) + ski(14, -8) + ski(0, 6);

export const bag = (
  <>
    {stroke('M-24 -22C-20 -70 40 -90 44 -84M24 -22L44 -84', 6, '#8A4A2A')}
    {solid('M-40 -26H40L46 30Q46 40 34 40H-34Q-46 40 -46 30Z', '#C9803E', shape('M-46 -30H46V-2Q0 18 -46 -2Z', '#E8A25A', 4))}
    <circle cy={8} r={8} fill={colours.yellow} stroke="#3B1B20" stroke-width="4" />
  </>
);
/**
 * Reaches down past the bag's upper edge at -26, so it must be painted before the leather, which
 * hides its lower part.
 */
export const peepingMagazine = put(magazine, { x: -8, y: -22, scale: 0.6, turn: -14 });

/** Around its middle, the grip above. */
export const pole = (
  <>
    {limb('M0 -90V104', '#F2545B', 12)}
    {limb('M0 -96V-56', '#3E4470', 22)}
    {solid('M-24 78Q0 62 24 78Q0 92 -24 78Z', colours.yellow, '', 2)}
  </>
);
/** From the friend's fist at 0, 0 to the hood. */
export const hookedPole = (
  <>
    {limb('M-4 -24L40 290', '#F2545B', 12)}
    {put(solid('M-24 0Q0 -16 24 0Q0 14 -24 0Z', colours.yellow, '', 2), { x: 33, y: 236, turn: -7 })}
    {limb('M-4 -28L2 20', '#3E4470', 22)}
    {put(hand('fist', { skin: skins.brown, size: 1.2, turned: true }), { x: -28, turn: -90 })}
  </>
);

/**
 * Has only idle, which serves both the sitting dog and the one being carried.
 */
export const dog = animalRig('shiba', { pose: 'sit', face: 'laugh', names: { idle: 'idle' }, scale: 0.8 });

// ---------------------------------------------------------------- who overtakes them

const granny: Person = {
  age: 'grandma',
  skin: 'tan',
  hair: 'bun',
  hairColour: '#D4D2E0',
  glasses: 'round',
  face: 'smug',
  top: { kind: 'cardigan', colour: '#8C6BE0' },
  bottom: { kind: 'trousers', colour: colours.red },
  shoes: colours.mint,
};
/**
 * Worn by the sprinter as a slot and by the passenger as a worn piece, so a change here shows on
 * both.
 */
const sweatband = { bone: 'head', y: -92, svg: limb('M-94 -56Q0 -84 94 -56', colours.red, 20) };

/**
 * The only animation is run. Pausing it is how the level holds her still while she is dragged.
 */
export const sprinter = rigOf({ ...granny, face: 'laughing', view: 'side' }, { scale: 0.56, names: { run: 'run' }, slots: { sweatband } });

const tea =
  solid('M-22 -44H22L17 6H-17Z', '#FFFFFF', dot(0, -20, 8, colours.red)) + stroke('M-6 -56q-8 -12 0 -22M10 -56q-8 -12 0 -22', 5, '#FFFFFF');
/**
 * A still figure and no rig, unlike the girl on his back, so she has no face to change and is not
 * among the heads that turn glad at the end.
 */
export const passenger = figure(
  {
    ...granny,
    face: 'relieved',
    scale: 0.56,
    holds: tea,
    pose: { sits: 'chair', arms: [{ to: 'knee' }, { to: 'chest', y: -20 }], turn: 0.2 },
  },
  { worn: [{ name: 'sweatband', ...sweatband }] },
);

/**
 * One full turn in 0.7 seconds at an even pace, with a single hop of 12. It ends at 360, which
 * looks the same as 0, so the loop has no visible seam.
 */
export const rollingStone = puppet({
  parts: { stone: { art: stone } },
  animations: { roll: { duration: 0.7, even: true, parts: { stone: { turn: [0, 120, 240, 360], y: [0, -12, 0] } } } },
});
