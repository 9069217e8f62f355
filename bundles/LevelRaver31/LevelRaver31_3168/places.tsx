/** The quay of a canal town, and the page of the family album with its two snapshots. */
import { around, box, clear, fill, inside, put, stroke, thing, wash } from 'art';
import { band, contact, dabs, halo, slab, times, vignette } from 'art/places/brush';
import { web } from 'art/places/fittings';
import { picture } from 'art/places/furniture';
import { type LightName, painted } from 'art/places/light';
import { hill, mountains, sky, water } from 'art/places/nature';
import { tree } from 'art/places/plants';
import { hangingLamp, pane, room } from 'art/places/rooms';
import { house, lantern, sweptRoof } from 'art/places/town';
import { seal } from './things';

export const quay = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 700, clouds: 3, seed: 7 })}
    {mountains(640, 220, '#6FA8A0', { far: 0.6 })}
    {[470, 620, 770].map((x, i) => house(x, 700, 130, 110 + (i % 2) * 50, { wall: '#FFFFFF', roof: '#4A5070', far: 0.3 }))}
    {water(700, 300, '#3FB8A0')}
    <path d="M380 730V676Q620 590 925 690V740H780a110 84 0 0 0 -220 0H380Z" fill={wash(['#D8D2DC', '#9A93B0'])} />
    {stroke('M380 660Q620 572 925 672', 8, '#EDE8F0')}
    {slab(-175, 330, 570, 640, '#FFFFFF', { round: 0 })}
    {dabs(-175, 640, 460, 280, ['#9DB8B0'], { count: 6 })}
    {slab(-175, 860, 570, 110, '#9AA4B8', { round: 0 })}
    {sweptRoof(100, 350, 660, 150, '#4A5070')}
    {slab(4, 470, 216, 496, '#B8303E')}
    {fill('M24 492H200V966H24Z', '#3E2A48')}
    {lantern(300, 430, 46)}
    {band(960, 580, wash(['#C4C6D2', '#7F82A4']))}
    {stroke(
      times(
        6,
        (row) =>
          `M-175 ${960 + row * row * 12 + row * 44}H925${times(8, (i) => `M${-150 + i * 150 + (row % 2) * 70} ${960 + row * row * 12 + row * 44}v${56 + row * 24}`)}`,
      ),
      4,
      clear('#4A4468', 0.22),
    )}
    {contact(256, 1104, 140)}
    {contact(600, 1134, 120)}
    {vignette(0.2)}
  </>
));

export const album = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#8E1F3A', '#5E1636'], 'slant'))}
    {times(88, (i) =>
      put(around(4, <circle cx="15" r="15" fill="none" stroke={clear('#FFC93E', 0.2)} stroke-width="3" />), {
        x: -140 + (i % 8) * 140 + (Math.floor(i / 8) % 2) * 70,
        y: -130 + Math.floor(i / 8) * 160,
      }),
    )}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- snapshots, drawn from their upper left corner

export const snapshot = [690, 490] as const;
const [wide, tall] = snapshot;
const floor = 380;
const shot = (light: LightName, draw: () => string) => painted(light, 'indoors', () => inside(box(0, 0, wide, tall, 0), draw()));

/** The white edge with its pinking, and four gold corners. */
export const mount = (
  <>
    <path d={box(-8, -6, wide + 24, tall + 26, 4)} fill={clear('#200818', 0.45)} />
    <path
      d={box(-11, -11, wide + 22, tall + 22, 2)}
      fill="#FFFBEF"
      stroke="#FFFBEF"
      stroke-width="9"
      stroke-dasharray="0 13"
      stroke-linecap="round"
    />
  </>
);
export const photoCorner = (
  <path d="M-18 -18H46L-18 46Z" fill={wash(['#FFE9A0', '#E0A02E'], 'slant')} stroke="#8A5A20" stroke-width="3" stroke-linejoin="round" />
);

export const parlour = shot('day', () => (
  <>
    {room({ wall: '#7FC4A8', pattern: 'panels', horizon: floor, floor: 'tiles', floorColour: '#CFC8C0' })}
    {pane(240, 110, 130, 110, { round: 65, frame: '#7A4A30' })}
    {picture(590, 60, 70, 90, { tilt: 8 })}
    {hangingLamp(470, 50, { size: 36 })}
  </>
));
export const loudParlour = shot('day', () => (
  <>
    {room({ wall: '#B66AE0', pattern: 'stripes', horizon: floor, floor: 'carpet', floorColour: '#FFC04F', skirting: '#FFC93E' })}
    {pane(240, 110, 130, 110, { round: 65, frame: '#FFC93E', curtain: '#F0508F' })}
    {halo(560, 50, 160, '#FFF0B0', 0.8)}
    {stroke('M560 0V60M500 40Q500 84 560 60Q620 84 620 40M532 44Q536 74 560 60Q584 74 588 44', 7, '#FFC93E')}
    {[500, 532, 588, 620].map((x) => halo(x, 30, 20, '#FFFFFF', 1))}
  </>
));
/** Pale patches show where things were. */
export const sealedParlour = shot('storm', () => (
  <>
    {room({ wall: '#B4B8C4', horizon: floor, floor: 'stone' })}
    {fill('M190 356V270Q300 220 420 270V356ZM40 50h80v100h-80Z', '#FFFFFF', 0.2)}
    {pane(240, 110, 130, 110, { round: 65, frame: '#8A8498' })}
    {put(seal, { x: 305, y: 166, scale: 1.3 })}
    {stroke('M560 0V40q-10 12 4 18', 4, '#4A4468')}
  </>
));

const valley = () => (
  <>
    {sky({ horizon: 330, clouds: 2 })}
    {mountains(290, 200, '#5FA8A0', { far: 0.4, count: 7 })}
    {hill(310, 30, '#7CC45A')}
    {water(330, 70, '#5CC0E0')}
    {tree(660, 340, 190)}
  </>
);
const planks = (colour: string) => times(12, (i) => slab(i * 58, -10, 56, floor + 12, colour, { round: 2 }));
/** One wall is missing. */
export const shack = shot('day', () => (
  <>
    {valley()}
    {inside(
      `M0 0H690V36L560 50L520 30L470 96L490 150L430 190L456 270L420 310L440 ${floor}H0Z`,
      fill(box(0, 0, wide, floor, 0), '#4A3430'),
      planks('#A08468'),
    )}
    {fill('M60 70l40 -16l26 30l-18 36l-44 -6Z', '#9AD4F5')}
    {web(0, 0, 1, 130)}
    {band(floor, 120, wash(['#B08A60', '#7A5A48']))}
    {slab(0, 14, wide, 22, '#6B4630')}
    {dabs(0, floor, wide, 110, ['#5A4034', '#D9B56A'], { count: 8 })}
  </>
));
export const farmhouse = shot('day', () => (
  <>
    {room({ wall: '#FFE08A', pattern: 'dots', horizon: floor })}
    {pane(250, 70, 190, 140, { curtain: '#5CBFA8' })}
    {slab(56, 96, 140, 12, '#C98A58')}
    {thing('trophy', { size: 70, x: 96, y: 62 })}
    {thing('potPlant', { size: 64, x: 162, y: 66 })}
    {slab(0, 0, wide, 20, '#C98A58')}
  </>
));
