/** His flat on two floors, cut open like a doll's house, and the porch where she waits. */
import { box, clear, dot, fill, inked, inside, limb, put, shape, solid, stroke, wash } from 'art';
import { band, brushwork, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { stars } from 'art/places/nature';

export const [upstairs, downstairs] = [660, 1090];
const wood = '#7A4630';
const roof = 'M-175 -200H520L830 226H-175Z';
const tiles = ['#7A3E34', '#8A4838', '#6E3834'];
const lounge = 'M-175 690H548V1090H-175Z';

const rings = times(40, (i) => {
  const [x, y] = [-150 + (i % 8) * 100 + (Math.floor(i / 8) % 2) * 50, 730 + Math.floor(i / 8) * 84];
  return dot(x, y, 34, clear('#E98A2E', 0.4)) + dot(x, y, 21, '#F7C556') + dot(x, y, 10, clear('#C9582E', 0.4));
});

export const house = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#1E2460', '#35408C', '#5560A8']))}
    {stars(50, 1000)}

    {fill('M-175 200H770V690H-175Z', wash(['#C9623C', '#E8905A']))}
    {times(16, (i) => fill(`M${-170 + i * 60} 200h22V660h-22Z`, '#FFD9A0', 0.12))}
    {brushwork(-170, 220, 920, 420, ['#FFD9A0', '#9A4030'], { count: 8, strength: 0.08 })}
    {dot(610, 462, 54, '#FFE9C0') +
      dot(610, 462, 44, '#35408C') +
      dot(596, 448, 13, '#FFF6D2') +
      stroke('M610 418V506M566 462H654', 5, '#FFE9C0')}
    {fill(box(28, 262, 200, 400, 0), wash(['#8FD8D0', '#5CB0B4']))}
    {times(9, (i) => stroke(`M30 ${300 + i * 42}H226`, 2, '#FFFFFF88')) +
      times(4, (i) => stroke(`M${68 + i * 40} 264V658`, 2, '#FFFFFF88'))}
    {stroke('M26 660V260H230V660', 12, '#FFE9C0')}
    {fill(roof, wash(['#4A2A30', '#7A3E34']))}
    {inside(
      roof,
      times(8, (row) =>
        times(14, (i) => slab(-210 + i * 76 + (row % 2) * 38, 164 - row * 52, 72, 60, tiles[(i * 2 + row * row) % 3], { round: 20 })),
      ),
    )}
    {slab(-175, 214, 1010, 20, wood) + slab(756, 230, 22, 440, wood)}

    {inside(lounge, fill(lounge, wash(['#F0B440', '#FAD066'])), rings, halo(330, 860, 280, '#FFF6D0', 0.6))}
    {band(1090, 450, wash(['#4A5088', '#2E3264']))}
    {times(5, (i) => stroke(`M620 ${1130 + i * 70}H925`, 3, '#FFFFFF22'))}
    {fill('M-175 1090H548L622 1150L925 1230V1534H-175Z', wash(['#8E9A44', '#5C6E34']))}
    {brushwork(-170, 1110, 780, 300, ['#C5CE6A', '#3E5228'], { count: 22, length: 90, thick: 6 })}
    {slab(-175, 1060, 723, 32, wood, { round: 0 })}
    {fill('M548 690H622V1150L548 1090Z', wash(['#C98A30', '#A86C28'], 'right'))}
    {stroke('M622 690V1150L925 1230', 14, wood)}
    {halo(700, 760, 170, '#FFE9A0', 0.6) + stroke('M700 690V720', 5, '#2A1420') + dot(700, 736, 20, '#FFF3C4')}
    {fill('M640 1090V900h44v-50h50v90h40V820h70v110h90V1090Z', '#2C3478') +
      times(9, (i) => fill(box(650 + i * 30, 950 + (i % 3) * 34, 12, 16, 2), '#FFE9A0', 0.7))}
    {stroke('M630 1020H925', 9, '#8C94CC') + times(8, (i) => stroke(`M${650 + i * 38} 1020V1092`, 7, '#8C94CC'))}
    {slab(-175, upstairs, 1010, 40, wood, { round: 4 })}
    {stroke('M-110 700V1110M-40 700V1110', 12, wood) + times(6, (i) => stroke(`M-110 ${750 + i * 62}h70`, 10, wood))}
    {slab(24, 868, 176, 16, wood) + stroke('M50 884v22M174 884v22', 9, wood)}
    {vignette(0.25)}
  </>
));

// ---------------------------------------------------------------- doors

const opening = 'M-36 -150L40 -176V190L-36 134Z';
export const doorway = limb(opening, '#FFE9C0', 18) + shape(opening, '#35408C');
const chain = (d: string) => limb(d, '#DDE6F0', 11) + <path d={d} fill="none" stroke="#3B1B20" stroke-width={4} stroke-dasharray="7 8" />;
/** On the chain, so that nobody takes it for open. */
export const frontDoor =
  solid(opening, '#2FA7A8', stroke('M-20 -120L24 -136V-20L-20 -22ZM-20 30L24 40V140L-20 110Z', 4, '#1C7078')) +
  chain('M-38 -66Q-20 -20 0 -24Q24 -24 42 -74') +
  stroke('M-12 -8V-20a13 13 0 0 1 26 0V-8', 6) +
  solid(box(-19, -12, 40, 36, 7), '#FFD34E', dot(1, 3, 5) + stroke('M1 4V14', 4), 3);
/** Every blow from outside shows inside. */
export const pounding = stroke('M-50 -96l-22 -12M-52 -66h-28M-50 -36l-22 12', 6, '#FFFFFF');
export const openDoor = solid(
  'M-36 -150L-120 -160V150L-36 134Z',
  '#2FA7A8',
  stroke('M-54 -122L-102 -128V-20H-54ZM-54 30H-102V118L-54 110Z', 4, '#1C7078'),
);

const sign =
  shape(box(-30, -38, 22, 40, 4), '#FFFFFF', 4) +
  shape('M-30 2H32Q30 22 8 25L14 38H-22L-18 22Q-30 16 -30 2Z', '#FFFFFF', 4) +
  shape(box(-8, -6, 42, 8, 4), '#FFFFFF', 4);
export const bathroomDoor = (
  <>
    {solid(
      box(-98, -394, 196, 394, 4),
      '#FFE9C0',
      stroke('M-70 -150H70V-34H-70Z', 5, '#DDBB88') + times(4, (i) => stroke(`M-50 ${-126 + i * 23}H50`, 6, '#DDBB88')),
    )}
    <circle cy={-290} r={54} {...inked('#8FD8D0', 5)} />
    {put(sign, { y: -292 })}
    <circle cx={72} cy={-196} r={13} {...inked('#FFD34E', 5)} />
  </>
);
export const openBathroomDoor = solid('M-98 -394L-126 -410V14L-98 0Z', '#FFE9C0', '', 3);

export const table = (
  <>
    {limb('M-84 10L-100 64M84 10L100 64', wood, 13)}
    {solid('M-136 -6C-136 -44 136 -44 136 -6V6C136 40 -136 40 -136 6Z', '#F08A3C')}
    {stroke('M-136 -6C-136 28 136 28 136 -6', 4)}
  </>
);
export const extensionLead =
  stroke('M-70 -4Q-20 20 10 -6T70 0', 4, '#FFFFFF') +
  shape(box(-60, -24, 120, 22, 6), '#FFFFFF', 4) +
  times(6, (i) => dot(-45 + i * 18, -13, 4));
