/** Evening in the back street: a wall with four windows, one of them on fire. Wider than the screen: it can be panned. */
import { animal, both, box, clear, effect, fill, ink, inked, limb, puppet, shadow, solid, stroke, thing, wash } from 'art';
import { band, brushwork, dice, halo, motes, slab, times, vignette } from 'art/places/brush';
import { frame, lit, painted, shaded, tone } from 'art/places/light';
import { sky } from 'art/places/nature';
import { house, skyline } from 'art/places/town';

// ---------------------------------------------------------------- painted

/** Where wall and pavement meet. */
const kerb = 1030;
const plaster = '#F2B49A';
const stone = '#F9DCC6';
const paving = '#C9B3D0';

/** Bricks that show through, here and there. */
const bricks = (isThere: (row: number, i: number) => boolean) =>
  times(34, (row) => times(9, (i) => (isThere(row, i) ? `M${i * 100 + (row % 2) * 50 - 180} ${row * 36 - 190}h88v26h-88Z` : '')));

const wall = () => (
  <>
    {slab(-180, -220, 900, kerb + 220, plaster, { round: 0 })}
    <path fill={clear(shaded(tone(plaster), 0.5), 0.22)} d={bricks((row, i) => (row * 7 + i * 5) % 6 === 0)} />
    <path fill={clear(lit(tone(plaster), 0.6), 0.3)} d={bricks((row, i) => (row * 5 + i * 7) % 9 === 0)} />
    {brushwork(-170, -190, 860, 1180, [lit(tone(plaster), 0.6), shaded(tone(plaster), 0.4)], {
      count: 12,
      length: 420,
      thick: 34,
      turn: 1.4,
      strength: 0.08,
    })}
    {slab(690, -220, 34, kerb + 220, stone, { round: 0 })}
    {[486, 756].map((y) => slab(-180, y, 910, 20, stone, { round: 3 }))}
  </>
);

/** Nobody at home, officially. */
const darkWindow = (x: number, y: number, width: number, height: number) => (
  <>
    {slab(x - 10, y - 10, width + 20, height + 20, '#F3D9C4', { round: 6 })}
    <rect x={x} y={y} width={width} height={height} fill={wash(['#6E5A9C', '#A9739A'], 'slant')} />
    {times(7, (i) => (
      <rect x={x} y={y + 8 + (i * height) / 7} width={width} height={5} fill={clear('#FFE3D0', 0.16)} />
    ))}
    {slab(x - 18, y + height + 8, width + 36, 14, '#F3D9C4', { round: 4 })}
  </>
);

const pavement = () => {
  const joints = times(15, (i) => `M${i * 110 - 330} ${kerb}L${(i * 110 - 705) * 2.1 + 375} 1540`);
  const rows = [1070, 1130, 1216, 1330].map((y) => `M-180 ${y}H930`).join('');
  return (
    <>
      {band(kerb, frame.bottom - kerb, wash([lit(tone('#D9C3D6'), 0.35), tone(paving), shaded(tone(paving), 0.4)]))}
      <path d={joints + rows} fill="none" stroke={clear(shaded(tone(paving), 0.6), 0.28)} stroke-width="4" />
    </>
  );
};

export const street = painted('evening', 'outdoors', () => (
  <>
    {sky({ horizon: 900, seed: 4 })}
    {skyline(940, 420, { far: 0.55, seed: 3, from: 640 })}
    {band(920, 120, wash([tone('#E3B9C8', 0.4), tone(paving)]))}
    {house(752, kerb, 260, 400, { wall: '#F8E0B8', roof: '#7C74C8', floors: 2, shop: '#4FB0A8' })}
    {wall()}
    {darkWindow(285, 822, 130, 140)}
    {band(470, kerb - 470, wash([clear('#5A2E86', 0), clear('#5A2E86', 0.42)]))}
    {slab(-180, kerb - 40, 904, 42, '#B98AA0', { round: 0 })}
    {pavement()}
    {halo(350, 330, 640, '#FFAA52', 0.85, 500)}
    {halo(360, 1140, 420, '#FFD9A0', 0.5, 130)}
    {vignette(0.36)}
  </>
));

/** It rises to the upper right and widens; the light side of every billow looks to the fire. */
export const smoke = painted('evening', 'outdoors', () => {
  const roll = dice(12);
  const billows = Array.from({ length: 46 }, (_, i) => {
    const up = 1 - i / 46;
    return [roll(-1, 1) * (90 + up * 190) + 350 + up * 110, 214 - up * 330, roll(54, 84) + up * 60];
  });
  return (
    <>
      {billows.map(([x, y, r]) => (
        <>
          {halo(x, y, r * 1.25, '#4E3268', 0.62, r)}
          {halo(x - r * 0.2, y + r * 0.24, r * 0.62, y > 90 ? '#F09A7A' : '#A878A0', 0.34, r * 0.4)}
        </>
      ))}
      {motes(30, { colour: '#FFD27A', size: 7, strength: 1, from: 60, to: 600, seed: 9 })}
    </>
  );
});

// ---------------------------------------------------------------- her window

const room = (
  <>
    {solid(box(-142, -124, 284, 246, 8), '#FFF0DC')}
    {painted('day', 'indoors', () => (
      <rect x="-122" y="-104" width="244" height="206" fill={wash(['#8A2F3F', '#F2683C', '#FFC04A'])} />
    ))}
    {stroke(box(-122, -104, 244, 206, 4), 6)}
  </>
);
const sill = solid(box(-156, 106, 312, 26, 8), '#F7DCC0');

/** Where each flame stands, its size, and how often it licks in one round. */
const flames: [x: number, y: number, size: number, often: number][] = [
  [-76, 112, 1.05, 3],
  [80, 112, 1.1, 2],
  [0, 119, 1.4, 2],
  [-114, 2, 0.76, 4],
  [118, 2, 0.8, 3],
];
const lick = (often: number, much: number) => Array.from({ length: often * 2 + 1 }, (_, i) => (i % 2 ? 1 + much : 1));

const burning = flames.map(([x, y, size, often], i) => ({
  name: `flame${i}`,
  part: { art: effect('flame', { scale: size, y: -78 * size, flip: i % 2 === 1 }), at: [x, y] as const },
  play: { tall: lick(often, 0.13), wide: lick(often, -0.06), turn: i % 2 ? [-3, 3, -3] : [3, -3, 3] },
}));

export const fire = puppet({
  parts: { room: { art: room }, ...Object.fromEntries(burning.map(({ name, part }) => [name, part])), sill: { art: sill } },
  animations: { animation: { duration: 1.7, parts: Object.fromEntries(burning.map(({ name, play }) => [name, play])) } },
});

// ---------------------------------------------------------------- what hangs on the wall

export const airConditioner = puppet({
  parts: {
    case: {
      art: (
        <>
          {both(limb('M50 30V44', '#7F89A8', 14))}
          {solid(box(-74, -52, 148, 84, 12), '#F1EEF7', <circle cx="-26" cy="-10" r="32" {...inked('#8E97BC', 5)} />)}
          {stroke('M24 -30H58M24 -14H58M24 2H58', 5, '#B3B9D2')}
        </>
      ),
    },
    fan: { art: stroke('M0 -30V30M-30 0H30M-22 -22L22 22M-22 22L22 -22', 4.5, '#E4E8F4'), at: [-26, -10] },
  },
  animations: { animation: { duration: 1.1, even: true, parts: { fan: { turn: [0, 90] } } } },
});

export const flowerBox = (
  <>
    {both(limb('M64 34V48', '#7F89A8', 13))}
    {solid(box(-92, -14, 184, 52, 8), '#C8785A', stroke('M-70 12H70', 5, '#9C5444'))}
    {both(solid('M10 -14C14 -40 44 -44 50 -14Z', '#5FAE55'))}
    {solid('M-24 -14C-20 -48 20 -48 24 -14Z', '#74C060')}
  </>
);

export const clothesLine = (
  <>
    {both(limb('M104 -26V10', '#7F89A8', 14))}
    {stroke('M-104 -6H104', 6)}
  </>
);
/** What the sheet was too polite to show. */
export const underpants = thing('underpants', { size: 104 });

/** The cable's. */
export const nail = <circle r="9" {...inked('#7F89A8', 5)} />;

export const bucket = (
  <>
    {shadow(58)}
    {solid('M-50 -84H50L40 -2H-40Z', '#5FA8E8', stroke('M-52 -58H52', 5, '#3D78B8'))}
    <ellipse cy="-84" rx="50" ry="13" {...inked('#BFE9FF')} />
    {effect('splash', { y: -92, scale: 0.3 })}
  </>
);

export const sadBee = animal('bee', { face: 'sad', scale: 0.9 });

/** Somebody is at home after all, and misses nothing. */
export const peeper = puppet({
  parts: {
    gap: { art: fill('M-50 0Q0 -34 50 0Q0 30 -50 0Z', '#3A2858') },
    eyes: {
      art: {
        open: both(
          <>
            <ellipse cx="17" cy="-1" rx="13" ry="12" fill="#FFF6EC" />
            <circle cx="17" cy="-6" r="5.5" fill={ink} />
          </>,
        ),
        shut: both(stroke('M6 0Q17 6 28 0', 4, '#FFF6EC')),
      },
    },
    slats: { art: stroke('M-56 -4Q0 -40 56 -4M-56 4Q0 38 56 4', 7, '#B79AC8') },
  },
  animations: {
    animation: {
      duration: 4.6,
      parts: { eyes: { x: [0, -7, -7, 7, 7, 7, 0, 0] } },
      show: { eyes: { 0: 'open', 2: 'shut', 2.14: 'open', 4.2: 'shut', 4.34: 'open' } },
    },
  },
});
