/** The stage in the school yard, and what lies about on it. */
import { animal, bold, both, box, effect, fill, glint, limb, puppet, put, shadow, shape, solid, stroke, thing, unlined, wash } from 'art';
import { halo, oval } from 'art/places/brush';
import { digits } from 'art/things/digits';

export const uniform = '#3F6FD0';
const red = '#F0303F';
const pole = '#C98A52';

/** Around the middle of its front edge. */
export const platform =
  solid('M-400 -84H400L450 0H-450Z', '#E8B27C', stroke('M-430 -30H430M-420 -58H420', 3, '#C98A52')) +
  solid(
    box(-450, 0, 900, 92, 4),
    '#FFF3DC',
    Array.from({ length: 15 }, (_, i) => shape(`M${i * 60 - 450} 0h60l-30 44Z`, ['#FFCB3D', '#6FB8F5'][i % 2], 3)).join(''),
  );

export const bottle =
  shape(box(-11, -96, 22, 18, 4), '#4C9BE8', 5) +
  solid('M-10 -78H10L24 -56V30Q24 38 16 38H-16Q-24 38 -24 30V-56Z', '#D6F4FF', fill('M-30 -44H30V-20H-30Z', '#4C9BE8'), 4);
export const microphone = thing('microphone', { size: 92, turn: -45, y: -30 });
export const phone = thing('phone', { size: 84, turn: 10 });

export const headband = limb('M78 0Q112 -22 130 -4M78 0Q106 12 112 40', red, 15) + limb('M-76 2Q0 -16 76 2', red, 20);
/** Already tied, to be slipped over a head. */
export const cord =
  limb(oval(-12, -14, 46, 22), red, 15) + limb('M34 -8Q62 4 56 42M34 -8Q24 18 32 46', red, 15) + shape(oval(34, -8, 12), red, 5);

export const flowers = [-34, 40].map((x) => thing('tulip', { size: 84, x, y: -106, turn: x / 3 })).join('');
export const flowerpot = shadow(52) + solid('M-46 -66H46L36 0H-36Z', '#F08A5D') + solid(box(-54, -84, 108, 26, 8), '#F7A277');

export const coatStand = shadow(50) + limb('M0 -8V-330M-36 -6H36M0 -300L-26 -326M0 -300L26 -326', pole, 14);
export const jacket =
  both(limb('M36 -44Q58 -20 58 40', uniform, 28)) +
  solid('M-42 -56L-16 -64H16L42 -56L46 60H-46Z', uniform) +
  shape('M-18 -64H18L0 -8Z', '#FFFFFF', 4) +
  shape('M0 -58L7 -30L0 -14L-7 -30Z', '#F2545B', 3) +
  stroke('M0 -8V60', 4) +
  shape('M16 -8H34V6L25 14L16 6Z', '#FFCB3D', 3);

export const bag = thing('handbag', { size: 112 });
export const lozenges = put(
  solid(box(-30, -38, 60, 76, 8), '#6FDC8C', fill(oval(0, -10, 24), '#FFFFFF') + thing('sweet', { size: 44, y: -10 }), 4),
  { turn: 8 },
);

// ---------------------------------------------------------------- signs; full marks, upside down, are one mark

export const board = (colour: string) => solid(box(-74, -48, 148, 96, 12), colour);
export const fullMarks = digits(100, { colour: red, scale: 1.25 });
export const oneMark = [0, 0, 1].map((digit, i) => digits(digit, { colour: '#6A6384', scale: 1.25, x: (i - 1) * 40, turn: 180 })).join('');
export const daysLeft = digits(99, { colour: red, scale: 1.25 });
export const signPole = (tall: number) => limb(`M0 -6V${-tall}`, pole, 14);
export const droppedSign = put(signPole(190) + put(bold(board('#FFF3DC') + oneMark, 0.8), { y: -190 }), { turn: 80 });

const placard = signPole(150) + put(bold(board('#FFE066'), 0.8) + thing('graduationCap', { size: 70 }), { y: -170 });
export const sleepingCat =
  put(placard, { turn: -84, x: 96, y: -8, scale: 0.8 }) +
  animal('tomcat', { pose: 'lie', face: 'sleepy', scale: 0.56, x: 14 }) +
  effect('sleep', { scale: 0.45, x: 56, y: -120 });
export const marchingCat = put(placard, { x: 62, y: -50 }) + animal('tomcat', { pose: 'cheer', face: 'laugh', scale: 0.62 });

const shower = (x: number, y: number) => ({ art: effect('confetti', { scale: 1.3 }), at: [x, y] as const });
const flutter = { turn: [-10, 10, -10], y: [-20, 20, -20] };
export const confetti = puppet({
  parts: { left: shower(-250, -330), right: shower(240, -350), middle: shower(0, -260), low: shower(-10, 130) },
  animations: { animation: { duration: 1, parts: { left: flutter, right: flutter, middle: flutter, low: flutter } } },
});

// ---------------------------------------------------------------- the first of a hundred nights

const dark = (opacity: number) => fill(box(-175, -200, 1100, 1734, 0), wash(['#120E48', ['#241C6A', 0.4], '#3A2470']), opacity);
/** Behind the sleepers, and a breath of it before them. */
export const [night, dusk] = [dark(0.66), dark(0.24)];
export const moon =
  unlined(halo(0, 0, 190, '#FFF0B0', 0.7)) +
  thing('moon', { size: 104 }) +
  [
    [-210, -16, 15],
    [-118, -44, 10],
    [128, -50, 11],
    [226, 4, 16],
  ]
    .map(([x, y, size]) => glint(x, y, size, '#FFF3B8'))
    .join('');
export const lamplight = halo(0, 0, 210, '#FFD878', 0.85, 180);
/** The only one who keeps the oath. */
export const scholar =
  animal('tomcat', { pose: 'sit', face: 'smug', scale: 0.84 }) +
  thing('graduationCap', { size: 104, x: 18, y: -172 }) +
  thing('openBook', { size: 124, x: 20, y: -18 });
