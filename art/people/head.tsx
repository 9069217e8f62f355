/** The head: skull, face, hair and hat in their order, from the front, the side and behind. */
import { inside, mix, shade, thicken } from '../base';
import { beards, moustaches } from './beards';
import { browShapes, brows, eyeShapes, eyes } from './eyes';
import { extras, type Face, faces, tinted, type tints } from './faces';
import { glasses, jaws, type Look, mouthOf, mouths, noses } from './features';
import { type HeadWear, hairFromBehind, hairs, templeFromSide } from './hair';
import { hats } from './hats';
import { both, curve, flat, lit, mirrored, shape } from './ink';
import { type Mark, marks } from './marks';
import type { Figure, Person } from './person';
import { turnOf } from './poses';
import { chinOf, type Skull, skulls } from './skulls';

/** Hair and hats sit on top of the skull. */
const onHead = { y: -92 };
const onTop = { y: -104 };

const headWear = ({ person, m, hairColour }: Figure) => {
  const style = person.hair ?? (m.hair as keyof typeof hairs);
  const hair: HeadWear = (typeof style === 'string' ? hairs[style] : style)(hairColour);
  const hat: HeadWear | undefined = person.hat && hats[person.hat](person.hatColour);
  return { hair, hat, covered: !!hat && !hat.light && !hair.hangs };
};

/** What an age looks like where the description does not say. */
const byAge: Partial<Record<string, Person>> = {
  man: { eyeShape: 'oval', browShape: 'thick', marks: ['folds'] },
  woman: { eyeShape: 'lined', browShape: 'arched', lips: '#D9485F', marks: [] },
  grandpa: { eyeShape: 'oval', browShape: 'bushy', marks: ['bags', 'forehead', 'folds'] },
  grandma: { eyeShape: 'oval', browShape: 'fine', marks: ['blush', 'crowsfeet', 'folds'] },
};
const usual = ({ person }: Figure) => byAge[person.age ?? 'man'] ?? {};

function lookOf(figure: Figure): Look {
  const { m, skin, hairColour } = figure;
  const { eyeShape = 'round', browShape = 'plain', lips } = { ...usual(figure), ...figure.person };
  const shapes = { eyeShape: eyeShapes[eyeShape], browShape: browShapes[browShape] };
  const { narrow }: Skull = skulls[m.skull];
  return { skin, hair: hairColour, narrow, lashes: m.lashes, lips: lips === 'none' ? undefined : lips, ...shapes };
}

/** From this width of the ink line on a figure is so small that fine lines would only soil its face. */
const coarse = 11;
/** From here on dark rims all around the eyes would look like a bandit's mask. */
const masking = 8.7;
const rimmed: Person['glasses'][] = ['round', 'square'];

function marksOf(figure: Figure): Mark[] {
  const names = figure.person.marks ?? usual(figure).marks ?? ['blush'];
  return names.map((name): Mark => marks[name]).filter((mark) => !mark.fine || figure.layers.line < coarse);
}

function marksOn(figure: Figure, where: 'face' | 'skull', chin = 0) {
  const wearer = { skin: figure.skin, chin, gap: lookOf(figure).eyeShape.gap };
  return marksOf(figure)
    .map((mark) => mark[where]?.(wearer) ?? '')
    .join('');
}

const outlineOf = ({ m }: Figure, jaw = 0) => skulls[m.skull].path(chinOf(skulls[m.skull], jaw));

/** It begins inside the trunk and ends inside the skull, so that the head may nod and the jaw drop. */
function drawNeck({ m, layers, skin, person }: Figure) {
  if (!m.neck || person.crop === 'head') return;
  const half = Math.round(m.armWidth * 1.15 + 2);
  const [top, low] = [Math.round(-m.torso - m.neck - 50), 24 - m.torso];
  const shadow = flat(`M${3 - half} ${top}H${half - 3}V${-m.torso - 2}L${3 - half} ${-m.torso - 10}Z`, shade(skin, 0.22));
  layers.add('neck', 'torso', shape(`M${-half} ${top}H${half}V${low}H${-half}Z`, skin) + shadow);
}

/** What lies behind the whole body: long hair, a veil, the neck. */
export function drawBehindHead(figure: Figure) {
  const { hair, hat, covered } = headWear(figure);
  const { layers, view } = figure;
  if (view === 'back') return drawNeck(figure);
  layers.add('hatBack', 'head', hat?.back, onTop);
  // A ponytail hangs down on the side where the face is not.
  const back = view === 'side' && hair.back ? <g transform="scale(-1 1)">{hair.back}</g> : hair.back;
  layers.add('hairBack', 'head', covered ? undefined : back, onTop);
  drawNeck(figure);
}

const skullFor = (mouth?: string) => `skull.${jaws[mouth ?? ''] ?? 0}`;

const ear = (skin: string, x: number) => <ellipse cx={x} cy="10" rx="17" ry="21" fill={mix(skin, '#E8505B', 0.12)} />;

function drawHeadFromBehind(figure: Figure) {
  const { layers, skin, hairColour } = figure;
  const { hair, hat } = headWear(figure);
  layers.add('skull', 'head', both((side) => ear(skin, side * 95)) + lit(outlineOf(figure), skin), onHead);
  layers.add('hair', 'head', hairFromBehind(hair, hairColour), onTop);
  layers.add('hat', 'head', hat?.behind ?? hat?.front, onTop);
}

/** Beards that an open mouth would hide unless they went down with the chin. */
const followsJaw = (beard: Person['beard']) => beard === 'goatee' || beard === 'chinstrap';

/** The skull, one for every height of the chin. */
function drawSkull(figure: Figure, turn: number) {
  const { person, m, view, layers, skin, hairColour, face } = figure;
  const ears = view === 'side' ? '' : both((side) => ear(skin, side * 95 - turn * 14));
  for (const jaw of new Set([0, ...(Object.values(jaws) as number[])])) {
    const outline = outlineOf(figure, jaw);
    const stubble = person.beard === 'stubble' ? inside(outline, beards.stubble(mix(hairColour, '#4A3A50', 0.5))) : '';
    const onChin = followsJaw(person.beard) ? beards[person.beard](hairColour, chinOf(skulls[m.skull], jaw)) : '';
    const marked = marksOn(figure, 'skull', chinOf(skulls[m.skull], jaw));
    const turned = marked && <g transform={`translate(${turn * 12} 0)${view === 'side' ? ' scale(.87 1)' : ''}`}>{marked}</g>;
    layers.store(`skull.${jaw}`, ears + lit(outline, skin) + stubble + turned + onChin, { x: 0, ...onHead });
  }
  layers.slots.push({ name: 'skull', bone: 'head', attachment: skullFor(face.mouth) });
}

/** The near side of a head that looks aside: hair behind the ear, and the ear where no hair covers it. */
function temple({ skin, hairColour }: Figure, hair: HeadWear) {
  const covered = hair.hangs && !hair.ears;
  const free = <g transform="translate(-70 6)">{ear(skin, 0) + curve('M-4 4q8-8 8 8', 4)}</g>;
  return templeFromSide(hair, hairColour) + (covered ? '' : free);
}

function earrings(figure: Figure, turn: number) {
  const one = marksOf(figure).find((mark) => mark.ear)?.ear;
  if (!one) return '';
  if (figure.view === 'side') return <g transform="translate(-169 6)">{one}</g>;
  return <g transform={`translate(${-turn * 8} 12)`}>{mirrored(one)}</g>;
}

export function drawHead(figure: Figure) {
  const { person, m, pose, view, layers, skin, hairColour, face } = figure;
  if (view === 'back') return drawHeadFromBehind(figure);
  const turn = turnOf(pose);
  drawSkull(figure, turn);

  const { hair, hat, covered } = headWear(figure);
  const underHat = mirrored(shape('M-97 8C-108-24-104-54-94-66L-70-66C-84-48-88-20-86 8Z', hairColour));
  const front = (covered ? underHat : (hair.front ?? '')) + (view === 'side' ? '' : earrings(figure, turn));
  const whiskers = person.beard && person.beard in moustaches ? beards[person.beard](hairColour) : '';
  const elsewhere = whiskers || person.beard === 'stubble' || followsJaw(person.beard);
  const beard = person.beard && !elsewhere ? beards[person.beard](hairColour, chinOf(skulls[m.skull])) : '';
  // A tint brings beard and hair along, so that a face which is taken off the head still lies under them.
  const over = beard + (front ? <g transform="translate(0 -12)">{front}</g> : '');
  const tintOf = (name: keyof typeof tints) => tinted(outlineOf(figure), name) + over;
  layers.choose('tint', 'head', { red: tintOf('red'), blue: tintOf('blue'), green: tintOf('green') }, face.tint, onHead);
  if (beard) layers.add('beard', 'head', beard, onHead);
  layers.add('hair', 'head', front, onTop);
  if (view === 'side') layers.add('hairSide', 'head', temple(figure, hair) + earrings(figure, turn), onHead);

  const look = lookOf(figure);
  // A small figure has a strong line, which would fill up its eyes.
  const finer = (svg: string, from = coarse) => (layers.line < from ? svg : thicken(svg, 0.68, 8));
  const choose = (name: string, parts: Record<string, (look: Look) => string>, chosen?: string) => {
    const pictures = Object.entries(parts).map(([key, draw]) => [key, finer(draw(look))]);
    layers.choose(name, 'face', Object.fromEntries(pictures), chosen);
  };
  const marked = marksOn(figure, 'face');
  if (marked) layers.add('wrinkles', 'face', marked);
  const ownMouths = Object.keys(mouths).map((name) => [name, mouthOf(name as keyof typeof mouths, look)]);
  // In a long face the mouth lies lower.
  const y = Math.round((chinOf(skulls[m.skull]) - 92) * 0.24);
  layers.choose('mouth', 'face', Object.fromEntries(ownMouths), face.mouth, { y });
  if (whiskers) layers.add('moustache', 'face', whiskers);
  layers.add('nose', 'face', finer(noses[m.nose as keyof typeof noses](skin)), { x: turn * 7 });
  choose('eyes', eyes, face.eyes);
  if (person.glasses) {
    layers.add('glasses', 'face', finer(glasses[person.glasses](), rimmed.includes(person.glasses) ? masking : coarse));
  }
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
