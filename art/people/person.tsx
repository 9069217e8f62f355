/** One description makes a still picture (`person`) and a figure that moves (`rigOf` with `drawRig`). */

import type { RigBone, RigData } from 'jsx';
import { colours, put, skins } from '../base';
import { drawRig } from '../rig/frame';
import type { beards } from './beards';
import { type Age, ages, type builds, fromTheSide, measure, type statures } from './body';
import { type CastName, described } from './cast';
import { type Bottom, bottoms, type Cut, clothColours, type Stocking, stockings, type Top, tops } from './clothes';
import { cropped } from './crop';
import type { browShapes, brows, eyeShapes, eyes } from './eyes';
import { type extras, type Face, faces as moods, type tints } from './faces';
import { type glasses, jaws, type mouths, type noses } from './features';
import { going } from './gait';
import type { HeadWear, hairs } from './hair';
import type { hats } from './hats';
import { Layers } from './layers';
import type { marks } from './marks';
import { type Pose, type PoseName, poses, seenFrom, type View } from './poses';
import { skeleton } from './skeleton';
import type { skulls } from './skulls';
import { drawFigure } from './trunk';

export type Garment<Kind> = { kind: Kind; colour?: string; second?: string };
/**
 * SVG with its grip at 0, 0. It lies behind the arm;
 * `over` puts it over the arm, the fingers closed about it, or over the hand too.
 */
export type Held = string | { left?: string; right?: string; both?: string; over?: 'arm' | 'hand' };

export type Person = Looks & {
  /** One of the cast. Whatever else is said replaces what they come with. */
  who?: CastName;
};

export type Looks = {
  age?: keyof typeof ages;
  stature?: keyof typeof statures;
  build?: keyof typeof builds;
  skin?: keyof typeof skins | `#${string}`;

  /** One of the table, or a style that nobody else wears. */
  hair?: keyof typeof hairs | ((colour: string) => HeadWear);
  hairColour?: string;
  beard?: keyof typeof beards;
  hat?: keyof typeof hats;
  hatColour?: string;
  glasses?: keyof typeof glasses;
  skull?: keyof typeof skulls;
  nose?: keyof typeof noses;
  eyeShape?: keyof typeof eyeShapes;
  browShape?: keyof typeof browShapes;
  /** The colour of lipstick. */
  lips?: `#${string}` | 'none';
  marks?: (keyof typeof marks)[];

  face?: keyof typeof moods;
  /** Parts that replace those of the face; `none` leaves them off. */
  eyes?: keyof typeof eyes;
  brows?: keyof typeof brows;
  mouth?: keyof typeof mouths;
  extra?: keyof typeof extras | 'none';
  tint?: keyof typeof tints | 'none';

  /** `altered` makes a garment of one's own from that of the table. */
  top?: Garment<keyof typeof tops> & { altered?: (cut: Cut, usual: Top) => Partial<Top> };
  bottom?: Garment<keyof typeof bottoms>;
  stockings?: Garment<keyof typeof stockings>;
  shoes?: string | 'bare';

  pose?: PoseName | Pose;
  /** From the side (to the right) or from behind. */
  view?: View;
  /** The face looks to the side: -1 left, 0 at the viewer, 1 right. */
  turn?: number;
  /** A thing in the right hand as the viewer sees it, or things in both. */
  holds?: Held;

  /** The head alone, its middle at 0, 0; or head and shoulders, standing on 0, 0. */
  crop?: 'head' | 'bust';

  /** Where the feet stand. */
  x?: number;
  y?: number;
  scale?: number;
  flip?: boolean;
  /** Strength of the ink line. It follows the scale by itself; 1 switches that off. */
  line?: number;
};

/** Everything the parts of a figure need to know about it. */
export type Figure = {
  person: Person;
  m: Age;
  pose: Pose;
  view: View;
  bones: RigBone[];
  layers: Layers;
  skin: string;
  hairColour: string;
  face: Face;
  outfit: Outfit;
  held: Exclude<Held, string>;
};

/** The clothes somebody wears, each with its main colour. */
export type Outfit = {
  top: Top & { colour: string };
  bottom: Bottom & { colour: string };
  stocking?: Stocking & { colour: string };
};

function dress(person: Person, m: Age, skin: string): Outfit {
  /** What a table of clothes needs to make the garment. */
  const cut = ({ kind, colour, second }: Garment<string>): Cut => {
    const [main = skin, other = '#FFFFFF'] = clothColours[kind] ?? [];
    return { m, skin, c: colour ?? main, d: second ?? other };
  };
  const wanted = person.top ?? { kind: 'tshirt' };
  const kind = wanted.kind === 'bare' && m.lashes ? 'swimsuit' : wanted.kind;
  const topCut = cut({ ...wanted, kind });
  const usual: Top = tops[kind](topCut);
  const top = { ...usual, ...person.top?.altered?.(topCut, usual) };

  // Pyjamas and the like bring their trousers in the same colours.
  const matching = top.bottom && top.bottom !== 'none' ? topCut.c : undefined;
  const below = person.bottom ?? { kind: top.bottom ?? 'trousers', colour: matching };
  const bottomCut = cut(below);
  const outfit: Outfit = {
    top: { ...top, colour: topCut.c },
    bottom: { ...bottoms[below.kind](bottomCut), colour: bottomCut.c },
  };
  if (person.stockings) {
    const stockingCut = cut(person.stockings);
    outfit.stocking = { ...stockings[person.stockings.kind](stockingCut), colour: stockingCut.c };
  }
  return outfit;
}

/** A figure drawn small or large keeps a line that is about as strong as that of the others. */
export const lineFor = ({ line, scale = 1 }: Person) => line ?? Math.max(0.6, Math.min(2.2, scale ** -0.8));

/** The face by its name, with the parts that the description exchanges. */
export function faceOf({ face = 'happy', eyes, brows, mouth, extra, tint }: Person): Face {
  const mood: Face = moods[face];
  return {
    eyes: eyes ?? mood.eyes,
    brows: brows ?? mood.brows,
    mouth: mouth ?? mood.mouth,
    extra: extra === 'none' ? undefined : (extra ?? mood.extra),
    tint: tint === 'none' ? undefined : (tint ?? mood.tint),
  };
}

/** The body in its measures, narrower from the side. */
function bodyOf({ age = 'man', build = 'normal', stature, skull, nose }: Person, view: View): Age {
  const kind: Age = ages[age];
  const upright = measure({ ...kind, skull: skull ?? kind.skull, nose: nose ?? kind.nose }, build, stature);
  return view === 'side' ? fromTheSide(upright) : upright;
}

/** A person on its bones, with all parts that it might show, and what its movements need to know. */
export function sketch(description: Person) {
  const person = described(description);
  const { pose: wanted = 'stand' } = person;
  const named: Pose = typeof wanted === 'object' ? wanted : poses[wanted];
  const view = person.view ?? named.view ?? 'front';
  const m = bodyOf(person, view);
  // The poses `walk` and `run` are made for the side; another view takes a moment of the movement.
  const ahead = (wanted === 'walk' || wanted === 'run') && view !== 'side';
  const seen = ahead ? { ...going(wanted, m, view).steps[1], view } : seenFrom(view, named);
  const face = faceOf(person);
  const skin = skins[person.skin as keyof typeof skins] ?? person.skin ?? skins.light;
  const held = typeof person.holds === 'string' ? { right: person.holds } : (person.holds ?? {});

  const chin = view === 'back' ? 0 : jaws[face.mouth];
  const pose: Pose = { turn: person.turn, chin, ...seen };
  const bones = skeleton(m, pose);
  const layers = new Layers(lineFor(person));
  const hairColour = person.hairColour ?? (m.old ? '#D9D6E4' : colours.brown);
  const outfit = dress(person, m, skin);
  const figure: Figure = { person, m, pose, view, bones, layers, skin, hairColour, face, outfit, held };
  drawFigure(figure);
  const rig: RigData = { bones, slots: layers.slots, attachments: layers.attachments, animations: {} };
  return { figure, rig: person.crop ? cropped(figure, rig) : rig };
}

/** The still picture. */
export function person(description: Person): string {
  const { x, y, scale, flip } = description;
  return put(drawRig(sketch(description).rig), { x, y, scale, flip });
}

/** How high the seat is under somebody who sits, in the picture's own units: to put a chair or a bed there. */
export const seatOf = (who: Person) => -sketch(who).rig.bones[1].y * (who.scale ?? 1);
