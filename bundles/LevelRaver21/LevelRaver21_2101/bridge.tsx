/** The brick bridge at dawn, its ground, and the villa that fits into its arch. All count from the stage's upper left corner. */
import { both, box, dot, fill, inside, limb, type Part, type Play, piece, puppet, put, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, dice, halo, slab, times } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud } from 'art/places/nature';
import { skyline } from 'art/places/town';

const snow = '#F6FBFF';
/**
 * A closed opening with straight sides from 740 up to 620 and half an ellipse above. Without
 * `grow` it is 560 wide and its top lies at 620 - 236 = 384; `grow` widens both radii and keeps
 * the centre.
 */
const arch = (x: number, grow = 0) => `M${x - 280 - grow} 740V620A${280 + grow} ${236 + grow} 0 0 1 ${x + 280 + grow} 620V740Z`;
/**
 * Middles of the openings. With 280 to each side, the piers between them run from -10 to 176 and
 * from 736 to 920.
 */
const arches = [-290, 456, 1200];
/**
 * Wall and openings share one path, and the even-odd rule turns the openings into holes.
 */
const masonry = `M-175 312H925V740H-175Z${arches.map((x) => arch(x)).join('')}`;

/**
 * Thirteen rows lie 32 apart. Odd rows shift by 36, half a brick, so row 0 has its first joint at
 * -170 and row 1 at -134. The lines run straight across the openings, so the caller must clip them
 * to the stone.
 */
const courses = (colour: string) =>
  stroke(
    times(13, (row) => `M-175 ${336 + row * 32}H925${times(16, (i) => `M${i * 72 - 170 + (row % 2) * 36} ${336 + row * 32}v32`)}`),
    3,
    colour,
  );
/** The wedge stones around an arch. */
const ring = (x: number, colour: string, joints: string) =>
  <path d={arch(x, 19).slice(0, -1)} fill="none" stroke={colour} stroke-width="40" /> +
  <path d={arch(x, 19).slice(0, -1)} fill="none" stroke={joints} stroke-width="40" stroke-dasharray="4 48" />;

/**
 * Painted from far to near: sky, clouds, sun, skyline, water. The sun at 400, 540 falls within the
 * middle arch and is seen through it.
 */
export const river = painted('morning', 'outdoors', () => (
  <>
    {band(-200, 860, wash(['#6C8CE0', ['#A9B8F2', 0.45], ['#FFB8CC', 0.76], '#FFE6C0']))}
    {cloud(40, 110, 300) + cloud(690, 40, 340, { seed: 4 })}
    {halo(400, 560, 230, '#FFF6D0', 0.9) + dot(400, 540, 44, '#FFF8DC')}
    {skyline(620, 150, { far: 0.45, seed: 4, colour: '#9C8CE0', foot: 20 })}
    {band(624, 130, wash(['#DDF2FF', '#8CC4F0']))}
    {brushwork(150, 630, 640, 90, ['#FFFFFF'], { strength: 0.6, thick: 5 })}
  </>
));

/**
 * The steps down and up add to 0, so the shape closes level with `y`. The first tip reaches 0.6 of
 * `long`, the second 0.6 - 0.5 + 0.9, which is all of it.
 */
const icicles = (x: number, y: number, long: number) =>
  fill(`M${x - 17} ${y}l8 ${long * 0.6}l6 ${-long * 0.5}l8 ${long * 0.9}l10 ${-long}Z`, '#E2F4FF');

/**
 * The order hides the seams: the railing posts end at 306, behind the slab that begins at 304 and
 * the snow that begins at 298. The icicles start at 333, just above the slab's lower edge at 334,
 * so no gap opens between them.
 */
export const bridge = painted('day', 'outdoors', () => {
  const roll = dice(3);
  return (
    <>
      {stroke(`M-175 262H925${times(28, (i) => `M${i * 40 - 160} 262V306`)}`, 9, '#4C5490')}
      {stroke('M-175 255H925', 8, snow)}
      <path d={masonry} fill-rule="evenodd" fill={wash(['#B87480', '#7C5480'])} />
      {inside(`M-175 312H925V740H736V620A280 236 0 0 0 176 620V740H-10V620A280 236 0 0 0 -175 405Z`, courses('#5C3C6870'))}
      {arches.map((x) => ring(x, '#B4B4D4', '#7C78A8'))}
      {slab(-175, 304, 1100, 30, '#B4B4D4')}
      {fill(`M-175 298H925V312${times(22, (i) => `q-25 ${i % 3 ? 12 : 24} -50 0`)}Z`, snow)}
      {times(12, (i) => icicles(i * 92 - 130 + roll(-20, 20), 333, roll(20, 40)))}
    </>
  );
});

/**
 * Four windows 35 wide at steps of 43 reach from -82 to 82, so they sit evenly in the body. The
 * wheels touch down near 0, which the scene puts on the deck.
 */
const carriage = (
  <>
    {solid(box(-96, -84, 192, 72, 18), '#FFC83D', fill('M-100 -34H100V-26H-100Z', '#F2545B'), 5)}
    {times(4, (i) => shape(box(i * 43 - 82, -72, 35, 28, 6), '#CDEBFF', 4))}
    {shape('M-86 -84Q-80 -100 -30 -96T84 -84Z', snow, 4)}
    {both(dot(56, -13, 15) + dot(56, -13, 6, '#E7E3EF'))}
  </>
);
/**
 * The bus leaves at 1100 and is flattened to no height while it goes back to -350, so its return
 * isn't seen. The first and last keys are alike, which lets the loop run on without a jump.
 */
export const bus = puppet({
  parts: { bus: { art: carriage } },
  animations: {
    animation: {
      duration: 14,
      even: true,
      parts: { bus: { x: [420, 760, 1100, 1100, 1100, -350, -350, 40, 420], tall: [1, 1, 1, 0, 0, 0, 1, 1, 1] } },
    },
  },
});

// ---------------------------------------------------------------- the opening

const gust = (x: number, y: number) =>
  stroke(`M${x} ${y}q60 -22 120 -4t70 -18q4 -26 -22 -22M${x + 30} ${y + 24}q50 -14 110 2`, 6, '#FFFFFFC0');
export const draught =
  gust(250, 500) +
  gust(470, 470) +
  times(9, (i) => {
    // Nine angles from -2.55 to -0.59 lie evenly about -1.57, straight up, so the icicles spread
    // alike to both sides of the crown.
    const angle = -2.55 + i * 0.245;
    // The radii are the arch's own, but the centre is at 614 instead of 620, so the roots sit 6 up
    // in the stone. The remainder varies the lengths without chance: 40, 57, 74, then 55.
    return icicles(456 + Math.cos(angle) * 280, 614 + Math.sin(angle) * 236, 40 + ((i * 17) % 36));
  });

/**
 * Smaller than the arch but about the same middle, 456. The villa uses it three times, as the hole
 * in the wall, the pale tint in it and the window frame, so a change here moves all three.
 */
const glazing = `M236 668V620A220 180 0 0 1 676 620V668Z`;
/**
 * Only the left half, drawn about the arch's middle with radii just under the arch's 280 and 236;
 * the villa mirrors it for the right half.
 */
const curtain =
  solid(
    'M0 -232A278 232 0 0 0 -278 0V118H-222Q-240 60 -236 10Q-190 -40 -160 -140Q-60 -140 0 -200Z',
    '#FF8A78',
    stroke('M-170 -166Q-200 -70 -254 0M-150 -166Q-70 -170 -20 -216', 4, '#D8605C'),
  ) + limb('M-274 12H-238', '#FFD34E', 13);
const bulbs = ['#FFE27A', '#FF8FB1', '#8FE8FF'];
export const villa = painted('day', 'indoors', () => (
  <>
    <path d={`M-175 334H925V742H-175Z${glazing}`} fill-rule="evenodd" fill={wash(['#9CE6CC', '#5CC0B0'])} />
    {times(12, (i) => (i < 4 || i > 9 ? stroke(`M${i * 92 - 140} 336V690`, 26, '#FFFFFF30') : ''))}
    {fill(glazing, '#FFF6D0', 0.22)}
    {ring(456, '#FFF3DC', '#E8CCA0')}
    {slab(-175, 684, 1100, 58, '#FFF3DC')}
    {limb(`${glazing}M382 452V668M530 452V668M246 570H666`, '#FFFFFF', 13)}
    {put(both(curtain), { x: 456, y: 618 })}
    {stroke(`M-175 338${times(8, () => 'q70 44 140 0')}`, 3)}
    {times(24, (i) => {
      // 46.7 is a third of a 140 wide swag, so each swag carries three bulbs. The wire sags to 360
      // in the middle, and the middle bulb hangs at 370; its neighbours hang at 360, where the
      // wire is at about 350.
      const [x, y] = [i * 46.7 - 152, i % 3 === 1 ? 370 : 360];
      return halo(x, y, 30, '#FFF6B0', 0.9) + dot(x, y, 9, bulbs[i % 3]);
    })}
  </>
));

export const snowfall = (() => {
  const parts: Record<string, Part> = {};
  const plays: Record<string, Play> = {};
  // Each flake ends where the one below it began.
  for (let i = 0; i < 45; i++) {
    // Nine columns by five rows. Flake 13 is column 4, row 1, and starts at 380, 80; the top row
    // starts above the stage.
    const [column, row] = [i % 9, Math.floor(i / 9)];
    // Size depends on the column alone, because at each restart a flake takes the place of another
    // from its own column and must look the same.
    const size = 5 + ((column * 2) % 5);
    parts[`flake${i}`] = {
      art: dot(0, 0, size + 1.5, '#9CB8E880') + dot(0, 0, size, '#FFFFFF'),
      at: [column * 110 - 60, row * 400 - 600 + ((column * 170) % 400)],
    };
    // The fall of 400 equals the distance between rows, and the sway starts and ends at 0, so the
    // restart doesn't show.
    plays[`flake${i}`] = { y: [0, 400], x: column % 2 ? [0, 22, 0, -22, 0] : [0, -30, 0] };
  }
  return puppet({ parts, animations: { animation: { duration: 3.6, even: true, parts: plays } } });
})();

// ---------------------------------------------------------------- the ground

export const frozenGround = painted('day', 'outdoors', () => {
  const roll = dice(8);
  return (
    <>
      {band(730, 810, wash(['#E4F0FF', ['#B8D0F4', 0.4], '#8CA4E0']))}
      {fill(`M-175 750V724${times(8, (i) => `q70 ${i % 2 ? -16 : -38} 140 0`)}V750Z`, '#EAF4FF')}
      {brushwork(-175, 760, 1100, 760, ['#FFFFFF', '#7C8CD8'], { strength: 0.24, count: 20 })}
      {times(9, (i) => (
        <ellipse cx={470 - i * 9 + (i % 2) * 24} cy={770 + i * 13} rx="10" ry="4" fill="#94ACE0" />
      ))}
      {fill('M10 1050Q60 1010 170 1022T250 1062Q200 1096 90 1090T10 1050Z', '#D4F4FF')}
      {stroke('M70 1044l50 14l30 -18M120 1058l-8 22M150 1040l50 14', 3, '#7CA8DC')}
      {times(16, () => halo(roll(-150, 900), roll(800, 1500), roll(50, 100), '#FFFFFF', 0.6, 16))}
    </>
  );
});

/**
 * The boards widen towards the front: their edges lie at 770, 812.4, 859.6 and so on, and each
 * joint grows by 4.8 to fill its board. The rug is five ellipses, the largest first, so each
 * smaller one leaves a ring of the last.
 */
export const warmFloor = painted('day', 'indoors', () => (
  <>
    {band(738, 800, wash(['#FFD9A0', '#E89C64']))}
    {stroke(
      times(
        12,
        (i) =>
          `M-175 ${770 + i * 40 + i * i * 2.4}H925${times(5, (j) => `M${j * 240 - 130 + (i % 3) * 80} ${770 + i * 40 + i * i * 2.4}v${42 + i * 4.8}`)}`,
      ),
      3,
      '#B8704860',
    )}
    {['#F2707A', '#FFF3DC', '#5CC0B0', '#FFF3DC', '#FF9C88'].map((colour, i) => (
      <ellipse cx="380" cy="1060" rx={400 - i * 30} ry={150 - i * 14} fill={colour} />
    ))}
    {halo(380, 1000, 480, '#FFF0B0', 0.35, 260)}
  </>
));
/**
 * The pot comes after the palm and covers the foot of its stem.
 */
export const pottedPalm =
  piece('palm', { scale: 0.3, y: -50 }) + solid('M-44 -66H44L32 0H-32Z', '#FF8A78', stroke('M-50 -44H50', 9, '#FFF3DC'));

// ---------------------------------------------------------------- the poster, around its middle

const beach = (sky: string, sea: string, sand: string) =>
  fill('M-90 -90H90V90H-90Z', sky) + fill('M-90 6H90V90H-90Z', sea) + fill('M-90 30Q0 26 90 56V90H-90Z', sand);
/**
 * The sheet lacks its lower right corner, and the small triangle lies there as the fold. A pale
 * layer over the beach fades the print.
 */
export const poster = (
  <>
    {solid(
      'M-58 -76L58 -72V34L44 42L40 60L22 76H-58Z',
      '#FFFFFF',
      beach('#C4DCDC', '#84B0C0', '#E4D4A8') +
        dot(28, -42, 15, '#F0CC84') +
        thing('palm', { size: 92, x: -14, y: 4 }) +
        fill('M-90 -90H90V90H-90Z', '#E8E0D0', 0.3),
    )}
    {shape('M58 34L22 76L24 38Z', '#F4ECDC', 4)}
    {both(put(shape(box(-18, -7, 36, 14, 1), '#F0DC94', 3), { x: 52, y: -72, turn: 36 }))}
  </>
);
/**
 * The same beach as on the poster in stronger colours. It reaches 90 to each side, but the screen
 * only 67, so it must be cut to the screen.
 */
export const television = (
  <>
    {stroke('M0 -62L-26 -98M0 -62L24 -102', 5)}
    {solid(box(-78, -68, 156, 132, 16), '#3C3860')}
    {inside(
      box(-67, -57, 134, 102, 8),
      beach('#6CD4FF', '#1C9CE0', '#FFE49C'),
      thing('sun', { size: 44, x: 42, y: -34 }),
      thing('palm', { size: 84, x: -36, y: -2 }),
    )}
    {dot(56, 54, 4, '#7CF0A0')}
  </>
);
/**
 * Kept apart from the television so that the scene can rock it by itself.
 */
export const dolphin = thing('dolphin', { size: 54, x: 26, y: 6 });
