/** His flat: the wall that grows warmer with every cup, a map, a bathroom, a television. */
import { animal, bold, box, clear, colours, effect, fill, inked, limb, piece, put, shape, solid, stroke, thing, wash } from 'art';
import { brushwork, halo, motes, vignette } from 'art/places/brush';
import { lit, painted, shaded, tone } from 'art/places/light';
import { hangingLamp, room } from 'art/places/rooms';
import { starOnScreen } from './guests';

/**
 * Only the wall colour varies here; stripes, floor, lamp and vignette stay fixed. The warming
 * comes from the separate heat picture, which the scene lays over this one at opacity 0, so no
 * second wall colour is needed.
 */
const walls = (wall: string) =>
  painted('day', 'indoors', () => (
    <>
      {room({ wall, pattern: 'stripes', horizon: 880, floorColour: '#B99C92' })}
      {hangingLamp(375, 250, { colour: '#F2736B', size: 66, on: true })}
      {vignette()}
    </>
  ));
export const mild = walls('#A9BCEB');

/** The near edge of the world: everything to eat lies on it. */
export const table = painted('day', 'indoors', () => {
  // One base tone gives the gradient and the brush strokes their lighter and darker shades, so the
  // table is recoloured here. The pale edge and the halo have colours of their own.
  const own = tone('#F0D2A2');
  return (
    <>
      {fill('M-175 944Q375 906 925 944V1534H-175Z', wash([lit(own, 0.5), [own, 0.45], shaded(own, 0.24)]))}
      {brushwork(-150, 960, 1050, 360, [lit(own, 0.8), shaded(own, 0.35)], { count: 13, length: 420, thick: 12, strength: 0.16, seed: 3 })}
      {fill('M-175 944Q375 906 925 944V954Q375 916 -175 954Z', clear('#FFFFFF', 0.55))}
      {halo(375, 1040, 330, '#FFF6DC', 0.6, 130)}
    </>
  );
});

/** Lies over the wall, the thicker the more he has eaten. */
export const heat = painted('day', 'indoors', () => (
  <>
    {fill('M-175 -200H925V960H-175Z', '#F2703E', 0.86)}
    {halo(375, 620, 560, '#FFD34E', 0.85)}
    {Array.from({ length: 16 }, (_, i) => (
      <path
        d="M-56 -860H56L6 0H-6Z"
        fill={wash([clear('#FFE27A', 0), clear('#FFE27A', 0.5)])}
        transform={`translate(375 660) rotate(${i * 22.5 + 11})`}
      />
    ))}
    {motes(40, { colour: '#FFE9A0', size: 8, from: 240, to: 1000, seed: 9 })}
  </>
));

// ---------------------------------------------------------------- the map

const peak = (x: number, y: number, scale = 1) =>
  put(shape('M-16 0L0 -26L16 0Z', '#B9A7D8', 4) + fill('M-6 -16L0 -26L6 -16L0 -12Z', '#FFFFFF'), { x, y, scale });
/**
 * Five open lines, each begun by its own M, so the path must stay unfilled. Their inner ends come
 * up to the outline of the province, which the scene lays on top, 4 to the left of the map's
 * centre.
 */
const roads =
  'M-92 -30C-74 -44 -60 -24 -48 -34M-20 -62C-30 -50 -14 -44 -18 -32M40 -30C50 -38 56 -28 66 -34M-92 40C-80 26 -70 40 -50 30M-6 62C0 58 -6 56 0 46';

/** The whole country, and the one place in it that matters. */
export const map = (
  <>
    {solid(box(-108, -84, 216, 168, 8), '#B9784A')}
    {shape('M-92 -68H92V68H-92Z', '#FBEBC6', 5)}
    {fill('M62 -66C48 -40 76 -26 70 0C64 24 82 40 72 66H90V-66Z', '#9ADCF0')}
    <path d={roads} fill="none" stroke="#D9B880" stroke-width="4" stroke-dasharray="9 7" stroke-linecap="round" />
    {peak(-72, -40, 0.8)}
    {peak(-74, 62, 0.8)}
    {peak(-54, 62, 0.6)}
  </>
);
const province = solid(
  'M-58 -22C-50 -40 -32 -30 -20 -36C-8 -44 4 -32 18 -36C34 -42 48 -34 56 -20C66 -12 58 2 62 12C56 26 40 22 34 34C22 48 8 38 -4 44C-18 52 -30 44 -34 32C-44 26 -60 20 -58 8C-66 -2 -62 -12 -58 -22Z',
  '#6FCB7C',
  '',
  5,
);
/**
 * Both pandas come from here, so place and size agree and only the face changes when fedPanda
 * takes over from sichuan. The province goes first because the panda sits on it.
 */
const panda = (face: 'happy' | 'laugh') => province + animal('panda', { pose: 'sit', face, x: 2, y: 38, scale: 0.46 });
export const sichuan = panda('happy');
/** A fair exchange. */
export const fedPanda = panda('laugh') + thing('tomato', { size: 46, x: 4, y: 20 });

// ---------------------------------------------------------------- the bathroom; its threshold is at y 0

export const doorFrame = shape('M-92 0V-528H92V0H76V-512H-76V0Z', '#FFF3DC', 5);
/**
 * Each jet is drawn twice along the same path, thick in the default ink and then thin and pale,
 * which leaves an outline on both sides.
 */
const showerHead = (
  <>
    {limb('M-34 34V-18Q-34 -44 -8 -44Q14 -44 14 -26', '#E8EEF8', 15)}
    {solid('M-12 -26H40Q38 -2 14 -2T-12 -26Z', '#E8EEF8')}
    {stroke('M0 12L-6 30M14 12V34M28 12L34 30', 8)}
    {stroke('M0 12L-6 30M14 12V34M28 12L34 30', 3, '#BDEBFF')}
  </>
);
/**
 * The frame leaves an opening 152 wide and 512 high. The door is one unit smaller on the left, on
 * the right and at the top, and the bathroom fills the opening exactly, so a change to one size
 * means changing all three.
 */
export const door = (
  <>
    {solid('M-75 -511H75V0H-75Z', '#6ED0C2', shape('M-52 -470H52V-290H-52ZM-52 -250H52V-70H-52Z', '#59B8AB', 5), 10)}
    {put(showerHead, { y: -376, scale: 1.05 })}
    <circle cx="52" cy="-232" r="11" {...inked(colours.yellow, 5)} />
  </>
);
/**
 * The rail at y -470 has to agree with the scene. The curtain hangs at spot y 452, which is 460
 * above the threshold at 912, and its rings are centred 6 higher, at -466, so they go around the
 * rail.
 */
export const bathroom = (
  <>
    <rect x="-76" y="-512" width="152" height="512" fill="#5FB7C6" />
    <path
      d="M-76 -440H76M-76 -368H76M-76 -296H76M-76 -224H76M-76 -152H76M-38 -512V-90M0 -512V-90M38 -512V-90"
      stroke="#8FD6DE"
      stroke-width="4"
      opacity="0.7"
    />
    {fill('M-76 -90H76V0H-76Z', '#3E8FA4')}
    {limb('M-72 -470H72', '#E8EEF8', 14)}
    {limb('M30 -300V-400Q30 -424 8 -424Q-14 -424 -14 -408', '#E8EEF8', 14)}
    {solid('M-42 -408H14Q10 -384 -14 -384T-42 -408Z', '#E8EEF8')}
  </>
);

/** One chewy strip, sold by the bag, hanging from its 0, 0. */
export const spicyStrip = (i: number, long: number) => {
  // One seed for every 42 of length: 110 gives two, 320 gives seven. The shift of 5 for each i
  // keeps neighbours from matching. With i up to 4 the last seed still sits above the end: 20 + 6
  // * 42 + 20 = 292 of 320.
  const seeds = Array.from({ length: Math.floor(long / 42) }, (_, j) => (
    <ellipse cx={(j % 2) * 8 - 4} cy={20 + j * 42 + i * 5} rx="4" ry="2.6" fill="#FFD9A0" />
  ));
  const [high, middle, low] = [0.28, 0.38, 0.6].map((share) => long * share);
  // The right side bends at 60 percent of the length and the left at 38, which makes the strip
  // look uneven. T mirrors the curve before it, so moving one control point also moves the next
  // stretch. The rounded end hangs 7 below long.
  const outline = `M-13 0H13Q18 ${high} 11 ${low}T13 ${long}Q0 ${long + 14} -13 ${long}Q-18 ${low} -11 ${middle}T-13 0Z`;
  return solid(outline, i % 2 ? '#E0452E' : '#C9361F', seeds.join(''), 4);
};
const ring = <circle cy="-6" r="8" {...inked('none', 5)} />;
/**
 * The strips are 26 wide at the top and stand 27 apart, so they almost touch. Even ones are 320
 * long, odd ones 302.
 */
export const curtain = [-54, -27, 0, 27, 54].map((x, i) => put(spicyStrip(i, 320 - (i % 2) * 18) + ring, { x })).join('');

// ---------------------------------------------------------------- the television

const screen = 'M-70 -104C-56 -112 18 -112 32 -104C37 -90 37 -45 32 -30C18 -22 -56 -22 -70 -30C-75 -45 -75 -90 -70 -104Z';
const set = bold(piece('television', { colour: '#F28A4A' }), 0.56);
/**
 * The inner svg cuts the star off at its edges. Its viewBox is as large as the window, 94 by 76,
 * so nothing is scaled, and after the translate only y -184 to -108 of the star's own drawing
 * shows.
 */
const show = (
  <svg x="-66" y="-106" width="94" height="76" viewBox="-60 -92 94 76">
    <g transform="translate(-14 92)">
      <rect x="-90" y="-230" width="180" height="180" fill="#7A4FD0" />
      {Array.from({ length: 6 }, (_, i) => (
        <path d="M-8 0L-30 -200H30L8 0Z" fill="#FFD34E" fill-opacity="0.5" transform={`translate(0 -140) rotate(${i * 60})`} />
      ))}
      {starOnScreen}
    </g>
  </svg>
);
/**
 * The screen outline comes last, over the edges of the set and the picture. The empty set follows
 * the same path, so the two can be exchanged in place.
 */
export const television = set + show + stroke(screen);
/** He has left. */
export const emptyTelevision = set + fill(screen, '#2E2350') + put(effect('sparkles', { scale: 0.4 }), { x: -20, y: -66 }) + stroke(screen);
