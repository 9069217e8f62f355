/** The bridal chamber with its canopy bed, and what lies about in it. */
import { animalRig, around, both, box, dot, effect, fill, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { drape, room } from 'art/places/rooms';
import { lantern } from 'art/places/town';

export const [red, gold, lilac] = ['#E5303A', '#FFCB3F', '#B79BF2'];
const wood = '#7A2A2E';

const cloudScroll = (x: number, y: number) => stroke(`M${x - 26} ${y}q-12 -20 10 -22q8 -20 28 -6q22 0 14 18q-4 10 -20 10Z`, 4, '#FFFFFF55');
const quilts = (x: number) =>
  ['#F2736B', '#FFC04F', '#5B93DD', '#F59BB4']
    .map((colour, i) => slab(x + (i % 2) * 8, 950 - i * 46, 190, 50, colour, { round: 24 }))
    .join('');

export const chamber = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#8E2846', pattern: 'panels', horizon: 1090, floorColour: '#B8683E' })}
    <path d="M20 340H730V1040H20Z" fill={wash(['#2F8F86', '#8FDCC0', '#D8F3D0'])} />
    {times(30, (i) => cloudScroll(90 + (i % 5) * 130 + (Math.floor(i / 5) % 2) * 60, 430 + Math.floor(i / 5) * 96))}
    {halo(375, 700, 360, '#FFF6D0', 0.6)}
    {quilts(30) + quilts(524)}
    {drape(-10, 350, 84, 680, red) + drape(676, 350, 84, 680, red)}
    {slab(-22, 330, 36, 830, wood) + slab(736, 330, 36, 830, wood)}
    {slab(-10, 1060, 770, 84, wood)}
    {slab(-16, 996, 782, 84, '#F0566A', { round: 26 })}
    {times(39, (i) => fill(`M${-8 + i * 20} 1076h8v26h-8Z`, gold))}
    {times(9, (i) => (
      <path d={`M${-30 + i * 90} 350h90q0 50 -45 50t-45 -50Z`} fill={wash([red, '#FF6A58'])} stroke={gold} stroke-width="5" />
    ))}
    {slab(-50, 318, 850, 42, wood)}
    {times(14, (i) => stroke(`M${-18 + i * 58} 348v-18h34v18h-22v-9h10`, 4, gold))}
    {slab(520, 258, 170, 60, '#D9404A') + slab(510, 246, 190, 20, '#F0566A') + slab(594, 246, 22, 72, gold)}
    {stroke('M-175 190Q100 300 375 220Q650 300 925 190', 26, '#D9304A') + halo(375, 236, 110, '#FFB25A', 0.5)}
    {put(around(8, dot(0, -28, 22, '#F0473E')) + around(6, dot(0, -14, 15, '#FF7A62')) + dot(0, 0, 9, gold), { x: 375, y: 232 })}
    {lantern(-100, 470, 44) + lantern(850, 470, 44)}
    <ellipse cx="375" cy="1240" rx="440" ry="96" fill="#E8A23C" stroke={gold} stroke-width="8" />
    <ellipse cx="375" cy="1240" rx="380" ry="70" fill="none" stroke={red} stroke-width="5" stroke-dasharray="18 12" />
    {vignette()}
  </>
));

export const blessing = painted(
  'day',
  'indoors',
  () => halo(375, 680, 520, '#FFE9A0', 0.9) + motes(30, { colour: '#FFF6D0', size: 9, from: 380, to: 1000 }),
);
export const confetti = effect('confetti', { scale: 1.2 });

const joy = 'M5 -32H39M22 -42V-20M9 -20H35M10 -10H34V1H10ZM15 6V12M29 6V12M0 14H42M9 25H35V40H9Z';
export const doubleHappiness =
  solid('M0 -88L88 0L0 88L-88 0Z', red, stroke('M0 -76L76 0L0 76L-76 0Z', 3, gold)) + put(both(stroke(joy, 6, gold)), { scale: 0.86 });

const slipper =
  solid('M-40 -22Q-24 -8 0 -12Q30 -26 48 0Q50 14 34 14H-34Q-46 10 -40 -22Z', red, stroke('M-44 9H50', 7, '#FFF3DC')) +
  shape('M14 -18a11 11 0 1 0 22 0a11 11 0 1 0 -22 0Z', gold, 4);
export const shoes = put(slipper, { x: 22, y: -12, turn: -8 }) + put(slipper, { x: -16, y: 12 });

/** The collar and fastening of a qipao, its neck at 0, 0. */
export const fastening = (colour: string) =>
  both(shape('M0 8Q4 -10 24 -12L26 4Q14 14 0 8Z', colour, 4)) +
  stroke('M2 12Q10 36 34 38', 5, gold) +
  dot(10, 26, 6, gold) +
  dot(28, 38, 6, gold);
export const blossom = (x: number, y: number, colour = '#FFFFFF') => put(around(5, dot(0, -7, 5, colour)) + dot(0, 0, 4, gold), { x, y });

export const hanger =
  stroke('M0 -84V-104q14 -6 6 -18t-16 0', 5) +
  solid('M-46 -62L0 -86L46 -62Q48 -52 38 -52L0 -68L-38 -52Q-48 -52 -46 -62Z', '#F2C184', '', 3);
export const qipao = (
  <>
    {solid(
      'M-18 -84H18L46 -74L60 -44L38 -36Q24 0 36 30Q44 70 36 108H-36Q-44 70 -36 30Q-24 0 -38 -36L-60 -44L-46 -74Z',
      lilac,
      blossom(-12, 10) + blossom(14, 50) + blossom(-14, 84),
    )}
    {put(fastening(lilac), { y: -84, scale: 0.85 })}
  </>
);

const stocking = solid(
  'M-16 -62H16L13 30L34 46Q42 62 24 62L-8 50Q-16 44 -13 30Z',
  '#FFFFFF',
  stroke('M-20 -50H20', 14, '#F59BB4') + dot(0, -20, 3, '#F59BB4') + dot(0, 10, 3, '#F59BB4'),
  5,
);
export const stockings = put(stocking, { x: -14, turn: 8, flip: true }) + put(stocking, { x: 16, y: 4, turn: -6 });

export const hairTie =
  stroke('M-18 0a18 13 0 1 0 36 0a18 13 0 1 0 -36 0', 19) +
  stroke('M-18 0a18 13 0 1 0 36 0a18 13 0 1 0 -36 0', 10, red) +
  shape('M-8 -14a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z', gold, 4);
export const dog = animalRig('shiba', { pose: 'sit', face: 'smug', names: { animation: 'idle' }, scale: 0.9 });

/** The phoenix crown; its band lies on 0, 0. */
const feather = (turn: number) =>
  put(solid('M0 -10Q-24 -52 0 -92Q24 -52 0 -10Z', gold, '', 4) + shape('M0 -74q9 12 0 24q-9 -12 0 -24Z', '#2FB7C8', 3), { turn, y: 10 });
export const crown = (
  <>
    {[-62, 62, -32, 32, 0].map(feather).join('')}
    {both(
      stroke('M84 16V96', 4) +
        [44, 66].map((y) => shape(`M77 ${y}a7 7 0 1 0 14 0a7 7 0 1 0 -14 0Z`, '#FFFFFF', 3)).join('') +
        shape('M84 82l10 30h-20Z', red, 4),
    )}
    {solid(
      'M-90 20Q-70 -26 0 -28Q70 -26 90 20Q84 32 72 26Q0 -8 -72 26Q-84 32 -90 20Z',
      gold,
      [-52, 52].map((x) => dot(x, 0, 7, '#2FB7C8')).join(''),
      5,
    )}
    {shape('M-15 -14a15 15 0 1 0 30 0a15 15 0 1 0 -30 0Z', red, 4)}
  </>
);

/** She came to catch the bouquet. */
export const glove = (
  <>
    {solid(
      'M-30 40Q-70 10 -66 -30Q-56 -46 -40 -34Q-40 -78 6 -76Q54 -72 50 -10Q48 30 28 42Z',
      '#3F7FE0',
      dot(-2, -2, 27, '#2A56A8') + stroke('M-12 -74V-38M12 -76L10 -38M34 -64L28 -30', 4),
    )}
    {stroke('M-56 -26L-30 -44M-50 -10L-26 -28M-48 -32L-38 -10M-26 -58Q6 -72 40 -48', 4, '#FFF3DC')}
    {solid(box(-32, 34, 62, 20, 8), '#FFF3DC')}
    {thing('baseball', { x: -2, y: -2, size: 40 })}
  </>
);

export const teaTray = (
  <>
    {shadow(84)}
    {solid(box(-84, -16, 168, 18, 8), gold)}
    {thing('teapot', { x: -26, y: -56, size: 96 })}
    {thing('redEnvelope', { x: 48, y: -42, size: 56, turn: 12 })}
  </>
);
export const camera = thing('camera', { size: 280 });
