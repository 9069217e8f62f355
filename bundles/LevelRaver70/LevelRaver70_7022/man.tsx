/** The husband in parts: his legs stay on the ground, and all above them rises. */
import { Node, pops, Sprite } from 'Script/Game/Level/scene';
import { around, bold, both, box, dot, hand, limb, type Person, person, puppet, put, rigOf, shape, skins, solid, stroke } from 'art';
import { oval, times } from 'art/places/brush';
import { basketball, platform, platforms, roll } from './house';

const skin = skins.tan;
const he: Person = {
  age: 'man',
  skin: 'tan',
  skull: 'broad',
  hair: 'horseshoe',
  hairColour: '#4A3038',
  nose: 'bulb',
  browShape: 'thick',
  beard: 'stubble',
  marks: ['folds'],
  crop: 'head',
};
/** From his soles to the middle of his head, and to its crown, at 120 cm; and what he gains. */
export const nose = 296;
export const crown = 380;
const gain = 210;

export const face = rigOf(
  { ...he, face: 'begging', turn: 0.2 },
  {
    scale: 0.85,
    names: {
      idle: 'idle',
      glad: { move: 'idle', face: 'happy' },
      talk: { move: 'talk', face: 'happy' },
      plead: 'talk',
      dizzy: { move: 'idle', face: 'dizzy' },
    },
  },
);
const headWith = (looks: Person) => person({ ...he, ...looks, scale: 0.85, y: -nose });

// ---------------------------------------------------------------- legs: each picture ends behind his coat

const shin = (length: number, extra = '') =>
  shape(`M-17 -14V${-length}H17V-14Z`, skin, 5) + shape('M-18 -14V-58H18V-14Z', '#FFF8EC', 5) + stroke('M-15 -46H15', 6, '#F2545B') + extra;
const hairs = stroke(
  times(4, (i) => `M-10 ${-84 - i * 26}l-14 -6M10 ${-96 - i * 26}l14 -6`),
  3,
);
const leaf = (y: number) => put(solid('M0 0Q16 -34 50 -26Q40 6 0 0Z', '#7FD06A', stroke('M4 -2L36 -20', 2), 3), { x: 16, y });
const shins = [shin(150), shin(250, hairs), shin(310, hairs + stroke('M-9 -196q9 9 18 0', 3) + leaf(-120) + leaf(-214))];
const shoes = both(solid('M10 0V-22H48Q74 -20 74 0Z', '#5A3A2E', '', 4));
const lifts = put(platforms, { x: -2, y: 2 });

/** `manLeg`: three lengths, of which the longer ones fill up as they appear; on the rings, where they come and go with each pull, they are whole. */
export const Legs = ({ onRings = false }) => (
  <Node name="manLeg">
    {shins.map((art, i) => (
      <Node name={`state${i + 1}`} hidden={i > 0}>
        {[-1, 1].map((side) => (
          <Sprite
            name="shin"
            at={[side * 31, 0]}
            flip={side < 0}
            picture={{ art, name: `shin${i + 1}` }}
            fill="vertical"
            fillRange={onRings ? 1 : [1, 0.6, 0.8][i]}
          />
        ))}
      </Node>
    ))}
    <Node name="shoes" picture={{ art: shoes, name: 'shoes' }} />
    <Node name="shoeLift" picture={{ art: lifts, name: 'shoeLift' }} components={onRings ? [] : [pops()]} hidden />
  </Node>
);

// ---------------------------------------------------------------- above them

const violet = '#7A5AD0';
const trousers = solid('M-62 -120H62V-66H6V-84H-6V-66H-62Z', '#3F3A62');
const trunk = 'M-68 -100C-80 -190 -56 -232 0 -232S80 -190 68 -100Q0 -86 -68 -100Z';
const coat =
  trousers +
  solid(
    trunk,
    violet,
    shape('M-28 -236L0 -150L28 -236Z', '#FFF8EC', 4) + shape('M0 -214l9 12l-9 46l-9 -46Z', '#F2545B', 3) + dot(0, -126, 5),
  );
const fist = (x: number, y: number, turn: number) => put(hand('fist', { skin, size: 0.95 }), { x, y, turn });
const idleArm = limb('M-58 -200Q-92 -170 -88 -134', violet, 30) + fist(-88, -128, 0);
export const body = idleArm + coat;
export const jersey = (
  <>
    {limb('M-58 -200L-104 -206L-122 -240', skin, 27)}
    {trousers + solid(trunk, '#FF8A2E', stroke('M-36 -232Q0 -176 36 -232M-70 -112Q0 -98 70 -112', 10, '#FFFFFF'))}
    {put(hand('point', { skin, size: 0.95 }), { x: -122, y: -238, turn: 180 }) + bold(basketball, { x: -130, y: -332, scale: 0.85 })}
  </>
);
/** Around his shoulder. */
export const knockingArm = limb('M0 0L40 14L62 -14', violet, 30) + fist(64, -18, -150);
export const knock = stroke('M4 -26l12 -22M14 -4l26 -6M10 20l20 16', 7, '#FFF8EC');

export const hanging = (isPulling: boolean) => {
  const ring = isPulling ? -330 : -410;
  const arms = both(limb(`M56 -204Q${isPulling ? 150 : 116} -270 ${isPulling ? 100 : 76} ${ring + 20}`, violet, 28));
  return (
    arms +
    coat +
    headWith(isPulling ? { face: 'angry', tint: 'red' } : { face: 'scared', tint: 'none' }) +
    both(fist(isPulling ? 96 : 72, ring + 18, isPulling ? 160 : 170))
  );
};

// ---------------------------------------------------------------- what stays with him; those of the head are drawn around its crown

export const bump =
  shape('M2 14C-4 -64 58 -64 52 26Q30 10 2 14Z', '#FF6F70') +
  put(shape(box(-22, -8, 44, 16, 5), '#FFF3DC', 3), { x: 27, y: -16, turn: -24 });
export const petals = put(around(16, shape('M-20 -76Q-26 -112 0 -132Q26 -112 20 -76Z', '#FFD930', 5)), { y: 88 });
export const keepsakes = {
  sweatband: shape('M-70 26Q0 6 70 26L75 44Q0 24 -75 44Z', '#FF8A2E', 4),
  milkMoustache: put(both(shape('M0 -6Q24 -14 42 4Q20 12 0 4Z', '#FFFFFF', 3)), { x: 4, y: 122 }),
  spectacles: put(both(stroke(`${oval(31, 0, 27)}M58 -4L76 -8`, 5)) + stroke('M-5 -2H5', 5), { x: 4, y: 80 }),
  sprout:
    limb('M-24 8Q-20 -20 -30 -44', '#4DA84C', 8) +
    put(solid('M0 0Q-44 6 -52 -32Q-12 -38 0 0Z', '#7FD06A', '', 3) + solid('M0 0Q-8 -36 26 -46Q34 -12 0 0Z', '#7FD06A', '', 3), {
      x: -30,
      y: -42,
    }),
};
export const belly = solid(
  oval(0, -146, 84, 64),
  violet,
  shape('M0 -216Q-62 -146 0 -76Q62 -146 0 -216Z', '#FFF8EC', 4) +
    shape('M0 -212l11 12l-11 42l-11 -42Z', '#F2545B', 3) +
    stroke('M-31 -136H31M-70 -156q4 -22 22 -32', 4) +
    shape(oval(0, -136, 8), '#FFC94A', 3),
);
export const medal = stroke('M26 -214L40 -186L54 -208', 8, '#4C9BE8') + solid(oval(40, -176, 16), '#FFE566', '', 3);
export const snack = bold(roll, { x: -100, y: -100, scale: 0.7 });

const onCrown = (art: string) => put(art, { y: -crown });
const leg = (side: number) => ({
  art: put(shins[2], { x: side * 31, flip: side < 0 }) + platform(side * 39 - 5),
  joint: [side * 31, -290] as const,
});
const grown = (art: string) => put(art, { y: -gain });
const adorned = (looks: Person) => grown(headWith(looks) + onCrown(bump + Object.values(keepsakes).join('')));
export const giant = puppet({
  parts: {
    leg1: leg(-1),
    leg2: leg(1),
    trunk: {
      art: grown(
        onCrown(petals) +
          body +
          limb('M58 -200Q132 -220 128 -318', violet, 30) +
          put(hand('open', { skin, size: 0.95 }), { x: 128, y: -322, turn: 186 }) +
          belly +
          snack,
      ),
    },
    head: { on: 'trunk', art: { glad: adorned({ face: 'happy' }), open: adorned({ face: 'shocked', extra: 'none' }) } },
    medal: { on: 'trunk', art: grown(medal) },
  },
  animations: {
    idle: { duration: 2, parts: { trunk: { y: [0, 5, 0] } } },
    walk: { duration: 0.5, parts: { leg1: { turn: [0, 14, -14, 0] }, leg2: { turn: [0, -14, 14, 0] } } },
    talk: { duration: 0.36, parts: { trunk: { y: [0, 6, 0] } }, show: { head: { 0: 'open' } } },
  },
});
