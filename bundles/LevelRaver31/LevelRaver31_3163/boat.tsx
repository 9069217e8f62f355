/** The cabin of her boat with all that lies about in it, and the quay on the night of the gala. */
import {
  animal,
  animalRig,
  body,
  bold,
  both,
  box,
  crowd,
  dot,
  fill,
  inked,
  inside,
  limb,
  person,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
import { band, halo, motes, oval, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { sky, water } from 'art/places/nature';
import { room } from 'art/places/rooms';
import { glove, gold, squidInk, wool } from './fishmonger';

const purple = '#9A7BEA';
const tentacles = [
  'M-40 -80Q-70 -20 -96 -34',
  'M40 -80Q70 -20 96 -34',
  'M-22 -80Q-26 -4 -54 -10',
  'M22 -80Q26 -4 54 -10',
  'M0 -80Q10 -30 0 -8',
];
/** It has not come out of it unhurt either. */
const squid = (mouth: string) => (
  <>
    {tentacles.map((arm) => limb(arm, purple, 20))}
    {solid('M0 -262L72 -190L0 -170L-72 -190Z', '#B9A2F5')}
    {solid('M0 -256Q58 -190 56 -110Q56 -64 0 -64T-56 -110Q-58 -190 0 -256Z', purple)}
    {both(<circle cx="23" cy="-124" r="20" {...inked('#FFFFFF', 5)} />)}
    {dot(-29, -122, 8) + dot(17, -122, 8) + stroke(mouth)}
    {limb('M-14 -190L18 -168', '#FFD9BC', 13) + limb('M16 -192L-12 -166', '#FFD9BC', 13)}
  </>
);
const portholeWith = (r: number, ...outside: string[]) => (
  <>
    <circle r={r + 16} fill={wash(['#FFE08A', '#C98A3A'], 'slant')} />
    {inside(
      oval(0, 0, r),
      <circle r={r} fill={wash(['#8C6BE0', '#FF9A8A', '#FFE08A', '#FFE08A'])} />,
      dot(r * 0.3, r * 0.3, r * 0.26, '#FFFBE6'),
      fill(`M${-r} ${r * 0.34}H${r}V${r}H${-r}Z`, '#3F8FC8'),
      ...outside,
    )}
    {times(8, (i) => put(dot(0, r + 8, 4, '#8A5A2A'), { turn: i * 45 }))}
  </>
);
export const porthole = portholeWith(62);
export const squidOutside = portholeWith(
  60,
  bold(squid('M-14 -84Q0 -98 14 -84M-44 -154L-8 -138M44 -154L8 -138'), { y: 92, scale: 0.62, turn: -8 }),
);

export const cabin = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#F2EAD8', floor: 'wood', floorColour: '#B9784A', horizon: 940, skirting: '#8A5A3A' })}
    {band(-200, 1114, '#1F4E8C')}
    {times(15, (i) => slab(-175, -196 + i * 74, 1100, 70, i > 10 ? '#E9DFC8' : i % 2 ? '#2A62A6' : '#2F6CB2', { round: 0 }))}
    {slab(-175, 608, 1100, 20, '#E8554A', { round: 0 })}
    {halo(420, 318, 136, '#FFC890', 0.5) + halo(664, 444, 132, '#FFC890', 0.5)}
    {halo(440, 700, 330, '#FFF0C8', 0.4)}
    {vignette()}
  </>
));

export const quay = painted('night', 'outdoors', () => (
  <>
    {sky({ horizon: 720, clouds: 2 })}
    {water(720, 260)}
    {band(960, 600, wash(['#7A4A6A', '#3F2A58']))}
    {fill('M250 960H500L760 1534H-10Z', '#D8324A')}
    {stroke('M250 960L-10 1534M500 960L760 1534', 10, gold)}
    {stroke('M-175 250Q100 400 375 250Q650 400 925 250', 4, '#2A2050')}
    {times(20, (i) => {
      const share = ((i % 10) + 0.5) / 10;
      const [x, y] = [-175 + (i + 0.5) * 55, 258 + 300 * share * (1 - share)];
      return halo(x, y, 34, '#FFE08A', 0.7) + dot(x, y, 9, ['#FFF3C0', '#FF9FC0', '#9FE8FF'][i % 3]);
    })}
    {spotlight(375, -100, 375, 1130, 270)}
    {motes(30, { colour: '#FFE9A0', size: 7, from: 200, to: 1300 })}
  </>
));
export const twinkles = [
  [-250, -330, 34],
  [270, -150, 26],
  [-200, 30, 24],
  [120, -370, 20],
  [60, 220, 22],
  [-70, 150, 16],
]
  .map(([x, y, r]) => put(fill(star(4, r, 0.26), '#FFFBE6'), { x, y }))
  .join('');
/** The whole harbour has come. */
export const wellWishers = (side: string) =>
  crowd(2, `harbour ${side}`, { age: ['man', 'woman'], top: { kind: 'striped', colour: '#FFFFFF', second: '#2F6CB2' } })
    .map((who, i) =>
      person({
        ...who,
        face: i ? 'laughing' : 'love',
        pose: { arms: [{ to: 'above' }, { to: 'above' }], hands: ['open', 'open'] },
        scale: 0.42,
        x: i * 104 - 52,
      }),
    )
    .join('');
/** No hard feelings. */
export const squidWithRoses =
  shadow(80) +
  squid('M-16 -94Q0 -76 16 -94') +
  thing('topHat', { size: 84, y: -262, x: 4, turn: 8 }) +
  thing('bouquet', { size: 110, x: -84, y: -84, turn: 24 });
export const escort =
  shadow(80) + animal('tomcat', { pose: 'sit', face: 'laugh', scale: 1.15 }) + thing('ribbon', { size: 64, x: 6, y: -84 });

// ---------------------------------------------------------------- the television and its cupboard, on 0, 0

export const cupboard =
  shadow(116) +
  solid(box(-106, -150, 212, 150, 8), '#C98A58', both(stroke(box(8, -134, 84, 118, 6), 4, '#8A5A3A'))) +
  both(<circle cx="22" cy="-76" r="8" {...inked(gold, 4)} />) +
  [
    [2, -112, 15],
    [-2, -30, 17],
    [22, -24, 11],
    [-26, -26, 13],
  ]
    .map(([x, y, r]) => <circle cx={x} cy={y} r={r} {...inked('#E4F7FF', 3)} /> + dot(x - r / 3, y - r / 3, r / 4, '#FFFFFF'))
    .join('');
export const openCupboard = shape(box(-94, -138, 188, 126, 4), '#4A2E48', 5) + both(solid('M96 -142L122 -152V12L96 -8Z', '#C98A58'));
const tube = box(-80, -122, 128, 104, 22);
export const television =
  stroke('M-34 -172L0 -136L40 -176') +
  solid(box(-94, -138, 188, 138, 18), '#6FD9C0') +
  solid(tube, '#4A5470', stroke('M-56 -70L-26 -104', 8, '#FFFFFF44')) +
  [-104, -66].map((y) => <circle cx="70" cy={y} r="10" {...inked('#FFF3DC', 4)} />).join('');
export const screenOn = solid(tube, '#FFB0D8') + thing('heart', { size: 70, x: -16, y: -70 });
export const deckhands = ['dante', 'leo', 'jun'].map(
  (who, i) =>
    person({
      ...stranger(`deckhand ${i}`, { age: 'man' }),
      who: who as 'dante',
      hair: (['quiff', 'twists', 'curtains'] as const)[i],
      skull: 'chiselled',
      build: 'strong',
      glasses: undefined,
      face: i === 1 ? 'cheeky' : 'smug',
      top: { kind: 'striped', colour: '#FFFFFF', second: '#2F6CB2' },
      crop: 'bust',
      scale: 0.56,
    }) +
    solid(puff(0, 6, 66, 16, 9), '#FFD0E8') +
    thing('rose', { size: 70, x: 48, y: -24, turn: 30 }),
);

export const powder = (
  <>
    {solid(puff(0, -44, 34, 14, 7), '#FFFFFF')}
    {solid(box(-42, -42, 84, 96, 6), '#FF9F3F')}
    {fill(star(10, 38, 0.7), '#FFF6C8')}
    {shape('M-10 -18L-26 -8L-20 2L-14 -2V22H14V-2L20 2L26 -8L10 -18Q0 -10 -10 -18Z', '#FFFFFF', 4)}
  </>
);
export const suds = [
  [-110, -120, 34],
  [100, -60, 40],
  [-70, 20, 44],
  [60, 90, 30],
  [0, -200, 28],
  [120, -220, 24],
  [-130, 110, 24],
]
  .map(([x, y, r]) => <circle cx={x} cy={y} r={r} fill="#E4F7FFCC" stroke="#FFFFFF" stroke-width="5" />)
  .join('');

// ---------------------------------------------------------------- small things, around their middles

export const gloves =
  stroke('M-26 -30L0 -74L28 -22', 4, '#FFFFFF') +
  dot(0, -74, 7, gold) +
  put(glove, { x: -26, y: 8, turn: 192, scale: 0.9 }) +
  put(glove, { x: 28, y: 18, turn: 170, scale: 0.9, flip: true });
const bag = solid(
  box(-46, -104, 92, 208, 34),
  '#C4413F',
  stroke('M-50 -62H50M-50 62H50', 14, '#3B3560') + fill(star(5, 26), '#FFF3DC'),
  12,
);
export const punchbag = stroke('M-28 -100L0 -134L28 -100', 6) + <circle cy="-140" r="9" {...inked('none', 5)} /> + bag;
/** From a beam, 760 above its middle. */
export const hangingBag = limb('M0 -200V630', '#C8CEDC', 7) + put(punchbag, { y: 760 });

export const phone = put(
  solid(box(-30, -52, 60, 104, 12), '#3B3560') +
    fill(box(-22, -42, 44, 82, 5), '#FFC4E0') +
    put(fill(star(4, 20, 0.35), '#FF3E7E'), { y: -4 }),
  { turn: 10 },
);
export const tongs = put(
  stroke('M0 56q4 26 -22 22', 4) +
    limb('M0 -4V-66', '#DCE3EE', 18) +
    limb('M16 -52L12 0L28 20', '#9AA6BC', 8) +
    limb('M0 4V50', '#FF8FB1', 24) +
    stroke('M-14 -58l28 -8M-14 -42l28 -8M-14 -26l28 -8', 5, wool),
  { turn: 24 },
);
/** The brush is rather large for a face. */
export const brush =
  limb('M0 -6V-60', '#C98A58', 14) +
  solid('M-24 -10H24V26L16 40L8 28L0 42L-8 28L-16 40L-24 26Z', '#2FB85A', fill('M-30 -12H30V6H-30Z', '#C8CEDC'), 3);
export const makeUp = (
  <>
    {solid(box(-54, -58, 108, 62, 10), '#FF8FB1', fill(box(-42, -48, 84, 42, 6), '#E4F7FF'))}
    {solid('M-54 2H54L62 40H-62Z', '#FF8FB1')}
    {['#FFD21E', '#2FB85A', '#2F8FE8'].map((colour, i) => (
      <ellipse cx={-34 + i * 34} cy="20" rx="13" ry="10" {...inked(colour, 3)} />
    ))}
    {stroke('M0 28v22', 7, '#2FB85A')}
    {bold(brush, { x: 40, y: -18, turn: 24, scale: 0.7 })}
  </>
);
export const yarn =
  stroke('M30 34q34 22 54 0', 6, wool) +
  solid(oval(0, 0, 46), wool, stroke('M-44 -10Q-10 -20 16 -44M-40 14Q4 0 34 -32M-26 36Q16 20 44 -12M-2 46Q30 32 44 12', 4, '#C9502A'));
export const needles = both(limb('M-30 20L50 -66', '#E6ECF5', 8) + <circle cx="52" cy="-68" r="8" {...inked(gold, 4)} />);
export const seaChest =
  shadow(190) +
  solid(box(-176, -96, 352, 96, 8), '#3F8F8A', stroke('M-120 -100V0M120 -100V0', 18, gold) + thing('anchor', { size: 64, y: -46 })) +
  solid('M-182 -92L-164 -140H164L182 -92Z', '#5CB0A6');
export const inkPrints = [
  [-40, -20],
  [30, 0],
  [-20, 28],
]
  .map(([x, y]) => (
    <g fill={squidInk} opacity="0.7">
      <ellipse cx={x} cy={y} rx="22" ry="9" />
      <ellipse cx={x + 34} cy={y + 2} rx="10" ry="7" />
    </g>
  ))
  .join('');
export const spareBelt =
  <ellipse rx="74" ry="24" {...inked('none', 40)} /> +
  <ellipse rx="74" ry="24" fill="none" stroke="#FFFFFF" stroke-width="28" /> +
  <ellipse rx="74" ry="24" fill="none" stroke="#F2453D" stroke-width="28" stroke-dasharray="41" />;

export const cat = animalRig('tomcat', {
  pose: 'stand',
  face: 'happy',
  names: { animation: 'idle', full: { move: 'idle', face: 'sleepy' } },
  scale: 0.82,
});
export const lickingCat =
  animal('tomcat', { pose: 'upright', face: 'laugh', scale: 0.82, y: 80 }) + limb('M10 -22Q46 -6 64 -44', '#FF7F9F', 22);
export const cloud = body(puff(0, 0, 44, 42, 9), '#FFFFFF', '', 4, 0.12);
