/** Her flat, seen into its corner. Every hiding place gives itself away in a manner of its own. */
import { both, box, clear, colours, dot, fill, hand, inked, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { dice, halo, times, vignette } from 'art/places/brush';
import { plant } from 'art/places/furniture';
import { painted } from 'art/places/light';

/** How steeply the walls come towards us. */
const slant = 0.2;
const onLeft = (art: string) => <g transform={`matrix(1 ${-slant} 0 1 0 0)`}>{art}</g>;
const onRight = (art: string) => <g transform={`matrix(1 ${slant} 0 1 0 0)`}>{art}</g>;

const teal = '#1FD1BE';
const night = '#2B1F4F';
const white = '#FFFFFF';
const skin = '#FFD9BC';

const roll = dice(20);
const doodles = ['M-22 0q7 -16 15 0t15 0t15 0', 'M-12 10L0 -12L12 10Z', 'M-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0', 'M-14 -6H14M-14 6H14'];
const wallpaper = (left: number, inks: string[]) =>
  times(54, (i) =>
    put(stroke(doodles[(i + Math.floor(i / 6)) % 4], 5, clear(inks[i % inks.length], 0.4)), {
      x: left + 45 + (i % 6) * 92 + roll(-14, 14),
      y: -70 - Math.floor(i / 6) * 104 + roll(-20, 20),
      turn: roll(0, 180),
    }),
  );
const skirting = (left: number) =>
  fill(box(left, -22, 550, 24, 0), white) + times(14, (i) => fill(box(left + i * 40, -22, 20, 24, 0), night));

export const corner = painted('day', 'indoors', () => (
  <>
    {fill(box(-175, 600, 1100, 940, 0), wash(['#F2A93B', '#FFD65A', '#FFC23E']))}
    {times(16, (i) => stroke(`M-175 ${500 + i * 64}l1100 ${1100 * slant}`, 3, '#E09A2C'))}
    {put(
      onLeft(fill(box(-550, -1000, 551, 1000, 0), wash(['#2F3BC0', '#4C6BF0'])) + wallpaper(-550, [white, teal]) + skirting(-550)) +
        onRight(fill(box(0, -1000, 550, 1000, 0), wash(['#A81F68', '#E8488C'])) + wallpaper(0, [white, colours.yellow]) + skirting(0)),
      { x: 375, y: 670 },
    )}
    {halo(270, 540, 190, '#FFE9A0', 0.55) + halo(390, 880, 260, '#FFF6D0', 0.6, 90)}
    {plant(-90, 900, 260, { pot: '#FF5FA2' }) + plant(850, 880, 240, { pot: teal })}
    {vignette()}
  </>
));

/** For one guest, that is a lot of shoes. */
export const shoes = times(10, (i) => thing(i % 3 ? 'trainer' : 'shoe', { size: 62, x: i * 78 - 350, y: (i % 2) * 44, flip: i % 4 > 1 }));

// ---------------------------------------------------------------- the left wall; the bathroom's middle is 0, 0

const doorway = box(-98, -160, 196, 320, 0);
const hatch = box(-30, -146, 110, 98, 8);
export const bathroomSky = onLeft(fill(doorway, '#1B1650') + thing('moon', { size: 34, x: 56, y: -122 }));
/** All that is seen of the courier. */
export const knuckles = onLeft([-12, 44].map((x) => times(3, (i) => shape(box(x + i * 9, -60, 9, 22, 4), skin, 3))).join(''));
export const bathroomWall = onLeft(
  <>
    <path d={doorway + hatch} fill-rule="evenodd" fill="#A9ECE4" />
    {stroke('M-98 -30H98M-98 16H98M-98 62H98M-98 -78H-32M-98 -122H-32M-56 -160V120M-10 -46V120M36 -46V120M80 -46V120', 3, '#E4FFFB')}
    {fill(box(-98, 124, 196, 36, 0), '#5FB8C0')}
    {stroke(hatch, 12) + stroke(hatch, 5, white)}
    {limb('M-84 80V-100Q-84 -116 -66 -112', '#C9D2E6', 11) + shape('M-76 -98Q-66 -124 -44 -106Z', '#C9D2E6', 4)}
  </>,
);
export const tub = onLeft(
  <>
    {both(limb('M58 136L64 150', colours.yellow, 12))}
    {solid('M-88 94H88Q86 142 50 142H-50Q-86 142 -88 94Z', '#FF9FC4')}
    {shape(box(-92, 88, 184, 14, 7), white, 5)}
    {stroke('M-98 160V-160H98V160', 16) + stroke('M-98 160V-160H98V160', 9, colours.yellow)}
  </>,
);
export const bathroomDoor = onLeft(
  <>
    {solid(
      box(-92, -154, 184, 312, 4),
      teal,
      times(4, (i) => stroke(`M-100 ${i * 26 + 56}q12 -14 25 0${'t25 0'.repeat(7)}`, 5, '#B5FFF4')),
    )}
    <circle cy={-66} r={54} {...inked('#E6F8FF', 5)} />
    {inside('M-52 -66a52 52 0 1 0 104 0a52 52 0 1 0 -104 0', fill('M-60 -62q15 -12 30 0t30 0t30 0t30 0V0H-60Z', '#6FC0F5'))}
    {[-28, 0, 26].map((x, i) => limb(`M${x} -40V${-88 - (i % 2) * 14}q0 -8 10 -8`, [colours.orange, colours.red, colours.yellow][i], 13))}
    <circle cx={70} cy={14} r={10} {...inked(colours.yellow, 5)} />
    {shape(puff(-20, 154, 56, 11, 11), white, 4)}
  </>,
);

// ---------------------------------------------------------------- the right wall

const casing = box(-112, -44, 224, 88, 20);
export const conditioner = onRight(solid(casing, '#F4F6FF') + shape(box(-102, -34, 204, 70, 12), '#8FD4F5', 4));
export const conditionerLid = onRight(
  <>
    {solid(casing, white, stroke('M-92 -24H30M-92 -12H30', 3, '#C5CCE6'))}
    {shape(box(-96, 8, 192, 24, 10), '#8E9AC8', 4) + stroke('M-90 20H90', 3)}
    {thing('snowflake', { size: 30, x: 78, y: -16 })}
    {shape('M-62 22H-34L-30 72H-60Z', colours.red, 4) +
      stroke('M-58 40H-36M-57 56H-35', 6, white) +
      stroke('M-56 74V82M-45 74V83M-34 74V82', 3)}
    {[10, 34, 60].map((x, i) => shape(`M${x} 44l7 ${20 + (i % 2) * 12}l7 ${-20 - (i % 2) * 12}Z`, '#CFF3FF', 3))}
  </>,
);

const glass = box(-58, -86, 116, 172, 4);
export const sky = onRight(fill(glass, wash(['#1B1650', '#4A3A9A'])));
export const windowFrame = onRight(stroke(glass, 15) + stroke(glass, 8, white) + shape(box(-68, 86, 136, 14, 5), colours.yellow, 4));
export const fog = onRight(
  fill(glass, '#E8F1F8', 0.9) + stroke('M0 14C-44 -18 -22 -44 0 -20C22 -44 44 -18 0 14V38M-18 -2V16', 5, '#A9C8E2'),
);

const cloth = '#FFD34E';
export const rail = onRight(
  limb('M-142 -136H220', '#C9D2E6', 12) +
    solid('M116 -130H190Q176 -10 186 124H126Q140 -10 116 -130Z', cloth, stroke('M140 -130Q154 0 146 130', 4, '#E09A2C')),
);
/** It bulges, and a ball has rolled out. */
export const curtain = onRight(
  <>
    {solid(
      'M-132 -128H140V118Q118 128 96 118T50 118T4 118T-42 118T-88 118T-130 116Q-160 60 -138 14Q-158 -40 -132 -70Z',
      cloth,
      times(5, (i) => stroke(`M-170 ${i * 54 - 90}${'l22 -18l22 18'.repeat(8)}`, 7, '#FF8A3D')) +
        stroke(
          'M-94 -128Q-120 -30 -98 10Q-118 60 -90 120M-48 -128Q-26 -40 -44 10Q-20 60 -42 120M4 -128Q16 0 4 120M52 -128V120M98 -128V120',
          4,
          '#B9741C',
        ),
    )}
    {times(7, (i) => (
      <circle cx={i * 43 - 124} cy={-133} r={9} {...inked('none', 4)} />
    ))}
    {thing('football', { size: 44, x: -40, y: 134 })}
  </>,
);

// ---------------------------------------------------------------- on the floor; each around its middle

export const wardrobe = (
  <>
    {shadow(100, 0, 150) + both(limb('M62 130V146', night, 18))}
    {solid(box(-86, -138, 172, 272, 8), '#8C6BE0')}
    {shape(box(-76, -126, 152, 248, 4), night, 4)}
    {stroke('M-74 -116H74', 5, '#C9C2DC')}
    {solid('M-94 -130V-148H-44Q0 -176 44 -148H94V-130Z', '#B79BFF')}
  </>
);
/** A belt keeps it shut. */
export const wardrobeDoors = (
  <>
    {both(
      solid(
        'M0 -128H80Q100 -50 84 30Q100 80 80 124H0Z',
        '#B79BFF',
        stroke(box(22, -110, 48, 112, 8) + box(22, 60, 48, 48, 8), 4, '#6F4FC4'),
      ) +
        stroke('M46 -66v-8q8 -4 2 -12M46 -66L28 -50H64Z', 4, white) +
        <circle cx={12} cy={-18} r={8} {...inked(colours.yellow, 4)} />,
    )}
    {shape('M-88 18Q0 26 88 18V40Q0 48 -88 40Z', '#8A5436', 4) + shape(box(-16, 16, 32, 34, 6), colours.yellow, 4) + stroke('M0 33H18', 4)}
    {limb('M2 72H-26', colours.orange, 22) + put(hand('open', { skin, size: 0.8 }), { x: -32, y: 72, turn: 100 })}
  </>
);

export const desk = (
  <>
    {shadow(112, 0, 68) + both(limb('M86 44V64', night, 16))}
    {solid(box(-102, -52, 204, 108, 6), '#FF5FA2')}
    {shape(box(-92, -46, 184, 94, 6), night, 4)}
    {solid(
      box(-112, -68, 224, 20, 7),
      white,
      times(12, (i) => dot(i * 19 - 104, -61 + (i % 2) * 6, 3)),
    )}
  </>
);
/** Nailed up, and cracking under the strain. */
export const deskFront = (
  <>
    {solid(box(-96, -46, 192, 98, 5), '#FF9FC4', stroke('M-96 2H96', 4))}
    {shape(box(-70, -28, 28, 10, 5), teal, 3) + shape(box(-70, 22, 28, 10, 5), teal, 3)}
    {shape('M8 -12L28 -30L42 -20L66 -30L60 -8L40 0L24 -4Z', night, 4) + stroke('M8 -12L-14 -20L-22 -38M60 -8L88 4M24 -4L8 22', 3)}
    {shape('M34 -12H44L52 30L41 44L28 30Z', colours.blue, 4)}
  </>
);

export const hole = shape('M-150 0L0 -50L150 0L0 52Z', wash([night, '#5A3380']));
export const rim = limb('M-148 2L0 52L148 2', '#E09A2C', 12);
const peeping = (x: number, y: number) => put(both(<ellipse cx={9} rx={8} ry={10} fill={white} /> + dot(8, -3, 4.5)), { x, y });
/** Something heaves underneath, and looks out. */
export const boards = (
  <>
    {solid('M-150 0L0 -52L150 0L0 52Z', '#FFD65A', stroke('M-112 -13L38 39M-75 -26L75 26M-38 -39L112 13', 3, '#B9741C'), 4)}
    {shape('M-74 2L-52 -14L-30 -10L-8 -28L20 -16L48 -20L76 0L46 8L32 24L2 16L-24 24L-44 10Z', night, 4)}
    {stroke('M-74 2L-98 -2L-112 6M76 0L98 6L114 -2M-8 -28L2 -42M32 24L22 38', 4)}
    {peeping(-28, 4) + peeping(28, -1)}
  </>
);

// ---------------------------------------------------------------- tools

export const hammer =
  limb('M-40 0H54', '#E9AC6E', 17) +
  limb('M22 0H56', colours.red, 21) +
  solid('M-64 40V16H-59V-14Q-59 -40 -32 -46Q-40 -28 -29 -14V16H-24V40Z', '#AEB8D0', '', 5);
const feather = (turn: number, colour: string) =>
  put(shape('M0 0C-17 -22 -15 -52 0 -66C15 -52 17 -22 0 0Z', colour, 4) + stroke('M0 -8V-46', 2), { turn });
export const duster = put(
  limb('M0 0V56', white, 13) +
    [-52, 52, -26, 26, 0].map((turn, i) => feather(turn, [colours.violet, teal, colours.pink, colours.red, colours.blue][i])).join('') +
    shape(box(-10, -6, 20, 16, 4), colours.red, 4),
  { turn: -56 },
);
