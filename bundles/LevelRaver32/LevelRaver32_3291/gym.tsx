/** The gym, during the lesson and after it. */
import { animalRig, box, fill, shadow, shape, solid, stroke } from 'art';
import { slab, times, vignette } from 'art/places/brush';
import { type LightName, painted, tone } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';

const orange = '#FF8A2B';

const dumbbell = (x: number, y: number, size: number) =>
  slab(x - 30, y - 5, 60, 10, '#C9D2E8') + [-1, 1].map((side) => slab(x + side * 26 - 10, y - size, 20, size * 2, orange)).join('');

const hall = (light: LightName, wall: string) =>
  painted(light, 'indoors', () => (
    <>
      {room({ wall, pattern: 'bricks', floor: 'wood', horizon: 900, floorColour: '#F6C888', skirting: orange })}
      {fill('M-175 720H925V780H-175Z', tone(orange), 0.9) + fill('M-175 794H925V812H-175Z', tone('#FFFFFF'), 0.8)}
      {pane(470, 244, 250, 180, { frame: '#FFFFFF' }) + pane(780, 244, 250, 180, { frame: '#FFFFFF' })}
      {slab(440, 434, 500, 20, '#FFF3DC')}
      {times(10, (i) => slab(-20, 436 + i * 46, 170, 13, '#E8A860'))}
      {slab(-30, 410, 18, 494, '#C98A58') + slab(142, 410, 18, 494, '#C98A58')}
      {times(3, (i) => slab(760, 680 + i * 90, 170, 10, '#22305E') + dumbbell(826, 662 + i * 90, 14 + i * 3))}
      {sunfall(470, 300, { width: 220, patch: 1080 })}
      <path d="M110 1030H590L650 1130H50Z" fill={tone('#E0529C')} stroke={tone('#B83A80')} stroke-width="10" stroke-linejoin="round" />
      {vignette(0.16)}
    </>
  ));
export const lesson = hall('day', '#9FDCF0');
export const afterwards = hall('evening', '#C4B4FF');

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

/** The bar for protein shakes, from the middle of its top. It runs off the stage to the right. */
export const bar = (
  <>
    {solid(
      box(-150, 30, 520, 320, 6),
      '#35C2A6',
      stroke(
        times(11, (i) => `M${-124 + i * 48} 30V350`),
        22,
        '#FFF6E6',
      ),
    )}
    {solid('M-136 -40H370V44H-166Z', '#FFE3B8') + solid(box(-168, 36, 540, 20, 8), orange, '', 4)}
    {solid('M-116 -16H10L4 28H-132Z', '#D99A58', '', 4)}
  </>
);
export const blender =
  solid('M-31 -134H31L21 -48H-21Z', '#E0F8FF', fill('M-35 -104H35V-44H-35Z', '#FF8FB8'), 4) +
  shape(box(-35, -146, 70, 14, 5), '#4A4468', 4) +
  solid('M-25 -48H25L35 0H-35Z', '#F2545B', '', 4);
/** Where the cleaner left off. */
export const spill =
  shape('M-90 0Q-110 -26 -40 -26H70Q130 -14 84 8Q50 14 30 28Q-40 36 -90 0Z', '#BDEBFF', 0) + stroke('M-50 12h40M50 0h24', 4, '#FFFFFF');
export const hook = shape(box(-12, -78, 24, 30, 8), '#FFF3DC', 4);

export const cat = animalRig('tuxedo', { pose: 'sit', face: 'scared', names: { animation: 'idle' }, scale: 0.8 });

/** The way out, on its threshold. */
export const exit = (
  <>
    {solid(box(-104, -440, 208, 440, 10), orange)}
    {shape(box(-86, -422, 172, 422, 4), '#FFE9A8')}
  </>
);
