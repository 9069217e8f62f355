/** Legs, feet and skirts. */
import { colours, shade } from '../base';
import type { Side } from './arms';
import { type Feet, feet, type Measures } from './body';
import { v } from './cloth';
import type { Skirt } from './clothes';
import { curve, lit, painted, shape } from './ink';
import { drawLimb } from './limbs';
import type { Figure } from './person';

/** Cloth on a leg: how many of its four pieces, in which colour. On a chair the thighs wear the skirt. */
function clothOn({ pose, outfit: { top, bottom } }: Figure) {
  const skirt = top.skirt ?? bottom.skirt;
  if (!skirt || !(pose.seated || pose.sits === 'chair')) return { pieces: bottom.legs, colour: bottom.colour };
  return { pieces: skirt.length > 0.9 ? 4 : pose.sits ? 0 : 2, colour: skirt.colour };
}

export function drawLeg(figure: Figure, side: Side) {
  const { m, pose, skin, layers } = figure;
  const { top, bottom, stocking } = figure.outfit;
  const { pieces, colour } = clothOn(figure);
  const leg = `leg${side}`;
  const bare = m.legWidth - 2;
  const dressed = m.legWidth + (bottom.loose ?? 4) - 1;

  // Long trousers fall over the shoe; soles that point at the viewer hide the leg.
  const footFirst = pieces === 4 && pose.sits !== 'ground' && pose.sits !== 'knees';
  if (footFirst) drawFoot(figure, side);
  if (pieces < 4) {
    const sock = stocking?.from ? stocking : undefined;
    const tights = sock ? undefined : stocking;
    drawLimb(figure, leg, 'skin', { colour: tights?.colour ?? skin, width: bare, bands: tights?.bands, covered: pieces > 0 });
    if (sock) drawLimb(figure, leg, 'sock', { colour: sock.colour, width: bare + 1, from: sock.from });
  }
  if (pieces) drawLimb(figure, leg, 'cloth', { colour, width: dressed, to: pieces, bands: bottom.bands });
  const w = pieces ? dressed : bare;
  const thigh = pieces ? colour : (stocking?.colour ?? skin);
  if (pose.sits === 'knees') {
    const trousers = pieces === 4;
    const shin = trousers ? colour : (stocking?.colour ?? skin);
    layers.add(`foot${side}`, `foot${side}`, kneeOnGround(trousers ? dressed : bare, shin, shoesOf(figure)));
  } else if (!footFirst) drawFoot(figure, side);

  // A thigh in front of the body needs its own round end.
  if (pose.seated) layers.add('thigh', leg + 1, shape(`M${-w} 0a${w} ${w} 0 0 1 ${2 * w} 0`, thigh));
  if (pose.sits === 'chair' && !top.skirt && !bottom.skirt) layers.add(`leg.knee${side}`, leg + 1, knee(w, thigh));
}

/** A thigh that points at the viewer: we see little more than the knee. */
const knee = (w: number, colour: string) => (
  <g transform={`scale(${(w / 26).toFixed(2)})`}>
    {lit('M-33-8C-34-44 34-44 33-8C34 24 20 32 0 32S-34 24-33-8Z', colour, 0, -6, 0.16)}
    {curve('M8 18Q18 14 20 2', 4, shade(colour, 0.5))}
  </g>
);

/** Children wear red shoes. */
const usualShoes = (m: Measures) => (m.leg < 70 ? colours.red : '#7A5A8C');
const shoesOf = ({ person, m, skin }: Figure) => (person.shoes === 'bare' ? skin : (person.shoes ?? usualShoes(m)));

/** Who kneels has the feet behind the knees; they peep out at the sides. */
const kneeOnGround = (w: number, colour: string, foot: string) =>
  shape(`M${-w * 0.5} ${w * 0.04}H${-w * 1.5}Q${-w * 2} ${w * 0.4} ${-w * 1.6} ${w * 0.7}H0Z`, foot) +
  shape(`M${-w}-10C${-w - 5} ${w * 1.06} ${w + 5} ${w * 1.06} ${w}-10`, colour) +
  curve(`M${-w * 0.3} ${w * 0.2}q${w * 0.4} ${w * 0.2} ${w * 0.7}-${w * 0.1}`, 4, shade(colour, 0.5));

function drawFoot({ person, m, pose, skin, layers, outfit }: Figure, side: Side) {
  const kind: Feet = pose.sits === 'ground' ? 'foot.sole' : 'foot';
  const pictures = feet(m, person.shoes ?? usualShoes(m), outfit.stocking?.colour ?? skin);
  for (const [name, svg] of Object.entries(pictures)) layers.store(name, svg);
  layers.slots.push({ name: `foot${side}`, bone: `foot${side}`, attachment: kind });
}

export function drawSkirt({ m, pose, view, bones, layers }: Figure, name: string, skirt: Skirt) {
  if (skirt.apron && view === 'back') return;
  const paint = (view === 'back' && skirt.back) || skirt.paint;
  const w = m.belly * 0.98;
  const y = v(m, 0.24);
  // It ends at the ground, whatever the pose.
  let hem = Math.min(m.leg * skirt.length, -bones[1].y - 6);
  let wide = m.belly + skirt.flare;
  // How it leaves the waist: outwards and down.
  let [out, down] = [8, 30];
  if (pose.seated) [hem, wide] = [16, m.belly + 2];
  if (pose.sits === 'chair') {
    hem = Math.min(m.leg * Math.max(0.3, skirt.length * 0.6), -bones[1].y - 6);
    wide = Math.max(m.belly + 8, m.hip * 1.15 + 22 + m.legWidth);
    [out, down] = [wide - w + 4, 6];
  }
  const outline =
    `M${-w} ${y}C${-w - out} ${y + down} ${-wide} ${hem - 30} ${-wide} ${hem}Q0 ${hem + 14} ${wide} ${hem}` +
    `C${wide} ${hem - 30} ${w + out} ${y + down} ${w} ${y}Q0 ${y + 12} ${-w} ${y}Z`;
  layers.add(name, 'hips', painted(outline, skirt.colour, paint?.(wide, hem)));
}
