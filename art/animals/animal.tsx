/** How an animal is put together, whatever its kind: as a picture, and as a figure that moves. */
import { bold, shade, type Where } from '../base';
import { drawRig } from '../rig/frame';
import { type Part, puppet } from '../rig/puppet';
import { bird, birds } from './birds';
import { type AnimalPose, fourLegs, poses } from './bodies';
import { crawlers } from './crawlers';
import { type Creature, stanceOf } from './creature';
import type { AnimalFace } from './faces';
import type { Gait } from './gaits';
import { head } from './heads';
import { insects } from './insects';
import { type Kind, kinds } from './kinds';
import type { Limbs } from './limbs';
import { spooks } from './spooks';
import { swimmers } from './swimmers';

export const animalPoses = Object.keys(poses) as AnimalPose[];

const creatures: Record<string, Creature> = { ...crawlers, ...swimmers, ...insects, ...spooks };
export type AnimalName =
  keyof typeof kinds | keyof typeof birds | keyof typeof crawlers | keyof typeof swimmers | keyof typeof insects | keyof typeof spooks;
export const animalNames = [...Object.keys(kinds), ...Object.keys(birds), ...Object.keys(creatures)] as AnimalName[];

export interface AnimalOptions extends Where {
  face?: AnimalFace;
  pose?: AnimalPose;
  colour?: string;
  /** Of an animal on four legs the head alone, its middle at 0, 0. */
  crop?: 'head';
}

/** Everything about one animal but its place. */
export interface Built {
  limbs: Limbs;
  face: AnimalFace;
  pose: AnimalPose;
  size: number;
  gait: Gait;
  tall: number;
}

export function build(name: AnimalName, { face, pose, colour, crop }: AnimalOptions): Built {
  /** What all have in common: a size, a mood, a way to stand. */
  const made = (
    kind: { size?: number; face?: AnimalFace; pose?: AnimalPose },
    limbs: (pose: AnimalPose) => Limbs,
    gait: Gait,
    tall = 190,
  ) => {
    const stance = pose ?? kind.pose ?? 'stand';
    return { limbs: { whole: {}, ...limbs(stance) }, face: face ?? kind.face ?? 'happy', pose: stance, size: kind.size ?? 1, gait, tall };
  };
  if (name in kinds) {
    const kind: Kind = { ...kinds[name as keyof typeof kinds], ...(colour && { colour }) };
    const built = made(kind, (stance) => (crop ? { body: { on: 'whole' }, ...head(kind, [0, 0, 0]) } : fourLegs(kind, stance)), 'fourLegs');
    return ['sit', 'upright', 'cheer'].includes(built.pose) ? { ...built, gait: 'upright' } : built;
  }
  if (name in birds) {
    const kind = birds[name as keyof typeof birds];
    const dyed = colour ? { ...kind, colour, wing: shade(colour, 0.24) } : kind;
    return made(kind, (stance) => bird(dyed, stance), 'bird');
  }
  const kind = creatures[name];
  return made(kind, (stance) => ({ whole: stanceOf(kind, stance), ...kind.parts(colour ?? kind.colour, stance) }), kind.moves, kind.tall);
}

/** The limbs with their drawings for these faces; the first one shows. */
export function partsOf({ limbs }: Built, faces: AnimalFace[]): Record<string, Part> {
  const draw = (art: string | ((face: AnimalFace) => string) = '') =>
    typeof art === 'string' ? art : Object.fromEntries(faces.map((face) => [face, art(face)]));
  return Object.fromEntries(Object.entries(limbs).map(([name, limb]) => [name, { ...limb, art: draw(limb.art) }]));
}

export function animal(name: AnimalName, options: AnimalOptions = {}): string {
  const { x, y, turn, flip, scale = 1 } = options;
  const built = build(name, options);
  return bold(drawRig(puppet({ parts: partsOf(built, [built.face]) })), { x, y, turn, flip, scale: scale * built.size });
}
