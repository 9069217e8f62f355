/** The kitchen with ten years of pots, and the dressing table. */
import { bold, both, box, clear, colours, dot, fill, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hangingLamp, pane, room } from 'art/places/rooms';

export const kitchen = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#8E4A80', horizon: 960, floor: 'tiles', floorColour: '#E8B84E' })}
    {times(70, (i) => {
      const [x, y] = [-150 + (i % 10) * 120 + (Math.floor(i / 10) % 2) * 60, -110 + Math.floor(i / 10) * 130];
      return <circle cx={x} cy={y} r="30" fill="none" stroke={clear('#F2B84A', 0.28)} stroke-width="12" />;
    })}
    {pane(500, 290, 200, 240)}
    {slab(-175, 780, 620, 190, '#D99A32') + slab(-175, 760, 636, 28, '#FFF3DC')}
    {times(4, (i) => slab(-130 + i * 142, 810, 124, 136, '#EDB54A'))}
    {hangingLamp(330, 300, { colour: '#FFC04F', on: true })}
    {vignette()}
  </>
));
export const limelight = painted(
  'day',
  'indoors',
  () =>
    band(-200, 1734, clear('#2A1050', 0.4)) + spotlight(215, -200, 215, 1150, 250, { strength: 0.6 }) + halo(215, 720, 330, '#FFD98A', 0.8),
);

const pot = (colour: string, wide: number) =>
  both(limb(`M${wide} -40h16`, '#4A4563', 9)) +
  solid(
    `M${-wide} -56H${wide}V-14Q${wide} 0 ${wide - 14} 0H${14 - wide}Q${-wide} 0 ${-wide} -14Z`,
    colour,
    fill(puff(6, 4, wide, 16, 9), '#3F3444', 0.6),
    6,
  );
const potColours = [colours.mint, '#C3C9DC', colours.orange, colours.blue, '#FFF3DC', colours.red];
export const tower = (count: number) =>
  times(count, (i) =>
    put(pot(potColours[(i + count) % 6], 58 - ((i * 7) % 4) * 6), { x: Math.sin(i * 1.3) * 12, y: -i * 56, turn: Math.sin(i * 2.2) * 6 }),
  ) + thing('kettle', { size: 96, y: -count * 56 - 40 });

export const tub = (
  <>
    {thing('fryingPan', { size: 150, x: 112, y: -140, turn: 250 }) + put(pot(colours.blue, 50), { x: -106, y: -104, turn: -24 })}
    {solid(puff(0, -112, 160, 34, 13), '#FFFFFF', '', 6)}
    {solid('M-176 -106H176L148 0H-148Z', '#4FB8C8', stroke('M-170 -72H170M-160 -34H160', 5, '#2F8A9C'), 12)}
    {solid(box(-186, -116, 372, 22, 11), '#8FDCE4', '', 4)}
  </>
);
export const potHat = bold(pot(colours.red, 66), { turn: 172, scale: 1.32 });
export const slops = thing('sponge', { size: 84, x: -70, y: -20 }) + put(pot(colours.orange, 48), { x: 50, turn: 14 });

export const dressingRoom = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#F58F86', '#E0668A']))}
    {times(14, (i) => fill(box(-170 + i * 80, -200, 36, 1734, 0), '#FFE3D0', 0.25))}
    <path d={box(6, 206, 738, 1100, 200)} fill={wash(['#FFD58A', '#E89A4E'], 'slant')} />
    <path d={box(66, 266, 618, 1000, 150)} fill={wash(['#DDF7F2', '#8FD6D6'])} />
    {fill('M70 620L420 268H520L70 730ZM70 780L560 280L584 290L70 820Z', '#FFFFFF', 0.4)}
    {[
      [36, 1040],
      [36, 890],
      [36, 740],
      [36, 590],
      [36, 440],
      [84, 296],
      [228, 236],
      [375, 236],
    ].map(([x, y]) =>
      [x, 750 - x].map((at) => halo(at, y, 62, '#FFF6B0', 0.95) + dot(at, y, 22, '#F2B45A') + dot(at, y, 18, '#FFFFFF')).join(''),
    )}
  </>
));
export const dressingTable = painted(
  'day',
  'indoors',
  () => slab(-175, 1170, 1100, 380, '#B8567E', { round: 0 }) + slab(-175, 1150, 1100, 44, '#FFF3DC', { round: 0 }),
);
export const hanger = stroke('M0 -76V-96q16 -10 0 -22M-40 -62L0 -78L40 -62', 5) + shape('M-3 -80h6v6h-6Z', colours.yellow, 3);
