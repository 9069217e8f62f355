/** The valley, the yard's ground, and house and outhouse in straw and in gold. Buildings stand on 0, 0. */
import { around, both, box, dot, effect, fill, inked, limb, mix, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, dice, halo, slab, times } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud } from 'art/places/nature';

export const gold = '#FFC83D';
export const vermilion = '#E0403C';
export const jade = '#2FB090';
const cobalt = '#3C70DC';
const straw = '#D0AC60';
const timber = '#8A6444';

const peak = (x: number, tall: number, wide: number, colour: string) =>
  fill(
    `M${x - wide} 720Q${x - wide * 0.7} ${720 - tall * 0.5} ${x - wide * 0.5} ${720 - tall * 0.82}Q${x} ${720 - tall * 1.18} ${x + wide * 0.46} ${720 - tall * 0.8}Q${x + wide * 0.66} ${720 - tall * 0.4} ${x + wide} 720Z`,
    wash([colour, mix(colour, '#F4F8D8', 0.75)]),
  );

export const valley = painted('day', 'outdoors', () => (
  <>
    {band(-200, 940, wash(['#3CB4D8', ['#9CE4E0', 0.5], '#FFF4C0']))}
    {cloud(60, 150, 300) + cloud(720, 240, 280, { seed: 3 }) + cloud(400, -60, 320, { seed: 5 })}
    {[-110, 130, 420, 640, 880].map((x, i) => peak(x, 400 + ((i * 70) % 130), 130, '#6CB8B8'))}
    {[-190, 40, 560, 790].map((x, i) => peak(x, 290 + ((i * 50) % 120), 120, '#3C9C80'))}
  </>
));

// ---------------------------------------------------------------- the ground and its wall, from the stage's upper left corner

export const mud = painted('day', 'outdoors', () => {
  const roll = dice(6);
  return (
    <>
      {times(40, (i) => stroke(`M${i * 28 - 170} 724l${roll(-8, 8)} ${roll(-96, -66)}`, 13, i % 2 ? '#A89058' : '#8C7C4C'))}
      {stroke('M-175 676Q300 664 925 680', 6, '#6C5838')}
      {band(716, 820, wash(['#E4C488', '#B88850']))}
      {brushwork(-175, 730, 1100, 790, ['#FFF0C0', '#8C5838'], { count: 22, strength: 0.2 })}
      {times(14, () => stroke(`M${roll(-150, 860)} ${roll(800, 1500)}l26 8l16 -10l28 10m-28 -10l4 -14`, 3, '#8C603C90'))}
      {times(26, () => stroke(`M${roll(-160, 900)} ${roll(760, 1500)}l-7 -14m9 14l1 -18m3 18l8 -13`, 4, '#94984C'))}
    </>
  );
});

export const paving = painted('day', 'outdoors', () => (
  <>
    {slab(-175, 624, 1100, 96, '#FBF0E8', { round: 0 })}
    {band(608, 22, cobalt) + times(46, (i) => dot(i * 24 - 166, 630, 11, '#2C54B0'))}
    {band(716, 820, wash(['#FFF0B0', '#F4B840']))}
    {stroke(
      times(10, (i) => `M-175 ${750 + i * 36 + i * i * 5.4}H925`) +
        times(17, (i) => `M${375 + (i - 8) * 76} 716L${375 + (i - 8) * 190} 1540`),
      4,
      '#D8942890',
    )}
    {times(12, (i) => halo(((i * 277) % 1050) - 150, 800 + ((i * 191) % 680), 70, '#FFFFFF', 0.6, 16))}
    {fill('M300 716H420L560 1540H200Z', vermilion)}
    {stroke('M312 716L228 1540M408 716L532 1540', 7, '#FFE27A')}
  </>
));

// ---------------------------------------------------------------- roofs, above the middle of their eaves

const thatch = (half: number, tall: number, more = '') =>
  solid(
    `M${-half} 0Q${-half * 0.84} ${-tall * 0.6} ${-half * 0.62} ${-tall}Q0 ${-tall * 0.86} ${half * 0.62} ${-tall}Q${half * 0.84} ${-tall * 0.6} ${half} 0${times(12, (i) => `l${-half / 12} ${i % 3 ? 12 : 20}l${-half / 12} ${i % 3 ? -12 : -20}`)}Z`,
    straw,
    stroke(
      times(13, (i) => `M${(i - 6) * half * 0.1} ${-tall * (i % 2 ? 0.8 : 0.5)}l${(i - 6) * half * 0.025} ${tall * 0.36}`),
      4,
      '#94743C',
    ) + more,
  );

const tiles = (half: number, tall: number) => (
  <>
    {shape(box(-half * 0.8, -6, half * 1.6, 26, 4), '#FBF6F2', 5) + times(7, (i) => dot((i - 3) * half * 0.22, 10, 5, vermilion))}
    {solid(
      `M${-half * 0.56} ${-tall}H${half * 0.56}Q${half * 0.7} ${-tall * 0.3} ${half + 10} ${-tall * 0.46}Q${half * 0.94} 0 ${half * 0.7} 0H${-half * 0.7}Q${-half * 0.94} 0 ${-half - 10} ${-tall * 0.46}Q${-half * 0.7} ${-tall * 0.3} ${-half * 0.56} ${-tall}Z`,
      cobalt,
      stroke(
        times(13, (i) => `M${(i - 6) * half * 0.09} ${-tall}Q${(i - 6) * half * 0.1} ${-tall * 0.4} ${(i - 6) * half * 0.145} 0`),
        5,
        '#78B0FF',
      ),
    )}
    {limb(`M${-half * 0.56} ${-tall - 18}q-4 18 16 18H${half * 0.56 - 16}q20 0 16 -18`, gold, 15)}
  </>
);

// ---------------------------------------------------------------- the house

export const cottage = (
  <>
    {shadow(230)}
    {solid('M-196 0L-186 -220H190L200 0Z', '#C8A080', stroke('M-190 -60l30 8l10 -20l24 6M150 -200l-10 30l20 14l-8 24', 4, '#7C5840'))}
    {shape('M-30 0L-26 -160L58 -166L62 0Z', '#54382C')}
    {shape('M-150 -176L-74 -170L-76 -108L-152 -112Z', '#54382C') + limb('M-112 -172V-112M-150 -144L-76 -138', timber, 9)}
    {times(4, (i) => thing('chilli', { size: 38, x: 120, y: i * 26 - 176, turn: i % 2 ? 30 : -40 }))}
    {limb('M228 0L186 -190', timber, 15)}
    {put(thatch(240, 160, shape('M-110 -90l30 -16l20 12l26 -6l-6 36l-40 10l-28 -12Z', '#54382C', 4)), { y: -208, turn: -2 })}
    {thing('umbrella', { size: 110, x: -72, y: -336, turn: -10 })}
    {thing('rock', { size: 46, x: 90, y: -290 })}
  </>
);

export const palace = (
  <>
    {shadow(250)}
    {solid('M-130 -350H130V-260H-130Z', vermilion) + shape(box(-46, -330, 92, 46, 6), '#2C54B0', 5) + thing('crown', { size: 44, y: -306 })}
    {put(tiles(190, 74), { y: -352 })}
    {solid('M-190 -190H190V-30H-190Z', '#A82830')}
    {[-126, 0, 126].map((x) =>
      put(
        shape(box(-42, -160, 84, 120, 4), '#FFE9A0', 4) +
          stroke('M-21 -160V-40M0 -160V-40M21 -160V-40M-42 -130H42M-42 -100H42M-42 -70H42', 3, vermilion),
        { x },
      ),
    )}
    {[-190, -63, 63, 190].map((x) => limb(`M${x} -36V-186`, vermilion, 24))}
    {put(tiles(256, 76), { y: -200 })}
    {solid('M-226 -36H226V0H-226Z', '#FBF6F2', stroke('M-226 -18H226', 3, '#C8C0D0'))}
    {both(thing('lantern', { size: 64, x: 228, y: -164 }))}
  </>
);

// ---------------------------------------------------------------- the outhouse

const sign = (colour: string) => shape(box(-30, -26, 60, 52, 8), colour, 5) + thing('toiletPaper', { size: 42 });
const rail = (colour: string) => limb('M-168 -224H70', colour, 11);
export const shed = (
  <>
    {shadow(110)}
    {solid('M-86 0V-260H86V0Z', '#A08058', stroke('M-72 -260V0M72 -260V0', 3))}
    {put(thatch(122, 96), { y: -256, turn: 2 })}
    {put(sign('#E8DCC0'), { y: -296, turn: -8 })}
    {rail('#6C6878')}
  </>
);
export const pavilion = (
  <>
    {shadow(110)}
    {solid('M-84 0V-260H84V0Z', '#A82830')}
    {both(limb('M78 -8V-250', vermilion, 22))}
    {shape('M-14 -350L0 -384L14 -350Z', gold, 5) + <circle cy="-386" r="13" {...inked(jade, 5)} />}
    {put(tiles(124, 84), { y: -264 })}
    {put(sign('#2C54B0'), { y: -304 })}
    {rail(gold)}
  </>
);

/** Doors hang on two rollers, and an arrow is cut into them. Around their middle. */
const door = (colour: string, pattern: string) => (
  <>
    {solid(box(-60, -104, 120, 208, 4), colour, pattern)}
    {shape('M-38 -30L-10 -54V-40H30V-20H-10V-6Z', '#FFF3DC', 4) + shape(box(38, 0, 10, 46, 5), '#54382C', 3)}
    {both(limb('M36 -98V-116', '#9C9CB0', 9) + <circle cx="36" cy="-122" r="10" {...inked('#C3CADB', 4)} />)}
  </>
);
export const plankDoor = door('#C4A470', stroke('M-30 -104V104M0 -104V104M30 -104V104', 3, '#84643C'));
export const lacquerDoor = door(
  vermilion,
  times(18, (i) => dot((i % 3) * 32 - 36, Math.floor(i / 3) * 32 - 78, 6, gold)),
);
export const inside = shape(box(-64, -214, 128, 214, 4), '#48343C') + fill('M-61 -70H61V-3H-61Z', '#7C6450');
export const latrine = (
  <>
    <ellipse cy="-38" rx="36" ry="20" {...inked('#241820', 4)} />
    {both(shape('M22 -66H44L56 -8H28Z', '#C4A470', 4))}
    {effect('smell', { scale: 0.5, y: -106 })}
    {thing('leaf', { size: 40, x: 36, y: -170 })}
  </>
);
export const goldenToilet = (
  <>
    {halo(0, -100, 84, '#FFE27A', 0.9)}
    {solid('M-44 -84V-170L-26 -152L0 -192L26 -152L44 -170V-84Z', gold) +
      shape(box(-28, -142, 56, 54, 14), vermilion, 4) +
      dot(0, -160, 6, jade)}
    {solid('M-50 -72H50Q48 -36 22 -30L30 -6H-30L-22 -30Q-48 -36 -50 -72Z', gold, thing('gem', { size: 24, y: -42 }))}
    <ellipse cy="-74" rx="52" ry="17" {...inked('#FFE9A0', 5)} />
    <ellipse cy="-74" rx="32" ry="8" {...inked('#8FD8FA', 4)} />
  </>
);

// ---------------------------------------------------------------- fireworks

export const firework = (colour: string) =>
  halo(0, 0, 110, '#FFFFFF', 0.7) +
  around(12, stroke('M0 -28V-72', 8, colour) + dot(0, -92, 7, '#FFF6DC')) +
  put(around(12, dot(0, -56, 5, '#FFFFFF')), { turn: 15 });
