/** Legs and feet. */
import { colours, shade } from '../base';
import type { Side } from './arms';
import { type Feet, feet, type Measures } from './body';
import { curve, shape } from './ink';
import { drawLimb } from './limbs';
import type { Figure } from './person';

export function drawLeg(figure: Figure, side: Side) {
  const { m, pose, skin, layers } = figure;
  const { bottom, stocking } = figure.outfit;
  const { colour } = bottom;
  // Short trousers end on the lap of somebody who faces us.
  const pieces = pose.sits === 'chair' && bottom.legs < 4 ? 0 : bottom.legs;
  const leg = `leg${side}`;
  const bare = m.legWidth - 2;
  const dressed = m.legWidth + (bottom.loose ?? 4) - 1;

  // Long trousers fall over the shoe; soles that point at the viewer hide the leg.
  const footFirst = pieces === 4 && pose.sits !== 'ground' && pose.sits !== 'knees';
  if (footFirst) drawFoot(figure, side);
  if (pieces < 4) {
    const sock = stocking?.from ? stocking : undefined;
    const tights = sock ? undefined : stocking;
    drawLimb(figure, leg, 'skin', { colour: tights?.colour ?? skin, width: bare, bands: tights?.bands, start: pieces ? 10 : 0 });
    if (sock) drawLimb(figure, leg, 'sock', { colour: sock.colour, width: bare + 1, from: sock.from });
  }
  if (pieces) drawLimb(figure, leg, 'cloth', { colour, width: dressed, to: pieces, bands: bottom.bands });
  const w = pieces ? dressed : bare;
  const thigh = pieces ? colour : (stocking?.colour ?? skin);
  if (pose.sits === 'knees') {
    const trousers = pieces === 4;
    const shin = trousers ? colour : (stocking?.colour ?? skin);
    layers.add(`foot${side}`, `foot${side}`, kneeOnGround(trousers ? dressed : bare, shin, shoesOf(figure)));
  } else if (!footFirst && pose.sits !== 'ground') drawFoot(figure, side);

  // The thigh ends in the seat of the trousers.
  const seat = bottom.pelvis ? colour : thigh;
  if (pose.seated && side === 'Right') layers.add('thigh', leg + 1, shape(`M${-w} 2V0a${w} ${w} 0 0 1 ${2 * w} 0v2`, seat));
}

/** Children wear red shoes. */
const usualShoes = (m: Measures) => (m.leg < 70 ? colours.red : '#7A5A8C');
const shoesOf = ({ person, m, skin }: Figure) => (person.shoes === 'bare' ? skin : (person.shoes ?? usualShoes(m)));

/** Who kneels has the feet behind the knees; they peep out at the sides. */
const kneeOnGround = (w: number, colour: string, foot: string) =>
  shape(`M${-w * 0.5} ${w * 0.04}H${-w * 1.5}Q${-w * 2} ${w * 0.4} ${-w * 1.6} ${w * 0.7}H0Z`, foot) +
  shape(`M${-w}-10C${-w - 5} ${w * 1.06} ${w + 5} ${w * 1.06} ${w}-10`, colour) +
  curve(`M${-w * 0.3} ${w * 0.2}q${w * 0.4} ${w * 0.2} ${w * 0.7}-${w * 0.1}`, 4, shade(colour, 0.5));

export function drawFoot({ person, m, pose, skin, layers, outfit }: Figure, side: Side) {
  const kind: Feet = pose.sits === 'ground' ? 'foot.sole' : 'foot';
  const pictures = feet(m, person.shoes ?? usualShoes(m), outfit.stocking?.colour ?? skin);
  for (const [name, svg] of Object.entries(pictures)) layers.store(name, svg);
  layers.slots.push({ name: `foot${side}`, bone: `foot${side}`, attachment: kind });
}
