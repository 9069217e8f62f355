/** The grand staircase, and the manager at its foot. */
import { both, box, dot, fill, limb, type Person, person, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { discs, halo, slab, times } from 'art/places/brush';
import { bowTie, cap } from './bellhop';

const gold = '#F0BE55';
/** Where the dogs of each row sit, from the top down. */
export const steps = [392, 516, 642, 770, 900, 1030, 1160];
const halfWidth = (y: number) => 205 + (y - 392) * 0.5;

const step = (y: number) => {
  const [top, low] = [y - 16, y + 46];
  const [back, front] = [halfWidth(top), halfWidth(low)];
  const across = (inset: number, from: number, tall: number) =>
    `M${375 - back + inset} ${from}H${375 + back - inset}L${375 + front - inset} ${from + tall}H${375 - front + inset}Z`;
  return (
    <>
      {fill(across(0, top, 66), wash(['#FFF0DC', ['#F2DCC8', 0.36], ['#B99AA8', 0.37], '#D2B8BC']))}
      {fill(across(34, top, 66), wash(['#3FB8AC', ['#2FA09C', 0.36], ['#17646F', 0.37], '#1F7C82']))}
      {stroke(`M${375 - front + 28} ${low}H${375 + front - 28}`, 3, gold)}
    </>
  );
};

const banister = (
  <>
    {times(9, (i) => stroke(`M${212 + i * 24} ${380 + i * 48}v-92`, 7, '#C9963F') + dot(212 + i * 24, 340 + i * 48, 7, gold))}
    {stroke('M206 276L560 984', 15, '#7A3F35')}
    {stroke('M204 273L558 981', 5, '#B9744F')}
    {dot(206, 268, 15, gold)}
  </>
);

const sconce = (x: number, y: number) =>
  halo(x, y, 110, '#FFD98A', 0.6) +
  put(
    fill('M0 18Q16 44 0 74Q-16 44 0 18Z', '#C9963F') +
      both(stroke('M0 50Q28 62 28 14', 4, gold) + fill('M19-14h18l8 28h-34Z', '#FFF0BE') + stroke('M11 14h34', 3, gold)) +
      dot(0, 48, 6, gold),
    { x, y },
  );

const chandelier = put(
  halo(0, 0, 170, '#FFFFFF', 0.7) +
    stroke('M0-330V30', 5, '#B9803A') +
    both(
      [34, 72, 110]
        .map(
          (x) =>
            stroke(`M0 24Q${x} 60 ${x} 4M${x - 9} 4h18`, 4, '#B9803A') +
            stroke(`M${x} 0v-16`, 6, '#FFFFFF') +
            fill(`M${x} -38q9 14 0 17q-9-3 0-17Z`, '#FF9F3C') +
            fill(`M${x - 8} ${52 - x / 7}l5 10l-5 10l-5-10Z`, '#9FD8F0'),
        )
        .join(''),
    ) +
    dot(0, 30, 11, '#B9803A'),
  { x: 375, y: 172 },
);

export const hall = (
  <g>
    <rect x={-175} y={-200} width={1100} height={1734} fill={wash(['#3A1F55', ['#7A3A78', 0.3], ['#5A2A66', 0.6], '#3A1F55'])} />
    {times(23, (i) => fill(box(i * 50 - 185, -200, 20, 1300, 0), '#FFD9F0', 0.06))}
    {fill('M190 400V150A185 170 0 0 1 560 150V400Z', wash(['#F7C98A', '#FFEFC4']))}
    {stroke('M283 400V10M467 400V10M375 400V-20M190 150H560M190 270H560', 5, '#D9A04F')}
    {stroke('M190 400V150A185 170 0 0 1 560 150V400', 14, gold)}
    {put(both(fill('M120-40H250V380H196Q236 220 120-40Z', wash(['#B8324E', '#7F2448'], 'right'))), { x: 375 })}
    {chandelier}
    {sconce(684, 290)}
    {sconce(-90, 420)}
    {sconce(840, 420)}
    {times(15, (i) => step(392 + i * 64))}
    {put(both(banister), { x: 375 })}
    {slab(-175, 1176, 1100, 360, '#E9CDB8', { round: 0 })}
    {times(36, (i) => fill(`M${(i % 9) * 130 - 145} ${1186 + Math.floor(i / 9) * 84}l65 42l-65 42l-65-42Z`, '#7A3A78', 0.3))}
    {halo(375, 300, 380, '#FFE9B0', 0.3)}
  </g>
);

const strand = (i: number) => `M${i * 2} -24Q${i * 9} -22 ${i * 7.5} ${14 - Math.abs(i) * 2}`;
/** The employee of the month has a handle. */
export const bestEmployee = put(
  solid(box(-46, -58, 92, 116, 6), gold, '', 4) +
    shape(box(-36, -48, 72, 96, 3), '#CDEBF5', 3) +
    shape(box(-4, 0, 8, 48, 0), '#C98F52', 2.6) +
    [-3, 3, -2, 2, -1, 1, 0].map((i) => stroke(strand(i), 10) + stroke(strand(i), 5.5, '#FFFFFF')).join('') +
    put(cap, { y: 6 }) +
    put(bowTie, { y: 73 }) +
    thing('rosette', { x: 36, y: 48, size: 36 }),
  { x: 66, y: 322, turn: -3 },
);

const manager: Person = {
  age: 'woman',
  stature: 'short',
  build: 'slim',
  skull: 'long',
  nose: 'pointy',
  skin: 'olive',
  hair: 'beehive',
  hairColour: '#D9D6E4',
  glasses: 'winged',
  marks: ['pearls'],
  top: { kind: 'suit', colour: '#DB3A4E' },
  scale: 0.66,
};
const magnifier =
  limb('M0 20V-40', '#8A4A3A', 20) +
  <circle cy={-84} r={46} fill="#DFF5FF" fill-opacity={0.55} /> +
  limb(discs([[0, -84, 46]]), gold, 13) +
  stroke('M-28-90q4-18 22-22', 7, '#FFFFFF');
const holdingIt: Person = {
  ...manager,
  pose: { arms: [{ to: 'hip' }, { to: 'aside', x: 4, y: 10 }], hands: ['fist', 'fist'] },
  holds: magnifier,
};
/** Something on the payroll doesn't add up, and it gets worse. */
export const moods = {
  inspecting: person({ ...holdingIt, eyes: 'side', brows: 'one', mouth: 'frown' }),
  dismayed: person({ ...holdingIt, eyes: 'side', brows: 'sad', mouth: 'wobble', extra: 'sweat' }),
  aghast: person({ ...manager, face: 'shocked', extra: 'sweat', pose: 'shock' }),
};

export const desk = (
  <g>
    {solid('M-60 1126H236V1300H-60Z', '#8A4A3A', stroke('M10 1156H206V1270H10Z', 4, gold))}
    {solid(box(-70, 1108, 318, 24, 8), '#FFF0DC', '', 4)}
    {thing('serviceBell', { x: 220, y: 1090, size: 44 })}
    {thing('bone', { x: 108, y: 1210, size: 70, turn: 45 })}
    {put(
      both(
        shape('M0 0H44L40-8H0Z', '#2F7D6D', 3) +
          shape('M0-4Q18-10 39-6L33-28Q14-32 0-24Z', '#FFFFFF', 3) +
          stroke('M8-20q10-4 20-2M8-13q12-4 22-2', 1.6),
      ),
      { x: 52, y: 1108 },
    )}
  </g>
);

/** Guests have been waiting for some time. */
export const luggage = (
  <g>
    {shadow(170, 570, 1308)}
    {thing('suitcase', { x: 480, y: 1252, size: 116 })}
    {thing('handbag', { x: 590, y: 1272, size: 76 })}
    {thing('backpack', { x: 676, y: 1264, size: 92 })}
    {thing('snail', { x: 372, y: 1288, size: 48, flip: true })}
  </g>
);
