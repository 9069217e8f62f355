/** The wishing well, cut open: a narrow neck under a willow, and a round belly full of other people's wishes. */
import { bold, both, box, dot, fill, inside, shape, solid, stroke, wash } from 'art';
import { band, dice, halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hill } from 'art/places/nature';
import { foliage } from 'art/places/plants';

const hollow = 'M226 500V700C226 790 22 770 22 1020C22 1180 60 1290 140 1290H610C690 1290 728 1180 728 1020C728 770 524 790 524 700V500Z';

export const garden = painted('day', 'outdoors', () => {
  const roll = dice(7);
  const masonry = times(16 * 9, (i) => {
    const row = Math.floor(i / 9);
    return fill(box((i % 9) * 96 - (row % 2) * 48, 490 + row * 50, 89, 43, 13), '#F3E6FF', roll(0.1, 0.34));
  });
  return (
    <>
      {band(-200, 800, wash(['#B9E66A', '#EDF7A0', '#FFFBDC']))}
      {halo(560, 330, 300, '#FFFFFF', 0.8)}
      {hill(500, 50, '#8FD070', { far: 0.35 })}
      {fill('M-40 580C10 480 -20 380 10 220H70C40 380 60 480 70 580Z', '#8A5A54')}
      {times(13, (i) => stroke(`M${-130 + i * 26} 200q${14 + i} 70 10 ${i > 7 ? 100 : roll(170, 280)}`, 13, i % 2 ? '#7FC65A' : '#A3D95F'))}
      {foliage(
        [
          [-80, 170, 110],
          [50, 160, 110],
          [170, 190, 76],
        ],
        '#6DBE4F',
      )}
      {slab(214, 250, 22, 250, '#C98A58') + slab(516, 250, 22, 250, '#C98A58')}
      {slab(230, 296, 290, 30, '#B5774A')}
      {stroke('M284 296V326M296 296V326M308 296V326M320 296V326M308 326V352l-9 14m9 -14l1 18m-1 -18l10 12', 8, '#F3DCA8')}
      {fill('M168 268Q230 240 256 196H494Q520 240 582 268Z', wash(['#FF8F7A', '#D9505F']))}
      {times(7, (i) => stroke(`M${276 + i * 33} 202L${222 + i * 51} 262`, 5, '#B83F58'))}
      {band(566, 970, wash(['#8E4A86', '#5E2F72', '#3A1F58']))}
      {[680, 850, 1040, 1330].map((y) => stroke(`M-175 ${y}q140 -40 280 0t280 0t280 0t280 0`, 26, '#FFFFFF12'))}
      {times(60, () => fill(oval(roll(-170, 920), roll(610, 1520), roll(6, 16), roll(5, 9)), '#C58BC4', 0.3))}
      {stroke('M20 570Q40 640 0 720M40 580Q110 610 130 680M86 610Q140 610 170 630', 9, '#B9827A')}
      {stroke('M670 690a10 10 0 1 1 14 10a24 24 0 1 1 8 -44a40 40 0 0 1 8 66', 9, '#C58BC4')}
      {stroke('M70 730H150M90 716V744M108 712V748M126 716V744M70 730l-16 -14v28Z', 6, '#C58BC4') +
        fill('M146 712Q186 730 146 748Z', '#C58BC4')}
      {band(552, 30, '#74C247')}
      {times(37, (i) => fill(oval(-170 + i * 30, 582, 17, 11), '#74C247'))}
      {stroke(hollow, 44, '#CDBBE8')}
      <path d={hollow} fill="none" stroke="#8672B8" stroke-width="44" stroke-dasharray="5 50" />
      {inside(
        hollow,
        band(480, 820, wash(['#B7A6EC', '#8D7BD6', '#7460C0'])),
        masonry,
        fill('M250 490H500L620 1260H170Z', wash(['#FFFBD0A0', '#FFFBD010'])),
        fill(oval(375, 1290, 400, 100), '#4F4296'),
        halo(400, 1245, 260, '#FFF0A8', 0.45, 50),
      )}
      {motes(14, { from: 600, to: 1100, size: 4 })}
      {vignette(0.2)}
    </>
  );
});

/** Around the middle of the well's mouth. */
export const rim = (
  <>{solid(box(-178, -22, 356, 34, 14), '#E9DEF8', stroke('M-110 -24V14M-38 -24V14M38 -24V14M110 -24V14', 4, '#A896CF'), 6)}</>
);
/** Somebody lives behind the brick. */
export const brickHole =
  shape('M-50 -14L-40 -24H12L20 -19L48 -22L52 8L44 26H-14L-22 21L-48 25Z', '#2E2058', 4) +
  stroke('M48 -22l14 -14l14 2M-48 25l-12 12', 3, '#4F4296') +
  both(fill(oval(12, 2, 10, 12), '#FFFFFF') + dot(10, 3, 5));

export const coin = (x: number, y: number, turn = 0) =>
  bold(shape(oval(0, 0, 17, 11), '#FFD34E', 4) + stroke('M-6 0H6', 3, '#C98A1E'), { x, y, turn });
const scatter = dice(3);
export const coins = times(64, (i) => coin(scatter(-250, 270), i * 1.1 - 36, scatter(-25, 25)));
export const sack = (
  <>
    {times(9, (i) => coin(-40 + ((i * 37) % 84), -96 + i * 3, i * 23 - 80))}
    {solid('M-50 -72H50L38 -52C96 -10 90 66 0 66S-96 -10 -38 -52Z', '#E0B071', stroke('M-40 -52H40', 7, '#A9482F'))}
    {bold(coin(0, 0), { y: 10, scale: 1.9 })}
  </>
);
export const ledge = solid('M-40 0Q-10 14 56 50L66 0Z', '#9A86CC', '', 4) + solid('M-66 -18H72L68 6H-54Q-68 2 -66 -18Z', '#CDBBE8', '', 4);
/** The frog has cried the well full again. */
export const flood = inside(
  hollow,
  fill(`M0 1176${'q25 -16 50 0t50 0'.repeat(8)}V1300H0Z`, '#6FD8F5', 0.7),
  stroke(`M0 1176${'q25 -16 50 0t50 0'.repeat(8)}`, 7, '#E4FBFF'),
);
