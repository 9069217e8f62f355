/** A whitewashed harbour on a feast day, painted in its place. */
import { box, clear, dot, fill, inside, puff, put, stroke, wash } from 'art';
import { dice, halo, times } from 'art/places/brush';
import { soft, things } from './crabs';
import { lookalikes } from './hideouts';

const blue = '#2F6FD0';
const wood = '#C98F52';
const across = (y: number, tall: number, paint: string) => <rect x={-180} y={y} width={1110} height={tall} fill={paint} />;
const roll = dice(19);

const sea =
  across(-200, 595, wash(['#3F8FE8', '#8FD0F8', '#E4F6FF'])) +
  halo(694, 284, 130, '#FFF6C0', 0.9) +
  fill('M470 394Q520 366 570 380T680 372T930 394Z', '#8FB4D8') +
  across(392, 330, wash(['#2C7FD0', '#3FB4E0', '#7FDCE0'])) +
  times(34, () => stroke(`M${roll(290, 800).toFixed()} ${roll(402, 700).toFixed()}h${roll(12, 34).toFixed()}`, 2.5, clear('#FFFFFF', 0.4)));

const lighthouse = put(
  soft('M-34 0Q0-26 40 0Z', '#9C93A8') +
    soft('M-17-8L-13-40H13L17-8Z', '#FFFFFF') +
    soft('M-20-78L0-96L20-78Z', blue) +
    soft(box(-22, -44, 44, 7, 2), blue),
  { x: 350, y: 470 },
);

const boat =
  stroke('M424 372V520', 4, '#7A4A34') +
  soft('M430 376Q500 400 516 466H430Z', '#FFFFFF') +
  stroke('M566 372Q560 460 520 520', 1.5, '#FFFFFF') +
  soft('M376 516H538Q524 550 496 550H410Q384 546 376 516Z', '#FFD34E') +
  stroke('M386 528H528', 4, blue);

const shuttered = (x: number) =>
  soft(box(x - 26, 430, 52, 88, 6), '#27407E') +
  soft(box(x - 42, 428, 16, 92, 2) + box(x + 26, 428, 16, 92, 2), '#4C9BE8') +
  soft(box(x - 42, 518, 84, 9, 3), '#FFFFFF');
const tavern =
  soft('M-180 390H292V760H-180Z', '#FFF9F0') +
  fill('M270 392H291V760H270ZM-180 392H291V418H-180Z', '#C9C2E8', 0.5) +
  soft('M-180 306H252L304 392H-180Z', '#D97F4A') +
  times(3, (back) => {
    const row = 2 - back;
    return times(row === 2 ? 11 : 10, (i) => put(things.tile.real, { x: i * 44 - 168 + (row === 1 ? 0 : 22), y: 316 + row * 32 }));
  }) +
  shuttered(56) +
  shuttered(232) +
  soft(puff(140, 566, 170, 26, 24), '#4FA866') +
  soft('M112 760V640a32 32 0 0 1 64 0V760Z', blue) +
  stroke('M-20 626Q144 668 292 634', 2.5, '#7A4A34');

const quay =
  across(712, 80, '#A89CB4') +
  times(2, (row) => times(21, (i) => put(things.stone.real, { x: i * 54 - 168, y: 732 + row * 38 }))) +
  across(790, 440, wash(['#EBD3B4', '#F7E6CC'])) +
  times(9, (row) =>
    times(18, (i) =>
      fill(box(i * 64 - 228 + (row % 2) * 32, 796 + row * 44, 58, 38, 15), (i * 7 + row * 3) % 4 ? '#DCC3A4' : '#C9BFC4', 0.5),
    ),
  ) +
  fill('M-180 1176Q100 1160 300 1196T930 1160V1540H-180Z', wash(['#FFE9AE', '#F5CF84'])) +
  times(60, () => dot(roll(-60, 810), roll(1200, 1470), 1.8, '#D9A85A')) +
  fill('M-180 1380Q150 1330 380 1350T930 1310V1540H-180Z', '#FFFFFF') +
  fill('M-180 1396Q150 1346 380 1366T930 1326V1540H-180Z', wash(['#7FDCE0', '#3FB4E0']));

const lemonTree =
  stroke('M764 800Q740 680 690 580M740 700Q700 640 630 570', 16, '#8A5A3C') +
  soft(puff(700, 490, 104, 128, 16), '#2F8A55') +
  soft(puff(618, 530, 70, 62, 10), '#3A9A5C') +
  times(46, () => put(fill('M0 0Q9-10 20-3Q12 7 0 0Z', '#6FCB78'), { x: roll(610, 780), y: roll(420, 590), turn: roll(0, 360) }));

const strings =
  stroke('M292 620Q500 684 760 606', 2.5, '#7A4A34') +
  stroke('M656 730L748 996M712 730L748 996M668 776L748 996M716 796L748 996', 1.5, '#7A4A34');

const crate = (y: number, wide: number) => soft(box(-20, y, wide + 20, 28, 4), wood) + stroke(`M-20 ${y + 14}H${wide}`, 2, '#96623A');
const stall = halo(100, 1010, 170, '#2C1A5C', 0.35, 26) + soft('M-20 830H232V904H-20ZM-20 904H204V1000H-20Z', '#8A5A3C');
const stallFronts = crate(826, 244) + crate(906, 244) + crate(978, 208);

const isOnTable = ({ kind }: { kind: string }) => kind === 'polka' || kind === 'burger';
const real = (some: typeof lookalikes) => some.map(({ kind, x, y }) => put(things[kind].real, { x, y })).join('');

export const harbour = (
  <g>
    {sea + lighthouse + boat + tavern + quay + lemonTree + strings + stall}
    {real(lookalikes.filter((one) => !isOnTable(one)))}
    {stallFronts}
    {soft('M24 1264H180L188 1280H14Z', '#EFCB84')}
    {stroke('M560 1158q-30 22-60 4', 2.5, '#5F84D0')}
    {times(9, (i) => stroke(`M${394 - i * 9} ${1296 - (i % 2) * 6}l3 3`, 2, '#B98A4A'))}
  </g>
);

const cloth = 'M474 992H810L820 1016V1108Q795 1122 770 1108Q745 1122 720 1108T670 1108T620 1108T570 1108T520 1108T464 1108V1016Z';
export const table =
  stroke('M500 1100v26M790 1100v26', 10, '#8A5A3C') +
  soft(cloth, '#4C9BE8', 3.5) +
  inside(cloth, fill('M460 990H830V1020H460Z', '#8FC4F5')) +
  real(lookalikes.filter(({ kind }) => kind === 'polka')) +
  soft('M540 1006a30 7 0 1 0 60 0a30 7 0 1 0-60 0Z', '#FFFFFF') +
  soft('M620 1008a34 7 0 1 0 68 0a34 7 0 1 0-68 0Z', '#FFFFFF');
