/**
 * The boards of the interface without words or icons, small, with the borders that keep their shape when they are
 * stretched: `<Sprite picture={slice('button', { tone: 'green' })} sliced size={[420, 112]} />`. Labels and icons lie on top.
 */
import { box, colours, fill, inked, put, shape, stroke, wash } from '../base';
import { slab, type Tone, tones } from './buttons';
import { insets } from './insets';
import { panel, ribbon } from './panels';

/** Borders that do not stretch: left, top, right, bottom. */
export type Insets = [left: number, top: number, right: number, bottom: number];
export interface Slice {
  art: string;
  insets: Insets;
}

interface Options {
  tone?: Tone;
  /** Locked, done, shining: what the piece knows of it stands beside its name. */
  state?: 'locked' | 'done' | 'fresh' | 'today' | 'taken' | 'open';
}

const bordersOf = ({ left, top, right, bottom }: (typeof insets)[keyof typeof insets]): Insets => [left, top, right, bottom];

/** As small as its borders allow, with a little between them to stretch. */
const small = ([left, top, right, bottom]: Insets, draw: (width: number, height: number) => string, least = 0, between = 8): Slice => ({
  art: draw(left + right + between, Math.max(least, top + bottom + between)),
  insets: [left, top, right, bottom],
});

/** A frame with a thick lower edge, as cells and cards have it. */
const card = (width: number, height: number, radius: number, edge: string, face: string) => (
  <>
    <rect x={3} y={12} width={width - 6} height={height - 2} rx={radius + 2} fill="#2B1247" fill-opacity={0.3} />
    <rect x={3} y={3} width={width - 6} height={height - 6} rx={radius} {...inked(edge)} />
    <rect x={6} y={6} width={width - 12} height={height - 20} rx={radius - 3} fill={face} />
  </>
);

const days = { today: ['yellow', '#FFF6C9'], open: ['green', '#F1FADF'], taken: ['grey', '#EDE7F1'] } as const;
const lines = { done: '#FFFFFF', fresh: '#FFF2A8', locked: '#D9CCEA' } as const;

const slices = {
  button: ({ tone = 'yellow' }) => small(bordersOf(insets.button), (width, height) => slab(width, height, 40, tone), 112),
  panel: ({ tone = 'yellow' }) => small(bordersOf(insets.panel), (width, height) => panel({ width, height, tone })),
  /** Stretches sideways only, at the top of its arc; 115 high. */
  ribbon: ({ tone = 'red' }) => small([220, 0, 220, 0], (width) => put(ribbon({ width: width - 50, tone }), { x: width / 2, y: 62 })),
  /** A dark pill for what counts: coins, time, steps, pages. */
  counter: () =>
    small([30, 0, 30, 0], (width) => (
      <>
        <rect x={3} y={3} width={width - 6} height={54} rx={27} {...inked('#57407F')} />
        <rect x={20} y={9} width={width - 40} height={11} rx={5.5} fill="#fff" fill-opacity={0.16} />
      </>
    )),
  toast: () =>
    small([54, 50, 54, 56], (width, height) => (
      <>
        <rect y={8} width={width} height={height} rx={46} fill="#2B1247" fill-opacity={0.3} />
        <rect width={width} height={height} rx={46} {...inked('#57407F')} />
        <rect x={40} y={9} width={width - 80} height={12} rx={6} fill="#fff" fill-opacity={0.18} />
      </>
    )),
  /** A red pill for numbers and "NEW". */
  badge: () => small([20, 0, 20, 0], (width) => <rect x={3} y={3} width={width - 6} height={34} rx={17} {...inked(colours.red, 5)} />),
  /** The groove of a bar, and what fills it. */
  track: () => small([20, 0, 20, 0], (width) => <rect x={3} y={3} width={width - 6} height={34} rx={17} {...inked('#6B4F86')} />),
  bar: ({ tone = 'green' }) =>
    small([14, 0, 14, 0], (width) => (
      <>
        <rect width={width} height={28} rx={14} fill={wash([tones[tone][0], tones[tone][1]])} />
        <rect x={8} y={4} width={width - 16} height={6} rx={3} fill="#fff" fill-opacity={0.55} />
      </>
    )),
  /** A level in a list; the picture lies 14 from its edges, the name below it. */
  levelCell: ({ state }) =>
    small(bordersOf(insets.levelCell), (width, height) =>
      state === 'locked' ? card(width, height, 30, '#B7A8D6', '#D9CDED') : card(width, height, 30, '#F7B93E', '#FFF8E6'),
    ),
  /** A day of the calendar: coming, today, open to take or taken; its name lies in the upper 48. */
  dayCell: ({ state }) => {
    const [tone, paper] = days[state as keyof typeof days] ?? ['blue', '#E4F4FF'];
    const [light, face, edge] = tones[tone];
    return small([32, 56, 32, 32], (width, height) => (
      <g transform="translate(3 3)">
        <rect width={width - 6} height={height - 6} rx={26} {...inked(paper)} />
        {fill(`M3 48V29Q3 3 29 3H${width - 35}Q${width - 9} 3 ${width - 9} 29V48Z`, face)}
        {stroke(`M26 11H${width - 32}`, 6, light)}
        {fill(`M3 47H${width - 9}V51H3Z`, edge)}
      </g>
    ));
  },
  /** A line of a list: done, fresh or locked. */
  row: ({ state }) =>
    small([34, 34, 34, 34], (width, height) => (
      <rect x={3} y={3} width={width - 6} height={height - 6} rx={28} {...inked(lines[state as keyof typeof lines] ?? lines.done, 5)} />
    )),
  /** A golden frame; the picture lies 18 from its edges. */
  frame: () =>
    small([60, 60, 60, 60], (width, height) => {
      const edge = `${box(3, 3, width - 6, height - 6, 42)}${box(18, 18, width - 36, height - 36, 27)}`;
      return (
        <>
          <path d={edge} fill="#2B1247" fill-opacity={0.35} fill-rule="evenodd" transform="translate(0 9)" />
          <path d={edge} {...inked(wash(['#FFE98A', '#F5A32B']))} fill-rule="evenodd" />
          <rect x={10} y={10} width={width - 20} height={height - 20} rx={35} fill="none" stroke="#FFF6C9" stroke-width={4} />
        </>
      );
    }),
  /** A ribbon's end over the corner of a cell: new, or hot in orange. */
  flag: ({ tone = 'red' }) =>
    small([30, 0, 20, 0], (width) => (
      <g transform="translate(3 3)">
        {shape(`M0 0H${width - 6}V52H0L14 26Z`, tone === 'red' ? colours.red : tones[tone][2], 5)}
        {stroke(`M12 8H${width - 14}`, 5, '#ffffff80')}
      </g>
    )),
  /** Where one writes: a name, a number. */
  field: () =>
    small([30, 30, 30, 30], (width, height) => (
      <>
        <rect x={3} y={3} width={width - 6} height={height - 6} rx={24} {...inked('#FFFFFF', 5)} />
        {fill(
          `M28 8H${width - 28}Q${width - 8} 8 ${width - 8} 28V32Q${width - 10} 14 ${width - 28} 14H28Q10 14 8 32V28Q8 8 28 8Z`,
          '#E5D6E8',
        )}
      </>
    )),
} satisfies Record<string, (options: Options) => Slice>;

export type SliceName = keyof typeof slices;
export const sliceNames = Object.keys(slices) as SliceName[];

export const slice = (name: SliceName, options: Options = {}): Slice => slices[name](options);
