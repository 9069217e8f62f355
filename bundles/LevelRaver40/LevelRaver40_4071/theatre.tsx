/** The stage after the show, as the camera sees it. */
import { both, box, clear, colours, effect, fill, inked, put, shadow, solid, stroke, thing, wash } from 'art';
import { halo, motes, spotlight, times, vignette } from 'art/places/brush';
import { lit, painted, shaded, tone } from 'art/places/light';
import { drape, room } from 'art/places/rooms';

const velvet = '#D93A50';
/** One bow of the curtain above the stage. */
const bow = (i: number) => {
  const x = i * 184 - 175;
  const folds = [shaded(tone(velvet), 0.25), lit(tone(velvet), 0.16), shaded(tone(velvet), 0.25)];
  return fill(`M${x} -200h184V150Q${x + 92} 260 ${x} 150Z`, wash(folds, 'right')) + stroke(`M${x} 150q92 110 184 0`, 12, '#FFC94F');
};

export const theatre = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#5B45C4', horizon: 860, floorColour: '#D98E58', skirting: '' })}
    {halo(375, 600, 420, '#FF8FC0', 0.7, 380)}
    {halo(375, 620, 250, '#FFD9A0', 0.75, 260)}
    {motes(46, { colour: '#FFE9A8', size: 6, from: 300, to: 820, strength: 0.9 })}
    {spotlight(40, -120, 375, 1010, 290, { strength: 0.2 })}
    {spotlight(710, -120, 375, 1010, 290, { strength: 0.2 })}
    {drape(-175, -200, 272, 1090, velvet)}
    {drape(653, -200, 272, 1090, velvet)}
    {times(6, bow)}
    {halo(375, 1120, 400, '#FFF0C0', 0.5, 130)}
    {vignette(0.4)}
  </>
));

/** Three, two, one! */
export const flash = painted('day', 'indoors', () => (
  <>
    {halo(375, 700, 560, '#FFE9B0', 0.9)}
    {times(16, (i) => (
      <path
        d="M-48 -760H48L6 0H-6Z"
        fill={wash([clear('#FFF6C8', 0), clear('#FFF6C8', 0.6)])}
        transform={`translate(375 720) rotate(${i * 22.5 + 11})`}
      />
    ))}
    {halo(375, 680, 340, '#FFFDF0', 0.9)}
  </>
));
export const confetti = (
  <>
    {effect('confetti', { x: -230, scale: 1.05 })}
    {effect('confetti', { x: 236, scale: 1.05, turn: 80 })}
  </>
);
export const sparkles = effect('sparkles', { scale: 0.7, colour: colours.yellow });

/** Somebody is looking through a camera: this is its upper right corner. */
const corner = 'M0 52V0H-52';
export const viewfinder = stroke(corner, 14) + stroke(corner, 6, '#FFFFFF');

// ---------------------------------------------------------------- the sign: the suits of a pack of cards

const suits = {
  heart: ['M0 26C-44 -6 -22 -36 0 -14C22 -36 44 -6 0 26Z', colours.red],
  diamond: ['M0 -30L23 0L0 30L-23 0Z', colours.red],
  spade: ['M0 -30C-44 4 -22 30 -6 14L-11 30H11L6 14C22 30 44 4 0 -30Z', '#3A3357'],
  club: ['M-6 12C-34 28 -42 -10 -16 -6C-30 -36 30 -36 16 -6C42 -10 34 28 6 12L11 30H-11Z', '#3A3357'],
} as const;
export type Suit = keyof typeof suits;
export const suit = (name: Suit, scale = 1) => put(fill(suits[name][0], suits[name][1]), { scale });

const medallion = (sign: string) => (
  <>
    <circle r="52" {...inked('#F2B93B')} />
    {times(12, (i) => (
      <circle cx="46" r="4.5" fill="#FFF8D0" transform={`rotate(${i * 30})`} />
    ))}
    <circle r="38" {...inked('#FFF6E4', 5)} />
    {sign}
  </>
);
const signs: Suit[] = ['heart', 'spade', 'diamond', 'club'];
export const [heart, spade, diamond, club] = signs.map((name) => medallion(suit(name, 0.84)));
/** On these it hangs from the curtain. */
export const ropes = both(stroke('M87 203V360M223 187V420', 9) + stroke('M87 203V360M223 187V420', 3, '#FFC94F'));
/** Whoever made the sign was hungry. */
export const drumstick = medallion(thing('drumstick', { size: 62 }));

// ---------------------------------------------------------------- the table; its top lies at y 0, and there is room for a bin below

export const table = (
  <>
    {shadow(140, 0, 172)}
    {both(stroke('M92 20L96 164', 19) + stroke('M92 20L96 164', 8, '#95603F'))}
    <ellipse rx="126" ry="27" {...inked('#C98A58')} />
    {stroke('M-80 -4H-24M16 8H88', 4, '#A86E48')}
  </>
);

const starry = (x: number, y: number) => (
  <path d="M0 -13L4 -4L13 -3L6 3L8 13L0 8L-8 13L-6 3L-13 -3L-4 -4Z" fill="#FFD34E" transform={`translate(${x} ${y})`} />
);
const hem = 'M-142 90Q-118 108 -104 92Q-82 114 -56 96Q-32 118 -6 98Q20 118 44 96Q70 116 94 92Q118 110 142 88';
export const tablecloth = solid(
  'M-130 0C-130 -20 -70 -30 0 -30S130 -20 130 0L138 98Q118 120 94 102Q70 126 44 106Q20 128 -6 108Q-32 128 -56 106Q-82 124 -104 102Q-124 116 -138 98Z',
  '#6A3FB8',
  <>
    {starry(-96, 56)}
    {starry(-40, 74)}
    {starry(20, 58)}
    {starry(72, 74)}
    {starry(112, 44)}
    {stroke('M-130 0C-120 24 -60 32 0 32S120 24 130 0', 5, '#4C2E86')}
    {stroke(hem, 9, '#FFD34E')}
  </>,
);

/** Here a glass used to stand. */
export const mat = (
  <>
    <ellipse rx="42" ry="12" {...inked('#F0B97A', 5)} />
    <ellipse rx="28" ry="7" fill="none" stroke="#FFF3DC" stroke-width="4" />
  </>
);

// ---------------------------------------------------------------- how pleased the photographer is

export const barWidth = 240;
export const gauge = <rect x={-barWidth / 2} y={-18} width={barWidth} height={36} rx={18} {...inked('#57407F')} />;
export const gaugeHeart = thing('heart', { size: 54 });
export const filling = {
  name: 'filling',
  art: (
    <>
      <path d={box(0, -12, 60, 24, 12)} fill={wash(['#FFE98A', '#FFB92E'])} />
      <path d={box(8, -8, 44, 6, 3)} fill="#FFFFFF" fill-opacity={0.55} />
    </>
  ),
  insets: [14, 8, 14, 8] as [number, number, number, number],
};
