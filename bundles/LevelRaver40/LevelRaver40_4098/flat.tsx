/** The flat, by day and by magic, and the small room next door with the man who only wanted five minutes. */
import { bold, both, box, clear, colours, effect, figure, fill, inked, limb, type Person, piece, shape, solid, stroke, wash } from 'art';
import { halo, motes, slab, vignette } from 'art/places/brush';
import { type LightName, painted } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';

const walls = (light: LightName, wall: string) =>
  painted(light, 'indoors', () => (
    <>
      {room({ wall, pattern: 'stripes', horizon: 936, floorColour: '#E0A46C' })}
      {pane(36, 330, 126, 186, { bars: 0 })}
      {slab(574, 512, 200, 18, '#C98A58')}
      {sunfall(120, 360, { width: 160, patch: 1040 })}
      {vignette()}
    </>
  ));
export const morning = walls('day', '#93D8CB');
export const magicNight = walls('night', '#B08CF0');

// ---------------------------------------------------------------- magic

/** Beams from behind her, around 0, 0. */
export const beams = painted('day', 'indoors', () => (
  <>
    {Array.from({ length: 14 }, (_, i) => (
      <path
        d="M-64 -860H64L6 0H-6Z"
        fill={wash([clear('#FFF0A8', 0), clear('#FFF0A8', 0.5)])}
        transform={`rotate(${(i * 360) / 14 + 12})`}
      />
    ))}
  </>
));
export const radiance = painted('day', 'indoors', () => (
  <>
    {halo(378, 700, 640, '#FFC45E', 0.85)}
    {halo(378, 690, 430, '#FFF6D0', 0.95)}
    {motes(26, { colour: '#FFE9A0', size: 9, from: 300, to: 1250 })}
  </>
));
export const sparkles = effect('sparkles');

// ---------------------------------------------------------------- the fridge

export const fridge = bold(piece('fridge', { colour: '#FFE08A' }), 0.56);

/** Nothing left but light. */
export const openFridge = (
  <>
    {limb('M-52 -10V-6M52 -10V-6', '#6A6384', 17)}
    {solid(box(-74, -278, 148, 268, 26), '#F2CB6A', '', 10)}
    {solid(
      box(-60, -176, 120, 152, 12),
      '#E9FBFF',
      stroke('M-70 -126H70M-70 -78H70', 6, '#9FCBE0') + fill('M-60 -176H60L20 -24H-60Z', '#FFFFFF', 0.7),
    )}
    {stroke('M-72 -186H72', 5)}
    {solid('M60 -182L116 -160Q122 -158 122 -150V-14Q122 -4 112 -4L60 -18Z', '#FFE08A')}
    {solid('M66 -172L106 -156V-18L66 -28Z', '#FFF6D8', stroke('M60 -120L120 -104M60 -76L120 -62', 5, '#D9B860'), 3)}
  </>
);

// ---------------------------------------------------------------- the small room; the threshold is at y 0

export const smallRoom = (
  <>
    <rect x="-70" y="-390" width="140" height="390" fill="#55508F" />
    {stroke('M-70 -330H70M-70 -262H70M-70 -194H70M-70 -126H70M-42 -390V-60M0 -390V-60M42 -390V-60', 4, clear('#7A76B8', 0.6))}
    {fill('M-70 -62H70V0H-70Z', '#3F3A72')}
  </>
);
export const doorFrame = shape('M-84 0V-406H84V0H69V-391H-69V0Z', '#FFF3DC', 5);
export const door = (
  <>
    {solid('M-68 -390H68V-82H-68Z', '#6F8DF0', stroke('M-24 -400V-70M24 -400V-70', 5, '#5570CC'), 10)}
    {shape('M0 -288C-36 -314 -24 -344 0 -326C24 -344 36 -314 0 -288Z', '#3A356A', 5)}
    <circle cx="-48" cy="-226" r="10" {...inked(colours.yellow, 5)} />
  </>
);
export const toilet = bold(piece('toilet'), 0.58);

// ---------------------------------------------------------------- the man

const man: Person = { age: 'man', hair: 'side', hairColour: '#6B4630', face: 'shocked', top: { kind: 'bare' }, shoes: 'bare' };
const isBody = (slot: string) => /^(torso|arm|hand)/.test(slot);
const isLeg = (slot: string) => /^(leg|foot|pelvis)/.test(slot);

const sitting: Person = {
  ...man,
  scale: 0.56,
  pose: {
    arms: [
      { to: 'belly', x: 14, y: -36 },
      { to: 'belly', x: 14, y: -36 },
    ],
    turn: 0,
  },
};
const skin = '#FFD9BC';
const bareLegs = both(
  <>
    {limb('M22 -74V-8', skin, 27)}
    {solid('M8 -92C8 -108 44 -108 46 -88C46 -70 36 -62 24 -62S8 -74 8 -92Z', skin)}
    {solid(
      'M6 2C-2 -4 4 -12 10 -14C4 -22 12 -30 22 -28C34 -32 42 -24 38 -16C46 -12 46 0 38 2Z',
      '#4B6FB5',
      stroke('M12 -14Q24 -8 36 -15', 4, '#35508C'),
    )}
    {solid('M10 10C6 0 14 -4 24 -4S42 0 38 10Z', skin)}
  </>,
);
/** On the throne: what lies behind his shirt, and what before it. */
export const sittingBody = figure(sitting, { only: isBody });
export const sittingFront = (
  <>
    {bareLegs}
    <g transform="translate(0 -26)">{figure(sitting, { only: (slot) => !isBody(slot) && !isLeg(slot) })}</g>
  </>
);

const standing: Person = {
  ...man,
  bottom: { kind: 'dotted' },
  scale: 0.62,
  pose: { arms: [{ to: 'cheek' }, { to: 'belly', x: 6, y: -34 }], hands: ['mitten', 'fist'], turn: -0.8 },
};
const isTrunk = (slot: string) => isLeg(slot) || slot === 'torso';
export const standingBody = figure(standing, { only: isTrunk });
export const standingFront = figure(standing, { only: (slot) => !isTrunk(slot) });

const stripes = [-68, -46, -24].map((y) => stroke(`M-70 ${y}Q0 ${y + 10} 70 ${y}`, 10, '#4C9BE8')).join('');
export const tShirt = solid(
  'M-24 -92Q0 -78 24 -92L44 -80L58 -50L40 -40L37 -48Q40 -26 38 -8Q0 0 -38 -8Q-40 -26 -37 -48L-40 -40L-58 -50L-44 -80Z',
  '#FFFFFF',
  stripes,
  6,
);
