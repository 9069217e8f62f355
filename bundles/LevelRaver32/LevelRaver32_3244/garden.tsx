/** Her parents' garden in blossom, and what stands about in it. */
import { animalRig, both, box, dot, effect, fill, limb, put, shadow, shape, solid, stroke, swatch, thing } from 'art';
import { halo, times, vignette } from 'art/places/brush';
import { painted, tone } from 'art/places/light';
import { ground, hill, sky } from 'art/places/nature';
import { bush, grass, tree } from 'art/places/plants';
import { petals } from 'art/places/sights';

const blossom = '#FFA6C4';

export const garden = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 560, clouds: 3 })}
    {hill(540, 70, '#9CCB9A', { far: 0.4 })}
    {tree(-30, 580, 440, { colour: blossom, seed: 3 }) +
      tree(470, 570, 330, { colour: '#FFC4D6', seed: 6, far: 0.15 }) +
      tree(760, 590, 460, { colour: blossom, seed: 8 })}
    {ground(570, '#9AD470')}
    {grass(600, '#76BC58', { flowers: ['#FFFFFF', blossom] })}
    {fill('M40 720L330 690L760 1534H380Z', tone('#FFE9C8'))}
    {fill('M58 718L312 692L734 1534H408Z', tone('#D8405A'))}
    <ellipse cx="220" cy="706" rx="250" ry="58" fill={tone('#E8C8C0')} />
    <ellipse cx="220" cy="692" rx="250" ry="54" fill={tone('#FFF6EA')} />
    {stroke('M30 690V450a160 160 0 0 1 320 0V690', 16, tone('#FFFFFF'))}
    {halo(190, 480, 190, '#FFF6D0', 0.7)}
    {times(15, (i) => {
      const [x, y] = [190 - 160 * Math.cos((i * Math.PI) / 14), 450 - 160 * Math.sin((i * Math.PI) / 14)];
      return dot(x + 10, y + 14, 15, tone('#5DAF6C')) + dot(x, y, 21, tone(i % 2 ? '#FFFFFF' : '#F2648C')) + dot(x, y, 7, tone('#FFD34E'));
    })}
    {bush(-30, 1040, 190, { colour: blossom }) + bush(790, 1010, 200, { colour: blossom, seed: 4 })}
    {petals(26)}
    {vignette(0.18)}
  </>
));

export const easel = shadow(70, 0, 170) + limb('M0 -96L-52 168M0 -96L52 168M-70 82H70', '#C98A58', 14);
export const giftTable = (
  <>
    {shadow(84, 0, 132)}
    {both(limb('M62 90V130', '#94593E', 14))}
    {solid('M-72 0H72L84 100Q42 114 0 100Q-42 114 -84 100Z', '#FFFFFF', stroke('M-80 14Q-40 56 0 18Q40 56 80 14', 10, '#FF8FB1'))}
    {solid(box(-88, -14, 176, 20, 8), '#C98A5A')}
  </>
);
export const presents = (
  <>
    {shadow(84, 0, 74)}
    {solid(box(-68, 10, 136, 64, 6), '#3CC9C0', stroke('M0 0V80', 20, '#FF8FB1'))}
    {solid(box(-76, 0, 152, 24, 6), '#7FE3DA', stroke('M0 0V30', 20, '#FF8FB1'))}
    {both(shape('M0 36Q34 8 42 32Q38 58 0 36Z', '#FF8FB1', 4)) + shape(box(-9, 27, 18, 18, 9), '#FF8FB1', 4)}
  </>
);
export const bestMan = animalRig('dachshund', { pose: 'sit', face: 'happy', names: { animation: 'idle', cheer: 'cheer' }, scale: 0.95 });
export const confetti = effect('confetti', { scale: 1.5 });
export const notice = shape(box(-230, -38, 460, 76, 38), '#7A4FB0');

// ---------------------------------------------------------------- seen from close by

export const shade = swatch('#2B1247', 0.55);
const written = (y: number, width: number) =>
  fill(box(150 - width, y, width, 56, 16), '#FFFFFF') + stroke(`M${170 - width} ${y + 28}H130`, 8, '#B8C2DC');
export const chat = (sender: string) => (
  <>
    {solid(box(-200, -330, 400, 660, 44), '#33283A')}
    {fill(box(-180, -296, 360, 592, 22), '#E4ECF6')}
    {fill(box(-180, -296, 360, 76, 22), '#FF8FB1')}
    {both(thing('heart', { size: 34, x: 30, y: -258 }))}
    {written(-194, 220) + written(-122, 150) + written(150, 110)}
    {put(sender, { x: -136, y: 40, scale: 0.5 })}
  </>
);
export const message =
  solid(box(-122, -46, 244, 92, 22), '#5CD65C') +
  shape('M-96 -22L-60 0L-96 22Z', '#FFFFFF', 4) +
  times(7, (i) => stroke(`M${-34 + i * 21} ${-8 - ((i * 5) % 4) * 6}v${16 + ((i * 5) % 4) * 12}`, 7));
export const loud = effect('impact', { scale: 0.9 }) + thing('megaphone', { size: 76 });
export const card =
  solid(box(-320, -350, 640, 700, 36), '#FF8FB1') +
  shape(box(-296, -326, 592, 652, 24), '#FFF6EA', 4) +
  thing('loveLetter', { size: 110, y: -350 });
