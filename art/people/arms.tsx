/** Arms, hands, and what they hold. */

import { fingers, hands } from './body';
import { flat, shape } from './ink';
import { drawLimb } from './limbs';
import type { Figure } from './person';

export type Side = 'Left' | 'Right';
export const sides: Side[] = ['Left', 'Right'];
export const index = (side: Side) => (side === 'Left' ? 0 : 1);

/** Does the body hide this arm? */
export function hides({ pose, view }: Figure, side: Side): boolean {
  const behind = !!pose.behind?.includes(side);
  if (view === 'front') return behind;
  if (view === 'side') return side === 'Left';
  // From behind, what reaches up or in front of the body lies on the far side.
  const arm = pose.arms?.[index(side)];
  const far = Array.isArray(arm) ? Math.abs(arm[0] + arm[1]) > 100 : arm && arm.to !== 'hip' && arm.to !== 'knee';
  return !behind && !!far;
}

export function drawHeld({ held, layers }: Figure, side: Side | 'Both') {
  if (side === 'Right') layers.add('held', 'heldRight', held.right);
  else if (side === 'Left' && held.left) layers.add('heldLeft', 'heldLeft', held.left);
  else if (side === 'Both' && held.both) layers.add('heldBoth', 'heldBoth', held.both);
}

/** The wrist is as wide as the arm. */
const handScale = ({ m, outfit: { top } }: Figure) => (m.armWidth - [0, 3, 3, 3, 2][top.sleeves]) / 14;

function drawHand(figure: Figure, side: Side) {
  const { pose, skin, layers, held } = figure;
  const scale = handScale(figure);
  // On a bare arm a patch takes away the line between hand and arm.
  const patch = figure.outfit.top.sleeves < 4 ? flat('M-11.5-6H11.5V5H-11.5Z', skin) : '';
  const pictures: Record<string, string> = {};
  for (const [name, d] of Object.entries(hands))
    pictures[name] = <g transform={`scale(${scale.toFixed(2)})`}>{shape(d, skin, 6 / scale) + patch}</g>;
  const holds = held.both || (side === 'Left' ? held.left : held.right);
  const chosen = holds ? 'fist' : (pose.hands?.[index(side)] ?? 'mitten');
  layers.choose(`hand${side}`, `hand${side}`, pictures, chosen, { group: 'hand' });
}

export function drawArm(figure: Figure, side: Side) {
  const { m, skin, held } = figure;
  const { sleeves, sleeveColour, colour, bands } = figure.outfit.top;
  const arm = `arm${side}`;
  // A cuff falls over the hand; a short sleeve ends above it.
  if (sleeves === 4) drawHand(figure, side);
  else drawLimb(figure, arm, 'skin', { colour: skin, width: m.armWidth - (sleeves ? 3 : 0), covered: sleeves > 0 });
  if (sleeves) drawLimb(figure, arm, 'cloth', { colour: sleeveColour ?? colour, width: m.armWidth, to: sleeves, bands });
  if (sleeves < 4) drawHand(figure, side);

  const thing = side === 'Left' ? held.left : held.right;
  if (thing && held.over === 'arm') {
    drawHeld(figure, side);
    closeFingers(figure, side);
  }
}

/** Fingers over what the hand holds. */
export function closeFingers(figure: Figure, side: Side) {
  const picture = <g transform={`scale(${handScale(figure).toFixed(2)})`}>{shape(fingers, figure.skin, 5)}</g>;
  figure.layers.add(`hand${side}.fingers`, `hand${side}`, picture);
}
