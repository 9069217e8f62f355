/** The whole figure from back to front, and the trunk in its clothes. */
import { ink } from '../base';
import { closeFingers, drawArm, drawHeld, hides, type Side, sides } from './arms';
import { pelvis, torsoPath } from './body';
import { drawBehindHead, drawHead } from './head';
import { painted } from './ink';
import { drawLeg, drawSkirt } from './legs';
import type { Figure } from './person';

export function drawFigure(figure: Figure) {
  const { person, pose, view, held } = figure;
  const { top, bottom } = figure.outfit;
  const hidden = sides.filter((side) => hides(figure, side));
  const seen = sides.filter((side) => !hidden.includes(side));

  const arms = (some: Side[]) => {
    for (const side of some) drawArm(figure, side);
  };
  // Things lie behind the arms, unless the description says otherwise.
  const things = (some: Side[]) => {
    for (const side of some) if (!held.over) drawHeld(figure, side);
  };
  // From the side the far leg comes first, in other views the order only matters where feet cross.
  const legs = () => {
    for (const side of view === 'side' ? sides : [...sides].reverse()) drawLeg(figure, side);
  };
  // Who sits has the legs in front of the body.
  const soles = pose.sits === 'ground';
  const inFront = view !== 'back' && (pose.seated || pose.sits === 'chair' || soles);
  const underSkirt = inFront && pose.sits === 'chair' && (bottom.skirt || top.skirt);

  drawBehindHead(figure);
  if (view === 'back') drawHeld(figure, 'Both');
  things(hidden);
  arms(hidden);

  drawSeat(figure);
  if (!inFront && !soles) legs();
  drawTrunk(figure);
  if (underSkirt) legs();
  if (bottom.skirt) drawSkirt(figure, 'skirt', bottom.skirt);
  if (top.skirt) drawSkirt(figure, 'coat', top.skirt);
  if (inFront && !underSkirt && !soles) legs();
  things(seen);
  if (view !== 'back' && !held.over) drawHeld(figure, 'Both');

  // From behind the head hides the arms, and a long beard falls over them; else they may reach in front of the face.
  const armsFirst = view === 'back' || person.beard === 'sage';
  if (armsFirst) arms(seen);
  drawHead(figure);
  if (!armsFirst) arms(seen);
  if (inFront && soles) legs();

  if (view !== 'back' && held.over) drawHeld(figure, 'Both');
  if (held.both && held.over === 'arm') for (const side of sides) closeFingers(figure, side);
  if (held.over === 'hand') for (const side of sides) drawHeld(figure, side);
}

/** Trousers and pants over a tucked top. */
function seat({ m, outfit: { top, bottom } }: Figure) {
  return top.tucked && bottom.pelvis ? pelvis(m, bottom.colour, bottom.pelvis, bottom.paint) : undefined;
}
const drawSeat = (figure: Figure) => figure.layers.add('pelvis.back', 'torso', seat(figure)?.back);

function drawTrunk(figure: Figure) {
  const { m, pose, view, layers } = figure;
  const { top, bottom } = figure.outfit;
  const underChin = <ellipse cx="5" cy={-m.torso - 2} rx={m.shoulder + 14} ry="17" fill={ink} stroke="none" fill-opacity=".22" />;
  const paint = (view === 'back' ? top.back : top.paint) ?? '';
  const aside = view === 'side' ? m.belly * 0.42 : 0;
  const outline = torsoPath(m, top.tucked && !!bottom.pelvis, pose.sits ? 0 : top.long);
  layers.add('torso', 'torso', painted(outline, top.body ?? top.colour, paint + underChin, aside));
  layers.add('pelvis', 'torso', seat(figure)?.front);
}
