/** The canal: a basin at the back, and nine gates down the channel that leads out of it. */
import { box, clear, colours, dot, fill, glow, inside, limb, put, shade, shape, solid, stroke, wash } from 'art';
import { contact, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, sky } from 'art/places/nature';
import { bush, grass, woods } from 'art/places/plants';

/**
 * The outline of basin and channel, mirrored around x 375. It is 310 wide at the back and 364 at
 * the front edge, which makes the channel seem to come nearer. The corners at y 737 and 945 are
 * also the upper edges of the last and the first gate.
 */
const channel = 'M220 500H530V737L557 945V1168H193V945L220 737Z';

/**
 * Stands on 0, 0. The four sails are one shape turned in steps of 90 degrees, starting at 25 so
 * that they do not stand as an upright cross.
 */
const windmill = (
  <>
    {fill('M-24 0L-14 -84H14L24 0Z', '#FFF1DA') + fill('M-19 -82Q0 -112 19 -82Z', '#E8695A')}
    {times(4, (i) => put(fill('M-2 0V-72H16V-18H2V0Z', '#B9805E'), { y: -80, turn: 25 + i * 90 }))}
  </>
);
/**
 * Each row lies lower and is 2 thicker than the one behind it, from 9 to 15, for depth.
 */
const tulipFields = ['#FFD34E', '#FF8FB1', '#FFF3DC', '#F2707A'].map((colour, i) =>
  stroke(`M-175 ${486 + i * 24}Q375 ${456 + i * 20} 925 ${490 + i * 26}`, 9 + i * 2, clear(colour, 0.8)),
);
/**
 * Runs past the basin on purpose, since canal clips it to the channel.
 */
const tiles = (
  <>
    {times(11, (i) => stroke(`M190 ${534 + i * 34}H560`, 3, '#8FBBC4'))}
    {times(8, (i) => stroke(`M${254 + i * 35} 500V880`, 3, '#8FBBC4'))}
  </>
);

/**
 * Painted from back to front. The bank is a stroke of 50 along the channel, and the clipped inside
 * is drawn over its inner half, so about 25 remain to be seen. In the paving every other row is
 * shifted by 54, half of the step of 108, so the joints do not line up.
 */
export const canal = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 480, clouds: 0 })}
    {hill(450, 50, '#7FC08A', { far: 0.45, seed: 3 })}
    {woods(470, 50, '#4E9F6A', { far: 0.35 })}
    {put(windmill, { x: 548, y: 470, scale: 0.7 })}
    {ground(468, '#A6D262', { wave: 4 })}
    {tulipFields}
    {grass(620, '#6FB04E', { count: 90 })}
    {bush(-20, 800, 170) + bush(780, 760, 170, { seed: 4 })}
    {slab(-175, 1160, 1100, 400, '#E9CFA6', { round: 0 })}
    {times(6, (row) => times(11, (i) => stroke(box(-170 + i * 108 - (row % 2) * 54, 1172 + row * 62, 98, 52, 16), 3, '#D3B48C')))}
    {stroke(channel, 50, '#B79E8E') + stroke(channel, 40, '#F6E7D2')}
    <path d={channel} fill="none" stroke="#D9C2AC" stroke-width="40" stroke-dasharray="4 46" />
    {inside(
      channel,
      <path d={channel} fill={wash(['#D5F0EE', '#9CCBD4', '#6F9FB6'])} />,
      tiles,
      fill('M190 737H220V880L190 1168ZM560 737H530V880L560 1168Z', '#5C86A4'),
      <path d="M220 880H530L557 1170H193Z" fill={wash(['#8FB3B8', '#C9DDD0'])} />,
      [
        [290, 960, 50],
        [450, 1030, 66],
        [310, 1120, 76],
      ]
        .map(([x, y, r]) => <ellipse cx={x} cy={y} rx={r} ry={r / 4} fill="#7FD0F0" />)
        .join(''),
    )}
    {contact(104, 690, 80) + contact(676, 802, 50) + contact(132, 912, 60)}
    {vignette(0.2)}
  </>
));

/** Under water until it is no longer needed. */
export const ladder =
  times(8, (i) => limb(`M-22 ${-30 - i * 38}H22`, colours.yellow, 11)) + limb('M-24 0V-320M24 0V-320', colours.yellow, 12);

/** Stands on the basin's floor. */
export const pool = (
  <>
    <path d="M-155 -360H155V0H-155Z" fill={wash(['#5FCBF2', '#2C8FDC'])} />
    {stroke(`M-151 -358${'q15 -9 30 0'.repeat(10)}`, 8, '#E4FAFF')}
    {stroke('M-130 -240h50M70 -226h60M-100 -190h40M96 -320h36', 5, '#A9E8FC')}
  </>
);
/**
 * Eight waves of 33 make 264, from -132 to 132, which stays within the pool's width of 310.
 */
export const ripple = stroke(`M-132 0${'q16 14 33 0'.repeat(8)}`, 13, '#E4FAFF');

/**
 * One colour for each gate, the front one first. The length of this list decides how many gates
 * are made.
 */
const paints = ['#F2545B', '#FF9F3F', '#FFD34E', '#8FD45A', '#3FBF9A', '#FF8FB1', '#B58CF0', '#C98A58', '#6A6394'];

/** Each gate stands a little further back than the one before. */
export const gates = paints.map((colour, i) => {
  // The front gate is 180 by 220 for half its width and its height, the ninth 152 by 188. Adding
  // tall / 2 to y puts the upper edges at 945 - i * 26, so they climb from 945 to 737, from one
  // corner of the channel to the other.
  const [half, tall] = [180 - i * 3.5, 220 - i * 4];
  const [top, bottom] = [-tall / 2, tall / 2];
  const planks = times(3, (n) => stroke(`M${((n + 1) * half) / 4} ${top}V${bottom}`, 4, shade(colour, 0.3)));
  // leaf covers only the right half, from 0 to half, and so do its planks, straps and rim. water
  // spans both halves and is 3 narrower on each side.
  const strap = (y: number) =>
    fill(`M0 ${y}H${half}v20H0Z`, shade(colour, 0.45)) + times(4, (n) => dot(((n + 0.5) * half) / 4, y + 10, 4, '#FFF3DC'));
  const rim = fill(`M0 ${top}H${half}v12H0Z`, glow(colour, 0.35));
  return {
    y: 945 - i * 26 + tall / 2,
    leaf: solid(box(0, top, half, tall, 6), colour, planks + rim + strap(top + 36) + strap(bottom - 46)),
    water: (
      <>
        {fill(`M${3 - half} ${top - 10}H${half - 3}V${bottom - 4}H${3 - half}Z`, '#45B4EE')}
        {stroke(`M${6 - half} ${top - 9}${`q${(half - 6) / 10} -6 ${(half - 6) / 5} 0`.repeat(10)}`, 4, '#E4FAFF')}
      </>
    ),
  };
});

export const doormat = shape('M-92 -34H92L108 34H-108Z', '#B5674A') + stroke('M-80 -22H80L91 22H-91Z', 4, '#E9B07A');

/**
 * Each arc is 20 smaller than the one outside it but 21 thick, so the bands touch without a gap.
 * The innermost has radii of 230 and 150.
 */
export const rainbow = ['#FF6F7A', '#FFB24E', '#FFE96E', '#7FDC8A', '#6FB4FF', '#B08CF0']
  .map((colour, i) => stroke(`M${-330 + i * 20} 0A${330 - i * 20} ${250 - i * 20} 0 0 1 ${330 - i * 20} 0`, 21, clear(colour, 0.8)))
  .join('');
