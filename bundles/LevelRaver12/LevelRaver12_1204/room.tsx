/** Her dressing room, shut up for six weeks. */
import { body, both, box, clear, dot, figure, fill, limb, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { beams, contact, halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { pane, room } from 'art/places/rooms';
import { ruyan } from '../cast';
import { dumpling, knitting } from '../cast/props';

const gold = '#FFC93C';
/**
 * Fourteen bulbs come from the call below, and 0.449 is about a fourteenth of a full turn, so they
 * close the ring evenly; another count needs another step. The radii 176 and 226 lie midway
 * between the mirror's glass (160 by 210) and the rim of its frame (190 by 240). Bulb 0 lands at
 * 556, 540, on the right-hand side.
 */
const bulb = (i: number) => {
  const [x, y] = [380 + 176 * Math.cos(i * 0.449), 540 + 226 * Math.sin(i * 0.449)];
  return halo(x, y, 50, '#FFF0A8', 0.9) + dot(x, y, 14, '#FFFDF0');
};

/**
 * Painted from back to front: the mirror has to follow the wall slabs and the bulbs have to follow
 * the mirror, or they would be covered.
 */
export const dressingRoom = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#BDB6CC', pattern: 'stripes', horizon: 930, floorColour: '#E8B48C', skirting: '#FBD9BC' })}
    {slab(-175, 690, 1100, 226, '#F5B890', { round: 0 }) + slab(-175, 676, 1100, 22, '#FFF3DC') + slab(-175, 130, 1100, 34, '#FBD9BC')}
    {pane(44, 340, 136, 440)}
    {rug(390, 1090, 640, '#F2A488')}
    {contact(380, 960, 230)}
    {slab(200, 800, 360, 160, '#F7C8A4') + slab(186, 784, 388, 26, '#FFF3DC')}
    {fill(oval(380, 540, 190, 240), '#E8B04A') + fill(oval(380, 540, 160, 210), wash(['#F4FBFF', '#FFD9E4'], 'slant'))}
    {times(14, bulb)}
    {vignette()}
  </>
));

const linen = '#F4F2FA';
/**
 * The cloth shared by the dust sheet, the lamp bag and the stool's cover. The outline is stroked
 * again at the end, so it lies over the faint folds.
 */
const sheet = (d: string, folds: string) => body(d, linen, stroke(folds, 8, clear('#8E88B0', 0.4)), 16, 0.2) + stroke(d, 4, '#8E88B0');
/** It has slipped from half the mirror. */
export const dustSheet = sheet(
  'M470 300Q380 262 280 316Q170 400 176 600L160 790L140 964Q190 990 250 964Q300 992 380 966Q440 990 500 964Q560 988 616 966L592 776Q470 760 420 640Q400 560 446 540Q400 420 470 300Z',
  'M400 300Q220 480 240 950M440 310Q320 540 380 950M420 660Q470 820 500 950M330 310Q220 400 200 640',
);
/**
 * The candles and their flames are separate pictures but share these places, so a candle moved
 * here takes its flame along.
 */
const candleXs = [-66, -33, 0, 33, 66];
/**
 * The pendants hang lowest in the middle: their cords are 26, 36, 46, 36 and 26 long, and each
 * drop's centre sits 8 below its cord's end. The gold bowl comes last, to hide the feet of the
 * candles and the tops of the cords.
 */
export const chandelier =
  stroke('M0 -420V20', 6, '#8A6A58') +
  times(
    5,
    (i) =>
      stroke(`M${i * 26 - 52} 30v${46 - Math.abs(i - 2) * 10}`, 3, gold) +
      shape(oval(i * 26 - 52, 84 - Math.abs(i - 2) * 10, 7, 11), '#DFF4FF', 3),
  ) +
  candleXs.map((x) => shape(box(x - 6, -10, 12, 34, 3), '#FFFDF0', 3)).join('') +
  solid('M-76 18H76Q60 46 0 46T-76 18Z', gold, '', 4);
export const flames = candleXs
  .map((x) => halo(x, -22, 46, '#FFF0A8', 0.9) + shape(`M${x} -38q14 20 0 25q-14 -5 0 -25Z`, '#FFB92E', 3))
  .join('');
export const lampBag =
  sheet('M-12 -60L-30 -84H30L12 -60Q96 -30 88 44Q44 64 0 48Q-44 64 -88 44Q-96 -30 -12 -60Z', 'M-8 -50Q-50 -10 -44 44M8 -50Q50 -10 44 44') +
  limb('M-16 -60H16', '#E8773F', 10);
/** It wasn't here before. */
export const oddStool =
  shadow(120) +
  figure({ ...ruyan.friend, crop: 'head', scale: 0.62, x: 10, y: -44, flip: true }, { only: (slot) => slot === 'hairBack' }) +
  sheet(
    'M-92 -112Q0 -132 92 -112Q108 -60 110 0Q56 18 0 4Q-56 18 -110 0Q-108 -60 -92 -112Z',
    'M-84 -100Q0 -80 84 -100M-50 -84L-60 0M50 -84L60 0',
  ) +
  both(shape('M14 4q-4 22 20 22h26q4 -18 -20 -22Z', '#8E3B96', 4));

/**
 * The rod runs at y 310. The scene hangs the curtain at 600 and its rings are drawn at -290, which
 * makes 310 again, so these three numbers must change together.
 */
export const rail = limb('M-180 310H206', '#C9975A', 18) + solid(oval(214, 310, 16), gold);
/**
 * Five petals, 1.257 being about a fifth of a full turn, with the heart drawn over them.
 */
const blossom = times(5, (i) => dot(9 * Math.cos(i * 1.257), 9 * Math.sin(i * 1.257), 7, gold)) + dot(0, 0, 4, '#FFF6E4');
/** Around its middle. It has the makings of a gown: a waist, a cord, and rings for the hem. */
export const curtain =
  solid(
    'M-88 -280H88Q96 -100 52 10Q92 120 94 290Q46 306 0 290Q-46 306 -94 290Q-92 120 -52 10Q-96 -100 -88 -280Z',
    '#C8283F',
    stroke('M-44 -280Q-44 -100 -22 10Q-44 140 -46 300M44 -280Q44 -100 22 10Q44 140 46 300M0 -280V300', 6, '#9A1E3A') +
      times(8, (i) => put(blossom, { x: i % 2 ? 40 : -36, y: i * 70 - 236 })),
    12,
  ) +
  times(5, (i) => stroke(oval(i * 38 - 76, -290, 11, 14), 11) + stroke(oval(i * 38 - 76, -290, 11, 14), 5, gold)) +
  limb('M-54 4Q0 22 54 4M26 14v50', gold, 14) +
  shape('M18 58h16l9 40H9Z', gold, 4);

/** What the gown left over of the curtain trails behind her, rings and all. */
export const train =
  solid(
    'M-20 -290Q-90 -250 -120 -130Q-146 -50 -216 -16Q-150 26 -60 12Q30 26 108 4Q84 -180 20 -290Z',
    '#A81E38',
    stroke('M-40 -250Q-90 -100 -140 0M-30 -200Q-70 -80 -84 10', 5, '#7A1630') +
      put(blossom, { x: -92, y: -140 }) +
      put(blossom, { x: -116, y: -56 }),
    10,
  ) + times(4, (i) => put(stroke(oval(0, 0, 9), 10) + stroke(oval(0, 0, 9), 4, gold), { x: i * 34 - 196, y: [-10, 4, 11, 12][i] }));

/**
 * It reaches past the room on the sides and above, so no bright edge shows. Being one flat colour,
 * it can be drawn at a very low density in the scene.
 */
export const gloom = fill(box(-175, -200, 1100, 1734, 0), '#3A3560', 0.14);
export const sunshine = painted(
  'day',
  'indoors',
  () => halo(375, 620, 760, '#FFB870', 0.4) + beams(110, 460, 900, { turn: 40, strength: 0.6 }) + motes(24, { size: 8, from: 250 }),
);

/**
 * The straight wall runs from -44 to -8, so a pile stepping up by 38 overlaps a little and shows
 * no gaps. Three of them put the top rim at -120, which is why the dumpling in the litter sits at
 * -136.
 */
const steamer =
  solid('M-62 -44V-8Q0 16 62 -8V-44Z', '#E2B262', stroke('M-64 -20Q0 4 64 -20M-8 -24v30M6 -24v30', 4, '#9A6A2E')) +
  shape(oval(0, -44, 62, 15), '#F6DCA0', 5) +
  fill(oval(0, -43, 50, 9), '#9A6A2E');
/** Six weeks of deliveries; and Dashou has sat up with her, knitting. */
export const litter =
  shadow(190, -30) +
  times(3, (i) => put(steamer, { x: 40 + (i % 2) * 12, y: -i * 38, turn: (i % 2) * 4 - 2 })) +
  thing('takeaway', { size: 100, x: -68, y: -42, turn: -8 }) +
  put(dumpling(), { x: 40, y: -136, scale: 0.8 }) +
  put(knitting(170), { x: -170, y: -40, turn: 84, scale: 0.8 });
