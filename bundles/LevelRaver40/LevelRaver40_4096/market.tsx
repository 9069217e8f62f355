/** Stalls, carts and baskets; all stand on 0, 0. */
import { box, colours, fill, inked, limb, glow as pale, shade, solid, stroke, type ThingName, thing } from 'art';

/** A stall in its parts: the sellers stand between `back` and `counter`, the goods lie on the board. */
export const stall = (colour: string, w = 280, wall = '#F8DDB0') => {
  // Half the width, since the stall is centred on x = 0: a width of 240 runs from -120 to 120.
  const side = w / 2;
  // An odd number, so that colour lies at both ends of the awning with cream between. The stripes
  // below count on it with a literal 4 and 7, so a change here alone would part them from the
  // scallops.
  const steps = 7;
  // The awning's lower edge overhangs the stall by 18 on either side, hence 36 more than the
  // width. For 240 that is 276 / 7, about 39.4 for each scallop.
  const step = (w + 36) / steps;
  // Relative curves with a negative step, because the outline comes down the right side and
  // returns leftwards. Seven steps lead from `side + 18` back to `-side - 18`, 138 to -138 for a
  // width of 240, and Z closes the shape. Each scallop hangs 17 low, half of its control point's
  // 34.
  const scallops = Array.from({ length: steps }, () => `q${-step / 2} 34 ${-step} 0`).join('');
  // The parts are separate so the caller can choose the layers: back, seller, counter, then goods.
  // They share one ground line, y = 0, so they need the same offset and scale. An awning stripe is
  // narrower above than below: for a width of 240 the second runs from about -50 to -17 at the top
  // and from -59 to -20 at the edge, which gives the cloth its slope.
  return {
    back: (
      <>
        {solid(box(-side + 8, -250, w - 16, 200, 4), wall, stroke(`M${-side} -196H${side}`, 7, shade(wall, 0.3)))}
        {limb(`M${-side + 8} -6V-262M${side - 8} -6V-262`, '#B87A4C', 17)}
      </>
    ),
    counter: solid(
      box(-side, -104, w, 102, 6),
      pale(colour, 0.5),
      Array.from({ length: 6 }, (_, i) => fill(`M${-side + (i * w) / 6} -110h${w / 12}V10h${-w / 12}Z`, colour)).join(''),
    ),
    board: solid(box(-side - 10, -116, w + 20, 24, 8), '#DDA263'),
    awning: solid(
      `M${-side + 4} -312H${side - 4}L${side + 18} -246${scallops}Z`,
      '#FFF6E6',
      Array.from({ length: 4 }, (_, i) =>
        fill(
          `M${-side + 4 + (i * 2 * (w - 8)) / 7} -320h${(w - 8) / 7}L${-side - 18 + (i * 2 + 1) * step} -246V-210h${-step}V-246Z`,
          colour,
        ),
      ).join(''),
    ),
  };
};

/** Things in a row on a board. */
export const goods = (list: [ThingName, number, number, number, number?][]) =>
  list.map(([name, x, y, wide, turn = 0]) => thing(name, { x, y, size: wide, turn })).join('');

/**
 * The size is applied before the shift, so `x` and `y` stay in the caller's units and the foot
 * stays put. At 100, 0 and scale 0.5 the corner 80, -6 lands on 140, -3. The four cuts are 26
 * apart.
 */
export const loaf = (x: number, y: number, scale = 1) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    {solid(
      'M-66 -6C-78 -46 -52 -68 -12 -66H40C80 -66 92 -30 80 -6Q8 6 -66 -6Z',
      '#DF9748',
      stroke('M-40 -76Q-30 -54 -40 -34M-14 -76Q-4 -54 -14 -34M12 -76Q22 -54 12 -34M38 -76Q48 -54 38 -34', 9, '#F9D793'),
    )}
  </g>
);

/**
 * Fixed drawings, made once at loading and split so that a seller fits between them. In `front`
 * the body follows the wheels and hides their tops, which reach -48 while the body comes down to
 * -30. The last list mixes numbers and strings, so its entries have a joint type; `+x` and the
 * cast give each back its own. With 62 the shape runs from 53 to 71 and stands on the counter's
 * edge at -134.
 */
export const hotDogCart = {
  back: (
    <>
      {solid(box(-104, -252, 208, 160, 6), '#FFE9C0')}
      {limb('M-98 -90V-262M98 -90V-262', '#D9DEEA', 12)}
    </>
  ),
  front: (
    <>
      {[-62, 62]
        .map((x) => (
          <>
            <circle cx={x} cy="-22" r="26" {...inked('#4B4060')} />
            <circle cx={x} cy="-22" r="12" {...inked('#E3E9F2', 4)} />
          </>
        ))
        .join('')}
      {solid(box(-112, -122, 224, 92, 12), colours.red, fill('M-120 -70H120V-52H-120Z', '#FFF3DC'))}
      {solid(box(-122, -134, 244, 22, 8), '#E3E9F2')}
      {solid(
        box(-118, -280, 236, 30, 10),
        colours.red,
        Array.from({ length: 4 }, (_, i) => fill(`M${-92 + i * 60} -290h30v50h-30Z`, '#FFF6E6')).join(''),
      )}
      {[
        [62, colours.yellow],
        [86, colours.red],
      ]
        .map(([x, c]) => solid(`M${+x - 9} -134V-160L${+x} -178L${+x + 9} -160V-134Z`, c as string))
        .join('')}
    </>
  ),
};

/** What the cart sells, as large as its roof. */
export const hotDog = (
  <>
    {limb('M-112 -20Q0 -34 112 -20', '#F2B765', 50)}
    {limb('M-124 -12Q0 -24 124 -12', '#D2603F', 42)}
    {stroke('M-100 -30q14 -16 26 0t26 0t26 0t26 0t26 0t26 0t26 0t26 0', 15)}
    <path d="M-100 -30q14 -16 26 0t26 0t26 0t26 0t26 0t26 0t26 0t26 0" {...inked('none', 8)} stroke="#FFD34E" />
    {solid('M-126 -2Q0 -14 126 -2C134 38 92 48 0 48C-92 48 -134 38 -126 -2Z', '#F7C878', stroke('M-90 14Q0 4 70 12', 7, '#FFE2A6'))}
  </>
);

/** The empty cage of the travelling zoo. */
export const cage = (
  <>
    {solid(
      box(-126, -250, 252, 212, 8),
      '#6B4F73',
      fill('M-130 -70Q-60 -96 0 -72T130 -76V0H-130Z', '#F2CF6B') +
        stroke('M-100 -62l26 -14M-50 -52l30 6M20 -60l24 -12M70 -50l26 4', 5, '#CDA043'),
    )}
    {thing('banana', { x: -56, y: -70, size: 56, turn: 30 })}
    {stroke('M-92 -240V-52M-58 -240V-52M-24 -240V-52M10 -240V-52', 15)}
    {stroke('M-92 -240V-52M-58 -240V-52M-24 -240V-52M10 -240V-52', 6, '#C9D2E6')}
    {[-78, 78]
      .map((x) => (
        <>
          <circle cx={x} cy="-22" r="30" {...inked('#E9A24B')} />
          {stroke(`M${x} -46V2M${x - 24} -22H${x + 24}`, 5)}
          <circle cx={x} cy="-22" r="9" {...inked('#FFE08A', 4)} />
        </>
      ))
      .join('')}
    {solid(box(-138, -58, 276, 26, 8), colours.green)}
    {solid('M-142 -246L-112 -304H112L142 -246Z', colours.green, stroke('M-130 -262H130', 6, '#FFE08A'))}
    {solid(box(-44, -330, 88, 66, 16), '#FFF3DC')}
    <ellipse cy="-288" rx="17" ry="13" fill="#E9803F" />
    {[
      [-20, -302],
      [-7, -312],
      [7, -312],
      [20, -302],
    ]
      .map(([x, y]) => <circle cx={x} cy={y} r="6.5" fill="#E9803F" />)
      .join('')}
    {/* The door stands open. */}
    {solid('M120 -242L196 -222V-22L120 -50Z', '#8FD3C0')}
    {solid('M134 -220L182 -208V-48L134 -66Z', '#5E4668', stroke('M150 -220V-50M167 -216V-44', 6, '#C9D2E6'))}
  </>
);

/**
 * Whatever goes in belongs between the two parts: the back shows behind it, and the front hides it
 * below the rim, which sags from -74 at the sides to -64 in the middle. The two coloured humps are
 * part of the back and so stay behind the contents.
 */
export const basket = {
  back: (
    <>
      {solid('M-84 -72Q0 -98 84 -72L78 -40H-78Z', '#9A6240')}
      {solid('M-80 -70C-70 -110 -20 -104 -14 -76Z', '#FF9F5A')}
      {solid('M20 -74C28 -112 76 -106 80 -68Z', '#FFD34E')}
    </>
  ),
  front: solid(
    'M-92 -74Q0 -54 92 -74L74 -4Q0 10 -74 -4Z',
    '#DDA263',
    stroke('M-90 -50Q0 -30 90 -50M-84 -28Q0 -8 84 -28M-56 -72L-46 4M-20 -64L-16 8M20 -64L16 8M56 -72L46 4', 5, '#B4773F'),
  ),
};

/**
 * The cloth follows the legs and covers the top of the post at -112. Its pink bands run from -150
 * to -50, beyond the cloth at both ends, so they reach the curved top and the wavy hem without
 * gaps.
 */
export const table = (
  <>
    {limb('M0 -8V-112M-40 -4Q0 -30 40 -4', '#8A5A44', 13)}
    {solid(
      'M-92 -128Q0 -150 92 -128L84 -80Q62 -96 42 -76Q20 -92 0 -72Q-20 -92 -42 -76Q-62 -96 -84 -80Z',
      '#FFF6F0',
      [-60, -20, 20, 60].map((x) => fill(`M${x - 9} -150h18V-50h-18Z`, '#FF9FB2', 0.7)).join(''),
    )}
  </>
);
/** Where wet umbrellas drip; 0, 0 is the middle of the puddle. */
export const drip = (
  <>
    {solid('M-50 -4Q0 -22 50 -4L44 16Q0 30 -44 16Z', '#C3CCE0')}
    <ellipse cy="-1" rx="42" ry="10" {...inked('#8FD3F2', 4)} />
  </>
);
