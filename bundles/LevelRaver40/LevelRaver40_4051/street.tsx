/** A blue house in the back street: three floors, one window on fire, and below it a cactus shop. Wider than the screen: it can be panned. */
import { animal, body, both, box, clear, dot, effect, fill, inked, limb, puppet, put, shadow, solid, stroke, thing, wash } from 'art';
import { band, contact, dice, halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { frame, painted } from 'art/places/light';
import { sky } from 'art/places/nature';
import { house, skyline } from 'art/places/town';

// ---------------------------------------------------------------- painted

/** Where wall and pavement meet. */
const kerb = 1090;
const trim = '#FFF3DC';

/**
 * Gives one path of bricks, 70 apart in rows 30 apart, with gaps of 8 both ways; odd rows are
 * shifted by 35, half a brick. A brick is left out unless the sum divides by "every". With 1 the
 * wall is full, with 4 a quarter remains: in row 0 those are bricks 0, 4, 8 and 12.
 */
const bricks = (top: number, rows: number, every: number) =>
  times(rows, (row) => times(13, (i) => ((row * 7 + i * 5) % every ? '' : box(i * 70 + (row % 2) * 35 - 190, top + row * 30, 62, 22, 4))));

/**
 * One curtain is drawn to the left of the window's middle and mirrored, so its x values count from
 * that middle and put moves it into place. For a width of 180 it runs from -90 to about -25 at the
 * top and to about -68 further down, which leaves the opening wider below.
 */
const litWindow = (x: number, y: number, width: number, height: number, curtains: string) => (
  <>
    {slab(x - 12, y - 12, width + 24, height + 24, trim, { round: 8 })}
    <rect x={x} y={y} width={width} height={height} fill={wash(['#FFF0A8', '#FFB85E'])} />
    {put(
      both(
        fill(`M${-width / 2} 0h${width * 0.36}q-6 ${height * 0.5} ${-width * 0.24} ${height * 0.62}V${height}H${-width / 2}Z`, curtains),
      ),
      { x: x + width / 2, y },
    )}
  </>
);

/**
 * Painted from back to front: blue floors with a few bricks, ledges and windows, then the red
 * ground floor. The corner stones come last and cover the ends of it all. They are 34 and 22 wide
 * in turn but share the right edge at 746, and the last one ends at 32 × 40 - 228 + 38 = 1090,
 * which is the kerb.
 */
const wall = () => (
  <>
    <path d="M-180 -220H742V820H-180Z" fill={wash(['#2F5FB8', '#4C9BE0', '#6CC4EA'])} />
    <path fill={clear('#FFFFFF', 0.13)} d={bricks(-190, 33, 4)} />
    {[486, 796].map((y) => fill(`M-180 ${y + 18}H742v18H-180Z`, '#23358A', 0.25) + slab(-180, y, 932, 22, trim, { round: 3 }))}
    {litWindow(-140, 270, 130, 190, '#6FD9C0')}
    {litWindow(-30, 560, 230, 220, '#FF8FB1')}
    {slab(262, 560, 156, 190, '#A8DCF6') + slab(274, 572, 132, 168, '#3A6CC0', { round: 4 })}
    {stroke('M340 572V740M274 636H406', 7, '#A8DCF6')}
    {slab(250, 748, 180, 16, '#A8DCF6', { round: 4 })}
    {litWindow(530, 540, 180, 250, '#5CC4A0')}
    <path d={`M-180 818H742V${kerb}H-180Z`} fill={wash(['#B8484E', '#DC7058'])} />
    <path fill={clear('#FFD0A8', 0.22)} d={bricks(824, 9, 1)} />
    {times(33, (i) => slab(i % 2 ? 724 : 712, i * 40 - 228, i % 2 ? 22 : 34, 38, trim, { round: 3 }))}
  </>
);

/** Why she doesn't jump. */
const cactus = (isRound: boolean) => {
  const outline = isRound ? oval(0, -84, 50, 46) : box(-25, -190, 50, 160, 25);
  // Prickles for the right side alone; both mirrors them. They begin just inside the outline, at
  // 42 of 50 for the round one and at 20 of 25 for the tall one.
  const prickles = times(isRound ? 3 : 5, (i) => `M${isRound ? 42 : 20} ${-62 - i * 24}l20 -8M8 ${-70 - i * 22}l7 -9`);
  // The arms come before the trunk, which hides where they join, and the pot comes last, over the
  // foot of the plant. The pot stands on 0, so a node's spot is the ground beneath it.
  return (
    <>
      {!isRound && stroke('M0 -90H-36Q-54 -90 -54 -110V-140M0 -110H36Q54 -110 54 -130V-160', 28, '#2F9E58')}
      {body(outline, '#48BC62')}
      {both(stroke(prickles, 3.5, '#FFFBD0'))}
      {dot(6, isRound ? -132 : -192, 12, '#FF6FA0')}
      {body('M-40 -46H40L30 0H-30Z', '#F2A03E')}
    </>
  );
};
export const tallCactus = cactus(false);
export const roundCactus = cactus(true);

/**
 * The three contact shadows use the spots where scene.tsx places the cactuses: 342, 1124, then
 * 262, 1132 and 426, 1136. Move a cactus there and its shadow has to be moved here.
 */
const shop = () => (
  <>
    {slab(226, 840, 236, kerb - 840, '#1F6470', { round: 4 })}
    <rect x="240" y="860" width="208" height="200" fill={wash(['#1B3F62', '#2F7C8C'])} />
    {times(7, (i) => fill(`M${218 + i * 36} 812h36l${(i - 2.5) * 3} 50q-19 26 -39 0Z`, i % 2 ? trim : '#35B07A'))}
    {contact(342, 1124, 68) + contact(262, 1132, 43) + contact(426, 1136, 50)}
    {slab(588, 858, 112, kerb - 858, '#6A3F5E', { round: 10 })}
  </>
);

const pavement = () => {
  // Joints spread out from x = 375 towards the viewer: the distance from it grows 2.1 times
  // between the kerb and 1540. The one at 0 on the kerb arrives at -412.5.
  const joints = times(15, (i) => `M${i * 110 - 330} ${kerb}L${(i * 110 - 705) * 2.1 + 375} 1540`);
  // The gaps of 60, 80 and 110 grow towards the viewer, to match the spreading joints.
  const rows = [1130, 1190, 1270, 1380].map((y) => `M-180 ${y}H1010`).join('');
  return (
    <>
      <rect x="-180" y={kerb} width="1200" height={frame.bottom - kerb} fill={wash(['#F6E2BC', '#C8B4C0'])} />
      <path d={joints + rows} fill="none" stroke={clear('#7A5E96', 0.2)} stroke-width="4" />
    </>
  );
};

/**
 * The order is that of depth. The shop has to follow the pavement, or the shadows of its cactuses,
 * which lie below the kerb, would be painted over. The glow around the burning window and the dark
 * edges go over everything else.
 */
export const street = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 980, seed: 4 })}
    {skyline(1000, 420, { far: 0.55, seed: 3, from: 640 })}
    {band(980, 120, '#D9C8C8')}
    {house(752, kerb, 260, 460, { wall: '#F8E0B8', roof: '#E8695A', floors: 2, shop: '#4FB0A8' })}
    {wall()}
    {pavement()}
    {shop()}
    {halo(340, 340, 300, '#FFC85A', 0.95, 260)}
    {vignette(0.22)}
  </>
));

/** It rises to the upper right and widens; the light side of every billow looks to the fire. */
export const smoke = painted('evening', 'outdoors', () => {
  // Each billow takes two rolls, first for its x and then for its radius. One more roll in between
  // would change all the billows after it.
  const roll = dice(12);
  // Goes from the top down, so the billows near the fire lie over the far ones. The first is at
  // 460, give or take 280, at height -116 with a radius of 114 to 144; the last is near 352, 207
  // with a radius of 55 to 85.
  const billows = Array.from({ length: 46 }, (_, i) => {
    const up = 1 - i / 46;
    return [roll(-1, 1) * (90 + up * 190) + 350 + up * 110, 214 - up * 330, roll(54, 84) + up * 60];
  });
  // Each billow is a dark halo with a smaller, lighter one set to its lower left. Below y = 90,
  // which holds for the last 17, the light is orange from the fire; higher up it fades to violet.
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
/**
 * Kept apart from the room so that it can be the last part of the puppet and hide the feet of the
 * four lower flames.
 */
const sill = solid(box(-156, 106, 312, 26, 8), '#F7DCC0');

/** Where each flame stands, its size, and how often it licks in one round. */
const flames: [x: number, y: number, size: number, often: number][] = [
  [-48, -74, 0.8, 3],
  [52, -74, 0.95, 4],
  [-76, 112, 1.05, 3],
  [80, 112, 1.1, 2],
  [0, 119, 1.4, 2],
  [-114, -10, 0.95, 4],
  [118, -10, 1, 3],
];
/**
 * Alternates between rest and a lick, beginning and ending at rest so that the round closes: often
 * = 3 and much = 0.13 give 1, 1.13, 1, 1.13, 1, 1.13, 1.
 */
const lick = (often: number, much: number) => Array.from({ length: often * 2 + 1 }, (_, i) => (i % 2 ? 1 + much : 1));

/**
 * Keeps a flame's picture and its movement under one name, because the puppet needs them in two
 * separate records. A flame gets thinner as it grows, 0.94 wide at 1.13 tall. Odd ones are flipped
 * and lean the other way, so the fire doesn't sway in step.
 */
const burning = flames.map(([x, y, size, often], i) => ({
  name: `flame${i}`,
  part: { art: effect('flame', { scale: size, y: -78 * size, flip: i % 2 === 1 }), at: [x, y] as const },
  play: { tall: lick(often, 0.13), wide: lick(often, -0.06), turn: i % 2 ? [-3, 3, -3] : [3, -3, 3] },
}));

/**
 * The flames stand between room and sill, and that order of parts has to stay.
 */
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

/** Its floor is at 0, 0. */
export const balcony = (
  <>
    {times(7, (i) => stroke(`M${i * 36 - 108} -92V0`, 6, '#2E2A55'))}
    {limb('M-112 -96H112', '#FFF3DC', 11)}
    {solid(box(-120, 0, 240, 22, 6), '#FFF3DC', '', 5)}
  </>
);
/**
 * A node of its own in the scene, apart from the flower, which can be dragged away from it.
 */
export const flowerBox = solid(box(-88, -16, 176, 44, 8), '#C8785A', stroke('M-70 8H70', 5, '#9C5444'));

/** The cable hangs on its hook. */
export const fuseBox = (
  <>
    {stroke('M0 0V44q0 14 14 8', 6)}
    {solid(box(-32, -34, 64, 58, 8), '#DDE3F0', fill('M6 -26L-14 0H-2L-6 18L14 -10H2Z', '#F2A03E'), 5)}
  </>
);
export const standpipe = limb('M-46 20V190', '#A5AEC8', 16);
/** The stone keeps its pickles down. */
export const crock =
  shadow(56) +
  solid(
    'M-36 -92H36Q70 -50 40 0H-40Q-70 -50 -36 -92Z',
    '#8A5A48',
    stroke('M-60 -50l20 -12l20 12l20 -12l20 12l20 -12l20 12', 5, '#F2CB6A'),
  ) +
  solid(box(-46, -102, 92, 18, 8), '#A8744E', '', 4);
/**
 * Starts hidden close to the bag; the closing photo shows it and hides the bag.
 */
export const shopping = thing('orange', { size: 52, x: -34, y: -8 }) + thing('orange', { size: 52, x: 22, y: 6, turn: 60 });

/**
 * The water is drawn over the rim of the pail at -84, and the splash over the water.
 */
export const bucket = (
  <>
    {shadow(58)}
    {solid('M-50 -84H50L40 -2H-40Z', '#5FA8E8', stroke('M-52 -58H52', 5, '#3D78B8'))}
    <ellipse cy="-84" rx="50" ry="13" {...inked('#BFE9FF')} />
    {effect('splash', { y: -92, scale: 0.3 })}
  </>
);

/**
 * Hidden at first, by the balcony where the flower grows, and shown in the closing photo, where
 * the flower is gone.
 */
export const sadBee = animal('bee', { face: 'sad', scale: 0.7 });
