/** Behind the curtain, the roof garden at sunset, and the same roof when it is all hers. */
import { around, box, clear, dot, fill, limb, puff, put, shape, solid, stroke, wash } from 'art';
import { dice, halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { sky } from 'art/places/nature';
import { bush } from 'art/places/plants';
import { skyline } from 'art/places/town';
import { dumpling } from '../cast/props';

export const roseGold = '#EDA48C';
/**
 * Shared with the robe, the throne, the recipe and one of the fireworks, so a new shade changes
 * them together.
 */
export const gold = '#FFC93C';

/**
 * Strips are 72 wide but 70 apart; the overlap of 2 keeps gaps from showing between them.
 */
const folds = (left: number, count: number, colour: string) =>
  times(count, (i) => (
    <rect x={left + i * 70} y={-200} width={72} height={1300} rx={30} fill={wash([colour, '#FFF4EC', colour, '#C98A94'], 'right')} />
  ));
/**
 * The floor is painted first and starts at y 1000, while the folds hang down to 1100 and cover its
 * upper edge. Each lamp glow sits below the middle of a swag: the first swag starts at x -220 and
 * spans 240, so its glow is at -100.
 */
export const backstage = painted('day', 'indoors', () => (
  <>
    <rect x={-175} y={1000} width={1100} height={540} fill={wash(['#9A5A6A', '#E2A08C'])} />
    {folds(-190, 16, '#F2BFB4') + halo(375, 760, 460, '#FFF0C2', 0.7)}
    {times(5, (i) => stroke(`M${i * 240 - 220} 130q120 150 240 0`, 26, '#D9788C') + halo(i * 240 - 100, 236, 50, '#FFF6C2', 1))}
    {vignette(0.5)}
  </>
));

/**
 * Posts are 94 high, and the two rails are laid over their ends at y - 16 and y + 90.
 */
const balustrade = (y: number) =>
  times(24, (i) => fill(`M${i * 48 - 170} ${y}h20q-8 20 4 50t-4 44h-20q-16-14-4-44t4-50Z`, '#FFEDE2')) +
  slab(-175, y - 16, 1100, 22, '#FFFFFF') +
  slab(-175, y + 90, 1100, 18, '#F7DCD2');
/**
 * Boards are 70 apart at the back and 190 at the front, which gives the depth. The ninth, i = 8,
 * runs straight down at x 375, the middle of the picture.
 */
const deck = (y: number, stops: string[]) =>
  <rect x={-175} y={y} width={1100} height={1534 - y} fill={wash(stops)} /> +
  stroke(
    times(17, (i) => `M${i * 70 - 185} ${y}L${(i - 8) * 190 + 375} 1534`),
    3,
    clear('#8A4A5A', 0.18),
  );
/**
 * The buildings stand 60 below the horizon. Both callers start their deck 50 below it, so the deck
 * hides the foot of the skyline.
 */
const city = (light: 'evening' | 'night', y: number) =>
  painted(light, 'outdoors', () => sky({ horizon: y }) + skyline(y + 60, 230, { colour: '#8C6BB0', far: 0.3 }));

/**
 * City and terrace are painted separately, as they need different light. The round platform is two
 * ovals 18 apart, the darker one showing as its edge.
 */
export const garden =
  city('evening', 640) +
  painted('day', 'outdoors', () => (
    <>
      {deck(690, ['#F7C9B0', '#E09A8C']) + balustrade(590)}
      {bush(-80, 760, 220, { colour: '#6FA86A' }) + bush(850, 760, 220, { colour: '#6FA86A', seed: 3 })}
      {fill(oval(375, 952, 290, 62), '#D9A0A0') + fill(oval(375, 934, 290, 62), '#FFF4EC')}
      {motes(30, { colour: '#FF8FB1', size: 7, from: 700, to: 1300, strength: 1 }) + vignette(0.2)}
    </>
  ));

/** Dashou has cast off at last. */
const carpet = solid(
  'M316 800H434L700 1540H50Z',
  '#E8384F',
  stroke(
    times(17, (row) => {
      // Stitches grow with each row as the carpet comes nearer: 6 units in the first, 20.4 in the
      // last. A row is 48 steps wide, so starting 24 steps left of 375 keeps it centred at any
      // size.
      const step = 6 + row * 0.9;
      return `M${375 - step * 24} ${812 + row * 20 + row * row * 1.4}${`l${step} ${step * 0.8}l${step} ${-step * 0.8}`.repeat(24)}`;
    }),
    4,
    '#FF9AA6',
  ),
);
/**
 * Horizon, balustrade and deck all lie 100 lower than in the garden, and must move together to
 * stay joined.
 */
export const empire =
  city('night', 740) +
  painted(
    'day',
    'outdoors',
    () => halo(375, 800, 620, '#FF9F6B', 0.7, 380) + deck(790, ['#E2A08C', '#7A4A7A']) + balustrade(690) + carpet + vignette(0.3),
  );
export const glory =
  halo(0, 0, 480, '#FFE27A', 0.8) + around(12, <path d="M-50 -520H50L4 0H-4Z" fill={wash([clear('#FFF0A8', 0), clear('#FFF0A8', 0.7)])} />);
export const firework = (colour: string) =>
  around(14, stroke('M0-62V-92', 7, colour) + dot(0, -108, 6, '#FFFFFF')) + put(dumpling(colour), { scale: 0.9 });

const rose = (x: number, y: number, colour: string, r = 19) =>
  shape(puff(x, y, r, r, 6), colour, 4) + stroke(`M${x - 7} ${y + 3}q0-13 11-9q6 9-4 10`, 3, '#B5566A');
/**
 * All leaves are joined before the flowers; in a single pass, a leaf would cover the rose beside
 * it.
 */
export const roses = (spots: number[][]) =>
  spots
    .map(([x, y]) => shape(`M${x - 34} ${y + 12}Q${x} ${y - 26} ${x + 34} ${y + 12}Q${x} ${y + 24} ${x - 34} ${y + 12}Z`, '#6FB86A', 4))
    .join('') + spots.map(([x, y], i) => rose(x, y, i % 2 ? '#FFFFFF' : '#FF9FB8')).join('');
/**
 * The step of 0.314 is a tenth of half a turn, so eleven roses go from the left post over the top
 * at y -490 to the right one, following the curve of the limb.
 */
export const arch =
  limb('M-150 0V-330C-150-540 150-540 150-330V0', roseGold, 22) +
  roses(Array.from({ length: 11 }, (_, i) => [-152 * Math.cos(i * 0.314), -330 - 160 * Math.sin(i * 0.314)]));
/**
 * The dumplings follow the two sagging halves through a parabola in the distance from the middle:
 * at x -225 the height is about 34, the lowest, and at x -495 about -9. Taking the absolute value
 * makes both sides alike.
 */
export const garland =
  stroke('M-550-60Q-275 70 0-10Q275 70 550-60', 4) +
  times(12, (i) =>
    put(dumpling(i % 2 ? '#FFF1D6' : '#FFC9D2'), { x: i * 90 - 495, y: 34 - ((Math.abs(i * 90 - 495) - 220) / 42) ** 2, scale: 0.5 }),
  );

/**
 * The top is drawn last and covers the front down to y 1140, just above the scalloped trim at
 * 1146.
 */
export const table =
  solid(
    'M-190 1100H590L596 1340H-190Z',
    '#FFF4EC',
    stroke(
      times(8, (i) => `M${i * 100 - 150} 1170V1340`),
      4,
      '#EDCFC9',
    ) + stroke(`M-200 1146${'q50 50 100 0'.repeat(8)}`, 14, roseGold),
  ) + solid('M-190 1030H548L590 1140H-190Z', '#FFFFFF');

const flakes = dice(8);
/** Repeats every 400 units downwards, when its nodes lie so far apart. */
export const confetti = times(12, (i) =>
  put(fill(box(-9, -5, 18, 10, 2), [gold, '#FF8FB1', '#6FD9C0', '#FFFFFF'][i % 4]), { x: i * 31, y: flakes(0, 400), turn: flakes(0, 180) }),
);
