/** Three people and a hen who want to look good. Everybody's feet stand on 0, 0. */
import { animal, animalRig, both, figure, fill, type Person, rigOf, stroke, type Worn } from 'art';
import { trim } from 'art/rig/tailor';

const isHead = (slot: string) => /^(skull|tint|hair|wrinkles|mouth|moustache|nose|eyes|hat|brows)$/.test(slot);
const isBody = (slot: string) => !isHead(slot) && slot !== 'hairBack';

/** Lies on the body, and blinks every so many seconds; `without` leaves off what is a piece of its own. */
function headOf(who: Person, seconds: number, without?: string) {
  const steps = [{ at: 0 }, { at: seconds - 0.3, eyes: 'closed' }, { at: seconds - 0.15, eyes: '' }, { at: seconds }];
  const whole = rigOf(who, { names: { animation: { duration: seconds, steps } }, scale: who.scale });
  return trim({ ...whole, slots: whole.slots.filter(({ name }) => isHead(name) && name !== without) });
}

// ---------------------------------------------------------------- the magician

const spectacles = (turn = 0, y = 0): Worn => ({
  name: 'spectacles',
  bone: 'face',
  svg: (
    <g transform={`translate(0 ${y}) rotate(${turn})`}>
      {[15, 7].map((wide, i) =>
        stroke('M-1 -6A36 36 0 1 0 -1 -5M1 -6A36 36 0 1 1 1 -5M-73 -10L-94 -18M73 -10L94 -18', wide, i ? '#FFC83D' : undefined),
      )}
      {stroke('M-62 -20Q-56 -32 -46 -35M12 -20Q18 -32 28 -35', 5, '#FFFFFF')}
    </g>
  ),
});

const cape: Worn = {
  name: 'cape',
  bone: 'torso',
  under: 'pelvis.back',
  svg: fill('M-58 -140C-110 -60 -124 20 -128 84Q-64 104 0 92Q64 104 128 84C124 20 110 -60 58 -140Z', '#E0446A'),
};
const shirtFront: Worn = {
  name: 'shirtFront',
  bone: 'torso',
  under: 'skull',
  svg: (
    <>
      <path d="M-46 -158L0 -40L46 -158Z" fill="#FFFFFF" stroke-width="5" />
      {stroke('M0 -92h.1M0 -70h.1', 8)}
      {both(
        <>
          <path d="M46 -158L0 -40L54 -84L44 -98L66 -110L62 -150Z" fill="#7A6AD8" stroke-width="5" />
          <path d="M0 -128L32 -146L42 -116L18 -100Z" fill="#FFFFFF" stroke-width="5" />
        </>,
      )}
    </>
  ),
};

const magicianSober: Person = {
  age: 'man',
  hair: 'side',
  hairColour: '#3A2C3A',
  hat: 'tophat',
  hatColour: '#3F3670',
  face: 'happy',
  mouth: 'smirk',
  beard: 'handlebar',
  nose: 'pointy',
  browShape: 'arched',
  scale: 1,
  top: { kind: 'cardigan', colour: '#4F44A8', second: '#9468E0' },
  bottom: { kind: 'trousers', colour: '#4F44A8' },
  pose: {
    arms: [
      [74, 8],
      [74, 8],
    ],
    hands: ['mitten', 'mitten'],
    turn: 0,
  },
};
const isLook = (slot: string) => slot === 'spectacles' || slot === 'eyes';
export const magicianBody = figure(magicianSober, { worn: [cape, shirtFront], only: isBody });
export const magicianHead = headOf(magicianSober, 4);
export const straightGlasses = figure(magicianSober, { worn: [spectacles()], only: (slot) => slot === 'spectacles' });
/** With the eyes that go with them. */
export const crookedGlasses = figure({ ...magicianSober, eyes: 'half' }, { worn: [spectacles(20, 12)], only: isLook });
export const magicianCheers = figure(
  { ...magicianSober, mouth: 'laugh' },
  { worn: [spectacles()], only: (slot) => isHead(slot) || isLook(slot) },
);

// ---------------------------------------------------------------- the woman

const woman: Person = {
  age: 'woman',
  hair: 'wavy',
  hairColour: '#D9622F',
  eyes: 'open',
  brows: 'raised',
  mouth: 'smile',
  scale: 0.86,
  top: { kind: 'dress', colour: '#2FB8B0', second: '#FFE9A0' },
  shoes: '#F2B93B',
  pose: { arms: [{ to: 'hip' }, [26, 112]], hands: ['fist', 'fist'], turn: 0 },
};
export const womanBody = figure(woman, { only: (slot) => isBody(slot) && slot !== 'handRight' });
export const womanHead = headOf(woman, 3.2, 'hair');
export const herFist = figure(woman, { only: (slot) => slot === 'handRight' });
/** The dove went that way. */
export const lookingAway = figure(
  { ...woman, eyes: 'side', pose: { ...(woman.pose as object), turn: 0.9 } },
  { only: (slot) => isHead(slot) && slot !== 'hair' },
);
export const combed = figure(woman, { only: (slot) => slot === 'hair' });
export const combedBehind = figure(woman, { only: (slot) => slot === 'hairBack' });
export const birdsNest = figure({ ...woman, hair: 'spiky' }, { only: (slot) => slot === 'hair' });
/** What the hen has brought along. */
const straws = 'M-62 -436L-92 -470M-48 -446L-64 -492M-78 -420L-116 -436M60 -438L92 -474M46 -446L60 -490M76 -420L114 -440';
export const straw = stroke(straws, 13) + stroke(straws, 5, '#FFD34E');
export const womanCheers = figure({ ...woman, mouth: 'laugh' }, { only: isHead });

// ---------------------------------------------------------------- the hen, from the second act

export const hen = animalRig('chicken', { names: { animation: 'idle' }, face: 'smug', scale: 0.6 });
export const proudHen = animal('chicken', { face: 'laugh', scale: 0.62 });

// ---------------------------------------------------------------- the man who was sawn in half tonight

const man: Person = {
  age: 'man',
  build: 'slim',
  hair: 'bowl',
  hairColour: '#5A3527',
  face: 'happy',
  scale: 0.86,
  top: { kind: 'school', colour: '#F2A33B', second: '#E0446A' },
  bottom: { kind: 'trousers', colour: '#7A3F5C' },
  pose: { arms: [[26, 112], { to: 'chest' }], hands: ['fist', 'fist'], turn: 0 },
};
const isHisHand = (slot: string) => slot === 'handLeft';
export const manBody = figure(man, { only: (slot) => isBody(slot) && !isHisHand(slot) });
export const manHead = headOf(man, 3.6);
export const hisFist = figure(man, { only: isHisHand });
export const hisEmptyHand = figure({ ...man, pose: { ...(man.pose as object), hands: ['open', 'fist'] } }, { only: isHisHand });
export const scared = figure({ ...man, face: 'scared' }, { only: isHead });
export const manCheers = figure({ ...man, face: 'laughing', eyes: 'wink' }, { only: isHead });

const drop = (x: number, y: number, scale: number) => (
  <path d="M0-16C16 4 13 18 0 18S-16 4 0-16Z" fill="#9BE0FF" stroke-width="4" transform={`translate(${x} ${y}) scale(${scale})`} />
);
export const sweat = figure(man, {
  worn: [
    {
      name: 'sweat',
      bone: 'face',
      svg: [drop(78, -52, 1), drop(-84, -34, 0.8), drop(-30, -72, 0.7), drop(34, -80, 0.6), drop(92, 4, 0.7)].join(''),
    },
  ],
  only: (slot) => slot === 'sweat',
});
