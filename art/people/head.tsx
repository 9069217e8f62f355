/** The head: skull, face, hair and hat in their order, from the front, the side and behind. */
import { mix, shade } from '../base';
import { beards } from './beards';
import { skulls } from './body';
import { extras, type Face, faces, tinted, type tints } from './faces';
import { brows, eyes, glasses, jaws, type Look, mouths, noses } from './features';
import { type HeadWear, hairFromBehind, hairs, templeFromSide } from './hair';
import { hats } from './hats';
import { both, curve, dot, lit, mirrored, shape } from './ink';
import type { Figure } from './person';
import { turnOf } from './poses';

/** Hair and hats sit on top of the skull. */
const onHead = { y: -92 };
const onTop = { y: -104 };

const headWear = ({ person, m, hairColour }: Figure) => {
  const hair: HeadWear = hairs[person.hair ?? (m.hair as keyof typeof hairs)](hairColour);
  const hat: HeadWear | undefined = person.hat && hats[person.hat](person.hatColour);
  return { hair, hat, covered: !!hat && !hat.light && !hair.hangs };
};

/** What lies behind the whole body: long hair, a veil. */
export function drawBehindHead(figure: Figure) {
  const { hair, hat, covered } = headWear(figure);
  const { layers, view } = figure;
  if (view === 'back') return;
  layers.add('hatBack', 'head', hat?.back, onTop);
  // A ponytail hangs down on the side where the face is not.
  const back = view === 'side' && hair.back ? <g transform="scale(-1 1)">{hair.back}</g> : hair.back;
  layers.add('hairBack', 'head', covered ? undefined : back, onTop);
}

const skullFor = (mouth?: string) => `skull.${jaws[mouth ?? ''] ?? 0}`;

const ear = (skin: string, x: number) => <ellipse cx={x} cy="10" rx="17" ry="21" fill={mix(skin, '#E8505B', 0.12)} />;

function drawHeadFromBehind(figure: Figure) {
  const { m, layers, skin, hairColour } = figure;
  const { hair, hat } = headWear(figure);
  layers.add('skull', 'head', both((side) => ear(skin, side * 95)) + lit(skulls[m.skull](92), skin), onHead);
  layers.add('hair', 'head', hairFromBehind(hair, hairColour), onTop);
  layers.add('hat', 'head', hat?.behind ?? hat?.front, onTop);
}

/** The skull, one for every height of the chin. */
function drawSkull({ m, view, layers, skin, face }: Figure, turn: number) {
  const blush = mix(skin, '#FF5A6E', 0.3);
  const ears = view === 'side' ? '' : both((side) => ear(skin, side * 95 - turn * 14));
  const cheeks = both((side) => dot(side * (view === 'side' ? 52 : 60) + turn * 12, 36, 18, blush, 12));
  for (const jaw of new Set([0, ...(Object.values(jaws) as number[])]))
    layers.store(`skull.${jaw}`, ears + lit(skulls[m.skull](92 + jaw), skin) + cheeks, { x: 0, y: -92 });
  layers.slots.push({ name: 'skull', bone: 'head', attachment: skullFor(face.mouth) });
}

/** The near side of a head that looks aside: hair behind the ear, and the ear where no hair covers it. */
function temple({ skin, hairColour }: Figure, hair: HeadWear) {
  const covered = hair.hangs && !hair.ears;
  const free = <g transform="translate(-70 6)">{ear(skin, 0) + curve('M-4 4q8-8 8 8', 4)}</g>;
  return templeFromSide(hair, hairColour) + (covered ? '' : free);
}

const wrinkles = (skin: string) =>
  both((side) => curve(`M${side * 18} 31q${side * 17} 9 ${side * 34}-2`, 4, shade(skin, 0.4))) +
  curve('M-20-76q20-6 40 0', 4, shade(skin, 0.35));

export function drawHead(figure: Figure) {
  const { person, m, pose, view, layers, skin, hairColour, face } = figure;
  if (view === 'back') return drawHeadFromBehind(figure);
  const turn = turnOf(pose);
  drawSkull(figure, turn);

  const { hair, hat, covered } = headWear(figure);
  const underHat = mirrored(shape('M-97 8C-108-24-104-54-94-66L-70-66C-84-48-88-20-86 8Z', hairColour));
  const front = covered ? underHat : hair.front;
  const beard = person.beard && person.beard !== 'moustache' ? beards[person.beard](hairColour) : '';
  // A tint brings beard and hair along, so that a face which is taken off the head still lies under them.
  const over = beard + (front ? <g transform="translate(0 -12)">{front}</g> : '');
  const tintOf = (name: keyof typeof tints) => tinted(skulls[m.skull](92), name) + over;
  layers.choose('tint', 'head', { red: tintOf('red'), blue: tintOf('blue'), green: tintOf('green') }, face.tint, onHead);
  if (beard) layers.add('beard', 'head', beard, onHead);
  layers.add('hair', 'head', front, onTop);
  if (view === 'side') layers.add('hairSide', 'head', temple(figure, hair), onHead);

  const look: Look = { skin, hair: hairColour, lashes: m.lashes, old: m.old };
  const choose = (name: string, parts: Record<string, (look: Look) => string>, chosen?: string) => {
    const pictures = Object.entries(parts).map(([key, draw]) => [key, draw(look)]);
    layers.choose(name, 'face', Object.fromEntries(pictures), chosen);
  };
  if (m.old) layers.add('wrinkles', 'face', wrinkles(skin));
  choose('mouth', mouths, face.mouth);
  if (person.beard === 'moustache') layers.add('moustache', 'face', beards.moustache(hairColour));
  layers.add('nose', 'face', noses[m.nose as keyof typeof noses](skin), { x: turn * 7 });
  choose('eyes', eyes, face.eyes);
  if (person.glasses) layers.add('glasses', 'face', glasses[person.glasses]());
  layers.add('hat', 'head', hat?.front, onTop);
  choose('brows', brows, face.brows);
  choose('extra', extras, face.extra);
}

/** The pictures for a step of a movement that changes the face; what the description fixes stays. */
export function faceSlots({ person, view, face }: Figure, step: { face?: string; eyes?: string; mouth?: string }) {
  const swaps: Record<string, string | undefined> = {};
  if (view === 'back') return swaps;
  if (step.face) {
    const next: Face = faces[step.face as keyof typeof faces];
    Object.assign(swaps, {
      eyes: `eyes.${next.eyes}`,
      brows: `brows.${next.brows}`,
      mouth: `mouth.${next.mouth}`,
      skull: skullFor(next.mouth),
    });
    if (!person.extra) swaps.extra = next.extra && `extra.${next.extra}`;
    if (!person.tint) swaps.tint = next.tint && `tint.${next.tint}`;
  }
  if (step.eyes !== undefined) swaps.eyes = `eyes.${step.eyes || face.eyes}`;
  if (step.mouth !== undefined)
    Object.assign(swaps, { mouth: `mouth.${step.mouth || face.mouth}`, skull: skullFor(step.mouth || face.mouth) });
  return swaps;
}
