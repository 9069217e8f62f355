/** Playgrounds, streets, fields and winter: it stands on 0, 0. */
import { both, box, colours, dot, fill, glow, ink, inked, limb, shade, shape, solid, stroke } from '../base';
import { darkWood, grain, metal, wood } from './materials';

export const yards = {
  swing: (c: string = colours.red) => (
    <>
      {limb('M-180 0L-120 -380M-60 0L-120 -380M180 0L120 -380M60 0L120 -380', c, 20)}
      {limb('M-140 -380H140', colours.yellow, 20)}
      {stroke('M-46 -372V-92M46 -372V-92', 6)}
      {solid(box(-66, -100, 132, 24, 10), wood, grain('M-40 -88H30'))}
    </>
  ),
  seesaw: (c: string = colours.blue) => (
    <>
      {solid('M-46 0L-16 -84H16L46 0Z', colours.yellow)}
      {limb('M-200 -42L200 -136', c, 26)}
      {limb('M-156 -58V-104M-172 -104H-140M156 -130V-176M140 -176H172', colours.red, 13)}
    </>
  ),
  slide: (c: string = colours.blue) => (
    <>
      {limb('M-150 0V-330M-70 0V-330M-150 -60H-70M-150 -130H-70M-150 -200H-70M-150 -270H-70', colours.red, 17)}
      {solid('M-160 -262H-56C0 -262 40 -40 176 -40V-4C10 -4 -30 -214 -76 -226H-160Z', c)}
      {stroke('M-56 -250C0 -240 60 -50 170 -40', 6, glow(c, 0.5))}
    </>
  ),
  trafficLight: (c: string = '#4A4668') => (
    <>
      {limb('M0 -10V-230', metal, 20)}
      {solid(box(-40, -420, 80, 208, 22), c)}
      {[colours.red, colours.yellow, colours.green].map((light, i) => (
        <circle cy={-380 + i * 62} r={23} {...inked(light, 5)} />
      ))}
      {solid('M-46 0Q-44 -22 0 -22T46 0Z', metal)}
    </>
  ),
  busStop: (c: string = colours.blue) => (
    <>
      {limb('M0 -8V-300', metal, 17)}
      {solid(box(-60, -390, 120, 100, 18), c)}
      {solid(box(-38, -366, 76, 40, 9), '#FFF3DC', fill('M-30 -358H-6V-344H-30ZM4 -358H30V-344H4Z', '#8FD0F5'), 4)}
      {dot(-20, -322, 8, ink)}
      {dot(20, -322, 8, ink)}
      {solid(box(-34, -262, 68, 90, 8), '#FFFDF4', stroke('M-22 -242H22M-22 -226H22M-22 -210H10', 4, '#A79BB5'))}
      {solid('M-40 0Q-38 -18 0 -18T40 0Z', metal)}
    </>
  ),
  haystack: (c: string = '#F2C14E') => (
    <>
      {solid(
        'M-150 -4C-160 -70 -120 -150 -40 -182C-10 -196 30 -190 60 -172C130 -130 160 -60 150 -4Z',
        c,
        stroke(
          'M-90 -40L-60 -90M-30 -30L-10 -110M40 -30L30 -100M100 -30L70 -90M-50 -120L-20 -150M40 -130L20 -160M-110 -14L-100 -50',
          6,
          shade(c, 0.35),
        ),
      )}
      {stroke('M-150 -6L-176 -14M150 -6L178 -18M-40 -182L-52 -204M60 -172L78 -194M4 -190L6 -214', 7)}
    </>
  ),
  scarecrow: (c: string = colours.orange) => (
    <>
      {limb('M0 0V-300M-130 -214H130', wood, 17)}
      {solid(
        'M-110 -236L110 -236V-190L52 -180L60 -70L20 -84L0 -64L-26 -84L-58 -68L-50 -180L-110 -190Z',
        c,
        fill('M-20 -150H16V-116H-20Z', colours.blue),
      )}
      {solid('M0 -372C40 -372 52 -344 50 -318C48 -290 30 -272 0 -272C-30 -272 -48 -290 -50 -318C-52 -344 -40 -372 0 -372Z', '#F2D3A4')}
      {stroke('M-26 -336l14 14M-12 -336l-14 14M14 -336l14 14M28 -336l-14 14M-24 -298H26M-14 -304v12M2 -304v12M16 -304v12', 5)}
      {solid('M-84 -352Q0 -376 84 -352L44 -362L30 -420L-24 -426L-44 -362Z', '#C9913E')}
    </>
  ),
  boulder: (c: string = '#A9A6BE') =>
    solid(
      'M-140 -4C-160 -60 -120 -120 -70 -132C-40 -170 30 -170 62 -134C120 -124 156 -60 140 -4Z',
      c,
      fill('M-70 -132L-30 -96L62 -134L30 -180H-60Z', glow(c, 0.25)) +
        stroke('M-30 -96L-44 -40M40 -70L60 -34M-90 -60L-104 -30', 6, shade(c, 0.4)),
      14,
    ),
  snowman: (c: string = '#FFFFFF') => (
    <>
      {limb('M-66 -166L-128 -214M-112 -202L-132 -190M66 -166L128 -214M112 -202L116 -230', darkWood, 11)}
      {solid('M0 -124C62 -124 94 -94 94 -60C94 -22 60 -2 0 -2C-60 -2 -94 -22 -94 -60C-94 -94 -62 -124 0 -124Z', c, '', 12)}
      {solid('M0 -232C44 -232 70 -200 70 -166C70 -130 44 -106 0 -106C-44 -106 -70 -130 -70 -166C-70 -200 -44 -232 0 -232Z', c, '', 10)}
      {solid('M0 -330C38 -330 56 -304 56 -276C56 -246 38 -226 0 -226C-38 -226 -56 -246 -56 -276C-56 -304 -38 -330 0 -330Z', c, '', 8)}
      {both(dot(20, -288, 7))}
      {shape('M-2 -276L52 -264L0 -256Z', colours.orange, 5)}
      {limb('M-50 -232Q0 -212 50 -232M30 -224L40 -170', colours.red, 20)}
      {[-150, -90].map((y) => dot(0, y, 8))}
      {solid('M-58 -322H58V-308H-58ZM-36 -390H36V-318H-36Z', '#4A4668', fill('M-40 -342H40V-326H-40Z', colours.red), 5)}
    </>
  ),
  podium: (c: string = colours.yellow) => (
    <>
      {solid(box(-240, -96, 162, 94, 8), shade(c, 0.1), '', 10)}
      {solid(box(78, -70, 162, 68, 8), shade(c, 0.18), '', 10)}
      {solid(box(-82, -146, 164, 144, 8), c, '', 10)}
      {stroke('M-10 -96L4 -108V-58M-172 -62Q-158 -78 -146 -62T-174 -26H-144M144 -50H172L158 -36Q176 -32 170 -18T144 -16', 9)}
    </>
  ),
};
