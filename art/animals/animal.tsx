/** How an animal is put together, whatever its kind. */
import { element, put, shade, thicken, type Where } from '../base';
import { bird, birds } from './birds';
import { type AnimalPose, fourLegs, poses } from './bodies';
import { crawlers } from './crawlers';
import { type Creature, carriage } from './creature';
import type { AnimalFace } from './faces';
import { insects } from './insects';
import { type Kind, kinds } from './kinds';
import { spooks } from './spooks';
import { swimmers } from './swimmers';

export const animalPoses = Object.keys(poses) as AnimalPose[];

const creatures = { ...crawlers, ...swimmers, ...insects, ...spooks };
export type AnimalName = keyof typeof kinds | keyof typeof birds | keyof typeof creatures;
export const animalNames = [...Object.keys(kinds), ...Object.keys(birds), ...Object.keys(creatures)] as AnimalName[];

export interface AnimalOptions extends Where {
  face?: AnimalFace;
  pose?: AnimalPose;
  colour?: string;
}

export function animal(name: AnimalName, { face, pose, colour, ...where }: AnimalOptions = {}): string {
  /** What all have in common: a colour of their own, a size, a mood. */
  const draw = <K extends { colour: string; size?: number; face?: AnimalFace; pose?: AnimalPose }>(
    kind: K,
    art: (kind: K, face: AnimalFace, pose: AnimalPose) => string,
  ) => {
    const size = kind.size ?? 1;
    const drawn = art(colour ? { ...kind, colour } : kind, face ?? kind.face ?? 'happy', pose ?? kind.pose ?? 'stand');
    // Small animals keep a line that is almost as strong as that of the large ones.
    return put(size > 0.8 ? drawn : thicken(drawn, (0.85 / size) ** 0.8), { ...where, scale: (where.scale ?? 1) * size });
  };
  if (name in kinds) return draw<Kind>(kinds[name as keyof typeof kinds], fourLegs);
  if (name in birds) {
    const kind = birds[name as keyof typeof birds];
    return draw({ ...kind, wing: colour ? shade(colour, 0.24) : kind.wing }, bird);
  }
  return draw<Creature>(creatures[name as keyof typeof creatures], (kind, mood, stance) => {
    const whole: Partial<Record<AnimalPose, string>> = carriage[kind.moves](kind.tall);
    return <g transform={whole[stance]}>{kind.art(kind.colour, mood, stance)}</g>;
  });
}

export const Animal = element(animal);
