/** The crooked inn by moonlight, and what is fixed to it. All of it counts from the stage's upper left corner. */
import { animalRig, bold, both, box, clear, dot, fill, inked, inside, limb, put, shape, solid, stroke, swatch, wash } from 'art';
import { band, brushwork, dabs, dice, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { stars } from 'art/places/nature';

const timber = '#33404F';
const beam = (d: string, width = 20) => stroke(d, width, timber) + put(stroke(d, 3, clear('#9CC7B0', 0.45)), { x: -5, y: -5 });
const front = 'M128 150L930 110V1200H168L156 570L122 540Z';
const hisWindow = 'M540 522V360Q540 262 630 262T720 360V522Z';
const herWindow = 'M166 262L506 250L500 522H174Z';

const roll = dice(7);
const cobbles = times(70, (i) => {
  const row = Math.floor(i / 10);
  const [x, y] = [-170 + (i % 10) * 116 + (row % 2) * 56 + roll(-12, 12), 1212 + row * 44];
  return <rect x={x} y={y} width={roll(76, 100)} height={28} rx={14} fill={clear('#7FB5A8', roll(0.1, 0.26))} />;
});
const bat = both(fill('M0 -6L5 -13L7 -5Q22 -20 42 -6Q30 -6 28 5Q18 -1 13 9Q6 5 0 13Z', '#10222E'));

const tape = (d: string) =>
  stroke(d, 20, '#FFD92E') + <path d={d} fill="none" stroke="#2B2433" stroke-width={20} stroke-dasharray="14 26" />;

/** Where the victim was found. */
const chalk = stroke(
  'M338 470a54 44 0 1 1 2 0M338 382q-4 -20 12 -22M310 410l16 16M326 410l-16 16M350 410l16 16M366 410l-16 16M326 446h24',
  5,
  '#FFFFFF',
);

const doorway = 'M372 1196V1010Q372 940 436 940T500 1010V1196Z';

export const night = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1420, wash(['#071E2C', '#0E4650', '#2C8570']))}
    {stars(40, 700)}
    {halo(30, 390, 330, '#E4F56A', 0.6)}
    {dot(30, 390, 128, '#F0F78C')}
    {dot(-20, 350, 24, '#DCE86E') + dot(60, 460, 18, '#DCE86E') + dot(-40, 440, 12, '#DCE86E')}
    {fill('M-180 1200V1010L-120 950L-60 1010V980H-20V900L10 850L40 900V1030L110 980L180 1040V1200Z', '#14454C')}
    {put(bat, { x: -70, y: 560, turn: -14 }) + put(bat, { x: 60, y: 250, scale: 0.7, turn: 12 })}

    {inside(
      front,
      <rect x={100} y={100} width={840} height={1110} fill={wash(['#C9DDA6', '#8FB8A0', '#4E7480'], 'right')} />,
      dabs(100, 200, 800, 900, ['#E4F0B4', '#5D8A86'], { count: 9 }),
      brushwork(120, 200, 800, 960, ['#F0F6C8', '#4E7480'], { count: 12, strength: 0.12 }),
      halo(250, 940, 260, '#F2F8B8', 0.7),
      band(1130, 70, '#4D6A70'),
      times(9, (i) => slab(164 + i * 88, 1134 + (i % 2) * 4, 80, 60, '#6C8F8C', { round: 14 })),
    )}
    {beam(
      'M134 160L130 540L162 574L172 1130M130 548L930 560M522 140L520 1130M522 960L930 944M760 130V1130M522 1120L750 960M770 620L920 930',
    )}
    {beam('M150 236L930 204', 26)}
    {fill('M60 232Q150 150 210 -200H930V190Z', '#35284F')}
    {times(7, (row) =>
      times(13, (i) => stroke(`M${110 + row * 16 + i * 64 + (row % 2) * 20} ${200 - row * 58 - i * 3}q30 30 62 -3`, 6, '#4E3C72')),
    )}

    {halo(336, 390, 290, '#FFB74A', 0.45)}
    {beam(herWindow, 30) + beam(hisWindow, 28)}
    {inside(
      herWindow,
      fill(herWindow, wash(['#FFD77A', '#F0903C'])),
      times(9, (i) => stroke(`M${180 + i * 40} 240V530`, 12, clear('#D9702E', 0.18))),
      tape('M280 262L520 318') + tape('M150 330L400 246'),
      chalk,
    )}
    {fill(hisWindow, wash(['#5B2A6E', '#B0407A']))}
    {slab(150, 516, 372, 24, '#7A5A4A') + slab(524, 516, 212, 22, '#7A5A4A')}

    {beam(doorway, 22) + fill(doorway, wash(['#6A4468', '#3E2A4E']))}
    {stroke('M404 956V1190M436 944V1190M468 956V1190', 4, '#35243F') + stroke('M376 1040H440M376 1150H440', 9, '#2A2A3C')}
    {dot(482, 1096, 8, '#D9A23C') + halo(436, 872, 130, '#FFC85A', 0.7)}
    {fill('M418 856H454L448 896H424Z', '#FFE9A0') + stroke('M436 824V842M414 856L436 840L458 856ZM418 856L424 896H448L454 856', 5, timber)}

    {band(1194, 340, wash(['#2E5560', '#14283C']))}
    {cobbles}
    {halo(480, 1270, 320, '#D8F08A', 0.3, 70)}
    {tape('M520 1096Q720 1140 930 1076') + tape('M-180 1120Q-80 1160 30 1110')}
    {motes(14, { colour: '#E4F56A', from: 700, to: 1200 })}
    {vignette(0.4)}
  </>
));

/** The tree and the washing line that runs from it to the wall. */
export const tree = (
  <>
    {stroke('M30 590Q160 618 286 596', 4, '#FFF3DC') + dot(286, 596, 7)}
    {solid(
      'M-50 1250Q0 1190 -6 1040Q-20 860 0 720Q-30 620 -96 560L-84 546Q-26 580 6 640Q4 520 26 440L-10 340L4 334L42 410L96 322L108 332L54 450' +
        'Q40 600 50 800L70 812L66 838L50 846Q44 1000 62 1120Q70 1200 112 1246Q70 1250 40 1232Q10 1256 -50 1250Z',
      '#4A3550',
      stroke('M20 760q-8 80 4 150M26 1090q2 60 16 100M28 520q-4 50 0 90', 4, '#33243C'),
    )}
    <ellipse cx={24} cy={990} rx={20} ry={30} {...inked('#1B1024', 5)} />
    {dot(16, 986, 6, '#F0F78C') + dot(32, 986, 6, '#F0F78C')}
  </>
);

export const airConditioner = (
  <>
    {limb('M-56 50V66H-30M56 50V66H30', '#6A7488', 7)}
    {solid(box(-84, -50, 168, 100, 12), '#E8EEF0', stroke('M42 -28H70M42 -12H70M42 4H70', 4, '#8894A8'))}
    <circle cx={-24} cy={0} r={38} {...inked('#4A5670', 5)} />
    {put(
      times(4, (i) => put(fill('M0 0Q-22 -16 -4 -32Q16 -24 0 0Z', '#C5D2DC'), { turn: i * 90 })),
      { x: -24 },
    )}
  </>
);
const drop = shape('M0 -14C13 3 11 14 0 14S-13 3 0 -14Z', '#9BE0FF', 4);
export const leak = drop + put(drop, { x: 8, y: 38, scale: 0.8 }) + put(drop, { x: -4, y: 72, scale: 0.6 });

export const topHat = (
  <>
    {solid('M-44 -76L-50 -8Q0 10 50 -8L44 -76Z', '#3A3050', fill('M-60 -72H60V-46Q0 -34 -60 -46Z', '#F2545B'))}
    {solid('M-72 -84Q0 -60 72 -84Q74 -62 0 -58Q-74 -62 -72 -84Z', '#4C4068', '', 3)}
  </>
);
export const hatsMouth = <ellipse cx={0} cy={-82} rx={72} ry={17} {...inked('#1B1024')} />;
export const rabbit = animalRig('rabbit', { crop: 'head', face: 'scared', names: { animation: 'idle' }, scale: 0.8 });

/** Around its middle, with a slice missing from its head. */
export const victim = bold(
  <>
    {solid('M14 -57A70 58 0 1 0 60 -30Z', '#58C060', stroke('M-40 -58Q-74 0 -40 58M-8 -62V-30M0 46V58M48 -30Q70 10 40 58', 12, '#2C8A48'))}
    {shape('M8 -58L20 -22L62 -28Q46 -54 8 -58Z', '#FF6B7A', 5) + dot(26, -42, 3) + dot(40, -36, 3)}
    {both(stroke('M12 -12l20 20M32 -12l-20 20', 6))}
    {shape('M0 24V38Q10 50 20 38V24Z', '#FF8FB1', 4) + stroke('M-20 24H24', 6)}
  </>,
  0.76,
);
export const plate = shape('M-58 -5H58Q48 8 0 8T-58 -5Z', '#FFFFFF', 5);

/** Two strokes in the dark; all that they cost her is her plait. */
const slash = fill('M-380 40Q0 -90 380 -40Q0 -40 -380 40Z', '#FFFFFF') + fill('M-300 70Q0 -16 300 -6Q0 4 -300 70Z', '#E4F56A');
export const cleaver =
  limb('M0 20V-30', '#8A5A3C', 16) +
  solid('M-10 -30V-136H58Q68 -84 58 -30Z', '#DDE6F0', fill('M44 -140H70V-26H44Z', '#FFFFFF') + dot(8, -118, 7), 4);
export const firstSlash = put(slash, { turn: 38 }) + put(cleaver, { x: 190, y: 300, turn: 14, scale: 1.6 });
export const secondSlash = (
  <>
    {put(slash, { turn: -38 })}
    {put(
      shape('M0 130L-28 200L-8 186L0 208L10 186L28 200Z', '#E0742F', 4) +
        times(8, (i) =>
          put(<ellipse rx={22} ry={14} {...inked('#E0742F', 4)} />, { x: i % 2 ? 10 : -10, y: i * 18, turn: i % 2 ? -40 : 40 }),
        ) +
        put(both(shape('M0 0L38 -20V20Z', '#FF8FB1', 4)), { y: 146 }),
      { x: -230, y: 170, turn: -20 },
    )}
    {put(both(<ellipse cx={38} rx={34} ry={46} {...inked('#FFFFFF')} /> + dot(34, 4, 8)), { y: 250 })}
  </>
);
export const darkness = swatch('#0A0610');
