/** A bamboo stilt house above the river, on the day of the dragon boats. Furniture is drawn around the spot that the scene gives it. */
import { both, box, clear, dot, fill, limb, puff, put, shadow, shape, solid, stroke, wash } from 'art';
import { band, beams, halo, slab, times, touch, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const floor = 896;
const indigo = '#2B3F8C';
const wood = '#B9743C';

const pole = (i: number) => {
  const x = -180 + i * 38;
  const knots = times(6, (k) => stroke(`M${x + 3} ${-150 + k * 190 + ((i * 67) % 150)}q16 6 32 0`, 4, clear('#8A6A20', 0.4)));
  return <rect x={x} y={-200} width={37} height={floor + 200} fill={wash(['#F6E29A', '#E6C668', '#C9A44C'], 'right')} /> + knots;
};
const petals = (x: number, y: number, size: number, colour = '#EAF2FF') =>
  times(6, (i) => {
    const turn = (i * Math.PI) / 3;
    return fill(touch(x + Math.cos(turn) * size, y + Math.sin(turn) * size, size * 1.3, size * 0.5, turn), colour);
  });
const batik = (
  <>
    {slab(262, 150, 200, 700, indigo, { round: 0 })}
    {stroke('M276 150V850M448 150V850', 4, '#9DB4E8')}
    {times(8, (i) => petals(362, 200 + i * 84, 17) + times(2, (k) => petals(310 + k * 104, 242 + i * 84, 8, '#9DB4E8')))}
  </>
);
const mugwort = (x: number) =>
  times(7, (i) => fill(touch(x + (i - 3) * 10, 340, 200 - Math.abs(i - 3) * 20, 15, 1.57 - (i - 3) * 0.09), i % 2 ? '#4E9A54' : '#78B85E'));

export const stiltHouse = painted('day', 'indoors', () => (
  <>
    {band(-200, floor + 200, '#9A7A34')}
    {times(30, pole)}
    {batik}
    {band(-200, 400, wash(['#4A2E2A', '#7A4E30']))}
    {times(12, (i) => stroke(`M${-190 + i * 104} 200L${70 + i * 56} -200`, 20, '#96653A'))}
    {slab(-175, 192, 1100, 40, '#8A5630', { round: 0 })}
    {mugwort(-70) + mugwort(830)}
    {band(floor - 200, 200, wash([clear('#4A2A5A', 0), clear('#4A2A5A', 0.35)]))}
    {band(floor, 640, wash(['#8A4E34', '#C88A52', '#A8683E']))}
    {times(15, (i) => stroke(`M${-255 + i * 90} ${floor}L${-605 + i * 140} 1534`, 4, clear('#5A2E28', 0.35)))}
    <ellipse cx={372} cy={1128} rx={330} ry={140} fill={indigo} />
    <ellipse cx={372} cy={1128} rx={312} ry={127} fill="none" stroke="#9DB4E8" stroke-width={4} />
    {times(22, (i) => petals(372 + Math.cos(i * 0.2856) * 284, 1128 + Math.sin(i * 0.2856) * 110, 7))}
    {halo(370, 900, 330, '#FFF0B0', 0.22)}
    {beams(90, 480, 800, { strength: 0.16 })}
    {vignette(0.24)}
  </>
));

// ---------------------------------------------------------------- the two cupboards

const weave = times(12, (i) => stroke(`M${-190 + i * 24} -70l140 140M${190 - i * 24} -70l-140 140`, 3, '#C9964A'));
export const cupboardDoor =
  solid(box(-56, -66, 112, 132, 8), wood, '', 5) +
  solid(box(-41, -51, 82, 102, 6), '#F4D58A', weave, 0) +
  shape('M30 14a10 10 0 1 0 .1 0Z', '#F2545B', 4);
export const openCupboard = solid(
  box(-56, -66, 112, 132, 8),
  wood,
  fill(box(-46, -56, 92, 112, 4), '#4A2A2E') + fill('M-46 56L-36 42H36L46 56Z', '#7A4A34'),
  5,
);
export const doorAjar = solid('M-54 -64L-80 -76V80L-54 64Z', wood, fill('M-60 -52L-74 -58V62L-60 52Z', '#F4D58A'), 2);

// ---------------------------------------------------------------- the window

const paddlers = times(5, (i) => dot(-50 + i * 19, 36, 7, '#FFF3DC') + stroke(`M${-46 + i * 19} 44l-10 22`, 3, '#7A4A34'));
const river = (
  <>
    <rect x={-110} y={-90} width={220} height={180} fill={wash(['#7FD0F4', '#E6F8F0'])} />
    {fill('M-110 24Q-90 -70 -50 -10Q-20 -60 20 4Q60 -70 110 20Z', '#6CBE96')}
    {fill('M-110 20H110V90H-110Z', '#3FB4CC')}
    {paddlers}
    {fill('M-78 26Q-66 44 -54 44H44Q52 40 50 20L74 22L66 32H60Q62 60 40 60H-54Q-78 56 -78 26Z', '#F2545B')}
    {stroke('M-56 52H44M52 20l-6 -9', 4, '#FFD34E')}
  </>
);
export const window =
  solid(box(-106, -86, 212, 172, 6), '#7FD0F4', river, 0) + limb('M-108 -88V88M108 -88V88M-116 88H116M-120 -88H120', '#8FB84E', 14);
const cloth = (d: string, flowers: number[][]) => solid(d, '#3A55B0', flowers.map(([x, y]) => petals(x, y, 10)).join(''));
export const drawnCurtain = both(
  cloth('M0 -84H104V76Q80 90 54 78Q28 90 3 74Z', [
    [30, -46],
    [76, -16],
    [32, 16],
    [74, 50],
  ]),
);
export const openCurtain = both(cloth('M62 -84H108V80H78Q78 40 92 20Q66 -10 62 -84Z', [[88, -46]]) + limb('M90 20H108', '#F2545B', 10));

// ---------------------------------------------------------------- the stove; its foot is at y 0

export const stove = (
  <>
    {shadow(124)}
    {solid(box(-116, -150, 232, 150, 6), wood, fill(box(-104, -130, 208, 118, 4), '#4A2A2E'))}
    {solid(box(-124, -166, 248, 26, 8), '#E8E0D0', '', 5)}
    {solid(
      box(-104, -130, 104, 118, 4),
      '#D8A860',
      times(5, (i) => stroke(`M${-86 + i * 18} -130V-12`, 3, '#B07E3C')),
      0,
    )}
  </>
);
const grip = (x: number, y: number, tall: number) => shape(box(x - 8, y - tall / 2, 16, tall, 8), '#5A3228', 4);
const leftwards = (x: number, y: number) => stroke(`M${x} ${y - 13}l-13 13l13 13M${x + 20} ${y - 13}l-13 13l13 13`, 6, '#C4423E');
export const cabinetDoor = solid(box(-54, -59, 108, 118, 4), '#F4D58A', leftwards(-16, 0), 5) + grip(34, 0, 48);
export const cabinetRail = stroke('M-104 -11H104M-104 -131H104', 6, '#E8E0D0');
export const pot =
  limb('M-66 -44H66', '#5A5470', 13) +
  solid('M-56 -58H56V-22Q56 0 34 0H-34Q-56 0 -56 -22Z', '#E8584A', petals(0, -28, 10, '#FFE9A0')) +
  shape('M-56 -58a56 10 0 1 0 112 0a56 10 0 1 0 -112 0Z', '#4A2A2E', 5);
export const lid =
  solid('M-60 6Q-50 -28 0 -28T60 6Q0 18 -60 6Z', '#F4EBD8', '', 5) +
  shape(box(-14, -44, 28, 18, 8), '#5A5470', 5) +
  both(stroke('M58 -10q14 -10 6 -22t6 -22', 6, '#FFFFFF'));

// ---------------------------------------------------------------- the fridge and the larder, standing on y 0

const fridgeBody = box(-60, -250, 120, 244, 22);
export const fridge =
  shadow(66) +
  solid(
    fridgeBody,
    '#EEF6F4',
    stroke('M-60 -180H60', 5) +
      stroke('M40 -224V-200M40 -160V-110', 9, '#8C9AB8') +
      petals(-6, -80, 13, '#F2545B') +
      dot(-6, -80, 7, '#FFD34E'),
  );
export const openFridge = (
  <>
    {shadow(66)}
    {solid(fridgeBody, '#EEF6F4', stroke('M-60 -180H60', 5) + stroke('M40 -224V-200', 9, '#8C9AB8'))}
    {solid(
      box(-50, -170, 100, 150, 10),
      '#A8E4F8',
      stroke('M-50 -56H50', 6, '#FFFFFF') + fill('M-50 -170l10 26l10 -20l10 14l12 -16l14 12l12 -14l14 24l18 -26Z', '#FFFFFF'),
      0,
    )}
    {solid('M-60 -180L-88 -166V6L-60 -12Z', '#D4E4E8', '', 3)}
  </>
);
export const larder =
  solid(box(-74, -396, 148, 396, 4), '#4A2A3A', halo(0, -230, 130, '#FFC060', 0.55) + fill('M-74 -30H74V0H-74Z', '#34202E'), 0) +
  limb('M-200 -408H84', '#6A6384', 11);
const slats = times(6, (i) => stroke(`M${-54 + i * 22} -396V0`, 3, '#3E8A54'));
export const openLarderDoor = (
  <>
    {solid(box(-76, -392, 152, 392, 4), '#62B06A', slats)}
    {limb('M-70 -366H70M-70 -26H70', '#D8C070', 15)}
    {grip(48, -180, 64)}
    {both(stroke('M44 -384V-410', 8) + shape('M44 -425a13 13 0 1 0 .1 0Z', '#C4CBEA', 5))}
  </>
);
export const larderDoor = openLarderDoor + shape('M0 -330L46 -284L0 -238L-46 -284Z', '#FFF3DC', 4) + leftwards(-2, -284);
export const hooks = both(limb('M54 0V26q12 6 8 16t-18 0', '#A8B0CC', 9));

// ---------------------------------------------------------------- the floor

const grain = stroke('M-64 -6H-30M24 12H62M30 -12H56M-58 14H-34', 3, '#A86C3C');
const nails = both(dot(62, -14, 3.5) + dot(68, 14, 3.5));
/** Something is sprouting under the floor, and has split a board. */
export const crack = (
  <>
    {shape('M-72 -24H72L82 30H-82Z', '#3A1E22', 4)}
    {shape('M-72 -26L-8 -34L-20 -18L-4 -8L-22 4L-8 20L-82 28Z', '#E0A868', 4)}
    {shape('M72 -26L14 -34L4 -20L22 -8L4 4L18 20L82 28Z', '#D89C5C', 4)}
    {grain + nails}
    {limb('M4 -4Q0 -26 8 -44', '#6CC060', 7)}
    {shape('M8 -44Q12 -68 34 -60Q30 -40 8 -44ZM6 -42Q-6 -62 -22 -50Q-12 -36 6 -42Z', '#7CD068', 4)}
  </>
);
export const hole =
  solid('M-72 -30H72L82 32H-82Z', '#2E181E', fill('M-72 -30H72V-16H-72Z', '#7A4A34') + fill(puff(0, 34, 70, 22, 9), '#6A4230'), 0) +
  both(shape('M76 -30L56 -30L64 -18L50 -8L66 2L56 16L68 32H86Z', '#E0A868', 4)) +
  put(shape('M-30 -7H24L34 0L22 2L28 8H-30Z', '#E0A868', 4), { x: -110, y: 34, turn: 16 });
