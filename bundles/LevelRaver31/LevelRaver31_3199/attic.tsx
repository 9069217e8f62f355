/** The attic, its two doors, and what hangs on its walls. Whatever she mends comes out fit for a palace. */
import { both, box, clear, dot, effect, fading, fill, inked, inside, limb, piece, puff, put, shape, solid, star, stroke, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { sky } from 'art/places/nature';
import { room } from 'art/places/rooms';
import { skyline } from 'art/places/town';
import { gleam, knob } from 'art/things/materials';
import { flattering } from './people';

const [gold, velvet] = ['#FFCB3D', '#D62F55'];
const heavens = painted('day', 'outdoors', () => sky({ horizon: 640, clouds: 1 }));
const towers = times(6, (i) => {
  const [x, top] = [270 + i * 32, [560, 520, 574, 540, 500, 556][i]];
  return (
    fill(box(x, top, 30, 140, 2), '#8FA8E8') +
    times(6, (j) => ((i + j) % 3 ? fill(box(x + 6 + (j % 2) * 11, top + 10 + Math.floor(j / 2) * 20, 7, 10, 1), '#FFFFFF') : ''))
  );
});
const gable = 'M-175 440L375 40L925 440';
export const attic = (
  <>
    {heavens}
    {painted('day', 'outdoors', () => skyline(420, 260))}
    {painted('day', 'indoors', () => (
      <>
        {inside(`${gable}V1534H-175Z`, room({ wall: '#FFE0A0', pattern: 'dots', horizon: 820, floorColour: '#F2C08A' }))}
        {stroke(gable, 76, '#E0604E')}
        {stroke('M-175 476L375 76L925 476', 34, '#C98A58')}
        {slab(140, 212, 470, 26, '#C98A58', { round: 3 })}
        {slab(266, 416, 190, 214, '#FFF3DC')}
        {slab(254, 622, 214, 16, '#FFF3DC')}
        {vignette(0.12)}
      </>
    ))}
  </>
);

export const view = (
  <>
    {inside(
      box(280, 430, 162, 186, 4),
      band(430, 190, wash(['#5AB8F8', '#D6F2FF'])),
      halo(396, 474, 60, '#FFF6D2', 0.6),
      dot(396, 474, 20, '#FFF6D2'),
      towers,
    )}
    {stroke('M361 430V616', 7, '#FFF3DC')}
  </>
);

// ---------------------------------------------------------------- light

export const dusk = band(-200, 1734, clear('#6A3A8E', 0.07));
export const lamplight = <ellipse cx={360} cy={460} rx={520} ry={560} fill={fading('#FFFBE0', 0.7)} />;
export const splendour = times(14, (i) =>
  put(fill('M0 0L-70 -640H70Z', wash([clear('#FFFFFF', 0), clear('#FFF6B0', 0.9)])), { turn: i * 25.7 }),
);

export const brokenLamp = (
  <>
    {stroke('M0 -26Q-18 10 4 34', 6)}
    {put(
      shape('M-16 50L-20 76L-8 68L0 82L8 68L20 74L16 50Z', '#C9D2E8', 4) +
        solid('M-14 0H14L66 58H40Q36 40 22 46Q14 34 4 46Q-8 42 -8 58H-66Z', '#4FA890', stroke('M-30 20l10 14l-10 12', 3), 6),
      { x: 4, y: 34, turn: 24 },
    )}
  </>
);
export const sparks = effect('lightning', { scale: 0.26, turn: 30 });
const candle = (x: number, y: number) =>
  put(
    shape('M0 8L9 24L0 40L-9 24Z', '#D6F2FF', 3) +
      shape(box(-6, -28, 12, 28, 2), '#FFFFFF', 4) +
      shape('M0 -54Q16 -32 0 -28Q-16 -32 0 -54Z', '#FF9F3F', 3) +
      shape('M-16 -4H16Q0 18 -16 -4Z', gold, 4),
    { x, y },
  );
export const lamp = (
  <>
    <circle cy={70} r={140} fill={fading('#FFFFFF', 0.95)} />
    {both(limb('M0 80Q60 136 108 72M0 80Q30 124 54 84', gold, 11))}
    {limb('M0 0V100', gold, 12)}
    {solid('M0 40Q34 76 0 112Q-34 76 0 40Z', gold, '', 4)}
    {both(candle(108, 70) + candle(54, 80))}
  </>
);

// ---------------------------------------------------------------- wall and window

export const crack = (
  <>
    {stroke('M-30 -26L-56 -40L-64 -62M36 -20L62 -34L84 -28M30 26L56 44L82 46M-34 22L-62 30L-86 52M0 -34L10 -52L2 -70M-56 -40L-84 -34', 6)}
    {solid(
      'M-46 -8L-30 -34L-8 -26L4 -42L22 -26L46 -24L38 2L44 30L12 28L-6 44L-20 26L-44 26Z',
      '#C4664E',
      stroke('M-50 -12H50M-50 12H50M-12 -40V-12M14 -12V12M-16 12V44', 4, '#7A3A3A'),
      6,
    )}
  </>
);
export const portrait = (
  <>
    {stroke('M-26 -58L0 -76L26 -58', 4)}
    {solid(box(-62, -62, 124, 132, 8), '#FFCB3D', '', 5)}
    {inside(box(-50, -50, 100, 108, 3), fill(box(-50, -50, 100, 108, 3), '#FFC4D6'), put(flattering, { y: 70 }))}
    {stroke(box(-50, -50, 100, 108, 3), 4)}
  </>
);

const dots = times(24, (i) => dot(-116 + (i % 4) * 22 + (Math.floor(i / 4) % 2) * 11, 26 + Math.floor(i / 4) * 36, 5, '#FFF3DC'));
const rod = limb('M-122 0H122', '#C98A58', 13) + both(knob(126, 0, 11));
export const tornCurtains = (
  <>
    {solid('M-114 0H-34L-40 120L-52 70L-60 190L-74 84L-84 150L-96 76L-116 214Z', '#F2708A', dots, 5)}
    {put(solid('M-114 0H-34L-36 84L-50 50L-56 150L-72 60L-86 200L-96 90L-116 130Z', '#F2708A', dots, 5), { flip: true, y: 16 })}
    {put(rod, { turn: 7, y: 4 })}
  </>
);
export const curtains = (
  <>
    {both(
      solid(
        'M-122 0H-14Q-30 110 -86 146Q-66 200 -68 262H-126Z',
        velvet,
        stroke('M-60 20Q-64 100 -98 144M-94 20L-108 140M-100 160V262', 4, '#9A1F48'),
        5,
      ) + limb('M-122 148H-84', gold, 12),
    )}
    {times(3, (i) => put(solid('M-44 0H44Q40 46 0 46T-44 0Z', velvet, stroke('M-44 4Q-36 40 0 40T44 4', 9, gold), 4), { x: (i - 1) * 82 }))}
    {limb('M-126 0H126', gold, 14) + both(knob(130, 0, 12))}
  </>
);

// ---------------------------------------------------------------- the toilet; 0, 0 is the middle of its threshold

export const smallRoom = (
  <>
    {fill(box(-80, -380, 160, 380, 0), '#9FE0D4')}
    {stroke(times(7, (i) => `M-80 ${-340 + i * 46}H80`) + times(3, (i) => `M${-40 + i * 40} -380V-40`), 3, '#D6F6EE')}
    {fill(box(-80, -40, 160, 40, 0), '#5FA8A8')}
  </>
);
export const smallFrame = shape('M-93 0V-393H93V0H80V-380H-80V0Z', '#FFF3DC', 5);
/** The puddle tells that something is wrong behind it. */
export const smallDoor = (
  <>
    {solid(
      box(-80, -380, 160, 376, 2),
      '#F4EBD8',
      stroke(
        times(4, (i) => `M-46 ${-110 + i * 20}H46`),
        6,
        '#C9B8A0',
      ),
      8,
    )}
    <circle cy={-280} r={42} {...inked('#4C9BE8', 5)} />
    {fill('M-24 -306H-8V-282H24Q24 -264 6 -262L10 -252H-16L-14 -264Q-24 -270 -24 -282Z', '#FFFFFF')}
    {knob(58, -186, 11)}
  </>
);
export const puddle =
  shape('M-70 -4H64Q96 10 60 20Q30 22 20 34Q-30 42 -44 24Q-92 18 -70 -4Z', '#8FD8FF', 4) + stroke('M-30 14h36', 4, '#FFFFFF');
const china = piece('toilet', { scale: 0.56 });
export const toilet =
  solid('M-54 -96V-184H54V-96Z', gold) +
  solid('M-34 -184L-42 -222L-18 -204L0 -230L18 -204L42 -222L34 -184Z', gold, dot(0, -198, 6, velvet), 4) +
  shape(box(-36, -168, 72, 70, 24), velvet, 4) +
  solid('M-58 -84Q-56 -40 -28 -32L-38 0H38L28 -32Q56 -40 58 -84Z', gold) +
  <ellipse cy={-86} rx={60} ry={21} {...inked(velvet)} /> +
  <ellipse cy={-87} rx={34} ry={9} {...inked('#8FD8FF', 4)} />;
export const brokenToilet = (
  <>
    {put(
      china +
        stroke('M10 -176l-10 24l14 14l-8 20M-20 -56l12 16l-8 16', 4) +
        shape('M20 -182H50V-150Q34 -148 36 -162Q20 -162 20 -182Z', '#9FE0D4', 0),
      { turn: -5 },
    )}
  </>
);
export const fountain = (
  <>
    {shape('M-14 0Q-8 -50 -20 -84H20Q8 -50 14 0Z', '#6FC8FF', 4)}
    {shape(puff(0, -92, 38, 13, 8), '#BDEBFF', 4)}
    {both(shape('M54 -84q14 18 0 22q-14 -4 0 -22Z', '#6FC8FF', 3))}
  </>
);
const mirrorFrame = <ellipse rx={56} ry={66} {...inked('#FF9F5A')} />;
const glass = 'M-44 0A44 54 0 1 1 44 0A44 54 0 1 1 -44 0Z';
export const mirror =
  solid(puff(0, 0, 58, 68, 14), gold) +
  solid(glass, '#D6F2FF', gleam(-34, -36), 4) +
  put(shape(star(4, 17, 0.34), '#FFFFFF', 3), { x: 42, y: -46 });
export const brokenMirror = put(
  mirrorFrame +
    solid(
      glass,
      '#C0D8EE',
      shape('M-4 -4L50 6L34 54L6 36Z', '#6A4A4A', 3) +
        stroke('M-4 -4L-20 -54M-4 -4L30 -44M-4 -4L-48 -10M-4 -4L-26 46M-26 -8L-12 -28L14 -24', 3.5),
      4,
    ),
  { turn: 14 },
);

// ---------------------------------------------------------------- the front door; 0, 0 is its middle

export const landing = (
  <>
    {fill(box(-102, -330, 204, 524, 0), wash([['#FFD98A', 0.15], ['#C9A0E0', 0.45], '#8C6BC0']))}
    {fill('M-102 194V150H-50V120H0V90H50V60H102V194Z', '#9A6270')}
  </>
);
export const bigFrame = (
  <>
    <path d="M-116 194V-344H116V194H102V-194H-102V194ZM-102 -330V-210H102V-330Z" fill-rule="evenodd" {...inked('#FFF3DC', 5)} />
    {fill('M-90 -230L-50 -326H-34L-74 -230Z', '#FFFFFF', 0.25)}
  </>
);
const leaf = 'M-102 -194H102V194H-102Z';
const green = '#3F9A6A';
const lowerPanel = shape(box(-70, 124, 140, 52, 5), '#34805A', 4);
export const bittenDoor = (
  <>
    <path d={leaf + puff(0, 4, 82, 92, 15)} fill-rule="evenodd" {...inked(green)} />
    {stroke(puff(0, 4, 87, 97, 15), 6, '#E8C48A')}
    {stroke(puff(0, 4, 82, 92, 15), 5)}
    {shape(box(-70, -174, 140, 56, 5), '#34805A', 4)}
    {lowerPanel}
    {stroke('M20 116l-10 64M40 112l-10 68M60 108l-10 68', 5, '#E8C48A')}
    {knob(-84, 104, 11)}
  </>
);
export const wholeDoor = (
  <>
    {solid(leaf, green, '', 8)}
    {shape(box(-70, -174, 140, 56, 5), '#34805A', 4)}
    {shape(box(-70, -96, 140, 180, 5), '#34805A', 4)}
    {lowerPanel}
    {knob(0, -30, 13)}
    {dot(0, -30, 5)}
    {knob(-84, 104, 11)}
    {put(shape(star(4, 24, 0.34), '#FFFFFF', 3), { x: 56, y: -84 })}
  </>
);
export const openDoor = solid('M102 -194L150 -226V236L102 194Z', green, '', 5);
