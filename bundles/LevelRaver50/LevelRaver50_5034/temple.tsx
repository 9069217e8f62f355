/** The temple's gravel garden, its high wall, and the soup stall that somebody has been cruel enough to open behind it. */
import { both, box, clear, dot, fill, limb, put, shadow, shape, solid, stroke, wash } from 'art';
import { band, brushwork, halo, slab, softDiscs, times, touch } from 'art/places/brush';
import { painted } from 'art/places/light';
import { leaves } from 'art/places/plants';

export const wallTop = 570;
const foot = 1030;
const shade = clear('#5A1430', 0.26);

const peak = (x: number, top: number, wide: number, colour: string) =>
  fill(
    `M${x - wide} 600Q${x - wide * 0.6} ${top + 120} ${x - wide * 0.3} ${top + 24}Q${x} ${top - 30} ${x + wide * 0.3} ${top + 36}Q${x + wide * 0.6} ${top + 150} ${x + wide} 600Z`,
    wash([colour, '#FFF0D0']),
  );

export const beyond = painted('day', 'outdoors', () => (
  <>
    {band(-200, 820, wash(['#3FA8B8', '#A8E0D0', '#FFF0C0']))}
    {halo(560, 400, 330, '#FFE9A0', 0.9)}
    {peak(-60, 180, 150, '#5C9CB0') + peak(330, 250, 120, '#7CB8C0') + peak(470, 330, 110, '#6CAAB8') + peak(800, 200, 150, '#5C9CB0')}
    {softDiscs(
      [
        [260, 560, 70],
        [360, 540, 60],
        [450, 570, 70],
        [-60, 540, 90],
        [850, 540, 80],
        [120, 570, 70],
      ],
      '#FFFFFF',
    )}
    {stroke('M4 600Q40 470 20 380T60 250M24 400Q60 330 130 326', 38, '#6A4236')}
    {stroke('M24 470Q50 424 80 446', 11, '#6A4236')}
    {leaves(40, 250, 340, 200, '#3E9450')}
    {leaves(-90, 370, 220, 160, '#3E9450', { seed: 3 })}
  </>
));

const tile = (i: number) => {
  const x = -180 + i * 36;
  return (
    slab(x, wallTop + 12, 24, 54, '#3E6A78', { round: 10 }) +
    dot(x + 12, wallTop + 66, 13, '#4E8490') +
    dot(x + 12, wallTop + 66, 6, '#E8C868')
  );
};
const furrow = (i: number) => stroke(`M-180 ${foot + 26 + i * 28}${'q55 -14 110 0t110 0'.repeat(5)}`, 5, '#C8C0C8');
const ripples = (x: number, y: number) =>
  times(4, (i) => <ellipse cx={x} cy={y} rx={150 - i * 28} ry={62 - i * 12} fill="#EEE8E2" stroke="#C8C0C8" stroke-width={5} />);

/** The shadow of a bamboo that grows out of sight. */
const bambooShade = (x: number, lean: number) =>
  put(
    stroke('M0 0V-90M0 -98V-190M0 -198V-290', 10, shade) +
      times(12, (i) => {
        const turn = (i % 2 ? Math.PI : 0) + ((i % 3) - 0.6) * (i % 2 ? -0.5 : 0.5);
        return fill(touch(Math.cos(turn) * 46, -96 - Math.floor(i / 4) * 96 + Math.sin(turn) * 46, 84, 18, turn), shade);
      }),
    { x, y: foot - 60, turn: lean },
  );

/** It lies over those who are outside. */
export const garden = painted('day', 'outdoors', () => (
  <>
    {band(wallTop + 40, foot - wallTop, wash(['#B42E2E', ['#DC4A34', 0.4], '#C43C34']))}
    {brushwork(-170, 660, 1080, 280, ['#F27A50', '#8A2430'], { count: 10, length: 300, thick: 22 })}
    {bambooShade(20, 12) + bambooShade(-90, 4) + bambooShade(740, -14) + bambooShade(850, -4)}
    {dot(560, 664, 6, '#4A2E2A')}
    {band(wallTop + 60, 70, wash([clear('#3A1440', 0.55), clear('#3A1440', 0)]))}
    {band(wallTop + 6, 62, '#24404E')}
    {times(31, tile)}
    {slab(-175, wallTop - 4, 1100, 22, '#4E8490', { round: 0 })}
    {times(10, (i) => slab(-190 + i * 116, foot - 62, 113, 64, '#9C98AC', { round: 5 }))}
    {band(foot, 510, wash(['#D8D0D4', ['#EEE8E2', 0.15], '#EEE8E2', '#D4CCD4']))}
    {times(18, furrow)}
    {ripples(108, 1232) + ripples(600, 1132)}
    {put(fill('M-44 8Q0 -26 44 8Q0 20 -44 8Z', '#B8B0BC'), { x: 138, y: 1092 })}
    {times(9, (i) => (
      <ellipse cx={30 + ((i * 197) % 700)} cy={1060 + ((i * 83) % 250)} rx={9} ry={5} fill="#FFA8C0" />
    ))}
  </>
));

// ---------------------------------------------------------------- a ladder without rungs: two sticks of incense

const stick =
  limb('M84 -30V-100', '#C4306A', 12) +
  limb('M84 -96V-716', '#E8B04C', 22) +
  limb('M84 -712V-726', '#FF7A3C', 22) +
  stroke('M84 -750q14 -14 0 -28t0 -28', 6, '#FFFFFFB0');
export const incense = (
  <>
    {shadow(130, 0, 24)}
    {both(stick + limb('M80 4Q96 16 88 26', '#3E8A7A', 20) + limb('M112 -28Q146 -34 140 -62', '#3E8A7A', 13))}
    {solid('M-116 -38H116Q116 14 60 14H-60Q-116 14 -116 -38Z', '#56A890', both(stroke('M14 -4V-18H38V-2H58V-18H82V-6', 4, '#E8D888')))}
    {shape(box(-124, -48, 248, 18, 8), '#E8C868', 5)}
  </>
);

// ---------------------------------------------------------------- the stall; y 0 is the top of the wall

export const parasol =
  limb('M0 10V-250', '#8A5238', 12) +
  solid(
    'M-150 -226Q-110 -300 0 -312Q110 -300 150 -226Q112 -244 75 -226Q38 -244 0 -226Q-38 -244 -75 -226Q-112 -244 -150 -226Z',
    '#FFF3DC',
    both(fill('M0 -312Q60 -290 75 -220H0Z', '#F2545B') + fill('M0 -312Q26 -280 30 -220H0Z', '#FFF3DC')),
  );
export const soupPot = (
  <>
    {limb('M14 -104L50 -168', '#D8A860', 11)}
    {solid(
      'M-46 -96H46Q76 -70 70 -30Q64 4 44 10H-44Q-64 4 -70 -30Q-76 -70 -46 -96Z',
      '#7A4A34',
      shape('M0 -70L28 -42L0 -14L-28 -42Z', '#F2545B', 3) + fill('M-13 -46H13Q12 -32 0 -32T-13 -46Z', '#FFF3DC'),
    )}
    {shape('M-56 -102a56 17 0 1 0 112 0a56 17 0 1 0 -112 0Z', '#A8704A')}
    <ellipse cy={-102} rx={44} ry={10} fill="#FFC84E" />
    {dot(-20, -104, 7, '#5CB060') + dot(4, -100, 7, '#FFFFFF') + dot(26, -104, 6, '#F2603C')}
  </>
);
const drop = shape('M0 -14C13 4 10 14 0 14S-13 4 0 -14Z', '#FFC84E', 4);
/** Around whoever has landed in the pot; y 0 is the soup. */
export const splash =
  solid(
    'M-58 4L-84 -30Q-62 -26 -50 -12Q-40 -22 -30 -8Q-14 -18 0 -6Q14 -18 30 -8Q40 -22 50 -12Q62 -26 84 -30L58 4Q0 24 -58 4Z',
    '#FFC84E',
    '',
    4,
  ) +
  both(put(drop, { x: 90, y: -64, turn: 210 }) + put(drop, { x: 84, y: -132, turn: 200, scale: 0.8 })) +
  limb('M-34 10V40M22 12V28', '#FFC84E', 13);
/** It creeps over the wall, and has a hook at its end. */
const waft = 'M0 0C-10 -70 -110 -70 -90 10S-10 120 -50 200S-90 290 -118 286q-20 -6 -8 -24';
export const smell = stroke(waft, 30, '#FFE9A070') + stroke(waft, 12, '#FFF6D0');
export const bowl = solid('M-44 -22H44Q42 20 16 24V32H-16V24Q-42 20 -44 -22Z', '#FFFFFF', stroke('M-44 -8H44', 6, '#4C7BD8'), 5);
export const emptyBowls = times(7, (i) => put(bowl, { x: (i % 2) * 5, y: -19 - i * 17, scale: 0.6 }));
