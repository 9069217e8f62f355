/** Her flat as she is proud of it, and the landing before it. */
import { both, box, colours, dot, effect, fill, inside, limb, piece, put, shadow, shape, solid, star, stroke, thing, wash } from 'art';
import { halo, slab, times, vignette } from 'art/places/brush';
import { web } from 'art/places/fittings';
import { rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { digits } from 'art/things/digits';
import { gleam } from 'art/things/materials';
import { plastic, sheen, tape } from './bags';
import { together } from './people';

const gold = '#F7C23E';

const smallRoom =
  slab(22, 262, 164, 330, '#FFF3DC') +
  fill('M34 274H174V592H34Z', '#8FC9D9') +
  stroke(
    times(5, (i) => `M34 ${320 + i * 50}H174`),
    3,
    '#FFFFFF88',
  );
const landing = inside(
  'M-175 1130H384L420 1534H-175Z',
  fill('M-175 1130H430V1534H-175Z', wash(['#7C7898', '#9A96B0'])),
  stroke('M-175 1230H430M-175 1340H430M60 1130L30 1534M230 1130L236 1534', 3, '#5E5A7C'),
);

export const fine = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#C9A8E8', pattern: 'panels', floorColour: '#F0CFA0', horizon: 580 })}
    {halo(400, 330, 280, '#FFF3B0', 0.8)}
    {rug(540, 1090, 520, '#4FB8B0')}
    {smallRoom + landing + vignette()}
  </>
));

const sheet = (x: number, y: number, turn: number) =>
  put(fill('M-70 -60Q0 -48 70 -60L64 60L20 48L-20 64L-66 52Z', plastic, 0.55) + fill('M-78 -66h34v14h-34ZM44 -66h34v14H44Z', '#E3CF94'), {
    x,
    y,
    turn,
  });
export const shabby = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#A5A88E', pattern: 'bricks', floor: 'stone', floorColour: '#9A8E7C', horizon: 580, skirting: '' })}
    {sheet(270, 320, -6) + sheet(680, 310, 8) + sheet(500, 130, 4) + sheet(380, 720, 80) + sheet(660, 720, -70)}
    {stroke('M500 230l-16 50l24 30l-14 50M300 660l60 30l-10 40l70 20M560 1180l-70 30l10 50', 4, '#5A5244')}
    {web(760, 200, -1)}
    {smallRoom + landing + vignette(0.4)}
  </>
));

/** From the police car in the street. */
export const beacon = (colour: string) => painted('day', 'indoors', () => halo(0, 0, 420, colour, 0.75));

// ---------------------------------------------------------------- the front wall, from outside

const wall = 'M-280 -190H100V-160H200V-190H284V-120H270V-60H288V20H272V100H286V190H-280Z';
export const frontWall = solid(
  wall,
  '#C98468',
  stroke(
    times(10, (i) => `M-280 ${-160 + i * 38}H290${times(7, (j) => `M${-250 + j * 84 + (i % 2) * 42} ${-160 + i * 38}v38`)}`),
    3,
    '#96544A',
  ),
  12,
);
export const doorway = solid(box(-92, -368, 184, 368, 4), '#FFF3DC') + shape(box(-76, -352, 152, 352, 2), '#3A2A4A');
export const door = (
  <>
    {solid(box(-76, -352, 152, 352, 4), '#B8304F', stroke(box(-52, -112, 104, 88, 8), 5, '#7E1E3C'))}
    {shape('M-50 -280A50 50 0 0 1 50 -280Z', '#FFE9A0', 5) + stroke('M0 -280V-330M0 -280L-35 -315M0 -280L35 -315', 4)}
    {digits(8, { scale: 0.9, colour: gold, y: -236 })}
    {shape(box(-40, -156, 64, 22, 5), gold, 4) + stroke('M-28 -145H12', 5)}
    {shape(box(40, -204, 24, 62, 10), gold, 4) + limb('M52 -188H24', gold, 10) + dot(52, -166, 4) + stroke('M52 -166v11', 4)}
  </>
);
export const doormat =
  solid('M-78 -24H74L88 26H-88Z', '#D9A566', stroke('M-66 -14H64L73 16H-73Z', 3, '#96544A'), 4) +
  fill('M0 12C-30 -4 -10 -16 0 -6C10 -16 30 -4 0 12Z', '#B8304F');

// ---------------------------------------------------------------- the small room

export const toilet =
  piece('toilet', { scale: 0.6 }).replaceAll('#FBF6F2', gold).replaceAll('#FFFFFF', '#FFE9A0') +
  effect('sparkles', { scale: 0.45, y: -200 });
export const rail = limb('M-86 -330H110', '#C3CADB', 10);
const rollers = shape(box(-52, -342, 22, 22, 11), '#6A6384', 4) + shape(box(30, -342, 22, 22, 11), '#6A6384', 4);
const grip = shape(box(-58, -190, 14, 64, 7), '#6A6384', 4) + stroke('M-14 -158H36M18 -176L36 -158L18 -140', 7, '#FFFFFF');
export const slidingDoor =
  solid(box(-72, -320, 144, 320, 4), '#7FC4E0', gleam(-50, -90)) + thing('toiletPaper', { size: 60, y: -256 }) + grip + rollers;
export const baggedSlidingDoor =
  solid(box(-72, -320, 144, 320, 4), plastic, sheen('M-40 -110l-6 80')) +
  tape(50, -300, 40) +
  thing('toiletPaper', { size: 60, y: -256 }) +
  grip +
  rollers;
export const slidAside = (colour: string) => solid(box(68, -320, 26, 320, 4), colour);

// ---------------------------------------------------------------- what she owns

export const table =
  shadow(120) +
  both(limb('M70 -70Q92 -30 76 -8', gold, 16)) +
  solid('M-106 -104H106L114 -52Q76 -34 56 -54Q28 -32 0 -54Q-28 -32 -56 -54Q-76 -34 -114 -52Z', '#FFFDF5', stroke('M-112 -70H112', 6, gold));
export const feast =
  thing('cake', { size: 76, x: 68, y: -138 }) +
  thing('wine', { size: 60, x: -86, y: -132 }) +
  shape('M-62 -114H34L22 -102H-50Z', gold, 4) +
  thing('meat', { size: 84, x: -14, y: -138, turn: 92 });
export const sofa =
  shadow(136) +
  piece('sofa', { colour: '#F2843B', scale: 0.49 }) +
  put(solid(box(-24, -24, 48, 48, 10), '#FFF3DC'), { x: -62, y: -90, turn: -14 });
export const stand =
  shadow(84) + solid(box(-76, -58, 152, 58, 8), '#FFFDF5', stroke('M0 -58V0', 4) + dot(-14, -30, 5, gold) + dot(14, -30, 5, gold));
export const television = (
  <>
    {limb('M0 -84V-64M-26 -62H26', '#33385C', 12)}
    {solid(box(-82, -196, 164, 116, 8), '#33385C')}
    {inside(
      box(-72, -186, 144, 96, 3),
      fill('M-80 -190H80V-80H-80Z', wash(['#6CC3F5', '#D6F4FF'])),
      fill('M-80 -116H80V-80H-80Z', '#2FA6D6'),
      thing('palm', { size: 64, x: -34, y: -138 }),
      thing('sailboat', { size: 48, x: 34, y: -130 }),
    )}
  </>
);
const crystal = (x: number, y: number) => put(shape('M0 -12L10 4L0 22L-10 4Z', '#BFF0FF', 4), { x, y });
export const chandelier = (
  <>
    {limb('M0 -440V100', gold, 9)}
    {both(
      limb('M0 86Q70 130 78 66M0 96Q34 116 38 62', gold, 10) +
        [78, 38]
          .map(
            (x) =>
              shape(box(x - 7, 36, 14, 30, 3), '#FFFDF5', 4) + put(shape('M0 -14Q14 6 0 10Q-14 6 0 -14Z', colours.yellow, 3), { x, y: 22 }),
          )
          .join('') +
        crystal(66, 118) +
        crystal(32, 128),
    )}
    {crystal(0, 130)}
  </>
);
export const handbag =
  limb('M-24 -56C-24 -104 24 -104 24 -56', gold, 10) +
  solid('M-40 -64H40L50 0H-50Z', '#E0456E', stroke('M-50 -50L0 0L50 -50M-50 -14L0 -64L50 -14', 3, '#9C2350')) +
  put(shape(star(4, 15, 0.6), gold, 4), { y: -40 });
export const cabinet =
  shadow(60) +
  solid(box(-52, -140, 104, 140, 6), '#FFFDF5') +
  shape('M0 -122L22 -136L32 -122Z', colours.red, 4) +
  solid(box(-42, -122, 84, 56, 6), '#F2E0C0') +
  limb('M-18 -100Q0 -78 18 -100', gold, 10);
export const drawerInside = shape('M-44 -137H44L54 -46H-54Z', '#6B4430');
export const drawerFront = solid(box(-54, -48, 108, 52, 6), '#F2E0C0') + limb('M-18 -28Q0 -6 18 -28', gold, 10);
export const deeds = put(
  solid(box(-36, -46, 72, 92, 5), '#D92B3F') + fill('M0 -30L26 -8H18V14H-18V-8H-26Z', gold) + stroke('M-18 28H18', 4, gold),
  { turn: -8 },
);
export const photo =
  solid(box(-70, -54, 140, 108, 6), gold) +
  shape(box(-59, -43, 118, 86, 2), '#FFD9E4', 4) +
  together +
  thing('heart', { size: 30, y: -48 });
