/** What lies behind the window and the front door. */
import { bold, both, box, colours, figure, fill, inked, inside, limb, type Person, puppet, rigOf, shape, solid, stroke } from 'art';
import { painted } from 'art/places/light';
import { outlook } from 'art/places/rooms';
import { clean } from './children';

// ---------------------------------------------------------------- the window; its middle is 0, 0

const pane = 'M-98 -58H98V58H-98Z';
/**
 * Each ring is 9 smaller than the last and 9 thick, so the colours touch without a gap, from
 * radius 96 down to 51. Their centre is at y 60, just below the pane, which leaves only the upper
 * arcs in view.
 */
export const rainbow = (
  <>
    {painted('morning', 'indoors', () => outlook(-98, -58, 196, 116))}
    {inside(
      pane,
      ['#F2545B', '#FF9F3F', '#FFD34E', '#5CC46B', '#4C9BE8', '#8C6BE0']
        .map((colour, i) => <circle cx="-30" cy="60" r={96 - i * 9} fill="none" stroke={colour} stroke-width="9" />)
        .join(''),
    )}
  </>
);
/**
 * Fills the same 196 by 116 as the view in `rainbow`, so one can take the place of the other
 * without a shift.
 */
export const storm = painted('storm', 'indoors', () => outlook(-98, -58, 196, 116));

/**
 * A drop runs 6 to the left and 20 down from its spot: [-80, -44] ends at -86, -24. Nothing cuts
 * the drops off, so spots must leave that room. The lowest, at 36, ends at 56, and the pane at 58.
 */
const drops = (spots: number[][]) => spots.map(([x, y]) => stroke(`M${x} ${y}l-6 20`, 4, '#D6E8FF')).join('');
// biome-ignore format: two moments of one rain
export const rain = [
  drops([[-80, -44], [-56, -10], [-34, -40], [-70, 20], [-20, 8], [8, -44], [72, -30], [80, 12], [2, 34], [-44, 36]]),
  drops([[-88, -12], [-62, -46], [-28, -16], [-50, 12], [-6, -20], [26, -34], [60, -2], [88, -44], [30, 28], [-84, 34]]),
];
/**
 * The ends lie 2 outside the pane, so the frame can hide them. In the middle the line hangs at
 * about -39.5, since a curve goes only halfway to its control point.
 */
export const washingLine = stroke('M-100 -44Q0 -34 100 -46', 5, '#4A5078');
/** The line runs through 0, 0. */
export const hanger = stroke('M0 14V4Q8 0 6 -6Q2 -12 -5 -6M0 14L-26 30H26Z', 5, '#FFE08A');

/**
 * The even-odd rule leaves a hole of 192 by 112. The views are 2 larger on every side, so the
 * frame must be drawn over them.
 */
const frame = <path d="M-112 -70H112V70H-112ZM-96 -56V56H96V-56Z" {...inked('#FFF8EC')} fill-rule="evenodd" />;
const sill = solid(box(-124, 64, 248, 20, 7), '#FFF8EC');
/**
 * The middle bar comes before the frame, which covers its two ends.
 */
export const closedWindow = (
  <>
    <path d="M-90 56L-50 -56H-26L-66 56ZM20 56L60 -56H76L36 56Z" fill="#FFF" opacity="0.25" />
    {limb('M0 -56V56', '#FFF8EC', 15)}
    {frame}
    {sill}
  </>
);
/**
 * Drawn for the right side; -1 mirrors it to the left. The inner edge is at 104, behind the frame,
 * which reaches from 96 to 112.
 */
const wing = (side: number) => (
  <g transform={`scale(${side} 1)`}>
    {shape('M104 -64L140 -80V76L104 64Z', '#FFF8EC')}
    {shape('M112 -50L130 -58V56L112 50Z', '#BFE6F5', 5)}
  </g>
);
/**
 * Wings first, then the frame over their inner edges, so that they seem to hang on it.
 */
export const openWindow = wing(1) + wing(-1) + frame + sill;

// ---------------------------------------------------------------- the front door; the threshold is at y 0

const courier: Person = {
  age: 'teenboy',
  hat: 'cap',
  hatColour: '#F2545B',
  hair: 'side',
  hairColour: '#5A3527',
  face: 'laughing',
  top: { kind: 'courier' },
  bottom: { kind: 'shorts', colour: '#4B6FB5' },
  scale: 0.46,
};
/**
 * Only the right one; `both` adds its mirror image. It ends at y -297, right on the upper rail at
 * -296.
 */
const roller = (
  <>
    <circle cx="38" cy="-312" r="15" {...inked('#FFE9A8', 5)} />
    <circle cx="38" cy="-312" r="4" fill="#5A5280" />
  </>
);
/** It slides, and says which way. Somebody waits behind the frosted glass. */
export const frontDoor = (
  <>
    {solid(box(-60, -288, 120, 286, 8), '#F2A65A')}
    {solid(
      box(-44, -268, 88, 170, 10),
      '#BFE6F5',
      <>
        <g transform="translate(-6 14)">{figure({ ...courier, pose: 'wave' })}</g>
        <path d="M-50 -280H50V-90H-50Z" fill="#D9F1FB" opacity="0.55" />
        <path d="M-40 -120L10 -270H28L-22 -120Z" fill="#FFF" opacity="0.5" />
      </>,
      0,
    )}
    {shape('M-48 -56L-14 -86V-69H42V-43H-14V-26Z', '#FFF6E4', 5)}
    {shape(box(42, -190, 12, 70, 6), '#7A4A2E', 4)}
    {both(limb('M38 -276V-304', '#5A5280', 16) + roller)}
  </>
);
/** The door hangs on it, and it goes on to where the door will go. */
export const rail = limb('M-200 -296H66M-200 2H66', '#8E97B4', 13);

/**
 * As wide as the front door and from the same height, so the closed door covers it. The floor
 * stops 3 short of each side to leave the outline whole.
 */
export const hall = shape('M-60 0V-288H60V0Z', '#6F86D8', 5) + fill('M-57 -60H57V-3H-57Z', '#5066B4');
/** What fits in, as his firm has it printed: three. */
const load = [-34, 0, 34].map((x) => (
  <g transform={`translate(${x} -36)`}>
    <circle r="14" {...inked('#FFF3DC', 4)} />
    {stroke('M-5 -4V-2M5 -4V-2M-5 4Q0 9 5 4M0 -14Q6 -22 0 -23', 4)}
  </g>
));
/**
 * Stands on y 0. In `laundry` it is the last part and hides the lower half of the three children.
 */
export const laundryBox = solid(
  box(-58, -104, 116, 104, 8),
  colours.yellow,
  <>
    {fill('M-60 -90H60V-78H-60Z', '#F2545B')}
    {load}
  </>,
);

/**
 * One animation only: the name 'animation' plays the ready-made 'wave'.
 */
export const courierRig = rigOf(courier, { scale: 0.46, names: { animation: 'wave' } });

/**
 * The new pose replaces the old one whole and raises both arms. In `laundry` the children then fly
 * up in turn: left, middle, right.
 */
const juggling: Person = { ...courier, pose: { arms: [[124, 22], [124, 22]], hands: ['open', 'open'], turn: 0 } }; // biome-ignore format: a pose
/** All three at once. */
export const laundry = puppet({
  parts: {
    hall: { art: hall },
    courier: { art: bold(figure(juggling), 1), at: [0, -48] },
    left: { art: clean[11], at: [-26, -46], size: [0.72, 0.72] },
    right: { art: clean[13], at: [27, -46], size: [0.72, 0.72] },
    middle: { art: clean[12], at: [0, -36], size: [0.72, 0.72] },
    box: { art: laundryBox },
  },
  animations: {
    animation: { duration: 1, parts: {} },
    animation2: {
      duration: 1.2,
      parts: {
        courier: { y: [0, -8, 0, -8, 0], turn: [-2, 2, -2] },
        left: { y: [0, -34, 0, 0, 0] },
        middle: { y: [0, 0, -34, 0, 0] },
        right: { y: [0, 0, 0, -34, 0] },
        box: { x: [0, 2, -2, 2, 0] },
      },
    },
  },
});
