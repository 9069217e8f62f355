/** The market town around the animals, as it is painted. */
import { fill, stroke, wash } from 'art';
import { brushwork, contact, dabs, dice, discs, halo, slab, softDiscs, touch, vignette } from 'art/places/brush';
import { frame, painted } from 'art/places/light';
import { hill, mountains, sky } from 'art/places/nature';
import { bush, leaves, woods } from 'art/places/plants';
import { house } from 'art/places/town';
import { form } from './disguise';

/**
 * The pictures below share this pixel grid, with 0, 0 at the top left. Some shapes run past it, as
 * the ground does down to y 1720, so that no bare strip shows along the edge.
 */
export const size = { width: 1500, height: 1708 };

/** Runs `draw` with the painter's tools set to this large picture. */
const wide = (draw: () => string) =>
  painted('day', 'outdoors', () => {
    // Writes into the shared `frame` object instead of replacing it, because an imported binding
    // cannot be assigned and its other users hold the same object. It must happen before `draw`,
    // whose helpers would otherwise work with another picture's size.
    Object.assign(frame, { left: 0, top: 0, right: size.width, bottom: size.height, width: size.width, height: size.height });
    return draw();
  });

// ---------------------------------------------------------------- far away

const cumulus = (x: number, y: number, w: number, seed: number, strength = 1) => {
  // One roller serves the whole cloud, so the same seed goes with the same heap, and an extra roll
  // in the loop would shift the ones after it.
  const roll = dice(seed);
  // Nine puffs stand in a row, and a sine makes the middle ones high and fat while the two ends
  // stay flat and small. With w 360 and a roll of 1, the middle puff rises 36 and has radius 55.8;
  // the first does not rise, has radius 25.2 and sits 154.8 to the left of x.
  const heap = Array.from({ length: 9 }, (_, i): [number, number, number] => {
    const along = i / 8;
    const swell = Math.sin(along * Math.PI) * roll(0.7, 1.1);
    return [x + (along - 0.5) * w * 0.86, y - swell * w * 0.1, w * (0.07 + 0.085 * swell)];
  });
  return softDiscs(heap, wash(['#FFFFFF', ['#FFFFFF', 0.5], '#B9DEF4']), { strength, blur: 0.12 });
};

/**
 * Painted from back to front, since a later SVG shape covers an earlier one: sky, clouds,
 * mountains, hill, fields. The `far` numbers fall along the way, 0.62 for the mountains and 0.5
 * for the hill, and go on falling in `square`.
 */
export const horizon = wide(() => (
  <>
    {sky({ horizon: 720, clouds: 0, seed: 3 })}
    {cumulus(330, 190, 360, 4)}
    {cumulus(1180, 170, 430, 2)}
    {cumulus(770, 300, 230, 8)}
    {cumulus(1370, 420, 250, 5)}
    {cumulus(600, 556, 170, 9, 0.7)}
    {cumulus(1060, 520, 190, 6, 0.8)}
    {mountains(730, 210, '#7F92CE', { far: 0.62, seed: 5, count: 7, snow: true })}
    {hill(700, 60, '#8CCB7A', { far: 0.5, seed: 4 })}
    {/* Fields on all the hills, not only on the one that walks. */}
    {[
      [20, 690, 120, '#D8E6AE'],
      [150, 704, 90, '#A4D49C'],
      [630, 704, 80, '#E2E2AE'],
      [722, 690, 76, '#A6D69A'],
      [1104, 700, 70, '#D8E6AE'],
      [1440, 690, 90, '#D8E6AE'],
    ].map(([x, y, w, colour]) => {
      // Each row mixes numbers with a colour, so its members have the type string or number, and
      // the unary plus makes them plain numbers for the sums in the path. The first field starts
      // at 20, 690 with length 120, and its right corner comes out at 152, 694.
      const [px, py, long] = [+x, +y, +w];
      return (
        <path
          d={`M${px} ${py}L${px + long * 0.16} ${py - 22}Q${px + long * 0.6} ${py - 30} ${px + long} ${py - 20}L${px + long * 1.1} ${py + 4}Q${px + long * 0.5} ${py - 4} ${px} ${py}Z`}
          fill={colour as string}
          stroke="#9CCB98"
          stroke-width="3"
          stroke-linejoin="round"
        />
      );
    })}
  </>
));

/**
 * The road is 72 wide at y 842 and 826 wide at y 1720. The middle of its far end is x 1050, next
 * to the point in `vanish`, so moving one means moving the other.
 */
const road = 'M1014 842C1000 980 940 1240 784 1720H1610C1440 1320 1150 1010 1086 842Z';

/** Where the street and the paving run to. */
const vanish = [1049, 742];

/**
 * Ground first, then the lines of the paving, then the road over them, then the garden. The cross
 * lines stand ever further apart, each distance from the vanishing height being 1.19 times the one
 * before: the first lies at about y 862, the last at about y 1708.
 */
export const square = wide(() => (
  <>
    {hill(742, 34, '#86CB68', { far: 0.26, seed: 9 })}
    {woods(800, 64, '#5FB35A', { far: 0.3, seed: 5 })}
    {fill('M0 838H1500V1720H0Z', wash(['#FFF0D0', ['#FBDDB0', 0.12], ['#F0C698', 0.5], '#D9A58C']))}
    {dabs(0, 900, 1500, 760, ['#FFF1CF', '#DDA183'], { count: 22, strength: 0.34, seed: 7 })}
    <g fill="none" stroke="#C48E7C" stroke-opacity="0.3">
      {Array.from({ length: 30 }, (_, i) => {
        // The foot of each line at y 1700. The feet go from -2300 to 3210, far beyond both sides,
        // because lines that fan out from one point would otherwise leave the lower corners empty.
        const x = -2300 + i * 190;
        // The lines begin a little way out from the vanishing point, at y 842.6, just below the
        // ground's upper edge at 838; from the point itself they would cross the woods. A foot at
        // x 930 gives a start at x 1036.5.
        const start = 0.105;
        return <path d={`M${vanish[0] + (x - vanish[0]) * start} ${vanish[1] + 958 * start}L${x} 1700`} stroke-width="3" />;
      }).join('')}
      {Array.from({ length: 13 }, (_, i) => (
        <path d={`M0 ${vanish[1] + 958 * 0.125 * 1.19 ** i}H1500`} stroke-width={1.5 + i * 0.25} />
      )).join('')}
    </g>
    <path d={road} fill={wash(['#D6D0E4', ['#B4AECB', 0.4], '#9690B4'])} stroke="#FFF3DC" stroke-width="14" />
    {brushwork(980, 1120, 420, 560, ['#D4CFE6', '#827CA4'], { count: 14, strength: 0.2 })}
    {/* The garden on the left. */}
    {fill(
      'M-20 1040C120 1000 290 1040 390 1130C460 1220 440 1340 330 1420C220 1500 90 1540 -20 1550Z',
      wash(['#B4E47E', '#86CE62', '#66B458']),
    )}
    {dabs(0, 1080, 380, 380, ['#D4F29A', '#56A65E'], { count: 9, strength: 0.4, seed: 4 })}
    {brushwork(20, 1090, 330, 340, ['#DAF5A4', '#56A65C'], { count: 22, length: 90, thick: 7, strength: 0.3 })}
  </>
));

/** The old tree; 0, 0 is the middle of its trunk. */
export const trunk = wide(() => (
  <>
    {contact(10, 290, 170)}
    {fill(
      'M-44 -60C-52 60 -40 170 -64 220C-84 260 -120 280 -150 294Q-96 292 -70 280Q-60 304 -40 312Q-30 290 -6 284Q20 306 56 310Q48 290 70 278Q110 296 146 292C100 272 72 240 60 200C44 150 52 40 44 -60C52 -130 100 -176 136 -252L106 -262C84 -204 46 -176 20 -144C12 -190 16 -230 20 -272H-14C-14 -230 -8 -186 -20 -146C-48 -172 -84 -204 -106 -262L-134 -252C-100 -176 -56 -130 -44 -60Z',
      wash(['#A67A60', '#8A5E4E', '#5E3F48'], 'right'),
    )}
    {stroke(
      'M-30 -50Q-26 40 -32 110M28 -56Q22 20 30 70M2 -110Q-6 -60 0 -20M-34 130Q-30 200 -62 256M-8 140Q-10 210 -14 270M20 136Q24 200 44 262M36 100Q38 170 66 224',
      5,
      '#6B4845',
    )}
  </>
));
/**
 * Uses the same 0, 0 as `trunk`, so both have to be placed at one point, or the leaves part from
 * the branches.
 */
export const crown = wide(() => (
  <>
    {leaves(-116, -330, 250, 190, '#4FA64C', { seed: 3 })}
    {leaves(130, -340, 270, 190, '#57B04E', { seed: 5 })}
    {leaves(6, -410, 300, 190, '#66BD52', { seed: 7 })}
  </>
));
/**
 * Placed lower than the crown, between y -270 and -284, about where the branches of `trunk` end at
 * -252 to -272. It shares their 0, 0 as well.
 */
export const twigs = wide(() => (
  <>
    {leaves(-150, -270, 120, 80, '#5DB550', { seed: 13 })}
    {leaves(164, -276, 130, 84, '#66BD52', { seed: 15 })}
    {leaves(-30, -284, 90, 60, '#4FA64C', { seed: 12 })}
  </>
));

/** What stands under a gable: a wall with door and windows; 0, 0 is the middle of its top. */
const opening = (x: number, y: number, w: number, t: number) => (
  <>
    {slab(x - 6, y - 6, w + 12, t + 12, '#FFF8EA', { round: 5 })}
    <rect x={x} y={y} width={w} height={t} fill={wash(['#D6F0FD', '#7FC4EE'], 'slant')} />
    {fill(`M${x + w / 2 - 2} ${y}h4v${t}h-4Z`, '#FFF8EA')}
  </>
);
/**
 * The wall begins 20 above 0, so it reaches up behind whatever gable is set on that line and
 * leaves no gap. Wall and door both end at y 170, the height of the contact shadow; change one and
 * the house floats or sinks.
 */
export const owlHouse = wide(() => (
  <>
    {contact(10, 170, 150)}
    {slab(-118, -20, 236, 190, '#F2C79C', { round: 3 })}
    {opening(-92, 40, 44, 56)}
    {opening(48, 40, 44, 56)}
    {slab(-30, 56, 60, 114, '#FFF8EA', { round: 28 })}
    {slab(-23, 64, 46, 106, '#C9605A', { round: 22 })}
    <circle cx="13" cy="124" r="4" fill="#FFE08A" />
  </>
));
/**
 * Four rows of fifteen arcs, each 28 wide. Odd rows are shifted by 14, half a tile, so that the
 * joints alternate. The first row runs from -220 to 200, wider than the roof it is drawn for.
 */
const tiles = [-92, -68, -44, -20]
  .map((y, row) => Array.from({ length: 15 }, (_, i) => `M${-220 + i * 28 + (row % 2) * 14} ${y}q14 18 28 0`).join(''))
  .join('');
/**
 * The roof comes after wall and windows, because its eaves at y 0 have to cover the wall's top,
 * which starts at -16. The ridge goes last, over the upper edge of the roof.
 */
export const longHouse = wide(() => (
  <>
    {contact(0, 250, 200)}
    {slab(-172, -16, 320, 268, '#FFE9C8', { round: 3 })}
    {[-140, -60, 20, 90].map((x) => opening(x, 34, 40, 60)).join('')}
    {form('M-204 0L-156 -112H132L180 0Z', '#6B9BD8', false, stroke(tiles, 4, '#5585C6'), 6)}
    {stroke('M-160 -112H136', 9, '#A9CBF0')}
  </>
));
/**
 * The second number and `far` belong together: 900 goes with 0.22, 925 with 0.14 and 940 with 0.1.
 * A house moved down the picture needs a smaller `far`, or it looks out of place among the others.
 */
export const neighbours = wide(() => (
  <>
    {house(266, 925, 140, 190, { wall: '#CFE8D6', roof: '#5FA6A0', far: 0.14, floors: 2 })}
    {house(668, 900, 120, 170, { wall: '#D6E8F4', roof: '#7E9BD0', far: 0.22, floors: 2 })}
    {house(1098, 900, 84, 120, { wall: '#FFD9C8', roof: '#C77A9C', far: 0.22, floors: 2 })}
    {house(1436, 940, 130, 170, { wall: '#FBE3A8', roof: '#D98A5A', far: 0.1, floors: 2 })}
  </>
));

/** Five petals each; larger ones in front. */
const blooms = (colour: string, seed: number, spots: [number, number, number, number, number]) => {
  // Petals, stems and hearts are all worked out from one list of heads, so the rolls are made once
  // and the three layers fit each other.
  const roll = dice(seed);
  const [x, y, w, t, count] = spots;
  const heads = Array.from({ length: count }, () => {
    // Rolled once and used twice, for the height and for the size, so that flowers further down
    // are larger. In a bed at y 1290 with height 110, a roll of 0.5 gives y 1345 and radius 4.7.
    const down = roll();
    return [x + roll() * w, y + down * t, 3 + down * 3.4] as const;
  });
  // All stems, then all petals, then all hearts, each as a single fill. The petals stand a fifth
  // of a turn apart, 1.257 radians, with their middles 1.25 radii out; that leaves a small hole,
  // which the heart of 0.8 radii covers.
  return (
    <>
      {fill(heads.map(([px, py, r]) => touch(px, py + r * 3.4, r * 6, r * 0.5, 1.5)).join(''), '#4E9E50')}
      {fill(
        discs(
          heads.flatMap(([px, py, r]) =>
            [0, 1, 2, 3, 4].map((i): [number, number, number] => [
              px + Math.cos(i * 1.257) * r * 1.25,
              py + Math.sin(i * 1.257) * r * 1.25,
              r,
            ]),
          ),
        ),
        colour,
      )}
      {fill(discs(heads.map(([px, py, r]): [number, number, number] => [px, py, r * 0.8])), '#FFE27A')}
    </>
  );
};
/**
 * The three beds end at x 390, 380 and 370, which keeps them to the garden that `square` paints on
 * the left.
 */
export const flowerBeds = wide(() => (
  <>
    {bush(64, 1128, 190, { colour: '#4DA84C', seed: 4 })}
    {bush(1480, 1120, 110, { colour: '#58AE50', seed: 6 })}
    {blooms('#FF7FA8', 3, [10, 1290, 380, 110, 12])}
    {blooms('#FFFFFF', 5, [150, 1120, 230, 250, 12])}
    {blooms('#B58CF0', 8, [200, 1330, 170, 60, 8])}
  </>
));
/** Out of focus in front, where nobody has to look. */
export const foreground = wide(() => (
  <>
    {[
      [30, 150],
      [1480, 110],
    ]
      .map(([x, w], i) => {
        // A different seed for each corner, otherwise both would carry the same heap.
        const roll = dice(i + 3);
        // The four calls below draw from the same roller, so changing their order or the number of
        // discs alters the later heaps too.
        const heap = (r: number, up: number) =>
          Array.from({ length: 13 }, (): [number, number, number] => [x + roll(-w, w), 1690 - roll(0, up), r * roll(0.7, 1.2)]);
        // From large and dark to small and bright, each layer over the last. Of the thirteen
        // smallest discs seven are kept, pink in the left corner, where `i` is 0, and cream in the
        // right one.
        return (
          softDiscs(heap(46, 50), '#3E8F55') +
          softDiscs(heap(27, 80), '#62B560', { strength: 0.7 }) +
          softDiscs(heap(13, 90), '#A6DC7C', { strength: 0.5 }) +
          softDiscs(heap(9, 90).slice(0, 7), i ? '#FFF6E6' : '#FF9FB8', { blur: 0.3 })
        );
      })
      .join('')}
    <ellipse cx="1040" cy="1602" rx="70" ry="22" fill="#6E6890" />
    <ellipse cx="1040" cy="1598" rx="66" ry="19" fill="#A39DBE" />
    {stroke('M990 1598H1090M1000 1590H1080M1000 1606H1080M1014 1583H1066M1014 1613H1066', 4, '#7B7599')}
  </>
));
/**
 * The glow is centred in the upper left, and the vignette is laid over it, so the order decides
 * how bright that corner stays.
 */
export const sunlight = wide(() => (
  <>
    {halo(160, 200, 700, '#FFF3C0', 0.22)}
    {vignette(0.2)}
  </>
));
