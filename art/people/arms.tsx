/** Arms, hands, and what they hold. */

import { ink } from '../base';
import { fingersPicture, type Hand, handPicture, hands } from './hands';
import { flat, tidy } from './ink';
import { type Cover, drawLimb } from './limbs';
import type { Figure } from './person';
import type { Pose } from './poses';
import { forearmOf } from './skeleton';

export type Side = 'Left' | 'Right';
export const sides: Side[] = ['Left', 'Right'];
export const index = (side: Side) => (side === 'Left' ? 0 : 1);

/** Does the hand point upwards? */
export const isRaised = ({ m, pose }: Figure, side: Side) => Math.abs(forearmOf(m, pose, index(side))) > 100;

/** Does the body hide this arm? */
export function hides({ pose, view }: Figure, side: Side): boolean {
  const behind = !!pose.behind?.includes(side);
  if (view === 'front') return behind;
  if (view === 'side') return side === 'Left';
  // From behind, what reaches for the face or in front of the body lies on the far side.
  const arm = pose.arms?.[index(side)];
  const far = Array.isArray(arm) ? arm[0] + arm[1] < -60 : arm && !['hip', 'aside', 'high', 'above', 'rope'].includes(arm.to);
  return !behind && !!far;
}

export function drawHeld({ held, layers }: Figure, side: Side | 'Both') {
  if (side === 'Right') layers.add('held', 'heldRight', held.right);
  else if (side === 'Left' && held.left) layers.add('heldLeft', 'heldLeft', held.left);
  else if (side === 'Both' && held.both) layers.add('heldBoth', 'heldBoth', held.both);
}

// ---------------------------------------------------------------- hands

const thingIn = ({ held }: Figure, side: Side) => (side === 'Left' ? held.left : held.right);

/** Half the width of the arm itself; a sleeve is a little wider. */
const bareWidth = ({ m, outfit }: Figure) => m.armWidth - (outfit.top.sleeves ? 3 : 2);
/** The wrist is as wide as the arm. */
const handSize = (figure: Figure) => bareWidth(figure) / 14;

/**
 * The picture of a hand in a pose. A hand that holds something never lets go, and an arm that rises turns its hand over,
 * so that the thumb is on top or towards the head.
 */
export function handIn(figure: Figure, side: Side, pose: Pose = figure.pose): string {
  if (thingIn(figure, side)) return 'grip';
  const kind = figure.held.both ? 'fist' : (pose.hands?.[index(side)] ?? 'mitten');
  const turned = figure.view === 'side' || forearmOf(figure.m, pose, index(side)) > 50;
  return turned ? `${kind}.turned` : kind;
}

function drawHand(figure: Figure, side: Side) {
  const pictures: Record<string, string> = {};
  for (const kind of Object.keys(hands) as Hand[]) {
    pictures[kind] = handPicture(kind, figure.skin, handSize(figure));
    pictures[`${kind}.turned`] = handPicture(kind, figure.skin, handSize(figure), true);
  }
  figure.layers.choose(`hand${side}`, `hand${side}`, pictures, handIn(figure, side), { group: 'hand' });
}

/** Like the thing, the fingers stay upright however the arm turns; the thumb is on the side that the arm comes from. */
function closeFingers(figure: Figure, side: Side) {
  const outwards = Math.sin((forearmOf(figure.m, figure.pose, index(side)) * Math.PI) / 180) > -0.5;
  const toTheRight = outwards === (side === 'Right' || figure.view === 'side');
  figure.layers.add(`hand${side}.fingers`, `held${side}`, fingersPicture(figure.skin, handSize(figure), !toTheRight));
}

/** Both hands once more, over what they hold together. */
export function drawHandsOver(figure: Figure) {
  for (const side of sides)
    figure.layers.slots.push({ name: `hand${side}.fingers`, bone: `hand${side}`, attachment: `hand.${handIn(figure, side)}` });
}

// ---------------------------------------------------------------- shoulders

/** What the arm wears where it leaves the trunk. */
function atShoulder(figure: Figure) {
  const { sleeves, sleeveColour, colour, body, setIn } = figure.outfit.top;
  if (!sleeves) return { colour: figure.skin, width: bareWidth(figure), seam: false };
  const cloth = sleeveColour ?? colour;
  return { colour: cloth, width: figure.m.armWidth, seam: setIn || cloth !== (body ?? colour) };
}

/** How far down the arm its lines have their full strength. */
const rootOf = (figure: Figure) => atShoulder(figure).width * 0.8;

/** The outline of the shoulder lies behind the trunk: it shows only where the arm stands out from it. */
export function drawShoulderLine(figure: Figure, side: Side) {
  const r = atShoulder(figure).width + figure.layers.line / 2;
  const outline = tidy(`M${-r} ${rootOf(figure) + 2}V0A${r} ${r} 0 0 1 ${r} 0V${rootOf(figure) + 2}Z`);
  figure.layers.add(`arm${side}.outline`, `arm${side}1`, flat(outline, ink));
}

/** Before the trunk the arm's lines run out in points, so that it grows out of the body; another colour gets a seam. */
function drawShoulder(figure: Figure, side: Side) {
  const { colour, width: w, seam } = atShoulder(figure);
  const [inner, outer] = [w - figure.layers.line / 2, w + figure.layers.line / 2];
  const end = rootOf(figure) + 2;
  const round = (r: number) => tidy(`M${-r} ${end}V0A${r} ${r} 0 0 1 ${r} 0V${end}Z`);
  const point = (s: number) => tidy(`M${s * inner} 0Q${s * outer} ${end * 0.4} ${s * outer} ${end}H${s * inner}Z`);
  const lines = seam ? flat(round(outer), ink) : flat(point(-1) + point(1), ink);
  figure.layers.add(`arm${side}.shoulder`, `arm${side}1`, lines + flat(round(inner), colour));
}

// ---------------------------------------------------------------- the whole arm

function coversOf(figure: Figure): { bare: Cover; sleeve: Cover } {
  const { sleeves, sleeveColour, colour, bands } = figure.outfit.top;
  const start = rootOf(figure);
  return {
    // Under a sleeve the skin begins further down, or its edge would shine through.
    bare: { colour: figure.skin, width: bareWidth(figure), start: sleeves ? start + 4 : start, open: true },
    sleeve: { colour: sleeveColour ?? colour, width: figure.m.armWidth, start, to: sleeves, bands },
  };
}

/** From the shoulder to the wrist. */
export function drawArm(figure: Figure, side: Side) {
  const { sleeves } = figure.outfit.top;
  const { bare, sleeve } = coversOf(figure);
  drawShoulder(figure, side);
  if (sleeves < 4) drawLimb(figure, `arm${side}`, 'skin', bare);
  if (sleeves) drawLimb(figure, `arm${side}`, 'cloth', sleeve);
}

/** The forearm is drawn once more, with its hand: a bent arm shows its crook, and things can lie in it. */
export function drawForearm(figure: Figure, side: Side) {
  const { sleeves } = figure.outfit.top;
  const { bare, sleeve } = coversOf(figure);
  if (sleeves < 3) drawLimb(figure, `arm${side}`, 'forearm', { ...bare, lower: true });
  drawHand(figure, side);
  // A cuff falls over the hand.
  if (sleeves === 4) drawLimb(figure, `arm${side}`, 'cuff', { ...sleeve, lower: true });

  if (!thingIn(figure, side)) return;
  if (figure.held.over === 'arm') drawHeld(figure, side);
  closeFingers(figure, side);
}
