/** What lies about on the beach. */
import {
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inked,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thicken,
  thing,
} from 'art';
import { gleam, metal, wood } from 'art/things/materials';

/**
 * Symmetrical around x 0, with the tip at the bottom. The neon sign strokes it twice per heart,
 * once for the glow and once for the tube.
 */
const heart = 'M0 44C-84 -6 -44 -70 0 -26C44 -70 84 -6 0 44Z';

/**
 * Also lies in the mud of shack.tsx and is painted on the sign below, so a change shows in both
 * places. It reaches from -64 to 62, nearly centred, and can be turned and scaled around its
 * middle.
 */
export const fishbone = (
  <>
    {limb('M-30 0H40M-12 -18Q-4 0 -12 18M6 -16Q14 0 6 16M24 -12Q30 0 24 12', '#FFFDF5', 9)}
    {shape('M-28 -22Q-58 -16 -64 0Q-58 16 -28 22Z', '#FFFDF5', 5) + dot(-44, -4, 4)}
    {shape('M40 0L62 -18V18Z', '#FFFDF5', 5)}
  </>
);

// ---------------------------------------------------------------- the bench, standing on 0, 0

export const bench = (
  <>
    {[-216, 0, 216].map((x) => solid(box(x - 36, -92, 72, 92, 5), '#9A7A58', stroke(`M${x - 40} -60h80M${x - 40} -30h80`, 4, '#65492F')))}
    {solid(
      'M-262 -126H250L270 -118L252 -110L268 -100L254 -88H-266L-252 -104Z',
      '#B8946A',
      stroke('M-240 -106H-150M-40 -112H60M150 -104H230', 4, '#65492F'),
    )}
    {stroke('M-6 -126l-4 -24m-9 2l18 -4M238 -126l8 -22m-9 -3l18 6', 5)}
  </>
);
const velvet = '#E0456E';
/**
 * Drawn from back to front: feet, yellow frame, velvet, seat, armrests. The velvet is the frame's
 * outline drawn 16 narrower on each side, and what remains uncovered is the golden rim; reshape
 * both together. The feet come first so that the seat hides their upper ends.
 */
export const sofa = (
  <>
    {limb('M-226 -40V-10M226 -40V-10M0 -40V-10', colours.yellow, 22)}
    {solid('M-246 -90V-210C-240 -300 -70 -310 0 -240C70 -310 240 -300 246 -210V-90Z', colours.yellow)}
    {solid(
      'M-230 -90V-206C-222 -280 -70 -290 0 -218C70 -290 222 -280 230 -206V-90Z',
      velvet,
      [-190, -20, 20, 190].map((x) => dot(x, -180, 6, '#9C2350')).join(''),
    )}
    {solid(box(-250, -128, 500, 94, 28), '#F56A8E', stroke('M-250 -62H250', 8, colours.yellow))}
    {both(solid(box(218, -176, 52, 142, 25), velvet))}
  </>
);

// ---------------------------------------------------------------- the bin and its sign

export const bin = (
  <>
    {thing('banana', { size: 70, x: 34, y: -132, turn: 30 })}
    {solid(puff(-20, -124, 40, 24, 6), '#566070')}
    {solid(
      'M-62 -118H62L54 -70L44 -58L52 -44L48 0H-48Z',
      '#8FA396',
      stroke('M-30 -100L-24 -16M0 -100V-16M28 -100L24 -16', 5, '#5E7268') + fill(puff(-34, -30, 20, 16, 5), '#A8683C'),
    )}
    {solid(box(-68, -128, 136, 20, 9), '#A9BBAE')}
  </>
);
/**
 * Bottle and ice come before the bucket, whose front and rim then cover their lower parts. The
 * cubes reach from -124 to -92 and the rim from -108 to -90, so only their tops look out. Each
 * cube is turned by its own x, which makes the three lie differently.
 */
export const champagne = (
  <>
    {thing('champagne', { size: 112, x: 26, y: -124, turn: 70 })}
    {[-36, -8, 34].map((x) => put(shape(box(-16, -16, 32, 32, 7), '#D6F4FF', 5), { x, y: -108, turn: x }))}
    {both(limb('M56 -84C88 -84 84 -48 52 -52', colours.yellow, 12))}
    {solid('M-60 -100H60L44 -16L54 0H-54L-44 -16Z', colours.yellow, gleam(-44, -76))}
    {solid(box(-66, -108, 132, 18, 9), '#FFE9A0')}
  </>
);
/**
 * The fishbone is put on the board before both are turned by -8, so it tilts with the wood while
 * the post stays straight.
 */
export const sign =
  limb('M0 30V110', wood, 14) +
  put(solid('M-76 -46H60L76 -30V46H-76L-68 20L-78 6Z', '#C9A474') + put(fishbone, { scale: 0.92 }), { turn: -8 });
/**
 * Each heart is a wide stroke under a narrow one. The 55 appended to the colour is its opacity, a
 * third, so colours here must be six-digit hex. The pairs mix text and numbers, hence the plus
 * before x. The tilt is half of x: -22 leans by -11 and 24 by 12.
 */
export const neon = (
  <>
    {limb('M-50 40V150', colours.yellow, 14)}
    {solid(box(-82, -56, 164, 112, 26), '#4A2A7A')}
    {[-60, -30, 0, 30, 60].map((x) => dot(x, -45, 5, colours.yellow) + dot(x, 45, 5, colours.yellow))}
    {[
      ['#FF7FB0', -22],
      ['#7FE8FF', 24],
    ].map(([colour, x]) =>
      put(stroke(heart, 26, `${colour}55`) + stroke(heart, 11, `${colour}`), { x: +x, y: 2, scale: 0.62, turn: +x / 2 }),
    )}
  </>
);

// ---------------------------------------------------------------- the pig

const pink = '#FFA3B8';
/**
 * A piece of its own because the whole pig and the shards both use it.
 */
const snout = solid(box(-30, -26, 46, 52, 20), '#FF83A2', dot(-16, 0, 5) + dot(0, 0, 5));
/**
 * The unbroken body, shared by the pig and the glued patient; a change of shape here also has to
 * suit the patient's cracks and plasters. The slot spans -14 to 48, so its middle is at 17.
 */
const porcelain = (
  <>
    {shadow(110)}
    {limb('M-50 -40V-14M54 -40V-14', pink, 36)}
    {limb('M98 -104q30 -4 20 -24q-14 -8 -10 8', pink, 10)}
    {solid('M-104 -96C-104 -200 104 -200 104 -96C104 -2 -104 -2 -104 -96Z', pink, fill(box(-14, -164, 62, 11, 5), '#5A2A40'), 12)}
    {solid('M-72 -146L-74 -192L-32 -166Z', '#FF83A2')}
    {put(snout, { x: -100, y: -88 })}
    <circle cx={-60} cy={-116} r={16} {...inked('#FFFFFF', 5)} />
    {dot(-63, -120, 7)}
  </>
);
/**
 * The coin sits at x 16, over the middle of the slot, and is drawn last so that it stands in front
 * of it.
 */
export const pig = porcelain + put(piece('coin'), { x: 16, y: -158, scale: 0.5 });
/**
 * Dark dashes of 9 with gaps of 11 over a metal bar make it look like a chain.
 */
const links = (d: string) => limb(d, metal, 14) + <path d={d} fill="none" stroke="#3B1B20" stroke-width={4} stroke-dasharray="9 11" />;
/**
 * The two chains cross around 26, -100. The lock comes last and covers the crossing.
 */
export const padlock = links('M-24 -170Q30 -110 70 -38') + links('M74 -152Q30 -80 -36 -30') + thing('lock', { size: 84, x: 28, y: -88 });
/**
 * The jagged upper edge is the break. The same snout lies beside it, smaller and turned, so that
 * it is still plainly the pig.
 */
export const shards = (
  <>
    {shadow(120)}
    {solid('M-112 -70L-88 -48L-66 -66L-40 -34L0 -46L36 -30L64 -62L86 -44L112 -72C104 22 -104 22 -112 -70Z', pink)}
    {put(snout, { x: -122, y: -6, turn: -30, scale: 0.8 })}
    {shape('M104 6L126 -26L144 4Z', pink, 5)}
  </>
);
/** Glued together again, and not amused. */
export const patient = (
  <>
    {porcelain}
    {stroke('M10 -172l-12 34l18 22l-16 30l14 26l-8 36M-78 -140L-42 -126', 6)}
    {[40, -40].map((turn) => put(shape(box(-34, -11, 68, 22, 8), '#FFE0B0', 4), { x: 44, y: -90, turn }))}
  </>
);
export const note = put(thicken(piece('bankNote'), 0.6), { y: 47 });
/**
 * Eleven points outside and nine inside, so the tips of the two stars do not line up and the burst
 * looks uneven.
 */
export const burst = shape(star(11, 92, 0.62, 0.25), colours.orange, 4) + fill(star(9, 62, 0.6), '#FFF3B0');

// ---------------------------------------------------------------- the crab, and what it pinched

export const crab = (
  <>
    {shadow(70)}
    {both(limb('M40 -28L68 -24L76 -4M34 -18L52 -4M44 -44L72 -62', '#F2683F', 12) + limb('M16 -56L20 -80', '#F2683F', 10))}
    {both(solid('M70 -56C46 -66 52 -100 66 -104L74 -82L90 -98C102 -82 94 -56 70 -56Z', '#F2683F'))}
    {solid('M-54 -34C-54 -76 54 -76 54 -34C54 0 -54 0 -54 -34Z', '#F2683F')}
    {both(<circle cx={20} cy={-86} r={13} {...inked('#FFFFFF', 5)} /> + dot(18, -87, 5))}
    {stroke('M-14 -36Q0 -24 14 -36')}
  </>
);
/**
 * One half of the scissors: the blade points right, the ring lies left, and the pivot is at 0, 0.
 * Both blades turn around that point, so it must stay there for them to hold together.
 */
const half =
  solid('M-14 -10L84 -4Q50 16 -14 10Z', '#E9EEF8', '', 4) + limb('M-14 0H-28M-28 0C-34 -24 -70 -22 -70 0S-34 24 -28 0', colours.yellow, 13);
/**
 * Turned by -20 against 20 for the lower one, which opens the scissors by 40 degrees. Only this
 * half carries the rivet, so it belongs on top.
 */
export const upperBlade = put(half, { turn: -20 }) + dot(0, 0, 5);
export const lowerBlade = put(half, { turn: 20 });

/**
 * The stripes run from -50 to 50, wider than the cloth, so that they reach both edges.
 */
export const towel = solid(
  'M-36 -48Q0 -60 36 -48L42 50Q0 60 -42 50Z',
  '#FFFFFF',
  stroke('M-50 20H50M-50 36H50', 8, colours.blue) + stroke('M-10 -50L-14 6', 4, '#C3CADB'),
);

/**
 * The battlements are relative steps: 14, 12, 12, 16, 24, 16, 12, 12 and 14 add up to 132, from
 * -66 to 66. Widen one and another must shrink, or the right wall slants differently from the
 * left.
 */
export const sandcastle = (
  <>
    {shadow(80)}
    {stroke('M0 -110V-160') + shape('M0 -160L40 -146L0 -132Z', colours.red, 5)}
    {solid(
      'M-72 0L-66 -76h14v12h12v-12h12V-116h16v12h24v-12h16V-76h12v12h12v-12h14L72 0Z',
      '#F7CF7E',
      fill('M-14 0V-28Q0 -48 14 -28V0Z', '#A8743C'),
    )}
  </>
);
export const hearts = effect('hearts', { scale: 0.7 });
export const sparkles = effect('sparkles');
