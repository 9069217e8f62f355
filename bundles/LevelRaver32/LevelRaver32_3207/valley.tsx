/** The valley after sunset, from back to front, with the faces asleep in it. */
import { box, clear, dot, fill, put, stroke, wash } from 'art';
import { dice, discs, halo, times, touch } from 'art/places/brush';
import { rock, stars } from 'art/places/nature';
import { type Face, faces } from './faces';
import { bird, carp, cloud, fir, haycock, lamp, lilyPad, night, pales, ripple, sheep, shrub } from './nature';

const lying = ({ at: [x, y], asleep }: Face) => put(asleep, { x, y });
const roll = dice(7);

const balloon = put(
  fill('M0 22C-34-4-18-30 0-30S34-4 0 22Z', '#F2708A') +
    fill('M0 22C-14-4-8-30 0-30S14-4 0 22Z', '#FFE6C8') +
    stroke('M-5 18l2 11M5 18l-2 11', 1, night) +
    fill(box(-5, 28, 10, 7, 1), '#7A4058') +
    lamp(0, 23, 2),
  { x: 222, y: 496 },
);

const sky = (
  <>
    <rect
      x={-175}
      y={-200}
      width={1100}
      height={900}
      fill={wash(['#1F1F5C', ['#4F449C', 0.4], ['#A868B0', 0.6], ['#F79A94', 0.73], ['#FFD9A0', 0.84], '#FFD9A0'])}
    />
    {stars(90, 330)}
    {lying(faces.moon)}
    {cloud(60, 272, 0.9) +
      cloud(470, 256, 0.55) +
      cloud(440, 392, 0.7) +
      cloud(716, 408, 0.7) +
      cloud(296, 440, 0.5) +
      cloud(250, 90, 1.1) +
      cloud(640, 20, 0.9)}
    {lying(faces.cloud)}
    {balloon}
    {bird(528, 346, 0.8, -10) +
      bird(492, 316, 0.7, 8) +
      bird(522, 290, 0.6) +
      bird(692, 274, 0.9, 12) +
      bird(716, 326, 0.7, -8) +
      bird(556, 390, 0.6, 170)}
  </>
);

const cottage = (x: number, y: number, scale = 1) =>
  put(
    stroke('M12-56q-8-10 2-18t2-20', 5, clear('#FFE6E0', 0.4)) +
      fill(box(-22, -24, 44, 26, 1), '#F0D4C0') +
      fill('M-30-22L-16-42H16L30-22Z', '#A84F5F') +
      fill(box(8, -52, 7, 14, 1), '#7A4058') +
      lamp(-8, -12, 4.5) +
      fill(box(6, -16, 9, 18, 2), '#7A4058'),
    { x, y, scale },
  );

const chapel = put(
  fill('M-7 0V-40H7V-18H30V0Z', '#E6C8C4') + fill('M-10-39L0-66L10-39ZM7-17V-28H26L33-17Z', '#8A4562') + lamp(0, -30, 2.4),
  { x: 330, y: 664 },
);

const farShore = (
  <>
    {lying(faces.ridge)}
    {fill('M150 640Q260 570 380 610T640 590V760H150Z', wash(['#56689F', '#8F94BC']))}
    {times(26, (i) => fir(190 + i * 13, 650 + roll(-16, 12), roll(40, 62), '#44608F'))}
    {halo(330, 670, 240, '#FFD9D0', 0.6, 36)}
    {fill('M190 690Q250 654 340 660T500 668V740H190Z', wash(['#6F9C98', '#8F94BC']))}
    {cottage(264, 668, 0.5) + cottage(298, 672, 0.42) + chapel + cottage(390, 668, 0.55) + cottage(424, 672, 0.4)}
    {times(16, (i) => fir(190 + i * 20, 730 + roll(-8, 10), roll(36, 58), '#2F6078'))}
    {fill('M440 756Q470 600 600 578T925 590V756Z', wash(['#9CC486', '#5FA07C', '#3A7A74']))}
    {stroke('M470 716Q560 690 700 716M660 590Q690 640 760 660', 3, '#4F9078')}
    {cottage(704, 604)}
    {lying(faces.pasture)}
    {sheep(508, 676, -15, 0.85) + sheep(690, 650, 15, 0.85) + sheep(728, 690, -15, 0.9) + sheep(548, 724, 15, 0.9) + sheep(820, 650, 15)}
    {haycock(668, 692) + haycock(524, 630) + pales(630, 722, 7, -2) + shrub(486, 734, 18) + shrub(742, 590, 18)}
  </>
);

const skiff = (x: number, y: number) =>
  put(fill('M-30-6Q0 4 30-6Q22 12 0 12T-30-6Z', '#8A3F52') + stroke('M-26-3Q0 6 26-3', 2, '#E8A88A') + ripple(0, 16, 70), { x, y });

const lake = (
  <>
    <rect x={-175} y={750} width={1100} height={330} fill={wash(['#E8B4B8', ['#8F8CC8', 0.22], ['#4F74B0', 0.55], '#2F5490'])} />
    {halo(600, 790, 60, '#FFF0CC', 0.5, 50)}
    {times(44, () => ripple(roll(-175, 925), roll(770, 1020), roll(24, 70)))}
    {lying(faces.cliff)}
    {fill(discs(Array.from({ length: 9 }, (_, i) => [48 + i * 14, 760 + (i % 2) * 6, 11 + (i % 3) * 3])), '#F2F4FF', 0.9)}
    {lying(faces.bridge)}
    {shrub(214, 748, 22)}
    {[478, 520, 586, 660, 740, 820].map((x, i) => shrub(x, 752 - (i % 2) * 3, i ? 11 : 22, '#2F7468'))}
    {skiff(496, 792) + skiff(236, 822)}
    {lying(faces.pond)}
    {lilyPad(588, 850, true, 0.9) +
      lilyPad(530, 838, false, 0.7) +
      lilyPad(468, 846, true, 0.8) +
      lilyPad(612, 900) +
      lilyPad(446, 874, false, 0.8) +
      lilyPad(604, 944, true) +
      lilyPad(454, 956) +
      lilyPad(250, 880, true, 0.8) +
      lilyPad(222, 906)}
    {carp(290, 912, -24) + carp(570, 980, 160, '#FFA050')}
  </>
);

const reeds = (x: number, y: number) =>
  times(
    6,
    (i) =>
      stroke(`M${x + i * 5} ${y}q0-30 ${i * 5 - 12}-${50 + (i % 3) * 10}`, 2.4, '#28586A') +
      (i % 2 ? stroke(`M${x + i * 10 - 12} ${y - 50 - (i % 3) * 10}v12`, 6, '#7A4A50') : ''),
  );

const toadstool = (x: number, y: number, scale: number) =>
  put(
    fill('M-3 0L-2-12H2L4 0Z', '#F0DCD0') +
      fill('M-12-10Q0-30 12-10Z', '#E8585F') +
      dot(-4, -14, 1.8, '#FFFFFF') +
      dot(3, -17, 1.5, '#FFFFFF'),
    { x, y, scale },
  );

const jetty = put(
  stroke('M-26-52v26M24-52v26M-32-22v24M32-22v24', 5, '#4F3858') +
    fill('M-22-44H20L36 16H-36Z', '#9A6C68') +
    stroke('M-24-35H22M-27-25H25M-29-13H28M-33 1H32', 1.6, '#573A54') +
    lamp(-26, -57, 4),
  { x: 272, y: 1000 },
);

const flowers = times(46, (i) => {
  const [x, y] = [roll(-150, 900), roll(1040, 1420)];
  return stroke(`M${x} ${y}v9`, 1.2, '#7FBC90') + dot(x, y, 3, ['#FFE6F0', '#C9B4F0', '#FFD98A'][i % 3]);
});

const nearShore = (
  <>
    {fill('M-175 960Q60 960 190 1000T480 1016Q620 1010 925 960V1534H-175Z', wash(['#4F9480', ['#2F6C74', 0.25], '#1F3A5C']))}
    {fill(
      times(130, () => touch(roll(-175, 925), roll(1030, 1480), roll(14, 26), 3, roll(1.2, 1.9))),
      '#7FBC90',
      0.45,
    )}
    {flowers}
    {jetty}
    {reeds(196, 1004) + reeds(596, 1012)}
    {lying(faces.willow)}
    {fir(-70, 1040, 330) + fir(850, 1080, 380)}
    {lying(faces.oak)}
    {rock(20, 1070, 130, { colour: '#7F78A8' }) + rock(168, 1056, 60, { colour: '#8F80A8' }) + rock(700, 1190, 70, { colour: '#8F80A8' })}
    {toadstool(622, 1150, 1.2) + toadstool(640, 1158, 0.8) + toadstool(150, 1016, 0.9)}
    {lying(faces.boulder)}
    {rock(150, 1168, 70, { colour: '#8F80A8' }) + rock(8, 1176, 100, { colour: '#7F78A8' })}
    {halo(500, 1120, 240, '#FFB060', 0.55, 120)}
    {shrub(40, 1290, 60, '#28606A') + shrub(700, 1300, 70, '#28606A')}
    {times(14, () => lamp(roll(20, 730), roll(1000, 1300), 1.8))}
  </>
);

export const valley = <g>{sky + farShore + lake + nearShore}</g>;
