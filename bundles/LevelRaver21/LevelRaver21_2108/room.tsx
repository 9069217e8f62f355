/** The room in newspaper and in wool, and what is fixed to its wall. */
import { around, both, box, dot, effect, fill, inside, limb, person, piece, put, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { bobble, cream, green, red, stitches, yellow, zigzag } from './wool';

const ice = '#DDF6FF';
/**
 * The floor pictures start here. Both walls run to y 830, ten further, so no gap opens between
 * them.
 */
const skirting = 820;
/**
 * The seven beams end at y 230, behind the cross beam that covers 208 to 254. Icicles and baubles
 * hang from about that lower edge.
 */
const beams = (colour: string) => times(7, (i) => slab(i * 170 - 160, -200, 44, 430, colour)) + slab(-175, 208, 1100, 46, colour);

// ---------------------------------------------------------------- wall and floor, from the stage's upper left corner

const page = (tint: string, hasPhoto: boolean) =>
  fill('M-76 -92H76V92H-76Z', tint) +
  stroke('M-76 -92H76V92', 3, '#3C6C7850') +
  stroke('M-56 -68H56', 13, '#4C748070') +
  stroke(
    times(8, (i) => `M-60 ${i * 16 - 40}h52${hasPhoto && i < 4 ? '' : 'm16 0h52'}`),
    4,
    '#4C748048',
  ) +
  (hasPhoto ? fill('M8 -44H60V14H8Z', '#5C889060') : '');

/**
 * Thirty-two pages hang in eight columns and four rows. A page is 152 by 184 but the steps are 146
 * and 172, so they overlap a little before they are tilted. Page 9, for example, lands at x 16, y
 * 462 and has no photo. The ceiling is painted after them because the top row reaches up to about
 * y 198, above the ceiling's lower edge at 230.
 */
export const newspapers = painted('day', 'indoors', () => {
  const roll = dice(4);
  return (
    <>
      {band(-200, 1030, '#5C7478')}
      {times(32, (i) =>
        put(page(['#B4D4CC', '#C8DCC8', '#A0C8C8'][i % 3], i % 2 === 0), {
          x: (i % 8) * 146 - 130,
          y: Math.floor(i / 8) * 172 + 290,
          turn: roll(-6, 6),
        }),
      )}
      {fill('M226 690l40 -26l30 20l34 -8l-8 50l16 30l-60 10l-44 -16Z', '#7C6C64')}
      {stroke('M236 706h84M232 734h94M270 680v26M294 706v28M256 734v22', 4, '#54484C')}
      {band(-200, 430, wash(['#142C3C', '#2C4C58']))}
      {beams('#4C5460')}
      {times(24, (i) => fill(`M${i * 47 - 170} 252l11 ${roll(24, 74)}L${i * 47 - 148} 252Z`, ice))}
      {band(560, 264, wash(['#E8FAFF00', '#E8FAFFA0']))}
    </>
  );
});

const flake = around(4, fill('M0 -6L-13 -22V-42L0 -28L13 -42V-22Z', cream));
/**
 * The pattern mirrors itself around y 502: cream bands at 300 and 640, yellow ones at 380 and 612.
 * On the cross beam, the dashed cream line is as wide as the green band, 46, and runs along its
 * middle at y 231, so it cuts the band into stripes.
 */
export const jumper = painted('day', 'indoors', () => (
  <>
    {band(-200, 1030, wash(['#F26A5C', '#D8444C']))}
    {[300, 640].map((y) => band(y, 64, cream) + zigzag(-175, y + 44, 1100, 24, green))}
    {band(380, 12, yellow) + band(612, 12, yellow)}
    {times(9, (i) => put(flake, { x: i * 130 - 150, y: 500 }) + dot(i * 130 - 85, 440, 9, yellow) + dot(i * 130 - 85, 560, 9, yellow))}
    {stitches(-175, 250, 1100, 500, 22)}
    {band(746, 80, green) +
      stroke(
        times(50, (i) => `M${i * 22 - 170} 750v72`),
        7,
        '#1C7860',
      )}
    {band(-200, 430, wash(['#8C5038', '#D89458']))}
    {beams('#B87444')}
    {band(208, 46, green)}
    <path d="M-175 231H925" stroke={cream} stroke-width="46" stroke-dasharray="34 34" />
    {times(12, (i) => stroke(`M${i * 96 - 150} 254v18`, 4, cream) + dot(i * 96 - 150, 280, 13, i % 2 ? yellow : green))}
  </>
));

/**
 * The base band comes first because the ice has a wavy edge and leaves strips of it bare.
 */
export const rink = painted('day', 'indoors', () => (
  <>
    {band(skirting, 720, wash(['#587880', '#3C4C64']))}
    {fill('M-175 860Q100 826 380 870T925 850V1380Q600 1440 300 1370T-175 1400Z', wash(['#A4DCE4', '#5CA4C4']))}
    {brushwork(-175, 880, 1100, 460, ['#FFFFFF'], { strength: 0.3, thick: 7, turn: -0.3 })}
    {stroke('M40 960q70 -50 130 -10t-40 60t-20 -60M470 1140l40 20l50 -10M510 1160l-6 30', 3, '#F0FCFF')}
  </>
));
/**
 * The 54 tiles make nine columns and six rows. Steps of 124 by 120 against tiles of 116 by 112
 * leave 8 of the base colour showing as a seam. The shade below the wall comes last so that it
 * falls on the tiles too.
 */
export const carpet = painted('day', 'indoors', () => (
  <>
    {band(skirting, 720, '#F4CC84')}
    {times(54, (i) => {
      const [column, row] = [i % 9, Math.floor(i / 9)];
      // Tile 20 is column 2, row 2: (2 + 4 + 1) % 4 is 3, the last colour. Without the row >> 1
      // part the rows would only alternate between two arrangements.
      const colour = ['#FFE4A8', '#8CD0B0', '#FFD070', '#FFB49C'][(column + row * 2 + (row >> 1)) % 4];
      // The flower sits 58 and 56 from the tile's left and top edges, half its width and height.
      return (
        fill(box(column * 124 - 178, skirting + 4 + row * 120, 116, 112, 14), colour) +
        put(around(6, dot(0, -22, 12, '#FFF8E4A0')), { x: column * 124 - 120, y: skirting + 60 + row * 120 })
      );
    })}
    {stitches(-175, skirting, 1100, 720, 24, '#8C503820')}
    {band(skirting, 90, wash(['#5A2A5550', '#5A2A5500']))}
  </>
));
/**
 * The middle stop is the faintest, so the dark gathers at top and bottom. The scene lists it after
 * wall and floor but before the furniture, and the lamp's row takes it away.
 */
export const gloom = painted('day', 'indoors', () => band(-200, 1734, wash(['#0C284870', '#0C284820', '#0C284850'])) + vignette(0.5));
export const lamplight = halo(0, 190, 300, '#FFF0A0', 0.6);

// ---------------------------------------------------------------- the door stands on 0, 0

const doorway = box(-84, -390, 168, 390, 4);
/**
 * Multiplying and wrapping scatters the stars the same way each time: star 4 gets 212 % 160 - 80,
 * so x -28, at y -128. The frame line leaves out the bottom, where the opening meets the floor.
 */
export const openDoorway =
  solid(
    doorway,
    '#22346C',
    times(14, (i) => dot(((i * 53) % 160) - 80, -20 - i * 27, 5, '#FFFFFF')),
    0,
  ) + limb('M-84 0V-390H84V0', '#6C5C58', 16);
/**
 * Drawn without the frame, so that the level can rattle this part alone while the doorway keeps
 * still.
 */
export const brokenDoor = put(
  solid('M-70 -20V-366H-28V-10Z', '#9C8874') +
    solid('M-22 -16V-360H20V-250L8 -232L20 -214V-30Z', '#8C7868') +
    solid('M28 -24V-290L42 -312L52 -296L68 -330V-40Z', '#A8947C') +
    limb('M-66 -280L62 -268M-66 -90L62 -100', '#7C6858', 22) +
    dot(48, -186, 11) +
    dot(48, -186, 6, '#C3CADB'),
  { turn: -3, x: 6 },
);
export const drift = solid('M-96 8Q-90 -40 -30 -30Q30 -56 70 -20Q120 -10 126 16Q20 36 -96 8Z', '#F4FCFF');
/**
 * Shares its outline with openDoorway, so the new door fills the same place when it takes over.
 */
export const newDoor = (
  <>
    {solid(doorway, '#3C94D8', stroke('M-42 -390V0M0 -390V0M42 -390V0', 4, '#2C6CB0'))}
    {limb('M-84 0V-390H84V0', cream, 16)}
    <circle cy="-304" r="36" fill="#FFE9A0" stroke="#3B1B20" stroke-width="6" />
    {stroke('M-36 -304H36M0 -340V-268', 5)}
    {solid('M-46 -210L-60 -90H-18L-6 -210Z', yellow, stroke('M-70 -120H0M-70 -150H0', 12, red)) +
      stroke('M-56 -88v16M-45 -88v16M-34 -88v16M-22 -88v16', 5)}
    {solid(
      'M-94 -236Q0 -214 94 -236V-192Q0 -170 -94 -192Z',
      yellow,
      stroke('M-60 -240V-170M-10 -240V-170M40 -240V-170M84 -240V-170', 14, red),
    )}
    {bobble(54, -146, 14, yellow)}
  </>
);

// ---------------------------------------------------------------- window and calendar, around their middles

const crystal = around(6, stroke('M0 0V-18M-5 -15L0 -10L5 -15', 3.5, '#FFFFFF'));
/**
 * A path string centred on 0, 0. Both windows clip the night to it and draw their frames along it,
 * the broken one with its bars added to the string.
 */
const glass = box(-100, -84, 200, 168, 6);
const night =
  fill(glass, wash(['#182860', '#4C68B8'])) +
  fill('M-100 50Q0 20 100 56V90H-100Z', '#E4F0FF') +
  times(12, (i) => dot(((i * 67) % 190) - 95, ((i * 41) % 130) - 78, 4, '#FFFFFF'));
export const brokenWindow = (
  <>
    {inside(glass, night)}
    {shape('M-100 -84H-10L-40 -56L-34 -30L-66 -40L-72 0L-100 -6ZM100 84H24L52 54L48 24L76 34L100 -10Z', '#D8D8B8', 4)}
    {limb(`${glass}M0 -84V-20l10 10M0 84V34M-100 4H-40M100 0H56`, '#7C6858', 15)}
    {shape('M-112 86Q-100 62 -50 74Q0 58 40 76Q96 62 112 86L98 92l-8 34l-10 -32H10l-8 22l-8 -22H-70l-10 40l-10 -40Z', '#F4FCFF', 4)}
  </>
);
/**
 * The curtain is drawn on the right and mirrored by both. It comes after the frame because it
 * hangs in front of it.
 */
export const newWindow = (
  <>
    {inside(glass, night, piece('snowman', { scale: 0.4, y: 90 }), fill('M-100 20L0 -84H30L-100 50Z', '#FFFFFF', 0.2))}
    {limb(glass, cream, 16)}
    {both(solid('M116 -96H56Q60 -10 96 24Q80 60 84 92H116Z', yellow, stitches(50, -96, 70, 190)))}
    {limb('M-118 -94H118', green, 22) + both(bobble(122, -94, 15))}
  </>
);
export const gust =
  stroke('M60 -30q-50 -6 -100 24t-64 -6q0 -24 22 -20M66 0q-40 0 -84 30t-40 34M50 34q-24 6 -44 26', 7, '#FFFFFF') +
  put(crystal, { x: -110, y: 44 }) +
  dot(-20, -34, 6, '#FFFFFF') +
  dot(-40, 82, 6, '#FFFFFF');

/**
 * Comes first in both calendars, so the string's ends at y -60 tuck behind the sheet.
 */
const nail = stroke('M-34 -60L0 -82L34 -60', 3) + dot(0, -82, 5);
/**
 * Twelve crosses stand in rows of four, 23 apart across and 26 down: cross 5 starts at x -19, y 6.
 */
export const oldCalendar = (
  <>
    {nail}
    {solid(
      'M-52 -62H52V44L36 52L30 68H-52Z',
      '#E8E4D0',
      fill('M-52 -62H52V-34H-52Z', '#7C94B0') +
        times(12, (i) => stroke(`M${(i % 4) * 23 - 42} ${Math.floor(i / 4) * 26 - 20}l13 14m0 -14l-13 14`, 3.5, '#6C6480')),
    )}
    {put(crystal, { y: -47, scale: 0.6 })}
  </>
);
/**
 * Shared by the two heads in the photo, with the same skin and hair colour as the girl in
 * family.tsx.
 */
const parent = { skin: 'olive', hairColour: '#3C2830', face: 'laughing', crop: 'bust', scale: 0.27, y: 22, turn: 0 } as const;
export const newCalendar = (
  <>
    {nail}
    {solid(
      box(-58, -66, 116, 140, 6),
      '#FFFFFF',
      fill('M-60 -66H60V22H-60Z', '#FFE27A') +
        person({ ...parent, age: 'man', hair: 'crew', x: -24 }) +
        person({ ...parent, age: 'woman', hair: 'bob', x: 26 }) +
        times(8, (i) => dot((i % 4) * 25 - 38, 38 + Math.floor(i / 4) * 20, 4, '#9890A8')),
    )}
    {thing('heart', { size: 36, x: 36, y: 54 })}
  </>
);

// ---------------------------------------------------------------- lamps hang from 0, 0

export const oldLamp = (
  <>
    {stroke('M0 0V96', 5)}
    {halo(0, 160, 80, '#FFD070', 0.6)}
    {stroke('M-34 186Q-52 100 0 96Q52 100 34 186', 6)}
    {shape('M-16 122Q-40 160 -20 184H20Q40 160 16 122Z', '#E8F0D8C0', 5) +
      effect('flame', { scale: 0.2, y: 168 }) +
      stroke('M10 126l-6 14l10 10', 2.5)}
    {solid('M-22 124L-12 108H12L22 124Z', '#8C6C58', '', 3) + solid('M-30 184H30L40 210H-40Z', '#8C6C58', '', 4)}
    {shape('M-30 210l6 26l8 -26ZM12 210l6 18l6 -18Z', ice, 3)}
  </>
);
/**
 * The cord ends at y 96 as on the old lamp, so the swap does not jump. The cream cuff covers y 154
 * to 182 and is drawn after the bulb, whose centre is at 182, so just the lower half of the bulb
 * shows.
 */
export const newLamp = (
  <>
    {stroke('M0 0V96', 5)}
    <circle cy="182" r="34" fill="#FFF6B0" stroke="#3B1B20" stroke-width="5" />
    {solid('M-62 160Q-62 98 0 98T62 160Z', green, zigzag(-66, 142, 132, 11, cream))}
    {solid(
      box(-70, 154, 140, 28, 12),
      cream,
      stroke(
        times(9, (i) => `M${i * 15 - 60} 154v28`),
        3,
        '#D8B890',
      ),
      4,
    )}
    {bobble(0, 90, 16, yellow)}
  </>
);
