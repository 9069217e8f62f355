import {
  animal,
  animalNames,
  drawRig,
  faces,
  type Person,
  person,
  piece,
  pieceNames,
  place,
  placeNames,
  poses,
  rigOf,
  still,
  stillNames,
  thing,
  thingNames,
  tops,
} from 'art';
import { once } from 'jsx';
import { pictureOf } from '../pictures/draw';
import { drawingOf } from '../pictures/drawing';
import { measure } from '../pictures/measure';
import type { Figure } from './figure';

interface Drawn {
  name: string;
  size: number;
  time: number;
}

/** Drawn and encoded as the build does it; the time counts the drawing code too, but not the search for its edges. */
async function drawn(name: string, draw: () => string, screen = false): Promise<Drawn> {
  const start = performance.now();
  const art = once(draw());
  const middle = performance.now();
  const box = screen ? { x: 0, y: 0, width: 750, height: 1334 } : await measure(art);
  if (!box) throw new Error(`${name} is empty`);
  const before = performance.now();
  const picture = await pictureOf(drawingOf(art, box, screen ? 1 : 1.5));
  return { name, size: picture.length / 1024, time: middle - start + performance.now() - before };
}

const all = async (names: readonly string[], draw: (name: never) => string, screen = false) => {
  const list: Drawn[] = [];
  for (const name of names) list.push(await drawn(name, () => draw(name as never), screen));
  return list;
};

const figures = (what: string, list: Drawn[], limit: number): Figure[] => {
  const [largest, slowest] = (['size', 'time'] as const).map((by) => list.reduce((most, one) => (one[by] > most[by] ? one : most)));
  return [
    { name: `largest ${what} (${largest.name})`, value: largest.size, unit: 'KB', limit },
    { name: `slowest ${what} (${slowest.name})`, value: slowest.time, unit: 'ms', limit: 500 },
  ];
};

export default async (): Promise<Figure[]> => {
  const dressed = Object.keys(tops).map((kind, i): [string, Person] => {
    const [face, pose] = [faces, poses].map((table) => Object.keys(table)[(i * 5) % Object.keys(table).length]);
    return [kind, { age: i % 2 ? 'woman' : 'man', build: 'big', top: { kind }, face, pose } as Person];
  });
  const people = await all(
    dressed.map(([kind]) => kind),
    (kind) => person(Object.fromEntries(dressed)[kind]),
  );
  const small = [...(await all(thingNames, thing)), ...(await all(pieceNames, piece))];
  const rig = rigOf({ age: 'man', top: { kind: 'suit' } });
  const start = performance.now();
  for (let i = 0; i < 100; i++) drawRig(rig, 'walk', i / 30);
  const moment = (performance.now() - start) / 100;
  return [
    ...figures('person', people, 25),
    ...figures('animal', await all(animalNames, animal), 25),
    ...figures('thing', small, 25),
    ...figures('painted place', await all(placeNames, place, true), 45),
    ...figures('little scene', await all(stillNames, still, true), 90),
    { name: 'one moment of a moving figure', value: moment, unit: 'ms', limit: 5 },
  ];
};
