/** The one bed that both worlds share: steel and cotton on the left, gold and silk on the right. */
import { box, dot, fill, inside, limb, put, shape, skins, solid, stroke } from 'art';
import { oval, times } from 'art/places/brush';

const gold = '#FFD23F';
const red = '#DC3545';
const steel = '#E4EEF5';
const sheet = '#8FCBEA';

const leftHalf = 'M-200 -300H375V1600H-200Z';
const rightHalf = 'M375 -300H950V1600H375Z';
const halves = (left: string, right: string) => inside(leftHalf, left) + inside(rightHalf, right);

const throne = 'M375 440Q430 438 452 486Q506 478 520 530Q580 548 566 616V930H375Z';
const head = halves(
  limb('M186 940V560Q186 500 246 500H400', steel, 20) + [232, 278, 324].map((x) => limb(`M${x} 510V930`, steel, 10)).join(''),
  solid(throne, gold) +
    solid('M360 500H440Q462 560 520 584V930H360Z', red) +
    dot(542, 640, 9, red) +
    dot(542, 690, 9, red) +
    dot(542, 740, 9, red),
);
const pillow = 'M176 812Q170 786 200 790Q375 806 550 790Q580 786 574 812Q562 870 580 950H170Q188 870 176 812Z';
export const headboard = head + halves(solid(pillow, '#FFFFFF'), solid(pillow, '#FFE9A8'));

const cover = 'M14 924Q200 888 375 912Q550 888 736 924L756 1236Q375 1268 -6 1236Z';
const hem = 'M-20 900H770V964Q560 936 375 954Q190 936 -20 964Z';
const cross = fill('M-5 -15H5V-5H15V5H5V15H-5V5H-15V-5H-5Z', '#FFFFFF', 0.55);
const cloud = stroke('M-26 10H20Q34 8 30 -6Q20 -18 8 -8Q0 -26 -16 -14Q-24 -4 -10 0', 5, '#F2A93B');
const scattered = (art: string, x: number) =>
  times(12, (i) => put(art, { x: x + (i % 4) * 98 + (Math.floor(i / 4) % 2) * 44, y: 1010 + Math.floor(i / 4) * 84 }));
const legs = [300, 450].map((x) => fill(`M${x - 44} 970Q${x} 940 ${x + 44} 970L${x + 34} 1220H${x - 34}Z`, '#FFFFFF', 0.16)).join('');

const footboard = halves(
  limb('M18 1420V1262H400', steel, 22) + limb('M18 1330H400', steel, 12) + times(6, (i) => limb(`M${74 + i * 56} 1270V1326`, steel, 8)),
  solid('M360 1240H744V1440H690V1372H360Z', gold) +
    solid(box(360, 1266, 340, 78, 12), red) +
    times(3, (i) => put(cloud, { x: 440 + i * 96, y: 1308 })),
);

export const blanket =
  halves(
    solid(cover, sheet, scattered(cross, 10) + inside(hem, fill('M-20 880H400V980H-20Z', '#FFFFFF'))),
    solid(cover, red, scattered(cloud, 420) + inside(hem, fill('M350 880H780V980H350Z', gold))),
  ) +
  inside(cover, legs) +
  footboard;

const toes = [-30, -8, 13, 31].map((x, i) => shape(oval(x, -82 + i * 5, 12 - i), skins.light, 4)).join('');
/** They stick out at the lower end, soles first. */
export const soles = [
  toes + solid('M-40 -66Q0 -92 40 -58Q44 -10 26 40H-26Q-46 -10 -40 -66Z', skins.light),
  solid('M-48 -60Q-40 -112 0 -110Q40 -112 48 -60Q52 -10 40 40H-40Q-52 -10 -48 -60Z', '#3A3354') +
    shape('M-32 -58Q-28 -94 0 -93Q28 -94 32 -58Q34 -10 25 40H-25Q-34 -10 -32 -58Z', '#FFF3D6', 4) +
    stroke('M-18 -54Q0 -72 18 -54M-17 -24H17M-16 0H16', 5, '#D9BE94'),
];
