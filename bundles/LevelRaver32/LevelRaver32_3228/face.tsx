/** Her head as the mirror shows it, layer by layer, around the middle of her face. */
import {
  around,
  both,
  clear,
  colours,
  dot,
  fading,
  fill,
  inked,
  inside,
  limb,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';

export const skin = '#F6C9A0';
const hair = '#8A3B2E';
const shine = '#C4694A';
const red = '#E5294A';

const outline = 'M0 -220C130 -220 200 -130 200 0C200 140 110 230 0 230C-110 230 -200 140 -200 0C-200 -130 -130 -220 0 -220Z';
const head = (colour: string, marks: string) => (
  <>
    {both(solid('M186 -10C246 -40 250 70 180 76Z', colour, stroke('M204 16q16 6 4 28', 4)))}
    {solid(outline, colour, marks, 16)}
    {stroke('M-20 78Q0 98 22 78', 6)}
  </>
);
export const tiredHead = head('#E6CDB8', both(fill('M30 30Q82 104 138 26Z', '#9A7A9A', 0.5) + stroke('M48 68Q84 86 120 64', 4, '#A5806E')));
export const freshHead = head(skin, fill('M-150 -110Q-110 -176 -40 -180Q-110 -150 -150 -110Z', '#FFFFFF', 0.6) + dot(-6, 66, 8, '#FFEBD6'));

// ---------------------------------------------------------------- hair

export const tangle = (
  <>
    {both(stroke('M270 -170l44 -20l-14 -22l34 -16M290 40l44 8l-12 20l30 14M150 -310l20 -36l18 16l16 -30', 6))}
    {solid(
      'M-176 130Q-250 210 -270 120Q-330 90 -286 20Q-336 -50 -278 -100Q-306 -200 -220 -220Q-210 -320 -110 -296Q-50 -360 20 -312Q110 -356 152 -280Q250 -292 244 -200Q322 -160 282 -84Q340 -20 286 36Q320 110 260 130Q236 206 176 130Q206 20 166 -80L146 -52L128 -136L84 -112L60 -166L10 -140L-30 -172L-76 -122L-104 -150L-146 -64L-164 -90Q-206 20 -176 130Z',
      '#6B4A40',
      both(stroke('M220 60q50 -20 20 -50t20 -60M200 -130q50 -30 10 -56t-50 -50M60 -220q-30 -40 10 -50t40 30', 5, '#46302E')),
      14,
    )}
  </>
);
/** Ten years of dinners have caught in it. */
export const leftovers = [
  { name: 'spoon', at: [200, 236], art: thing('spoon', { size: 170 }) },
  {
    name: 'fishbone',
    at: [-200, 170],
    art: put(
      stroke('M-50 0H40M-26 -20Q-16 0 -26 20M-4 -24Q6 0 -4 24M18 -20Q28 0 18 20', 9, '#FFFFFF') +
        fill('M36 -28Q96 0 36 28ZM-44 0L-74 -24V24Z', '#FFFFFF') +
        dot(50, -4, 4),
      { turn: -40 },
    ),
  },
  { name: 'noodles', at: [-10, 250], art: stroke('M-10 -50q-30 30 0 50t-10 50M10 -46q30 24 6 46', 11, '#FFE08A') },
] as const;
export const washedHair = solid(
  'M-168 250Q-230 290 -262 240C-250 120 -310 -280 0 -280S250 120 262 240Q230 290 168 250Q216 60 172 -70Q70 -100 20 -186Q-50 -100 -172 -70Q-216 60 -168 250Z',
  hair,
  stroke('M-60 -226Q-170 -190 -206 -90M-224 -20Q-232 80 -220 180M90 -220Q170 -180 200 -110', 12, shine),
  14,
);
export const hairUp = (
  <>
    {solid('M-96 -240C-150 -390 150 -390 96 -240Z', hair, stroke('M-60 -280Q-50 -330 10 -332M-10 -284Q10 -310 50 -300', 9, shine))}
    {solid(
      'M-196 10C-270 -160 -160 -280 0 -280S270 -160 196 10Q186 -110 120 -150Q50 -186 0 -166Q-50 -186 -120 -150Q-186 -110 -196 10Z',
      hair,
      stroke('M-60 -196Q-140 -180 -180 -110', 9, shine),
    )}
    {both(limb('M196 -10q-22 40 4 70t-2 70', hair, 15))}
    {limb('M-206 -108C-170 -280 170 -280 206 -108', colours.yellow, 28)}
    {put(both(solid('M0 0L62 -40Q80 0 62 36Z', colours.yellow)) + <circle r="17" {...inked(colours.orange)} />, {
      x: 128,
      y: -208,
      turn: 34,
    })}
  </>
);
export const lather = [
  [-200, 80, 90],
  [200, 80, 90],
  [-120, -30, 110],
  [120, -36, 110],
  [0, -70, 110],
]
  .map(([x, y, r]) => solid(puff(x, y, r, r * 0.8, 8), '#FFFFFF', dot(x - 20, y - 14, 12, '#CDEBFF')))
  .join('');

// ---------------------------------------------------------------- eyes

const eye = 'M26 -8C26 -90 138 -90 138 -8C138 70 26 70 26 -8Z';
const onBothEyes = (art: string) => put(art, { x: -79, y: -10 }) + put(art, { x: 79, y: -10 });
export const whites = both(shape(eye, '#FFFFFF'));
export const wearyEyes = onBothEyes(dot(0, 14, 19) + dot(-6, 14, 6, '#FFFFFF')) + both(shape('M26 -14C30 -88 134 -88 138 -6Z', '#CDAE9C'));
export const lens =
  <circle r="45" {...inked('#22B89A', 5)} /> +
  fill('M-36 16Q0 58 36 16Q0 36 -36 16Z', '#9CF5D0') +
  dot(0, 0, 27) +
  dot(-14, -15, 14, '#FFFFFF') +
  put(fill(star(4, 11, 0.35), '#FFFFFF'), { x: 14, y: 12 });
export const lensPair = onBothEyes(lens);
const upperLid = 'M27 -18C30 -88 134 -88 137 -18Q84 -66 27 -18Z';
export const lenses = whites + lensPair + both(shape(upperLid, '#F0B890', 5));
export const eyeShadow = both(
  fill('M26 -22C24 -104 130 -104 166 -62Q150 -30 137 -20Q84 -68 26 -22Z', '#A85CE0') +
    stroke('M27 -18Q84 -66 137 -18', 5) +
    dot(128, -70, 4, '#FFE9A0') +
    dot(104, -80, 3, '#FFE9A0'),
);
export const lashes = both(
  stroke('M28 -19Q84 -66 137 -18', 11) + stroke('M136 -18q24 2 36 -18M126 -27q24 -2 32 -26M110 -36q20 -6 24 -30', 7),
);
const lid = (line: string) => both(shape(eye, '#E8B490') + stroke(line, 7));
export const lids = puppet({
  parts: { lids: { art: { shut: lid('M32 8Q82 46 132 8'), tight: lid('M122 -34L46 -4L122 22') }, shows: '' } },
  animations: {
    blinks: { duration: 3.2, parts: {}, show: { lids: { 0: '', 3.05: 'shut' } } },
    enjoys: { duration: 1, parts: {}, show: { lids: { 0: 'shut' } } },
    winces: { duration: 1, parts: {}, show: { lids: { 0: 'tight' } } },
  },
});
export const wink = fill(eye, skin) + stroke(eye, 16, skin) + stroke('M34 -2Q84 -44 134 -2M132 -4q24 2 36 -16', 11);
export const wildBrows = both(
  shape('M34 -112L48 -128L58 -116L76 -126L84 -110L104 -116L110 -100L140 -84L104 -84L92 -92L66 -92L56 -98Z', '#5A4038', 4),
);
export const fineBrows = both(fill('M34 -104Q38 -118 104 -134Q134 -126 152 -100Q126 -116 104 -118Q70 -114 34 -104Z', '#4F2622'));

// ---------------------------------------------------------------- mouth and cheeks

export const sulk = stroke('M-46 158Q0 130 46 158', 7) + stroke('M-14 174H14', 4, '#B5826A');
export const smile = stroke('M-52 136Q0 178 52 136', 7);
const opened = 'M-50 130Q0 140 50 130Q44 194 0 194T-50 130Z';
export const speaking = shape(opened, '#7A2038') + inside(opened, dot(0, 204, 34, '#FF8A9A'));
export const redLips = (
  <>
    {solid(
      'M-68 134Q-30 108 -14 116L0 124L14 116Q30 108 68 134Q44 192 0 192T-68 134Z',
      red,
      stroke('M-26 174Q-12 180 2 179', 6, '#FF9AA8'),
      4,
    )}
    {shape('M-52 138Q0 148 52 138Q0 182 -52 138Z', '#FFFFFF', 4)}
  </>
);
export const speakingRed = limb(opened, red, 18) + speaking;
export const blush = both(
  <ellipse cx="128" cy="92" rx="62" ry="44" fill={fading('#FF4F7E', 0.85)} /> + stroke('M110 98l8 -14M130 100l8 -14', 4, '#FFFFFF'),
);
export const soot = inside(
  outline,
  [
    [-150, 130, 76, 54],
    [150, 130, 60, 66],
    [-70, -130, 70, 30],
    [6, 62, 36, 22],
    [-30, 214, 60, 22],
    [180, 10, 30, 40],
  ]
    .map(([x, y, rx, ry]) => fill(puff(x, y, rx, ry, 7), '#3F3444', 0.55))
    .join(''),
  stroke('M-170 50l56 -4M120 -112l40 24M104 -96l36 22', 11, clear('#3F3444', 0.5)),
);
export const mask = (
  <>
    {shape('M0 -156C120 -156 180 -100 180 10C180 130 100 212 0 212S-180 130 -180 10C-180 -100 -120 -156 0 -156Z', '#A6E3A0', 4)}
    {onBothEyes(
      <circle r="62" {...inked('#3F9E4E')} /> + dot(0, 0, 50, '#E6F9C8') + around(7, fill('M0 -14Q9 -34 0 -38Q-9 -34 0 -14Z', '#9CCB72')),
    )}
    <ellipse cy="148" rx="66" ry="32" fill={skin} />
    {smile + stroke('M-20 78Q0 98 22 78', 6)}
  </>
);

// ---------------------------------------------------------------- four lodgers

export const spots = [
  [-132, 98],
  [136, 88],
  [0, -96],
  [78, 178],
] as const;
const atSpots = (art: string) => spots.map(([x, y]) => put(art, { x, y })).join('');
export const crossSpots = atSpots(
  <circle r="21" {...inked('#FF6F6A', 4)} /> + both(dot(7, -1, 3) + stroke('M3 -6L12 -10', 3)) + stroke('M-6 10Q0 5 6 10', 3),
);
export const marks = atSpots(dot(0, 0, 20, '#F59A8C'));
export const scaredSpot =
  <circle r="19" {...inked('#FFFFFF', 4)} /> + both(dot(7, -4, 3.5)) + <ellipse cy="7" rx="4" ry="5" fill="#7A2038" />;

// ---------------------------------------------------------------- shoulders

const shoulders = 'M-56 200V262Q-220 280 -256 380L-290 700H290L256 380Q220 280 56 262V200Z';
export const neck = solid(shoulders, skin, fill('M-60 200H60V250Q0 290 -60 250Z', '#C98F78', 0.5));
export const apron = (
  <>
    {solid('M-76 266Q0 350 76 266Q224 284 260 380L294 700H-294L-260 380Q-224 284 -76 266Z', '#8FA3A8')}
    {both(limb('M124 284L110 400', '#E8C25A', 26))}
    {solid(
      'M-140 380H140L160 700H-160Z',
      '#E8C25A',
      fill(puff(50, 440, 44, 26, 7), '#7A5A3C', 0.5) + fill(puff(-80, 470, 26, 18, 6), '#3F3444', 0.4),
    )}
  </>
);
export const gown = (
  <>
    {solid('M-170 290Q-90 400 0 400T170 290Q250 296 268 380L294 700H-294L-268 380Q-250 296 -170 290Z', red, '', 16)}
    {[-3, -2, -1, 0, 1, 2, 3].map((i) => (
      <circle cx={i * 23} cy={322 - i * i * 4.6} r="12" {...inked('#FFFFFF', 4)} />
    ))}
  </>
);
