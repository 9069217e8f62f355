/** The ballast. What is worn is drawn in the size of the bone that wears it. */
import { both, box, colours, dot, fill, inked, limb, put, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';

export const gold = '#FFC933';
export const clay = '#9FD6B0';

/** From its top at 0, 0 down; the toe points to the right. */
const stocking = (colour: string, stripe: string, long: number) =>
  solid(
    `M-29 0H29L27 ${long - 44}Q70 ${long - 30} 66 ${long - 4}Q56 ${long + 12} -8 ${long + 6}Q-32 ${long} -29 ${long - 30}Z`,
    colour,
    stroke(
      times(Math.floor(long / 34), (i) => `M-40 ${10 + i * 30}H40`),
      12,
      stripe,
    ) + dot(64, long - 8, 20, stripe),
    5,
  );
/** The first two have slipped, and hang from her feet. */
export const stockings = [
  stocking('#F2545B', '#FFFFFF', 116),
  stocking('#4C9BE8', '#FFFFFF', 116),
  stocking('#5CC46B', '#1F6A4A', 132),
  stocking('#FF9F3F', '#7A3F8C', 132),
];

export const faceMask = (
  <>
    <path
      d={`M-76 -24Q-70 -66 0 -66T76 -24Q82 92 0 96T-76 -24Z${oval(-33, -2, 27, 27)}${oval(33, -2, 27, 27)}${oval(0, 60, 32, 20)}`}
      fill-rule="evenodd"
      {...inked(clay, 5)}
    />
    {both(<circle cx={54} cy={44} r={15} fill="#E6F7C8" stroke="#3F9A4C" stroke-width={5} />)}
  </>
);

/** By its handle. A piano's keys stick out. */
export const handbag = (
  <>
    {limb('M-30 44Q-30 -4 0 -4T30 44', gold, 9)}
    {put(shape(box(-36, -14, 72, 30, 3), '#FFFFFF', 4) + stroke('M-22 -12V2M-8 -12V2M8 -12V2M22 -12V2', 7), { x: 6, y: 34, turn: -14 })}
    {solid('M-46 42H46L58 112Q0 126 -58 112Z', '#8C4BD0', stroke('M-50 66Q0 86 50 66', 4))}
    <circle cy={78} r={8} {...inked(gold, 4)} />
  </>
);

const tartan =
  stroke(
    times(7, (i) => `M${-108 + i * 36} -170V70M-140 ${-150 + i * 36}H140`),
    12,
    '#1F5A4A88',
  ) +
  stroke(
    times(7, (i) => `M${-90 + i * 36} -170V70`),
    3,
    gold,
  );
/** From the hips. */
export const coat =
  solid('M-62 -146H62Q128 -90 122 44Q0 66 -122 44Q-128 -90 -62 -146Z', '#B8392F', tartan + stroke('M0 -140V60', 5)) +
  [-60, -22, 16].map((y) => <circle cx={16} cy={y} r={8} {...inked(gold, 4)} />).join('');
export const cape = both(solid('M4 -128L56 -150Q100 -140 112 -92Q56 -68 14 -86Z', '#B8392F', tartan));

export const sleeve = solid('M-25 -4Q0 -34 25 -4L31 66Q0 76 -31 66Z', '#B8392F', tartan, 4);

export const belt =
  solid('M-96 -24Q0 -8 96 -24V8Q0 24 -96 8Z', gold, '', 4) +
  solid(box(-30, -26, 60, 50, 14), gold, dot(0, -1, 11, colours.red), 4) +
  <circle cx={-100} cy={-10} r={13} fill="none" stroke="#3B1B20" stroke-width={6} />;

export const watch = (
  <>
    {shape(box(-34, -13, 68, 26, 8), gold, 5)}
    <circle r={31} {...inked(gold)} />
    <circle r={20} {...inked('#FFFFFF', 4)} />
    {stroke('M0 -12V0L9 6', 4)}
  </>
);

/** Around the middle of the face. */
export const wig = solid(
  'M-98 -22Q-116 -96 -52 -112Q-30 -160 40 -146Q122 -140 112 -84Q106 -60 96 -26Q82 -62 60 -66Q-10 -46 -66 -66Q-86 -54 -98 -22Z',
  '#E8702F',
  stroke('M-50 -92Q0 -130 70 -114M-20 -76Q30 -100 84 -90', 5, '#FFB070'),
);

const plate = solid(box(56, -44, 26, 88, 9), '#4A4466', '', 4) + solid(box(82, -30, 18, 60, 7), '#4A4466', '', 3);
export const barbell = limb('M-108 0H108', '#C9CEDF', 13) + both(plate);

export const iou = put(
  <>
    {solid('M-38 -54H38V48l-13 8l-12 -8l-13 8l-13 -8l-12 8l-13 -8Z', '#FFFFFF', '', 4)}
    {thing('coin', { size: 34, x: 12, y: -30 })}
    {stroke('M-26 -30H-12', 7, colours.red)}
    {stroke('M-26 -2H26M-26 12H26M-26 26H-2', 4, '#8E8CB4')}
    {dot(18, 34, 10, colours.red)}
  </>,
  { turn: -8 },
);
export const paperCorner = shape('M-20 8V-26L-8 -20L2 -28L12 -20L20 -26V8Z', '#FFFFFF', 4) + stroke('M-10 -8H10', 4, colours.red);

/** Baked, and broken open. */
export const sweetPotato = put(
  <>
    {solid('M4 -25Q34 -32 46 -8Q52 12 34 22Q20 28 4 26Z', '#FFB92E', stroke('M24 -14l10 4M22 8l12 -2', 4, '#F08A1F'), 4)}
    {solid(
      'M-62 8Q-44 -2 -34 -16Q-16 -32 18 -27L8 -14L22 -6L10 6L22 14L14 28Q-24 34 -42 18Q-50 12 -62 8Z',
      '#A8436A',
      stroke('M-30 -4l8 -4M-14 14l9 1M-10 -16l8 -1', 4, '#6E2748'),
      5,
    )}
  </>,
  { turn: -14 },
);
export const embers =
  fill('M-44 0Q0 -22 44 0Z', '#FF7A2F') + [-34, -12, 12, 34].map((x) => shape(box(x - 12, -10, 24, 16, 7), '#77708E', 4)).join('');
export const steam = stroke('M-16 0q-12 -14 0 -26t0 -24M16 0q-12 -14 0 -26t0 -24', 6, '#FFFFFF');
export const fan = thing('standFan', { size: 110 });
export const gust = stroke('M-44 -30q-40 0 -66 26M-44 -10q-50 4 -84 44M-40 10q-26 4 -42 24', 6, '#FFFFFF');
