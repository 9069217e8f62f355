/** The six rooms of the teachers' house, side by side. Each is as wide as a phone; wider screens see the walls between them. */
import { clear, wash } from 'art';
import { discs, slab, times, touch, vignette } from 'art/places/brush';
import { clock, globe } from 'art/places/fittings';
import { bed, picture, shelf } from 'art/places/furniture';
import { lit, painted, tone } from 'art/places/light';
import { drape, pane, room, sunfall } from 'art/places/rooms';
import { clockTower } from 'art/places/sights';
import { lantern } from 'art/places/town';

/**
 * What `room` accepts, plus the two values meant for the bed. `bedroom` takes `cover` and `wood`
 * out and hands the rest on to `room`; since that rest is spread after `horizon: 890`, a shell may
 * bring a horizon of its own.
 */
type Shell = Parameters<typeof room>[0] & { cover: string; wood?: string };

/** They have just got up, as far as that goes. */
const bedroom = ({ cover, wood, ...shell }: Shell, furnished: () => string) => ({
  art: painted('morning', 'indoors', () => (
    <>
      {room({ horizon: 890, ...shell })}
      {furnished()}
      {bed(-56, 985, 520, { cover, wood })}
      {sunfall(30, 420, { patch: 1010, strength: 0.6 })}
      {vignette(0.2)}
    </>
  )),
  seen: [0, -150, 750, 1440] as const,
  density: 0.7,
});

/** A round window on bamboo. */
const moonGate = () => (
  <>
    <circle cx={196} cy={500} r={194} fill={tone('#A8603C')} />
    <circle cx={196} cy={500} r={172} fill={wash(['#FFFBE0', '#BFE6C0'])} />
    {[92, 168, 272].map((x, i) => (
      <>
        {slab(x, 372 - (i % 2) * 32, 16, 256 + (i % 2) * 64, '#6DB35C', { round: 5 })}
        <path
          d={times(6, (leaf) => touch(x + (leaf % 2 ? 36 : -18), 400 + leaf * 38, 54, 15, leaf % 2 ? 0.5 : -0.6))}
          fill={lit(tone('#3F9A55'), 0.15)}
        />
      </>
    ))}
    {lantern(430, 290, 40)}
  </>
);

/** What he does before he falls asleep. */
const sums = () => {
  // Shared by the three drawings; without `fill: 'none'` the closed shapes would be filled in
  // black, the SVG default.
  const chalk = { fill: 'none', stroke: clear('#FFFFFF', 0.75), 'stroke-width': 7, 'stroke-linecap': 'round' } as const;
  // The circle is an arc that ends one unit beside its start, because SVG draws nothing for an arc
  // whose ends coincide. Its centre lies 56 below the start, at 356, where the radius line begins.
  return (
    <>
      <path d="M40 330L170 330L40 440ZM40 346h16M300 300a56 56 0 1 0 1 0M300 356l40 -40" {...chalk} />
      <path d="M396 690V520M396 690H440M396 660Q420 640 436 540" {...chalk} />
      <path d="M40 560h70v70h-70ZM66 534h70v70M110 560l26 -26M40 560l26 -26M110 630l26 -26" {...chalk} />
      {clock(404, 420, 44)}
    </>
  );
};

/**
 * The tower comes after the pane and before the curtains. The pane runs from 40 to 340 and the
 * curtains cover 0 to 76 and 304 to 380, so each hides 36 of its edge. The rail is last, over the
 * curtain tops. A rounding of 150 is half the pane's width and makes a full arch.
 */
const london = () => (
  <>
    {pane(40, 300, 300, 420, { round: 150, bars: 0 })}
    <g transform="translate(196 716) scale(0.62)">{clockTower(0, 0, '#E3B583', '#5B7FB0')}</g>
    {drape(0, 250, 76, 520, '#E0445A')}
    {drape(304, 250, 76, 520, '#E0445A')}
    {slab(-20, 240, 420, 16, '#B98150', { round: 7 })}
  </>
);

/** Everything that she has ever said, bound. */
const speeches = () => (
  <>
    {shelf(14, 892, 420, 610, { rows: 5, seed: 4 })}
    {globe(330, 284)}
  </>
);

/**
 * The ten rungs lie 58 apart, from 310 to 832, and so stay within the uprights, which go from 280
 * to 892 and just meet the floor at 890.
 */
const gym = () => (
  <>
    {pane(30, 290, 130, 130)}
    {[196, 424].map((x) => slab(x, 280, 22, 612, '#B9784A'))}
    {times(10, (i) => slab(200, 310 + i * 58, 242, 15, '#F0B878', { round: 7 }))}
    {slab(20, 468, 146, 110, '#FFFDF4')}
    <circle cx={93} cy={590} r={38} fill="none" stroke={tone('#E0563C')} stroke-width={10} />
    <path d="M58 600L76 680M93 628V684M128 600L110 680M64 640H122" stroke={clear('#FFFFFF', 0.9)} stroke-width={5} fill="none" />
  </>
);

/**
 * The drip starts at the middle of the blot, not at its rim, so the big disc of radius 32 hides
 * its beginning: of a `drips` of 70 about 38 can be seen. A value below 32 would show nothing.
 */
const blot = (x: number, y: number, colour: string, drips: number) => (
  <>
    <path
      fill={tone(colour)}
      d={discs([
        [x, y, 32],
        [x + 40, y - 20, 12],
        [x - 38, y - 26, 9],
        [x + 24, y - 46, 8],
        [x - 34, y + 24, 11],
      ])}
    />
    {slab(x - 6, y, 12, drips, colour, { round: 6 })}
  </>
);

/**
 * The blots belong on the wall, so y plus drip has to stay above the horizon at 890. The lowest
 * one ends at 810 + 60 = 870.
 */
const studio = () => (
  <>
    {pane(30, 280, 210, 250)}
    {picture(280, 300, 150, 190, { tilt: 5, art: '#FF9FB1' })}
    {picture(20, 590, 130, 110, { tilt: -7, art: '#FFC04F' })}
    {blot(470, 560, '#F2545B', 70)}
    {blot(180, 640, '#4C9BE8', 82)}
    {blot(400, 640, '#FFD34E', 94)}
    {blot(530, 810, '#5CC46B', 60)}
    {blot(452, 770, '#B56FC8', 80)}
  </>
);

/**
 * The order is that of the pages: page 3 takes index 2, the room with the London window. It has to
 * agree with the order of the teachers and of their company.
 */
export const rooms = [
  bedroom({ wall: '#C9DFA8', floorColour: '#B97B52', cover: '#D9483E' }, moonGate),
  bedroom({ wall: '#3F8C8A', pattern: 'tiles', floorColour: '#D9A468', cover: '#FFD34E' }, sums),
  bedroom({ wall: '#F7B4C6', pattern: 'stripes', floorColour: '#C98A6A', cover: '#7A9BE8' }, london),
  bedroom({ wall: '#C7A0D8', pattern: 'panels', floor: 'carpet', floorColour: '#A8546A', cover: '#4D6CB0' }, speeches),
  bedroom({ wall: '#FFC27A', pattern: 'bricks', floorColour: '#5FB27A', cover: '#4C9BE8' }, gym),
  bedroom({ wall: '#DCD2F8', floorColour: '#E3BC8C', cover: '#5CC46B' }, studio),
];

/** The walls between the rooms, for tablets. */
export const house = {
  art: painted('morning', 'indoors', () => room({ wall: '#B9765A', pattern: 'bricks', horizon: 1534, skirting: '' })),
  seen: [-175, -200, 1100, 1734] as const,
  density: 0.3,
};
