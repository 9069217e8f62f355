/** Who has slipped into the line-up, in the order of the answers. `found`: they show their own colours. */
import { around, both, box, colours, dot, effect, fill, inside, limb, put, shape, stroke } from 'art';
import { halo, oval, times } from 'art/places/brush';
import {
  bellhop,
  blaze,
  bowTie,
  cap,
  cream,
  ear,
  earsOf,
  ginger,
  joy,
  nose,
  onHead,
  part,
  pawsOf,
  pink,
  politeEyes,
  skull,
  teeth,
  tongue,
  trunk,
} from './bellhop';

type OddDog = (found: boolean) => string;

const hotDog: OddDog = (found) => {
  const sausage = found ? '#D9573F' : '#E8884A';
  const bun = both(part('M12-62Q42-66 42-30T14 0Q4-30 12-62Z', '#F5BE72', stroke('M26-48l3 3M32-32l2 4M25-18l3 2', 2.6, cream)));
  const mustard = stroke('M0-38l-7 6l14 6l-14 6l14 6l-7 5', 4.5, '#FFDD3C');
  const lettuce = found ? both(part('M20-60q22-16 24 2q12 8 2 18q10 12-4 18Z', colours.green)) : '';
  return bellhop({
    fur: found ? sausage : ginger,
    tail: '',
    below: lettuce + part(box(-17, -60, 34, 62, 16), sausage) + bun + mustard,
    eyes: found ? joy : undefined,
  });
};

const vein = (x: number, y: number) => put(around(4, stroke('M2-7q0 5 5 5', 2.6, '#D0203A')), { x, y });
/** He keeps smiling, but only just. */
export const forcedSmile = bellhop({ eyes: politeEyes + vein(29, -22) });
/** Poked once: one more will do it. */
export const simmering = onHead(inside(skull, halo(0, -24, 52, '#F0402F', 0.75, 30)) + both(stroke('M8-15L28-23', 4.5)) + vein(-30, -25));
export const furious = bellhop({
  fur: '#F0643F',
  outline:
    'M0-33L14-38L20-30L36-30L36-18L50-12L43-2L53 8L42 14L46 26L30 27Q16 37 0 37T-30 27L-46 26L-42 14L-53 8L-43-2L-50-12L-36-18L-36-30L-20-30L-14-38Z',
  eyes: both(shape('M8-4L29-16Q31 0 18 0Z', '#FFF6A8', 2.6) + dot(18, -5, 2.6) + stroke('M6-7L31-21', 5)),
  snout: shape('M-23 29Q-26 9 0 11T23 29Q0 24-23 29Z', '#7A1F3A', 3) + both(shape('M8 12l5 10l5-8Z', '#FFFFFF', 1.6)) + nose,
  hat: put(cap, { y: -12, turn: -14 }),
});
/** He is drawn by himself, calm and furious: finding him only adds the steam. */
const steaming: OddDog = (found) => (found ? onHead(both(effect('smoke', { x: 54, y: -26, scale: 0.2, colour: '#FFFFFF' }))) : '');

const cat: OddDog = (found) => {
  const fur = found ? '#8F8CAE' : ginger;
  const stripes = found ? '#5F5C80' : '#CF7A32';
  const mask = part('M-25 12Q-20-3 0-3T25 12Q22 32 0 32T-25 12Z', cream) + teeth + nose;
  const ownFace =
    shape('M-4 3h8l-4 5Z', pink, 2) + stroke('M-10 14q5 6 10-4q5 10 10 4', 2.8) + put(mask, { x: -22, y: 56, scale: 0.7, turn: -24 });
  return bellhop({
    fur,
    pattern: both(stroke('M44-6h-10M44 2h-9M9-33v8', 3, stripes)),
    tail: limb('M30-8Q54-10 48-38T54-68', fur, 12) + stroke('M46-24h6M44-40h6M45-56h6', 3, stripes),
    ears: earsOf(fur, pink),
    eyes: both(shape('M9-8Q16-20 28-12Q22 2 9-8Z', '#B9E35A', 2.4) + stroke('M18-14V-5', 3)),
    snout: both(stroke('M26 12l26-5M26 17l26 3', 2)) + (found ? ownFace : both(stroke('M22 6L41-2', 2)) + mask),
  });
};

const cardboard: OddDog = (found) => {
  const board = 'M-42 0L-36-52L-50-72L-44-100L-42-143L-14-132H14L42-143L46-100L50-72L36-52L42 0Z';
  const crayon = (d: string) => stroke(d, 2.4, '#8A4A2A');
  const drawing =
    onHead(
      fill(skull + ear, ginger) +
        put(fill(ear, ginger), { flip: true }) +
        fill('M-36 12Q0-10 36 12Q28 34 0 34T-36 12Z', cream) +
        crayon(skull) +
        both(crayon(oval(18, -9, 7)) + dot(18, -9, 3)) +
        crayon('M-22 12Q0 38 22 12ZM-8 12v11M8 12v11') +
        dot(0, 4, 5) +
        fill('M-12-30v-16h24v16Z', '#DB3A4E'),
    ) +
    fill(trunk, ginger) +
    crayon(`${trunk}M-8-30v26M8-30v26M0-42l-13-6v12l26-12v12Z`);
  const tape = fill('M22-62l24 8l-4 12l-24-8Z', '#E8E4D0', 0.9);
  const whole = put(shape(board, '#96683F', 3.4), { x: 5 }) + shape(board, found ? '#C4925A' : '#E2B070', 3.4) + drawing + tape;
  return limb('M30-50L54-2', '#B9824A', 9) + put(whole, found ? { x: -4, turn: -11 } : {});
};

const windUp: OddDog = (found) => {
  const fur = found ? '#9FB4D0' : ginger;
  const key = limb('M30-30H44', '#FFD34E', 9) + [-40, -20].map((y) => shape(oval(51, y, 9.5), '#FFD34E', 3) + dot(51, y, 3)).join('');
  return bellhop({
    fur,
    outline: box(-41, -32, 82, 66, 12),
    pattern: both(dot(33, -24, 2.2) + dot(33, 26, 2.2)),
    tail: key,
    eyes: both(shape(oval(18, -9, 7.5), found ? '#6FF0FF' : '#FFFFFF', 2.4) + stroke('M14-9h8M18-13v8', 2)),
    snout: shape(box(-21, 13, 42, 14, 2), '#FFFFFF', 3) + stroke('M-10 13v14M0 13v14M10 13v14', 1.8) + nose,
    hat: found ? stroke('M0-32l-7-4l14-4l-14-4l14-4l-7-4', 2.6) + put(cap, { y: -20, turn: 8 }) : cap,
  });
};

const balloon: OddDog = (found) => {
  const rubber = found ? '#6FC4F5' : '#F7A858';
  const bubble = (x: number, y: number, rx: number, ry: number, turn = 0) =>
    put(
      part(`M${-rx} 0a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`, rubber) +
        stroke(`M${-rx * 0.62} ${-ry * 0.2}q1 ${-ry * 0.4} ${rx * 0.3} ${-ry * 0.46}`, 3, '#FFFFFF'),
      { x, y, turn },
    );
  const twisted =
    bubble(42, -36, 7, 18, 30) +
    both(bubble(29, -16, 11, 14, -30)) +
    both(bubble(12, -28, 12, 24, -5)) +
    both(bubble(26, -120, 11, 21, 22)) +
    bubble(0, -82, 40, 33) +
    onHead(politeEyes + teeth + shape('M0 8l-6-9h12Z', rubber, 2.4) + cap) +
    bowTie;
  return stroke('M0-24Q-10-8 2-2t-22 4', 2, '#FFFFFF') + put(twisted, found ? { y: -14, turn: 8 } : { y: -5 });
};

const mop: OddDog = (found) => {
  const yarn = found ? '#E6E4F0' : ginger;
  const strand = (i: number) => `M${i * 3}-29Q${i * 11.5}-28 ${i * 9.6} ${30 - Math.abs(i) * 2 + (i % 2) * 4}`;
  const strands = [-4, 4, -3, 3, -2, 2, -1, 1, 0]
    .map((i) => stroke(strand(i), 13) + stroke(strand(i), 7.5, Math.abs(i) < 2 ? cream : yarn))
    .join('');
  const bucket =
    part('M-32-46H32L26 0H-26Z', found ? colours.blue : '#E8964A', stroke('M-32-38H32', 2.6)) + stroke('M-31-38Q0 0 31-38', 2.6);
  return limb('M0-100V-156', '#C98F52', 11) + bucket + onHead(earsOf(yarn) + strands + politeEyes + teeth + nose + cap) + bowTie;
};

const dozer: OddDog = (found) => {
  const note = (x: number, turn: number) =>
    put(shape(box(-10, -11, 20, 21, 1), '#FFF27A', 2) + stroke(oval(0, 0, 6), 1.6) + dot(turn / 6, 1, 2.6), { x, y: -10, turn });
  const nightcap =
    part('M-22-26Q-10-62 22-52Q40-46 44-26Q28-36 24-36V-26Q0-34-22-26Z', '#7F9CF0') + shape(oval(45, -22, 6), '#FFFFFF', 2.6);
  const snore = put(<circle r={found ? 14 : 9} fill="#CDEFFF" fill-opacity={0.85} stroke="#3B1B20" stroke-width={2} />, {
    x: found ? 18 : 14,
    y: 10,
  });
  return bellhop({
    tilt: found ? 16 : 6,
    eyes: found ? both(stroke('M11-10q7 8 14 0', 3.4)) + stroke('M-52-40h12l-12 13h12', 3.4, '#FFFFFF') : note(-18, -12) + note(18, 9),
    snout: (found ? dot(0, 20, 6, '#7A1F3A') : teeth) + nose + snore,
    hat: found ? nightcap : cap,
    below: found ? part('M-26-56H26L40 0H-40Z', '#7F9CF0', stroke('M-40-14H40M-40-32H40', 5, '#FFFFFF')) : undefined,
  });
};

/** He faces the wrong way, and a friend has drawn him a smile. */
const rearView: OddDog = (found) => {
  const rump = 'M0-106C20-122 46-108 44-78C42-56 36-44 34-4H8L4-46H-4L-8-4H-34C-36-44-42-56-44-78C-46-108-20-122 0-106Z';
  const pen = (d: string) => stroke(d, 2.2, '#3F4FB0');
  const face = onHead(both(pen(oval(19, -8, 7)) + dot(19, -8, 2.6, '#3F4FB0')) + pen('M-20 12Q0 36 20 12ZM-7 12v11M7 12v11M-4 2h8l-4 4Z'));
  const farEnd = part(box(-20, -60, 40, 52, 6), '#C97A3A');
  const guilty = put(earsOf(ginger) + part(skull, ginger, blaze()) + joy + tongue + nose, { y: -34, scale: 0.7, turn: 170 });
  const wag = part('M-7-106Q-14-134 8-146Q6-128 9-106Z', ginger, fill('M-14-150h30v18h-30Z', cream));
  return (
    farEnd +
    part(rump, ginger, fill('M0-62C-50-50-44-100-20-100Q0-100 0-88Q0-100 20-100C44-100 50-50 0-62Z', cream)) +
    wag +
    both(shape('M7 1Q6-12 21-12T36 1Z', cream, 3.4)) +
    face +
    put(cap, { x: 20, y: -80, turn: 4 }) +
    (found ? guilty : '')
  );
};

const pups: OddDog = (found) => {
  const pup = (x: number, y: number, fur: string, turn: number) =>
    put(
      part(oval(0, 34, 30), fur) +
        both(shape(oval(32, 46, 11), cream, 5)) +
        earsOf(fur) +
        part(skull, fur, blaze()) +
        joy +
        tongue +
        nose +
        stroke(skull, 6),
      { x, y, turn, scale: 0.56 },
    );
  if (found) return pup(-25, -34, '#B9B4C8', -8) + pup(25, -34, '#B9743F', 8) + pup(0, -92, ginger, -5) + put(cap, { y: -78 });
  const peeping = (y: number) =>
    shape(`M0 ${y - 11}Q30 ${y} 0 ${y + 11}Q-30 ${y} 0 ${y - 11}Z`, '#43304A', 2) + both(dot(6, y, 4.6, '#FFFFFF') + dot(6, y, 2.2));
  const coat = part('M-22-84H22Q38-60 36-6H-36Q-38-60-22-84Z', ginger, stroke('M0-84V0', 2.4) + peeping(-52) + peeping(-24));
  const top = put(earsOf(ginger) + part(skull, ginger, blaze()) + stroke(skull, 5) + politeEyes + teeth + nose + cap, {
    y: -100,
    scale: 0.68,
  });
  return both(shape('M6 1Q6-9 14-9T22 1Z', cream, 3)) + coat + top + put(bowTie, { y: -30 });
};

const knitted: OddDog = (found) => {
  const stripes = found ? times(5, (i) => fill(box(-50, i * 16 - 36, 100, 8, 0), [colours.mint, colours.yellow][i % 2])) : '';
  const stitches = stroke(
    times(70, (i) => `M${(i % 10) * 10 - 48} ${Math.floor(i / 10) * 10 - 32}l3 5l3-5`),
    1.5,
    '#B9682A',
  );
  const wool = found ? '#F58BB0' : ginger;
  const button = shape(oval(18, -9, 8), '#5F4A6A', 2) + stroke('M15-12l6 6M21-12l-6 6', 1.6, '#FFFFFF');
  const ball = stroke('M28-22q22-22 16 6', 2.6, wool) + part(oval(45, -10, 11), wool, stroke('M36-18l16 14M35-10l11 10M42-22l14 12', 1.6));
  return (
    bellhop({
      fur: wool,
      pattern: stripes + stitches,
      tail: '',
      eyes: both(button),
      snout: stroke('M-20 14Q0 30 20 14M-13 15v8M0 18v8M13 15v8', 2.4) + nose,
    }) + ball
  );
};

const pig: OddDog = (found) => {
  const fur = found ? '#FFB4C0' : ginger;
  const light = found ? '#FFD4DA' : cream;
  const snout = shape('M-12 5a12 9 0 1 0 24 0a12 9 0 1 0-24 0Z', pink, 2.8) + both(dot(4.5, 5, 2.3));
  return bellhop({
    fur,
    light,
    ears: both(part('M13-30Q28-54 48-40Q48-28 42-24L38-14Z', fur) + stroke('M30-38Q40-36 42-24', 2.4)),
    tail: limb('M32-16q20 2 18-14q-4-8-9-2t13 0', pink, 8),
    below: part(trunk, fur, fill(oval(0, -32, 17), light)) + pawsOf(fur, '#C97A8A') + both(stroke('M12-5V1', 2.6)),
    eyes: found ? joy : undefined,
    snout: put(teeth, { y: 2 }) + snout,
  });
};

export const oddDogs: OddDog[] = [hotDog, steaming, cat, cardboard, windUp, balloon, mop, dozer, rearView, pups, knitted, pig];

export const flames = (
  <g>
    {shape(
      'M-40 10Q-66-20-50-56Q-44-40-34-40Q-40-68-18-88Q-16-66-6-64Q0-88 14-100Q16-70 30-62Q38-68 38-80Q60-52 50-34Q58-34 60-44Q68-10 40 10Z',
      '#FF7A35',
      3.4,
    )}
    {fill('M-30 10Q-46-16-34-30Q-24-24-20-56Q-8-44-2-44L10-72Q16-46 28-42L36-52Q50-20 30 10Z', '#FFDD55')}
  </g>
);

/** What he thinks of being poked, from the shoulder. */
export const fist = (
  <g>
    {limb('M0 0Q26-2 30-30', ginger, 20)}
    {part(box(10, -66, 44, 38, 14), cream, stroke('M22-66v14M33-66v14M44-66v14', 2.6))}
    {part(box(8, -50, 26, 13, 6), cream)}
    {stroke('M62-70l8-8M64-52h11M44-76l3-10', 3.4, '#FFFFFF')}
  </g>
);
