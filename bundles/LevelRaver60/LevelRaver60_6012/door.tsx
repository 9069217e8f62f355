/** The front door, on its threshold, and what has been waiting behind it. */
import { box, fill, inside, limb, person, shape, solid, stroke, thing, wash } from 'art';
import { halo, oval } from 'art/places/brush';
import { painted } from 'art/places/light';
import { gold } from './home';

const leaf = box(-76, -380, 152, 380, 4);
export const oldFrame = solid(box(-92, -396, 184, 396, 6), '#8A6240') + fill(box(-78, -382, 156, 382, 2), '#FFF0A0');
export const oldDoor =
  solid(
    'M-70 -368L68 -374L70 -14H-70Z',
    '#A8825A',
    stroke('M-24 -380V0M24 -380V0', 5, '#6E4E30') + stroke('M-24 -230v70M24 -330v50', 6, '#FFF0A0'),
  ) +
  limb('M-62 -310H62M-62 -70H62', '#8A6240', 18) +
  stroke(oval(-48, -186, 12, 16), 6, '#F4E9CF');
export const leak = painted('day', 'indoors', () => halo(0, 4, 130, '#FFE36E', 0.95, 44));
export const goldFrame =
  solid('M-98 0V-390Q-98 -410 -70 -410Q0 -470 70 -410Q98 -410 98 -390V0Z', gold) + thing('gem', { size: 44, y: -410 });
export const goldDoor =
  solid(leaf, '#FFFFFF', stroke(box(-54, -354, 108, 150, 14) + box(-54, -160, 108, 130, 14), 7, '#F2B63C')) +
  shape(oval(-56, -182, 12), gold, 5);
const butler = (x: number, y: number, scale: number, i: number) =>
  person({
    age: i % 2 ? 'man' : 'grandpa',
    stature: 'middle',
    build: 'slim',
    hair: i % 2 ? 'slick' : 'horseshoe',
    beard: 'handlebar',
    face: 'relieved',
    top: { kind: 'suit', colour: '#2E2A45' },
    bottom: { kind: 'trousers', colour: '#2E2A45' },
    pose: { arms: [{ to: 'belly' }, [10, 0]], body: x < 0 ? 8 : -8 },
    x,
    y,
    scale,
  });
export const butlers =
  inside(
    leaf,
    <path d={leaf} fill={wash(['#FFE98A', '#FFFDF0'])} />,
    fill('M-10 -230H10L60 0H-60Z', '#E3273F'),
    ...[
      [-28, -230, 0.24],
      [28, -230, 0.24],
      [-38, -124, 0.3],
      [38, -124, 0.3],
      [-46, -4, 0.36],
      [46, -4, 0.36],
    ].map(([x, y, scale], i) => butler(x, y, scale, i + Math.floor(i / 2))),
  ) + shape(leaf, 'none');
export const carpet = shape('M-62 0H62L110 440H-150Z', '#E3273F') + stroke('M-50 6L-128 434M52 6L90 434', 7, gold);
export const coin = thing('coin', { size: 56 });
export const gem = thing('gem', { size: 56 });
