/** The corridor at school, and two bedrooms side by side. */
import { colours, fill, inside, limb, stroke, thing } from 'art';
import { halo, slab, times, vignette } from 'art/places/brush';
import { clock } from 'art/places/fittings';
import { cabinet, picture, rug, shelf, wares } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';

/**
 * Lockers are 106 wide and start every 112, which leaves gaps of 6. With ten of them the last runs
 * from 828 to 934, just past the right edge at 925. The numbers 1, 4 and 7 are orange.
 */
const locker = (i: number) => {
  const x = -180 + i * 112;
  return (
    slab(x, 540, 106, 400, i % 3 === 1 ? '#F2A34E' : '#4F9FC9') +
    stroke(`M${x + 28} 580h50m-50 16h50m-50 16h50`, 5, '#2C3A6A55') +
    slab(x + 80, 720, 10, 44, '#E9EEF8')
  );
};
export const corridor = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#F5E3B8', pattern: 'bricks', floor: 'tiles', floorColour: '#B8C9C4', horizon: 930 })}
    {pane(-130, 280, 180, 190) + pane(110, 280, 200, 190) + pane(620, 280, 200, 190)}
    {clock(466, 370, 56)}
    {times(10, locker)}
    {sunfall(210, 340, { patch: 1140 })}
    {vignette()}
  </>
));
/** Laid over the corridor when everybody has gone home. */
export const dusk = <rect x={-175} y={-200} width={1100} height={1734} fill="#3A1B6A" opacity={0.36} />;
/**
 * Two glows on one centre: the smaller, paler one lies on top and makes a bright core.
 */
export const radiance = painted('day', 'indoors', () => halo(500, 800, 520, '#FFE066', 0.9) + halo(500, 800, 340, '#FFFBE6', 0.9));

/**
 * Used in turn by i % 3, so lamp 3 has the first colour again.
 */
const lights = ['#FF5C8A', '#5CF08A', '#5CD9FF'];
/**
 * Painted across its own walls and cut to shape in bedrooms. The glow at 190, 450 lies behind the
 * monitor, which the scene puts at 186, 456.
 */
const den = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#54428F', pattern: 'bricks', floor: 'carpet', floorColour: '#453A72', horizon: 780, skirting: '#33285C' })}
    {halo(190, 450, 300, '#5CD9FF', 0.5)}
    {times(14, (i) => halo(-150 + i * 40, 326, 30, lights[i % 3], 0.9) + slab(-158 + i * 40, 322, 16, 8, '#FFFFFF'))}
    {cabinet(14, 840, 110, 170, '#7A68A8', { columns: 1, rows: 2 })}
    {slab(330, 680, 22, 160, '#7A68A8')}
    {slab(4, 570, 364, 116, '#9684C4') + slab(4, 676, 364, 20, '#6A5A9A')}
  </>
));
/**
 * The doorway is centred on 654, where the scene places both the door and the father behind it.
 */
const nursery = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFE2A0', pattern: 'dots', floorColour: '#E0A46C', horizon: 740 })}
    {stroke('M370 268H925', 3, '#B8794E') + times(10, (i) => fill(`M${388 + i * 54} 268h44l-22 46Z`, wares[i % 5]))}
    {slab(560, 344, 188, 396, '#FFFDF5')}
    {fill('M574 360H734V740H574Z', '#9CC4B0') + fill('M574 670H734V740H574Z', '#B8794E') + halo(654, 430, 80, '#FFF3B0', 0.8)}
    {picture(610, 440, 90, 74)}
    {shelf(780, 760, 160, 380)}
    {cabinet(392, 770, 156, 130, '#7FC4B8', { columns: 1, rows: 2 })}
    {rug(550, 1130, 380, '#7FB8F0')}
  </>
));
/**
 * Serves twice, as the edge of the cut and as the line drawn over it, so the two cannot drift
 * apart.
 */
const rift = 'M380 -200L366 300L384 560L364 860L386 1100L372 1534';
/**
 * The path is closed along the left edge at -175, which lays the den over the left part of the
 * nursery. The cream line comes last to hide the seam.
 */
export const bedrooms = (
  <>
    {nursery}
    {inside(`${rift}H-175V-200Z`, den)}
    {thing('pizza', { size: 70, x: 50, y: 1010, turn: 100 }) + thing('socks', { size: 66, x: 320, y: 1250, turn: 70 })}
    {painted('day', 'indoors', () => vignette())}
    {limb(rift, colours.cream, 14)}
  </>
);
