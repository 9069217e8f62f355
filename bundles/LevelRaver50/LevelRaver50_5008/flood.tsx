/** The flooded town, cut open at the waterline, and what floats on it. */
import { both, box, clear, dot, fill, inked, limb, person, put, shape, solid, stroke, wash } from 'art';
import { band, beams, brushwork, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, hill, water } from 'art/places/nature';
import { tree } from 'art/places/plants';

/**
 * The second half of the curve mirrors the first, so the weed bends left and then right. With a
 * height of 260 each half rises 130, from 1400 on the bottom to a tip at 1140.
 */
const weed = (x: number, tall: number) => stroke(`M${x} 1400q-22 ${-tall / 4} 0 ${-tall / 2}t0 ${-tall / 2}`, 13, '#2E9C78');
/** All that is left to see of a house. */
const gable = (x: number, roof: string) =>
  slab(x + 26, 566, 22, 60, '#B8705A') +
  fill(`M${x - 80} 680V650L${x} 580L${x + 80} 650V680Z`, '#FFF0D8') +
  stroke(`M${x - 90} 658L${x} 578L${x + 90} 658`, 20, roof) +
  slab(x - 20, 630, 40, 50, '#6F9AD0');
/**
 * The wheels reach down to 4 below the car's 0, so at a height of 1302 it sits slightly into the
 * street, which begins at 1300.
 */
const sunkenCar =
  fill('M-130 -20Q-130 -56 -84 -60L-56 -106H50L84 -60Q132 -56 132 -20Z', '#3C9098') +
  fill('M-66 -62L-46 -96H-6V-62ZM6 -62V-96H42L66 -62Z', '#1F6C78') +
  both(dot(76, -20, 24, '#174E5E') + dot(76, -20, 9, '#3C9098'));
/**
 * Painted from back to front, and the order matters. The houses reach down to 680, but the water
 * starts at 668 and covers their feet. The deep water from 1046 and the street at 1300 come after
 * it, then what stands on the bottom. The three lamps at 1166, 1194 and 1222 have to stay within
 * their case, which runs from 1146 to 1242.
 */
export const town = painted('day', 'outdoors', () => (
  <>
    {band(-200, 900, wash(['#8E86BC', ['#F2A98C', 0.5], '#FFE2A0']))}
    {halo(90, 520, 420, '#FFF3C4', 0.7)}
    {cloud(60, 250, 380, { seed: 3, opacity: 0.7 })}
    {cloud(720, 120, 420, { seed: 6, opacity: 0.6 })}
    {hill(640, 70, '#B58AA8', { far: 0.1, seed: 3, foot: 40 })}
    {gable(-110, '#6F78B8') + gable(66, '#D8584E') + gable(720, '#6F78B8')}
    {tree(880, 760, 260, { far: 0.2 })}
    {water(668, 400, '#58B89A', { path: false })}
    {band(1046, 490, wash(['#3FAE98', '#17616E']))}
    {beams(200, 1000, 420, { turn: 76, colour: '#C8FFE0', strength: 0.3 })}
    {slab(-175, 1300, 1100, 240, '#2A6672', { round: 0 })}
    {times(8, (i) => fill(`M${-150 + i * 140} 1316h70l-22 110h-84Z`, '#6FB8B0', 0.4))}
    {put(sunkenCar, { x: 560, y: 1302 })}
    {slab(106, 1200, 10, 104, '#174E5E') + slab(90, 1146, 42, 96, '#174E5E')}
    {['#C8606A', '#C8B860', '#58C88C'].map((colour, i) => dot(111, 1166 + i * 28, 10, colour)).join('')}
    {weed(-90, 260) + weed(-50, 190) + weed(14, 220) + weed(738, 240) + weed(820, 200)}
    {motes(30, { colour: '#D8FFF0', from: 1080, to: 1400, strength: 0.5 })}
    {vignette(0.18)}
  </>
));

/**
 * Every round is a crest and a trough of 40 each, so 14 rounds lead from -175 to 945. The path is
 * left open on purpose: the surface closes it downwards for the fill and strokes it as it is for
 * the foam, and the two edges match.
 */
const ripples = `M-175 1044${times(14, () => 'q20 -14 40 0t40 0')}`;
/** Before the raft, so that one sees how deep it lies. */
export const surface = painted('day', 'outdoors', () => (
  <>
    <path d={`${ripples}V1190H-175Z`} fill={wash([clear('#58D0B4', 0.7), clear('#3FAE98', 0)])} />
    {stroke(ripples, 7, '#E6FFF4')}
    {brushwork(-170, 1060, 1090, 40, ['#FFFFFF'], { strength: 0.25, thick: 5, count: 8 })}
  </>
));
/**
 * The remainders scatter the drops without chance, so the rain is the same at every drawing. Drop
 * 3 has 1191 % 1080 = 111 and 789 % 1100 = 789, and starts at -39, 669. No drop starts lower than
 * 979 or is taller than 52, so the rain ends at 1031 at the lowest, above the ripples at 1044.
 */
export const rain = stroke(
  times(70, (i) => `M${-150 + ((i * 397) % 1080)} ${-120 + ((i * 263) % 1100)}l-14 52`),
  4,
  clear('#FFFFFF', 0.6),
);
/**
 * Kept out of the town and drawn about 0, 0, because the script fades it in by itself at the end.
 */
export const sunshine = halo(0, 0, 520, '#FFF6B8', 0.9) + dot(0, 0, 74, '#FFFBE0');

/** It stands in the water, on 0, 0. */
export const streetLamp =
  stroke('M0 0V-400Q0 -440 -34 -440', 13, '#5B5580') +
  fill('M-62 -424Q-40 -468 -14 -424Z', '#5B5580') +
  dot(-38, -420, 11, '#FFF3C4') +
  stroke('M-30 2Q0 14 30 2', 5, '#E6FFF4');

const [wood, rope] = ['#D99A58', '#F4E0B0'];
/**
 * The x is the barrel's middle, and it reaches 72 to each side. The deck's front beam is drawn
 * later and covers its top. The ropes repeat the same four x values, so a barrel that moves must
 * take its rope along.
 */
const barrel = (x: number, colour: string) =>
  solid(box(x - 72, 26, 144, 76, 24), colour, stroke(`M${x - 34} 20v90M${x + 34} 20v90`, 7, clear('#2A1458', 0.3)));
/** Boards on barrels, the deck's front edge at y 0; a dining table is the upper deck. */
export const boards = (
  <>
    {barrel(-250, '#E8584E') + barrel(-84, '#4C9BE8') + barrel(84, '#FFC83E') + barrel(250, '#E8584E')}
    {solid(
      'M-330 -44H330L358 4H-358Z',
      '#EDB878',
      stroke(
        times(9, (i) => `M${-264 + i * 66} -44L${-286 + i * 71.5} 4`),
        4,
        '#B87A40',
      ),
    )}
    {solid(box(-360, 2, 720, 32, 12), wood)}
    {[-250, -84, 84, 250].map((x) => limb(`M${x - 6} 2v32M${x + 7} 2v32`, rope, 11)).join('')}
  </>
);
/**
 * The scene sets it at 1032, so the top reaches from 756 at the back to 786 at its front edge. The
 * upper passengers' feet at 768 lie between the two.
 */
export const table = (
  <>
    {both(limb('M226 -240V-30', '#A8683A', 26))}
    {solid(
      'M-262 -276H262L278 -246V-206H-278V-246Z',
      '#FFF6E6',
      stroke(`${times(14, (i) => `M${-260 + i * 40} -280v80`)}M-280 -228H280M-280 -262H280`, 15, clear('#E8584E', 0.5)),
    )}
  </>
);

const pink = '#FF9EC0';
/**
 * Used for the free balloon and for the tied one. The touch outline in the scene follows this
 * shape and has to be changed with it.
 */
export const pig = (
  <>
    {stroke('M104 -8q26 -6 20 -24t-16 2t26 4', 6)}
    {[-56, -20, 36, 70].map((x) => shape(box(x - 14, 34, 28, 38, 10), '#F57FAA', 5)).join('')}
    {solid('M0 -62C140 -62 146 58 0 58S-140 -62 0 -62Z', pink, stroke('M0 -44Q44 -46 70 -26', 9, '#FFE6F0'), 10)}
    {shape('M-62 -48L-52 -84L-24 -56Z', '#F57FAA', 5)}
    <ellipse cx={-104} cy={4} rx={20} ry={25} {...inked('#F57FAA', 5)} />
    {dot(-110, 2, 4) + dot(-98, 2, 4) + dot(-66, -18, 7) + stroke('M-76 26Q-58 34 -48 16', 5)}
  </>
);
/**
 * Starts at 58, by the belly, and hangs down; the scene shifts it to the right, where the touch
 * outline has its long lower part.
 */
export const looseString = stroke('M6 58C-16 100 30 110 10 150q-8 18 16 22', 5);
/**
 * Counted from the tied pig at 390, 326, the ends come to 118, 806 and 636, 806, both on the table
 * cloth's front. Move the pig or the table, and they miss it.
 */
export const tiedStrings = stroke('M-20 50L-272 480M20 50L246 480', 5);

const plunger = limb('M0 -20V-124', '#D99A58', 12) + solid('M-32 0C-32 -40 32 -40 32 0Z', '#EE4450');
/**
 * Shares its 0 with the plunger and is drawn over it. The last stroke repeats the upper end of the
 * stick, so the roll looks threaded on.
 */
const looRoll =
  shape('M24 -92Q84 -100 82 -40T104 40L66 52Q44 10 48 -26Q48 -50 24 -46Z', '#FFFFFF', 5) +
  stroke('M54 -30H78M60 10L84 2', 3, '#B8B0CC') +
  solid('M-32 -92V-44Q0 -26 32 -44V-92Z', '#FFFFFF', '', 5) +
  <ellipse cy={-92} rx={32} ry={12} {...inked('#FFFFFF', 5)} /> +
  limb('M0 -94V-124', '#D99A58', 12);
/** He was nearer than they thought, and right underneath. */
export const officer = put(
  person({
    age: 'man',
    build: 'plump',
    skull: 'pear',
    skin: 'tan',
    beard: 'walrus',
    hairColour: '#33283A',
    face: 'angry',
    hat: 'police',
    top: { kind: 'police' },
    pose: 'hips',
    turn: -0.6,
    scale: 0.66,
    y: 30,
  }) +
    <path d="M-74 -152a74 30 0 1 0 148 0q0 -22 -40 -24q14 8 14 18a48 14 0 0 1 -96 0q0 -10 14 -18q-40 2 -40 24Z" {...inked('#8FD0F0')} /> +
    put(plunger + looRoll, { x: 14, y: -346, turn: 12 }),
  { scale: 0.86, x: 24 },
);
/**
 * The scene draws it after the officer, so the hull hides his lower half. The foam sits on the
 * bottom edge at 36.
 */
export const policeBoat = (
  <>
    {limb('M-110 -40V-84', '#C9D6EE', 12)}
    {solid('M-132 -84V-104a1 1 0 0 1 44 0V-84Z', '#3F8CFF')}
    {stroke('M-110 -138v-16M-144 -122l-12 -10M-76 -122l12 -10', 6, '#BFE4FF')}
    {solid(
      'M-200 -62Q-60 -40 130 -44V36H-110Q-176 16 -200 -62Z',
      '#FFFFFF',
      stroke('M-200 -18H140', 24, '#2C58C8') + times(6, (i) => fill(box(-170 + i * 56, -30, 28, 24, 0), '#FFD83A')),
    )}
    {stroke(`M-170 36${times(4, () => 'q20 -14 40 0t40 0')}`, 13, '#E6FFF4')}
  </>
);
