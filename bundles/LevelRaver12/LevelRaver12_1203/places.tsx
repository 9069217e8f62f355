/** The garage under its sodium lamps, the road by night, and the gorge at dawn. */
import { body, box, clear, dot, fill, piece, put, stroke, wash } from 'art';
import { band, beams, brushwork, contact, dabs, halo, motes, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hill, mountains, rock, sky } from 'art/places/nature';
import { bush, tree } from 'art/places/plants';

// ---------------------------------------------------------------- the garage

const sodium = '#FFB347';
/**
 * The slanted bars drop 0.7 of the width as they cross it, and are 28 thick at a pitch of 56, so
 * paint and gap are equal. They start 150 above the box so that the slant still covers the top
 * right corner: at a width of 130 the first bar's right end starts at y - 59. A much wider pad,
 * beyond about 214, would leave that corner bare.
 */
const hazard = (x: number, y: number, wide: number, tall: number) =>
  body(
    box(x, y, wide, tall, 2),
    '#F2B632',
    times(12, (i) => fill(`M${x} ${y + i * 56 - 150}l${wide} ${wide * 0.7}v28l${-wide} ${-wide * 0.7}Z`, '#3A3350')),
    0,
  );
/**
 * The slab's height is foot + 200 because it starts at -200, above the picture, so its lower end
 * lands on foot whatever is passed. The striped pad is a square as wide as the pillar and ends on
 * the same line: a foot of 800 and a width of 72 put it from 728 to 800.
 */
const pillarAt = (x: number, wide: number, foot: number) =>
  contact(x + wide / 2, foot, wide) + slab(x, -200, wide, foot + 200, '#9A93A6', { round: 2 }) + hazard(x, foot - wide, wide, wide);
/**
 * Painted back to front: light cone, hanging rods, glow, housing, then the bright tube. The rods
 * end at y - 10, behind the housing that starts at y - 16. At the y of 372 used in garage they
 * begin at 302, inside the beam drawn from 270 to 332, so moving a lamp means checking that they
 * still meet it.
 */
const tube = (x: number, y: number) =>
  spotlight(x, y + 10, x, 860, 190, { colour: sodium, strength: 0.3 }) +
  stroke(`M${x - 44} ${y - 70}v60M${x + 44} ${y - 70}v60`, 5, '#35304A') +
  halo(x, y + 10, 170, sodium, 0.8, 100) +
  slab(x - 72, y - 16, 144, 20, '#4A4462') +
  fill(box(x - 62, y + 2, 124, 14, 7), '#FFEDB8');
/**
 * Joined to its neighbours with + in garage, so the JSX here has to behave as text.
 */
const parked = (x: number, colour: string) => <g opacity={0.62}>{put(piece('car', { colour }), { x, y: 778, scale: 0.3 })}</g>;

/**
 * The wall runs down to 750 and the floor starts at 748; the overlap of 2 keeps a seam from
 * showing. Pillars come after the cars and the lane lines, which they must cover. The pillar
 * somebody hides behind is left out, since a figure has to fit between it and this backdrop.
 */
export const garage = painted('day', 'indoors', () => (
  <>
    {band(-200, 950, wash(['#2E2A46', ['#5A536E', 0.55], '#8A7C84']))}
    {brushwork(-175, 330, 1100, 400, ['#A99CA4', '#453F5C'])}
    {stroke(`${times(8, (i) => `M${i * 150 - 130} 330V750`)}M-175 470H925`, 3, clear('#2E2A46', 0.35))}
    {band(590, 64, clear('#E8773F', 0.85))}
    {band(662, 12, clear('#FFE2B0', 0.7))}
    {fill('M480 612h50v-14l36 24l-36 24v-14h-50Z', '#FFF1D6', 0.9)}
    {band(748, 800, wash(['#7C7080', ['#5C5470', 0.4], '#37324E']))}
    {dabs(-175, 780, 1100, 500, ['#9A8890', '#37324E'])}
    {stroke('M40 760L-175 960M250 760L-40 1334M500 760L790 1334M710 760L925 960', 7, clear('#FFE2B0', 0.45))}
    {parked(130, '#8C7BC0') + parked(390, '#C0806E') + parked(880, '#6F93B8')}
    {slab(-175, 270, 1100, 62, '#4A4462', { round: 0 })}
    {slab(-175, 212, 1100, 26, '#B5483F') + slab(-175, 90, 1100, 60, '#6E6A88') + slab(-175, -70, 1100, 70, '#4A4462')}
    {times(7, (i) => slab(i * 170 - 140, 204, 18, 42, '#7A3036', { round: 3 }))}
    {slab(392, 424, 84, 84, '#3F6FD0', { round: 14 })}
    {stroke('M420 490V442H438a15 15 0 0 1 0 30H420', 11, '#FFFFFF')}
    {pillarAt(250, 72, 800) + pillarAt(-100, 110, 880)}
    {tube(150, 372) + tube(560, 372)}
    {vignette(0.4)}
  </>
));
/** Somebody stands behind it. */
export const pillar = painted(
  'day',
  'indoors',
  () =>
    contact(730, 874, 130) +
    slab(664, -200, 130, 1072, '#7F7A9C', { round: 2 }) +
    slab(664, -200, 16, 1072, '#C9BCC4', { round: 2 }) +
    hazard(664, 742, 130, 130),
);

// ---------------------------------------------------------------- the road

export const road = painted('night', 'outdoors', () => (
  <>
    {put(sky({ horizon: 560, clouds: 2 }), { y: 130 })}
    {band(-200, 132, '#0E1242')}
    {mountains(660, 230, '#B0789A', { seed: 4 })}
    {hill(660, 30, '#5E9A78', { foot: 900 })}
    {band(900, 640, wash([clear('#1C2A5C', 0), ['#1C2A5C', 0.2], '#141C48']))}
    {fill('M330 650H420L1150 1534H-400Z', wash(['#4A4C88', '#2C2A58']))}
    {stroke('M336 652L-340 1534M414 652L1090 1534', 8, clear('#DCE4FF', 0.7))}
    {times(6, (i) => {
      // Depth comes from the square: dash 0 starts at 662, is 12 tall and 4 wide, while dash 4
      // starts at 1142, is 116 tall and 28 wide. The lower edge is 4 wider than the upper, so a
      // dash also widens within itself.
      const [y, half] = [662 + i * i * 27 + i * 12, 2 + i * 3];
      return fill(`M${375 - half} ${y}h${2 * half}l2 ${12 + i * 26}h${-2 * half - 4}Z`, '#FFD95A', 0.85);
    })}
    {tree(110, 760, 300) + tree(650, 750, 270) + tree(-70, 940, 520) + tree(850, 930, 520)}
    {motes(14, { colour: '#FFF0A0', from: 600, to: 1000 })}
    {vignette(0.4)}
  </>
));
/**
 * Drawn round its own 0, 0, unlike the full backdrops, because the scene gives it a spot of its
 * own.
 */
export const roadside = painted('night', 'indoors', () => bush(0, 0, 220));

// ---------------------------------------------------------------- the gorge

const strata = (from: number) =>
  times(11, (i) =>
    stroke(
      `M-200 ${from + i * 92}q200 ${i % 2 ? 30 : -16} 400 8t400 -6t400 10`,
      10 + ((i * 7) % 4) * 9,
      clear(i % 2 ? '#F2A068' : '#8E3630', 0.4),
    ),
  );
const mesa = (d: string, colour: string) => fill(d, wash([colour, clear('#FFD9B0', 0.9)]));
/**
 * The paler, farther row goes first. Both rows end at 1180 or lower, beneath the ground that dawn
 * starts at 1130, so their flat feet stay covered.
 */
const mesas =
  mesa('M-175 1180V800H120L150 900H250L280 830H370L400 980L520 1000L560 900H700L730 760H925V1180Z', '#E6A496') +
  mesa('M-175 1200V940H200L240 1050H420L450 1010H620L660 930H925V1200Z', '#D8806A');
/**
 * The skyline is slipped in after the sun and before the ground, so it can cover the glow while
 * the ground covers its foot. The sky reaches 1200, well past the ground's start at 1130.
 */
const dawn = (skyline: string) =>
  band(-200, 1400, wash(['#1F9DB0', ['#63D3CE', 0.4], ['#CFF2DC', 0.66], '#FFE2A8'])) +
  halo(470, 860, 520, '#FFF3C4', 0.9) +
  dot(470, 860, 62, '#FFFBE6') +
  skyline +
  band(1130, 420, wash(['#F6C088', ['#E89A62', 0.35], '#B85A48'])) +
  brushwork(-175, 1150, 1100, 380, ['#FFE2B0', '#A84A40'], { strength: 0.25 });

/**
 * The left cliff reaches no farther than about x 270 and the right one begins near 590, which
 * leaves the middle open for the chain. The dark hollow round 100, 850 frames the web, and the
 * ledge near 360 carries the wreck, so these shapes and the spots in the scene have to move
 * together.
 */
export const gorge = painted('day', 'outdoors', () => (
  <>
    {dawn(mesas)}
    {beams(470, 860, 700, { turn: -100, spread: 24, count: 5, strength: 0.3 })}
    {body('M604 790Q612 768 650 770H925V1190H590L622 1080L606 990L634 900Z', '#CE6A48', strata(820), 12)}
    {body(
      'M-200 364H226Q258 368 250 400L214 452L170 490L150 560L112 610L132 690L192 760L204 860L180 960L128 1030L150 1120L190 1200H-200Z',
      '#C2543A',
      strata(440) +
        fill('M-200 360H270V396Q120 420 -200 404Z', '#F2B078') +
        stroke('M40 480l26 60l-14 44M30 1020l30 50l-10 60', 5, '#7A2C30'),
      16,
    )}
    {fill('M30 930Q14 790 96 766Q182 770 184 870Q186 930 150 938Z', wash(['#3E1A30', '#6A2A34']))}
    {fill('M34 626l18 -30l26 10l8 24l-14 28l-28 -6Z', '#5A2430') + stroke('M52 596l-8 -26M44 652l-18 22', 4, '#7A2C30')}
    {rock(-10, 1230, 170, { colour: '#C9684A' }) + rock(380, 1170, 70, { colour: '#D98660' })}
    {vignette(0.2)}
  </>
));

/** The cliff's top from far below, in the rosy haze. */
export const brink = painted('day', 'outdoors', () =>
  body(
    'M-175 0H290Q322 4 314 36L262 92L190 126L150 196L70 236L30 330L-50 380L-175 400Z',
    '#D8735A',
    strata(80) + fill('M-175 -4H330V30Q120 56 -175 40Z', '#F6C08C'),
    14,
  ),
);
/**
 * Goes from the notch at 370, 600 round the right lobe to the tip at 370, 1180 and back up the
 * left. The halves mirror each other about x 370, so a point moved to x needs its twin at 740 - x.
 */
const heart = 'M370 600C440 400 740 440 730 720C720 920 500 1040 370 1180C240 1040 20 920 10 720C0 440 300 400 370 600Z';
/** The same from below, as lovers see it. */
export const rosyDawn = painted(
  'day',
  'outdoors',
  () =>
    dawn('') +
    halo(360, 800, 680, '#FF8FB8', 0.9) +
    fill(heart, wash(['#FFF6E0', clear('#FFD0DC', 0.2)]), 0.85) +
    halo(360, 800, 380, '#FFF6E0', 0.6),
);
