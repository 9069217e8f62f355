/** The garden gate, with a dog's day to the left of it and a clerk's to the right; and her desk, the night before. */
import { both, box, dot, effect, fill, limb, put, shadow, shape, solid, star, stroke, thing, wash } from 'art';
import { band, discs, halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { blossom } from './pair';

const tower = (x: number, top: number, width: number, colour: string) =>
  slab(x, top, width, 920 - top, colour, { round: 4 }) +
  times(Math.floor((880 - top) / 46) * 3, (i) =>
    fill(
      box(x + 14 + ((i % 3) * (width - 20)) / 3, top + 22 + Math.floor(i / 3) * 46, (width - 56) / 3, 24, 2),
      i % 7 === 2 ? '#FFF0B0' : '#DCEBFF',
      0.7,
    ),
  );

const rift = 'M400 -200L352 200L398 230L350 520L392 550L366 900';

export const gate = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1120, wash(['#FF9FA8', '#FFD9A0', '#FFF6C8']))}
    {halo(110, 370, 260, '#FFFFFF', 0.8)}
    <path
      d={discs([
        [-110, 640, 150],
        [40, 700, 130],
        [200, 720, 110],
        [330, 680, 120],
      ])}
      fill={wash(['#8FD85A', '#3FA85A'])}
    />
    {times(12, (i) => fill(`M${-170 + i * 46} 920V790l17 -24l17 24V920Z`, '#FFFBEE'))}
    {band(900, 640, wash(['#B4E44E', '#62BE48']))}
    {times(34, (i) => blossom(-160 + ((i * 131) % 520), 930 + ((i * 89) % 560), '#FFFFFF'))}
    <path d={`${rift}H925V-200Z`} fill={wash(['#4A6CB8', '#A4BEE4'])} />
    {tower(690, 190, 160, '#6F8AC4') +
      tower(520, 270, 150, '#5672B0') +
      tower(396, 430, 116, '#7C96CC') +
      tower(640, 560, 170, '#465E9C') +
      tower(820, 400, 130, '#5672B0')}
    <path d="M366 900H925V1534H380Z" fill={wash(['#A9B2CC', '#7C86A8'])} />
    {stroke('M370 970H925M372 1060H925M374 1170H925M376 1300H925M470 900L540 1534M590 900L740 1534M710 900L925 1500', 4, '#6A7498')}
    {stroke(`${rift}L380 1534`, 14, '#FFFBEE')}
    {vignette(0.2)}
  </>
));

export const sun =
  shape(star(12, 100, 0.74), '#FFB23E', 5) +
  solid(oval(0, 0, 64), '#FFE04A') +
  both(shape('M4 -20H50Q50 12 26 12T4 -20Z', '#2A2438', 4)) +
  stroke('M-22 28Q0 46 24 26', 5);
export const drizzle = thing('rainCloud', { size: 130 });
export const kennel =
  shadow(110) +
  solid('M-92 0V-190L0 -280L92 -190V0Z', '#FF8FB4', stroke('M-92 -50H92M-92 -100H92M-92 -150H92M-92 -200H92', 4, '#DE6A96')) +
  shape('M-50 0V-90C-50 -160 50 -160 50 -90V0Z', '#6A2E56') +
  limb('M-112 -176L0 -290L112 -176', '#FFFBEE', 30) +
  thing('bone', { size: 60, y: -196, turn: 45 });
export const busStop =
  limb('M0 0V-560', '#DCE4EC', 20) +
  solid(oval(0, -570, 48), '#2F7FE0') +
  shape(box(-28, -594, 56, 42, 8), '#FFFFFF', 4) +
  fill(box(-20, -587, 40, 16, 3), '#2F7FE0') +
  both(dot(15, -549, 6));
export const carton =
  shadow(110, 0, 4) +
  shape('M-92 -76L-70 -104H70L92 -76Z', '#8A5A34') +
  both(solid('M92 -76L70 -104L112 -128L140 -94Z', '#E9B678', '', 4)) +
  solid(box(-92, -78, 184, 80, 6), '#D99E5A', fill('M-16 -80H16V-44H-16Z', '#F6DFB0'));

// ---------------------------------------------------------------- what comes out of it

export const pillow =
  solid('M-84 -50Q0 -30 84 -50Q68 0 84 50Q0 32 -84 50Q-68 0 -84 -50Z', '#E4D4FF', stroke('M-60 -22Q-54 0 -60 20', 4, '#B49AE4')) +
  stroke('M-22 -10h22l-22 26h22M14 -20h16l-16 18h16', 6, '#7A5AC8');
export const coffee =
  solid(
    'M-38 -44H38L28 58H-28Z',
    '#FFFBEE',
    fill('M-40 -14H40V30H-40Z', '#A9683A') + fill(oval(0, 8, 11, 15), '#4A2A1E') + stroke('M2 -5Q-4 8 0 21', 3, '#E9B678'),
  ) + shape('M-44 -44L-36 -62H36L44 -44Z', '#5A3A2E', 5);
export const disc = put(
  shape(oval(0, 10, 80, 46), '#1F62C4') +
    solid(oval(0, -2, 80, 46), '#3C9BFF', stroke(oval(0, -4, 58, 31), 5, '#D4ECFF')) +
    `<g transform="translate(0 -4) scale(1 0.62)">${fill(star(5, 36), '#FFE04A')}</g>`,
  { turn: -12 },
);
export const flyingDisc = stroke('M-118 -4H-94M-124 20H-94M-108 44H-86', 6) + disc;
const garment = 'M-30 -62L-84 -36L-68 8L-50 0V64H50V0L68 8L84 -36L30 -62Z';
export const suit =
  solid('M-30 -62L-62 -48L-82 52H-56L-48 0V64H48V0L56 52H82L62 -48L30 -62Z', '#39457E') +
  shape('M-28 -62H28L0 18Z', '#FFFFFF', 4) +
  shape('M0 -56L10 -14L0 8L-10 -14Z', '#EE3B48', 3) +
  dot(0, 36, 5, '#FFC62E');
export const shirt =
  solid(garment, '#23C4C9', blossom(-26, -12) + blossom(28, 10) + blossom(-22, 42) + blossom(56, -26) + stroke('M0 -40V64', 4)) +
  both(shape('M30 -62L0 -38L30 -26Z', '#FFFBEE', 4));
/** Climb the stairs at work, and the bone is yours. */
export const poster =
  solid(
    box(-62, -84, 124, 168, 4),
    '#E8473C',
    times(7, (i) => put(fill('M0 0L-14 -170H14Z', '#FFB23E'), { x: 10, y: -36, turn: i * 51.4 })),
  ) +
  shape('M-54 76V52H-20V28H14V4H54V76Z', '#39457E', 4) +
  thing('bone', { size: 70, x: 14, y: -42, turn: 20 }) +
  thing('briefcase', { size: 32, x: -36, y: 34 });

// ---------------------------------------------------------------- what is left of it

export const cups = [
  [-30, 0],
  [26, 0],
  [-2, -68],
]
  .map(([x, y]) => put(coffee, { x, y, scale: 0.6 }))
  .join('');
export const work =
  times(9, (i) => shape(box(-54 + ((i * 7) % 13), -22 - i * 22, 100, 22, 4), i % 3 ? '#FFFFFF' : '#FFD865', 4)) +
  thing('laptop', { size: 110, y: -250 });
export const plantedPhone =
  thing('phone', { size: 74, y: -34, turn: -14 }) + solid('M-44 0Q0 -44 44 0Z', '#8A5A34') + thing('tulip', { size: 46, x: 38, y: -26 });
export const prints = times(6, (i) =>
  put(dot(0, 0, 11, '#8A5A34') + [-12, 0, 12].map((y) => dot(y ? 15 : 19, y, 5, '#8A5A34')).join(''), { x: i * 46, y: (i % 2) * 24 }),
);
export const loudspeaker =
  solid(box(-42, -130, 84, 130, 10), '#4E4866') +
  shape(oval(0, -44, 28), '#B49AE4', 5) +
  dot(0, -44, 9) +
  shape(oval(0, -102, 14), '#B49AE4', 4);
export const notes = effect('notes');

/** Wages fly one way, and the other floats on them. */
export const wages =
  times(9, (i) =>
    thing('money', { size: 62, x: 40 - i * 34, y: -Math.round(70 * Math.sin(i * 0.39)) + (i % 2) * 56 - 30, turn: 40 - i * 13 }),
  ) + effect('sparkles', { x: -300, y: 20 });
export const savings = shadow(150) + both(thing('moneyBag', { size: 120, x: 84, y: -56 })) + thing('moneyBag', { size: 170, y: -76 });
export const float = (
  <>
    {limb('M-128 -70Q-190 -110 -150 -190Q-128 -250 -150 -262', '#FF8FB4', 40)}
    {shape('M-160 -276Q-206 -268 -198 -226Q-180 -248 -156 -248Z', '#3F3A52', 5)}
    {shape(oval(-146, -268, 27), '#FF8FB4') + dot(-150, -274, 5)}
    {limb('M-130 -84Q0 -20 130 -84', '#FF8FB4', 84)}
    {stroke('M-100 -86Q-50 -66 -10 -66', 8, '#FFE0EC')}
    {thing('coconutDrink', { size: 96, x: 128, y: -168 })}
  </>
);

// ---------------------------------------------------------------- the night before

export const study = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#241E5A', '#4A3A8E', '#2C2466']))}
    {dot(150, 330, 70, '#8A7AC8') + dot(150, 330, 58, '#E4DCFF') + stroke('M150 286V330L178 314', 7, '#39306A')}
    {slab(400, 280, 320, 380, '#8A7AC8')}
    {fill(box(416, 296, 288, 348, 6), '#141446')}
    {dot(630, 380, 44, '#FFF0B8') + dot(612, 368, 40, '#141446')}
    {fill('M436 316L548 400L526 424Z', '#FFF0B8', 0.5) + put(fill(star(5, 28), '#FFF0B8'), { x: 540, y: 416 })}
    {times(5, (i) => fill(box(420 + i * 57, 520 + ((i * 37) % 60), 50, 124 - ((i * 37) % 60), 2), '#39398A'))}
    {halo(220, 780, 420, '#8FD8F5', 0.45)}
    {motes(14)}
    {band(1060, 480, wash(['#3A2A66', '#241A4A']))}
  </>
));
const stool =
  limb('M510 210H650', '#7A4E6A', 22) +
  solid('M500 80H530L516 290H486ZM630 80H660L674 290H644Z', '#7A4E6A') +
  solid(box(450, 48, 250, 44, 20), '#E8809A');
export const desk =
  stool +
  solid(box(-180, 20, 600, 250, 8), '#7A4E6A', stroke('M60 60H300V140H60ZM60 160H300V240H60ZM160 100H200M160 200H200', 5)) +
  solid(box(-180, -8, 620, 36, 10), '#A8708A') +
  put(work, { x: 50, y: -6, scale: 0.8 }) +
  put(cups, { x: 166, y: -40 });
