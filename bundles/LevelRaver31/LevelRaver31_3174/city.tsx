/** The boy who has everything but company. His feet stand on 0, 0, and so do those of all his parts. */
import {
  both,
  box,
  colours,
  figure,
  fill,
  glow,
  ink,
  inked,
  limb,
  type Person,
  puppet,
  put,
  rigOf,
  shade,
  shadow,
  solid,
  stroke,
  thing,
} from 'art';
import { faceOf, isLeftArm, isLook, isRightArm, isTrunk, only, speaking } from './parts';

/**
 * Draws the rich boy in layers that can be swapped, then his desk and computer, his two bears, his
 * parents and his grown self. One description, boy, feeds the body, the face, the talking mouth
 * and the arms; slot filters from parts.tsx cut it up so that one right arm and one left arm fill
 * the gaps the body leaves. The layers fit because they share pose, scale and origin, so change
 * those here and not in a single layer. The photo reuses the same people in miniature, and
 * gifts.tsx puts it in a frame.
 */
const boy: Person = {
  age: 'boy',
  hair: 'side',
  hairColour: '#54303C',
  eyes: 'sad',
  brows: 'sad',
  mouth: 'frown',
  scale: 0.9,
  top: { kind: 'suit', colour: '#F5B63E', second: colours.red },
  bottom: { kind: 'shorts', colour: '#E79A2C' },
  shoes: '#3A3357',
  pose: {
    arms: [{ to: 'belly', x: 0, y: -14 }, [16, -12]],
    hands: ['fist', 'mitten'],
    legs: [
      [4, 0],
      [4, 0],
    ],
    turn: -0.3,
    head: -4,
  },
};
/**
 * Without a face and two arms drawn along with it, this figure has gaps, since those slots are
 * filtered out here.
 */
export const body = figure(boy, { only: (slot) => !isLook(slot) && !isLeftArm(slot) && !isRightArm(slot) });
export const face = faceOf(boy);
/**
 * The boy names no skin, so the patch that hides his closed mouth takes the light tone. It has to
 * be drawn over the face.
 */
export const mouth = speaking(boy);

// ---------------------------------------------------------------- in his right hand

const tin = (
  <>
    {solid('M-22 -18H22L17 20Q0 28 -17 20Z', '#C9D2E4', stroke('M-22 -4Q0 4 22 -4M-19 10Q0 18 19 10', 3.5, '#8A96B8'), 5)}
    <ellipse cy="-18" rx="22" ry="8" {...inked('#8A96B8', 5)} />
  </>
);
/**
 * The tin comes along with the arm because the right arm's filter also lets through slots that
 * start with "held".
 */
const wired: Person = { ...boy, holds: put(tin, { y: 34, scale: 1.05 }) };
export const handWithTin = figure(wired, { only: isRightArm });
/**
 * The old pose is spread in before the arms are replaced, which keeps the legs, turn and head, and
 * so the shoulder, in line with the body. The arms are replaced as a pair, so the left one has to
 * be repeated.
 */
const calling: Person = {
  ...boy,
  holds: thing('phone', { size: 66, x: 4, y: -22, turn: 14 }),
  pose: {
    ...(boy.pose as object),
    arms: [
      { to: 'belly', x: 0, y: -14 },
      { to: 'cheek', x: 22, y: -6 },
    ],
  },
};
export const handWithPhone = figure(calling, { only: isRightArm });

/** Nobody holds the other end. */
const loose = 'M0 0C-2 18 24 -10 36 6S66 14 58 -2S40 4 50 14';
/**
 * The wide stroke goes first and shows as a rim of 2 on both sides of the pale one: 7 less 3,
 * halved.
 */
export const string = stroke(loose, 7) + stroke(loose, 3, '#FFF3DC');
/**
 * A larger bend gives a taller and deeper arc: 0 runs from -14 to 14 and 8 from -22 to 22.
 */
const waves = (bend: number) => `M0 ${-14 - bend}Q${14 + bend} 0 0 ${14 + bend}`;
export const ringing = puppet({
  parts: {
    near: { art: stroke(waves(0), 11) + stroke(waves(0), 5, '#BFE6FF') },
    far: { art: stroke(waves(8), 11) + stroke(waves(8), 5, '#BFE6FF'), at: [16, 0] },
  },
  animations: { animation: { duration: 0.6, parts: { near: { wide: [0.8, 1.1, 0.8] }, far: { x: [-3, 4, -3] } } } },
});

// ---------------------------------------------------------------- in his left hand

const arm = figure(boy, { only: (slot) => isLeftArm(slot) && !slot.startsWith('hand') });
/**
 * The hand is kept apart from the arm so that a toy can be drawn between them.
 */
const hand = figure(boy, { only: (slot) => slot === 'handLeft' });
const cable = 'M-44 -92C-110 -70 -66 -10 -132 -14';
const pad = (
  <>
    {solid(
      'M-40 -22C-22 -30 22 -30 40 -22C56 -14 62 24 48 30C34 32 26 14 18 12H-18C-26 14 -34 32 -48 30C-62 24 -56 -14 -40 -22Z',
      '#F7F2FF',
    )}
    {stroke('M-30 -14V2M-38 -6H-22', 6)}
    <circle cx="22" cy="-12" r="5.5" fill={colours.red} />
    <circle cx="34" cy="-2" r="5.5" fill={colours.blue} />
  </>
);
/**
 * The order makes the grip: cable, arm, pad, and the hand last, so that it closes over the pad.
 */
export const playing = stroke(cable, 11) + stroke(cable, 4, '#8A80B8') + arm + put(pad, { x: -26, y: -88, turn: -8, scale: 0.9 }) + hand;

const openBook = (
  <>
    {solid('M0 16C-14 4 -40 2 -58 8V-40C-40 -46 -14 -42 0 -30C14 -42 40 -46 58 -40V8C40 2 14 4 0 16Z', '#FFFDF2', '', 5)}
    {stroke('M0 -30V14', 5)}
    {stroke('M-46 -28Q-28 -32 -12 -24M-46 -14Q-28 -18 -12 -10M46 -28Q28 -32 12 -24M46 -14Q28 -18 12 -10', 4, '#A79BC0')}
  </>
);
export const reading = arm + put(openBook, { x: -32, y: -84, scale: 0.9 }) + hand;

// ---------------------------------------------------------------- what he plays

const desk = (
  <>
    {shadow(84)}
    {both(limb('M48 -70L54 -6', '#8F6BD8', 16))}
    {solid(box(-74, -88, 148, 24, 8), '#B9A0F0')}
  </>
);
const screen = (
  <>
    {solid(box(-22, -112, 44, 26, 4), '#5A5280')}
    {solid(box(-78, -220, 156, 116, 14), '#4A4470')}
    {solid(
      box(-64, -206, 128, 88, 6),
      '#3FC9B0',
      <>
        {fill('M-70 -140Q-30 -160 0 -142T70 -146V-110H-70Z', '#2E7F86')}
        {[-52, -38, -24].map((x) => (
          <path d="M0 5C-9 -2 -6 -9 0 -5C6 -9 9 -2 0 5Z" fill="#FF5D7E" transform={`translate(${x} -192)`} />
        ))}
      </>,
      0,
    )}
  </>
);
/**
 * Drawn around its own origin, 24 to either side, so the puppet can move it. Resting at x 8 and
 * swinging from -28 to 16, it covers -44 to 48 and stays on the glass, which runs from -64 to 64.
 */
const ghost = (
  <>
    {fill('M-24 20V-8Q-24 -30 0 -30T24 -8V20L12 12L0 20L-12 12Z', '#FFE27A')}
    <circle cx="-8" cy="-8" r="5" fill={ink} />
    <circle cx="10" cy="-8" r="5" fill={ink} />
  </>
);
/**
 * The table top starts at y -88 and the screen's foot ends at -86, so on a shared origin the
 * computer stands without a gap.
 */
export const table = desk;
/** The best friend he has. */
export const computer = puppet({
  parts: { screen: { art: screen }, ghost: { art: ghost, at: [8, -150] } },
  animations: { animation: { duration: 2.4, parts: { ghost: { x: [-28, 16, -28], y: [0, -6, 0, -6, 0, -6, 0, -6, 0] } } } },
});
export const books = thing('books', { size: 130 });

// ---------------------------------------------------------------- his family

/** A plush bear that sits; dressed up it is nearly a parent. */
const bear = (colour: string, dress: string) => (
  <>
    {both(
      solid('M16 -16C30 -30 60 -24 60 -4C60 12 34 14 18 6Z', colour, <ellipse cx="50" cy="-6" rx="9" ry="11" fill={glow(colour, 0.5)} />),
    )}
    {solid(
      'M-42 -8C-52 -56 -34 -92 0 -92S52 -56 42 -8Q0 12 -42 -8Z',
      colour,
      <ellipse cy="-34" rx="27" ry="32" fill={glow(colour, 0.45)} />,
    )}
    {both(limb('M36 -72Q58 -58 52 -34', colour, 27))}
    {both(<circle cx="44" cy="-174" r="20" {...inked(colour)} />)}
    {both(<circle cx="44" cy="-174" r="9" fill={shade(colour, 0.3)} />)}
    {solid('M0 -190C44 -190 62 -162 62 -134C62 -104 36 -86 0 -86S-62 -104 -62 -134C-62 -162 -44 -190 0 -190Z', colour)}
    <ellipse cy="-112" rx="27" ry="20" fill={glow(colour, 0.6)} />
    <ellipse cy="-122" rx="9" ry="7" fill={ink} />
    {stroke('M0 -116V-106M-12 -104Q0 -94 12 -104', 4.5)}
    {both(<circle cx="27" cy="-142" r="10" {...inked('#5B4466', 4)} />)}
    {both(stroke('M24 -145L30 -139M30 -145L24 -139', 3, '#FFF3DC'))}
    {dress}
  </>
);
const tie = solid('M-9 -86H9L6 -74L14 -34L0 -20L-14 -34L-6 -74Z', colours.red, '', 4);
const moustache = 'M-30 -104C-14 -112 -4 -108 0 -104C4 -108 14 -112 30 -104C24 -92 6 -92 0 -98C-6 -92 -24 -92 -30 -104Z';
export const fatherBear = bear('#B07A4E', tie + both(stroke('M4 -88L26 -80L20 -66Z', 5)) + solid(moustache, '#4A3140', '', 3));

/**
 * The heights follow a parabola, so the string sags in the middle: a pearl at x 7 hangs at about
 * -68.5, one at x 32 at about -78.6.
 */
const pearls = [-32, -20, -7, 7, 20, 32].map((x) => <circle cx={x} cy={-80 + 12 * (1 - (x / 34) ** 2)} r="8" {...inked('#FFFFFF', 4)} />);
const hat = solid('M-52 0Q0 -16 52 0Q40 12 0 10T-52 0Z', colours.pink) + solid('M-28 -4C-28 -36 28 -36 28 -4Q0 4 -28 -4Z', colours.pink);
export const motherBear = bear(
  '#E3A77C',
  <>
    {pearls}
    {solid('M-14 -106Q-6 -112 0 -108Q6 -112 14 -106Q8 -94 0 -94T-14 -106Z', '#F0405E', '', 2)}
    {both(stroke('M36 -150L46 -156M36 -143L48 -144', 4))}
    {put(hat, { y: -178, x: 6, turn: 8 })}
  </>,
);

/** The two bears are dressed after them. */
const father: Person = {
  age: 'man',
  hair: 'slick',
  hairColour: '#54303C',
  nose: 'straight',
  glasses: 'wire',
  face: 'relieved',
  mouth: 'small',
  top: { kind: 'suit', colour: '#4D5C8C', second: colours.red },
  pose: { arms: [{ to: 'belly' }, [40, 20]], hands: ['fist', 'open'], turn: 0.3 },
};
/**
 * Her pose mirrors the father's, with the arms swapped and the turn negated; change both together.
 */
const mother: Person = {
  age: 'woman',
  hair: 'wavy',
  hairColour: '#A4532F',
  face: 'relieved',
  top: { kind: 'plain', colour: colours.pink },
  bottom: { kind: 'skirt', colour: '#C95B8A' },
  pose: { arms: [[40, 20], { to: 'belly' }], hands: ['open', 'fist'], turn: -0.3 },
};
/**
 * Legs, feet and hips are cut from the rig and from its animations alike, so something has to
 * stand in front of the lower edge.
 */
const parent = (who: Person) => only(rigOf(who, { names: { animation: 'idle' }, scale: 0.62 }), isTrunk);
export const fatherHimself = parent(father);
export const motherHerself = parent(mother);

/**
 * Keeps the torso as well as the head; it is the arms, hands and held things that go.
 */
const head = (slot: string) => isTrunk(slot) && !/^(arm|hand|held)/.test(slot);
/**
 * Eyes, brows and mouth are set one by one, because the spread would otherwise bring the sad ones
 * along.
 */
const happyBoy: Person = { ...boy, face: 'laughing', eyes: 'happy', brows: 'raised', mouth: 'smile' };
const portrait = (who: Person, x: number, y: number, scale: number) => put(figure({ ...who, scale }, { only: head }), { x, y });
/**
 * The boy comes last and so stands in front of his parents. The origins lie at y 86 to 88, well
 * below the picture's opening, which ends at 38 in gifts.tsx, so the frame cuts them off.
 */
export const photo = (
  <>
    {portrait(father, -25, 86, 0.23)}
    {portrait(mother, 25, 88, 0.23)}
    {portrait(happyBoy, 0, 88, 0.22)}
  </>
);

/** Ten years later. */
export const doctor: Person = {
  age: 'teenboy',
  hair: 'side',
  hairColour: boy.hairColour,
  face: 'happy',
  scale: 1.02,
  nose: 'button',
  top: { kind: 'doctor', second: '#F5B63E' },
  bottom: { kind: 'trousers', colour: '#4D5C8C' },
  holds: { left: thing('phone', { size: 78, x: -22, y: -24, turn: 14 }) },
  pose: {
    arms: [{ to: 'cheek', x: 26, y: -10 }, [62, 30]],
    hands: ['fist', 'mitten'],
    legs: [
      [5, 0],
      [5, 0],
    ],
    turn: 0.7,
    head: 3,
  },
};
