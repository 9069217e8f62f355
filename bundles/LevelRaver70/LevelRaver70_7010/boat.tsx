/** The boats, around the middle of the gunwale. Ours is a real dragon, and at this hour it is in bed. */
import { around, bold, both, box, dot, effect, fill, limb, person, puff, puppet, put, shape, skins, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { digits } from 'art/things/digits';

const gold = { skin: '#FFC93E', scales: '#E8862A', trim: '#E8383D' };
const silver = { skin: '#CFE3FF', scales: '#7F9FE0', trim: '#5A58D6' };
type Coat = typeof gold;

const scalesOf = ({ scales }: Coat) =>
  stroke(
    times(72, (i) => `M${(i % 24) * 30 - 360 + (Math.floor(i / 24) % 2) * 15} ${26 + Math.floor(i / 24) * 20}q15 20 30 0`),
    4,
    scales,
  );
const hull = (coat: Coat) =>
  solid(
    'M-330 -22Q-280 0 -230 0H230Q290 0 326 -40Q336 70 230 96H-230Q-330 76 -330 -22Z',
    coat.skin,
    scalesOf(coat) + stroke('M-336 -16Q-280 8 -230 8H230Q290 8 332 -34', 20, coat.trim),
  );
const tail = (coat: Coat) => (
  <>
    {solid(
      'M-312 -190Q-366 -210 -360 -270Q-336 -250 -326 -262Q-320 -290 -300 -296Q-298 -262 -284 -256Q-268 -262 -254 -276Q-250 -210 -312 -190Z',
      coat.trim,
    )}
    {solid(
      'M-326 10C-366 -70 -330 -130 -324 -204H-298C-290 -130 -312 -60 -262 10Z',
      coat.skin,
      stroke(
        times(7, (i) => `M-350 ${-20 - i * 26}q30 18 70 0`),
        4,
        coat.scales,
      ),
    )}
  </>
);
const neck = (coat: Coat) =>
  solid(
    'M240 20C290 -50 220 -130 232 -230H304C300 -140 366 -70 318 30Z',
    coat.skin,
    stroke('M304 -230C300 -140 366 -70 318 30', 44, '#FFF3DC') +
      stroke(
        times(8, (i) => `M220 ${-10 - i * 26}q60 22 130 -6`),
        4,
        coat.scales,
      ),
  );
const foam = fill(puff(0, 96, 330, 12, 30), '#D8FFF4', 0.92) + fill(puff(300, 78, 40, 20, 7), '#FFFFFF', 0.92);

// ---------------------------------------------------------------- the head, around its own middle

const brow = [246, -252] as const;
const onHead = (art: string) => put(art, { x: brow[0], y: brow[1] });
const skull = (coat: Coat) =>
  onHead(
    <>
      {solid('M-20 -50L-84 -62L-66 -30L-104 -14L-70 6L-96 40L-54 40L-60 78L-6 50Z', coat.trim)}
      {limb('M-22 -50L-44 -106M-34 -82L-62 -88M16 -54L10 -112M12 -88L34 -104', '#FFF3DC', 14)}
      {solid('M-30 30H84Q92 62 56 66H0Q-30 60 -30 30Z', '#FFF3DC')}
      {solid('M-54 0C-58 -70 44 -78 52 -22Q66 -40 88 -32Q112 -20 102 14Q98 36 70 36H-10Q-52 40 -54 0Z', coat.skin)}
      {dot(84, -10, 6) + dot(66, -8, 5)}
      {shape('M36 36l8 15l8 -15ZM66 36l7 15l8 -17Z', '#FFFFFF', 3)}
      {stroke('M-14 34Q-28 28 -26 14', 5) + dot(8, 14, 11, '#FF9C86')}
    </>,
  );
const eye = (x: number, inner: string) => put(shape(oval(0, 0, 19, 22), '#FFFFFF', 5) + inner, { x, y: -28 });
const eyes = (inner: string) => onHead(eye(26, inner) + eye(-10, inner));
const lid = shape(oval(0, 0, 19, 22), '#F2A832', 5) + stroke('M-15 3Q0 17 15 3', 5);
const pupil = dot(6, 1, 9) + dot(3, -3, 3, '#FFFFFF');
const nightcap = onHead(
  solid(
    'M-44 -46Q-4 -70 40 -56C24 -124 -56 -130 -92 -64Q-66 -80 -52 -70Z',
    '#7FC4FF',
    stroke('M-60 -110L-30 -50M-24 -120L0 -56M10 -116L26 -56', 9, '#FFFFFF'),
  ) + shape(puff(-94, -56, 13, 13, 7), '#FFFFFF', 4),
);
const roar = onHead(
  shape('M-4 34H86Q84 84 40 82Q0 76 -4 34Z', '#8E2440', 5) +
    fill(oval(42, 68, 24, 10), '#FF8FB1') +
    shape('M36 36l8 15l8 -15ZM66 36l7 15l8 -17Z', '#FFFFFF', 3),
);

// ---------------------------------------------------------------- what could help

export const drumstick = put(limb('M-50 0H36', '#B5773F', 13) + solid(oval(44, 0, 21), '#E8383D', '', 4), { turn: 14 });
const pins = (count: number, spread: number) =>
  times(count, (i) =>
    put(stroke('M0 -6V-44', 4, '#F4F7FF') + shape(oval(0, -48, 7), ['#FFD34E', '#7FE8FF', '#FFFFFF'][i % 3], 3), {
      x: (i - (count - 1) / 2) * spread,
      turn: (i - (count - 1) / 2) * 14,
    }),
  );
export const cushion =
  solid(
    'M-54 -26Q0 -40 54 -26Q44 0 54 28Q0 42 -54 28Q-44 0 -54 -26Z',
    '#FF7FB8',
    stroke('M-30 -14L30 16M30 -14L-30 16', 3, '#C94A8A') + dot(0, 1, 7, '#FFD34E'),
  ) + put(pins(4, 17), { y: -10 });
/** What is left to see of a cushion that is sat on. */
const seat =
  solid(box(-58, -16, 116, 30, 14), '#FF7FB8') +
  [-42, -20, 42].map((x) => stroke(`M${x} 0l${x * 0.3} 22`, 3, '#FFFFFF') + shape(oval(x * 1.3, 26, 6), '#7FE8FF', 2)).join('');
export const powder = (
  <>
    {solid(box(-42, -44, 84, 100, 16), '#8C6BE0', fill('M-50 -26H50V40H-50Z', '#FFFFFF'))}
    {thing('muscle', { size: 60, y: 6 })}
    {solid(box(-36, -62, 72, 22, 6), '#2E2A55')}
  </>
);
export const drink =
  solid(
    'M-24 -44H24L32 -30V46H-32V-30Z',
    '#B6F23E',
    fill('M-36 -50H36V-32H-36Z', '#DDE4F2') + shape('M6 -26L-16 4H-2L-8 30L16 -4H2Z', '#E8383D', 3),
    5,
  ) +
  shape(oval(0, -45, 26, 8), '#DDE4F2', 4) +
  limb('M6 -46L12 -72L38 -80', '#FF7FB8', 10);

/** Where they lie. */
export const berths = { drumstick: [288, -204], cushion: [-286, -290], powder: [-262, 176], drink: [300, 184] } as const;
const lying = (art: string, [x, y]: readonly [number, number]) => put(art, { x, y });

/** What floats behind on a rope, and is let go with what lay in it. */
const tub = {
  rope: stroke('M-200 214Q-120 190 -110 96', 5, '#F4E3C8'),
  hull: lying(
    solid('M-76 40H76L64 84H-64Z', '#C98450', stroke('M-40 40v50M0 40v50M40 40v50', 3) + stroke('M-80 64H80', 7, '#5B5570')) +
      fill(puff(0, 86, 74, 7, 12), '#D8FFF4'),
    berths.powder,
  ),
};
const lifebuoy = {
  rope: stroke('M250 224Q150 190 130 96', 5, '#F4E3C8'),
  hull: lying(
    solid(
      'M-62 30Q-62 14 -28 18Q0 38 28 18Q62 14 62 30Q62 62 0 62T-62 30Z',
      '#FFFFFF',
      stroke('M-36 16L-44 60M36 16L44 60', 20, '#E8383D'),
    ) + fill(puff(0, 64, 56, 5, 10), '#D8FFF4'),
    berths.drink,
  ),
};

// ---------------------------------------------------------------- the drummer

const granny = (face: 'suspicious' | 'laughing') =>
  person({
    age: 'grandma',
    hair: 'perm',
    skull: 'round',
    skin: 'fair',
    glasses: 'reading',
    face,
    crop: 'head',
    scale: 0.46,
    x: 170,
    y: -138,
  });
const sleeve = (d: string) => limb(d, '#2FB8B0', 17);
const fist = (x: number, y: number) => shape(oval(x, y, 11), skins.fair, 4);
const beating = (x: number, way: number) =>
  sleeve(`M${x} -88l${way * 24} -4`) +
  put(bold(drumstick, 0.62), { x: x + way * 34, y: -112, turn: -104 + way * 14 }) +
  fist(x + way * 28, -94);
const drum =
  solid(
    'M128 -58Q112 -26 128 8H212Q228 -26 212 -58Z',
    '#E8383D',
    times(5, (i) => dot(138 + i * 16, -36, 4, '#FFD34E')),
  ) + shape(oval(170, -58, 43, 12), '#FFF3DC', 5);

const blades =
  around(3, solid('M0 0Q-26 -40 -12 -74Q10 -82 18 -66Q18 -30 0 0Z', '#F4F7FF', fill('M-30 -90h60v32h-60Z', '#F2545B'), 4)) +
  shape(oval(0, 0, 13), '#FFD34E');
const pennant =
  limb('M-212 0V-404', '#F4E3C8', 9) +
  shape('M-212 -400H-96L-116 -368L-96 -336H-212Z', '#7FE8FF', 5) +
  digits(2, { x: -184, y: -368, scale: 0.8 }) +
  fill('M-162 -382l20 14l-20 14ZM-142 -382l20 14l-20 14Z', '#2E2A55');

const working = {
  drummer: { y: [0, -4, 0] },
  gladDrummer: { y: [0, -6, 0, -6, 0, -6, 0] },
  root10: { turn: [0, -80, 0, -80, 0, -80, 0] },
  root7: { turn: [80, 0, 80, 0, 80, 0, 80] },
  root14: { turn: [0, 720] },
  langhua_21: { turn: [-3, 3, -3] },
  langhua_38: { y: [0, 4, 0] },
  langhua_37: { y: [4, 0, 4] },
  langhua_28: { wide: [1, 1.15, 0.95, 1.15, 1] },
};
/** All that lies behind the crew. */
export const stern = puppet({
  parts: {
    langhua_25: { art: pennant },
    tail: { art: tail(gold) },
    langhua_21: { art: lying(cushion, berths.cushion), joint: berths.cushion },
    tubRope: { art: tub.rope },
    buoyRope: { art: lifebuoy.rope },
    langhua_38: { art: lying(powder, berths.powder) },
    langhua_37: { art: lying(drink, berths.drink) },
    tub: { art: tub.hull },
    buoy: { art: lifebuoy.hull },
    neck: { art: neck(gold) },
    drummer: { art: solid('M136 0Q130 -102 170 -102T204 0Z', '#2FB8B0') + granny('suspicious') },
    gladDrummer: { art: granny('laughing') },
    drum: { art: drum },
    langhua_23: { art: sleeve('M142 -88L130 -68L154 -64M198 -88L210 -68L186 -64') + fist(156, -64) + fist(184, -64) },
    root10: { art: beating(142, -1), joint: [142, -88] },
    root7: { art: beating(198, 1), joint: [198, -88] },
    langhua_28: {
      art: shape(puff(-346, 44, 34, 24, 7), '#C4E86A', 4) + shape(puff(-346, 96, 20, 15, 6), '#C4E86A', 4),
      joint: [-310, 50],
    },
    root14: { art: bold(blades, 0.85), at: [-312, -128] },
  },
  animations: { animation: { duration: 1.2, even: true, parts: working } },
});

const nod = { head: { turn: [-3, 2, -3] }, foam: { x: [0, -10, 0] } };
/** All that lies before the crew. */
export const prow = puppet({
  parts: {
    hull: { art: hull(gold) },
    pins: { art: [-206, -78, 50].map((x) => put(seat, { x })).join('') },
    bite: { art: shape('M-316 20l22 -2l-4 16l20 2l-8 16l16 10l-16 10l4 14Q-308 66 -316 20Z', '#0C5F60', 4) },
    foam: { art: foam },
    head: { joint: [266, -200] },
    blaze: { on: 'head', art: effect('flame', { x: 322, y: -306, scale: 0.75, turn: 8 }) },
    skull: { on: 'head', art: skull(gold) },
    eyes: {
      on: 'head',
      art: { shut: eyes(lid), open: eyes(pupil), glad: eyes(shape(oval(0, 0, 19, 22), gold.skin, 5) + stroke('M-12 6Q0 -14 12 6', 6)) },
    },
    jaw: { on: 'head', art: { open: roar }, shows: '' },
    nightcap: { on: 'head', art: nightcap },
    snore: { on: 'head', art: onHead(stroke('M54 -84h18l-18 20h18M66 -126h24l-24 26h24', 6, '#FFFFFF')) },
    langhua_22: { on: 'head', art: lying(drumstick, berths.drumstick) },
    medal: {
      art: stroke('M236 -150Q290 -96 318 -150', 12, '#4C9BE8') + solid(oval(286, -92, 34), '#FFE566') + digits(1, { x: 286, y: -92 }),
    },
  },
  animations: {
    animation: { duration: 3, parts: { ...nod, head: { turn: [9, 4, 9] }, snore: { y: [0, -12, 0] } } },
    awake: { duration: 2.4, parts: nod, show: { eyes: { 0: 'open', 2.25: 'shut' } } },
    talk: { duration: 0.36, parts: nod, show: { eyes: { 0: 'open' }, jaw: { 0: 'open', 0.2: '' } } },
    glad: { duration: 0.8, parts: { head: { turn: [-12, -4, -12] } }, show: { eyes: { 0: 'glad' }, jaw: { 0: 'open' } } },
  },
});

/** It turns out to have had them all along. */
export const wing = solid(
  'M0 0Q-10 -170 -150 -250Q-140 -200 -210 -190Q-170 -150 -230 -110Q-170 -90 -190 -30Q-100 -50 0 0Z',
  '#FF6A4A',
  stroke('M0 0L-200 -186M0 0L-220 -110M0 0L-180 -36', 6, '#FFC93E'),
);
export const spray = both(fill(puff(170, 0, 130, 26, 14), '#D8FFF4', 0.9)) + fill(puff(0, 6, 130, 34, 12), '#FFFFFF', 0.95);

// ---------------------------------------------------------------- the others

export const rivalScale = 0.6;
const shades = onHead(
  shape('M-34 -44H50V-26Q46 -6 26 -8Q10 -10 8 -28Q4 -6 -14 -8Q-34 -10 -34 -28Z', '#2E2A55', 4) +
    stroke('M-22 -36l-4 10M22 -36l-4 10', 4, '#FFFFFF'),
);
export const rivalBoat = puppet({
  scale: rivalScale,
  parts: { hull: { art: tail(silver) + neck(silver) + hull(silver) + foam }, head: { art: skull(silver) + shades, joint: [266, -200] } },
  animations: { animation: { duration: 1.2, parts: { head: { turn: [-6, 2, -6] } } } },
});
