/** What she owns, each thing followed by what a lucky knot makes of it. */
import { animal, bold, both, box, dot, effect, fill, ink, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { times } from 'art/places/brush';
import { bossHead, couple, withPizza } from './people';

export const red = '#E8303F';
export const gold = '#FFD34E';

const loop = (x: number, y: number, radius: number) =>
  <circle cx={x} cy={y} r={radius} fill="none" stroke={ink} stroke-width={16} /> +
  <circle cx={x} cy={y} r={radius} fill="none" stroke="#FF5A5A" stroke-width={10} />;
export const knot = (
  <>
    {loop(0, -68, 13) + both(loop(52, -14, 17) + loop(29, -43, 11) + loop(29, 15, 11))}
    {shape('M-10 40H10L20 86H-20Z', red, 4) + stroke('M-6 56L-8 84M6 56L8 84', 3, '#A01830')}
    {shape(box(-11, 28, 22, 18, 6), gold, 4)}
    {put(shape(box(-31, -31, 62, 62, 8), red, 5) + stroke('M-10 -28V28M10 -28V28M-28 -10H28M-28 10H28', 3, gold), { y: -14, turn: 45 })}
  </>
);

/** The paper cut for weddings. */
export function happiness(scale: number) {
  const half = stroke('M4 -28H34M19 -36V-19M8 -19H30M9 -10H29V0H9ZM13 0V9M25 0V9M0 9H36M9 19H29V31H9Z', 4.5, gold);
  return bold(shape(box(-54, -54, 108, 108, 54), red, 5) + both(half), scale);
}
const rosette = shape(puff(0, 0, 28, 28, 8), red, 5) + shape(puff(0, 0, 13, 13, 6), '#FF6A6A', 4);

// ---------------------------------------------------------------- the wardrobe

export const wardrobe = (
  <>
    {both(limb('M100 -20V-4', '#C98A58', 18))}
    {solid(box(-128, -470, 256, 452, 12), '#FFF8EC')}
    {shape(box(2, -446, 114, 404, 4), '#6A4A7A', 5) + limb('M6 -232H112M6 -120H112', '#E0B080', 12)}
    {solid(box(-116, -446, 116, 404, 4), '#6FB4F0', shape(box(-98, -426, 80, 364, 8), '#98CEF8', 4))}
    {limb('M-122 -452H150M-122 -36H150', '#A9A6C4', 8)}
  </>
);
export const slidingDoor = (
  <>
    {solid(box(0, -446, 118, 404, 4), '#6FB4F0', shape(box(30, -426, 72, 364, 8), '#98CEF8', 4))}
    {shape(box(9, -290, 13, 84, 6), '#3F6AB0', 4)}
    {stroke('M46 -270l18 22l-18 22M70 -270l18 22l-18 22', 8, '#FFFFFF')}
    {[24, 94].map((x) => shape(box(x - 9, -460, 18, 18, 9), gold, 4))}
    {shape('M116 -150Q140 -140 134 -96L118 -100Z', red, 4)}
  </>
);
export const socks = thing('socks', { size: 70, x: -64, y: -420, turn: 12 }) + thing('sunHat', { size: 110, x: 30, y: -496 });
export const garland =
  both(limb('M0 0Q66 46 124 0', red, 20) + shape('M116 -6H138L144 96L128 82L112 96Z', red, 5)) + put(rosette, { scale: 1.2 });
export const oldBox = (
  <>
    {limb('M-30 -50a14 14 0 1 1 22 0', '#8C6BE0', 9) + limb('M4 -50a15 17 0 1 1 24 0', '#5CC46B', 9)}
    {solid(box(-44, -52, 88, 52, 6), '#C8A888', stroke('M-44 -34H44', 4) + shape(box(-7, -40, 14, 16, 3), '#D8D8E8', 3))}
  </>
);
export const jewels = (
  <>
    {solid(box(-46, -104, 92, 60, 12), red, fill(box(-36, -94, 72, 50, 8), '#FFE8C0'))}
    {limb('M-34 -48a18 22 0 1 1 28 0', gold, 11) + thing('gem', { size: 46, x: 20, y: -64 })}
    {solid(box(-48, -48, 96, 48, 6), red, dot(0, -26, 11, gold))}
    {limb('M-40 -46Q-30 -8 -12 -46', gold, 8)}
    {effect('sparkles', { scale: 0.4, x: 26, y: -116 })}
  </>
);
export const veil = (
  <>
    {times(5, (i) => limb(`M${-44 + i * 22} ${40 + (i % 4 ? 8 : 0)}v22`, gold, 8))}
    {solid('M0 -62C30 -60 44 -10 54 40Q0 62 -54 40C-44 -10 -30 -60 0 -62Z', red, stroke('M-54 30Q0 52 54 30', 7, gold))}
    {put(happiness(0.44), { y: -2 })}
  </>
);

// ---------------------------------------------------------------- the bed, from its foot

const bedstead = (colour: string) => solid('M-140 -120V-270Q0 -370 140 -270V-120Z', colour) + both(limb('M150 -30V-4', '#C98A58', 20));
export const bed = (
  <>
    {bedstead('#9FE0C8')}
    {solid('M-136 -190H136L172 -70V-24H-172V-70Z', '#FFFFFF', stroke('M-172 -70H172', 4, '#C8C4DC'))}
    {put(solid(box(-58, -32, 116, 64, 24), '#FFF6C8'), { x: 56, y: -216, turn: 16 })}
    {put(solid(box(-52, -28, 104, 56, 22), '#FFF6C8'), { x: -66, y: -200, turn: -8 })}
    {solid(
      'M-146 -140Q-90 -170 -40 -136Q20 -176 120 -150L150 -84Q60 -56 10 -66Q-20 -6 -90 -18Q-150 0 -178 -34Z',
      '#A890F0',
      times(18, (i) => dot(-156 + (i % 6) * 52 + (Math.floor(i / 6) % 2) * 26, -136 + Math.floor(i / 6) * 46, 9, '#FFFFFF')) +
        stroke('M-40 -136Q-30 -100 10 -66', 5, '#7A60C8'),
    )}
    {thing('alarmClock', { size: 74, x: -76, y: -246, turn: -28 })}
  </>
);
export const bridalBed = (
  <>
    {bedstead('#B8203A') + stroke('M-122 -200V-260Q0 -346 122 -260V-200', 6, gold) + put(happiness(0.6), { y: -274 })}
    {both(solid(box(10, -232, 116, 58, 22), '#FF8A8A', thing('heart', { size: 30, x: 68, y: -206 })))}
    {solid(
      'M-138 -186H138L176 -70V-16H-176V-70Z',
      red,
      stroke('M-176 -70H176M-176 -30H176', 6, gold) + times(11, (i) => dot(-150 + i * 30, -50, 6, gold)),
    )}
    {both(bold(animal('duck', { face: 'happy' }), { x: -50, y: -160, scale: 0.5 }))}
  </>
);

// ---------------------------------------------------------------- on the wall

const print = box(-66, -78, 132, 156, 6);
const framed = (colour: string, ground: string, art: string) => inside(print, fill(print, ground), art) + limb(print, colour, 13);
export const photo = framed(
  '#FFFFFF',
  '#FFC8DC',
  put(withPizza, { x: -18, y: 80 }) + thing('pizza', { size: 72, x: 32, y: 40, turn: -20 }),
);
export const weddingPhoto = framed(gold, '#FF7A7A', put(couple, { y: 80 }) + thing('heart', { size: 36, y: -50 }));

const opening = box(-84, -96, 168, 192, 4);
export const window = (
  <>
    {inside(
      opening,
      fill(opening, wash(['#5CB8FF', '#D0F4FF'])),
      fill(puff(-30, -40, 40, 16, 8), '#FFFFFF'),
      fill(puff(50, 96, 70, 50, 10), '#6CCB6A'),
      fill(puff(-56, 110, 56, 44, 9), '#4FB060'),
    )}
    {limb(opening, '#FFFFFF', 13)}
    {both(shape('M88 -96L116 -116V116L88 96Z', '#D8F2FF', 5) + stroke('M88 0H116', 4))}
    {solid(box(-104, 94, 208, 18, 6), '#FFFFFF', '', 4)}
  </>
);
export const curtains = (
  <>
    {both(
      solid('M20 -120H124V130H84Q96 70 96 40Q36 0 20 -120Z', red, stroke('M66 -110Q70 -30 104 30', 4, '#B01C34')) +
        limb('M94 42H124', gold, 11),
    )}
    {times(4, (i) => shape(`M${-128 + i * 64} -126h64v16a32 24 0 0 1 -64 0Z`, i % 2 ? gold : red, 5))}
  </>
);
/** He has taken the call. */
export const magpie =
  bold(animal('bird', { face: 'angry' }), 0.8) +
  put(shape(box(-13, -24, 26, 48, 6), '#33304E', 4) + fill(box(-8, -18, 16, 34, 2), '#8FE8FF'), { x: 38, y: -56, turn: 14 });

// ---------------------------------------------------------------- on the floor

export const snacks = (
  <>
    {shadow(56, 14, -22) + shadow(66, 20, 92) + shadow(34, 258, 76)}
    {thing('bubbleTea', { size: 70, x: 46, y: -56, turn: 10 }) + thing('popcorn', { size: 92, x: -4, y: -62, turn: -14 })}
    {[
      [-26, -4],
      [8, 2],
      [46, -6],
    ].map(([x, y]) => shape(puff(x, y, 7, 6, 5), '#FFF6C8', 3))}
    {shape('M-26 52L-32 12H68L62 52Z', '#F0CC9C', 5) + shape('M-42 92L-26 52H62L80 92Z', '#E0B080', 5)}
    {shape('M18 72L60 66C56 54 -22 52 -24 72S40 94 56 80Z', gold, 4) + dot(-6, 70, 6, red) + dot(20, 81, 5, red) + dot(26, 64, 5, red)}
    {thing('gamepad', { size: 76, x: 252, y: 52, turn: -14 })}
  </>
);
const balloon = (x: number, y: number, colour: string, turn: number) =>
  put(
    shape('M0 36L-8 48H8Z', colour, 4) +
      solid('M0 -40C44 -40 42 24 0 38C-42 24 -44 -40 0 -40Z', colour, stroke('M-18 -14Q-14 -26 -4 -27', 6, '#FFFFFF')),
    { x, y, turn },
  );
export const balloons = [
  [14, -96, gold, -14],
  [40, -44, red, 16],
  [16, 8, '#FF9CB8', -30],
  [36, 72, red, 40],
  [262, -110, red, 10],
  [270, -40, '#FF9CB8', 24],
  [252, 36, gold, -20],
]
  .map(([x, y, colour, turn]) => balloon(+x, +y, `${colour}`, +turn))
  .join('');

export const phone = put(
  solid(box(-32, -54, 64, 108, 12), '#33304E', fill(box(-24, -44, 48, 84, 5), '#BFF0FF'), 4) + thing('letter', { size: 38 }),
  { turn: -16 },
);
export const buzz =
  both(stroke('M52 -24Q62 0 52 24M66 -34Q80 0 66 34', 5)) +
  shape(box(6, -70, 30, 30, 15), red, 4) +
  stroke('M21 -63V-55M21 -48v0', 5, '#FFFFFF');
export const message = (
  <>
    {solid(box(-320, -160, 640, 320, 40), '#33304E', fill(box(-292, -140, 584, 280, 20), '#DDF2F8'))}
    {put(bossHead, { x: -196, y: 138 })}
    {shape('M-70 -110H256Q276 -110 276 -90V90Q276 110 256 110H-70Q-90 110 -90 90V30L-116 14L-90 -2V-90Q-90 -110 -70 -110Z', '#FFFFFF', 5)}
  </>
);
export const anger = effect('anger', { scale: 0.5 });
