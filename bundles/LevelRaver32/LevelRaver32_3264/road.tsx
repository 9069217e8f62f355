/** The road through the rapeseed, and the motorbike with all that has been lashed to it. */
import { animal, around, both, box, colours, dot, fill, inked, limb, puppet, put, shape, solid, stroke, wash } from 'art';
import { band, dice, discs, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, ground, hill } from 'art/places/nature';
import { tree } from 'art/places/plants';
import { road } from 'art/places/town';

const blossom = (from: number, to: number, colour: string, seed: number) => {
  const roll = dice(seed);
  const heads = Array.from({ length: 170 }, (): [number, number, number] => {
    const near = roll();
    return [roll(-175, 925), from + near * (to - from), 3 + near * 8];
  });
  return fill(discs(heads), colour, 0.8);
};
export const fields = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1060, wash(['#FF9FA8', '#FFD2B0', '#FFF3CF']))}
    {cloud(90, 150, 340, { seed: 2, opacity: 0.7 }) + cloud(640, 420, 380, { seed: 6, opacity: 0.6 })}
    {hill(770, 90, '#7CC49A', { far: 0.4, seed: 4 })}
    {tree(30, 810, 150, { far: 0.25 }) + tree(740, 810, 170, { far: 0.25, seed: 5 })}
    {ground(800, '#F7D432') + blossom(810, 950, '#FFF176', 1) + blossom(830, 950, '#9CBF3A', 2) + blossom(810, 950, '#FFE23C', 3)}
    {band(1180, 360, '#E9C52C') + blossom(1200, 1530, '#8FB536', 4) + blossom(1200, 1530, '#FFF176', 5)}
    {road(970, 210, { walk: '#8FC45A' })}
    {vignette(0.14)}
  </>
));

// The rest counts from the stage's upper left corner, too; wheels and face lie around their own 0, 0.
const chrome = '#D5DCEC';
const red = '#E8404A';
const bamboo = '#9CC45A';

export const rigging = (
  <>
    {limb('M232 890L226 650M540 780L552 650M292 650V240', bamboo, 11)}
    {times(5, (i) => stroke(`M286 ${590 - i * 76}h12`, 3))}
    <circle cx="292" cy="236" r="11" {...inked(colours.yellow, 5)} />
    {solid(box(30, 638, 694, 18, 7), '#E0A46C', stroke('M80 647h90M420 646h110', 3, '#B9784A'), 4)}
    {stroke('M216 636l20 22M236 636l-20 22M542 636l20 22M562 636l-20 22', 5, red)}
  </>
);
export const wheel = (
  <>
    <circle r="76" {...inked('#4A4563')} />
    <circle r="48" {...inked('#FFF3DC', 5)} />
    {around(6, stroke('M0 0V-46', 5, '#9C93A8')) + around(12, stroke('M0 -64V-74', 4, '#2E2A45')) + dot(0, 0, 13, red)}
  </>
);
export const motorbike = (
  <>
    {limb('M586 1014L532 836L500 842', chrome, 15)}
    {limb('M300 1004H34', chrome, 19) + limb('M196 1014L250 930', chrome, 12)}
    {solid(box(280, 930, 200, 100, 26), '#8C87A6', stroke('M410 956h56M410 976h56M410 996h56', 5))}
    {solid(box(250, 1052, 190, 16, 6), chrome, '', 3) + limb('M262 1050L286 1016M428 1050L414 1026', chrome, 8)}
    {solid(
      'M104 962Q100 902 170 900H400Q420 852 500 860Q544 870 530 920Q510 956 440 954H290Q220 904 104 962Z',
      red,
      stroke('M440 884Q466 870 496 878', 7, '#FF9AA0') + fill('M280 924H540V936H280Z', '#FFF3DC'),
    )}
    {solid(box(126, 880, 316, 28, 14), '#7D4E33', '', 5)}
    {solid('M498 990Q510 918 590 920Q656 922 680 980Q590 922 498 990Z', red, '', 4)}
    {limb('M506 841L484 845', '#4A4563', 19) + limb('M536 830H610', chrome, 9)}
  </>
);
export const basket = put(
  solid('M590 782H694L682 836H602Z', '#E9BC6E', stroke('M590 800H694M590 818H694M616 782V836M642 782V836M668 782V836', 3, '#B9784A'), 4),
  { x: 10, y: 10 },
);

const eyes = (look: string) => both(put(<circle r="21" {...inked('#FFFFFF', 5)} /> + look, { x: 21 }));
/** It has seen how many they are. */
export const face = puppet({
  parts: {
    lamp: { art: solid(box(-44, -14, 88, 68, 30), red, '', 5) },
    mouth: { art: { wobbly: stroke('M-18 38q6 -10 12 0t12 0t12 0', 5), wide: shape('M-20 27H20Q16 48 0 48T-20 27Z', '#FFFFFF', 4) } },
    eyes: {
      art: {
        worried: eyes(dot(-3, -7, 8) + stroke('M-12 -34L14 -25', 6)),
        shut: eyes(stroke('M11 -9L-9 0L11 8', 5)),
        glad: eyes(stroke('M-11 5Q0 -12 11 5', 6)),
      },
    },
    sweat: { art: { on: shape('M54 -30Q70 -2 54 0Q38 -2 54 -30Z', '#9BE0FF', 4) } },
  },
  animations: {
    worries: { duration: 2.4, parts: { sweat: { y: [0, 14, 0] } }, show: { eyes: { 0: 'worried', 2.25: 'shut' } } },
    groans: { duration: 0.2, parts: { eyes: { x: [-2, 2, -2] } }, show: { eyes: { 0: 'shut' } } },
    purrs: { duration: 0.3, parts: { eyes: { y: [0, -4, 0] } }, show: { eyes: { 0: 'glad' }, mouth: { 0: 'wide' }, sweat: { 0: '' } } },
  },
});
/** Another family has had the same idea. */
export const turtleTaxi =
  animal('turtle', { face: 'smug', scale: 1.1 }) +
  animal('frog', { face: 'laugh', x: -36, y: -76, scale: 0.55 }) +
  animal('chick', { face: 'laugh', x: -36, y: -128, scale: 0.6 });
export const streaks = stroke('M0 0h130M40 44h150M-20 96h110', 7, '#FFFFFF');
