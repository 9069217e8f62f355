/** The gym, during the lesson and after it. */
import { animalRig, both, box, fill, limb, shadow, shape, solid, stroke, thing } from 'art';
import { slab, times, vignette } from 'art/places/brush';
import { type LightName, painted, tone } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';

const orange = '#FF8A2B';

const dumbbell = (x: number, y: number, size: number) =>
  slab(x - 30, y - 5, 60, 10, '#C9D2E8') + [-1, 1].map((side) => slab(x + side * 26 - 10, y - size, 20, size * 2, orange)).join('');

const hall = (light: LightName) =>
  painted(light, 'indoors', () => (
    <>
      {room({ wall: '#34508F', pattern: 'bricks', floor: 'wood', horizon: 900, floorColour: '#E8B070', skirting: orange })}
      {fill('M-175 760L300 640L925 700V770L300 710L-175 830Z', tone(orange), 0.9)}
      {fill('M-175 846L300 726L925 786V806L300 746L-175 866Z', tone('#FFF3DC'), 0.8)}
      {[-150, 40, 280, 520, 760].map((x, i) => pane(x, 236, i % 4 ? 200 : 150, 190, { frame: '#22305E' })).join('')}
      {slab(-175, 436, 1100, 20, '#FFF3DC')}
      {times(8, (i) => slab(-150, 500 + i * 50, 150, 12, '#E8B070'))}
      {slab(-160, 470, 16, 430, '#C98A58') + slab(-8, 470, 16, 430, '#C98A58')}
      {times(3, (i) => slab(760, 680 + i * 90, 170, 10, '#22305E') + dumbbell(826, 662 + i * 90, 14 + i * 3))}
      {sunfall(300, 300, { width: 220, patch: 1080 })}
      <path d="M150 990H590L650 1090H90Z" fill={tone('#E0529C')} stroke={tone('#B83A80')} stroke-width="10" stroke-linejoin="round" />
      {vignette()}
    </>
  ));
export const lesson = hall('day');
export const afterwards = hall('evening');

// ---------------------------------------------------------------- the cupboard, on its 0, 0

const front = box(-58, -272, 116, 256, 4);
export const cupboard = (
  <>
    {shadow(86)}
    {solid(box(-74, -290, 148, 290, 10), orange)}
    {solid(
      front,
      '#C9D2E8',
      times(11, (i) => stroke(`M-60 ${-252 + i * 22}H60`, 3, '#8C96BC')),
      5,
    )}
    {shape('M0 -176l28 34h-15v36h-26v-36h-15Z', '#FFD34E', 4)}
    {solid(box(-32, -52, 64, 16, 8), '#4A4468', '', 3)}
  </>
);
export const openCupboard = shape(front, '#3A2C58') + solid(box(-62, -280, 124, 40, 16), '#C9D2E8', stroke('M-60 -260H60', 3, '#8C96BC'));

/** The bar for protein shakes. */
export const bench = (
  <>
    {shadow(150, 0, 56)}
    {both(limb('M104 10V52M82 52H126', '#AEB9D6', 12))}
    {solid(box(-150, -12, 300, 36, 16), '#34508F')}
  </>
);
export const hook = shape(box(-12, -78, 24, 30, 8), '#FFF3DC', 4);

/** Says why nothing is taken just now. */
export const notice = shape(box(-200, -42, 400, 84, 42), '#E5403A');
export const hourglass = thing('hourglass', { size: 76 });

export const cat = animalRig('tuxedo', { pose: 'sit', face: 'scared', names: { animation: 'idle' }, scale: 0.8 });

/** The way out, on its threshold. */
export const exit = (
  <>
    {solid(box(-104, -440, 208, 440, 10), orange)}
    {shape(box(-86, -422, 172, 422, 4), '#FFE9A8')}
  </>
);
