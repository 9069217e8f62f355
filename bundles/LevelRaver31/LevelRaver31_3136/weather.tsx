/** The valley under hail and in sunshine, and what falls from its sky. */
import { dot, fill, type Part, type Play, puff, puppet, shape, star, stroke, thing, wash } from 'art';
import { band, dice, halo, softDiscs, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, mountains, sky } from 'art/places/nature';
import { grass, woods } from 'art/places/plants';

/**
 * Painted from far to near. The two giant ices stand at x -70 and 820, beyond either side of a
 * stage 750 wide, so their inner parts lean into view; the left one is mirrored. The grass comes
 * last and covers their feet.
 */
export const sunshine = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 760, clouds: 5, seed: 6 })}
    {mountains(740, 150, '#8FA8E0', { seed: 3 })}
    {hill(780, 50, '#8FD060', { far: 0.2 })}
    {ground(850, '#7CC858')}
    {[-70, 820].map((x) => thing('iceCream', { size: 340, x, y: 720, flip: x < 0 }))}
    {grass(870, '#5CB04C', { count: 30 })}
  </>
));

export const hailstorm = painted('storm', 'outdoors', () => {
  const roll = dice(5);
  // Eight discs 150 apart, from x -150 to 900. Even the smallest radius, 100, is more than half
  // that step, so neighbours overlap and make one unbroken bank.
  const clouds = (y: number, colour: string) =>
    softDiscs(
      Array.from({ length: 8 }, (_, i) => [i * 150 - 150, y + roll(-40, 40), roll(100, 140)]),
      colour,
      { blur: 0.1 },
    );
  // Painted from back to front. The small cloud comes after the lightning and hides the top of the
  // bolt, and the ground band covers the foot of the hills. The vignette has to be last to darken
  // everything.
  return (
    <>
      {band(-200, 1100, wash(['#14302F', ['#2C5C50', 0.4], ['#86A868', 0.66], ['#E8E49A', 0.84]]))}
      {clouds(200, '#2A5048')}
      {clouds(40, '#1A3836')}
      {halo(200, 520, 170, '#F8FFC0', 0.4)}
      {fill('M196 500h36l-22 40h26l-62 84l18 -60h-24Z', '#FFE85A')}
      {fill(puff(196, 484, 92, 34, 9), '#24443E')}
      <path d="M-175 760Q0 660 170 750Q330 690 500 740Q720 640 925 740V900H-175Z" fill="#628466" />
      {woods(850, 80, '#5E9A50', { far: 0.1 })}
      {band(846, 700, wash(['#8C8454', '#5C5040']))}
      {times(7, () => halo(roll(-100, 850), roll(900, 1400), roll(80, 130), '#D8E8B0', 0.4, 22))}
      {times(70, () => dot(roll(-170, 920), roll(860, 1500), roll(4, 9), '#E4F4F4'))}
      {vignette()}
    </>
  );
});

/** Things that fall for ever, each from its own height; the picture's 0, 0 is the stage's upper left corner. */
function falling(arts: string[], { seconds, drift, spin = 0, to = 1500 }: { seconds: number; drift: number; spin?: number; to?: number }) {
  const parts: Record<string, Part> = {};
  const plays: Record<string, Play> = {};
  const show: Record<string, Record<number, string>> = {};
  const steps = 12;
  for (const [i, art] of arts.entries()) {
    // Steps of 5 around a cycle of 12 give 0, 5, 10, 3, 8 and so on: twelve different starts
    // before one repeats, so neighbours are far apart in height.
    const start = (i * 5) % steps;
    // Thirteen values, the last equal to the first, so the loop closes. With start 5 they run from
    // 5/11 up to 1 at step 6, drop to 0 at step 7 and climb back to 5/11.
    const shares = Array.from({ length: steps + 1 }, (_, step) => ((step + start) % steps) / (steps - 1));
    // Each piece has its own column in a width of 860. Half the drift is taken off, so that a
    // piece crosses the middle of its column halfway down.
    parts[`piece${i}`] = { art: { seen: art }, at: [((i + 0.5) * 860) / arts.length - 55 - drift / 2, -200] };
    // The fall is 200 longer than to, because a piece begins 200 above the stage; it thus ends at
    // the height to. Odd and even pieces spin in opposite directions.
    plays[`piece${i}`] = {
      x: shares.map((share) => share * drift),
      y: shares.map((share) => Math.round(share * (to + 200))),
      turn: shares.map((share) => share * spin * (i % 2 ? 1 : -1)),
    };
    // Unseen on its way back up.
    const landed = ((steps - 1 - start) * seconds) / steps;
    // Start 5 in 1.6 seconds lands at 0.8 and is seen again at about 0.93. Start 0 lands in the
    // last step and needs no third entry, as the next round begins with seen. For start 11 landed
    // is 0, and its entry overrides the first one, so that piece begins unseen.
    show[`piece${i}`] = { 0: 'seen', [landed]: '', ...(start && { [landed + seconds / steps]: 'seen' }) };
  }
  return puppet({ parts, animations: { animation: { duration: seconds, even: true, parts: plays, show } } });
}

/**
 * The highlight grows with the stone, while the two streaks keep their length and only move up to
 * clear its top.
 */
const stone = (size: number) =>
  stroke(`M-6 ${-size - 8}l-6 -40M8 ${-size - 6}l-4 -26`, 4, '#FFFFFFA0') +
  shape(star(4, size, 0.92), '#E4F8FF', 4) +
  dot(-size * 0.3, -size * 0.3, size * 0.25, '#FFFFFF');
export const hail = falling(
  Array.from({ length: 13 }, (_, i) => stone([14, 22, 17][i % 3])),
  { seconds: 1.6, drift: 160 },
);
/**
 * Twelve pieces use each start once. They stop at 860, just below the upper edge of the storm's
 * ground at 846, so they seem to land in the distance.
 */
export const farHail = falling(Array(12).fill(dot(0, 0, 8, '#E4F8FF') + dot(36, -90, 6, '#E4F8FF')), { seconds: 1.3, drift: 100, to: 860 });
export const rain = falling(Array(11).fill(stroke('M0 0l8 70M34 110l7 60M-20 190l8 66', 3, '#E4F8FF90')), { seconds: 0.8, drift: 160 });
/**
 * With no drift these fall straight down, and i = 1, 4, 7 and 10 are the shaved ices.
 */
export const iceCream = falling(
  Array.from({ length: 11 }, (_, i) => thing(i % 3 === 1 ? 'shavedIce' : 'iceCream', { size: 76 })),
  { seconds: 5, drift: 0, spin: 70, to: 900 },
);

export const sundae = thing('iceCream', { size: 150 });

/** Those that hit the wok. */
export const ricochet = puppet({
  parts: { left: { art: stone(18) }, right: { art: stone(22) }, bang: { art: shape(star(7, 34, 0.45), '#FFE27A', 4) } },
  animations: {
    animation: {
      duration: 0.7,
      even: true,
      parts: {
        left: { x: [-50, -30, -90, -150], y: [-170, -14, -70, -20] },
        right: { x: [10, 20, 30, 130], y: [-230, -120, -18, -80] },
        bang: { wide: [0, 1, 0.9, 0], tall: [0, 1, 0.9, 0], x: [-30, -30, 30, 30] },
      },
    },
  },
});
