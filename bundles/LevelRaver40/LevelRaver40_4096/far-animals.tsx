/** The large ones, which the painter hid: hills, houses, a chimney, the road. Hidden they have no ink line. */
import { dot, fill, inked, limb, solid, stroke, wash } from 'art';
import { softDiscs } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cheek, type Disguise, eye, form } from './disguise';

/** Fields on its back, a grove for a head. */
export const turtle: Disguise = (found) => {
  // The order is shell, seam, skin, and the hidden set stays within pale greens. The outlines
  // below are the same in both coats, so a change of shape moves the hill and the animal together.
  // `found` is also handed to `form` as its `lined` argument, which is why the ink line appears
  // along with the new colours.
  const [shell, seam, skin] = found ? ['#C98450', '#8A5232', '#8CCB5E'] : ['#B2DCA0', '#93C894', '#A0D398'];
  // Index 0 paints the middle hexagon, 1 the two upper flanks and 2 the lower left at 0.7 opacity.
  // The lower right is filled with `shell` itself and has no entry here.
  const fields = found ? ['#DDA263', '#B9744A', '#DDA263'] : ['#D2E2A4', '#A6D69A', '#E2E2AE'];
  return (
    <>
      {form('M-120 -2L-176 4L-122 -34Z', skin, found)}
      {[-86, 78].map((x) => form(`M${x - 34} -10Q${x - 38} 20 ${x} 20Q${x + 38} 20 ${x + 34} -10Z`, skin, found)).join('')}
      {form('M88 -14L104 -58C124 -60 126 -86 156 -90C192 -92 204 -60 194 -40C184 -20 160 -22 146 -14C130 -4 108 -2 88 -14Z', skin, found)}
      {form(
        'M-134 2C-134 -88 -72 -126 0 -126C72 -126 134 -88 134 2Q0 22 -134 2Z',
        shell,
        found,
        <>
          {fill('M-34 -92H34L58 -50L34 -8H-34L-58 -50Z', fields[0])}
          {fill('M-34 -92L-58 -50H-140V-110Z', fields[1])}
          {fill('M34 -92L58 -50H140V-110Z', fields[1])}
          {fill('M-58 -50L-34 -8V40H-140V-50Z', fields[2], 0.7)}
          {fill('M58 -50L34 -8V40H140V-50Z', shell)}
          {stroke(
            'M-34 -92H34L58 -50L34 -8H-34L-58 -50ZM-34 -92L-58 -140M34 -92L58 -140M58 -50H140M-58 -50H-140M-34 -8V30M34 -8V30',
            found ? 6 : 5,
            seam,
          )}
          {!found && (
            <g stroke="#6FAE58" stroke-width="3" stroke-opacity="0.6">
              {stroke('M-22 -80L-36 -52M-4 -82L-18 -20M14 -82L0 -18M30 -78L18 -20', 3, '#B9CF8E')}
            </g>
          )}
        </>,
        10,
      )}
      {found ? (
        <>
          {eye(160, -60, 15)}
          {stroke('M166 -32Q180 -30 188 -40')}
          {cheek(146, -40)}
        </>
      ) : (
        <>
          {dot(164, -62, 5.5, '#5E9E74')}
          {stroke('M168 -37Q180 -36 188 -44', 4, '#7DB88C')}
        </>
      )}
    </>
  );
};

/** The front of a house: two round windows, a bay between them, shingles below. */
export const owl: Disguise = (found) => {
  // `pale` paints the breast in both coats, but it reaches the discs round the eyes only when
  // found; the hidden window frames have their own cream.
  const [wall, roof, pale, beak] = found ? ['#B07A50', '#7E4F3D', '#F2D3A4', '#FF9F3F'] : ['#F2C79C', '#D9705C', '#FBE3C2', '#E58A5C'];
  // Three rows of eight scallops, 28 wide, with the odd row pushed right by half a scallop: row 0
  // runs from -104 to 120, row 1 from -90 to 134. Each scallop begins with its own M, so the
  // joined text is one valid path for a single stroke.
  const shingles = [-66, -44, -22]
    .map((y, row) => Array.from({ length: 8 }, (_, i) => `M${-104 + i * 28 + (row % 2) * 14} ${y}q14 20 28 0`).join(''))
    .join('');
  // Later shapes lie over earlier ones: wall, roof, discs, then the beak between them. Windows and
  // eyes share the centres ±54, -126, so they change places without a jump. The left eye looks by
  // 0.2 and the right by -0.2, which turns both towards the beak.
  return (
    <>
      {form(
        'M-118 4V-150C-118 -206 -60 -226 0 -226C60 -226 118 -206 118 -150V4Z',
        wall,
        found,
        <>
          {fill('M-84 10V-50Q0 -96 84 -50V10Z', pale)}
          {stroke(shingles, 5, found ? '#C89A68' : '#E3B78B')}
        </>,
        10,
      )}
      {form(
        'M-138 -128C-146 -176 -150 -226 -138 -272C-116 -248 -84 -234 -46 -236Q0 -246 46 -236C84 -234 116 -248 138 -272C150 -226 146 -176 138 -128C116 -168 70 -196 0 -196C-70 -196 -116 -168 -138 -128Z',
        roof,
        found,
        found
          ? ''
          : stroke('M-140 -230Q-70 -212 0 -222Q70 -212 140 -230M-140 -196Q-110 -214 -70 -208M140 -196Q110 -214 70 -208', 5, '#BE5A50'),
      )}
      {[-54, 54]
        .map((x) => (
          <>
            <circle cx={x} cy="-126" r="48" {...(found ? inked(pale) : { fill: '#FFF6E6' })} />
            {found ? (
              eye(x, -126, 34, x > 0 ? -0.2 : 0.2)
            ) : (
              <>
                <circle cx={x} cy="-126" r="38" fill="#7FC4EE" />
                {fill(`M${x - 38} -126A38 38 0 0 1 ${x + 8} -163Z`, '#D6F0FD')}
                <path d={`M${x - 38} -126H${x + 38}M${x} -164V-88`} stroke="#FFF6E6" stroke-width="7" />
                {fill(`M${x - 34} -106Q${x} -92 ${x + 34} -106L${x + 24} -96Q${x} -84 ${x - 24} -96Z`, '#F08FA4')}
              </>
            )}
          </>
        ))
        .join('')}
      {form('M-24 -104Q0 -118 24 -104L2 -58Q0 -54 -2 -58Z', beak, found)}
    </>
  );
};

/** A chimney with two pots; its smoke is the tail. Stands on 0, 0, the ridge of the roof. */
export const squirrel: Disguise = (found) => {
  // The same names serve two drawings: `fur` is the coat or the chimney wall, `pale` the belly or
  // the rims of the pots.
  const [fur, pale, tail] = found ? ['#D9763A', '#FFE3BE', '#E88A48'] : ['#C9705C', '#E09A80', '#FFFFFF'];
  // The closed outline of the found tail. The hidden smoke comes from the discs of `softSmoke`,
  // which follow the same curl, so reshape the two together or the tail will not rise where the
  // smoke was.
  const smoke =
    'M16 6C66 16 92 -26 84 -74C76 -112 88 -136 112 -132C130 -128 128 -106 110 -104C138 -90 168 -118 162 -160C148 -214 66 -212 42 -166C26 -128 40 -94 34 -62C30 -36 24 -20 12 -14Z';
  // Chimney and animal share no outlines, so the found coat returns early with its own drawing.
  // The tail goes first, behind the back, and the arm last, across the thing it holds.
  if (found)
    return (
      <>
        {solid(smoke, tail, stroke('M40 -6C70 -30 64 -70 62 -96C60 -138 80 -176 116 -172', 10, pale))}
        {solid(
          'M-32 10C-44 -20 -40 -50 -34 -66L-58 -80C-70 -92 -54 -112 -38 -122L-36 -154L-16 -132H0L18 -154L24 -122C34 -104 30 -86 22 -74C36 -46 38 -16 32 10Z',
          fur,
          fill('M-44 12V-62Q-14 -66 -8 -30Q-8 0 -20 12Z', pale),
          6,
        )}
        {eye(-24, -102, 13, -0.3)}
        {dot(-60, -94, 6.5)}
        {stroke('M-48 -80Q-40 -74 -32 -82', 4)}
        {cheek(-6, -84, 8)}
        {solid('M-70 -62C-70 -34 -40 -34 -40 -62Z', '#C98452')}
        {solid('M-76 -60C-76 -78 -34 -78 -34 -60Z', '#8A5A40')}
        {limb('M-6 -52L-38 -46', fur, 14)}
      </>
    );
  // Five courses 18 apart, with upright joints 18 long that reach the next course. Odd courses
  // shift by 11, half the joint spacing of 22: course 0 has joints at -34, -12, 10 and 32, course
  // 1 at -23, -1, 21 and 43.
  const bricks = [-80, -62, -44, -26, -8]
    .map((y, row) => `M-40 ${y}H40${[-34, -12, 10, 32].map((x) => `M${x + (row % 2) * 11} ${y}v18`).join('')}`)
    .join('');
  // The smoke lies behind everything. The ledge comes last because it covers two seams: the feet
  // of the pots at -114 and the top of the wall at -84, both inside its span from -118 to -82.
  return (
    <>
      {softSmoke}
      {form('M30 8V-30H54V8Z', '#8C7FA6', false, fill('M26 -34H58V-22H26Z', '#A99DC2'), 3)}
      {[-38, 2]
        .map((x) =>
          form(
            `M${x} -114L${x + 4} -150H${x + 18}L${x + 22} -114Z`,
            '#B9604F',
            false,
            fill(`M${x - 2} -154H${x + 26}V-142H${x - 2}Z`, pale),
            3,
          ),
        )
        .join('')}
      {form('M-34 8V-84H32V8Z', fur, false, stroke(bricks, 2.5, '#E3A28E'), 6)}
      {form('M-58 -82L-50 -118H34V-82Z', '#DB8A72', false, fill('M-60 -92H40V-80H-60Z', '#B9604F'), 4)}
    </>
  );
};
/**
 * Made once when the module loads and reused by each hidden drawing. It may stand below `squirrel`
 * because that function reads it when called; a call while this module is still loading would
 * throw. The first two numbers of each entry trace the curl, and the third swells to 28 at the top
 * and shrinks to 11 at the tip.
 */
const softSmoke = painted('day', 'outdoors', () =>
  softDiscs(
    [
      [42, -34, 13],
      [48, -50, 18],
      [56, -68, 22],
      [60, -86, 24],
      [58, -112, 24],
      [62, -138, 26],
      [78, -160, 28],
      [102, -172, 27],
      [128, -168, 26],
      [146, -148, 22],
      [144, -126, 18],
      [128, -112, 14],
      [114, -118, 11],
    ],
    wash(['#FFFFFF', ['#FFFFFF', 0.4], '#CFE2F2']),
    { blur: 0.14 },
  ),
);

/** It wears what it stands on: the bars of the crossing bend around its belly. 0, 0 is the middle of the crossing. */
export const chameleon: Disguise = (found) => {
  // One outline for both coats. The hidden one uses it four times, as shape, flat fill and two
  // edges, so they cannot drift apart.
  const body =
    'M-134 6C-128 -18 -108 -32 -88 -58C-64 -54 -52 -44 -44 -34C-6 -58 52 -52 80 -12C92 8 70 26 44 28L58 52H40L22 32Q-10 36 -34 28L-30 52H-48L-56 26C-84 32 -120 28 -134 6Z';
  // An open line, given its thickness by the stroke: 18 when found, 20 on the road.
  const tail = 'M70 4C104 -10 140 4 140 30C138 54 104 52 104 32C106 16 124 20 122 32';
  const mouth = 'M-130 8Q-100 16 -76 8';
  if (found)
    return (
      <>
        {limb(tail, '#8FD14B', 18)}
        {limb('M-14 24L-26 54M60 20L78 50', '#6BAF3C', 15)}
        {solid(
          body,
          '#8FD14B',
          <>
            {stroke('M-24 -70Q-8 -20 -24 40M4 -70Q20 -20 4 40M32 -70Q48 -20 32 40M58 -60Q72 -20 60 40', 10, '#FFC94F')}
            {fill('M-140 12Q-90 32 -40 20V60H-140Z', '#E4F5A8')}
          </>,
        )}
        <circle cx="-84" cy="-20" r="20" {...inked('#6BAF3C')} />
        {eye(-86, -20, 12, -0.3)}
        {stroke(mouth)}
      </>
    );
  // Nearly everything hidden is made of these two colours, so they have to agree with the crossing
  // beneath.
  const [road, bar] = ['#ABA4C3', '#F3EEF1'];
  const edge = (width: number, colour = road) => ({
    fill: 'none',
    stroke: colour,
    'stroke-width': width,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
  });
  // Six bars, 54 apart. They run from -60 to 60, past the body's own height of about -58 to 52, so
  // no bar stops short inside it.
  const bent = [-176, -122, -68, -14, 40, 94]
    .map((x) => {
      // The lower end moves away from x = -80 by a tenth of its distance, so the bars fan out: the
      // one at -176 ends at -185.6, the one at 94 ends at 111.4.
      const end = x + (x + 80) * 0.1;
      // The control points pull the middle of a bar about 11 to the right, which makes the belly
      // look round. The width hardly changes, 31 at the top and 33 at the foot.
      return fill(`M${x} -60Q${x + 22} 0 ${end} 60H${end + 33}Q${x + 55} 0 ${x + 31} -60Z`, bar);
    })
    .join('');
  // A wide road-coloured tail goes under the narrower dashed one and leaves a margin of 3.5 on
  // either side. In the body the flat road colour comes before the bars, which would vanish
  // beneath it otherwise. The road-coloured edge then trims the bar ends, and a thin line at 0.4
  // opacity is the one hint of an outline.
  return (
    <>
      <path d={tail} {...edge(20)} />
      <path d={tail} {...edge(13, bar)} stroke-linecap="butt" stroke-dasharray="24 20" />
      {form(body, road, false, fill(body, road) + bent, 0)}
      <path d={body} {...edge(4)} />
      <path d={body} {...edge(2, '#7D74A0')} stroke-opacity="0.4" />
      <circle cx="-80" cy="-20" r="12" {...edge(3, bar)} fill={road} />
      {dot(-83, -20, 3.5, bar)}
      <path d={mouth} {...edge(3)} />
    </>
  );
};
