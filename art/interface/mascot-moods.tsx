/** What the host does in each mood. A new mood is an entry here. */
import { fill, ink, put, shape, stroke } from '../base';
import { icon } from './icons';
import { arm, eye, glove, grin, type hairdos, hipHand, mouth, onHip } from './mascot-parts';

const drop = (x: number, y: number, turn: number, scale = 1) =>
  put(shape('M0 -20C6 -8 13 0 13 8A13 13 0 0 1 -13 8C-13 0 -6 -8 0 -20Z', '#8AD8FF', 5), { x, y, turn, scale });

export interface Acting {
  lean?: number;
  hair?: keyof typeof hairdos;
  /** Arms behind the body, the face, and things in front. */
  back: () => string;
  face: () => string;
  front?: () => string;
}

export const moods = {
  proud: {
    back: () => (
      <>
        {onHip}
        {arm('M92 8Q140 -8 138 -62')}
        {icon('trophy', { x: 148, y: -142, size: 124, turn: 10 })}
        {glove(138, -72, 6, -1)}
      </>
    ),
    face: () => (
      <>
        {eye(-31, { gaze: [5, -2], sparkle: true })}
        {eye(31, { gaze: [1, -2], sparkle: true })}
        {stroke('M-62 -46Q-44 -60 -22 -50M22 -50Q44 -60 62 -46', 9)}
        {grin}
      </>
    ),
    front: () => hipHand,
  },
  idea: {
    back: () => (
      <>
        {onHip}
        {arm('M92 12Q130 8 128 -30')}
        {icon('hand', { x: 124, y: -62, size: 96, turn: 14 })}
      </>
    ),
    face: () => (
      <>
        {eye(-31, { gaze: [6, -13] })}
        {eye(31, { gaze: [4, -13], size: 1.08 })}
        {stroke('M-62 -42Q-44 -54 -22 -46M22 -58Q42 -72 62 -56', 9)}
        {mouth('M-30 36Q4 46 40 26Q40 70 8 70Q-22 68 -30 36Z', 'M-10 62Q12 46 28 58Q18 67 8 67Q-2 66 -10 62Z')}
      </>
    ),
    front: () => (
      <>
        {hipHand}
        {icon('bulb', { x: -18, y: -208, size: 96, turn: -12 })}
      </>
    ),
  },
  flop: {
    back: () => (
      <>
        {arm('M-92 18Q-128 38 -140 4')}
        {arm('M92 18Q128 38 140 4')}
        {glove(-144, -8, -50)}
        {glove(144, -8, 50, -1)}
      </>
    ),
    face: () => (
      <>
        {stroke('M-56 -22L-26 -8L-56 6', 9)}
        {eye(31, { gaze: [6, -12] })}
        {stroke('M20 -52Q42 -64 62 -46', 9)}
        {mouth('M-38 36Q2 46 42 28Q44 68 8 70Q-26 70 -38 36Z', '', 'M-31 40Q2 48 37 34L35 43Q4 57 -26 48Z')}
        {shape('M-2 64Q2 52 16 54Q32 56 30 74Q27 90 14 88Q0 86 -2 64Z', '#FF8A8F')}
        {stroke('M14 66V76', 4)}
      </>
    ),
    // A colleague has just landed on him.
    front: () => (
      <>
        {shape(
          'M-92 -62C-98 -104 -50 -122 -16 -116C22 -114 34 -92 26 -76C20 -64 18 -46 9 -48C0 -50 6 -72 -8 -72C-20 -72 -14 -42 -27 -42' +
            'C-40 -42 -32 -70 -46 -68C-58 -66 -54 -30 -67 -30C-80 -30 -74 -48 -92 -62Z',
          '#FF8B62',
        )}
        {[
          [-72, -62],
          [-38, -84],
          [8, -88],
        ].map(([x, y]) => (
          <ellipse cx={x} cy={y} rx={4} ry={6} fill="#FFE39A" />
        ))}
        <g transform="translate(-36 -132) rotate(-14)">
          {shape('M0 -36C18 -44 56 -38 58 -4C58 22 34 34 0 34C-34 34 -58 22 -58 -4C-56 -38 -18 -44 0 -36Z', '#FF6A4A')}
          {fill('M56 -8C58 20 34 31 0 31C-14 31 -26 29 -36 25C12 26 44 14 46 -22Q54 -18 56 -8Z', '#D63A48')}
          {stroke('M-32 -14l16 14M-16 -14l-16 14M12 -14l16 14M28 -14l-16 14', 6)}
          <ellipse cy={15} rx={8} ry={9} fill="#7D1838" stroke={ink} stroke-width={5} />
          {shape('M0 -32L-26 -26L-16 -42L-28 -58L-6 -48L6 -66L12 -46L34 -52L22 -36L32 -24Z', '#8FCB4A', 5)}
        </g>
      </>
    ),
  },
  dark: {
    hair: 'droop',
    back: () => (
      <>
        {arm('M-92 24Q-126 44 -122 78')}
        {arm('M92 24Q126 44 122 78')}
        {glove(-122, 92, 184)}
        {glove(122, 92, 176, -1)}
      </>
    ),
    face: () => (
      <>
        {eye(-31, { gaze: [0, -13], pupil: 14 })}
        {eye(31, { gaze: [-2, -13], pupil: 14 })}
        {stroke('M-66 -36Q-48 -54 -24 -54M24 -54Q48 -54 66 -36', 9)}
        {stroke('M-18 56Q0 40 20 54', 7)}
      </>
    ),
  },
  laugh: {
    lean: -7,
    back: () => (
      <>
        {arm('M92 10Q134 0 146 -34')}
        {glove(150, -48, 24, -1)}
      </>
    ),
    face: () => (
      <>
        {stroke('M-58 -2Q-38 -34 -14 -4M14 -4Q38 -34 58 -2', 10)}
        {stroke('M-64 -44Q-46 -58 -26 -50M26 -50Q46 -58 64 -44', 9)}
        {mouth(
          'M-50 20Q0 32 50 20Q52 78 0 79Q-52 78 -50 20Z',
          'M-30 66Q0 42 30 66Q16 76 0 76Q-16 76 -30 66Z',
          'M-45 25Q0 36 45 25L43 38Q0 49 -43 38Z',
        )}
      </>
    ),
    front: () => (
      <>
        {drop(-98, -34, 62, 0.9)}
        {drop(98, -34, -62, 0.9)}
        {arm('M-96 18Q-136 70 -84 74')}
        {glove(-68, 70, 76, -1)}
      </>
    ),
  },
  sleep: {
    lean: 6,
    hair: 'droop',
    back: () => (
      <>
        {arm('M-92 26Q-122 48 -116 80')}
        {arm('M92 26Q122 48 116 80')}
        {glove(-116, 94, 184)}
        {glove(116, 94, 176, -1)}
      </>
    ),
    face: () => (
      <>
        {eye(-31, { lid: 1 })}
        {eye(31, { lid: 1 })}
        {stroke('M-60 -42Q-44 -48 -26 -44M26 -44Q44 -48 60 -42', 8)}
        {mouth('M-16 48Q0 34 16 48Q18 68 0 68Q-18 68 -16 48Z')}
        <circle cx={38} cy={44} r={24} fill="#D6F3FF" fill-opacity={0.85} stroke={ink} stroke-width={5} />
        {stroke('M26 38Q28 30 36 28', 5, '#fff')}
      </>
    ),
    front: () => {
      const zeds = [
        [104, -92, 24],
        [138, -138, 32],
        [182, -188, 42],
      ]
        .map(([x, y, r]) => `M${x - r / 2} ${y - r / 2}h${r}l${-r} ${r}h${r}`)
        .join('');
      return (
        <>
          {stroke(zeds, 21)}
          {stroke(zeds, 9, '#8FD0F5')}
        </>
      );
    },
  },
  wink: {
    lean: 4,
    back: () => (
      <>
        {onHip}
        {arm('M92 16Q136 30 138 -8')}
        {glove(138, -22, 8, -1, 'thumb')}
      </>
    ),
    face: () => (
      <>
        {eye(-31, { gaze: [7, -2], lid: 0.28 })}
        {stroke('M10 -2Q32 -28 58 -4', 10)}
        {stroke('M-62 -50Q-44 -66 -22 -58M20 -40Q42 -46 60 -34', 9)}
        {stroke('M-34 44Q0 66 42 34', 8)}
        {stroke('M38 26Q48 32 48 42', 7)}
        {shape('M4 56Q20 54 32 44Q42 66 28 74Q12 80 4 56Z', '#FF8A8F')}
      </>
    ),
    front: () => hipHand,
  },
  shock: {
    hair: 'stand',
    back: () => (
      <>
        {arm('M-92 26C-150 40 -140 84 -92 56')}
        {arm('M92 26C150 40 140 84 92 56')}
      </>
    ),
    face: () => (
      <>
        {eye(-32, { size: 1.16, pupil: 8 })}
        {eye(32, { size: 1.16, pupil: 8 })}
        {stroke('M-66 -48Q-48 -64 -28 -59M28 -59Q48 -64 66 -48', 9)}
        {mouth('M-18 50C-18 30 18 30 18 50C22 82 16 84 0 84C-16 84 -22 82 -18 50Z', 'M-11 74Q0 62 11 74Q8 80 0 80Q-8 80 -11 74Z')}
      </>
    ),
    front: () => (
      <>
        {glove(-80, 40, 14)}
        {glove(80, 40, -14, -1)}
        {drop(-126, -64, -40)}
        {drop(128, -70, 40)}
        {drop(-142, -14, -64, 0.7)}
      </>
    ),
  },
} satisfies Record<string, Acting>;
export type Mood = keyof typeof moods;
