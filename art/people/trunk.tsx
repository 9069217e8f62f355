/** The whole figure from back to front, and the trunk in its clothes. */
import { ink } from '../base';
import { drawArm, drawForearm, drawHandsOver, drawHeld, drawShoulderLine, hides, isRaised, type Side, sides } from './arms';
import { pelvis, torsoPath } from './body';
import { drawBehindHead, drawHead } from './head';
import { painted } from './ink';
import { drawBottom, drawLap, drawSkirt } from './lap';
import { drawFoot, drawLeg } from './legs';
import type { Figure } from './person';

export function drawFigure(figure: Figure) {
  const { person, pose, view, held } = figure;
  const { top, bottom } = figure.outfit;
  const hidden = sides.filter((side) => hides(figure, side));
  const seen = sides.filter((side) => !hidden.includes(side));

  // Things lie in the crook of the arm and behind the hand, unless the description says otherwise.
  const arms = (some: Side[], crook?: string) => {
    for (const side of some) drawArm(figure, side);
    for (const side of some) if (!held.over) drawHeld(figure, side);
    if (crook) figure.layers.add(crook, 'torso');
    for (const side of some) drawForearm(figure, side);
  };
  // From the side the far leg comes first, in other views the order only matters where feet cross.
  const legs = () => {
    for (const side of view === 'side' || pose.seated ? sides : [...sides].reverse()) drawLeg(figure, side);
  };
  const facing = view !== 'back';
  const skirted = bottom.skirt || (top.skirt && !top.skirt.apron);

  drawBehindHead(figure);
  if (view === 'back') drawHeld(figure, 'Both');
  for (const side of sides) drawShoulderLine(figure, side);
  arms(hidden);

  drawSeat(figure);
  legs();
  if (pose.sits === 'ground' && !facing) for (const side of sides) drawFoot(figure, side);
  if (pose.sits === 'ground' || (pose.sits === 'chair' && !facing)) drawBottom(figure);
  drawTrunk(figure);
  if (pose.sits === 'chair' && facing && !skirted) drawLap(figure);
  if (bottom.skirt) drawSkirt(figure, 'skirt', bottom.skirt);
  if (top.skirt) drawSkirt(figure, 'coat', top.skirt);
  if (view !== 'back' && !held.over) drawHeld(figure, 'Both');

  // A long beard, and hair from behind, fall over arms that hang; no arm that is raised gets lost behind the head.
  const covered = seen.filter((side) => (person.beard === 'sage' || !facing) && !isRaised(figure, side));
  const free = seen.filter((side) => !covered.includes(side));
  arms(covered);
  drawHead(figure);
  arms(free, 'forearms');
  // Soles that point at the viewer are nearest of all.
  if (pose.sits === 'ground' && facing) for (const side of sides) drawFoot(figure, side);

  if (view !== 'back' && held.over) drawHeld(figure, 'Both');
  if (held.both && held.over === 'arm') drawHandsOver(figure);
  if (held.over === 'hand') for (const side of sides) drawHeld(figure, side);
}

/** The trunk of somebody who sits ends on the thighs. */
const onLap = ({ pose }: Figure) => pose.seated || pose.sits === 'chair' || pose.sits === 'ground';

/** Trousers and pants over a tucked top. */
function seat(figure: Figure) {
  const { m, outfit } = figure;
  const { top, bottom } = outfit;
  if (onLap(figure)) return undefined;
  return top.tucked && bottom.pelvis ? pelvis(m, bottom.colour, bottom.pelvis, bottom.paint) : undefined;
}
const drawSeat = (figure: Figure) => figure.layers.add('pelvis.back', 'torso', seat(figure)?.back);

function drawTrunk(figure: Figure) {
  const { m, pose, view, layers } = figure;
  const { top, bottom } = figure.outfit;
  const underChin = (
    <ellipse
      cx="5"
      cy={-m.torso - 2}
      rx={Math.max(m.shoulder - m.armWidth * 0.7, m.shoulder * 0.6)}
      ry="17"
      fill={ink}
      stroke="none"
      fill-opacity=".22"
    />
  );
  const paint = (view === 'back' ? top.back : top.paint) ?? '';
  const aside = view === 'side' ? m.belly * 0.42 : 0;
  const lap = onLap(figure) ? m.legWidth * 0.8 : 0;
  const outline = torsoPath(m, top.tucked && !!bottom.pelvis, pose.sits ? 0 : top.long, lap);
  layers.add('torso', 'torso', painted(outline, top.body ?? top.colour, paint + underChin, aside));
  layers.add('pelvis', 'torso', seat(figure)?.front);
}
