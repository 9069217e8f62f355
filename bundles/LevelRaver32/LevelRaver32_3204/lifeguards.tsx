/** The three lifeguards, in parts. Everybody's feet stand on 0, 0. */
import { around, both, box, dot, fill, hand, inked, limb, type Person, put, shape, skins, solid, star, stroke, thing, unlined } from 'art';
import { inParts } from 'art/people/parts';

export const [red, yellow] = ['#F0433E', '#FFD83A'];
const uniform: Person = { top: { kind: 'plain', colour: yellow }, bottom: { kind: 'shorts', colour: red }, shoes: 'bare' };

const whistle = shape('M-26 -9H4A15 15 0 1 1 -9 4H-26Z', '#E4ECF8', 5) + dot(6, 6, 5, '#7C86AE');
const lanyard = (y: number) => stroke(`M-26 ${y}L0 ${y + 56}L26 ${y}`, 5, '#2C4FA8') + put(whistle, { x: -2, y: y + 64, scale: 0.9 });
const pearl = (x: number, y: number) => <circle cx={x} cy={y} r={7.5} {...inked('#FFF4FA', 3.5)} />;
const pearls = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => pearl(36 * Math.sin((from + i) * 0.393), 40 * Math.cos((from + i) * 0.393) - 14)).join(
    '',
  );
export const necklace = pearls(0, 15) + put(whistle, { y: 44, scale: 1.15 });
export const wornNecklace = pearls(-4, 4) + put(whistle, { y: 42 });

export const flowerClip =
  shape('M8 8Q40 4 50 34Q18 40 8 8Z', '#4FB050', 5) +
  around(5, shape('M0 0C-30 -16 -24 -44 0 -42C24 -44 30 -16 0 0Z', '#FF6FA8', 5)) +
  fill(star(5, 19, 0.5), '#D8306E') +
  dot(0, 0, 8, yellow);

const panel = 'M6 -34L34 -92H66C66 -56 76 -44 88 -36V78Q88 92 72 92H6Z';
export const lifeJacket =
  both(solid(panel, '#FF7424', stroke('M0 14H96M0 54H96', 11, '#3A3560') + fill(box(30, -42, 34, 22, 4), '#FFFFFF'))) +
  [14, 54].map((y) => shape(box(-15, y - 10, 30, 20, 5), '#E4ECF8', 4)).join('');
/** The sun has never seen his shirt there. */
export const unfaded = both(
  <path d={panel} fill="#FFF6C4" stroke="#E08A1E" stroke-width={4} stroke-dasharray="11 9" transform="scale(.74 .84)" />,
);

// ---------------------------------------------------------------- the man

const blond = '#E8A93C';
const manLooks: Person = {
  ...uniform,
  age: 'man',
  stature: 'tall',
  build: 'strong',
  skull: 'chiselled',
  skin: 'tan',
  hair: 'crew',
  hairColour: blond,
  nose: 'straight',
  marks: ['cleft'],
  mouth: 'smirk',
  scale: 1.04,
};
export const man = inParts(manLooks);
const rightLeg = /^(leg|foot)Right/;
const kicking = inParts({
  ...manLooks,
  pose: {
    legs: [
      [3, 0],
      [41, 4],
    ],
    toes: [0, 20],
  },
});
export const manLegs = { stretched: shape('M-10 -200H60L50 -168L-10 -164Z', red) + kicking.only(rightLeg), standing: man.only(rightLeg) };
export const manBody = man.body({}, { without: rightLeg });
export const manArms =
  man.arm('Left', [-92, -232], { hand: 'fist', slack: 1.14 }) + man.arm('Right', [92, -232], { hand: 'fist', slack: 1.14 });
export const manWhistle = lanyard(-386);
export const tuft = man.on(
  'face',
  solid(
    'M-16 -96L-14 -136C-40 -160 -66 -150 -80 -130C-84 -176 -48 -192 -22 -178C-24 -204 -8 -220 8 -224C16 -208 18 -194 16 -180C44 -198 80 -180 82 -136C64 -156 38 -158 16 -136L18 -96Z',
    blond,
    stroke('M-6 -140Q-20 -166 -52 -166M8 -140Q22 -168 54 -168', 4, '#B97A22'),
  ),
);
const eyeOnSpring = (from: number, to: number, y: number) => {
  const coils = Array.from(
    { length: 4 },
    () => `q${(to - from) / 16} -22 ${(to - from) / 8} ${(y + 8) / 8}t${(to - from) / 8} ${(y + 8) / 8}`,
  );
  return (
    <>
      <ellipse cx={from} cy={-8} rx={26} ry={30} fill={skins.tan} stroke="none" />
      {unlined(dot(from, -8, 9, '#7C86AE'))}
      {limb(`M${from} -8${coils.join('')}`, '#E4ECF8', 9)}
      <circle cx={to + 16} cy={y} r={29} {...inked('#FFFFFF', 5)} />
      {unlined(dot(to + 29, y + 6, 12) + dot(to + 25, y + 1, 4, '#FFFFFF'))}
    </>
  );
};
export const wanderingEyes = man.on('face', eyeOnSpring(31, 112, -42) + eyeOnSpring(-31, 92, 14));

// ---------------------------------------------------------------- the one who used to be on stage

export const idol = inParts({
  ...uniform,
  bottom: { kind: 'skirt', colour: red },
  age: 'woman',
  stature: 'middle',
  build: 'slim',
  skull: 'heart',
  skin: 'olive',
  hair: 'flick',
  hairColour: '#7448C8',
  eyeShape: 'lined',
  marks: ['blush'],
  scale: 1.1,
});
export const idolBody = idol.body();
export const idolShirt = idol.only(/^torso$/);
const halfHeart = limb('M-44 -602C-66 -640 -26 -672 -3 -640M-44 -602Q-22 -598 -3 -580', skins.olive, 19);
export const heartArms =
  shape('M0 -584C-62 -612 -34 -668 0 -636C34 -668 62 -612 0 -584Z', '#FF5F94', 0) +
  both(limb('M-52 -340C-150 -400 -150 -560 -46 -604', skins.olive, 31) + limb('M-46 -336L-76 -358', yellow, 40) + halfHeart);
export const littleHearts = thing('heart', { size: 34, x: -84, turn: -20 }) + thing('heart', { size: 42, x: 84, y: -10, turn: 20 });
export const idolArms = {
  left: idol.arm('Left', [-58, -226], { hand: 'fist', slack: 1.35 }),
  right: idol.arm('Right', [58, -226], { hand: 'fist', slack: 1.35 }),
};
const smudge = 'M8 -14C8 -52 70 -52 68 -10C68 8 62 12 62 44Q56 54 50 44L48 24L42 26L40 66Q33 76 27 66L26 20C14 14 8 2 8 -14Z';
export const runMakeUp = idol.on(
  'face',
  unlined(
    both(fill(smudge, '#3E3560', 0.92) + <ellipse cx={37} cy={-10} rx={18} ry={17} fill="#FFFFFF" />) +
      [-34, 36].map((x) => dot(x, -8, 10) + dot(x - 3, -12, 3.5, '#FFFFFF')).join('') +
      stroke('M-18 66Q14 76 40 60L52 70L66 52', 11, '#E0305ACC'),
  ),
);

// ---------------------------------------------------------------- their chief

const ginger = '#D9622B';
export const chief = inParts({
  ...uniform,
  age: 'woman',
  stature: 'short',
  build: 'plump',
  skull: 'round',
  skin: 'light',
  hair: 'bun',
  hairColour: ginger,
  nose: 'round',
  eyeShape: 'oval',
  marks: ['freckles'],
  scale: 1.1,
});
export const chiefBody = chief.body() + chief.arm('Left', [-76, -176], { hand: 'fist', slack: 1.3 }) + lanyard(-306);
export const chiefArms = {
  inNose:
    limb('M58 -278Q118 -226 96 -244Q70 -268 46 -306', skins.light, 38) +
    limb('M54 -280L74 -262', yellow, 46) +
    limb('M98 -238L46 -306', skins.light, 32) +
    put(hand('point', { skin: skins.light, size: 0.92 }), { x: 44, y: -310, turn: 156 }),
  thumbUp:
    limb('M58 -278L86 -200', skins.light, 38) +
    limb('M54 -280L64 -250', yellow, 46) +
    limb('M86 -200L52 -208', skins.light, 33) +
    put(hand('thumb', { skin: skins.light, size: 1.05, turned: true }), { x: 56, y: -208, turn: 96 }),
};
const tangle = solid(
  'M-92 30L-128 40L-110 2L-144 -18L-112 -42L-136 -84L-94 -88L-100 -136L-56 -124L-40 -176L-4 -146L34 -184L50 -132L98 -142L90 -96L128 -84L106 -48L126 -12L102 -4L112 34L86 20L78 -34L54 -16L44 -50L16 -24L2 -52L-18 18L-36 -14L-58 24L-72 -14Z',
  ginger,
  stroke('M-70 -96L-52 -40M-20 -120L-22 -50M36 -126L30 -74M80 -90L66 -58', 5, '#A8421E'),
);
export const mop = chief.on('face', `<g transform="translate(4 -8) scale(.88 1)">${tangle}</g>`);
const ball = (r: number) => `M0 ${-r}a${r * 1.12} ${r} 0 1 0 .1 0Z`;
export const melon = solid(ball(54), '#62C456', both(stroke('M0 -56V56M12 -56Q46 0 12 56M30 -52Q76 0 30 52', 9, '#25803C')));
export const bulge =
  put(melon, { y: 14, scale: 1.22 }) +
  solid(
    'M-56 -62Q0 -84 56 -62Q84 -34 80 14Q0 -8 -80 14Q-84 -34 -56 -62Z',
    yellow,
    stroke('M-60 -16Q-40 -26 -22 -24M60 -16Q40 -26 22 -24', 4, '#D9A21E'),
  );
